import { shuffled } from 'kits/runner/waves';

/** What everybody has on the head; `index` is the customer and his line. The first eight are those that every child knows. */
export const namelist = [
  { name: '石头', index: 1 },
  { name: '木头', index: 18 },
  { name: '枕头', index: 3 },
  { name: '骨头', index: 4 },
  { name: '蒜头', index: 5 },
  { name: '砖头', index: 16 },
  { name: '罐头', index: 7 },
  { name: '馒头', index: 0 },
  { name: '镜头', index: 12 },
  { name: '狮子头', index: 11 },
  { name: '锄头', index: 17 },
  { name: '鱼头', index: 19 },
  { name: '蘑菇头', index: 20 },
  { name: '刺头', index: 21 },
  { name: '火车头', index: 2 },
  { name: '水龙头', index: 6 },
  { name: '插头', index: 8 },
  { name: '榔头', index: 10 },
  { name: '拳头', index: 13 },
  { name: '码头', index: 14 },
  { name: '箭头', index: 9 },
  { name: '莲蓬头', index: 15 },
] as const;
export type Named = (typeof namelist)[number];
const EASY = 8;
const FIRST = 4;

/** Four easy ones come first. */
export const questions = (): readonly Named[] => {
  const easy = shuffled(namelist.slice(0, EASY));
  return [...easy.slice(0, FIRST), ...shuffled([...easy.slice(FIRST), ...namelist.slice(EASY)])];
};
