import { STAGE } from 'art/stage';

/** From the screen's upper edge to the middle of the second row. */
const ROW = 128;
/** Buttons reach so far from their middle, however small they look. */
const REACH = 42;
const small = { d: 56, top: ROW - REACH };

/** Where the controls of a level are, whoever brings them; `top` is for `Align`. Units are those of the stage. */
export const CONTROLS = {
  time: { x: 181, top: ROW - 27 },
  addtime: { ...small, x: 308 },
  restart: { ...small, x: -310 },
  more: { ...small, x: -238 },
  /** In the corner below the stage, where thumbs are. */
  hint: { x: 280, y: STAGE.h / 2 - STAGE.foot - 90, d: 108 },
} as const;

/** The hint button above something that fills the foot of the screen. */
export const hintAbove = (floor: number): number => Math.max(CONTROLS.hint.y, floor + CONTROLS.hint.d / 2 + 14);
