/*
 * Builds the closing picture under the node called end, which stays inactive until the controller
 * asks for that poster by name. The nodes run from the wall forwards: he is painted over his
 * armchair, the alarm clock over him, and his fingers over the clock, so he seems to hold it. The
 * tub likewise comes after the bather and hides where the head ends. The snow is last and falls in
 * front of everything.
 */
import { Figure, Nature, Prop, Thing } from 'art/components';
import { ClipPlayer, Particles, Sprite } from 'engine';
import * as art from './drawings';

/**
 * A flake lives 6 to 9 seconds at a speed of 110 to 170, so it falls between 660 and 1530 from its
 * start at y = 800. An angle of 270 would be straight down; 266 gives a slight slant.
 */
const snow = {
  picture: art.flake,
  streams: true,
  amount: 14,
  life: [6, 9],
  speed: [110, 170],
  angle: 266,
  spread: 12,
  area: [420, 60],
  size: [12, 24],
} as const;

/** He has saved it all, and then he sees the meter. */
export const NextWinter = () => (
  <node name="end" active={false}>
    <Nature land="farm" light="day" y={60} bare />
    <Sprite picture={art.houseWall} y={20} />
    <Thing of="airConditioner" look="cool" x={-190} y={400} scale={1.3} />
    <Sprite picture={art.meter} x={196} y={362}>
      <Sprite picture={art.needle} x={62} y={-52}>
        <ClipPlayer usual="turn" auto />
      </Sprite>
    </Sprite>
    {[-1, 1].map((side) => (
      <Prop of="sunflower" size={250} x={side * 282} y={-160}>
        <Sprite picture={art.drift} y={214} scale={0.94} />
      </Prop>
    ))}
    <Thing of="armchair" tone="orange" y={-350} scale={2} />
    <Figure
      name="winder"
      who="grandpa"
      costume="sport"
      look={{ hat: null, shoes: 'bare', dyes: { main: 'white', legs: 'blue' } }}
      mood="scared"
      pose="sitHug"
      shadow={false}
      y={-330}
      scale={1.78}
    />
    <Prop name="clock" of="alarm-clock" size={210} y={-186} isCentred />
    <Sprite picture={art.fingers} y={-160} />
    <Sprite picture={art.backwards} y={-196} scale={1.08} />
    <node x={-240} y={-420} scale={1.2}>
      <Sprite picture={art.bather} />
      <Sprite picture={art.drift} y={160} scale={0.8} />
      <Sprite picture={art.washing} />
    </node>
    <Prop of="watermelon" size={170} x={250} y={-420} />
    <node y={800}>
      <Particles of={snow} />
    </node>
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
