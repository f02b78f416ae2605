/*
 * Builds the stage in layers: back wall, lamplight masked to the stage, hanging scenery, actors,
 * curtains, frame and bulbs. `Speech` and `Troupe` sit on the actors' parent node and work on its
 * children. The speech layer points to `words`, the last sibling, so that what is said lies above
 * curtains and frame. The actors' names are also the keys by which `Troupe` finds their moves and
 * lines.
 */
import type { PropName } from 'art';
import { Figure } from 'art/components/Figure';
import { Prop } from 'art/components/Prop';
import { Curtains } from 'art/components/ui/Curtains';
import { ClipPlayer, clip, type Markup, Mask, type NodeFields, Shape, Sprite } from 'engine';
import { Speech } from 'kits/story/Speech';
import { beam, bulbs, STAGE_H, STAGE_W, stageBack, stageFront } from './stageArt';
import { Troupe } from './Troupe';

/**
 * One round takes twice `seconds` and ends at the angle where it began, so the loop has no jump:
 * 14 to -14 in 2.6 seconds, and back by 5.2.
 */
const swing = (by: number, seconds: number) =>
  clip({ angle: { 0: by, [seconds]: [-by, 'sineInOut'], [2 * seconds]: [by, 'sineInOut'] } }, { loops: true });
/**
 * Each brightness is held for half a second, with a tenth of a second to fade between them; the
 * round lasts 1.2 seconds.
 */
const blinking = (first: number, then: number) => clip({ opacity: { 0: first, 0.5: first, 0.6: then, 1.1: then, 1.2: first } }, { loops: true });

const Lamp = ({ x, by, seconds }: { x: number; by: number; seconds: number }): Markup => (
  <Sprite picture={beam} x={x} y={STAGE_H}>
    <ClipPlayer clips={{ swing: swing(by, seconds) }} auto />
  </Sprite>
);
/**
 * The two sets start at opposite ends, so one is bright while the other is dim.
 */
const Bulbs = ({ odd }: { odd: boolean }): Markup => (
  <Sprite picture={bulbs(odd)}>
    <ClipPlayer clips={{ blink: odd ? blinking(255, 60) : blinking(60, 255) }} auto />
  </Sprite>
);

/** Scenery on a string. */
const Hung = ({ sign, size, ...place }: { sign: PropName; size: number; x: number; y: number }): Markup => (
  <node {...place}>
    <Shape width={3} height={140} y={80} color={0xa37ee6} opacity={150} />
    <Prop of={sign} size={size} isCentred shine={1} />
    <ClipPlayer usual="sway" auto />
  </node>
);

/** The troupe on its stage: it greets whoever comes. */
export const Theatre = (node: NodeFields): Markup => (
  <node {...node}>
    <Sprite picture={stageBack} />
    <node name="light" width={STAGE_W} height={STAGE_H} anchorY={0}>
      <Mask />
      <Lamp x={-150} by={14} seconds={2.6} />
      <Lamp x={150} by={-14} seconds={3.1} />
    </node>
    <Hung sign="star" x={-160} y={330} size={46} />
    <Hung sign="star" x={-40} y={350} size={38} />
    <Hung sign="full-moon" x={140} y={322} size={78} />
    <node name="troupe">
      <Speech layer="../words" />
      <Troupe />
      <Figure name="boss" who="boss" pose="shrug" mood="happy" x={56} y={74} scale={0.76} />
      <Figure name="granny" who="granny" pose="wave" mood="laughing" x={-194} y={42} scale={0.76} />
      <Figure name="heroine" who="heroine" pose="hips" mood="winking" x={-74} y={20} scale={0.76} />
      <Figure name="boy" who="boy" pose="cheer" mood="laughing" x={44} y={4} scale={0.76} />
      <Figure name="ghost" who="ghost" move="hover" mood="winking" x={184} y={30} scale={0.76} />
    </node>
    <Curtains name="curtain" w={STAGE_W} h={STAGE_H} y={STAGE_H / 2} rest={0.14} />
    <Sprite picture={stageFront} />
    <Bulbs odd />
    <Bulbs odd={false} />
    <node name="words" />
  </node>
);
