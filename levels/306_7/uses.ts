/** Everything that gets water out of a cloth also works on a cloud. */
import type { Cue, Reaction } from 'kits/story/cues';
import type { Line } from 'kits/story/lines';
import { heldTea } from './drawings';
import { lines } from './lines';

/**
 * One thing that can be tried on him. Both `action` and `does` are optional: the seascape has a
 * large picture alone, the quilt has cues alone, and roleNode has both.
 */
export interface Use {
  /** Of its icon and its sound. */
  readonly no: number;
  /** What it weighs among all ten. */
  readonly weight: number;
  /** Shown large, before anything comes of it. */
  readonly action?: string;
  /** Happens just before that. */
  readonly sets?: Cue;
  /**
   * Cues in the order they are played. Whatever they change has to be set back by a later cue in
   * the same list.
   */
  readonly does?: Reaction;
  /** How he feels afterwards. */
  readonly leaves: NonNullable<Cue['mood']>;
}

const caption = (words: Line): Cue => ({ says: words, meanwhile: true });
/**
 * Wraps cues so that the jets come on before the first and go off after the last. The wait of 1.2
 * stands before the hiding cue, so even a short reaction leaves the water in sight that long.
 */
const floods = (...cues: Reaction): Reaction => [
  { who: 'jets', shown: true, meanwhile: true },
  ...cues,
  { wait: 1.2 },
  { who: 'jets', shown: false, meanwhile: true },
];

/**
 * Keyed by the name of the thing, so an unknown name gives undefined. The corset squeezes him to
 * 0.72 by 1.1, and its own later cue brings both scales back to 1; without that he would stay
 * thin.
 */
export const uses: Readonly<Record<string, Use>> = {
  phone: {
    no: 1,
    weight: 7,
    leaves: 'weepy',
    does: [
      caption(lines.phone),
      { who: 'pond', clip: 'popIn', meanwhile: true },
      ...floods({ who: 'roleNode', mood: 'crying', does: 'cry', wait: 1 }),
      { who: 'pond', clip: 'popOut' },
    ],
  },
  seascape: { no: 2, weight: 3, leaves: 'sad', action: 'action_3' },
  hulaHoop: { no: 3, weight: 3, leaves: 'dizzy', action: 'action_2' },
  skippingRope: { no: 4, weight: 4, leaves: 'laughing', action: 'action_5' },
  dumbbell: { no: 5, weight: 5, leaves: 'smug', action: 'action_1' },
  onion: {
    no: 6,
    weight: 2,
    leaves: 'crying',
    does: [caption(lines.onion), ...floods({ who: 'roleNode', mood: 'shocked', wait: 0.3 }, { who: 'roleNode', mood: 'crying' })],
  },
  corset: {
    no: 7,
    weight: 1,
    leaves: 'shocked',
    does: [
      caption(lines.corset),
      { who: 'belt', clip: 'popIn', meanwhile: true },
      { who: 'roleNode', mood: 'stuffed', to: { scaleX: 0.72, scaleY: 1.1 }, seconds: 0.4 },
      ...floods({ who: 'roleNode', clip: 'tremble', meanwhile: true }),
      { who: 'roleNode', to: { scaleX: 1, scaleY: 1 }, seconds: 0.3, ease: 'backOut', meanwhile: true },
      { who: 'belt', clip: 'popOut' },
    ],
  },
  quilt: { no: 8, weight: 1, leaves: 'sleepy', does: [caption(lines.quilt), { who: 'roleNode', look: 'nv-4', wait: 2.5 }] },
  tea: {
    no: 9,
    weight: 3,
    leaves: 'love',
    does: [caption(lines.tea), ...floods({ who: 'roleNode', mood: 'love', strikes: 'receive', wears: { hold: { R: heldTea } } })],
  },
  roleNode: {
    no: 10,
    weight: 5,
    leaves: 'happy',
    sets: { who: 'doorNode', look: 'open' },
    action: 'action_4',
    does: [
      { who: 'doorNode', look: 'close' },
      { who: 'roleNode', clip: 'popIn' },
    ],
  },
};
/**
 * The sum is 34 here, so the phone counts for 7/34, about a fifth, and the quilt for 1/34. A new
 * entry or a changed weight shifts the share of all the others.
 */
export const SHARES = Object.values(uses).reduce((sum, { weight }) => sum + weight, 0);

/** What the valley looks like once he has lost so much. */
export const stages = [
  { from: 100, field: 'after100', farmer: { mood: 'scared', pose: 'cheer' } },
  { from: 80, field: 'after80', farmer: { mood: 'laughing', pose: 'cheer' } },
  { from: 50, field: 'after50', farmer: { mood: 'happy', pose: 'wave' } },
  { from: 20, field: 'after20', farmer: { mood: 'shocked' } },
  { from: 0, field: 'after0', farmer: { mood: 'crying' } },
] as const;
