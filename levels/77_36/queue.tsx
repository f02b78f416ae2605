/** Who waits in the rain, and what the film makes of them. */
import { Figure, Thing, Worn } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { SpotCom } from 'kits/find/entities';
import { BubbleAt } from 'kits/story/Speech';
import * as art from './drawings';

/**
 * The people and their pictures on the film share this height, as well as x and scale. Otherwise
 * the film would not show them where they stand.
 */
const FEET = -60;
/**
 * Swings to both sides and ends at angle 0 and scale 1, so nothing stays tilted.
 */
const stirs = clip({ angle: { 0.15: 7, 0.45: -7, 0.75: 7, 0.9: 0 }, scale: { 0.4: 1.08, 0.9: 1 } }, { onTop: true });

/** Seeds of the pupils, and where they stand. */
const PUPILS = [60, 270, 370, 690, 800, 925, 1440, 1545, 1650, 1880].map((x, i) => [i * 5 + 2, x] as const);

/**
 * These figures stay where they are when the film comes; it is drawn over them. The ghost at 165,
 * the singer at 550, the seller at 1755 and the zombie at 2030 each have a counterpart in
 * QueueFilm at the same x. Every second pupil listens, beginning with the first.
 */
export const Queue = (): Markup => [
  PUPILS.map(([seed, x], i) => (
    <Figure name={`pupil${i}`} who={art.pupil(seed)} mood={i % 3 ? 'happy' : 'sleepy'} x={x} y={FEET} scale={0.82} listens={i % 2 === 0} />
  )),
  <Figure name="ghost" who="ghost" mood="happy" x={165} y={FEET} scale={0.82} />,
  <Figure name="zombie" who="zombie" hold="scroll" mood="happy" x={2030} y={FEET} scale={0.78} />,
  <Figure name="singer" who="teacher" costume="coat" mood="smug" x={550} y={FEET} scale={0.78} />,
  <Figure name="seller" who="grandpa" costume="coat" mood="happy" x={1755} y={FEET} scale={0.78} />,
];

/** Its stamp covers neither a face nor what was found. */
const Spot = ({
  name,
  x,
  y,
  stamp = [0, 26],
  speaks,
  children,
}: {
  /**
   * The number after the underscore is the key in the controller's finds: song_7 is answered by
   * entry 7.
   */
  name: string;
  x: number;
  /**
   * The foot of the spot. With anchorY 0 its 190 by 190 reach upwards from here.
   */
  y: number;
  /**
   * Counted from the foot of the spot. The singer has hers at 168, well above the usual 26, as her
   * loudspeaker and microphone are lower down.
   */
  stamp?: readonly [number, number];
  /** Where the mouth of what was found is, and where its words hang. */
  speaks?: Markup;
  /**
   * Goes into the trace node, which the reactions move. The mark is outside it and stays still.
   */
  children: Markup;
}) => (
  <node name={name} x={x} y={y} width={190} height={190} anchorY={0}>
    <SpotCom />
    {speaks}
    <node name="trace">
      {children}
      <ClipPlayer clips={{ stirs }} />
    </node>
    <Sprite name="mark" picture={art.taken} x={stamp[0]} y={stamp[1]} scale={0.84} active={false} />
  </node>
);

/**
 * The pupils come out of the same list as in Queue, so seed and place agree. The ghost and the
 * zombie are plain nodes and no spots: they answer a tap, but do not count as finds.
 */
export const QueueFilm = (): Markup => [
  PUPILS.map(([seed, x], i) => <Sprite name={`heart${i}`} picture={art.onFilm(seed)} x={x} y={FEET} scale={0.82} />),
  <node name="nobody" x={165} y={FEET} width={110} height={240} anchorY={0}>
    <Sprite picture={art.nobody} scale={0.76} />
    <Sprite name="passes" picture={art.passes} y={110} active={false} />
  </node>,
  <node name="undead" x={2030} y={FEET} width={110} height={240} anchorY={0}>
    <Sprite picture={art.grownUp('zombie')} scale={0.78} />
    <Sprite name="passes" picture={art.passes} y={130} active={false} />
  </node>,
  <Spot name="song_7" x={550} y={FEET} stamp={[0, 168]}>
    <Sprite picture={art.grownUp('teacher', art.karaoke)} scale={0.78} />
  </Spot>,
  <Spot name="grill_8" x={1755} y={FEET} stamp={[0, 44]}>
    <Sprite picture={art.grownUp('grandpa', art.sausages)} scale={0.78} />
  </Spot>,
];

/** Two that need no film. */
export const Umbrellas = (): Markup => (
  <node name="goose_1" x={800} y={-436} width={150} height={180} anchorY={0.2}>
    <SpotCom />
    <Sprite picture={art.handles} />
    <Sprite name="trace" picture={art.neck} x={16}>
      <ClipPlayer clips={{ stirs }} />
    </Sprite>
    <Sprite picture={art.bucket} y={20} />
    <Sprite name="mark" picture={art.taken} y={20} active={false} />
  </node>
);
/**
 * Stands outside the film, so she can be found before the button is pressed. The straps come after
 * the dog and hold it to her back; the tongue is last and hidden until the reaction pops it in.
 * The mark hangs beside the trace, at -84, and leaves the dog's face free.
 */
export const Plush = (): Markup => (
  <Figure name="dog_2" who="girl" view="back" x={1310} y={FEET} scale={0.86}>
    <SpotCom />
    <node name="trace" y={6}>
      <Worn on="chest" />
      <ClipPlayer clips={{ stirs }} />
      <Thing name="plush" of="dog" look="sits" y={-50} scale={0.8} />
      <Sprite picture={art.straps} y={10} />
      <Sprite name="tongue" picture={art.tongue} y={12} active={false} />
    </node>
    <Sprite name="mark" picture={art.taken} x={-84} y={84} scale={0.9} active={false} />
  </Figure>
);

/** Bags from left to right. Those with a number have to stay outside. */
const BAGS: Readonly<Record<string, readonly [inside: art.Bag, x: number]>> = {
  pillow: ['pillow', 90],
  pot_4: ['pot', 270],
  bags: ['bags', 450],
  erasers: ['erasers', 640],
  father_3: ['father', 830],
  umbrellas: ['umbrellas', 1330],
  air: ['air', 1510],
  computer_5: ['computer', 1700],
  hen_6: ['hen', 1890],
  lunches: ['lunches', 2075],
};
/**
 * Matched to BAGS by position, so a bag put in between needs its tone at the same place here.
 */
const TONES = ['coral', 'blue', 'lime', 'violet', 'blue', 'yellow', 'pink', 'teal', 'orange', 'green'] as const;
/**
 * The top of the belt: y counts upwards here and downwards in the drawings, where the belt begins
 * at 240.
 */
export const BELT = -242;

/**
 * The closed bags get their places from the same table as the open ones, so each is replaced by
 * its own contents. The third, for example, is [450, 'lime'].
 */
export const bagsAt = Object.values(BAGS).map(([, x], i) => [x, TONES[i]] as const);
/** Above the bag his words would be those of a pupil. */
const FROM_THE_BAG = [<node name="mouth" x={14} y={118} />, <BubbleAt place="../words" or="../wordsLeft" firm />];
/**
 * The underscore decides: pot_4 becomes a spot that counts, erasers a mere picture with an answer
 * of its own. The two nodes for the father's words are 232 to the right and left of his bag at
 * 830, and must stay beside the spots, since he reaches them through "../".
 */
export const BeltFilm = (): Markup => [
  Object.entries(BAGS).map(([name, [inside, x]]) =>
    name.includes('_') ? (
      <Spot name={name} x={x} y={BELT} speaks={inside === 'father' && FROM_THE_BAG}>
        <Sprite picture={art.bags[inside]} />
      </Spot>
    ) : (
      <Sprite name={name} picture={art.bags[inside]} x={x} y={BELT} />
    ),
  ),
  <node name="words" x={1062} y={-236} />,
  <node name="wordsLeft" x={598} y={-236} />,
];
