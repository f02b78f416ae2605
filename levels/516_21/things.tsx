/** What the money goes into: child 0 is how 大勇 has mended it, child 1 how it ought to be. */
import { Figure, Prop, Thing } from 'art/components';
import { ClipPlayer, type Markup, Mask, Sprite } from 'engine';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import * as art from './drawings';

export const Lamp = (): Markup => (
  <node name="2" x={10} y={400}>
    <LevelTargetItem effectType="jellyCurve" />
    <node name="old">
      <Sprite picture={art.shoelace} y={30} />
      <Thing of="torch" look="on" angle={90} x={20} scale={0.7} />
      <Sprite picture={art.shortTape} y={10} />
    </node>
    <node name="new" y={50}>
      <Sprite picture={art.cord} />
      <Thing of="chandelier" look="on" tone="violet" scale={0.68} />
    </node>
    <node name="rect" width={130} height={110} />
  </node>
);

export const Window = (): Markup => (
  <node name="window" x={-205} y={225} width={220} height={240}>
    <node name="garden" width={220} height={240}>
      <Mask />
      <Thing of="view" look="garden" w={220} h={240} />
      <Sprite picture={art.garden} y={-70} />
      <node name="role" x={46}>
        <Sprite picture={art.slippers} y={-92} />
        <Figure name="outside" who="father" look={art.FATHER} mood="laughing" pose="cheer" y={-200} scale={0.62} active={false} />
      </node>
      <Prop name="bird" of="bird" size={46} x={-180} y={90} active={false} />
    </node>
    <node name="panes">
      <node name="old">
        <Thing of="window" look="bare" w={220} h={240} />
        <Sprite picture={art.umbrella} x={-30} y={34} angle={10} />
        <Sprite picture={art.pizzaBox} x={-56} y={-62} />
        <Sprite picture={art.tape} x={-96} y={-6} />
      </node>
      <node name="newwindow" active={false}>
        <Thing of="window" look="bare" w={220} h={240} />
        <Sprite picture={art.curtains} />
      </node>
    </node>
    <node name="4" width={200} height={200}>
      <LevelTargetItem />
    </node>
  </node>
);

const HOLE = [-56, 30, -36, 56, 0, 48, 34, 60, 58, 30, 48, 4, 62, -26, 26, -52, -8, -42, -40, -54, -62, -20, -50, 2];
const gap = HOLE.flatMap((x, i) => (i % 2 ? [] : { x: x * 0.9, y: (HOLE[i + 1] ?? 0) * 0.9 }));

export const Hole = (): Markup => (
  <node name="5" x={48} y={185}>
    <LevelTargetItem effectType="fill" />
    <node name="old">
      <Thing of="wallHole" look="dark" tone="sand" />
      <node name="peeping">
        <Mask by="forms" forms={[gap]} />
        <Figure name="neighbour" who="neighbour" look={{ hold: { R: art.seedInHand } }} move="eat" y={-242} scale={0.86} watches="nan" />
      </node>
      <Sprite picture={art.tape} x={-62} y={52} />
    </node>
    <Sprite picture={art.theEnd} />
    <node name="rect" width={110} height={100} />
  </node>
);

export const Door = (): Markup => (
  <node name="6" x={268} y={-120}>
    <LevelTargetItem effectType="fill" />
    <Sprite picture={art.doorUpsideDown} />
    <Sprite picture={art.door} />
    <node name="rect" y={170} width={120} height={260} />
  </node>
);

export const Television = (): Markup => (
  <node name="7" x={96} y={-150}>
    <LevelTargetItem interactable={false} />
    <node name="old">
      <Thing of="tv" scale={0.76} />
      <node name="pd" x={-10} y={128}>
        <Sprite name="half" picture={art.halfShow} active={false} />
        <Sprite picture={art.snow} />
      </node>
      <Sprite picture={art.cardboard} y={128} />
    </node>
    <node name="new" active={false}>
      <Thing of="tv" x={-40} scale={1.04} />
      <node name="screen" x={-40} y={174} width={233} height={135}>
        <Mask />
        <node name="show" scale={0.96}>
          <Sprite picture={art.show} />
          <Sprite name="trotter" picture={art.trotter} x={36} y={-62} angle={-30} scale={1.4}>
            <ClipPlayer usual="sway" auto />
          </Sprite>
          <Sprite picture={art.star} />
        </node>
        <node name="live" active={false}>
          <Thing of="view" look="garden" w={240} h={140} />
          <Figure name="onair" who="father" look={art.FATHER} mood="laughing" pose="cheer" y={-178} scale={0.62} shadow={false} />
          <Sprite picture={art.onAir} />
        </node>
      </node>
    </node>
    <node name="rect" y={120} width={130} height={110} active={false} />
  </node>
);

export const Pot = (): Markup => (
  <node name="10" x={-286} y={-190}>
    <LevelTargetItem effectType="jellyCurve" />
    <Sprite picture={art.broomInPot} scale={0.86} />
    <Sprite picture={art.blooming} />
    <node name="rect" y={70} width={60} height={110} />
  </node>
);

export const Clock = (): Markup => (
  <node name="9" x={166} y={316}>
    <LevelTargetItem effectType="jellyCurve" />
    <Sprite picture={art.deadClock} />
    <node name="new">
      <Sprite picture={art.cuckooClock} scale={0.82} />
      <node y={-5} scale={0.62}>
        <Sprite picture={art.shortHand} angle={-60} />
        <Sprite name="longHand" picture={art.longHand} />
        <Sprite picture={art.pin} />
      </node>
    </node>
    <node name="rect" width={90} height={90} />
  </node>
);

export const Sofa = (): Markup => (
  <node name="1" x={-212} y={-405}>
    <LevelTargetItem effectType="jellyCurve" />
    <node name="old">
      <Thing of="sofa" look="torn" tone="grey" w={270} angle={-4} y={6} />
      <Sprite picture={art.books} x={-100} y={-10} />
      <Sprite picture={art.spring} x={-50} y={76}>
        <ClipPlayer usual="sway" auto />
      </Sprite>
      <Sprite picture={art.tape} x={54} y={96} />
    </node>
    <node name="new">
      <Thing of="sofa" tone="teal" w={290} />
      <Sprite picture={art.cushion} x={78} y={74} scale={0.8} />
      <Thing name="dog" of="dog" look="sleeps" x={-50} y={74} scale={0.9} />
      <Figure name="guest" who="neighbour" hold="popcorn" mood="laughing" pose="sitRaise" x={66} y={14} scale={0.74} active={false} />
    </node>
    <node name="rect" y={70} width={200} height={110} />
  </node>
);

export const Mother = (): Markup => (
  <node name="3" x={6} y={-430}>
    <LevelTargetItem interactable={false} />
    <node name="guarding">
      <Figure name="standing" who="mother" look={{ hold: { both: art.extinguisher } }} mood="angry" pose="carry" watches="nan" scale={0.75}>
        <node name="mouth" x={-2} y={385} />
      </Figure>
    </node>
    <node name="resting" active={false}>
      <Thing of="armchair" tone="orange" w={176} />
      <Figure
        name="sitting"
        who="mother"
        look={{ extras: ['earrings', 'shades'] }}
        hold="tropical-drink"
        mood="smug"
        pose="sitRaise"
        y={20}
        scale={0.75}
      >
        <node name="mouth" x={-2} y={352} />
      </Figure>
      <Sprite picture={art.atRest} x={-92} y={-16} />
    </node>
    <node name="rect" y={110} width={90} height={180} active={false} />
  </node>
);

export const Table = (): Markup => (
  <node name="8" x={232} y={-430}>
    <LevelTargetItem effectType="jellyCurve" />
    <node name="old">
      <Sprite picture={art.threeLegs} />
      <Figure name="leg" who="boy" mood="weepy" pose="hang" gaze={[0, 1]} x={80} y={-14} scale={0.52} />
      <Thing of="dish" look="dumplings" x={-10} y={182} scale={0.8} />
    </node>
    <node name="new">
      <Figure name="eating" who="boy" mood="stuffed" hold="dumpling" move="eat" x={-36} y={42} scale={0.66} shadow={false} />
      <Sprite picture={art.fourLegs} />
      <Thing of="dish" look="lastDumpling" x={54} y={122} scale={0.62} />
    </node>
    <node name="rect" y={90} width={180} height={130} />
  </node>
);
