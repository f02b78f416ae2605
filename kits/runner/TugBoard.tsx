import { print, TYPE } from 'art/components/ui/caption';
import { Drawn } from 'art/components/ui/Drawn';
import { ROLE, TONES } from 'art/palette';
import { at, box, dot, line, pair, path, STAR, type Svg } from 'art/svg';
import type { Markup } from 'engine';
import { CounterSign } from './CounterSign';

const { red, sky, yellow, white } = TONES;

/** Of the two ends, from the middle. */
const END = 142;
/** How far the star goes. */
export const REACH = 96;

const badge = (word: string, { base, dark, deep }: typeof red, hat: Svg): Svg =>
  hat +
  dot(0, 1, 35, white.light) +
  dot(0, 3, 31, deep) +
  dot(0, 0, 31, dark) +
  dot(0, 0, 26, base) +
  print(0, 0, word, { size: 34, fill: '#ffffff', rim: deep, rimWidth: 7 });
const ring = (colour: string, width: number, y: number): Svg => line(`M-25 ${y}A25 8 0 0 0 25 ${y}A25 8 0 0 0 -25 ${y}Z`, colour, width);

/** Whose something is: around (0, 0), 62 wide. */
const CRESTS = {
  demon: badge(
    '妖',
    red,
    pair(path('M8 -22C8 -44 22 -52 38 -60C43 -40 38 -24 24 -12Z', red.deep) + path('M13 -22C14 -38 24 -44 34 -50C35 -36 32 -26 22 -18Z', red.base)),
  ),
  immortal: badge('仙', sky, ring(yellow.dark, 9, -43) + ring(yellow.base, 6, -45)),
} as const;

const end = (x: number, crest: Svg, goal: number, fill: string): Svg =>
  at(x, 0, crest + box(-32, 22, 64, 27, fill, 13) + print(0, 35, `${goal}`, { size: TYPE.tiny, fill: ROLE.paper }));
const rail = (goal: number): Svg =>
  box(-END, -14, 2 * END, 34, ROLE.paperEdge, 12) +
  box(-END, -18, 2 * END, 34, white.light, 12) +
  box(-END, -11, END, 20, red.light) +
  box(0, -11, END, 20, sky.light) +
  box(-3, -18, 6, 34, white.light) +
  end(-END, CRESTS.demon, goal, red.deep) +
  end(END, CRESTS.immortal, goal, sky.deep);
const star = at(0, 2, path(STAR, yellow.deep), 0.62) + at(0, -1, path(STAR, yellow.base), 0.62) + at(0, -2, path(STAR, yellow.light), 0.32);

/** Two sides pull at the hero. A star shows which of them is ahead, and either end is a good one. */
export const TugBoard = ({ goal }: { goal: number }): Markup => (
  <CounterSign name="weightcountui" y={347} w={196}>
    <Drawn art={rail(goal)} y={-32} />
    <Drawn name="pull" art={star} y={-32} />
  </CounterSign>
);

/** For the gates of either side. */
export const crests = Object.entries(CRESTS).map(([name, art]) => <Drawn name={name} art={art} />);
