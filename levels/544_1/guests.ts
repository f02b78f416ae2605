/*
 * Describes the eight guests as data, which the controller plays without knowing any of them by
 * name. It looks them up by the number of the question, so their order has to match the questions,
 * the right answers and the queue. For each guest it uses `pose` when they are asked, `truth` when
 * they answer honestly, `thanked` after granny's reply, then `goes` and `served` on the way to the
 * bowl. `has` is handed over when they move to the front, and returns with `seat` at the feast.
 */
import type { Figure } from 'art/components';
import { type Held, held, type MoodName, type MoveName } from 'art/figure';
import { TONES, type Tone } from 'art/palette';
import { prop } from 'art/props';
import { at, box, line, path, times } from 'art/svg';
import type { Reaction } from 'kits/story/cues';
import { heap } from './drawings';

type Look = Figure['look'];

/**
 * The optional reactions may be left out: the controller then plays an empty list.
 */
interface Guest {
  readonly who: 'boy' | 'charmer' | 'grandpa' | 'heroine' | 'neighbour' | 'teacher' | 'mother' | 'boss';
  /** It gives the lie away. */
  readonly has: NonNullable<Look['hold']>;
  /** Once it is their turn. */
  readonly pose: Figure['pose'];
  /** What one sees while they own up. */
  readonly truth: Reaction;
  /** What comes of granny's answer. */
  readonly thanked?: Reaction;
  /** How they go for their bowl, and what happens there. */
  readonly goes: MoveName;
  /**
   * Started without being awaited, so it runs alongside the handing over of the bowl and must not
   * rely on that having finished.
   */
  readonly served?: Reaction;
  /**
   * Mood and background, in the order in which `photo` takes them after the actor.
   */
  readonly photo: readonly [MoodName, Tone];
  /** At the feast. */
  readonly seat: { readonly x: number; readonly y: number };
}

/**
 * Both parts are drawn on the grid of 32, the lock second so that it lies on the purse. The grip
 * at (16, 5) is near the top, so the purse hangs from the hand.
 */
const lockedPurse: Held = { art: at(16, 16, prop('purse', 32)) + at(17, 22, prop('locked', 17)), size: 66, grip: [16, 5] };

/** It has two points, and a hundred below them. */
const speech: Held = {
  art:
    path('M6 2H26V96Q26 104 34 104H14Q6 104 6 96Z', TONES.white.light) +
    path('M6 96Q6 104 14 104H40Q34 104 34 97Z', TONES.white.dark) +
    box(4, 0, 24, 5, TONES.wood.dark, 2) +
    times(15, (i) => line(`M10 ${11 + i * 5.6}h${8 + ((i * 5) % 5)}`, TONES.grey.base, 1.8)),
  size: 48,
  grip: [16, 3],
};

/**
 * Every cue is marked `meanwhile`, so they all jump together rather than one after the other.
 */
const startled = (...all: readonly string[]): Reaction => all.map((who) => ({ who, mood: 'shocked', clip: 'jump', meanwhile: true }));

/**
 * Some reactions depend on each other. The boss's `truth` fades the night in and his `served`
 * fades it out again, so neither can go alone. The boy's pot is hidden before it is moved back to
 * (100, 24) with full opacity, otherwise it would flash up there. The heroine's `thanked` is
 * awaited: its 1.2 seconds are the time the photo stays up before she sets off for her bowl.
 */
export const guests: readonly Guest[] = [
  {
    who: 'boy',
    pose: 'sentry',
    has: { R: { ...held('spoon'), size: 250, grip: [20, 20], tool: false } },
    truth: [{ who: 'pot', clip: 'jump', sound: 'lv516_change_role' }],
    goes: 'dash',
    served: [
      // On his head: what he carries in his hands is hidden behind the next in the queue.
      { who: 'pot', to: { x: 10, y: 34 }, seconds: 0.25, ease: 'backOut' },
      { wait: 0.4 },
      { who: 'pot', to: { x: 110, opacity: 0 }, seconds: 0.5 },
      { wait: 0.4 },
      { who: 'pot', shown: false },
      { who: 'pot', to: { x: 100, y: 24, opacity: 255 }, seconds: 0 },
      { who: 'pot', clip: 'drop', sound: 'lv501_fang' },
    ],
    photo: ['cheeky', 'blue'],
    seat: { x: -290, y: -190 },
  },
  {
    who: 'charmer',
    pose: 'carry',
    has: { both: held('teddy-bear', 84) },
    truth: [{ who: 'charmer', costume: 'pyjamas', mood: 'asleep', clip: 'jelly', sound: '300_ef_cloth' }],
    goes: 'shamble',
    photo: ['asleep', 'violet'],
    seat: { x: -150, y: -260 },
  },
  {
    who: 'grandpa',
    pose: 'offer',
    has: { R: lockedPurse },
    truth: [{ who: 'grandpa', move: 'flee', sound: 'lv316_step' }],
    goes: 'flee',
    photo: ['smug', 'green'],
    seat: { x: 140, y: -260 },
  },
  {
    who: 'heroine',
    pose: 'wave',
    has: { R: held('mobile-phone', 56) },
    truth: [{ who: 'throws/selfies', shown: true, sound: '544_1_photo' }],
    thanked: [{ who: 'together', clip: 'popIn', sound: '544_1_photo' }, { wait: 1.2 }, { who: 'together', clip: 'popOut' }],
    goes: 'groove',
    photo: ['winking', 'pink'],
    seat: { x: 290, y: -260 },
  },
  {
    who: 'neighbour',
    pose: 'offer',
    has: { R: held('loudhailer') },
    truth: startled('teacher', 'mother', 'role1', 'role3'),
    goes: 'stomp',
    photo: ['laughing', 'teal'],
    seat: { x: -255, y: -420 },
  },
  {
    who: 'teacher',
    pose: 'offer',
    has: { R: held('abacus', 100) },
    truth: [
      { who: 'throws/digits', shown: true, meanwhile: true },
      { who: 'teacher', mood: 'dizzy' },
    ],
    goes: 'tired',
    photo: ['dizzy', 'orange'],
    seat: { x: -90, y: -430 },
  },
  {
    who: 'mother',
    pose: 'offer',
    has: { R: held('handbag', 100) },
    truth: [{ who: 'throws/envelopes', shown: true, sound: 'lv316_money' }],
    goes: 'walk',
    photo: ['love', 'red'],
    seat: { x: 90, y: -430 },
  },
  {
    who: 'boss',
    pose: 'offer',
    has: { R: speech },
    truth: [
      { who: 'night', clip: 'fadeIn', meanwhile: true },
      { who: 'role1', mood: 'asleep' },
      { who: 'role3', mood: 'asleep', pose: 'stand', sound: '544_1_snore' },
    ],
    goes: 'walk',
    served: [{ who: 'night', clip: 'fadeOut' }],
    photo: ['happy', 'yellow'],
    seat: { x: 260, y: -420 },
  },
];

/** What is under the hat of whoever believes a pretty story. */
export const CAT: Look = { hat: 'bowlAskew', hair: 'hood', hairColour: 'ginger', skin: 'cat', extras: ['catEars', 'whiskers'], hold: {} };
/** And what is under the cook's. */
export const CAUGHT: Look = { hat: null, sewn: [{ bone: 'face', art: at(0, -78, heap), isHigh: true }] };
