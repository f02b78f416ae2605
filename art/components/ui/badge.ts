import { TONES } from 'art/palette';
import { at, box, type Svg } from 'art/svg';
import { textWidth } from 'engine';
import { print, TYPE } from './caption';
import { glyph, icon } from './glyphs';

/** A mark on a button's corner: a video comes first, a free hint pays for it, or so many things wait behind it. */
export type Badge = 'video' | 'free' | number;

const BODY = { video: { tone: TONES.violet, w: 60 }, free: { tone: TONES.red, w: 84 }, count: { tone: TONES.red, w: 48 } } as const;

const white = { size: TYPE.small, fill: '#ffffff' };

export const badge = (is: Badge): Svg => {
  const { tone, w: usual } = BODY[typeof is === 'number' ? 'count' : is];
  const w = typeof is === 'number' ? Math.max(usual, textWidth(String(is), TYPE.small) + 26) : usual;
  const sign =
    is === 'video'
      ? glyph('video', 34)
      : is === 'free'
        ? at(-20, 0, icon('light-bulb', 38)) + print(18, 0, '-1', white)
        : print(0, 0, String(is), white);
  return box(-w / 2, -21, w, 46, tone.deep, 22) + box(-w / 2, -24, w, 46, tone.base, 22) + at(0, -1, sign);
};
