/** What is charged for nothing, by number. All of it together is 8000. */
export const FEES: Readonly<Record<number, readonly [fee: string, price: number]>> = {
  1: ['呼吸费', 500],
  2: ['专家费', 1400],
  3: ['针灸费', 900],
  4: ['微笑费', 600],
  5: ['病房费', 1500],
  6: ['秘方费', 1000],
  7: ['住院费', 700],
  8: ['心电图', 600],
  9: ['营养费', 300],
  10: ['杂音费', 500],
};
/** And for being there, which is honest. */
export const ENTRY = 8;
