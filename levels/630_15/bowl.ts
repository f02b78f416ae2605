/** The bowl on his head, and who lives in it. */

import { picture } from 'art';
import { mix, TONES } from 'art/palette';
import { at, box, dot, line, oval, pair, path, type Svg, times } from 'art/svg';
import { alarm, eyes, type Mood, mouth } from 'art/things/tale-faces';

const { white, walnut, sky, green, lime, orange, red, yellow, violet, blue, pink } = TONES;

/**
 * Radius of the globe. The water, the foot and the glass edge are computed from it, but the
 * highlight, the rim and the ends of the water are plain numbers, so a new radius means redrawing
 * those by hand.
 */
const R = 110;
/**
 * One wave, 22 wide and centred on x: a crest over 11 units, then `t` mirrors it into a trough
 * over the next 11. Waves set 22 apart therefore join into a band.
 */
const wave = (x: number, y: number): Svg => line(`M${x - 11} ${y}q5 -8 11 0t11 0`, blue.base, 4);
/** Seen from the middle of the globe. It turns, and the water in it stays level. */
const back: Svg =
  dot(0, 0, R, mix(sky.light, white.light, 0.5), 'opacity=".7"') +
  // Empty, it would be lost against the sky.
  line(`M-${R - 4} 0A${R - 4} ${R - 4} 0 1 0 ${R - 4} 0A${R - 4} ${R - 4} 0 1 0 -${R - 4} 0`, mix(sky.dark, blue.base, 0.4), 8, 'opacity=".75"') +
  oval(0, -72, 84, 16, mix(sky.base, violet.light, 0.3), 'opacity=".45"');
/**
 * The glass is split into back and front, so that the water and the fish can lie between them and
 * turn on their own.
 */
export const glassBack = picture(back);
/**
 * The seven waves follow the sagging rim: the middle one (i = 3) sits at y = -57, the lowest point
 * of the darker rim line, and the outer ones at -57 - 9 * 1.7 = -72.3.
 */
const front: Svg =
  box(-48, R - 12, 96, 22, white.light, 8) +
  times(4, (i) => wave((i - 1.5) * 22, R)) +
  path('M-90 -20Q-92 34 -48 72Q-74 22 -70 -28Z', white.light, 'opacity=".8"') +
  dot(60, 64, 9, white.light, 'opacity=".7"') +
  line('M-85 -74Q0 -40 85 -74', white.dark, 20) +
  line('M-85 -76Q0 -42 85 -76', white.light, 14) +
  times(7, (i) => wave((i - 3) * 23, -57 - (i - 3) ** 2 * 1.7));
export const glassFront = picture(front);
/**
 * 109² + 12² is just under 110², so both ends of the surface touch the glass. It shares its centre
 * with the globe, and so still fits when one turns against the other.
 */
const inIt: Svg =
  path(`M-109 -12A${R} ${R} 0 1 0 109 -12Z`, mix(sky.base, blue.light, 0.3), 'opacity=".9"') +
  oval(0, -12, 109, 13, mix(sky.light, white.light, 0.4));
export const water = picture(inIt);
/** It looks out of the water, straight at the player. */
const goldfish = (mood: Mood): Svg =>
  pair(path('M34 14Q66 4 70 28Q54 40 34 30Z', red.base)) +
  path('M-14 -36Q0 -66 14 -36Z', red.base) +
  oval(0, 6, 44, 42, orange.dark) +
  oval(-2, 3, 41, 38, orange.base) +
  oval(0, 24, 24, 15, yellow.light) +
  eyes(mood, 20, -6, 11) +
  mouth(mood, 12, 8);
/**
 * The scene stacks both moods in the node `fish`, and the controller shows one of them.
 */
export const fishGlad = picture(goldfish('glad'));
export const fishScared = picture(goldfish('startled') + alarm(-6, 52));
/**
 * Stays an `Svg`, because the icon sews it onto a figure. The order is back to front.
 */
export const worn: Svg = at(0, 6, back + inIt + at(0, -4, goldfish('startled'), 1, 20) + front, 0.5, -14);

/** All that was in the bowl. */
export const flood = picture(
  path('M-62 -150Q-96 -60 -84 60Q-110 150 -150 168Q0 210 150 168Q104 150 84 60Q96 -60 62 -150Q0 -190 -62 -150Z', sky.base, 'opacity=".3"') +
    line('M-66 -104Q-82 0 -74 130M-34 10Q-38 60 -36 130M2 40Q-2 80 4 140M38 10Q42 60 38 124M66 -104Q82 0 74 120', white.light, 8, 'opacity=".8"') +
    [
      [-110, 120],
      [124, 96],
      [-104, -60],
      [108, -40],
    ]
      .map(([x = 0, y = 0]) => dot(x, y, 13, sky.base))
      .join(''),
);

/**
 * A line of 7 over one of 12 leaves a dark edge of 2.5 on either side.
 */
const noodle = (d: string): Svg => line(d, yellow.dark, 12) + line(d, yellow.light, 7);
/** It is the water that was shared out. */
export const dirty = picture(
  dot(0, 0, R, mix(sky.base, white.light, 0.35), 'opacity=".9"') +
    oval(0, -72, 84, 16, mix(walnut.base, sky.dark, 0.4), 'opacity=".6"') +
    path(`M-104 34Q-70 18 -44 36T14 30T60 38T104 34A${R} ${R} 0 0 1 -104 34Z`, mix(walnut.base, lime.dark, 0.35), 'opacity=".9"') +
    [-74, -46, -10, 62, 84].map((x, i) => line(`M${x} -48V${[10, -16, -4, 4, -24][i]}`, mix(walnut.base, lime.dark, 0.3), 19)).join('') +
    [
      [-20, 62, 20],
      [12, 54, -30],
      [40, 66, 60],
      [-52, 54, 80],
      [0, 84, 10],
    ]
      .map(([x = 0, y = 0, turn]) => at(x, y, oval(0, 0, 10, 5, white.light), 1, turn))
      .join('') +
    box(-48, R - 12, 96, 22, white.light, 8) +
    times(4, (i) => wave((i - 1.5) * 22, R)) +
    line('M-85 -74Q0 -40 85 -74', white.dark, 20) +
    line('M-85 -76Q0 -42 85 -76', white.light, 14) +
    times(7, (i) => wave((i - 3) * 23, -57 - (i - 3) ** 2 * 1.7)) +
    noodle('M20 -70Q34 -50 26 -20T38 20') +
    noodle('M44 -72Q62 -56 52 -34') +
    oval(-46, -60, 17, 9, red.base) +
    [-62, 0, 62].map((x, i) => line(`M${x} -108q-14 -16 0 -32t0 -32`, i % 2 ? lime.dark : green.base, 7, 'opacity=".8"')).join(''),
);

/**
 * Both foams, the fighters' and that of the closing picture, are made of this.
 */
export const bubble = picture(dot(0, 0, 30, mix(sky.light, pink.light, 0.4), 'opacity=".5"') + line('M-18 -8Q-14 -20 -2 -22', white.light, 5));
