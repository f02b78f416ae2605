import { Figure } from 'art/components';
import { extra } from 'art/crowd';
import type { Look, MoodName } from 'art/figure';
import type { Colour } from 'art/palette';
import { at } from 'art/svg';
import { inCostume } from 'art/troupe';
import { type Markup, Sprite } from 'engine';
import { BubbleAt } from 'kits/story/Speech';
import * as art from './drawings';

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

export const Pupil = ({ no }: { no: number }): Markup => {
  const [look, x, y, mood] = PUPILS[no] ?? PUPILS[0] ?? [];
  if (!look) return null;
  return (
    <Figure name={`ren_${no + 1}`} who={called(look, no)} mood={mood ?? 'happy'} x={x ?? 0} y={y ?? 0} scale={0.62} shadow={false}>
      {no < 4 && <BubbleAt place={`call${no}`} />}
    </Figure>
  );
};
export const Row = ({ from, y }: { from: number; y: number }): Markup => (
  <>
    {[0, 1, 2, 3].map((i) => (
      <Pupil no={from + i} />
    ))}
    {/* Above their heads the back row would seem to answer. */}
    {!from && [0, 1, 2, 3].map((i) => <node name={`call${i}`} x={PUPILS[i]?.[1] ?? 0} y={y - 110} />)}
    <Sprite name={`bench${from}`} picture={art.bench} x={from ? 72 : 78} y={y} />
    {[0, 1, 2, 3].map((i) => (
      <Sprite name={`bowl${from + i + 1}`} picture={art.emptyBowl} x={PUPILS[from + i]?.[1] ?? 0} y={y + 10} />
    ))}
  </>
);
