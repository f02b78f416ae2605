/*
 * Builds the node tree of the level: backgrounds, queue, cat, crate with its dishes and shows,
 * cards and buttons. The controller reaches these nodes by name or by path, such as 'queue/dog' or
 * 'cards/0', so a renamed or regrouped node breaks the code that looks for it. Much of it starts
 * inactive and is switched on while the story runs. Clips marked auto play by themselves; the
 * stroking hand waits until the controller starts it.
 */
import { Figure, Thing } from 'art/components';
import { CaptionButton } from 'art/components/ui/CaptionButton';
import { colour } from 'art/components/ui/caption';
import { ROLE } from 'art/palette';
import { ClipPlayer, clip, Label, type Markup, Sprite } from 'engine';
import { Choices } from 'kits/choice/Choices';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt } from 'kits/story/Speech';
import { Cat, plaster, stroking, trap, wand } from './cat';
import { lv511_6_levelCtrl as LevelCtrl } from './controller';
import * as art from './places';

/** A paw pushes it, again and again. */
const pushed = clip(
  {
    x: { 0: -50, 1.4: [60, 'sineInOut'], 2.2: 96, 2.3: -50 },
    y: { 1.4: 0, 2.1: [-150, 'quadIn'], 2.2: -150, 2.3: 0 },
    angle: { 1.4: 0, 2.1: 120, 2.2: 120, 2.3: 0 },
  },
  { onTop: true, loops: true },
);
/** She has all the time in the world; he hasn't. */
const hops = clip({ y: { 0.22: [36, 'quadOut'], 0.44: [0, 'quadIn'], 0.5: 0 } }, { onTop: true, loops: true });
/**
 * The hand goes 26 to the left and comes back within one second, 10 higher on the way out and 10
 * lower on the way back, which makes a flat oval. Both tracks end at 0, so that the loop closes
 * without a jerk.
 */
const strokes = clip({ x: { 0.5: [-26, 'sineInOut'], 1: [0, 'sineInOut'] }, y: { 0.25: 10, 0.75: -10, 1: 0 } }, { onTop: true, loops: true });

/**
 * The index serves as the name, and the controller turns it back into a number when a card is
 * tapped. Cards 0, 1 and 2 stand at x -210, 0 and 210, with gaps of 30 between them. The glow
 * comes first so that it lies behind both sides, and the front stays hidden until the card is
 * turned over.
 */
const Card = ({ i }: { i: number }): Markup => (
  <node name={`${i}`} x={(i - 1) * 210} width={180} height={220}>
    <Sprite name="glow" picture={art.cardGlow} active={false} />
    <Sprite name="back" picture={art.cardBack} />
    <node name="front" active={false}>
      <Sprite picture={art.cardFront} />
      <Label name="lbl" size={34} color={colour(ROLE.ink)} fit="wrap" width={140} />
    </node>
  </node>
);

/** Who comes after him. */
const Queue = (): Markup => (
  <node name="queue" x={262} y={-10} width={170} height={190} anchorY={0}>
    <Figure name="charmer" who="charmer" hold="bouquet" facing="left" x={-40} y={20} scale={0.46} />
    <Figure name="guard" who="guard" hold="fish" facing="left" x={40} y={14} scale={0.46} />
    <node name="dog" x={0} y={-24}>
      <BubbleAt place="queue/words" />
      <Thing of="dog" look="sits" scale={0.62} />
      <Thing of="earBand" look="cat" y={94} scale={0.5} />
    </node>
    {/* Above the two who look at him. */}
    <node name="words" y={206} />
  </node>
);

/**
 * The dawn roof stands outside 'scenes' and shows as long as none of the four places is active.
 * The plaster is a child of the stroking hand and moves along with it, while the trap is only its
 * neighbour and stays where it is. The poster is an empty node that gives the finale its place and
 * size.
 */
export const scene = (
  <LevelRoot name="511_lv_6">
    <LevelCtrl music="lv511_6_bgm" />
    <Sprite name="roof" picture={art.dawn} />
    <Queue />
    <node name="scenes">
      <Sprite name="0" picture={art.sunrise} active={false} />
      <Sprite name="1" picture={art.carton} active={false} />
      <Sprite name="2" picture={art.castle} active={false} />
      <Sprite name="3" picture={art.clinic} active={false} />
    </node>
    <Cat />
    <node name="table" x={226} y={-96} active={false}>
      <Sprite picture={art.crate} />
      <node name="foods">
        <Sprite name="0" picture={art.salad} active={false} />
        <Sprite name="1" picture={art.breakfast} active={false} />
        <node name="2" active={false}>
          <Sprite picture={art.tin} />
          <Sprite name="sand" picture={art.heap} active={false} />
        </node>
      </node>
      <node name="musics">
        <Sprite name="0" picture={art.glass} active={false}>
          <ClipPlayer clips={{ pushed }} auto />
        </Sprite>
        <node name="1" x={22} active={false}>
          <ClipPlayer clips={{ hops }} auto />
          <Figure who="father" look={{ hold: { L: wand } }} mood="stuffed" pose="cheer" scale={0.45} shadow={false} />
        </node>
        <node name="2" active={false}>
          <Sprite picture={art.stand} x={-60} />
          <Thing of="vacuum" look="running" x={34} scale={0.7}>
            <ClipPlayer usual="tremble" auto />
          </Thing>
        </node>
      </node>
    </node>
    <Sprite name="fire" picture={art.pot} x={200} y={-330} active={false} />
    <node name="next" x={40} y={-480} active={false}>
      <Thing of="dog" look="sits" scale={1.2} />
      <Thing of="earBand" look="cat" x={12} y={178} scale={0.97} angle={-14} />
    </node>
    <node name="manhand" x={-60} y={-84} scale={1.2} active={false}>
      <Sprite name="stroking" picture={stroking}>
        <ClipPlayer clips={{ strokes }} />
        <Sprite name="plaster" picture={plaster} x={50} y={0} active={false} />
      </Sprite>
      <Sprite name="trap" picture={trap} x={-30} y={-93} active={false} />
    </node>
    <Figure name="father" who="father" x={560} y={-590} />
    <node name="cards" y={-318}>
      {[0, 1, 2].map((i) => (
        <Card i={i} />
      ))}
    </node>
    <Choices name="btns" y={-300} of={2} wide={600} size={44} />
    <CaptionButton name="selectbtn" caption="就它了" y={-502} active={false} />
    <node name="poster" x={-20} y={-60} width={540} height={860} />
  </LevelRoot>
);
