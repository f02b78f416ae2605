/*
 * Builds recipes for human noises, mostly from cry, with noise for breath and tone for whistling
 * or popping. One helper makes a whole laugh, which giggle uses once and laughter overlaps at
 * several pitches and speeds. Within a laugh all times scale with the step: at 0.155 the breath
 * lasts 0.078, the voice enters after 0.054 and ends at 0.147, just before the next breath. Each
 * "ha" is 4% lower than the last and loses a tenth of the starting gain, so the eighth has 0.3
 * left and a count above ten would bring the gain to zero.
 */
import { bubble, hit, type Layers, noise, scatter, series, tone } from '../core/blocks';
import { cry } from './cry';
import type { Recipe } from './recipe';

/** One laughing person: a row of short, falling "ha", each with a breath before it. */
const laugh = (at: number, pitch: number, small: number, gain: number, count = 5, every = 0.155): Layers =>
  series(count, every, (i, after) => [
    noise({ at: at + after, seconds: every * 0.5, gain: gain * 0.12, pitch: 1500 * small, narrow: 0.9, attack: every * 0.35, decay: 2 }),
    cry({
      at: at + after + every * 0.35,
      seconds: every * 0.6,
      gain: gain * (1 - i * 0.1),
      pitch: [pitch * 1.12 * 0.96 ** i, pitch * 0.92 * 0.96 ** i],
      mouth: 'ea',
      air: 0.5,
      small,
      soft: 6000,
      attack: 0.02,
      decay: 1.2,
    }),
  ]);
/**
 * One crunch: grainy noise falling from 2000 to 1000, with a soft wooden knock at the same moment.
 * Both layers take the same start time, so the caller can move the bite as a whole; a layer
 * without it would not follow. The eat recipe calls this three times, 0.24 seconds apart, at 0,
 * 0.24 and 0.48. As the noise lasts 0.14, about 0.1 seconds stay free of it between bites, and a
 * step shorter than 0.14 would run them together. The result is a plain list of layers, which
 * series accepts from its callback.
 */
const bite = (at: number): Layers => [
  noise({ at, seconds: 0.14, gain: 2.4, pitch: [2000, 1000], narrow: 0.8, grains: 380, decay: 1.5 }),
  hit('wood', 620, at, 0.2, 0.5),
];

/** People without words. */
export const peopleEffects = {
  scream: {
    parts: [
      cry({
        seconds: 0.95,
        pitch: [520, 980, 1040, 980, 700],
        mouth: 'Eaaaa',
        small: 1.3,
        rough: 0.12,
        soft: 9000,
        vibrato: [13, 0.5],
        attack: 0.03,
        hold: 0.5,
        decay: 1.5,
      }),
    ],
    room: 0.4,
  },
  gasp: {
    parts: [cry({ seconds: 0.32, pitch: [330, 520], mouth: 'ea', air: 2.5, airy: 1, small: 1.2, attack: 0.12, decay: 1.5 })],
  },
  sigh: {
    parts: [
      cry({
        seconds: 0.7,
        pitch: [300, 260, 170],
        mouth: 'ae',
        air: 1.4,
        airy: 0.7,
        small: 1.1,
        attack: 0.08,
        decay: 1.5,
      }),
    ],
  },
  giggle: { parts: [laugh(0, 430, 1.3, 1, 5)] },
  laughter: {
    parts: [
      laugh(0, 210, 1.02, 1, 8, 0.21),
      laugh(0.3, 380, 1.25, 0.7, 8, 0.185),
      scatter(3, 0.5, (at, chance) => laugh(at, 150 + 200 * chance, 0.95 + 0.3 * chance, 0.2, 7, 0.17 + 0.05 * chance)),
    ],
    room: 0.5,
  },
  applause: {
    parts: [
      // A few in the front row can be told apart.
      scatter(95, 1.7, (at, chance) =>
        noise({
          at,
          seconds: 0.03,
          gain: (0.15 + chance ** 4) * (0.5 + 0.5 * Math.sin((Math.PI * at) / 1.75)),
          pitch: 850 + 900 * ((chance * 7) % 1),
          narrow: 2,
          decay: 4,
        }),
      ),
    ],
    room: 0.6,
  },
  sob: {
    parts: [
      series(3, 0.27, (i, at) =>
        cry({
          at,
          seconds: 0.24,
          gain: 1 - i * 0.15,
          pitch: [360 - i * 25, 410 - i * 25, 290 - i * 20],
          mouth: 'uU',
          air: 0.5,
          small: 1.2,
          vibrato: [8, 0.5],
          attack: 0.04,
          decay: 1.2,
        }),
      ),
    ],
  },
  babyCry: {
    parts: [
      series(2, 0.62, (i, at) =>
        cry({
          at,
          seconds: 0.56,
          pitch: [390, 540 - i * 25, 520, 400],
          mouth: 'eaaE',
          small: 1.45,
          rough: 0.08,
          vibrato: [7, 0.5],
          attack: 0.05,
          hold: 0.25,
          decay: 1.5,
        }),
      ),
    ],
  },
  sneeze: {
    parts: [
      cry({ seconds: 0.28, pitch: [230, 330], mouth: 'ea', air: 1, attack: 0.1, decay: 1 }),
      noise({ at: 0.34, seconds: 0.22, gain: 0.9, pitch: [3200, 1700], narrow: 0.9, decay: 3 }),
      cry({ at: 0.35, seconds: 0.2, gain: 0.8, pitch: [420, 260], mouth: 'iu', decay: 2 }),
    ],
  },
  kiss: {
    parts: [
      noise({ seconds: 0.13, gain: 0.4, pitch: [1500, 2600], narrow: 3, attack: 0.1, decay: 2 }),
      tone({ at: 0.11, seconds: 0.06, pitch: [700, 1500], attack: 0.003, decay: 3 }),
    ],
  },
  eat: { parts: [series(3, 0.24, (_, at) => bite(at))] },
  drink: {
    parts: [series(3, 0.26, (i, at) => [bubble(330 + i * 30, at, 1, 0.11), bubble(560 + i * 30, at + 0.08, 0.5, 0.06)])],
  },
  burp: {
    parts: [
      cry({
        seconds: 0.5,
        pitch: [118, 96, 104, 78],
        mouth: 'UoaaU',
        small: 1,
        rough: 0.65,
        airy: 0.5,
        soft: 8000,
        vibrato: [17, 0.8],
        attack: 0.015,
        hold: 0.25,
        decay: 1.5,
      }),
    ],
  },
  snore: {
    parts: [
      cry({
        seconds: 0.9,
        pitch: [88, 78],
        mouth: 'eo',
        air: 1.5,
        airy: 1,
        rough: 0.6,
        small: 1,
        attack: 0.25,
        hold: 0.3,
        decay: 1.5,
      }),
      tone({
        at: 1.05,
        seconds: 0.75,
        gain: 0.25,
        pitch: [900, 780, 620],
        partials: [1, 0.1],
        wobble: [6, 0.3],
        attack: 0.2,
        decay: 1.2,
      }),
      noise({ at: 1.05, seconds: 0.75, gain: 0.35, pitch: [1200, 800], attack: 0.2, decay: 1.2 }),
    ],
    every: 2.2,
    louder: -3,
  },
  toot: {
    parts: [
      tone({
        seconds: 0.5,
        pitch: [150, 190, 125],
        partials: [0.6, 1, 0.8, 0.8, 0.5, 0.4, 0.3, 0.2],
        wobble: [34, 1.3],
        tremble: 0.6,
        attack: 0.01,
        hold: 0.25,
        decay: 2,
      }),
    ],
  },
} as const satisfies Record<string, Recipe>;
