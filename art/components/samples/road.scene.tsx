/*
 * Sends a family running along a country road towards coins and two gateways. Coins and gateways
 * get the same lane and distance twice, once through `onRoad` for their place in the picture and
 * once through `OnTrack`; the two pairs must be changed together. The runners have no `OnTrack`
 * and get their places from `onRoad` alone. The nodes `left` and `right` draw nothing: they mark
 * the two ends, 110 apart, between which the guiding hand is told to go.
 */
import { Label } from 'engine';
import { Figure } from '../Figure';
import { Prop } from '../Prop';
import { Road } from '../places';
import { onRoad } from '../spots';
import { Thing } from '../Thing';
import { OnTrack } from '../Track';
import { GuideHand } from '../ui/GuideHand';
import { CounterPill } from '../ui/pills';
import { SpeechBubble } from '../ui/SpeechBubble';
import { Chat } from './Chat';
import { Head } from './frame';

/**
 * The girl who speaks here is made from the `FAMILY` list, where the first entry of a row becomes
 * the node's name, so her row must stay for her lines to have a speaker.
 */
const lines = [
  { by: 'girl', as: '小满', text: '奶奶的拖鞋在后面！' },
  { by: 'father', as: '大勇', text: '跑完再捡！' },
  { by: 'girl', as: '小满', text: '两只都在后面！' },
] as const;

/** Who runs along, from the last to the first: lane, distance, moment of the step. */
const FAMILY = [
  ['neighbour', -1.02, 1.14, 0.1],
  ['grandpa', -0.46, 1.12, 0.34],
  ['mother', -0.78, 1, 0.2],
  ['girl', -0.02, 0.98, 0.05],
  ['granny', -1.08, 0.9, 0.42],
] as const;

/**
 * Shrinks a figure without moving it. A second `scale` beside the spread spot would replace the
 * one that comes from the distance, so the two are multiplied: 0.5 by 0.62 gives 0.31.
 */
const smaller = ({ scale, ...spot }: ReturnType<typeof onRoad>, by: number) => ({ ...spot, scale: scale * by });

/** The whole family runs. */
export const scene = (
  <node name="road">
    <Road name="road" side="country" light="morning" speed={1}>
      <Chat lines={lines} bubble="bubble" />
      {[5.4, 5, 4.6, 4.2, 3.8].map((far) => (
        <Prop of="coin" size={90} {...onRoad(-0.8, far)}>
          <OnTrack lane={-0.8} far={far} again />
        </Prop>
      ))}
      <Thing name="double" of="gateway" tone="blue" w={270} h={330} {...onRoad(-0.76, 2.9)}>
        <OnTrack lane={-0.76} far={2.9} again />
        <Label text="×2" size={130} y={160} outline={0x2a4b9a} />
      </Thing>
      <Thing name="more" of="gateway" tone="green" w={270} h={330} {...onRoad(0.76, 2.9)}>
        <OnTrack lane={0.76} far={2.9} again />
        <Label text="+50" size={110} y={160} outline={0x1f6b50} />
      </Thing>
      {FAMILY.map(([who, lane, far, ahead]) => (
        <Figure name={who} who={who} view="back" move="flee" ahead={ahead} {...smaller(onRoad(lane, far), 0.62)} />
      ))}
      <Figure name="father" who="father" view="back" move="flee" ahead={0.14} {...smaller(onRoad(-0.5, 0.8), 0.72)} />
    </Road>
    <SpeechBubble name="bubble" active={false} />
    <Head title="带全家跑到终点" no={63} />
    <CounterPill text="6/40" icon="running-shoe" x={-252} y={434} />
    <SpeechBubble form="narrator" text="左右滑动" y={-560} />
    <node name="left" x={90} y={-390} />
    <node name="right" x={200} y={-390} />
    <GuideHand from="left" to="right" />
  </node>
);
