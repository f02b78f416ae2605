import type { Chamber } from 'kits/dress/RoomDress';
import type { Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { looks } from './costumes';
import { lines } from './lines';

/** Something looks out under the door. */
const begins: Reaction = [{ who: 'tip', clip: 'popIn' }];

export const rooms: readonly Chamber[] = [
  {
    begins,
    opens: lines.pale,
    ready: lines.blushing,
    pieces: {
      pohongyi: {
        does: [
          { who: 'role', mood: 'happy', clip: 'jelly', meanwhile: true },
          { who: 'role/jumper', from: { y: 20 }, sound: 'lv516_29_cloth' },
        ],
      },
      muguimen: { on: 'tap', does: [{ who: 'muguimen', clip: 'fadeOut', sound: 'lv316_door_open_lock' }] },
      mianju: {
        behind: ['muguimen'],
        after: ['pohongyi'],
        does: [
          { who: 'role', mood: 'shocked', meanwhile: true },
          { who: 'role/mask', from: { y: 20 }, sound: 'lv516_29_cloth' },
        ],
      },
      tuoba: {
        after: ['pohongyi'],
        does: [
          { who: 'role', mood: 'puzzled', meanwhile: true },
          { who: 'role/wig', from: { y: 50 }, sound: 'lv516_29_cloth' },
        ],
      },
      lanzhu: {
        on: 'huiyaoshui',
        does: [
          { who: 'role', mood: 'scared', meanwhile: true },
          { who: 'eff', clip: 'popIn', sound: 'lv516_29_steam' },
          { who: 'lanzhu', shown: false },
          { who: 'huiyaoshui', clip: 'fadeOut' },
          { who: 'hongyaoshui', clip: 'fadeIn' },
          { who: 'eff', shown: false },
        ],
      },
      hongyaoshui: {
        behind: ['lanzhu'],
        after: ['mianju'],
        does: [
          { who: 'role', mood: 'love', does: 'jump', meanwhile: true },
          { who: 'role/blush', clip: 'popIn', sound: 'lv516_29_wash' },
        ],
      },
    },
  },
  {
    begins,
    opens: lines.again,
    ready: lines.tight,
    pieces: {
      maozi1: {
        does: [
          { who: 'role', mood: 'smug', meanwhile: true },
          { who: 'role/bowler', from: { y: 20 }, sound: 'lv516_29_cloth' },
        ],
      },
      shuibei: {
        does: [
          { who: 'role', mood: 'shocked', meanwhile: true },
          { who: 'role/liusuanlian', clip: 'fadeOut', sound: 'lv516_29_wash' },
          { who: 'role', wears: looks.washed, mood: 'happy' },
        ],
      },
      baiyifu1: {
        does: [
          { who: 'role', wears: looks.shirt, mood: 'shy', clip: 'jelly', sound: 'lv516_29_cloth', meanwhile: true },
          { who: 'role/creases', shown: true },
        ],
      },
      niutietu: {
        after: ['baiyifu1'],
        does: [
          { who: 'role', mood: 'scared', clip: 'tremble', meanwhile: true },
          { who: 'steam', clip: 'popIn', sound: 'lv516_29_steam', wait: 0.8 },
          { who: 'role/creases', clip: 'fadeOut' },
          { who: 'steam', clip: 'fadeOut', meanwhile: true },
          { who: 'role', mood: 'calm' },
        ],
      },
      kouhong: {
        after: ['niutietu'],
        does: [
          { who: 'role', mood: 'laughing', pose: 'proud', meanwhile: true },
          { who: 'role/tie', from: { y: 20 }, sound: 'lv516_29_cloth' },
        ],
      },
    },
  },
  {
    begins,
    opens: lines.human,
    passes: lines.circles,
    pieces: {
      xifashui: {
        is: 'spoils',
        does: [
          // The pig feels it, too.
          { who: 'stand', clip: 'wobble', sound: 'lv516_29_wash', meanwhile: true },
          { who: 'role/face', clip: 'fadeOut' },
          { who: 'role', wears: looks.glossy, mood: 'smug', pose: 'proud', clip: 'jelly' },
          { who: 'role/gloss', shown: true },
        ],
      },
      danyao: {
        is: 'spoils',
        does: [
          { who: 'eff', clip: 'popIn', sound: 'lv516_29_puff', wait: 0.5 },
          { who: 'role', shown: false },
          { who: 'eff', clip: 'fadeOut', meanwhile: true },
          { who: 'pig', clip: 'popIn' },
          { who: 'pig', says: lines.pig },
        ],
      },
    },
  },
  {
    begins: [...begins, { who: 'gy', shown: true }, { who: 'sword', clip: 'popIn' }],
    opens: lines.hairy,
    ready: lines.alike,
    pieces: {
      ggx: {
        // Who wants to see something in the dark mirror brings the lamp there.
        on: ['rect', 'mirror'],
        does: [
          { who: 'lamp', clip: 'popIn', sound: 'lv516_29_lamp' },
          { who: 'mirror/0', clip: 'fadeIn' },
          { who: 'role', clip: 'jump' },
        ],
      },
      diban: { on: 'tap', does: [{ who: 'diban', clip: 'fadeOut', sound: 'lv316_step' }] },
      shuzi2: {
        on: 'shuzi1',
        behind: ['diban'],
        does: [
          { who: 'shuzi1', shown: false },
          { who: 'shuzi2', shown: false },
          { who: 'shuzi3', clip: 'popIn', sound: 'lv516_29_cloth' },
        ],
      },
      shuzi3: {
        behind: ['shuzi2'],
        after: ['ggx'],
        does: [
          { who: 'ploughs', shown: true, clip: 'combs', sound: 'lv516_29_comb' },
          { who: 'ploughs', shown: false },
          { who: 'mirror/1', clip: 'fadeIn', meanwhile: true },
          { who: 'role', look: 'groomed', how: 'jelly' },
        ],
      },
    },
  },
];

/** She pulls her tail in for a moment. */
const startled: Reaction = [
  { who: 'role1', feels: 'shocked', meanwhile: true },
  { who: 'tip', to: { scaleX: 0.1 }, seconds: 0.12, sound: 'lv516_29_cloth' },
  { wait: 0.5 },
  { who: 'tip', to: { scaleX: 1 }, seconds: 0.3 },
];

/** Who else feels a touch. Whoever touches the tail has noticed: it is pulled in for a moment; at the last door the mirror can prove it. */
export const touched: Readonly<Record<string, Reaction>> = {
  pig: [{ who: 'pig', clip: 'jelly' }],
  'room104/stand/role': [{ who: 'role', clip: 'jelly' }],
  tip: startled,
  wagging: [
    { who: 'wagging', clip: 'shake', meanwhile: true },
    { who: 'sword', clip: 'jump' },
  ],
};

/** Before he has clothes on, whatever is put on a ghost falls right through him. */
const fallsThrough = (worn: string): Reaction => [
  { who: 'role', mood: 'sad', meanwhile: true },
  { who: worn, shown: true, to: { y: -300, opacity: 0 }, seconds: 0.6 },
  { who: worn, shown: false, to: { y: 0, opacity: 255 }, seconds: 0.02 },
];

export const refusals: Answers = {
  mianju: [fallsThrough('role/mask')],
  tuoba: [fallsThrough('role/wig')],
  kouhong: [{ who: 'role', mood: 'bored', clip: 'shake' }],
  // Grey cheeks are no better than white ones: what warms the paint stirs, or the paint that wants to be warmed.
  huiyaoshui: [
    [
      { who: 'role', mood: 'puzzled', clip: 'shake', meanwhile: true },
      { who: 'lanzhu', clip: 'jump' },
    ],
  ],
  lanzhu: [
    [
      { who: 'role', mood: 'scared', clip: 'shake', meanwhile: true },
      { who: 'huiyaoshui', clip: 'jump' },
    ],
  ],
  // Nobody irons on the floor: he wants to put it on first, and does.
  baiyifu1: [
    [
      { who: 'baiyifu1', clip: 'jump', sound: 'lv516_29_steam', meanwhile: true },
      { who: 'role', mood: 'love', strikes: 'plead' },
    ],
  ],
  // Half a comb: the other half stirs, or what it lies below.
  shuzi1: [
    [
      { who: 'role', clip: 'shake', meanwhile: true },
      { who: 'diban', clip: 'shake', meanwhile: true },
      { who: 'shuzi2', clip: 'jump' },
    ],
  ],
  shuzi2: [
    [
      { who: 'role', clip: 'shake', meanwhile: true },
      { who: 'shuzi1', clip: 'jump' },
    ],
  ],
  // Who can tell hair from a curtain in the dark?
  shuzi3: [{ who: 'role', clip: 'spin' }],
  // Whoever sees that mirror, only the one behind the door is startled by it.
  sword: [[{ who: 'role', clip: 'jelly', meanwhile: true }, { who: 'wagging', clip: 'shake', meanwhile: true }, ...startled]],
  any: [
    { who: 'role', mood: 'puzzled', strikes: 'shrug', clip: 'shake' },
    { who: 'role', mood: 'scared', clip: 'shake' },
  ],
};
