import { noise, series, thud, tone } from '../core/blocks';
import { cry } from './cry';
import type { Recipe } from './recipe';

/** Animals, and two who are less common. */
export const animalEffects = {
  cat: {
    parts: [
      cry({
        seconds: 0.62,
        pitch: [520, 720, 690, 470],
        mouth: 'iEaaU',
        small: 1.4,
        vibrato: [6, 0.25],
        attack: 0.07,
        hold: 0.2,
        decay: 1.3,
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
  dog: {
    parts: [
      series(2, 0.29, (_, at) => [
        cry({
          at,
          seconds: 0.19,
          pitch: [230, 390, 190],
          mouth: 'uaU',
          small: 1.08,
          airy: 0.6,
          rough: 0.3,
          attack: 0.015,
          decay: 2,
        }),
        thud(170, at, 0.12, 0.06),
      ]),
    ],
    room: 0.2,
  },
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
  pig: {
    parts: [
      series(2, 0.3, (i, at) =>
        cry({
          at,
          seconds: 0.24,
          pitch: i ? [120, 190, 110] : [110, 150, 100],
          mouth: 'UoU',
          air: 1.2,
          airy: 0.8,
          rough: 0.65,
          small: 1.15,
          attack: 0.02,
          decay: 1.3,
        }),
      ),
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
      [0.16, 0.14, 0.3, 0.75].map((seconds, i) =>
        cry({
          at: [0, 0.2, 0.38, 0.72][i]!,
          seconds,
          pitch: [
            [480, 560],
            [560, 640],
            [640, 820, 760],
            [860, 900, 820, 560],
          ][i]!,
          mouth: ['uo', 'oe', 'ea', 'uoU'][i]!,
          small: 1.5,
          rough: 0.12,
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
          pitch: i % 2 ? [1750, 2250, 1600] : [1450, 2050],
          partials: [1, 0.08],
          wobble: [28, 0.5],
          attack: 0.02,
          decay: 1.5,
        }),
      ),
    ],
    room: 0.5,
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
  frog: {
    parts: [series(2, 0.34, (_, at) => cry({ at, seconds: 0.26, pitch: [95, 150], mouth: 'oa', small: 1.25, rough: 0.7, attack: 0.02, decay: 1.3 }))],
  },
  cow: {
    parts: [
      cry({
        seconds: 1.1,
        pitch: [135, 170, 160, 120],
        mouth: 'NuooU',
        small: 0.85,
        rough: 0.15,
        attack: 0.12,
        hold: 0.5,
        decay: 1.3,
      }),
    ],
  },
  mouse: {
    parts: [series(3, 0.12, (i, at) => cry({ at, seconds: 0.08, pitch: [1300 + i * 60, 1650], mouth: 'i', small: 1.7, attack: 0.012, decay: 1.5 }))],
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
