/*
 * Holds what the pig, the gardener and the teacher say in this level, each line with its speaker,
 * keyed by number.
 */
import { script, spokenBy } from 'kits/story/lines';

const pig = spokenBy('pig');
const gardener = spokenBy('grandpa');

/**
 * uses.ts picks lines by these numbers, lines[7] after the soil for example, so the wording may
 * change but a renumbered line would turn up at the wrong moment.
 */
export const lines = script('lv306_31_', {
  1: pig('哼，今年的牡丹真好……吃。'),
  2: pig('哼，最后一朵最甜。嗝！'),
  3: gardener('评委马上到！我的花园呢？'),
  4: pig('哼？那不是自助餐吗？'),
  5: pig('哼！花园没了，我来当！'),
  6: gardener('完了！花园站起来吃饭了！'),
  7: pig('哼，从今天起我是一块地。'),
  8: pig('哼，这肥料……劲真大。'),
  9: pig('哼，偏分，显得草多。'),
  10: pig('哼，头顶有饭，不许看。'),
  11: pig('哼！轻点，地也怕疼！'),
  12: pig('哼，痒……我要开花了！'),
  13: { by: 'teacher', text: '一等奖！咦，花园跟着我走？' },
  14: pig('哼，我又没头发，梳啥？'),
  15: pig('哼，现在给我，我可就吃了。'),
  16: pig('哼，没梳头就拍，怎么见人？'),
  17: pig('哼，最后才浇水，现在叫洗猪！'),
  18: { by: 'teacher', text: '花园会动，扣一百分。' },
  19: gardener('别扮我，扮哼哼！'),
  20: gardener('拿走！别让它闻见！'),
});
