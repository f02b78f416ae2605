/*
 * Plays whole swipe levels by simulated fingers and checks who gets what hangs on the boards. Two
 * finished scenes, a couple who change places and a hero who walks between lanes, are joined by a
 * small scene with strict rules that is put together below. The tests that play a level open it
 * afresh, act by flick, tap, drag or a held finger, let game time run and then read positions,
 * lanes, looks, sounds or the result. The length of these runs matters, because a swipe counts for
 * a board only at the right moment. The adding up of clothes is checked without a scene.
 */
import { Figure } from 'art/components';
import { type Box, middle, type Node, type Point } from 'engine';
import { LevelRoot } from 'kits/story/LevelRoot';
import { TimeHintsystem } from 'panel/TimeHintsystem';
import { type Level, openScene } from 'testing';
import { expect, test } from 'vitest';
import { LaneHero } from './LaneHero';
import { type Step, withMore } from './offers';
import { SignBoard, SwipeArea } from './parts';
import { scene as couple } from './SwapPair.scene';
import { LevelCtrl_SwipeChoice } from './SwipeChoice';
import { scene as bride } from './SwipeChoice.scene';

/**
 * In the scene of the couple the boards stand still until the first touch, so this waits for the
 * hand that shows the way and then gives that touch. It is a tap because a tap lets nobody change
 * places.
 */
const begin = async (level: Level): Promise<void> => {
  await level.until('guidehand');
  await level.tap('TouchNode');
};
/** Who stands on the left? */
const order = (level: Level): string =>
  ['role1', 'role2']
    .map((name): Node => level.at(`rolesNode/${name}`))
    .sort((a, b) => a.x - b.x)
    .map(({ name }) => name)
    .join(' ');
/**
 * Waits for a verdict on a board, which is heard as one of two sounds. The count is the total
 * since the level was opened, not the number still to come: after a first call with 1, the next
 * board needs 2. A count that has already been passed can't be met any more.
 */
const arrival = async (level: Level, count: number): Promise<void> => {
  const judged = (): number => level.sounds.filter((name) => name === 'lv306_16_2' || name === 'lv_106_err').length;
  await level.until(() => judged() === count, { within: 20 });
};

// The first flick makes the order "role2 role1". The second comes 0.4 seconds after the verdict
// and must do nothing; had it counted for the next board, the order would be "role1 role2" again.
test('a swipe either way lets them change places, and counts at once; one that comes too late is not for the next board', async () => {
  const level = await openScene(couple, { player: 'quick' });
  await begin(level);
  await level.run({ seconds: 4.3 });
  await level.flick('TouchNode', 'left');
  await arrival(level, 1);
  expect(level.sounds).not.toContain('lv_106_err');
  await level.run({ seconds: 0.4 });
  await level.flick('TouchNode', 'left');
  await level.run({ seconds: 0.3 });
  expect(order(level)).toBe('role2 role1');
  // Up is neither left nor right, but it swaps them as well: that is why the order at the end is
  // "role1 role2" again.
  await level.flick('TouchNode', 'up');
  await level.until(() => level.result, { within: 10 });
  expect([order(level), level.result]).toEqual(['role1 role2', 'won']);
});

// The sound of a swap is counted from the start, so the numbers add up: one for the first swipe,
// one for the second, two for a finger that goes over and back, one for its next stroke, none for
// a slow one and one for the figure that is dragged.
test('nobody changes places twice at once or with one movement, but a finger that stays down can ask again', async () => {
  const level = await openScene(couple, { player: 'quick' });
  const swaps = (): number => level.sounds.filter((name) => name === 'lv516_change_role').length;
  await level.swipe('TouchNode', 'right', { distance: 300, seconds: 0.4 });
  expect(swaps()).toBe(1);
  await level.run({ seconds: 0.5 });
  // Dragged to the other side, and not back again.
  await level.swipe('TouchNode', 'left', { distance: 500, seconds: 0.7 });
  expect(swaps()).toBe(2);
  const finger = await level.touch({ x: 300, y: 960 });
  // One finger goes 400 to the right and 400 back without being lifted. Each turn is a request of
  // its own, so the count rises from 2 to 4.
  for (const x of [700, 300]) await finger.moveTo({ x, y: 960 }, { seconds: 0.6 });
  expect(swaps()).toBe(4);
  await level.run({ seconds: 0.5 });
  // The stroke before this one went left, too. Only the half second of rest between them makes
  // this a new request and not the rest of the old one.
  await finger.moveTo({ x: 100, y: 960 }, { seconds: 0.2 });
  expect(swaps()).toBe(5);
  await finger.lift();
  await level.run({ seconds: 0.5 });
  // 200 in two seconds is 100 a second, too slow for a swipe; the first swipe above made 750 a
  // second.
  await level.swipe('TouchNode', 'left', { distance: 200, seconds: 2 });
  expect(swaps()).toBe(5);
  // Whoever rests while dragging somebody over doesn't want them back.
  const { x, y } = middle(level.at('rolesNode/role1/role').worldBox());
  // This finger starts on the figure itself. It goes 100, rests, and goes 100 further in the same
  // direction; the second part must not swap them back, so the count rises just from 5 to 6.
  const hand = await level.touch({ x, y });
  for (const way of [100, 200]) {
    await hand.moveTo({ x: x + way, y }, { seconds: 0.2 });
    await level.run({ seconds: 0.6 });
  }
  expect(swaps()).toBe(6);
});

// Both points are taken before anything moves, so each thumb ends where the other one began. Two
// swaps, one for each thumb, would cancel out and leave "role1 role2".
test('whoever takes both over at once, a thumb on each, doesn’t get them back', async () => {
  const level = await openScene(couple, { player: 'quick' });
  await level.until('guidehand');
  const [one, two] = ['role1', 'role2'].map((name) => middle(level.at(`rolesNode/${name}/role`).worldBox())) as [Point, Point];
  const left = await level.touch(one);
  await left.moveTo({ x: one.x + 60, y: one.y }, { seconds: 0.1 });
  const right = await level.touch(two);
  await Promise.all([left.moveTo(two, { seconds: 0.7 }), right.moveTo(one, { seconds: 0.7 })]);
  for (const thumb of [left, right]) await thumb.lift();
  await level.run({ seconds: 0.6 });
  expect(order(level)).toBe('role2 role1');
});

test('whoever leads one of two to the other side too slowly for a swipe lets them change places, too', async () => {
  const level = await openScene(couple);
  await begin(level);
  await level.run({ seconds: 1 });
  const { x, y } = middle(level.at('rolesNode/role1/role').worldBox());
  const finger = await level.touch({ x, y });
  // 400 in two seconds is 200 a second. What counts here is that the finger began on the figure
  // and led it to the other side.
  await finger.moveTo({ x: x + 400, y }, { seconds: 2 });
  await finger.lift();
  await level.run({ seconds: 0.6 });
  expect(order(level)).toBe('role2 role1');
});

test('a tap changes no places, but whoever it meets looks up', async () => {
  const level = await openScene(couple);
  await begin(level);
  await level.run({ seconds: 1 });
  const boss = level.at('rolesNode/role1/role').the(Figure);
  // The value is taken before the tap. A tenth of a second after it the figure is still moving, so
  // a different scale shows that it has noticed the tap.
  const { scaleY } = boss.node;
  await level.tap(middle(boss.node.worldBox()));
  await level.run({ seconds: 0.1 });
  expect([boss.node.scaleY === scaleY, order(level)]).toEqual([false, 'role1 role2']);
});

// Nobody swipes here, so both take whatever comes down on their own side, and the extras of two
// boards gather in the order in which they came. The level then goes on untouched to its end.
test('everybody wears what they have met, like it or not, and one mistake is remembered', async () => {
  const level = await openScene(couple, { player: 'quick' });
  const look = (name: string) => level.at(`rolesNode/${name}/role`).the(Figure).look;
  await begin(level);
  await arrival(level, 2);
  await level.run({ seconds: 0.5 });
  expect([look('role1'), look('role2')]).toMatchObject([
    { hat: 'straw', extras: ['watch', 'boneTag'] },
    { hat: 'crown', extras: ['catBell'] },
  ]);
  await level.until(() => level.result);
  expect(level.result).toBe('lost');
});

test('the first board is in sight and waits for the first touch, and none moves while something that belongs to it is held', async () => {
  const level = await openScene(couple, { player: 'quick' });
  await level.run({ seconds: 1 });
  const afar = level.at('dropNode').y;
  await level.run({ seconds: 3 });
  expect([level.sees('dropNode'), level.at('dropNode').y]).toEqual([true, afar]);
  await begin(level);
  await level.run({ seconds: 1 });
  expect(level.at('dropNode').y).toBeLessThan(afar);
  const finger = await level.touch('hammer');
  const { y } = level.at('dropNode');
  // Nine seconds are far more than a board needs to come, so an unchanged height shows that the
  // held node stops it and doesn't just slow it down.
  await level.run({ seconds: 9 });
  expect(level.at('dropNode').y).toBe(y);
  await finger.lift();
  await arrival(level, 1);
});

// Her lanes lie at -180 and 180, and the middle is 0. A second flick to the same side takes her
// beyond 200 for a moment, but to no further lane. After the verdict she goes back to 0, so the
// next board needs a swipe of its own.
test('a hero takes what comes down in her lane, and starts each time from the middle', async () => {
  const level = await openScene(bride, { player: 'quick' });
  const x = (): number => Math.round(level.at('role').x);
  await level.run({ seconds: 1 });
  await level.flick('TouchNode', 'right');
  await level.run({ seconds: 0.6 });
  expect(x()).toBe(180);
  await level.flick('TouchNode', 'right');
  await level.run({ seconds: 0.15 });
  expect(x()).toBeGreaterThan(200);
  await arrival(level, 1);
  await level.run({ seconds: 1.2 });
  expect(x()).toBe(0);
  await level.flick('TouchNode', 'left');
  await level.until(() => level.result);
  expect(level.result).toBe('won');
});

// The thing decides, not the direction of the finger. The first one hangs on the left, so the way
// from there to the hero in the middle leads to the right, and still she must end at -180.
test.each([
  ['item1', -180],
  ['item2', 180],
])('whoever drags %s from the board to the hero gets it', async (item, x) => {
  const level = await openScene(bride);
  await level.run({ seconds: 2 });
  // The hero and the thing are looked up anew on each call, because she has changed lanes since
  // the last one.
  const bring = async (seconds: number, from = middle): Promise<number> => {
    const hero = level.at('role').all(Figure)[0] as Figure;
    await level.drag(from(level.at(`dropNode/${item}/icon`).worldBox()), middle(hero.node.worldBox()), { seconds });
    await level.run({ seconds: 0.6 });
    return Math.round(level.at('role').x);
  };
  expect(await bring(0.8)).toBe(x);
  // From the other side, too, and by the bare board above the thing.
  for (const from of [middle, (box: Box) => ({ x: middle(box).x, y: box.y + box.height + 30 })]) {
    // Sends her to the wrong lane first; otherwise she would stand in the expected one already and
    // the drag would prove nothing.
    await level.flick('TouchNode', x < 0 ? 'right' : 'left');
    await level.run({ seconds: 0.6 });
    expect(await bring(0.2, from)).toBe(x);
  }
});

test('whoever drags a thing to the hero in a quick curve gets it, too', async () => {
  const level = await openScene(bride);
  await level.run({ seconds: 2 });
  const [from, to] = [level.at('dropNode/item2/icon'), level.at('role').all(Figure)[0]?.node as Node].map((node) => middle(node.worldBox())) as [
    Point,
    Point,
  ];
  const finger = await level.touch(from);
  // This thing hangs on the right, and the finger starts with a quick jerk to the left, which by
  // itself could pass for a swipe to the wrong side. The lane is read right after the finger is
  // lifted, before she has had time to walk there.
  await finger.moveTo({ x: from.x - 70, y: from.y - 20 }, { seconds: 0.1 });
  await finger.moveTo(to, { seconds: 0.2 });
  await finger.lift();
  expect(level.at('role').the(LaneHero).lane).toBe('right');
});

// The order is carried from step to step. The first thing hangs over role1, so nothing changes;
// brought to role2, it makes them swap. Now role1 stands under the second thing, so carrying him
// there changes nothing, and carrying him to the first one swaps them back.
test('whoever drags a thing from the board to one of two, or one of them to a thing, lets them change places only if it hangs over the other one', async () => {
  const level = await openScene(couple, { player: 'quick' });
  await begin(level);
  await level.run({ seconds: 2 });
  const bring = async (item: string, role: string): Promise<string> => {
    const taker = level.at(`rolesNode/${role}/role`);
    await level.drag(middle(level.at(`dropNode/${item}/icon`).worldBox()), middle(taker.worldBox()), { seconds: 0.3 });
    await level.run({ seconds: 0.6 });
    return order(level);
  };
  expect(await bring('item1', 'role1')).toBe('role1 role2');
  expect(await bring('item1', 'role2')).toBe('role2 role1');
  const carry = async (role: string, item: string): Promise<string> => {
    const [from, to] = [level.at(`rolesNode/${role}/role`), level.at(`dropNode/${item}/icon`)];
    await level.drag(middle(from.worldBox()), middle(to.worldBox()), { seconds: 0.3 });
    await level.run({ seconds: 0.6 });
    return order(level);
  };
  expect(await carry('role1', 'item2')).toBe('role2 role1');
  expect(await carry('role1', 'item1')).toBe('role1 role2');
});

// Without a single touch she stays between the two things. The sound for a right choice must not
// be heard at all, so the middle never counts as one.
test('in the middle there is nothing, and that is wrong', async () => {
  const level = await openScene(bride);
  await level.until(() => level.result, { within: 20 });
  expect([level.result, level.sounds.includes('lv306_16_2')]).toEqual(['lost', false]);
});

test('a slanting finger changes lanes too, from the very edge of the screen', async () => {
  const level = await openScene(bride, { player: 'quick' });
  await level.run({ seconds: 1 });
  const finger = await level.touch({ x: 540, y: 20 });
  // The finger goes 120 to the left but 260 up, so the way is steeper than it is wide. The part to
  // the side still decides, and she goes to -180.
  await finger.moveTo({ x: finger.point.x - 120, y: finger.point.y + 260 }, { seconds: 0.1 });
  await finger.lift();
  await level.run({ seconds: 0.6 });
  expect(Math.round(level.at('role').x)).toBe(-180);
});

/** Like her, but with other rules. */
class Strict extends LevelCtrl_SwipeChoice {
  /**
   * The first thing of a step is the right one, and it hangs on the left each time. So a flick to
   * the left is right, staying in the middle is a mistake, and a flick to the right on the second
   * board is fatal.
   */
  override steps: readonly Step[] = [
    { side: 'left', items: [{}, {}] },
    { side: 'left', items: [{}, { isFatal: true }] },
    { side: 'left', items: [{}, {}] },
  ];
  override forgives = 1;
  seen: boolean[] = [];

  /**
   * Adds to the list when the returned function is called, not when the list of changes is made.
   * The tests read this same array while the level runs.
   */
  protected override changes(isRight: boolean) {
    return [() => this.seen.push(isRight)];
  }
  override async play() {
    // Started but not awaited, so the game begins without waiting for it to end. Whether she has
    // failed is asked only after the game is over.
    void this.ready();
    await this.RunGame();
    if (this.isfail) this.lose();
    else this.win();
  }
}
/**
 * The three names given to the rules must be those of the nodes below them, where the board, the
 * hero and the area for swipes are found.
 */
const strict = (
  <LevelRoot name="strict" panel="516_55">
    <Strict dropNode="dropNode" role="role" TouchNode="TouchNode" />
    <SwipeArea hint="左右滑" />
    <SignBoard name="dropNode" y={-300} seconds={3} bounces />
    <node name="role" y={-410}>
      <LaneHero />
      <Figure name="hero" who="heroine" />
    </node>
  </LevelRoot>
);

// One entry for each board, and null means no swipe. With one mistake forgiven, the first row goes
// through all three boards. The other two end at the second, so their lists of verdicts have just
// two entries.
test.each<[what: string, lanes: readonly ('left' | 'right' | null)[], seen: readonly boolean[], end: string]>([
  ['one mistake is forgiven', ['left', null, 'left'], [true, false, true], 'won'],
  ['the second ends it at once', [null, null], [false, false], 'lost'],
  ['and so does what is fatal', ['left', 'right'], [true, false], 'lost'],
])('%s', async (_, lanes, seen, end) => {
  const level = await openScene(strict, { player: 'quick' });
  await level.run({ seconds: 1 });
  const judged = (level.at('role').parent as Node).the(Strict).seen;
  for (const [i, lane] of lanes.entries()) {
    if (lane) await level.flick('TouchNode', lane);
    await level.until(() => judged.length > i, { within: 8 });
    // Gives her time to get back to the middle. A flick right after the verdict would be too late
    // for the old board and would not count for the new one.
    await level.run({ seconds: 1 });
  }
  await level.until(() => level.result);
  expect([judged, level.result]).toEqual([seen, end]);
});

// The flick comes 0.2 seconds after the first verdict. If it were kept for the next board, she
// would be in the left lane 0.8 seconds later and not at 0.
test('a swipe that just misses a board is not for the next one', async () => {
  const level = await openScene(strict, { player: 'quick' });
  await arrival(level, 1);
  await level.run({ seconds: 0.2 });
  await level.flick('TouchNode', 'left');
  await level.run({ seconds: 0.8 });
  expect(Math.round(level.at('role').x)).toBe(0);
});

test('the clock runs while boards come, whatever has been dropped meanwhile, and stands from the last one on', async () => {
  const level = await openScene(strict, { player: 'quick' });
  const clock = (level.at('timehintsystem') as Node).all(TimeHintsystem)[0] as TimeHintsystem;
  // Sends the event of a drop by hand, though nothing has been dropped. The clock must not take it
  // for the end of the task.
  level.at('role').bubble('dropped', level.at('role'));
  await level.run({ seconds: 3.5 });
  expect(clock.usedTime).toBeGreaterThan(1);
  // One mistake is forgiven, so the second one ends the game, and the board that brought it is the
  // last. Soon after it the clock must stand, though the result is still to come.
  await level.until(() => level.sounds.filter((name) => name === 'lv_106_err').length === 2);
  await level.run({ seconds: 0.7 });
  const { usedTime } = clock;
  await level.until(() => level.result);
  expect(clock.usedTime).toBe(usedTime);
});

test('the first board leaves time to read what to do', async () => {
  const level = await openScene(strict, { player: 'quick' });
  // The board is given three seconds, but a flick after five and a half still counts for the first
  // one, as it takes longer than those that follow.
  await level.run({ seconds: 5.5 });
  await level.flick('TouchNode', 'left');
  await arrival(level, 1);
  expect(level.sounds).not.toContain('lv_106_err');
});

// The freckles are not in the look that goes in: they belong to the girl herself, and must be
// written out with the new extra so that it doesn't replace them. Dyes are merged by their keys,
// what is sewn on is put in a row, and the hat stays.
test('all that somebody puts on adds up', () => {
  const [patch, star] = ['patch', 'star'].map((art) => ({ bone: 'chest' as const, art }));
  const before = { who: 'girl', costume: null, hold: null, look: { hat: 'cap', dyes: { main: 'red' }, sewn: [patch] } } as unknown as Figure;
  const { look } = withMore(before, { extras: ['crab'], dyes: { legs: 'blue' }, sewn: [star] as never });
  expect(look).toEqual({ hat: 'cap', extras: ['freckles', 'crab'], dyes: { main: 'red', legs: 'blue' }, sewn: [patch, star] });
});

test('whoever taps a thing gets it, also after having tapped the other one first', async () => {
  const level = await openScene(bride);
  await level.run({ seconds: 2 });
  const tap = async (item: string, seconds: number): Promise<number> => {
    await level.tap(middle(level.at(`dropNode/${item}/icon`).worldBox()));
    await level.run({ seconds });
    return Math.round(level.at('role').x);
  };
  // After 0.2 seconds she is still on her way to the right. The next tap must turn her round and
  // not wait until she has arrived.
  expect(await tap('item2', 0.2)).toBeGreaterThan(0);
  expect(await tap('item1', 0.7)).toBe(-180);
  // Again, and she stays there.
  expect(await tap('item1', 0.2)).toBe(-180);
});

test('whoever keeps a finger on a thing until the board has come gets it', async () => {
  const level = await openScene(bride);
  await level.run({ seconds: 2 });
  // The finger is never lifted. Touching a thing must choose its lane but not stop the board, or
  // the verdict would never come.
  await level.touch(middle(level.at('dropNode/item1/icon').worldBox()));
  await arrival(level, 1);
  expect(level.at('role').the(LaneHero).lane).toBe('left');
});

test('whoever taps a lane sends the hero there, however often', async () => {
  const level = await openScene(bride);
  await level.run({ seconds: 2 });
  // Measured once, while she is in the middle, so that the taps are meant for fixed lanes and not
  // for places beside her. The second tap repeats the first and must not send her on or back; the
  // last one lies 260 above her and counts for the lane all the same.
  const hero = middle(level.at('role').worldBox());
  for (const [x, up] of [
    [150, 0],
    [150, 0],
    [-150, 0],
    [150, 260],
  ] as const) {
    await level.tap({ x: hero.x + x, y: hero.y + up });
    await level.run({ seconds: 0.7 });
    expect(Math.round(level.at('role').x)).toBe(Math.sign(x) * 180);
  }
});

// The second number is how far above her the finger starts, the third how far it goes to the
// right. Even 70 in 0.8 seconds, less than half the way to the lane, must take her all the way to
// 180.
test.each([
  ['takes her over to a lane', 0, 150],
  ['only nudges her', 0, 70],
  ['moves a thumb a little below her', -230, 70],
])('whoever %s, too slowly for a swipe, sends her there, too', async (_, up, across) => {
  const level = await openScene(bride);
  await level.run({ seconds: 2 });
  const hero = middle(level.at('role').worldBox());
  const [x, y] = [hero.x, hero.y + up];
  const finger = await level.touch({ x, y });
  await finger.moveTo({ x: x + across, y }, { seconds: 0.8 });
  await finger.lift();
  await level.run({ seconds: 0.7 });
  expect(Math.round(level.at('role').x)).toBe(180);
});

// The hand is hidden in two ways: twice by a flick, and the last time by the verdict alone, with
// no swipe after the tap.
test('whoever taps beside the things is shown how to swipe, until he does or the board has come', async () => {
  const level = await openScene(bride, { player: 'quick' });
  await level.until('guidehand');
  await level.flick('TouchNode', 'left');
  expect(level.sees('guidehand')).toBe(false);
  await level.tap('TouchNode');
  expect(level.sees('guidehand')).toBe(true);
  await level.flick('TouchNode', 'right');
  expect(level.sees('guidehand')).toBe(false);
  await level.tap('TouchNode');
  await arrival(level, 1);
  expect(level.sees('guidehand')).toBe(false);
});
