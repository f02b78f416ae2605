/** A block of flats at night, without and with power. */
import { picture } from 'art';
import { ROLE, TONES } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { at, box, dot, line, oval, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';

const { blue, violet, ink, yellow, white, grey, orange, red, teal, wood, sand } = TONES;

/** Of a window's glass. */
export const [W, H] = [214, 140];
/**
 * Steps between window centres. They repeat the grid in scene.tsx, where 214 wide plus a gap of 24
 * makes 238 and 184 high plus 6 makes 190, so change them together; ending.tsx has the same steps
 * written out.
 */
const [ACROSS, DOWN] = [238, 190];

/**
 * Multiplying and taking the remainder scatters the stars without chance, so each drawing is
 * alike: star 6 gets 822 % 700 = 122, hence x = -228. Their y stays below -40 in number, which is
 * above the roof.
 */
const stars: Svg = times(26, (i) => dot(-350 + ((i * 137) % 700), -900 + ((i * 211) % 860), 2 + (i % 3), white.light, 'opacity=".7"'));
const moon: Svg = path('M-20 -66Q-80 0 -16 52Q44 74 78 20Q10 34 -12 -10Q-22 -40 -20 -66Z', yellow.light);
/**
 * A frame of 10 round the glass makes 234 × 160, which leaves 4 between neighbours and 30 between
 * rows. A dark pane alone has the bar down its middle.
 */
const pane = (x: number, y: number, isLit: boolean): Svg =>
  at(
    x,
    y,
    box(-W / 2 - 10, -H / 2 - 10, W + 20, H + 20, isLit ? yellow.dark : ink.base, 14) +
      box(-W / 2, -H / 2, W, H, isLit ? yellow.light : blue.deep, 10) +
      path(`M${-W / 2 + 16} ${H / 2}L${-W / 2 + 92} ${-H / 2}h40L${-W / 2 + 56} ${H / 2}Z`, blue.light, 'opacity=".12"') +
      (isLit ? '' : line(`M0 ${-H / 2}V${H / 2}`, ink.base, 6)),
  );
/** Its windows are 3 × 3, the first at (-238, 70). */
const house = (isLit: boolean): Svg =>
  box(-380, -22, 760, 602, isLit ? violet.dark : violet.deep) +
  times(14, (i) => box(-372 + (i % 2) * 40 + ((i * 97) % 640), 14 + i * 40, 44, 14, isLit ? violet.base : violet.dark, 3, 'opacity=".5"')) +
  box(-380, -40, 760, 24, isLit ? yellow.dark : ink.dark, 4) +
  times(9, (i) => pane(-ACROSS + (i % 3) * ACROSS, 70 + Math.floor(i / 3) * DOWN, isLit));
/**
 * Both pictures start from this sky, and the house goes on last, so it covers whatever hangs below
 * the roof.
 */
const night: Svg = box(-380, -980, 760, 2000, ROLE.inside) + stars;
export const dark = picture(night + at(250, -110, moon, 0.9) + house(false));
export const bright = picture(night + at(270, -150, moon, 0.9) + house(true));

const letters = (fill: string): Svg => write(0, 0, '成语公寓', { size: 54, fill });
export const name = picture(line('M-90 26V46M90 26V46', ink.dark, 6) + letters(ink.light));
export const neon = flat(box(-130, -36, 260, 72, yellow.dark, 20, 'opacity=".35"') + letters(yellow.light));

export const plate = picture(box(-76, -19, 152, 40, ink.deep, 9) + box(-76, -21, 152, 38, sand.light, 9));
/**
 * Wider than the glass by 9 all round, one less than the frame. The scene puts the window's
 * picture over it, so what stays in sight is the rim.
 */
export const shine = flat(box(-W / 2 - 9, -H / 2 - 9, W + 18, H + 18, yellow.base, 15));
/**
 * Both pupils sit 4 to the right and 2 down, so the pair looks one way.
 */
export const eyes = flat(
  box(-50, -22, 100, 44, ROLE.inside, 8) + [-22, 22].map((x) => oval(x, 0, 15, 14, white.light) + dot(x + 4, 2, 7, ink.deep)).join(''),
);
/**
 * The joints run apart towards the viewer: the first from -330 to -420, the middle one straight
 * down at 0.
 */
export const pavement = picture(
  box(-380, 0, 760, 900, ink.base) +
    box(-380, 0, 760, 10, grey.base) +
    box(-380, 92, 760, 8, ink.dark) +
    times(7, (i) => line(`M${-330 + i * 110} 100L${-420 + i * 140} 900`, ink.dark, 4)),
);
/** In the size of a window, below its picture. */
export const suitcase = picture(
  path('M-30 84V66H30V84', 'none', `stroke="${wood.deep}" stroke-width="10"`) +
    box(-96, 80, 192, 66, wood.dark, 14) +
    box(-96, 78, 192, 58, orange.dark, 14) +
    box(-66, 78, 16, 60, wood.deep) +
    box(50, 78, 16, 60, wood.deep),
);
export const umbrella = picture(
  line('M0 -10V96', grey.light, 7) +
    path('M-96 0Q-90 -78 0 -80Q90 -78 96 0Q72 -18 48 0Q24 -18 0 0Q-24 -18 -48 0Q-72 -18 -96 0Z', red.base) +
    path('M-48 0Q-40 -60 0 -80Q40 -60 48 0Q24 -18 0 0Q-24 -18 -48 0Z', white.light),
);
/** The porter's, in the tenth place. */
export const lodge = picture(
  box(-66, -160, 132, 170, teal.deep, 8) + box(-54, -140, 108, 110, yellow.dark, 6) + box(-74, -172, 148, 24, teal.dark, 8),
);
/**
 * Comes after the porter in the scene, and so hides the lower part of the figure.
 */
export const desk = picture(
  box(-70, -50, 140, 110, teal.dark, 6) + box(-74, -56, 148, 12, teal.base, 5) + write(0, -18, '传达室', { size: 28, fill: white.light }),
);
/** Not here. Left? Right? Ask the neighbours. */
export const elsewhere = picture(
  path('M-86 0L-34 -46V-20H34V-46L86 0L34 46V20H-34V46Z', white.light, `stroke="${white.light}" stroke-width="14" stroke-linejoin="round"`) +
    path('M-86 0L-34 -46V-20H34V-46L86 0L34 46V20H-34V46Z', red.base) +
    write(0, 1, '？', { size: 36, fill: white.light }),
);
