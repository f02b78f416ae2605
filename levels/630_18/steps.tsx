/*
 * Lists what is offered at each step of the swap game: a plain thing and a royal one. An offer
 * says what she wears if it is taken and what is shown for it, and the royal ones add a joke from
 * jokes.tsx. The table is written as compact rows, which the last statement turns into the steps.
 */
import { Clothes, Prop, Thing } from 'art/components';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import type { Offer, Side, Step } from 'kits/swap/offers';
import { glints, items, wear } from './drawings';
import { jokes } from './jokes';

/**
 * For things that have their own picture in drawings; the key is checked against items, so a
 * misspelt one does not compile.
 */
const drawn = (item: keyof typeof items): Markup => <Sprite picture={items[item]} />;
/** It can be seen from afar, and by night. */
const Royal = ({ children }: { children?: Markup }): Markup => (
  <node>
    {children}
    <Sprite picture={glints}>
      <ClipPlayer usual="flicker" auto />
    </Sprite>
  </node>
);

/**
 * The rows are played in this order, which is also the order of the answer in entry.ts. The side
 * is the swipe given there for the plain thing: row one is left for linen, row two right for the
 * cloth shoes.
 */
const choices: readonly (readonly [Side, plain: Offer, royal: Offer])[] = [
  [
    'left',
    { wears: wear.linen, shown: <Clothes of={wear.linen} size={210} light="day" /> },
    {
      wears: wear.gold,
      joke: jokes.gold,
      shown: (
        <Royal>
          <Clothes of={wear.gold} size={210} light="day" />
        </Royal>
      ),
    },
  ],
  [
    'right',
    { wears: wear.cloth, shown: <Prop of="flat-shoe" size={190} isCentred light="day" /> },
    { wears: wear.bells, joke: jokes.bells, shown: <Royal>{drawn('bells')}</Royal> },
  ],
  [
    'left',
    { wears: wear.garlic, shown: drawn('garlic') },
    {
      wears: wear.pearls,
      joke: jokes.pearls,
      shown: (
        <Royal>
          <Thing of="pearls" y={-80} scale={1.8} light="day" />
        </Royal>
      ),
    },
  ],
  [
    'right',
    { wears: wear.braids, shown: <Clothes of={{ hair: 'braids', hairColour: 'grey' }} size={210} light="day" /> },
    { wears: wear.pins, joke: jokes.pins, shown: <Royal>{drawn('pins')}</Royal> },
  ],
  ['right', { wears: wear.soot, shown: drawn('soot') }, { wears: wear.rouge, joke: jokes.rouge, shown: <Royal>{drawn('rouge')}</Royal> }],
  [
    'left',
    { wears: wear.bamboo, shown: <Thing of="bambooHat" y={-50} scale={1.2} light="day" /> },
    {
      wears: wear.phoenix,
      joke: jokes.phoenix,
      shown: (
        <Royal>
          <Thing of="phoenixCrown" y={-76} scale={1.5} light="day" />
        </Royal>
      ),
    },
  ],
  [
    'left',
    { wears: wear.mittens, shown: <Prop of="gloves" size={190} isCentred light="day" /> },
    {
      wears: wear.jade,
      joke: jokes.jade,
      shown: (
        <Royal>
          <Thing of="jade" scale={1.2} light="day" />
        </Royal>
      ),
    },
  ],
];

/**
 * The rest pattern gathers the two offers with the plain one first, so their order in a row
 * matters. Inside this callback items means those offers, not the imported pictures.
 */
export const steps = choices.map(([side, ...items]): Step => ({ side, items }));
