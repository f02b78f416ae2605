/*
 * Describes the level's choices as data: each row has a side, the sensible offer and the silly
 * one, and `steps` makes a Step of it with the sensible one first in `items`. The paths in
 * `brings`, `hides` and `who` name nodes in her body in scene.tsx and must change with them. The
 * order of the rows matters: the pillow hides `heiyanquan`, the phone two rows later brings it
 * back, and the clues in lines.ts follow the same order.
 */
import { Prop, Thing } from 'art/components';
import { type Markup, Sprite } from 'engine';
import type { Offer, Side, Step } from 'kits/swap/offers';
import { items, wear } from './drawings';

const prop = (of: 'hair-pick' | 'studio-microphone' | 'poultry-leg'): Markup => <Prop of={of} size={190} isCentred />;
const drawn = (item: keyof typeof items): Markup => <Sprite picture={items[item]} />;

/** What is sensible, and what is silly. */
const choices: readonly (readonly [Side, right: Offer, wrong: Offer])[] = [
  [
    'right',
    { wears: wear.comb, shown: prop('hair-pick') },
    {
      shown: <Thing of="hen" look="sits" y={-96} scale={1.3} />,
      brings: 'hero/hen',
      joke: [
        { who: 'hero/hen', clip: 'jump', sound: '652_hen', wait: 0.8 },
        { who: 'hero/hen', clip: 'jelly' },
      ],
    },
  ],
  [
    'left',
    { wears: wear.tracksuit },
    { wears: wear.gown, joke: [{ wait: 0.5 }, { who: 'hero', mood: 'shocked', strikes: 'fall', sound: '652_trip' }] },
  ],
  [
    'left',
    { shown: <Thing of="pillow" y={-60} scale={1.5} />, brings: 'pillow', hides: 'hero/heiyanquan' },
    { shown: drawn('panda'), brings: 'panda', joke: [{ wait: 0.4 }, { who: 'panda', clip: 'nod' }, { who: 'panda', clip: 'nod' }] },
  ],
  [
    'right',
    { wears: wear.blush, shown: <Thing of="cosmetics" look="powder" tone="pink" y={-96} scale={1.9} /> },
    { shown: <Thing of="paintRoller" look="wet" tone="white" accent="green" y={-96} scale={1.5} />, brings: 'hero/stripe' },
  ],
  [
    'left',
    { wears: { hold: { L: 'closed-book' } }, shown: drawn('script') },
    { wears: { hold: { L: 'mobile-phone' } }, shown: <Thing of="phone" look="game" y={-100} scale={1.06} />, brings: 'hero/heiyanquan' },
  ],
  [
    'right',
    { wears: wear.star, shown: drawn('door') },
    { wears: { hold: { R: 'oden' } }, shown: <Thing of="stall" look="open" y={-100} scale={0.8} /> },
  ],
  [
    'left',
    { wears: { hold: { R: 'microphone' } }, shown: prop('studio-microphone') },
    { wears: { hold: { R: 'poultry-leg' } }, shown: prop('poultry-leg'), joke: [{ who: 'hero', mood: 'love', does: 'eat', sound: '300_ef_eatL' }] },
  ],
  ['left', { shown: drawn('bigTree') }, { shown: drawn('smallTree') }],
];

/**
 * Only the two trees, at index 7, get seconds of their own, since there one may need time to find
 * out that neither is right. For the other rows `false` is spread, which adds nothing. A row put
 * in before the trees shifts that index.
 */
export const steps = choices.map(([side, ...items], i): Step => ({ side, items, ...(i === 7 && { seconds: 11 }) }));
