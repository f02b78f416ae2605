import { badge } from 'art/components/ui/badge';
import { edge, face } from 'art/components/ui/buttons';
import { print, TYPE } from 'art/components/ui/caption';
import { icon } from 'art/components/ui/glyphs';
import { pressable } from 'art/components/ui/pressable';
import { TONES } from 'art/palette';
import { at, box } from 'art/svg';

const [W, H] = [118, 116];

const USUAL = {
  /** How many hints are in it: "x1". */
  num: '',
  /** The time that is left, or that it waits. */
  words: '',
  isReady: false,
  /** A video comes first. */
  ad: false,
};

/** A present with free hints, and when it may be opened. */
export const GiftButton = pressable(USUAL, ({ num, words, isReady, ad }) => {
  const tone = isReady ? 'green' : 'violet';
  const rim = TONES[tone].deep;
  return [
    edge(W, H, tone),
    face(W, H, tone) +
      at(16, -28, icon('light-bulb', 62), 1, 16) +
      at(-12, -14, icon('wrapped-gift', 64)) +
      print(34, 2, num, { size: TYPE.small, fill: '#ffffff', rim, rimWidth: 5 }) +
      box(-W / 2 + 8, 22, W - 16, 28, rim, 14, 'opacity=".55"') +
      print(0, 36, words, { size: TYPE.tiny, fill: '#ffffff' }) +
      (ad ? at(W / 2 - 14, -H / 2 + 4, badge('video')) : ''),
  ];
});
