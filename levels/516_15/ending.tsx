import { Figure, Prop, Room, Thing } from 'art/components';
import { Sprite } from 'engine';
import { beam, bill, tail } from './drawings';
import { WOLF } from './wolf';

/** The wolf has let himself in, and 小满 has counted. */
export const Lost = () => (
  <node name="lost">
    <Room wall="tiles" floor="tiles" light="evening" window={{ x: -190, y: 260, curtain: 'coral' }}>
      <Thing of="wallCupboard" x={190} y={330} />
      <Figure who="girl" pose="crossed" mood="bored" x={-250} y={-250} />
      <Thing of="table" w={620} x={0} y={-330}>
        <Thing of="steamer" look="empty" x={-190} y={150} />
        <Sprite picture={bill} x={-40} y={166} />
      </Thing>
    </Room>
    <Figure name="wolf" who="charmer" look={WOLF} mood="happy" hold={{ L: 'dumpling', R: 'dumpling' }} pose="carry" scale={1.7} x={150} y={-560} />
  </node>
);

/** 老李 has counted along: ten names make ten forms. */
export const Won = () => (
  <node name="won">
    <Room wall="bricks" tone="violet" floor="stone" light="night">
      <Thing of="bulb" x={0} y={380} />
    </Room>
    <Sprite name="dooreff" picture={beam} x={-130} y={-60} />
    <node name="role1">
      <Figure name="guard" who="guard" mood="smug" hold={{ R: 'flashlight', L: 'clipboard' }} pose="offer" x={-200} y={-260} />
      <Figure who="charmer" look={{ ...WOLF, hat: 'party' }} mood="shocked" pose="cheer" x={170} y={-240}>
        <Prop of="top-hat" size={90} y={400} angle={-8} />
        <Prop of="billed-cap" size={90} y={470} angle={10} />
      </Figure>
    </node>
    <node name="role2" active={false}>
      <Sprite picture={tail} x={60} y={-150} />
      <Figure who="charmer" look={WOLF} mood="weepy" hold={{ R: 'pen' }} x={0} y={-230} />
      <Thing of="table" w={640} y={-330}>
        {[-250, -150, 150, 250].map((x) => (
          <Thing of="homeworkPile" look="high" x={x} y={150} />
        ))}
        <Thing of="dish" look="empty" x={0} y={150} scale={0.8} />
        <Prop of="dumpling" size={70} x={0} y={168} />
      </Thing>
    </node>
  </node>
);
