/*
 * Says who takes part, how they look while waiting and while dancing, and which dance is theirs.
 * The index in the list is the id: index 0 waits at node 1, dances on stand0 and has the first of
 * the spoken lines, so a new order has to be followed in all these places. The waiting and the
 * dancing person are two separate figures; waits is spread into one, dances into the other, and
 * dance becomes the animation of the second one's skeleton.
 */
import type { Figure } from 'art/components';
import type { MoveName } from 'art/figure';
import { cobweb, comb, cucumber, exerciseBook, hearts, inkyNose, scripts, selfieStick } from './drawings';

/**
 * Everything may be left out, for these are spread straight into a figure's attributes.
 */
type Acting = Partial<Pick<Figure, 'look' | 'pose' | 'mood' | 'hold' | 'speed' | 'move'>>;
interface Person {
  readonly who: Figure['who'];
  /** So that nobody asks them to dance. */
  readonly waits: Acting;
  /**
   * No entry gives a pose here: the movement comes from dance.
   */
  readonly dances: Acting;
  /** The name of the dance, and what it is. */
  readonly dance: readonly [name: string, move: MoveName];
}
/**
 * Shared, so that the comb is in the same hand before and after.
 */
const combing = { hold: { R: comb } };
/** Above the desk she reads the news; below it nobody has ever looked. */
const newsreader: Figure['look'] = {
  outfit: 'suit',
  dyes: { main: 'purple', legs: 'yellow', shoes: 'pink' },
  shoes: 'slipper',
  sewn: hearts,
  hold: { both: scripts },
};

/** In the order of their numbers; number 4 is 咪咪. */
export const people: readonly (Person | null)[] = [
  { who: 'grandpa', waits: { pose: 'sit', mood: 'asleep', hold: 'coin' }, dances: { mood: 'happy', hold: 'coin' }, dance: ['yeye', 'sneak'] },
  { who: 'granny', waits: { pose: 'cheer', mood: 'bored', look: { sewn: [cobweb] } }, dances: { mood: 'laughing' }, dance: ['nainai', 'plaza'] },
  {
    who: 'girl',
    waits: { pose: 'think', mood: 'sad', look: { sewn: [inkyNose] } },
    dances: { mood: 'laughing', look: { sewn: [inkyNose], hold: { R: exerciseBook } } },
    dance: ['meimei', 'jump'],
  },
  { who: 'boy', waits: { pose: 'lie', mood: 'happy' }, dances: { mood: 'laughing', hold: 'cookie' }, dance: ['didi', 'stomp'] },
  null,
  { who: 'father', waits: { pose: 'carry' }, dances: { mood: 'shocked' }, dance: ['baba', 'legwork'] },
  {
    who: 'heroine',
    waits: { pose: 'sit', look: { sewn: [cucumber] } },
    dances: { mood: 'happy', look: { sewn: [cucumber], hold: { L: selfieStick } } },
    dance: ['jiejie', 'disco'],
  },
  { who: 'charmer', waits: { pose: 'salute', mood: 'smug', look: combing }, dances: { mood: 'winking', look: combing }, dance: ['gege', 'wave'] },
  { who: 'neighbour', waits: { pose: 'carry', look: newsreader }, dances: { look: newsreader }, dance: ['zhuchiren', 'legwork'] },
  {
    who: 'guard',
    waits: { pose: 'plead', mood: 'weepy', look: { outfit: 'worker' } },
    dances: { mood: 'laughing', hold: 'brick', look: { outfit: 'worker' } },
    dance: ['gongren', 'strike'],
  },
];
