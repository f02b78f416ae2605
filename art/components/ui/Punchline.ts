import { ROLE, TONES } from 'art/palette';
import { box } from 'art/svg';
import { textWidth } from 'engine';
import { print } from './caption';
import { live } from './live';

const [SIZE, WIDEST] = [46, 620];

/** What a cartoon has below it: a strip of paper with the last words. */
export const Punchline = live({ text: '' }, ({ text }) => {
  const size = Math.min(SIZE, WIDEST / Math.max(1, textWidth(text, 1)));
  const w = textWidth(text, size) + 64;
  return (
    text &&
    box(-w / 2 + 6, -34, w, 84, ROLE.shade, 12, 'opacity=".28"') +
      box(-w / 2, -42, w, 84, ROLE.paper, 12) +
      box(-w / 2, -42, 12, 84, TONES.yellow.base, 6) +
      print(4, 0, text, { size })
  );
});
