/** Buttons: a face on a thick edge. Pressed, the face sinks into the edge. (0, 0) is the centre. */

import { textWidth } from 'engine/drawing/text';
import { mix, ROLE, TONES, type Tone } from '../palette';
import { at, box, line, path, type Svg } from '../svg';
import { print, TYPE } from './caption';
import { glyph, type IconName, icon } from './glyphs';

export type ButtonTone = Extract<Tone, 'yellow' | 'green' | 'violet' | 'blue' | 'red' | 'grey'>;

export interface ButtonPlan {
  w?: number;
  h?: number;
  tone?: ButtonTone;
  caption?: string;
  size?: number;
  /** A sign such as 'play', or any prop. */
  icon?: IconName;
  /** Icon above the caption instead of before it. */
  tall?: boolean;
  pressed?: boolean;
  /** The small mark that a video comes first, or a number of free uses. */
  badge?: 'video' | number;
}

const EDGE = 9;

/** The body alone: any size, any tone. */
export const slab = (w: number, h: number, tone: Tone, pressed = false, round = Math.min(h * 0.36, 34)): Svg => {
  const c = TONES[tone];
  const face = pressed ? mix(c.base, c.dark, 0.35) : c.base;
  const y = -h / 2 + (pressed ? EDGE - 3 : 0);
  return (
    box(-w / 2, -h / 2 + EDGE + 5, w, h, ROLE.shade, round, 'opacity=".22"') +
    box(-w / 2, -h / 2 + EDGE, w, h, c.dark, round) +
    box(-w / 2, y, w, h, face, round) +
    box(-w / 2 + 7, y + 6, w - 14, h * 0.4, c.light, Math.min(round - 6, h * 0.2), `opacity="${pressed ? 0.18 : 0.5}"`)
  );
};

export const videoBadge = (): Svg =>
  box(-30, -20, 60, 44, TONES.violet.deep, 15) + box(-30, -23, 60, 44, TONES.violet.base, 15) + at(0, -1, glyph('video', 34));
export const countBadge = (n: number): Svg =>
  box(-24, -21, 48, 46, TONES.red.deep, 22) +
  box(-24, -24, 48, 46, TONES.red.base, 22) +
  print(0, -1, String(n), { size: TYPE.small, fill: '#ffffff' });

export const button = ({
  w = 260,
  h = 96,
  tone = 'yellow',
  caption = '',
  size,
  icon: sign,
  tall = false,
  pressed = false,
  badge,
}: ButtonPlan = {}): Svg => {
  const c = TONES[tone];
  const fit = size ?? Math.min(tall ? TYPE.small : h * 0.42, ((w - 30) / Math.max(1, textWidth(caption, 1))) * (sign && !tall ? 0.72 : 1));
  const words = (x: number, y: number): Svg =>
    caption ? print(x, y, caption, { size: fit, fill: '#ffffff', rim: c.deep, rimWidth: fit * 0.16 }) : '';
  const pic = tall ? h * (caption ? 0.58 : 0.66) : h * 0.6;
  const gap = caption ? 12 : 0;
  const wide = (sign ? pic + gap : 0) + textWidth(caption, fit);
  const face = tall
    ? (sign ? at(0, caption ? -h * 0.13 : 0, icon(sign, pic)) : '') + words(0, h * 0.3)
    : (sign ? at(-wide / 2 + pic / 2, 0, icon(sign, pic)) : '') + words(wide / 2 - textWidth(caption, fit) / 2, 0);
  return (
    slab(w, h, tone, pressed) +
    at(0, pressed ? EDGE - 4 : 0, face) +
    (badge === undefined ? '' : at(w / 2 - 14, -h / 2 + 4, badge === 'video' ? videoBadge() : countBadge(badge)))
  );
};

/** A round button with one sign: close, pause, back. */
export const roundButton = (sign: IconName, d = 76, tone: ButtonTone = 'violet', pressed = false): Svg =>
  slab(d, d, tone, pressed, d / 2) + at(0, pressed ? 5 : 0, icon(sign, d * 0.62));

/** A plain text link, for 'no thanks'. */
export const quietButton = (caption: string, colour: string = ROLE.soft): Svg =>
  print(0, 0, caption, { size: TYPE.small, fill: colour }) +
  line(`M${-textWidth(caption, TYPE.small) / 2} 22h${textWidth(caption, TYPE.small)}`, colour, 3);

/** A ribbon with folded ends, for titles of popups. */
export const ribbon = (
  caption: string,
  tone: Tone = 'red',
  w = Math.max(300, textWidth(caption, TYPE.title) + 120),
  size: number = TYPE.title,
): Svg => {
  const c = TONES[tone];
  const tail = (s: number): Svg =>
    path(`M${s * (w / 2 - 34)} -22H${s * (w / 2 + 46)}L${s * (w / 2 + 22)} 12L${s * (w / 2 + 46)} 46H${s * (w / 2 - 34)}Z`, c.dark) +
    path(`M${s * (w / 2 - 34)} 46H${s * (w / 2)}L${s * (w / 2 - 34)} 64Z`, c.deep);
  return (
    tail(-1) +
    tail(1) +
    box(-w / 2, -38, w, 84, ROLE.shade, 16, 'opacity=".2"') +
    box(-w / 2, -46, w, 88, c.base, 16) +
    box(-w / 2 + 8, -40, w - 16, 30, c.light, 12, 'opacity=".45"') +
    print(0, -3, caption, { size, fill: '#ffffff', rim: c.deep, rimWidth: size * 0.17 })
  );
};
