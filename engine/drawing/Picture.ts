import type { Point } from '../geometry';

/** A drawing that the engine can show: vector text and the part of it to be seen. Equal names mean equal pictures. */
export interface Picture {
  readonly name: string;
  /** Art coordinates, y down; (0, 0) is the point by which the picture is placed. */
  readonly frame: { readonly x: number; readonly y: number; readonly w: number; readonly h: number };
  /** The drawing itself, without a surrounding <svg>. */
  readonly svg: () => string;
  /** Is there any paint within so far around a point? Without this it fills its frame. */
  readonly isPainted?: (at: Point, around: number) => boolean;
  /** So many pixels for a unit are enough, however large it is shown: for what has no edges. */
  readonly finest?: number;
}
