import type { Sound, Sounds } from 'sound';

type Effect = Extract<Sound, { effect: unknown }>['effect'];
/** Half tones of five notes that sound well in any order. */
const STEPS = [0, 2, 4, 7, 9];

/** One sound for each cell of the longest saying, each a little higher than the last. */
export const joinSounds = (clips: string, effect: Effect, most: number): Sounds =>
  Object.fromEntries(
    Array.from({ length: most }, (_, i) => {
      const halfTones = 12 * Math.floor(i / STEPS.length) + (STEPS[i % STEPS.length] ?? 0);
      return [`${clips}join${i + 1}`, { effect, pitch: 0.8 * 2 ** (halfTones / 12) }];
    }),
  );
