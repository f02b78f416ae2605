/*
 * Plays the panel inside an almost empty level, opened as a whole scene, and judges it by what a
 * player would see: the words of the clock, the finger, the popup and the level's result. Rewarded
 * videos are replaced by a counter that pays at once or not at all, and what is sent to the title
 * layer is collected in a list; both start afresh before each test. A test opens a level by its
 * id, sends it events or taps its buttons, lets seconds pass and then looks. Time passes through
 * the helpers that run the level, so the numbers given to them are part of what is tested.
 */
import { Popup, PopupBox } from 'art/components/ui/Popup';
import { classNamed, clip, Label, type Markup, type Node, playClip } from 'engine';
import { LevelCtrl_CommonResult, ListenerManager, ListenerType, Platforms_Android } from 'services';
import { type Level, openScene } from 'testing';
import { beforeEach, expect, test, vi } from 'vitest';
import { PANELS, type PanelLevel } from './specs';
import { PanelBar, TimeHintPanel } from './TimeHintPanel';
import type { TimeHintsystem } from './TimeHintsystem';

const ANSWER = '把蛋糕拖给妈妈';

/**
 * Counts videos that were begun, also those that earn nothing.
 */
let videos = 0;
/**
 * While this is false a video is counted, but its reward is not called.
 */
let isWatched = true;
/**
 * One entry for each OPENTITLELAYER, holding the arguments that came with it, such as [0, ANSWER].
 */
let answers: unknown[] = [];

beforeEach(() => {
  videos = 0;
  isWatched = true;
  answers = [];
  // The reward is called within the call itself, so its effects are there as soon as the tap has
  // been handled.
  vi.spyOn(Platforms_Android.prototype, 'showRewardedVideo').mockImplementation((reward) => {
    videos += 1;
    if (isWatched) reward();
  });
});

/** An empty level with its panel. */
class Empty {
  /**
   * The level is a parameter property and so is set before the body runs; the getter for the panel
   * already works here.
   */
  constructor(readonly level: Level) {
    ListenerManager.getInstance().register(ListenerType.OPENTITLELAYER, this.panel, (...told) => answers.push(told));
  }
  /**
   * Counts on the order in the panel's markup, where the level's own component stands before
   * StageUnits.
   */
  get panel(): TimeHintsystem {
    return this.level.at('timehintsystem').components[0] as TimeHintsystem;
  }
  get time(): string {
    return this.panel.timelabel.text;
  }
  get finger(): boolean {
    return this.level.sees('timehintsystem/guide/finger');
  }
  emit(event: string, ...more: unknown[]): void {
    this.level.root.emit(event, ...more);
  }
  run(seconds: number): Promise<void> {
    return this.level.run({ seconds });
  }
  tap(button: string): Promise<void> {
    return this.level.tap(`timehintsystem/${button}`);
  }
  /** Asks for a hint; gives what the panel's own popup says, and closes it. */
  async hint(): Promise<string | null> {
    await this.tap('hint');
    // Null covers several cases: the video was not watched, there is nothing to say, or this level
    // sends its answer to the title layer instead.
    if (!this.level.sees('timehintsystem/titleLayer')) return null;
    const { text } = this.level.at('timehintsystem/titleLayer/panel/text').the(Label);
    // The pauses give the popup time to open and to close. If it were still in sight at the next
    // call, an old text would pass for a new hint.
    await this.run(0.5);
    await this.tap('titleLayer/panel/close');
    await this.run(0.5);
    return text;
  }
}

/**
 * The width says in what units the level counts, and the height follows at 16 to 9: 720 gives
 * 1280, 1080 gives 1920. Further things go in before the panel, which has to stay the last child
 * of the root.
 */
const open = async (id: PanelLevel, answer = ANSWER, width = 720, things: Markup = null): Promise<Empty> => {
  const scene = (
    <node name="level" width={width} height={(width * 16) / 9}>
      <LevelCtrl_CommonResult />
      <node name="ui">
        <node name="dd" />
        <node name="xx" />
      </node>
      <PanelBar />
      {things}
      <TimeHintPanel level={id} />
    </node>
  );
  return new Empty(await openScene(scene, { player: 'quick', texts: { iconTitle: id, result: '', answer } }));
};

test('the countdown shows whole seconds and loses the level at zero', async () => {
  const it = await open('110_1');
  expect(it.time).toBe('倒计时:300s');
  // A little more than a second, so that the first tick has surely come.
  await it.run(1.1);
  expect(it.time).toBe('倒计时:299s');
  // By now 299.1 seconds are gone and 299 ticks counted, so one second is left and nothing is lost
  // yet.
  await it.run(298);
  expect(it.level.result).toBe(null);
  // The 300th tick brings the clock to zero. The loss comes a little later, as the clock first
  // waits for the level's last move; the remaining time leaves room for that.
  await it.run(2.5);
  expect([it.time, it.level.result]).toEqual(['倒计时:0s', 'lost']);
});

test.each(['', '无'])('a level with the answer "%s" has neither hint button nor finger', async (answer) => {
  const it = await open('516_52', answer);
  it.emit('SWITCHGUIDEHINT', true);
  // Far beyond the eight seconds after which a finger would come.
  await it.run(20);
  expect([it.level.sees('timehintsystem/hint'), it.finger]).toEqual([false, false]);
});

test('the finger comes after eight idle seconds, goes after five and comes back', async () => {
  const it = await open('516_42');
  await it.run(3);
  // Without an argument the event switches the finger on. The idle time counts from here and not
  // from the opening: seven seconds later, ten after the start, there is still no finger.
  it.emit('SWITCHGUIDEHINT');
  await it.run(7);
  expect(it.finger).toBe(false);
  await it.run(1.1);
  expect(it.finger).toBe(true);
  // That makes 13.1 seconds since the switch. The finger came at 8 and went at 13; the next one is
  // due at 21, and the run below ends at 21.1.
  await it.run(5);
  expect(it.finger).toBe(false);
  await it.run(8);
  expect(it.finger).toBe(true);
  it.emit('SWITCHGUIDEHINT', false);
  await it.run(20);
  expect(it.finger).toBe(false);
});

test('a finger that is put away early comes back eight seconds after it would have gone by itself', async () => {
  const it = await open('516_57');
  it.emit('SWITCHGUIDEHINT', true);
  // The finger has been there since second 8 and would leave at 13. Closing it at 10 doesn't move
  // the next one forward: it is due at 13 + 8 = 21, so there is none at 20.5 and one at 21.5.
  await it.run(10);
  it.emit('CLOSEGUIDE');
  expect(it.finger).toBe(false);
  await it.run(10.5);
  expect(it.finger).toBe(false);
  await it.run(1);
  expect(it.finger).toBe(true);
});

test('where the finger needs permission, the next stage brings it', async () => {
  const it = await open('516_24');
  it.emit('SWITCHGUIDEHINT', true);
  await it.run(20);
  expect(it.finger).toBe(false);
  it.emit('UPDATEHINT');
  // One second is enough: the stage doesn't start another eight idle seconds.
  await it.run(1);
  expect(it.finger).toBe(true);
});

// The number is how long to wait after the event. The switch starts a full idle time, while a new
// stage brings the finger almost at once.
test.each([
  ['SWITCHGUIDEHINT', 8.1],
  ['UPDATEHINT', 1.1],
])('where the finger has one switch, a bought hint turns it off and %s on again', async (event, seconds) => {
  const it = await open('516_21');
  it.emit('SWITCHGUIDEHINT', true);
  await it.hint();
  // Longer than a whole round of eight seconds without and five with the finger, so one that was
  // still switched on would have shown up.
  await it.run(14);
  expect(it.finger).toBe(false);
  it.emit(event);
  await it.run(seconds);
  expect(it.finger).toBe(true);
});

test('a finger that comes by itself hears no switch; it may stay until the player does something', async () => {
  for (const [id, stays] of [
    ['509_15', false],
    ['613', true],
  ] as const) {
    const it = await open(id);
    it.emit('SWITCHGUIDEHINT', false);
    await it.run(8.1);
    expect(it.finger).toBe(true);
    // At 14.1 seconds the first finger has had its five seconds and is gone, while that of 613 is
    // still there.
    await it.run(6);
    expect(it.finger).toBe(stays);
    // Asking for a hint counts as doing something, and puts away even the finger that stays.
    await it.hint();
    expect(it.finger).toBe(false);
    await it.level.close();
  }
});

test('the finger waits for the hand of the level itself', async () => {
  const it = await open('509_15', ANSWER);
  it.level.root.emit('guided', true);
  await it.run(10);
  expect(it.finger).toBe(false);
  // The idle time starts again when the level's hand is gone; the ten seconds before don't count.
  it.level.root.emit('guided', false);
  await it.run(8.1);
  expect(it.finger).toBe(true);
});

test.each([
  ['516_29', [1, 2, 2]],
  ['327_36', [1, 0, 2]],
] as const)('%s: stages come in turn, or by their number', async (id, expected) => {
  const it = await open(id);
  // The first event carries no number at all, the second 0, the third 2. For 516_29 a 0 means the
  // next stage, so 1 becomes 2; 327_36 takes it as stage 0. A 2 is the stage itself in both.
  const stages = [[], [0], [2]].map((number) => {
    it.emit('UPDATEHINT', ...number);
    return it.panel.hintstep;
  });
  expect(stages).toEqual(expected);
});

test('a finger for the first stage only', async () => {
  const it = await open('327_36');
  await it.run(9);
  expect(it.finger).toBe(true);
  it.emit('UPDATEHINT');
  // Puts away the finger of the first stage, so that one seen later could only be new.
  it.emit('CLOSEGUIDE');
  await it.run(20);
  expect(it.finger).toBe(false);
});

test('the countdown starts again for the next picture, unless the level has stopped it', async () => {
  const it = await open('327_51');
  await it.run(30);
  it.emit('next_graph');
  expect(it.time).toBe('倒计时:180s');
  await it.run(1);
  expect(it.time).toBe('倒计时:179s');
  it.emit('CLOSESETTIME');
  // The clock writes its full time again but starts no ticks, since it is decided. In the 200
  // seconds that follow, a running clock would have used up its 180 and lost the level.
  it.emit('next_graph');
  await it.run(200);
  expect([it.time, it.level.result]).toEqual(['倒计时:180s', null]);
});

test('a stopped countdown keeps its text, shows no new finger and sells no time', async () => {
  const it = await open('509_15');
  await it.run(2.1);
  it.emit('CLOSESETTIME');
  await it.tap('addtime');
  await it.run(200);
  expect([it.time, it.finger, videos, it.level.result]).toEqual(['倒计时:178s', false, 0, null]);
});

test.each<[string, (it: Empty) => void]>([
  ['won', (it) => it.level.root.the(LevelCtrl_CommonResult).onGameSucc()],
  ['lost', (it) => it.level.root.the(LevelCtrl_CommonResult).onGameFail()],
  ['decided, and its ending plays', (it) => it.emit('CLOSESETTIME')],
])('as soon as a level is %s, finger and clock are quiet', async (_, end) => {
  // The finger of this level doesn't leave by itself, so only the end can have removed it.
  const it = await open('613');
  await it.run(8.1);
  expect([it.time, it.finger]).toEqual(['倒计时:172s', true]);
  end(it);
  expect(it.finger).toBe(false);
  await it.run(12);
  expect([it.time, it.finger]).toEqual(['倒计时:172s', false]);
});

test('each video that is watched adds time', async () => {
  const it = await open('516_21');
  await it.tap('addtime');
  await it.tap('addtime');
  // Looked at before time goes on, because each "+60" is removed after its one second of floating.
  expect(it.level.texts.filter((text) => text === '+60')).toHaveLength(2);
  isWatched = false;
  await it.tap('addtime');
  await it.run(1);
  // Two watched videos make 180 + 60 + 60 = 300 seconds, and one has passed. The third video was
  // counted but added nothing.
  expect([it.time, videos]).toEqual(['倒计时:299s', 3]);
});

test('staged hints: a video for each stage, then as often as one likes; none where there is nothing to say', async () => {
  const it = await open('327_56');
  const ask = async () => [await it.hint(), videos];
  // Two stages, "first turn on the light" and "then open the window". After the second UPDATEHINT
  // the list has no entry left, and the button asks for no video.
  it.emit('ADDHINTLIST', ['先开灯', '再开窗']);
  isWatched = false;
  expect(await ask()).toEqual([null, 1]);
  isWatched = true;
  expect(await ask()).toEqual(['先开灯', 2]);
  expect(await ask()).toEqual(['先开灯', 2]);
  it.emit('UPDATEHINT');
  expect(await ask()).toEqual(['再开窗', 3]);
  it.emit('UPDATEHINT');
  expect(await ask()).toEqual([null, 3]);
  expect(answers).toEqual([]);
});

// Level 516_24 passes "无", which means "none", on to the title layer, but takes no video for it.
test.each([
  ['', []],
  ['无', [[0, '无']]],
])('the answer "%s" costs no video', async (answer, shown) => {
  const it = await open('516_24', answer);
  await it.tap('hint');
  expect([videos, answers]).toEqual([0, shown]);
});

test('the popup sells the whole answer each time', async () => {
  const it = await open('327_56');
  it.emit('ADDHINTLIST', ['先开灯']);
  await it.tap('hint');
  await it.tap('titleLayer/panel/answer');
  await it.tap('titleLayer/panel/answer');
  // One video for the hint and one for each tap on the answer; unlike a hint, the answer has to be
  // paid for again.
  expect([videos, answers]).toEqual([3, Array(2).fill([0, ANSWER])]);
});

test('a free hint pays for the hint that it shows, also after the level has gone on, and leaves the finger', async () => {
  const it = await open('327_56');
  const use = vi.fn();
  it.emit('ADDHINTLIST', ['先开灯', '再开窗']);
  it.emit('SWITCHGUIDEHINT', true);
  // Offered in the first stage but spent in the second. The offer made twice is used once, and the
  // second look at the same hint costs nothing.
  it.panel.offerFreeHint(use);
  it.panel.offerFreeHint(use);
  it.emit('UPDATEHINT');
  expect([await it.hint(), await it.hint()]).toEqual(['再开窗', '再开窗']);
  expect([videos, use.mock.calls.length]).toEqual([0, 1]);
  await it.run(8.1);
  expect(it.finger).toBe(true);
});

test('a free hint that comes during a video stays with the player', async () => {
  const it = await open('516_24');
  const use = vi.fn();
  // Replaces the counting video of the set-up. The offer sets the badge to free before the reward
  // clears it, so the second tap finds nothing to pay and the player's free hint is not spent.
  vi.mocked(Platforms_Android.prototype.showRewardedVideo).mockImplementation((reward) => {
    it.panel.offerFreeHint(use);
    reward();
  });
  for (const _ of ['bought', 'seen again']) await it.tap('hint');
  expect([answers.length, use.mock.calls.length]).toEqual([2, 0]);
});

test('the hint makes room at the foot of the screen, even on its way in, and the finger stays on it', async () => {
  const it = await open('511_14');
  const [hint, finger] = ['hint', 'guide'].map((name) => it.level.at(`timehintsystem/${name}`));
  // The clip moves the button from 400 below its place up to it while the floor is being told, and
  // has ended by the time the places are read.
  void playClip(hint as Node, clip({ y: { 0: -400, 0.5: 0 } }, { onTop: true }));
  await it.run(0.1);
  for (const top of [-300, -400]) it.level.root.bubble('floor', top);
  await it.run(0.5);
  // The floor told last decides: the hint stands 68 above -400. The finger keeps its 24 above the
  // hint.
  expect([hint?.y, finger?.y].map((y = 0) => Math.round(y))).toEqual([-332, -308]);
});

test('the panel gets dark below a popup of the level, and a hint can be read in front of that', async () => {
  const it = await open('327_56', ANSWER, 720, <PopupBox name="letter" isBreak />);
  const lights = () => ['hint', 'titleLayer'].map((piece) => it.level.at(`timehintsystem/${piece}`).opacity);
  it.emit('ADDHINTLIST', ['先开灯']);
  it.level.at('letter').the(Popup).open();
  await it.run(1);
  // The list is filled from left to right, so the lights are read after the hint was closed, while
  // the letter is still open. The pieces of the panel are dimmed one by one; its own popup keeps
  // full light.
  expect([await it.hint(), lights()]).toEqual(['先开灯', [75, 255]]);
  await it.level.tap('letter/panel/close');
  await it.run(0.5);
  expect(lights()).toEqual([255, 255]);
});

test('restart brings the level anew, also while something is read', async () => {
  const it = await open('110_1', ANSWER, 720, <PopupBox name="letter" isBreak />);
  await it.run(5);
  it.level.at('letter').the(Popup).open();
  await it.tap('restart');
  // The getter looks the panel up by its path each time, so it can read the one that comes with
  // the new level.
  await it.level.until(() => it.time === '倒计时:300s');
});

test('a tap on the panel is no move in the level, one beside its buttons is', async () => {
  const it = await open('750_5');
  const swap = vi.fn();
  it.level.root.on('touchStart', swap);
  for (const button of ['hint', 'addtime', 'restart']) await it.tap(button);
  expect(swap).toHaveBeenCalledTimes(0);
  // Shows that the listener does work, and that the silence before was due to the buttons.
  await it.level.tap({ x: 540, y: 200 });
  expect(swap).toHaveBeenCalledTimes(1);
});

test.each([
  ['what lies below the stage has a shelf', -560, true],
  ['what stands on the stage needs none', -400, false],
])('%s', async (_, y, hasShelf) => {
  const { level } = await open('110_1', ANSWER, 720, <node name="cup" y={y} width={100} height={80} />);
  // The markup of the shelf starts out inactive, so it is in sight only if something has turned it
  // on.
  expect(level.sees('panelbar/ground')).toBe(hasShelf);
});

test('it looks the same in a level that counts in other units', async () => {
  const boxes = async (width: number) => {
    const { level } = await open('110_1', ANSWER, width);
    await level.run({ seconds: 0.1 });
    return ['panelbar/ground', 'timehintsystem/time', 'timehintsystem/hint'].map((path) => {
      const { x, y } = level.at(path).toWorld();
      return [Math.round(x), Math.round(y), Math.round(level.at(path).worldBox().width)];
    });
  };
  // In a level 1080 wide StageUnits scales the panel by 1080 / 720 = 1.5, which makes up for the
  // smaller units. The boxes are compared in world units, where both have to agree.
  expect(await boxes(1080)).toEqual(await boxes(720));
});

test.each(Object.entries(PANELS))('%s: the panel does what its record says', async (id, spec) => {
  const it = await open(id as PanelLevel);
  expect([it.time, it.level.sees('timehintsystem/restart'), it.panel.isshowhint]).toEqual([`倒计时:${spec.totalTime}s`, spec.hasRestart, false]);
  await it.run(8.1);
  expect(it.finger).toBe(spec.isopenguidehint);
  it.emit('ADDHINTLIST', ['先开灯']);
  expect([await it.hint(), answers.length]).toEqual(spec.hinttype === 1 ? ['先开灯', 0] : [null, 1]);
  await it.tap('addtime');
  // Leaves two seconds instead of playing through minutes: after one more the level still goes on,
  // and within the next three it is lost.
  it.panel.usedTime = spec.totalTime + spec.addtime - 2;
  await it.run(1);
  expect(it.level.result).toBe(null);
  await it.run(3);
  expect(it.level.result).toBe('lost');
});

// The names follow no common pattern, so each is looked up as it is written.
test.each([
  ['TimeHintsystem_516_65', 300],
  ['lv624_TimeHintsystem', 180],
  ['TimeHintsystem_610', 300],
])('%s is known by its name', (name, seconds) => {
  const kind = classNamed(name) as typeof TimeHintsystem;
  expect(new kind().totalTime).toBe(seconds);
});
