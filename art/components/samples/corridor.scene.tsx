/*
 * Sets a ghost and a boy against each other in a dim corridor, with a search and a word puzzle
 * laid over it. The cat and the pumpkin take `x`, `y` and `scale` together from `inCorridor`, so
 * their distance sets their size as well as their place; the web and the spider hang at plain
 * coordinates. `Panel` gets no things here, so it brings just the hint button and the slots handed
 * to it. Three slots get two tiles, at -94 and 0, which leaves one free.
 */
import { ClipPlayer } from 'engine';
import { Figure } from '../Figure';
import { Prop } from '../Prop';
import { Corridor } from '../places';
import { inCorridor } from '../spots';
import { Thing } from '../Thing';
import { FindRing } from '../ui/FindRing';
import { CountdownPill, CounterPill } from '../ui/pills';
import { SpeechBubble } from '../ui/SpeechBubble';
import { Slots, Tile } from '../ui/slots';
import { Chat } from './Chat';
import { Head, Panel } from './frame';

/**
 * `by` is the `name` of a figure in the corridor. Both figures start with the mood of their first
 * line here, so the picture before the talk agrees with it.
 */
const lines = [
  { by: 'ghost', as: '阿飘', text: '你、你别过来！我怕黑！', mood: 'scared' },
  { by: 'boy', as: '豆豆', text: '那你别关灯呀！', mood: 'shocked' },
  { by: 'ghost', as: '阿飘', text: '关灯的不是我……', mood: 'weepy' },
] as const;

/** Two who are afraid of each other. */
export const scene = (
  <node name="corridor">
    <Corridor
      name="hall"
      light="spooky"
      doors={[
        { side: 'left', far: 1.95, look: 'ajar', tone: 'coral' },
        { side: 'left', far: 1.27, tone: 'coral' },
        { side: 'right', far: 2.2, tone: 'coral' },
        { side: 'right', far: 1.32, look: 'open' },
      ]}
    >
      <Chat lines={lines} bubble="bubble" />
      <Thing of="chandelier" y={390} scale={0.62} />
      <Prop of="spider-web" size={170} x={330} y={240} />
      <Prop of="spider" size={52} x={252} y={188}>
        <ClipPlayer usual="float" auto />
      </Prop>
      <Prop name="cat" of="black-cat" size={170} {...inCorridor(0.06, 2.06)}>
        <ClipPlayer usual="breathe" auto />
      </Prop>
      <Prop of="jack-o-lantern" size={130} shine={190} {...inCorridor(-0.7, 1.16)} />
      <Figure name="ghost" who="ghost" move="hover" mood="scared" shine={230} x={160} y={-320} />
      <Figure name="boy" who="boy" pose="offer" mood="shocked" hold="candle" x={-138} y={-410} watches="hall/ghost" />
    </Corridor>
    <FindRing x={12} y={-160} w={150} h={130} />
    <SpeechBubble name="bubble" active={false} />
    <Head title="到底是谁在吓谁？" no={47} />
    <CounterPill text="1/3" icon="ghost" x={-260} y={434} />
    <CountdownPill text="0:09" hurry w={160} x={270} y={444} />
    <Panel>
      <Slots of={3} size={80} y={-83}>
        <Tile letter="胆" size={80} x={-94} />
        <Tile letter="小" size={80} />
      </Slots>
    </Panel>
  </node>
);
