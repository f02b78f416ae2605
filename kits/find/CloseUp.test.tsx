/*
 * Opens close-ups in a bare level and looks at whether they are still active after taps and waits.
 * The tests cover the timer of Brief, a close-up opened just as input returns, and a repeated tap
 * on the thing that led to it.
 */
import { Popup } from 'art/components/ui/Popup';
import { inputOf } from 'kits/story/InputGate';
import { LevelRoot } from 'kits/story/LevelRoot';
import { openScene } from 'testing';
import { expect, test } from 'vitest';
import { CloseUp } from './CloseUp';

test('a close-up closes by itself, each time after the same while, also when a finger was quicker before', async () => {
  const level = await openScene(
    <LevelRoot name="900_lv_1">
      <CloseUp name="glimpse" lasts={2} />
    </LevelRoot>,
  );
  const glimpse = level.at('glimpse');
  glimpse.the(Popup).open();
  await level.run({ seconds: 1 });
  await level.tap('glimpse/panel');
  await level.run({ seconds: 0.5 });
  expect(glimpse.active).toBe(false);
  glimpse.the(Popup).open();
  // A timer left over from the first opening would fire about 0.5 s into this one, so still being
  // open at 1.8 s shows that it was cancelled.
  await level.run({ seconds: 1.8 });
  expect(glimpse.active).toBe(true);
  await level.run({ seconds: 0.6 });
  expect(glimpse.active).toBe(false);
});

test('a close-up that opens in the step in which input does can be tapped away', async () => {
  const level = await openScene(
    <LevelRoot name="900_lv_1">
      <CloseUp name="glimpse" />
    </LevelRoot>,
  );
  const open = inputOf(level.root).close();
  await level.run({ seconds: 0.5 });
  // No time runs between giving input back and opening the popup, so both fall in one step.
  open();
  level.at('glimpse').the(Popup).open();
  await level.run({ seconds: 0.5 });
  await level.tap('glimpse/panel');
  await level.run({ seconds: 0.5 });
  expect(level.at('glimpse').active).toBe(false);
});

test.each([0.2, 0.35, 0.8])('a second tap on a thing, %d s after the first, leaves its close-up open', async (seconds) => {
  const level = await openScene(
    <LevelRoot name="900_lv_1">
      <CloseUp name="glimpse" />
    </LevelRoot>,
    { player: 'quick' },
  );
  const thing = level.place(level.root);
  await level.tap(thing);
  level.at('glimpse').the(Popup).open();
  await level.run({ seconds });
  // The panel now covers this place and is its own close button, so the tap lands on what would
  // close it.
  await level.tap(thing);
  await level.run({ seconds: 0.5 });
  expect(level.at('glimpse').active).toBe(true);
});
