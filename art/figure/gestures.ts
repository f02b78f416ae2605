/** What free hands do in a mood. There are several ways to be shocked, and everybody has one. */
import { hash } from '../svg';
import { AKIMBO, FOLDED } from './arms';
import type { MoodName } from './moods';
import type { ArmPose, Pose } from './pose';
import { POSES, type PoseName } from './poses';
import type { Look } from './types';

type Arms = readonly [left: ArmPose, right: ArmPose];
const HANGS: ArmPose = { out: 3, bend: 6 };
const DOWN: ArmPose = { out: 24, bend: 20, shape: 'fist' };
const UP: ArmPose = { out: 40, bend: -104, shape: 'fist' };
const SPREAD: ArmPose = { out: 46, bend: -74, wrist: -20, shape: 'open' };
const CHEEK: ArmPose = { to: ['cheek', -0.04, 0.12], layer: 'front', shape: 'flat', fingers: 172 };
const MOUTH: ArmPose = { to: ['mouth', 0.2, 0.2], layer: 'front', shape: 'flat', fingers: 200 };
const HEART: ArmPose = { to: ['heart', 0.02, 0.06], shape: 'flat', fingers: 190 };
const BELLY: ArmPose = { to: ['belly', 0.08, 0.02], shape: 'flat' };
const HIDDEN: ArmPose = { out: 30, bend: 60, layer: 'behind' };
const SCRATCH: ArmPose = { to: ['cheek', 0.12, -0.14], layer: 'front', shape: 'open', fingers: 205 };
const CHIN: ArmPose = { to: ['chin', 0.06, 0.05], layer: 'front', shape: 'fist', fingers: 190 };
const CLAW: ArmPose = { to: ['heart', 0.2, 0.02], shape: 'open', fingers: 170 };

const GESTURES: Readonly<Partial<Record<MoodName, readonly Arms[]>>> = {
  laughing: [
    [BELLY, BELLY],
    [BELLY, { out: 30, bend: -70, shape: 'open' }],
    [AKIMBO, BELLY],
  ],
  angry: [[AKIMBO, AKIMBO], FOLDED, [DOWN, DOWN], [AKIMBO, { out: 34, bend: -98, shape: 'point' }]],
  furious: [
    [UP, UP],
    [DOWN, UP],
    [DOWN, DOWN],
  ],
  sad: [
    [HANGS, HANGS],
    [BELLY, HANGS],
    [HANGS, { to: ['heart', 0, 0.1], shape: 'flat' }],
  ],
  crying: [
    [HANGS, HANGS],
    [DOWN, DOWN],
    [HEART, HANGS],
  ],
  weepy: [
    [HEART, HEART],
    [HANGS, HEART],
  ],
  shocked: [
    [CHEEK, CHEEK],
    [SPREAD, SPREAD],
    [HEART, SPREAD],
    [{ out: 16, bend: 14, shape: 'open' }, MOUTH],
  ],
  scared: [
    [CLAW, CLAW],
    [BELLY, MOUTH],
    [HEART, CLAW],
  ],
  shy: [
    [HIDDEN, HIDDEN],
    [HIDDEN, SCRATCH],
    [BELLY, BELLY],
  ],
  smug: [FOLDED, [AKIMBO, CHIN], [AKIMBO, AKIMBO]],
  sleepy: [
    [HANGS, HANGS],
    [HANGS, MOUTH],
  ],
  bored: [[HANGS, HANGS], [AKIMBO, HANGS], FOLDED],
  puzzled: [
    [AKIMBO, SCRATCH],
    [BELLY, CHIN],
    [SPREAD, SPREAD],
  ],
  love: [
    [HEART, HEART],
    [CHEEK, CHEEK],
  ],
  dizzy: [[{ out: 40, bend: 20, shape: 'open' }, SCRATCH]],
};

/** In all other poses the hands have their work. */
export const hasFreeHands = (pose: PoseName): pose is 'stand' | 'sit' => pose === 'stand' || pose === 'sit';

/** Somebody who stands or sits about: in a way of his own, with free hands that tell the mood; the next of `times` in another way. */
export const idle = (look: Look, pose: PoseName, mood: MoodName, times = 0): Pose => {
  if (!hasFreeHands(pose)) return POSES[pose];
  const { stance = 'stand', hold = {}, hair } = look;
  if (hold.both) return pose === 'sit' ? POSES.sit : POSES.carry;
  const own: Pose = POSES[pose === 'sit' ? 'sit' : stance];
  const ways = GESTURES[mood];
  const [armL = HANGS, armR = HANGS] = ways?.[(hash(`${hair}${mood}`) + times) % ways.length] ?? [own.armL, own.armR];
  // A hand that holds something hangs as it always does; the other one tells what it can alone.
  const usual: Pose = POSES[pose];
  if (hold.L || hold.R) return { ...own, armL: (hold.L && usual.armL) ?? alone(armL), armR: (hold.R && usual.armR) ?? alone(armR) };
  return { ...own, armL, armR };
};
const alone = (arm: ArmPose): ArmPose => ((FOLDED as Arms).includes(arm) ? AKIMBO : arm);
