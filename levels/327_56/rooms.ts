/*
 * Tells as data which pieces dress the exhibit of each hall, what has to come before them and what
 * each one sets off. The keys of `pieces` are node names from halls.tsx, and `after` and `behind`
 * refer to other keys of the same chamber. Cues reach into the figure by paths such as
 * role/helmet, which show a part that the costume already carries.
 */
import type { Chamber } from 'kits/dress/RoomDress';
import type { Reaction } from 'kits/story/cues';
import { dinosaur, warrior } from './costumes';
import { lines } from './lines';

/** A piece more, and another face. */
const puts = (piece: string, mood: 'shocked' | 'laughing' | 'shy' | 'smug' | 'cheeky', sound = 'lv327_56_wrap'): Reaction => [
  { who: 'role', mood, does: 'jump', meanwhile: true },
  { who: `role/${piece}`, from: { y: 20 }, sound },
];

/**
 * In the first hall the towel waits for all three rolls, and two of those wait for a tap on the
 * cupboard or the palm. The roll wb2 shows the part role/wb, so there key and part differ. In the
 * second hall neither piece waits for the other, which works because zy changes skin and hair
 * while shuibei changes outfit, dyes, sewn art and hat. In the third the chain is jiandao,
 * hushifu2, juanzhi, with the tile lifted at some point before the teeth.
 */
export const rooms: readonly Chamber[] = [
  {
    opens: lines.free,
    ready: lines.old,
    pieces: {
      cj2: { does: puts('cj2', 'laughing') },
      guizi: { on: 'tap', does: [{ who: 'guizimen', clip: 'fadeOut', sound: 'lv316_door_open_lock' }] },
      wb2: { behind: ['guizi'], does: puts('wb', 'shocked') },
      hua: { on: 'tap', does: [{ who: 'hua', clip: 'fadeOut', sound: 'lv316_step' }] },
      cj1: { behind: ['hua'], does: puts('cj1', 'shy') },
      hongtang: {
        after: ['cj2', 'wb2', 'cj1'],
        does: [
          { who: 'role/hong', from: { y: 40 }, sound: 'lv327_56_wrap' },
          { who: 'role', pose: 'crossed', mood: 'smug' },
        ],
      },
    },
  },
  {
    opens: lines.plan,
    ready: lines.wages,
    pieces: {
      zy: {
        does: [
          {
            who: 'role',
            wears: { skin: warrior.skin, hair: warrior.hair, hairColour: warrior.hairColour },
            mood: 'shocked',
            clip: 'jelly',
            sound: 'lv327_56_mud',
            meanwhile: true,
          },
          { who: 'role/helmet', from: { y: 20 } },
        ],
      },
      shuibei: {
        does: [
          {
            who: 'role',
            wears: { outfit: warrior.outfit, dyes: warrior.dyes, sewn: warrior.sewn, hat: null },
            pose: 'sentry',
            mood: 'smug',
            clip: 'jelly',
            sound: 'lv327_56_mud',
          },
        ],
      },
    },
  },
  {
    opens: lines.beard,
    until: 'jiandao',
    ready: lines.breakfast,
    pieces: {
      jiandao: {
        does: [
          { who: 'role', wears: { beard: 'stubble' }, mood: 'weepy', sound: 'lv327_56_snip', meanwhile: true },
          { who: 'tuft', clip: 'drop' },
        ],
      },
      hushifu2: {
        after: ['jiandao'],
        does: [
          { who: 'role', wears: dinosaur, mood: 'puzzled', clip: 'jelly', sound: 'lv327_56_wrap', meanwhile: true },
          { who: 'role/suit', from: { y: 20 } },
        ],
      },
      diban: {
        on: 'tap',
        does: [
          { who: 'diban', to: { x: -190, opacity: 0 }, sound: 'lv316_step' },
          { who: 'diban', shown: false },
        ],
      },
      juanzhi: {
        behind: ['diban'],
        after: ['hushifu2'],
        does: [
          { who: 'role', mood: 'laughing', pose: 'haunt', sound: 'lv327_56_teeth', meanwhile: true },
          { who: 'role/bdmj', from: { y: 20 } },
        ],
      },
    },
  },
];
