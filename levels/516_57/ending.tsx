/*
 * Builds the two indoor sets of the level, `Study` and `Won`, and the cue lists that play on them.
 * Cues find their targets by node name: `SLAP` and `lost` name nodes inside `Study`, `won` names
 * nodes inside `Won`, so renaming a node means renaming its cues too. `Study` is active from the
 * start, while `Won` begins inactive and has to be switched on before its cues can be seen. `lost`
 * follows on from `SLAP`, hiding the marks that `SLAP` drops. On the podium the first figure
 * stands at x -76 with the others 170 to either side, at -246 and 94.
 */
import { Figure, Room, Thing } from 'art/components';
import { ClipPlayer, Sprite } from 'engine';
import type { Reaction } from 'kits/story/cues';
import { PanelBar } from 'panel/TimeHintPanel';
import { cap, course, dancing, deskTop, marks, phone, plain, podium, tie } from './drawings';
import { lines } from './lines';

/**
 * The small boy in `Study` and the giant in `Won` share this look, so a change to the tie or the
 * extras reaches both sets. `as const` keeps names such as `chest` as literal types instead of
 * widening them to string.
 */
const PUPIL = { sewn: [{ bone: 'chest', art: tie, isHigh: true }], extras: ['square'] } as const;

/** A hand comes down on the desk, and whatever stands there finds a new place. */
export const SLAP: Reaction = [
  { who: 'marks', clip: 'drop', sound: 'lv516_57_pa', meanwhile: true },
  { who: 'boy', clip: 'jump', meanwhile: true },
  { who: 'culprit', mood: 'shocked', clip: 'jump', meanwhile: true },
  { who: 'cup', clip: 'jump', to: { x: 250 }, seconds: 0.5, meanwhile: true },
  { who: 'pot', clip: 'jump', to: { x: -250 }, seconds: 0.5, meanwhile: true },
  { who: 'cat', look: 'startled', clip: 'jump', to: { x: -150 }, seconds: 0.5, wait: 1.2 },
];

/** Both of them know what is good for the other one. */
export const lost: Reaction = [
  // By now she has even less than that.
  { who: 'marks', shown: false },
  { who: 'boy', mood: 'shy', says: lines.share },
  { who: 'role1', to: { x: 150 }, seconds: 0.4, meanwhile: true },
  { who: 'boy', mood: 'love', pose: 'stand', meanwhile: true },
  { who: 'culprit', to: { x: -150, y: -520, scale: 1.62 }, pose: 'stand', mood: 'love', seconds: 0.4 },
  { who: 'culprit', wears: { hold: {} }, meanwhile: true },
  { who: 'shown', clip: 'drop', sound: 'lv516_57_pa', wait: 2 },
];

/**
 * The order carries the surprise. Her line starts as a `meanwhile` cue, so the 1.5 second wait
 * runs while she is speaking, and then the cloth slides off in 0.4 seconds. It is hidden only
 * after that slide, and 1.6 seconds are left for looking at the prize. `course` starts inactive in
 * `Won` and pops in last. Her change from `offer` to `block` comes 0.6 seconds later, so she
 * reacts to something already in view.
 */
export const won: Reaction = [
  { who: 'first', pose: 'cheer', mood: 'laughing', says: lines.prize, meanwhile: true },
  // It is unveiled while she says what it is.
  { wait: 1.5 },
  { who: 'cloth', to: { x: 300, y: 500, angle: 40 }, seconds: 0.4, sound: '300_ef_release' },
  { who: 'cloth', shown: false, wait: 1.6 },
  { who: 'first', pose: 'offer', mood: 'love', meanwhile: true },
  { who: 'giant', mood: 'smug', meanwhile: true },
  { who: 'course', clip: 'popIn', sound: '300_ef_findS_2', wait: 0.6 },
  { who: 'first', pose: 'block', mood: 'shocked' },
];

/** Tonight the pupil sits behind the desk. */
export const Study = () => (
  <node name="study">
    <Room wall="panels" floor="planks" light="night" />
    <Thing of="bookshelf" x={-240} y={-150} />
    <node name="role1" x={70} y={-250}>
      <ClipPlayer usual="breathe" auto />
      <Figure name="boy" who="boy" look={PUPIL} pose="hips" mood="furious" shadow={false} scale={1.75} />
    </node>
    <Sprite picture={deskTop} y={-110} />
    <Thing of="deskLamp" look="on" x={270} y={-150} scale={1.3} />
    <Thing name="cup" of="enamelMug" look="tea" x={-250} y={-180} scale={0.9} />
    <Thing name="pot" of="flowerPot" x={170} y={-190} scale={0.8} />
    <Thing name="cat" of="cat" look="sleeps" x={-120} y={-190} scale={0.9} />
    <Sprite name="marks" picture={marks} x={70} y={-228} scale={0.88} />
    <Sprite name="shown" picture={dancing} active={false} x={10} y={-104} scale={1.15} />
    <Figure name="culprit" who="teacher" look={{ hold: { R: phone } }} mood="shy" x={-210} y={-560} scale={1.35} />
    <PanelBar />
  </node>
);

/** On her own desk the teacher is the first of three, and somebody much larger is proud of her. */
export const Won = () => (
  <node name="won" active={false}>
    <Room wall="panels" floor="planks" light="evening" />
    <Figure name="giant" who="boy" look={PUPIL} pose="offer" mood="happy" shadow={false} x={-112} y={-250} scale={3} />
    <Sprite picture={plain} y={60} />
    <Thing of="bookStack" x={-300} y={-70} scale={1.8} />
    <Sprite picture={podium} x={-76} y={-410} />
    <Figure name="second" who="guard" mood="asleep" x={-246} y={-303} scale={0.72} />
    <Figure name="third" who="neighbour" hold={{ R: 'pencil' }} mood="shy" facing="left" x={94} y={-331} scale={0.72} />
    <Figure name="first" who="teacher" look={{ sewn: [{ bone: 'fringe', art: cap, isHigh: true }] }} x={-76} y={-242} scale={0.84} />
    <node name="prize" x={262} y={-410}>
      <Sprite picture={dancing} y={140} scale={1.34} />
      <Thing name="cloth" of="dustSheet" look="draped" scale={1.75} />
    </node>
    <Sprite name="course" picture={course} active={false} x={206} y={70} scale={1.5} angle={-5} />
    <node name="poster" y={85} width={700} height={1050} />
    <PanelBar />
  </node>
);
