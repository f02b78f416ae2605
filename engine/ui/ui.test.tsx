/*
 * Checks buttons, layouts, alignment, progress bars and the node pool by playing them: a simulated
 * player touches the canvas and lets game time pass, then positions, sizes or a log of events are
 * compared. Each test starts with a new game, so no node or touch is left over from the one
 * before. Much of the work is done in a step, so a test that changes a node mostly has to let time
 * pass before it looks.
 */
import { build, Component, clip, game, type Markup, playClip, Sprite, stopTweens, type Touch, tween } from 'engine';
import { Player } from 'testing/Player';
import { show } from 'testing/small';
import { newGame } from 'testing/surroundings';
import { beforeEach, describe, expect, test } from 'vitest';
import { Align, Button, Layout, NodePool, ProgressBar } from './index';

let player: Player;

beforeEach(() => {
  player = new Player(newGame(), 'quick');
});

describe('a button', () => {
  // The level lies around the button and logs the touches that rise to it, so one log tells both
  // what the button did and what it let through. Its order counts too.
  const scene = (fields: Partial<Button> = {}): { button: Button; log: string[] } => {
    const log: string[] = [];
    const level = show(
      <node name="level" x={540} y={900} width={1080} height={1800}>
        <node name="button" width={200} height={100}>
          <Button {...(fields as object)} />
        </node>
      </node>,
    );
    level.on('touchEnd', () => log.push('level touched'));
    level.at('button').on('tap', (touch: Touch) => log.push(`tap on ${touch.current.name}`));
    game.events.on('buttonSound', (name) => log.push(`sound ${name}`));
    return { button: level.at('button').the(Button), log };
  };

  test('is tapped where the finger lifts inside, at its very edge too, and the level does not hear of it', async () => {
    const { button, log } = scene({ sound: 'click' });
    // The button is 200 wide around x 540, so 640 is exactly its right edge. Half a second of
    // holding still makes a tap.
    await player.hold({ x: 640, y: 900 }, { seconds: 0.5 });
    // `splice(0)` hands over the entries and empties the log, so the last expectation sees only
    // what the second touch adds.
    expect(log.splice(0)).toEqual(['sound click', 'tap on button']);
    const finger = await player.touch(button.node);
    await player.run({ seconds: 0.2 });
    expect(button.node.scale).toBeLessThan(0.95);
    // 300 above the middle of a button 100 high: the finger has left it. It must grow back while
    // the finger is still down, and the lift out there is neither a tap nor a touch for the level.
    await finger.moveTo({ x: 540, y: 1200 });
    await player.run({ seconds: 0.2 });
    expect(button.node.scale).toBe(1);
    await finger.lift();
    expect(log).toEqual([]);
  });

  test('is never left pressed: not by a popup that hides it at once, not by who calls off all that moves it', async () => {
    const { button } = scene();
    const { node } = button;
    await player.touch(node);
    // Hidden in the middle of a press, the button sees no lift while it is shown. Its scale has to
    // be 1 again once it comes back.
    node.active = false;
    await player.step();
    node.active = true;
    await player.run({ seconds: 0.2 });
    expect(node.scale).toBe(1);
    // Stops the tweens of the node from within the tap itself, when the button may still be on its
    // way back to full size.
    node.on('tap', () => stopTweens(node));
    await player.tap(node);
    await player.run({ seconds: 0.2 });
    expect(node.scale).toBe(1);
  });

  test('below a palm that rests there it keeps no other finger from playing, and takes no tap when that lifts', async () => {
    const { button, log } = scene();
    const palm = await player.touch(button.node);
    // A second of rest makes the touch a palm. The tap at y 1400 misses the button but is on the
    // level, and it must arrive although the first touch is still held.
    await player.run({ seconds: 1 });
    await player.tap({ x: 540, y: 1400 });
    await palm.lift();
    expect(log).toEqual(['level touched']);
  });

  test('can be shut, and can let its touches rise', async () => {
    const { button, log } = scene({ rises: true, press: 'sinks' });
    await player.tap(button.node);
    // Shut, the button gives no tap, but the touch still rises: hence the second "level touched"
    // without a tap before it.
    button.interactable = false;
    await player.tap(button.node);
    expect(log).toEqual(['tap on button', 'level touched', 'level touched']);
    await player.run({ seconds: 0.2 });
    expect(button.node.y).toBe(0);
  });
});

describe('a layout', () => {
  // The node's left edge is its x 0. With 20 to the left, "a" has its middle at 20 + 50 = 70; "b"
  // is anchored at its left edge and stands at 120 + 10 = 130; "d" follows at 190 + 50 = 240. The
  // hidden "c" takes no room and is left out of the text.
  const row = (): { layout: Layout; places: () => string } => {
    const node = show(
      <node name="row" width={500} anchorX={0}>
        <Layout spacing={10} left={20} />
        <node name="a" width={100} />
        <node name="b" width={50} anchorX={0} />
        <node name="c" width={100} active={false} />
        <node name="d" width={100} />
      </node>,
    );
    return { layout: node.the(Layout), places: () => node.drawOrder.flatMap(({ name, x, active }) => (active ? `${name} ${x}` : [])).join(' ') };
  };

  test('follows order, visibility and spacing, and lets its children move in between', async () => {
    const { layout, places } = row();
    const { node } = layout;
    expect(places()).toBe('a 70 b 130 d 240');
    // Layouts go by draw order, not by the order of children: a higher zIndex sends "a" to the end
    // of the row.
    node.at('a').zIndex = 1;
    await player.step();
    expect(places()).toBe('b 20 d 130 a 240');
    node.at('c').active = true;
    node.at('b').destroy();
    await player.step();
    expect(places()).toBe('c 70 d 180 a 290');
    await player.step();
    // Nothing the layout depends on has changed, so it must not put "d" back. Only the new spacing
    // further down makes it arrange again, and then 999 becomes 120 + 30 + 50 = 200.
    node.at('d').x = 999;
    await player.step();
    expect(places()).toBe('c 70 d 999 a 290');
    tween(layout).to(0.1, { spacing: 30 });
    await player.run({ seconds: 0.1 });
    expect(places()).toBe('c 70 d 200 a 330');
  });

  test('leaves all alone while it is off, and arranges when it is told or comes back', async () => {
    const { layout, places } = row();
    layout.enabled = false;
    // The order changes while the places stay: "a" comes last in the text but still stands at 70.
    layout.node.at('a').index = 3;
    await player.step();
    expect(places()).toBe('b 130 d 240 a 70');
    // A direct call works even while the layout is off.
    layout.arrange();
    expect(places()).toBe('b 20 d 130 a 240');
    layout.node.at('b').x = 0;
    // Switching on arranges at once; no step lies between this and the expectation.
    layout.enabled = true;
    expect(places()).toBe('b 20 d 130 a 240');
  });

  test('columns run down from the top, grids in lines, and their node can take their size', () => {
    const cells = ['a', 'b', 'c', 'd', 'e'].map((name) => <node name={name} width={100} height={40} />);
    const placed = (markup: Markup): string => {
      const node = show(markup);
      return `${node.width}x${node.height}: ${node.children.map(({ x, y }) => `${x},${y}`).join(' ')}`;
    };
    // Two cells of 40 and a gap of 5 are 85 high. Centred, they begin at 42.5, so the first middle
    // is at 22.5 and the next 45 lower.
    expect(
      placed(
        <node width={300} height={200}>
          <Layout kind="column" align="middle" spacing={5} />
          {cells.slice(0, 2)}
        </node>,
      ),
    ).toBe('300x200: 0,22.5 0,-22.5');
    // Three cells and two gaps need 320 of the 330, a fourth would not fit. The lines are centred
    // as one block, so the shorter second line starts at -110 like the first.
    expect(
      placed(
        <node width={330} height={200}>
          <Layout kind="grid" align="middle" spacing={10} top={5} />
          {cells}
        </node>,
      ),
    ).toBe('330x200: -110,75 0,75 110,75 -110,25 0,25');
    // The node has no size of its own and gets it from the cells: 2 * 100 + 20 wide, 2 * 40 + 10 +
    // 10 high. The margin at the bottom moves the cells up, to 30 and -20.
    expect(
      placed(
        <node>
          <Layout kind="grid" columns={2} spacingX={20} spacingY={10} bottom={10} resizes />
          {cells.slice(0, 3)}
        </node>,
      ),
    ).toBe('220x100: -60,30 60,30 -60,-20');
  });
});

test('alignment follows the canvas, through a level that is larger and stands in its middle', () => {
  const level = show(
    <node name="level" x={540} y={960} scale={1.5} width={720} height={1280}>
      <node name="veil" width={10} height={10}>
        <Align left={0} right={0} top={0} bottom={0} />
      </node>
      <node name="corner" width={100} height={60} anchorY={1}>
        <Align right={20} top={10} />
      </node>
      <node name="tag" width={10} height={10}>
        <Align to="corner" left={-5} bottom={-5} />
      </node>
    </node>,
  );
  expect(level.at('veil').worldBox()).toEqual({ x: 0, y: 0, width: 1080, height: 1920 });
  game.resize(2220);
  expect(level.at('veil').worldBox()).toEqual({ x: 0, y: 0, width: 1080, height: 2220 });
  // In the level's own units. The canvas ends at (1080 - 540) / 1.5 = 360 to the right and (2220 -
  // 960) / 1.5 = 840 at the top; less the margins and the node's own size, that leaves 360 - 20 -
  // 100 = 240 and 840 - 10 - 60 = 770.
  expect(level.at('corner').ownBox()).toEqual({ x: 240, y: 770, width: 100, height: 60 });
  // Aligned to its sibling, not to the canvas: 5 beyond the lower left corner puts the middle of a
  // tag of 10 exactly on that corner. It has to follow after the corner itself has moved.
  expect(level.at('tag').position).toEqual({ x: 240, y: 770 });
});

test('what slides in while the canvas changes still ends in its place', async () => {
  const bar = show(
    <node width={100} height={60}>
      <Align top={10} />
    </node>,
  );
  // The clip adds its y to the place the alignment gives. The resize comes while it runs, so the
  // end must be the new place, 2220 - 10 - 30 = 2180, and not the old one.
  void playClip(bar, clip({ y: { 0: 400, 0.5: 0 } }, { onTop: true }));
  await player.run({ seconds: 0.1 });
  game.resize(2220);
  await player.run({ seconds: 0.5 });
  expect(bar.y).toBeCloseTo(2180);
});

test('a progress bar fills a picture, or makes a node narrower', async () => {
  const top = show(
    <node>
      <node name="clock">
        <ProgressBar bar="bar" value={0.25} />
      </node>
      <node name="heat">
        <ProgressBar bar="picture" value={7} />
      </node>
      <node name="bar" width={200} />
      <Sprite name="picture" kind="filled" width={200} />
    </node>,
  );
  // A quarter of 200 is 50, and 7 is clamped to 1. Both values are given before the bars are
  // preloaded, so they can only show once the full width is known.
  expect([top.at('bar').width, top.at('picture').the(Sprite).fillRange]).toEqual([50, 1]);
  tween(top.at('clock').the(ProgressBar)).to(0.1, { value: 1 });
  await player.run({ seconds: 0.1 });
  // The full width was kept at preload. Measured again from the narrowed bar, it would end at 50.
  expect(top.at('bar').width).toBe(200);
});

test('a pool gives back what was put into it, and takes it along when it goes', async () => {
  const ended: string[] = [];
  class Coin extends Component {
    override unload(): void {
      ended.push(this.node.name);
    }
  }
  const top = show(<node name="top" />);
  let made = 0;
  const pool = top.attach(NodePool, { make: () => build(<node name={`${made++}`}>{<Coin />}</node>) });
  const [a, b] = [top.add(pool.take()), top.add(pool.take())];
  pool.put(a);
  // Evaluated from left to right: the first `take` empties the pool, so the second has to make a
  // third coin, "2".
  expect([a.parent, pool.take() === a, pool.take() === b]).toEqual([null, true, false]);
  pool.put(b);
  top.destroy();
  await player.step();
  // Only "1" lies in the pool when that ends. "0" and "2" were taken out and never added to the
  // tree, so neither the pool nor the tree ends them.
  expect(ended).toEqual(['1']);
});
