/*
 * Takes a `TuneClock` and its music through one long run and checks after each disturbance that
 * both tell the same second. The steps build on each other: every expected place is the one before
 * plus the seconds in which the clock was going.
 */
import { Popup, PopupBox } from 'art/components/ui/Popup';
import { game } from 'engine';
import { LevelRoot } from 'kits/story/LevelRoot';
import { StoryLevel } from 'kits/story/StoryLevel';
import { openScene } from 'testing';
import { expect, test } from 'vitest';
import { TuneClock } from './TuneClock';

class Idle extends StoryLevel {
  override play() {}
}
/**
 * `&&` lets null through unrounded, which is what `musicPlace` gives without music.
 */
const places = ({ place }: TuneClock) => [place, game.audio.musicPlace].map((seconds) => seconds && Math.round(seconds));
const open = () =>
  openScene(
    <LevelRoot name="t" panel="own">
      <Idle />
      <node name="clock">
        <TuneClock tune="song" />
      </node>
      <PopupBox isBreak />
    </LevelRoot>,
    { sounds: { song: { tune: 'dance' } } },
  );

test('clock and tune keep together: when one of them is off, below a popup, after a pause, and without music', async () => {
  const level = await open();
  const clock = level.at('clock').the(TuneClock);
  await level.run({ seconds: 3 });
  expect(clock.place).toBeCloseTo(game.audio.musicPlace ?? 0, 1);
  // The gap of about 7 s is far above `JUMPS`, so the clock leaps to the music instead of closing
  // in slowly.
  game.audio.seekMusic(10);
  await level.run({ seconds: 1 });
  expect(clock.place).toBeCloseTo(11, 1);
  level.at('popup').the(Popup).open();
  await level.run({ seconds: 5 });
  expect(places(clock)).toEqual([11, 11]);
  void level.at('popup').the(Popup).close();
  await level.run({ seconds: 4 });
  expect(places(clock)).toEqual([15, 15]);
  clock.pause();
  await level.run({ seconds: 4 });
  expect(places(clock)).toEqual([15, 15]);
  // Set during the pause, this place is where `resume` sends the music, so a second later both say
  // 8 and not 16.
  clock.place = 7;
  clock.resume();
  await level.run({ seconds: 1 });
  expect(places(clock)).toEqual([8, 8]);
  game.audio.stopMusic();
  await level.run({ seconds: 5 });
  expect(places(clock)).toEqual([13, null]);
});
