/** Slow ways towards the viewer: the legs get shorter instead of swinging, the body rocks from side to side. */
import { type Move, swing } from './gaits';
import type { LegPose, Pose } from './pose';

/**
 * Feet come up in turn; `lift` is how high, `rock` how far the body sways, `foot` how far the toes point down.
 * Spread it last: fields after it would make each pose many times as dear.
 */
const approach = (u: number, lift: number, rock: number, foot = 0): Pose => {
  const w = swing(u);
  const leg = (k: number, side: number): LegPose => ({
    x: -0.03 * side,
    toe: side * 0.7,
    knee: side * 0.1,
    y: lift * Math.max(0, k),
    thigh: 1 - lift * Math.max(0, k),
    foot,
  });
  return {
    hip: [0.05 * rock * w, 0.03 - 0.03 * Math.abs(w), 5 * rock * w],
    chest: -7 * rock * w,
    head: 4 * rock * swing(u, -0.1),
    swing: 5 * rock * swing(u, -0.12),
    legL: leg(w, -1),
    legR: leg(-w, 1),
  };
};

export const APPROACHES = {
  /** At ease. */
  stroll: {
    period: 0.96,
    at: (t) => {
      const u = t / 0.96;
      const w = swing(u);
      return {
        armL: { out: 17 - 5 * w, bend: 20 - 12 * w, short: 0.1 - 0.1 * w },
        armR: { out: 17 + 5 * w, bend: 20 + 12 * w, short: 0.1 + 0.1 * w },
        ...approach(u, 0.22, 0.7),
      };
    },
  },
  /** Zombies: stiff arms reach for the viewer, and one shoulder is always late. */
  totter: {
    period: 2,
    at: (t) => {
      const u = t / 2;
      const w = swing(u);
      return {
        duck: 0.3,
        armL: { out: 66 + 8 * w, bend: 22, wrist: -60 + 10 * w, short: 0.34, shape: 'flat', layer: 'front' },
        armR: { out: 58 + 10 * swing(u, 0.2), bend: 26, wrist: -56 - 12 * w, short: 0.34, shape: 'flat', layer: 'front' },
        ...approach(u, 0.14, 1.9),
      };
    },
  },
  /** So that nobody wakes: high knees, a pause on each foot, hands like paws. */
  tiptoe: {
    period: 1.5,
    at: (t) => {
      const u = t / 1.5;
      const w = swing(u);
      const held = Math.sign(w) * Math.abs(w) ** 0.5;
      return {
        duck: 0.6,
        shrug: 0.7,
        gaze: [0.8 * held, 0],
        armL: { out: 26 + 6 * w, bend: 118, wrist: -64, short: 0.2, shape: 'rest', layer: 'front' },
        armR: { out: 26 - 6 * w, bend: 118, wrist: -64, short: 0.2, shape: 'rest', layer: 'front' },
        ...approach(u, 0.44, 0.8, 34),
      };
    },
  },
} as const satisfies Record<string, Move>;
