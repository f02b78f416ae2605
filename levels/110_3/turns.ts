/** Where the three stand. */
export const PLACES = [-205, -5, 200] as const;

/** One round of the guessing game. */
export interface Turn {
  /** Where each figure goes, 0 to 2 from the left. */
  readonly posList: readonly [number, number, number];
  /** Where the real one ends; -1 is nowhere. */
  readonly rightIndex: number;
  /** How far the upper and the lower cloth go up for a glimpse; without it they slide away. */
  readonly opens?: readonly [upper: number, lower: number];
}

export const shuffleTurns: readonly Turn[] = [
  { posList: [2, 0, 1], rightIndex: 0, opens: [-170, -50] },
  { posList: [0, 1, 2], rightIndex: 1, opens: [0, -150] },
  { posList: [1, 2, 0], rightIndex: 2, opens: [60, -30] },
  { posList: [1, 0, 2], rightIndex: 0, opens: [150, 150] },
  { posList: [1, 0, 2], rightIndex: -1 },
];
