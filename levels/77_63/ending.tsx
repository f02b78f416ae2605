/*
 * Draws the closing picture under the node end, which stays inactive until the controller's close
 * turns it on after the blackout. MOVES and MOODS run parallel to seniors: one index picks the
 * person, the dance and the mood. The young man follows the dancers and the subwoofer, so that he
 * lies in front of them.
 */
import { Figure } from 'art/components';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import * as art from './drawings';
import { seniors, young } from './seniors';

const MOVES = ['disco', 'groove', 'legwork', 'plaza', 'disco', 'groove', 'legwork', 'plaza', 'groove', 'disco'] as const;
const MOODS = ['laughing', 'smug', 'happy', 'cheeky', 'laughing', 'happy', 'smug', 'laughing', 'winking', 'cheeky'] as const;
/**
 * From back to front, so that nearer rows cover farther ones; each index from 0 to 9 occurs once.
 * Four people 180 apart stand at -270, -90, 90 and 270.
 */
const ROWS = [
  { of: [3, 5, 7, 6], apart: 180, y: 142, scale: 0.76 },
  { of: [2, 4, 8], apart: 216, y: -14, scale: 0.84 },
  { of: [1, 0, 9], apart: 244, y: -226, scale: 0.92 },
] as const;

/** Three in the morning. One of them can't go on. */
export const Morning = (): Markup => (
  <node name="end" active={false}>
    <Sprite picture={art.floor} y={200} />
    <Sprite picture={art.ball} y={548} scale={0.74}>
      <ClipPlayer usual="sway" auto />
    </Sprite>
    <Sprite picture={art.three} x={244} y={540} scale={1.4} />
    {ROWS.map(({ of, apart, y, scale }) =>
      of.map((who, i) => (
        <Figure
          who={seniors[who] ?? 'granny'}
          move={MOVES[who] ?? 'disco'}
          mood={MOODS[who] ?? 'happy'}
          ahead={who * 0.3}
          x={(i - (of.length - 1) / 2) * apart}
          y={y}
          scale={scale}
          light="day"
          listens={false}
        />
      )),
    )}
    <Sprite picture={art.subwoofer} y={-300} />
    <Figure who={young} pose="lie" mood="asleep" x={10} y={-314} scale={1.1} light="day" />
    <Sprite picture={art.cardigan} x={84} y={-268} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
