/*
 * Tests the engine through its public index, from hooks and timers to tweens, touches, places and
 * markup. All tests share one game and one log: markup is built and hung under the root, and time
 * goes on only when a test asks for steps, sixty to a second. Each test begins with a reset game
 * and an empty log, and must leave no problems behind; one that provokes an error on purpose has
 * to take it out of the list itself.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import {
  build,
  Component,
  clone,
  EASINGS,
  game,
  Label,
  link,
  links,
  type Markup,
  maybe,
  Node,
  pauseTweens,
  problems,
  register,
  resumeTweens,
  Sprite,
  STEP,
  stopTweens,
  tween,
} from './index';

/**
 * Hooks and handlers look this variable up when they write, so a test may put a new array in its
 * place halfway and see only what comes later.
 */
let log: string[] = [];

/** Writes down its hooks. */
class Diary extends Component {
  label = '';
  private say(hook: string): void {
    // The label tells two diaries on one node apart; without one the node's name has to do.
    log.push(`${this.label || this.node.name} ${hook}`);
  }
  override preload() {
    this.say('preload');
  }
  override load() {
    this.say('load');
  }
  override enable() {
    this.say('enable');
  }
  override start() {
    this.say('start');
  }
  override disable() {
    this.say('disable');
  }
  override unload() {
    this.say('unload');
  }
}

const show = (markup: Markup): Node => game.root.add(build(markup));
const steps = (count: number): void => {
  for (let i = 0; i < count; i++) game.step();
};
/**
 * Callbacks of promises that are already settled run before setImmediate does, so after this wait
 * they have all been heard. Steps alone never let them run, since a test does not yield between
 * them.
 */
const flush = (): Promise<void> => new Promise((resolve) => setImmediate(resolve));

beforeEach(() => {
  game.reset();
  log = [];
});
afterEach(() => expect(problems).toEqual([]));

describe('hooks', () => {
  test('run in order inside the call that adds the node, start before the first update', () => {
    show(
      <node name="a">
        <Diary />
        <Diary label="a2" />
        <node name="b">
          <Diary />
        </node>
        <node name="hidden" active={false}>
          <Diary />
        </node>
      </node>,
    );
    // Each hook goes through the whole tree before the next one begins: b has loaded before a is
    // enabled. The hidden node is left out altogether.
    expect(log).toEqual(['preload', 'load', 'enable'].flatMap((hook) => [`a ${hook}`, `a2 ${hook}`, `b ${hook}`]));
    game.step();
    // Three hooks of three diaries fill the first nine places; the three starts then make twelve.
    expect(log.slice(9)).toEqual(['a start', 'a2 start', 'b start']);
    game.root.at('a/hidden').active = true;
    // Showing a node for the first time catches up on preload and load, at once and without a
    // step. Its start would need the next one.
    expect(log.slice(12)).toEqual(['hidden preload', 'hidden load', 'hidden enable']);
  });

  test('off and on within one step reaches the whole subtree; destroying waits for the end of the step', () => {
    const top = show(
      <node name="a">
        <node name="b">
          <Diary />
        </node>
      </node>,
    );
    log = [];
    top.active = false;
    top.active = true;
    // The two changes are not weighed against each other: both hooks are called, although the node
    // ends as it began.
    expect(log).toEqual(['b disable', 'b enable']);
    top.destroy();
    // A destroyed node counts as dead from the call on, but its hooks run and its parent lets go
    // of it only in the step.
    expect(top.isAlive).toBe(false);
    expect(log).toHaveLength(2);
    game.step();
    expect(log.slice(-2)).toEqual(['b disable', 'b unload']);
    expect(game.root.children).toEqual([]);
  });

  test('a node that hides itself while loading is neither enabled nor started until it is shown', () => {
    class Shy extends Diary {
      override load() {
        super.load();
        // Load comes before enable, so hiding the node here is early enough to hold back enable
        // and start. Neither is lost: both come once the node is shown.
        this.node.active = false;
      }
    }
    const node = show(
      <node name="s">
        <Shy />
      </node>,
    );
    game.step();
    expect(log).toEqual(['s preload', 's load']);
    node.active = true;
    game.step();
    expect(log.slice(2)).toEqual(['s enable', 's start']);
  });

  test('an error is told with the path of the node, and the game goes on', () => {
    const told = vi.spyOn(console, 'error').mockImplementation(() => {});
    class Broken extends Component {
      override update() {
        throw new Error('ouch');
      }
    }
    const node = show(
      <node name="a">
        <node name="b">
          <Broken />
          <Diary />
        </node>
      </node>,
    );
    game.step();
    // Taking the entry out with splice both reads it and empties the list, or the check after each
    // test would fail. The path leaves out the root.
    expect(problems.splice(0)).toEqual(['a/b [Broken]: update: ouch']);
    // The diary sits on the same node as the broken component and still gets its start.
    expect(log).toContain('b start');
    expect(node.isAlive).toBe(true);
    told.mockRestore();
  });
});

describe('time', () => {
  const timed = (): Diary =>
    show(
      <node name="t">
        <Diary />
      </node>,
    ).the(Diary);

  test('calls of equal delay keep their order, the same function replaces itself, zero is the next step', () => {
    const owner = timed();
    const done: string[] = [];
    const b = () => done.push('b');
    // 0.1 seconds are six steps. The order in which a, b and c are asked for matters, as all three
    // are due at the same moment.
    owner.once(() => done.push('a'), 0.1);
    owner.once(b, 0.1);
    owner.once(() => done.push('c'), 0.1);
    owner.once(() => done.push('now'));
    game.step();
    expect(done).toEqual(['now']);
    // The same function again, so its first appointment is dropped. It is now due twelve steps
    // from here, which is why the next six bring only a and c.
    owner.once(b, 0.2);
    steps(6);
    expect(done).toEqual(['now', 'a', 'c']);
    steps(12);
    expect(done).toEqual(['now', 'a', 'c', 'b']);
  });

  test('a repeating call comes at most once a step', () => {
    const owner = timed();
    let count = 0;
    // A step lasts about 0.0167 seconds, longer than the interval. The calls that fall short are
    // not made up for: sixty come in a second, not a hundred.
    owner.every(() => count++, 0.01);
    steps(60);
    expect(count).toBe(60);
  });

  test('timers pause with a hidden node and end with a destroyed one; a free one comes in any case', async () => {
    const owner = timed();
    const done: string[] = [];
    owner.once(() => done.push('paused'), 0.1);
    owner.wait(0.1).then(() => done.push('waited'));
    game.later(() => done.push('free'), 0.1);
    // Half a second goes by while the node is hidden, five times the delay, and only the timer
    // that belongs to the game rings.
    owner.node.active = false;
    steps(30);
    expect(done).toEqual(['free']);
    owner.node.active = true;
    // Six steps are the full 0.1 seconds: the hidden time has not been counted.
    steps(6);
    // The timer itself calls within the step, but what follows a wait is the callback of a promise
    // and needs this pause to run.
    await flush();
    expect(done).toEqual(['free', 'paused', 'waited']);
    owner.wait(0.1).then(() => done.push('never'));
    owner.node.destroy();
    steps(30);
    await flush();
    expect(done).toHaveLength(3);
  });
});

test('nobody waits any longer who goes in the very step in which the wait ends', async () => {
  const node = show(
    <node name="t">
      <Diary />
    </node>,
  );
  const owner = node.the(Diary);
  const done: string[] = [];
  owner.wait(0).then(() => done.push('time'));
  owner.wait(Promise.resolve('heard')).then((word) => done.push(word));
  await flush();
  // A promise that is settled already needs no step, while the wait of zero seconds still hangs on
  // the next one.
  expect(done).toEqual(['heard']);
  // Stands for something that ends outside the game. It settles after the node has been destroyed,
  // and so must not be heard.
  owner.wait(flush()).then(() => done.push('a sound'));
  tween(node)
    .delay(0)
    .done.then(() => done.push('a tween'));
  node.destroy();
  steps(2);
  await flush();
  expect(done).toEqual(['heard']);
});

describe('tweens', () => {
  const still = (): Node => show(<node name="n" />);

  test('go to values and by amounts, together and in turn', async () => {
    const node = still();
    let isOver = false;
    // Two halves of a second make sixty steps. Setting and calling take no time, so they still
    // happen in the last of these.
    tween(node)
      .to(0.5, { x: 100 })
      .by(0.5, { x: 20 })
      .set({ y: 7 })
      .call(() => log.push('called'))
      .done.then(() => (isOver = true));
    tween(node).by(1, { angle: 90 });
    // Two tweens turn the same node at once. Each adds only its own share, so 90 and -30 leave 60;
    // if they wrote absolute angles, the later one would win.
    tween(node).by(1, { angle: -30 });
    steps(60);
    await flush();
    expect([Math.round(node.x), node.y, Math.round(node.angle), isOver]).toEqual([120, 7, 60, true]);
  });

  test('an easing may end where it began, and opacity is clamped', () => {
    const node = still();
    // Jelly comes back to 0 at its end, so the scales return to where they started and never
    // settle on the values named here.
    tween(node).to(0.5, { scaleX: 1.2, scaleY: 1 / 1.2 }, 'jelly');
    tween(node).by(0.5, { opacity: 255 });
    steps(40);
    expect(node.scaleX).toBeCloseTo(1);
    expect(node.opacity).toBe(255);
  });

  test('rounds: any number, for ever, and never without end in one step', () => {
    const node = still();
    tween(node).repeat(3, (t) => t.by(0.1, { x: 10 }));
    tween(node).forever((t) => t.by(0.1, { y: 5 }).by(0.1, { y: -5 }));
    // A round that takes no time could be repeated without end inside a single step. At most one
    // such round a step is allowed, so sixty steps write no more than sixty dots.
    tween(node).forever((t) => t.call(() => log.push('.')));
    steps(60);
    expect(node.x).toBeCloseTo(30);
    // Up by 5 and down by 5: however many rounds there have been, the node stays near where it
    // began.
    expect(Math.abs(node.y)).toBeLessThan(6);
    expect(log.length).toBeLessThanOrEqual(60);
  });

  test('hiding holds a running tween; one that is started on a hidden node runs; stop and pause reach all', () => {
    const node = still();
    tween(node).to(0.1, { x: 100 });
    game.step();
    node.active = false;
    tween(node).to(0.1, { y: 100 });
    steps(10);
    // One step of six has taken x to about 17, and there the hidden node holds it. The tween for y
    // was started after the hiding and runs to its end.
    expect(node.x).toBeLessThan(50);
    expect(node.y).toBe(100);
    node.active = true;
    pauseTweens(node);
    steps(10);
    expect(node.x).toBeLessThan(50);
    resumeTweens(node);
    steps(10);
    expect(node.x).toBe(100);
    tween(node).to(0.1, { x: 0 });
    // Called before any step, so the new tween has not moved x yet, and 100 remains.
    stopTweens(node);
    steps(10);
    expect(node.x).toBe(100);
  });

  test('any number of any thing, in turn and side by side; a step that calls the tween off is its last', () => {
    const node = still();
    const money = { total: 0 };
    tween(money, node).parallel(
      (t) => t.to(0.1, { total: 50 }, (k) => 2 * k),
      (t) => t.delay(0.2).call(() => log.push(`${money.total}`)),
    );
    tween(node)
      .tag('short')
      .call(() => stopTweens(node, 'short'))
      .call(() => log.push('never'));
    steps(6);
    expect(money.total).toBe(100);
    steps(6);
    expect(log).toEqual(['100']);
    // Each round starts from what the last one left: two times 1 on top of 100.
    tween(money, node).repeat(2, (t) => t.by(0.1, { total: 1 }));
    steps(20);
    expect(money.total).toBe(102);
  });

  test('easings begin and end exactly where they are told, but for those that come back', () => {
    // Compared exactly, not nearly. A new easing whose formula misses 0 or 1 by a rounding error
    // shows up here and needs an exception for its ends, as sine and expo have.
    const others = Object.entries(EASINGS).filter(([, ease]) => ease(0) !== 0 || ease(1) !== 1);
    expect(others.map(([name]) => name)).toEqual(['jelly', 'swell']);
  });

  test('a mirrored node stays upright when its scale is tweened', () => {
    const node = still();
    // Mirrored means a negative width and a positive height. Were the signed scaleX taken as the
    // scale of both, the node would be turned upside down.
    node.scaleX = -1;
    tween(node).by(0.1, { scale: 0.5 });
    steps(3);
    expect(node.scaleY).toBeGreaterThan(1);
    steps(3);
    tween(node).to(0.2, { scale: 1 });
    // Half of the way from 1.5 to 1, so about 1.25 is expected. Starting from -1.5 would give
    // -0.25 here.
    steps(6);
    expect(node.scaleY).toBeGreaterThan(1);
  });

  test('an error in one tween ends it alone', () => {
    const told = vi.spyOn(console, 'error').mockImplementation(() => {});
    const node = still();
    // The function throws when the tween first runs it; the second tween of the same node has to
    // arrive all the same.
    tween(node).run(1, () => {
      throw new Error('ouch');
    });
    tween(node).to(0.1, { x: 100 });
    steps(10);
    expect([problems.splice(0), node.x]).toEqual([['n: tween: ouch'], 100]);
    told.mockRestore();
  });

  test('a promise of a tween never settles once its node is gone', async () => {
    const node = still();
    let isOver = false;
    tween(node)
      .to(0.1, { x: 1 })
      .done.then(() => (isOver = true));
    node.destroy();
    // Far more than the six steps the tween would have needed. The promise is neither kept nor
    // broken, so code that awaits it simply does not go on.
    steps(20);
    await flush();
    expect(isOver).toBe(false);
  });
});

describe('touches', () => {
  const at = (x: number, y: number) => ({ x, y });
  const hears = (node: Node, label = node.name): Node => {
    // Listening to all four kinds makes a node one that takes touches. The log gets the short
    // form: touchStart becomes start.
    for (const type of ['touchStart', 'touchMove', 'touchEnd', 'touchCancel'] as const)
      node.on(type, () => log.push(`${label} ${type.slice(5).toLowerCase()}`));
    return node;
  };
  // Nodes lie centred on their place: low covers 50 to 150 and high 70 to 170, so 130 is inside
  // both. High comes later and lies on top, though its opacity is 0.
  const scene = (): Node =>
    show(
      <node name="root" width={1000} height={1000} anchorX={0} anchorY={0}>
        <node name="low" x={100} y={100} width={100} height={100} />
        <node name="high" x={120} y={100} width={100} height={100} opacity={0} />
      </node>,
    );

  test('the topmost listening node takes the touch, invisible or not, and its ancestors hear of it', () => {
    const root = hears(scene());
    hears(root.at('low'));
    // Touches are only queued here and handed out in the next step. High has no listeners yet, so
    // the touch goes through it to low.
    game.touches.put('start', at(130, 100));
    game.touches.put('end', at(130, 100));
    game.step();
    expect(log).toEqual(['low start', 'root start', 'low end', 'root end']);
    log = [];
    hears(root.at('high'));
    game.touches.put('start', at(130, 100));
    game.step();
    expect(log[0]).toBe('high start');
  });

  test('the owner keeps the touch through re-parenting; lifted outside it is a cancel; moves are summed up', () => {
    const root = scene();
    const low = hears(root.at('low'));
    let moved = 0;
    low.on('touchMove', (touch) => (moved += touch.delta.x));
    game.touches.put('start', at(100, 100));
    game.step();
    // Low now hangs below another node, and the finger soon leaves its area, but the touch stays
    // with the node on which it began.
    root.at('high').add(low);
    // Ten moves of 30 within one step reach the handler as a single one of 300.
    for (let i = 1; i <= 10; i++) game.touches.put('move', at(100 + i * 30, 100));
    game.step();
    // Outside low, so the owner hears a cancel and not an end, which a button could take for a
    // press.
    game.touches.put('end', at(900, 900));
    game.step();
    expect(log).toEqual(['low start', 'low move', 'low cancel']);
    expect(moved).toBe(300);
  });

  test('listeners that are added during the touch hear the rest of it; a second finger is ignored', () => {
    const root = scene();
    // Root has no listeners when the finger comes down. It gets them while low is being told,
    // early enough to hear of the same start on its way up.
    root.at('low').on('touchStart', () => hears(root));
    game.touches.put('start', at(100, 100), 1);
    game.touches.put('start', at(100, 100), 2);
    // The end of the second finger must not end the touch of the first, so nothing is written
    // until finger 1 is lifted.
    game.touches.put('end', at(100, 100), 2);
    game.step();
    expect(log).toEqual(['root start']);
    game.touches.put('end', at(100, 100), 1);
    game.step();
    expect(log).toEqual(['root start', 'root end']);
  });

  test('ancestors hear of a touch also when a handler takes its node away', () => {
    const root = hears(scene());
    const low = root.at('low');
    // Low is out of the tree before its ancestors have been told. Root hears the end nevertheless,
    // so the way up cannot depend on the parent that low has afterwards.
    low.on('touchEnd', () => low.detach());
    game.touches.put('start', at(100, 100));
    game.touches.put('end', at(100, 100));
    game.step();
    expect(log).toEqual(['root start', 'root end']);
  });

  test('an ancestor may take the touch over; a node that is hidden while it is held gets a cancel', () => {
    const root = scene();
    const low = hears(root.at('low'));
    // Low still hears the move that leads to this, then a cancel, and from there on root owns the
    // touch and gets its end.
    root.on('touchMove', (touch) => touch.takeOver(root));
    root.on('touchEnd', () => log.push('root end'));
    game.touches.put('start', at(100, 100));
    game.step();
    game.touches.put('move', at(120, 100));
    game.step();
    game.touches.put('end', at(120, 100));
    game.step();
    expect(log).toEqual(['low start', 'low move', 'low cancel', 'root end']);
    log = [];
    game.touches.put('start', at(100, 100));
    game.step();
    low.active = false;
    game.touches.put('end', at(100, 100));
    game.step();
    // Root listens for ends as well but hears none: with its owner hidden the touch is over, and
    // the lifted finger belongs to nothing.
    expect(log).toEqual(['low start', 'low cancel']);
  });
});

test('two fingers, where a scene asks for them; a finger whose end got lost begins anew', () => {
  const top = show(
    <node name="top">
      <node name="a" width={10} height={10} />
      <node name="b" x={50} width={10} height={10} />
    </node>,
  );
  for (const node of top.children) for (const type of ['Start', 'End', 'Cancel']) node.on(`touch${type}`, () => log.push(`${node.name} ${type}`));
  game.touches.severalFingers = true;
  game.touches.put('start', { x: 0, y: 0 }, 1);
  game.touches.put('start', { x: 50, y: 0 }, 2);
  // Only finger 1 is lifted. When finger 2 comes down again without an end, its old touch is
  // cancelled first, so that b does not hear two starts in a row.
  game.touches.put('end', { x: 0, y: 0 }, 1);
  game.touches.put('start', { x: 50, y: 0 }, 2);
  game.step();
  expect(log).toEqual(['a Start', 'b Start', 'a End', 'b Cancel', 'b Start']);
});

describe('places', () => {
  test('the world box joins what is active below, the own box is the rectangle alone', () => {
    const top = show(
      <node name="a" x={100} y={100} scale={2} width={10} height={10}>
        <node name="b" x={50} width={10} height={10} />
        <node name="c" x={-500} width={10} height={10} active={false} />
      </node>,
    );
    // The parent's scale doubles everything: a spans 90 to 110, b lies at 200 and spans 190 to
    // 210. Together that is 120. The inactive c would have pulled the box far to the left.
    expect(top.worldBox()).toEqual({ x: 90, y: 90, width: 120, height: 20 });
    expect(top.ownBox()).toEqual({ x: 90, y: 90, width: 20, height: 20 });
  });

  test('there and back through turned and mirrored parents; moving to another parent keeps the place', () => {
    const top = show(
      <node name="a" x={100} y={50} angle={90} scaleX={-2}>
        <node name="b" x={10} y={5} angle={20} />
        <node name="c" x={3} angle={-40} scale={3} />
      </node>,
    );
    const b = top.at('b');
    const before = b.toWorld({ x: 7, y: 3 });
    const back = b.toLocal(before);
    // Turning there and back leaves tiny errors in the last digits, which the rounding takes away.
    expect([back.x, back.y].map((v) => Math.round(v * 1e6) / 1e6)).toEqual([7, 3]);
    const place = b.toWorld();
    b.moveTo(game.root);
    // Under the root a node's own place is its place in the world, so the two can be compared
    // directly.
    expect(b.x).toBeCloseTo(place.x);
    expect(b.y).toBeCloseTo(place.y);
  });

  test('what is mirrored stays mirrored in another parent', () => {
    const top = show(
      <node name="a" x={100} scaleX={-1.5} scaleY={1.5}>
        <node name="b" x={10} y={5} angle={20} scale={2} />
      </node>,
    );
    const b = top.at('b');
    // A corner away from the node's origin: the origin alone would stay in place even if the
    // mirroring or the turn were lost.
    const corner = b.toWorld({ x: 7, y: 3 });
    b.moveTo(game.root);
    expect(b.toWorld({ x: 7, y: 3 }).x).toBeCloseTo(corner.x);
    expect(b.toWorld({ x: 7, y: 3 }).y).toBeCloseTo(corner.y);
  });
});

describe('markup', () => {
  class Guide extends Component {
    target = link();
    title = maybe(Label);
    stops = links();
    speed = 1;
  }
  // Without this the class could not be asked for by the name Guide further down.
  register({ Guide });

  test('fields name nodes and components by path; classes are found by their registered name', () => {
    // Paths start at the node that carries the component. The nodes they name stand further down
    // in the markup, so they can be found only when the whole tree is there.
    const top = show(
      <node name="s">
        <Guide target="a/b" title="words" stops={['a', 'a/b']} speed={3} />
        <node name="a">
          <node name="b" />
        </node>
        <Label name="words" text="你好" x={5} />
      </node>,
    );
    const guide = top.get('Guide') as Guide;
    // The title names a node but holds the label on it, since the field asks for that class.
    expect([guide.target.path, guide.title?.text, guide.stops.length, guide.speed]).toEqual(['s/a/b', '你好', 2, 3]);
    expect(top.at('words').width).toBe(64);
  });

  test('a name that does not exist fails when the scene is built', () => {
    // The message names the field, the path and the node, and comes from build itself, before
    // anything is shown.
    expect(() =>
      build(
        <node name="s">
          <Guide target="nobody" />
        </node>,
      ),
    ).toThrow(/"target" names "nobody".*"s"/);
  });

  test('a copy of a live node has its present state, but none of its listeners', () => {
    const top = show(
      <node name="s">
        <Guide target="a" />
        <node name="a" />
      </node>,
    );
    top.at('a').x = 40;
    top.the(Guide).speed = 9;
    top.on('touchStart', () => {});
    const copy = game.root.add(clone(top));
    // The link in the copy leads to the copy's own a; if it were taken over as it is, the copy
    // would steer the original's node.
    expect([copy.the(Guide).speed, copy.the(Guide).target === copy.at('a'), copy.at('a').x, copy.takesTouches]).toEqual([9, true, 40, false]);
  });

  test('a copy shows the same picture', () => {
    // An object with a class and a function of its own. The copy has to share it: toBe asks for
    // the very same object, not one that looks alike.
    class Drawn {
      name = 'a';
      frame = { x: 0, y: 0, w: 10, h: 10 };
      svg = () => '';
    }
    const picture = new Drawn();
    const top = show(<Sprite picture={picture} />);
    expect(game.root.add(clone(top)).the(Sprite).picture).toBe(picture);
  });

  test('a copy makes its own helpers, and leaves those of the original alone', () => {
    class Maker extends Component {
      helper: Node | null = null;
      readonly helpers: Node[] = [];
      override preload(): void {
        const made = new Node('helper');
        made.isMade = true;
        // Makes a helper only if there is none. A copy that took over the original's field would
        // therefore keep a node which hangs below somebody else.
        this.helper ??= this.node.add(made);
        this.helpers.push(this.helper);
      }
    }
    const top = game.root.add(new Node('top'));
    top.attach(Maker);
    const copy = game.root.add(clone(top));
    const { helper, helpers } = copy.the(Maker);
    // One helper in the list, and the copy is its parent: the array too has begun empty, without
    // the entry of the original.
    expect([helper?.parent, helpers]).toEqual([copy, [helper]]);
  });
});

test('steps are of one length whatever the screen does, and a long pause is dropped', () => {
  const after = (frames: number, seconds: number): number => {
    const before = game.steps;
    for (let i = 0; i < frames; i++) game.pass(seconds);
    return game.steps - before;
  };
  // About one second each time, cut into frames of different length. Even sixty frames of 0.0169,
  // which add up to 1.014 seconds, come to sixty whole steps.
  expect([after(120, 1 / 120), after(60, 0.0169), after(30, 1 / 30), after(45, 1 / 45)]).toEqual([60, 60, 60, 60]);
  // A whole minute in one frame brings six steps, a tenth of a second; the rest is never caught up
  // on.
  expect(after(1, 60)).toBe(6);
  // The game's clock follows its steps, so the dropped minute does not appear in it.
  expect(game.time).toBeCloseTo(game.steps * STEP);
});
