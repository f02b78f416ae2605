/*
 * Plays small cleaning levels as a player would, with taps, drags and waiting, and looks at what
 * the nodes and the level tell afterwards. A touch moves the tool, the task on the step judges it
 * and sends its news up the tree, and `LC_cleanKZ` on the root moves the bar or goes on to the
 * next step. `open` builds a level with a single step, so there a finished step is also the end of
 * the level. Many waits are chosen to fall just before or just after the end of a tween or a
 * timer; whoever changes a duration in a behaviour has to change them, too.
 */
import { ClipPlayer, clip, game, insidePolygon, type Markup, Mask, type Node, type Point, Shape, Sprite } from 'engine';
import { type Level, openScene } from 'testing';
import { describe, expect, test } from 'vitest';
import { LC_cleanKZ } from './LC_cleanKZ';
import { Task_MoveTool_cleanKZ, Task_MoveTool_nAni_cleanKZ, Tool_MoveTool_cleanKZ } from './moveTool';
import { Signs } from './Signs';
import { Task_ChangeState_cleanKZ, Task_Click_cleanKZ, Task_Wait_cleanKZ } from './simpleTasks';
import { Ani_disable_splash, Ani_PosiShow } from './slides';
import { Task_Eraser_cleanKZ } from './Task_Eraser_cleanKZ';
import { PlasterTaskData, Task_Plaster_cleanKZ } from './Task_Plaster_cleanKZ';
import { Obj_ef_Contact_Opacity, Tool_ef_Obj, Tool_ef_Opacity, Tool_Vice } from './toolEffects';

/**
 * `ToolTask` listens on "core/touchNode" and slides "core" after the tool, so both names must
 * stay. For an eraser the width and height matter as well: a quarter of the width is the distance
 * between its points, and the height is the thickness of its stroke.
 */
const Tool = ({ children, ...place }: { x?: number; y?: number; width?: number; height?: number; children?: Markup }): Markup => (
  <node name="tool" {...place}>
    {children}
    <node name="core">
      <node name="touchNode" width={60} height={60} />
    </node>
  </node>
);

/** A level of one step, whose canvas units are 1.5 of its own. */
const open = async (task: Markup): Promise<Level> => {
  const level = await openScene(
    <node name="level" width={720} height={1280}>
      <LC_cleanKZ taskArr={['step']} titleArr={['擦']} />
      <node name="step">{task}</node>
      <Signs />
    </node>,
    { player: 'quick' },
  );
  // A tool gets its listeners from a timer, even with a delay of 0, and the bar is set to 0 by
  // another. Without this moment the first touch would find nobody listening.
  await level.run({ seconds: 0.05 });
  return level;
};
const steps = (level: Level): number => level.root.the(LC_cleanKZ).currProgress;
/**
 * Reads the first component on the node of the bar; if that has no value, the answer is 0.
 */
const progress = (level: Level): number => level.at('progressBar').components.map((one) => (one as unknown as { value: number }).value)[0] ?? 0;
/**
 * Fingers and crosses are given in units of the canvas, while the tests think in units of the
 * level.
 */
const canvas = (level: Level, { x, y }: Point): Point => level.root.toWorld({ x, y });

test('steps come one after the other, and after the last one the level is won once', async () => {
  const level = await openScene(
    <node name="level" width={720} height={1280}>
      <LC_cleanKZ taskArr={['a', 'b', 'c']} titleArr={['甲', '乙', '丙']} />
      <node name="a">
        <Task_Wait_cleanKZ delayTime={1} />
        <Ani_disable_splash />
      </node>
      <node name="b" width={90} height={90}>
        <Task_Click_cleanKZ btn="b" isShowSplash_comp />
      </node>
      <node name="c">
        <Task_Wait_cleanKZ />
      </node>
      <Signs />
    </node>,
    { player: 'quick' },
  );
  const shown = () => ['a', 'b', 'c'].filter((name) => level.at(name).active).join();
  expect([shown(), level.texts.includes('甲'), level.at('progressBar').opacity]).toEqual(['a', true, 0]);
  // Just past the second that the first step waits: the splash has started from 255 and has hardly
  // begun its fade of one second.
  await level.run({ seconds: 1.02 });
  expect([shown(), level.at('splash').opacity > 200]).toEqual(['b', true]);
  await level.tap('b');
  expect([shown(), level.texts.includes('丙')]).toEqual(['c', true]);
  await level.run({ seconds: 2.02 });
  const succeeded = () => [shown(), level.at('succ').active, level.at('dd').active, level.result];
  // After the last step `currProgress` is 3, which is no place in the list, so no step is active.
  // The tick and the result are still to come.
  expect(succeeded()).toEqual(['', true, false, null]);
  // A late report must change nothing: `onAddProgress` returns before the sound, which is why
  // three are counted at the end and not four.
  level.at('a').bubble('KZ_CLEAN_COMPONE', undefined);
  // Falls between 3 s, when the tick appears and the screen is told, and 3.5 s, when the tick goes
  // again.
  await level.run({ seconds: 3.4 });
  expect(succeeded()).toEqual(['', true, true, 'won']);
  expect(level.sounds.filter((name) => name === 'findword_success').length).toBe(3);
});

test('a cross marks a point of the canvas', async () => {
  const level = await open(null);
  level.at('step').bubble('KZ_XX', canvas(level, { x: 100, y: -50 }));
  // The cross has grown for 0.6 s and settled for 0.1 s. It then rests for 0.5 s and shrinks for
  // 0.2 s, so 1.5 s in all are enough to see it gone.
  await level.run({ seconds: 0.7 });
  const cross = level.at('xx');
  expect([Math.round(cross.x), Math.round(cross.y), cross.active, Math.round(cross.scale * 10)]).toEqual([100, -50, true, 10]);
  await level.run({ seconds: 0.8 });
  expect(cross.scale).toBe(0);
});

describe('an eraser', () => {
  // The scale of the size node is that of the level on the canvas. A drag is divided by it, so 150
  // units of the canvas move the tool by 100 and it stays under the finger.
  const wipe = (width: number, height: number, sound = '') =>
    open(
      <>
        <Task_Eraser_cleanKZ sizeNode="step/size" tool="step/tool" audioNameKey={sound} toolWorkingAngle={20} />
        <node name="size" width={width} height={height} scale={1.5} />
        <node name="mask" width={width} height={height}>
          <Mask by="forms" inverted />
        </node>
        <Tool x={-300} width={80} height={40}>
          <Tool_ef_Opacity node_opacity="./dirt" />
          <Tool_ef_Obj node_obj="./foam" isNotHide={false} />
          <node name="dirt" />
          <node name="foam" />
        </Tool>
      </>,
    );
  const task = (level: Level) => level.at('step').the(Task_Eraser_cleanKZ);

  test('lays its points out in columns', async () => {
    const level = await wipe(400, 300);
    const { cleanPos } = task(level);
    // The step is 80 / 4 = 20, which gives 20 columns and 15 rows. The top row, at y 150, lies on
    // the edge of the area and is dropped, so 14 remain, from 130 down to -130.
    expect([cleanPos.length, cleanPos[0], cleanPos.at(-1)]).toEqual([20 * 14, { x: -200, y: 130 }, { x: 180, y: -130 }]);
  });

  test('leaves no gap on the quickest swipe, and sounds as long as it rubs', async () => {
    const level = await wipe(400, 300, 'lv316_wipe');
    const finger = await level.touch('step/tool/core/touchNode');
    // 600 units in 0.04 s leave very few moves, so both the strokes and the swept boxes have to
    // bridge long distances.
    await finger.moveTo(canvas(level, { x: 300, y: 0 }), { seconds: 0.04 });
    const { forms } = level.at('step/mask').the(Mask);
    const way = Array.from({ length: 60 }, (_, i) => ({ x: i * 10 - 300, y: 0 }));
    expect(way.filter((point) => !forms.some((form) => insidePolygon(point, form)))).toEqual([]);
    // Turned by 20 degrees, the tool of 80 by 40 reaches about 32 up and down. That takes in the
    // rows at 30, 10, -10 and -30, in all 20 columns.
    expect(task(level).cleanPosCount).toBe(20 * 4);
    expect([level.at('step/tool').angle, level.at('step/tool/foam').opacity, level.records.heard.sounding('effects')]).toEqual([
      20,
      255,
      ['lv316_wipe'],
    ]);
    await finger.lift();
    expect([level.at('step/tool').x, level.at('step/tool/foam').opacity, level.records.heard.sounding('effects')]).toEqual([0, 0, []]);
    // 80 of 280 points are far from the 252 that fill the bar, so lifting the finger just puts the
    // tool back to x 0.
    expect(steps(level)).toBe(0);
  });

  test('is done when more than nine tenths are clean and the finger is lifted', async () => {
    const level = await wipe(200, 30);
    // 10 columns and 2 rows, of which the upper one lies on the edge. Nine points fill the bar,
    // but the step wants more than nine.
    expect(task(level).cleanPos.length).toBe(10);
    const finger = await level.touch('step/tool/core/touchNode');
    const goTo = (x: number) => finger.moveTo(canvas(level, { x, y: 0 }), { seconds: 0.2 });
    // The turned tool reaches about 44 to the side, so from 20 it touches the point at 60 but not
    // the last one, at 80.
    await goTo(20);
    expect([task(level).cleanPosCount, progress(level), Math.round(level.at('step/tool/dirt').opacity)]).toEqual([9, 1, 255]);
    await finger.lift();
    await level.run({ seconds: 2 });
    expect(steps(level)).toBe(0);
    // Now the tenth point is reached, and the finger is lifted. The tool fades for a second before
    // the step is reported, hence no progress after 0.9 s and some after 1.1 s.
    await level.drag('step/tool/core/touchNode', canvas(level, { x: 60, y: 0 }));
    await level.run({ seconds: 0.9 });
    expect(steps(level)).toBe(0);
    await level.run({ seconds: 0.2 });
    expect(steps(level)).toBe(1);
  });

  test('falls silent when the level is left in the middle of it', async () => {
    const level = await wipe(400, 300, 'lv316_wipe');
    const finger = await level.touch('step/tool/core/touchNode');
    await finger.moveTo(canvas(level, { x: 0, y: 0 }));
    // The finger is still down, so `onTouch_end` has to come from `disable` for the rubbing sound
    // to stop.
    expect(await level.close()).toEqual([]);
  });
});

describe('a tool that visits its targets', () => {
  const done = (node: Node): void => node.the(Tool_MoveTool_cleanKZ).ani_comp();
  // The clip loops, so its call at 0.5 s would come again every 0.6 s for as long as it is played.
  const work = clip({ call: { 0.5: done } }, { loops: true, seconds: 0.6 });
  const still = clip({ angle: { 0: 0 } });
  const Target = ({ name, x, children }: { name: string; x: number; children?: Markup }): Markup => (
    <node name={name} x={x} width={60} height={60}>
      {children}
      <node name="toolAlignPos" y={20} />
    </node>
  );

  test('works at each of them, and they vanish', async () => {
    const level = await open(
      <>
        <Task_MoveTool_cleanKZ sizeNode="" tool="step/tool" taskNodeArr={['step/a', 'step/b']} delayTime={1} />
        <Target name="a" x={0} />
        <Target name="b" x={20} />
        <Tool x={-200}>
          <ClipPlayer clips={{ work, still }} />
          <Tool_MoveTool_cleanKZ />
        </Tool>
      </>,
    );
    const tool = level.at('step/tool');
    await level.run({ seconds: 1 });
    // The middle of b, at 20, also lies within a, which reaches from -30 to 30. The first in the
    // list gets the tool, and it settles on the "toolAlignPos" of a.
    await level.drag('step/tool/core/touchNode', 'step/b');
    expect([tool.position, progress(level), level.at('step/a').active]).toEqual([{ x: 0, y: 20 }, 0, true]);
    // While the tool works it can't be dragged away.
    const finger = await level.touch('step/tool/core/touchNode');
    await finger.moveTo(canvas(level, { x: 200, y: 0 }), { seconds: 0.1 });
    await finger.lift();
    expect(tool.x).toBe(0);
    await level.run({ seconds: 2 });
    expect([level.at('step/a').active, level.at('step/b').active, progress(level)]).toEqual([false, true, 0.5]);
    await level.drag('step/tool/core/touchNode', 'step/b');
    await level.run({ seconds: 1.1 });
    expect([tool.opacity < 90, steps(level)]).toEqual([true, 0]);
    await level.run({ seconds: 0.5 });
    expect(steps(level)).toBe(1);
  });

  test('or lets them work, and comes back', async () => {
    // Here the clip and its call stand on the target instead of the tool, since `done` looks for
    // `Tool_MoveTool_cleanKZ` on the node that plays.
    const Worker = ({ name, x }: { name: string; x: number }): Markup => (
      <Target name={name} x={x}>
        <ClipPlayer clips={{ work }} />
        <Tool_MoveTool_cleanKZ />
      </Target>
    );
    const level = await open(
      <>
        <Task_MoveTool_nAni_cleanKZ sizeNode="" tool="step/tool" taskNodeArr={['step/a', 'step/b']} />
        <Worker name="a" x={0} />
        <Worker name="b" x={200} />
        <Tool>
          <Ani_PosiShow startPosi={{ x: -200, y: -400 }} endPosi={{ x: -200, y: -200 }} />
        </Tool>
      </>,
    );
    const tool = level.at('step/tool');
    await level.run({ seconds: 1.1 });
    for (const target of ['step/a', 'step/b']) {
      // The tool has to be back where its entrance ended, not where that began, before each
      // target.
      expect(tool.position).toEqual({ x: -200, y: -200 });
      await level.drag('step/tool/core/touchNode', target);
      await level.run({ seconds: 1.6 });
      // The first target stays in the picture after its work. The second is out of sight because
      // with it the step has ended, and the level hides the whole step.
      expect(level.sees(target)).toBe(target === 'step/a');
    }
    expect(steps(level)).toBe(1);
  });
});

test('plaster fills a crack along its route', async () => {
  // 150 + 75 = 225 units, which take 3 s at 75 units a second.
  const route = [
    { x: 0, y: 0 },
    { x: 150, y: 0 },
    { x: 150, y: 75 },
  ];
  // x is the place in the route and y the angle: 30 degrees from the first point on, 90 from the
  // second.
  const angles = [
    { x: 0, y: 30 },
    { x: 1, y: 90 },
  ];
  const level = await open(
    <>
      <Task_Plaster_cleanKZ sizeNode="" tool="step/tool" taskDataArr={['step/crack']} />
      <node name="crack">
        <PlasterTaskData toolRoutePos={route} toolAngleChangeArr={angles} />
        <node name="other" />
        <Sprite name="target" width={60} height={60} />
      </node>
      <Tool x={-200} y={-200} />
    </>,
  );
  const [tool, filling] = [level.at('step/tool'), level.at('step/crack/target').the(Sprite)];
  expect(filling.fillRange).toBe(0);
  await level.drag('step/tool/core/touchNode', 'step/crack/target');
  expect([tool.parent?.name, tool.angle]).toEqual(['crack', 30]);
  // After 2 s the tool has done 150 of 225 units: it is at the corner, has just turned, and the
  // crack is filled by two thirds.
  await level.run({ seconds: 2 });
  expect([Math.round(tool.x), tool.angle]).toEqual([150, 90]);
  expect(filling.fillRange).toBeCloseTo(2 / 3, 1);
  await level.run({ seconds: 1.02 });
  // Back under its old parent the tool is given x 0 and angle 0, while y stays at the 75 where the
  // route ended.
  expect([tool.parent?.name, tool.x, Math.round(tool.y), tool.angle, filling.fillRange, progress(level)]).toEqual(['step', 0, 75, 0, 1, 1]);
  await level.run({ seconds: 1.02 });
  expect([level.at('step/crack/other').opacity, steps(level)]).toEqual([0, 1]);
});

test('a thing that is dropped where it belongs becomes part of the picture, and goes back from elsewhere', async () => {
  const level = await open(
    <>
      <Task_ChangeState_cleanKZ sizeNode="" tool="step/tool" rect="step/place" node_show="step/new" node_hide="step/old" />
      <node name="place" width={100} height={100} />
      <node name="old" />
      <node name="new" />
      <Tool x={-200} />
    </>,
  );
  const seen = () => ['tool', 'old', 'new'].map((name) => level.at(`step/${name}`).opacity);
  // The place reaches from -50 to 50, so -60 is a near miss.
  await level.drag('step/tool/core/touchNode', canvas(level, { x: -60, y: 0 }));
  expect([level.at('step/tool').position, seen()]).toEqual([{ x: -200, y: 0 }, [255, 255, 0]]);
  await level.drag('step/tool/core/touchNode', 'step/place');
  // The pictures change at once when the thing is dropped; the step is reported more than a second
  // later.
  expect(seen()).toEqual([0, 0, 255]);
  await level.run({ seconds: 1.1 });
  expect(steps(level)).toBe(0);
  await level.run({ seconds: 0.2 });
  expect(steps(level)).toBe(1);
});

test('a vice opens both jaws, and a web fades at a touch', async () => {
  const level = await open(
    <>
      <node name="vice">
        <Tool_Vice left="./l" right="./r" />
        <node name="l" />
        <node name="r" />
      </node>
      <Shape name="web" width={50} height={50}>
        <Obj_ef_Contact_Opacity checkNode="step/hand" />
      </Shape>
      <node name="hand" x={60} />
    </>,
  );
  // One angle drives both jaws, the left one with the opposite sign.
  level.at('step/vice').the(Tool_Vice).angle = 25;
  expect([level.at('step/vice/l').angle, level.at('step/vice/r').angle]).toEqual([-25, 25]);
  await level.run({ seconds: 0.5 });
  expect(level.at('step/web').opacity).toBe(255);
  level.at('step/hand').x = 20;
  await level.run({ seconds: 0.1 });
  // The hand has touched the web for a tenth of a second and leaves. The fading, once begun, goes
  // on to the end without it.
  level.at('step/hand').x = 90;
  await level.run({ seconds: 1 });
  expect(level.at('step/web').opacity).toBe(0);
  expect(game.time).toBeGreaterThan(1);
});
