import { TONES } from 'art/palette';
import { picture } from 'art/pictures';
import { box, times } from 'art/svg';

/** Stripes across the whole stage, to be stretched upwards. */
export const wallpaper = picture(
  box(-384, -12, 768, 24, TONES.cream.dark) + times(8, (i) => box(i * 96 - 384, -12, 48, 24, TONES.cream.base, 0, 'opacity=".6"')),
);
