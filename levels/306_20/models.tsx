/** The two models in three looks each, and who hides in them. */
import { Figure, Worn } from 'art/components';
import { CaptionButton } from 'art/components/ui/CaptionButton';
import { ClipPlayer, clip, type Markup, type Picture, Sprite } from 'engine';
import { SpotCom } from 'kits/find/entities';
import * as art from './beasts';

/** One eye opens for a moment. */
const peeks = clip({ './eyes': { opacity: { 0: 0, 0.1: 255, 1.3: 255, 1.4: 0 } } });

/**
 * All measures are in units of the figure the animal sits on, whose scale applies to them too: the
 * bear's 210 by 470 cover 315 by 705 at a SIZE of 1.5.
 */
interface Plan {
  /**
   * Ends in a number from 1 to 10, each used once in Man and Woman together. It is also the
   * animal's place in the row of scene.tsx: tie_3 is the snake, third in ANIMALS.
   */
  name: string;
  y?: number;
  x?: number;
  /** What a finger can hit. */
  w: number;
  h: number;
  /**
   * Seen from the start, as the sprite "trace". The clip peeks belongs to that sprite and looks
   * for "eyes" directly below it, so neither can be renamed or moved alone.
   */
  looks: Picture;
  /**
   * Lies over the other picture at the same origin with opacity 0. It shows only while peeks runs:
   * in within 0.1 seconds, full until 1.3, gone at 1.4.
   */
  awake: Picture;
  /**
   * Without one there is no node "mark" at all, so whoever looks for it must reckon with that.
   * With one it starts inactive, and it comes before "trace" among the children.
   */
  hole?: Picture;
  /** Where its origin lies in that: at the bottom of what stands or sits, at the top of what hangs. */
  anchorY?: number;
}
/** An animal that hopes to be taken for clothes. Where it has been there is a hole. */
const Beast = ({ name, x = 0, y = 0, w, h, looks, awake, hole, anchorY = 0.5 }: Plan): Markup => (
  <node name={name} x={x} y={y} width={w} height={h} anchorY={anchorY}>
    <SpotCom />
    {hole && <Sprite name="mark" picture={hole} active={false} />}
    <Sprite name="trace" picture={looks}>
      <ClipPlayer clips={{ peeks }} />
      <Sprite name="eyes" picture={awake} opacity={0} />
    </Sprite>
  </node>
);

/**
 * Shared by all six figures, so that a new look appears at the size of the last one.
 */
const SIZE = 1.5;
/**
 * Height of the figures' origin. The animals count from there: the hat at y 370 has its centre at
 * -388 + 370 * 1.5 = 167.
 */
const FOOT = -388;
/**
 * Mirrored about the middle of the hall. Wardrobe uses the same two values, so each button keeps
 * to the column of its model: btn_1 is his and btn_2 hers.
 */
const [HIM, HER] = [-178, 178];

/**
 * The looks are built together, and only node "1" starts active; a change of clothes is a matter
 * of which node is active. His animals bear the odd numbers, one in the first look and two in each
 * of the others. An anchor of 1 lets the area hang down from its y: the tie, at 232 and 130 high,
 * reaches from 102 to 232.
 */
export const Man = (): Markup => (
  <node name="male">
    <node name="1">
      <Figure name="bearskin" who="charmer" costume="suit" look={{ hair: 'strands' }} mood="smug" pose="stand" x={HIM} y={FOOT} scale={SIZE}>
        <Beast name="bear_1" anchorY={0} w={210} h={470} looks={art.bear} awake={art.bearAwake} />
      </Figure>
    </node>
    <node name="2" active={false}>
      <Figure name="tailcoat" who="charmer" costume="suit" look={{ hair: 'strands' }} mood="shocked" pose="hips" x={HIM} y={FOOT} scale={SIZE}>
        <Sprite picture={art.tails} />
        <Beast name="tie_3" anchorY={1} y={232} w={70} h={130} looks={art.snake} awake={art.snakeAwake} hole={art.snakeHole} />
        <Beast name="quiff_5" anchorY={0} y={360} w={170} h={110} looks={art.hedgehog} awake={art.hedgehogAwake} />
      </Figure>
    </node>
    <node name="3" active={false}>
      <Figure name="nightshirt" who="charmer" costume="pyjamas" look={{ hair: 'strands' }} mood="smug" pose="hips" x={HIM} y={FOOT} scale={SIZE}>
        <Beast name="bow_7" y={214} w={150} h={100} looks={art.butterfly} awake={art.butterflyAwake} hole={art.butterflyHole} />
        <Beast name="slippers_9" y={10} w={170} h={110} looks={art.rabbit} awake={art.rabbitAwake} />
      </Figure>
    </node>
  </node>
);

/**
 * Built like Man, with the even numbers. The first two looks share one costume and differ in their
 * dyes, teal and forest against purple and plum. The strap hangs on her left hand, apart from the
 * bag, and starts inactive.
 */
export const Woman = (): Markup => (
  <node name="female">
    <node name="1">
      <Figure
        name="gown"
        who="heroine"
        costume="wedding"
        look={{ hat: null, dyes: { main: 'teal', trim: 'forest' } }}
        mood="smug"
        pose="hips"
        x={HER}
        y={FOOT}
        scale={SIZE}
      >
        <Beast name="dress_2" anchorY={0} w={230} h={260} looks={art.peacock} awake={art.peacockAwake} />
      </Figure>
    </node>
    <node name="2" active={false}>
      <Figure
        name="robe"
        who="heroine"
        costume="wedding"
        look={{ hat: null, dyes: { main: 'purple', trim: 'plum' } }}
        mood="shocked"
        pose="hips"
        x={HER}
        y={FOOT}
        scale={SIZE}
      >
        <Sprite picture={art.fan} x={18} y={86} />
        <Beast name="bag_4" x={-92} y={96} w={124} h={160} looks={art.crocodile} awake={art.crocodileAwake} />
        <Sprite name="strap" picture={art.strap} x={-66} y={-85} angle={-38} active={false}>
          <Worn on="handL" />
        </Sprite>
        <Beast name="collar_6" y={222} w={220} h={100} looks={art.fox} awake={art.foxAwake} hole={art.foxHole} />
      </Figure>
    </node>
    <node name="3" active={false}>
      <Figure
        name="nightgown"
        who="heroine"
        costume="pyjamas"
        look={{ dyes: { main: 'pink', legs: 'pink' } }}
        mood="smug"
        pose="hips"
        x={HER}
        y={FOOT}
        scale={SIZE}
      >
        <Sprite picture={art.jacket} y={166} />
        <Beast name="pattern_10" y={140} w={150} h={90} looks={art.lizard} awake={art.lizardAwake} hole={art.lizardHole} />
        <Beast name="hat_8" y={370} w={200} h={150} looks={art.octopus} awake={art.octopusAwake} />
      </Figure>
    </node>
  </node>
);

/** Offered when both animals of the second look have gone. */
export const Wardrobe = (): Markup =>
  [HIM, HER].map((x, i) => (
    <CaptionButton name={`btn_${i + 1}`} caption="换装" icon="t-shirt" w={230} x={x} y={300} active={false}>
      <ClipPlayer usual="pulse" auto />
    </CaptionButton>
  ));
