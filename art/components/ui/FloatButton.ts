import { ROLE, TONES } from 'art/palette';
import { at, box, dot, type Svg } from 'art/svg';
import { type Badge, badge } from './badge';
import { print, TYPE } from './caption';
import { type IconName, icon } from './glyphs';
import { pressable } from './pressable';

/** Dark glass hides the least; green is for the one that helps. */
export type Glass = 'dark' | 'green';

interface Plan {
  icon: IconName;
  tone: Glass;
  badge: Badge | null;
  caption: string;
  /** Diameter. */
  d: number;
}

/** A thumb needs as much, however small the button looks. */
const THUMB = 84;

const disc = (d: number, tone: Glass): Svg =>
  tone === 'dark'
    ? dot(0, 0, d / 2, ROLE.bar, 'opacity=".74"')
    : dot(0, 0, d / 2, '#ffffff') +
      dot(0, 0, d / 2 - 5, TONES.green.base) +
      box(-d * 0.26, -d * 0.4, d * 0.52, d * 0.2, TONES.green.light, d * 0.1, 'opacity=".6"');

/** A round button that floats over a picture: it hides little, and looks the same wherever it is. */
export const FloatButton = pressable<Plan>(
  { icon: 'pause', tone: 'dark', badge: null, caption: '', d: 64 },
  ({ icon: sign, tone, badge: mark, caption, d, disabled }) => {
    const reach = d < THUMB ? box(-THUMB / 2, -THUMB / 2, THUMB, THUMB, '#ffffff', 0, 'opacity="0"') : '';
    const words =
      caption && print(0, d * 0.27, caption, { size: Math.min(TYPE.small, d * 0.24), fill: '#ffffff', rim: TONES.green.deep, rimWidth: 4 });
    const face = at(0, caption ? -d * 0.13 : 0, icon(sign, d * (caption ? 0.54 : 0.64))) + words;
    return [
      reach + dot(0, d * 0.07, d / 2 + 1, ROLE.shade, 'opacity=".25"'),
      disc(d, disabled ? 'dark' : tone) + face + (mark === null || disabled ? '' : at(d * 0.36, -d * 0.4, badge(mark), d < THUMB ? 0.62 : 0.8)),
    ];
  },
);
