/** All that one needs to be a sheep, and all that one needs to be a wolf, in the order in which it comes. */

import type { Figure } from 'art/components';
import type { Gift } from 'kits/share/PairAssign';
import type { Cue, Reaction } from 'kits/story/cues';
import { onceThrough } from 'kits/story/InTurn';
import type { Answers } from 'kits/story/StoryLevel';
import { lines } from './lines';
import * as looks from './looks';

/**
 * Ties the helpers below to the keys of the script: a line that doesn't exist is a type error
 * here, not a silent figure in the game.
 */
type Said = keyof typeof lines;
/**
 * Puts a reaction in its usual order: first whatever does holds, then the line with its mood, then
 * a calmer mood, so that nobody keeps the face of the moment. For the toffee the wolf is shocked
 * while he speaks and shy afterwards; without a fifth argument he would end up happy.
 */
const has = (who: 'wolf' | 'sheep', line: Said, mood: Figure['mood'], does: Reaction = [], calm: Figure['mood'] = 'happy'): Reaction => [
  ...does,
  { who, mood, says: lines[line] },
  { who, mood: calm },
];
/**
 * The look needs to name only what changes; the rest of what is worn stays on.
 */
const puts = (who: 'wolf' | 'sheep', wears: Figure['look'], sound = 'lv516_27_wool'): Cue => ({ who, wears, clip: 'jelly', sound });
/**
 * The name may be a path: 'wolf/bitten' is what the wolf holds, 'jump' stands by itself.
 */
const appears = (who: string, sound = 'lv516_27_pop'): Cue => ({ who, clip: 'popIn', sound });
/** Held up while it is spoken of, then put away. */
const shows = (held: string, does: Reaction): Reaction => [appears(held), ...does, { who: held, clip: 'popOut', meanwhile: true }];

/**
 * for names the right taker, 1 the wolf and 2 the sheep, and at a further place that counts as
 * well. does is played for the right one; tempts, where there is one, for the other, who then
 * keeps the thing and spoils the ending. Without tempts the wrong one refuses. The dryer's does is
 * empty because the controller fills it in, depending on who got the curlers. For the pillow,
 * father in bed and man on foot are two nodes: one has to be hidden whenever the other is shown,
 * or he would be there twice.
 */
export const gifts = {
  jumper: { for: 1, at: 'wolfWish', does: has('wolf', 'jumper', 'scared', [puts('wolf', looks.WOOLLY)]) },
  charcoal: { for: 2, does: has('sheep', 'charcoal', 'angry', [puts('sheep', looks.SCARRED, 'lv516_27_draw')], 'smug') },
  toffee: {
    for: 1,
    does: [
      { who: 'wolf', mood: 'love', does: 'eat', sound: 'lv516_27_eat' },
      puts('wolf', looks.TOOTHLESS, 'lv516_27_pop'),
      ...shows('wolf/bitten', has('wolf', 'toffee', 'shocked', [], 'shy')),
    ],
  },
  moon: {
    for: 2,
    at: 'sky',
    does: has(
      'sheep',
      'moon',
      'laughing',
      [
        { who: 'clouds', clip: 'fadeOut', meanwhile: true },
        { who: 'sun', clip: 'fadeIn', sound: 'lv516_27_star' },
        puts('sheep', looks.DARK, 'lv516_27_howl'),
      ],
      'smug',
    ),
  },
  textbook: { for: 1, does: shows('wolf/textbook', has('wolf', 'textbook', 'puzzled')) },
  letter: { for: 2, does: [...shows('sheep/letter', has('sheep', 'letter', 'love')), appears('qingshu')] },
  hooves: { for: 1, does: has('wolf', 'hooves', 'happy', [puts('wolf', looks.HOOFED)]) },
  jacket: { for: 2, does: has('sheep', 'jacket', 'smug', [puts('sheep', looks.LEATHER)], 'smug') },
  grass: { for: 1, does: shows('wolf/grass', has('wolf', 'grass', 'weepy', [{ who: 'wolf', mood: 'crying', does: 'eat', sound: 'lv516_27_eat' }])) },
  pillow: {
    for: 2,
    // His own pillow is no use to him: he gets up for a sheep to count.
    at: 'bed',
    // He comes after it, and she hasn't done with it.
    does: shows('sheep/pillow', [
      { who: 'father', shown: false },
      { who: 'man', shown: true, mood: 'sleepy', move: 'walk', to: { x: 40 }, seconds: 1 },
      { who: 'man', move: null, mood: 'shocked', meanwhile: true },
      { who: 'sheep', mood: 'angry', says: lines.pillow, meanwhile: true },
      { wait: 1 },
      { who: 'man', move: 'flee', facing: 'right', to: { x: 560 }, seconds: 1, sound: 'lv516_27_run', meanwhile: true },
      { who: 'sheep', move: 'run', facing: 'right', to: { x: 380 }, seconds: 1 },
      { who: 'man', shown: false },
      { who: 'father', clip: 'popIn', meanwhile: true },
      { who: 'sheep', move: 'walk', facing: 'left', mood: 'smug', to: { x: 0 }, seconds: 1.2 },
      { who: 'sheep', move: null },
    ]),
  },
  curlers: {
    for: 1,
    does: has('wolf', 'curlers', 'love', [puts('wolf', looks.ROLLED)]),
    tempts: shows('sheep/curlers', has('sheep', 'curlyBorn', 'smug')),
  },
  hurdle: {
    for: 2,
    at: 'track',
    does: [
      appears('jump'),
      puts('sheep', looks.SHADED),
      { who: 'role2', clip: 'leaps', sound: 'lv516_27_jump', meanwhile: true },
      { who: 'sheep', mood: 'laughing', says: lines.hurdle },
      { who: 'jump', clip: 'popOut', meanwhile: true },
      { ...puts('sheep', looks.LEATHER), mood: 'smug' },
    ],
  },
  dryer: { for: 1, at: 'overhead', does: [] },
  leg: {
    for: 2,
    does: [puts('sheep', looks.FED), appears('sheep/leg'), { who: 'sheep', mood: 'shocked', does: 'eat', sound: 'lv516_27_eat', says: lines.leg }],
    tempts: [appears('wolf/leg'), puts('wolf', looks.BURST, 'lv516_27_howl'), { who: 'wolf', mood: 'laughing', says: lines.relapse }],
  },
} satisfies Record<string, Gift>;

/**
 * Shared by both outcomes, so nothing gives away the result until the dome is gone. The wait of 2
 * keeps it on his head while the dryer is heard.
 */
const dries: Reaction = [appears('wolf/dome'), { who: 'wolf', mood: 'love', sound: 'lv516_27_dryer', wait: 2 }, { who: 'wolf/dome', clip: 'popOut' }];
/** Only fur that was rolled up comes out curly. */
export const blown = {
  curly: [...dries, ...has('wolf', 'curly', 'laughing', [puts('wolf', looks.CURLY, 'lv516_27_pop')])],
  straight: [...dries, ...has('wolf', 'dandelion', 'shocked', [puts('wolf', looks.BURST, 'lv516_27_pop')], 'sad')],
} satisfies Record<string, Reaction>;

/**
 * says and sound come after the spread, so they hold whatever the given cue contains; it only adds
 * mood and gesture.
 */
const no = (who: 'wolf' | 'sheep', line: Said, does: Cue): Cue => ({ who, ...does, says: lines[line], sound: 'lv516_27_wool' });
/**
 * Keyed by the thing or by the place that answers; the controller's refuse picks the key. The
 * hurdle has an entry of its own for the wolf alone, and any speaks for the sheep in the queue.
 * The order within role2 matters: her first line promises to be polite once, and the second one
 * counts on having been preceded by it. That is why it runs through once and doesn't begin again.
 */
export const refusals = {
  any: [{ who: 'queued', seems: 'startled', clip: 'jelly', sound: 'lv516_27_wool', wait: 0.6 }],
  // It is for sheep, and he is to be one: he can't say that it isn't.
  hurdle: [no('wolf', 'beginner', { mood: 'scared', strikes: 'block' }), no('wolf', 'beginner', { mood: 'shy', strikes: 'shrug' })],
  father: [{ who: 'father', mood: 'crying', strikes: 'shrug', sound: 'lv516_27_wool' }],
  role1: [no('wolf', 'wolfRefuses', { mood: 'puzzled', strikes: 'block' }), no('wolf', 'wolfRefuses', { mood: 'bored', strikes: 'shrug' })],
  role2: onceThrough<Cue>(
    no('sheep', 'sheepRefuses', { mood: 'angry', strikes: 'block' }),
    no('sheep', 'notPolite', { mood: 'furious', strikes: 'crossed' }),
    // She has no words left for the rest of the night.
    { who: 'sheep', mood: 'furious', strikes: 'block', sound: 'lv516_27_wool', wait: 0.8 },
  ),
} satisfies Answers;
