/*
 * Plays drags, taps and swipes with simulated fingers on small scenes and compares what is
 * announced, where things end up and what can be seen. Cases about a single thing build their
 * scene with `open`, those about a stack of tokens with `market`, and those that need pictures or
 * figures lay out their own. The listeners write events as words into the shared `heard`, so its
 * order is the order in which things were told. Flights, wobbles and effects take time, so the
 * level has to run for a while before the end of a move can be compared.
 */
import { Figure, Prop } from 'art/components';
import { build, clip, game, Mask, Node, type Point, playClip } from 'engine';
import { InputGate } from 'kits/story/InputGate';
import { poke } from 'kits/story/Ticklish';
import { type Level, openScene } from 'testing';
import { beforeEach, expect, test } from 'vitest';
import { Draggable } from './Draggable';
import type { DragPlan } from './DragPlan';
import { Outline } from './hits';
import { LevelTargetItem } from './LevelTargetItem';
import { Swipes } from './Swipes';
import { TokenStack } from './TokenStack';

/**
 * Shared by the helpers and the tests, and written to by listeners on the scene. A listener reads
 * the variable anew at each event, so a test may put an empty list here halfway through.
 */
let heard: string[];
/**
 * An event that concerns no target carries no node, which reads as "nothing" in the lists. That
 * keeps "missed nothing" apart from "missed dog", a place that refuses.
 */
const nameOf = (node: unknown): string => (node as Node | null)?.name ?? 'nothing';

beforeEach(() => {
  heard = [];
});

/**
 * One loaf, a goose that takes it and a dog that says no; `plan` is spread last, so a test can
 * replace even these targets. One unit of the scene is 1.5 on the screen, whose middle is (540,
 * 960), and y grows upwards: the goose at x 200 is at 540 + 300 = 840, and the shelf at y -400 is
 * at 960 - 600 = 360. With the shelf's scale of 2 the loaf covers 180 by 120 on the screen.
 */
const open = async (plan: Partial<DragPlan> = {}): Promise<Level> => {
  const scene = (
    <node name="level">
      <InputGate />
      <node name="goose" x={200} width={100} height={200} />
      <node name="dog" x={-200} width={100} height={200} />
      <node name="shelf" scale={2} y={-400}>
        <node name="bread" width={60} height={40} />
      </node>
      <node name="draglayer" />
    </node>
  );
  const level = await openScene(scene, { player: 'quick' });
  const [goose, dog] = [level.at('goose'), level.at('dog')];
  level.at('shelf/bread').attach(Draggable, { onto: [goose], refusedBy: [dog], ...plan });
  // Only the name of the event is kept for "lifted", since no target is concerned yet. The
  // listeners sit on the root, so they hear whatever thing in the level is dragged, also an egg
  // that a test adds later.
  for (const type of ['lifted', 'dropped', 'missed'])
    level.root.on(type, ({ data }) => void heard.push(type === 'lifted' ? type : `${type} ${nameOf(data)}`));
  return level;
};
/**
 * Positions pass through several scales and come back with small fractions, which an exact
 * comparison would take for a difference.
 */
const round = ({ x, y }: Point): Point => ({ x: Math.round(x), y: Math.round(y) });

test('a copy stays under the finger, whatever the scale of its parents, while the thing itself can not be seen', async () => {
  const level = await open();
  const bread = level.at('shelf/bread');
  // An opacity other than the full 255 shows that the thing gets back its own value, and not
  // simply a full one.
  bread.opacity = 200;
  const start = bread.toWorld();
  // The finger comes down 30 to the right of the middle and 10 above it. This distance has to
  // last: with the finger at (500, 900) the copy's middle is at (470, 890), although the copy
  // hangs in a layer without the shelf's scale of 2.
  const finger = await level.touch({ x: start.x + 30, y: start.y + 10 });
  await finger.moveTo({ x: 500, y: 900 });
  const copy = level.at('draglayer/bread');
  expect([round(copy.toWorld()), bread.opacity]).toEqual([{ x: 470, y: 890 }, 0]);
  await finger.lift();
  // The wobble takes 0.1 + 0.2 + 0.1 = 0.4 seconds, and the copy flies home in its second half.
  // After half a second it is destroyed and the thing can be seen again.
  await level.run({ seconds: 0.5 });
  expect([bread.opacity, level.at('draglayer').children.length, heard]).toEqual([200, 0, ['lifted', 'missed nothing']]);
  expect(level.sounds).toEqual(['button', 'lv_106_err']);
});

test('taken while it still fades in, it is whole on the finger and at home', async () => {
  const level = await open();
  const bread = level.at('shelf/bread');
  void playClip(bread, 'fadeIn');
  await level.run({ seconds: 0.2 });
  const finger = await level.touch('shelf/bread');
  await finger.moveTo({ x: 500, y: 900 });
  // The fade goes on beneath while the thing is kept invisible: what hides it takes away whatever
  // opacity it has at that moment. If the half-faded value were remembered as its own, the thing
  // would stay pale at home.
  expect([level.at('draglayer/bread').opacity, bread.opacity]).toEqual([255, 0]);
  await finger.lift();
  await level.run({ seconds: 1 });
  expect(bread.opacity).toBe(255);
});

test('on its way it tells which target would take it now', async () => {
  const level = await open();
  const over: string[] = [];
  level.root.on('over', ({ data }) => void over.push(nameOf(data)));
  // The dog is only in `refusedBy`, so passing onto it gives "nothing" and not "dog". The second
  // drag ends with "nothing" too, because a place that has been given the thing must not go on
  // shining.
  await level.drag('shelf/bread', 'dog', { via: ['goose'] });
  await level.run({ seconds: 0.5 });
  await level.drag('shelf/bread', 'goose');
  expect(over).toEqual(['goose', 'nothing', 'goose', 'nothing']);
});

test('what is hidden while it hangs on a finger is let go, and shines on no place any more', async () => {
  const level = await open();
  const told: string[] = [];
  for (const type of ['over', 'released']) level.root.on(type, ({ data }) => void told.push(`${type} ${nameOf(data)}`));
  const finger = await level.touch('shelf/bread');
  await finger.moveTo('goose');
  // Hiding the parent takes the thing out of the active tree in the middle of a drag. The place it
  // hung over has to hear "over nothing" before the thing is told as released, or it would shine
  // on with nothing above it.
  level.at('shelf').active = false;
  await finger.lift();
  expect(told).toEqual(['over goose', 'over nothing', 'released nothing']);
});

test('it lands on its target, is refused by others, and does not come back', async () => {
  const level = await open();
  await level.drag('shelf/bread', 'dog');
  await level.run({ seconds: 0.5 });
  await level.drag('shelf/bread', 'goose');
  await level.run({ seconds: 0.5 });
  expect(heard).toEqual(['lifted', 'missed dog', 'lifted', 'dropped goose']);
  expect([level.sees('shelf/bread'), level.at('draglayer').children.length]).toEqual([false, 0]);
});

test.each([
  [true, ['lifted'], ['button']],
  [false, ['lifted', 'missed nothing'], ['button', 'lv_106_err']],
])('a tap is no wrong try, if the thing forgives it: %s', async (forgivesTaps, events, sounds) => {
  const level = await open({ forgivesTaps });
  await level.tap('shelf/bread');
  await level.run({ seconds: 0.5 });
  expect([heard, level.sounds]).toEqual([events, sounds]);
});

test.each([true, false])('let go beside all targets it says so, over its own place it says nothing; a copy: %s', async (isCopied) => {
  const level = await open({ isCopied });
  const { x, y } = level.at('shelf/bread').toWorld();
  await level.drag('shelf/bread', { x: 100, y: 1500 });
  await level.run({ seconds: 0.5 });
  // The way leads far off first, so this is a real drag and not a forgiven tap. It ends 50 beside
  // the middle of the loaf, which reaches 90 to either side, and so still over its own place: a
  // third event is "lifted", but no second miss follows.
  await level.drag('shelf/bread', { x: x + 50, y }, { via: [{ x: 100, y: 1500 }] });
  await level.run({ seconds: 0.5 });
  expect(heard).toEqual(['lifted', 'missed nothing', 'lifted']);
});

test('a closed level lifts nothing; what hangs on a finger when it closes is still put down', async () => {
  const level = await open();
  const { gate } = level.root.the(InputGate);
  // Closing hands back the function that opens the gate again. The second `close` below is not
  // undone: it comes after the loaf has been lifted, and a closed gate must not leave a thing
  // hanging on a finger.
  const letGo = gate.close();
  await level.drag('shelf/bread', 'goose');
  expect(heard).toEqual([]);
  letGo();
  const finger = await level.touch('shelf/bread');
  gate.close();
  await finger.moveTo('goose');
  await finger.lift();
  expect(heard).toEqual(['lifted', 'dropped goose']);
});

test('a finger that comes a little early has the thing as soon as it can be taken', async () => {
  let isFree = false;
  const level = await open({ picks: () => (isFree ? level.at('shelf/bread') : null) });
  const finger = await level.touch('shelf/bread');
  await finger.moveTo('dog');
  expect(heard).toEqual([]);
  // Nothing is told at this moment. The finger is still down, and its next move asks `picks` again
  // and lifts the loaf, so nobody has to let go and touch it anew.
  isFree = true;
  await finger.moveTo('goose');
  await finger.lift();
  expect(heard).toEqual(['lifted', 'dropped goose']);
});

test('below a palm that rests on it a thing lies down again as soon as the other hand takes something', async () => {
  const level = await open();
  const egg = level.root.add(new Node('egg'));
  Object.assign(egg, { y: 300, width: 60, height: 60 });
  egg.attach(Draggable, { onto: [level.at('goose')] });
  const palm = await level.touch('shelf/bread');
  await level.run({ seconds: 1.5 });
  // The egg knows only the goose, so the dog is no refusing place for it and the miss names
  // nothing. Taking the egg is what puts the loaf down: the palm has rested on it for 1.5 seconds
  // without moving, and from then on it carries nothing, even when it slides to the goose.
  await level.drag('egg', 'dog');
  await level.run({ seconds: 0.5 });
  await level.drag('egg', 'goose');
  await palm.moveTo('goose');
  await palm.lift();
  await level.run({ seconds: 0.5 });
  expect([heard, level.at('shelf/bread').opacity]).toEqual([['lifted', 'lifted', 'missed nothing', 'lifted', 'dropped goose'], 255]);
  // Whoever has only thought for a while still carries it.
  const thumb = await level.touch('shelf/bread');
  await level.run({ seconds: 1.5 });
  await thumb.moveTo('goose');
  await thumb.lift();
  // The first five words belong to the palm and the egg. This finger waited just as long, but no
  // other hand took anything meanwhile, so it still has the loaf.
  expect(heard.slice(5)).toEqual(['lifted', 'dropped goose']);
});

test('while one thing flies home the next one can be taken, and so can that one itself', async () => {
  const level = await open();
  const egg = level.root.add(new Node('egg'));
  Object.assign(egg, { y: 300, width: 60, height: 60 });
  egg.attach(Draggable, { onto: [level.at('goose')] });
  const quickly = { seconds: 0.1 };
  await level.drag('shelf/bread', 'dog', quickly);
  await level.drag('egg', 'goose', quickly);
  // "missed dog" is not in the list yet: it is told when the loaf is home again, and the egg was
  // lifted and dropped before that.
  expect(heard).toEqual(['lifted', 'lifted', 'dropped goose']);
  await level.run({ seconds: 0.5 });
  await level.drag('shelf/bread', 'dog', quickly);
  await level.drag('shelf/bread', 'goose', quickly);
  await level.run({ seconds: 0.5 });
  // When the loaf is taken again in flight, the first miss is told before the new "lifted", so
  // each lift gets its end. The opacity of 255 shows that two overlapping drags leave nothing
  // behind that hides the thing.
  expect([heard.slice(3), level.at('shelf/bread').opacity]).toEqual([['missed dog', 'lifted', 'missed dog', 'lifted', 'dropped goose'], 255]);
  expect(level.at('draglayer').children).toEqual([]);
});

test('of several places it takes the first, or the nearest; one that is hidden on its way home keeps nobody waiting', async () => {
  const level = await open();
  const [bread, goose, dog] = [level.at('shelf/bread'), level.at('goose'), level.at('dog')];
  // The dog now covers x 110 to 210 and the goose 150 to 250, so a loaf dropped at 200 lies on
  // both. By the order in `onto` the dog comes first; by distance the goose does, with 0 against
  // 40.
  dog.x = 160;
  Object.assign(bread.the(Draggable), { onto: [dog, goose], refusedBy: [], after: 'back', isCopied: false });
  await level.drag(bread, goose);
  bread.the(Draggable).isNearest = true;
  await level.drag(bread, goose);
  expect(heard.filter((word) => word !== 'lifted')).toEqual(['dropped dog', 'dropped goose']);
  await level.drag(bread, { x: 100, y: 1500 });
  // A flight that stops because its thing is hidden might never report its end. Whatever waits for
  // that must be released all the same, and since the thing itself moves here and not a copy, it
  // has to be put back at (0, 0) at once.
  level.at('shelf').active = false;
  await level.run({ seconds: 1 });
  expect([level.root.the(InputGate).gate.isOpen, bread.position]).toEqual([true, { x: 0, y: 0 }]);
});

test('however often something that breathes and bobs is touched, it does not wander', async () => {
  const level = await open({ isCopied: false });
  const bread = level.at('shelf/bread');
  // Laid on top of the thing's own values, the clip adds up to 20 to y and up to 0.3 to the scale.
  // If a touch took the sum for the home place, each tap would shift the loaf a little further.
  const bobs = clip({ y: { 0.3: 20, 0.6: 0 }, scaleX: { 0.25: 1.3, 0.5: 1 } }, { onTop: true });
  for (let i = 0; i < 6; i++) {
    void playClip(bread, bobs);
    // The pause grows from 0.1 to 0.35 seconds, so the six taps meet the clip in different phases,
    // on its way up as well as down.
    await level.run({ seconds: 0.1 + i * 0.05 });
    await level.tap(bread);
  }
  await level.run({ seconds: 1 });
  expect([bread.position, bread.scaleX]).toEqual([{ x: 0, y: 0 }, 1]);
});

test('what was taken elsewhere goes home when it lands on nothing; a tap leaves it where it lies', async () => {
  const level = await open({ isCopied: false });
  const bread = level.at('shelf/bread');
  const home = bread.parent?.add(new Node('home'));
  Object.assign(home ?? {}, { x: 40, y: 10 });
  Object.assign(bread.the(Draggable), { home });
  // A tap has carried nothing, so the thing stays at (0, 0), although its `home` is at (40, 10).
  // Only the drag into the void below sends it there.
  await level.tap(bread);
  await level.run({ seconds: 0.5 });
  expect(bread.position).toEqual({ x: 0, y: 0 });
  await level.drag(bread, { x: 100, y: 1500 });
  await level.run({ seconds: 0.5 });
  expect(bread.position).toEqual({ x: 40, y: 10 });
});

test.each([
  ['a tap', 'boxes', 90, { x: 0, y: 0 }, 'lifted'],
  ['a slip', 'boxes', 90, { x: 20, y: 0 }, 'lifted'],
  ['a tap, lying in the middle of it', 'on', 0, { x: 0, y: 0 }, 'lifted'],
  ['a way that only leads along it', 'boxes', 90, { x: 0, y: 80 }, 'missed nothing'],
  ['a short way that ends on it', 'boxes', 90, { x: -80, y: 0 }, 'dropped goose'],
  ['a short way that ends on it', 'on', 90, { x: -80, y: 0 }, 'dropped goose'],
] as const)(
  'what touches its target at rest and is moved by %s is no drop unless it ends on it (%s, %i beside it)',
  async (_, hits, beside, by, end) => {
    const level = await open({ hits, refusedBy: [] });
    const bread = level.at('shelf/bread');
    const { x, y } = bread.toWorld();
    // The loaf reaches 90 to either side and the goose 75. With 90 between their middles the boxes
    // overlap by 75 before anything moves, so mere contact can't count as a drop. A move by -80
    // brings the finger into the goose, whose near edge is 15 away; a move of 80 upwards keeps the
    // boxes touching, but the finger stays beside it.
    level.at('goose').position = level.root.toLocal({ x: x - beside, y });
    const finger = await level.touch({ x, y });
    await finger.moveTo({ x: x + by.x, y: y + by.y });
    await finger.lift();
    await level.run({ seconds: 0.5 });
    expect(heard.at(-1)).toBe(end);
  },
);

test.each([
  ['right below it', -30, {}, 'dropped goose'],
  ['further below it, and still touching it', -60, {}, 'dropped goose'],
  ['far below it', -100, {}, 'missed nothing'],
  ['right below it, though it lands in passing, too', -30, { isEager: true }, 'dropped goose'],
])('let go %s', async (_, below, plan, end) => {
  const level = await open(plan);
  const { x, y, width } = level.at('goose').worldBox();
  const finger = await level.touch('shelf/bread');
  // The finger stops below the goose's lower edge in all four rows. On the finger the loaf grows
  // to 1.1 times its size and reaches 66 upwards: at -60 it still overlaps by 6, at -100 a gap of
  // 34 is left.
  await finger.moveTo({ x: x + width / 2, y: y + below });
  expect(heard, 'passing beside it is nothing yet').toEqual(['lifted']);
  await finger.lift();
  await level.run({ seconds: 0.5 });
  expect(heard.at(-1)).toBe(end);
});

test.each([
  [400, 'dropped goose'],
  [420, 'missed nothing'],
])('what only touches its target at the edge of the screen, %i from its middle: %s', async (x, end) => {
  const level = await open({ hits: 'boxes' });
  // The goose's left edge is at 540 + 600 - 75 = 1065 in the first row and at 540 + 630 - 75 =
  // 1095 in the second. The loaf, held at 1070, reaches beyond both, but the second edge lies off
  // a screen that is 1080 wide, and what nobody can see takes nothing.
  level.at('goose').x = x;
  await level.drag('shelf/bread', { x: 1070, y: 960 });
  await level.run({ seconds: 0.5 });
  expect(heard.at(-1)).toBe(end);
});

test.each([
  ['boxes', { x: -70, y: 130 }, 'dropped goose'],
  ['on', { x: -70, y: 130 }, 'missed nothing'],
  ['anchor', { x: -70, y: 0 }, 'missed nothing'],
  ['anchor', { x: -40, y: 0 }, 'missed nothing'],
  ['anchor', { x: 0, y: -40 }, 'dropped goose'],
  ['finger', { x: 0, y: -40 }, 'dropped goose'],
  ['middle', { x: 0, y: -40 }, 'dropped goose'],
] as const)('measured by %s, dropped %j off a triangular target: %s', async (hits, { x, y }, end) => {
  const level = await open({ hits });
  const goose = level.at('goose');
  // The triangle stands on its wide side, with its tip at y 100. Halfway up, at y 0, it reaches
  // only 25 to either side, so x -40 is inside the box but outside the outline. At y -40 it
  // reaches 35, and x 0 is well inside. The drop at (-70, 130) only overlaps the empty upper
  // corner of the box, which is enough for "boxes" alone.
  goose.attach(Outline, {
    corners: [
      { x: -50, y: -100 },
      { x: 50, y: -100 },
      { x: 0, y: 100 },
    ],
  });
  await level.drag('shelf/bread', goose.toWorld({ x, y }));
  await level.run({ seconds: 0.5 });
  expect(heard.at(-1)).toBe(end);
});

test.each([
  ['the thing itself, left where it is dropped', { isCopied: false, after: 'lies' }, { x: 840, y: 960 }],
  ['a copy, left where it is dropped', { after: 'lies' }, { x: 840, y: 960 }],
  ['back for the next time', { isCopied: false, after: 'back' }, { x: 540, y: 360 }],
] as const)('%s', async (_, plan, place) => {
  const level = await open(plan);
  await level.drag('shelf/bread', 'goose');
  await level.run({ seconds: 0.5 });
  const bread = level.at('shelf/bread');
  // Position, opacity and scale are compared together: whatever the rule for afterwards, the
  // growth on the finger and the hiding behind a copy have to be undone.
  expect([round(bread.toWorld()), bread.opacity, bread.scale, bread.active]).toEqual([place, 255, 1, true]);
});

test.each([
  ['held', { x: 0, y: 0 }, 0.3, false],
  ['held', { x: 0, y: 0 }, 0.6, true],
  ['up', { x: 100, y: 20 }, 0.1, false],
  ['up', { x: 20, y: 100 }, 0.1, true],
  ['up', { x: 200, y: 100 }, 0.1, true],
  ['aside', { x: -20, y: 100 }, 0.1, false],
  ['aside', { x: -100, y: 20 }, 0.1, true],
  ['moved', { x: 0, y: 4 }, 0.1, false],
  ['moved', { x: 6, y: 0 }, 0.1, true],
] as const)('lifted when %s: by %j in %d s it is %s', async (lifts, { x, y }, seconds, isLifted) => {
  const level = await open({ lifts });
  const finger = await level.touch('shelf/bread');
  // The rows lie on both sides of a limit: 0.3 and 0.6 seconds around the half second for "held",
  // 20 and 100 units around the `rise` of 60 for "up" and "aside". The way of (200, 100) counts as
  // "up" although it leads further sideways, because only the height is measured.
  await finger.moveTo({ x: finger.point.x + x, y: finger.point.y + y }, { seconds });
  expect(level.at('shelf/bread').the(Draggable).isLifted).toBe(isLifted);
  await finger.lift();
  await level.run({ seconds: 1 });
  // This holds for the rows that were lifted as well as for those that were not: no copy is left
  // and the thing can be seen.
  expect([level.at('shelf/bread').opacity, level.at('draglayer').children.length]).toEqual([255, 0]);
});

/**
 * Three places, each 100 wide and 30 further right than the one before, so that they overlap; "1"
 * is added last and stands in front. A place's `id` is one less than its name: "10" has 9 and "1"
 * has 0, and `order` names places by these ids. The tokens lie in a heap with "token2" on top.
 */
const market = async (stack: Partial<TokenStack> = {}): Promise<Level> => {
  const scene = (
    <node name="level">
      <InputGate />
      {['10', '2', '1'].map((name, i) => (
        <node name={name} x={i * 30} width={100} height={100}>
          <LevelTargetItem effectType="jellyCurve" />
          <node name="before" />
          <node name="after" />
        </node>
      ))}
      <node name="tokens" y={-400}>
        {[0, 1, 2].map((i) => (
          <node name={`token${i}`} y={i * 10} width={80} height={80} />
        ))}
      </node>
      <node name="draglayer" />
    </node>
  );
  const level = await openScene(scene, { player: 'quick' });
  level.at('tokens').attach(TokenStack, stack);
  level.at('tokens').on('dropped', ({ data, source }) => void heard.push(`${nameOf(source)} on ${nameOf(data)}`));
  return level;
};

test('who taps a place sees the next token hop, as long as the place still takes one', async () => {
  const level = await market();
  await level.step();
  // Looks at the token 0.2 seconds after the poke, while a hop is under way, and then waits a
  // second so that the next call starts from a token at rest.
  const hops = async (place: string, token: string): Promise<boolean> => {
    const { y } = level.at(token);
    poke(level.at(place));
    await level.run({ seconds: 0.2 });
    const hasMoved = level.at(token).y !== y;
    await level.run({ seconds: 1 });
    return hasMoved;
  };
  expect(await hops('2', 'tokens/token2')).toBe(true);
  await level.drag('tokens/token2', '1');
  await level.run({ seconds: 0.5 });
  // Place "1" has had its token, so poking it moves nothing. Place "2" is still empty, and now
  // "token1" hops, since "token2" has gone.
  expect([await hops('1', 'tokens/token1'), await hops('2', 'tokens/token1')]).toEqual([false, true]);
});

test('the top token goes, whichever is touched; each target takes one, what stands in front first, and shows it', async () => {
  const level = await market();
  // The place of one that has gone is as good.
  for (const from of ['tokens/token0', level.place('tokens/token2'), 'tokens/token0']) {
    // The middle of "2" is at x 30, which lies inside all three places. The one in front takes the
    // first token, and as each takes just one, the next drops fall through to "2" and then to
    // "10".
    await level.drag(from, '2');
    await level.run({ seconds: 0.5 });
  }
  expect(heard).toEqual(['token2 on 1', 'token1 on 2', 'token0 on 10']);
  expect([level.sees('1/before'), level.at('1/after').active, level.at('10').the(LevelTargetItem).id]).toEqual([false, true, 9]);
  const [stack] = game.root.all(TokenStack);
  expect(stack?.left).toEqual([]);
  stack?.refill();
  // `refill` brings back all three tokens, `lose` takes away the top one, and `gain` gives one
  // back.
  stack?.lose();
  expect(stack?.left.map(nameOf)).toEqual(['token0', 'token1']);
  stack?.gain();
  expect(stack?.left).toHaveLength(3);
});

test('a token that touches several places goes to the one that it lies on', async () => {
  const level = await market();
  // At x -40 the token's middle lies on "10" alone, which covers -50 to 50. Its right side reaches
  // beyond -20, where "2" begins, and "2" stands in front, but lying on a place counts for more
  // than touching one.
  await level.drag('tokens/token2', level.at('10').toWorld({ x: -40, y: 0 }));
  expect(heard).toEqual(['token2 on 10']);
});

test('the token that goes comes to the finger, whichever it touched', async () => {
  const level = await market({ spends: 'top' });
  const { x, y } = level.place('tokens/token0');
  // The finger is 30 beside and 30 below the middle of "token0", and the top token lies higher
  // still. If the token kept the distance at which it was touched, it would hang far off; its
  // middle has to be exactly at the finger.
  const finger = await level.touch({ x: x - 30, y: y - 30 });
  await finger.moveTo('2');
  await level.run({ seconds: 0.1 });
  const [token] = level.at('draglayer').children;
  expect(round(token?.toWorld() ?? { x: 0, y: 0 })).toEqual(round(finger.point));
});

test.each([
  [false, ['token0 on 1']],
  [true, []],
])('a locked target takes nothing, nor does the next one if the first decides: %s', async (isFirstOnly, drops) => {
  // The order holds "10" and "1" and leaves out "2". A token in the middle of "10" also touches
  // "1", which begins at x 10. So when "10" is locked, "1" is asked next, unless the first place
  // decides alone.
  const level = await market({ spends: 'touched', order: [9, 0], isFirstOnly });
  level.at('10').the(LevelTargetItem).interactable = false;
  await level.drag('tokens/token0', '10');
  expect(heard).toEqual(drops);
});

test('where swipes count, one that begins on a thing is still a swipe', async () => {
  const level = await open();
  const way: string[] = [];
  level.root.on('swipe', (to) => void way.push(`${to}`));
  level.root.attach(Swipes);
  // In 0.1 seconds this is a swipe: the loaf is lifted, but the goose gets nothing, although the
  // finger ends on it.
  await level.drag('shelf/bread', 'goose', { seconds: 0.1 });
  await level.run({ seconds: 0.5 });
  // A slower thumb has swiped where nobody stands.
  await level.swipe('shelf/bread', 'left', { seconds: 0.25 });
  await level.run({ seconds: 0.5 });
  // As slow as the swipe to the left before it, but this way ends on a target, so it counts as a
  // drag and adds no third word to `way`.
  await level.drag('shelf/bread', 'goose', { seconds: 0.25 });
  expect([way, heard]).toEqual([
    ['up', 'left'],
    ['lifted', 'lifted', 'lifted', 'dropped goose'],
  ]);
});

test('who is locked or has had enough says no; a token that comes back over the stack says nothing', async () => {
  const level = await market({ order: [1] });
  // Only "2" is in the order, and it takes two. The third token is refused by it, the fourth drag
  // ends over the stack itself and is silent, and the fifth lands beside everything: two misses,
  // and so two error sounds.
  level.at('2').the(LevelTargetItem).takes = 2;
  level.at('tokens').on('missed', ({ data }) => void heard.push(`no from ${nameOf(data)}`));
  for (const target of ['2', '2', '2', 'tokens/token0', { x: 100, y: 1700 }]) {
    await level.drag('tokens/token0', target);
    await level.run({ seconds: 0.5 });
  }
  expect(heard).toEqual(['token2 on 2', 'token1 on 2', 'no from 2', 'no from nothing']);
  expect(level.sounds.filter((name) => name === 'lv_106_err').length).toBe(2);
});

test('a new look sweeps over the old one, and both can be seen meanwhile', async () => {
  const level = await market();
  level.at('1').the(LevelTargetItem).effectType = 'fill';
  await level.drag('tokens/token0', '1');
  // The sweep is still running after 0.2 seconds, so both looks have to be active. At its end the
  // old look is switched off and the mask removed, or the new look would stay cut.
  await level.run({ seconds: 0.2 });
  expect([level.at('1/before').active, level.at('1/after').active]).toEqual([true, true]);
  await level.run({ seconds: 0.4 });
  expect([level.at('1/before').active, level.at('1/after').active, level.at('1/after').get(Mask)]).toEqual([false, true, null]);
});

test('what can be taken has a rim as long as that is so, unless it is a secret', async () => {
  const scene = (
    <node name="level">
      <InputGate />
      <Prop name="bone" of="bone">
        <Draggable />
      </Prop>
      <Prop name="key" of="key">
        <Draggable isSecret />
      </Prop>
      <node name="group" width={80} height={80}>
        <Draggable />
        <Prop name="ball" of="soccer-ball" />
      </node>
    </node>
  );
  const level = await openScene(scene, { player: 'quick' });
  const hasRim = (name: string): boolean => level.at(name).the(Prop).standsOut;
  // "group" has no picture of its own: the rim goes to the picture inside it. The rim follows the
  // Draggable, so switching that off below takes it away again.
  expect([hasRim('bone'), hasRim('key'), hasRim('ball')]).toEqual([true, false, true]);
  level.at('bone').the(Draggable).enabled = false;
  expect(hasRim('bone')).toBe(false);
});

test('what has just taken the place of something else has a rim, too', async () => {
  const scene = (
    <node name="level">
      <InputGate />
      <node name="hook" width={80} height={80}>
        <Prop name="bone" of="bone" />
      </node>
    </node>
  );
  const level = await openScene(scene, { player: 'quick' });
  const hook = level.at('hook');
  // The old picture goes, the new one comes and the thing becomes draggable without a step in
  // between. The rim has to go to the ball that is there now.
  hook.destroyChildren();
  hook.add(build(<Prop name="ball" of="soccer-ball" />));
  hook.attach(Draggable);
  expect(level.at('ball').the(Prop).standsOut).toBe(true);
});

test('what has a clip for it fails where it was let go, and lies at home again', async () => {
  const fails = clip({ scale: { 0.5: 0.5 } }, { onTop: true });
  const level = await open({ fails });
  const bread = level.at('shelf/bread');
  await level.drag('shelf/bread', 'dog');
  // The clip lasts half a second. After 0.3 seconds the copy is still at the dog and the thing
  // itself hidden; 0.4 seconds later the copy has gone and the loaf can be seen at home.
  await level.run({ seconds: 0.3 });
  const copy = level.at('draglayer/bread');
  expect([Math.round(copy.toWorld().x), bread.opacity]).toEqual([Math.round(level.at('dog').toWorld().x), 0]);
  await level.run({ seconds: 0.4 });
  expect([level.at('draglayer').children.length, bread.opacity, heard.at(-1)]).toEqual([0, 255, 'missed dog']);
});

test('an outstretched hand takes what is held out to it, and the air below it does not', async () => {
  const scene = (
    <node name="level">
      <InputGate />
      <Figure name="teacher" who="teacher" pose="block" y={100} />
      <node name="cup" x={300} y={-600} width={30} height={30} />
      <node name="draglayer" />
    </node>
  );
  const level = await openScene(scene, { player: 'quick' });
  const teacher = level.at('teacher');
  level.at('cup').attach(Draggable, { onto: [teacher], hits: 'middle', after: 'back' });
  level.root.on('dropped', () => void heard.push('taken'));
  const offer = async (x: number, y: number): Promise<number> => {
    // Emptied for each offer, so that the length tells about this one alone. The cup comes back
    // after a drop and can be offered again.
    heard = [];
    await level.drag('cup', teacher.toWorld({ x, y }));
    await level.run({ seconds: 1 });
    return heard.length;
  };
  const { x, width } = teacher.rect;
  // Both offers are 25 beyond the right edge of her box, so the box alone would take neither. Only
  // at the height of 240 is there a hand; at 100 there is air.
  expect(await offer(x + width + 25, 240)).toBe(1);
  expect(await offer(x + width + 25, 100)).toBe(0);
});

test('somebody can be taken by an outstretched hand, but whoever sits right there comes first', async () => {
  const scene = (
    <node name="level">
      <InputGate />
      <Figure name="teacher" who="teacher" pose="block" y={100} />
      <node name="plate" y={-700} width={200} height={200} />
      <node name="cat" x={-400} width={60} height={60} />
      <node name="draglayer" />
    </node>
  );
  const level = await openScene(scene, { player: 'quick' });
  const teacher = level.at('teacher');
  teacher.attach(Draggable, { onto: [level.at('plate')], after: 'back' });
  level.root.on('dropped', () => void heard.push('taken'));
  // The point lies 25 outside her box. A touch there has to reach her by the hand, or the drag to
  // the plate would lift nothing.
  const hand = teacher.toWorld({ x: teacher.rect.x + teacher.width + 25, y: 240 });
  await level.drag(hand, 'plate');
  expect(heard).toHaveLength(1);
  const cat = level.at('cat');
  cat.on('touchStart', () => void heard.push('cat'));
  // Writes x and y, which moves the cat right under the hand. The tap now goes to the cat, and no
  // second "taken" is heard.
  Object.assign(cat, level.root.toLocal(hand));
  await level.tap(hand);
  expect(heard).toEqual(['taken', 'cat']);
});

test('whoever stands before a place that has had its drop says no, and not that place', async () => {
  const scene = (
    <node name="level">
      <InputGate />
      <Prop name="field" of="bed" size={300} />
      <Figure name="waiter" who="guard" y={-150} scale={0.6} />
      <node name="bread" y={-600} width={60} height={40} />
      <node name="draglayer" />
    </node>
  );
  const level = await openScene(scene, { player: 'quick' });
  const [field, waiter] = [level.at('field'), level.at('waiter')];
  // A locked place stands for one that has had its drop. It stays in `onto`, so it still says no
  // by itself where nobody stands before it.
  field.attach(LevelTargetItem).interactable = false;
  level.at('bread').attach(Draggable, { onto: [field], refusedBy: [waiter], hits: 'finger' });
  level.root.on('missed', ({ data }) => void heard.push(nameOf(data)));
  const { x, y, width, height } = field.worldBox();
  // The first drop is on the waiter, who stands before the field and answers for it. The second is
  // a tenth of the width in from the field's left edge, beside him, so the field itself says no.
  for (const place of ['waiter', { x: x + 0.1 * width, y: y + 0.5 * height }]) {
    await level.drag('bread', place);
    await level.run({ seconds: 1 });
  }
  expect(heard).toEqual(['waiter', 'field']);
});
