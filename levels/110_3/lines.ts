/*
 * Collects what the two of them say, each line built on its speaker's constant, so that name and
 * duration are set in one place. The tuples at the end pick from it by number.
 */
import { script } from 'kits/story/lines';

const HOLD = { seconds: 2.2 } as const;
const granny = { by: 'granny', as: '桂香', ...HOLD } as const;
const grandpa = { by: 'grandpa', as: '老钱', ...HOLD } as const;

export const lines = script('110_3_', {
  challenge: { ...granny, text: '五十年了，还认得我吗？' },
  taunt: { ...granny, text: '蒙对的吧？再来！' },
  found: { ...granny, text: '嘘！我先\n替大家尝尝。' },
  patch: { ...granny, text: '缝得真丑，我舍不得拆！' },
  lost: { ...granny, text: '没认出我？洗碗五十年！' },
  thanks: { ...grandpa, text: '五十年了，还是你最贵！' },
  bun: { ...grandpa, text: '发簪是筷子，省了三块！' },
  leg: { ...grandpa, text: '补丁我缝的，没收她钱！' },
  apron: { ...grandpa, text: '围裙是赠品，上面写着！' },
  shoes: { ...grandpa, text: '拖鞋宾馆送，穿了九年！' },
  which: { ...granny, text: '哪个才是真的我？' },
  gift: { ...granny, text: '赠品怎么了？\n耐用！' },
  hands: { ...grandpa, text: '别碰！蛋糕花了钱的！' },
  hotel: { ...granny, text: '小声点，\n宾馆还在找！' },
});

/** What grandpa's book says of her in each turn, and how she takes it that he was right. */
export const titleStr = [lines.bun, lines.leg, lines.apron, lines.shoes, lines.which] as const;
/**
 * One entry fewer than titleStr: in the fifth turn rightIndex is -1, so there is no right figure
 * to answer for it.
 */
export const talkstr = [lines.taunt, lines.patch, lines.gift, lines.hotel] as const;
export const captions = ['左边这位', '中间这位', '右边这位'] as const;
