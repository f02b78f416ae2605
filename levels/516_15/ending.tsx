import { Figure, Prop, Room, Thing } from 'art/components';
import { Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import { beam, bill, form } from './drawings';
import { WOLF } from './wolf';

/** The wolf has let himself in, and 小满 has counted. */
export const Lost = () => (
  <node name="lost">
    <Room wall="tiles" floor="tiles" light="evening" window={{ x: -190, y: 260, curtain: 'coral' }}>
      <Thing of="wallCupboard" x={190} y={330} />
      <Figure who="girl" pose="crossed" mood="bored" x={-250} y={-250} />
      <Thing of="table" w={620} x={0} y={-330}>
        <Thing of="steamer" look="empty" x={-190} y={150} />
        <Sprite picture={bill} x={-80} y={166} />
      </Thing>
    </Room>
    <Figure name="wolf" who="charmer" look={WOLF} mood="happy" hold={{ L: 'dumpling', R: 'dumpling' }} pose="carry" scale={1.7} x={170} y={-600} />
    <PanelBar />
  </node>
);

/** 老李 has counted along: ten names make ten forms. */
export const Won = () => (
  <node name="won">
    <Room wall="bricks" tone="violet" floor="stone" light="night">
      <Thing of="bulb" x={0} y={380} />
    </Room>
    <Sprite name="dooreff" picture={beam} x={-30} y={-66} />
    <node name="role1">
      <Figure name="guard" who="guard" mood="smug" hold={{ L: 'clipboard' }} pose="offer" x={-200} y={-260} />
      <Figure who="charmer" look={{ ...WOLF, hat: 'party' }} mood="shocked" pose="cheer" x={200} y={-240}>
        <Prop of="top-hat" size={90} y={400} angle={-8} />
        <Prop of="billed-cap" size={90} y={446} angle={4} />
      </Figure>
    </node>
    <node name="role2" active={false}>
      <Figure who="charmer" look={WOLF} mood="weepy" light="evening" hold={{ R: 'pen' }} watches="../forms/dumpling" x={0} y={-258} />
      <Thing name="forms" of="table" w={690} y={-330} light="evening">
        {[-312, -260, -208, -156, -104, 104, 156, 208, 260, 312].map((x, i) => (
          <Thing of="homeworkPile" look="high" light="evening" x={x} y={150} scaleX={0.4} scaleY={1.1 + ((i * 5) % 4) * 0.15} />
        ))}
        <Sprite picture={form} x={14} y={144} />
        <Prop name="dumpling" of="dumpling" light="evening" size={84} x={182} y={337} angle={-42} />
      </Thing>
    </node>
    <PanelBar />
  </node>
);
