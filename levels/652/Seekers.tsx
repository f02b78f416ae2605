import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { Noise } from 'kits/story/Noise';
import { eyes, pupils, rope } from './drawings';

/** To the left, to the right, and up again before the next question has been read. */
const seeks = clip(
  {
    active: { 0: true, 2: false },
    y: { 0: 0, 0.15: [26, 'quadOut'], 0.3: [0, 'quadIn'], 1.4: 0, 2: [760, 'quadIn'] },
    './eyes': { scale: { 0: 0, 0.2: [1, 'backOut'] } },
    './eyes/pupils': { x: { 0.3: 0, 0.42: -15, 0.75: -15, 0.9: 15, 1.25: 15, 1.4: 0 }, y: { 0.3: 0, 0.42: -14, 1.25: -14, 1.4: 12 } },
  },
  { onTop: true },
);

/** Things that have come down for nobody. */
export const Seekers = (): Markup => (
  <node name="seekers" y={90}>
    {['left', 'right'].map((side, i) => (
      <node name={side} x={i ? 165 : -165} active={false}>
        <ClipPlayer clips={{ seeks }} />
        <Sprite picture={rope} y={46} />
        <node name="thing" />
        <Sprite name="eyes" picture={eyes}>
          <Sprite name="pupils" picture={pupils} />
        </Sprite>
      </node>
    ))}
    <Noise name="where" text="人呢？" y={60} size={60} />
  </node>
);
