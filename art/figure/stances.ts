/** Ways to stand, and to be somebody while one does nothing. Angles and lengths are explained in pose.ts. */
import { AKIMBO, arms, BEHIND } from './arms';
import type { Pose } from './pose';

export const STANCES = {
  stand: {
    hip: [0.014, 0, 1.4],
    chest: -2,
    head: 1.6,
    legL: { x: -0.02 },
    legR: { x: 0.035 },
    armL: { out: 9, bend: 17 },
    armR: { out: 13, bend: 12 },
  },
  hips: { ...arms(AKIMBO), hip: [0.045, 0.004, 7], chest: -11, head: 7, legL: { x: -0.08 }, legR: { x: 0.04 } },
  /** Chest first, hands behind the back. */
  proud: {
    ...arms(AKIMBO),
    hip: [0.02, 0, 2],
    chest: -5,
    head: 3,
    look: [0, -0.45],
    legL: { x: -0.12 },
    legR: { x: 0.1 },
  },
  /** Bent over, the hands on a sore back. */
  stooped: {
    ...arms({ out: 42, bend: 76, layer: 'behind', shape: 'fist' }),
    hip: [-0.05, 0.05, -5],
    chest: 15,
    head: -6,
    duck: 0.5,
    look: [0.3, 0.25],
    legL: { x: 0.02, knee: 0.5 },
    legR: { x: 0.09, knee: 0.5 },
  },
  /** The belly goes ahead, the shoulders stay behind. */
  slouch: {
    hip: [0.06, 0.02, 7],
    chest: -13,
    head: 17,
    duck: 0.4,
    armL: { out: 4, bend: 10 },
    armR: { out: 14, bend: 22 },
    legL: { x: -0.03, knee: 0.4 },
    legR: { x: 0.08 },
  },
  /** All weight on one leg, a hand in the pocket. */
  casual: {
    hip: [0.07, 0.01, 9],
    chest: -15,
    head: 12,
    armL: { to: ['waist', 0.04, 0.1], fingers: -16, shape: 'flat' },
    armR: { out: 16, bend: 10 },
    legL: { x: -0.12, foot: 6 },
    legR: { x: 0.02 },
  },
  /** Hands folded, chin up. */
  prim: {
    armL: { to: ['belly', 0.02, 0.1], shape: 'flat' },
    armR: { to: ['belly', 0, 0.14], shape: 'flat' },
    chest: 0,
    head: -3,
    look: [0, -0.55],
    legL: { x: 0.03 },
    legR: { x: -0.03 },
  },
  /** One hand at the hip, one at the ear. */
  gossip: {
    armL: AKIMBO,
    armR: { to: ['cheek', 0.12, 0.1], layer: 'front', shape: 'flat', fingers: 165 },
    hip: [-0.05, 0.01, -7],
    chest: 11,
    head: 8,
    look: [0.4, 0],
    legL: { x: -0.02 },
    legR: { x: 0.08 },
  },
  /** Both thumbs in the belt. */
  sturdy: {
    ...arms({ to: ['waist', -0.06, 0.04], fingers: 0, shape: 'fist' }),
    hip: [0, 0.01],
    look: [0, -0.25],
    legL: { x: -0.13 },
    legR: { x: 0.13 },
  },
  /** On the toes, hands behind the back: what next? */
  perky: {
    ...arms(AKIMBO),
    hip: [0.04, 0, 6],
    chest: -10,
    head: 11,
    look: [0.1, -0.3],
    legL: { x: 0.02, toe: 0.6 },
    legR: { x: 0.05, toe: 0.9, foot: -10 },
  },
  /** A hand on the part that counts. */
  peckish: {
    armL: { to: ['belly', 0.02, 0.06], shape: 'flat' },
    armR: { out: 20, bend: 16 },
    hip: [0.05, 0, 4],
    chest: -9,
    head: 7,
    legL: { x: -0.08 },
    legR: { x: 0.06 },
  },
  /** One hip, one hand, one long curve. */
  graceful: {
    armL: { out: 11, bend: 14 },
    armR: AKIMBO,
    hip: [0.055, 0.004, 8],
    chest: -12,
    head: 8,
    legL: { x: -0.07, toe: -0.9 },
    legR: { x: 0.01 },
  },
  /** Ready before anybody has asked. */
  ready: { ...arms(AKIMBO), hip: [-0.02, 0, -5], chest: 7, head: -6, look: [0.1, -0.35], legL: { x: -0.1 }, legR: { x: 0.12 } },
  /** Leans forward with a plan. */
  crafty: {
    armL: { to: ['waist', 0.02, 0], fingers: -40, shape: 'fist' },
    armR: { out: 20, bend: 20 },
    hip: [-0.05, 0.02, -5],
    chest: 10,
    head: 5,
    duck: 0.2,
    look: [0.2, 0],
    legL: { x: -0.08 },
    legR: { x: 0.08 },
  },
  /** Held up by nothing. */
  limp: {
    armL: { out: -4, bend: -6 },
    armR: { out: 22, bend: -14 },
    hip: [-0.04, 0.03, -6],
    chest: 13,
    head: 12,
    duck: 0.3,
    legL: { x: 0.06, toe: 0.5 },
    legR: { x: 0.04, knee: 0.4 },
  },

  /** The left hand of the picture has something to hide. */
  secretive: {
    armL: BEHIND,
    armR: AKIMBO,
    hip: [0.035, 0.004, 4],
    chest: -5,
    head: 4,
    legL: { x: -0.05 },
    legR: { x: 0.05 },
  },
  /** The same, and it itches there. */
  fidget: {
    armL: { out: 46, bend: 86, layer: 'behind' },
    armR: AKIMBO,
    hip: [0.05, 0.01, 7],
    chest: -10,
    head: 9,
    legL: { x: -0.05 },
    legR: { x: 0.05 },
  },
  /** Knees together, feet crossed: the door is shut, and there is a queue. */
  bursting: {
    armL: { to: ['belly', 0.02, 0.12], shape: 'flat' },
    armR: { out: 30, bend: 50, shape: 'fist' },
    hip: [0.05, 0.07, 8],
    chest: -9,
    head: 8,
    duck: 0.35,
    shrug: 0.6,
    legL: { x: 0.2, toe: -1, knee: 0.5 },
    legR: { x: -0.2, toe: 1, knee: -0.5 },
  },
  /** Nobody can say that he has not eaten enough. */
  rubBelly: { armL: BEHIND, armR: { to: ['belly', 0.06, 0.04], shape: 'flat' }, chest: -4, look: [0, 0.4], head: 3 },
  /** The right leg of the picture is held out, with a hand at its knee. */
  showLeg: {
    armL: AKIMBO,
    armR: { to: ['knee', 0.04, -0.06], shape: 'fist' },
    hip: [-0.06, 0.01, -5],
    chest: 6,
    head: 5,
    legL: { x: -0.04 },
    legR: { x: 0.44, y: 0.24, foot: -10, toe: 1, knee: 0.4 },
    look: [0.5, 0.5],
  },
  /** The right hand of the picture is at the hat. */
  tipHat: { armR: { to: ['crown', 0.16, 0.16], layer: 'front', shape: 'fist', fingers: 150 }, armL: BEHIND, head: 5 },
  /** Something long stands upright in the right hand of the picture. */
  sentry: {
    armL: AKIMBO,
    armR: { out: 26, bend: -62, shape: 'fist', layer: 'front' },
    hip: [0.035, 0.004, 4],
    chest: -5,
    head: 4,
    legL: { x: -0.05 },
    legR: { x: 0.05 },
  },
} as const satisfies Record<string, Pose>;
