/** Small displays over a scene: `timer.text = '0:58'`. */

import { ROLE, TONES } from 'art/palette';
import { at, box } from 'art/svg';
import { textWidth } from 'engine';
import { print, TYPE } from './caption';
import { type IconName, icon } from './glyphs';
import { live } from './live';

/** The time left; red for the last seconds. */
export const CountdownPill = live({ text: '', hurry: false, w: 232 }, ({ text, hurry, w }) => {
  const c = TONES[hurry ? 'red' : 'violet'];
  return (
    box(-w / 2, -25, w, 60, c.deep, 30) +
    box(-w / 2, -30, w, 60, c.base, 30) +
    box(-w / 2 + 8, -25, w - 16, 22, c.light, 11, 'opacity=".4"') +
    at(-w / 2 + 34, -2, icon('stopwatch', 54)) +
    print(26, -1, text, { size: TYPE.small, fill: '#ffffff', rim: c.deep, rimWidth: 5 })
  );
});

/** Things found so far. */
export const CounterPill = live<{ text: string; icon: IconName }>({ text: '0/10', icon: 'magnifying-glass-tilted-left' }, ({ text, icon: sign }) => {
  const w = textWidth(text, TYPE.body) + 96;
  return (
    box(-w / 2, -25, w, 58, ROLE.paperEdge, 29) +
    box(-w / 2, -30, w, 58, ROLE.paper, 29) +
    at(-w / 2 + 36, -1, icon(sign, 48)) +
    print(26, -1, text, { size: TYPE.body })
  );
});
