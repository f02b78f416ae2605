/*
 * Puts the whole level together: the road with the teacher in her toy car, the things that fall
 * towards her, the passers, and the two indoor sets after it. The controller and the cue lists
 * reach into this tree by node name, so names such as `hero`, `stamp`, `mark`, `hood` and `book0`
 * are a contract with `marks.ts`. `Study` and `Won` are mounted along with the road.
 */
import { Figure, Thing, Worn } from 'art/components';
import { ClipPlayer, clip, Sprite } from 'engine';
import { CounterSign } from 'kits/runner/CounterSign';
import { Deserter, Gleaner } from 'kits/runner/Passers';
import { Falling, RunnerRoad } from 'kits/runner/RunnerRoad';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt } from 'kits/story/Speech';
import { lv516_57_LevelCtrl as LevelCtrl } from './controller';
import { books, carBack, carFront, dancing, eyes, fled, open, stamped, wave, worm } from './drawings';
import { Study, Won } from './ending';

/**
 * It ends at the height it began from, so the loop has no visible jump.
 */
const hums = clip({ y: { 0.09: [3, 'sineInOut'], 0.18: 0 } }, { loops: true, onTop: true });

/**
 * Both stamp clips start from this height and go back to it.
 */
const HIGH = 560;
/**
 * The stamp falls in 0.22 seconds, rests until 0.28 and is gone at 0.5. The clip sets `active`
 * itself because the node starts inactive. The mark pops in only in the cue after this one.
 */
const marks = clip({ active: { 0: true, 0.5: false }, y: { 0: HIGH, 0.22: [0, 'quadIn'], 0.28: 0, 0.5: [HIGH, 'quadIn'] } }, { onTop: true });
/** It comes, looks at her from both sides, and finds nothing to say. */
const goesHome = clip(
  {
    active: { 0: true, 1.9: false },
    y: { 0: HIGH, 0.35: [60, 'quadOut'], 1.4: 60, 1.9: [HIGH, 'quadIn'] },
    angle: { 0.4: 0, 0.6: [20, 'backOut'], 0.85: 20, 1.05: [-20, 'backOut'], 1.3: -20, 1.45: 0 },
  },
  { onTop: true },
);
/** Comes out of the book, and waves. */
const WAVES = {
  './worm': { y: { 0.2: -150, 0.5: [0, 'backOut'] } },
  './wave': { opacity: { 0.45: 0, 0.5: 1 }, angle: { 0.5: 0, 0.65: 34, 0.8: -10, 0.95: 34, 1.1: -10, 1.25: 34, 1.4: 0 } },
} as const;

/**
 * Children are listed from back to front: car back, books, teacher, hood. The 20 between books and
 * the seat at 52 must agree with `BOOK` and `SEAT` in `marks.ts`; with four books she is moved to
 * 52 + 4 * 20 = 132.
 */
const hero = (
  <node name="car">
    <ClipPlayer clips={{ hums }} auto />
    <Sprite picture={carBack} />
    {books.map((picture, i) => (
      <Sprite name={`book${i}`} picture={picture} active={false} y={56 + i * 20} />
    ))}
    <Figure name="hero" who="teacher" pose="ride" mood="sleepy" shadow={false} y={52} scale={0.72}>
      <BubbleAt place="map/scenery/words" />
      <node name="mark" active={false} y={36}>
        <Worn on="face" />
        <Sprite name="pass" picture={stamped.pass} />
        <Sprite name="refuse" picture={stamped.refuse} />
      </node>
      <node name="stamp" y={300} active={false}>
        <ClipPlayer clips={{ marks, goesHome }} />
        <Thing of="rubberStamp" scale={1.3} />
        <Sprite picture={eyes} y={46} />
      </node>
    </Figure>
    <Sprite name="hood" picture={carFront} />
  </node>
);

/**
 * Each name must equal a `prename` in `marks.ts`: `shu` adds 20 and `shouji` takes 20 away.
 */
const falling = [
  <Falling name="shu" tone="green">
    <Sprite picture={open} y={2} scale={0.66} />
  </Falling>,
  <Falling name="shouji" tone="red">
    <Sprite picture={dancing} scale={0.76} angle={-6} />
  </Falling>,
];

export const scene = (
  <LevelRoot name="516_lv_57" panel="516_57">
    <LevelCtrl />
    <RunnerRoad
      catches={130}
      side="desk"
      light="evening"
      hint="按住老师，左右拖"
      counter={<CounterSign name="weightcountui" y={352} w={210} goal="低于250出局" />}
      {...{ hero, falling }}
    >
      <node name="words" x={-230} y={6} />
      <Deserter name="fled">
        <Sprite picture={fled} scale={1.4} />
      </Deserter>
      <Gleaner name="reader" moves={WAVES}>
        <Sprite name="worm" picture={worm} scale={0.8} />
        <Sprite name="wave" picture={wave} x={36} y={110} />
        <Sprite picture={open} y={26} />
      </Gleaner>
    </RunnerRoad>
    <Study />
    <Won />
  </LevelRoot>
);
