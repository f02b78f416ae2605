/*
 * Plays small scenes with simulated touches and reads back which spots were found, where the glass
 * came to rest, which covers are open and whether the hammer is still there. The helper "open"
 * builds a fresh scene for each test that calls it, so nothing found or broken is carried over;
 * the last test sets up its own, with a bare lens. Two further helpers turn a wished place of the
 * lens into the point where the finger must end. Time has to run between a touch and its check,
 * because gliding and striking are spread over several updates.
 */
import { game } from 'engine';
import { Cover } from 'kits/find/Cover';
import { SpotCom } from 'kits/find/entities';
import { FindSystems } from 'kits/find/FindSystems';
import { SpotSys } from 'kits/find/SpotSys';
import { LevelRoot } from 'kits/story/LevelRoot';
import { StoryLevel } from 'kits/story/StoryLevel';
import { Floor } from 'panel/Floor';
import { type Level, openScene } from 'testing';
import { expect, test } from 'vitest';
import { Glass } from './Glass';
import { Hammer } from './Hammer';
import { Lens } from './Lens';
import { Magnifier } from './Magnifier';

class Idle extends StoryLevel {
  override play() {}
}

const open = async (): Promise<{ level: Level; found: number[] }> => {
  // The two covers overlap on purpose: the jar reaches from -50 to 50 across, the box from -10 to
  // 90. A drop at 40 or at 0 is therefore on both, and shows which one is chosen.
  const level = await openScene(
    <LevelRoot name="level">
      <Idle />
      <FindSystems scene="view" />
      <node name="view" width={720} height={1000}>
        <node name="day">
          <node name="tub_1" x={0} y={100} width={70} height={70}>
            <SpotCom />
          </node>
        </node>
        {['jar', 'box'].map((name, i) => (
          <node name={name} x={i * 40} y={-100} width={100} height={100}>
            <Cover isLocked />
          </node>
        ))}
      </node>
      <node name="bar">
        <Floor top={-480} />
      </node>
      <Magnifier name="glass" shows="view/day" x={-200} y={-200} />
      <node name="hammer" x={250} y={-300} width={80} height={80}>
        <Hammer breaks={['view/jar', 'view/box']} />
      </node>
    </LevelRoot>,
    { player: 'quick' },
  );
  const found: number[] = [];
  // The tub reports itself as 1, which leaves 0 free as a mark between rounds.
  level.root.the(SpotSys).on('TAP_SPOT', (id: number) => void found.push(id));
  // The lens collects its spots and turns them off in its start, so that must have run before the
  // first touch.
  await level.run({ seconds: 0.5 });
  return { level, found };
};
/** A finger that brings the lens there holds it by its handle. */
const under = (level: Level, x: number, y: number) => level.root.toWorld({ x: x + 44, y: y - 136 });
/** One that has taken the middle of its handle, which is a little further out. */
const held = (level: Level, x: number, y: number) => level.root.toWorld({ x: x + 48, y: y - 148 });

test('what is seen in the glass can be tapped there, and nothing beside it', async () => {
  const { level, found } = await open();
  await expect(level.touch('tub_1', { within: 0.2 })).rejects.toThrow('touch');
  // The lens has a radius of 85. From (95, 100) the tub's edge at 35 is only 60 away, so its spot
  // is on, but the tapped point is 95 away and finds nothing. From (60, 120) that point is about
  // 63 away, and counts.
  for (const [x, y] of [
    [95, 100],
    [60, 120],
  ] as const) {
    await level.drag('glass', under(level, x, y));
    await level.run({ seconds: 0.3 });
    await level.tap(level.root.toWorld({ x: 0, y: 100 }));
    found.push(0);
  }
  expect(found).toEqual([0, 1, 0]);
});

test('a finger that goes on from what is seen in the glass takes the glass along and finds nothing', async () => {
  const { level, found } = await open();
  const glass = level.at('glass');
  await level.drag('glass', under(level, 0, 100));
  await level.run({ seconds: 0.3 });
  // The finger starts on the tub, so the layer gets the touch first. It goes about 259, more than
  // the 85 needed on the lens, and the glass takes it over; from then on the lens hangs from the
  // finger by its handle.
  await level.drag(level.root.toWorld({ x: 0, y: 100 }), under(level, -150, 0));
  await level.run({ seconds: 0.3 });
  expect([found, Math.round(glass.x), Math.round(glass.y)]).toEqual([[], -150, 0]);
});

test('while one hand still holds the glass, the other one taps what is seen in it', async () => {
  const { level, found } = await open();
  await level.drag('glass', under(level, 0, 100));
  await level.run({ seconds: 0.3 });
  // Begun and not ended, so the glass has its finger throughout the tap.
  game.touches.put('start', level.place('glass/handle'), 1);
  await level.run({ seconds: 0.3 });
  await level.tap(level.root.toWorld({ x: 0, y: 100 }));
  expect(found).toEqual([1]);
});

test('a short pull moves the glass by its handle only, and beside the screen or on a bar it goes back', async () => {
  const { level } = await open();
  const glass = level.at('glass');
  // About 67 from the middle of the lens: too short for a finger on the glass itself, which needs
  // more than 85. The same way by the handle is enough, as 20 is the limit there.
  await level.drag('glass', level.root.toWorld({ x: -170, y: -260 }));
  await level.run({ seconds: 0.3 });
  const places = [`${Math.round(glass.x)} ${Math.round(glass.y)}`];
  // The screen ends at 360 and the bar at -480. At -380 the lens reaches down to -465 and may
  // stay; at 340 it would reach 425, and at -420 down to -505, so both times it returns to 0 0.
  for (const [x, y] of [
    [-170, -260],
    // Only its handle is on the bar.
    [0, -380],
    [0, 0],
    [340, 0],
    [0, -420],
  ] as const) {
    await level.drag('glass/handle', held(level, x, y));
    await level.run({ seconds: 0.3 });
    places.push(`${Math.round(glass.x)} ${Math.round(glass.y)}`);
  }
  expect(places).toEqual(['-200 -200', '-170 -260', '0 -380', '0 0', '0 0', '0 0']);
  // Caught on its way back, and let go there again.
  for (const x of [340, 345]) await level.drag('glass/handle', held(level, x, 0));
  // No time was run between the two drags, so the second one catches the glass in flight. It must
  // remember the goal it was gliding to, not the place where it was caught, or it would come to
  // rest somewhere on the way.
  await level.run({ seconds: 0.3 });
  expect(Math.round(glass.x)).toBe(0);
  level.at('view').x = 50;
  await level.step();
  // With its parent moved by 50, the layer has the lens at -50, and 84 from there is just within
  // the radius.
  expect(level.at('view/day').clips?.({ x: -50 - 84, y: 0 })).toBe(true);
  // The tub now begins at 15 across and 65 up: partly in view, but not at this point.
  expect(glass.the(Lens).under({ x: 0, y: 0 })).toBeNull();
});

test('a glass that stops at the edges stays where it was brought, as near as all of it can be seen', async () => {
  const { level } = await open();
  const glass = level.at('glass');
  glass.the(Glass).stops = true;
  const places: string[] = [];
  // Half the lens is 85, so its middle stops at 360 - 85 = 275 to either side, and at -480 + 85 =
  // -395 above the bar.
  for (const [x, y] of [
    [-340, 0],
    [340, -420],
  ] as const) {
    await level.drag('glass/handle', held(level, x, y));
    await level.run({ seconds: 0.3 });
    places.push(`${Math.round(glass.x)} ${Math.round(glass.y)}`);
  }
  expect(places).toEqual(['-275 0', '275 -395']);
});

test('a hammer breaks one thing at a time, beside them it does nothing, and after the last one it is gone', async () => {
  const { level } = await open();
  const isOpen = () => ['view/jar', 'view/box'].map((name) => level.at(name).the(Cover).isOpen);
  const seen: boolean[][] = [];
  for (const to of ['tub_1', 'view/box', 'view/box']) {
    await level.drag('hammer', level.at('view').toWorld(level.at(to).position));
    await level.run({ seconds: 0.5 });
    // A strike is two blows of 0.3 seconds, and the cover opens only after both. At 0.5 it is
    // still shut, so each row shows what the drop before it has done; the 0.3 seconds that follow
    // let the strike end.
    seen.push(isOpen());
    await level.run({ seconds: 0.3 });
  }
  expect([seen, isOpen(), level.at('hammer').active]).toEqual([
    [
      [false, false],
      [false, false],
      [true, false],
    ],
    [true, true],
    false,
  ]);
  // Two strikes of two blows each; the drop on the tub makes no such sound.
  expect(level.sounds.filter((name) => name === 'lv306_1_1')).toHaveLength(4);
});

test('a tap on what has to be broken shows the hammer, as long as there is something to break', async () => {
  const { level } = await open();
  const hops = async (): Promise<boolean> => {
    await level.tap(level.at('view').toWorld(level.at('view/box').position));
    await level.run({ seconds: 0.1 });
    return level.at('hammer').scaleX > 1;
  };
  const first = await hops();
  for (const name of ['view/jar', 'view/box']) void level.at(name).the(Cover).open();
  // Without this pause, what is left of the first hop could pass for a second one.
  await level.run({ seconds: 1 });
  expect([first, await hops()]).toEqual([true, false]);
});

test('what has been opened otherwise is not struck any more', async () => {
  const { level } = await open();
  void level.at('view/jar').the(Cover).open();
  // This point lies on the jar as well, which comes first in the order; being open, it is passed
  // over and the box is struck.
  await level.drag('hammer', level.at('view').toWorld({ x: 0, y: -100 }));
  await level.run({ seconds: 0.8 });
  expect([level.at('view/box').the(Cover).isOpen, level.at('hammer').active]).toEqual([true, false]);
});

test('a fixed lens shows whatever is moved below it, and any part of a thing that can be seen will do', async () => {
  const level = await openScene(
    <LevelRoot name="level">
      <Idle />
      <FindSystems scene="belt" />
      <node name="belt">
        <node name="bones">
          <node name="duck_1" x={150} width={100} height={100}>
            <SpotCom />
          </node>
        </node>
      </node>
      <node name="scanner" width={200} height={200}>
        <Lens shows="belt/bones" form="rectangle" />
      </node>
    </LevelRoot>,
    { player: 'quick' },
  );
  const canBeTapped: boolean[] = [];
  // The duck's middle is at 150 plus the shift and it reaches 50 to each side, while the lens ends
  // at 100. Shifted by 20 it begins at 120, out of view; by -10 it begins at 90, and that strip is
  // enough. At -320 it ends at -120, beyond the other side.
  for (const x of [20, -10, -190, -320]) {
    level.at('belt').x = x;
    await level.run({ seconds: 0.1 });
    canBeTapped.push(level.at('duck_1').the(SpotCom).enabled);
  }
  expect(canBeTapped).toEqual([false, true, true, false]);
});
