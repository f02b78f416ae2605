/*
 * Keeps the spoken lines, rule pages, hints and counter label apart from the code that plays them.
 * The scenes speak the entries of lines by key, and sounds.ts derives the voices from the same
 * record. RULES and HINTS hold a page for each of the three scenes and must stay in the same
 * order.
 */
import { script } from 'kits/story/lines';

/** In the order of the story. */
export const lines = script('lv610_', {
  ears: { by: 'father', text: '六只耳朵全冻红了，管不管？' },
  left: { by: 'father', text: '你走开，熊就走过来了。' },
  hush: { by: 'father', text: '嘘！它一醒，就要开饭了。' },
  print: { by: 'narrator', text: '熊脚印，通到队长脚下？' },
  tent: { by: 'narrator', text: '里面摆着两副碗筷。' },
  band: { by: 'narrator', text: '一对熊耳朵！……是发箍。' },
  gun: { by: 'narrator', text: '枪里卷着小旗：这就回家。' },
  oil: { by: 'narrator', text: '血？……是辣椒油，真香。' },
  awake: { by: 'mother', text: '来都来了，一个都别走！' },
  help: { by: 'father', text: '它端着碗追来了！快救我！' },
  swollen: { by: 'father', text: '这耳朵？冻肿了！' },
  free: { by: 'father', text: '尾巴？买包送的！' },
  thanks: { by: 'father', text: '好人！那碗归你，我先跑！' },
  home: { by: 'mother', text: '儿子也在！\n都回家，\n下饺子！' },
  find: { text: '先找狐狸写的规矩' },
});
/**
 * The search appends the count itself, as in 可疑的东西：2/4, so this ends with the colon.
 */
export const COUNTER = '可疑的东西：';

/** What the foxes have written down, a page for each scene. */
export const RULES = [
  ['1. 今天冬至，耳朵会冻掉。', '2. 看见狐狸要帮，\n走开会碰上熊。', '3. 耳罩看颜色，\n别戴错头。', '4. 戴好送回家，\n门帘也看颜色。'],
  ['5. 熊醒了，\n千万别躺下。', '6. 上次躺下的，\n吃到了正月。'],
  [
    '7. 队长的帽子和包，先摘了。',
    '8. 他喊救命，别说救，\n也别说不救。',
    '9. 嘴不帮，手帮。',
    '10. 他缺一句话，\n你缺一对耳朵。',
    '11. 最后一条，开饭再说。',
  ],
] as const;

/** The panel's hints, a page for each scene. */
export const HINTS = [
  '1. 点帮助，给狐狸戴同色耳罩\n2. 再把狐狸拖回同色的家',
  '1. 撩开帐篷，点齐四处可疑\n2. 熊醒了，点悄悄溜走',
  '1. 摘掉队长的帽子和背包\n2. 枪拖给队长，或耳朵拖给豆豆',
] as const;
