/** Ten things, and how a child leaves with each of them. */
import type { MoodName, MoveName } from 'art/figure';
import type { Held, Look } from 'art/figure/types';
import type { Svg } from 'art/svg';
import type { Cue } from 'kits/story/cues';
import { carried, fizzing, flying, hugged, inHand, licked, ridden } from './drawings';

/**
 * The cues in `also` start at once, while look, mood and move wait until an open new calendar page
 * is shut.
 */
interface Gift {
  readonly mood: MoodName;
  readonly move: MoveName;
  readonly look: Partial<Look>;
  /** How high above the floor. */
  readonly up?: number;
  /** What else happens in the room. */
  readonly also?: readonly Cue[];
  readonly sound?: string;
}
const holds = (thing: Held): Partial<Look> => ({ hold: { R: thing } });
/**
 * The empty hold leaves the hands free of the phone; sewn to the hip, the art goes along with the
 * body.
 */
const wears = (art: Svg): Partial<Look> => ({ hold: {}, sewn: [{ bone: 'hip', art, isHigh: true }] });

/**
 * Keyed by the number in the item's name: item_4 finds 4. Two are not dropped on a child: 1
 * follows the tube given to the pedlar, 10 the turned calendar, and both go to a child picked at
 * random. A number without an entry gives an empty reaction, so that child would count as gone and
 * yet stay in sight.
 */
export const GIFTS: Readonly<Record<number, Gift>> = {
  1: { mood: 'love', move: 'walk', look: wears(licked) },
  2: { mood: 'laughing', move: 'dash', look: wears(carried), up: 40, sound: 'lv316_transition' },
  3: { mood: 'happy', move: 'tiptoe', look: holds(inHand.cage), sound: 'lv316_23_cricket' },
  4: { mood: 'cheeky', move: 'jump', look: wears(ridden), sound: 'lv316_23_horse' },
  5: { mood: 'shocked', move: 'hover', look: wears(flying), up: 90, also: [{ who: 'foamy', clip: 'popIn' }], sound: 'lv316_23_foam' },
  6: {
    mood: 'laughing',
    move: 'run',
    look: holds(inHand.ball),
    also: [{ who: 'spider', shown: true, to: { y: 960 }, seconds: 3, ease: 'sineIn' }],
    sound: 'lv316_patch',
  },
  7: { mood: 'shocked', move: 'shiver', look: wears(hugged) },
  8: { mood: 'scared', move: 'paddle', look: wears(fizzing), up: 170, sound: 'lv316_23_fizz' },
  9: { mood: 'angry', move: 'crawl', look: { hold: {} }, also: [{ who: 'leaper', clip: 'leaps' }], sound: 'lv316_23_frog' },
  10: { mood: 'crying', move: 'flee', look: holds(inHand.satchel), sound: 'sound_jiao' },
};
