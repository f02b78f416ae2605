import { script } from 'kits/story/lines';

/** The clips are numbered as the boat fills; who speaks has the boss's megaphone. */
export const lines = script(
  '327_49_',
  {
    opening: { by: 'father', text: '全坐错了！船在原地转圈！' },
    guonvshi: { by: 'granny', text: '我姓郭，不背锅，戴锅！' },
    hainvshi: { by: 'mother', text: '我姓海。问题是，我晕船！' },
    fangnvshi: { by: 'teacher', text: '我姓方，转弯都走直角。' },
    bainvshi: { by: 'ghost', text: '晒了一上午，又白晒了。' },
    yunvshi: { by: 'girl', text: '年年有余，年年都有我！' },
    xunvshi: { by: 'neighbour', text: '嘘……划轻点，鱼在午睡。' },
    xianvshi: { by: 'woman', text: '虾兵到了！蟹将横着走，迟到。' },
    yinvshi: { by: 'heroine', text: '藏得真好，谁也认不出我。' },
    closing: { by: 'father', text: '冲啊！……绳子谁拴的？' },
    complaint: { by: 'heroine', text: '没戴面罩，我可不挪窝！' },
  },
  0,
);
