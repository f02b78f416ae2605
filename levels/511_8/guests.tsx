/** Ten who won't leave before it has paid off. */
import { Figure, Prop, Thing, Worn } from 'art/components';
import type { Look, MoodName } from 'art/figure';
import type { Actor } from 'art/troupe';
import { ClipPlayer, type Markup, type Picture, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { Also, Clue } from 'kits/find/Clue';
import * as art from './hall';
import * as pots from './vessels';

/**
 * What makes one guest. Guests reads the place and the size to lay out touch areas; InPot reads
 * the rest to dress the figure and build its pot.
 */
interface Guest {
  who: Actor;
  /**
   * Where the figure's own origin ends up in the scene, down at the shoes and not in the middle of
   * the pot. Guests reckons both touch areas upwards from here.
   */
  at: readonly [x: number, y: number];
  /**
   * Scales the figure and its touch areas together. At 0.66 the pot's area is 190 * 0.66 + 20 =
   * 145.4 wide and 151.8 high; the area for the shoes is 85.8 wide but stays 80 high at whatever
   * size.
   */
  size: number;
  /**
   * Two pictures, because they part: InPot hangs the body on the belt, in front of the arm, and
   * gives the lid a node of its own, with the face inside.
   */
  in: { readonly body: Picture; readonly lid: Picture };
  /** Sticks out of it. */
  hand: Picture;
  /**
   * Changes to the actor's usual look, handed to Figure as they are. An empty object will do, as
   * for bin_10.
   */
  wears: Partial<Look>;
  /**
   * Shows when InPot is drawn open. A closed pot gets "calm" instead, and that is how Guests
   * starts them all.
   */
  mood: MoodName;
}
/** On their feet, along the buffet and on it. */
export const GUESTS: Readonly<Record<`${string}_${number}`, Guest>> = {
  tureen_1: {
    who: 'boss',
    at: [200, -420],
    size: 1.4,
    in: pots.tureen,
    hand: pots.hand('blue', 'fork'),
    wears: { shoes: 'leather', dyes: { legs: 'sky', shoes: 'ink' } },
    mood: 'stuffed',
  },
  teapot_2: {
    who: 'neighbour',
    at: [530, -350],
    size: 0.66,
    in: pots.teapot,
    hand: pots.hand('teal', 'shrimp'),
    wears: { shoes: 'heel', dyes: { shoes: 'pink' } },
    mood: 'cheeky',
  },
  steamer_5: {
    who: 'granny',
    at: [1160, -400],
    size: 0.9,
    in: pots.steamer,
    hand: pots.hand('violet', 'plate'),
    wears: { shoes: 'heel', dyes: { shoes: 'red' } },
    mood: 'smug',
  },
  shell_6: {
    who: 'teacher',
    at: [1420, -16],
    size: 0.56,
    in: pots.crab,
    hand: pots.hand('cream', 'fork'),
    wears: { shoes: 'cloth', dyes: { shoes: 'ink' } },
    mood: 'angry',
  },
  camera_7: {
    who: 'charmer',
    at: [1610, -400],
    size: 0.82,
    in: pots.camera,
    hand: pots.hand('violet', 'fork'),
    wears: { shoes: 'leather', dyes: { shoes: 'yellow' } },
    mood: 'winking',
  },
  // He stands at the very end, and his number can be read there.
  bin_10: { who: 'zombie', at: [2216, -400], size: 0.84, in: pots.bin, hand: pots.hand('grey', 'slip', 156), wears: {}, mood: 'bored' },
};

/** How far the lid goes up and the pot down. */
export const [UP, DOWN] = [112, -50];

/** A vessel with legs; its lid lifts, and a head looks out. */
export const InPot = ({
  name,
  isOpen = false,
  ...place
}: {
  /**
   * Has to be a key that is really in GUESTS. The type checks no more than the pattern, text and a
   * number with "_" between them; for a key without an entry the destructuring below would throw.
   */
  name: keyof typeof GUESTS;
  /**
   * Sets the pose at the start: the body at -50 and the lid at 112 when open, both at 0 when
   * closed. The ending shows its pots open.
   */
  isOpen?: boolean;
  /**
   * Position and scale are gathered in place and spread onto Figure. They come before listens, so
   * nothing in them can switch that back on.
   */
  x?: number;
  y?: number;
  scale?: number;
}): Markup => {
  // "in" is a reserved word and cannot name a variable, hence pot. The cast is for the compiler
  // and checks nothing at run time.
  const { who, in: pot, hand, wears, mood } = GUESTS[name] as Guest;
  return (
    <Figure name="guest" who={who} look={wears} move="tiptoe" mood={isOpen ? mood : 'calm'} {...place} listens={false}>
      <node name="belt">
        <Worn on="chest" />
        <Sprite picture={hand} />
        <Sprite name="pot" picture={pot.body} y={isOpen ? DOWN : 0} />
      </node>
      <Sprite name="lid" picture={pot.lid} y={isOpen ? UP : 0}>
        <Worn on="face" />
      </Sprite>
    </Figure>
  );
};
/**
 * The clue is centred 240 * size above the guest's place, and InPot goes down by as much inside
 * it, so the figure stands on its place again. For tureen_1 that is -420 + 336 = -84, then -336,
 * back at -420. The shoes take their number from the key, tureen_1 giving shoes_1, so a key needs
 * exactly one "_", right before the number. Entries come in the order of the table, later ones in
 * front.
 */
export const Guests = (): Markup =>
  Object.entries(GUESTS).map(
    ([
      name,
      {
        at: [x, y],
        size,
      },
    ]) => [
      // Shoes give them away, and are small.
      <Also name={`shoes_${name.split('_')[1]}`} x={x} y={y + 24} w={130 * size} h={80} />,
      <Clue name={name} x={x} y={y + 240 * size} w={190 * size + 20} h={230 * size}>
        <InPot name={name as keyof typeof GUESTS} y={-240 * size} scale={size} />
      </Clue>,
    ],
  );

/** Those who are somewhere else. */
export const Hidden = (): Markup => [
  // Who powders herself there.
  <Also name="powder_3" x={890} y={166} w={70} h={90} />,
  <Clue name="mirror_3" x={790} y={196} w={170} h={220}>
    <Thing of="mirror" look="steamy" scale={1.2} />
    <Figure name="beauty" who="heroine" mood="winking" look={{ extras: ['curlers'] }} y={-86} scale={0.46} active={false} shadow={false} />
    <Sprite name="reminder" picture={art.note} scale={0.56} angle={-6} />
  </Clue>,
  <Clue name="box_4" x={900} y={-400} w={290} h={130} active={false}>
    <Sprite picture={art.coffin} />
    <Figure name="sleeper" who="grandpa" pose="lie" mood="asleep" y={-24} scale={0.56} shadow={false} />
    {/* In his arms it would lie behind them. */}
    <Prop of="lobster" size={84} isCentred x={2} y={4} angle={-80} />
    <Sprite name="film" picture={art.film} x={30} />
  </Clue>,
  <node name="diban" x={900} y={-400} width={290} height={130}>
    <Sprite picture={art.board} scale={1.5} />
  </node>,
  // Between his shoes there is nothing but water.
  <Also name="legs_8" x={1800} y={275} w={130} h={130} />,
  <Clue name="tub_8" x={1800} y={90} w={170} h={200}>
    <Figure name="diver" who="boy" move="flee" angle={180} y={236} scale={0.84} shadow={false} />
    <Sprite name="tub" picture={pots.tub} y={-106} />
  </Clue>,
  <Clue name="ghost_9" x={1900} y={-290} w={170} h={210} active={false}>
    <Figure name="ghost" who="ghost" mood="love" pose="think" look={{ sewn: [pots.bow] }} y={-130} scale={0.8} shadow={false} />
  </Clue>,
  <Sprite name="table" picture={art.table} x={2010} y={-430} />,
  <node name="candle" x={2010} y={-312} width={110} height={150} anchorY={0}>
    <Sprite name="flame" picture={art.flame} y={70} active={false}>
      <ClipPlayer usual="flicker" auto />
    </Sprite>
    <Sprite picture={art.candlestick} />
  </node>,
  <Sprite picture={art.bottle} x={2076} y={-312} scale={0.8} />,
  <Sprite name="match" picture={art.match} x={1776} y={-366} angle={-14} scale={1.1}>
    <Draggable onto={['../candle', '../table']} hits="boxes" misses="home" />
    <node name="box" y={-50} width={116} height={84} />
  </Sprite>,
  <Sprite picture={art.matchBox} x={1760} y={-440} />,
];
