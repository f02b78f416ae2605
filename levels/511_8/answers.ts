/** Those who are at home there have nothing to hide. */
import type { Cue, Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { GUESTS } from './guests';

/** Whoever has been found eats faster. */
const eats = (name: string) => [name, [{ who: `${name}/guest`, clip: 'jelly', sound: 'lv511_8_eat' }]] as const;

export const answers: Answers = {
  ...Object.fromEntries(Object.keys(GUESTS).map(eats)),
  hermit: [
    [
      { who: 'hermit/cup', to: { scaleY: 0.62 }, seconds: 0.2, sound: 'lv511_8_lid' },
      { who: 'hermit/saucer', clip: 'drop', wait: 0.8 },
      { who: 'hermit/saucer', clip: 'fadeOut' },
      { who: 'hermit/cup', to: { scaleY: 1 }, seconds: 0.3, ease: 'backOut' },
    ],
  ],
  waiter: [
    { who: 'waiter', clip: 'wobble', sound: 'lv511_8_wipe' },
    { who: 'waiter', clip: 'shake', sound: 'lv511_8_wipe' },
  ],
  covered: [
    [
      { who: 'diner', shown: true },
      { who: 'cloche', to: { y: 120, angle: 24 }, seconds: 0.3, ease: 'backOut', sound: 'lv511_8_lid', wait: 1 },
      { who: 'cloche', to: { y: 0, angle: 0 }, seconds: 0.25 },
      { who: 'diner', shown: false },
    ],
  ],
  oysters: [{ who: 'oysters', clip: 'jelly', sound: 'lv511_8_clap' }],
  jellyfish: [{ who: 'jellyfish', clip: 'nod', sound: 'lv511_8_drop' }],
  crab: [{ who: 'crab', clip: 'jump', sound: 'lv511_8_drop' }],
  plates: [{ who: 'plates', clip: 'wobble', sound: 'lv511_8_lid' }],
  blowfish: [{ who: 'blowfish', clip: 'spin', sound: 'lv511_8_drop' }],
  greateye: [{ who: 'greateye', clip: 'jelly', sound: 'lv511_8_whale' }],
  /** Before it burns, what would light it stirs in its box. */
  candle: [
    [
      { who: 'match', clip: 'wobble', sound: 'lv511_8_drop' },
      { who: 'flame', clip: 'jelly', sound: 'lv511_8_2' },
    ],
  ],
  sign: [{ who: 'sign', clip: 'shake', sound: 'lv511_8_drop' }],
};
/** Whoever taps the large mirror itself sees what it waits for: a note to tear off, then pieces to put back. */
export const toDo: Reaction = ['charm', 'debris1', 'debris2'].map((who): Cue => ({ who, clip: 'wobble', meanwhile: true }));
/** A match wants something to light. */
export const toLight: Cue = { who: 'candle', clip: 'jump', sound: 'lv511_8_drop' };
/** What must be opened first can be noticed. */
export const signs: Readonly<Record<string, Reaction | Cue>> = {
  diban: { who: 'diban', clip: 'wobble', sound: 'lv511_8_drop' },
  match: { who: 'match', clip: 'wobble' },
  charm: { who: 'charm', clip: 'wobble' },
};
