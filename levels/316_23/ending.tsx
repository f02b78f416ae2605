import { Figure, Room, Thing, Worn } from 'art/components';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import * as art from './drawings';
import { KIDS } from './kids';

/** All are in the sun, and the whole line is his. */
export const Online = (): Markup => (
  <node name="end" active={false}>
    <Room wall="wallpaper" floor="planks" light="night" y={-40} scale={1.1} />
    <Sprite picture={art.garden} y={350} />
    {KIDS.map(([who], i) => (
      <Figure
        name={`outside${i}`}
        who={who}
        look={{ hold: {} }}
        pose={i % 3 ? 'cheer' : 'wave'}
        mood={(['happy', 'laughing', 'cheeky'] as const)[i % 3] ?? 'happy'}
        x={-278 + (i % 5) * 139}
        y={i < 5 ? 250 : 120}
        scale={0.66}
        shadow={false}
      />
    ))}
    <Sprite picture={art.sill} y={350} />
    <Sprite picture={art.hearth} y={-300} scale={1.1} />
    <Thing of="armchair" tone="green" y={-330} scale={2} light="day" />
    <Figure name="gamer" who="grandpa" look={{ hold: { both: art.inHand.pad } }} mood="laughing" pose="sit" shadow={false} y={-300} scale={1.5}>
      <Sprite picture={art.headset} y={48}>
        <Worn on="face" />
      </Sprite>
    </Figure>
    <Thing of="router" look="online" x={244} y={-350} scale={1.9} light="day">
      <ClipPlayer usual="pulse" auto />
    </Thing>
    <Sprite picture={art.welcome} x={-236} y={-250} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
