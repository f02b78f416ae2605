/*
 * Builds the whole stage of the level as one tree, in which later nodes are painted over earlier
 * ones. The play area comes first, the opening scene lies over it with its own copies of the hall
 * and both roles, and the two hidden outcomes, lost and end, follow. LevelCtrl gets the nodes it
 * works with by name, so a node renamed in the tree has to be renamed there too. Each clip is
 * handed to a ClipPlayer inside the node it moves; where that is done in shorthand, the constant's
 * name is also the clip's name.
 */
import { Figure, Prop, Thing, Worn } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { Outline } from 'kits/drag/hits';
import { LevelRoot } from 'kits/story/LevelRoot';
import { Dream } from 'kits/story/Speech';
import { PanelBar } from 'panel/TimeHintPanel';
import { lv516_32_LevelCtrl as LevelCtrl } from './controller';
import * as art from './drawings';
import type { gifts } from './gifts';
import { Stranded } from './stranded';

/**
 * A small push back to 60, then off to the left until 1.5 s. The key at 1.55 s puts her at 420
 * within 0.05 s, from beyond one side to beyond the other, so she seems to go round and come in
 * again from the right. Move the two keys apart and she would be seen racing across the picture.
 * Angle and x both end on 0, which leaves nothing askew.
 */
const sails = clip(
  { x: { 0.5: [60, 'sineIn'], 1.5: [-760, 'sineIn'], 1.55: 420, 2.5: [0, 'sineOut'] }, angle: { 0.5: 3, 1: -4, 1.5: 3, 2: -3, 2.5: 0 } },
  { onTop: true },
);
/**
 * The same way round as sails, but to the right: she draws back to -60, is gone at 760 and returns
 * from -420.
 */
const rolls = clip(
  { x: { 0.3: [-60, 'sineOut'], 1.1: [760, 'sineIn'], 1.15: -420, 2: [0, 'sineOut'] }, angle: { 0.3: 6, 1.1: -8, 2: 0 } },
  { onTop: true },
);
/**
 * As rolls, with height added. She leaves at 240 and, while out of sight between 0.9 and 0.95 s,
 * is lifted to 360, so she comes back in higher than she went and has something to fall from. Only
 * y bounces at the end; x merely slows down, or she would jolt sideways too.
 */
const rockets = clip(
  {
    x: { 0.3: [-50, 'sineOut'], 0.9: [760, 'quadIn'], 0.95: -480, 1.7: [0, 'quadOut'] },
    y: { 0.3: 0, 0.9: 240, 0.95: 360, 1.7: [0, 'bounceOut'] },
    angle: { 0.3: 8, 0.9: -24, 0.95: -20, 1.7: 0 },
  },
  { onTop: true },
);
/**
 * The long johns start inactive in the scene, so the clip itself switches them on at 0 and then
 * lets them grow from a tenth of their height to the whole in 0.8 s.
 */
const knits = clip({ active: { 0: true }, scaleY: { 0: 0.1, 0.8: [1, 'sineInOut'] } }, { onTop: true });
/**
 * The sign of way mirrors the flight. With -1, used for thrownL, a thing starts at 190, turns one
 * and a half times and ends at -260, on the side of role1; with 1 it goes from -190 to 260. The
 * top of the arc, 620, comes at 0.4 s, half of the way. The thing shrinks to 0.4 and is switched
 * off at 0.8 s, so it needs no hiding afterwards.
 */
const thrown = (way: 1 | -1) =>
  clip(
    {
      active: { 0: true, 0.8: false },
      x: { 0: -190 * way, 0.8: 260 * way },
      y: { 0: 330, 0.4: [620, 'quadOut'], 0.8: [420, 'quadIn'] },
      angle: { 0.8: 540 * way },
      scale: { 0.8: 0.4 },
    },
    { onTop: true },
  );
/**
 * 920 in 9 s, about 102 a second. Both ends lie beyond the sides, so the leap back at the start of
 * a new round is not seen.
 */
const circles = clip({ x: { 0: -460, 9: 460 } }, { loops: true });

/** In the order in which they turn up. */
const ITEMS = {
  tub: <Sprite picture={art.tub} />,
  board: <Prop of="skateboard" size={140} isCentred />,
  phones: <Prop of="headphone" size={130} isCentred />,
  cup: <Thing of="thermosCup" look="open" y={-62} scale={1.1} />,
  rocket: <Thing of="rocketPack" />,
  bird: <Sprite picture={art.birdcage} y={-82} scale={0.82} />,
  yarn: <Prop of="yarn" size={130} isCentred />,
  game: <Prop of="video-game" size={140} isCentred />,
  coat: <Sprite picture={art.coat} />,
  guitar: <Prop of="guitar" size={160} isCentred />,
} satisfies Record<keyof typeof gifts, Markup>;

/**
 * Stands both in the play area and in the opening scene, so that nothing shifts when the one gives
 * way to the other. Its node is called board, and so are a gift and a wish further down: the name
 * alone does not tell which is meant, the parent does.
 */
const Hall = (): Markup => (
  <>
    <Sprite picture={art.hall} />
    <node name="board" x={0} y={396}>
      <Sprite picture={art.board} />
      <Sprite name="gone" picture={art.gone} active={false} />
    </node>
  </>
);

/** From the wheels to the bun, with a hand held out, and the cloud above with what is wished for; beside the head begins the desk. What is only pushed aside lies at their feet. */
const REACH = [
  { x: -155, y: -40 },
  { x: -115, y: -40 },
  { x: -115, y: -140 },
  { x: 115, y: -140 },
  { x: 115, y: -40 },
  { x: 155, y: -40 },
  { x: 155, y: 215 },
  { x: 112, y: 225 },
  { x: 112, y: 475 },
  { x: 160, y: 475 },
  { x: 160, y: 625 },
  { x: -160, y: 625 },
  { x: -160, y: 475 },
  { x: -112, y: 475 },
  { x: -112, y: 225 },
  { x: -155, y: 215 },
];

/**
 * The order within a role matters: tubBack comes before the figure and tubFront after it, so she
 * sits in the tub and not behind it, while jets and deck stay behind granny. Both roles share
 * REACH, which is the same left and right. It is 160 wide to each side at most, so around -200 and
 * 200 the outlines end at -40 and 40 and leave a gap of 80 between them. The gifts become nodes in
 * the order of ITEMS, each hidden and with its own two flights; ITEMS must have exactly the keys
 * of gifts, or it does not compile.
 */
export const scene = (
  <LevelRoot name="516_lv_32" panel="516_32" shelf={false}>
    <LevelCtrl role1Node="role1" role2Node="role2" items="items" startScene="startScene" end="end" music="lv516_32_bgm" />
    <Hall />
    <Thing name="cooler" of="airConditioner" x={246} y={446} scale={0.86} />
    <Figure name="guard" who="guard" mood="bored" y={-60} scale={0.7} />
    <Sprite name="desk" picture={art.desk} y={-64} />
    <Sprite name="ownerless" picture={art.ownerless} y={206} angle={-10} active={false} />
    <Sprite picture={art.belt} y={-96} />
    <Thing name="cat" of="cat" look="sleeps" y={-100} scale={0.6}>
      <ClipPlayer clips={{ circles }} auto />
    </Thing>
    <Sprite name="bill" picture={art.poster} x={-210} y={326} active={false} />
    <node name="role1" x={-200} y={-290}>
      <Outline corners={REACH} />
      <ClipPlayer clips={{ rolls, rockets }} />
      <Thing name="jets" of="rocketPack" look="cold" y={180} scale={1.5} active={false} />
      <Sprite name="deck" picture={art.deck} y={6} active={false} />
      <Figure name="granny" who="granny" costume="hoodie" look={{ extras: ['glasses'], shoes: 'sneaker' }} mood="sad" y={16} scale={1.14}>
        <Prop name="headphones" of="headphone" size={196} isCentred y={70} active={false}>
          <Worn on="face" />
        </Prop>
        <Prop name="console" of="video-game" size={110} isCentred y={16} active={false}>
          <Worn on="chest" />
        </Prop>
        <Prop name="axe" of="guitar" size={230} isCentred x={16} y={10} angle={-14} active={false}>
          <Worn on="chest" />
        </Prop>
      </Figure>
    </node>
    <node name="role2" x={200} y={-290}>
      <Outline corners={REACH} />
      <ClipPlayer clips={{ sails }} />
      <Sprite name="tubBack" picture={art.tubBack} active={false} />
      <Figure name="young" who="heroine" costume="pyjamas" look={{ hair: 'bun' }} mood="sad" y={16} scale={1.08}>
        <Sprite name="flowers" picture={art.flowers} y={46} active={false}>
          <Worn on="chest" />
        </Sprite>
        <Sprite name="longJohns" picture={art.longJohns} active={false}>
          <ClipPlayer clips={{ knits }} />
          <Worn on="face" />
        </Sprite>
        <Thing name="mug" of="thermosCup" look="open" y={-20} scale={0.82} active={false}>
          <Worn on="thingL" />
          <Sprite picture={art.berries} y={94} />
        </Thing>
        <node name="birdcage" y={-130} active={false}>
          <Worn on="thingR" />
          <Sprite picture={art.birdcage} scale={0.74} />
        </node>
      </Figure>
      <Sprite name="tubFront" picture={art.tubFront} active={false} />
    </node>
    <Thing name="greenCase" of="suitcase" look="bursting" x={-236} y={-600} scale={1.5} />
    <Thing name="redCase" of="suitcase" look="bursting" tone="coral" x={40} y={-620} scale={1.3} />
    <node name="items" y={-400}>
      {Object.entries(ITEMS).map(([name, picture]) => (
        <node name={name} width={176} height={176} active={false}>
          <ClipPlayer clips={{ thrownL: thrown(-1), thrownR: thrown(1) }} />
          {picture}
        </node>
      ))}
    </node>
    <node name="wishes">
      <Sprite name="board" picture={art.wantsBoard} x={-246} y={260}>
        <Dream of="role1/granny" />
      </Sprite>
      <Sprite name="tub" picture={art.wantsTub} x={246} y={260}>
        <Dream of="role2/young" />
      </Sprite>
    </node>
    <node name="startScene">
      <Hall />
      <Figure
        name="role1"
        who="granny"
        costume="hoodie"
        look={{ extras: ['glasses'], shoes: 'sneaker' }}
        mood="shocked"
        move="run"
        x={-250}
        y={-400}
        scale={1.2}
      >
        <Thing of="suitcase" y={-100}>
          <Worn on="thingL" />
        </Thing>
      </Figure>
      <Figure
        name="role2"
        who="heroine"
        costume="pyjamas"
        look={{ hair: 'bun' }}
        mood="shocked"
        move="run"
        facing="left"
        x={250}
        y={-400}
        scale={1.2}
      >
        <Thing of="suitcase" tone="coral" y={-100}>
          <Worn on="thingL" />
        </Thing>
      </Figure>
      <Sprite picture={art.wantsBoard} x={-226} y={250} scale={1.2} />
      <Sprite picture={art.wantsTub} x={216} y={250} scale={1.2} />
      <Sprite name="boom" picture={art.bang} y={-120} scale={1.5} active={false} />
      <PanelBar shelf={false} />
    </node>
    <Stranded />
    <node name="end" active={false}>
      <Sprite picture={art.hall} />
      <node name="left" x={-340} y={640} />
      <node name="right" x={340} y={640} />
      <Figure name="guard2" who="guard" mood="angry" pose="cheer" y={-190} scale={1.1} active={false} />
      <Sprite name="homework" picture={art.homework} y={270} active={false} />
      <node name="band" y={-80} scale={0.93} />
      <node name="poster" y={85} width={700} height={1050} />
      <PanelBar shelf={false} />
    </node>
  </LevelRoot>
);
