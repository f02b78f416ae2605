import type { Markup, NodeFields } from 'engine';
import { ROLE, TONES, type Tone } from '../palette';
import { at, box, type Svg } from '../svg';
import { print, TYPE } from '../ui/caption';
import { icon } from '../ui/glyphs';
import { Drawn } from './Drawn';

const W = 232;

const pill = (tone: Tone): Svg => {
  const c = TONES[tone];
  return (
    box(-W / 2, -25, W, 60, c.deep, 30) +
    box(-W / 2, -30, W, 60, c.base, 30) +
    box(-W / 2 + 8, -25, W - 16, 22, c.light, 11, 'opacity=".4"') +
    at(-W / 2 + 34, -2, icon('stopwatch', 54))
  );
};

/** The time left: its child "lbl" holds the words, its child "hurry" makes it red for the last seconds. */
export const CountdownPill = ({ text, ...node }: NodeFields & { text: string }): Markup => (
  <Drawn {...node} words="lbl" art={pill('violet') + print(26, -1, text, { size: TYPE.small, fill: '#ffffff', rim: ROLE.barEdge, rimWidth: 5 })}>
    <Drawn name="hurry" active={false} zIndex={-1} art={pill('red')} />
  </Drawn>
);
