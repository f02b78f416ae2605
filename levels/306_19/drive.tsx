/** In her car. The mirror is as wide as the stage, so that nothing gets lost. */
import { Figure, OnTrack, onRoad, Road, Thing } from 'art/components';
import { type Markup, Mask, Sprite } from 'engine';
import { Scene } from 'kits/find/Scene';
import { Guises } from 'kits/story/Guises';
import { BubbleAt } from 'kits/story/Speech';
import * as art from './car';
import { nothing, rolled } from './road';

/** How large the mirror shows what is behind, and where; whoever looks into it comes as near as that. */
export const MIRRORED = { x: -127, y: 386, scale: 0.57 } as const;
const MIRROR = { y: 352, width: art.MIRROR.w, height: art.MIRROR.h };

/** Somebody rolls up the road; the car has just come from there. */
export const Theft = ({ children }: { children?: Markup }): Markup => [
  <Road side="country" light="evening" />,
  <Sprite name="gap" picture={nothing(0.9, 1.65)} />,
  <node name="robbery">
    <Sprite name="bale" picture={rolled} x={0} y={-12} />
    {children}
    <Figure name="thief" who="boss" costume="worker" view="back" pose="lean" x={-130} y={-250} scale={1.15}>
      <Guises of={{ caught: { view: 'front', mood: 'winking', pose: 'shrug' } }} />
    </Figure>
  </node>,
];

const Glass = (): Markup => (
  <node name="mirror" {...MIRROR}>
    <node name="glass" width={MIRROR.width} height={MIRROR.height}>
      <Mask />
      <node name="view" x={MIRRORED.x} y={MIRRORED.y - MIRROR.y} scale={MIRRORED.scale}>
        <Theft />
      </node>
      <Sprite picture={art.seat} />
      <Figure name="driver" who="teacher" mood="bored" x={212} y={-376} scale={1.2}>
        <BubbleAt place="scenes/drive/words" firm />
      </Figure>
    </node>
    <Sprite picture={art.mirror} />
  </node>
);

/** From far away it comes nearer, and behind it there is nothing. */
const Checkpoint = (): Markup => (
  <node name="stop" y={240} active={false}>
    <Sprite picture={nothing(1.44, 30)} y={-240} />
    <Sprite name="barrier" picture={art.barrier} y={-372} />
    <Sprite name="cow" picture={art.cow} x={-226} y={-420} />
  </node>
);

/** How fast she drives at first: slowly enough to read the sign while she speaks of it. */
export const OUTING = 0.8;
/** Its lane, and so far away that the car stops in front of it. */
const SIGN = [-1.15, 3.62] as const;

export const Drive = () => (
  <Scene name="drive" isFirst>
    <Road name="road" side="country" light="evening" speed={OUTING}>
      <node name="signs" {...onRoad(...SIGN)} width={260} height={250} anchorY={0}>
        <OnTrack lane={SIGN[0]} far={SIGN[1]} again />
        <Sprite name="ahead" picture={art.ahead} y={190} />
        <Sprite name="once" picture={art.once} y={190} active={false} />
      </node>
    </Road>
    {/* On the left it would hide the sign. */}
    <Sprite name="van" picture={art.vanShut} {...onRoad(0.55, 1.8)} scale={0.84} />
    <Checkpoint />
    <node name="cabin">
      {/* A little wider than the screen: it shakes when she brakes. */}
      <Thing of="dashboard" y={-690} scaleX={1.05} />
      <Sprite name="books" picture={art.books} x={108} y={-420} />
      <Thing name="wheel" of="steeringWheel" x={-150} y={-640} scale={1.5} />
      <Sprite picture={art.hands} x={-150} y={-560} />
      <Sprite picture={art.roof} y={196} />
      <Glass />
    </node>
    <node name="words" x={196} y={-24} />
  </Scene>
);
