/** An answer that the player puts together: a row of places, and the tiles for them. */

import { ROLE } from 'art/palette';
import { box, line } from 'art/svg';
import type { Markup, NodeFields } from 'engine';
import { type ButtonTone, edge, face } from './buttons';
import { print } from './caption';
import { Drawn } from './Drawn';
import { pressable } from './pressable';
import { Tray } from './surfaces';

const GAP = 14;
const place = (size: number, isForThings: boolean) =>
  box(-size / 2, -size / 2, size, size, ROLE.barEdge, 20) +
  (isForThings ? '' : line(`M${-size * 0.2} ${size * 0.28}h${size * 0.4}`, ROLE.barLight, 6));

interface Plan extends Omit<NodeFields, 'width' | 'height'> {
  of: number;
  size?: number;
  /** Else a line tells that a letter is missing. */
  isForThings?: boolean;
  children?: Markup;
}
/** Empty places in a row: its children "1", "2" and so on, for tiles and things. */
export const Slots = ({ of, size = 84, isForThings = false, children, ...node }: Plan): Markup => (
  <Tray {...node} w={of * (size + GAP) + 18} h={size + 32}>
    {Array.from({ length: of }, (_, i) => (
      <Drawn name={`${i + 1}`} x={(i - (of - 1) / 2) * (size + GAP)} art={place(size, isForThings)} />
    ))}
    {children}
  </Tray>
);

const INK = { dark: {}, light: { fill: '#ffffff' } };

/** A letter to tap or drag. */
export const Tile = pressable<{ letter: string; tone: ButtonTone; size: number }>(
  { letter: '', tone: 'yellow', size: 84 },
  ({ letter, size, disabled, ...plan }) => {
    const tone = disabled ? 'grey' : plan.tone;
    return [
      edge(size, size - 6, tone),
      face(size, size - 6, tone) + print(0, 0, letter, { size: size * 0.54, ...INK[tone === 'yellow' ? 'dark' : 'light'] }),
    ];
  },
);
