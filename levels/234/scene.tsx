/*
 * Lays out a snow globe on a shop counter with ten takers in it, and below it the clocks and coins
 * to hand out. Each taker is a Target that carries its look before and after the gift, under a
 * name that is also a key of gifts in lines.ts. The clocks and coins are Draggables that reach the
 * takers by node path, so a target renamed or moved to another parent needs its path changed as
 * well. Several nodes start inactive or at opacity 0.
 */
import { Figure, Prop, Thing, Worn } from 'art/components';
import { colour } from 'art/components/ui/caption';
import { ROLE, TONES } from 'art/palette';
import { ClipPlayer, clip, Label, type Markup, Particles, type Picture, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { Target } from 'kits/drag/Target';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt } from 'kits/story/Speech';
import { Cockroach_234 as Cockroach } from './Cockroach_234';
import { LC_234 as LevelCtrl } from './controller';
import * as art from './drawings';

/**
 * By these numbers a flake travels from 30 × 5 = 150 to 60 × 8 = 480 units. Starting at y 380 it
 * gets down to about -100, which is still above the lower edge of the ball at 90 - 320 = -230.
 */
const SNOW = {
  amount: 46,
  streams: true,
  life: [5, 8],
  speed: [30, 60],
  angle: -90,
  spread: 24,
  area: [250, 10],
  size: [5, 12],
  colors: [0xffffff],
} as const;
/**
 * One each for granny, the house and the mat. Grandpa is a clock target too, but has no clock
 * counted for him, since he wants money.
 */
const CLOCKS = 3;
/**
 * One for each entry of COIN_TARGETS. With the clocks that makes 3 + 7 = 10, as many as there are
 * gifts.
 */
const COINS = 7;

/** Who needs time yawns; who needs money holds out a bowl. */
const Needs = ({ what, x = 0, y }: { what: 'time' | 'money'; x?: number; y: number }): Markup => (
  <Sprite picture={what === 'time' ? art.sleepy : art.begs} x={x} y={y}>
    <ClipPlayer usual="pulse" auto />
  </Sprite>
);

/** What the two old people think of is larger. */
const Wish = ({ of, x, y }: { of: Picture; x: number; y: number }): Markup => (
  <Sprite picture={of} x={x} y={y}>
    <ClipPlayer usual="pulse" auto />
  </Sprite>
);
/** Whose turn has not come yet. */
const PALE = 80;

/** Round and round on the ice, until she has had enough. */
const whirls = clip(
  { scaleX: { 0.14: 0, 0.28: -1, 0.42: 0, 0.56: 1, 0.7: 0, 0.84: -1, 0.98: 0, 1.12: 1, 1.3: 0, 1.5: -1, 1.74: 0, 2: 1 } },
  { onTop: true },
);

/** Where the two old people and their wishes take something: beside them others wait, who want it or don't. */
const GRANNY = [
  [-80, -15],
  [80, -15],
  [80, 215],
  [56, 250],
  [30, 325],
  [-8, 390],
  [-158, 390],
  [-158, 318],
  [-121, 250],
  [-80, 245],
].map(([x = 0, y = 0]) => ({ x, y }));
/**
 * The outline takes in his body, the savings at his side (the step out to -96) and his wish at
 * (88, 318). It has to leave room for the house, which stands at x 4, y 60 between the two old
 * people: at that height granny's edge is at -92 + 80 = -12 and his at 92 - 58 = 34. Widen either
 * outline and it takes drops meant for the house. Each pair is complete, so the defaults of 0 are
 * never used.
 */
const GRANDPA = [
  [-58, -15],
  [33, -15],
  [70, 150],
  [70, 245],
  [125, 250],
  [163, 318],
  [163, 390],
  [18, 390],
  [-32, 325],
  [-58, 300],
  [-58, 135],
  [-96, 135],
  [-96, 55],
  [-58, 55],
].map(([x = 0, y = 0]) => ({ x, y }));

/** From the back of the ball to its front. */
const Farm = (): Markup => [
  <Target
    name="mouseHole"
    opacity={PALE}
    x={-256}
    y={44}
    before={[<Thing of="mouseHole" look="eyes" scale={0.9} />, <Needs what="money" x={34} y={10} />]}
    after={<Sprite picture={art.palace} scale={0.8} />}
  />,
  <Target
    name="outhouse"
    opacity={PALE}
    x={250}
    y={52}
    before={[<Sprite picture={art.outhouse} />, <Needs what="money" x={48} y={12} />]}
    after={<Sprite picture={art.goldenOuthouse} />}
  />,
  <Target
    name="house"
    opacity={PALE}
    x={4}
    y={60}
    before={[<Sprite picture={art.smallHouse} />, <Needs what="time" x={6} y={142} />]}
    after={<Sprite picture={art.tallHouse} scale={0.74} />}
  />,
  <Target
    name="sow"
    opacity={PALE}
    x={-244}
    y={-58}
    before={[<Thing of="pig" look="sits" scale={0.6} />, <Needs what="money" x={52} y={12} />]}
    after={<Sprite picture={art.sowBath} scale={0.86} />}
  />,
  <Target
    name="fire"
    opacity={PALE}
    x={240}
    y={-66}
    before={[<Prop of="fire" size={58} />, <Needs what="money" x={-44} y={12} />]}
    after={<Sprite picture={art.warm} x={-20} scale={0.9} />}
  />,
  <Target
    name="mat"
    opacity={PALE}
    x={-150}
    y={-178}
    before={[<Sprite picture={art.mat} />, <Needs what="time" x={-34} y={36} />]}
    after={<Sprite picture={art.bed} x={14} y={6} scale={0.9} />}
  />,
  <Target
    name="granny"
    reaches={GRANNY}
    x={-92}
    y={-150}
    before={[
      <Figure name="sweeper" who="granny" hold="broom" scale={0.86}>
        <BubbleAt place="hers" />
      </Figure>,
      <Wish of={art.wishes.time} x={-84} y={318} />,
    ]}
    after={
      <Figure name="skater" who="granny" pose="kick" mood="laughing" y={12} scale={0.88}>
        <ClipPlayer clips={{ whirls }} auto />
        {(['footL', 'footR'] as const).map((foot) => (
          <Sprite picture={art.skate}>
            <Worn on={foot} />
          </Sprite>
        ))}
      </Figure>
    }
  />,
  <Target
    name="grandpa"
    reaches={GRANDPA}
    x={92}
    y={-150}
    before={[
      <Figure name="miser" who="grandpa" scale={0.86}>
        <BubbleAt place="his" />
      </Figure>,
      <Sprite picture={art.saved} x={-72} y={116} scale={1.2} />,
      <Wish of={art.wishes.money} x={88} y={318} />,
    ]}
    after={[
      <Figure name="buyer" who="grandpa" mood="love" scale={0.86}>
        <BubbleAt place="his" />
      </Figure>,
      <Sprite picture={art.enough} x={-72} y={116} scale={1.2} />,
    ]}
  />,
  <Target
    name="bowl"
    opacity={PALE}
    x={158}
    y={-172}
    before={[<Thing of="bowl" look="soup" scale={0.66} />]}
    after={[
      <Thing of="roundTable" look="laid" scale={0.62} />,
      <Prop of="lobster" size={46} x={-42} y={74} />,
      <Prop of="pot-of-food" size={50} x={4} y={70} />,
      <Prop of="poultry-leg" size={44} x={46} y={76} />,
    ]}
  />,
  <node name="run" x={0} y={-60} width={440} height={240} active={false}>
    <node name="roach" x={40} y={-20} width={90} height={80}>
      <Cockroach moveSpeed={110} />
      <Target name="cockroach" before={<Sprite picture={art.roach} />} after={<Sprite picture={art.richRoach} />} spot={[0, 0, 110, 100]} />
    </node>
  </node>,
];

/**
 * Plain strings that repeat the node names of the scene: the compiler won't notice when one no
 * longer matches. Grandpa stands in both lists, because a clock may be offered to him although his
 * gift is a coin.
 */
const CLOCK_TARGETS = ['grandpa', 'granny', 'house', 'mat'].map((name) => `gameNode/${name}`);
/**
 * The cockroach needs the longer path, as its target sits inside the nodes that carry it about.
 */
const COIN_TARGETS = ['mouseHole', 'bowl', 'sow', 'fire', 'outhouse', 'grandpa', 'run/roach/cockroach'].map((name) => `gameNode/${name}`);

/**
 * Siblings are drawn in order, later ones on top: the girl stands behind the counter, the farm
 * lies over the globe, and snow and glass cover the farm. The farm's node has no offset of its
 * own, so its coordinates are those of the root and not of the ball at y 90. The label starts with
 * the first of PRICES. Coins start inactive and lie in two staggered rows, from x -96 for coin0 to
 * -96 + 6 × 38 = 132 for coin6.
 */
export const scene = (
  <LevelRoot name="234_lv_1">
    <LevelCtrl music="234_bgm" />
    <Sprite picture={art.shop} />
    <Figure name="girl" who="girl" mood="happy" y={-430} scale={3.3} shadow={false} />
    <Sprite picture={art.counter} />
    <node name="ball" y={90} width={640} height={640}>
      <Sprite picture={art.globe} />
    </node>
    <node name="gameNode">{Farm()}</node>
    <Particles name="snow" of={SNOW} y={380} />
    <Sprite name="glass" picture={art.shine} y={90} />
    <Sprite name="breath" picture={art.breath} y={230} active={false} />
    <Sprite picture={art.foot} y={-260} />
    <node name="price" y={-282}>
      <node name="front">
        <Sprite picture={art.tag} />
        <Label name="lbl" text="¥9.9" size={46} fit="shrink" width={150} height={60} color={colour(TONES.red.dark)} x={18} />
      </node>
      <Sprite name="back" picture={art.tagBack} active={false} />
    </node>
    {/* Each on his side of the ball: on the other one, her words would be the old man's, and his would be hers. */}
    <node name="hers" x={-236} y={-250} />
    <node name="his" x={236} y={-250} />
    <node name="aside" y={-366} opacity={0}>
      <Sprite picture={art.strip} />
      <Label name="lbl" text="" size={32} color={colour(ROLE.ink)} />
    </node>
    <node name="timeNode" x={-206} y={-466}>
      {Array.from({ length: CLOCKS }, (_, i) => (
        <Prop name={`clock${i}`} of="alarm-clock" size={96} isCentred x={-66 + i * 66} y={(i % 2) * 16}>
          <Draggable onto={CLOCK_TARGETS} hits="finger" refusedBy={COIN_TARGETS} />
        </Prop>
      ))}
    </node>
    <node name="meneyNode" x={56} y={-510}>
      <Thing name="bank" of="piggyBank" look="whole" scale={1.25} x={70} y={-60} />
      <Sprite name="cork" picture={art.cork} x={57} y={46} />
      {Array.from({ length: COINS }, (_, i) => (
        <Prop name={`coin${i}`} of="coin" size={72} isCentred x={-96 + i * 38} y={i % 2 ? 44 : -4} active={false}>
          <Draggable onto={COIN_TARGETS} hits="finger" refusedBy={CLOCK_TARGETS} />
        </Prop>
      ))}
    </node>
    <Sprite name="finger" picture={art.finger} x={128} y={-392} angle={24} active={false} />
    <node name="poster" y={10} width={700} height={960} />
  </LevelRoot>
);
