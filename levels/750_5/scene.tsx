/*
 * Builds the whole level as one tree: the camp with its people, the two falling boxes, the copter
 * and the tree, and above that the narrator's bubble and both endings. Much of it starts inactive
 * and waits to be switched on. Node names serve as addresses for the cues and for the paths
 * between nodes, so they are more than labels.
 */
import { Figure, Nature, Thing } from 'art/components';
import { SpeechBubble } from 'art/components/ui/SpeechBubble';
import { ClipPlayer, clip, Particles, Sprite } from 'engine';
import { LevelRoot } from 'kits/story/LevelRoot';
import { Pair } from 'kits/swap/Pair';
import { Girl, Goods, Mother } from './camp';
import { lv750_5_LevelCtrl as LevelCtrl } from './controller';
import { Copter } from './copter';
import { eagerTree, moneyTree, oneCoin, parachute, stone } from './drawings';
import { Lost, snow, Won } from './ending';
import { Parcel } from './Parcel';

/** Up and down the meadow, where there may be a signal. */
const search = clip({ x: { 0: -250, 1.3: 250, 2.6: -250 }, scaleX: { 1.28: 1, 1.32: -1, 2.58: -1, 2.6: 1 } }, { loops: true });

/**
 * The paths to the takers begin with "..", so a box has to stand beside the pair under the same
 * parent. Its load needs no offset, because the parachute is drawn with the middle of its load at
 * (0, 0).
 */
const Box = ({ name, x }: { name: string; x: number }) => (
  <node name={name} active={false} x={x}>
    <Parcel takers={['../pair/nvren/rect', '../pair/xiaohai/rect']} />
    <Sprite picture={parachute} scale={0.8} />
    <node name="load">
      <Goods />
    </node>
    <node name="rect" width={120} height={140} />
  </node>
);

/**
 * The number 152 ties three things together: the stones, the distance in the pair, and the x of
 * both boxes. If one of them changes alone, parcels come down beside the people. The calm and the
 * eager tree share one node, whose anchor is at its foot like that of the drawings, so that one
 * can replace the other on the spot.
 */
export const scene = (
  <LevelRoot name="750_lv_5" panel="750_5">
    <LevelCtrl />
    <node name="camp">
      <Nature land="mountain" light="evening" bare />
      <Thing name="bear" of="bear" x={-300} y={-60} scale={0.42} />
      <node name="nanren" y={-170}>
        <ClipPlayer clips={{ search }} auto />
        <Figure name="father" who="father" move="run" hold={{ R: 'mobile-phone' }} mood="scared" facing="right" scale={0.56} />
      </node>
      {[-152, 152].map((x) => (
        <Sprite picture={stone} x={x} y={-330} />
      ))}
      <node name="pair">
        <Pair apart={152} seconds={0.1} />
        <Girl name="xiaohai" y={-330} />
        <Mother name="nvren" y={-330} />
      </node>
      <Box name="box1" x={-152} />
      <Box name="box2" x={152} />
      <Copter name="copter" y={400} scale={0.8} />
      <Particles name="snow" of={snow} active={false} y={900} />
      <node name="middle" y={-120} />
      <node name="field" width={720} height={1800} />
      <node name="flower" x={-262} y={-560} width={200} height={270} anchorY={0}>
        <Sprite name="calm" picture={moneyTree} />
        <Sprite name="eager" picture={eagerTree} active={false} />
      </node>
      <Sprite name="coin" picture={oneCoin} active={false} />
    </node>
    <SpeechBubble name="gudie" active={false} form="narrator" text="点一下，换位置" y={-582} />
    <Won />
    <Lost />
  </LevelRoot>
);
