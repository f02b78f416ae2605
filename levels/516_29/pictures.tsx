/** What is seen before the first door, and after the last one. */
import { Figure, Prop, Room, Thing, Worn } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { BubbleAt } from 'kits/story/Speech';
import { Clerk, Ghostly, looks, Tired } from './costumes';
import * as art from './drawings';

/** Whoever reads the notice has a tail, or no feet, or nothing but hair. */
export const Notice = (): Markup => (
  <node name="startScene">
    <node name="0">
      <Room wall="panels" tone="violet" floor="tiles" floorTone="violet" light="evening" />
      <Sprite picture={art.notice} x={70} y={250} scale={1.1} />
      <Figure
        name="speaker"
        who="neighbour"
        look={looks.inspector}
        mood="angry"
        pose="point"
        facing="right"
        x={-150}
        y={-440}
        scale={1.5}
        light="day"
      >
        <BubbleAt place="startScene/0/announced" />
      </Figure>
      <node name="announced" x={196} y={-160} />
      <Sprite picture={art.tip} x={-70} y={-400} scale={1.3} />
    </node>
    <node name="1" active={false}>
      <Room wall="panels" tone="violet" floor="tiles" floorTone="violet" light="night" />
      <Figure who="ghost" mood="scared" x={-255} y={-90} scale={1.1} />
      <Figure who="zombie" mood="shocked" x={-95} y={-130} />
      <Figure who="charmer" look={looks.tired} mood="sleepy" x={80} y={-130} />
      <Sprite picture={art.onEnd} x={250} y={40} />
      <Sprite picture={art.notice} y={-130} scale={1.62} />
      <Figure name="speaker" who="neighbour" look={looks.inspector} mood="furious" pose="hips" x={-210} y={-640} scale={1.15} light="day" />
    </node>
    <node name="rect" x={70} y={250} width={460} height={260} />
  </node>
);

/**
 * The tail swings to and fro between 50 and 78 degrees, with a turn every 0.3 seconds, then sinks
 * slowly from 74 to 64 during the last 0.8. The drawing has its root at 0 0, and the wriggle
 * relies on that: moved elsewhere in the drawing, the root would leave the door along with the
 * tip. The clip ends at 64 and not at the 70 it began with, so repeating it would show a jump of
 * six degrees.
 */
const wriggles = clip({ angle: { 0: 70, 0.3: 52, 0.6: 78, 0.9: 50, 1.2: 78, 1.5: 52, 1.8: 74, 2.6: 64 } });

/** All of them are out in the rain, and one of them only almost. */
const Rain = (): Markup => (
  <node name="0" active={false}>
    <Room wall="bricks" tone="violet" floor="stone" floorTone="violet" light="night">
      <Thing name="exit" of="door" x={170} scale={1.3} />
    </Room>
    <Sprite name="caught" picture={art.foxTail} x={272} y={-60} scale={1.1}>
      <ClipPlayer clips={{ wriggles }} />
    </Sprite>
    <Figure who="ghost" mood="crying" x={-270} y={-300} light="day" />
    <Figure who="zombie" mood="sad" x={-130} y={-330} light="day" />
    <Figure who="charmer" look={looks.tired} mood="shocked" x={60} y={-380} light="day" />
    <Sprite picture={art.onEnd} x={240} y={-390} />
    {[-290, -150, -10, 130].map((x) => (
      <Prop of="luggage" size={110} {...{ x }} y={-480} light="day" />
    ))}
    <Sprite picture={art.rain} />
  </node>
);

/** One letter more, and there is room for everybody. */
const Supper = (): Markup => (
  <node name="1" active={false}>
    <Room wall="panels" tone="coral" floor="planks" light="evening" />
    <Sprite picture={art.mended} y={424} scale={1.3} />
    <Figure who="zombie" look={looks.clerk} mood="laughing" x={-250} y={-230} scale={1.12} light="day">
      <Clerk shown />
    </Figure>
    <Sprite picture={art.foxTail} x={30} y={-210} scale={1.75} />
    <Figure name="fox" who="neighbour" look={looks.inspector} mood="shy" pose="hush" x={-30} y={-380} scale={1.5} light="day">
      <Sprite picture={art.foxEars}>
        <Worn on="face" />
      </Sprite>
    </Figure>
    <Figure who="charmer" look={looks.tired} mood="asleep" x={250} y={-330} scale={1.1} light="day">
      <Tired />
    </Figure>
    <Sprite picture={art.table} y={-250} />
    <Figure who="ghost" mood="love" x={-246} y={-390} scale={1.05} light="day">
      <Ghostly shown />
    </Figure>
    <Thing of="hotPot" look="hot" x={10} y={-360} scale={1.15} light="day" />
    <Sprite picture={art.groomed} x={240} y={-380} scale={0.86} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);

/**
 * Both outcomes lie ready but hidden: the rain is child 0, the supper child 1. The parent and both
 * children start inactive, so showing one takes the parent and that child. Their names are parts
 * of a path, as in the bubble's place in the first scene, so they can't be renamed alone. Within
 * each, later siblings lie in front. At supper the tail therefore precedes the fox, and the table
 * comes after the zombie, fox and charmer, whose lower halves it hides, but before the ghost, the
 * pot and the ball of hair.
 */
export const Endings = (): Markup => (
  <node name="end" active={false}>
    <Rain />
    <Supper />
  </node>
);
