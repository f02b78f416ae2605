/** Where a dragon keeps what is not hers. */
import { Thing } from 'art/components';
import { ClipPlayer, clip, type Markup, type Picture, Sprite } from 'engine';
import { Cover } from 'kits/find/Cover';
import { SpotCom } from 'kits/find/entities';
import * as art from './cave';
import { Dragon } from './dragons';
import * as gold from './gold';

interface Plan {
  name: string;
  x: number;
  y: number;
  picture: Picture;
  scale?: number;
  active?: boolean;
}
/** Gold: it can be taken as soon as it is seen. */
const Gold = ({ active = false, ...node }: Plan): Markup => (
  <Sprite {...node} active={active}>
    <SpotCom />
  </Sprite>
);

export const Window = (): Markup => [
  <Sprite picture={gold.view} x={-240} y={330} />,
  <Gold name="range_5" picture={gold.range} x={-240} y={330} />,
  <Thing name="drawn" of="curtain" look="open" tone="red" x={-240} y={482} w={232} h={300} active={false} />,
  <Thing name="curtain" of="curtain" look="closed" tone="red" x={-240} y={482} w={232} h={300}>
    <Cover way="vanishes" sound="lv306_curtain" shows={['../range_5', '../drawn']} />
  </Thing>,
];

/** No other sock hangs before the toes of the last one. */
const TO_THE_HOLE = { width: 120, anchorX: 0.35 };
/** From the bowl up to the cord on the ceiling. */
const CORD = 150;
export const Hanging = (): Markup => [
  <node name="lamp_2" x={0} y={420} width={220} height={130}>
    <SpotCom />
    {/* It swings from the end of its cord. */}
    <node name="lamp" y={CORD}>
      <Sprite name="full" picture={gold.fullLamp} y={-CORD} />
      <Sprite name="empty" picture={gold.lamp} y={-CORD} active={false} />
    </node>
  </node>,
  <Sprite name="nook" picture={gold.nook} x={242} y={392} active={false} />,
  <Gold name="niche_9" picture={gold.niche} x={242} y={392} />,
  <Sprite name="family" picture={art.family} x={242} y={392} angle={-7}>
    <Cover way="tips" shows={['../nook', '../niche_9']} />
  </Sprite>,
  <Sprite picture={art.rope} x={0} y={286} />,
  [gold.fat, gold.fat, gold.holed].map((picture, i) => (
    <node name={`sock_6${i + 1}`} x={-84 + i * 84} y={204} height={130} {...(i < 2 ? { width: 84 } : TO_THE_HOLE)}>
      <SpotCom />
      <node name={`red${i + 1}`}>
        <Sprite name="fat" picture={picture} />
        <Sprite name="limp" picture={gold.limp} active={false} />
      </node>
    </node>
  )),
];

export const Bed = (): Markup => (
  <node name="bed" x={-204} y={-130}>
    <Thing of="bed" look="empty" tone="walnut" scale={0.74} />
    <Gold name="sleeper_1" picture={gold.sleeper} x={0} y={52} />
    <Sprite name="quilt" picture={gold.lid} x={4} y={56}>
      <Cover way="fades" sound="lv316_scatter" shows={['../sleeper_1']} />
    </Sprite>
  </node>
);

export const Walls = (): Markup => [
  <Sprite name="pit" picture={gold.pit} x={36} y={70} active={false} />,
  <Gold name="hole_7" picture={gold.hole} x={36} y={70} />,
  <Sprite name="wall" picture={art.patch} x={36} y={70}>
    <Cover isLocked way="vanishes" sound="lv306_stoneBreak" shows={['../pit', '../hole_7']} />
  </Sprite>,
  <Thing name="steamer" of="steamer" look="shut" x={36} y={-150}>
    <Cover look="buns" sound="lv316_open_cabinet" shows={['../dumplings_10']} />
  </Thing>,
  // With the basket: that is where the finger still is.
  <node name="dumplings_10" x={36} y={-66} width={140} height={140} anchorY={0.66} active={false}>
    <SpotCom />
    <Sprite picture={gold.dumplings} />
  </node>,
];

/** One clip, so that a second knock begins it anew instead of being cut short by the end of the first. */
const whispers = clip({ active: { 0: true, 1.4: false }, scale: { 0: 0.5, 0.16: [1, 'backOut'] }, opacity: { 0: 255, 1.1: 255, 1.4: 0 } });

export const Wardrobe = (): Markup => (
  <node name="closet" x={240} y={-150}>
    <Thing name="wardrobe" of="wardrobe" look="closed" scale={0.92}>
      <Cover look="open" sound="lv306_doorOpenLock" shows={['../inside']} hides={['./tip']} />
      <Sprite name="tip" picture={art.tip} x={4} y={65} scale={1.08} />
    </Thing>
    <node name="inside" active={false}>
      <Dragon name="father" who="father" costume="pyjamas" mood="scared" pose="hush" x={0} y={20} scale={0.72} />
      {/* Up to his chest: a finger is on his lips. */}
      <Gold name="lap_3" picture={gold.hoard} x={0} y={24} scale={0.8} active />
      {/* A green finger on a green face says nothing. */}
      <Sprite picture={art.hush} x={-62} y={268} angle={8} />
    </node>
    <Sprite name="hush" picture={art.hush} y={210} active={false}>
      <ClipPlayer clips={{ whispers }} />
    </Sprite>
  </node>
);

export const Front = (): Markup => [
  <node name="pig" x={-258} y={-452}>
    <Gold name="heirs_8" picture={gold.heirs} x={0} y={0} />
    <Sprite name="piglet" picture={gold.piglet} x={62} y={-6} active={false} />
    <Sprite name="sherds" picture={gold.sherds} active={false} />
    <Sprite name="bank" picture={gold.bank}>
      <Cover isLocked way="vanishes" sound="lv306_jarBreak" shows={['../heirs_8', '../piglet', '../sherds']} />
    </Sprite>
  </node>,
  <Gold name="few_4" picture={gold.few} x={170} y={-450} />,
  <Thing name="dog" of="dog" look="sleeps" x={170} y={-452} scaleX={-0.95} scaleY={0.95}>
    <Cover moves={{ x: 92, y: 130 }} sound="lv306_34_dog" shows={['../few_4']} />
    <Sprite name="horns" picture={art.horns} x={26} y={36} angle={-5} />
  </Thing>,
];
