/** A piece is one thing in a place. It has two or more looks when a game can open or change it. */
import type { Light } from './light';
import { type Ramp, TONES, type Tone } from './palette';
import type { Svg } from './svg';

/** What a drawing is made with: main tone `a`, second tone `b`, and the size asked for. */
export interface Brush {
  readonly a: Ramp;
  readonly b: Ramp;
  readonly w: number;
  readonly h: number;
  readonly light: Light;
}
export type Draw = (brush: Brush) => Svg;

/**
 * Where (0, 0) lies, and where the piece goes if nobody says:
 * floor: middle of the foot, standing before the wall; door: the same, but in the wall itself;
 * wall: centre; ceiling: the point it hangs from; flat: centre of what lies on the floor under all else.
 */
export type Stand = 'floor' | 'door' | 'wall' | 'ceiling' | 'flat';

export interface PieceDef<L extends string = string> {
  readonly w: number;
  readonly h: number;
  readonly stand: Stand;
  readonly tones: readonly [Tone, Tone];
  /** The first look is the usual one. */
  readonly looks: Readonly<Record<L, Draw>>;
  /** For what hangs: where its cords go up; the place draws them, so that the piece stays small. */
  readonly cords?: readonly number[];
  /** For what one can stand or lie in: half the width of its near edge, the height of its ends, and how far it sinks between them. */
  readonly brim?: { readonly half: number; readonly y: number; readonly dip: number };
  /** For lamps: centre and reach of their light, the looks that shine, and whether a shade turns it down. */
  readonly lamp?: { readonly y: number; readonly r: number; readonly on: readonly NoInfer<L>[]; readonly cone?: boolean };
}

/** Keeps the names of the looks, so that a wrong one is a type error. */
export const piece = <L extends string>(def: PieceDef<L>): PieceDef<L> => def;

export interface Choice {
  look?: string | undefined;
  tone?: Tone | undefined;
  accent?: Tone | undefined;
  w?: number | undefined;
  h?: number | undefined;
  light?: Light | undefined;
}

export const drawPiece = (def: PieceDef, o: Choice = {}): Svg => {
  const look = o.look ?? Object.keys(def.looks)[0] ?? '';
  const draw = def.looks[look];
  if (!draw) throw new Error(`No look "${look}"; there are ${Object.keys(def.looks).join(', ')}`);
  return draw({ a: TONES[o.tone ?? def.tones[0]], b: TONES[o.accent ?? def.tones[1]], w: o.w ?? def.w, h: o.h ?? def.h, light: o.light ?? 'day' });
};
