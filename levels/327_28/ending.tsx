import { Figure, Prop, Thing, Worn } from 'art/components';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import * as art from './drawings';

/** He has his office at last, and knows where it belongs. */
export const Office = (): Markup => (
  <node name="end" active={false}>
    <Sprite picture={art.dusk} y={-60} />
    <Sprite picture={art.fedPink} x={-236} y={-40} scale={0.74} />
    <Sprite picture={art.burps} x={244} y={-40} scale={0.74} />
    {[-240, 236].map((x, i) => (
      <Sprite picture={art.puffHeart} {...{ x }} y={370 + i * 40} scale={1.1}>
        <ClipPlayer usual="float" auto />
      </Sprite>
    ))}
    <Sprite picture={art.huge} y={-330} scale={1.34} />
    <Thing of="officeChair" look="boss" x={0} y={216} scale={1.7} light="day" />
    <Figure name="clerk" who="zombie" look={{ outfit: 'suit' }} mood="love" pose="sitHug" x={0} y={190} scale={1.16} light="day">
      <Sprite picture={art.goldPass} y={10} scale={0.54}>
        <Worn on="chest" />
      </Sprite>
    </Figure>
    <Prop of="potted-plant" size={120} x={112} y={216} light="day" />
    <Figure name="keeper" who="heroine" costume="worker" mood="scared" hold={{ R: 'bucket' }} x={-190} y={-420} scale={0.8} light="day" />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);

/** Whoever says thank you, stays. */
export const TakenOver = (): Markup => (
  <node name="overNode" active={false}>
    <Sprite picture={art.dusk} y={-60} />
    <Sprite picture={art.hungryPink} x={-210} y={-100} scale={0.8} />
    <Sprite picture={art.black} x={220} y={-100} scale={0.8} />
    <Sprite picture={art.crowded} x={0} y={-240} scale={1.1} />
    <Figure name="new" who="heroine" costume="worker" mood="crying" x={-60} y={-560} scale={1.3} light="day">
      <Sprite picture={art.soot} y={50}>
        <Worn on="face" />
      </Sprite>
      <Sprite picture={art.bow} y={60}>
        <Worn on="chest" />
      </Sprite>
    </Figure>
    <Figure
      name="free"
      who="zombie"
      look={{ outfit: 'suit' }}
      mood="laughing"
      view="back"
      move="jump"
      hold={{ R: 'briefcase' }}
      x={236}
      y={-500}
      scale={0.9}
      light="day"
    >
      <Sprite picture={art.handedOver} y={60} scale={0.9}>
        <Worn on="chest" />
      </Sprite>
    </Figure>
  </node>
);
