/*
 * Describes the sounds of a home as recipes: lists of layers that knock, hum or hiss at given
 * seconds from the start. The layers are put together once, when the module loads, so the small
 * helpers must stand above the table that calls them; samples come later, when `effect` mixes a
 * recipe by its key. That key also seeds the noise, so a renamed entry hisses differently.
 * `effect` levels the finished mix, so a gain in `parts` only sets a layer against its neighbours,
 * while `louder` shifts the whole effect.
 */
import { bubble, hit, type Layers, noise, scatter, series, thud, tone, whoosh } from '../core/blocks';
import { note } from '../core/note';
import { along, type Curve } from '../core/signal';
import type { Recipe } from './recipe';

/** Wood that sticks and slips, many times a second: each slip is a tiny knock. */
const creak = (at: number, seconds: number, slips: Curve, pitch: number, gain = 0.5): Layers => {
  const knocks: Layers[] = [];
  // The gaps are added up one by one, since the rate of slips changes on the way. Rates above 0
  // keep time moving forward, which is what ends the loop.
  for (let time = 0, i = 0; time < seconds; i++) {
    // Stays below 1, so the sine in the gain is never negative and its root stays a number.
    const share = time / seconds;
    // The root makes the swell quick and broad: a tenth of the way in, the sine is 0.31 but its
    // root already 0.56. The first knock is silent, as its sine is 0. Every third one is weaker,
    // and a stretch of 0.3 leaves wood's longest mode 27 ms.
    knocks.push(hit('wood', pitch * (1 + 0.3 * share), at + time, gain * Math.sin(Math.PI * share) ** 0.5 * (i % 3 ? 1 : 0.7), 0.3));
    // Gaps alternate between short and long, yet average one period. With `slips` from 50 to 90
    // over 0.42 s, the first is 0.88 / 50 = 17.6 ms, the next 1.12 / 51.2 = 21.9 ms.
    time += (i % 2 ? 1.12 : 0.88) / along(slips, share);
  }
  return knocks;
};
/**
 * Both hits start together: metal, and wood at 0.42 of its pitch, so 1900 Hz goes with 798 Hz. The
 * metal rings for at most 62.5 ms, the wood for 54 ms.
 */
const click = (at: number, pitch = 1900, gain = 0.7): Layers => [hit('metal', pitch, at, gain, 0.25), hit('wood', pitch * 0.42, at, gain, 0.6)];
/**
 * The noise slides down to 0.6 of its pitch, as from 1300 to 780 Hz in `doorClose`. With no
 * `attack` given, it reaches full strength after 2 ms.
 */
const chop = (at: number, seconds: number, pitch: number, gain = 1): Layers => noise({ at, seconds, gain, pitch: [pitch, pitch * 0.6], decay: 4 });

/** Doors, drawers and whatever else lies about in a home. */
export const homeEffects = {
  key: {
    parts: [
      scatter(7, 0.32, (at, chance) => [
        hit('metal', 1050 + 500 * chance, at, 0.35 + 0.3 * chance, 0.6),
        hit('glass', 5200 + 1500 * chance, at, 0.15, 0.4),
      ]),
    ],
  },
  unlock: {
    parts: [
      series(3, 0.045, (i, at) => hit('metal', 1900 - i * 130, at, 0.3, 0.2)),
      click(0.14, 1500),
      click(0.25, 1100, 1),
      thud(210, 0.25, 0.5, 0.08),
    ],
  },
  locked: {
    parts: [series(3, 0.1, (i, at) => [hit('box', 310 - i * 12, at, 0.8, 0.6), hit('metal', 900, at + 0.02, 0.35, 0.4)]), thud(160, 0.2, 0.5)],
  },
  chest: {
    parts: [
      click(0, 1300),
      creak(0.08, 0.42, [50, 90], 640),
      thud(140, 0.48, 0.8),
      series(3, 0.06, (i, at) => hit('chime', note(['f5', 'c6', 'f6'][i]!), 0.5 + at, 0.4)),
    ],
    room: 0.5,
  },
  drawer: {
    parts: [
      noise({ seconds: 0.34, gain: 1.8, pitch: [520, 1000], attack: 0.06, decay: 0.5, flutter: [31, 0.5] }),
      hit('box', 330, 0.3, 0.6),
      thud(170, 0.3, 0.4, 0.1),
    ],
  },
  doorOpen: { parts: [click(0, 1200), hit('box', 300, 0.04, 0.5), creak(0.12, 0.7, [45, 110, 70, 130], 560)] },
  doorClose: {
    parts: [chop(0, 0.03, 1300, 0.7), thud(130, 0, 0.7, 0.2), hit('box', 340, 0, 0.9), hit('wood', 760, 0, 0.7), click(0.07, 1100, 0.5)],
    room: 0.3,
  },
  knock: {
    parts: [series(3, 0.17, (i, at) => [hit('box', 360, at, 0.8 - i * 0.1), hit('wood', 820, at, 0.6), thud(165, at, 0.4, 0.07)])],
    room: 0.3,
  },
  bell: { parts: [hit('bell', note('a5'), 0, 0.8), hit('bell', note('f5'), 0.42, 0.9, 1.2)] },
  bigBell: {
    parts: [hit('bell', note('f4'), 0, 1, 1.7), hit('bell', note('c5') * 1.006, 0, 0.5, 1.4), hit('metal', 500, 0, 0.2)],
    room: 0.9,
  },
  phone: {
    parts: [series(2, 0.52, (_, start) => series(9, 0.042, (i, at) => hit('bell', i % 2 ? 980 : 1230, start + at, 0.5, 0.2)))],
    every: 2,
  },
  phoneBuzz: {
    parts: [
      series(2, 0.45, (_, at) =>
        tone({
          at,
          seconds: 0.32,
          pitch: 165,
          partials: [0.4, 0.7, 0.8, 0.8, 0.7, 0.5, 0.3],
          tremble: 0.6,
          wobble: [27, 0.1],
          hold: 0.26,
        }),
      ),
    ],
  },
  camera: {
    parts: [
      click(0, 1700, 0.8),
      chop(0.005, 0.04, 2400, 0.8),
      noise({ at: 0.07, seconds: 0.09, gain: 0.3, pitch: [1200, 2200], flutter: [90, 0.8], decay: 1 }),
      click(0.16, 1350, 0.6),
    ],
  },
  pageTurn: {
    parts: [noise({ seconds: 0.24, pitch: [800, 1900, 1100], attack: 0.12, decay: 2, flutter: [47, 0.45] }), chop(0.2, 0.05, 1300, 0.5)],
  },
  paper: {
    parts: [
      noise({ seconds: 0.42, pitch: [1300, 2000, 1500], narrow: 0.7, grains: 170, attack: 0.01, decay: 1 }),
      noise({ seconds: 0.35, gain: 0.12, pitch: 1200, attack: 0.1, decay: 1.5 }),
    ],
  },
  tear: {
    parts: [
      noise({
        seconds: 0.4,
        pitch: [950, 1900],
        narrow: 0.9,
        grains: 1500,
        attack: 0.04,
        hold: 0.25,
        decay: 2,
        flutter: [58, 0.5],
      }),
    ],
  },
  write: {
    parts: [
      series(5, 0.09, (i, at) =>
        noise({
          at,
          seconds: 0.08,
          pitch: i % 2 ? [1200, 1800] : [1700, 1100],
          narrow: 1.6,
          attack: 0.025,
          decay: 1.5,
          grains: 2500,
        }),
      ),
    ],
  },
  cloth: {
    parts: [
      series(2, 0.14, (i, at) =>
        noise({
          at,
          seconds: 0.2,
          gain: 1 - i * 0.3,
          pitch: [500, 1300, 600],
          narrow: 0.6,
          attack: 0.06,
          decay: 2.5,
          flutter: [34, 0.3],
        }),
      ),
    ],
  },
  curtain: {
    parts: [whoosh([700, 1700], 0.5, 0, 0.7, 0.6), scatter(11, 0.42, (at, chance) => hit('metal', 1500 + 600 * chance, at, 0.2, 0.3))],
  },
  zip: {
    parts: [noise({ seconds: 0.3, pitch: [900, 2000], narrow: 2.2, flutter: [95, 0.85], attack: 0.03, hold: 0.2, decay: 2 })],
  },
  switch: { parts: [click(0, 1450, 1), click(0.035, 1000, 0.5)] },
  clockTick: {
    parts: [hit('wood', 1150, 0, 0.9), hit('metal', 2100, 0, 0.15, 0.2), hit('wood', 860, 0.5, 0.9), hit('metal', 1700, 0.5, 0.15, 0.2)],
    every: 1,
    louder: -5,
  },
  keyboard: {
    parts: [scatter(8, 0.65, (at, chance) => [hit('wood', 700 + 500 * chance, at, 0.6, 0.6), chop(at, 0.015, 2300, 0.4)])],
  },
  gong: {
    parts: [
      hit('metal', 233, 0, 0.6, 7),
      hit('bell', 349, 0, 0.5, 1.2),
      hit('metal', 587, 0.02, 0.5, 5),
      noise({ seconds: 0.9, gain: 0.25, pitch: [900, 2100, 1200], attack: 0.12, decay: 3 }),
    ],
    room: 0.9,
  },
  plop: { parts: [bubble(400, 0, 1, 0.11), bubble(680, 0.07, 0.5, 0.06), thud(200, 0, 0.25, 0.06)] },
} as const satisfies Record<string, Recipe>;
