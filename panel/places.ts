import { STAGE } from 'art/stage';

/** From the screen's upper edge to the middle of the second row. */
const ROW = 124;
/** Buttons reach so far from their middle, however small they look. */
const REACH = 42;
const small = { d: 56, top: ROW - REACH };

/** Where the controls of a level are, whoever brings them; `top` is for `Align`. Units are those of the stage. */
export const CONTROLS = {
  time: { x: 216, top: ROW - 27 },
  addtime: { ...small, x: 314 },
  restart: { ...small, x: -314 },
  more: { ...small, x: -242 },
  /** In the corner below the stage, where thumbs are. */
  hint: { x: 290, y: STAGE.h / 2 - STAGE.foot - 90, d: 108 },
} as const;
