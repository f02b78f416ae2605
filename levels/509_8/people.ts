/** What people of another age need. */
import { picture } from 'art';
import type { Sewn } from 'art/figure/types';
import { HAIR, TONES } from 'art/palette';
import { at, box, dot, line, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';

const { blue, red, white } = TONES;

/** Its ends are in her hands. */
export const rope = picture(line('M-72 0C-140 -250 140 -250 72 0', blue.base, 10));
export const handle = { art: box(13, 4, 7, 24, red.base, 3), size: 46, grip: [16, 18] } as const;
export const kiteString = picture(line('M0 0Q-10 -90 20 -170', white.light, 4));
/** Down to the ground, and a little further. */
export const beard = picture(
  path('M-38 -12Q-50 60 -34 120T-52 180Q-20 200 0 186T56 192Q30 150 36 110T38 -12Q0 16 -38 -12Z', HAIR.white) +
    times(4, (i) => line(`M${-24 + i * 15} 14Q${-30 + i * 17} 90 ${-26 + i * 18} 172`, white.dark, 4)) +
    dot(0, 6, 0, white.light),
);

/** As all children wear them, so that nobody gets lost. */
const badge = (name: Svg): Sewn => ({
  bone: 'chest',
  art: at(0, -17, box(-25, -14, 50, 28, red.base, 6) + box(-22, -11, 44, 22, white.light, 4) + name),
});
export const mothersBadge = badge(write(0, 0, '妈妈', { size: 19, fill: red.dark }));
export const fathersBadge = badge(write(0, 0, '爸爸', { size: 19, fill: red.dark }));
