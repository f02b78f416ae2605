/** Who comes as Cinderella, and whom they have to pass. */
import { Figure } from 'art/components';
import { extra } from 'art/crowd';
import type { Look, MoodName, PoseName } from 'art/figure';
import type { Actor } from 'art/troupe';
import type { Markup } from 'engine';
import { type Guise, Guises } from 'kits/story/Guises';
import { BubbleAt } from 'kits/story/Speech';
import { GUARD } from './disguises';
import * as art from './drawings';
import { POST } from './reactions';

/** Neighbours differ in all but their dress. */
const LADIES: readonly (Actor | Look)[] = [
  'heroine',
  'neighbour',
  'girl',
  'teacher',
  'granny',
  'ghost',
  'mother',
  extra(3, { sex: 'f', age: 'adult', hair: 'perm', hairColour: 'ginger', build: 2, tall: -0.5 }),
  extra(8, { sex: 'f', age: 'adult', hair: 'braids', hairColour: 'black', build: -1.4, tall: 1 }),
  extra(12, { sex: 'f', age: 'old', hair: 'lowBun' }),
];
/**
 * Taken from the list, from 0 up, so another lady is counted without a change here.
 */
export const NUMBERS = LADIES.map((_, i) => i);

interface Place {
  /**
   * Index into LADIES; a number beyond the list is drawn as the heroine.
   */
  no: number;
  name?: string;
  x?: number;
  y?: number;
  scale?: number;
  mood?: MoodName;
  pose?: PoseName;
  active?: boolean;
  /**
   * Whether she holds the shoe in her right hand. Her feet are bare either way.
   */
  hasShoe?: boolean;
  children?: Markup;
}
/**
 * Dress, dyes and bare feet are fixed, since Place has no key for them; that leaves the person,
 * mood and pose to tell the ladies apart. Without a name she is lady0, lady1 and so on, which is
 * what the tests drag to.
 */
export const Lady = ({ no, hasShoe = true, name = `lady${no}`, mood = 'happy', ...place }: Place): Markup => (
  <Figure
    name={name}
    who={LADIES[no] ?? 'heroine'}
    costume="wedding"
    look={{ hat: 'bow', dyes: { main: 'sky', second: 'cream', trim: 'blue' }, shoes: 'bare', hold: hasShoe ? { R: art.shoe } : {} }}
    mood={mood}
    {...place}
  />
);

/**
 * Each guise lists just what differs from the guard as he stands in Guard. An empty hold gives him
 * nothing to carry, while "no" puts the struck-out list into the same left hand that holds the
 * list otherwise. The tests expect its furious mood after a lady is pulled to him.
 */
const GUISES: Readonly<Record<string, Guise>> = {
  no: { mood: 'furious', look: { hold: { L: art.struckOut } } },
  vip: { pose: 'offer', facing: 'left', mood: 'love', look: { hold: {} } },
  gassed: { pose: 'hide', mood: 'dizzy', look: { hold: {} } },
  hungry: { pose: 'rubBelly', mood: 'love', look: { hold: {} } },
  scared: { pose: 'salute', mood: 'scared', look: { hold: {} } },
  vain: { pose: 'tipHat', mood: 'love', look: { hold: {} } },
  off: { move: 'run', mood: 'laughing', facing: 'left', look: { hold: {} } },
  loser: { move: 'walk', mood: 'sad', facing: 'right', look: GUARD.loser },
  sulks: { mood: 'crying', look: GUARD.loser },
  yawning: { mood: 'sleepy', pose: 'slouch', look: { hold: {} } },
  offDuty: { mood: 'happy', pose: 'wave', costume: 'pyjamas', look: { hold: {}, hat: 'shower', shoes: 'slipper' } },
  caught: { mood: 'shocked', pose: 'shrug', look: GUARD.foamed },
  foamed: { mood: 'laughing', pose: 'cheer', look: GUARD.foamed },
  count: { mood: 'calm', look: GUARD.count },
  bows: { mood: 'calm', pose: 'curtsy', look: GUARD.count },
  general: { mood: 'smug', pose: 'proud', look: GUARD.general },
  drinks: { mood: 'stuffed', look: GUARD.sleeper },
  sleeper: { mood: 'asleep', pose: 'slouch', look: GUARD.sleeper },
};
/**
 * POST is spread last, so anything it sets wins over the props written before it, scale included.
 * The name is the drop target the tests use for him.
 */
export const Guard = (): Markup => (
  <Figure name="security" who="guard" mood="angry" look={{ hold: { L: art.list } }} scale={0.82} {...POST}>
    <Guises of={GUISES} />
    <BubbleAt place="words" />
  </Figure>
);
