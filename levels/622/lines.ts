import { script, spokenBy } from 'kits/story/lines';

const seller = spokenBy('neighbour');

/** 老钱 speaks once; after that the saleswoman has the word. */
export const leveldata = script(
  'lv622_',
  [
    { by: 'grandpa', text: '躲上雪山，她还追来！堵门！' },
    seller('雪砖会化，冰箱不会！'),
    seller('雪怪家的门？他是老客户！'),
    seller('毛巾冻硬了？烘干机要吗！'),
    seller('您订的纸箱？也是我送的！'),
    { by: 'monster', text: '是她！去年卖我一台空调！' },
    seller('胡椒啊？我论箱卖！'),
    seller('这味儿！送您空气净化器！'),
  ],
  0,
);
