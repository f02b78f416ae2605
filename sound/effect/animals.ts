import { type Layers, noise, series, thud, tone } from '../core/blocks';
import { cry } from './cry';
import type { Recipe } from './recipe';

/** A bark begins at once, and is half breath. */
const bark = (at: number): Layers => [
  cry({ at, seconds: 0.17, pitch: [280, 470, 230], mouth: 'oaaU', air: 1, small: 1.2, airy: 0.8, rough: 0.4, soft: 7000, attack: 0.006, decay: 2 }),
  thud(170, at, 0.12, 0.06),
];

/** Animals, and two who are less common. */
export const animalEffects = {
  cat: {
    parts: [
      cry({
        seconds: 0.78,
        pitch: [430, 640, 720, 620, 430],
        mouth: 'nIEaaoU',
        small: 1.6,
        soft: 7000,
        vibrato: [6, 0.25],
        attack: 0.09,
        hold: 0.3,
        decay: 1.2,
      }),
    ],
  },
  catHiss: {
    parts: [
      cry({
        seconds: 0.6,
        gain: 0.4,
        pitch: [380, 300],
        mouth: 'Ee',
        air: 4,
        airy: 2,
        small: 1.4,
        rough: 0.5,
        attack: 0.04,
        hold: 0.3,
      }),
      noise({ seconds: 0.55, gain: 0.5, pitch: [3600, 2900], narrow: 0.8, attack: 0.03, hold: 0.3 }),
    ],
  },
  dog: { parts: [bark(0), bark(0.31)], room: 0.2 },
  /** In tune, a fifth apart. */
  dogAndCat: {
    parts: [
      cry({ seconds: 0.2, pitch: [260, 392, 262], mouth: 'uaU', small: 1.1, airy: 0.5, rough: 0.25, attack: 0.015, decay: 2 }),
      thud(170, 0, 0.12, 0.06),
      cry({ at: 0.2, seconds: 0.42, pitch: [523, 784, 784, 587], mouth: 'iEaU', small: 1.4, vibrato: [6, 0.2], attack: 0.04, hold: 0.2, decay: 1.4 }),
    ],
  },
  /** Somebody begins as a dog and ends as a cat. */
  dogOrCat: {
    parts: [
      cry({
        seconds: 0.7,
        pitch: [230, 390, 250, 520, 610, 340],
        mouth: 'uaUiaU',
        small: 1.2,
        rough: 0.3,
        vibrato: [8, 0.5],
        attack: 0.015,
        hold: 0.3,
        decay: 1.2,
      }),
      thud(170, 0, 0.12, 0.06),
    ],
  },
  dogWhine: {
    parts: [
      cry({
        seconds: 0.6,
        pitch: [620, 880, 700, 560],
        mouth: 'nin',
        small: 1.3,
        vibrato: [9, 0.4],
        attack: 0.08,
        decay: 1,
      }),
    ],
  },
  /** Two grunts; the second squeals a little. */
  pig: {
    parts: [
      cry({ seconds: 0.2, pitch: [95, 125, 90], mouth: 'UoU', air: 1.4, airy: 0.9, rough: 0.6, small: 1.1, attack: 0.015, decay: 1.4 }),
      cry({ at: 0.27, seconds: 0.3, pitch: [110, 190, 260], mouth: 'UoIIN', air: 1, airy: 0.7, rough: 0.5, small: 1.2, attack: 0.015, decay: 1.2 }),
    ],
  },
  chicken: {
    parts: [
      series(4, 0.17, (i, at) =>
        cry({
          at,
          seconds: i === 3 ? 0.42 : 0.1,
          pitch: i === 3 ? [420, 680, 560] : [400, 330],
          mouth: i === 3 ? 'oaE' : 'oe',
          small: 1.5,
          rough: 0.15,
          attack: 0.01,
          decay: 1.5,
        }),
      ),
    ],
  },
  rooster: {
    parts: [
      [0.18, 0.15, 0.42, 0.95].map((seconds, i) =>
        cry({
          at: [0, 0.22, 0.41, 0.87][i]!,
          seconds,
          pitch: [
            [480, 560],
            [560, 640],
            [640, 860, 780],
            [860, 930, 880, 800, 520],
          ][i]!,
          mouth: ['uo', 'oe', 'eaa', 'uoaU'][i]!,
          small: 1.5,
          rough: 0.15,
          soft: 7000,
          vibrato: [9, 0.35],
          hold: seconds * 0.5,
          decay: 1.5,
        }),
      ),
    ],
  },
  bird: {
    parts: [
      series(4, 0.15, (i, at) =>
        tone({
          at,
          seconds: 0.11,
          pitch: i % 2 ? [2400, 3200, 2200] : [2000, 2900],
          partials: [1, 0.08],
          wobble: [28, 0.5],
          attack: 0.02,
          decay: 1.5,
        }),
      ),
    ],
    room: 0.5,
    louder: -4,
  },
  duck: {
    parts: [
      series(3, 0.22, (i, at) =>
        cry({
          at,
          seconds: 0.16,
          gain: 1 - i * 0.1,
          pitch: [260, 230],
          mouth: 'EaE',
          small: 1.35,
          rough: 0.45,
          airy: 0.3,
          soft: 6000,
          attack: 0.01,
          decay: 1.5,
        }),
      ),
    ],
  },
  /** A deep half and a high one. */
  frog: {
    parts: [
      series(2, 0.42, (_, at) => [
        cry({ at, seconds: 0.13, pitch: [90, 105], mouth: 'Ia', small: 1.3, rough: 0.6, attack: 0.01, decay: 1 }),
        cry({ at: at + 0.14, seconds: 0.15, pitch: [125, 185], mouth: 'aI', small: 1.3, rough: 0.6, attack: 0.01, decay: 1.5 }),
      ]),
    ],
  },
  cow: {
    parts: [
      cry({
        seconds: 1.5,
        pitch: [125, 165, 170, 160, 115],
        mouth: 'Noaaaao',
        small: 1,
        soft: 9000,
        rough: 0.15,
        attack: 0.12,
        hold: 0.5,
        decay: 1.3,
      }),
    ],
  },
  /** Its tremble is what makes it a sheep. */
  sheep: {
    parts: [
      cry({
        seconds: 0.85,
        pitch: [250, 290, 275, 230],
        mouth: 'NEEEEe',
        small: 1.15,
        rough: 0.2,
        soft: 8000,
        vibrato: [8.5, 1.3],
        attack: 0.03,
        hold: 0.45,
        decay: 1.3,
      }),
    ],
  },
  crow: {
    parts: [
      series(2, 0.38, (i, at) =>
        cry({
          at,
          seconds: 0.27,
          gain: 1 - i * 0.15,
          pitch: [330, 390, 300],
          mouth: 'EaaE',
          small: 1.3,
          rough: 0.6,
          airy: 0.8,
          soft: 9000,
          attack: 0.012,
          hold: 0.12,
          decay: 1.5,
        }),
      ),
    ],
    room: 0.3,
  },
  /** In with the breath, and out a little deeper. */
  purr: {
    parts: [
      series(2, 0.62, (i, at) => [
        noise({ at, seconds: 0.58, pitch: i ? 520 : 640, narrow: 1.2, attack: 0.12, hold: 0.25, flutter: [i ? 23 : 26, 0.95], decay: 1.5 }),
        tone({
          at,
          seconds: 0.58,
          gain: 0.12,
          pitch: i ? 92 : 104,
          partials: [0.3, 0.6, 1, 1, 1, 0.8, 0.6],
          attack: 0.12,
          hold: 0.25,
          tremble: 0.9,
          wobble: [i ? 23 : 26, 0.1],
          decay: 1.5,
        }),
      ]),
    ],
    louder: -3,
  },
  mouse: {
    parts: [
      series(3, 0.12, (i, at) =>
        cry({ at, seconds: 0.08, pitch: [1500 + i * 90, 2300], mouth: 'eE', small: 1.7, soft: 2500, attack: 0.012, decay: 1.5 }),
      ),
    ],
    louder: -4,
  },
  ghost: {
    parts: [
      cry({
        seconds: 1.5,
        pitch: [260, 420, 380, 250],
        mouth: 'uUou',
        small: 1.05,
        airy: 0.9,
        vibrato: [5, 0.8],
        soft: 2600,
        attack: 0.3,
        hold: 0.5,
        decay: 1.2,
      }),
    ],
    room: 1.2,
  },
  monster: {
    parts: [
      cry({
        seconds: 1.1,
        pitch: [95, 130, 80],
        mouth: 'uaao',
        small: 0.78,
        airy: 0.7,
        rough: 0.5,
        attack: 0.08,
        hold: 0.5,
        decay: 1.5,
      }),
    ],
    room: 0.6,
  },
} as const satisfies Record<string, Recipe>;
