/** What stands on the register. The teacher writes with her tail, and three times a stroke is too many or too long. */
export interface Entry {
  readonly id: number;
  /** As it is written on the desk of the cat; nobody has the last two. */
  readonly name1: string;
  readonly name2?: string;
  /** Without this on its desk a cat doesn't hear its name. */
  readonly wants?: 'bowl' | 'banana' | 'crisps';
}

export const catNamedata: readonly Entry[] = [
  { id: 0, name1: '大咪', name2: '犬咪' },
  { id: 1, name1: '帅帅', name2: '师师' },
  { id: 2, name1: '元宝', name2: '无宝' },
  { id: 3, name1: '年糕', wants: 'bowl' },
  { id: 4, name1: '忙忙', wants: 'banana' },
  { id: 5, name1: '馋馋', wants: 'crisps' },
  { id: 6, name1: '旺财' },
  { id: 7, name1: '兽医' },
];
export const isCat = ({ id }: Entry): boolean => id < 6;
