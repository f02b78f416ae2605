/** A club for the young, and a pavement full of ways to get in. */
import { picture } from 'art';
import type { Held } from 'art/figure';
import { glow } from 'art/light';
import { ROLE, TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, box, dot, line, oval, pair, path, type Svg, times } from 'art/svg';
import { lettering, write } from 'art/text';

const { white, coral, sky, blue, teal, yellow, grey, red, violet, ink, pink, lime, orange, wood } = TONES;

/**
 * Three strokes along one path: a faint one 12 wider than the tube, the tube itself, and a light
 * core a third as wide. The usual width of 7 gives 19, 7 and about 2.3. The core has to come last,
 * or the colour would cover it.
 */
const neon = (d: string, colour: string, width = 7): Svg =>
  glow(line(d, colour, width + 12, 'opacity=".25"') + line(d, colour, width) + line(d, white.light, width / 3));
/**
 * (x, y) is the upper left corner, and the strokes are centred on the edge, so half of the glow
 * falls outside the box given.
 */
const frame = (x: number, y: number, w: number, h: number, colour: string): Svg => neon(`M${x} ${y}h${w}v${h}h${-w}Z`, colour);

/** 900 wide; (0, 0) is the middle of the foot of the wall. */
export const front = picture(
  box(-460, -1100, 920, 1104, violet.deep) +
    times(17, (row) => times(9, (i) => box(-470 + i * 106 + (row % 2) * 53, -60 - row * 62, 98, 54, row % 3 ? ink.base : violet.deep, 5))) +
    box(-298, -262, 176, 262, ROLE.inside, 12) +
    glow(path('M-286 0V-180Q-210 -240 -134 -180V0Z', pink.base, 'opacity=".4"')) +
    frame(-300, -264, 180, 264, pink.base) +
    box(48, -372, 300, 78, ink.deep, 16) +
    frame(48, -372, 300, 78, yellow.base) +
    glow(write(198, -332, '不老迪厅', { size: 56, fill: yellow.light })) +
    box(-400, -2, 800, 10, grey.dark),
);
/**
 * Slabs are 138 wide and 66 high, set 150 and 76 apart, which leaves gaps of 12 and 10. Odd rows
 * are shifted by 70, so that the joints do not line up.
 */
export const pavement = picture(
  box(-460, 0, 920, 1000, ink.base) +
    times(9, (row) =>
      times(7, (i) =>
        path(`M${-480 + i * 150 + (row % 2) * 70} ${10 + row * 76}h138l14 66h-138Z`, row % 2 ? violet.deep : ink.base, 'opacity=".55"'),
      ),
    ) +
    glow(oval(-210, 40, 150, 34, pink.base, 'opacity=".35"') + oval(170, 50, 210, 40, violet.light, 'opacity=".3"')),
);
/**
 * Board and frame share one box of 124 by 64 around (0, 0). It does not grow with the words, so a
 * longer text would run over the edge.
 */
const digits = (words: string): Svg =>
  box(-62, -32, 124, 64, ink.deep, 14) + frame(-62, -32, 124, 64, teal.base) + glow(write(0, 0, words, { size: 42, fill: lime.light }));
/**
 * The scene hangs this one on the wall; the ending has its own sprite with three, so no clock ever
 * changes its picture.
 */
export const nine = picture(digits(lettering('9:00')));
export const three = picture(digits(lettering('3:00')));
/**
 * The post comes first, so that the board hides its upper end. The white panel is 8 smaller on
 * each side, and what is left of the red makes the border.
 */
export const rule = picture(
  box(-6, -10, 12, 120, grey.dark) +
    box(-78, -92, 156, 96, red.base, 12) +
    box(-70, -84, 140, 80, white.light, 8) +
    write(0, -62, '年轻人', { size: 38, fill: red.base }) +
    write(0, -24, '专场', { size: 34, fill: red.base }),
);

/** What falls out of the hall on the street. */
export const lights = [pink, sky, yellow, lime, coral].map(({ base }) =>
  picture(glow(oval(0, 0, 96, 34, base, 'opacity=".3"') + oval(0, 0, 66, 22, base, 'opacity=".4"'))),
);
/** 330 by 200: what one sees of the hall from outside. */
export const hall = picture(
  glow(
    box(-170, -105, 340, 210, violet.base) +
      path('M0 -100L-150 105H-60ZM0 -100L60 105H150Z', pink.light, 'opacity=".45"') +
      path('M0 -100L-20 105H40Z', sky.light, 'opacity=".45"'),
  ) + at(0, -76, prop('mirror-ball', 54)),
);
/**
 * As large as the hall's node and also centred on (0, 0), so that at the same spot its frame runs
 * along the edge of the view.
 */
export const pane = picture(frame(-165, -100, 330, 200, sky.base) + line('M0 -100V100', ink.dark, 7));

/** Under somebody's feet. */
export const skateboard = picture(at(0, 0, prop('skateboard', 200), 1, 45));
/** Coral, as the night behind it is violet; its middle is at (0, 0). */
const brolly =
  line('M0 -54V36Q0 50 12 50T24 38', wood.dark, 7) +
  path('M-58 2Q-54 -50 0 -52Q54 -50 58 2Q44 -10 29 2Q15 -10 0 2Q-15 -10 -29 2Q-44 -10 -58 2Z', coral.base) +
  path('M-29 2Q-26 -38 0 -52Q26 -38 29 2Q15 -10 0 2Q-15 -10 -29 2Z', yellow.light);
/**
 * One drawing serves twice: here at its own size for the pavement, and below shrunk to fit a hand.
 */
export const umbrella = picture(brolly);
/**
 * The brolly is 116 wide, so 32 / 116 makes it 32 wide around (16, 16). The grip is in these
 * smaller units: 9 below the middle is about 33 in the drawing, on the shaft just before it curves
 * at 36.
 */
export const flyingUmbrella: Held = { art: at(16, 16, brolly, 32 / 116), size: 176, grip: [16, 25] };
/** It tells how young they are on it. Whoever holds it faces to the left, and is mirrored. */
export const selfie: Held = {
  art: at(
    32,
    0,
    box(4, 0, 24, 32, ink.deep, 4) +
      box(6, 2.4, 20, 27, pink.light, 2.4) +
      write(16, 10, '18', { size: 15, fill: red.base }) +
      write(16, 20.4, '岁', { size: 9, fill: red.base }),
    [-1, 1],
  ),
  size: 104,
  grip: [16, 29],
};

/** The bunch hangs above two raised hands. */
const balloon = (x: number, y: number, colour: string): Svg =>
  line(`M0 -300Q${x / 2} ${y / 2 - 200} ${x} ${y}`, white.dark, 3) +
  oval(x, y - 48, 42, 52, colour) +
  oval(x - 14, y - 68, 9, 14, white.light, 'opacity=".7"');
/**
 * The strings all start at (0, -300), far above the origin, because the bunch is put at the feet
 * of whoever takes it. Later balloons cover earlier ones and their strings, so the order decides
 * what overlaps.
 */
export const balloons = picture(
  balloon(-76, -420, red.base) +
    balloon(76, -426, sky.base) +
    balloon(-30, -490, yellow.base) +
    balloon(40, -510, pink.base) +
    balloon(0, -410, lime.base),
);
/** Of black cloth, with a red lining and a white sole. */
const shoe =
  path('M-34 0Q-36 -20 -6 -22Q6 -14 14 -28L30 -32Q34 -14 30 0Z', ink.base) + oval(10, -24, 17, 6, red.base) + box(-38, -3, 72, 9, white.light, 4);
/** It hides everything but what is walked in. */
export const fog = picture(
  [
    [-90, 0, 60],
    [90, 4, 64],
    [-40, -50, 62],
    [46, -60, 66],
    [0, 0, 74],
    [-10, -120, 46],
    [60, -140, 34],
  ]
    .map(([x = 0, y = 0, r = 0]) => dot(x, y - 30, r, white.light, 'opacity=".82"'))
    .join('') +
    at(-46, 38, shoe, 1.3) +
    at(52, 28, shoe, 1.3),
);
/**
 * The vapour is drawn first, so that bucket and rim hide its lower half and it seems to rise from
 * inside. The rim runs from -88 to -70 and so covers the bucket's upper edge at -78.
 */
export const ice = picture(
  at(
    0,
    -84,
    [
      [-22, 0, 22],
      [14, -12, 26],
      [34, 6, 18],
    ]
      .map(([x = 0, y = 0, r = 0]) => dot(x, y, r, white.light))
      .join(''),
  ) +
    path('M-50 -78H50L38 0Q0 12 -38 0Z', blue.base) +
    box(-56, -88, 112, 18, blue.dark, 8) +
    write(0, -38, '干冰', { size: 32, fill: '#ffffff' }),
);
/**
 * One leg is drawn to the right of the middle, and pair makes two of it. The feet are near y = 0,
 * which lets the scene set the loudspeaker on top by raising it 50.
 */
export const legs = picture(pair(line('M22 -60V-8', white.dark, 17) + oval(30, -4, 24, 11, red.base)));
/**
 * Rim, top and knob are stacked in this order, each higher than the last: 0, -6 and -18.
 */
export const lid = picture(oval(0, 0, 62, 20, wood.base) + oval(0, -6, 54, 15, wood.light) + dot(0, -18, 9, wood.dark));
/**
 * The plate comes first, then the dumplings, the middle one last and 14 higher, so that they form
 * a heap. In the steam, t mirrors the bend before it: each wisp goes from -60 to -108, first to
 * the right and then to the left.
 */
export const dumplings = picture(
  oval(0, 0, 66, 20, white.dark) +
    oval(0, -5, 56, 14, white.light) +
    [
      [-28, -16],
      [26, -16],
      [0, -30],
    ]
      .map(([x = 0, y = 0]) => at(x, y, path('M-28 10Q-24 -20 0 -20T28 10Q0 18 -28 10Z', yellow.light) + line('M-18 -8Q0 -22 18 -8', orange.base, 4)))
      .join('') +
    [-24, 0, 24].map((x) => line(`M${x} -60q10 -12 0 -24t0 -24`, white.light, 6, 'opacity=".8"')).join(''),
);
/**
 * The tail starts at 36, while the bubble reaches down to 40: they overlap by 4 in the same
 * colour, and no seam shows.
 */
export const aside = picture(
  box(-96, -44, 192, 84, ROLE.paper, 30) + path('M-20 36L-10 74L20 36Z', ROLE.paper) + write(0, -2, '排队！', { size: 50, fill: red.base }),
);

/** Three in the morning, seen from the dance floor. */
const beam = (x: number, w: number, colour: string): Svg => path(`M0 -600L${x - w} 520H${x + w}Z`, colour, 'opacity=".22"');
/**
 * Tiles grow from row to row to give depth. Row r begins at 60 + 40r + 14r² and is 40 + 28r high:
 * row 0 covers 60 to 100, row 1 covers 114 to 182, and row 2 begins at 196. The gap thus stays 14
 * in every row; whoever changes one formula has to change the other. Adding row to i moves the
 * colours on by one per row, which makes diagonals.
 */
export const floor = picture(
  glow(
    box(-460, -1000, 920, 1240, violet.deep) +
      beam(-330, 90, pink.light) +
      beam(-110, 80, sky.light) +
      beam(130, 80, yellow.light) +
      beam(340, 90, lime.light),
  ) +
    box(-460, 56, 920, 1200, ink.deep) +
    times(10, (row) =>
      times(9, (i) =>
        path(
          `M${(i - 4.5) * (96 + row * 20)} ${60 + row * row * 14 + row * 40}h${96 + row * 20}l${(i - 4) * 12} ${40 + row * 28}h${-(110 + row * 24)}Z`,
          [pink.base, sky.base, yellow.base, violet.base][(i + row) % 4] ?? pink.base,
        ),
      ),
    ),
);
/**
 * One four-pointed sparkle is drawn at four spots around the ball. The zeros in the destructuring
 * are for the type checker: each pair is complete, so they never apply.
 */
export const ball = picture(
  line('M0 -400V-90', grey.dark, 8) +
    at(0, 0, prop('mirror-ball', 230)) +
    glow(
      [
        [-130, -60],
        [140, -30],
        [-100, 90],
        [120, 100],
      ]
        .map(([x = 0, y = 0]) => at(x, y, path('M0 -30Q4 -4 28 0Q4 4 0 30Q-4 4 -28 0Q-4 -4 0 -30Z', white.light)))
        .join(''),
    ),
);
/**
 * The origin is near the upper edge, not in the middle. In the ending the box is at y = -300 and
 * the sleeper at -314, so he lies across that edge.
 */
export const subwoofer = picture(
  box(-250, -4, 500, 150, ink.deep, 22) +
    box(-238, 8, 476, 126, ink.base, 16) +
    [-150, 0, 150].map((x) => dot(x, 70, 52, ROLE.black) + dot(x, 70, 38, grey.dark) + dot(x, 70, 16, yellow.base)).join(''),
);
/** Somebody has taken it off for him. */
export const cardigan = picture(
  path('M-150 32C-152 -20 -126 -66 -70 -68C0 -84 96 -74 136 -36V32Z', coral.base) +
    path('M112 -52L140 -36V36H112Z', coral.dark) +
    path('M-150 12Q0 -14 112 4', 'none', `stroke="${coral.deep}" stroke-width="5"`) +
    [-118, -72, -26, 20, 66].map((x) => dot(x, 18, 7, yellow.base)).join('') +
    path('M-112 -34C-76 -52 -52 -34 -50 0L-44 104H-100L-112 0Z', coral.dark) +
    box(-104, 96, 64, 24, coral.light, 8),
);
