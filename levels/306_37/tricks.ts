/** Ten ways past a wet floor. Who stands at the head of the queue is called "bride". */
import type { Cue, Reaction } from 'kits/story/cues';
import { mop, shouting } from './drawings';
import { lines } from './lines';

/** Where all of them want to go, and where 王姐 stands. */
const ARCH = { x: 226, y: 126 };
/**
 * Tricks that move the aunt end by sending her here, from x 480 after `leaves`, from -70 after
 * `stepsAside` or from 200 in trick 10, so the next one finds her in the same place.
 */
const POST = { x: 40, y: 120 };

/** Over the floor she gets smaller, as the arch is further away. */
const crosses = (seconds: number, ...cues: readonly Cue[]): Reaction => [
  ...cues.map((cue) => ({ ...cue, meanwhile: true })),
  { who: 'bride', to: { ...ARCH, scale: 0.42 }, seconds },
];
/**
 * Needs the bride at the arch at scale 0.42, which each trick sees to before, through `crosses` or
 * a cue of its own. No cue in the list shows her again after the fade, so whatever she takes part
 * in belongs before it; what follows only puts the aunt and the props back.
 */
const weds: Reaction = [
  { who: 'bride', clip: 'jump', sound: 'lv306_37_bell' },
  { who: 'bride', clip: 'fadeOut' },
];
/**
 * Move and mood go in only when they are given: a null is dropped with its key, unlike in the cues
 * that write out `move: null`. With 'run', 0.8 and 'furious' she gets both, and ends at x 480,
 * well past the arch at 226, where she stays until `comesBack`.
 */
const leaves = (move: Cue['move'], seconds: number, mood: Cue['mood']): Cue => ({
  who: 'aunt',
  ...(move && { move }),
  ...(mood && { mood }),
  facing: 'right',
  to: { x: 480, y: 60 },
  seconds,
});
/**
 * Tricks 7, 8 and 10 use this very object, while `comesBack` is a copy made when the module loads.
 * A new place or time here reaches both, yet a comparison by identity still tells them apart.
 */
const returns: Cue = { who: 'aunt', move: 'run', facing: 'left', to: POST, seconds: 0.7 };
/** After she has left it altogether. */
export const comesBack: Cue = { ...returns };
/**
 * Takes her from x 40 to -70, away from the arch. It leaves her move at 'walk', so both tricks
 * that use it go on with `move: null` and a pose. Trick 8 spreads it to add a mood, which leaves
 * the shared cue as it was.
 */
const stepsAside: Cue = { who: 'aunt', move: 'walk', facing: 'left', to: { x: -70, y: 130 }, seconds: 0.6 };

/**
 * An entry holds only data: `what` and `on` say when it applies, and `does` what is then seen.
 */
export interface Trick {
  /** Its number among the ten. */
  readonly id: number;
  /**
   * Occurs once in the list, so it is enough to find a trick by. In trick 2 it is the same name as
   * `on`.
   */
  readonly what: string;
  /**
   * Doesn't single out a trick: 'head' takes five things, from the spray to the photo. The aunt is
   * `on` for the phone but `asks` for the photo, so a target can turn up in either field.
   */
  readonly on: string;
  /** What asks for it or lies before him, and takes it as well. */
  readonly asks?: string;
  /**
   * Cues build on where earlier ones have left things, so their order counts. In trick 1 the bride
   * shrinks to scaleY 0, is put at the arch with scaleX 0.42 in 0 seconds while nothing of her
   * shows, and then grows to scaleY 0.42. Were she put there before she is flat, one would see her
   * leap across.
   */
  readonly does: Reaction;
}

/**
 * Whoever hangs from something or is carried is moved by a cue of her own, as long as that of her
 * carrier, which is marked `meanwhile`. In trick 9 both go to x -86 and then to 176, in 1.2
 * seconds each time; change one alone and they drift apart. After `weds` each trick clears up: the
 * helicopter is back at x -420 in 0 seconds, and the phone leaves the aunt's hand before she
 * returns.
 */
export const tricks: readonly Trick[] = [
  {
    id: 1,
    what: 'bone',
    on: 'dog',
    asks: 'dream',
    does: [
      { who: 'dream', clip: 'popOut', meanwhile: true },
      { who: 'dog', look: 'runs', to: { x: -150, y: 44, scaleX: -0.7 }, seconds: 0.6, sound: 'lv306_37_2' },
      { who: 'digsIn', clip: 'popIn' },
      { who: 'dog', look: 'startled', clip: 'tremble', meanwhile: true },
      { who: 'bride', move: 'jump', to: { x: -222, y: 34 }, seconds: 0.4 },
      { who: 'bride', move: null, to: { scaleY: 0 }, seconds: 0.25 },
      { who: 'aunt', mood: 'puzzled', meanwhile: true },
      { who: 'mound', shown: true, to: { x: 226, y: 70 }, seconds: 1.5 },
      { who: 'mound', shown: false },
      { who: 'digsOut', clip: 'popIn', meanwhile: true },
      { who: 'bride', to: { ...ARCH, scaleX: 0.42 }, seconds: 0 },
      { who: 'bride', mood: 'laughing', to: { scaleY: 0.42 }, seconds: 0.35, ease: 'backOut', wait: 0.7 },
      ...weds,
      { who: 'dog', look: 'sleeps', to: { x: 288, y: -50, scaleX: 0.7 }, seconds: 0.3, meanwhile: true },
      { who: 'digsIn', clip: 'fadeOut', meanwhile: true },
      { who: 'digsOut', clip: 'fadeOut' },
    ],
  },
  {
    id: 2,
    what: 'bad_guy',
    on: 'bad_guy',
    does: [
      { who: 'boy', shown: true, to: { x: -170, y: 60 }, seconds: 0.4 },
      { who: 'prints', clip: 'fadeIn', meanwhile: true },
      { who: 'boy', to: { x: 480, y: 30 }, seconds: 1.3, sound: 'lv306_37_squelch', meanwhile: true },
      { who: 'aunt', mood: 'furious', says: lines.boots },
      leaves('run', 0.8, 'furious'),
      ...crosses(1.6, { who: 'bride', move: 'jump', mood: 'laughing' }),
      ...weds,
      comesBack,
      { who: 'prints', clip: 'fadeOut' },
    ],
  },
  {
    id: 3,
    what: 'phone',
    on: 'aunt',
    asks: 'feet',
    does: [
      { who: 'aunt', mood: 'shocked', hold: { L: 'mobile-phone' }, says: lines.phone },
      leaves('dash', 1, 'shocked'),
      ...crosses(1.8, { who: 'bride', move: 'sneak', facing: 'right' }),
      ...weds,
      { who: 'aunt', hold: null },
      comesBack,
    ],
  },
  {
    id: 4,
    what: 'clock',
    on: '',
    does: [
      { who: 'aunt', mood: 'happy', says: lines.clock },
      leaves('groove', 1.4, 'happy'),
      ...crosses(1.8, { who: 'bride', move: 'plaza', mood: 'love' }),
      ...weds,
      comesBack,
    ],
  },
  {
    id: 5,
    what: 'megaphone',
    on: 'horn',
    asks: 'hornFeet',
    does: [
      { who: 'horn', wears: shouting, pose: 'hush', mood: 'furious', clip: 'beat', says: lines.horn },
      { who: 'aunt', mood: 'furious', says: lines.shells },
      leaves('run', 0.8, 'furious'),
      { who: 'horn', wears: { sewn: [] }, pose: 'stand', mood: 'smug', meanwhile: true },
      // On her belly, like a penguin
      { who: 'bride', move: 'run', facing: 'right', to: { x: -200, y: -20 }, seconds: 0.5 },
      ...crosses(0.9, { who: 'bride', move: null, pose: 'prone', mood: 'laughing', sound: 'lv306_37_whee' }),
      { who: 'bride', pose: 'cheer', wait: 0.4 },
      ...weds,
      comesBack,
    ],
  },
  {
    id: 6,
    what: 'spray',
    on: 'head',
    does: [
      { who: 'pad', clip: 'popIn', sound: 'lv306_37_15', wait: 0.4 },
      { who: 'helicopter', shown: true, to: { x: -250, y: 216 }, seconds: 0.9, ease: 'sineOut', sound: 'lv306_37_3' },
      { who: 'aunt', mood: 'shocked', meanwhile: true },
      { who: 'bride', pose: 'hang', mood: 'shocked', to: { y: -30 }, seconds: 0.5 },
      { who: 'pad', clip: 'fadeOut', meanwhile: true },
      { who: 'helicopter', to: { x: 132, y: 286 }, seconds: 1.5, ease: 'sineInOut', meanwhile: true },
      { who: 'bride', mood: 'laughing', to: { x: 120, y: 40 }, seconds: 1.5, ease: 'sineInOut' },
      { who: 'helicopter', to: { x: 420, y: 560 }, seconds: 0.9, ease: 'sineIn', meanwhile: true },
      { who: 'bride', pose: 'cheer', to: { ...ARCH, scale: 0.42 }, seconds: 0.5 },
      ...weds,
      { who: 'helicopter', shown: false, to: { x: -420, y: 520 }, seconds: 0 },
    ],
  },
  {
    id: 7,
    what: 'mop',
    on: 'head',
    does: [
      { who: 'bride', hold: null, wears: { hold: { L: mop } }, says: lines.mop },
      { who: 'aunt', mood: 'love', meanwhile: true },
      stepsAside,
      { who: 'aunt', move: null, pose: 'salute', meanwhile: true },
      ...crosses(1.8, { who: 'bride', move: 'tired', facing: 'right' }),
      ...weds,
      returns,
    ],
  },
  {
    id: 8,
    what: 'microphone',
    on: 'head',
    does: [
      { who: 'bride', hold: { L: 'microphone' }, mood: 'love', move: 'disco' },
      { who: 'aunt', mood: 'scared', pose: 'hide', meanwhile: true },
      { who: 'bride', sound: 'lv306_37_4', wait: 2 },
      { ...stepsAside, mood: 'dizzy' },
      { who: 'aunt', move: null, pose: 'hide', meanwhile: true },
      ...crosses(1.8),
      ...weds,
      returns,
    ],
  },
  {
    id: 9,
    what: 'balloon',
    on: 'head',
    does: [
      { who: 'flight', shown: true, to: { x: -262, y: 150 }, seconds: 0 },
      { who: 'bride', pose: 'hang', hold: null, mood: 'shocked', meanwhile: true },
      { who: 'flight', to: { x: -86, y: 440 }, seconds: 1.2, sound: 'lv306_37_5', meanwhile: true },
      { who: 'bride', to: { x: -86, y: 100 }, seconds: 1.2 },
      { who: 'aunt', mood: 'sad', meanwhile: true },
      { who: 'flight', to: { x: 176, y: 430 }, seconds: 1.2, meanwhile: true },
      { who: 'bride', mood: 'happy', to: { x: 176, y: 150, scale: 0.5 }, seconds: 1.2 },
      { who: 'flight', to: { x: 260, y: 900 }, seconds: 1.2, meanwhile: true },
      { who: 'bride', pose: 'cheer', to: { ...ARCH, scale: 0.42 }, seconds: 0.3 },
      ...weds,
      { who: 'flight', shown: false },
    ],
  },
  {
    id: 10,
    what: 'photo',
    on: 'head',
    // It is of her.
    asks: 'aunt',
    does: [
      { who: 'album', shown: true, to: { x: 0, y: 40, scale: 4.6, angle: 0 }, seconds: 0.6, ease: 'cubicOut', wait: 1.6 },
      { who: 'album', to: { x: -262, y: 0, scale: 0.3 }, seconds: 0.5 },
      { who: 'album', shown: false },
      { who: 'bride', says: lines.photo },
      { who: 'aunt', mood: 'crying', says: lines.carries },
      { who: 'aunt', move: 'run', facing: 'left', to: { x: -230, y: -120 }, seconds: 0.6 },
      // She carries her over
      { who: 'bride', pose: 'sitCheer', mood: 'laughing', to: { x: -230, y: 130 }, seconds: 0.3 },
      { who: 'aunt', move: 'tired', facing: 'right', to: { x: 200, y: 90 }, seconds: 1.8, meanwhile: true },
      { who: 'bride', to: { x: 200, y: 340, scale: 0.5 }, seconds: 1.8 },
      { who: 'bride', pose: 'cheer', to: { ...ARCH, scale: 0.42 }, seconds: 0.3 },
      ...weds,
      returns,
    ],
  },
];

/** Whoever mops gets weaker with each of them. */
export const WEARY: readonly Cue[] = [
  { mood: 'angry', pose: 'hips' },
  { mood: 'furious', pose: 'hips' },
  { mood: 'angry', pose: 'stand' },
  { mood: 'puzzled', pose: 'stand' },
  { mood: 'bored', pose: 'slouch' },
  { mood: 'sad', pose: 'stooped' },
  { mood: 'weepy', pose: 'stooped' },
  { mood: 'sleepy', pose: 'limp' },
  { mood: 'dizzy', pose: 'limp' },
  { mood: 'crying', pose: 'kneel' },
  { mood: 'fainted', pose: 'kneel' },
];
