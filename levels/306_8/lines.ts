import { script } from 'kits/story/lines';

/** What the other clips are stands in sounds.ts. */
export const lines = {
  ...script('lv306_8_', { prince: { by: 'grandpa', text: '鸡蛋半价！只剩十分钟！' }, end: { by: 'granny', text: '怎么不早说！' } }, 13),
  ...script('lv306_8_guard_', { guard: { by: 'guard', text: '站住……谁……呼……' } }),
} as const;
