/** Seven times the same hole in the same family. */
import { picture } from 'art';
import { TONES } from 'art/palette';
import { person } from 'art/people';
import { picture as flat } from 'art/pictures';
import { at, box, dot, line, path, type Svg, times } from 'art/svg';
import { lettering, write } from 'art/text';
import { dressedFor } from './family';

const { white, grey, ink, coral, green, pink, yellow, wood, orange, sand, teal, walnut } = TONES;

export const POSE = 'wave';
const mothers = Array.from({ length: 7 }, (_, i) => person(dressedFor(i, 'mother'), { pose: POSE, mood: 'happy', grounded: false }));

/** Everything in it gets one paint, and its lines get so much wider. */
const painted = (art: Svg, paint: string, name: string, more = 0): Svg =>
  art
    .replace(/(id="|url\(#|href="#)/g, `$1${name}-`)
    .replace(/#[0-9a-f]{6}\b|#[0-9a-f]{3}\b|rgb\([\d,]+\)/gi, paint)
    .replace(/stroke-width="([\d.]+)"/g, (_, width: string) => `stroke-width="${Number(width) + more}"`)
    .replace(/<(path|rect|ellipse) (?![^>]*stroke=)/g, more ? `<$1 stroke="${paint}" stroke-width="${more}" ` : '<$1 ');
/** Somebody has been cut out of the picture. */
export const cutOut = (art: Svg): Svg => painted(art, coral.base, 'edge', 11) + painted(art, 'white', 'hole');
export const holes = mothers.map((one) => flat(cutOut(one)));
/** Around their middle. */
export const cutouts = mothers.map((one) => picture(at(0, 200, one)));

/** It goes on below the controls. */
export const wall = picture(
  box(-360, -980, 720, 1560, teal.dark) +
    times(9, (i) => box(-350 + i * 84, -980, 34, 1560, teal.deep, 0, 'opacity=".35"')) +
    box(-360, 560, 720, 26, wood.light) +
    box(-360, 584, 720, 400, wood.dark) +
    line('M-250 -470L0 -640L250 -470', sand.light, 6) +
    dot(0, -642, 11, yellow.base) +
    line('M-360 640H360M-360 716H360M-360 800H360', walnut.base, 5),
);

// the print, as wide as the screen
export const paper = flat(
  box(-346, -470, 700, 806, ink.deep, 12, 'opacity=".3"') + box(-350, -480, 700, 806, white.dark, 10) + box(-350, -480, 700, 800, white.light, 10),
);
const pencil = { size: 46, fill: grey.deep };
const PLACES = lettering('海边 雪山 农场 皇宫 街上 墓园 今晚').split(' ');
export const captions = PLACES.map((place) =>
  flat(
    line('M-164 24h48', coral.base, 5) +
      write(-64, 0, '家福', pencil) +
      write(4, 0, '·', pencil) +
      write(28, 0, place, { ...pencil, align: 'start' }),
  ),
);
export const whole = flat(write(0, 0, '全', { ...pencil, size: 54, fill: coral.dark }));
/** Where she was when the photo was taken. */
export const shade = flat(
  `<g opacity=".36">${[
    path('M-70 130Q-76 34 -40 14L-30 -14H30L40 14Q76 34 70 130Z', ink.deep),
    path('M-50 6Q-62 -96 0 -100Q62 -96 50 6Q30 -10 0 -8T-50 6Z', ink.deep),
    line('M-56 40L-118 4L-60 -44M56 40L118 4L60 -44', ink.deep, 24),
    path('M-70 -72h34l8 -16h56l8 16h34v50h-140Z', ink.deep),
  ].join('')}</g>`,
);
export const note = picture(
  at(
    0,
    0,
    path('M-82 -50H82V34L60 54H-82Z', yellow.light) +
      path('M82 34L60 54L58 32Z', yellow.dark) +
      write(0, -12, '妈妈呢？', { size: 38, fill: coral.deep }) +
      line('M-8 14V38M-20 28L-8 40L4 28', coral.deep, 6),
    1,
    -4,
  ),
);

/** From the corner of the lens; soft at the edges, as everything is that is too near. */
export const thumb = flat(
  [470, 450, 430, 412]
    .map((width, i) => line('M-330 -420L-40 20', i < 3 ? coral.base : pink.base, width, `opacity="${[0.22, 0.4, 0.7, 1][i]}"`))
    .join('') +
    at(
      0,
      50,
      [30, 66, 102, 138].map((r) => line(`M${-r} ${r * 0.5}Q${-r} ${-r} 0 ${-r}T${r} ${r * 0.5}`, coral.base, 12)).join('') +
        dot(0, 4, 9, coral.base),
      1,
      34,
    ),
);
/** A shutter that says yes. */
export const shutter = picture(
  dot(0, 0, 62, ink.dark) +
    dot(0, 0, 52, teal.base) +
    [0, 60, 120, 180, 240, 300].map((turn) => at(0, 0, line('M0 -52L30 -18', teal.deep, 5), 1, turn)).join('') +
    line('M-24 2L-7 19L26 -18', '#ffffff', 15),
);

// the line
export const rope = picture(line('M-420 0H420', wood.dark, 8) + line('M-420 -2H420', wood.light, 3));
export const peg = picture(box(-9, -16, 18, 44, orange.dark, 6) + box(-9, -16, 10, 44, orange.light, 5) + line('M-9 2h18', walnut.dark, 4));

// what has gone wrong this time
export const sprout = picture(
  path(
    'M-10 -112C-5 -122 -5 -129 -8 -133C-22 -128 -33 -136 -35 -150C-21 -153 -8 -148 -3 -138C0 -153 14 -162 31 -159C31 -143 18 -133 4 -133C2 -127 3 -120 9 -112Z',
    ink.dark,
  ),
);
/** Two hats are one now. */
export const knot = picture(
  line('M-64 6Q-30 -16 0 0Q30 16 64 -6', ink.deep, 15) +
    path('M0 0C-16 -42 -60 -40 -50 -10C-44 8 -16 8 0 0C16 -42 60 -40 50 -10C44 8 16 8 0 0Z', ink.deep) +
    path('M-8 -8C-18 -30 -44 -30 -40 -12C-36 -2 -20 -2 -8 -8ZM8 -8C18 -30 44 -30 40 -12C36 -2 20 -2 8 -8Z', ink.base) +
    dot(0, 0, 13, ink.dark),
);
/** A cape, blown over whoever wears it. */
export const hood = picture(
  path('M-58 -20C-70 -100 -44 -134 0 -134C46 -134 70 -100 60 -20Q66 40 96 84Q60 70 34 96Q10 66 -18 92Q-38 70 -72 82Q-60 30 -58 -20Z', orange.base) +
    path('M30 -126C60 -112 68 -80 60 -20Q66 40 96 84Q76 74 58 80Q30 20 30 -126Z', orange.dark) +
    line('M-30 -70Q-42 0 -40 66M-2 -20Q-4 30 10 70', orange.dark, 6) +
    dot(-4, -22, 16, orange.dark) +
    dot(-7, -26, 12, orange.base),
);
/** Ten hands of the family are in front. */
export const rabbitEars = picture(
  line('M-16 0L-30 -112M16 0L36 -108', green.dark, 30) +
    line('M-18 0L-32 -112M14 0L34 -108', green.base, 23) +
    line('M-34 -114l-1 -6M36 -110l2 -6', white.light, 9) +
    line('M-26 -56l12 -2M20 -56l12 2', green.dark, 4) +
    // Without its fist nobody would know what these two are.
    box(-43, -10, 86, 96, green.dark, 28) +
    box(-41, -13, 80, 94, green.base, 26) +
    line('M14 12V34M36 14V34', green.dark, 4) +
    line('M-34 40Q-8 20 22 30', green.dark, 25) +
    line('M-34 37Q-8 17 21 27', green.light, 18),
);
export const album = picture(
  path('M-78 0Q-40 -16 0 -2Q40 -16 78 0V-56Q40 -72 0 -58Q-40 -72 -78 -56Z', coral.dark) +
    path('M-72 -5Q-38 -19 0 -6V-58Q-38 -72 -72 -58Z', white.light) +
    path('M72 -5Q38 -19 0 -6V-58Q38 -72 72 -58Z', white.base) +
    box(-58, -52, 40, 30, teal.base, 3) +
    box(18, -52, 40, 30, orange.base, 3),
);
/** A button on a lead, for a mouth. */
export const trigger = picture(
  line('M0 0Q40 40 20 80T60 150', ink.base, 7) + box(-20, -14, 40, 28, ink.dark, 10) + box(-8, -24, 16, 14, coral.base, 5),
);
