import { Clothes, Prop, Thing } from 'art/components';
import { ClipPlayer, Sprite } from 'engine';
import type { Reaction } from 'kits/story/cues';
import type { Offer, Side, Step } from 'kits/swap/offers';
import { surfboard } from './drawings';
import { applause, hers, his } from './jokes';
import { chats } from './lines';

const shirt = { outfit: 'seaside', dyes: { main: 'orange', second: 'white', trim: 'yellow', legs: 'cream', shoes: 'bark' } } as const;

/** For a hot beach; the jokes are hers, who would freeze there. */
const seaside: readonly Offer[] = [
  { name: '草帽', joke: hers.hat, wears: { hat: 'straw' } },
  // The sandals come later.
  { name: '花衬衫', joke: hers.shirt, wears: shirt, shown: <Clothes of={{ ...shirt, shoes: 'none' }} size={270} y={-46} /> },
  { name: '冰西瓜', joke: hers.melon, wears: { hold: { L: 'watermelon' } } },
  { name: '人字拖', joke: hers.sandals, wears: { shoes: 'sandal', dyes: { shoes: 'blue' } }, shown: <Prop of="thong-sandal" size={170} isCentred /> },
  { name: '冲浪板', joke: hers.board, wears: { extras: ['surfboard'] }, shown: <Sprite picture={surfboard} /> },
  { name: '游泳圈', joke: hers.ring, wears: { extras: ['swimRing'] } },
  { name: '小螃蟹', joke: hers.crab, wears: { extras: ['crab'] } },
  { name: '空池子', wears: { extras: ['dryPool'] } },
];
/** For a cold mountain, with jokes at his expense. */
const snow: readonly Offer[] = [
  { name: '毛线帽', joke: his.hat, wears: { hat: 'beanie', hatDye: 'red' }, shown: <Clothes of={{ hat: 'beanie', hatDye: 'red' }} size={190} /> },
  { name: '羽绒服', joke: his.coat, wears: { outfit: 'coat', dyes: { main: 'sky', second: 'white', trim: 'red', legs: 'navy', shoes: 'bark' } } },
  { name: '烤红薯', joke: his.potato, wears: { hold: { L: 'roasted-sweet-potato' } } },
  { name: '雪地靴', joke: his.boots, wears: { shoes: 'boot' }, shown: <Prop of="hiking-boot" size={170} isCentred /> },
  { name: '滑雪板', joke: his.skis, wears: { extras: ['skis'] }, shown: <Prop of="skis" size={170} isCentred /> },
  { name: '大围巾', joke: his.scarf, wears: { extras: ['shawl'] } },
  { name: '小雪人', joke: his.snowman, wears: { extras: ['snowman-without-snow'] } },
  {
    name: '热水壶',
    wears: { hold: { L: 'kettle' } },
    shown: (
      <Thing of="kettle" x={-34} y={-70} scale={1.25} angle={-10}>
        <ClipPlayer usual="sway" auto />
      </Thing>
    ),
  },
];

/** Where the things for the beach lie. */
const answerdata: readonly Side[] = ['right', 'right', 'left', 'right', 'left', 'right', 'left', 'right'];

/** Somebody sits on their hats by now, and is not to be hidden by what they say. The child has seen enough. */
const aboveGuests: Reaction = [
  { who: 'father/mouth', to: { y: 480 }, seconds: 0, meanwhile: true },
  { who: 'mother/mouth', to: { y: 480 }, seconds: 0 },
  { who: 'minder', pose: 'sitGasp', mood: 'shocked' },
];

/** What the child on the luggage makes of each board. */
const MINDER = ['laughing', 'smug', 'love', 'laughing', 'puzzled', 'laughing', 'shocked', 'love'] as const;

export const steps = answerdata.map(
  (side, i): Step => ({
    side,
    items: [seaside[i] as Offer, snow[i] as Offer],
    ifRight: [
      { who: 'minder', mood: MINDER[i] ?? 'bored', meanwhile: true },
      ...(i === 3 ? applause : []),
      ...(i === 6 ? aboveGuests : []),
      ...(chats[i] ?? []).map((line) => ({ who: `${line.by}`, says: line })),
    ],
    // The last one asks for a swipe and a drag.
    ...(i === 7 && { seconds: 10, ifWrong: [] }),
  }),
);

/** What the last board gives when its hot water has come into its pool: a spring for the one, a warm foot bath for the other. */
export const warm: Step = {
  side: 'right',
  items: [{ wears: { extras: ['pool', 'steam'] } }, { wears: { extras: ['footBath', 'steam'] } }],
};
