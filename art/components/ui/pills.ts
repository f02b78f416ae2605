/** Small displays over a scene: `timer.text = '0:58'`. */

import { ROLE, TONES } from 'art/palette';
import { at, box } from 'art/svg';
import { textWidth } from 'engine';
import { print, TYPE } from './caption';
import { type IconName, icon } from './glyphs';
import { live } from './live';

/** What the stopwatch and the round ends of a countdown take. */
const WATCH = 73;

/** The time left; red for the last seconds. */
export const CountdownPill = live({ text: '', hurry: false, w: 208 }, ({ text, hurry, w }) => {
  // Whoever has bought a lot of time counts in thousands.
  const size = Math.min(TYPE.small - 2, (w - WATCH) / textWidth(text || ' ', 1));
  const back = hurry ? box(-w / 2, -27, w, 54, TONES.red.base, 27) : box(-w / 2, -27, w, 54, ROLE.bar, 27, 'opacity=".74"');
  return (
    back +
    at(-w / 2 + 27, -1, icon('stopwatch', 38)) +
    print(21, 0, text, { size, fill: '#ffffff', rim: hurry ? TONES.red.deep : ROLE.barEdge, rimWidth: 3 })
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
