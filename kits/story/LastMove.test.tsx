/*
 * Plays a small level to find out what counts when the clock, a late move and a long party
 * overlap. Each test opens a fresh level, brings it to a certain moment, and then lets fingers
 * move or rest. The bone leads to win() and the broccoli to lose(), so "won" after a broccoli on
 * the dog shows that this drop was not taken.
 */
import { Prop, Thing } from 'art/components';
import { Draggable } from 'kits/drag/Draggable';
import { type Level, openScene } from 'testing';
import { expect, test } from 'vitest';
import { LevelRoot } from './LevelRoot';
import { StoryLevel } from './StoryLevel';

/** One bone for the dog wins, after a long party; a broccoli loses. */
class Party extends StoryLevel {
  /**
   * True decides the win as soon as the bone lands, before the party; else nothing is decided
   * until win().
   */
  isSure = false;
  override async play(): Promise<void> {
    // A clip in whose place another one comes never ends.
    this.onTap('dog', () => this.perform([() => new Promise(() => {})]));
    // Not awaited, so it can still lose the level while the bone is awaited or the party goes on.
    void this.dropped('broccoli').then(() => this.lose());
    await this.dropped('bone');
    if (this.isSure) this.decide('won');
    // The wait carries the party past the end of the clock: begun at 178 seconds, it lasts until
    // 186 at least, and an idle level has lost by 182.
    await this.perform([{ who: 'dog', clip: 'jump' }, { wait: 8 }]);
    this.win();
  }
}
const open = (isSure = false): Promise<Level> =>
  openScene(
    <LevelRoot name="t" panel="516_21">
      <Party isSure={isSure} />
      <Thing name="dog" of="dog" y={100} />
      <Prop name="bone" of="bone" x={-150} y={-200}>
        <Draggable onto={['dog']} />
      </Prop>
      <Prop name="broccoli" of="broccoli" x={150} y={-200}>
        <Draggable onto={['dog']} />
      </Prop>
    </LevelRoot>,
  );

test('a move in the last second is answered before the clock counts, and nothing else can be done', async () => {
  const level = await open();
  await level.run({ seconds: 178 });
  await level.drag('bone', 'dog');
  await level.run({ seconds: 3 });
  const finger = await level.touch(level.place('broccoli'));
  await finger.moveTo('dog');
  await finger.lift();
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('won');
});

test('who does nothing loses at once', async () => {
  const level = await open();
  // Without a touch `touched` is still minus infinity, so the loop in LastMove's answered() makes
  // no round.
  await level.run({ seconds: 182 });
  expect(level.result).toBe('lost');
});

test('what has been broken off keeps nobody waiting when the time is up', async () => {
  const level = await open();
  await level.run({ seconds: 176 });
  await level.tap('dog');
  // An answer that may be broken off counts for 5 seconds without news (LOST), not for the 30 of
  // LONG_AGO, which would not fit into these 12.
  await level.until(() => level.result, { within: 12 });
  expect(level.result).toBe('lost');
});

test('what is decided stays so: what hangs on a finger goes home', async () => {
  const level = await open(true);
  await level.drag('bone', 'dog');
  const finger = await level.touch(level.place('broccoli'));
  await finger.moveTo('dog');
  await finger.lift();
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('won');
});

test('a finger that came a little early takes what lies below it as soon as the level opens', async () => {
  const level = await open();
  const letGo = level.root.the(Party).input.close();
  // The cover comes and goes in InputGate's update, so a frame has to pass after closing and again
  // after opening.
  await level.step();
  const finger = await level.touch(level.place('bone'));
  letGo();
  await level.step();
  await finger.moveTo('dog');
  await finger.lift();
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('won');
});

test('a thumb that has rested on the glass since then keeps no other finger out', async () => {
  const level = await open();
  const letGo = level.root.the(Party).input.close();
  await level.step();
  // Never lifted, so it is still down when another finger drags the bone.
  await level.touch({ x: 20, y: 900 });
  letGo();
  await level.run({ seconds: 2 });
  await level.drag('bone', 'dog');
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('won');
});

test('from the deciding move on nothing looks as if it could be taken, also what only comes then; and all does again in a new try', async () => {
  const level = await open(true);
  const hasRim = (name: string): boolean => level.at(name).the(Prop).standsOut;
  expect([hasRim('bone'), hasRim('broccoli')]).toEqual([true, true]);
  await level.drag('bone', 'dog');
  expect(hasRim('broccoli')).toBe(false);
  await level.run({ seconds: 0.5 });
  expect(level.at('broccoli').children).toEqual([]);
  // Off and on again, it is like a thing that enters only after the decision.
  level.at('broccoli').active = false;
  level.at('broccoli').active = true;
  expect(hasRim('broccoli')).toBe(false);
  const next = await open();
  expect(next.at('broccoli').the(Prop).standsOut).toBe(true);
});
