/** What arms do for what the hands hold, whatever the rest of the body is at. */
import { measure } from '../measure';
import type { ArmPose, Pose } from './pose';
import type { Held, Look } from './types';

const gripOf = ({ grip: [, y] = [16, 16] }: Held): number => y;
/** Bags and lanterns are gripped at the top, and hang from the fingers. */
export const isHung = (thing: Held): boolean => !thing.tool && gripOf(thing) < 8;
/** Cups and flowers are gripped below, and stand in the hand. */
const stands = (thing: Held): boolean => !thing.tool && gripOf(thing) > 15;

const armed = (thing: Held | undefined, arm: ArmPose = {}): ArmPose => {
  const { to, out = 10, bend = 12, wrist, fingers } = arm;
  if (!thing || to || wrist || fingers) return arm;
  // Nobody carries a cup on a hanging arm: the elbow bends, and the thing is seen.
  if (Math.abs(out) < 32 && Math.abs(bend) < 32) return stands(thing) ? { ...arm, out: 13, bend: -78, short: 0.12 } : arm;
  // What is held up stays beside the head, and a tool points upwards.
  return out - bend > 100 ? { ...arm, out: Math.min(out, 104), ...(thing.tool && { fingers: 78 }) } : arm;
};

/** An average arm is so long; what is carried grows with it. */
const ARM = 69;
const carried = new WeakMap<Held, Pick<Pose, 'armL' | 'armR'>>();
/** Hands go to the lower corners of what both of them carry, as far as they reach. */
const around = (thing: Held): Pick<Pose, 'armL' | 'armR'> => {
  const known = carried.get(thing);
  if (known) return known;
  const { x, y, w, h } = measure(thing.art);
  const [gx, gy] = thing.grip ?? [16, 16];
  const arm = (out: number): ArmPose => {
    const [dx, dy] = [out, y + h * 0.84 - gy].map((way) => (way * thing.size) / 32 / ARM) as [number, number];
    return { to: ['load', Math.min(dx, 1.15), Math.min(dy, 0.42)], fingers: -84, shape: 'clasp' };
  };
  const arms = { armL: arm(gx - x), armR: arm(x + w - gx) };
  carried.set(thing, arms);
  return arms;
};

export const holding = (pose: Pose, { hold }: Look): Pose => {
  if (!hold) return pose;
  const { both, L, R } = hold;
  return both ? { ...pose, ...around(both) } : { ...pose, armL: armed(L, pose.armL), armR: armed(R, pose.armR) };
};
