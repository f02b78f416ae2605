/** Sitting, lying, kneeling: the hips are low. Who lies is seen from the side, the head on the left. */
import { arms } from './arms';
import type { ArmPose, Pose } from './pose';

const ON_KNEE: ArmPose = { to: ['knee', -0.02, -0.08], shape: 'rest', short: 0.05 };
/** On a bench or a chair, seen from the front. */
const SEAT: Pose = { hip: [0, 0.42], legL: { thigh: 0.5, knee: -0.5, x: -0.05 }, legR: { thigh: 0.5, knee: 0.5, x: 0.05 }, chest: 0 };

const KNEES: Pose = {
  hip: [0.03, 0.55, 0],
  legL: { x: -0.42, y: 0.08, knee: 1, toe: -1, foot: 58 },
  legR: { x: -0.36, y: 0.08, knee: 1, toe: -1, foot: 58 },
};
/** On the back: the head lies higher than the hips. */
const BACK: Pose = { lies: true, side: 1, turn: -90, chest: 9, head: 9, look: [0.5, 0] };
/** An arm around somebody close by on the right. */
export const CUDDLE: Pose = {
  armR: { out: 66, bend: -4, short: 0.25, shape: 'flat', layer: 'front' },
  armL: { to: ['belly', -0.25, -0.05], shape: 'flat' },
  head: 10,
  chest: 5,
  look: [0.4, 0.1],
  gaze: [0.3, 0],
};

export const LOW_POSES = {
  /** The same in a tub, and all alone in there. */
  soak: { ...CUDDLE, ...KNEES },
  splash: { ...arms({ out: 128, bend: -24, shape: 'open' }), ...KNEES },
  sit: { ...SEAT, ...arms(ON_KNEE), chest: -3, head: 4 },
  /** With something in the raised hand: a fan, chopsticks, a glass. */
  sitRaise: { ...SEAT, armL: ON_KNEE, armR: { out: 98, bend: -48, shape: 'fist', layer: 'front' }, head: 4 },
  /** A raised finger: listen to this. */
  sitPreach: { ...SEAT, armL: ON_KNEE, armR: { out: 70, bend: -104, shape: 'point', layer: 'front' }, head: -5, look: [0, -0.2] },
  sitCheer: { ...SEAT, ...arms({ out: 128, bend: -24, shape: 'open' }), look: [0, -0.4] },
  /** On the phone. */
  sitCall: { ...SEAT, armL: ON_KNEE, armR: { to: ['cheek', 0.16, 0.04], layer: 'front', shape: 'fist', fingers: 170 }, head: 7, chest: 2 },
  /** Both arms around something on the knees. */
  sitHug: { ...SEAT, ...arms({ to: ['belly', 0.02, 0.1], shape: 'flat' }), duck: 0.3, look: [0, 0.4] },
  /** Both hands on an aching head. */
  sitAche: { ...SEAT, ...arms({ to: ['brow', 0.1, 0.02], layer: 'front', shape: 'open', fingers: 180 }), duck: 0.4, head: -6 },
  /** Has said too much. */
  sitGasp: { ...SEAT, armL: ON_KNEE, armR: { to: ['mouth', 0.02, 0.08], layer: 'front', shape: 'open', fingers: 196 }, duck: 0.3 },
  /** Leans back with the feet up, towards the right. */
  lounge: {
    side: 1,
    hip: [-0.3, 0.46],
    chest: -12,
    head: -4,
    legL: { x: 0.95, y: 0.42, toe: 1, foot: -62 },
    legR: { x: 0.86, y: 0.34, toe: 1, foot: -62 },
    armL: { to: ['crown', 0.1, 0.1], layer: 'behind' },
    armR: { to: ['belly', 0.1, 0.1], shape: 'flat' },
    look: [0.3, -0.2],
  },
  /** On anything with a handlebar, towards the viewer; the seat is behind the figure. */
  ride: {
    hip: [0, 0.42],
    legL: { thigh: 0.5, knee: -0.5, x: -0.3 },
    legR: { thigh: 0.5, knee: 0.5, x: 0.3 },
    ...arms({ to: ['belly', 0.62, 0.04], shape: 'fist', wrist: 14 }),
  },
  sitSide: {
    side: 1,
    hip: [-0.2, 0.44],
    chest: 2,
    legL: { x: 0.36, knee: 1, toe: 1 },
    legR: { x: 0.3, knee: 1, toe: 1 },
    armL: { to: ['knee', -0.05, -0.1] },
    armR: { to: ['knee', -0.1, -0.1] },
    look: [0.6, 0],
  },
  /** On the back, a knee up and a hand on the belly. */
  lie: {
    ...BACK,
    armL: { to: ['belly', -0.3, 0.02], shape: 'flat', elbow: -1 },
    armR: { to: ['crown', -0.2, 0.3], layer: 'behind' },
    legL: { x: 0.04, y: 0.02, toe: 1, knee: 0.6 },
    legR: { y: 0.42, toe: 1, knee: 1, foot: 90 },
  },
  /** Straight and still, for beds; with the extra `quilt` under a quilt. */
  sleep: {
    ...BACK,
    armL: { to: ['heart', -0.3, 0.3], shape: 'flat' },
    armR: { out: 0, bend: 0, layer: 'behind' },
    legL: { toe: 1 },
    legR: { toe: 1 },
  },
  /** On the side, towards the viewer, a hand under the cheek. */
  curl: {
    lies: true,
    turn: -90,
    hip: [0, 0, -10],
    chest: 12,
    head: 8,
    duck: 0.4,
    armL: { to: ['cheek', 0, 0.16], layer: 'front', shape: 'flat', fingers: 160 },
    armR: { to: ['heart', -0.1, 0.2], shape: 'flat' },
    legL: { x: -0.18, y: 0.3, knee: 1, toe: -0.6 },
    legR: { x: -0.16, y: 0.22, knee: 1, toe: -0.6 },
  },
  /** Face down, the head on the right. */
  prone: {
    lies: true,
    side: 1,
    turn: 90,
    chest: -8,
    head: -22,
    armL: { out: -150, bend: 10, shape: 'flat' },
    armR: { out: 160, bend: 10, shape: 'flat', layer: 'behind' },
    legL: { toe: 1, foot: 60 },
    legR: { x: -0.06, y: 0.1, knee: 1, toe: 1, foot: 60 },
  },
  /** On the floor, legs out, propped on a hand. */
  sitFloor: {
    side: 1,
    hip: [-0.32, 0.85, -6],
    chest: -8,
    head: 6,
    legL: { x: 0.56, y: 0.02, knee: 1, toe: 1, foot: -30 },
    legR: { x: 0.36, knee: 1, toe: 1 },
    armL: { out: 34, bend: -6, shape: 'flat' },
    armR: { to: ['knee', -0.04, -0.06], layer: 'behind' },
  },
  /** On the floor with crossed legs, towards the viewer. */
  crossLegged: {
    hip: [0, 0.8],
    legL: { x: -0.02, y: -0.02, knee: -1, toe: 0.9, foot: 10 },
    legR: { x: 0.02, y: 0.02, knee: 1, toe: -0.9, foot: 10 },
    ...arms({ to: ['knee', -0.04, -0.04], shape: 'rest' }),
  },
  kneel: {
    ...KNEES,
    side: 1,
    hip: [0.08, 0.55, 0],
    ...arms({ to: ['heart', 0.04, 0.06], shape: 'flat', fingers: 184 }),
    look: [0.5, -0.5],
    chest: 3,
  },
  propose: {
    side: 1,
    hip: [-0.05, 0.5, 0],
    legL: { x: -0.42, y: 0.08, knee: 1, toe: -1, foot: 58 },
    legR: { x: 0.3, knee: 1, toe: 1 },
    armR: { out: 78, bend: -24, shape: 'flat' },
    armL: { to: ['heart', 0, 0], shape: 'flat' },
    look: [0.8, -0.5],
    gaze: [0.3, -0.4],
    chest: 4,
  },
  crouch: {
    hip: [0, 0.46],
    legL: { thigh: 0.62, knee: -0.7, x: -0.04 },
    legR: { thigh: 0.62, knee: 0.7, x: 0.04 },
    ...arms({ to: ['cheek', 0.02, 0.08], layer: 'front', shape: 'flat', fingers: 176 }),
    duck: 0.6,
  },
  crawl: {
    side: 1,
    hip: [-0.3, 0.52, 0],
    chest: 62,
    head: -58,
    duck: 0.2,
    look: [0.7, -0.2],
    legL: { x: -0.62, y: 0.11, knee: 1, toe: -1, foot: 58 },
    legR: { x: -0.46, y: 0.11, knee: 1, toe: -1, foot: 58 },
    armL: { out: -70, bend: 0, short: -0.16, fingers: -80, shape: 'flat' },
    armR: { out: 84, bend: -4, short: 0.3, fingers: 80, shape: 'flat', layer: 'behind' },
  },
} as const satisfies Record<string, Pose>;
