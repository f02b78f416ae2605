/** His bed, seen from its foot. In all of them (0, 0) is the middle of its foot on the floor. */

import { picture, thingPicture } from 'art';
import type { Held } from 'art/figure';
import { TONES } from 'art/palette';
import { at, box, clip, dot, pair, path, shadow, times } from 'art/svg';

const { wood, walnut, white, sky, blue, yellow } = TONES;

/**
 * Later shapes cover earlier ones, so this goes from the posts to the pillow. Nothing reaches
 * below -140; the quilt, which starts at about -262, covers that gap when laid over it.
 */
export const headboard = picture(
  shadow(470) +
    pair(box(140, -600, 32, 460, walnut.dark, 14) + dot(156, -606, 22, wood.dark)) +
    path('M-146 -150V-580Q0 -664 146 -580V-150Z', walnut.base) +
    path('M-124 -150V-560Q0 -634 124 -560V-150Z', wood.dark) +
    path('M-140 -410Q-158 -530 -112 -542Q0 -560 112 -542Q158 -530 140 -410Q0 -370 -140 -410Z', sky.light) +
    path('M-132 -422Q-148 -530 -106 -538Q0 -554 104 -538Q140 -530 128 -430Q0 -396 -132 -422Z', white.light),
);

const QUILT = 'M-158 -262Q0 -290 158 -262Q176 -180 190 -66Q0 -34 -190 -66Q-176 -180 -158 -262Z';
/**
 * The outline serves as dark base and as clip. Its lighter copy sits 8 higher, which leaves a dark
 * hem below. Dots spread towards the foot, 50 apart in row 0 and 59 in row 3, and odd rows shift
 * by 26: the last one in row 3 lands at 3 * 59 + 26 = 203, past the edge at 190, and the clip
 * removes it.
 */
export const quilt = picture(
  pair(box(164, -120, 34, 120, walnut.dark, 10)) +
    box(-184, -92, 368, 70, walnut.base, 14) +
    box(-184, -92, 368, 14, wood.dark, 7) +
    path(QUILT, blue.dark) +
    clip(
      path(QUILT, '#000'),
      at(0, -8, path(QUILT, blue.base)) +
        times(4, (row) =>
          times(7, (i) => dot((i - 3) * (50 + row * 3) + (row % 2) * 26, -206 + row * 44, 8 + row * 0.6, i % 2 ? yellow.light : blue.light)),
        ),
    ) +
    path('M-164 -266Q0 -296 164 -266L170 -218Q0 -246 -170 -218Z', sky.light) +
    path('M-164 -270Q0 -300 164 -270L168 -228Q0 -256 -168 -228Z', white.light),
);

/** Pressed to his chest, with both hands. */
export const hugged: Held = { art: at(0, 62, thingPicture('briefcase', { look: 'shut' }).svg()), size: 32, grip: [0, 0] };
