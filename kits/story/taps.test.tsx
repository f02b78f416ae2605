/*
 * Plays small levels with simulated fingers and checks what Held, onTap and onDoubleTap report.
 * What is heard goes into a list or a counter that is compared as a whole, so one call too many
 * fails just as one too few does. The InputGate of the level also serves as the owner of the
 * listeners. Waits are chosen against limits in the code, such as the 0.3 seconds between two
 * taps.
 */
import { Prop } from 'art/components';
import { Draggable } from 'kits/drag/Draggable';
import { StandsOut } from 'kits/drag/StandsOut';
import { type Level, openScene } from 'testing';
import { expect, test } from 'vitest';
import { Held } from './Held';
import { InputGate } from './InputGate';
import { onDoubleTap, onTap } from './taps';

const open = (): Promise<Level> =>
  openScene(
    <node name="level">
      <InputGate />
      <node name="pump" width={100} height={100}>
        <Held />
      </node>
    </node>,
    { player: 'quick' },
  );

test('whoever holds it is heard until the finger goes, but not while the level is closed', async () => {
  const level = await open();
  const pump = level.at('pump');
  const heard: string[] = [];
  for (const type of ['pressed', 'released']) pump.on(type, () => void heard.push(type));
  pump.on('held', (seconds: number) => void heard.push(seconds.toFixed(1)));
  const finger = await level.touch('pump');
  await level.run({ seconds: 0.25 });
  // Closing gives back the function that opens the gate again; the finger stays down all the
  // while.
  const goOn = level.root.the(InputGate).gate.close();
  await level.run({ seconds: 0.5 });
  goOn();
  await level.run({ seconds: 0.1 });
  await finger.lift();
  await level.run({ seconds: 0.3 });
  // Closed time doesn't count: 0.25 seconds give 0.1 and 0.2, the closed 0.5 add nothing, and 0.1
  // more make 0.35, enough for 0.3.
  expect(heard).toEqual(['pressed', '0.1', '0.2', '0.3', 'released']);
  await level.touch('pump');
  // Switching it off under a finger has to end the hold as lifting does, or whoever heard
  // 'pressed' would wait for 'released' forever.
  pump.the(Held).enabled = false;
  await level.run({ seconds: 0.3 });
  expect(heard.slice(5)).toEqual(['pressed', 'released']);
});

test('two quick taps are one double tap, and three are not two', async () => {
  const level = await open();
  let taps = 0;
  onDoubleTap(level.at('pump'), level.root.the(InputGate), () => taps++);
  const counts: number[] = [];
  for (const wait of [0.5, 0, 0, 0.5]) {
    await level.tap('pump');
    await level.run({ seconds: wait });
    counts.push(taps);
  }
  // The second tap comes 0.5 seconds after the first, too late, and becomes a first one itself.
  // The third follows at once and makes the pair. That clears `first`, so the fourth finds no
  // partner.
  expect(counts).toEqual([0, 0, 1, 1]);
  // They count from when the finger comes, however long it stays.
  for (const stays of [0.5, 0, 0.5]) {
    const finger = await level.touch('pump');
    await level.run({ seconds: stays });
    await finger.lift();
    counts.push(taps);
  }
  // The first two touches each begin at least 0.5 seconds after the one before. The third begins
  // right after the second and is a pair, though it is lifted only half a second later.
  expect(counts.slice(4)).toEqual([1, 1, 2]);
});

test('what wants only one tap stands out until then, but not what can be dragged in it', async () => {
  const level = await openScene(
    <node name="level">
      <InputGate />
      <node name="bin" width={300} height={300}>
        <Prop name="lid" of="plunger" size={100} x={-100}>
          <StandsOut />
        </Prop>
        <Prop name="bone" of="bone" size={100} x={100}>
          <Draggable />
        </Prop>
      </node>
    </node>,
    { player: 'quick' },
  );
  const rims = (): boolean[] => ['lid', 'bone'].map((name) => level.at(`bin/${name}`).the(Prop).standsOut);
  // The callback may name `stop` because it runs only at a tap, when the constant has long been
  // set.
  const stop = onTap(level.at('bin'), level.root.the(InputGate), () => stop());
  expect(rims()).toEqual([true, true]);
  await level.tap('bin');
  // The tap stops the last listener on the bin, and only then is the rim of the lid spent.
  expect(rims()).toEqual([false, true]);
});

test('a thumb that rests on what can only be tapped leaves the other hand its room, and is no tap then', async () => {
  const level = await openScene(
    <node name="level">
      <InputGate />
      <node name="bin" x={-200} width={100} height={100} />
      <node name="bell" x={200} width={100} height={100} />
    </node>,
    { player: 'quick' },
  );
  const heard: string[] = [];
  for (const name of ['bin', 'bell']) onTap(level.at(name), level.root.the(InputGate), () => heard.push(name));
  const thumb = await level.touch('bin');
  await level.run({ seconds: 1 });
  await level.tap('bell');
  await thumb.lift();
  // Nothing in the bin hears moves or has a Held, so its resting touch may be forgotten for the
  // other hand; lifting the thumb then finds no finger to count.
  expect(heard).toEqual(['bell']);
  const slow = await level.touch('bin');
  await level.run({ seconds: 1 });
  await slow.lift();
  // Resting for a second alone doesn't spoil a tap: without another hand at work the same long
  // touch counts.
  expect(heard).toEqual(['bell', 'bin']);
});

test('a group without a size is tapped wherever it is drawn, as long as somebody waits for that', async () => {
  const level = await openScene(
    <node name="level">
      <InputGate />
      <node name="behind" width={400} height={400} />
      <node name="table">
        <Prop of="cookie" size={60} x={-100} />
        <Prop of="red-apple" size={60} x={100} />
      </node>
    </node>,
    { player: 'quick' },
  );
  const heard: string[] = [];
  const hear = (name: string) => onTap(level.at(name), level.root.the(InputGate), () => heard.push(name));
  hear('behind');
  const stops = [hear('table'), hear('table')];
  // One listener is stopped after each round, and the last round runs with none; its null has
  // nothing to stop.
  for (const stop of [...stops, null]) {
    for (const x of [-100, 0, 100]) await level.tap(level.at('table').toWorld({ x, y: 25 }));
    heard.push('|');
    stop?.();
  }
  const half = ['table', 'behind', 'table'];
  // With two listeners each tap on a piece is heard twice, with one once. The gap at x 0 falls
  // through to what is behind in each round, and without listeners the pieces do too.
  expect(heard).toEqual(['table', 'table', 'behind', 'table', 'table', '|', ...half, '|', 'behind', 'behind', 'behind', '|']);
});
