/** Who watches, and what they have to say. */
export const nicknames = [
  '月老牵错线',
  '灶王爷在炒菜',
  '龙王家老三',
  '山神没信号',
  '月宫兔子',
  '财神不在家',
  '雷公小点声',
  '南天门保安',
  '织女改裤脚',
  '土地婆小号',
];

/** At first, after his robe, and after his halo: five each, one for each row. */
export const comments = {
  bored: ['主播是石头做的？', '太黑了，在冬眠吗', '我家狗在看，我没看', '就三个人？还有俩是鸡', '点错了，我先撤'],
  curious: ['哟，神仙换衣服了', '八百岁，保养得真好', '保佑我今晚不加班', '胡子用什么护发素？', '许愿要取号吗？'],
  devoted: ['太亮了，我家鸡打鸣了', '那圈光求链接', '玉帝也在看，别出声', '截图了，当护身符', '别下播，我没许完！'],
} as const;
