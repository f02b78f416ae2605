/*
 * Stacks everything that travels with the bed under one node, so a single looping clip rocks it
 * all together. Most parts are mounted at once and switched off, and the story turns them on by
 * name. The patient works differently: each snowman picture is a sprite of its own, with just
 * "whole" visible at first, and a cue's look such as "puddle" names another. The arrival in
 * controller.ts relies on the beam and the prize being visible at the start and on the hole being
 * hidden. What lies in "remedy" is not switched off itself, but stays unseen as long as "tucked"
 * is.
 */
import { Figure, Prop, Thing } from 'art/components';
import { ClipPlayer, clip, Particles, Sprite } from 'engine';
import { BubbleAt } from 'kits/story/Speech';
import { beam, iceBag, lolly, pole, prize } from './drawings';
import { hole, skier, snowman } from './snowman';

/**
 * One second per round: 10 up and down again, with a tilt of 1 degree to one side and then to the
 * other. Both end at 0, where they began, so the loop has no seam.
 */
const rolls = clip({ y: { 0.5: [10, 'sineInOut'], 1: [0, 'sineInOut'] }, angle: { 0.25: 1, 0.75: -1, 1: 0 } }, { loops: true, onTop: true });
/**
 * The drop is mounted hidden, so the clip turns it on at the start and off at 0.7. It falls 190,
 * from y 190 to 0, gathering speed, and fades over the last 0.2 seconds.
 */
const drips = clip({ active: { 0: true, 0.7: false }, y: { 0.7: [-190, 'quadIn'] }, opacity: { 0.5: 1, 0.7: 0 } }, { onTop: true });
/**
 * The pairs for life, speed and size run from low to high. The one for area does not, with 70
 * before 40, so don't sort it. Marking it as const keeps them pairs for the type checker instead
 * of lists of any length.
 */
const FROST = {
  amount: 16,
  life: [0.5, 0.9],
  speed: [60, 190],
  area: [70, 40],
  size: [14, 34],
  grows: 0.5,
  colors: [0xffffff, 0xd4f0ff, 0x97d8ff],
} as const;

/** A patient on wheels, and all that has helped him so far. */
export const Bed = () => (
  <node name="ride">
    <ClipPlayer clips={{ rolls }} auto />
    <Figure name="doctor" who="teacher" costume="doctor" pose="stand" mood="scared" shadow={false} x={74} y={130} scale={0.62}>
      <BubbleAt place="map/voice" />
    </Figure>
    <Thing name="bed" of="rollingBed" look="made" scale={1.06} />
    <node name="gear">
      <Sprite picture={pole} x={-112} y={40} />
      <Sprite name="hasBag" picture={iceBag} active={false} x={-78} y={176} scale={0.8} />
      <Sprite name="hasLolly" picture={lolly} active={false} x={-66} y={104} scale={0.66} angle={12} />
      <Thing name="hasFan" of="fan" look="turning" active={false} x={112} y={30} scale={0.62} />
      <Prop name="hasUmbrella" of="umbrella" active={false} x={30} y={300} size={180} />
    </node>
    <node name="patient" y={118}>
      <BubbleAt place="map/voice" />
      {Object.entries(snowman).map(([name, picture]) => (
        <Sprite name={name} picture={picture} active={name === 'whole'} scale={0.98} />
      ))}
      <Sprite name="skier" picture={skier} active={false} />
    </node>
    <Sprite name="hole" picture={hole} active={false} y={177} scale={1.4}>
      <Prop of="two-hump-camel" isCentred size={52} y={-4} />
    </Sprite>
    <Sprite name="beam" picture={beam} y={150} angle={-14} />
    <Sprite name="prize" picture={prize} x={-112} y={262} angle={8} />
    <Thing name="duck" of="rubberDuck" active={false} x={-6} y={148} scale={0.62} />
    <Prop name="sprout" of="seedling" active={false} size={84} x={52} y={150} />
    <Thing name="freezer" of="iceFreezer" look="shut" active={false} y={4} scale={1.16} />
    <node name="tucked" active={false} y={104}>
      <Thing of="quilt" look="spread" scale={1.1} />
      {/* On top of it lies what was chosen. */}
      <node name="remedy">
        <Thing name="ginger" of="bowl" look="soup" y={76} scale={0.9} />
        <Thing name="bottle" of="hotWaterBottle" y={60} scale={0.84} />
        <Prop name="sun" of="sun-with-face" isCentred y={116} size={120} />
        <Thing name="hotPot" of="hotPot" look="hot" y={72} scale={0.6} />
        <Prop name="spring" of="hot-springs" isCentred y={112} size={110} />
      </node>
    </node>
    <Figure name="hug" who="neighbour" costume="nurse" pose="cuddle" mood="love" active={false} shadow={false} x={-70} y={96} scale={0.7} />
    <Prop name="drop" of="droplet" active={false} isCentred size={44} x={50} y={190}>
      <ClipPlayer clips={{ drips }} />
    </Prop>
    <Particles name="frost" of={FROST} active={false} y={190} />
  </node>
);
