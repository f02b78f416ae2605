/*
 * Describes as data what follows when a shell is paid to something in the cave. `payments` maps
 * the name of a target to its purchases in order, each with the cues to play and perhaps a line to
 * say. Cues reach their nodes by path, so the names here have to match those in the scene. `joy`
 * and `passedOver` stand apart from the purchases, to be added by whoever plays them.
 */
import type { Reaction } from 'kits/story/cues';
import type { Line } from 'kits/story/lines';
import { lines } from './lines';

/**
 * One purchase. Those of granny and of the tub come in pairs whose order tells the story: perm
 * before star, hot water before crabs.
 */
export interface Payment {
  /** What a shell changes. */
  readonly does: Reaction;
  /**
   * The node that speaks, then the line. The mouse and its hole leave this out and stay silent.
   */
  readonly says?: readonly [who: string, line: Line];
  /** Both are glad of it, unless the first two shells went there. */
  readonly isJoy?: boolean;
}
/**
 * The usual purchase: the target's `look` node turns to 'after', the extra cues follow, and a wait
 * of 0.6 closes the list. It needs a target with a look called 'after', which is why the tub, with
 * its `hot` and `crabs`, spells out its own cues. With `lands` as `more` two waits stand in a row,
 * 1.2 seconds together.
 */
const buys = (who: string, sound: string, more: Reaction = []): Reaction => [
  { who: `${who}/look`, look: 'after', how: 'jelly', sound, meanwhile: true },
  ...more,
  { wait: 0.6 },
];
/**
 * The names of the two figures in the scene; cues use them as paths, so they change together.
 */
const [HE, SHE] = ['oldman', 'role_oldwomen'];
/** In the air his words would be those of the ox above him. */
const lands: Reaction = [{ wait: 0.6 }];
/**
 * Not part of any `does`: table, bonfire, draw and door merely carry `isJoy`, so this can be left
 * out for a target that had the first shells.
 */
export const joy: Reaction = [
  { who: HE, mood: 'love', does: 'jump', meanwhile: true },
  { who: SHE, mood: 'laughing', meanwhile: true },
];
/** Whoever had asked first gets nothing. */
export const passedOver: Reaction = [
  { who: 'mouse/body', seems: 'startled', sound: '327_19_00', wait: 0.6 },
  { who: 'mouse/tear', clip: 'popIn', wait: 2.5 },
  { who: 'mouse/tear', clip: 'fadeOut' },
];

/** What is bought, by whom it is wanted; some want to be paid twice. */
export const payments: Readonly<Record<string, readonly Payment[]>> = {
  mouse: [
    {
      does: [
        { who: 'mouse/rich', clip: 'popIn', sound: 'redpacket_get', meanwhile: true },
        { who: 'mouse', clip: 'nod' },
      ],
    },
  ],
  mouse_hole: [{ does: buys('mouse_hole', '300_ef_open_cabinet') }],
  role_oldwomen: [
    {
      does: [
        { who: SHE, look: 'perm', clip: 'jelly', sound: '300_ef_findSpot', meanwhile: true },
        { who: HE, mood: 'shocked', wait: 0.6 },
      ],
      says: [SHE, lines.perm],
    },
    {
      does: [
        { who: SHE, look: 'star', clip: 'jelly', sound: '300_ef_findSpot', meanwhile: true },
        { who: HE, mood: 'love', wait: 0.5 },
        { who: SHE, to: { x: 126 }, seconds: 0.3, sound: '327_19_stone' },
      ],
      says: [SHE, lines.shades],
    },
  ],
  coffin: [
    {
      does: [
        { who: 'coffin/look', look: 'hot', how: 'jelly', meanwhile: true },
        { who: HE, to: { x: 252, y: -440 }, seconds: 0.35, sound: '327_19_splash' },
        { who: HE, look: 'clean', clip: 'shake', wait: 0.7 },
        { who: HE, to: { x: 118, y: -140 }, seconds: 0.35 },
      ],
      says: [HE, lines.pink],
    },
    {
      does: [
        { who: 'coffin/look', look: 'crabs', how: 'jelly', meanwhile: true },
        { who: HE, to: { x: 252, y: -440 }, seconds: 0.35, sound: '327_19_splash' },
        { who: HE, mood: 'laughing', clip: 'tremble', wait: 0.9 },
        { who: HE, to: { x: 118, y: -140 }, seconds: 0.35 },
      ],
      says: [HE, lines.massage],
    },
  ],
  table: [{ does: buys('table', '327_19_stone'), says: [SHE, lines.mahjong], isJoy: true }],
  bonfire: [{ does: buys('bonfire', '300_ef_rill'), says: [SHE, lines.hotpot], isJoy: true }],
  draw: [{ does: buys('draw', '300_ef_findSpot', lands), says: [HE, lines.chase], isJoy: true }],
  bg: [
    {
      does: [
        { who: 'bg', clip: 'fadeOut', meanwhile: true },
        { who: 'leopard', clip: 'fadeIn', sound: '300_ef_paper_spread' },
        { who: 'chandelier', clip: 'drop', sound: '327_19_stone' },
      ],
      says: [HE, lines.leopard],
    },
  ],
  window: [
    {
      does: buys('window', '300_ef_curtain', [
        { who: HE, mood: 'scared', does: 'jump', meanwhile: true },
        { who: SHE, mood: 'smug' },
      ]),
      says: [SHE, lines.window],
    },
  ],
  door: [{ does: buys('door', '327_19_stone', lands), says: [HE, lines.wheel], isJoy: true }],
};
