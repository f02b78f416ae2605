/*
 * Seats the eight pupils in two rows of four and gives their words a place to hang. A bubble
 * belongs to its pupil but takes its place from a node `call0`, `call1` and so on beside him, and
 * that name is the link between them. PUPILS, CALLS and the foods count from 0, while the nodes
 * `ren_` and `bowl` count from 1.
 */
import { Figure } from 'art/components';
import { extra } from 'art/crowd';
import type { Look, MoodName } from 'art/figure';
import type { Colour } from 'art/palette';
import { at } from 'art/svg';
import { inCostume } from 'art/troupe';
import { type Markup, Sprite } from 'engine';
import { BubbleAt } from 'kits/story/Speech';
import * as art from './drawings';

/**
 * `look` is spread last and so wins over the defaults. A `dyes` in it would replace the whole
 * object, and the colour from `dye` with it.
 */
const pupil = (seed: number, dye: Colour, look: Partial<Look>): Look =>
  extra(seed, { age: 'child', outfit: 'scholar', hat: null, dyes: { main: dye }, ...look });
/** What they are called sits on their heads. */
const called = (look: Look, no: number): Look => ({ ...look, sewn: [{ bone: 'fringe', art: at(0, -118, art.FOODS[no] ?? '', 0.92), isHigh: true }] });

/** In the order of the register. */
export const PUPILS: readonly (readonly [look: Look, x: number, y: number, mood: MoodName])[] = [
  [pupil(2, 'amber', { sex: 'm', hair: 'bowl' }), -112, -6, 'happy'],
  [pupil(3, 'red', { sex: 'f', hair: 'braids', hairColour: 'black', build: -1 }), 14, -6, 'weepy'],
  [pupil(5, 'lime', { sex: 'm', hair: 'curly', hairColour: 'brown', build: 2 }), 140, -6, 'sleepy'],
  [pupil(6, 'pink', { sex: 'f', hair: 'spaceBuns' }), 266, -6, 'shy'],
  [pupil(8, 'wine', { sex: 'f', hair: 'bob', hairColour: 'ginger' }), -94, 150, 'happy'],
  [pupil(9, 'teal', { sex: 'm', hair: 'tuft', build: -2, extras: ['glasses'] }), 16, 150, 'scared'],
  [inCostume('boy', 'scholar', { hat: null, dyes: { main: 'denim' } }), 126, 150, 'love'],
  [inCostume('girl', 'scholar', { hat: null, dyes: { main: 'orange' } }), 236, 150, 'cheeky'],
];

/** Where their words hang, seen from their seats: above their heads the front row would seem to be the back row, and beside theirs the back row its neighbours. */
const CALLS: Readonly<Record<number, readonly [x: number, y: number]>> = {
  0: [0, -84],
  1: [0, -84],
  2: [0, -84],
  3: [0, -84],
  5: [-16, 320],
  6: [42, 222],
  7: [0, 222],
};
/** From this one on they have nothing but the door above them. */
const BY_DOOR = 6;

/**
 * A number beyond the list falls back to the first pupil's look and seat, but keeps its own name.
 * Number 4 has no entry in CALLS and so gets no bubble; 6 and 7 get a firm one.
 */
export const Pupil = ({ no }: { no: number }): Markup => {
  const [look, x, y, mood] = PUPILS[no] ?? PUPILS[0] ?? [];
  if (!look) return null;
  return (
    <Figure name={`ren_${no + 1}`} who={called(look, no)} mood={mood ?? 'happy'} x={x ?? 0} y={y ?? 0} scale={0.62} shadow={false}>
      {CALLS[no] && <BubbleAt place={`call${no}`} firm={no >= BY_DOOR} />}
    </Figure>
  );
};
/**
 * Seat plus offset: number 6 sits at 126, 150 and its words hang at 168, 372. It is no child of
 * the figure, whose scale of 0.62 would shrink the offset.
 */
const Call = ({ no }: { no: number }): Markup => {
  const [seat, call] = [PUPILS[no], CALLS[no]];
  return seat && call && <node name={`call${no}`} x={seat[1] + call[0]} y={seat[2] + call[1]} />;
};
/**
 * Bench and bowls come after the pupils and so cover them from the front. `from` is 0 or 4 and
 * also goes into the names: row 4 has `bench4` and `bowl5` to `bowl8`. The benches are centred at
 * 78 and 72, within one unit of the middle of their seats.
 */
export const Row = ({ from, y }: { from: number; y: number }): Markup => (
  <>
    {[0, 1, 2, 3].map((i) => (
      <Pupil no={from + i} />
    ))}
    {[0, 1, 2, 3].map((i) => (
      <Call no={from + i} />
    ))}
    <Sprite name={`bench${from}`} picture={art.bench} x={from ? 72 : 78} y={y} />
    {[0, 1, 2, 3].map((i) => (
      <Sprite name={`bowl${from + i + 1}`} picture={art.emptyBowl} x={PUPILS[from + i]?.[1] ?? 0} y={y + 10} />
    ))}
  </>
);
