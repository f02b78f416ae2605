import { script } from 'kits/story/lines';

export const lines = script('652_', {
  lead: { by: 'heroine', text: '今晚我演主角！先让我醒醒。' },
  high: { by: 'heroine', text: '主角果然高！就是有点勒。' },
  tree: { by: 'heroine', text: '我演树……这狗看我干嘛？' },
  curtain: { by: 'heroine', text: '先别拉幕！我还没准备好！' },
});

/** On the clapperboard, one for each pair of things. */
export const clues = [
  '头发成鸟窝了，用哪个？',
  '练翻跟头，穿什么？',
  '黑眼圈，谁能治？',
  '要上妆了，用哪样？',
  '词还没背熟，看什么？',
  '快开演了，往哪儿跑？',
  '上台，手里拿什么？',
  '只剩两个角色，选吧！',
];
