/*
 * Paints the auction that closes the level as one hidden node: the hall, the finished scroll with
 * its ten seals, the bidders, and the owner sealed on the forehead. It starts inactive, and the
 * controller asks for it by the name "end" once the search is over. Word and number of a seal come
 * from one index, so PLACES must keep the order and length of SEALS.
 */
import { Figure } from 'art/components';
import type { Held, MoodName, PoseName } from 'art/figure';
import { sewnOn } from 'art/figure/sewn';
import type { Actor } from 'art/troupe';
import { type Markup, Sprite } from 'engine';
import * as fakes from './fakes';
import * as ink from './ink';
import { SEALS } from './lines';

/** x and y of each seal on the scroll. */
const PLACES = [
  [-140, 470],
  [-30, 520],
  [110, 480],
  [-150, 340],
  [0, 400],
  [150, 350],
  [-96, 204],
  [98, 200],
  [4, 286],
  [0, 136],
] as const;
/**
 * The third argument of bid goes with the sign of x: 286 and 250 face left and pass true, -286 and
 * -250 leave it out.
 */
const BIDDERS: readonly (readonly [who: Actor, bid: Held, mood: MoodName, pose: PoseName, x: number, y: number])[] = [
  ['neighbour', fakes.bid('百万', 'teal'), 'shocked', 'wave', -286, -130],
  ['granny', fakes.bid('千万', 'violet'), 'laughing', 'wave', -250, -380],
  ['heroine', fakes.bid('一亿', 'orange', true), 'love', 'wave', 286, -130],
  ['grandpa', fakes.bid('两块', 'green', true), 'angry', 'wave', 250, -380],
];

/** Nothing has as many seals as this. */
export const Auction = (): Markup => (
  <node name="end" active={false}>
    <Sprite picture={ink.hall} />
    <Sprite picture={ink.masterpiece} y={270} />
    {PLACES.map(([x, y], i) => (
      <Sprite picture={ink.seal(SEALS[i] ?? '', i + 1)} x={x} y={y} scale={0.94} />
    ))}
    {BIDDERS.map(([who, hold, mood, pose, x, y]) => (
      <Figure who={who} look={{ hold: { R: hold } }} mood={mood} pose={pose} facing={x > 0 ? 'left' : 'right'} x={x} y={y} scale={0.78} />
    ))}
    <Figure name="owner" who="boss" look={{ sewn: [sewnOn('fringe', ink.onForehead, true)] }} mood="love" pose="hips" y={-430} scale={1.2} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
