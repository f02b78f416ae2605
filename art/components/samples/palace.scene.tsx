/*
 * Stages a hearing before a throne, with three suspects who appear once in the hall and once as
 * portraits below. The dais and the dowager are children of the throne and inherit its scale of
 * 1.2. The dais undoes that with `1 / 1.2` and so keeps its drawn width of 500, while the dowager
 * ends at 0.8 * 1.2 = 0.96. The portraits stand in the same order from left to right as the
 * suspects.
 */
import { TONES } from 'art/palette';
import { picture } from 'art/pictures';
import { box } from 'art/svg';
import { inCostume } from 'art/troupe';
import { Sprite } from 'engine';
import { Figure } from '../Figure';
import { Room } from '../places';
import { Thing } from '../Thing';
import { Portrait } from '../ui/Portrait';
import { CountdownPill } from '../ui/pills';
import { SpeechBubble } from '../ui/SpeechBubble';
import { Chat } from './Chat';
import { Head, Panel } from './frame';

/**
 * The dowager sits inside the throne's node, so her `by` is a path through it; the others stand
 * directly in the hall and need just their names.
 */
const lines = [
  { by: 'throne/dowager', as: '太后', text: '哀家数过，少了一个！', mood: 'furious' },
  { by: 'official', as: '大勇', text: '臣……臣今天减肥！', mood: 'scared' },
  { by: 'lady', as: '小雅', text: '我只闻了一下。', mood: 'shy' },
  { by: 'monk', as: '老李', text: '阿弥陀佛，真香。', mood: 'smug' },
] as const;

/**
 * The three costumes are made once and handed to both `Figure` and `Portrait`, so a change of
 * dress or hair here shows in both places. The dowager has no portrait and is dressed by the
 * fields of her figure.
 */
const official = inCostume('father', 'official');
const lady = inCostume('heroine', 'palace', { hair: 'palace' });
const monk = inCostume('guard', 'monk', { hair: 'none' });

/** Two steps up to the throne. */
const dais = picture(
  box(-250, -34, 500, 34, TONES.red.dark, 6) +
    box(-250, -34, 500, 8, TONES.yellow.base, 4) +
    box(-206, -68, 412, 34, TONES.red.dark, 6) +
    box(-206, -68, 412, 8, TONES.yellow.base, 4),
);

/** Who has eaten the moon cake? */
export const scene = (
  <node name="palace">
    <Room name="hall" wall="lattice" floor="stone" floorTone="sand">
      <Chat lines={lines} bubble="bubble" />
      <Thing of="rug" look="mat" tone="red" accent="yellow" w={600} h={300} y={-310} />
      <Thing of="lantern" x={-240} y={370} />
      <Thing of="lantern" x={240} y={370} />
      <Thing name="throne" of="throne" y={-96} scale={1.2}>
        <Sprite name="dais" picture={dais} y={-53} scale={1 / 1.2} />
        <Figure
          name="dowager"
          who="granny"
          costume="palace"
          look={{ hat: 'crown', dyes: { main: 'wine', legs: 'gold', second: 'cream', trim: 'gold' } }}
          pose="sit"
          mood="furious"
          y={23}
          scale={0.8}
        />
      </Thing>
      <Thing of="burner" x={-274} y={-210} />
      <Thing of="burner" x={274} y={-210} />
      <Figure name="official" who={official} pose="plead" mood="scared" x={-236} y={-420} scale={0.9} watches="hall/throne" />
      <Figure name="lady" who={lady} pose="offer" mood="shy" hold="folding-hand-fan" x={-8} y={-436} scale={0.9} />
      <Figure name="monk" who={monk} mood="smug" hold={{ L: 'moon-cake' }} x={228} y={-420} scale={0.9} />
    </Room>
    <SpeechBubble name="bubble" active={false} />
    <Head title="谁偷吃了太后的月饼？" no={88} />
    <CountdownPill text="1:06" w={160} x={270} y={444} />
    <Panel>
      <Portrait who={official} title="大勇" x={-112} y={-80} />
      <Portrait who={lady} title="小雅" y={-80} />
      <Portrait who={monk} title="老李" x={112} y={-80} />
    </Panel>
  </node>
);
