import { Figure, Room, Worn } from 'art/components';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import * as art from './drawings';

/** On Saturday all six are at work again, and so is she. */
export const Saturday = (): Markup => (
  <node name="end" active={false}>
    <Room name="morning" wall="wallpaper" floor="carpet" light="morning" />
    <Sprite picture={art.saturday} x={256} y={470} angle={6} />
    <Sprite picture={art.headboard} x={170} y={-300} scale={1.3} />
    <Figure
      name="last"
      who="heroine"
      costume="pyjamas"
      look={{ skin: 'zombie' }}
      mood="shocked"
      pose="plead"
      x={216}
      y={-520}
      scale={1.9}
      shadow={false}
    >
      <Sprite picture={art.pass} y={30}>
        <Worn on="chest" />
      </Sprite>
    </Figure>
    <Sprite picture={art.quilt} y={-330} />
    <Sprite picture={art.phone} x={-132} y={92} scale={0.92} angle={3}>
      <ClipPlayer usual="tremble" />
    </Sprite>
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
