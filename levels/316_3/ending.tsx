import { Figure, Thing, Worn } from 'art/components';
import { ClipPlayer, Sprite } from 'engine';
import * as art from './drawings';
import { Horse } from './roles';
import { sets } from './sets';

/** All five films have become one, and nobody plays the prince. */
export const OneFilm = () => (
  <node name="end" active={false}>
    <Sprite picture={sets[0] ?? null} y={-120} />
    <Sprite picture={art.mountain} x={-210} y={20} scale={0.66} angle={8} />
    <Figure who="charmer" costume="monk" look={{ hat: 'crown' }} mood="scared" move="run" x={256} y={40} scale={0.84} shadow={false} />
    <Sprite picture={art.immortal} x={160} y={380} scale={0.9}>
      <ClipPlayer usual="float" auto />
    </Sprite>
    <node x={50} y={-390}>
      <Horse name="steed" isWhite />
    </node>
    <Figure
      who="granny"
      costume="hero"
      look={{ dyes: { main: 'red', second: 'wine' } }}
      mood="furious"
      pose="ride"
      x={-66}
      y={-190}
      scale={1.24}
      shadow={false}
    >
      <Sprite picture={art.spear} x={-14} scale={0.82}>
        <Worn on="thingL" />
      </Sprite>
      <Sprite picture={art.helmet} y={78} scale={0.82}>
        <Worn on="fringe" />
      </Sprite>
    </Figure>
    <Figure
      who="boy"
      costume="scholar"
      look={{ build: 2.4, dyes: { main: 'wine', second: 'amber' } }}
      mood="love"
      x={270}
      y={-350}
      scale={0.86}
      shadow={false}
    >
      <Sprite picture={art.cap} y={74} scale={0.78}>
        <Worn on="fringe" />
      </Sprite>
    </Figure>
    <Thing of="lunchBox" look="full" x={236} y={-430} scale={1.4} />
    <Sprite picture={art.chair} x={-272} y={-420} scale={0.9} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
