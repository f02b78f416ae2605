/** A villa in moonlight: all that is old is grey, and soft with dust. */
import { stained } from 'art/light';
import { mix, TONES } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { type PropName, prop } from 'art/props';
import { at, box, dot, line, oval, pair, path, type Svg, times } from 'art/svg';

const { teal, ink, grey, mint, white, sky } = TONES;

/**
 * Five steps from shadow to highlight. Walls, floor, armour and furniture all draw on them, so
 * changing one step shifts the whole villa together.
 */
export const DUST = {
  deep: mix(teal.deep, ink.deep, 0.62),
  dark: mix(teal.deep, grey.deep, 0.5),
  base: mix(teal.dark, grey.dark, 0.6),
  light: mix(mint.dark, grey.base, 0.62),
  pale: mix(mint.light, white.dark, 0.6),
} as const;
/** Any drawing after three hundred years. */
export const old = (art: Svg, by = 0.74): Svg => stained(art, DUST.base, by);
/**
 * Keeps to the usual strength of 0.74; a drawing that needs another calls old itself, as the skull
 * does with 0.45.
 */
export const oldProp = (name: PropName, size: number, turn = 0): Svg => old(prop(name, size, turn));

const moon = dot(0, 0, 44, white.light) + dot(-12, -10, 9, white.base) + dot(14, 12, 12, white.base);
/**
 * A quarter of a web, spreading right and down from its corner at 0, 0. The factors 0.87 and 0.5
 * are the cosine and sine of 30 degrees, so every thread meets the spokes: for 50 it runs through
 * 50, 0, then 43.5, 25, then 25, 43.5, and ends at 0, 50. The control points lie nearer the
 * corner, which makes the threads sag.
 */
const web: Svg =
  [0, 30, 60, 90].map((turn) => at(0, 0, line('M0 0H170', DUST.pale, 3, 'opacity=".55"'), 1, turn)).join('') +
  [50, 90, 130, 168]
    .map((r) =>
      line(
        `M${r} 0Q${r * 0.8} ${r * 0.2} ${r * 0.87} ${r * 0.5}Q${r * 0.6} ${r * 0.56} ${r * 0.5} ${r * 0.87}Q${r * 0.2} ${r * 0.8} 0 ${r}`,
        DUST.pale,
        3,
        'opacity=".55"',
      ),
    )
    .join('');
/**
 * The spider sits about 152 from the corner, just where the outermost thread sags to.
 */
export const cobweb = flat(web + at(118, 96, prop('spider', 54)));
/**
 * Order matters: the stripes reach down to 60, and the panelling that starts at 40 hides their
 * ends.
 */
const walls =
  box(-364, -900, 728, 1020, DUST.dark) +
  times(10, (i) => box(-350 + i * 74, -900, 34, 960, DUST.base, 0, 'opacity=".28"')) +
  box(-364, 40, 728, 84, DUST.deep) +
  box(-364, 34, 728, 12, DUST.base) +
  times(6, (i) => box(-340 + i * 120, 58, 96, 48, DUST.dark, 4));
/**
 * The boards fan out towards the viewer, from steps of 90 at the wall to steps of 250 in front.
 * The remainders scatter the dust without chance, so it lies the same each time: the fifth patch
 * is at -268, 238.
 */
const floor =
  box(-364, 120, 728, 800, DUST.base) +
  times(7, (i) => line(`M${(i - 3) * 90} 120L${(i - 3) * 250} 920`, DUST.dark, 5)) +
  [170, 250, 360, 500].map((y) => line(`M-364 ${y}H364`, DUST.dark, 5)).join('') +
  times(9, (i) => oval(-320 + ((i * 173) % 640), 180 + ((i * 97) % 330), 60, 12, DUST.light, 'opacity=".35"'));
/** Through a window on the left. */
const beam = (x: number): Svg => path(`M${x - 80} 150H${x + 70}L${x + 330} 560H${x + 30}Z`, DUST.pale, 'opacity=".26"');
const window = (x: number, y: number): Svg =>
  at(
    x,
    y,
    path('M-96 150V-90Q-96 -180 0 -180T96 -90V150Z', DUST.deep) +
      path('M-80 136V-90Q-80 -162 0 -162T80 -90V136Z', mix(sky.dark, DUST.dark, 0.55)) +
      at(18, -70, moon) +
      line('M0 -164V136M-80 -10H80', DUST.deep, 9) +
      box(-108, 146, 216, 20, DUST.light, 5),
  );
/**
 * Hung by the hall at -300 and -330. The nodes over the portraits in rooms.tsx sit at 300 and 330,
 * since y runs upwards there, and their 110 by 138 just frames this oval of 108 by 136. Both have
 * to move together.
 */
const portrait = (x: number, y: number, turn: number): Svg =>
  at(
    x,
    y,
    oval(0, 0, 54, 68, DUST.light) +
      oval(0, 0, 42, 56, DUST.deep) +
      dot(0, -8, 18, DUST.base) +
      path('M-32 40Q-26 12 0 12T32 40Q0 56 -32 40Z', DUST.base),
    1,
    turn,
  );

/** The hall, with a cold fireplace. */
export const hall = flat(
  walls +
    floor +
    window(-236, -250) +
    beam(-236) +
    portrait(-60, -300, -8) +
    portrait(70, -330, 6) +
    path('M-150 122V-50H130V122H80V20Q-10 -40 -100 20V122Z', DUST.light) +
    path('M-100 122V20Q-10 -40 80 20V122Z', DUST.deep) +
    box(-172, -72, 324, 26, DUST.pale, 6) +
    line('M-60 112L40 90M-50 92L50 114', DUST.dark, 14),
);
/** The bedroom; its window is a thing of the story. */
export const bedroom = flat(
  walls +
    floor +
    path('M330 122V-130Q250 -150 250 -60V122Z', DUST.light, 'opacity=".5"') +
    beam(150) +
    oval(90, 300, 300, 70, DUST.dark, 'opacity=".5"') +
    box(-330, 66, 190, 60, DUST.deep, 5) +
    box(-344, 40, 220, 26, DUST.light, 6),
);

export const skull = flat(old(prop('skull', 76), 0.45));
export const vase = flat(
  at(0, -84, oldProp('wilted-flower', 92)) + path('M-20 -46H20Q14 -30 30 -12Q34 0 22 0H-22Q-34 0 -30 -12Q-14 -30 -20 -46Z', DUST.light),
);
/**
 * Stands on y 0 and grows upwards. The drip ends 32 below the top, so a candle lower than that
 * would drip past its foot; the shortest here is 38.
 */
const candle = (x: number, high: number): Svg =>
  box(x - 9, -high, 18, high, DUST.pale, 5) + line(`M${x} ${-high}v-9`, DUST.deep, 4) + line(`M${x - 8} ${-high + 14}v18`, DUST.light, 5);
/** All but one have been dead for a long time. */
export const candles = flat(
  box(-130, 0, 260, 16, DUST.light, 6) +
    pair(line('M100 14V44', DUST.light, 10)) +
    candle(-104, 54) +
    candle(-62, 38) +
    candle(62, 44) +
    candle(104, 60),
);
export const holder = flat(
  box(-20, 20, 40, 70, mix(TONES.yellow.deep, DUST.base, 0.35), 10) +
    line('M0 50Q0 10 0 -6', mix(TONES.yellow.deep, DUST.base, 0.2), 14) +
    path('M-34 -10H34L20 8H-20Z', mix(TONES.yellow.dark, DUST.base, 0.3)) +
    box(-12, -66, 24, 58, DUST.pale, 6) +
    line('M0 -66v-10', DUST.deep, 5),
);
const visor = (isOpen: boolean): Svg =>
  path('M-44 -250Q-44 -330 0 -330T44 -250V-232H-44Z', DUST.pale) +
  (isOpen
    ? box(-38, -282, 76, 44, DUST.deep, 6) + at(0, -262, prop('mouse-face', 46)) + at(0, -288, path('M-22 6Q0 -40 34 -14L22 6Z', TONES.red.base))
    : times(3, (i) => box(-32, -280 + i * 15, 64, 7, DUST.deep, 3)));
/**
 * Only the visor depends on isOpen. All below it is identical in both pictures, so one can replace
 * the other without a jump.
 */
const armour = (isOpen: boolean): Svg =>
  pair(path('M8 -110H44L38 0H10Z', DUST.light) + path('M44 -216Q84 -216 84 -150L72 -110L58 -116L56 -180Z', DUST.base)) +
  path('M-58 -224H58L46 -104H-46Z', DUST.pale) +
  path('M10 -224H58L46 -104H20Z', DUST.light) +
  line('M84 -180V0', DUST.deep, 9) +
  path('M84 -236L70 -184H98Z', DUST.pale) +
  visor(isOpen);
export const suit = flat(armour(false));
export const suitOpen = flat(armour(true));
/**
 * The middle of the top is at 0, 0, so whatever stands on the table can share its position.
 */
export const table = flat(
  oval(0, 0, 96, 22, DUST.pale) +
    path('M-96 0Q0 40 96 0L90 18Q0 50 -90 18Z', DUST.light) +
    path('M-10 30H10L14 128H-14Z', DUST.light) +
    path('M-54 140Q0 108 54 140Z', DUST.base),
);
