/** What arms do in many poses. */
import type { ArmPose, Pose } from './pose';

export const arms = (left: ArmPose, right = left): Pick<Pose, 'armL' | 'armR'> => ({ armL: left, armR: right });
/** A hand on the hip. */
export const AKIMBO: ArmPose = { to: ['waist', 0.02, 0], fingers: -40, shape: 'fist' };
export const BEHIND: ArmPose = { out: 26, bend: 62, layer: 'behind' };
/** Both folded before the chest, the left one on top. */
export const FOLDED = [
  { to: ['belly', -0.3, -0.26], shape: 'flat' },
  { to: ['belly', -0.34, -0.12], shape: 'flat' },
] as const satisfies readonly ArmPose[];
