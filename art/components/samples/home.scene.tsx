/*
 * Shows a boy with hidden snacks between his mother and his sleeping father. The father is a child
 * of the sofa, so his place counts from the sofa and he moves along with it. Boy and mother watch
 * each other by paths that start at the room, so renaming the room or either figure breaks them.
 * The three things given to `Panel` decide the width of its shelf and the number of its slots.
 */
import { ClipPlayer } from 'engine';
import { Figure } from '../Figure';
import { Prop } from '../Prop';
import { Room } from '../places';
import { Thing } from '../Thing';
import { CountdownPill } from '../ui/pills';
import { SpeechBubble } from '../ui/SpeechBubble';
import { Chat } from './Chat';
import { Head, Panel } from './frame';

/**
 * Here `by` is the bare name of a figure inside the room, without the `room/` that `watches`
 * needs. Mother and boy take turns, and each begins in the mood of the first line spoken.
 */
const lines = [
  { by: 'mother', as: '美玲', text: '豆豆，你嘴上是什么？', mood: 'angry' },
  { by: 'boy', as: '豆豆', text: '是……番茄酱味的牙膏！', mood: 'scared' },
  { by: 'mother', as: '美玲', text: '那你手上呢？', mood: 'smug' },
  { by: 'boy', as: '豆豆', text: '牙刷，一共三十根。', mood: 'shy' },
] as const;

/** Caught between the sofa and the television. */
export const scene = (
  <node name="home">
    <Room name="room" wall="stripes" floor="planks" window={{ x: -190, y: 240, curtain: 'coral' }}>
      <Chat lines={lines} bubble="bubble" />
      <Thing of="picture" x={60} y={310} />
      <Thing of="clock" x={270} y={290} />
      <Thing of="palm" x={92} y={-152} scale={0.9} />
      <Thing of="sofa" x={-144} w={400}>
        <Figure name="father" who="father" pose="lie" mood="asleep" x={34} y={74} scale={0.8} />
      </Thing>
      <Thing of="tv" look="on" x={236} />
      <Thing of="rug" x={-10} y={-370} w={560} />
      <Figure name="boy" who="boy" mood="scared" hold={{ both: 'french-fries' }} x={-90} y={-390} watches="room/mother" />
      <Figure name="mother" who="mother" pose="hips" mood="angry" facing="left" x={160} y={-370} watches="room/boy" />
      <Prop of="cookie" size={56} x={-264} y={-430} />
      <Prop of="dog" size={126} x={266} y={-446}>
        <ClipPlayer usual="breathe" auto />
      </Prop>
    </Room>
    <SpeechBubble name="bubble" active={false} />
    <Head title="帮豆豆藏好零食" no={12} />
    <CountdownPill text="1:58" w={160} x={270} y={444} />
    <Panel things={['lollipop', 'doughnut', 'chocolate-bar']} />
  </node>
);
