import type { Cue, Reaction } from 'kits/story/cues';

/** What the remote, the hammer and a knock at the door bring to light. */
export const screenOn: Reaction = [{ who: 'news', clip: 'fadeIn', sound: 'lv516_17_screen' }];
export const wallLifted: Reaction = [
  { who: 'plaster', to: { y: 50, opacity: 0 }, sound: 'lv316_stone_break' },
  { who: 'wall', shown: false },
];
export const doorOpened: Reaction = [{ who: 'door', clip: 'fadeOut', sound: 'lv516_opendoor' }];

/** By the number of who has left it: furniture that would stand in the way of the dancers. */
const pushed = (who: string, x: number): Cue => ({ who, to: { x }, ease: 'quadIn', sound: 'lv316_slide' });
export const madeRoom: Readonly<Record<number, Reaction>> = {
  0: [pushed('greenChair', -480)],
  2: [pushed('desk', -480)],
  // The remote has lain on its arm, and slides to where no dancer hides it.
  6: [{ who: 'control', to: { x: 154, y: -450, angle: -80 }, ease: 'quadIn', meanwhile: true }, pushed('pinkChair', 480)],
};

export const refusals = {
  /** The shoes step back. */
  8: [
    [
      { who: 'shoes', to: { y: 10, opacity: 0 }, seconds: 0.15, sound: 'lv316_step' },
      { wait: 0.5 },
      { who: 'shoes', to: { y: -2, opacity: 255 }, seconds: 0.2 },
    ],
  ],
  /** 咪咪 pushes it away, asleep. */
  9: [
    [
      { who: 'paw', shown: true, to: { angle: 150 }, seconds: 0.2, sound: 'lv516_17_paw' },
      { who: 'paw', to: { angle: 200 }, seconds: 0.2 },
      { who: 'paw', shown: false },
    ],
  ],
  /** Three knocks answer. */
  10: [
    [
      { who: 'crumbs', shown: true, to: { y: 20, opacity: 0 }, seconds: 0.6, ease: 'quadIn', sound: 'lv516_17_knock' },
      { who: 'crumbs', shown: false, to: { y: 120, opacity: 255 }, seconds: 0 },
    ],
  ],
} as const;

/** The dark screen wants the remote. */
export const wantsRemote: Cue = { who: 'control', clip: 'jump' };
/** 咪咪 dances herself, and pushes nothing away any more. */
export const refusalsWithoutCat = { ...refusals, 9: [wantsRemote] };
/** The dark screen blinks at the remote, and somebody in the wall has heard of the hammer. */
export const asksFor = { control: { who: '9', clip: 'beat' }, hammer: refusals[10][0] } as const satisfies Record<string, Reaction | Cue>;
/** Those who hide give themselves away when nobody else is left to dance. The shoes alone would be behind the dancers. */
export const hiding: Readonly<Record<string, Reaction | Cue>> = {
  8: { who: 'door', clip: 'shake', sound: 'lv316_step' },
  9: wantsRemote,
  10: refusals[10][0],
};
/** Whoever has opened the door with a tap tries the wall, too. */
export const tapped = { wall: refusals[10], plate: [{ who: 'plate', clip: 'jelly' }] } as const;

/** She has always wanted one. */
export const opening: Reaction = [{ who: 'sign', clip: 'drop', sound: 'lv316_cheer' }, { wait: 1.5 }, { who: 'party', shown: true }];

/** The cardboard has the last word, once a beat. */
const UP = 0.115;
const leaps = (y: number, ease: 'quadOut' | 'quadIn'): Reaction => [
  { who: 'parcelBack', to: { y }, seconds: UP, ease, meanwhile: true },
  { who: 'parcel', to: { y }, seconds: UP, ease },
];
const hop: Reaction = [
  { who: 'flapsUp', shown: false },
  { who: 'flapsShut', shown: true },
  ...leaps(-566, 'quadOut'),
  { who: 'flapsUp', shown: true, sound: 'lv516_17_boing' },
  { who: 'flapsShut', shown: false },
  ...leaps(-594, 'quadIn'),
  { wait: 0.4613 - 2 * UP },
];
export const lastWord: Reaction = [hop, hop, hop, hop, hop, hop].flat();
