/*
 * Builds the closing poster, a small scene of its own with the bridal couple, the spongers and a
 * heap of envelopes. It is part of the scene from the start but inactive, until the controller
 * asks for the poster by the name `end`. What comes later in the list is painted over what comes
 * before, so landscape, lanterns and ground have to stay in front of the figures in the code.
 */
import { Figure, Thing, Worn } from 'art/components';
import type { MoodName } from 'art/figure';
import type { Actor } from 'art/troupe';
import { type Markup, Sprite } from 'engine';
import * as art from './drawings';

/**
 * The same seven actors as in SPONGERS of guests.tsx; whoever is exchanged there has to be
 * exchanged here. The dog, the eighth, is placed by hand below.
 */
const GIVERS: readonly (readonly [who: Actor, mood: MoodName, x: number, y: number])[] = [
  ['teacher', 'smug', -282, 120],
  ['guard', 'happy', -122, 120],
  ['charmer', 'winking', 54, 120],
  ['zombie', 'happy', 222, 120],
  ['boss', 'laughing', -270, -130],
  ['boy', 'happy', 0, 0],
  ['neighbour', 'cheeky', 226, -130],
];

/** Whoever wasn't asked has brought money. */
export const Seated = (): Markup => (
  <node name="end" active={false}>
    {[-1, 0].map((i) => (
      <Sprite picture={art.lane[i + 1]} x={i * art.LANE} y={140} />
    ))}
    {[-1, 0].map((i) => (
      <Sprite picture={art.lanterns} x={i * art.LANE + 90} y={580} />
    ))}
    {[-1, 0].map((i) => (
      <Sprite picture={art.ground} x={i * art.LANE} y={330} />
    ))}
    <Sprite picture={art.sign} y={520} scale={1.3} />
    {GIVERS.map(([who, mood, x, y]) => (
      <Figure who={who} mood={mood} look={{ hold: { R: art.gift } }} pose="wave" x={x} y={y} scale={0.84}>
        <Sprite picture={art.honoured} y={112}>
          <Worn on="face" />
        </Sprite>
      </Figure>
    ))}
    <Thing of="dog" look="sits" x={-306} y={-400} scale={1.1} />
    <Sprite picture={art.honoured} x={-302} y={-250} scale={0.7} />
    <Figure who="granny" costume="wedding" mood="laughing" pose="cheer" x={118} y={-404} scale={1.1} />
    <Figure who="grandpa" costume="groom" mood="love" pose="hips" x={-88} y={-404} scale={1.1} />
    <Sprite picture={art.heap} y={-410} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
