/*
 * Lists the eight choices in the order in which they are offered. The first of the two items hangs
 * on the side named by side and is the right one; the second hangs opposite. In the first step the
 * grey suit is on the right and the sequins on the left. An item changes her look through wears,
 * switches on a node through brings, or does both, and joke adds a scene of its own. Paths in
 * brings start at role/guest.
 */
import { Prop, Thing } from 'art/components';
import { type Markup, Sprite } from 'engine';
import type { Step } from 'kits/swap/offers';
import { items } from './drawings';

/**
 * Taking the key from items makes a misspelt name a type error. The factor enlarges the drawing
 * for its cloth: a jacket 176 wide becomes about 232, and the cloth measures 268.
 */
const drawn = (item: keyof typeof items): Markup => <Sprite picture={items[item]} scale={1.32} />;
/**
 * Names the earrings and the mole again and leaves out the curlers that scene.tsx gives her. The
 * seventh step uses it for both outcomes, as the hair clip and the ball each take the place of the
 * curlers.
 */
const uncurled = { who: 'role/guest/hero', wears: { extras: ['earrings', 'mole'] } } as const;

/** Small and quiet first, large and glittering second. */
export const steps: readonly Step[] = [
  {
    side: 'right',
    items: [
      {
        wears: { outfit: 'suit', dyes: { main: 'grey', legs: 'sky' } },
        shown: drawn('plain'),
      },
      { wears: { outfit: 'suit', dyes: { main: 'gold', legs: 'sky' } }, shown: drawn('sequins'), brings: 'hero/sequins' },
    ],
  },
  {
    side: 'left',
    items: [
      { wears: { outfit: 'cardigan', dyes: { legs: 'tan' } }, shown: drawn('cotton') },
      // Somebody is glad of a lift.
      {
        wears: { outfit: 'cardigan', dyes: { legs: 'pink' } },
        shown: drawn('train'),
        brings: 'train',
        joke: [{ wait: 0.5 }, { who: 'passenger', clip: 'popIn' }],
      },
    ],
  },
  {
    side: 'right',
    items: [
      { shown: drawn('white'), brings: 'hero/socks' },
      { shown: drawn('fairy'), brings: 'hero/fairy' },
    ],
  },
  {
    side: 'right',
    items: [
      { wears: { lids: 'tan' }, shown: drawn('pale') },
      { shown: <Thing of="faceMask" look="opera" scale={1.6} light="day" />, brings: 'hero/opera' },
    ],
  },
  {
    side: 'left',
    items: [
      { shown: drawn('pin'), brings: 'hero/pin' },
      { shown: drawn('tail'), brings: 'tail' },
    ],
  },
  {
    side: 'left',
    items: [
      { wears: { shoes: 'cloth', dyes: { shoes: 'grey' } }, shown: drawn('flat') },
      {
        shown: drawn('skates'),
        brings: 'hero/skates',
        // All that she has on goes with her.
        joke: [
          { who: 'role/guest', clip: 'skids', meanwhile: true },
          { who: 'role/guest/hero', feels: 'scared', wait: 2.5 },
        ],
      },
    ],
  },
  {
    side: 'right',
    items: [
      { shown: drawn('clip'), brings: 'hero/clip' },
      { shown: <Prop of="mirror-ball" size={210} isCentred light="day" />, brings: 'hero/ball' },
    ],
    ifRight: [uncurled],
    ifWrong: [uncurled, { who: 'disco', shown: true, clip: 'fadeIn', meanwhile: true }],
  },
  {
    side: 'right',
    items: [
      { wears: { hold: { R: 'blossom' } }, shown: <Prop of="blossom" size={130} isCentred light="day" /> },
      { shown: <Prop of="bouquet" size={230} isCentred light="day" />, brings: 'hero/flowers' },
    ],
  },
];
