/** Light is one word for a whole place. It recolours the finished drawing and lights the lamps. */
import { hex, mix, toRgb } from './palette';
import type { Svg } from './svg';

interface Recolour {
  /** Share of red, green and blue that is left, as a coloured glass would do. */
  readonly glass: readonly [number, number, number];
  /** Shadows and lights lean towards these two, by a share: it keeps dark places from turning grey. */
  readonly lean: readonly [string, string, number];
}

interface LightPlan extends Recolour {
  /** Sky from the top down to the horizon. */
  readonly sky: readonly [string, string, string];
  readonly body: 'sun' | 'lowSun' | 'moon' | 'bigMoon';
  readonly cloud: string;
  /** Are lamps on? */
  readonly lamps: boolean;
  /** What falls through a window onto the floor, and how strongly. */
  readonly beam: readonly [string, number];
}

export const LIGHTS = {
  morning: {
    glass: [1, 0.985, 0.95],
    lean: ['#7a4a6e', '#fff0c4', 0.14],
    sky: ['#8fd8ff', '#c9efff', '#fff0c9'],
    body: 'lowSun',
    cloud: '#ffffff',
    lamps: false,
    beam: ['#fff3c4', 0.42],
  },
  day: {
    glass: [1, 1, 1],
    lean: ['#000000', '#ffffff', 0],
    sky: ['#62c3ff', '#94dbff', '#cdf1ff'],
    body: 'sun',
    cloud: '#ffffff',
    lamps: false,
    beam: ['#fff394', 0.26],
  },
  /** Late in the day and late in the year: all is gold, and no lamp is on yet. */
  afternoon: {
    glass: [1, 0.965, 0.88],
    lean: ['#93405a', '#ffdf9c', 0.13],
    sky: ['#7fcfe6', '#ffe6b0', '#ffc978'],
    body: 'lowSun',
    cloud: '#fff3d6',
    lamps: false,
    beam: ['#ffd98a', 0.42],
  },
  evening: {
    glass: [1, 0.9, 0.85],
    lean: ['#5b2a63', '#ffb47e', 0.25],
    sky: ['#7b5fc0', '#f58a8a', '#ffd08a'],
    body: 'lowSun',
    cloud: '#ffc2a8',
    lamps: true,
    beam: ['#ffb36b', 0.34],
  },
  night: {
    glass: [0.54, 0.54, 0.9],
    lean: ['#120f42', '#6c74dc', 0.54],
    sky: ['#1d1b52', '#2f2f7d', '#4d4fa8'],
    body: 'moon',
    cloud: '#4a4a9c',
    lamps: true,
    beam: ['#9db8ff', 0.2],
  },
  spooky: {
    glass: [0.5, 0.54, 0.84],
    lean: ['#1c0d48', '#4a86b0', 0.44],
    sky: ['#1b1142', '#3a2070', '#6a3f94'],
    body: 'bigMoon',
    cloud: '#4f3283',
    lamps: true,
    beam: ['#9dffcf', 0.16],
  },
} as const satisfies Record<string, LightPlan>;

export type Light = keyof typeof LIGHTS;

const LAMPLIGHT: Recolour = { glass: [1, 0.93, 0.8], lean: ['#5a2650', '#ffe0a0', 0.2] };

const through = (colour: string, { glass, lean: [low, high, by] }: Recolour): string => {
  const rgb = toRgb(colour);
  const [r = 0, g = 0, b = 0] = rgb;
  const bright = (r * 0.3 + g * 0.59 + b * 0.11) / 255;
  // Middle tones are pulled apart: in the dark they are all that tells one tree from the next.
  return mix(hex(rgb.map((v, i) => v * (glass[i] ?? 1))), mix(low, high, bright * bright * (3 - 2 * bright)), by);
};

const full = (colour: string): string => (colour.length === 4 ? `#${[...colour.slice(1)].map((c) => c + c).join('')}` : colour);
const COLOUR = /#[0-9a-f]{6}\b|#[0-9a-f]{3}\b/gi;

/**
 * Puts a drawing into a light. `by` below 1 is for people, who must stay readable;
 * `lamp` is the share of lamplight that reaches it.
 */
export const tint = (art: Svg, light: Light, by = 1, lamp = 0): Svg => {
  if (light === 'day') return art;
  const seen = new Map<string, string>();
  const mark = `-${light}${Math.round(by * 10)}${Math.round(lamp * 10)}`;
  return (
    art
      .replace(COLOUR, (found) => {
        const known = seen.get(found);
        if (known) return known;
        const colour = full(found);
        const made = mix(colour, mix(through(colour, LIGHTS[light]), through(colour, LAMPLIGHT), lamp), by);
        seen.set(found, made);
        return made;
      })
      // a recoloured gradient must not share its name with the one it came from
      .replace(/(id="|url\(#|href="#)([^")]+)/g, `$1$2${mark}`)
  );
};

/** A drawing that has taken on a colour: a little burnt, covered with dust, or with a share of 1 its mere outline, as a shadow has it. */
export const stained = (art: Svg, colour: string, by = 1): Svg =>
  art.replace(COLOUR, (found) => mix(full(found), colour, by)).replace(/(id="|url\(#|href="#)/g, `$1s${colour.slice(1)}${Math.round(by * 100)}-`);

/** Marks a drawing as light itself (sky, flame, screen): colours in rgb() form are left alone by `tint`. */
export const glow = (art: Svg): Svg => art.replace(COLOUR, (c) => `rgb(${toRgb(full(c)).join(',')})`);
