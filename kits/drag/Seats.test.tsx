/*
 * Seats guests in a scene, drags them about and compares who sits where afterwards. open() builds
 * the seats from a plain list, and order() reads the guests seat by seat in that same order. The
 * seats overlap in the later tests, where the exact point of the drop decides which one is meant.
 */
import { InputGate } from 'kits/story/InputGate';
import { openScene } from 'testing';
import { expect, test } from 'vitest';
import { Seat, SeatSwap } from './Seats';

/** Who sits where, and who belongs there. */
interface Place {
  readonly guest: string;
  readonly isHeld?: boolean;
  /**
   * Left out, it becomes `nobody`, a name no guest has here, so that seat never settles and its
   * guest can be moved again.
   */
  readonly fits?: string;
  readonly x: number;
  readonly y?: number;
}
const open = async (places: readonly Place[]) => {
  const level = await openScene(
    <node name="class">
      <InputGate />
      <SeatSwap />
      {places.map(({ guest, fits = 'nobody', isHeld = false, ...at }, i) => (
        <node name={`seat${i}`} {...at} width={160} height={160}>
          <Seat fits={fits} isHeld={isHeld} holds="./place" />
          <node name="place">
            <node name={guest} width={100} height={100} />
          </node>
        </node>
      ))}
      <node name="draglayer" />
    </node>,
    { player: 'quick' },
  );
  return { level, order: () => places.map((_, i) => level.at(`seat${i}`).the(Seat).guest.name) };
};

test('two change seats; whoever sits right stays, and nobody takes that seat', async () => {
  const { level, order } = await open([
    { guest: 'girl', fits: 'boy', x: -220 },
    { guest: 'boy', fits: 'cat', x: 0 },
    { guest: 'cat', fits: 'girl', x: 220 },
  ]);
  const seated: number[] = [];
  level.root.on('seated', ({ length }: readonly Seat[]) => seated.push(length), level.at('seat0').the(Seat));

  await level.drag('boy', 'seat0');
  // One seat is right: the boy's. The girl has only made room, and seat1 wants the cat.
  expect([order(), seated]).toEqual([['boy', 'girl', 'cat'], [1]]);
  // One sees her make room.
  const past = (): number => level.place('girl').x - level.place('seat0').x;
  // Read before any more time runs: she has 220 units to slide, about 0.09 seconds at 2400 a
  // second.
  const soon = past();
  await level.run({ seconds: 0.5 });
  expect([soon < past(), past()]).toEqual([true, level.place('seat1').x - level.place('seat0').x]);
  // seat0 is settled and refuses, so no "seated" is heard either.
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
  const { level, order } = await open([
    { guest: 'boy', x: 0, y: 120 },
    { guest: 'cat', x: 0 },
    { guest: 'girl', x: 240 },
  ]);
  // Here the two rows overlap.
  const [back, front] = [level.place('seat0'), level.place('seat1')];
  // Seats are 160 high, so these reach from 40 to 200 and from -80 to 80; y 60 lies in both.
  const between = { x: front.x, y: (front.y + back.y) / 2 };
  await level.drag('girl', between);
  expect(order()).toEqual(['boy', 'girl', 'cat']);
  await level.run({ seconds: 0.5 });
  // The same point now means the back seat, because meant() leaves out the seat of whoever is
  // dragged.
  await level.drag('girl', between);
  expect(order()).toEqual(['girl', 'boy', 'cat']);
});

test('of two rows that overlap, whoever is seen there is meant, and not somebody who is settled', async () => {
  const { level, order } = await open([
    { guest: 'boy', x: 0, y: 90 },
    { guest: 'cat', fits: 'girl', x: 0 },
    { guest: 'girl', x: 240 },
  ]);
  const { x, y } = level.place('seat0');
  // At y 60 both seats are hit, but only the boy is there, from 40 to 140; the cat ends at 50.
  const lap = { x, y: y - 30 };
  await level.drag('girl', lap);
  expect(order()).toEqual(['girl', 'cat', 'boy']);
  await level.run({ seconds: 0.5 });
  await level.drag('girl', 'cat');
  await level.run({ seconds: 0.5 });
  expect(order()).toEqual(['cat', 'girl', 'boy']);
  // At y 30 the girl is in front, but she has settled in seat1, so only the open seat0 is left to
  // choose.
  await level.drag('boy', { x, y: y - 60 });
  expect(order()).toEqual(['boy', 'girl', 'cat']);
});

test('whoever is held fast takes no drop from the one behind', async () => {
  const { level, order } = await open([
    { guest: 'boy', x: 0, y: 90 },
    { guest: 'cat', isHeld: true, x: 0 },
    { guest: 'girl', x: 240 },
  ]);
  const { x, y } = level.place('seat0');
  // y 30 lies on the cat as well; being held takes her seat out of the choice just as being
  // settled would.
  await level.drag('girl', { x, y: y - 60 });
  expect(order()).toEqual(['girl', 'cat', 'boy']);
});
