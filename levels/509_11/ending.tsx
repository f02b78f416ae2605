import { Figure, Nature, Thing, Worn } from 'art/components';
import { ClipPlayer, type Markup, Particles, Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import { likes, viewers } from './gods';
import * as art from './temple';

/** Where they float, around him. */
const CLOUDS = [
  [-262, 470],
  [-120, 520],
  [60, 525],
  [236, 480],
  [-290, 290],
  [286, 300],
  [-270, 110],
  [280, 116],
] as const;

/** Thousands watch, and nobody looks up: the first visitor in five hundred years has four legs. */
export const NoIncense = (): Markup => (
  <node name="end" active={false}>
    <Nature land="mountain" light="evening" y={200} bare />
    <Sprite picture={art.mist} y={-60} />
    <Sprite picture={art.halo} y={218} scale={1.7} />
    <Particles of={likes({ amount: 45, area: [340, 20], size: [24, 56] })} y={-420} />
    {viewers.map((picture, i) => (
      <Sprite picture={picture} x={CLOUDS[i]?.[0] ?? 0} y={CLOUDS[i]?.[1] ?? 0} scale={1.15}>
        <ClipPlayer usual={i % 2 ? 'float' : 'sway'} auto />
      </Sprite>
    ))}
    <Figure name="star" who="grandpa" costume="sage" mood="smug" pose="crossLegged" y={-150} scale={1.7} />
    <Sprite picture={art.cloudSeat} y={-160} />
    <Figure
      name="moderator"
      who="granny"
      costume="palace"
      look={{ dyes: { main: 'purple' } }}
      mood="smug"
      hold="mobile-phone"
      x={-262}
      y={-380}
      scale={0.9}
    >
      <Sprite picture={art.headset} y={54}>
        <Worn on="face" />
      </Sprite>
    </Figure>
    <node y={-400} scale={1.3}>
      <Sprite picture={art.phoneOnAir} y={86} />
      <Sprite picture={art.burner} />
    </node>
    <Thing of="dog" look="sits" x={236} y={-400} scale={1.15} />
    <node name="poster" y={85} width={700} height={1050} />
    <PanelBar />
  </node>
);
