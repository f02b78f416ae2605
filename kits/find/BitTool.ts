const ones = (count: number): number => 2 ** count - 1;

/** Small numbers and flags that share one whole number of 32 bits: `count` bits, from bit `offset` on. */
export const BitTool = {
  getBitValue: (value: number, offset: number, count = 1): number => (value >> offset) & ones(count),
  setBitValue: (value: number, offset: number, count: number, bits: number): number => {
    const mask = ones(count) << offset;
    return (value & ~mask) | ((bits << offset) & mask);
  },
  isAllOne: (value: number, offset: number, count = 1): boolean => BitTool.getBitValue(value, offset, count) === (ones(count) | 0),
  isAllZero: (value: number, offset: number, count = 1): boolean => BitTool.getBitValue(value, offset, count) === 0,
  hasOne: (value: number, offset: number, count = 1): boolean => !BitTool.isAllZero(value, offset, count),
  hasZero: (value: number, offset: number, count = 1): boolean => !BitTool.isAllOne(value, offset, count),
  /** Of the lowest bit that is set, and of the lowest that isn't. */
  getOneIndex: (value: number): number => Math.log2((value & -value) >>> 0),
  getZeroIndex: (value: number): number => BitTool.getOneIndex(~value),
} as const;
