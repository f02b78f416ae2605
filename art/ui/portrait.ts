/** A face in a round frame with its name: suspects, partners, speakers. (0, 0) is the centre. */

import { textWidth } from 'engine/drawing/text';
import { ROLE, TONES, type Tone } from '../palette';
import { at, box, clip, dot, type Svg } from '../svg';
import { print, TYPE } from './caption';

/** `face` is drawn around (0, 0), its chin near the lower edge of the frame. An empty name has no plate. */
export const portrait = (face: Svg, name: string, { d = 104, tone = 'yellow' }: { d?: number; tone?: Tone } = {}): Svg => {
  const c = TONES[tone];
  const plate = textWidth(name, TYPE.tiny) + 26;
  return (
    dot(0, 8, d / 2, ROLE.shade, 'opacity=".25"') +
    dot(0, 5, d / 2, c.dark) +
    dot(0, 0, d / 2, c.base) +
    clip(dot(0, 0, d / 2 - 6, ROLE.paper), dot(0, 0, d / 2 - 6, c.light) + face) +
    (name
      ? at(
          0,
          d / 2 - 4,
          box(-plate / 2, -14, plate, 34, c.deep, 17) + box(-plate / 2, -17, plate, 34, ROLE.paper, 17) + print(0, 0, name, { size: TYPE.tiny }),
        )
      : '')
  );
};
