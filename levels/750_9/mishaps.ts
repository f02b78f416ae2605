/** What the flash catches, beside eyes that are shut. */
import type { Reaction } from 'kits/story/cues';

/**
 * Entry i goes with photo i, so the order must stay. Photo 1 swaps the boy for the snowboy, who
 * stands at nearly his x; photo 6 adds nothing.
 */
export const MISHAPS: readonly Reaction[] = [
  [
    { who: 'photo0/bj/father', mood: 'crying', meanwhile: true },
    { who: 'lurking', shown: false },
    { who: 'pinched', shown: true },
  ],
  [
    { who: 'photo1/bj/boy', shown: false },
    { who: 'snowboy', shown: true },
  ],
  [
    { who: 'photo2/bj/father', wears: { hat: null } },
    { who: 'meal', shown: true },
  ],
  [{ who: 'knots', shown: true }],
  [{ who: 'hood', shown: true }],
  [{ who: 'roleHand', clip: 'popIn', meanwhile: true }],
  [],
];
