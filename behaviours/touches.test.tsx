/*
 * Checks how behaviours answer to fingers and to time: each test builds a small scene, touches it,
 * lets the game run and reads the nodes. `show` puts the scene's origin at the middle of the
 * canvas, and `put` and `tap` convert from there, so positions in the tests are offsets from that
 * middle. The game is stepped after each touch, and expected places follow from the speeds and
 * delays of the behaviours.
 */
import { build, game, type Markup, type Node, type Point, Sprite } from 'engine';
import { registerLevels, TapLayer } from 'services';
import { run, settled } from 'testing/small';
import { expect, test, vi } from 'vitest';
import { ClickLogPosition_Common } from './ClickLogPosition_Common';
import { Node_effects, ToolUtils, UI_anim } from './gestures';
import { Guide_Route_Common, lv501_gudie_move as GuideMove } from './guides';
import { Item_corridor } from './Item_corridor';
import { MoveLimitNode } from './MoveLimitNode';
import { ShowTapOnRect } from './ShowTapOnRect';

/** A scene whose origin is the middle of the canvas. */
const show = (markup: Markup): Node => {
  const scene = game.root.add(Object.assign(build(markup), { x: 540, y: 960 }));
  // Lets the new components take a step before the test reads or touches them.
  game.step();
  return scene;
};
const onScreen = ({ x, y }: Point): Point => ({ x: 540 + x, y: 960 + y });
const put = (kind: 'start' | 'move' | 'end', x: number, y: number): void => {
  game.touches.put(kind, onScreen({ x, y }));
  game.step();
};
const tap = (x: number, y: number): void => {
  put('start', x, y);
  put('end', x, y);
};

test('a guide comes after its delay, goes to and fro, and leaves at the first touch on the level', () => {
  const scene = show(
    <node width={700} height={700}>
      <node name="guide">
        <GuideMove startPos={{ x: 0, y: 0 }} endPos={{ x: 300, y: 0 }} day={1} finger="guide/finger" hint="guide/hint" />
        <node name="finger" />
        <node name="hint" />
      </node>
      <node name="thing" width={100} height={100} />
    </node>,
  );
  // The guide listens to touches everywhere, so a node that hushes its own touch must not keep it
  // on the screen.
  scene.at('thing').on('touchStart', (touch) => touch.hush());
  run(0.9);
  // This tap comes before the delay is over. The guide starts to listen only when it appears, so
  // it must survive.
  tap(0, 0);
  const [guide, finger] = [scene.at('guide'), scene.at('guide/finger')];
  expect([guide.isAlive, finger.active, scene.at('guide/hint').active]).toEqual([true, false, false]);
  // The rest of the delay, the 0.2 seconds of the scale step, and half of the way: 300 units at
  // 600 a second take 0.5 seconds. The finger is then near 150.
  run(0.1 + 0.2 + 0.25);
  expect(Math.abs(finger.x - 150)).toBeLessThan(50);
  // The other half of the way, 0.2 seconds to grow to 1.2, and 0.1 of the pause before it turns
  // back.
  run(0.25 + 0.3);
  expect([Math.round(finger.x), finger.scaleX]).toEqual([300, 1.2]);
  tap(0, 0);
  expect(scene.child('guide')).toBe(null);
});

test('a hand runs along its route from the beginning whenever it is shown', () => {
  const route = [
    { x: 0, y: 0 },
    { x: 100, y: 0 },
    { x: 100, y: 100 },
  ];
  const hand = show(
    <node>
      <Guide_Route_Common route={route} />
    </node>,
  ).at(0);
  run(0.4 + 0.2 + 0.08);
  // The hand has turned the corner and is about halfway up the second leg: y from 45 to just below
  // 55 rounds to 5.
  expect([hand.x, Math.round(hand.y / 10)]).toEqual([100, 5]);
  // Hiding and showing runs `enable` again, which starts the route anew; otherwise the hand would
  // go on from the second leg.
  hand.active = false;
  hand.active = true;
  run(0.4);
  expect([hand.x, hand.y]).toEqual([0, 0]);
});

test('scenery ripples where it is tapped, and not beyond its edge', () => {
  const scene = show(
    <node>
      <node width={200} height={100}>
        <ShowTapOnRect />
        <node name="thing" x={100} width={80} height={80} />
      </node>
      <node name="taps">
        <TapLayer />
      </node>
    </node>,
  );
  scene
    .at(0)
    .at('thing')
    .on('touchStart', () => {});
  // Counts while the ripples are still there, then waits until they are gone, so that one tap's
  // ripples are not counted for the next.
  const ripples = (x: number): number => {
    tap(x, 0);
    run(0.25);
    const seen = scene.at('taps').children.length;
    run(0.5);
    return seen;
  };
  // The scenery reaches 100 to each side, edge included. The thing covers 60 to 140, so 100 and
  // 101 both hit it, but only 100 lies on the scenery.
  expect([ripples(0), ripples(100), ripples(101)]).toEqual([2, 2, 0]);
});

test('a designer reads where a node was tapped', () => {
  const told = vi.spyOn(console, 'log').mockImplementation(() => {});
  show(
    <node x={40} width={200} height={100}>
      <ClickLogPosition_Common />
    </node>,
  );
  // The node stands at x 40, yet 12.5 is expected: the position is told in the parent's units, not
  // from the node's own middle, which would give -27.5.
  tap(12.5, -40);
  expect(told.mock.calls).toEqual([['{"x":12.5,"y":-40}']]);
});

test('a level shows its icon on the background of its state, and a lock', () => {
  const backs = [0, 1, 2].map((i) => ({ name: `back ${i}`, frame: { x: 0, y: 0, w: 9, h: 9 }, svg: () => '' }));
  const scene = show(
    <node>
      <Item_corridor sfArr_bj={backs} sp_bj="back" sp_show="icon" node_lock="lock" />
      <Sprite name="back" />
      <Sprite name="icon" picture={backs[0] ?? null} />
      <node name="lock" />
    </node>,
  );
  const seen = (state: number) => {
    // The icon starts with a picture, so the expected null shows that `init` takes away the old
    // one when none is found.
    scene.the(Item_corridor).init('Icon/none', state);
    return [scene.at('back').the(Sprite).picture?.name, scene.at('icon').the(Sprite).picture, scene.at('lock').active];
  };
  expect([seen(1), seen(2)]).toEqual([
    ['back 1', null, false],
    ['back 2', null, true],
  ]);
});

test('an icon that arrives late does not take the place of a newer one', async () => {
  const icon = (name: string) => ({ icon: { name, frame: { x: 0, y: 0, w: 9, h: 9 }, svg: () => '' } });
  // Level 1 gets its icon only after a wait, level 2 at once, so the answers arrive in the
  // opposite order to the requests.
  const slow = settled().then(() => icon('slow'));
  registerLevels({ titles: {}, scenes: {}, icons: { 1: () => slow, 2: async () => icon('quick') } });
  const scene = show(
    <node>
      <Item_corridor sp_bj="back" sp_show="icon" node_lock="" />
      <Sprite name="back" />
      <Sprite name="icon" />
    </node>,
  );
  for (const level of [1, 2]) scene.the(Item_corridor).init(`Icon/${level}`, 0);
  await slow;
  // Gives the late icon time to be put in place, if it were going to be.
  await settled();
  expect(scene.at('icon').the(Sprite).picture?.name).toBe('quick');
});

test('a picture is pulled only as far as it covers its window, and only where it is larger', () => {
  const scene = show(
    <node scale={1.5}>
      <MoveLimitNode sizeNode="" maskNode="window" limitNode="window/picture" />
      <node name="window" width={720} height={400}>
        <node name="picture" width={1000} height={400} />
      </node>
    </node>,
  );
  const picture = scene.at('window/picture');
  put('start', 0, 0);
  put('move', 60, 90);
  // The scene is scaled by 1.5, so 60 on the screen is 40 inside. The picture is no taller than
  // its window, so y stays 0.
  expect(picture.position).toEqual({ x: 40, y: 0 });
  put('move', 500, 0);
  // The picture is 280 wider than the window, so it may go 140 to either side; the finger's 333 is
  // cut to that.
  expect(picture.x).toBe(140);
  put('move', -500, 0);
  expect(picture.x).toBeCloseTo(-140);
});

test('taps on all corners within two seconds show a secret for two seconds, and buttons there go on working', () => {
  const corners = [
    [-500, 900],
    [500, 900],
    [-500, -900],
    [500, -900],
  ] as const;
  const scene = show(
    <node>
      <node name="button" x={500} y={900} width={90} height={90} />
      <node name="gesture">
        <ToolUtils />
        {corners.map(([x, y]) => (
          <node x={x} y={y} width={80} height={80} />
        ))}
        <node name="secret" active={false} />
      </node>
    </node>,
  );
  let taps = 0;
  scene.at('button').on('touchEnd', () => {
    taps += 1;
  });
  const secret = scene.at('gesture/secret');
  const go = (pause: number): void => {
    for (const [x, y] of corners) {
      tap(x, y);
      run(pause);
    }
  };
  // The fourth tap comes at least 2.1 seconds after the first, whose corner is forgotten by then.
  // With pauses of 0.4 it comes after about 1.2.
  go(0.7);
  expect(secret.active).toBe(false);
  run(2);
  go(0.4);
  // The button lies under the second corner and is tapped once in each round.
  expect([secret.active, taps]).toEqual([true, 2]);
  // Together with the 0.4 seconds after the last tap this passes the two seconds.
  run(1.7);
  expect(secret.active).toBe(false);
});

test.each([
  ['down', -20],
  ['up', 20],
])('five quick swipes %s show an effect once', (way, length) => {
  const scene = show(
    <node>
      <node width={300} height={300}>
        {way === 'up' ? <UI_anim /> : <Node_effects />}
      </node>
    </node>,
  );
  const swipe = (times: number, by: number): void => {
    for (let i = 0; i < times; i++) {
      put('start', 0, 0);
      put('end', 50, by);
    }
  };
  // The effect is added beside the node that was swiped, so it is found among the scene's
  // children.
  const effects = (): number => scene.children.filter(({ name }) => name === 'eff').length;
  swipe(9, -length);
  // 19 units are just too short; exactly 20 count.
  swipe(9, length * 0.95);
  swipe(4, length);
  // Counting begins anew every 3 seconds, so four swipes before and four after do not add up to
  // five.
  run(3);
  swipe(4, length);
  expect(effects()).toBe(0);
  // After the effect has come, enough swipes are left for another one, but the gesture no longer
  // listens.
  swipe(9, length);
  expect(effects()).toBe(1);
  run(10);
  expect(effects()).toBe(0);
});
