import { Figure, Worn } from 'art/components';
import { extra } from 'art/crowd';
import { TROUPE } from 'art/troupe';
import type { Markup } from 'engine';
import { BubbleAt } from 'kits/story/Speech';
import * as art from './drawings';

/** Each of them wears her name. */
const LADIES = {
  guonvshi: { who: 'granny', mood: 'smug', pose: 'sitRaise', hold: 'spoon', look: { sewn: [art.wok] } },
  // Seasick, as she says.
  hainvshi: { who: 'mother', mood: 'dizzy', pose: 'sit', look: { extras: ['swimRing', 'crab'], sewn: [art.goggles] } },
  bainvshi: { who: 'ghost', mood: 'bored', pose: 'sit', look: { hat: 'straw' } },
  yinvshi: { who: 'heroine', mood: 'shy', pose: 'sitRaise', look: { sewn: [art.parasol] } },
  fangnvshi: { who: 'teacher', mood: 'calm', pose: 'sit', look: { extras: ['square'], sewn: [art.carton] } },
  yunvshi: { who: 'girl', mood: 'happy', pose: 'sitHug', look: { sewn: [art.fish] }, scale: 1.15 },
  xunvshi: { who: 'neighbour', mood: 'smug', pose: 'sit', look: { sewn: [art.finger] } },
  xianvshi: {
    who: { ...extra(12, { sex: 'f', age: 'adult', outfit: 'tracksuit' }), hat: 'cap', extras: [] },
    mood: 'happy',
    pose: 'sit',
    look: { sewn: art.shrimps },
  },
} as const;
export type Lady = keyof typeof LADIES;

export const MASKED = { ...TROUPE.heroine, sewn: [art.mask] };

/** Who belongs on each seat, and who has sat down there. */
export const SEATS: readonly (readonly [fits: Lady, first: Lady])[] = [
  ['guonvshi', 'hainvshi'],
  ['hainvshi', 'xunvshi'],
  ['bainvshi', 'yunvshi'],
  ['yinvshi', 'fangnvshi'],
  ['fangnvshi', 'bainvshi'],
  ['yunvshi', 'guonvshi'],
  ['xunvshi', 'xianvshi'],
  ['xianvshi', 'yinvshi'],
];

export const LadyNode = ({ lady, isNamed = true }: { lady: Lady; isNamed?: boolean }): Markup => (
  <Figure name={isNamed ? lady : ''} shadow={false} {...LADIES[lady]}>
    {/* Over the drum her words would be the drummer's. */}
    {isNamed && lady === 'guonvshi' && <BubbleAt place="words" />}
    {/* It stands before whoever sits behind her, and is hers all the same. */}
    {isNamed && lady === 'fangnvshi' && (
      <node name="carton" y={142} width={190} height={94}>
        <Worn on="face" />
      </node>
    )}
  </Figure>
);
