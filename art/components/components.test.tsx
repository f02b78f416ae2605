import { build, clip, clone, game, insidePolygon, type Markup, Mask, type Node, playClip, tween } from 'engine';
import { watcher } from 'engine/changes';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { Figure, OnTrack, onRoad, Prop, Road, Room, Skeleton, Thing, Track, Within, Worn } from './index';

beforeEach(() => {
  // somebody draws
  watcher.changed = () => {};
});
afterEach(() => {
  watcher.changed = null;
});

const show = (markup: Markup): Node => game.root.add(build(markup));
const run = async (seconds: number): Promise<void> => {
  for (let i = 0; i < seconds * 60; i++) {
    game.step();
    await Promise.resolve();
  }
};
const told = async (promise: Promise<unknown>): Promise<boolean> =>
  Promise.race([promise.then(() => true), new Promise<boolean>((resolve) => setTimeout(resolve, 0, false))]);

test('what stands in a place goes from back to front, at its usual line, in the light of the place', () => {
  const place = (light: 'day' | 'night'): Markup => (
    <Room name="room" wall="stripes" floor="planks" light={light} door={[{ x: 200 }, { x: -200, look: 'open' }]}>
      <Figure name="boy" who="boy" x={30} />
      <Prop of="cookie" y={-420} />
      <node name="marks" />
      <Thing of="sofa" x={-100} look="torn" />
    </Room>
  );
  const room = show(place('day'));
  const names = room.children.map(({ name }) => name);
  expect(names).toEqual(['back', 'door', 'door2', 'sofa', 'boy', 'cookie', 'marks']);
  expect(room.at('sofa').position).toEqual({ x: -100, y: -160 });
  expect(room.at('boy').position).toEqual({ x: 30, y: -360 });
  expect(room.at('door2').position).toEqual({ x: -200, y: -120 });
  expect(room.at('door2').the(Thing).look).toBe('open');

  const colours = (top: Node): string => `${top.at('sofa').the(Thing).picture?.svg()} ${top.at('boy').the(Figure).pieces.at(-1)?.picture.svg()}`;
  expect(colours(show(place('night')))).not.toBe(colours(room));
});

test('who sits in a tub is seen above its brim, which sinks in the middle and is as wide as the tub', () => {
  const tub = show(
    <Thing name="tub" of="washTub" w={324}>
      <Within name="in" />
    </Thing>,
  );
  const [seen = []] = tub.at('in').the(Mask).forms;
  const isSeen = (x: number, y: number): boolean => insidePolygon({ x, y }, seen);
  expect([isSeen(0, 90), isSeen(0, 46), isSeen(0, 40), isSeen(140, 46), isSeen(170, 46)]).toEqual([true, true, false, false, false]);
});

test('a thing changes its look at once, and no effect leaves anything behind', async () => {
  const node = show(<Thing name="fridge" of="fridge" x={5} scale={2} />);
  const fridge = node.the(Thing);
  const closed = fridge.picture;
  const state = () => [node.x, node.scaleX, node.scaleY, node.opacity, node.angle, node.children.length, fridge.kind];
  const before = state();
  for (const how of ['jelly', 'pop', 'stamp', 'sink', 'fill', 'rise', 'fade', 'spin'] as const) {
    const over = fridge.show('open', how);
    expect(fridge.picture).not.toBe(closed);
    await run(0.2);
    expect(await told(over), how).toBe(false);
    await run(0.5);
    expect(await told(over), how).toBe(true);
    await run(0.1);
    expect(state(), how).toEqual(before);
    await fridge.show('closed');
    expect(fridge.picture).toBe(closed);
  }
});

test('a figure goes from pose to pose without a jump, and shows only what has changed', async () => {
  const figure = show(<Figure who="granny" />).the(Figure);
  await run(0.5);
  const pieces = figure.pieces;
  const { y } = figure.placeOf('handR');
  figure.pose = 'cheer';
  game.step();
  expect(Math.abs(figure.placeOf('handR').y - y)).toBeLessThan(20);
  await run(0.3);
  expect(figure.placeOf('handR').y).toBeGreaterThan(y + 100);
  figure.pose = 'stand';
  await run(0.3);
  expect(figure.pieces).toBe(pieces);
  figure.mood = 'angry';
  game.step();
  expect(figure.pieces.filter((piece) => !pieces.includes(piece)).length).toBeGreaterThan(0);
});

test('what is worn goes along with its part of the body, and clips and tweens move it there', async () => {
  const father = show(
    <Figure who="father">
      <node name="hat" y={128}>
        <Worn />
      </node>
    </Figure>,
  );
  const { y } = father.at('hat');
  expect(y).toBeGreaterThan(300);
  void playClip(father.at('hat'), clip({ y: { 0: 50, 1: 50 } }, { onTop: true }));
  await run(0.5);
  expect(father.at('hat').y - y).toBeGreaterThan(30);
  await run(0.6);
  tween(father.at('hat')).to(0.1, { y: 0 });
  await run(0.2);
  expect(y - father.at('hat').y).toBeGreaterThan(100);
  father.at('hat').y += 128;
  father.the(Figure).pose = 'lie';
  await run(0.5);
  const { x, angle, y: low } = father.at('hat');
  expect([x < -100, low < 150, angle > 60]).toEqual([true, true, true]);
  const copy = game.root.add(clone(father));
  copy.the(Figure).pose = 'stand';
  await run(0.5);
  expect([copy.at('hat').y > 300, father.at('hat').y < 150]).toEqual([true, true]);
});

test('moves can be awaited, also by those whose move is cut short', async () => {
  const figure = show(<Figure who="boy" move="walk" />).the(Figure);
  const wave = figure.play('wave', { once: true });
  await run(0.8);
  expect(await told(wave)).toBe(false);
  await run(0.2);
  expect(await told(wave)).toBe(true);
  expect(figure.move).toBe('walk');

  const cut = figure.play('laugh', { once: true });
  figure.pose = 'hips';
  expect(await told(cut)).toBe(true);
  expect(figure.move).toBe(null);
});

test('walkers arrive at the pace of their legs', async () => {
  const top = show(
    <node>
      <Figure name="child" who="boy" />
      <Figure name="man" who="father" />
    </node>,
  );
  const [child, man] = [top.at('child'), top.at('man')];
  const there = man.the(Figure).walkTo(-150);
  void child.the(Figure).walkTo(-150);
  await run(0.5);
  expect(man.x).toBeLessThan(child.x - 5);
  expect(man.the(Figure).facing).toBe('left');
  await run(3);
  expect(await told(there)).toBe(true);
  expect(man.position).toEqual({ x: -150, y: 0 });
  expect(man.the(Figure).move).toBe(null);
});

test('a copy of somebody who walks stands there in the same clothes', async () => {
  const walker = show(<Figure who="granny" costume="palace" mood="angry" />);
  const there = walker.the(Figure).walkTo(200);
  await run(0.3);
  const twin = game.root.add(clone(walker));
  const { x } = twin;
  await run(0.3);
  expect(await told(there)).toBe(false);
  expect(walker.x).toBeGreaterThan(x);
  expect(twin.x).toBe(x);
  expect(twin.the(Figure)).toMatchObject({ who: 'granny', costume: 'palace', mood: 'angry' });
});

test('a node is as large as the body on it, whatever its pose', () => {
  const top = show(<Figure who="father" x={100} y={50} />);
  const box = () => top.worldBox();
  expect(box().y).toBeCloseTo(50, 0);
  expect(box().height).toBeGreaterThan(360);
  expect(top.holds({ x: 100, y: 380 })).toBe(true);
  top.the(Figure).pose = 'lie';
  expect(box().width).toBeGreaterThan(360);
  expect(box().height).toBeLessThan(200);
});

test('without anybody who draws, a figure acts all the same', async () => {
  watcher.changed = null;
  const figure = show(<Figure who="mother" />).the(Figure);
  const done = figure.play('jump', { once: true });
  await run(2);
  expect(await told(done)).toBe(true);
  expect(figure.pieces).toEqual([]);
  expect(figure.placeOf('over').y).toBeGreaterThan(200);
});

test('the same puppet plays what levels ask of a skeletal animation', async () => {
  const node = show(
    <Figure who="heroine">
      <Skeleton
        animations={{ idle: { move: 'groove' }, dz1: { move: 'jump', mood: 'laughing' } }}
        skins={{ bride: { outfit: 'wedding' } }}
        animation="idle"
      />
    </Figure>,
  );
  const [skeleton, heard] = [node.the(Skeleton), [] as string[]];
  node.on('complete', (name) => {
    heard.push(name);
    if (name === 'dz1') skeleton.setAnimation(0, 'idle', true);
  });
  skeleton.setSkin('bride');
  skeleton.setAnimation(0, 'dz1');
  await run(8);
  expect(heard.slice(0, 3)).toEqual(['dz1', 'idle', 'idle']);
  expect(node.the(Figure).mood).toBe('laughing');
});

test('a road goes by: what is near goes below the screen and comes again from behind', async () => {
  const road = show(<Road side="country" speed={2} />);
  const tree = road.at('tree');
  const { y, scaleY } = tree;
  await run(0.2);
  expect(tree.y).toBeLessThan(y);
  expect(tree.scaleY).toBeGreaterThan(scaleY);
  await run(4);
  const order = road.children.filter((one) => one.name.startsWith('tree')).map((one) => one.y);
  expect(order).toEqual(order.toSorted((a, b) => b - a));
  expect(road.the(Track).run).toBeCloseTo(8.4, 1);
});

test('with a speed below 0 the road goes away, and what has gone comes again from the near end', async () => {
  const road = show(
    <Road side="hallway" light="evening" speed={-1}>
      <Prop name="ball" of="cookie" {...onRoad(0, 3)}>
        <OnTrack far={3} again />
      </Prop>
    </Road>,
  );
  const ball = road.at('ball');
  const high = ball.y;
  await run(0.1);
  expect(ball.y).toBeGreaterThan(high);
  await run(0.5);
  expect(ball.y).toBeLessThan(high);
});

test('people look at whoever speaks, and at whom they answer', async () => {
  const top = show(
    <node>
      <Figure name="mother" who="mother" x={-150} />
      <Figure name="boy" who="boy" x={150} />
    </node>,
  );
  const looks = (name: string) => {
    const { x } = top.at(name).the(Figure).placeOf('face');
    return x > 15 ? 'right' : x < -15 ? 'left' : 'ahead';
  };
  top.at('mother').the(Figure).talk(1);
  await run(0.8);
  expect([looks('mother'), looks('boy')]).toEqual(['ahead', 'left']);
  await run(0.6);
  expect(looks('boy')).toBe('ahead');
  top.at('boy').the(Figure).talk(1);
  await run(0.8);
  expect([looks('mother'), looks('boy')]).toEqual(['right', 'left']);
});

test('in a crowd only the two who talk turn their heads', async () => {
  const top = show(
    <node>
      {(['mother', 'boy', 'girl', 'granny'] as const).map((who, i) => (
        <Figure name={who} who={who} x={i * 120 - 180} />
      ))}
    </node>,
  );
  const turn = (name: string) => Math.abs(top.at(name).the(Figure).placeOf('face').x) > 15;
  top.at('granny').the(Figure).talk(0.1);
  await run(0.3);
  top.at('mother').the(Figure).talk(1);
  await run(0.8);
  expect(['mother', 'boy', 'girl', 'granny'].map(turn)).toEqual([true, false, false, true]);
});
