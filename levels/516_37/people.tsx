import { Figure, Nature, Prop, Thing, Worn } from 'art/components';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { Spans } from 'kits/drag/Spans';
import * as art from './drawings';
import { OTHERS, WAYS } from './tools';

const OWNER = { hat: 'crown', dyes: { main: 'pink', second: 'cream' } } as const;

const KICKS = {
  isCopied: false,
  grows: 1,
  misses: 'home',
  after: 'back',
  hits: 'boxes',
  missSound: '',
  liftSound: '',
  onto: WAYS,
  isFirstOnly: true,
  refusedBy: OTHERS,
} as const;

/** On all that she has to deliver. */
export const Courier = (): Markup => (
  <>
    <Figure name="player" who="mother" look={art.COURIER} mood="happy" pose="hips" shadow={false} x={-250} y={-262} scale={0.84} />
    <node name="tower" x={-250} y={-140}>
      {/* Whoever takes a box leaves the pile under her. */}
      <Sprite picture={art.tower} y={-28} />
      <Sprite name="boxes" picture={art.tower} y={-28}>
        {/* Nobody gets one before the gate is open, and the guard says so. */}
        <Draggable shownAs="noodles" refusedBy={[...WAYS, 'role2']} lifts="moved" liftSound="" missSound="" isCentred isSecret comes={false} />
      </Sprite>
      <Sprite name="bent" picture={art.bent} x={-34} y={4}>
        <Draggable {...KICKS} lifts="moved" isCentred isSecret />
      </Sprite>
    </node>
    <Prop name="noodles" of="takeout-box" size={108} isCentred active={false} />
    <Sprite name="leg" picture={art.thigh} x={-212} y={-134}>
      <Spans to="../legrect" />
      {/* Whoever takes her by the trousers has her by the foot. */}
      <Draggable {...KICKS} lifts="moved" isCentred isSecret />
    </Sprite>
    <Sprite name="swollen" picture={art.swollen} x={-246} y={-150} scaleY={0} active={false} />
    <Sprite name="legrect" picture={art.foot} x={-212} y={-354}>
      <Draggable {...KICKS} liftsEarly />
    </Sprite>
  </>
);

/** The customer has ordered, and waits. */
export const Owner = (): Markup => (
  <node name="role2" x={292} y={-150}>
    <Figure name="granny" who="granny" costume="pyjamas" look={OWNER} mood="happy" pose="carry" facing="left" scale={0.6}>
      <Prop of="chopsticks" size={120} isCentred x={64} y={12}>
        <Worn on="chest" />
      </Prop>
      <Thing of="bowl" look="empty" y={-46}>
        <Worn on="chest" />
      </Thing>
    </Figure>
  </node>
);

/** His rules are rules, also when he sleeps. */
export const Booth = (): Markup => (
  <node name="booth" x={-284} y={172}>
    <Sprite picture={art.booth} />
    <Figure name="sleeper" who="guard" mood="asleep" shadow={false} x={-22} y={-142} scale={0.46} />
    <node name="bomb" x={28} y={-44} active={false}>
      <Thing name="10" of="roundBomb" scale={0.44}>
        <Draggable onto={WAYS} isFirstOnly refusedBy={OTHERS} grows={2} liftSound="" />
      </Thing>
    </node>
    {/* Beside his cap, and lit: above it in the dark it looks like another hat. */}
    <Thing name="lamp" of="pendant" look="on" tone="red" x={24} y={86} scale={0.5} />
    <Sprite name="front" picture={art.boothFront} />
    <Sprite name="curtain" picture={art.blind} y={86} />
  </node>
);

/** The finest gate in the country has no door, and never needed one. */
export const Ending = (): Markup => (
  <node name="ending" active={false}>
    <Nature land="mountain" light="afternoon" bare />
    <Sprite picture={art.grass} y={-60} />
    <Sprite picture={art.gate} x={30} y={120} scale={1.12} />
    <Sprite picture={art.smoke} x={30} y={-110} scale={1.1}>
      <ClipPlayer usual="float" auto />
    </Sprite>
    <Figure who="mother" look={art.COURIER} mood="shocked" pose="shrug" shadow={false} x={-214} y={-404} scale={1.05} />
    <Sprite picture={art.tower} x={-214} y={-292} scale={1.1} />
    <Sprite picture={art.endless} x={-180} y={-244} />
    <Figure who="granny" costume="pyjamas" look={OWNER} mood="laughing" pose="carry" x={222} y={-440} scale={1.3}>
      <Prop of="steaming-bowl" size={130} isCentred y={30}>
        <Worn on="chest" />
      </Prop>
    </Figure>
    <Thing of="sheep" look="startled" x={10} y={-440} scale={0.9} />
    <Sprite picture={art.receipt} x={10} y={-236} scale={0.94} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
