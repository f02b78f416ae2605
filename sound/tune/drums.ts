/*
 * Builds each drum as one layer or a list of layers, which the performer mixes into a single
 * stroke and then reuses throughout a tune. Pitches, gains and times are fixed here; a pattern
 * chooses only when a drum is struck and how hard.
 */
import { hit, type Layers, noise, thud, tone } from '../core/blocks';

/** Light drums: they keep time and never cover the voices. */
export const drums = {
  kick: [tone({ seconds: 0.2, pitch: [170, 75, 62], partials: [1, 0.4, 0.2], decay: 4 }), noise({ seconds: 0.02, gain: 0.6, pitch: 1100 })],
  boom: thud(92, 0, 0.9, 0.4),
  snare: [noise({ seconds: 0.15, gain: 1.5, pitch: 1800, narrow: 0.5, decay: 4 }), tone({ seconds: 0.09, gain: 0.7, pitch: [260, 190], decay: 4 })],
  brush: noise({ seconds: 0.16, gain: 1.3, pitch: 2100, narrow: 0.6, attack: 0.02, decay: 3 }),
  clap: [0, 0.011, 0.022].map((at) => noise({ at, seconds: at ? 0.12 : 0.02, gain: 1.7, pitch: 1250, narrow: 1.3, decay: 4 })),
  hat: noise({ seconds: 0.055, gain: 1, pitch: 6500, narrow: 0.7, pass: 'high', decay: 4 }),
  shaker: noise({ seconds: 0.085, gain: 1.1, pitch: 5200, narrow: 0.8, attack: 0.025, decay: 3 }),
  block: hit('wood', 830, 0, 0.9),
  lowBlock: hit('wood', 590, 0, 1),
  fish: hit('box', 470, 0, 0.9),
  bell: hit('chime', 2093, 0, 0.25),
  gong: [hit('metal', 233, 0, 0.25, 8), hit('bell', 349, 0, 0.2, 1.5)],
} as const satisfies Record<string, Layers>;

/**
 * Taken from the table's own keys: a new entry can be used in patterns at once, and a removed one
 * no longer compiles there.
 */
export type DrumName = keyof typeof drums;
