/** 阿强 as a cloud: head, hands and trainers stick out of it. */
import { mix, type Ramp, TONES } from 'art/palette';
import { at, cut, dot, line, path, type Svg } from 'art/svg';
import type { Guise } from 'kits/story/Guises';

const { grey, ink, white, sky, red, yellow } = TONES;

/** Bumps all around. */
const PUFF =
  'M-104 62Q-140 60 -138 26Q-140 2 -116 -4Q-118 -40 -82 -42Q-62 -70 -28 -56Q0 -74 30 -56Q66 -70 84 -40Q118 -40 116 -4Q142 4 138 30Q138 60 104 62Q84 84 52 72Q20 90 -8 74Q-44 90 -64 70Q-88 80 -104 62Z';
/**
 * The whole outline is filled dark; base and light copies are then shifted up and to the left, the
 * light one furthest, and cut to the outline. What they leave free stays dark as shade below. The
 * creases come last, in the same dark tone.
 */
const puff = ({ light, base, dark }: Ramp): Svg =>
  path(PUFF, dark) +
  cut(PUFF, at(-4, -14, path(PUFF, base)) + at(-18, -42, path(PUFF, light))) +
  line('M-70 34Q-46 50 -20 36M24 44Q50 54 72 34', dark, 7);

/** So full that it comes out at the seams. */
const drops: Svg = [-98, -50, 8, 62, 102]
  .map((x, i) => at(x, 70 + (i % 2) * 12, path('M0 -18Q14 2 10 11Q0 22 -10 11Q-14 2 0 -18Z', sky.dark) + dot(-3, 6, 3, white.light)))
  .join('');
/** Even what he is wrapped in sweats. */
const sweat: Svg = [
  [-92, -22],
  [-34, 22],
  [30, -18],
  [92, 14],
]
  .map(([x = 0, y = 0]) => at(x, y, path('M0 -22Q17 2 12 13Q0 26 -12 13Q-17 2 0 -22Z', sky.base) + dot(-4, 6, 4, white.light)))
  .join('');
const blanket = { light: red.light, base: red.base, dark: red.dark, deep: red.deep };
/**
 * The seams run out to 150 on both sides, beyond the bumps, and the cut trims them to the outline.
 * The buttons sit at y 12, 8, 4 and 12.
 */
const patches: Svg = cut(
  PUFF,
  line('M-150 -16Q0 6 150 -16M-150 36Q0 58 150 36M-70 -70V90M0 -80V100M70 -70V90', red.dark, 6) +
    [-104, -36, 36, 104].map((x, i) => dot(x, 12 - (i % 3) * 4, 9, yellow.base)).join(''),
);

/** In units of the figure: the chest is its waist. */
const worn = (art: Svg, scale: number) => [{ bone: 'chest', art: at(0, 6 * scale, art, scale) }] as const;
/**
 * The names are places in the drawing, not brightness: the light of this ramp is the deep of the
 * next, so a full cloud is darker throughout.
 */
const full: Ramp = { light: grey.dark, base: mix(grey.dark, grey.deep, 0.5), dark: grey.deep, deep: ink.deep };
const half: Ramp = { light: white.base, base: grey.light, dark: grey.base, deep: grey.dark };
const light: Ramp = { light: white.light, base: white.base, dark: sky.light, deep: sky.base };

/**
 * Shared by all of them, so that his clothes stay the same whatever the cloud does.
 */
const GYM = { dyes: { main: 'red', second: 'white', trim: 'yellow', legs: 'navy', shoes: 'red' } } as const;
/**
 * He shrinks from 1.02 to 0.86 to 0.7 as he empties, and only the full cloud and the quilt drip.
 * On the quilt the patches have to follow the puff, or it would cover them.
 */
export const clouds = {
  full: { ...GYM, sewn: worn(puff(full) + drops, 1.02) },
  half: { ...GYM, sewn: worn(puff(half), 0.86) },
  light: { ...GYM, sewn: worn(puff(light), 0.7) },
  candy: { ...GYM, sewn: worn(puff(light), 1.2) },
  quilt: { ...GYM, extras: ['steam'], sewn: worn(puff(blanket) + patches + sweat + drops, 1.12) },
} as const;

/**
 * The controller picks the first three by what is lost, plus one and rounded down: below 50 the
 * first, from 50 the second, from 100 the third. At 49 lost he already looks half empty.
 */
export const guises: Readonly<Record<string, Guise>> = {
  'nv-1': { look: clouds.full, mood: 'stuffed' },
  'nv-2': { look: clouds.half, mood: 'weepy' },
  'nv-3': { look: clouds.light, mood: 'happy' },
  'nv-4': { look: clouds.quilt, mood: 'dizzy' },
};
