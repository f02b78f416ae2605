/** Ten ways past a teacher. Whoever takes one is child 0 of the queue. */
import { Figure } from 'art/components';
import { held } from 'art/figure';
import type { Node } from 'engine';
import type { Cue, Reaction } from 'kits/story/cues';
import { BubbleAt } from 'kits/story/Speech';
import { HERS, lines, toldBy } from './lines';

/**
 * One step ahead of the queue's first place at -100, -230. The saucer hangs at the same x of -30,
 * so its beam falls on whoever stops here.
 */
const startPos = { x: -30, y: -200 };
/**
 * Right in front of the teacher, who stands at 70, 26. The bush and the bin halt here to be
 * puzzled over.
 */
const BEFORE = { x: 60, y: -80 };
/**
 * Within the open door. The camera and the saucer write the same 160 and 80 out by hand, so a new
 * place has to go in there as well.
 */
const IN = { x: 160, y: 80 };

/**
 * A function and not a finished list, because the cues hold the very node that is passed in, and
 * the voice of an excuse depends on that pupil.
 */
type Way = (who: Node) => Reaction;
/**
 * Here y grows upward: the flight in the cape peaks at 330 and comes down to 80.
 */
type Place = { readonly x: number; readonly y: number };

/**
 * The second cue ends the walking movement, which would otherwise outlast the way he had to go. It
 * returns a list, so it has to be spread into a way.
 */
const walk = (who: Node | string, to: Place, seconds = 1): Reaction => [
  { who, move: 'walk', to: { ...to }, seconds },
  { who, move: null },
];
/**
 * Opacity runs from 0 to 255, not to 1. With a place in the last argument he moves while he fades:
 * on the cloud's way he goes from y -200 to -150 as he vanishes.
 */
const fade = (who: Node | string, opacity: number, seconds: number, to: Partial<Place> = {}): Cue => ({ who, to: { opacity, ...to }, seconds });
/**
 * Returns a step that runs when its turn comes; assigning at once would move him before the first
 * cue had played. It jumps without a transition, so it is used while he cannot be seen, as between
 * the two fades under the saucer.
 */
const put =
  (who: Node, place: Partial<Place> & { opacity?: number }): (() => void) =>
  () =>
    void Object.assign(who, place);
/** His excuse, or hers, also out of something else. */
const tells = (pupil: Node, id: number, who: Node | string = pupil): Cue => ({ who, says: toldBy(pupil.the(Figure).outfit.sex, lines[id]) });
/**
 * Unlike tells, it lets the next cue start at once. Without a third argument the pupil himself
 * speaks; with 'bush' the words come out of the bush, still in the voice of the pupil inside.
 */
const say = (pupil: Node, id: number, who?: string): Cue => ({ ...tells(pupil, id, who), meanwhile: true });
/** In the doorway, below his feet: beside him the words would seem to be the teacher's. */
const saysInside = (pupil: Node, id: number): Reaction => [
  () => void pupil.attach(BubbleAt, { place: pupil.at('floor'), firm: true }),
  say(pupil, id),
];
/**
 * Counts among the teacher's own lines: with ten excuses before them, hers(1) reads lines[11].
 */
const hers = (id: number, mood: Cue['mood'] & string): Cue => ({ who: 'teacher', mood, says: lines[HERS + id] });
/** Three seconds to enjoy it, then he is in. */
const arrives = (who: Node): Reaction => [{ wait: 3 }, fade(who, 0, 1)];
/** Over all of them: to the one side evenly, up and down as a ball. */
const fly = (who: Node, top: number, to: Place, seconds = 1): Reaction => [
  { who, to: { x: to.x }, seconds, ease: 'linear', meanwhile: true },
  { who, to: { y: top }, seconds: seconds / 2, ease: 'quadOut' },
  { who, to: { y: to.y }, seconds: seconds / 2, ease: 'quadIn' },
];
/** Nobody sees who is in it. */
const inside =
  (what: string, id: number, stops: Place): Way =>
  (who) => [
    { who, clip: 'popOut' },
    { who: what, clip: 'popIn', sound: 'lv511_7_whoosh' },
    { who: what, to: { ...stops }, seconds: 2 },
    { who: 'teacher', mood: 'puzzled', meanwhile: true },
    say(who, id, what),
    { wait: 3 },
    { who: what, to: { ...IN }, seconds: 1 },
    fade(what, 0, 0.5),
  ];

/**
 * The index is one below the name of the thing: '5' is the pipe, which is ways[4] and speaks
 * lines[4], so the things, the excuses and this list must keep one order. A cue with meanwhile
 * runs along with the next one, which is how two nodes move together. Cloud and pupil both rise by
 * 400 and then by 200, so he stays seated on it; change one and the other has to follow. Every way
 * ends with the pupil out of sight.
 */
export const ways: readonly Way[] = [
  (who) => [
    ...walk(who, startPos),
    { who: 'cloud', clip: 'fadeIn' },
    fade(who, 0, 0.3, { y: -150 }),
    put(who, { x: 60, y: -30 }),
    { who, pose: 'sitFloor', mood: 'smug' },
    fade(who, 255, 0.5, { y: -80 }),
    { who: 'teacher', mood: 'shocked', meanwhile: true },
    tells(who, 0),
    // Everybody sees him rise before he is gone.
    { who: 'cloud', to: { y: 296 }, seconds: 0.8, ease: 'quadIn', sound: 'lv511_7_whoosh', meanwhile: true },
    { who, to: { y: 320 }, seconds: 0.8, ease: 'quadIn' },
    { who: 'cloud', to: { y: 496, opacity: 0 }, seconds: 0.3, ease: 'linear', meanwhile: true },
    { who, to: { y: 520, opacity: 0 }, seconds: 0.3, ease: 'linear' },
  ],
  (who) => [
    ...walk(who, startPos),
    put(who, { x: 160, y: 100, opacity: 0 }),
    { who, pose: 'sitFloor', meanwhile: true },
    { who: 'flash', clip: 'popIn', sound: 'lv511_7_click', meanwhile: true },
    { who: 'teacher', mood: 'dizzy', wait: 0.5 },
    { who: 'flash', clip: 'fadeOut' },
    fade(who, 255, 0.5, { y: 80 }),
    ...saysInside(who, 1),
    ...arrives(who),
    hers(1, 'puzzled'),
  ],
  inside('bush', 2, BEFORE),
  inside('bin', 3, BEFORE),
  (who) => [
    { who: 'pipe', clip: 'popIn' },
    tells(who, 4),
    { who, to: { x: -102, y: -70, scale: 0.1 }, seconds: 0.5, ease: 'quadIn', sound: 'lv511_7_whoosh' },
    { who, shown: false },
    { who: 'bulge', clip: 'popIn' },
    { who: 'teacher', mood: 'shocked', meanwhile: true },
    { who: 'bulge', to: { y: 330 }, seconds: 0.5 },
    { who: 'bulge', to: { x: 176 }, seconds: 0.4 },
    { who: 'bulge', shown: false },
    { who: 'splash', clip: 'popIn', sound: 'lv511_7_water', wait: 0.8 },
    { who: 'pipe', clip: 'popOut' },
  ],
  (who) => [
    { who: 'saucer', shown: true, meanwhile: true },
    ...walk(who, startPos),
    { who: 'beam', clip: 'fadeIn' },
    { who: 'teacher', mood: 'shocked', meanwhile: true },
    fade(who, 0, 0.5, { y: -20 }),
    { who: 'beam', shown: false },
    { who: 'saucer', to: { x: 160, y: 360 }, seconds: 1, sound: 'lv511_7_whoosh' },
    { who: 'beam', shown: true },
    put(who, { x: 160, y: 180 }),
    fade(who, 255, 0.5, { y: 80 }),
    { who: 'saucer', clip: 'fadeOut' },
    ...saysInside(who, 5),
    ...arrives(who),
  ],
  (who) => [
    {
      who,
      wears: { outfit: 'hero', dyes: { main: 'blue', second: 'red', trim: 'yellow', legs: 'blue', shoes: 'red' } },
      pose: 'jump',
      sound: 'lv511_7_whoosh',
      meanwhile: true,
    },
    { who: 'teacher', mood: 'shocked', meanwhile: true },
    ...fly(who, 330, IN),
    { who, pose: 'proud', clip: 'jelly' },
    ...saysInside(who, 6),
    ...arrives(who),
  ],
  (who) => [
    ...walk(who, BEFORE, 2),
    { who: 'homework', clip: 'popIn', sound: 'lv511_7_glow', meanwhile: true },
    { who, mood: 'smug', pose: 'cheer', wait: 1 },
    { who: 'teacher', mood: 'love', clip: 'jelly', wait: 1.5 },
    { who: 'homework', clip: 'fadeOut' },
    ...walk(who, IN),
    ...saysInside(who, 7),
    ...arrives(who),
  ],
  (who) => [
    ...walk(who, startPos),
    { ...tells(who, 8), pose: 'gossip', hold: { R: 'telephone-receiver' } },
    { who: 'signal', clip: 'popIn', sound: 'lv511_7_glow' },
    { who: 'signal', clip: 'popOut' },
    // Two who talk to each other, two metres apart: that has to be seen.
    { who: 'teacher', pose: 'gossip', wears: { hold: { R: held('mobile-phone', 92) } }, meanwhile: true },
    { ...hers(2, 'happy'), meanwhile: true },
    ...walk(who, IN, 2),
    fade(who, 0, 0.5),
    { who: 'teacher', wears: { hold: {} } },
  ],
  (who) => [
    ...walk(who, BEFORE, 2),
    { who: 'watch', shown: true },
    { who: 'teacher', mood: 'sleepy', meanwhile: true },
    ...[20, -20, 20, 0].map((angle): Cue => ({ who: 'watch', to: { angle }, seconds: 0.3, ease: 'sineInOut' })),
    tells(who, 9),
    { ...hers(3, 'love'), meanwhile: true },
    { who: 'watch', clip: 'fadeOut' },
    ...walk(who, IN),
    fade(who, 0, 0.5),
  ],
];
