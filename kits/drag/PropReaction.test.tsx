/*
 * Plays a small kitchen through taps and drags to check what counts, what is refused and how the
 * level ends. `Kitchen` supplies the table of uses and turns the end of usedUp() into a win or a
 * loss. Each test opens its own scene, because used things and counts stay with the level. Time
 * matters: a use is accepted at once, but raises `gamestep` only when its reaction is over.
 */
import { LevelRoot } from 'kits/story/LevelRoot';
import { type Level, openScene } from 'testing';
import { expect, test } from 'vitest';
import { LevelCtrl_PropReaction, type Use } from './PropReaction';

class Kitchen extends LevelCtrl_PropReaction {
  /**
   * Five could count: onion, knife, bell or string, match and cat. So the level can be won with
   * some left over.
   */
  override goal = 3;
  override uses: Readonly<Record<string, Use>> = {
    onion: { on: 'cook', does: [{ wait: 2 }, { who: 'tears', shown: true }] },
    drawer: { is: 'helps', does: [] },
    knife: { on: 'cook', after: 'drawer', does: [{ wait: 0.1 }] },
    bell: { does: [{ wait: 0.1 }] },
    string: { on: 'cook', like: 'bell', does: [{ wait: 0.1 }] },
    pepper: { on: 'cook', is: 'fatal', does: [{ wait: 3 }] },
    match: { on: 'cook', from: 1, does: [{ wait: 0.1 }] },
    cat: { isTouchy: true, does: [{ who: 'cat', shown: false }] },
  };
  override async play() {
    await this.usedUp();
    // Both ends settle usedUp(); `isfail` is set before that and tells them apart.
    if (this.isfail) this.lose();
    else this.win();
  }
}
const NAMES = ['onion', 'drawer', 'knife', 'bell', 'string', 'pepper', 'match', 'cat'];
const open = () =>
  openScene(
    <LevelRoot name="kitchen">
      <Kitchen />
      <node name="cook" width={200} height={200} y={200} />
      <node name="tears" width={60} height={60} y={300} active={false} />
      {NAMES.map((name, i) => (
        <node name={name} width={60} height={60} x={(i - 3) * 90} y={-300} />
      ))}
    </LevelRoot>,
    { player: 'quick' },
  );
const counted = (level: Level): number => level.root.the(Kitchen).gamestep;

test('each thing counts once when its reaction is over; some have to be freed, some wait for others, and two that do the same count as one', async () => {
  const level = await open();
  await expect(level.drag('knife', 'cook')).rejects.toThrow('nothing there listens');
  await level.drag('match', 'cook');
  await level.run({ seconds: 1 });
  expect([level.sees('match'), counted(level)]).toEqual([true, 0]);
  await level.drag('onion', 'cook');
  await level.tap('bell');
  await level.run({ seconds: 0.5 });
  // Two are accepted by now, but only the bell's 0.1 seconds are over; the onion still waits out
  // its 2.
  expect(counted(level)).toBe(1);
  // The string goes by the bell's name in `used`, so use() returns before anything is accepted.
  await level.drag('string', 'cook');
  await level.run({ seconds: 0.5 });
  expect(counted(level)).toBe(1);
  await level.tap('drawer');
  // With two accepted, `from: 1` lets the match in, but its reaction waits for those already
  // begun, the onion's too.
  await level.drag('match', 'cook');
  await level.drag('knife', 'cook');
  await level.until(() => level.result);
  expect([level.result, counted(level)]).toEqual(['won', 3]);
});

test('a fatal one decides it and has the last word, whatever else is still going on', async () => {
  const level = await open();
  await level.drag('onion', 'cook');
  await level.tap('bell');
  await level.drag('pepper', 'cook');
  await level.until(() => level.result);
  // The onion's 2 seconds run out within the pepper's 3, and follow() then stops before the cue
  // that would show the tears.
  expect([level.result, counted(level), level.at('tears').active]).toEqual(['lost', 1, false]);
});

test('whoever is touchy reacts to the first tug, and to no tap', async () => {
  const level = await open();
  await level.tap('cat');
  await level.run({ seconds: 0.5 });
  expect([level.sees('cat'), counted(level)]).toEqual([true, 0]);
  const { x, y } = level.place('cat');
  await level.drag('cat', { x: x + 30, y });
  await level.run({ seconds: 0.5 });
  expect([level.sees('cat'), counted(level)]).toEqual([false, 1]);
});
