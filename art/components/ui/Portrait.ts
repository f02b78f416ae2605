import type { Look, MoodName } from 'art/figure';
import { ROLE, TONES, type Tone } from 'art/palette';
import { face } from 'art/people';
import { at, box, clip, dot, type Svg } from 'art/svg';
import type { Actor } from 'art/troupe';
import { textWidth } from 'engine';
import { print, TYPE } from './caption';
import { live } from './live';

interface Plan {
  who: Actor | Look;
  mood: MoodName;
  /** A name on a plate. */
  title: string;
  tone: Tone;
  /** Diameter. */
  d: number;
  /** How much of it the head takes: less shows the hair at its sides, too. */
  fills: number;
}

const plate = (title: string, deep: string): Svg => {
  const w = textWidth(title, TYPE.tiny) + 26;
  return title && box(-w / 2, -14, w, 34, deep, 17) + box(-w / 2, -17, w, 34, ROLE.paper, 17) + print(0, 0, title, { size: TYPE.tiny });
};

/** A face in a round frame: suspects, partners, speakers. */
export const Portrait = live<Plan>(
  { who: 'girl', mood: 'calm', title: '', tone: 'yellow', d: 104, fills: 0.8 },
  ({ who, mood, title, tone, d, fills }) => {
    const c = TONES[tone];
    return (
      dot(0, 8, d / 2, ROLE.shade, 'opacity=".25"') +
      dot(0, 5, d / 2, c.dark) +
      dot(0, 0, d / 2, c.base) +
      clip(dot(0, 0, d / 2 - 6, ROLE.paper), dot(0, 0, d / 2 - 6, c.light) + face(who, mood, d * fills)) +
      at(0, d / 2 - 4, plate(title, c.deep))
    );
  },
);
