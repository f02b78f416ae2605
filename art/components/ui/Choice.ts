/*
 * Draws an answer as a plate with a round sign and its text. The text is broken first, because the
 * number of lines decides the height and everything else is drawn to that.
 */
import { mix, TONES } from 'art/palette';
import { at, box, dot } from 'art/svg';
import { balanced } from 'engine';
import { type ButtonTone, edge } from './buttons';
import { print, TYPE } from './caption';
import { glyph } from './glyphs';
import { pressable } from './pressable';

interface Plan {
  text: string;
  /** Without one, the words have all the room. */
  letter: string;
  size: number;
  state: 'usual' | 'right' | 'wrong';
  tone: ButtonTone;
  w: number;
}
const SIGNS = { right: 'tick', wrong: 'close' } as const;
const ROUND = 34;

const USUAL: Plan = { text: '', letter: 'A', size: TYPE.body, state: 'usual', tone: 'blue', w: 560 };

/** An answer to choose; long texts break into lines. */
export const Choice = pressable(USUAL, ({ text, letter, size, state, w, ...plan }) => {
  // The sign takes its room from the words: at a width of 650 they get 500 with a letter and 614
  // without.
  const { lines } = balanced(text, size, w - (letter ? 150 : 36));
  // At size 40 one line needs 92 and is raised to 96; three lines need 196.
  const h = Math.max(96, lines.length * size * 1.3 + 40);
  // Being disabled greys the usual state alone; right and wrong keep their colours.
  const usual = plan.disabled ? 'grey' : plan.tone;
  const tone = { usual, right: 'green', wrong: 'red' } as const;
  const c = TONES[tone[state]];
  const sign = state === 'usual' ? print(0, 0, letter, { size: TYPE.heading, fill: '#ffffff', rim: c.deep, rimWidth: 6 }) : glyph(SIGNS[state], 42);
  return [
    edge(w, h, tone[state], ROUND),
    box(-w / 2, -h / 2, w, h, c.base, ROUND) +
      box(-w / 2 + 6, -h / 2 + 6, w - 12, h - 12, state === 'usual' ? '#ffffff' : mix(c.light, '#ffffff', 0.35), ROUND - 5) +
      (letter && at(-w / 2 + 56, 0, dot(0, 0, 33, c.base) + sign)) +
      print(letter ? 36 : 0, 0, lines.join('\n'), { size }),
  ];
});
