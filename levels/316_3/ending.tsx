import { Figure, Worn } from 'art/components';
import { Sprite } from 'engine';
import * as art from './drawings';
import { Horse } from './roles';
import { sets } from './sets';

/** Who had put his name down for the prince on a white horse plays the horse, and somebody out of another film rides it. */
export const OneFilm = () => (
  <node name="end" active={false}>
    <Sprite picture={sets[2] ?? null} y={-120} />
    <node x={38} y={-384} scale={1.12}>
      <Horse name="steed" isWhite mood="weepy" />
    </node>
    <Figure
      who="granny"
      costume="hero"
      look={{ dyes: { main: 'red', second: 'wine' } }}
      mood="laughing"
      pose="ride"
      x={-72}
      y={-158}
      scale={1.4}
      shadow={false}
    >
      <Sprite picture={art.spear} x={-30} y={20} angle={12} scale={0.82}>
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
      mood="cheeky"
      pose="point"
      facing="left"
      x={270}
      y={-456}
      scale={0.92}
    >
      <Sprite picture={art.cap} y={74} scale={0.78}>
        <Worn on="fringe" />
      </Sprite>
    </Figure>
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
