/** 桂香 asleep: whatever is done to her, she has an answer, and never opens an eye. */
import { sewnOn } from 'art/figure/sewn';
import { TONES } from 'art/palette';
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
/** Beside her: between two hands before a coat nobody would see what it is. */
const bottle = {
  art:
    path('M5 10Q5 6 10 6H22Q27 6 27 10V28Q27 31 22 31H10Q5 31 5 28Z', sky.dark) +
    path('M12 7L13 2H19L20 7Z', sky.dark) +
    box(11, -2, 10, 5, red.base, 2) +
    line('M11 11V27M16 11V27M21 11V27', sky.light, 1.6),
  size: 104,
  grip: [16, 22],
} as const;
const crumbs = sewnOn('fringe', oval(0, -18, 15, 11, ink.deep) + pair(dot(20, -16, 5, orange.dark)) + dot(4, -2, 4, sand.dark), true);

/** Numbered like the pictures of "status"; there is no second one. */
export const answers: Readonly<Record<string, Guise>> = {
  nv0: { shows: ['bubble'] },
  nv1: { look: { ...GOWN, hold: { R: umbrella } } },
  nv3: { look: { ...GOWN, hold: { L: chilli }, sewn: [crumbs] }, hold: { R: 'chopsticks' }, mood: 'asleep' },
  nv4: { mood: 'laughing', move: 'laugh' },
  nv5: { look: { ...GOWN, sewn: [earPads, mask] } },
  nv6: { costume: 'fur', look: { hat: 'beanie', hold: { L: bottle }, dyes: { main: 'orange', trim: 'cream' } } },
  nv7: { move: 'plaza' },
  awake: { mood: 'shocked', pose: 'plead' },
};
