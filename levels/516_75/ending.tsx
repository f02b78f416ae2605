import { Figure, Nature, Prop, Thing } from 'art/components';
import { PanelBar } from 'panel/TimeHintPanel';

export const GRANNY = { hat: 'horns', dyes: { main: 'red', second: 'red' } } as const;
export const GRANDPA = { hat: 'halo', outfit: 'sage', dyes: { main: 'sky', legs: 'sky', second: 'white' } } as const;

/** Two spoons wait for him, one from each side; his seat is free. */
export const Won = () => (
  <node name="won">
    <Nature land="mountain" light="morning" />
    <Figure name="wonMother" who="mother" pose="hips" mood="calm" y={-90} />
    <Figure name="wonGranny" who="granny" look={GRANNY} mood="love" pose="offer" hold={{ R: 'spoon' }} x={-215} y={-150} />
    <Figure name="wonGrandpa" who="grandpa" look={GRANDPA} mood="love" pose="offer" facing="left" hold={{ R: 'spoon' }} x={215} y={-150} />
    <Thing of="table" w={690} y={-330}>
      <Prop of="pot-of-food" size={110} x={-260} y={150} />
      <Prop of="poultry-leg" size={80} x={-170} y={150} />
      <Prop of="peach" size={80} x={170} y={150} />
      <Prop of="teapot" size={110} x={260} y={150} />
    </Thing>
    <node name="chair" y={-440} />
    <PanelBar />
  </node>
);

/** His father has been waiting for this. */
export const Lost = () => (
  <node name="lost">
    <Figure name="taiyi" who="father" mood="happy" pose="cheer" x={720} y={-390} />
    <Prop name="star" of="star" active={false} isCentred size={70} x={-60} y={385} />
  </node>
);
