/*
 * Lays out a schoolroom where a talk goes on above two answers to a riddle. `Chat` gets the spoken
 * lines and the name of the bubble, which waits outside the room and starts inactive. Blackboard,
 * lectern and desks carry their words and props as children, so those are placed from the thing
 * that holds them and move with it. The two answers stand 118 apart and an answer is at least 96
 * high, so at most 22 stays free between them.
 */
import { TONES } from 'art/palette';
import { Label } from 'engine';
import { Figure } from '../Figure';
import { Prop } from '../Prop';
import { Room } from '../places';
import { Thing } from '../Thing';
import { BottomBar } from '../ui/BottomBar';
import { Choice } from '../ui/Choice';
import { SpeechBubble } from '../ui/SpeechBubble';
import { Chat } from './Chat';
import { Head } from './frame';

/**
 * `by` and the keys of `moods` repeat the `name` of figures in the room: whoever renames a figure
 * below must rename it here too.
 */
const lines = [
  { by: 'boy', as: '豆豆', text: '能吃吗？', mood: 'puzzled', moods: { teacher: 'happy' } },
  { by: 'girl', as: '小满', text: '老师，鸟同意了吗？', moods: { teacher: 'puzzled' } },
  { by: 'boy', as: '豆豆', text: '红烧还是清蒸？', mood: 'happy', moods: { teacher: 'shocked' } },
] as const;

/**
 * Labels take colours as numbers while the palette holds strings, so the last line on the board
 * converts its tone: '#ffcc00' would become 0xffcc00.
 */
const CHALK = 0xfff6e3;

/** A question, and two who have questions about it. */
export const scene = (
  <node name="classroom">
    <Room name="room" wall="plain" tone="sky" floor="planks" light="morning" window={{ x: 270, y: 210, w: 130, h: 220 }}>
      <Chat lines={lines} bubble="bubble" />
      <Thing of="blackboard" x={-70} y={260} w={450} h={290}>
        <Label text="树上有十只鸟，" size={38} y={76} color={CHALK} />
        <Label text="放了一串鞭炮，" size={38} y={20} color={CHALK} />
        <Label text="还剩几只？" size={46} y={-46} color={Number(`0x${TONES.yellow.light.slice(1)}`)} />
      </Thing>
      <Thing of="clock" x={270} y={390} scale={0.8} />
      <Thing of="lectern" x={252} y={-166}>
        <Prop of="globe-showing-asia-australia" size={84} x={32} y={166} />
        <Thing of="bookStack" x={-44} y={160} scale={0.8} />
      </Thing>
      <Figure name="teacher" who="teacher" pose="point" mood="happy" facing="left" x={88} y={-240} />
      <Figure name="boy" who="boy" pose="sit" mood="puzzled" x={-248} y={-348} watches="room/teacher" />
      <Figure name="girl" who="girl" move="wave" mood="happy" x={222} y={-370} />
      <Thing of="schoolDesk" x={-248} y={-400} scale={1.25}>
        <Prop of="doughnut" size={45} x={32} y={97} />
      </Thing>
      <Thing of="schoolDesk" x={222} y={-400} scale={1.25}>
        <Prop of="notebook" size={45} x={-50} y={97} />
      </Thing>
    </Room>
    <SpeechBubble name="bubble" active={false} />
    <Head title="林老师的奇怪问题" no={21} />
    <BottomBar name="answers" y={-370}>
      <Choice text="还剩九只，一只在打盹" w={650} y={-72} />
      <Choice text="一只也没有，都吓跑了" letter="B" tone="yellow" w={650} y={-190} />
    </BottomBar>
  </node>
);
