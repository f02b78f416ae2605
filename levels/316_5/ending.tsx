/*
 * Builds the two closing scenes, which stay inactive until the controller asks for them by name:
 * "end" once the right call is made, "family" when it was a wrong one or none. In the family scene
 * the order of drawing does the work: back row, back of the jumper, front row, front of the
 * jumper, so that each knitted piece covers the bodies of the row before it.
 */
import { Figure, Room, Thing } from 'art/components';
import { neckHeight, puppet } from 'art/figure';
import { SIZE } from 'art/people';
import { TROUPE } from 'art/troupe';
import { type Markup, Sprite } from 'engine';
import * as art from './posters';
import { bareCactus, faces } from './wool';

/**
 * The faces come as pairs of a look and its drawing; the first pair is skipped, and the scene
 * takes the drawing out of the second.
 */
const [, glad] = faces(24, 10);

/** Whoever grows needles himself needs no jumper. */
export const Undressed = (): Markup => (
  <node name="end" active={false}>
    <Room wall="panels" tone="sky" floor="planks" light="morning" y={110} carpet="teal" />
    <Sprite picture={art.warm} y={490} />
    <Sprite picture={bareCactus} y={-250} scale={1.5}>
      <Sprite picture={glad?.[1] ?? null} y={330} />
    </Sprite>
    <Sprite picture={art.rags[0]} x={-216} y={196} angle={-12} scale={0.9} />
    <Sprite picture={art.rags[1]} x={214} y={200} angle={14} scale={0.9} />
    <Figure who="heroine" costume="tshirt" mood="laughing" pose="hips" x={244} y={-390} scale={1.02} />
    <Thing of="armchair" x={-226} y={-400} scale={1.36} />
    <Figure who="granny" mood="angry" pose="sitHug" x={-226} y={-392} scale={1.26} shadow={false} />
    <Sprite picture={art.work} x={-222} y={-256} scale={0.94} />
    <Sprite picture={art.rags[2]} x={40} y={-340} angle={-6} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);

/**
 * Used for the scale of the heads and for the sum that places them; if the two differed, the chins
 * would slip out of the collars.
 */
const GROWN = 1.12;
/** Whose chin is where. */
const BEHIND = [
  { who: 'boss', mood: 'smug', x: -228, chin: 150 },
  { who: 'guard', mood: 'love', x: -76, chin: 160 },
  { who: 'neighbour', mood: 'laughing', x: 76, chin: 160 },
  { who: 'grandpa', mood: 'sleepy', x: 228, chin: 150 },
] as const;
/**
 * The x of each head is that of its collar on the front piece. Three heads face four openings
 * there, the one at 236 being left empty.
 */
const BEFORE = [
  { who: 'father', mood: 'crying', x: -236, chin: -100 },
  { who: 'heroine', mood: 'shocked', x: -80, chin: -92 },
  { who: 'mother', mood: 'bored', x: 80, chin: -92 },
] as const;
/**
 * A figure is placed from its foot, so the height of its own neck is taken off the wished chin:
 * with a neck 500 up before growing, a chin at 150 needs y = 150 - 500 * 1.12 = -410.
 */
const Heads = ({ of }: { of: typeof BEHIND | typeof BEFORE }): Markup =>
  of.map(({ chin, ...one }) => (
    <Figure {...one} y={chin - neckHeight(puppet(TROUPE[one.who]).body) * SIZE * GROWN} scale={GROWN} shadow={false} listens={false} pose="stand" />
  ));
/** One jumper for the whole family. */
export const Jumper = (): Markup => (
  <node name="family" active={false} width={720} height={1760}>
    <Room wall="panels" tone="sky" floor="planks" light="morning" carpet={null} />
    <Heads of={BEHIND} />
    <Sprite picture={art.back} y={110} />
    <Heads of={BEFORE} />
    <Sprite picture={art.front} y={-110} />
  </node>
);
