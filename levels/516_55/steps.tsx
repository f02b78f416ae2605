/*
 * Lists the seven choices in the order in which they are offered, each with a side and two items.
 * An item can change what the figure wears, name a node in Mother to bring, or play a joke; the
 * last pair does none of these and has pictures alone. Paths in brings count from Mother's seat,
 * so 'hero/stain' is the stain inside hero.
 */
import { Prop, Thing } from 'art/components';
import { type Markup, Sprite } from 'engine';
import type { Step } from 'kits/swap/offers';
import { items } from './drawings';

/**
 * The key type comes from items itself, so a misspelt name fails the type check instead of leaving
 * an offer without a picture.
 */
const drawn = (item: keyof typeof items): Markup => <Sprite picture={items[item]} scale={1.1} />;

/** What a boss has comes first. */
export const steps: readonly Step[] = [
  {
    side: 'right',
    items: [{ wears: { outfit: 'suit', dyes: { main: 'navy' } } }, { wears: { outfit: 'apron', dyes: { main: 'pink' } }, brings: 'hero/stain' }],
  },
  {
    side: 'left',
    items: [
      { shown: drawn('rays'), brings: 'rays' },
      { shown: <Prop of="cloud-with-rain" size={200} isCentred light="day" />, brings: 'cloud' },
    ],
  },
  {
    side: 'right',
    items: [
      { wears: { shoes: 'leather' }, shown: drawn('shoes'), brings: 'hero/leather' },
      { shown: drawn('bunnies'), brings: 'hero/bunnies' },
    ],
  },
  {
    side: 'right',
    items: [
      { shown: <Prop of="briefcase" size={200} isCentred light="day" />, brings: 'hero/case' },
      { shown: <Thing of="shoppingBasket" y={-90} scale={1.4} light="day" />, brings: 'hero/shopping' },
    ],
  },
  {
    side: 'left',
    items: [
      { wears: { beard: 'moustache' }, shown: <Thing of="falseBeard" scale={1.5} light="day" /> },
      { shown: drawn('slices'), brings: 'hero/slices', joke: [{ wait: 1 }, { who: 'role/chair', clip: 'gropes', sound: 'lv516_55_squeak' }] },
    ],
  },
  {
    side: 'left',
    items: [
      { wears: { hair: 'crew', hairColour: 'black' }, shown: drawn('crew') },
      { wears: { extras: ['curlers'] }, shown: drawn('curlers'), joke: [{ wait: 0.6 }, { who: 'curler', clip: 'rollsAway' }] },
    ],
  },
  { side: 'right', items: [{ shown: drawn('golden') }, { shown: drawn('coffee') }] },
];
