/** What is seen before the first door, and after the last one. */
import { Figure, Prop, Room, Thing } from 'art/components';
import { Rays } from 'art/components/ui/Rays';
import { TONES } from 'art/palette';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { BubbleAt } from 'kits/story/Speech';
import { looks, Monkey, Thunder, Wealth } from './costumes';
import * as art from './drawings';

/**
 * Goes first in a picture, since everything after it is drawn over it. Both pictures of the nap,
 * the ruins and the party stand on it, so a change here shows in all four.
 */
const Heaven = (): Markup => (
  <>
    <Room wall="plain" tone="sky" floor="carpet" floorTone="sky" />
    <Sprite picture={art.clouds(TONES.white)} />
    <Sprite picture={art.floorOf(TONES.white)} />
  </>
);
/**
 * Begins and ends at 0.92 and takes 2.2 seconds, so the bubble breathes without a jerk when the
 * loop starts over.
 */
const swells = clip({ scale: { 0: 0.92, 1.1: [1.06, 'sineInOut'], 2.2: [0.92, 'sineInOut'] } }, { loops: true });

/** One touch, and the holiday is over. */
export const Nap = (): Markup => (
  <node name="startScene">
    <node name="0">
      <Heaven />
      <Thing of="throne" x={60} y={-440} scale={2.1} />
      <Figure who="boss" costume="emperor" pose="sit" mood="asleep" x={60} y={-450} scale={1.6} />
      <Sprite picture={art.bubble} x={210} y={150}>
        <ClipPlayer clips={{ swells }} auto />
      </Sprite>
      <node name="whispered" x={-300} y={40} />
      <Figure name="speaker" who="heroine" costume="palace" pose="hush" mood="happy" x={-234} y={-480} scale={1.15}>
        <BubbleAt place="startScene/0/whispered" />
      </Figure>
    </node>
    <node name="1" active={false}>
      <Heaven />
      <Thing of="throne" x={60} y={-440} scale={2.1} />
      <Figure who="boss" costume="emperor" mood="furious" pose="cheer" x={60} y={-450} scale={1.55} />
      <Sprite picture={art.burst} x={210} y={150} scale={1.3}>
        <ClipPlayer usual="popIn" auto />
      </Sprite>
      <node name="cried" x={-216} y={56} />
      <Figure name="speaker" who="heroine" costume="palace" pose="plead" mood="shocked" x={-234} y={-480} scale={1.15}>
        <BubbleAt place="startScene/1/cried" />
      </Figure>
    </node>
    <node name="rect" x={210} y={150} width={230} height={230} />
  </node>
);

/**
 * Switches its node on at the start, since baozou is inactive in the tree. It springs from nothing
 * to 1.5 in 0.2 seconds and stays there until 0.7. The figure inside has a scale of 1.5 too, so
 * she ends at 2.25.
 */
const grows = clip({ active: { 0: true }, scale: { 0: 0, 0.2: 1.5, 0.7: 1.5 } });
/**
 * Stands still for 0.4 seconds and reaches the given angle at 1.1: falls(64) goes from 0 to 64
 * with a bounce. The constant assertion keeps the pair of angle and easing as a pair; without it,
 * TypeScript would widen it to a list of numbers and strings.
 */
const falls = (angle: number) => ({ angle: { 0: 0, 0.4: 0, 1.1: [angle, 'bounceOut'] } }) as const;
/**
 * The paths are relative to the node that holds the player, so a, b and c must be the names of the
 * pillars in the ruins. The last movement ends at 1.1, and the length of 2.4 leaves 1.3 seconds to
 * look at the damage.
 */
const tumbles = clip({ './a': falls(64), './b': falls(-58), './c': falls(-84) }, { seconds: 2.4 });

/** She, and what she leaves of a palace. */
const Rage = (): Markup => (
  <>
    <node name="ruins" active={false}>
      <ClipPlayer clips={{ tumbles }} />
      <Heaven />
      <Thing of="throne" x={-40} y={-300} scale={1.5} angle={180} />
      <Sprite name="a" picture={art.pillar} x={-260} y={-180} />
      <Sprite name="b" picture={art.pillar} x={270} y={-220} />
      <Sprite name="c" picture={art.pillar} x={10} y={-150} />
      <Figure who="boss" costume="emperor" pose="crouch" mood="scared" x={-120} y={-420} scale={1.25} />
      <Prop of="peach" size={90} x={-118} y={-90} />
      <Figure who="grandpa" look={looks.red} mood="crying" pose="crawl" x={190} y={-450} />
      <Thing of="coins" look="few" x={310} y={-460} />
    </node>
    <node name="baozou" active={false}>
      <ClipPlayer clips={{ grows }} />
      <Rays tone="red" />
      <Figure who="girl" look={looks.king} mood="furious" pose="hips" y={-260} scale={1.5}>
        <Monkey shown />
      </Figure>
    </node>
  </>
);

/** Whoever looks at everybody's card has one of his own. */
const Party = (): Markup => (
  <node name="party" active={false}>
    <Heaven />
    <Sprite picture={art.puff} x={190} y={196} scale={1.3} />
    <Figure who="grandpa" look={looks.red} mood="laughing" pose="offer" x={62} y={226} scale={0.7}>
      <Wealth shown />
    </Figure>
    <Figure who="girl" look={looks.king} mood="laughing" pose="ready" x={274} y={226} scale={0.8}>
      <Monkey shown />
    </Figure>
    <Thing of="timeClock" look="late" x={-200} y={400} scale={1.9} />
    <Sprite picture={art.slip} x={-212} y={120} scale={1} />
    <Figure who="boss" costume="emperor" mood="shocked" pose="plead" x={-226} y={-406} scale={0.88} />
    <Sprite picture={art.puff} x={168} y={-430} scale={1.4} />
    <Figure who="boy" look={looks.boy} mood="laughing" move="drum" x={168} y={-366} scale={1.52}>
      <Thunder shown />
    </Figure>
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);

/**
 * Two switches lie between an ending and the screen: this node and the picture inside it are both
 * inactive. The controller turns on end and then party; either alone would show nothing. Within
 * the rage, baozou follows the ruins and so lies over them. The node poster has no picture: it
 * only marks the area, 700 by 1050, that the finale is given.
 */
export const Endings = (): Markup => (
  <node name="end" active={false}>
    <Rage />
    <Party />
  </node>
);
