/** Heaven has little to do on a weekday. */
import { picture } from 'art';
import type { Look, MoodName } from 'art/figure';
import { TONES } from 'art/palette';
import { face } from 'art/people';
import { at, box, clip, dot, path, type Svg } from 'art/svg';
import { type Actor, TROUPE } from 'art/troupe';
import type { Spray } from 'engine';

const { white, ink, sky, red } = TONES;

/**
 * The overrides are spread last, so the hat named here replaces the one from TROUPE. Look and mood
 * travel as a pair, which watching hands on to face.
 */
const god = (who: Actor, mood: MoodName, look: Partial<Look> = {}): readonly [look: Look, mood: MoodName] => [{ ...TROUPE[who], ...look }, mood];
const GODS = [
  god('boss', 'happy', { hat: 'emperor' }),
  god('heroine', 'love', { hat: 'bow' }),
  god('guard', 'shocked', { hat: 'horns' }),
  god('grandpa', 'laughing', { hat: 'crown' }),
  god('girl', 'cheeky', { hat: 'rabbit' }),
  god('charmer', 'smug', { hat: 'official' }),
  god('neighbour', 'shocked', { hat: 'halo' }),
  god('boy', 'stuffed', { hat: 'toque' }),
] as const;

/**
 * Two rows of these, one before the head and one after it, make a cloud with somebody in it. Radii
 * run 17, 20, 23, 17.
 */
const puffs = (c: string, y: number): Svg => [-40, -14, 16, 42].map((x, i) => dot(x, y + (i % 2 ? -4 : 2), 17 + (i % 3) * 3, c)).join('');
/** Heads look out of their clouds. */
const watching = ([look, mood]: readonly [Look, MoodName], size: number): Svg =>
  puffs(white.dark, 18) + clip(box(-70, -90, 140, 116, ink.base), at(0, -6, face(look, mood, size))) + puffs(white.light, 28);

/** Of one strip, from its right end. */
export const STRIP = 840;
/**
 * Each of the eight gets 840 / 8 = 105. The first stands at 52.5 - 840 = -787.5 and the last at
 * -52.5, so the strip lies wholly left of its origin.
 */
export const strip = picture(GODS.map((one, i) => at((i + 0.5) * (STRIP / GODS.length) - STRIP, 0, watching(one, 58))).join(''));

/** The same gods close to, and none of them looks up. */
const phone: Svg =
  box(-15, -24, 30, 48, ink.deep, 6) +
  box(-11, -18, 22, 34, sky.base, 3) +
  path('M0 6C-10 -2 -8 -8 -4 -8Q-1 -8 0 -5Q1 -8 4 -8C8 -8 10 -2 0 6Z', red.base);
/**
 * The ending pairs these by index with its eight CLOUDS, so a ninth god would need a ninth place
 * there. The phone is added last to lie over the cloud.
 */
export const viewers = GODS.map((one) => picture(at(0, 0, watching(one, 74)) + at(0, 30, phone, 0.9, 8)));

const heart = 'M0 30C-46 -2 -40 -34 -18 -34Q-4 -34 0 -20Q4 -34 18 -34C40 -34 46 -2 0 30Z';
const like = picture(path(heart, red.base) + dot(-18, -18, 6, white.light, 'opacity=".8"'));
/** Hearts that rise, upright, as many a second. */
export const likes = (more: Partial<Spray> & Pick<Spray, 'amount'>): Spray => ({
  streams: true,
  life: [3.5, 5],
  speed: [100, 250],
  angle: 90,
  spread: 7,
  size: [20, 44],
  tilt: [-18, 18],
  picture: like,
  ...more,
});
