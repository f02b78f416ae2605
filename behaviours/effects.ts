/** Endless effects that scenes pick by number. Times are in seconds. */
import { type Node, register, type Steps, tween } from 'engine';
import { type First, moving } from './Moving';

/**
 * The numbers are keys into the effect tables below. A number that a table lacks, as `None` in
 * both, leaves the node still: `nodeEffect` answers to 1 up to 5, `nodeEffect_bind` to 1 up to 10.
 */
export const NodeEffectType = {
  None: 0,
  Scale: 1,
  yaohuang: 2,
  rotate: 3,
  movetoX: 4,
  jumpScale: 5,
  zhaya: 6,
  rolehuxi: 7,
  rotate1: 8,
  zhaya1: 9,
  rotate2: 10,
} as const;
type EffectType = (typeof NodeEffectType)[keyof typeof NodeEffectType];

/** One pass. */
type Effect = (t: Steps<Node>, first: First) => unknown;

const swell =
  (scale: number, seconds: number) =>
  (t: Steps<Node>): unknown =>
    t.to(seconds, { scale }).to(seconds, { scale: 1 });
/** Counter-clockwise, and back. */
const turn =
  (angle: number, seconds: number): Effect =>
  (t) =>
    t.by(seconds, { angle }).by(seconds, { angle: -angle });
/** Jumps from one opacity to the other, and tells it. */
const blink =
  (long: number, short: number): Effect =>
  (t) => {
    // `blink(0, 255)` holds opacity 0 for 3 seconds and 255 for 0.3; `blink(255, 0)` does the
    // reverse.
    for (const [opacity, seconds] of [[long, 3] as const, [short, 0.3] as const])
      t.set({ opacity })
        .call(() => console.log(opacity))
        .delay(seconds);
  };

/**
 * Angles and scales are absolute here, so a node that was drawn tilted or enlarged ends at angle 0
 * and scale 1. The movement takes 1.4 seconds, then it rests for 3.
 */
const wave: Effect = (t) => {
  t.to(0.2, { scale: 1.2 }).to(0.1, { angle: -15 });
  for (const angle of [15, -15, 15, -15]) t.to(0.2, { angle });
  t.to(0.1, { angle: 0 }).to(0.2, { scale: 1 }).delay(3);
};
/**
 * The first pass starts where the node stands, later ones at -360.
 */
const cross: Effect = (t) => t.to(1, { x: 360, y: 0 }).delay(1).set({ x: -360, y: 0 });
/**
 * Both inner loops are endless, so this pass never ends. They have their own periods, 0.8 seconds
 * for the hop and 0.95 for the squash, and drift apart.
 */
const hop: Effect = (t, { x }) =>
  t.parallel(
    (t) => t.forever((t) => t.to(0.15, { x, y: 15 }).to(0.15, { x, y: 5 }).delay(0.5)),
    (t) =>
      t.forever((t) => t.to(0.15, { scaleX: 1, scaleY: 1.1 }).to(0.15, { scaleX: 1.1, scaleY: 0.9 }).to(0.15, { scaleX: 1, scaleY: 1 }).delay(0.5)),
  );

const shared = { [NodeEffectType.yaohuang]: wave, [NodeEffectType.movetoX]: cross, [NodeEffectType.jumpScale]: hop };

const picking = (effects: Readonly<Partial<Record<EffectType, Effect>>>) =>
  moving(
    { effectType: NodeEffectType.None as EffectType },
    {
      runs: 'once',
      steps: (t, { effectType }, first) => {
        const effect = effects[effectType];
        if (effect) t.forever((t) => effect(t, first));
      },
    },
  );

export const nodeEffect = picking({ ...shared, [NodeEffectType.Scale]: swell(1.2, 1), [NodeEffectType.rotate]: turn(-360, 2) });

export const nodeEffect_bind = picking({
  ...shared,
  [NodeEffectType.Scale]: swell(1.3, 0.5),
  [NodeEffectType.rotate]: turn(180, 4),
  [NodeEffectType.zhaya]: blink(0, 255),
  [NodeEffectType.rolehuxi]: (t) => t.to(1, { scaleX: 1, scaleY: 1.03 }).to(1, { scaleX: 1, scaleY: 1 }),
  [NodeEffectType.rotate1]: turn(5, 2),
  [NodeEffectType.zhaya1]: blink(255, 0),
  [NodeEffectType.rotate2]: turn(15, 2),
});

/** The same kind of movement for any node; a positive angle goes clockwise. */
export const actionSystem = {
  // The four turns add up to 0, so the node does not drift: 10 gives -10, 0, 10, 0.
  shakeRepeat(node: Node, seconds: number, angle: number, pause: number): void {
    tween(node).forever((t) => {
      for (const way of [-angle, angle, angle, -angle]) t.by(seconds, { angle: way });
      t.delay(pause);
    });
  },
  rotateRepeat(node: Node, seconds: number): void {
    tween(node).forever((t) => t.by(seconds, { angle: -360 }));
  },
  // `amount` comes on top of 1: 0.1 swells to 1.1, three times before each pause.
  scaleRepeat(node: Node, seconds: number, amount: number, pause: number): void {
    tween(node).forever((t) => t.repeat(3, swell(1 + amount, seconds)).delay(pause));
  },
};

register({ nodeEffect, nodeEffect_bind });
