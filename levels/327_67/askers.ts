/** The question comes from another mouth each time, and one has to see from whose. */
import type { Picture, Point } from 'engine';
import { bubbleTo } from './drawings';
import type { Asker } from './lines';

/** So high over the car the words stand: clear of all that is on its roof. */
const OVER = 500;
const bubble = (x: number, [mouthX, mouthY]: readonly [x: number, y: number]) => ({
  at: { x, y: OVER },
  picture: bubbleTo(mouthX - x, mouthY - OVER),
});

export const bubbles: Readonly<Record<Asker, { at: Point; picture: Picture }>> = {
  girl: bubble(-100, [-170, 352]),
  boy: bubble(-160, [-240, 352]),
  dog: bubble(-70, [-242, 424]),
  mother: bubble(-20, [-92, 352]),
  father: bubble(70, [-2, 352]),
  granny: bubble(110, [54, 384]),
  neighbour: bubble(-140, [-226, 316]),
  grandpa: bubble(190, [284, 340]),
  man: bubble(150, [78, 324]),
};
/** On a short screen there is no room above the car: then the words stand before it. */
export const before = { at: { x: 226, y: 416 }, picture: bubbleTo(-148, -92) };
/** So many times as high as wide a screen has to be for the others. */
export const TALL = 1.95;
/** Who and what is only there for one question. */
export const guests = ['megaphone', 'call', 'neighbour'] as const;
