/** An oasis below a painted cliff, and a counter on which a noodle keeps time. */
import { picture } from 'art';
import { colour } from 'art/components/ui/caption';
import { mix, ROLE, TONES } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, cut, dot, line, oval, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';

const { white, grey, ink, cream, sand, wood, walnut, red, coral, pink, orange, yellow, green, mint, teal, sky, blue, violet } = TONES;

/**
 * The next three colours are derived from this one, directly or through SHADE, so a change here
 * shifts cliff, strata, cave rims and plaster together.
 */
const ROCK = mix(sand.dark, orange.base, 0.35);
const SHADE = mix(ROCK, coral.deep, 0.35);
const LIT = mix(ROCK, sand.light, 0.45);
const PLASTER = mix(SHADE, ROCK, 0.45);

// the place

const CLIFF = 'M-380 -900H120Q170 -820 150 -700Q240 -640 236 -520Q300 -470 292 -360Q330 -300 320 -210L346 40H-380Z';
/**
 * Drawn round (0, 0), then moved and scaled as a whole. The dark opening is 10 narrower on each
 * side than the light shape below it, which leaves the rim. Five posts, 21 apart, start at -46 and
 * end at 45, inside the rail from -50 to 50; the rail comes last and covers their tops.
 */
const cave = (x: number, y: number, size: number): Svg =>
  at(
    x,
    y,
    path('M-46 60V-14Q-46 -62 0 -62Q46 -62 46 -14V60Z', LIT) +
      path('M-36 60V-12Q-36 -50 0 -50Q36 -50 36 -12V60Z', mix(walnut.deep, violet.deep, 0.3)) +
      box(-52, 56, 104, 13, walnut.dark, 5) +
      times(5, (i) => box(-46 + i * 21, 34, 7, 24, walnut.base, 2)) +
      box(-50, 30, 100, 8, walnut.base, 4),
    size,
  );
/**
 * Heights of the layers in the cliff. Odd entries sag and are dark and 12 wide, even ones arch and
 * are light and 9 wide, so inserting one flips the look of those after it. Each line runs from x
 * -390 to 390, and the cut by CLIFF trims it to the rock.
 */
const strata = [-760, -650, -560, -430, -330, -190, -60];
/** Higher than any screen. The land begins at y -40. */
export const oasis = flat(
  '<linearGradient id="dusk" gradientUnits="userSpaceOnUse" x1="0" y1="-700" x2="0" y2="40">' +
    `<stop stop-color="${violet.light}"/><stop offset=".5" stop-color="${pink.light}"/><stop offset="1" stop-color="${yellow.light}"/></linearGradient>` +
    box(-380, -900, 760, 960, 'url(#dusk)') +
    dot(330, -170, 130, yellow.light, 'opacity=".5"') +
    dot(330, -170, 86, yellow.base) +
    path('M150 40Q230 -60 380 -44V60H150Z', mix(sand.dark, coral.base, 0.25)) +
    path(CLIFF, ROCK) +
    cut(
      CLIFF,
      strata
        .map((y, i) => line(`M-390 ${y}q120 ${i % 2 ? 26 : -20} 260 4t260 0t260 8`, i % 2 ? SHADE : LIT, i % 2 ? 12 : 9, 'opacity=".55"'))
        .join('') +
        path(
          'M120 -900Q170 -820 150 -700Q240 -640 236 -520Q300 -470 292 -360Q330 -300 320 -210L346 40H250L230 -200Q250 -330 200 -420Q190 -560 110 -640Q110 -800 60 -900Z',
          SHADE,
          'opacity=".6"',
        ) +
        cave(-300, -520, 0.9) +
        cave(-60, -600, 0.8) +
        cave(150, -470, 0.74),
    ) +
    path('M-380 30Q-200 12 0 34T380 24V900H-380Z', mix(sand.base, orange.light, 0.3)) +
    path('M-380 96Q-180 70 60 104T380 90V900H-380Z', mix(sand.base, sand.light, 0.4)) +
    line('M-320 66q60 -14 130 0M90 70q70 -16 150 0', mix(sand.dark, orange.base, 0.3), 6, 'opacity=".6"'),
);

// the painted ones

const RUST = mix(coral.deep, wood.dark, 0.3);
const SKIN = cream.light;
/** Flat, as on a wall: she flies to the right, and her ribbon takes its time. */
const goddess = (isHigh: boolean): Svg => {
  // The pose chooses legs, arms and ribbon; the rest of the body is shared. New shapes therefore
  // have to meet the same hips near (0, 6) and the same shoulders near y -12.
  const legs = isHigh
    ? 'M-4 6Q-40 6 -74 -26Q-104 -44 -128 -30Q-104 -12 -84 4Q-52 36 -4 30Z'
    : 'M-4 6Q-44 14 -76 34Q-104 46 -126 26Q-116 60 -80 60Q-36 60 0 30Z';
  const arms = isHigh ? 'M14 -14Q-8 -44 8 -72M22 -14Q50 -34 48 -66' : 'M14 -12Q-18 -22 -26 -50M24 -10Q58 -16 72 -44';
  // Each T mirrors the control point before it, so moving the first one of a ribbon bends all its
  // later waves as well.
  const ribbon = isHigh
    ? 'M-150 30Q-120 60 -80 40T-20 -50T10 -98T60 -92T92 -40T140 -50'
    : 'M-150 -10Q-120 -50 -76 -28T-34 -76T30 -102T84 -62T104 0T150 -6';
  // Painted from back to front: the ribbon lies behind her, the torso covers the upper ends of
  // legs and arms, and hair and face come after the head. The ribbon is drawn twice, 13 wide and
  // then 7, which leaves an edge of 3 on both sides.
  return (
    line(ribbon, teal.dark, 13) +
    line(ribbon, mix(teal.base, mint.light, 0.3), 7) +
    path(legs, RUST) +
    path('M-6 4Q-34 14 -60 8Q-30 26 -2 24Z', mix(RUST, yellow.base, 0.4)) +
    line(arms, SKIN, 9) +
    path('M-8 30Q-2 -6 8 -20H30Q34 8 10 34Z', SKIN) +
    path('M2 8Q16 14 30 6L28 -6Q16 0 6 -6Z', teal.base) +
    dot(30, -46, 29, yellow.light, 'opacity=".75"') +
    dot(30, -40, 17, SKIN) +
    path('M12 -42Q12 -62 30 -62Q48 -62 48 -42Q40 -52 30 -52Q20 -52 12 -42Z', ink.dark) +
    dot(30, -66, 9, ink.dark) +
    dot(30, -66, 4, yellow.base) +
    line('M23 -40q3 -4 6 0M33 -40q3 -4 6 0M27 -31q4 4 8 0', ink.dark, 2.4)
  );
};
/**
 * Reaches about 170 to either side, so the ribbons, which end near 150, stay on it. Being partly
 * transparent, it lets the rock show through.
 */
const plaster = path(
  'M-170 -40Q-160 -104 -60 -112Q60 -124 130 -96Q182 -70 170 0Q168 70 90 84Q-40 100 -130 74Q-180 40 -170 -40Z',
  PLASTER,
  'opacity=".8"',
);
/**
 * Both poses have the same plaster behind them, so only the figure changes when one takes the
 * place of the other.
 */
export const goddesses = [flat(plaster + goddess(false)), flat(plaster + goddess(true))] as const;

// the guests

const HIDE = mix(wood.light, sand.dark, 0.4);
/**
 * The darker hide serves as the back of the neck, the ears, the eyelid and the lower jaw. Without
 * that contrast the open mouth would lose its outline against the head.
 */
const HIDE_DARK = mix(wood.base, sand.deep, 0.3);
/** From the shoulders up, looking to the right; (0, 0) is where the neck leaves the picture. */
const camel = (isOpen: boolean): Svg =>
  path('M-46 40Q-44 -60 -20 -110Q-10 -150 18 -160L44 -128Q14 -110 22 -60Q30 0 44 40Z', HIDE_DARK) +
  path('M-40 40Q-38 -60 -14 -110Q-4 -146 18 -156L36 -132Q2 -110 8 -60Q14 0 26 40Z', HIDE) +
  path('M-14 -172Q-26 -200 -12 -206Q4 -204 4 -176Z', HIDE_DARK) +
  (isOpen
    ? path('M26 -136Q60 -126 84 -104Q96 -84 74 -82Q36 -90 16 -118Z', HIDE_DARK) +
      path('M22 -150L96 -150L82 -102Q50 -104 24 -128Z', red.deep) +
      path('M34 -124Q60 -128 78 -106Q56 -98 34 -116Z', pink.base) +
      path('M-16 -166Q-8 -198 30 -196Q70 -192 104 -172Q116 -152 98 -144Q60 -146 24 -136Q-12 -136 -16 -166Z', HIDE) +
      box(74, -148, 13, 14, white.light, 3)
    : path('M-16 -162Q-8 -196 30 -194Q70 -188 104 -164Q120 -140 96 -122Q56 -112 24 -122Q-12 -132 -16 -162Z', HIDE) +
      line('M102 -138Q74 -128 52 -138', HIDE_DARK, 5)) +
  path('M-12 -182Q6 -212 30 -194Q10 -190 -2 -176Z', HIDE_DARK) +
  dot(98, -160, 4, walnut.deep) +
  dot(34, -168, 13, white.light) +
  dot(38, -167, 7, ink.deep) +
  path('M19 -168Q22 -184 36 -183Q48 -181 48 -170Z', HIDE_DARK) +
  line('M46 -170l9 -3M44 -166l9 2', ink.deep, 3);
/** Tied round the neck, with a bowl on it. */
const bib =
  path('M-30 -92Q2 -74 30 -96L52 -16Q14 16 -34 -10Z', white.light) +
  path('M-30 -92Q2 -74 30 -96L32 -86Q2 -62 -31 -80Z', red.base) +
  at(10, -38, prop('chopsticks', 40));
/**
 * Index 0 has the mouth closed, 1 has it open. The same bib is painted after each camel, so it
 * covers the neck and stays put when the mouth changes.
 */
export const camels = [picture(camel(false) + bib), picture(camel(true) + bib)] as const;

/** Behind it the camels stand. */
export const dune = flat(
  path('M-190 46Q-120 -30 -10 -30Q90 -28 190 46Q0 70 -190 46Z', mix(sand.base, sand.light, 0.4)) +
    line('M-120 -2Q-70 -26 -10 -26Q40 -24 84 -6', sand.light, 7),
);

/** As big as a bathtub: (0, 0) is the middle of its foot. */
const BOWL = 'M-118 -96H118Q112 -30 66 -8H-66Q-112 -30 -118 -96Z';
/**
 * The foot comes first, so that the bowl hides its upper edge. Spirals and stripe are cut to the
 * bowl's outline: the stripe is 240 wide, more than the bowl is at that height. The rim comes last
 * and covers the upper edge, 6 beyond it on both sides.
 */
const porcelain =
  box(-56, -12, 112, 14, blue.dark, 5) +
  path(BOWL, white.light) +
  cut(BOWL, times(8, (i) => at(-105 + i * 30, -56, line('M-11 8Q-11 -9 0 -9Q9 -9 9 0Q9 7 1 6', blue.base, 5))) + box(-120, -32, 240, 8, blue.base)) +
  box(-124, -104, 248, 15, blue.base, 7) +
  box(-118, -102, 236, 5, sky.light, 3);
export const bowl = picture(shadow(250) + porcelain);
/**
 * These two colour every strand and heap below, and noodleColours hands them out, so noodles stay
 * alike wherever they are used.
 */
const NOODLE = mix(yellow.light, sand.light, 0.4);
const NOODLE_DARK = mix(yellow.dark, sand.dark, 0.5);
/**
 * The dark line is 4 wider than the light one, an edge of 2 on each side. The whole path is
 * painted dark before any of it is painted light, so a strand that crosses itself runs together
 * there, while a later strand shows its edge on top.
 */
const strand = (d: string, w = 9): Svg => line(d, NOODLE_DARK, w + 4) + line(d, NOODLE, w);
/** A heap of noodles, `h` high over (0, 0). */
const heap = (w: number, h: number, rows: number): Svg =>
  path(
    `M${-w} 20Q${-w * 0.9} ${-h * 0.5} ${-w * 0.4} ${-h * 0.86}Q0 ${-h * 1.12} ${w * 0.4} ${-h * 0.86}Q${w * 0.9} ${-h * 0.5} ${w} 20Z`,
    NOODLE_DARK,
  ) +
  times(rows, (i) => {
    // From 0 in the lowest row to just under 1, never 1 itself, where the row would have no width.
    const k = i / rows;
    // The rows narrow like an ellipse. With w 104, h 96 and 6 rows, the lowest reaches about 94 to
    // each side at y 8, and the top one, k 5/6, about 52 at y -72.
    const half = w * Math.sqrt(1 - k * k) * 0.9;
    const y = 8 - k * h;
    // The curve covers half the row and t mirrors it for the other half, ending at x half.
    // Neighbouring rows start in opposite directions, and each higher row is painted over the one
    // below.
    return strand(`M${-half} ${y}q${half / 2} ${i % 2 ? 26 : -24} ${half} ${-4}t${half} 2`, 10);
  });
/**
 * Half as wide as 208, it stays inside the rim, which lies 118 from the middle. Rows go with
 * height: 96 over 6 is 16 a row, close to the 14 of a strand with its edge, so a taller heap needs
 * more of them.
 */
export const noodles = picture(heap(104, 96, 6));

// the counter

export const counter = picture(
  box(-380, -54, 760, 700, walnut.dark) +
    box(-380, -54, 760, 118, wood.dark) +
    box(-380, -54, 760, 104, wood.base) +
    line('M-360 -30H-60M40 -34H340M-330 30H120M200 26H350', wood.dark, 4, 'opacity=".5"') +
    oval(60, 4, 250, 30, white.light, 'opacity=".35"') +
    times(14, (i) => dot(-300 + ((i * 157) % 620), -34 + ((i * 37) % 70), 3 + (i % 3), white.light, 'opacity=".7"')) +
    times(6, (i) => line(`M${-320 + i * 130} 80v560`, walnut.deep, 5, 'opacity=".4"')),
);
/** Taut between two chopsticks: whatever crosses it has to be hit. */
const stick = (y: number): Svg =>
  line(`M-50 ${y + 5}L44 ${y - 5}`, red.dark, 13) +
  line(`M-50 ${y + 2}L44 ${y - 8}`, red.base, 6) +
  line(`M26 ${y - 4}L44 ${y - 6}`, yellow.base, 12);
/**
 * Reaches 70 up and down, just into the sticks, whose middles lie at 74 and which are 13 thick. A
 * shorter string would leave a gap.
 */
export const string = picture(line('M0 -70V70', orange.dark, 19) + line('M0 -70V70', yellow.base, 13) + line('M-3 -66V66', yellow.light, 4));
export const sticks = picture(stick(-74) + stick(74));

// what comes along, by colour

const COLOURS = [red, green, violet] as const;
/**
 * In step with COLOURS, because the index is the type of a note: 0 pepper, 1 greens, 2 onion. The
 * digits of the chart, the moves of the dance and the editor's TYPES count the same way, so a new
 * order here has to be followed there.
 */
const WARES = ['hot-pepper', 'leafy-green', 'onion'] as const;
/**
 * The deepest disc lies 5 lower and gives the thing its thickness. The light one is smaller and 2
 * higher, so the dark rim is 4 wide above and 8 below. The radius of 45 nearly matches WARE.half,
 * from which the controller takes the near edge of the touch area.
 */
export const wares = COLOURS.map((c, i) =>
  picture(dot(0, 5, 45, c.deep) + dot(0, 0, 45, c.dark) + dot(0, -2, 39, c.light) + at(0, -1, prop(WARES[i] ?? 'onion', 58))),
);
export const great = flat(write(0, 0, '劲道！', { size: 58, fill: yellow.light, rim: red.dark, rimWidth: 12 }));
/**
 * The word sits low, which leaves the middle of the disc free.
 */
export const badge = picture(
  dot(0, 6, 62, red.deep) + dot(0, 0, 62, red.base) + dot(0, -3, 52, cream.light) + write(0, 30, '连拉', { size: 24, fill: red.dark }),
);
/**
 * The corner radius is half the height, so the ends are round; the shade is the same shape, 4
 * lower.
 */
export const frame = flat(box(-76, -13, 152, 34, ROLE.shade, 17, 'opacity=".25"') + box(-76, -17, 152, 34, ROLE.barEdge, 17));
export const warning = flat(dot(0, 0, 17, red.base) + box(-3, -10, 6, 12, white.light, 3) + dot(0, 7, 3.5, white.light));
/**
 * The hollow is 12 narrower than the rim on each side, which makes the rim visible. The handle
 * comes last and lies over it.
 */
export const wok = picture(
  path('M-70 -16Q-64 34 0 40Q64 34 70 -16Z', ink.dark) +
    oval(0, -16, 70, 20, grey.deep) +
    oval(0, -14, 58, 14, ink.deep) +
    line('M66 -20L128 -46', walnut.base, 14),
);
export const ground = picture(shadow(110, 0, 20));
/** As the painted ones have it. */
export const halo = flat(
  dot(0, 0, 236, yellow.light, 'opacity=".45"') +
    times(24, (i) => at(0, 0, path('M-9 -238L0 -274L9 -238Z', yellow.light, 'opacity=".8"'), 1, i * 15)) +
    line('M0 -222A222 222 0 1 1 -1 -222Z', coral.base, 9, 'opacity=".7"') +
    line('M0 -204A204 204 0 1 1 -1 -204Z', teal.base, 6, 'opacity=".7"'),
);
/**
 * Dark edge first, then the light body, the order in which strand paints them.
 */
export const noodleColours = [colour(NOODLE_DARK), colour(NOODLE)] as const;
export const dusk = colour(pink.base);

// the end of the song

export const flawless = picture(
  at(
    0,
    0,
    dot(0, 0, 50, red.base) +
      dot(0, 0, 43, red.dark) +
      write(0, -14, '一根', { size: 30, fill: yellow.light }) +
      write(0, 18, '没断', { size: 30, fill: yellow.light }),
    1,
    -12,
  ),
);
/** Only his eyes look over it. */
export const mountain = picture(heap(226, 270, 19));
/** Round arms and all, with a bow. */
export const tied = picture(
  times(6, (i) => strand(`M-84 ${-64 + i * 21}Q0 ${(i % 2 ? -40 : -56) + i * 21} 84 ${-58 + i * 21}`, 10)) +
    at(0, -14, strand('M0 0Q-54 -48 -66 -8Q-60 30 0 0Q54 -48 66 -8Q60 30 0 0M0 0L-34 48M0 0L38 44', 10)),
);
export const slurped = picture(strand('M-60 -40Q0 30 60 0T130 10', 10));
