/*
 * Changes small trees, steps the game and compares the order in which hooks run. Diary components
 * write their hooks into one shared log, which the tests cut by position or empty to look at one
 * phase alone. Hooks up to enable run while the tree is being changed; start, update and the end
 * of destroyed nodes wait for game.step().
 */
import { show } from 'testing/small';
import { beforeEach, expect, test, vi } from 'vitest';
import { Component, game, problems } from './index';

let log: string[] = [];
beforeEach(() => {
  log = [];
});

/** Writes down its hooks. */
class Diary extends Component {
  label = '';
  private say(hook: string): void {
    // The label tells apart two diaries on the same node, which would otherwise write the same
    // name.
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
  // Three awake diaries with three hooks each make nine entries, so the starts begin at index 9
  // and what the hidden node writes at 12.
  expect(log).toEqual(['preload', 'load', 'enable'].flatMap((hook) => [`a ${hook}`, `a2 ${hook}`, `b ${hook}`]));
  game.step();
  expect(log.slice(9)).toEqual(['a start', 'a2 start', 'b start']);
  game.root.at('a/hidden').active = true;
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
  expect(log).toEqual(['b disable', 'b enable']);
  top.destroy();
  expect(top.isAlive).toBe(false);
  expect(log).toHaveLength(2);
  game.step();
  // Only the last two entries count here: the step may write others before it buries the node.
  expect(log.slice(-2)).toEqual(['b disable', 'b unload']);
  expect(game.root.children).toEqual([]);
});

test('who is destroyed is not woken up any more, though all around may go to sleep and wake in the same step', () => {
  const top = show(
    <node name="a">
      <node name="b">
        <Diary />
      </node>
    </node>,
  );
  top.at('b').destroy();
  log = [];
  top.active = false;
  top.active = true;
  game.step();
  // Going to sleep has already disabled b, so its burial adds only the unload. It never started,
  // because a component that is not running is passed over when starts are run.
  expect(log).toEqual(['b disable', 'b unload']);
});

test('a node that hides itself while loading is neither enabled nor started until it is shown', () => {
  class Shy extends Diary {
    override load() {
      super.load();
      // This happens between load and enable of the same call, so enable finds the node inactive
      // and does nothing. Showing it later does not load it again.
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
  vi.spyOn(console, 'error').mockImplementation(() => {});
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
  // The splice also empties the shared list, so that this expected error does not stay behind in
  // it.
  expect(problems.splice(0)).toEqual(['a/b [Broken]: update: ouch']);
  expect(log).toContain('b start');
  expect(node.isAlive).toBe(true);
});
