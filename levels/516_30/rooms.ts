/*
 * Describes the three rooms of the level as data: what lies in each room, what must come before
 * it, and which cues run when it is used. Each piece leads to the next through the names under
 * `after` and `behind`, and its `does` list changes the role step by step until the dress is
 * complete. The two fatal pieces of the last room share one closing reaction, `rages`. `refusals`
 * holds answers under the names of pieces, while `asides` holds them under things that are not
 * pieces. The names tie all of this together, so a renamed piece must be renamed in these lists as
 * well.
 */
import type { Chamber } from 'kits/dress/RoomDress';
import type { Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { looks } from './costumes';
import { lines } from './lines';

/** Nobody calls her a stable boy. */
const rages: Reaction = [
  { who: 'end', shown: true, meanwhile: true },
  { who: 'stand', shown: false, meanwhile: true },
  // She comes with all she has, also with what nobody has given her yet.
  ...['guaizhang1', 'maozi', 'hongzuan', 'baiqunzi1', 'zhuaiz1'].map((who) => ({ who, shown: false, meanwhile: true })),
  { who: 'baozou', clip: 'grows', sound: 'lv516_30_thunder' },
  { who: 'baozou', shown: false },
  { who: 'ruins', shown: true, clip: 'tumbles', sound: 'lv516_30_crash' },
];

/**
 * The names under `after` and `behind` make a chain in each room. In the second one it runs
 * maozi1, chuizi, guanfu, mianju, fulu, and mianju also names hua, which depends on nothing. In
 * the third, maozi and hongzuan both name guaizhang1, so neither waits for the other, while
 * baiqunzi1 and zhuaiz1 follow hongzuan. lazhu and shizijia name no forerunner, so they can end
 * the level at any stage of that room. That is why `rages` hides all five harmless pieces of the
 * third room by name: a sixth would have to be added there too.
 */
export const rooms: readonly Chamber[] = [
  {
    ready: lines.thunder,
    pieces: {
      xiezi1: {
        on: 'tap',
        does: [
          { who: 'xiezi1', look: 'offended' },
          { who: 'xiezi1', to: { x: -330, y: -290, opacity: 0 }, seconds: 0.7 },
          { who: 'xiezi1', shown: false },
        ],
      },
      wsz: {
        behind: ['xiezi1'],
        does: [
          { who: 'role/armour', shown: true, sound: 'lv516_30_armour' },
          { who: 'role', mood: 'shocked', clip: 'jelly' },
        ],
      },
      tuoba: {
        after: ['wsz'],
        does: [
          { who: 'role/sticks', shown: true },
          { who: 'role', mood: 'love', move: 'drum', clip: 'jump' },
        ],
      },
      falao: {
        after: ['tuoba'],
        does: [
          { who: 'role', mood: 'laughing', move: 'drum', sound: 'lv516_30_thunder', meanwhile: true },
          { who: 'role/drum', from: { y: -20 } },
          { who: 'rain', clip: 'popIn', meanwhile: true },
        ],
      },
    },
  },
  {
    ready: lines.wealth,
    pieces: {
      maozi1: {
        does: [
          { who: 'role', mood: 'sad', meanwhile: true },
          { who: 'role/hat', from: { x: 20 }, sound: 'lv516_30_cloth' },
        ],
      },
      chuizi: {
        on: 'gc',
        after: ['maozi1'],
        does: [
          { who: 'role', mood: 'shocked', pose: 'plead', meanwhile: true },
          { who: 'gc', clip: 'shake', sound: 'lv516_30_crash' },
          { who: 'gc', shown: false },
          { who: 'eff', clip: 'popIn', sound: 'lv516_30_coins', meanwhile: true },
          { who: 'guanfu', clip: 'popIn' },
        ],
      },
      guanfu: { behind: ['chuizi'], does: [{ who: 'role', wears: looks.red, pose: 'proud', mood: 'weepy', clip: 'jelly', sound: 'lv516_30_cloth' }] },
      hua: {
        on: 'tap',
        does: [
          { who: 'hua', to: { x: 186 } },
          { who: 'hua', clip: 'fadeOut' },
        ],
      },
      mianju: {
        behind: ['hua'],
        after: ['guanfu'],
        does: [
          { who: 'role/account', shown: false },
          { who: 'role', mood: 'love', does: 'jump', sound: 'lv516_30_coins', meanwhile: true },
          { who: 'role/ingot', from: { y: 20 } },
        ],
      },
      fulu: {
        after: ['mianju'],
        does: [
          { who: 'role', mood: 'laughing', pose: 'offer', meanwhile: true },
          { who: 'role/wish', from: { x: 20 }, sound: 'lv516_30_cloth' },
        ],
      },
    },
  },
  {
    begins: [{ who: 'gy', clip: 'popIn' }],
    ready: lines.peaches,
    pieces: {
      guaizhang1: {
        does: [
          { who: 'role', wears: looks.king, pose: 'ready', mood: 'cheeky', clip: 'jelly', sound: 'lv516_30_cloth', meanwhile: true },
          { who: 'role/staff', from: { y: 20 } },
        ],
      },
      maozi: {
        after: ['guaizhang1'],
        does: [
          { who: 'role', mood: 'smug', meanwhile: true },
          // What she says hangs above its feathers from now on.
          { who: 'words', to: { y: 330 }, seconds: 0.1, meanwhile: true },
          { who: 'role/cap', from: { y: -20 }, sound: 'lv516_30_cloth' },
        ],
      },
      hongzuan: {
        after: ['guaizhang1'],
        does: [
          { who: 'role', mood: 'happy', does: 'jump', meanwhile: true },
          { who: 'cape', from: { y: -20 }, meanwhile: true },
          { who: 'role/knot', from: { y: -20 }, sound: 'lv516_30_cloth' },
        ],
      },
      baiqunzi1: {
        after: ['hongzuan'],
        does: [
          { who: 'role', mood: 'shy', meanwhile: true },
          { who: 'role/skirt', from: { y: -20 }, sound: 'lv516_30_cloth' },
        ],
      },
      zhuaiz1: {
        after: ['baiqunzi1'],
        does: [
          { who: 'role', mood: 'stuffed', meanwhile: true },
          { who: 'role/sign', from: { y: -20 }, sound: 'lv516_30_armour' },
        ],
      },
      lazhu: { is: 'fatal', does: [{ who: 'role', mood: 'furious', pose: 'hips', says: lines.hoop }, ...rages] },
      shizijia: { is: 'fatal', does: [{ who: 'role', mood: 'furious', pose: 'hips', says: lines.saddle }, ...rages] },
    },
  },
];

/**
 * The keys are piece names from `rooms`, and `any` stands beside them for pieces without an entry
 * of their own, such as mianju, maozi or zhuaiz1. The first room has an answer for each of its
 * three pieces that are not tapped. The entries change mood and gesture but put nothing on the
 * role and hide nothing, so a refused piece leaves the dress as it was. A new piece needs an entry
 * here only if the two general answers don't suit it.
 */
export const refusals: Answers = {
  wsz: [{ who: 'role', mood: 'sleepy', strikes: 'shrug' }],
  tuoba: [{ who: 'role', mood: 'love', strikes: 'plead' }],
  falao: [{ who: 'role', mood: 'puzzled', strikes: 'shrug' }],
  // Over his dead body.
  chuizi: [{ who: 'role', mood: 'scared', strikes: 'block' }],
  fulu: [{ who: 'role', mood: 'crying', clip: 'shake' }],
  // She is too full to get up for that, and sits there at most of these.
  baiqunzi1: [{ who: 'role', mood: 'stuffed', clip: 'shake' }],
  any: [
    { who: 'role', mood: 'puzzled', clip: 'shake' },
    { who: 'role', mood: 'sleepy', clip: 'jelly' },
  ],
};

/** He owes all the money that lies about, and she can't see a peach any more. */
const owes: Answers[string] = [{ who: 'role', strikes: 'block', sound: 'lv516_30_coins' }];
/** It strikes, but that makes no god of somebody in pyjamas: what does hangs on the door. */
const strikes: Answers[string] = [
  [
    { who: 'bolt', clip: 'jelly', sound: 'lv516_30_thunder', meanwhile: true },
    { who: 'role', feels: 'shocked', clip: 'jump', meanwhile: true },
    { who: 'doormessage', clip: 'beat', wait: 0.8 },
  ],
];
/**
 * Uses the same thunder that falao's step plays while the drum comes into place, so the drum
 * sounds alike both times.
 */
const drums: Answers[string] = [{ who: 'role', clip: 'jump', sound: 'lv516_30_thunder' }];
/**
 * None of these keys is a piece, so an answer here doesn't move the room forward. money and eff
 * share one list, as eff is the heap that pops in when gc breaks. `strikes` has one more pair of
 * brackets than its neighbours: its three cues are a single answer played together, not three
 * answers to choose from.
 */
export const asides: Answers = { bolt: strikes, 'role/drum': drums, money: owes, eff: owes, peaches: [{ who: 'role', clip: 'jelly' }] };
