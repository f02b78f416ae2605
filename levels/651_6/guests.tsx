/** The whole troupe in court dress, and its animals. */
import { Clothes, Figure, Thing } from 'art/components';
import type { OutfitName } from 'art/figure';
import { type Markup, Sprite } from 'engine';
import { BubbleAt } from 'kits/story/Speech';
import { vein } from './drawings';

/**
 * This may call person before its definition, because the body first runs when GUESTS is built at
 * the end. GUESTS has to stay below all four helpers.
 */
const man = (who: 'grandpa' | 'father' | 'guard' | 'boss' | 'zombie' | 'charmer', y: number) => person(who, 'official', y);
const lady = (who: 'teacher' | 'heroine' | 'neighbour' | 'mother', y: number) => person(who, 'palace', y);
/**
 * Works in two calls: the first fixes who, costume and height, the second comes from the scene
 * with the node's name and the place of the words.
 */
const person =
  (who: Parameters<typeof man>[0] | Parameters<typeof lady>[0] | 'boy' | 'girl' | 'ghost', costume: OutfitName | null, y: number) =>
  (name: string, words: string): Markup => (
    <Figure name={name} who={who} costume={costume} mood="happy" y={y + 12} scale={1.28} active={false}>
      <BubbleAt place={words} firm />
    </Figure>
  );
/**
 * The height of the hat carries the other marks with it: 318 puts the vein at 258 and the mouth at
 * 208. The animals differ in build, so each is given its own hat height.
 */
const beast =
  (of: 'cat' | 'dog' | 'pig', hat: number) =>
  (name: string, words: string): Markup => (
    <node name={name} y={-110} active={false}>
      <BubbleAt place={words} firm />
      <Thing name="body" of={of} look="sits" scale={2.5} />
      <Clothes of={{ hat: 'official' }} size={206} y={hat} />
      <Sprite name="vein" picture={vein} x={70} y={hat - 60} active={false} />
      <node name="mouth" y={hat - 110} />
    </node>
  );

/** From left and right, step by step; each is called with its name and with the place of its words. */
export const GUESTS = [
  [man('grandpa', -200), lady('teacher', -230)],
  [lady('heroine', -200), lady('neighbour', -170)],
  [man('father', -210), lady('mother', -210)],
  [person('boy', 'scholar', -90), person('girl', 'scholar', -90)],
  [man('guard', -230), man('boss', -190)],
  [beast('cat', 318), beast('dog', 318)],
  [man('zombie', -210), person('ghost', null, -104)],
  [man('charmer', -230), beast('pig', 318)],
] as const;
