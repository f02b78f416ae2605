import { script } from 'kits/story/lines';

/** The clips are numbered as the boat fills; who speaks has the boss's megaphone. */
export const lines = script(
  '327_49_',
  {
    opening: { by: 'father', text: '全坐错了！船在原地转圈！' },
    guonvshi: { by: 'granny', as: '郭女士', text: '我姓郭，不背锅，戴锅！' },
    hainvshi: { by: 'mother', as: '海女士', text: '我姓海。\n问题是，我晕船！' },
    fangnvshi: { by: 'teacher', as: '方女士', text: '我姓方，转弯都走直角。' },
    bainvshi: { by: 'ghost', as: '白女士', text: '晒了一上午，又白晒了。' },
    yunvshi: { by: 'girl', as: '余女士', text: '年年有余，\n年年都有我！' },
    xunvshi: { by: 'neighbour', as: '徐女士', text: '嘘……划轻点，鱼在午睡。' },
    xianvshi: { by: 'woman', as: '夏女士', text: '虾兵到了！\n蟹将横着走，\n迟到。' },
    yinvshi: { by: 'heroine', as: '尹女士', text: '藏得真好，谁也认不出我。' },
    closing: { by: 'father', text: '冲啊！……绳子谁拴的？' },
    complaint: { by: 'heroine', text: '没戴面罩，我可不挪窝！' },
  },
  0,
);
