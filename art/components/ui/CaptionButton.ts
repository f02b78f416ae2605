import { TONES } from 'art/palette';
import { at, type Svg } from 'art/svg';
import { textWidth } from 'engine';
import { type Badge, badge } from './badge';
import { type ButtonTone, edge, face } from './buttons';
import { print, TYPE } from './caption';
import { type IconName, icon } from './glyphs';
import { pressable } from './pressable';

interface Plan {
  caption: string;
  /** Yellow goes on, green gives something, violet is neutral, red closes, blue asks. */
  tone: ButtonTone;
  icon: IconName | null;
  /** The icon stands above the caption instead of before it. */
  tall: boolean;
  badge: Badge | null;
  w: number;
  h: number;
}

const MARGIN = 24;

/** Icon and caption side by side, or one above the other, as large as they fit. */
const content = ({ caption, icon: sign, tall, w, h }: Plan, rim: string): Svg => {
  const pic = sign ? h * (tall ? 0.56 : 0.58) : 0;
  const gap = sign && caption && !tall ? 12 : 0;
  const room = w - 2 * (tall ? MARGIN / 2 : MARGIN) - (tall ? 0 : pic + gap);
  const size = Math.min(tall ? TYPE.small : h * 0.42, room / Math.max(1, textWidth(caption, 1)));
  const words = (x: number, y: number): Svg => (caption ? print(x, y, caption, { size, fill: '#ffffff', rim, rimWidth: size * 0.16 }) : '');
  const art = (x: number, y: number): Svg => (sign ? at(x, y, icon(sign, pic)) : '');
  if (tall) return art(0, caption ? -h * 0.13 : 0) + words(0, h * 0.3);
  const wide = pic + gap + textWidth(caption, size);
  return art((pic - wide) / 2, 0) + words((pic + gap) / 2, 0);
};

/** A button with words, an icon or both; `node.on('tap', …)` hears it. */
export const CaptionButton = pressable<Plan>(
  { caption: '', tone: 'yellow', icon: null, tall: false, badge: null, w: 260, h: 96 },
  ({ disabled, ...plan }) => {
    const { w, h } = plan;
    const tone = disabled ? 'grey' : plan.tone;
    const mark = plan.badge === null ? '' : at(w / 2 - 14, -h / 2 + 4, badge(plan.badge));
    return [edge(w, h, tone), face(w, h, tone) + content(plan, TONES[tone].deep) + mark];
  },
);
