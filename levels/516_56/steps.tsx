/*
 * Lists the eight choices in the order in which they are offered, two things at a time. The first
 * item is the right one and side says where it hangs, which has to agree with the swipes in the
 * answer of entry.ts. An item may change her clothes (wears), switch on a node inside Pack
 * (brings) or be followed by a joke; the umbrella is shown for 0.8, then gives way to the inverted
 * one while she hops. The last step has 6 seconds of its own, as granny has to be dragged over
 * before the button.
 */
import { Prop, Thing } from 'art/components';
import { type Markup, Sprite } from 'engine';
import type { Step } from 'kits/swap/offers';
import { items } from './drawings';

/**
 * Typed by the keys of items, so a misspelt name fails when types are checked and not as an empty
 * hook.
 */
const drawn = (item: keyof typeof items): Markup => <Sprite picture={items[item]} />;

/** What is of use on the moon comes first; the rest belongs on a beach, into a kitchen or to bed. */
export const steps: readonly Step[] = [
  {
    side: 'right',
    items: [
      { wears: { outfit: 'space', dyes: { main: 'white', second: 'orange', trim: 'sky', legs: 'white' } } },
      {
        wears: { outfit: 'seaside', dyes: { main: 'orange', second: 'white', trim: 'yellow', legs: 'cream' } },
        joke: Array(4).fill({ who: 'kid', does: 'shiver' }),
      },
    ],
  },
  {
    side: 'left',
    items: [
      { wears: { shoes: 'boot', dyes: { shoes: 'orange' } }, shown: drawn('boots') },
      { wears: { shoes: 'sandal', dyes: { shoes: 'teal' } }, shown: drawn('flops'), joke: [{ who: 'lost', clip: 'falls' }] },
    ],
  },
  {
    side: 'left',
    items: [
      { wears: { hair: 'spaceBuns', extras: ['spaceHelmet'] }, shown: drawn('helmet') },
      { shown: drawn('bowl'), brings: 'kid/bowl' },
    ],
  },
  {
    side: 'right',
    items: [
      { wears: { hold: { R: 'triangular-flag' } } },
      {
        shown: <Prop of="umbrella" size={200} isCentred light="day" />,
        brings: 'kid/umbrella',
        joke: [
          { wait: 0.8 },
          { who: 'kid/umbrella', shown: false },
          { who: 'kid/inverted', clip: 'popIn', sound: 'lv516_56_hiss', meanwhile: true },
          { who: 'role/pack', clip: 'hops' },
        ],
      },
    ],
  },
  {
    side: 'left',
    items: [
      { shown: drawn('headset'), brings: 'kid/headset' },
      { shown: <Prop of="telephone" size={180} isCentred light="day" />, brings: 'kid/receiver' },
    ],
  },
  {
    side: 'left',
    items: [
      { shown: drawn('paste'), brings: 'kid/paste' },
      { shown: <Prop of="steaming-bowl" size={180} isCentred light="day" />, brings: 'soup' },
    ],
  },
  {
    side: 'right',
    items: [
      { shown: drawn('tanks'), brings: 'tanks' },
      { shown: <Thing of="vacuum" y={-80} light="day" />, brings: 'cleaner' },
    ],
  },
  // Somebody has to be fetched as well.
  { side: 'left', seconds: 6, items: [{ shown: drawn('button') }, { shown: drawn('bed') }] },
];
