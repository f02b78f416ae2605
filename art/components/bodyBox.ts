import { type Pose, solve } from 'art/figure';
import type { Body } from 'art/figure/body';
import type { BoneName } from 'art/figure/types';
import { type Box, distance, type Point } from 'engine';

/** From the chin to the middle of a head of the usual size, and from there to its top. */
const [CHIN, CROWN] = [48, 62];
/** From its middle to the ears. */
const EARS = 58;
/** How far the body reaches around these bones, as a rule. */
const reaches = (b: Body) =>
  ({
    face: { up: CROWN * b.head, down: 0, half: EARS * b.head },
    chest: { up: 0, down: 0, half: b.shoulder + 8 },
    hip: { up: 0, down: b.hips, half: b.hips },
    footL: { up: 0, down: b.ankle, half: 14 },
    footR: { up: 0, down: b.ankle, half: 14 },
  }) as const;

/** The rectangle around head, trunk and feet, without the arms; y up, from the point between the feet. */
export const bodyBox = (body: Body, pose: Pose): Box => {
  const spots = solve(body, pose);
  const head = CHIN * body.head;
  const turn = (spots.head.turn * Math.PI) / 180;
  let [left, right, top, bottom] = [Infinity, -Infinity, -Infinity, Infinity];
  for (const [bone, { up, down, half }] of Object.entries(reaches(body))) {
    const { x, y } = spots[bone as 'face'];
    // the face hangs on its chin
    const [cx, cy] = bone === 'face' ? [x + Math.sin(turn) * head, y - Math.cos(turn) * head] : [x, y];
    left = Math.min(left, cx - half);
    right = Math.max(right, cx + half);
    top = Math.max(top, up - cy);
    bottom = Math.min(bottom, -cy - down);
  }
  return { x: left, y: bottom, width: right - left, height: top - bottom };
};

/** So thick an arm is for a finger. */
const ARM = 26;
/** So far curls or a ponytail stand out beside a head, and so high a bun or a hat above it. */
const HAIR = { aside: 20, above: 40 } as const;
/** From joint to joint, as shares of the way. */
const ALONG = [0, 0.33, 0.67, 1];

/** Is a point on an arm, a hand or the hair, which `bodyBox` leaves out? `at` tells where a bone is. */
export const onLimb = (point: Point, at: (bone: BoneName) => Point, head: number, size: number): boolean => {
  const isOn = (from: Point, to: Point): boolean =>
    ALONG.some((k) => distance(point, { x: from.x + k * (to.x - from.x), y: from.y + k * (to.y - from.y) }) < ARM * size);
  const isOnArm = (side: 'L' | 'R'): boolean => isOn(at(`arm${side}`), at(`fore${side}`)) || isOn(at(`fore${side}`), at(`hand${side}`));
  const { x, y } = at('face');
  const isOnHair =
    Math.abs(point.x - x) < (EARS * head + HAIR.aside) * size && point.y > y && point.y < y + ((CHIN + CROWN) * head + HAIR.above) * size;
  return isOnHair || isOnArm('L') || isOnArm('R');
};
