import { Figure, Prop, Room, Thing } from 'art/components';
import { Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import { beam, bill, door, form, gloom, names, sheet, threshold } from './drawings';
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
    <Sprite name="dooreff" picture={beam} x={2} y={-98} />
    <node name="role1">
      <Figure name="guard" who="guard" mood="smug" hold={{ L: 'clipboard' }} pose="offer" x={-200} y={-260} />
      <Figure who="charmer" look={{ ...WOLF, hat: 'party' }} mood="shocked" pose="cheer" x={200} y={-240}>
        <Prop of="top-hat" size={90} y={400} angle={-8} />
        <Prop of="billed-cap" size={90} y={446} angle={4} />
      </Figure>
    </node>
    <node name="role2" active={false}>
      <Room
        wall={[
          { is: 'stripes', w: 360 },
          { is: 'bricks', tone: 'violet' },
        ]}
        floor="planks"
        carpet={null}
        light="evening"
      >
        <Thing of="pendant" x={-180} y={380} />
        <Sprite picture={gloom} />
        <Sprite picture={threshold} y={-330} />
        <Sprite picture={door} y={-330} />
        {names.map((name, i) => (
          <Sprite picture={sheet(name)} x={82 + (i % 3) * 100} y={344 - Math.floor(i / 3) * 108} angle={((i * 5) % 7) - 3} />
        ))}
      </Room>
      <Thing of="dog" look="sits" x={-88} y={-196} scale={1.1} />
      <Figure name="eater" who="girl" hold={{ R: 'dumpling' }} mood="laughing" pose="cheer" x={-224} y={-252} scale={1.04} />
      <Thing of="table" w={312} x={-188} y={-376}>
        <Thing of="steamer" look="dumplings" x={-64} y={150} />
        <Thing of="dish" look="empty" x={90} y={150} scale={0.8} />
        <Prop of="dumpling" size={70} x={90} y={156} />
      </Thing>
      <node name="poster" y={-20} width={690} height={660} />
      <Figure name="clerk" who="charmer" look={{ ...WOLF, hat: 'official' }} mood="weepy" hold={{ R: 'pen' }} x={190} y={-336} />
      <Thing of="table" w={300} x={190} y={-396}>
        <Sprite picture={form} x={-20} y={144} scale={1.3} />
        <Prop of="dumpling" size={64} x={108} y={150} />
      </Thing>
    </node>
    <PanelBar />
  </node>
);
