import type { PropName } from 'art/props';
import type { Band, ItemType } from 'kits/runner/CounterRunner';
import type { Offer, Offers } from 'kits/runner/GatePlate';
import type { Cue, Reaction } from 'kits/story/cues';

const crop = (prename: string): ItemType => ({ prename, calc: '+', num: 10 });
/** Whoever bumps into the cart makes him begin again, and so do two gates that he passes between. */
export const FORGETS: Reaction = [
  { who: 'forgotten', clip: 'tumbles', meanwhile: true },
  { who: 'count', look: 'low', meanwhile: true },
  { who: 'hero', strikes: 'shrug', meanwhile: true },
];
const thief = (prename: string, of: PropName): ItemType => ({
  prename,
  calc: '-',
  num: 10,
  does: [...FORGETS, { who: 'culprit', look: of, meanwhile: true }, { who: 'thief', clip: 'flees' }],
});

export const items: readonly ItemType[] = [
  crop('hlb'),
  crop('baicai'),
  crop('shuidao'),
  thief('zham', 'cricket'),
  thief('laoshu', 'mouse'),
  thief('woniu', 'snail'),
];

/** All that can be on the cart, in the order in which it comes. */
const GOODS = ['basket0', 'basket1', 'basket2', 'crate0', 'crate1', 'heap'];

/** How high they are with so many of these on it: there somebody can sit. */
const HEIGHTS = [92, 92, 146, 146, 206, 206, 322];

const holds = (count: number, hero: Omit<Cue, 'who'>, isPushed = false): Band => ({
  becomes: [
    ...GOODS.map((who, i) => ({ who, shown: i < count, meanwhile: true })),
    { who: 'meat', to: { y: HEIGHTS[count] ?? 0 }, seconds: 0, meanwhile: true },
    { who: 'pusher', shown: isPushed, meanwhile: true },
    { who: 'hero', seconds: 0.2, ease: 'quadOut', meanwhile: true, ...hero },
    { who: 'cart', clip: 'jelly' },
  ],
});

const BEHIND = { to: { x: 0, y: 34, angle: 0 }, pose: 'stand' } as const;
const PEEPS = { to: { x: 0, y: 74, angle: 0 }, pose: 'stand' } as const;
const ASIDE = { to: { x: -112, y: 20, angle: 9 }, pose: 'stand' } as const;
/** With one hand she does what takes him two and a tongue. */
const ON_TOP = { to: { x: -20, y: 306, angle: 0 }, pose: 'crossLegged' } as const;

/** What he has on his cart from which weight on. */
export const limits = [20, 40, 60, 160, 180, 350, 600];
export const bands: readonly Band[] = [
  holds(0, { ...BEHIND, mood: 'smug' }),
  holds(1, { ...BEHIND, mood: 'happy' }),
  holds(2, { ...BEHIND, mood: 'happy' }),
  holds(3, { ...BEHIND, mood: 'laughing' }),
  holds(4, { ...PEEPS, mood: 'stuffed' }),
  holds(5, { ...PEEPS, mood: 'stuffed' }),
  holds(6, { ...ASIDE, mood: 'dizzy' }),
  holds(6, { ...ON_TOP, mood: 'smug' }, true),
];

/** What comes along has never meant to be eaten. */
const COMES: Reaction = [
  { who: 'count', shown: false, meanwhile: true },
  { who: 'hero', to: { x: -112, y: 20, angle: 9 }, pose: 'stand', mood: 'shocked', seconds: 0.2, meanwhile: true },
  { who: 'meat', clip: 'drop', sound: '110_4_8' },
  { who: 'cart', clip: 'jelly' },
];
const more = (calc: '+' | 'x', num: number): Offer => ({ calc, num, tone: 'blue' });
const less = (calc: '-' | '÷', num: number): Offer => ({ calc, num, tone: 'red' });

export const plates: readonly Offers[] = [
  { left: less('-', 10), right: more('+', 10) },
  { left: more('+', 100), right: less('-', 100) },
  { left: more('x', 2), right: less('÷', 2) },
  {
    left: { calc: '+', num: 10, tone: 'violet', sign: 'beef', name: '牛肉', becomes: COMES },
    right: { calc: '+', num: 100, tone: 'violet', sign: 'pork', name: '猪肉', becomes: COMES },
  },
];
