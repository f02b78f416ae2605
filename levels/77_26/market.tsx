/** Seven stalls, and what stands before them. */
import type { PropName } from 'art';
import { Figure, Prop, Thing } from 'art/components';
import { Depicted } from 'art/components/Depicted';
import { extra } from 'art/crowd';
import type { MoodName, PoseName } from 'art/figure';
import type { Tone } from 'art/palette';
import { ClipPlayer, type Markup, Mask, type Picture, Sprite } from 'engine';
import { BubbleAt } from 'kits/story/Speech';
import * as goods from './goods';
import { type GUESTS, Guest } from './guests';
import * as art from './hall';

interface Row {
  of: PropName | { art: Picture };
  /**
   * The middle of the row, not its first piece.
   */
  x: number;
  y: number;
  n: number;
  /**
   * From the middle of one piece to the middle of the next; with a single piece it has no effect.
   */
  gap: number;
  /**
   * For a picture this is in hundredths, so 88 becomes a scale of 0.88; a prop gets the number as
   * it is.
   */
  size?: number;
}
/** So many in a row, none quite like its neighbour. */
const Row = ({ of, x, y, n, gap, size = 100 }: Row): Markup =>
  Array.from({ length: n }, (_, i) => {
    // Reckoned from the index and not by chance, so a row looks the same whenever it is built.
    // Lifts stay within 0 to 8 and angles within -9 to 9. Four pieces with a gap of 80 stand at
    // -120, -40, 40 and 120, lifted by 0, 4, 8 and 2, and turned by 9, 0, -9 and 3.
    const place = { x: x + (i - (n - 1) / 2) * gap, y: y + ((i * 7) % 5) * 2, angle: ((i * 11 + n * 5) % 7) * 3 - 9 };
    return typeof of === 'string' ? <Prop of={of} size={size} {...place} /> : <Sprite picture={of.art} scale={size / 100} {...place} />;
  });

interface Stall extends Pick<Row, 'of' | 'x' | 'size'> {
  /**
   * The counter's height, from which the rows of goods are measured. The guest does not follow it:
   * he stands where GUESTS puts him, so a stall that is moved needs a new place there too.
   */
  y?: number;
  tone: Tone;
  words: string;
  /** Hides in the middle row, so far from the middle. */
  who: keyof typeof GUESTS;
  /**
   * Must be the guest's x in GUESTS less the stall's x: garlic_1 is at 936 and its stall at 900,
   * which gives 36. The two pieces of the middle row go 96 to either side of that point and leave
   * room for the head.
   */
  at: number;
}
/**
 * What comes later covers what came before. The guest stands in front of the back and middle rows,
 * but behind the front row and the counter, which hide the rest of him.
 */
const Stall = ({ of, x, y = -120, size = 100, tone, words, who, at }: Stall): Markup => [
  <Row of={of} x={x} y={y + 86} n={3} gap={92} size={size} />,
  [-96, 96].map((side) => <Row of={of} x={x + at + side} y={y + 42} n={1} gap={0} size={size} />),
  <Guest name={who} />,
  <Row of={of} x={x} y={y - 4} n={4} gap={80} size={size} />,
  <Sprite picture={art.counter(tone, words)} x={x} y={y} />,
];

interface Seller {
  seed: number;
  x: number;
  mood: MoodName;
  pose?: PoseName;
  /**
   * Left out, it is -80.
   */
  y?: number;
}
/** Those who sell know nothing. */
const SELLERS: Readonly<Record<string, Seller>> = {
  hawker: { seed: 6, x: 96, mood: 'happy', pose: 'wave' },
  sleeper: { seed: 13, x: 470, y: -110, mood: 'asleep' },
  doubter: { seed: 22, x: 836, mood: 'puzzled', y: -60 },
  sulker: { seed: 31, x: 1420, mood: 'bored', pose: 'crossed' },
};
/**
 * The keys become the names of the nodes. Whatever is not the seed or y goes on to Figure as it
 * is, so a new field in Seller must be something that Figure takes.
 */
const Sellers = (): Markup =>
  Object.entries(SELLERS).map(([name, { seed, y = -80, ...plays }]) => (
    <Figure name={name} who={extra(seed, { outfit: 'apron', age: 'adult', hat: 'kerchief' })} {...plays} y={y} scale={0.8} shadow={false} />
  ));

/**
 * Middle, height of the upper edge, and the tone, which is that of the stall it belongs to. Being
 * constant, the tones keep their literal types and fit what art.roof asks for.
 */
const ROOFS = [
  [180, 420, 'violet'],
  [540, 386, 'teal'],
  [900, 430, 'red'],
  [1430, 400, 'orange'],
  [1690, 426, 'green'],
] as const;
/**
 * The posts come first, so that the cloth covers their heads. At 156 from the middle they stand
 * within the roof's lower edge, which reaches 175 to each side.
 */
const Roofs = (): Markup =>
  ROOFS.map(([x, y, tone]) => [
    <Sprite picture={art.post} x={x - 156} y={y} />,
    <Sprite picture={art.post} x={x + 156} y={y} />,
    <Sprite picture={art.roof(tone)} x={x} y={y} />,
  ]);

/** Two rods, one above the other: his beard hangs over the lower one. */
const Noodles = (): Markup => [
  <Guest name="noodles_2" />,
  <Sprite picture={goods.rod(250)} x={1130} y={152} />,
  [-96, -48, 0, 48, 96].map((dx, i) => <Sprite picture={goods.noodles(250 + (i % 2) * 16)} x={1130 + dx} y={148} />),
  <Sprite picture={goods.rod(250)} x={1130} y={350} />,
  [-96, 96].map((dx) => <Sprite picture={goods.noodles(186)} x={1130 + dx} y={350} />),
  <node name="bundle" x={1130} y={350}>
    <Sprite picture={goods.noodles(186)} x={-50} />
    <Sprite picture={goods.noodles(176)} x={50} />
    <Sprite picture={goods.noodles(124)} />
  </node>,
];
/**
 * She hangs between two layers: a rod with two strips behind her, then two strips over her at -78
 * and 80, and at last a lower rod with six more, which cover her further down. Every other strip
 * is mirrored, so that one picture does for all of them.
 */
const Kelp = (): Markup => [
  <Sprite picture={goods.rod(300)} x={1950} y={310} />,
  [-120, 120].map((dx, i) => <Sprite picture={goods.kelp} x={1950 + dx} y={310} scaleX={i % 2 ? 1 : -1} />),
  <Guest name="kelp_7" />,
  [-78, 80].map((dx, i) => <Sprite picture={goods.kelp} x={1950 + dx} y={310} scaleX={i % 2 ? 1 : -1} />),
  <Sprite picture={goods.rod(300)} x={1950} y={60} />,
  [-120, -72, -24, 24, 72, 120].map((dx, i) => <Sprite picture={goods.kelp} x={1950 + dx} y={60} scaleX={i % 2 ? 1 : -1} />),
];

/**
 * The mask is moved to the floor, and the node inside it moves back by as much, so that the guest
 * keeps his market coordinates. For potatoes_8 the mask stands at (0, 20) within the button and
 * the inner node at (-702, 410); his (702, -350) comes to (0, 60) above the floor, which is again
 * (702, -350) in the market.
 */
interface Sunk {
  name: keyof typeof GUESTS;
  x: number;
  /**
   * He is cut off below this height, and also above 400 over it, so he needs that much room to
   * come up.
   */
  y: number;
  /** Where the node stands that holds him. */
  within?: readonly [x: number, y: number];
}
/** No leg hangs out below what he sits in: its floor is at x, y. */
const Sunk = ({ name, x, y, within: [dx, dy] = [0, 0] }: Sunk): Markup => (
  <node x={x - dx} y={y - dy} width={440} height={400} anchorY={0}>
    <Mask />
    <node x={-x} y={-y}>
      <Guest name={name} />
    </node>
  </node>
);
/**
 * All of it hangs in the button, so places are measured from there, and Sunk has to be told where
 * the button stands. The guest's words in GUESTS look for "meeting" by its whole path: renaming
 * any node on the way would lose them.
 */
const Potatoes = (): Markup => (
  <node name="click_btn1" x={702} y={-430} width={290} height={190} anchorY={0}>
    <Row of="potato" x={0} y={74} n={3} gap={84} />
    <Sunk name="potatoes_8" x={702} y={-410} within={[702, -430]} />
    <node name="dian" x={-84} y={140} scale={0.86} active={false}>
      <Sprite name="rings" picture={goods.ringing} />
      <Sprite name="answered" picture={goods.pickedUp} active={false} />
    </node>
    <Row of="potato" x={0} y={52} n={4} gap={66} size={90} />
    <Sprite picture={goods.basket} />
    <node name="meeting" x={250} y={246} />
  </node>
);
const Carrots = (): Markup => [
  <Row of={{ art: goods.carrotTop }} x={1110} y={-336} n={3} gap={96} size={104} />,
  <Sunk name="carrots_4" x={1110} y={-464} />,
  <Row of={{ art: goods.carrotTop }} x={1110} y={-376} n={4} gap={76} size={104} />,
  <Sprite picture={goods.crate(310)} x={1110} y={-470} />,
];
/**
 * The shade lies over the stall with its guest and darkens both, while the lamp and its cord come
 * after it and stay clear. The solid gloom is not here, because Market has to put it behind the
 * roofs.
 */
const Tofu = (): Markup => [
  <Stall of={{ art: goods.tofu }} x={1690} tone="green" words="豆腐" who="tofu_9" at={-30} size={88} />,
  <Sprite name="shade" picture={art.shade} x={1690} y={110} />,
  <Thing name="deng" of="pendant" look="off" x={1690} y={330} />,
  <node name="click_btn2" x={1790} y={320} width={80} height={150} anchorY={1}>
    <Sprite picture={art.cord} />
  </node>,
];
/**
 * From back to front: the room, the two lids, the guest, the chest that hides his lower part, and
 * the strips over everything. The open lid starts switched off and the shut one on. The strips'
 * button reaches from 230 down to -220, just to the floor on which the guest is cut off.
 */
const ColdRoom = (): Markup => [
  <Sprite name="coldRoom" picture={goods.coldRoom} x={2230} y={-230} />,
  <node name="click_btn4" x={2230} y={-226} width={270} height={150} anchorY={0}>
    <Sprite name="gui" picture={goods.lid} active={false} />
    <Sprite name="shut" picture={goods.shutLid} />
  </node>,
  <Sunk name="freezer_10" x={2230} y={-220} />,
  <Sprite picture={goods.chest} x={2230} y={-226} />,
  <node name="click_btn3" x={2230} y={230} width={290} height={450} anchorY={1}>
    <Sprite name="tiao1" picture={goods.strip} x={-72} />
    <Sprite name="tiao2" picture={goods.strip} x={72} />
  </node>,
];

/** Things that have nothing to hide, or something else. */
const Others = (): Markup => [
  <node name="sausages" x={360} y={330}>
    <Sprite picture={goods.rod(150)} />
    <Sprite picture={goods.sausage} x={-50} y={-30} />
    <Sprite picture={goods.sausage} y={-30} />
    <Sprite name="longDog" picture={goods.longDog} x={52} y={-30} />
  </node>,
  <Sprite name="chillies" picture={goods.chillies} x={718} y={300} />,
  <Sprite name="burnt" picture={goods.burnt} x={830} y={376} active={false} />,
  <Figure name="teacher" who="teacher" look={{ hold: { R: goods.brush } }} mood="angry" x={380} y={-430} scale={0.86} />,
  <node name="spinach" x={490} y={-440} width={150} height={190} anchorY={0}>
    <Sprite name="wrong" picture={goods.sign('波菜')} />
    <Sprite name="right" picture={goods.sign('菠菜')} active={false} />
  </node>,
  <Thing name="hen" of="hen" x={1440} y={-420} />,
  <Thing name="cage" of="cage" look="open" x={1440} y={-430} />,
  <node name="tank" x={1680} y={-430} width={300} height={156} anchorY={0}>
    <Sprite picture={goods.tank} />
    <Sprite name="fishes" picture={goods.fishes} />
  </node>,
  <Thing name="cat" of="cat" look="sleeps" x={1930} y={-420} />,
  <Thing name="scales" of="shopScales" x={2060} y={-410} scale={1.2} />,
];

/**
 * The order is that of depth: sellers behind all, baskets and crates in front. The gloom goes
 * before the roofs because it is 152 wide to each side, and the posts, which cover 148 to 164,
 * hide its edges.
 */
export const Market = (): Markup => [
  <Sellers />,
  <Sprite name="gloom" picture={art.gloom} x={1690} y={400} />,
  <Roofs />,
  <Noodles />,
  <Kelp />,
  <Stall of="grapes" x={180} tone="violet" words="葡萄" who="grapes_5" at={30} size={112} />,
  <Stall of="pineapple" x={540} y={-140} tone="teal" words="菠萝" who="pineapple_6" at={50} size={116} />,
  <Stall of="garlic" x={900} tone="red" words="大蒜" who="garlic_1" at={36} />,
  <Stall of={{ art: goods.cabbage }} x={1340} y={-130} tone="orange" words="白菜" who="cabbage_3" at={36} size={92} />,
  <Tofu />,
  <ColdRoom />,
  <Others />,
  <Potatoes />,
  <Carrots />,
];

/** His dish gives a little under a finger, as all things do. */
class Dish extends Depicted {
  /**
   * Gives only the picture; all else about the dish comes from Depicted.
   */
  protected override depict(): Picture {
    return goods.pan;
  }
}
/** Fixed before the market, so that every part of it has them. */
export const Table = (): Markup => [
  <Figure name="girl" who="girl" look={{ sewn: [goods.peg] }} mood="bored" x={-92} y={-690} scale={0.96} shadow={false} />,
  <Figure name="cook" who="father" costume="cook" mood="puzzled" x={-256} y={-746} scale={0.96} shadow={false}>
    <BubbleAt place="call" />
  </Figure>,
  <node name="call" x={-250} y={-336} />,
  <Sprite picture={goods.tablecloth} x={-360} y={-566} />,
  <Sprite name="smoke" picture={goods.smoke} x={90} y={-470} scale={0.8}>
    <ClipPlayer usual="float" auto />
  </Sprite>,
  <Dish name="pan" x={90} y={-572} scale={0.86} />,
];
