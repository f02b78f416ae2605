/*
 * Lets a `LevelClock` run down on a label and checks its text, its notices and the level's result.
 * `open` puts the clock into a level whose `play` does nothing unless a test brings its own, so
 * that the clock alone decides the end. Time passes only as far as a test runs it, by seconds or
 * until something has happened.
 */
import { Label, type Node } from 'engine';
import { LevelRoot } from 'kits/story/LevelRoot';
import { StoryLevel } from 'kits/story/StoryLevel';
import { type Level, openScene } from 'testing';
import { expect, test } from 'vitest';
import { LevelClock } from './LevelClock';

class Idle extends StoryLevel {
  override play() {}
}
/**
 * `plan` is spread after `totalTime`, so a test can replace the 12 seconds as well.
 */
const open = (plan: Partial<LevelClock> = {}, Play = Idle): Promise<Level> =>
  openScene(
    <LevelRoot name="t" panel="own">
      <Play />
      <Label name="clock">
        <LevelClock totalTime={12} {...(plan as object)} />
      </Label>
    </LevelRoot>,
  );
const text = (clock: Node): string => clock.the(Label).text;

test('it counts down, warns, and loses the level at zero', async () => {
  const level = await open({ format: '时间 : $1s' });
  let warnings = 0;
  level.at('clock').on('warn', () => void warnings++);
  expect(text(level.at('clock'))).toBe('时间 : 12s');
  await level.run({ seconds: 3.1 });
  // Of the ticks at 11, 10 and 9 only the last two are within `warnsAt`, which is 10.
  expect([text(level.at('clock')), warnings]).toEqual(['时间 : 9s', 2]);
  await level.until(() => level.result);
  expect([text(level.at('clock')), level.result]).toEqual(['时间 : 0s', 'lost']);
});

test('small steps are rounded as told', async () => {
  const level = await open({ step: 0.1, rounds: 'down' });
  await level.run({ seconds: 0.15 });
  // One step leaves 11.9 s, which rounds down to 11; rounded up it would still say 12.
  expect(text(level.at('clock'))).toBe('11s');
  await level.run({ seconds: 1 });
  expect(text(level.at('clock'))).toBe('10s');
});

test('it can begin again for the next round, with a time of its own', async () => {
  const level = await open({ totalTime: 3, loses: false });
  const clock = level.at('clock');
  let rounds = 0;
  clock.on('timeUp', () => {
    rounds += 1;
    // Restarting from within the notice works because a clock that doesn't lose the level reopens
    // before it sends "timeUp". Only the first round does so, so the second one really ends.
    if (rounds === 1) clock.the(LevelClock).restart(5);
  });
  await level.until(() => rounds);
  expect(text(clock)).toBe('5s');
  await level.run({ seconds: 2.1 });
  expect(text(clock)).toBe('3s');
  await level.until(() => rounds === 2);
  await level.run({ seconds: 3 });
  expect([text(clock), rounds, level.result]).toEqual(['0s', 2, null]);
});

test.each(['restart', 'add'] as const)('a last move that ends in "%s" gives the clock its time', async (how) => {
  class Round extends StoryLevel {
    override async play() {
      await this.tapped('clock');
      await this.wait(1);
      // The tap comes at 2 s and the wait takes 1 s, so the five seconds arrive just as the three
      // run out. They last until about 8 s, and at 7 s the level must still be open.
      this.find('clock').the(LevelClock)[how](5);
    }
  }
  const level = await open({ totalTime: 3 }, Round);
  await level.run({ seconds: 2 });
  await level.tap('clock');
  await level.run({ seconds: 5 });
  expect([level.result, level.root.the(Round).input.isOpen]).toEqual([null, true]);
  await level.until(() => level.result);
  expect([level.result, text(level.at('clock'))]).toEqual(['lost', '0s']);
});
