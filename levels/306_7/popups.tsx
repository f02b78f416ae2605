/** What gets the water out of him: pictures that fill the screen for a moment. */
import { picture, thingPicture } from 'art';
import { Figure, Prop, Worn } from 'art/components';
import { mix, TONES } from 'art/palette';
import { at, box, cut, dot, line, oval, path, type Svg, times } from 'art/svg';
import { ClipPlayer, clip, Label, type Markup, Sprite } from 'engine';
import { CloseUp } from 'kits/find/CloseUp';
import { Water } from 'kits/story/Water';
import { clouds } from './cloud';
import * as art from './drawings';
import { cabbage } from './field';

const { white, sky, blue, wood, walnut, lime, yellow, pink } = TONES;

// All of them are 660 by 880
const round = 'M-290 -440H290Q330 -440 330 -400V400Q330 440 290 440H-290Q-330 440 -330 400V-400Q-330 -440 -290 -440Z';
/**
 * The same outline serves as white border and as mask. Scenes may therefore overrun the card, as
 * the boxes from x -340 to 340 do, and leave no bare edge. Only what is passed in here is trimmed,
 * not the figures a panel adds later.
 */
const framed = (inside: Svg) => picture(path(round, white.light, `stroke="${white.light}" stroke-width="20"`) + cut(round, inside));
/**
 * The value high moves the control points, so the visible top is lower than it suggests. For
 * hill(110, 130) the first control point is at y -20, but the curve only passes through 71 where
 * the first two bends meet.
 */
const hill = (y: number, high: number, c: string): Svg =>
  path(`M-340 ${y}Q-220 ${y - high} -100 ${y - high * 0.3}Q40 ${y - high * 1.2} 180 ${y - high * 0.4}Q270 ${y - high} 340 ${y}V460H-340Z`, c);
const earth: Svg =
  box(-340, 230, 680, 240, wood.base) + times(5, (i) => line(`M-340 ${262 + i * 42}Q0 ${240 + i * 44} 340 ${262 + i * 42}`, wood.dark, 8));
const country: Svg = box(-340, -460, 680, 700, sky.base) + hill(110, 130, mix(lime.base, sky.base, 0.4)) + hill(180, 70, lime.base);
const valley = framed(country + earth);
/**
 * Each bend is 85 wide, so eight of them fill the 680 from edge to edge. The T commands mirror the
 * first crest, which makes every second bend a trough.
 */
const surf = (y: number, c: string): Svg =>
  path(`M-340 ${y}Q-300 ${y - 40} -255 ${y}T-170 ${y}T-85 ${y}T0 ${y}T85 ${y}T170 ${y}T255 ${y}T340 ${y}V460H-340Z`, c);
/**
 * The far water is drawn first, then the darker, nearer water over its lower part.
 */
const shore = framed(box(-340, -460, 680, 900, pink.light) + dot(200, -300, 74, yellow.base) + surf(60, sky.base) + surf(140, sky.dark));

const turns = clip({ angle: { 0.2: 9, 0.6: -9, 0.8: 0 } }, { loops: true });
/**
 * At either end x is held for 0.02 while scaleX flips, so the runner turns on the spot and not
 * while crossing. The last x, -190, is also where action_2 places him.
 */
const paces = clip({ x: { 1.1: 190, 1.12: 190, 2.2: -190, 2.22: -190 }, scaleX: { 1.1: 1, 1.12: -1, 2.2: -1, 2.22: 1 } }, { loops: true });
const beats = clip({ scale: { 0.5: 1.2, 1: 1 } }, { loops: true });

/**
 * Split in two so that a figure can stand inside: action_2 draws far, then the figure, then near.
 * Both halves are placed at y 180 and have to keep the same height.
 */
const hoop = {
  far: picture(line('M-190 0A190 44 0 0 1 190 0', pink.dark, 17)),
  near: picture(
    line('M-190 0A190 44 0 0 0 190 0', pink.base, 19, 'stroke-dasharray="70 0"') +
      line('M-150 28A190 44 0 0 0 -60 42M20 45A190 44 0 0 0 110 36', yellow.base, 19),
  ),
};
/** It leaves the hoop at all points, one after the other. */
const spiral = [0, 1].map((phase) =>
  picture(
    times(96, (i) => {
      // A step of 0.24 radians over 96 dots gives a little more than three and a half turns. The
      // second frame is shifted by half a step, so its dots fall between those of the first.
      const turn = (i + phase * 0.5) * 0.24;
      // The radius shrinks from 196 while y grows by 3.9 a dot. A positive sine both lowers the
      // dot and marks it as near, which makes it larger and darker and adds a glint. Dot 6 has
      // turn 1.44 and lies near x 25, y 59, on the near side; dot 0 has sine 0 and counts as far.
      const [x, y, isNear] = [Math.cos(turn) * (196 - i * 0.7), i * 3.9 + Math.sin(turn) * 36, Math.sin(turn) > 0];
      return dot(x, y, isNear ? 15 : 9, isNear ? sky.dark : blue.light) + (isNear ? dot(x - 4, y - 4, 5, white.light) : '');
    }),
  ),
);
const heavy = picture(at(0, 30, thingPicture('dumbbell', { look: 'heavy' }).svg(), 2.2));
/**
 * The poster's drawing at a fifth of its size, about 29 by 37. With as const the grip stays a pair
 * of numbers and does not widen to a list of any length.
 */
const hugged = { art: at(16, 12, art.sea, 0.2), size: 170, grip: [16, 14] } as const;
/**
 * The cabbage is drawn first with its foot at y -52, so the rim, from -72 to -50, hides where it
 * ends.
 */
const potted = picture(at(0, -52, cabbage(lime, 'glad'), 1.3) + path('M-62 -62H62L48 0H-48Z', walnut.base) + box(-70, -72, 140, 22, walnut.dark, 8));
const puddle = picture(oval(0, 0, 250, 44, sky.dark) + oval(0, -4, 236, 36, sky.base) + oval(-70, -12, 90, 8, white.light));
/**
 * Two frames of the rope, over the head and under the feet. Both begin and end at x -150 and 150
 * on y 0, so the ends keep still while the loop changes sides.
 */
const swung = [
  at(0, 0, line('M-150 0Q-190 -330 0 -330Q190 -330 150 0', blue.base, 11)),
  line('M-150 0Q-170 250 0 250Q170 250 150 0', blue.base, 11),
].map((one) => picture(one));

/**
 * The stick is drawn first, so the bowl covers its upper end.
 */
const bowl = picture(
  line('M0 0V84', walnut.dark, 8) +
    path('M-84 -30Q-74 34 0 40Q74 34 84 -30Z', pink.base) +
    path('M-30 -30Q-26 34 0 40Q26 34 30 -30Z', pink.light) +
    oval(0, -30, 84, 13, sky.dark),
);

interface Plan {
  name: string;
  /**
   * Any picture made by framed will do; valley is used if none is given, and only action_3 passes
   * another.
   */
  back?: typeof valley;
  children?: Markup;
}
/**
 * The back comes first and the children are painted over it in their own order. The 2.5 equals the
 * time the captions in lines.ts stay. Blown uses CloseUp directly and sets no such time.
 */
const Panel = ({ name, back = valley, children }: Plan): Markup => (
  <CloseUp name={name} lasts={2.5}>
    <Sprite picture={back} y={30} />
    {children}
  </CloseUp>
);

/**
 * Within a panel the order is the depth, so the water stands after the cloud it comes from.
 * Figures with shadow={false} are the ones shown up in the air, where a shadow at the feet would
 * look wrong.
 */
export const Actions = (): Markup => [
  <Panel name="action_1">
    <Figure who="charmer" costume="sport" look={clouds.full} mood="furious" pose="cheer" y={-190} scale={1.1}>
      <ClipPlayer usual="tremble" auto />
      <Sprite picture={heavy} y={170}>
        <Worn on="fringe" />
      </Sprite>
      <Water of={art.jets} y={46} scale={1.1}>
        <Worn on="fringe" />
      </Water>
    </Figure>
    <Figure who="grandpa" look={{ hat: 'straw' }} mood="love" hold={{ both: 'bucket' }} x={-210} y={-390} scale={0.6} />
    <Sprite picture={picture(cabbage(lime, 'glad'))} x={200} y={-350} scale={1.5} />
  </Panel>,
  <Panel name="action_2">
    <Sprite picture={hoop.far} y={180} />
    <Figure who="charmer" costume="sport" look={clouds.full} mood="dizzy" move="groove" shadow={false} y={20} />
    <node y={180}>
      <ClipPlayer clips={{ turns }} auto />
      <Sprite picture={hoop.near} />
    </node>
    <Water of={spiral} y={160} />
    <Figure who="grandpa" look={{ hat: 'straw' }} mood="shocked" move="run" hold={{ R: 'bucket' }} x={-190} y={-390} scale={0.55}>
      <ClipPlayer clips={{ paces }} auto />
    </Figure>
  </Panel>,
  <Panel name="action_3" back={shore}>
    <Figure who="charmer" costume="sport" look={{ ...clouds.full, hold: { both: hugged } }} mood="crying" y={-250} scale={1.4}>
      <Water of={art.jets} y={50}>
        <Worn on="fringe" />
      </Water>
    </Figure>
    <Sprite picture={art.gull} x={-220} y={320} />
    <Sprite picture={art.gull} x={-90} y={400} scale={0.7} />
  </Panel>,
  <Panel name="action_4">
    <Figure who="charmer" costume="sport" look={clouds.full} mood="happy" move="run" shadow={false} y={50} scale={0.94} />
    <Water of={art.rain} y={120} />
    <Figure who="grandpa" mood="laughing" move="run" y={-390} scale={0.85}>
      <Sprite picture={potted} y={92}>
        <Worn on="fringe" />
      </Sprite>
    </Figure>
  </Panel>,
  <Panel name="action_5">
    <Sprite picture={puddle} y={-250} />
    <Figure who="charmer" costume="sport" look={clouds.full} mood="laughing" move="jump" y={-190} scale={1.1} />
    <Water of={swung} y={60} />
    <Prop of="duck" size={110} x={-190} y={-280} />
    <Prop of="duck" size={84} x={200} y={-300} />
    <Prop of="luggage" size={60} x={-110} y={-300} />
  </Panel>,
];

/** He has gone, and somebody else has the rain. */
export const Blown = (): Markup => (
  <CloseUp name="action_6">
    <Sprite picture={valley} y={30} />
    <Figure who="charmer" costume="sport" look={clouds.full} mood="crying" x={130} y={150} scale={0.7} />
    <Water of={art.rain} x={130} y={190} scale={0.7} />
    <Figure who="neighbour" mood="laughing" move="plaza" x={130} y={-130} scale={0.75} />
    <Sprite picture={bowl} x={236} y={-10} />
    <Figure who="grandpa" look={{ hat: 'straw' }} mood="weepy" hold={{ R: 'bucket' }} listens={false} x={-140} y={-330} scale={1.1} />
    <node y={-360}>
      <ClipPlayer clips={{ beats }} auto />
      <Label text="点击屏幕重新开始" size={46} color={0xffffff} outline={6} />
    </node>
  </CloseUp>
);
