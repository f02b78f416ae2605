import { Figure } from 'art/components';
import type { Look, MoodName, PoseName, View } from 'art/figure';
import { type Markup, Sprite } from 'engine';
import * as art from './drawings';

/** 老钱 plays all of them: only the hat tells who is who. The first one crosses first. */
export const HATS = ['straw', 'official', 'emperor', 'kerchief', 'toque', 'halo', 'party', 'shower'] as const;

interface Acting {
  hat: NonNullable<Look['hat']> | null;
  name?: string;
  x?: number;
  y?: number;
  scale?: number;
  active?: boolean;
  mood?: MoodName;
  pose?: PoseName;
  view?: View;
  hold?: Figure['hold'];
  shadow?: boolean;
  listens?: boolean;
  children?: Markup;
}
export const Sage = ({ hat, ...acting }: Acting): Markup => (
  <Figure
    who="grandpa"
    costume="sage"
    // From behind a pale kerchief would be a bald head on the sand.
    look={{ hat, beard: 'sage', dyes: { main: 'teal', second: 'amber', trim: hat === 'kerchief' ? 'purple' : 'cream' } }}
    {...acting}
  />
);

/** Whoever is across sits down here, and watches how the others do it. */
export const Seats = ({ first, x, y }: { first: number; x: number; y: number }): Markup => [
  [0, 1, 2, 3].map((i) => (
    <Sage name={`seat${first + i}`} hat={HATS[first + i] ?? null} view="back" x={x + i * 98} y={y} scale={0.92} active={false} />
  )),
  <Sprite picture={art.bench} x={x + 147} y={y + 152} />,
];
