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
