/** Drawings as the engine shows them. */
import type { Picture, Point } from 'engine';
import type { Part } from './figure';
import { glow, LIGHTS, type Light, stained, tint } from './light';
import { type Frame, measure } from './measure';
import { isPaintedAt, type Outline, outlinesOf } from './paint';
import type { Tone } from './palette';
import { drawPiece, type PieceDef } from './piece';
import { type PropName, prop } from './props';
import { find } from './registry';
import { at, flip, nameFor, type Svg, shadow } from './svg';
import type { LookOf, ThingName } from './things';
import { LIFT, RIM, rimmed, rounded, type Volume } from './volume';

class Drawn implements Picture {
  private box: Frame | undefined;
  private outlines: readonly Outline[] | undefined;

  constructor(
    readonly name: string,
    readonly svg: () => Svg,
    private readonly frameOf = () => frameAround(svg()),
  ) {}

  get frame(): Frame {
    this.box ??= this.frameOf();
    return this.box;
  }
  readonly isPainted = (at: Point, around: number): boolean => {
    this.outlines ??= outlinesOf(this.svg());
    return isPaintedAt(this.outlines, at, around);
  };
}
/** Soft edges need a little room. */
const frameAround = (art: Svg): Frame => {
  const { x, y, w, h, ...more } = measure(art);
  return { x: x - 1, y: y - 1, w: w + 2, h: h + 2, ...more };
};

const made = new Map<string, Picture>();
const once = (words: readonly unknown[], draw: () => Svg, frameOf?: () => Frame): Picture => {
  const name = words.join(' ');
  const known = made.get(name) ?? new Drawn(name, draw, frameOf);
  made.set(name, known);
  return known;
};

/** What light does to a picture. */
export interface Lit {
  light?: Light | undefined;
  /** Share of lamplight that reaches it, as `lampAt` of a place tells. */
  lamp?: number | undefined;
  /** It is a light itself, and no hour darkens it. */
  shines?: boolean | undefined;
  /** Share of the air that lies before it. */
  haze?: number | undefined;
  /** It stands on the ground, and throws a shadow there. */
  grounded?: boolean | undefined;
}
/** How much of a place's light falls on what stands in it: people and small things must stay readable in the dark. */
const TAKES = { thing: 1, prop: 0.6, person: 0.22 } as const;
const lit = (art: Svg, { light = 'day', lamp = 0, shines, haze }: Lit, takes: number): Svg => {
  if (shines) return glow(art);
  const seen = tint(art, light, takes, lamp);
  return haze ? stained(seen, LIGHTS[light].sky[2], haze) : seen;
};
const words = ({ light = 'day', lamp = 0, shines = false, haze = 0 }: Lit): string => `${light} ${lamp} ${shines} ${haze}`;

/** Without its light a drawing is as large, and read in half the time. */
const alive = (key: readonly unknown[], art: () => Svg, light: Lit, takes: number, kind?: Volume): Picture =>
  once(
    [...key, words(light)],
    () => rounded(lit(art(), light, takes), kind),
    () => frameAround(art()),
  );

/** A drawing that is made when it is needed; whoever names it sees to it that no other drawing has the name. */
export const pictureNamed = (name: string, draw: () => Svg, frame?: Frame): Picture => new Drawn(name, draw, frame && (() => frame));

/** A drawing that stays flat, as those of the interface. */
export const picture = (art: Svg, light: Lit = {}): Picture =>
  new Drawn(`${nameFor('drawing', art)} ${words(light)}`, () => lit(art, light, TAKES.person));

/** Any drawing of a story's own, with the soft volume that all things have. */
export const drawing = (art: Svg, light: Lit = {}): Picture => alive([nameFor('soft', art)], () => art, light, TAKES.person);

const rims = new WeakMap<Picture, Picture>();
/** The same with a light rim: it can be taken. */
export const standingOut = (one: Picture): Picture => {
  const { x, y, w, h, ...more } = one.frame;
  const frame = { x: x - RIM, y: y - RIM, w: w + RIM + Math.max(RIM, LIFT.x), h: h + RIM + Math.max(RIM, LIFT.y), ...more };
  const made =
    rims.get(one) ??
    new Drawn(
      `${one.name} stands out`,
      () => rimmed(one.svg()),
      () => frame,
    );
  rims.set(one, made);
  return made;
};

/** A lamp shines when the light asks for it, unless somebody says otherwise. */
export const usualLook = (def: PieceDef, light: Light = 'day'): string =>
  def.lamp && !LIGHTS[light].lamps && 'off' in def.looks ? 'off' : (Object.keys(def.looks)[0] ?? '');

export interface ThingPlan<N extends ThingName = ThingName> extends Lit {
  look?: LookOf<N> | undefined;
  tone?: Tone | undefined;
  accent?: Tone | undefined;
  w?: number | undefined;
  h?: number | undefined;
}
/** A thing of the tables; (0, 0) is the middle of its foot, its centre or the point it hangs from. */
export const thingPicture = <N extends ThingName>(name: N, plan: ThingPlan<N> = {}): Picture => {
  const def = find('things', name);
  const look = plan.look ?? usualLook(def, plan.light);
  const { tone, accent, w, h } = plan;
  return alive(['thing', name, look, tone, accent, w, h], () => drawPiece(def, { ...plan, look }), plan, TAKES.thing);
};

/** A prop; (0, 0) is its middle, or its foot if it `stands`. */
export const propPicture = (name: PropName, size: number, { stands = false, ...light }: Lit & { stands?: boolean } = {}): Picture => {
  const hasShadow = stands && !!light.grounded;
  const draw = (): Svg => (hasShadow ? shadow(size * 0.8, -size * 0.03, size * 0.14) : '') + at(0, stands ? -size * 0.46 : 0, prop(name, size));
  return alive(['prop', name, size, stands, hasShadow], draw, light, TAKES.prop);
};

/** A part of a figure, for a sprite at `spots[part.bone]`. Equal parts share it, so who puts on a hat keeps all other pictures. */
export const partPicture = (part: Part, light: Lit = {}): Picture => alive([nameFor('part', part.svg)], () => part.svg, light, TAKES.person, 'limb');

/** The same up in the air: there is no ground that its shadow could fall on. */
export const aloft = (one: Picture): Picture =>
  once(
    [one.name, 'aloft'],
    () => one.svg().replace(/<ellipse[^>]*#ground[^>]*>/g, ''),
    () => one.frame,
  );

interface Spot {
  scale?: number;
  turn?: number;
  flip?: boolean;
}
/** The same picture in another size, turned or mirrored. */
export const placed = (one: Picture, { scale = 1, turn = 0, flip: mirrored = false }: Spot): Picture => {
  if (scale === 1 && !turn && !mirrored) return one;
  const draw = (): Svg => at(0, 0, mirrored ? flip(one.svg()) : one.svg(), scale, turn);
  const grown = ({ x, y, w, h, words }: Frame): Frame => ({
    x: (mirrored ? -x - w : x) * scale,
    y: y * scale,
    w: w * scale,
    h: h * scale,
    ...(words && { words: words.map(grown) }),
  });
  return new Drawn([one.name, scale, turn, mirrored].join(' '), draw, turn ? undefined : () => grown(one.frame));
};
