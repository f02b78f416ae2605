import { Figure, Worn } from 'art/components';
import { extra } from 'art/crowd';
import type { Look, MoodName } from 'art/figure';
import type { Actor } from 'art/troupe';
import { type Markup, Sprite } from 'engine';
import { BubbleAt } from 'kits/story/Speech';
import * as art from './drawings';

const cousin = (seed: number, look: Partial<Look>): Look => extra(seed, { age: 'child', ...look });

/** 小满, 豆豆 and eight cousins: everybody looks different, and does the same. */
export const KIDS: readonly (readonly [who: Actor | Look, x: number, y: number, mood: MoodName])[] = [
  [cousin(1, { sex: 'f', hair: 'spaceBuns', hairColour: 'black', outfit: 'hoodie', dyes: { main: 'pink' } }), -168, -128, 'bored'],
  ['boy', -54, -108, 'dizzy'],
  ['girl', 60, -108, 'love'],
  [cousin(4, { sex: 'm', hair: 'curly', hairColour: 'ginger', outfit: 'striped', extras: ['glasses'] }), 172, -128, 'angry'],
  [cousin(5, { sex: 'm', hair: 'bowl', outfit: 'tracksuit', dyes: { main: 'green' }, build: 2.4 }), -272, -196, 'sleepy'],
  [cousin(6, { sex: 'f', hair: 'braids', hairColour: 'brown', outfit: 'dress', dyes: { main: 'amber' }, skin: 'brown' }), 276, -196, 'shocked'],
  [cousin(7, { sex: 'm', hair: 'spiky', outfit: 'hoodie', hat: 'beanie', dyes: { main: 'red' } }), -196, -300, 'laughing'],
  [cousin(8, { sex: 'f', hair: 'bob', hairColour: 'ginger', outfit: 'tshirt', dyes: { main: 'teal' }, hat: 'headband' }), 200, -300, 'puzzled'],
  [cousin(9, { sex: 'm', hair: 'tuft', outfit: 'dungarees', build: -1, skin: 'tan' }), -84, -346, 'scared'],
  [cousin(11, { sex: 'f', hair: 'pixie', hairColour: 'black', outfit: 'tracksuit', dyes: { main: 'lilac' }, extras: ['catEars'] }), 92, -346, 'smug'],
];
export const NAMES = KIDS.map((_, i) => `child${i}`);

const [OVER, BEHIND, FREE] = [290, -200, 30];
/** Where the words of somebody hang, seen from his seat: over his head, as his hands have something to show. On the right they make way for grandpa. */
const wordsOf = (x: number, y: number) => ({ x: x > 0 && y > BEHIND ? FREE - x : 0, y: OVER });

export const Kids = (): Markup => (
  <node name="childs">
    {KIDS.map(([who, x, y, mood], i) => (
      <Figure name={`child${i}`} who={who} pose="crossLegged" mood={mood} hold="mobile-phone" gaze={[0, -1]} listens={false} x={x} y={y} scale={0.66}>
        <Sprite name="glow" picture={art.glow} y={36}>
          <Worn on="face" />
        </Sprite>
        <BubbleAt place="./words" firm />
        <node name="words" {...wordsOf(x, y)} />
        {/* A gift on one of them is not for whoever sits in the same light. */}
        <node name="rect" y={135} width={168} height={330} />
      </Figure>
    ))}
  </node>
);
