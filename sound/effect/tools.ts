/*
 * Builds recipes for tools, breakages and vehicles, in which later layers are timed by hand to fit
 * earlier ones. In carStart the fourth burst begins at 0.36 and lasts 0.1, so the motor enters at
 * 0.46. The breakages lower the gain as time passes, so the span given to scatter and the slope
 * belong together: woodBreak goes from 0.7 to 0.26 at 0.22 seconds, and would fall below zero past
 * 0.35. In glassBreak squaring the time crowds the shards towards the start, 0.25 becoming about
 * 0.11. The guitar strums up, then down, with 5 as its last string index.
 */
import { hit, type Layers, noise, scatter, series, thud, tone, whoosh } from '../core/blocks';
import { note } from '../core/note';
import type { Recipe } from './recipe';

/**
 * A short burst of noise whose pitch falls to 60% of where it starts, so 2500 ends at 1500. The
 * breakages use it in two ways: once at time 0 for the blow itself, and, in woodBreak and
 * stoneBreak, again inside scatter for the small pieces that follow. The gain is passed on as it
 * is, with no lower limit, so a caller that fades it must keep it positive: stoneBreak gives 0.55
 * - at over a span of 0.5, which leaves 0.05 at the end. Left out, the gain is 1.
 */
const chop = (at: number, seconds: number, pitch: number, gain = 1): Layers => noise({ at, seconds, gain, pitch: [pitch, pitch * 0.6], decay: 4 });

/** Tools, things that break, and cars. */
export const toolEffects = {
  glassBreak: {
    parts: [
      chop(0, 0.09, 2500, 1),
      thud(260, 0, 0.5, 0.07),
      scatter(19, 0.5, (at, chance) => hit('glass', 1100 + 1500 * chance, at * at * 1.8, 0.42 - at * 0.45, 0.5 + chance * 0.6)),
    ],
    room: 0.3,
  },
  woodBreak: {
    parts: [
      chop(0, 0.05, 1700, 1),
      thud(150, 0, 0.7),
      scatter(9, 0.22, (at, chance) => [hit('wood', 380 + 700 * chance, at, 0.7 - at * 2, 0.9), chop(at, 0.025, 1500 + 900 * chance, 0.6)]),
    ],
  },
  stoneBreak: {
    parts: [
      thud(120, 0, 0.8, 0.2),
      chop(0, 0.12, 1100, 1.4),
      scatter(14, 0.5, (at, chance) => [
        hit('box', 420 + 500 * chance, 0.05 + at, 0.4 - at * 0.6, 0.35),
        chop(0.05 + at, 0.03, 900 + 700 * chance, 0.55 - at),
      ]),
    ],
  },
  hammer: {
    parts: [series(2, 0.26, (_, at) => [hit('metal', 780, at, 0.45, 0.6), hit('box', 340, at, 0.9), thud(170, at, 0.6, 0.09)])],
  },
  saw: {
    parts: [
      series(2, 0.46, (_, at) => [
        noise({ at, seconds: 0.22, pitch: [900, 1700], narrow: 1.6, flutter: [68, 0.85], attack: 0.05, decay: 0.8 }),
        noise({
          at: at + 0.23,
          seconds: 0.2,
          gain: 0.75,
          pitch: [1500, 800],
          narrow: 1.6,
          flutter: [60, 0.85],
          attack: 0.05,
          decay: 0.8,
        }),
      ]),
    ],
  },
  drill: {
    parts: [
      tone({
        seconds: 0.8,
        pitch: [150, 210, 205, 190],
        partials: [0.5, 0.6, 0.8, 0.7, 0.6, 0.5, 0.3],
        wobble: [37, 0.3],
        tremble: 0.35,
        attack: 0.06,
        hold: 0.6,
        decay: 1,
      }),
      noise({ seconds: 0.8, gain: 0.3, pitch: 1900, attack: 0.1, hold: 0.6, flutter: [52, 0.6], decay: 1 }),
    ],
  },
  scissors: {
    parts: [
      series(2, 0.2, (_, at) => [
        noise({ at, seconds: 0.08, gain: 0.7, pitch: [1300, 2300], narrow: 1.6, attack: 0.05, decay: 2 }),
        hit('metal', 1250, at + 0.075, 0.45, 0.5),
        hit('glass', 5400, at + 0.075, 0.2, 0.4),
      ]),
    ],
  },
  sweep: {
    parts: [series(2, 0.34, (_, at) => noise({ at, seconds: 0.3, pitch: [950, 1700, 1050], narrow: 0.7, grains: 900, attack: 0.12, decay: 1.5 }))],
  },
  wipe: {
    parts: [
      series(3, 0.16, (i, at) =>
        tone({
          at,
          seconds: 0.13,
          gain: 0.6,
          pitch: i % 2 ? [900, 640] : [640, 930],
          partials: [1, 0.25],
          attack: 0.04,
          decay: 1.5,
          wobble: [40, 0.4],
        }),
      ),
      whoosh([900, 1800, 900], 0.5, 0, 0.4),
    ],
  },
  carStart: {
    parts: [
      series(4, 0.12, (_, at) => noise({ at, seconds: 0.1, gain: 2.2, pitch: [700, 1200], attack: 0.015, decay: 1.5 })),
      tone({
        at: 0.46,
        seconds: 0.9,
        pitch: [60, 125, 95],
        partials: [0.2, 0.4, 0.6, 1, 0.9, 0.9, 0.8, 0.6, 0.4, 0.2],
        wobble: [24, 0.5],
        tremble: 0.5,
        attack: 0.08,
        hold: 0.4,
        decay: 1.5,
      }),
    ],
  },
  engine: {
    parts: [
      tone({
        seconds: 2.4,
        pitch: 88,
        partials: [0.2, 0.4, 0.6, 1, 0.9, 0.9, 0.8, 0.6, 0.4, 0.2],
        wobble: [22, 0.25],
        tremble: 0.5,
        hold: 2.4,
      }),
      noise({ seconds: 2.4, gain: 0.4, pitch: 520, flutter: [22, 0.7], hold: 2.4 }),
    ],
    blend: 0.3,
  },
  brake: {
    parts: [
      tone({
        seconds: 0.85,
        gain: 0.6,
        pitch: [1380, 1320, 1180, 760],
        partials: [1, 0.5, 0.35, 0.2, 0.1],
        wobble: [47, 0.5],
        tremble: 0.3,
        attack: 0.03,
        hold: 0.5,
        decay: 2,
      }),
      noise({ seconds: 0.9, gain: 0.5, pitch: [1500, 800], narrow: 2, attack: 0.03, hold: 0.5, decay: 2 }),
    ],
  },
  carHorn: {
    parts: [
      series(2, 0.24, (i, at) =>
        [note('f4'), note('a4')].map((pitch) =>
          tone({
            at,
            seconds: i ? 0.4 : 0.17,
            pitch,
            partials: [1, 0.7, 0.6, 0.4, 0.25, 0.12],
            attack: 0.015,
            hold: i ? 0.32 : 0.12,
            decay: 2,
          }),
        ),
      ),
    ],
  },
  /** A referee's, with a pea in it. */
  whistle: {
    parts: [
      series(2, 0.22, (i, at) => [
        tone({
          at,
          seconds: i ? 0.5 : 0.16,
          pitch: i ? 1980 : 1900,
          partials: [1, 0.06],
          wobble: [32, 0.7],
          tremble: 0.5,
          attack: 0.01,
          hold: i ? 0.38 : 0.1,
          decay: 2,
        }),
        noise({ at, seconds: i ? 0.5 : 0.16, gain: 0.2, pitch: 2100, narrow: 3, attack: 0.01, hold: i ? 0.38 : 0.1, decay: 2 }),
      ]),
    ],
    louder: -4,
  },
  guitar: {
    parts: [
      series(2, 0.42, (i, start) =>
        ['g3', 'b3', 'd4', 'g4', 'b4', 'g5'].map((name, string) =>
          hit('string', note(name), start + 0.016 * (i ? 5 - string : string), i ? 0.45 : 0.6, 1.3),
        ),
      ),
    ],
    room: 0.4,
  },
  /** One string; an E goes with nearly everything in its key. */
  pluck: { parts: [hit('string', note('e4'), 0, 0.6, 0.9), hit('string', note('e5'), 0.004, 0.4, 0.7)], louder: -3 },
  train: {
    parts: [
      ['f4', 'g#4', 'c5'].map((name) =>
        tone({
          seconds: 0.8,
          pitch: [note(name) * 0.97, note(name), note(name), note(name) * 0.98],
          partials: [1, 0.5, 0.3, 0.15],
          attack: 0.06,
          hold: 0.5,
          decay: 2,
        }),
      ),
      noise({ seconds: 0.8, gain: 0.35, pitch: 1400, attack: 0.06, hold: 0.5, decay: 2 }),
    ],
    room: 0.6,
  },
} as const satisfies Record<string, Recipe>;
