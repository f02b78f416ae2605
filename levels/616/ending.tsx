import { Figure, Prop, Room, Thing } from 'art/components';
import { ClipPlayer, Sprite } from 'engine';
import * as art from './drawings';

/** He has the strength of ten, and only one thing was stuck. */
export const Plumber = () => (
  <node name="lost" active={false}>
    <Room wall="tiles" floor="tiles" light="day" />
    <Sprite picture={art.fountain} x={-110} y={-420} scale={0.9} />
    <node x={-110} y={-110} scale={0.86}>
      <ClipPlayer usual="float" auto />
      <Figure
        name="plumber"
        who="father"
        costume="hero"
        look={{ extras: ['mask'], dyes: { main: 'blue', legs: 'blue', second: 'red' } }}
        mood="shocked"
        pose="carry"
        hold={{}}
        y={120}
        scale={1.3}
        shadow={false}
      />
      <Thing of="toilet" look="open" y={-220} scale={1.6} />
      <Sprite picture={art.stuck} y={-60} scale={1.1} />
    </node>
    <Figure who="mother" costume="apron" look={{ dyes: { main: 'pink' } }} mood="laughing" pose="cheer" x={206} y={-420} scale={1.2} facing="left" />
  </node>
);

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
