/** 桂香 asleep: whatever is done to her, she has an answer, and never opens an eye. */
import { sewnOn } from 'art/figure/sewn';
import { mix, TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, box, dot, line, oval, pair, path } from 'art/svg';
import type { Guise } from 'kits/story/Guises';

const { white, ink, violet, red, sky, sand, orange } = TONES;

export const GOWN = { hat: 'crown', dyes: { main: 'pink', second: 'cream', trim: 'gold', legs: 'wine', shoes: 'gold' } } as const;

const umbrella = { art: at(16, 16, prop('umbrella', 32)), size: 350, grip: [16, 25] } as const;
/** Two eyes that are wide awake, painted on it. */
const mask = sewnOn(
  'fringe',
  path('M-58 -78Q0 -96 58 -78Q64 -40 30 -32Q10 -30 0 -42Q-10 -30 -30 -32Q-64 -40 -58 -78Z', violet.dark) +
    pair(dot(27, -60, 20, white.light) + dot(24, -58, 10, ink.deep) + dot(27, -62, 3, white.light) + line('M12 -84Q27 -94 44 -84', ink.deep, 6)),
  true,
);
const earPads = sewnOn(
  'fringe',
  pair(path('M46 -96Q84 -104 86 -60Q86 -16 50 -22Q42 -58 46 -96Z', sky.light) + line('M58 -84Q70 -60 60 -36', sky.dark, 4)),
  true,
);
const chilli = {
  art: box(6, 8, 20, 22, red.base, 3) + box(10, 2, 12, 8, red.deep, 2) + box(8, 15, 16, 9, white.light, 2),
  size: 74,
  grip: [16, 18],
} as const;
const bottle = {
  art:
    path('M6 10Q6 6 10 6H22Q26 6 26 10V28Q26 31 22 31H10Q6 31 6 28Z', red.base) +
    box(12, 0, 8, 7, red.deep, 2) +
    line('M11 12V26M16 12V26M21 12V26', mix(red.base, white.light, 0.4), 1.6),
  size: 120,
  grip: [16, 20],
} as const;
const crumbs = sewnOn('fringe', oval(0, -18, 15, 11, ink.deep) + pair(dot(20, -16, 5, orange.dark)) + dot(4, -2, 4, sand.dark), true);

/** Numbered like the pictures of "status"; there is no second one. */
export const answers: Readonly<Record<string, Guise>> = {
  nv0: { shows: ['bubble'] },
  nv1: { look: { ...GOWN, hold: { R: umbrella } } },
  nv3: { look: { ...GOWN, hold: { L: chilli }, sewn: [crumbs] }, hold: { R: 'chopsticks' }, mood: 'asleep' },
  nv4: { mood: 'laughing', move: 'laugh' },
  nv5: { look: { ...GOWN, sewn: [earPads, mask] } },
  nv6: { costume: 'fur', look: { hat: 'beanie', hold: { both: bottle }, dyes: { main: 'orange', trim: 'cream' } } },
  nv7: { move: 'plaza' },
  awake: { mood: 'shocked', pose: 'plead' },
};
