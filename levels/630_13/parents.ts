/** Ten grown-ups: one half in the hand, the other half on a desk. */
import { propPicture, thingPicture } from 'art';
import type { Held, MoodName } from 'art/figure';
import { at } from 'art/svg';
import type { Actor } from 'art/troupe';
import type { Picture } from 'engine';
import { pass, seeds } from './drawings';
import type { lines } from './lines';

/**
 * One `key` ties everything together: it names the figure, is compared with the desk's `fits`, and
 * finds the line and any extra reaction. Its type comes from `lines`, so a parent without a line
 * does not compile.
 */
export interface Parent {
  readonly key: keyof typeof lines;
  readonly who: Actor;
  readonly has: Held;
  readonly mood: MoodName;
  /** Once he sits right. */
  readonly glad: MoodName;
}

/** Hands hold what fits into a box of 32. */
const inHand = (picture: Picture, size: number): Held => {
  const { x, y, w, h } = picture.frame;
  // The longer side becomes exactly 32 and the shorter one keeps its proportion.
  const k = 32 / Math.max(w, h);
  // Moves the middle of the frame to (16, 16), the middle of the box. A frame at x -50, y -100,
  // sized 100 by 100, has k = 0.32 and is shifted by (16, 32); its middle (0, -50) then lands on
  // 16 and 32 - 16 = 16. The grip lies below that middle.
  return { art: at(16 - (x + w / 2) * k, 16 - (y + h / 2) * k, picture.svg(), k), size, grip: [16, 26] };
};
/**
 * The 100 is only the size at which the picture is made; `inHand` scales it to the box again, and
 * `size` decides how large it is held.
 */
const prop = (name: Parameters<typeof propPicture>[0], size: number): Held => inHand(propPicture(name, 100), size);

/** At the start they sit on desks 1 to 10 in this order. */
export const PARENTS: readonly Parent[] = [
  { key: 'xiuxiqu', who: 'father', has: inHand(thingPicture('pillow'), 96), mood: 'sleepy', glad: 'asleep' },
  { key: 'fengjingqu', who: 'heroine', has: prop('camera', 62), mood: 'bored', glad: 'love' },
  { key: 'toumingqu', who: 'charmer', has: inHand(thingPicture('paperBag'), 78), mood: 'scared', glad: 'smug' },
  { key: 'jaioliuqu', who: 'neighbour', has: inHand(seeds, 92), mood: 'bored', glad: 'laughing' },
  { key: 'meicunzai', who: 'zombie', has: inHand(pass, 92), mood: 'sad', glad: 'happy' },
  { key: 'jingxiaqu', who: 'mother', has: prop('soccer-ball', 60), mood: 'angry', glad: 'shocked' },
  { key: 'xuesuqu', who: 'boss', has: prop('microphone', 66), mood: 'angry', glad: 'smug' },
  { key: 'bisuqu', who: 'grandpa', has: prop('abacus', 68), mood: 'puzzled', glad: 'love' },
  { key: 'xuebaqu', who: 'granny', has: prop('pencil', 66), mood: 'puzzled', glad: 'cheeky' },
  { key: 'koushuiqu', who: 'guard', has: prop('chopsticks', 74), mood: 'weepy', glad: 'stuffed' },
];
