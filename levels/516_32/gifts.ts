/** What two suitcases held, in the order in which it turns up. */
import type { Gift } from 'kits/share/PairAssign';
import type { Reaction } from 'kits/story/cues';
import { lines } from './lines';

/**
 * Takes its names from the lines, so a thing or a refusal without a spoken line is rejected by the
 * type check.
 */
type Name = keyof typeof lines;
/** 老李 stamps what nobody wants. */
const thrown = (item: Name, who: 'granny' | 'young', line: Name, does: Reaction[number]): Reaction => [
  { who: `items/${item}`, clip: who === 'granny' ? 'thrownR' : 'thrownL', meanwhile: true },
  does,
  { who: who === 'granny' ? 'young' : 'granny', mood: 'crying' },
  { who: 'guard', does: 'strike', sound: 'lv516_32_stamp', meanwhile: true },
  { who: 'ownerless', clip: 'popIn', meanwhile: true },
  { who, mood: 'angry', says: lines[line] },
  { who: 'ownerless', shown: false },
  { who, mood: 'happy', meanwhile: true },
  { who: who === 'granny' ? 'young' : 'granny', mood: 'sad' },
];
/**
 * Builds a gift for role 1. `does` runs when granny gets it and always ends with her smug,
 * whatever the steps before have left on her face. `tempts` is the case where the young one gets
 * it: it flies off with `thrownL`, she blocks, granny cries, and the young one says `tooYoung`.
 * Her mood then goes back to happy while granny stays sad.
 */
const hers = (item: Name, does: Reaction): Gift => ({
  for: 1,
  does: [...does, { who: 'granny', mood: 'smug' }],
  tempts: thrown(item, 'young', 'tooYoung', { who: 'young', strikes: 'block', mood: 'scared' }),
});
/**
 * The mirror image for role 2. If granny is handed the cup, it leaves with `thrownR`, granny
 * blocks with a puzzled face, the young one cries, and the line is `tooOld`. The names passed to
 * `thrown` are of the one who wrongly gets it, not of the owner.
 */
const youngs = (item: Name, does: Reaction): Gift => ({
  for: 2,
  does: [...does, { who: 'young', mood: 'happy' }],
  tempts: thrown(item, 'granny', 'tooOld', { who: 'granny', strikes: 'block', mood: 'puzzled' }),
});

/**
 * The keys are also the names under `items/`, and the controller looks up `for` by them, so both
 * must agree. `satisfies` checks each gift and still keeps the exact keys for that lookup. What a
 * gift puts on stays on, so later ones have to leave room: the console shrinks and moves to the
 * side once it has been played. Moves are ended with `move: null` and poses with `stand` before
 * the next thing comes. The guitar is last and leaves granny in her groove, which the closing
 * scene ends.
 */
export const gifts = {
  tub: youngs('tub', [
    { who: 'tubBack', shown: true },
    { who: 'tubFront', clip: 'popIn', sound: 'lv516_32_sail' },
    { who: 'young', mood: 'smug', pose: 'proud', says: lines.tub },
    { who: 'role2', clip: 'sails' },
    { who: 'young', pose: 'stand' },
  ]),
  board: hers('board', [
    { who: 'deck', clip: 'popIn', sound: 'lv516_32_roll' },
    { who: 'granny', mood: 'laughing', pose: 'cheer', says: lines.board },
    { who: 'role1', clip: 'rolls' },
    { who: 'granny', pose: 'stand' },
  ]),
  phones: hers('phones', [
    { who: 'headphones', clip: 'popIn', sound: 'lv516_32_beat' },
    { who: 'granny', mood: 'laughing', move: 'groove', says: lines.phones },
    { who: 'granny', move: null },
  ]),
  cup: youngs('cup', [
    { who: 'mug', clip: 'popIn', sound: 'lv516_32_sip' },
    { who: 'young', mood: 'shocked', says: lines.cup },
  ]),
  rocket: hers('rocket', [
    { who: 'jets', clip: 'popIn', sound: 'lv516_32_fire' },
    { who: 'jets', look: 'firing', meanwhile: true },
    { who: 'granny', mood: 'shocked', pose: 'cheer', says: lines.rocket, meanwhile: true },
    { who: 'role1', clip: 'rockets' },
    { who: 'jets', look: 'cold' },
    { who: 'granny', pose: 'stand' },
  ]),
  bird: youngs('bird', [
    { who: 'birdcage', clip: 'popIn', sound: 'lv516_32_bird' },
    // Her hands stay apart from now on: before her belly nobody could tell cup, cage and knitting.
    { who: 'young', mood: 'shy', pose: 'shrug', says: lines.bird },
  ]),
  yarn: youngs('yarn', [
    { who: 'longJohns', clip: 'knits', sound: 'lv516_32_knit' },
    { who: 'young', mood: 'laughing', says: lines.yarn },
  ]),
  game: hers('game', [
    { who: 'console', clip: 'popIn', sound: 'lv516_32_game' },
    { who: 'granny', mood: 'stuffed', move: 'shiver', says: lines.game },
    { who: 'granny', move: null, meanwhile: true },
    { who: 'console', to: { x: -62, y: -6, scale: 0.62, angle: 20 }, seconds: 0.3 },
  ]),
  coat: youngs('coat', [
    { who: 'young', costume: 'coat', wears: { hat: 'beanie', dyes: { main: 'red' } }, clip: 'jelly', sound: 'lv516_32_coat' },
    { who: 'flowers', clip: 'fadeIn', meanwhile: true },
    { who: 'cooler', look: 'cool', how: 'jelly', meanwhile: true },
    { who: 'young', mood: 'love', says: lines.coat },
  ]),
  guitar: hers('guitar', [
    { who: 'granny', wears: { dyes: { main: 'ink', second: 'red' } }, clip: 'jelly' },
    { who: 'axe', clip: 'popIn', sound: 'lv516_32_guitar', meanwhile: true },
    // It is up before she speaks: her words hang below it, and not at 老李.
    { who: 'bill', from: { y: -200 } },
    { who: 'granny', mood: 'laughing', move: 'groove', says: lines.guitar },
  ]),
} satisfies Partial<Record<Name, Gift>>;
