import type { Cue, Reaction } from 'kits/story/cues';

/** All that makes him shine, by number. */
export const IDS = { grille: 1, battery: 2, role: 3, paint: 4, wax: 5, pump: 6, bowTie: 7, scissors: 8, hubcaps: 9, rag: 10 } as const;
export type ThingName = keyof typeof IDS;
/** Without air and current he is too tired for anything else. */
export const STRENGTH: readonly number[] = [IDS.battery, IDS.pump];

/** Where he stands on his lift. */
export const HOME = { x: -50, y: 72 } as const;

/** What lies behind something that has to be opened first, and how that opens. */
export const COVERS: Readonly<Record<string, readonly [thing: ThingName, opens: Reaction]>> = {
  touchNode_4: ['paint', [{ who: 'touchNode_4', to: { x: -150 }, sound: 'lv316_cart' }]],
  touchNode_5: [
    'wax',
    [
      { who: 'touchNode_5/corner', shown: false },
      { who: 'touchNode_5', to: { y: -64 }, seconds: 0.3, sound: 'lv316_cart' },
    ],
  ],
  touchNode_7: [
    'bowTie',
    [
      { who: 'chuanglian-1', shown: false, sound: 'lv316_scatter' },
      { who: 'chuanglian-2', shown: true },
    ],
  ],
};
/** Whatever is still shut. */
export const signs: Readonly<Record<string, Cue>> = Object.fromEntries(Object.keys(COVERS).map((who) => [who, { who, clip: 'jelly' }]));

const swap = (before: string, after: string, sound = 'lv316_scatter'): Reaction => [
  { who: `role/${before}`, shown: false },
  { who: `role/${after}`, clip: 'popIn', sound, meanwhile: true },
];
/** What is seen of each. Strength is shown by the body. */
export const changes: Readonly<Record<ThingName, Reaction>> = {
  grille: swap('bodywork/gap', 'bodywork/teeth'),
  battery: [{ sound: 'horn_233' }],
  role: swap('bodywork/s_3', 'bodywork/e_3', 'lv511_10_bubble'),
  paint: [{ who: 'role/bodywork/paintwork', look: 'e_4', how: 'fill', sound: 'lv316_brush', meanwhile: true }],
  wax: swap('bodywork/e_3', 'bodywork/e_5', 'lv316_brush'),
  pump: [{ sound: '300_ef_release' }],
  bowTie: [{ who: 'role/bodywork/e_7', clip: 'popIn', meanwhile: true }],
  scissors: [{ who: 'role/bodywork/e_8', to: { opacity: 0 }, seconds: 0.75, sound: 'lv511_10_cut', meanwhile: true }],
  hubcaps: [
    { who: 'role/e_9', clip: 'popIn', sound: '300_ef_findS_2', meanwhile: true },
    // They lie on the floor while he says whose they are.
    { who: 'role/s_9', shown: false },
    { who: 'role/lids', shown: true, to: { y: -180 }, seconds: 0.4, ease: 'bounceOut' },
    { who: 'role/lids', to: { opacity: 0 }, seconds: 1.9, ease: 'quintIn', meanwhile: true },
  ],
  rag: [{ who: 'role/bodywork/e_10', to: { opacity: 0 }, seconds: 0.75, sound: 'lv316_brush', meanwhile: true }],
};
