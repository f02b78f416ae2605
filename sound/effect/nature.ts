import { bubble, hit, noise, scatter, series, thud, tone, whoosh } from '../core/blocks';
import type { Recipe } from './recipe';

/** Water, air, fire and blows. */
export const natureEffects = {
  waterDrop: { parts: [bubble(620, 0, 1, 0.08), bubble(930, 0.07, 0.35, 0.05)], room: 0.6 },
  splash: {
    parts: [
      noise({ seconds: 0.5, pitch: [2600, 1100], narrow: 0.6, attack: 0.012, decay: 4 }),
      thud(150, 0, 0.5),
      scatter(9, 0.45, (at, chance) => bubble(350 + 700 * chance, 0.05 + at, 0.45, 0.06)),
    ],
  },
  pour: {
    parts: [
      scatter(70, 1.9, (at, chance) => bubble(380 + 800 * chance * chance, at, 0.2 + 0.35 * (1 - chance), 0.07)),
      noise({ seconds: 1.95, gain: 0.25, pitch: 1300, narrow: 0.6, hold: 1.9 }),
    ],
    blend: 0.2,
    louder: 4,
  },
  bubbles: { parts: [scatter(12, 0.7, (at, chance) => bubble(260 + 620 * chance, at, 0.5 + 0.4 * chance, 0.08))] },
  rain: {
    parts: [
      noise({ seconds: 3, gain: 0.5, pitch: 1300, narrow: 0.4, hold: 3 }),
      noise({ seconds: 3, gain: 1.5, pitch: 1100, narrow: 0.8, grains: 110, hold: 3 }),
    ],
    blend: 0.4,
  },
  wind: {
    parts: [
      noise({ seconds: 4, pitch: [420, 700, 480, 900, 560, 420], narrow: 3.5, hold: 4, flutter: [0.5, 0.5] }),
      noise({ seconds: 4, gain: 0.35, pitch: [900, 600, 1300, 800, 900], narrow: 6, hold: 4 }),
    ],
    blend: 0.8,
  },
  thunder: {
    parts: [
      noise({ seconds: 0.25, gain: 0.9, pitch: [2200, 500], narrow: 0.6, decay: 3 }),
      noise({
        seconds: 1.9,
        gain: 1.6,
        pitch: [560, 320, 380, 230],
        narrow: 0.6,
        attack: 0.05,
        decay: 2.5,
        flutter: [7, 0.55],
      }),
      scatter(7, 0.9, (at) => thud(80, 0.1 + at, 0.6 - at * 0.5, 0.25)),
    ],
    room: 0.9,
  },
  fire: {
    parts: [
      noise({ seconds: 2.6, gain: 0.8, pitch: 480, narrow: 0.6, hold: 2.6, flutter: [5, 0.35] }),
      noise({ seconds: 2.6, gain: 3.2, pitch: 1700, narrow: 0.9, grains: 30, hold: 2.6 }),
    ],
    blend: 0.4,
  },
  burn: {
    parts: [whoosh([350, 1500, 600], 0.8, 0, 1, 0.25), noise({ seconds: 0.9, gain: 4, pitch: 1800, grains: 40, decay: 1.5 })],
  },
  explosion: {
    parts: [
      noise({ seconds: 0.95, gain: 2.2, pitch: [1900, 700, 350], narrow: 0.6, decay: 4 }),
      thud(95, 0, 1, 0.4),
      thud(170, 0.02, 0.6, 0.2),
      scatter(8, 0.5, (at, chance) => hit('box', 260 + 400 * chance, 0.25 + at, 0.25 - at * 0.3, 0.5)),
    ],
    room: 0.7,
  },
  smoke: {
    parts: [noise({ seconds: 0.4, pitch: [1300, 420], narrow: 0.6, attack: 0.02, decay: 3 }), bubble(430, 0, 0.5, 0.1)],
  },
  steam: {
    parts: [
      noise({ seconds: 0.95, pitch: [1200, 1800, 1300], narrow: 1, attack: 0.015, hold: 0.35, decay: 3 }),
      noise({ seconds: 0.9, gain: 2, pitch: 1500, grains: 45, decay: 2 }),
    ],
    louder: -3,
  },
  footsteps: {
    parts: [
      series(4, 0.36, (i, at) => [
        thud(i % 2 ? 150 : 165, at, 0.8, 0.08),
        hit('wood', i % 2 ? 480 : 520, at + 0.01, 0.35, 0.6),
        noise({ at: at + 0.03, seconds: 0.05, gain: 0.3, pitch: 1300 }),
      ]),
    ],
    every: 1.44,
    louder: -4,
  },
  running: {
    parts: [series(8, 0.13, (i, at) => [thud(i % 2 ? 175 : 195, at, 0.8, 0.06), hit('wood', i % 2 ? 560 : 640, at, 0.4, 0.5)])],
    every: 1.04,
    louder: -4,
  },
  jump: {
    parts: [tone({ seconds: 0.26, pitch: [400, 640, 1150], partials: [1, 0.5, 0.25], attack: 0.008, decay: 1.2 }), whoosh([600, 1800], 0.22, 0, 0.3)],
  },
  fall: {
    parts: [
      tone({
        seconds: 0.7,
        pitch: [1250, 900, 280],
        partials: [1, 0.12],
        wobble: [7, 0.35],
        attack: 0.03,
        hold: 0.55,
        decay: 2,
      }),
      thud(100, 0.72, 1.2, 0.2),
      hit('box', 230, 0.72, 0.6),
    ],
  },
  punch: {
    parts: [
      whoosh([900, 2200], 0.04, 0, 0.35, 0.8),
      noise({ at: 0.03, seconds: 0.07, gain: 1.1, pitch: [1700, 700], decay: 4 }),
      hit('wood', 560, 0.03, 0.5, 0.8),
      thud(150, 0.03, 0.5, 0.12),
    ],
  },
  slap: {
    parts: [noise({ seconds: 0.09, gain: 1.2, pitch: [2100, 1200], narrow: 0.9, decay: 5 }), hit('wood', 700, 0, 0.4), thud(230, 0, 0.5, 0.06)],
  },
  bonk: {
    parts: [hit('box', 620, 0, 0.9, 1.1), hit('bar', 466, 0, 0.5, 0.6), tone({ seconds: 0.2, gain: 0.5, pitch: [900, 560], decay: 3 })],
  },
  fight: {
    parts: [
      scatter(8, 1, (at, chance) => [
        thud(110 + 70 * chance, at, 0.8, 0.12),
        noise({ at, seconds: 0.07, gain: 0.9, pitch: 900 + 900 * chance, decay: 4 }),
      ]),
      scatter(4, 0.9, (at, chance) => whoosh([700, 2200, 900], 0.22, at, 0.45 + 0.2 * chance)),
      scatter(3, 0.8, (at, chance) => hit('box', 380 + 300 * chance, 0.15 + at, 0.6)),
      tone({ at: 0.55, seconds: 0.3, gain: 0.4, pitch: [300, 480, 340], partials: [1, 0.5, 0.3], wobble: [17, 2] }),
    ],
  },
  vanish: {
    parts: [
      tone({
        seconds: 0.5,
        gain: 0.5,
        pitch: [500, 1500],
        partials: [1, 0.3],
        wobble: [14, 0.8],
        attack: 0.05,
        decay: 1.5,
      }),
      series(6, 0.06, (i, at) => hit('chime', 1046 * 1.122 ** i, at, 0.35, 0.5)),
      whoosh([900, 3500], 0.45, 0.05, 0.4, 0.7),
    ],
    room: 0.7,
  },
  heartbeat: { parts: [thud(125, 0, 1, 0.13), thud(105, 0.22, 0.8, 0.15)], every: 0.8 },
  scare: {
    parts: [
      [466, 494, 659, 698, 932].map((pitch, i) =>
        tone({
          seconds: 0.95,
          gain: 0.35,
          pitch: [pitch * 0.93, pitch, pitch, pitch * 0.98],
          partials: [1, 0.6, 0.45, 0.25, 0.12],
          wobble: [7 + i * 0.6, 0.5],
          attack: 0.012,
          hold: 0.35,
          decay: 3,
        }),
      ),
      thud(82, 0, 1.6, 0.4),
      noise({ seconds: 0.3, gain: 0.7, pitch: [1800, 500], decay: 4 }),
    ],
    room: 0.8,
    louder: 2,
  },
  eerie: {
    parts: [
      tone({
        seconds: 1.6,
        pitch: [392, 466, 415, 370],
        partials: [1, 0.15, 0.05],
        wobble: [5.5, 0.6],
        attack: 0.35,
        hold: 0.5,
        decay: 1.2,
      }),
      whoosh([500, 900, 400], 1.6, 0, 0.25),
    ],
    room: 1.2,
  },
} as const satisfies Record<string, Recipe>;
