import { script } from 'kits/story/lines';

/** The clips are numbered as the boat fills; who speaks has the boss's megaphone. */
export const lines = script(
  '327_49_',
  {
    opening: { by: 'father', text: '全坐错了！船在原地转圈！' },
    guonvshi: { by: 'granny', text: '不背锅，\n戴锅！' },
    hainvshi: { by: 'mother', text: '我姓海，\n我晕船！' },
    fangnvshi: { by: 'teacher', text: '转弯？\n走直角。' },
    bainvshi: { by: 'ghost', text: '晒半天，\n又白晒！' },
    yunvshi: { by: 'girl', text: '有余？\n有我！' },
    xunvshi: { by: 'neighbour', text: '嘘……\n鱼睡了。' },
    xianvshi: { by: 'woman', text: '虾兵到！\n蟹将呢？' },
    yinvshi: { by: 'heroine', text: '认不出\n我吧？' },
    closing: { by: 'father', text: '冲啊！……绳子谁拴的？' },
    complaint: { by: 'heroine', text: '没面罩，\n不挪窝！' },
  },
  0,
);
