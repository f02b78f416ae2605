/*
 * Plays scroll views and page views with simulated fingers, alone and one inside the other. The
 * nodes log the events they hear, and the tests compare that log with where the content stands.
 * Fingers move in canvas units and content in units of its parent, so distances differ wherever a
 * node is scaled. Who gets a touch depends on how far it has gone, 28 units at least, and in which
 * direction.
 */
import { build, game, type Markup, Node } from 'engine';
import { Player } from 'testing/Player';
import { newGame } from 'testing/surroundings';
import { beforeEach, describe, expect, test } from 'vitest';
import { Button, PageView, ScrollView } from './index';

let player: Player;
let log: string[] = [];

/**
 * Returns the node built from the markup, not the stage it is put on.
 */
const show = (markup: Markup): Node => game.root.add(new Node('stage')).add(build(markup));
const hear = (node: Node, ...types: string[]): void => {
  for (const type of types) node.on(type, () => log.push(`${node.name} ${type}`));
};

beforeEach(() => {
  player = new Player(newGame(), 'quick');
  log = [];
});

describe('a scroll view', () => {
  /** A window 400 wide onto a strip of 1000, at scale 1.5, with a button at its left end. */
  const strip = (fields: Partial<ScrollView> = {}): { view: ScrollView; content: Node; thing: Node } => {
    // The strip's left edge is at 300 - 500 = -200, the window's own, so 300 is one end and -300
    // the other. The button stands at canvas x 540 + (300 - 400) * 1.5 = 390.
    const top = show(
      <node name="top" x={540} y={900} width={1080} height={1920}>
        <node name="view" width={400} height={200} scale={1.5}>
          <ScrollView content="./strip" {...(fields as object)} />
          <node name="strip" x={300} width={1000} height={200}>
            <node name="thing" x={-400} width={100} height={100}>
              <Button press="stays" />
            </node>
          </node>
        </node>
      </node>,
    );
    // A touch that the button lets through would show in the log as "top touchStart".
    hear(top, 'touchStart');
    const view = top.at('view');
    return { view: view.the(ScrollView), content: view.at('strip'), thing: view.at('strip/thing') };
  };

  test('can follow a finger beyond its end, and is back as soon as that is lifted', async () => {
    const { content } = strip({ inertia: false, bounce: 'freely' });
    const finger = await player.touch({ x: 540, y: 900 });
    // 30 units are just enough to be a pull. Where the content stands after that is the start for
    // the next measurement.
    await finger.moveTo({ x: 570, y: 900 });
    const { x } = content;
    await finger.moveTo({ x: 870, y: 900 });
    // 300 canvas units at scale 1.5 are 200 in the view. "freely" passes them on in full, though
    // the content is already beyond its end.
    expect(content.x).toBeCloseTo(x + 200);
    await finger.lift();
    // One step is enough: without inertia and with "freely" the content is put back at once
    // instead of easing there.
    await player.step();
    expect(content.x).toBe(300);
  });

  test('takes the touch from a button once it scrolls, and only then', async () => {
    const { content, thing } = strip({ inertia: false });
    hear(thing, 'tap', 'touchCancel');
    expect(game.touches.under(thing.toWorld())).toBe(thing);
    // Moves the button to -300 in a window that begins at -200. What the mask cuts off must not be
    // touchable either.
    content.x = 100;
    expect(game.touches.under(thing.toWorld())).not.toBe(thing);
    content.x = 300;
    // 15 units from the button's middle at 390, less than the threshold: still a tap, and the
    // strip does not move.
    await player.drag(thing, { x: 375, y: 900 });
    expect([log, content.x]).toEqual([['thing tap'], 300]);
    log = [];
    // Far enough for a pull, but across the axis, so the view lets go of this finger.
    await player.swipe(thing, 'up', { distance: 60 });
    expect(content.x).toBe(300);
    log = [];
    const finger = await player.touch(thing);
    await finger.moveTo({ x: 30, y: 900 });
    const { x } = content;
    // Back by 150 canvas units, which is 100 in the view. The finger was taken over on the way
    // out, so this part counts in full.
    await finger.moveTo({ x: 180, y: 900 });
    expect(content.x).toBeCloseTo(x + 100);
    await finger.lift();
    // One cancel when the view takes the touch, and no tap at the lift.
    expect(log).toEqual(['thing touchCancel']);
  });

  test('a drag bar scrolls and leaves the touch to its things; switched off, it stands still', async () => {
    const { view, content, thing } = strip({ takesOver: false, inertia: false });
    hear(thing, 'touchCancel');
    const finger = await player.touch(thing);
    await finger.moveTo({ x: finger.point.x - 150, y: 900 });
    // The whole 150 / 1.5 = 100 arrives. With `takesOver` off there is no threshold that swallows
    // the beginning.
    expect(content.x).toBeCloseTo(200);
    // Switching off drops the finger although it is still down, so the next move changes nothing.
    view.enabled = false;
    await finger.moveTo({ x: finger.point.x - 60, y: 1200 });
    expect([Math.round(content.x), log]).toEqual([200, []]);
    await finger.lift();
    // The button kept its touch through all of this. The cancel comes only now, as the finger
    // lifts away from it.
    expect(log).toEqual(['thing touchCancel']);
  });

  test('glides on, comes back from beyond its ends, and tells where it begins and ends', async () => {
    const { view, content, thing } = strip();
    hear(view.node, 'scroll-began', 'scroll-ended');
    await player.swipe(thing, 'right', { distance: 300 });
    // The strip starts at its end, so the whole pull goes beyond it: at most 200 * 0.4 = 80, to
    // 380.
    expect(content.x).toBeGreaterThan(340);
    await player.run({ seconds: 2 });
    // Exactly 300, since the last step of the glide sets the end itself. Pull and return count as
    // one movement, with one beginning and one end.
    expect([content.x, log.splice(0)]).toEqual([300, ['view scroll-began', 'view scroll-ended']]);
    await player.flick(thing, 'left');
    const { x } = content;
    await player.run({ seconds: 3 });
    // Measured from the lift on, so this distance is the glide alone.
    expect(content.x).toBeLessThan(x - 20);
    expect(content.x).toBeGreaterThanOrEqual(-300);
    expect(log).toEqual(['view scroll-began', 'view scroll-ended']);
  });

  test('short content stands at the top, and long content never leaves a gap when it shrinks', async () => {
    const top = show(
      <node name="view" x={540} y={900} width={400} height={400}>
        <ScrollView content="./text" axis="y" bounce={false} />
        <node name="text" anchorY={1} width={400} height={100} />
      </node>,
    );
    const text = top.at('text');
    await player.step();
    // Content shorter than the window hangs from its top edge, at 400 / 2 = 200, though the scene
    // put it at 0.
    expect(text.y).toBe(200);
    text.height = 1000;
    await player.swipe(top, 'up', { distance: 1000 });
    await player.run({ seconds: 2 });
    // With a height of 1000 the text may go up by 1000 - 400 = 600, from 200 to 800. The swipe
    // asks for more and gets no further, as `bounce` is off.
    expect(text.y).toBe(800);
    text.height = 500;
    await player.step();
    // At 800 the shorter text would have its lower end at 300, far above the window's at -200. The
    // next step brings it down to where the two meet.
    expect(text.y).toBe(300);
  });
});

describe('a page view', () => {
  const book = (count: number): PageView => {
    const top = show(
      <node name="book" x={540} y={900} width={600} height={800}>
        <PageView content="./pages" />
        <node name="pages" />
      </node>,
    );
    const view = top.the(PageView);
    for (let i = 0; i < count; i++) view.add(Object.assign(new Node(`${i}`), { width: 600, height: 800 }));
    // Listens only after the pages are in, so the log begins with what a test does.
    hear(top, 'scroll-began', 'page-turning', 'scroll-ended');
    return view;
  };
  // Goes by what really stands in the middle of the window, as a check on `page`, which changes
  // before the pages have moved.
  const shown = (view: PageView): string | undefined => view.pages.find((page) => Math.abs(page.toWorld().x - 540) < 0.01)?.name;

  test('turns by swipes, one page at a time, and back from a short pull', async () => {
    const view = book(3);
    await player.swipe(view.node, 'left', { distance: 500 });
    await player.run({ seconds: 1 });
    expect([view.page, shown(view), view.position]).toEqual([1, '1', 1]);
    expect(log).toEqual(['book scroll-began', 'book page-turning', 'book scroll-ended']);
    // A sixth of a page at most, and slow: distance and speed together stay below the 0.3 that
    // turns it.
    await player.swipe(view.node, 'right', { distance: 100, seconds: 2 });
    await player.run({ seconds: 1 });
    expect([view.page, shown(view)]).toEqual([1, '1']);
    // A flick turns by its speed, however short the way.
    await player.flick(view.node, 'right');
    await player.run({ seconds: 1 });
    expect([view.page, shown(view)]).toEqual([0, '0']);
  });

  test('turns by program, with the same events; at once it only says that another page is there', async () => {
    const view = book(4);
    const turned = view.turnTo(2, 0.5).then(() => log.push('turned'));
    // The number changes at once, while the pages have yet to move.
    expect(view.page).toBe(2);
    await player.run({ seconds: 0.6 });
    await turned;
    expect(log).toEqual(['book scroll-began', 'book page-turning', 'book scroll-ended', 'turned']);
    log = [];
    // Clamped to the last page, 3. Without time nothing begins or ends, so neither scroll event is
    // heard.
    view.turnTo(9, 0);
    expect([view.page, shown(view), log]).toEqual([3, '3', ['book page-turning']]);
  });

  test('pages can be put in another order or replaced; an endless row of them is a jump after each turn', async () => {
    const view = book(3);
    view.turnTo(1, 0);
    const seen: (string | undefined)[] = [];
    view.node.on('scroll-ended', () => {
      // Moves the page from the far end to the side just reached, so the one in view becomes the
      // middle of three. From 0 1 2 a turn to "2" gives 1 2 0, and the jump to page 1 shows "2"
      // again.
      view.content.at(view.page > 1 ? 0 : 2).index = view.page > 1 ? 2 : 0;
      // May be called from within "scroll-ended": the movement is already marked as over, and a
      // turn without time does not send that event again.
      view.turnTo(1, 0);
      seen.push(shown(view));
    });
    for (let i = 0; i < 4; i++) {
      await player.flick(view.node, 'left');
      await player.run({ seconds: 1 });
    }
    expect(seen).toEqual(['2', '0', '1', '2']);
    view.clear();
    view.add(Object.assign(new Node('new'), { width: 600 }));
    // The current page is still 1, of a row that now has one page. The step notices the new draw
    // order and clamps it to 0.
    await player.step();
    expect([view.pages.length, view.page, shown(view)]).toEqual([1, 0, 'new']);
  });
});

test('a page view around a list and a list around a drag bar: the touch goes to the one whose way it takes', async () => {
  const top = show(
    <node name="book" x={540} y={900} width={600} height={800}>
      <PageView content="./pages" />
      <node name="pages">
        <node name="list" width={600} height={800}>
          <ScrollView content="./rows" axis="y" inertia={false} />
          <node name="rows" width={600} height={2000}>
            <node name="row" width={400} height={100} />
          </node>
        </node>
        <node name="other" width={600} height={800} />
      </node>
    </node>,
  );
  const [view, rows] = [top.the(PageView), top.at('pages/list/rows')];
  hear(rows.at('row'), 'touchCancel');
  // Pages from markup are put side by side in the first update. Until then both stand in the same
  // place.
  await player.step();
  const { y } = rows;
  await player.swipe(rows.at('row'), 'up', { distance: 200 });
  expect(rows.y).toBeGreaterThan(y + 100);
  await player.run({ seconds: 1 });
  // The list took the touch, which the row hears as a cancel, and the book let go of it because it
  // went upwards.
  expect([view.page, log]).toEqual([0, ['row touchCancel']]);
  const { y: now } = rows;
  await player.swipe(rows.at('row'), 'left', { distance: 400 });
  await player.run({ seconds: 1 });
  // 400 of 600 is well over 0.3 of a page. The list has dropped this finger and has no inertia, so
  // its rows stand exactly where they were.
  expect([view.page, rows.y]).toEqual([1, now]);
});
