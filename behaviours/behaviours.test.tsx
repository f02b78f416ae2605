/*
 * Puts behaviours on small nodes, lets the engine's clock run and compares what is to be seen of
 * each node with numbers worked out beforehand. `it` makes the node, and `looks` leads it through
 * a table of moments; the loops and the effects are tables of name, markup and moments. Time
 * passes when `run` is called, and each call goes on from where the last one has left the node, so
 * the order of the calls within a test matters.
 */
import type { Markup, Node, NodeFields, Point } from 'engine';
import { run, show } from 'testing/small';
import { describe, expect, test, vi } from 'vitest';
import { actionSystem, nodeEffect as NodeEffect, nodeEffect_bind as NodeEffectBind, NodeEffectType } from './effects';
import { Ani_cap, Ani_OpacityShoworHide, Ani_ScaleShow, UIAni_move, UIMoveDirection } from './entrances';
import * as loops from './loops';
import { SkewUtils } from './SkewUtils';

const it = (markup: Markup, fields: NodeFields = {}): Node =>
  show(
    <node {...fields} name="it">
      {markup}
    </node>,
  );
const state = ({ x, y, angle, scaleX, scaleY, opacity }: Node) => ({ x, y, angle, scaleX, scaleY, opacity });

type Seen = Partial<ReturnType<typeof state>>;
/** What is to be seen of a node, by the second. */
type Moments = Readonly<Record<number, Seen>>;
/**
 * Seconds count from this call, not from the making of the node, so a second call on the same node
 * starts again at 0. Moments at 0.5, 0.75 and 1 run the clock by 0.5, 0.25 and 0.25.
 */
const looks = (node: Node, moments: Moments): void => {
  let now = 0;
  // JavaScript lists whole-number keys first: 0.5, 0.75, 1 would come as 1, 0.5, 0.75, and the
  // clock would have to run backwards.
  for (const [key, seen] of Object.entries(moments).sort(([a], [b]) => Number(a) - Number(b))) {
    const second = Number(key);
    run(second - now);
    now = second;
    // One decimal means a difference of less than 0.05, for opacities and angles as well as for
    // scales.
    for (const [field, value] of Object.entries(seen)) expect(node[field as keyof Seen], `${field} at ${second} s`).toBeCloseTo(value, 1);
  }
};

describe('a loop', () => {
  const { Ani_Opacity_224_1, Ani_Rock_224_1, Ani_Shake_224_1, Ani_Scale_QOR, UIAni_Rotate, UIAni_Breathe, UIAni_Float } = loops;
  const { Common_OpacityForever, Common_angleForever, Common_scaleForever, Common_moveBackForever, Common_moveForever, Common_moveOnce } = loops;
  const way = { startx: 0, starty: 10, endx: 60, endy: 10 };
  // No field has its default value, so a loop that adds to what it finds differs from one that
  // sets its own: rocking by 4 gives 24, while `Common_angleForever` goes to 30 and 0.
  const at: NodeFields = { x: 5, y: 6, angle: 20, scaleX: 2, scaleY: 1 };

  test.each<[string, Markup, Moments]>([
    [
      'Ani_Opacity_224_1',
      <Ani_Opacity_224_1 minValue={55} />,
      { 0.5: { opacity: 255 }, 0.75: { opacity: 155 }, 1: { opacity: 55 }, 1.5: { opacity: 255 } },
    ],
    ['Ani_Rock_224_1', <Ani_Rock_224_1 value={4} speed={0.1} />, { 0.1: { angle: 24 }, 0.2: { angle: 20 }, 0.3: { angle: 16 }, 0.4: { angle: 20 } }],
    ['Ani_Shake_224_1', <Ani_Shake_224_1 value={{ x: 3, y: 0 }} />, { 0.1: { x: 8 }, 0.3: { x: 2 }, 0.4: { x: 5, y: 6 } }],
    ['Ani_Scale_QOR', <Ani_Scale_QOR />, { 0.5: { scaleX: 1.96, scaleY: 1.05 }, 1: { scaleX: 2, scaleY: 1 } }],
    ['UIAni_Rotate', <UIAni_Rotate />, { 1: { angle: 140 }, 3: { angle: 380 } }],
    ['UIAni_Breathe', <UIAni_Breathe />, { 0.8: { scaleX: 2.1, scaleY: 1.05 }, 1.6: { scaleX: 2, scaleY: 1 } }],
    ['UIAni_Float', <UIAni_Float moveV2={{ x: 0, y: 8 }} />, { 0.8: { y: 14 }, 1.6: { y: 6 } }],
    [
      'Common_OpacityForever',
      <Common_OpacityForever opacitymin={50} opacitymax={150} />,
      { 0.5: { opacity: 150 }, 1: { opacity: 50 }, 1.5: { opacity: 50 } },
    ],
    ['Common_angleForever', <Common_angleForever />, { 0.5: { angle: 30 }, 1: { angle: 0 }, 1.5: { angle: 30 } }],
    ['Common_scaleForever', <Common_scaleForever scaleBig={1.5} />, { 0.5: { scaleX: 3, scaleY: 1.5 }, 1: { scaleX: 2, scaleY: 1 } }],
    ['Common_moveBackForever', <Common_moveBackForever {...way} />, { 0.25: { x: 32.5 }, 0.5: { x: 60 }, 0.75: { x: 30 }, 1: { x: 0 } }],
    ['Common_moveForever', <Common_moveForever {...way} />, { 0.25: { x: 30 }, 0.5: { x: 0 }, 0.75: { x: 30 } }],
    ['Common_moveOnce', <Common_moveOnce {...way} />, { 0.25: { x: 30 }, 0.5: { x: 60 }, 2: { x: 60 } }],
  ])('%s', (_, markup, moments) => looks(it(markup, at), moments));

  // The rocking node is back at 20 as soon as it is active, before any time has passed.
  test('that runs while it is shown begins anew; one that runs once waits and goes on', () => {
    const rocking = it(<Ani_Rock_224_1 value={4} speed={0.1} />, at);
    const breathing = it(<UIAni_Breathe />, at);
    run(0.1);
    for (const node of [rocking, breathing]) node.active = false;
    run(1);
    for (const node of [rocking, breathing]) node.active = true;
    expect(rocking.angle).toBe(20);
    // The breath has had 0.1 s before the pause and gets 0.7 s now, which makes 0.8 s, its widest
    // moment. Had the hidden second counted, it would be 0.2 s into its second breath.
    run(0.7);
    expect(breathing.scaleX).toBeCloseTo(2.1, 1);
  });
});

describe('an entrance', () => {
  // Delay and growth end at 0.5 + 0.5 = 1 s, a little too large; another 0.1 s brings it to its
  // size.
  test('pops in after its delay', () =>
    looks(it(<Ani_ScaleShow delayTime={0.5} durTime={0.5} />), { 0.4: { scaleX: 0 }, 1: { scaleX: 1.1 }, 1.1: { scaleX: 1 } }));

  test('flies, hops and vanishes', () => {
    const [startPosi, endPosi]: Point[] = [
      { x: 0, y: 0 },
      { x: 300, y: 0 },
    ] as const;
    // The node stands at 50, yet after half of the flight it is at 150, midway between 0 and 300:
    // the flight begins at `startPosi`. From 50 it would be at 175.
    looks(it(<Ani_cap startPosi={startPosi as Point} endPosi={endPosi as Point} />, { x: 50 }), {
      0.25: { x: 150 },
      0.5: { x: 300, y: 0 },
      0.7: { y: 100 },
      1.7: { opacity: 0 },
    });
  });

  test('fades in and, when told, out', () => {
    const node = it(<Ani_OpacityShoworHide />);
    looks(node, { 0: { opacity: 0 }, 1: { opacity: 255 } });
    // The 2 is a wait in seconds: the node is still fully visible 2 s after the event and gone at
    // 3 s.
    node.emit('ANI_HIDE', 2);
    looks(node, { 2: { opacity: 255 }, 3: { opacity: 0 } });
  });

  test('slides to where the scene has put it, again and again', () => {
    const node = it(<UIAni_move effectType={UIMoveDirection.up} />, { x: 7 });
    expect(node.y).toBe(0);
    run(0.03);
    expect(node.y).toBeGreaterThan(200);
    run(0.5);
    // A second showing must end at the same place; an entrance that took its displaced position
    // for the goal would drift.
    node.active = false;
    node.active = true;
    run(0.6);
    expect(state(node)).toMatchObject({ x: 7, y: 0 });
  });
});

describe('an effect', () => {
  const { Scale, yaohuang, rotate, movetoX, jumpScale, zhaya, None } = NodeEffectType;

  // At 4.7 s `yaohuang` has the angle of 0.3 s again, so its pause is over and a new round has
  // begun.
  test.each<[string, Markup, Moments]>([
    ['None', <NodeEffect effectType={None} />, { 1: { scaleX: 1, angle: 0 } }],
    ['Scale', <NodeEffect effectType={Scale} />, { 1: { scaleX: 1.2 }, 2: { scaleX: 1 } }],
    [
      'yaohuang',
      <NodeEffect effectType={yaohuang} />,
      { 0.3: { scaleX: 1.2, angle: -15 }, 0.5: { angle: 15 }, 1.4: { scaleX: 1, angle: 0 }, 4.7: { angle: -15 } },
    ],
    ['rotate', <NodeEffect effectType={rotate} />, { 1: { angle: -180 }, 4: { angle: 0 } }],
    ['movetoX', <NodeEffect effectType={movetoX} />, { 1: { x: 360, y: 0 }, 2.1: { x: -288 } }],
    [
      'jumpScale',
      <NodeEffect effectType={jumpScale} />,
      { 0.15: { x: 9, y: 15, scaleY: 1.1 }, 0.3: { y: 5, scaleX: 1.1, scaleY: 0.9 }, 0.95: { y: 15, scaleX: 1 } },
    ],
    ['bound Scale', <NodeEffectBind effectType={Scale} />, { 0.5: { scaleX: 1.3 } }],
    ['bound rotate', <NodeEffectBind effectType={rotate} />, { 4: { angle: 180 } }],
  ])('%s', (_, markup, moments) => looks(it(markup, { x: 9, y: 4 }), moments));

  test('of a blinking node keeps it dark for three seconds', () => {
    // The spy stands before the node is made, so that the first change of opacity is counted, too.
    const told = vi.spyOn(console, 'log').mockImplementation(() => {});
    looks(it(<NodeEffectBind effectType={zhaya} />), { 1: { opacity: 0 }, 3.1: { opacity: 255 }, 3.4: { opacity: 0 } });
    expect(told.mock.calls).toEqual([[0], [255], [0]]);
  });

  test('can be given to any node', () => {
    const node = it(null);
    actionSystem.shakeRepeat(node, 0.1, 10, 1);
    actionSystem.scaleRepeat(node, 0.1, 0.5, 1);
    // Both effects run on one node without stopping each other, and after their pause of a second
    // the shaking begins again.
    looks(node, { 0.1: { angle: -10, scaleX: 1.5 }, 0.3: { angle: 10, scaleX: 1.5 }, 0.6: { angle: 0, scaleX: 1 }, 1.5: { angle: -10 } });
  });
});

// At 45 degrees a point moves sideways by its own height: (0, 50) goes to (50, 50), and (50, 0)
// stays.
test('a slanted node leans to the side, as high as before, also when it is turned and taken elsewhere', () => {
  const node = it(<SkewUtils skewX={45} />, { width: 100, height: 100 });
  const at = (x: number, y: number): number[] => Object.values(node.toWorld({ x, y })).map((place) => Math.round(place));
  expect([at(0, 50), at(50, 0)]).toEqual([
    [50, 50],
    [50, 0],
  ]);
  // At height 45 the slanted box reaches from -5 to 95. The upright one, from -50 to 50, would
  // give the opposite answers.
  expect([node.holds({ x: 70, y: 45 }), node.holds({ x: -20, y: 45 })]).toEqual([true, false]);
  node.angle = 90;
  // Neither the 30 nor the scale of the new parent shows in the places below: the node keeps its
  // place in the world, slant included.
  node.moveTo(show(<node x={30} scale={2} />));
  expect([at(0, 50), at(50, 0)]).toEqual([
    [-50, 50],
    [0, 50],
  ]);
  node.the(SkewUtils).skewX = -45;
  expect(at(0, 50)).toEqual([-50, -50]);
});
