/*
 * Builds a table of sound recipes, each a list of parts laid out in time plus optional settings
 * such as room or louder. The blocks are called once, when the module loads, and start times are
 * counted in seconds. A series fixes when its neighbours must begin: in victory the fourth note
 * falls at 3 × 0.11 = 0.33, where the chord of honks starts. A list of notes read by index needs
 * as many names as its series has steps, and chance must stay below 1 for Math.floor(chance * 4)
 * to find one of four names.
 */
import { bubble, hit, type Layers, noise, scatter, series, thud, tone, whoosh } from '../core/blocks';
import { note } from '../core/note';
import type { Recipe } from './recipe';

/** A horn with a hat before it: odd overtones, lifted where a voice says "wah". That is comic, and a phone can play it. */
const horn = (pitch: number): readonly number[] => {
  // Each gain is multiplied by a bell curve over octaves: by 3 at 1100 Hz, by about 1.74 at 0.6
  // octave to either side, and by nearly 1 far away. The peak stays put while the pitch moves, so
  // different notes get a different mix. For a pitch of 440 the third partial lies at 1320 and
  // grows from 0.42 to about 1.11, passing the first, which stays near 1.02. The index starts at
  // 0, hence i + 1, and the pitch must be above zero for the logarithm.
  const overtones = [1, 0.12, 0.42, 0.06, 0.2, 0.03, 0.1].map(
    (gain, i) => gain * (1 + 2 * Math.exp(-((Math.log2((pitch * (i + 1)) / 1100) / 0.6) ** 2))),
  );
  // Dividing by the root of the summed squares makes the squares of the result add up to 1.
  // Without it, a note whose strong partials fall near the peak would carry larger gains than its
  // neighbours. At 440 the divisor is about 1.56, which turns 1.02 and 1.11 into about 0.65 and
  // 0.71. No factor above is below 1, so the divisor is at least 1 and cannot be zero.
  return overtones.map((gain) => gain / Math.hypot(...overtones));
};
/**
 * Sounds one horn note that may slide to another. The starting note stands twice in the pitch
 * list, so a slide comes after the second of them, and without an end note all three are equal.
 * The partials are worked out once, for the starting note, and are not adjusted along the slide.
 * Half the length is held: 0.3 seconds gives a hold of 0.15. The wobble has depth 0 except in the
 * top note of victory and the last of failure; victory passes undefined as the end note to reach
 * that argument.
 */
const honk = (at: number, seconds: number, from: string, to = from, depth = 0): Layers =>
  tone({
    at,
    seconds,
    pitch: [note(from), note(from), note(to)],
    partials: horn(note(from)),
    attack: 0.012,
    hold: seconds * 0.5,
    decay: 1.5,
    wobble: [6, depth],
  });

/** Everything the player's finger sets off. The tones are those of F major, the key of the main theme. */
export const interfaceEffects = {
  button: { parts: [hit('bar', note('f5'), 0, 0.8, 0.35), hit('wood', 1250, 0, 0.35), bubble(520, 0, 0.4, 0.05)], louder: -5 },
  right: {
    parts: [
      hit('chime', note('c6'), 0, 0.7, 0.5),
      hit('bar', note('c5'), 0, 0.7),
      hit('chime', note('f6'), 0.1, 0.8, 0.7),
      hit('bar', note('f5'), 0.1, 0.9),
    ],
    room: 0.5,
  },
  wrong: { parts: [honk(0, 0.15, 'a4', 'g4'), honk(0.17, 0.3, 'd4', 'c4')] },
  tick: {
    parts: [whoosh([1400, 4200], 0.13, 0, 0.35, 0.3), hit('chime', note('a5'), 0, 0.6, 0.6), hit('bar', note('d6'), 0.08, 0.7)],
  },
  cross: {
    parts: [
      whoosh([2600, 900], 0.1, 0, 0.4, 0.1),
      honk(0, 0.13, 'a4', 'g#4'),
      whoosh([2600, 900], 0.1, 0.15, 0.4, 0.1),
      honk(0.15, 0.2, 'd#4', 'd4'),
    ],
  },
  found: {
    parts: [
      series(3, 0.07, (i, at) => [hit('chime', note(['f5', 'a5', 'd6'][i]!), at, 0.8, 0.7), hit('bar', note(['f5', 'a5', 'd6'][i]!), at, 0.6)]),
      whoosh([3000, 7000], 0.4, 0.1, 0.12),
    ],
    room: 0.5,
  },
  tip: {
    parts: [bubble(430, 0, 0.8, 0.1), hit('chime', note('g5'), 0.09, 0.5, 0.6), hit('chime', note('c6'), 0.17, 0.6, 0.7)],
  },
  message: {
    parts: [hit('bar', note('a5'), 0, 1), hit('bar', note('f5'), 0.11, 1), hit('chime', note('f5'), 0.11, 0.3)],
  },
  victory: {
    parts: [
      series(4, 0.11, (i, at) => [
        honk(at, i === 3 ? 0.7 : 0.14, ['c5', 'f5', 'a5', 'c6'][i]!, undefined, i === 3 ? 0.15 : 0),
        hit('chime', note(['c6', 'f6', 'a6', 'c7'][i]!), at, 0.3),
      ]),
      honk(0.33, 0.7, 'a5'),
      honk(0.33, 0.7, 'f5'),
      honk(0.33, 0.7, 'f4'),
      scatter(9, 0.7, (at, chance) => hit('chime', note(['f6', 'a6', 'c7', 'd7'][Math.floor(chance * 4)]!), 0.4 + at, 0.16, 0.6)),
    ],
    room: 0.7,
  },
  failure: {
    parts: [honk(0, 0.24, 'c5', 'b4'), honk(0.27, 0.24, 'a4', 'g#4'), honk(0.54, 0.75, 'f4', 'd4', 0.5), thud(95, 1.2, 0.9)],
    room: 0.5,
  },
  pick: { parts: [bubble(480, 0, 0.9, 0.07), hit('wood', 900, 0, 0.3)], louder: -5 },
  accepted: {
    parts: [thud(190, 0, 0.7, 0.1), hit('bar', note('f5'), 0.02, 0.8, 0.6), hit('bar', note('c6'), 0.09, 0.8, 0.6)],
  },
  miss: { parts: [hit('box', 440, 0, 0.5, 0.7), honk(0, 0.11, 'a4', 'g4'), honk(0.12, 0.2, 'e4', 'b3')], louder: -3 },
  match: {
    parts: [
      hit('bar', note('d5'), 0, 0.8, 0.5),
      hit('bar', note('d5'), 0.08, 0.8, 0.5),
      hit('bar', note('a5'), 0.16, 1, 0.8),
      hit('chime', note('a6'), 0.16, 0.2, 0.5),
    ],
  },
  swap: {
    parts: [
      tone({ seconds: 0.2, pitch: [420, 840], partials: [1, 0.3], attack: 0.05, decay: 2 }),
      tone({ at: 0.1, seconds: 0.2, pitch: [840, 420], partials: [1, 0.3], attack: 0.05, decay: 2 }),
      whoosh([800, 2400, 800], 0.3, 0, 0.5),
    ],
  },
  pop: {
    parts: [tone({ seconds: 0.08, pitch: [480, 700, 1500], attack: 0.004, decay: 2 }), noise({ seconds: 0.012, gain: 0.6, pitch: 1800, decay: 4 })],
    louder: -3,
  },
  jelly: {
    parts: [
      tone({
        seconds: 0.5,
        pitch: [230, 300, 260],
        partials: [0.5, 0.8, 0.6, 0.35, 0.15],
        wobble: [13, 3.2],
        decay: 3,
        attack: 0.01,
      }),
      bubble(330, 0, 0.5),
    ],
  },
  boing: {
    parts: [
      tone({ seconds: 0.65, pitch: [190, 360, 310], partials: [0.4, 0.7, 1, 0.8, 0.5, 0.3], wobble: [15, 2.4], decay: 3 }),
      hit('metal', 640, 0, 0.2),
    ],
  },
  whooshIn: { parts: [whoosh([450, 900, 1900], 0.34, 0, 1, 0.6)], louder: -4 },
  whooshOut: { parts: [whoosh([1900, 850, 350], 0.42, 0, 1, 0.15)], louder: -4 },
  coin: {
    parts: [
      hit('glass', 1397, 0, 0.6, 0.8),
      hit('metal', 1180, 0, 0.3, 0.7),
      hit('glass', 5600, 0, 0.12, 0.6),
      hit('glass', 1760, 0.07, 0.8, 1),
      hit('metal', 1480, 0.07, 0.25, 0.8),
      hit('glass', 6300, 0.07, 0.15, 0.7),
    ],
  },
  coins: {
    parts: [
      scatter(13, 0.65, (at, chance) => [
        hit('glass', 1250 + 650 * chance, at, 0.4 + 0.3 * chance, 0.7),
        hit('metal', 1000 + 450 * chance, at, 0.3, 0.6),
        hit('glass', 5500 + 900 * chance, at, 0.12, 0.6),
      ]),
    ],
  },
  gift: {
    parts: [
      noise({ seconds: 0.3, gain: 2.2, pitch: [1100, 2100], grains: 260, decay: 1.5, attack: 0.01 }),
      bubble(350, 0.28, 0.7, 0.1),
      series(4, 0.06, (i, at) => hit('chime', note(['f5', 'a5', 'c6', 'f6'][i]!), 0.36 + at, 0.7)),
    ],
    room: 0.6,
  },
  star: {
    parts: [hit('bar', note('c5'), 0, 0.8), hit('bell', note('c6'), 0.06, 0.8, 0.6), whoosh([900, 4000], 0.3, 0, 0.2, 0.5)],
    room: 0.5,
  },
  sparkle: {
    parts: [
      series(9, 0.055, (i, at) => hit('chime', note(['f5', 'g5', 'a5', 'c6', 'd6', 'f6', 'g6', 'a6', 'c7'][i]!), at, 0.75 - i * 0.05, 0.7)),
      whoosh([2500, 8000], 0.7, 0, 0.1),
    ],
    room: 0.9,
  },
  powerUp: {
    parts: [
      series(6, 0.06, (i, at) =>
        tone({
          at,
          seconds: 0.12,
          pitch: [note('f4') * 1.26 ** i, note('f4') * 1.3 ** i],
          partials: [1, 0.4, 0.25, 0.1],
          decay: 2,
        }),
      ),
      hit('chime', note('f6'), 0.34, 0.7),
    ],
    room: 0.4,
  },
  powerDown: {
    parts: [
      tone({
        seconds: 0.8,
        pitch: [700, 420, 130],
        partials: [1, 0.5, 0.35, 0.2, 0.12],
        wobble: [9, 0.7],
        hold: 0.4,
        decay: 1.5,
      }),
    ],
  },
  alarm: {
    parts: [
      series(2, 0.5, (_, start) =>
        series(4, 0.09, (i, at) => [hit('bell', i % 2 ? 1180 : 1050, start + at, 0.6, 0.15), hit('metal', 880, start + at, 0.3, 0.5)]),
      ),
    ],
    every: 1,
  },
  timeUp: {
    parts: [
      series(3, 0.17, (_, at) => [honk(at, 0.13, 'c5'), hit('bell', note('c6'), at, 0.4, 0.2)]),
      honk(0.51, 0.45, 'f4'),
      hit('bell', note('f5'), 0.51, 0.5, 0.4),
    ],
  },
} as const satisfies Record<string, Recipe>;
