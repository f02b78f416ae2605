import { Figure, Prop, Room, Thing } from 'art/components';
import { ClipPlayer, Sprite } from 'engine';
import * as art from './drawings';

/** Both have washed a cape tonight, and nobody asks. */
export const Dinner = () => (
  <node name="end" active={false}>
    <Room wall="stripes" floor="planks" light="evening" carpet={null} />
    <node y={500} scale={1.12}>
      <ClipPlayer usual="sway" />
      <Sprite picture={art.washing} />
    </node>
    <Figure
      name="he"
      who="father"
      look={{ shoes: 'boot', dyes: { main: 'blue', legs: 'slate', shoes: 'red' } }}
      pose="sit"
      mood="happy"
      x={-170}
      y={-372}
      scale={1.5}
      facing="right"
    />
    <Figure
      name="she"
      who="mother"
      costume="apron"
      look={{ shoes: 'boot', dyes: { main: 'pink', shoes: 'pink' } }}
      pose="sit"
      mood="happy"
      x={170}
      y={-372}
      scale={1.5}
      facing="left"
    />
    <Sprite picture={art.table} y={-188} scale={1.06} />
    <Thing of="dish" look="fish" y={-210} scale={1.25} />
    <Thing of="bowl" look="rice" x={-190} y={-218} scale={1.02} />
    <Thing of="bowl" look="rice" x={190} y={-218} scale={1.02} />
    <Prop of="teapot" size={80} x={96} y={-182} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
