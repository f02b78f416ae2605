import { script } from 'kits/story/lines';

/** What the troupe says to those who poke it. */
export const lines = {
  boss: script('troupe_boss_', [
    { by: 'boss', text: '时间就是金钱，点我免费。' },
    { by: 'boss', text: '这出戏，我占百分之六十。' },
  ]),
  granny: script('troupe_granny_', [
    { by: 'granny', text: '想当年，我可是台柱子！' },
    { by: 'granny', text: '快开演，锅里还炖着汤呢。' },
  ]),
  heroine: script('troupe_heroine_', [
    { by: 'heroine', text: '主角在这儿，别看错了。' },
    { by: 'heroine', text: '点左边，左脸上镜。' },
  ]),
  boy: script('troupe_boy_', [
    { by: 'boy', text: '开演前，能先吃饭吗？' },
    { by: 'boy', text: '我没迟到，是幕布早开了！' },
  ]),
  ghost: script('troupe_ghost_', [
    { by: 'ghost', text: '怕我吗？那你先别关灯。' },
    { by: 'ghost', text: '台下有人……好可怕！' },
  ]),
} as const;
