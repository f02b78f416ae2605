/*
 * Builds the closing picture, which stays inactive until the controller asks for the poster named
 * end. The mouth is layered from back to front, with the gum after the teeth so that it covers
 * their feet. Tenants hang from the lolly's stick before it is drawn and ride on it after, which
 * puts the lolly between the two groups.
 */
import { Figure, Prop } from 'art/components';
import type { Actor } from 'art/troupe';
import { type Markup, Sprite } from 'engine';
import * as art from './drawings';

/**
 * Places follow the lolly at 104, 26. Its stick is 30 thick, so its top lies at 41 and three stand
 * at 42; the boss at 226 is just under the rim's top at 230.
 */
const ABOARD: readonly (readonly [who: Actor, x: number, y: number])[] = [
  ['guard', -300, 42],
  ['zombie', -204, 42],
  ['grandpa', -108, 42],
  ['granny', -8, 180],
  ['boss', 102, 226],
  ['neighbour', 214, 192],
];
/**
 * Both x values have to stay between -356 and -56, where the stick is.
 */
const HANGS: readonly (readonly [who: Actor, x: number])[] = [
  ['charmer', -266],
  ['heroine', -150],
];

/** He has brushed so well that he gets a sweet; and they come back with it. */
export const Return = (): Markup => (
  <node name="end" active={false}>
    {[-1, 0].map((i) => (
      <Sprite picture={art.cave} x={i * art.BAY + 360} y={100} />
    ))}
    {[-1, 0].map((i) => (
      <Sprite picture={art.tongue} x={i * art.BAY + 360} y={-120} />
    ))}
    {[-300, -100, 100, 300].map((x) => (
      <Sprite picture={art.healthy} x={x} y={-440} />
    ))}
    {[-1, 0].map((i) => (
      <Sprite picture={art.gum} x={i * art.BAY + 360} y={-130} />
    ))}
    {HANGS.map(([who, x]) => (
      <Figure who={who} look={{ hat: 'horns' }} pose="hang" mood="laughing" x={x} y={-254} scale={0.56} shadow={false} />
    ))}
    <Sprite picture={art.lolly} x={104} y={26} />
    {ABOARD.map(([who, x, y], i) => (
      <Figure who={who} look={{ hat: 'horns' }} pose="wave" mood={i % 2 ? 'happy' : 'laughing'} x={x} y={y} scale={0.6} shadow={false} />
    ))}
    {[-300, -100, 100, 300].map((x, i) => (
      <Prop of="sparkles" size={70} x={x + 30} y={-320 + (i % 2) * 40} />
    ))}
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
