/** Bars: title of the game screen, countdown, progress, counters, currencies, the panel below. */

import { textWidth } from 'engine/drawing/text';
import { mix, ROLE, TONES, type Tone } from '../palette';
import { at, box, clip, dot, fade, line, path, type Svg, times } from '../svg';
import { button, roundButton } from './button';
import { print, TYPE } from './caption';
import { glyph, type IconName, icon } from './glyphs';

/** A scalloped edge, as of a theatre curtain: the sign of the whole game. */
const valance = (w: number, y: number, fill: string): Svg => {
  // Rounding the count and dividing again makes whole scallops fill the width: 720 gives 15 of 48,
  // 750 gives 16 of about 46.9. A width under 24 would round to none, so w must not go below that.
  // The edge is drawn from right to left, and each scallop hangs 18 below y.
  const n = Math.round(w / 48);
  const one = w / n;
  return path(`M0 ${y - 40}H${w}V${y}${times(n, () => `q${-one / 2} 36 ${-one} 0`)}Z`, fill);
};

/** Title bar of the game screen, from the top edge down; `up` paints above it for tall phones. */
export const titleBar = (title: string, level: number | string = '', w = 720, up = 0): Svg => {
  // The width at size 1 serves as the measure: a title 13 wide at that size may be at most 390 /
  // 13 = 30 large in a bar of 720. Short titles stop at the heading size less 4, and Math.max
  // keeps an empty title from dividing by zero.
  const size = Math.min(TYPE.heading - 4, (w - 330) / Math.max(1, textWidth(title, 1)));
  return (
    fade(0.2, valance(w, 142, ROLE.shade)) +
    valance(w, 134, ROLE.barEdge) +
    box(0, -up, w, 128 + up, ROLE.bar) +
    valance(w, 126, ROLE.bar) +
    times(Math.round(w / 48), (i) => box(i * 48 + 21, -up, 6, up + 126, ROLE.barLight, 0, 'opacity=".16"')) +
    at(
      w / 2,
      70,
      box(-w / 2 + 108, -39, w - 216, 84, ROLE.barEdge, 40) + box(-w / 2 + 108, -43, w - 216, 82, ROLE.paper, 40) + print(0, -2, title, { size }),
    ) +
    (level === ''
      ? ''
      : at(
          w / 2,
          25,
          box(-58, -19, 116, 38, TONES.yellow.dark, 19) +
            box(-58, -22, 116, 38, TONES.yellow.base, 19) +
            print(0, -4, `第${level}关`, { size: TYPE.tiny }),
        )) +
    at(58, 70, roundButton('pause', 80)) +
    at(w - 58, 70, roundButton('list', 80))
  );
};

/** Time left; it turns red when it hurries. */
export const countdown = (seconds: number, hurry = seconds <= 10): Svg => {
  // `hurry` follows from the seconds unless the caller passes it, so a game can set its own
  // threshold.
  const c = hurry ? TONES.red : TONES.violet;
  // Expects whole seconds from 0 up. The padding turns 65 into 1:05, and minutes are not carried
  // into hours, so 3600 reads 60:00.
  const clock = `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;
  return (
    box(-78, -25, 156, 60, c.deep, 30) +
    box(-78, -30, 156, 60, c.base, 30) +
    box(-70, -25, 140, 22, c.light, 11, 'opacity=".4"') +
    at(-50, 0, icon('stopwatch', 56)) +
    print(20, 0, clock, { size: TYPE.body, fill: '#ffffff', rim: c.deep, rimWidth: 5 })
  );
};

/** `value` runs from 0 to 1; marks stand where a reward waits. */
export const progress = (
  value: number,
  { w = 400, h = 40, tone = 'green', marks = [] }: { w?: number; h?: number; tone?: Tone; marks?: readonly (readonly [number, IconName])[] } = {},
): Svg => {
  // Colour of the filling and of each mark already reached; a mark still ahead stays the colour of
  // paper.
  const c = TONES[tone];
  // Room for the filling inside a border of 6 on each side: 388 of 400. The marks are placed along
  // the same length, so a mark at 0.5 sits exactly where a half-full bar ends.
  const inner = w - 12;
  // Values out of range are held at the ends: 1.2 gives 388 and -0.3 gives 0. At 0 no filling is
  // painted, and a very short one is kept within the round ends by the clip.
  const full = Math.min(1, Math.max(0, value)) * inner;
  return (
    box(-w / 2, -h / 2 + 4, w, h, ROLE.shade, h / 2, 'opacity=".2"') +
    box(-w / 2, -h / 2, w, h, ROLE.barEdge, h / 2) +
    (full > 0
      ? clip(
          box(-w / 2 + 6, -h / 2 + 6, inner, h - 12, '#fff', h / 2),
          box(-w / 2 + 6, -h / 2 + 6, full, h - 12, c.base, h / 2 - 6) +
            box(-w / 2 + 12, -h / 2 + 9, Math.max(0, full - 12), (h - 12) * 0.34, c.light, 6, 'opacity=".8"'),
        )
      : '') +
    marks
      .map(([place, name]) =>
        at(
          -w / 2 + 6 + place * inner,
          0,
          dot(0, 3, h * 0.62, ROLE.barEdge) + dot(0, 0, h * 0.62, value >= place ? c.light : ROLE.paper) + icon(name, h * 0.86),
        ),
      )
      .join('')
  );
};

/** Things found so far. */
export const counter = (found: number, of: number, sign: IconName = 'magnifying-glass-tilted-left'): Svg => {
  // Printed as given, with no cap when found exceeds of.
  const words = `${found}/${of}`;
  // The plate grows with its text; the extra 92 holds the icon on the left and the margins. The
  // text is printed 26 right of the centre to clear the icon.
  const w = textWidth(words, TYPE.body) + 92;
  return (
    box(-w / 2, -25, w, 58, ROLE.paperEdge, 29) +
    box(-w / 2, -30, w, 58, ROLE.paper, 29) +
    at(-w / 2 + 34, -2, icon(sign, 50)) +
    print(26, -1, words, { size: TYPE.body })
  );
};

/**
 * `satisfies` checks the signs and tones while `as const` keeps them literal, so Currency can be
 * read off the keys and a new currency needs only a line here.
 */
const CURRENCY = {
  gold: { sign: 'coin', tone: 'yellow' },
  energy: { sign: 'high-voltage', tone: 'orange' },
  hints: { sign: 'light-bulb', tone: 'green' },
  tickets: { sign: 'admission-tickets', tone: 'red' },
} as const satisfies Record<string, { sign: IconName; tone: Tone }>;
export type Currency = keyof typeof CURRENCY;

/**
 * The width is fixed by w and does not follow the amount, so long numbers need a wider bar or a
 * shortened text. With `more` a plus sits at the right end, and the amount moves from 12 to 3 to
 * make room for it.
 */
export const currencyBar = (kind: Currency, amount: string | number, w = 164, more = true): Svg => {
  const { sign, tone } = CURRENCY[kind];
  const c = TONES[tone];
  return (
    box(-w / 2 + 10, -19, w - 16, 48, ROLE.barEdge, 24) +
    box(-w / 2 + 10, -24, w - 16, 48, mix(ROLE.barEdge, ROLE.bar, 0.35), 24) +
    print(more ? 3 : 12, -1, String(amount), { size: TYPE.small, fill: '#ffffff' }) +
    at(-w / 2 + 18, 0, icon(sign, 56)) +
    (more ? at(w / 2 - 20, 0, dot(0, 4, 23, c.deep) + dot(0, 0, 23, c.base) + glyph('plus', 28)) : '')
  );
};

/** The panel under a level: time and hint left and right, the level's own things between. */
export const bottomPanel = (
  { w = 720, h = 170, time = true, hint = true, down = 0 }: { w?: number; h?: number; time?: boolean; hint?: boolean; down?: number } = {},
  inside: Svg = '',
): Svg =>
  box(0, -10, w, 20, ROLE.shade, 0, 'opacity=".18"') +
  box(0, 0, w, h + down, ROLE.bar) +
  box(0, 0, w, 9, ROLE.barLight) +
  line(`M${w / 2 - 170} 30V${h - 30}M${w / 2 + 170} 30V${h - 30}`, ROLE.barEdge, 5, inside ? '' : 'opacity="0"') +
  at(w / 2, h / 2, inside) +
  (time ? at(92, h / 2 - 2, button({ w: 124, h: 116, tone: 'yellow', icon: 'stopwatch', caption: '加时', tall: true, badge: 'video' })) : '') +
  (hint ? at(w - 92, h / 2 - 2, button({ w: 124, h: 116, tone: 'green', icon: 'light-bulb', caption: '提示', tall: true, badge: 'video' })) : '');
