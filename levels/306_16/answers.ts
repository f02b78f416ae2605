/** What follows each tap in the kitchen. */
import type { Finds } from 'kits/find/FindLevel';
import type { Cue, Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { excuses } from './lines';
import { faceIn, VISITS, type Visit, visitorIn } from './visits';

/** What he makes of one after the other. */
const MOODS = ['shocked', 'smug', 'scared', 'angry', 'puzzled'] as const;

const SLIPS = VISITS.flatMap(({ scene, slips }) =>
  Object.entries(slips).map(([no, [what, face]]) => ({ no: Number(no), name: `${what}_${no}`, what, face, scene, who: visitorIn(scene) })),
);

export const finds: Finds = Object.fromEntries(
  SLIPS.map(({ no, what, face, scene }) => [
    no,
    [
      { who: faceIn(scene), look: face, how: 'jelly', meanwhile: true },
      { who: `${scene}/mouse`, mood: MOODS[no % MOODS.length] ?? 'puzzled', meanwhile: true },
      { who: what, clip: 'wobble' },
    ],
  ]),
);
export const remarks = Object.fromEntries(SLIPS.map(({ no, who }) => [no, [who, excuses[no - 1]] as const]));

const covers = (name: string): Reaction => [
  { who: `${name}/paw`, clip: 'popIn', wait: 1 },
  { who: `${name}/paw`, clip: 'popOut' },
];
/** What else gives the same away, with its number. */
const ALSO = ['lobe_1', 'nest_3', 'case_6', 'claw_8', 'claws_8', 'cuff_8', 'otherEar_10', 'hinge_11', 'foot_12', 'hem_13', 'point_13'];
const kitchen = (scene: string): Answers => {
  const round = `${scene}/round`;
  return {
    [`${round}/sight/magnet`]: [{ who: `${round}/sight/magnet`, look: 'hushed', how: 'jelly' }],
    [`${round}/sight/fly`]: [{ who: `${round}/sight/fly`, to: { x: -700, y: 420 }, seconds: 1.2, sound: 'lv306_16_fly' }],
    [`${scene}/mouse`]: [{ who: round, clip: 'shake', sound: 'lv306_16_belly' }],
  };
};
/** Wherever else a finger comes down in the round: it slips out, and she looks as if it had been somebody else. */
const miaows = ({ scene }: Visit): Answers => ({
  [`${scene}/round/sight`]: [
    { who: faceIn(scene), seems: 'caught', how: 'jelly', sound: 'lv306_16_miaow' },
    { who: faceIn(scene), seems: 'aside', how: 'jelly', sound: 'lv306_16_miaow' },
  ],
});
/** What is only borrowed is the first thing that anybody suspects; it gives a start, and her with it. */
const gives = (scene: string, what: string, start: Omit<Cue, 'who'>): Reaction => [
  { who: faceIn(scene), seems: 'caught', wait: 1.2, meanwhile: true },
  { who: `${visitorIn(scene)}/head/${what}`, ...start, sound: 'lv306_16_miaow', wait: 1.2 },
];
/** He sees nobody, but whoever plays sees what is left of her. */
const TAIL = 'nobody/round/sight/tail';
const LEFT_OVER: Answers = {
  [TAIL]: [
    [
      { who: 'nobody/mouse', feels: 'shocked', meanwhile: true },
      { who: TAIL, clip: 'shake', sound: 'lv306_16_miaow' },
    ],
  ],
};
/** The last of his stores: he can't crack it, or he wouldn't wait for a knock. */
const STORES: Answers = {
  chestnut: [
    [
      { who: 'boy', feels: 'sad', meanwhile: true },
      { who: 'chestnut', clip: 'shake', sound: 'lv306_16_belly' },
    ],
  ],
};
const BORROWED: Answers = {
  [`${visitorIn('female')}/head/wig`]: [gives('female', 'wig', { clip: 'jelly' })],
  [`${visitorIn('male')}/head/beard/hangs`]: [gives('male', 'beard', { seems: 'bristles', how: 'jelly' })],
};
export const asides: Answers = Object.assign(
  Object.fromEntries(
    SLIPS.flatMap(({ no, name }) => [name, ...ALSO.filter((also) => also.endsWith(`_${no}`))].map((touched) => [touched, [covers(name)]])),
  ),
  ...VISITS.map(miaows),
  BORROWED,
  LEFT_OVER,
  STORES,
  ...['nobody', ...VISITS.map(({ scene }) => scene)].map(kitchen),
);
