/** What follows a drop: the tool has done its work, and something of granny's comes to light. */
import type { Reaction } from 'kits/story/cues';

export const aired: Reaction = [
  { who: 'toe', shown: false },
  { who: 'soot', clip: 'popIn', sound: 'lv77_29_smoke', meanwhile: true },
  { who: 'sock_8', clip: 'popIn' },
  { who: 'soot', clip: 'fadeOut' },
];
export const fed: Reaction = [
  { who: 'brim', shown: false },
  { who: 'hat_7', clip: 'popIn', meanwhile: true },
  { who: 'pigeon', to: { x: 1566, y: -26 }, sound: 'lv77_29_birds' },
];
