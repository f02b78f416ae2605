/*
 * Checks both ways to end a level: through the common result, and through a controller that does
 * it itself. Each test moves the clock in steps around the length of the mark's show and compares
 * the marks with the events that reached the shell.
 */
import { Component, game, type Node } from 'engine';
import { run, show } from 'testing/small';
import { beforeEach, expect, test } from 'vitest';
import { ListenerManager, ListenerType } from './ListenerManager';
import { LevelCtrl_CommonResult, LevelUIBase } from './levelEnd';

/**
 * Only the owner for the handlers, since the bus registers nothing without a component.
 */
class Shell extends Component {}
class Finder extends LevelUIBase {
  override load() {
    this.dd = this.node.at('ui/dd');
    this.xx = this.node.at('ui/xx');
  }
}

let level: Node;
let heard: string[];

beforeEach(() => {
  heard = [];
  const shell = game.root.attach(Shell);
  for (const event of [ListenerType.SUCCESS_LAYER, ListenerType.FAIL_LAYER])
    ListenerManager.getInstance().register(event, shell, () => heard.push(event));
  level = show(
    <node name="level">
      <LevelCtrl_CommonResult />
      <Finder />
      <node name="ui">
        <node name="dd" x={9} opacity={0} />
        <node name="xx" opacity={0} />
      </node>
    </node>,
  );
});

test('the first end counts, and the shell hears of it when the mark is gone', () => {
  const result = level.the(LevelCtrl_CommonResult);
  result.onGameSucc();
  // The mark waits 0.2 seconds and grows for 0.3, so at 0.6 it has its full size. It holds until
  // 1.25, which is why nothing is heard at 1.2.
  run(0.6);
  result.onGameFail();
  result.onGameSucc();
  expect([level.at('ui/dd').scale, level.at('ui/dd').opacity, level.at('ui/xx').opacity]).toEqual([1.5, 255, 0]);
  run(0.6);
  expect(heard).toEqual([]);
  run(2);
  expect([heard, level.at('ui/dd').scale]).toEqual([['SUCCESS_LAYER'], 0]);
});

test('whoever leaves before the mark is gone sees no popup', () => {
  level.the(LevelCtrl_CommonResult).onGameFail();
  // A lost level's mark takes 0.3 + 0.75 = 1.05 seconds, so the level goes just before the shell
  // would be told.
  run(0.9);
  level.destroy();
  run(2);
  expect(heard).toEqual([]);
});

test('a controller that ends its level itself shows its marks more slowly', () => {
  const finder = level.the(Finder);
  finder.GameWin();
  // Here growing takes 1 second and holding 0.5: at 1.2 the mark is full and moved from 9 to 0,
  // and at 1.6 the shell knows.
  run(1.2);
  expect([level.at('ui/dd').scale, level.at('ui/dd').x, heard]).toEqual([1, 0, []]);
  run(0.4);
  finder.GameFail();
  run(1.6);
  expect(heard).toEqual(['SUCCESS_LAYER', 'FAIL_LAYER']);
});
