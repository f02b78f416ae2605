/*
 * Plays a small level of two rooms by taps and drags, and checks what a player notices: what can
 * be seen, what is said, and whether it ends won or lost. Each test opens the scene for itself;
 * those about the second room first dress somebody in the first one and go through its door. Clips
 * and speech take game time, so the checks wait with `until` or let some seconds run before they
 * look.
 */
import { Figure } from 'art/components';
import { middle, Shape } from 'engine';
import { Guises } from 'kits/story/Guises';
import { LevelRoot } from 'kits/story/LevelRoot';
import type { Line } from 'kits/story/lines';
import { type Level, openScene } from 'testing';
import { expect, test } from 'vitest';
import { Cards, Entrance } from './Entrance';
import { type Chamber, LevelCtrl_RoomDress } from './RoomDress';

const line = (text: string): Line => ({ text, clip: '' });
/**
 * The first room forces an order: the hat can't be taken before the lid is tapped away, and is
 * refused before the shoe is on. In the second room both pieces have `is`, so nothing is required
 * and `isscc` is true from the start.
 */
const ROOMS: readonly Chamber[] = [
  {
    ready: line('好了'),
    pieces: { shoe: { does: [] }, lid: { on: 'tap', does: [{ who: 'lid', shown: false }] }, hat: { behind: ['lid'], after: ['shoe'], does: [] } },
  },
  { pieces: { soap: { is: 'spoils', does: [] }, bomb: { is: 'fatal', does: [] } }, opens: line('天生就像'), passes: line('原样最好') },
];

class Ctrl extends LevelCtrl_RoomDress {
  override rooms = ROOMS;
  override inspector = { knocks: line('查房，查房，查房'), rejects: line('不像'), passes: line('像') };
  protected override async opening() {
    this.startScene.active = false;
  }
  protected override async ending() {
    this.win();
  }
}
const Thing = ({ name, x }: { name: string; x: number }) => <Shape name={name} x={x} y={-430} width={80} height={80} />;
/**
 * Pieces without `on` are dropped on "rect", and lines are spoken by "role", so a room needs both
 * names.
 */
const Role = () => (
  <>
    <Figure name="role" who="boy" x={160} y={-300} />
    <node name="rect" x={160} y={-150} width={200} height={300} />
  </>
);
const cards = ['一', '二'].map((plate) => ({ plate, title: plate, picture: <Shape width={50} height={50} /> }));
/**
 * The controller looks up its fixed parts by name as it loads, which is why even the empty "end"
 * and "startScene" are here. The order of rooms, cards and `ROOMS` has to agree, as one index
 * picks from all three.
 */
const scene = (
  <LevelRoot name="dress">
    <Ctrl />
    <node name="scenes">
      <node name="a">
        <Role />
        <Thing name="shoe" x={-300} />
        <Thing name="hat" x={-200} />
        <Thing name="lid" x={-180} />
      </node>
      <node name="b">
        <Role />
        <Thing name="soap" x={-300} />
        <Thing name="bomb" x={-180} />
      </node>
    </node>
    <Entrance tone="blue" rooms={cards}>
      <Figure name="role1" who="guard" x={-140}>
        <Guises of={{ knocks: {}, waits: {}, passes: { mood: 'happy' }, rejects: { mood: 'shocked' }, leaves: {} }} />
      </Figure>
    </Entrance>
    <Cards rooms={cards} />
    <node name="end" />
    <node name="startScene" />
  </LevelRoot>
);

const inFirst = async (): Promise<Level> => {
  const level = await openScene(scene);
  await level.drag('a/shoe', 'a/rect');
  await level.tap('a/lid');
  await level.drag('a/hat', 'a/rect');
  return level;
};
/**
 * The door closes the first room, but the second is shown only after the inspector has spoken and
 * left, hence the wait.
 */
const inSecond = async (): Promise<Level> => {
  const level = await inFirst();
  await level.tap('opendoorBtn');
  await level.until(() => level.sees('b/role'));
  return level;
};

// With the lid gone and the shoe still missing, `turnBefore('hat')` arrives at the shoe, and that
// is what jumps.
test('a piece that comes too early goes back, what comes first calls, and the door loses until nothing is missing', async () => {
  const level = await openScene(scene);
  await level.tap('a/lid');
  const { y } = level.at('a/shoe');
  await level.drag('a/hat', 'a/rect');
  await level.until(() => level.at('a/shoe').y > y + 20);
  await level.run({ seconds: 1 });
  expect(level.sees('a/hat')).toBe(true);
  await level.drag('a/shoe', 'a/rect');
  await level.tap('opendoorBtn');
  await level.until(() => level.result);
  expect(level.result).toBe('lost');
});

// A tap on the leaf while nothing is used only makes the button beat; had the door opened, the
// button would be inactive.
test('the door itself opens for whoever is dressed, and for nobody else', async () => {
  const level = await openScene(scene);
  await level.run({ seconds: 3 });
  await level.tap('door/leaf');
  await level.run({ seconds: 1 });
  expect(level.sees('opendoorBtn')).toBe(true);
  await level.drag('a/shoe', 'a/rect');
  await level.tap('a/lid');
  await level.drag('a/hat', 'a/rect');
  await level.tap('door/leaf');
  await level.until(() => level.sees('b/role'));
});

// The hat reaches from -240 to -160 and the lid from -220 to -140, so 20 units of hat stick out on
// the left. A tap at -34 from the hat's middle lands at -234, beside the lid.
test('a finger on what looks out from behind something takes away what hides it', async () => {
  const level = await openScene(scene);
  await level.tap(level.at('a/hat').toWorld({ x: -34, y: 0 }));
  await level.until(() => !level.sees('a/lid'));
});

test('whoever is pulled to a thing gets it, and so does who is brought something from behind another', async () => {
  const level = await openScene(scene);
  const leaves = async (thing: string): Promise<void> => {
    await level.until(() => !level.sees(thing), { within: 2 });
    await level.run({ seconds: 0.5 });
  };
  await level.run({ seconds: 4 });
  await level.drag(middle(level.at('a/role').worldBox()), 'a/shoe');
  await leaves('a/shoe');
  await level.drag(level.at('a/hat').toWorld({ x: -34, y: 0 }), 'a/rect');
  await leaves('a/hat');
});

// The last piece is used before the button is there, so `use` keeps silent and `PlotStart` has to
// say the line after the knock.
test('whoever is dressed before the knock is over still says so', async () => {
  const level = await openScene(scene, { player: 'quick' });
  await level.drag('a/shoe', 'a/rect');
  await level.tap('a/lid');
  await level.drag('a/hat', 'a/rect');
  expect(level.texts).toContain('查房，查房，查房');
  await level.until(() => level.texts.includes('好了'));
});

test('whoever is ready passes, and in a room without a wish it is best to touch nothing', async () => {
  const level = await inSecond();
  await level.until(() => level.texts.includes('天生就像'));
  await level.tap('opendoorBtn');
  await level.until(() => level.texts.includes('原样最好'));
  await level.until(() => level.result);
  expect(level.result).toBe('won');
});

// Soap only spoils, so the loss comes when the door is opened; the bomb decides it as soon as it
// is used.
test.each(['soap', 'bomb'])('%s is one thing too many', async (thing) => {
  const level = await inSecond();
  await level.drag(`b/${thing}`, 'b/rect');
  if (thing === 'soap') await level.tap('opendoorBtn');
  await level.until(() => level.result);
  expect(level.result).toBe('lost');
});

test('the photograph on the door shows the costume of this room, and any tap puts it away', async () => {
  const level = await inSecond();
  await level.tap('doormessage');
  // The second of two quick taps: nobody has seen it yet.
  await level.tap({ x: 300, y: 500 });
  // Time enough for the card to close, had the quick tap counted.
  await level.run({ seconds: 1 });
  expect(level.sees('showmessage')).toBe(true);
  expect(level.at('showmessage/panel').children.map(({ active }) => active)).toEqual([false, true]);
  await level.tap({ x: 300, y: 500 });
  await level.run({ seconds: 0.5 });
  expect(level.sees('showmessage')).toBe(false);
});
