import { InputGate } from 'kits/story/InputGate';
import { openScene } from 'testing';
import { expect, test } from 'vitest';
import { Seat, SeatSwap } from './Seats';

test('two change seats; whoever sits right stays, and nobody takes that seat', async () => {
  const level = await openScene(
    <node name="class">
      <InputGate />
      <SeatSwap />
      {['boy', 'cat', 'girl'].map((fits, i) => (
        <node name={`seat${i}`} x={(i - 1) * 220} width={160} height={160}>
          <Seat fits={fits} holds="./place" />
          <node name="place">
            <node name={['girl', 'boy', 'cat'][i] ?? ''} width={100} height={100} />
          </node>
        </node>
      ))}
      <node name="draglayer" />
    </node>,
    { player: 'quick' },
  );
  const seated: number[] = [];
  level.root.on('seated', ({ length }: readonly Seat[]) => seated.push(length), level.at('seat0').the(Seat));
  const order = () => [0, 1, 2].map((i) => level.at(`seat${i}`).the(Seat).guest.name);

  await level.drag('boy', 'seat0');
  expect([order(), seated]).toEqual([['boy', 'girl', 'cat'], [1]]);
  // One sees her make room.
  const past = (): number => level.place('girl').x - level.place('seat0').x;
  const soon = past();
  await level.run({ seconds: 0.5 });
  expect([soon < past(), past()]).toEqual([true, level.place('seat1').x - level.place('seat0').x]);
  await level.drag('cat', 'seat0');
  expect(order()).toEqual(['boy', 'girl', 'cat']);
  // It has flown home.
  await level.run({ seconds: 0.5 });
  await level.drag('cat', 'seat1');
  expect([order(), seated]).toEqual([
    ['boy', 'cat', 'girl'],
    [1, 2],
  ]);
});

test('whoever sits in front hides the next row, but never his own goal', async () => {
  const level = await openScene(
    <node name="boat">
      <InputGate />
      <SeatSwap />
      {['back', 'front', 'side'].map((name, i) => (
        <node name={name} x={[0, 0, 240][i] ?? 0} y={[120, 0, 0][i] ?? 0} width={160} height={160}>
          <Seat fits="nobody" holds="./place" />
          <node name="place">
            <node name={['boy', 'cat', 'girl'][i] ?? ''} width={100} height={100} />
          </node>
        </node>
      ))}
      <node name="draglayer" />
    </node>,
    { player: 'quick' },
  );
  const order = () => ['back', 'front', 'side'].map((name) => level.at(name).the(Seat).guest.name);
  // Here the two rows overlap.
  const between = { x: level.place('front').x, y: (level.place('front').y + level.place('back').y) / 2 };
  await level.drag('girl', between);
  expect(order()).toEqual(['boy', 'girl', 'cat']);
  await level.run({ seconds: 0.5 });
  await level.drag('girl', between);
  expect(order()).toEqual(['girl', 'boy', 'cat']);
});
