import type { BoneName } from 'art/figure/types';
import type { Picture } from 'engine';
import * as art from './clothes';

export interface Belonging {
  readonly caption: string;
  readonly picture: Picture;
  /** What lies in the basket, where that looks different. */
  readonly packed?: Picture;
  /** Where it is worn: so far from that part of the body. */
  readonly on: BoneName;
  readonly x?: number;
  readonly y?: number;
  readonly scale?: number;
}

/** By number: the first five are the zombie's, the next five the dinosaur's, and the last five the ghost's. */
export const BELONGINGS: Readonly<Record<number, Belonging>> = {
  1: { caption: '领带', picture: art.tie, on: 'fringe', y: 2, scale: 0.8 },
  2: { caption: '西装', picture: art.jacket, on: 'fringe', y: -2, scale: 0.9 },
  3: { caption: '公文包', picture: art.liveLunch, packed: art.briefcase, on: 'thingR', y: -44, scale: 0.8 },
  4: { caption: '工牌', picture: art.talisman, on: 'fringe', y: 84, scale: 0.62 },
  5: { caption: '左手', picture: art.hand, on: 'handL', scale: 0.7 },
  6: { caption: '恐龙帽', picture: art.hood, on: 'fringe', y: 38, scale: 1.06 },
  7: { caption: '尾巴', picture: art.tail, on: 'hip', x: -54, y: -24, scale: 0.8 },
  8: { caption: '爪子', picture: art.claws, on: 'chest', y: 12 },
  9: { caption: '假牙', picture: art.teeth, on: 'fringe', y: 18, scale: 0.6 },
  10: { caption: '作业', picture: art.homework, on: 'thingL', y: -46, scale: 0.62 },
  11: { caption: '床单', picture: art.sheet, packed: art.folded, on: 'fringe', y: -10 },
  12: { caption: '夜灯', picture: art.lamp, on: 'over', y: 24, scale: 0.7 },
  13: { caption: '拖鞋', picture: art.slippers, on: 'root', y: 12, scale: 0.8 },
  14: { caption: '镜子', picture: art.mirror, on: 'thingL', y: 26, scale: 0.7 },
  15: { caption: '小熊', picture: art.teddy, on: 'chest', y: 14, scale: 0.7 },
};

export const ownerOf = (no: number): number => [0, 2, 1][Math.floor((no - 1) / 5)] ?? 0;
