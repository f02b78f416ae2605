import { script } from 'kits/story/lines';

/** In the order of their voices, "lv524_4_1" and so on. */
export const leveltextdata = script('lv524_4_', {
  little: { by: 'granny', text: '就带一点点！你看，桌上这些。' },
  never: { by: 'heroine', text: '秋裤？打死我也不带！' },
  hidden: { by: 'granny', text: '叠一叠，谁也看不见。' },
  water: { by: 'granny', text: '带上热水，城里的不够热。' },
  hen: { by: 'granny', text: '鸡也带上，路上现下蛋。' },
  dumplings: { by: 'granny', text: '一百个饺子，够吃到车站。' },
  pickles: { by: 'granny', text: '白菜再大，也怕一把盐。' },
  friends: { by: 'granny', text: '蛋一剥，全车都是朋友。' },
  snores: { by: 'heroine', text: '奶奶，这毯子打呼噜！' },
  seat: { by: 'heroine', text: '奶奶，给司机留个座吧。', seconds: 3.6 },
  fare: { by: 'guard', text: '包里那位，补票！', seconds: 2 },
  empty: { by: 'granny', text: '别空着叠，\n里头还能塞！' },
});
