/*
 * Holds, as plain data, what the player does to dress the father and what is played in answer. A
 * gift is a row of steps, the name of the finished thing and the reaction that puts it on him; a
 * reaction is a list of cues that address nodes of the scene by name or by a path such as
 * 'nest/glint'. Names here have to agree with those in father.tsx, home.tsx and scene.tsx, so a
 * node can't be renamed there alone. Answers to a wrong target are kept apart, under the name of
 * that target.
 */
import { held } from 'art/figure';
import type { Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { SHIRT, SOCKS, TROUSERS } from './clothes';
import { biscuit } from './drawings';
import { leveltextdata } from './lines';

/**
 * One action of the player and what comes of it. What a step brings may be what the next one
 * takes: the egg dropped on the pan gives friedEgg, and friedEgg then goes to the mother.
 */
interface Step {
  /** What is tapped, or dragged to a place. */
  readonly take: string;
  /**
   * Left out where a tap is enough, as for the nest and the cat; otherwise the name of the node on
   * which the thing has to be dropped.
   */
  readonly to?: string;
  /**
   * The order of the cues counts: the dog's loot is hidden before the loose socks come in, or
   * there would be two pairs at once.
   */
  readonly does: Reaction;
}
/** Something that 大勇 needs, and how one gets it. */
export interface Gift {
  /**
   * In the order in which they have to be done. For the tea the goji goes first, since the teapot
   * is inactive in home.tsx until the pot has boiled over; only then can it be dragged to the
   * thermos.
   */
  readonly steps: readonly Step[];
  /**
   * The node that is the finished thing. The glasses are named through the father, as they are a
   * child of his figure; the others go by their bare name, even the trousers, which lie inside
   * "inBasket".
   */
  readonly name: string;
  /**
   * Dresses him in one of two ways: "wears" changes the look of a figure, and "shown" uncovers a
   * child that waits in father.tsx, such as the cup or the bag. The socks need both, as the green
   * one is a picture of its own on his foot.
   */
  readonly worn: Reaction;
}

/** A fist hides a smaller one. */
const coin = held('coin', 92);

export const gifts: readonly Gift[] = [
  {
    steps: [
      {
        take: 'nest',
        does: [
          { who: 'nest/glint', shown: false },
          { who: 'nest', clip: 'jelly', sound: '300_ef_cloth', meanwhile: true },
          { who: 'chick', clip: 'popIn', sound: 'lv810_chick', meanwhile: true },
          { who: 'father/glasses', clip: 'popIn' },
        ],
      },
    ],
    name: 'father/glasses',
    worn: [{ who: 'father', wears: { extras: ['glasses'] } }],
  },
  {
    steps: [
      {
        take: 'bone',
        to: 'dog',
        does: [
          { who: 'dog/calm/loot', shown: false },
          { who: 'dog', look: 'glad', how: 'jelly', sound: 'lv810_dog' },
          { who: 'socks', from: {} },
          { who: 'dog', look: 'calm' },
        ],
      },
    ],
    name: 'socks',
    worn: [
      { who: 'father', wears: SOCKS },
      { who: 'greenSock', shown: true },
    ],
  },
  {
    steps: [
      {
        take: 'cat',
        does: [
          { who: 'cat', look: 'sits', how: 'jelly', sound: 'lv810_cat' },
          { who: 'shirt', shown: true },
          { who: 'cat', clip: 'turns' },
          { who: 'cat', look: 'sleeps', how: 'jelly', meanwhile: true },
          { who: 'shirt', clip: 'jelly' },
        ],
      },
    ],
    name: 'shirt',
    worn: [{ who: 'father', wears: SHIRT }],
  },
  {
    steps: [
      {
        take: 'feather',
        to: 'basket',
        does: [
          { who: 'basket', shown: false },
          { who: 'inBasket', from: { y: -40 }, meanwhile: true },
          { wait: 0.4, sound: 'lv810_dalei' },
          { who: 'inBasket', clip: 'jump', sound: 'lv810_dalei', meanwhile: true },
          { who: 'trousers', clip: 'wobble', sound: 'lv316_money', wait: 0.8 },
        ],
      },
    ],
    name: 'trousers',
    worn: [
      { who: 'father', wears: TROUSERS, mood: 'puzzled', meanwhile: true },
      // He knows where they are.
      { who: 'grandpa', wears: { hold: { L: coin, R: coin } }, pose: 'cheer', mood: 'laughing', clip: 'jelly', sound: 'lv316_money' },
    ],
  },
  {
    steps: [
      {
        take: 'goji',
        to: 'pot',
        does: [
          { who: 'pot', look: 'boilingOver', clip: 'tremble', sound: 'lv810_jian', wait: 0.8 },
          { who: 'pot', sound: 'lv810_jian', wait: 0.8 },
          { who: 'pot', look: 'lidded' },
          { who: 'teapot', from: { y: 120 } },
        ],
      },
      {
        take: 'teapot',
        to: 'thermos',
        does: [
          { who: 'thermos', shown: false },
          { who: 'tea', clip: 'jelly', sound: '300_ef_rill' },
        ],
      },
    ],
    name: 'tea',
    worn: [
      { who: 'cup', shown: true },
      // As young as he says, though not for two minutes.
      { who: 'father', wears: { age: 'child' }, mood: 'winking', does: 'eat', sound: 'lv810_drink', wait: 1.8 },
      { who: 'father', wears: { age: 'adult' }, clip: 'jelly', meanwhile: true },
    ],
  },
  {
    steps: [
      {
        take: 'boy',
        to: 'sofa',
        does: [
          { who: 'gleam', shown: false },
          { who: 'whirl', clip: 'whirls', sound: 'lv810_tree' },
          { who: 'whirl', shown: false },
          // Whatever he feels: his egg may be gone already.
          { who: 'boy', shown: true, wears: { hold: { L: biscuit } }, clip: 'jelly', meanwhile: true },
          { who: 'cushion', to: { x: 114, opacity: 0 }, meanwhile: true },
          { who: 'keys', to: { x: 100.412, y: 46.521, angle: 360 }, seconds: 1, sound: 'lv810_keys' },
          { who: 'keys', clip: 'sway' },
        ],
      },
    ],
    name: 'keys',
    worn: [{ who: 'earring', shown: true }],
  },
  {
    steps: [
      {
        take: 'apple',
        to: 'pig',
        does: [
          { who: 'pig', look: 'startled', how: 'jelly', sound: '300_ef_eatL', meanwhile: true },
          { who: 'briefcase', to: { x: -169.475, y: 393.615 }, seconds: 1, ease: 'backOut', sound: 'lv810_pig' },
          { who: 'pig', look: 'sits' },
        ],
      },
    ],
    name: 'briefcase',
    worn: [
      { who: 'bag', shown: true },
      { who: 'father', mood: 'laughing' },
    ],
  },
  {
    steps: [
      {
        take: 'egg',
        to: 'pan',
        does: [
          { who: 'pan/smoke', clip: 'fadeIn', sound: 'lv810_fry', meanwhile: true },
          { who: 'pan', clip: 'shake', wait: 1 },
          { who: 'pan/smoke', shown: false },
          { who: 'friedEgg', clip: 'popIn' },
        ],
      },
      {
        take: 'friedEgg',
        to: 'mother',
        does: [
          { who: 'cry', shown: true, sound: 'lv810_cry' },
          { who: 'dangling', mood: 'crying' },
          { who: 'boy', mood: 'crying', says: leveltextdata[7] },
          { who: 'lunch', clip: 'jelly', sound: 'lv501_fang' },
          { who: 'hearts', shown: true },
          // The lunch box is ready, whatever she has to say about it.
          { who: 'mother', says: leveltextdata[8], meanwhile: true },
        ],
      },
    ],
    name: 'lunch',
    worn: [
      { who: 'lunchOnHead', shown: true },
      // It has to be true while he still asks.
      { who: 'friday', to: { x: 90, y: -420, angle: -70 }, seconds: 0.8, ease: 'quadIn', sound: 'lv316_paper', meanwhile: true },
    ],
  },
];

/** Whoever gets what is not for them; it takes no longer than a look. */
export const wrongTries: Answers = {
  cat: [
    [
      { who: 'cat/paw', clip: 'popIn', wait: 0.4 },
      { who: 'cat/paw', shown: false },
    ],
  ],
  dog: [{ who: 'dog', clip: 'shake', sound: 'lv810_dog' }],
  pig: [{ who: 'pig', clip: 'shake', sound: 'lv810_pig' }],
  basket: [{ who: 'basket', clip: 'jelly', sound: 'lv810_snore' }],
  grandpa: [{ who: 'grandpa', clip: 'shake', sound: 'lv810_dalei' }],
  pot: [{ who: 'pot', clip: 'shake' }],
  pan: [{ who: 'pan', clip: 'shake' }],
  cloud: [{ who: 'cloud', clip: 'shake' }],
};
