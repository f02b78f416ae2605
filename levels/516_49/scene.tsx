/*
 * Puts the level together and gives the controller, trials and reactions the names they work with.
 * What comes later in the tree lies in front, so the order of the parts is part of the picture.
 * The two endings and the father are there from the start, but hidden or out of sight.
 */
import { Figure, Nature, Prop, Thing, Worn } from 'art/components';
import { Label, ProgressBar, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { Outline } from 'kits/drag/hits';
import { LevelRoot } from 'kits/story/LevelRoot';
import { Accusation, Alone, Verdicts } from 'kits/suspects/parts';
import { Bear } from './bears';
import { lv516_49_LevelCtrl as LevelCtrl } from './controller';
import * as art from './drawings';
import { Father, Hungry, Spring } from './ending';

/** What is seen of the quilt; at its foot the boy looks in. */
const CLOTH = [
  { x: -350, y: 90 },
  { x: 350, y: 90 },
  { x: 350, y: -100 },
  { x: -350, y: -100 },
];
/**
 * Spread into all six things on the sledge; the name is the key of the boy's reactions in
 * `refusals`. The book and the exam also list him in their `onto`.
 */
const REFUSED = { refusedBy: ['boy'] };

/**
 * The bears stand between pillows and quilt, and the snow in front hides the foot of the bed, so
 * standing figures seem to lie in it. Moving one of these parts breaks that. `of={8}` matches the
 * eight trials. `hers` starts inactive, and `accused` shows it when the right-hand bear is rightly
 * caught. The names of the draggables are the `drops` of the trials, while `hand/rect` and
 * `broadcast` are their `taps`. `paper` is the card which the exam opens.
 */
export const scene = (
  <LevelRoot name="516_lv_49" panel="516_49" shelf={false}>
    <LevelCtrl music="lv516_49_bgm" left="left" right="right" btns="btns" prison="prison" ProgressBar="sign" />
    <Nature name="hill" land="snow" light="night" bare />
    <Sprite picture={art.inWinter} />
    <Verdicts
      of={8}
      gap={82}
      y={234}
      right={[<Sprite picture={art.snowman} />, <Sprite name="hers" picture={art.herScarf} active={false} />]}
      wrong={<Sprite picture={art.emptyPot} />}
    />
    <Sprite name="pillows" picture={art.pillows} y={64} />
    <Sprite name="broadcast" picture={art.horn} x={20} y={116} />
    <Bear name="left" who="guard" x={-172} y={-288} />
    <Bear name="right" who="neighbour" x={172} y={-262} />
    <Sprite name="quilt" picture={art.quilt} y={-120}>
      <Outline corners={CLOTH} />
    </Sprite>
    <Sprite picture={art.snow} y={-236} />
    <Figure name="boy" who="boy" look={art.FUR} mood="cheeky" pose="receive" y={-452} scale={1.12}>
      <node name="hand">
        <Worn on="handL" />
        <Sprite name="lefthand" picture={art.paw} />
        <node name="rect" width={100} height={100} />
      </node>
    </Figure>
    <Sprite picture={art.sledge} y={-402} />
    <Prop name="camera" of="camera" size={104} x={-292} y={-414}>
      <Draggable {...REFUSED} />
    </Prop>
    <Prop name="receiver" of="telephone-receiver" size={96} x={-190} y={-414}>
      <Draggable {...REFUSED} />
    </Prop>
    <Thing name="soup" of="bowl" look="soup" shine={1} x={46} y={-414} scale={0.86}>
      <Draggable {...REFUSED} />
    </Thing>
    <Thing name="blanket" of="quilt" shine={1} x={-84} y={-414} scale={0.66}>
      <Draggable {...REFUSED} />
    </Thing>
    <Prop name="book" of="open-book" size={108} x={172} y={-418}>
      <Draggable {...REFUSED} />
    </Prop>
    <Sprite name="exam" picture={art.smallCard} x={286} y={-366}>
      <Draggable {...REFUSED} />
    </Sprite>
    <Sprite picture={art.fir} x={-300} y={-700} scale={1.1} />
    <node name="sign" x={10} y={-590} scale={1.35}>
      <ProgressBar bar="./bar" />
      <Sprite picture={art.pole} />
      <Sprite name="bar" picture={art.filling} kind="filled" y={18} />
      <Label name="lbl" size={34} y={18} />
    </node>
    <Alone name="paper">
      {/* A tap beside it puts it away as well. */}
      <node name="card" width={720} height={2400}>
        <Sprite picture={art.card} y={60}>
          <Thing of="dish" look="lastDumpling" shine={1} y={-150} />
        </Sprite>
      </node>
    </Alone>
    <Accusation caption="装睡！" x={226} y={-264} w={190} />
    <Spring />
    <Hungry />
    <Father />
  </LevelRoot>
);
