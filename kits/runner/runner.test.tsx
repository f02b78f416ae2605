/*
 * Checks the runner from its arithmetic up to whole played levels. The first tables call `reckon`
 * and `bandOf` directly; the later tests open a level, wait for a moment on the road, touch it,
 * and then read the counter, the result or the hero's place. Some play the sample scene, others a
 * small road whose rules come from `Picky` and its subclasses, each of which changes just what its
 * test needs. Touches are given in screen units around a middle of 540, and 1.5 of them make one
 * unit of the road.
 */
import { Figure } from 'art/components';
import { LevelRoot } from 'kits/story/LevelRoot';
import { drive, type Level, openScene } from 'testing';
import { expect, test } from 'vitest';
import type { ItemType } from './CounterRunner';
import { LANE } from './depth';
import type { Offers } from './GatePlate';
import { Slimmer, scene } from './Runner.scene';
import { Falling, RunnerRoad } from './RunnerRoad';
import { type Bounds, bandOf, reckon, type Sum } from './sums';

// The sum comes first, then rounding and limits: 1770 × 0.25 is 442.5 and goes down to 442, while
// 75 - 10 is 65 and is lifted to the least, 70. Without `whole` a fraction stays, as in 77.5, and
// without bounds a value may lie below zero.
test.each<[number, Sum, Bounds, number]>([
  [1770, { calc: 'x', num: 0.25 }, { whole: 'down' }, 442],
  [171, { calc: '÷', num: 2 }, { whole: 'down' }, 85],
  [235, { calc: '÷', num: 2 }, { whole: 'up', least: 0 }, 118],
  [155, { calc: '÷', num: 2 }, { least: 70 }, 77.5],
  [75, { calc: '-', num: 10 }, { least: 70 }, 70],
  [740, { calc: '+', num: 20 }, { most: 750 }, 750],
  [-900, { calc: '-', num: 20 }, {}, -920],
])('%i %o within %o gives %d', (value, sum, bounds, result) => {
  expect(reckon(value, sum, bounds)).toBe(result);
});

// A limit itself still belongs to the band below it, so 100 gives 0; with `reached` it opens the
// next one and gives 1. Beyond the last limit the band equals the number of limits, here 3.
test.each([
  [100, 0, 1],
  [101, 1, 1],
  [300, 1, 2],
  [501, 3, 3],
])('%i lies in band %i, or in band %i if limits are reached', (value, band, reached) => {
  const limits = [100, 300, 500];
  expect([bandOf(limits, value), bandOf(limits, value, { reached: true })]).toEqual([band, reached]);
});

/**
 * Reads the number as the player sees it; `parseInt` stops at the unit behind the digits.
 */
const count = (level: Level): number => Number.parseInt(level.texts.find((text) => text.endsWith('斤')) ?? '', 10);

test('whoever catches what is good and takes the better gates wins', async () => {
  const level = await openScene(scene);
  await drive(level, { catches: ['carrot'], gates: ['left', 'right'], until: () => level.result });
  // 200 - 3 × 10 - 50 - 3 × 10, and half of it
  expect([count(level), level.result]).toEqual([45, 'won']);
  expect(level.at('map/role/body/hero').the(Figure).look).toEqual({ build: 0 });
});

test('a hero in the middle passes between the gates, and catches only what comes there', async () => {
  const level = await openScene(scene);
  await level.until(() => level.result, { within: 40 });
  expect(level.result).toBe('lost');
  expect(count(level)).toBeGreaterThan(120);
});

/** One carrot on the left, and then two gates with room between them. */
class Picky extends Slimmer {
  /**
   * Out of reach for a hero in the middle or on the right, so the carrot's 10 are not taken off
   * there and the totals are 200 plus whatever a gate gives.
   */
  override poslist = [-LANE];
  override gameitemlist = [[1, 0]];
  override itemdata: readonly ItemType[] = [{ prename: 'carrot', calc: '-', num: 10, misses: [{ who: 'hero', mood: 'sad', pose: 'slouch' }] }];
  override levelplatedata: readonly Offers[] = [{ left: { calc: '+', num: 50 }, right: { calc: '+', num: 20 }, between: 76 }];
}
/**
 * The names have to match: `carrot` is the `prename` of the item, and `hero` is whom the reaction
 * to a miss addresses.
 */
const openRoad = (Play: typeof Picky): Promise<Level> =>
  openScene(
    <LevelRoot name="road" panel="651_8">
      <Play />
      <RunnerRoad side="palace" hint="" hero={<Figure name="hero" who="father" />} falling={<Falling name="carrot">{null}</Falling>} />
    </LevelRoot>,
  );

test.each([
  ['a hand that does not hold still', 60, 200],
  ['whoever leaves it', 90, 220],
])('there may be a free way between two gates: %s', async (_, x, result) => {
  const level = await openRoad(Picky);
  const finger = await level.touch('map/pad');
  // Puts the hero at exactly `x` on the road: for 60 the finger goes to 630. That is still within
  // the free way of 76, whereas 90 is beyond it and takes the right gate, 200 + 20.
  await finger.moveTo({ x: 540 + 1.5 * x, y: 300 });
  await level.until(() => level.result, { within: 10 });
  expect(count(level)).toBe(result);
  expect(level.at('map/role/body/hero').the(Figure).mood).toBe('sad');
});

test('whoever taps a gate goes through it, and need not hold the hero there', async () => {
  const level = await openRoad(Picky);
  await level.until('map/plate', { within: 10 });
  await level.run({ seconds: 1.5 });
  await level.tap(level.place('map/plate/item2'));
  await level.until(() => level.result, { within: 10 });
  expect(count(level)).toBe(220);
});

/** No way between the gates. */
class Closed extends Picky {
  override levelplatedata: readonly Offers[] = [{ left: { calc: '+', num: 50 }, right: { calc: '+', num: 20 } }];
}
/** Whoever stands in the middle is on the left. */
class Leaning extends Closed {
  override middle = 'left' as const;
}

// Lifting the thumb sends the hero back to the middle, so he is not at the gate when it arrives. A
// quick swipe of 0.15 seconds counts for its side all the same, but a hold of 0.8 seconds does
// not.
test.each([
  ['whoever swipes to one side goes through the gate there', Closed, 0.15, 220],
  ['also where the middle belongs to the other one', Leaning, 0.15, 220],
  ['whoever has held the hero there and lets go takes neither', Closed, 0.8, 200],
  ['a free way between them is for whoever lets go', Picky, 0.15, 200],
])('%s', async (_, Play, seconds, result) => {
  const level = await openRoad(Play);
  await level.until('map/plate', { within: 10 });
  await level.run({ seconds: 1 });
  const { x, y } = level.place('map/role');
  await level.drag({ x, y }, { x: x + 250, y }, { seconds });
  await level.until(() => level.result, { within: 10 });
  expect(count(level)).toBe(result);
});

test('whoever was let go in the middle is seen to take the gate that counts there', async () => {
  const level = await openRoad(Leaning);
  await level.until(() => level.result, { within: 10 });
  // 200 + 50 from the left gate, and the hero himself has moved over to that lane.
  expect([count(level), level.at('map/role').x]).toEqual([250, -LANE]);
});

/** Three carrots would come, and the second one is enough. */
class Hasty extends Picky {
  override poslist = [0];
  override gameitemlist = [[3, 0]];
  protected override isSure(): boolean {
    // Two carrots bring 200 down to 180, which ends the run before the third one or the gates.
    return this.weightcount <= 180;
  }
}

test('the counter may end a run at once, and nothing counts or comes afterwards', async () => {
  const level = await openRoad(Hasty);
  await level.until(() => level.result, { within: 5 });
  await level.run({ seconds: 4 });
  expect([count(level), level.sees('map/plate')]).toEqual([180, false]);
});

/** Never ends by itself. */
class Endless extends Picky {
  /**
   * Starts so high that carrots of 10 cannot use it up before the clock ends the run. The gates
   * add 0, so only carrots change the count.
   */
  override weightcount = 9000;
  override poslist = [0];
  override levelplatedata = [];
  protected override wave(): readonly number[] {
    return [0];
  }
  protected override offers(): Offers {
    return { left: { calc: '+', num: 0 }, right: { calc: '+', num: 0 }, between: 76 };
  }
}

test('when the clock has run out, nothing more comes or counts', async () => {
  const level = await openRoad(Endless);
  await level.until(() => level.result, { within: 310 });
  const before = count(level);
  await level.run({ seconds: 20 });
  expect([level.result, before < 9000, count(level)]).toEqual(['lost', true, before]);
});

test('how much was caught can be read, however fast the hero is steered to the edge', async () => {
  const level = await openRoad(Endless);
  await level.until(() => count(level) < 9000, { within: 10 });
  const finger = await level.touch('map/pad');
  await finger.moveTo({ x: 900, y: 300 });
  await level.run({ seconds: 0.2 });
  // With the hero at 240, a number 128 to his right would be near 1092, past the 980 where
  // `Beside` moves it to his other side, near 708. It lives for 0.78 seconds, so it is still there
  // after 0.2.
  expect(level.at('map/role/body/number').toWorld().x).toBeLessThan(980);
  await finger.lift();
});

/** Speaks first. */
class Late extends Picky {
  override async play() {
    await this.wait(1);
    await super.play();
  }
}

test('a thumb that was there before anybody could be steered takes the hero, wherever it rests', async () => {
  const level = await openRoad(Late);
  // `Steered` takes nobody while it is disabled, so this touch is not remembered. The first move
  // after that finds no finger steering and takes the hero then.
  const finger = await level.touch({ x: 540, y: 1200 });
  await level.run({ seconds: 1.5 });
  await finger.moveTo({ x: 900, y: 1200 });
  expect(level.at('map/role').x).toBe(240);
});

test('the hero is where the thumb is, and back in the middle when it lifts', async () => {
  const level = await openScene(scene);
  const hero = level.at('map/role');
  const finger = await level.touch('map/pad');
  await finger.moveTo({ x: 900, y: 300 });
  expect(hero.x).toBe(240);
  await finger.moveTo({ x: 1070, y: 300 });
  // The thumb is at about 353 on the road, but `reach` holds the hero at 260.
  expect(hero.x).toBe(260);
  await finger.lift();
  expect(hero.x).toBe(0);
});

test('a palm that trembles on the glass keeps no thumb from steering', async () => {
  const level = await openScene(scene);
  const hero = level.at('map/role');
  const thumb = await level.touch('map/pad');
  const palm = await level.touch({ x: 1000, y: 300 });
  await thumb.moveTo({ x: 300, y: 300 });
  // The palm came last and had the hero until the thumb moved on. Its 4 units are below the 20
  // that count as trembling, so it does not get him back, and lifting it changes nothing.
  await palm.moveTo({ x: 1004, y: 300 });
  expect(hero.x).toBe(-160);
  await palm.lift();
  expect(hero.x).toBe(-160);
});

test('a second thumb that only taps gives the hero back to the one that holds', async () => {
  const level = await openScene(scene);
  const hero = level.at('map/role');
  const thumb = await level.touch('map/pad');
  await thumb.moveTo({ x: 900, y: 300 });
  // The first thumb had moved far enough to be kept in `holding`. When the tap lifts, the hero
  // jumps to 0 and is at once taken again by that thumb, at 240.
  await (await level.touch({ x: 200, y: 300 })).lift();
  expect(hero.x).toBe(240);
  await thumb.lift();
  expect(hero.x).toBe(0);
});
