/*
 * Builds the level as one tree of nodes, from the street at the back to the props and overlays in
 * front. The functions return markup and keep no state; what moves is left to LevelCtrl and
 * Traffic, which are given nodes by path, such as "behind/light/red". Draggable names its targets
 * in the same way, so a renamed or moved node needs its paths changed, too. Many targets are nodes
 * with nothing but a size: they mark where a drop counts or is refused. Siblings that come later
 * are painted over earlier ones, so their order is part of the picture.
 */
import { Figure, Thing, Worn } from 'art/components';
import { ShowTapOnRect } from 'behaviours/ShowTapOnRect';
import { ClipPlayer, clip, type Markup, Mask, type Picture, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { Longs } from 'kits/drag/Longs';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt } from 'kits/story/Speech';
import { Car_222_1 as Car } from './Car_222_1';
import { CAST } from './cast';
import { LC_222_1 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Pressed } from './ending';
import { Traffic } from './Traffic';

/** Of whoever waits; half a body, as places are those of its middle. */
const [SIZE, HALF] = [0.64, 125];
/**
 * Heights of the two lanes. Both have to stay within the node "road", which reaches from -321 to
 * -185, or a drop on a car's lane would miss it.
 */
const LANES = { left: -222, right: -302 } as const;
/**
 * Where cars start and end, to either side of the middle. The road ends at 360, so 140 are left to
 * hide half a car.
 */
const OFF = 500;

/**
 * The queue. CAST is copied before it is reversed, since `reverse` would turn round the shared
 * array that the voices are built from, too. The first of CAST comes last and so is painted over
 * the others. Each person has his own inactive rocket, hat, drone, spade and dinosaur parts. He
 * may also be dragged to the rocket or the drone, the other way round from bringing them to him.
 * `i` counts from the end of CAST: 1, 4 and 7 get a cobweb, the rest one of scale 0.
 */
const People = (): Markup => (
  <node name="oldGrannyNode">
    {[...CAST].reverse().map(({ who, hold, ...look }, i) => (
      // Whoever is first can be taken by his hair and by the hand that he holds out, too.
      <node name={who} width={120} height={2 * HALF} anchorX={0.4} scale={1.28}>
        <Draggable
          onto={['behind/swing', 'behind/belowSeat', 'behind/prop2', 'behind/prop6']}
          refusedBy={['behind/light', 'road', 'opposite']}
          misses="home"
          grows={1}
          isCopied={false}
          hits="on"
          missSound=""
        />
        <Thing name="rocket" of="rocketPack" look="firing" y={-10} scale={0.9} active={false}>
          <Sprite name="fire" picture={art.fire} active={false} />
        </Thing>
        <Figure name="body" who={who} {...look} hold={hold} mood="bored" y={-HALF} scale={SIZE}>
          <Longs takes={{ any: { mood: 'shocked' } }} />
          {/* Above all the heads, the foremost one's words would be the next one's, or the light's. */}
          <BubbleAt place="beside" firm />
          <Sprite name="dinoTail" picture={art.dinoTail} x={-20} y={0} active={false}>
            <Worn on="hip" />
          </Sprite>
          <Thing name="dino" of="dinoHood" y={58} scale={1.12} active={false}>
            <Worn on="face" />
          </Thing>
        </Figure>
        <Sprite name="web" picture={art.web} x={-22} y={104} scale={i % 3 === 1 ? 0.9 : 0} />
        <Thing name="copter" of="propellerHat" look="spinning" y={106} scale={0.72} active={false} />
        <Thing name="drone" of="drone" look="flying" y={96} active={false} />
        <Thing name="spade" of="spade" x={50} y={-HALF} scale={0.9} active={false} />
      </node>
    ))}
  </node>
);

/**
 * One car with its drawing. Only the inner node is mirrored, so the places given to Car are not
 * turned round with it.
 */
const Vehicle = ({ name, from, children }: { name: string; from: 'left' | 'right'; children?: Markup }): Markup => {
  // Turns the lane's name into a sign: "left" goes from x 500 to -500 and is mirrored, "right"
  // from -500 to 500 and is not. The name tells where a car is heading, not where it comes from.
  const side = from === 'left' ? 1 : -1;
  // The same height serves for start and end, so a car keeps to its lane.
  const y = LANES[from];
  return (
    <node name={name}>
      <Car startPos={{ x: OFF * side, y }} endPos={{ x: -OFF * side, y }} />
      <node scaleX={-side}>{children}</node>
    </node>
  );
};
/**
 * Brings the level's own drawings to about the size of the ready-made cars beside them.
 */
const Drawn = ({ of }: { of: Picture }): Markup => <Sprite picture={of} scale={0.72} />;
/**
 * Cars of the upper lane. Their number and order also make the paths that Traffic gets, so one
 * more entry here needs no change elsewhere.
 */
const LEFT = [
  <Thing of="car" look="taxi" scale={0.74} />,
  <Drawn of={art.tub} />,
  <Thing of="car" look="wedding" scale={0.74} />,
  <Drawn of={art.bunVan} />,
  <Thing of="car" look="loaded" scale={0.74} />,
];
/**
 * This lane is nearer to the viewer, hence 0.78 instead of 0.74 for its ready-made cars.
 */
const RIGHT = [
  <Thing of="car" look="police" scale={0.78} />,
  <Thing of="car" look="loaded" scale={0.78} tone="blue" />,
  <Drawn of={art.sedan} />,
  <Thing of="car" look="taxi" scale={0.78} />,
  <Drawn of={art.tub} />,
];
/**
 * Gives names such as "car_left/left0". The scene builds the same strings for Traffic from the
 * index, so both patterns have to change together.
 */
const Cars = ({ of, from }: { of: readonly Markup[]; from: 'left' | 'right' }): Markup => (
  <node name={`car_${from}`}>
    {of.map((one, i) => (
      <Vehicle name={`${from}${i}`} from={from}>
        {one}
      </Vehicle>
    ))}
  </node>
);

/**
 * The rays start out inactive, so the first key switches them on. Within 1.5 seconds they turn
 * from -120 degrees to 0 and grow to full size, a little beyond it on the way.
 */
const shines = clip({ active: { 0: true }, scale: { 0: 0.3, 1.5: [1, 'backOut'] }, angle: { 0: -120, 1.5: 0 } });
/**
 * Drop rules shared by whatever is meant for the head of the queue. An attribute written after the
 * spread replaces the one in here.
 */
const toFirst = { onto: ['first', 'overhead'], refusedBy: ['others', 'road', 'behind/light', 'behind/knitter'], missSound: '222_err' };

/**
 * The movable cloud starts at x -165, over the sun at -175. Three targets take it: its outlined
 * place on the left, x 0 to 200 on the right, and a strip from y 510 upwards. "cloudAside" waits
 * unseen exactly on the outlined place.
 */
const Sky = (): Markup => (
  <>
    <Sprite name="sunlight" picture={art.rays} x={-175} y={405} active={false}>
      <ClipPlayer clips={{ shines }} />
    </Sprite>
    <Sprite picture={art.sun} x={-175} y={405} />
    <Sprite name="cloudPlace" picture={art.cloudPlace} x={-292} y={387} />
    {/* Off the sun is off the sun: there is room on its other side, and above it, too. */}
    <node name="openSky" x={100} y={345} width={200} height={310} />
    <node name="highSky" y={580} width={700} height={140} />
    <Sprite name="cloudAside" picture={art.cloud} x={-292} y={387} active={false} />
    <Sprite name="prop7" picture={art.cloud} x={-165} y={385}>
      <Draggable onto={['cloudPlace', 'openSky', 'highSky']} refusedBy={['first', 'others', 'road']} hits="boxes" missSound="222_err" />
    </Sprite>
  </>
);
/**
 * "rect" is a child of "swing" and moves along with it. At rest it spans y 91 to 345 in the outer
 * node, and "belowSeat" goes on from 90 down to -100, so there is hardly a gap between the two.
 */
const Swing = (): Markup => (
  <>
    <Thing of="swing" look="frame" x={-247} y={60} scale={1.02} />
    <node name="swing" x={-247} y={336}>
      <Thing name="seat" of="swingSeat" />
      <node name="rect" x={30} y={-118} width={240} height={254} />
    </node>
    {/* Whoever is carried by his hair hangs below the seat. */}
    <node name="belowSeat" x={-285} y={-5} width={110} height={190} />
  </>
);
/**
 * Both lamps stay active, and the red one merely has no opacity: Traffic is given the two of them
 * by path. The cat comes after the button and at the same height, so it lies on top of it.
 */
const Light = (): Markup => (
  <node name="light" x={36} y={150}>
    <Sprite picture={art.light} />
    <Sprite name="green" picture={art.greenLamp} />
    <Sprite name="red" picture={art.redLamp} opacity={0} />
    <Sprite name="camera_trafficLight" picture={art.lens} x={84} y={40} active={false} />
    <Sprite name="button" picture={art.button} y={-176} />
    <Thing name="cat" of="cat" look="sleeps" x={4} y={-176} scale={0.95} />
  </node>
);
/**
 * The spade's own `onto` and `refusedBy` have to stand after the spread, or the shared rules would
 * win and the road would refuse it. The tripod has rules of its own, as it belongs to the light
 * and not to a person.
 */
const NearKerb = (): Markup => (
  <>
    <Sprite picture={art.buns} x={292} y={-420} />
    <Figure name="lender" who="girl" mood="happy" x={-268} y={-612} scale={0.84}>
      <Draggable {...toFirst} />
    </Figure>
    <Thing name="prop1" of="propellerHat" x={-268} y={-386}>
      <Draggable {...toFirst} />
    </Thing>
    <Thing name="prop4" of="spade" x={-136} y={-600} scale={1.25} angle={8}>
      {/* Who digs at his feet means him, and so does who digs up the road. */}
      <Draggable {...toFirst} onto={['first', 'overhead', 'ground', 'road']} refusedBy={['others', 'behind/light', 'behind/knitter']} />
    </Thing>
    <Sprite name="prop5" picture={art.tripod} x={150} y={-606} scale={1.05}>
      <Draggable onto={['behind/light']} refusedBy={['first', 'others', 'road']} missSound="222_err" />
    </Sprite>
    <Sprite name="hanger" picture={art.hanger} x={2} y={-620} scale={0.86}>
      <Draggable {...toFirst} />
    </Sprite>
    <Thing name="prop8" of="dinoSuit" x={2} y={-494} scale={0.95}>
      <Draggable {...toFirst} />
    </Thing>
  </>
);

/**
 * "behind" comes before the cars, so they pass in front of the queue, and "node_1" and "node_2"
 * offer a place on either side of them. "first" (x -195 to -19) and "others" (x -360 to -100)
 * overlap by 95: whoever moves one of them has to look at the other.
 */
export const scene = (
  <LevelRoot name="222_lv_1">
    <ShowTapOnRect />
    <LevelCtrl traffic="traffic" oldGrannyNode="behind/oldGrannyNode" node_1="behind/node_1" node_2="node_2" />
    <Sprite picture={art.street} />
    <Sprite name="zebra" picture={art.zebra} opacity={0} />
    <node name="traffic">
      <Traffic
        carLeft={LEFT.map((_, i) => `car_left/left${i}`)}
        carRight={RIGHT.map((_, i) => `car_right/right${i}`)}
        redLight="behind/light/red"
        greenLight="behind/light/green"
        zebraCrossing="zebra"
        splash="splash"
      />
    </node>
    <Sky />
    <node name="behind">
      <Swing />
      <Thing name="prop6" of="drone" look="parked" x={262} y={286}>
        <Draggable {...toFirst} />
      </Thing>
      <Light />
      <Thing of="stool" x={184} y={-28} scale={0.74} />
      <Figure name="knitter" who="granny" hold="yarn" mood="calm" pose="sit" x={184} y={-35} scale={0.66} />
      <Thing name="prop2" of="rocketPack" x={290} y={0}>
        <Draggable {...toFirst} />
      </Thing>
      <Thing of="bush" look="flowering" x={290} y={-140} scale={1.1} />
      <Thing name="hole_1" of="pothole" look="hole" x={-120} y={-166} scale={0} />
      <People />
      {/* Where one sees the rope over their heads, it is the rope that is meant. */}
      <node name="rope" x={-280} y={290} width={56} height={96} />
      <node name="node_1" />
      <node name="mask_004" x={-120} y={46} width={300} height={420}>
        <Mask />
      </node>
    </node>
    {/* As far as the hand that he holds out. */}
    <node name="first" x={-107} y={0} width={176} height={330} />
    {/* A hat is put on from above, and a drone carries from there. */}
    <node name="overhead" x={-85} y={215} width={150} height={110} />
    <node name="ground" x={-125} y={-122} width={470} height={125} />
    <node name="others" x={-230} y={50} width={260} height={410} />
    <node name="road" y={-253} width={720} height={136} />
    <node name="opposite" y={-606} width={720} height={560} />
    <Cars of={LEFT} from="left" />
    <Cars of={RIGHT} from="right" />
    <Sprite name="brakes" picture={art.brakes} x={0} y={-250} active={false} />
    <Thing name="hole_2" of="pothole" look="hole" x={143} y={-414} active={false} />
    <node name="node_2" />
    <node name="words" x={225} y={-120} />
    <node name="beside" x={72} y={-225} />
    <NearKerb />
    {/* Before all that stands there, or nobody would see who else is in the queue. */}
    <Sprite name="mole" picture={art.mole} x={72} y={-596} active={false} />
    <Sprite name="splash" picture={art.splash} opacity={0} />
    <Pressed />
  </LevelRoot>
);
