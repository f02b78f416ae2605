/*
 * Draws an underlined caption whose tap area grows with its text.
 */
import { ROLE } from 'art/palette';
import { box, line } from 'art/svg';
import { textWidth } from 'engine';
import { print, TYPE } from './caption';
import { pressable } from './pressable';

/** A plain text to tap on, for "no thanks". */
export const QuietButton = pressable({ caption: '', ink: ROLE.soft as string }, ({ caption, ink }) => {
  const w = textWidth(caption, TYPE.small);
  // The unseen box reaches 20 beyond the text on both sides, to give a finger more room.
  return [
    box(-w / 2 - 20, -34, w + 40, 68, ink, 0, 'opacity="0"'),
    print(0, 0, caption, { size: TYPE.small, fill: ink }) + line(`M${-w / 2} 22h${w}`, ink, 3),
  ];
});
