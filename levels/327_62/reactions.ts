import type { Reaction } from 'kits/story/cues';

export const NOTES = 8;
/** Where note number i lies, in a fan. */
export const fan = (i: number) => ({ x: -246 + i * 56, y: -556 - ((i - 3.5) / 3.5) ** 2 * 12, angle: (3.5 - i) * 4 });
const PURSE = { x: 0, y: 90 };

/** The old purse springs open; first comes what has lived there. */
export const opens: Reaction = [
  { who: 'purse', clip: 'popIn' },
  { who: 'purse', look: 'open', how: 'jelly', sound: 'lv327_62_purse', meanwhile: true },
  { who: 'moth', clip: 'escapes', meanwhile: true },
  { who: 'boy', mood: 'shocked', strikes: 'plead', wait: 0.4, meanwhile: true },
  ...Array.from({ length: NOTES }, (_, i) => {
    const { x, y } = fan(i);
    return [
      { who: `note${i}`, shown: true, from: { x: PURSE.x - x, y: PURSE.y - y }, seconds: 0.3, sound: 'lv327_62_book', meanwhile: true },
      { wait: 0.1 },
    ] as const;
  }).flat(),
  { who: 'purse', clip: 'popOut', wait: 0.3 },
  { who: 'boy', mood: 'shy' },
];

export const refusals = {
  boy: [
    { who: 'boy', mood: 'puzzled', strikes: 'think' },
    // To the front: a hand held out would point at the safe.
    { who: 'boy', mood: 'smug', strikes: 'shrug' },
  ],
  // Somebody lives there, and has no use for it.
  puddle: [
    [
      { who: 'frog', clip: 'popIn', sound: 'lv327_62_splash', wait: 0.7 },
      { who: 'frog', clip: 'popOut' },
    ],
  ],
  any: [{ who: 'boy', mood: 'cheeky', strikes: 'shrug' }],
} satisfies Record<string, readonly (Reaction | Reaction[number])[]>;

export const bought: Reaction = [
  { who: 'startScene', shown: true },
  { who: 'role1', shown: false },
  { who: 'role2', shown: true },
];
