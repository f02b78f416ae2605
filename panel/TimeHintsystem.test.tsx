/*
 * Runs the panel inside a small model of the shell's tree and moves the game on by single frames,
 * so a test reads its results right after a call, without waiting. Videos and the message bus are
 * replaced: the one counts and pays at will, the other keeps what is meant for the title layer and
 * passes nothing on. Each test begins with a reset game and ends with a check that the engine has
 * noted no problems. The helper that opens a level hands out the panel, ways to act on it and what
 * is in sight.
 */
import { build, classNamed, game, Label, type Node, problems } from 'engine';
import { GameGlobal, LevelCtrl_CommonResult, ListenerManager, ListenerType, levelEntry, VideoManager } from 'services';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { HintPopup } from './HintPopup';
import { PANELS, type PanelLevel } from './specs';
import { TimeHintPanel } from './TimeHintPanel';
import type { TimeHintsystem } from './TimeHintsystem';

const ANSWER = '把蛋糕拖给妈妈';
const bus = ListenerManager.getInstance();

const empty = (level: PanelLevel) => (
  <node name="game">
    <node name="top">
      <node name="btn_hint" />
    </node>
    <node name="levelContent">
      <node name="level" width={720} height={1280}>
        <LevelCtrl_CommonResult />
        <node name="ui">
          <node name="dd" />
          <node name="xx" />
        </node>
        <TimeHintPanel level={level} />
      </node>
    </node>
  </node>
);

/** An empty level with its panel, and what a player sees and does there. */
const open = (level: PanelLevel, answer = ANSWER) => {
  // The answer is handed over through this global alone, so it has to be there before the level is
  // built.
  GameGlobal.currLevelData = { ...levelEntry(level), answer };
  const screen = game.root.add(build(empty(level)));
  const root = screen.at('levelContent/level');
  const panel = root.at('timehintsystem').components[0] as TimeHintsystem;
  // The spy lets the real method run and just counts its calls.
  const onGameFail = vi.spyOn(root.the(LevelCtrl_CommonResult), 'onGameFail');
  return {
    screen,
    panel,
    onGameFail,
    emit: (event: string, ...args: unknown[]) => root.emit(event, ...args),
    // Sixty frames make a second, so 1.1 seconds are 66 steps. Each step moves the whole game,
    // including any other level that is open.
    run: (seconds: number) => {
      for (let i = 0; i < Math.round(seconds * 60); i++) game.step();
    },
    tap: (node: Node | null | undefined) => {
      // Without a node the touch goes to -1, -1 rather than stopping the test with an error.
      const point = node?.toWorld() ?? { x: -1, y: -1 };
      game.touches.put('start', point);
      game.touches.put('end', point);
      // One frame passes with each tap, which adds a sixtieth of a second to the test's time.
      game.step();
    },
    get time() {
      return panel.timelabel.at('lbl').the(Label).text;
    },
    get finger() {
      return panel.timeguideNode.active;
    },
    // Null when the level has no popup as well as when it is hidden.
    get popup() {
      const popup = panel.titleLayer;
      return popup?.node.active ? popup.titleLabel.text : null;
    },
  };
};

let videos = 0;
let titles: unknown[] = [];
let isWatched = true;

beforeEach(() => {
  game.reset();
  vi.spyOn(console, 'log').mockImplementation(() => {});
  videos = 0;
  titles = [];
  isWatched = true;
  vi.spyOn(VideoManager.prototype, 'showVideo').mockImplementation((reward) => {
    videos += 1;
    if (isWatched) reward();
  });
  // Nobody who is registered hears anything while this stands in. For the title layer the
  // arguments are kept without the type.
  vi.spyOn(bus, 'trigger').mockImplementation((type, ...args) => {
    if (type === ListenerType.OPENTITLELAYER) titles.push(args);
  });
});
afterEach(() => {
  // Comes before the check, so that a failing check doesn't leave the replacements to the next
  // test.
  vi.restoreAllMocks();
  expect(problems).toEqual([]);
});

test('the countdown shows whole seconds and fails the level once', () => {
  const level = open('110_1');
  expect(level.time).toBe('倒计时:300s');
  level.run(1.1);
  expect(level.time).toBe('倒计时:299s');
  // At 301.1 seconds the clock is past its end, yet the loss may have been reported just once.
  level.run(300);
  expect(level.time).toBe('倒计时:0s');
  expect(level.onGameFail).toHaveBeenCalledTimes(1);
});

test('a level without an answer has neither hint button nor finger', () => {
  for (const answer of ['', '无']) {
    const level = open('516_52', answer);
    level.emit('SWITCHGUIDEHINT', true);
    level.run(30);
    expect([level.panel.hintbtn.active, level.finger]).toEqual([false, false]);
    // Otherwise the first level would still be in the tree, and run along, while the second is
    // tested.
    level.screen.destroy();
  }
});

test('the shell hides its own hint button, and the panel its finger', () => {
  const level = open('110_1');
  level.run(0.1);
  expect([level.screen.at('top/btn_hint').active, level.finger]).toEqual([false, false]);
});

test('the finger comes after eight idle seconds, goes after five and comes back', () => {
  const level = open('516_42');
  level.run(3);
  level.emit('SWITCHGUIDEHINT');
  level.run(7);
  expect(level.finger).toBe(false);
  // 8.1 seconds after the switch, which came at second 3; what passed before it doesn't count.
  level.run(1.1);
  expect(level.finger).toBe(true);
  level.run(5);
  expect(level.finger).toBe(false);
  level.run(8);
  expect(level.finger).toBe(true);
  level.emit('SWITCHGUIDEHINT', false);
  level.run(20);
  expect(level.finger).toBe(false);
});

test('a finger that is put away early comes back eight seconds after it would have gone by itself', () => {
  const level = open('516_57');
  level.emit('SWITCHGUIDEHINT', true);
  level.run(10);
  level.emit('CLOSEGUIDE');
  // The hand has to be back at its starting point as well, so that its next movement doesn't begin
  // where this one was broken off.
  expect([level.finger, level.panel.timeguideNode.at('finger').position]).toEqual([false, { x: 0, y: 0 }]);
  level.run(10.5);
  expect(level.finger).toBe(false);
  // Second 21.5. The finger would have left at 13 and is due eight seconds later, at 21.
  level.run(1);
  expect(level.finger).toBe(true);
});

test('where the finger needs permission, the next stage brings it', () => {
  const level = open('516_24');
  level.emit('SWITCHGUIDEHINT', true);
  level.run(20);
  expect(level.finger).toBe(false);
  level.emit('UPDATEHINT');
  level.run(1);
  expect(level.finger).toBe(true);
});

test('where the finger has one switch, a bought hint turns it off and the level turns it on again', () => {
  const level = open('516_21');
  level.run(0.1);
  level.emit('SWITCHGUIDEHINT', true);
  // The hint is bought right after the switch, before a finger has come; it still keeps one from
  // coming in the 20 seconds below.
  level.tap(level.panel.hintbtn);
  level.run(20);
  expect(level.finger).toBe(false);
  level.emit('SWITCHGUIDEHINT', true);
  level.run(8.1);
  expect(level.finger).toBe(true);
  // This hint is paid for already. Looking again takes no second video and leaves the switch on:
  // the finger goes at 13 seconds and is back at 21, just before the run ends.
  level.tap(level.panel.hintbtn);
  level.run(13.1);
  expect([level.finger, videos]).toEqual([true, 1]);
});

test('a finger that comes by itself hears no switch; it may stay until the player does something', () => {
  // Both levels are open at once, and running one runs the other. That is why only the first is
  // told to run below.
  const [leaving, staying] = [open('509_15'), open('613')];
  leaving.emit('SWITCHGUIDEHINT', false);
  staying.emit('SWITCHGUIDEHINT', false);
  leaving.run(8.1);
  expect([leaving.finger, staying.finger]).toEqual([true, true]);
  leaving.run(6);
  expect([leaving.finger, staying.finger]).toEqual([false, true]);
  // The finger that outlasts its five seconds still obeys this event.
  staying.emit('CLOSEGUIDE');
  expect(staying.finger).toBe(false);
});

test('stages: without a number, and mostly with 0, it is the next one', () => {
  const stages = (level: PanelLevel): number[] => {
    const { emit, panel } = open(level);
    return [undefined, 0, 2].map((stage) => {
      // Leaves the argument out altogether where there is no number, instead of sending undefined.
      emit('UPDATEHINT', ...(stage === undefined ? [] : [stage]));
      return panel.hintstep;
    });
  };
  expect(stages('516_29')).toEqual([1, 2, 2]);
  // Here 0 is a stage like any other and leads back from 1 to the first.
  expect(stages('327_36')).toEqual([1, 0, 2]);
});

test('a finger for the first stage only', () => {
  const level = open('327_36');
  level.run(9);
  expect(level.finger).toBe(true);
  level.emit('UPDATEHINT');
  // The finger of the first stage is in sight at this point; without this it could be taken for a
  // new one.
  level.emit('CLOSEGUIDE');
  level.run(20);
  expect(level.finger).toBe(false);
});

test('the countdown starts again for the next picture, unless the level has stopped it', () => {
  const level = open('327_51');
  level.run(30);
  level.emit('next_graph');
  expect(level.time).toBe('倒计时:180s');
  level.run(1);
  expect(level.time).toBe('倒计时:179s');
  level.emit('CLOSESETTIME');
  // The full time is shown again, but a decided clock doesn't tick. The 200 seconds after it would
  // be enough to lose a level of 180.
  level.emit('next_graph');
  level.run(200);
  expect([level.time, level.onGameFail.mock.calls.length]).toEqual(['倒计时:180s', 0]);
});

test('a stopped countdown keeps its text, shows no new finger, and sells no time', () => {
  const level = open('509_15');
  level.run(2.1);
  level.emit('CLOSESETTIME');
  level.tap(level.panel.addtimebtn);
  // More than the 178 seconds that were left, so a clock still running would have failed the
  // level.
  level.run(200);
  expect([level.time, level.finger, videos, level.onGameFail.mock.calls.length]).toEqual(['倒计时:178s', false, 0, 0]);
});

test('each video adds time', () => {
  const level = open('516_21');
  level.run(1.1);
  level.tap(level.panel.addtimebtn);
  level.tap(level.panel.addtimebtn);
  // The gains are the last children of the pill, added one for each video, and are removed after a
  // second.
  expect(level.panel.timelabel.children.slice(-2).map((gain) => gain.the(Label).text)).toEqual(['+60', '+60']);
  level.run(1);
  // Two videos raise 180 seconds to 300, and two ticks have passed by now.
  expect(level.time).toBe('倒计时:298s');
  isWatched = false;
  level.tap(level.panel.addtimebtn);
  expect(level.panel.totalTime).toBe(300);
});

test('staged hints: a video for each stage, then as often as one likes; none without a text', () => {
  const level = open('327_56');
  level.run(0.1);
  level.emit('ADDHINTLIST', ['先开灯', '再开窗']);
  isWatched = false;
  level.tap(level.panel.hintbtn);
  expect([level.popup, videos]).toEqual([null, 1]);
  isWatched = true;
  level.tap(level.panel.hintbtn);
  // The second tap finds the hint paid for, so the count stays at 2: one video broken off and one
  // watched.
  level.tap(level.panel.hintbtn);
  expect([level.popup, videos]).toEqual(['先开灯', 2]);
  level.emit('UPDATEHINT');
  level.tap(level.panel.hintbtn);
  expect([level.popup, videos]).toEqual(['再开窗', 3]);
  level.emit('UPDATEHINT');
  level.tap(level.panel.hintbtn);
  // The list has no third text, so the last tap takes no video and sends nothing to the title
  // layer either.
  expect([videos, titles]).toEqual([3, []]);
});

test('the popup sells the whole answer each time, and closes', () => {
  const level = open('327_56');
  level.run(0.1);
  level.emit('ADDHINTLIST', ['先开灯']);
  level.tap(level.panel.hintbtn);
  // The popup grows for 0.6 seconds, and its buttons reach their places only at full size.
  level.run(1);
  const popup = level.panel.titleLayer as HintPopup;
  level.tap(popup.answerbtn);
  level.tap(popup.answerbtn);
  expect([videos, titles]).toEqual([
    3,
    [
      [0, ANSWER],
      [0, ANSWER],
    ],
  ]);
  level.tap(popup.btn_close);
  // Shrinking takes 0.4 seconds, and the popup becomes inactive at its end.
  level.run(0.5);
  expect(level.popup).toBe(null);
});

test('a free hint pays for the hint that it shows, also after the level has gone on', () => {
  const level = open('327_56');
  const use = vi.fn();
  // Offered before there is any hint, and twice. The new stage leaves the offer standing, the
  // first tap spends it once and the second is free of charge.
  level.panel.offerFreeHint(use);
  level.panel.offerFreeHint(use);
  level.emit('ADDHINTLIST', ['先开灯', '再开窗']);
  level.emit('SWITCHGUIDEHINT', true);
  level.emit('UPDATEHINT');
  level.tap(level.panel.hintbtn);
  level.tap(level.panel.hintbtn);
  expect([level.popup, videos, use.mock.calls.length]).toEqual(['再开窗', 0, 1]);
  level.run(8.1);
  expect(level.finger).toBe(true);
});

test('restart asks the shell for a new level', () => {
  const level = open('110_1');
  level.run(0.1);
  level.tap(level.panel.Restartbtn);
  level.run(0.1);
  // The bus is replaced, so the request is all there is to see; no level is built anew.
  expect(bus.trigger).toHaveBeenCalledWith(ListenerType.RESTART_GAME);
});

test('a tap on the panel is no move in the level', () => {
  const level = open('750_5');
  const swap = vi.fn();
  level.panel.levelNode?.on('touchStart', swap);
  level.run(0.1);
  for (const button of [level.panel.hintbtn, level.panel.addtimebtn]) level.tap(button);
  // The two videos prove that both taps hit their buttons, so the silence of the level isn't due
  // to a miss.
  expect([swap.mock.calls.length, videos]).toEqual([0, 2]);
});

test.each(Object.entries(PANELS))('%s: the panel does what its record says', (name, spec) => {
  const level = open(name as PanelLevel);
  const { panel } = level;
  expect([level.time, panel.Restartbtn !== null, panel.isshowhint]).toEqual([`倒计时:${spec.totalTime}s`, spec.hasRestart, false]);
  level.run(8.1);
  expect(level.finger).toBe(spec.isopenguidehint);
  level.emit('ADDHINTLIST', ['先开灯']);
  level.tap(panel.hintbtn);
  expect([level.popup, titles]).toEqual(spec.hinttype === 1 ? ['先开灯', []] : [null, [[0, ANSWER]]]);
  level.tap(panel.addtimebtn);
  // With the 8.1 seconds above this ends 0.9 before the time is up: for 180 + 60 seconds it runs
  // 231, which makes 239.1. The one second that follows crosses the end at 240.
  level.run(spec.totalTime + spec.addtime - 9);
  expect(level.onGameFail).toHaveBeenCalledTimes(0);
  level.run(1);
  expect(level.onGameFail).toHaveBeenCalledTimes(1);
});

test.each([
  ['TimeHintsystem_516_65', 300],
  ['lv624_TimeHintsystem', 180],
  ['TimeHintsystem_610', 300],
])('%s is known by its name', (name, seconds) => {
  const kind = classNamed(name) as typeof TimeHintsystem;
  expect(new kind().totalTime).toBe(seconds);
});
