/** What follows a drop: what was brown is clean, and whoever lived in it stands there without his walls. */
import type { Reaction } from 'kits/story/cues';

export const scrubbed: Reaction = [
  { who: 'action', shown: true, sound: 'lv77_30_scrub' },
  { who: 'action', to: { angle: -20 }, seconds: 0.3 },
  { who: 'action', to: { angle: 20 }, seconds: 0.2, sound: 'lv77_30_foam' },
  { who: 'action', shown: false },
  { who: 'sticky', look: 'clean', sound: 'lv77_30_ting' },
  { who: 'agent_7', clip: 'popIn' },
];
export const rinsed: Reaction = [
  { who: 'rainbow', clip: 'popIn', sound: 'lv77_30_pour', meanwhile: true },
  { who: 'drink', look: 'water' },
  { who: 'heroine_8', clip: 'popIn' },
];
