/*
 * Tries out the test player itself: how levels are won, lost and begun again, how fingers find
 * things or say why they can't, and what is told when a level misbehaves or leaves something
 * behind. Most small cases build a scene with `stage` and `thing`, whose `Feeler` writes into the
 * shared `felt` and `way`; the expectations read these after the finger has moved. Notices of the
 * game gather in the shared `problems`, and a test that provokes one takes it out again.
 */
import { Component, game, type Markup, problems, type Touch, tween } from 'engine';
import { ListenerManager, ListenerType } from 'services';
import { describe, expect, test, vi } from 'vitest';
import { scene as bridge } from './fixtures/900_1/scene';
import { sounds } from './fixtures/900_1/sounds';
import { type Level, type Options, openScene } from './index';

describe('a level', () => {
  // The options come last, so a test can replace even the sounds.
  const open = (options: Options = {}) => openScene(bridge, { sounds, ...options });

  test.each(['quick', 'usual', 'slow'] as const)('is won by a %s player', async (player) => {
    const level = await open({ player });
    await level.drag('table/bread', 'goose');
    await level.run({ seconds: 5 });
    expect([level.result, level.sounds]).toEqual(['won', ['halt', 'thanks', 'crrect']]);
  });

  test('can be lost, and begun again', async () => {
    const level = await open();
    await level.drag('table/stone', 'goose');
    await level.until(() => level.result);
    expect(level.result).toBe('lost');
    // The layer shown after the loss lies over the table and catches the finger, so the bread
    // can't be reached until the restart below.
    await expect(level.tap('table/bread')).rejects.toThrow('the finger meets "Canvas/game/failLayer"');
    ListenerManager.getInstance().trigger(ListenerType.RESTART_GAME);
    await level.drag('table/bread', 'goose');
    await level.until(() => level.result);
    expect(level.result).toBe('won');
  });

  test('ends when its time is up', async () => {
    const level = await open();
    // The two runs enclose the limit: after 299 s nothing is decided, after 301 s the level is
    // lost.
    await level.run({ seconds: 299 });
    expect(level.result).toBeNull();
    await level.run({ seconds: 2 });
    expect(level.result).toBe('lost');
  });
});

test('a level that is lost after it has said that it is won is told, as the game has kept the win', async () => {
  const level = await openScene(<node name="stage" />);
  level.root.bubble('decided', 'won');
  ListenerManager.getInstance().trigger(ListenerType.FAIL_LAYER);
  // `splice(0)` empties the shared list while reading it, so the notice doesn't remain for
  // whatever looks at `problems` next.
  expect(problems.splice(0)).toEqual([expect.stringContaining('kept it as won')]);
});

test('a level that says long after the last touch that it is won is told', async () => {
  const level = await openScene(<node name="stage" />, { texts: { iconTitle: 'stage', result: '完' } });
  // Put in directly, without the player, so that the moment of the last touch is known exactly. A
  // win 3 s later passes without a notice; the one after 2 s more comes 5 s after the touch and is
  // told.
  for (const kind of ['start', 'end'] as const) game.touches.put(kind, { x: 1, y: 1 });
  await level.run({ seconds: 3 });
  level.root.bubble('decided', 'won');
  expect(problems).toEqual([]);
  await level.run({ seconds: 2 });
  level.root.bubble('decided', 'won');
  expect(problems.splice(0)).toEqual([expect.stringContaining('5 s after the last touch')]);
});

/** Writes down the touches of its node. */
class Feeler extends Component {
  override load(): void {
    for (const type of ['Start', 'Move', 'End', 'Cancel']) this.node.on(`touch${type}`, (touch: Touch) => this.feel(type, touch), this);
  }
  private feel(type: string, { delta }: Touch): void {
    felt.push(`${this.node.name} ${type.toLowerCase()}`);
    // Only moves count. Their deltas add up to the way from the first point to the last, in units
    // of the screen.
    way.x += type === 'Move' ? delta.x : 0;
    way.y += type === 'Move' ? delta.y : 0;
  }
}
/**
 * Both are replaced, not emptied, by `stage` and by tests that measure a second gesture; `Feeler`
 * looks them up at each touch and so writes into the current ones.
 */
let felt: string[] = [];
let way = { x: 0, y: 0 };

const stage = (things: Markup): Promise<Level> => {
  felt = [];
  way = { x: 0, y: 0 };
  return openScene(<node name="stage">{things}</node>);
};
/**
 * The fields come after the size and can override it. Without a third argument the thing feels
 * touches; with `null` it is deaf.
 */
const thing = (name: string, fields: object = {}, inside: Markup = <Feeler />): Markup => (
  <node name={name} width={100} height={100} {...fields}>
    {inside}
  </node>
);

describe('fingers', () => {
  // The expected points show the scale: the middle of the stage is at (540, 960), and one unit of
  // the stage is 1.5 on the screen. So x = 500 lies at 540 + 750 = 1290, and y = -700 at 960 -
  // 1050 = -90.
  test.each<[string, Markup, string]>([
    ['hidden', thing('it', { active: false }), 'it is hidden'],
    ['in something hidden', thing('around', { active: false }, thing('it')), '"around" around it is hidden'],
    ['outside', thing('it', { x: 500 }), 'it lies outside the screen at (1290, 960)'],
    ['below the screen of a short phone', thing('it', { y: -700 }), 'it lies outside the screen at (540, -90)'],
    ['covered', [thing('it'), thing('curtain', { width: 300, height: 300 })], 'the finger meets "curtain"'],
    ['deaf', thing('it', {}, null), 'nothing there listens to touches'],
    ['one of two', [thing('around', {}, thing('it')), thing('beside', {}, thing('it'))], 'Perhaps you mean "around/it" or "beside/it"'],
  ])('do not touch what is %s', async (_, things, why) => {
    const level = await stage(things);
    await expect(level.tap('it')).rejects.toThrow(why);
    // A refused tap must not even have begun: no start was felt.
    expect(felt).toEqual([]);
  });

  test('find the free corner of a thing, and wait for one that is still to come', async () => {
    // The lid reaches from -30 to 70 and the thing from -50 to 50, so only a strip 20 wide at its
    // left edge is free, and the middle is covered.
    const level = await stage([thing('it', { active: false }), thing('lid', { x: 20, width: 100, height: 200 })]);
    // The tap below begins while the thing is still hidden, and has to wait these 3 s.
    game.later(() => Object.assign(level.at('it'), { active: true }), 3);
    await level.tap('it');
    expect([felt, Math.round(game.time)]).toEqual([['it start', 'it end'], 3]);
  });

  test('hold, drag by a way round, swipe and flick', async () => {
    const level = await stage([thing('a', { x: -200 }), thing('b', { x: 200 })]);
    const before = game.time;
    await level.hold('a', { seconds: 2 });
    expect(game.time - before).toBeGreaterThan(2);
    expect(felt).toEqual(['a start', 'a end']);
    await level.drag('a', 'b', { via: [{ x: 540, y: 1500 }] });
    // From -200 to 200 are 400 units of the stage, 600 on the screen. The detour by y = 1500
    // cancels out in the sum. The touch stays with "a", which gets a cancel because the finger is
    // lifted outside it.
    expect([felt.at(-1), Math.round(way.x), Math.round(way.y)]).toEqual(['a cancel', 600, 0]);
    way = { x: 0, y: 0 };
    await level.swipe('b', 'left');
    await level.flick('b', 'up');
    // Without a distance given, the swipe goes 400 to the left and the flick 150 up; upwards is
    // positive.
    expect([Math.round(way.x), Math.round(way.y)]).toEqual([-400, 150]);
  });

  test('follow what moves, and can stay down', async () => {
    const level = await stage([thing('a'), thing('cat', { y: 300 })]);
    tween(level.at('cat')).to(1, { x: 200 });
    // The cat arrives after 1 s and the drag takes 1.5 s, so the finger must end where the cat is
    // then, not where it was at the beginning: (200, 300) on the stage, (300, 450) on the screen.
    await level.drag('a', 'cat', { seconds: 1.5 });
    expect([Math.round(way.x), Math.round(way.y)]).toEqual([300, 450]);
    const finger = await level.touch('a');
    await level.run({ seconds: 1 });
    // "a" reaches 75 to each side of x = 540, so at 800 the finger has left it, and lifting it
    // gives a cancel instead of an end.
    await finger.moveTo({ x: 800, y: 960 });
    await finger.lift();
    expect(felt.slice(-2)).toEqual(['a move', 'a cancel']);
  });
});

test('whoever waits for a finger and has no size is told; a group whose parts can be touched is none of them', async () => {
  // Neither node has a size. The stack is excused by the plate inside it, which has one and can be
  // touched; the cap has nothing of the kind.
  const level = await stage([
    <node name="cap">
      <Feeler />
    </node>,
    <node name="stack">
      <Feeler />
      {thing('plate')}
    </node>,
  ]);
  await level.run({ seconds: 1 });
  expect(await level.close()).toEqual(['"cap" waits for a finger and can\'t feel one: it has no size']);
});

test('waiting in vain tells what was there instead', async () => {
  const level = await stage(thing('it', { opacity: 0 }));
  await expect(level.until('it', { within: 2 })).rejects.toThrow('Waited 2 s in vain for "it": it has opacity 0');
  // The message quotes the condition's own source text, in which the quotes may be single or
  // double.
  await expect(level.until(() => level.texts.includes('hello'))).rejects.toThrow(/texts.includes\('hello'\)|texts\.includes\("hello"\)/);
});

describe('a closed level', () => {
  class Messy extends Component {
    mess = 'none';
    override load(): void {
      const { parent } = this.node;
      if (this.mess === 'node') parent?.parent?.add(this.node.detach() ?? this.node);
      if (this.mess === 'timer') this.again();
      // Its owner is a plain object and no node, so it doesn't go with the nodes of the level, and
      // is named by its JSON.
      if (this.mess === 'tween') tween({ tired: 1 }).forever((t) => t.by(1, { tired: 1 }));
      if (this.mess === 'listener') game.events.on('resize', () => {});
      if (this.mess === 'sound') void game.audio.effect('lv306_carRun', { loops: true });
    }
    /**
     * Sets itself anew each time, so one timer is pending whenever the level is closed. As an
     * arrow function it keeps its `this` when the timer calls it.
     */
    private readonly again = (): void => game.later(this.again, 1);
  }

  test.each([
    ['nothing', []],
    ['timer', ['timers: 1']],
    ['tween', [expect.stringMatching('a tween on {"tired":')]],
    ['listener', ['listeners: 1']],
    ['sound', ['the effect "lv306_carRun"']],
  ])('is known to have left behind: %s', async (mess, left) => {
    const level = await stage(<Messy mess={mess} />);
    expect(await level.close()).toEqual(left);
  });
});

test('the same seed gives the same game, and promises go on between steps', async () => {
  const play = async (seed: number): Promise<number[]> => {
    const level = await openScene(bridge, { sounds, seed });
    // The two draws depend on the seed alone, while the time also shows that the level took the
    // same course.
    const chance = [game.random(), game.random()];
    await level.until(() => !level.sees('bubble'));
    return [...chance, game.time];
  };
  expect(await play(7)).toEqual(await play(7));
  expect(await play(7)).not.toEqual(await play(8));
});

test('errors in the game are kept for the end of the test', async () => {
  // Silences a single call, the one that this error causes; a further error would still be
  // printed.
  vi.spyOn(console, 'error').mockImplementationOnce(() => {});
  class Broken extends Component {
    override start(): void {
      throw new Error('ouch');
    }
  }
  const level = await stage(<Broken />);
  await level.run({ seconds: 0.1 });
  // The notice names the node, the component and the method that threw, then the error's own
  // message.
  expect(problems.splice(0)).toEqual([expect.stringContaining('stage [Broken]: start: ouch')]);
});
