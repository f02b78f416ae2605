/** A graveyard on a bright morning, and the office that is carried there. */
import { picture } from 'art';
import { mix, SKIN, TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, box, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';

const { white, grey, walnut, yellow, red, sand, ink, sky, teal } = TONES;

// What he sticks on everything.
const sheet = (w: number, art: Svg): Svg =>
  path(`M${-w / 2} ${-w / 2}H${w / 2}V${w * 0.3}L${w * 0.3} ${w / 2}H${-w / 2}Z`, yellow.base) +
  path(`M${w / 2} ${w * 0.3}H${w * 0.3}V${w / 2}Z`, yellow.dark) +
  box(-w / 2, -w / 2, w, w * 0.2, yellow.dark, 0, 'opacity=".45"') +
  art;
/**
 * With w = 104 the sheet reaches from -52 to 52 and its folded corner starts at 31.2, which leaves
 * a flap of 20.8.
 */
export const note = picture(sheet(104, write(-2, 6, '急', { size: 62, fill: red.dark })));
/**
 * The same sheet at 30, with two strokes where the note has its character. Only the place and the
 * turn differ from slip to slip.
 */
const slip = (x: number, y: number, turn: number): Svg => at(x, y, sheet(30, line('M-8 0H8M-8 6H3', yellow.deep, 2.4)), 1, turn);

// The bed. Its lid lies on it by itself.
export const bed = picture(
  shadow(340) +
    pair(box(96, -16, 36, 16, walnut.deep, 4)) +
    path('M-146 -96H146L132 -14H-132Z', walnut.base) +
    path('M-146 -96H146L144 -84H-144Z', walnut.light) +
    path('M-143 -80H90L84 -18H-132Z', mix(walnut.base, walnut.light, 0.3)) +
    write(-22, -47, '升官发财', { size: 45, fill: yellow.base, rim: walnut.deep, rimWidth: 5 }),
);
/**
 * Kept apart from the bed so that something can be drawn between the two: the parts that peep out,
 * and the sleeper in the ending. Its lower edge at -92 lies 4 below the bed's upper edge at -96,
 * so no gap shows.
 */
export const mattress = picture(path('M-138 -92Q-100 -116 0 -112T138 -92Z', TONES.pink.light) + box(-122, -122, 78, 30, white.light, 14));
/**
 * Half its width is 156 against the bed's 146, so it juts out by 10 on either side. The scene puts
 * it at y 96, the height of the bed's upper edge, and the 18 below its zero line then cover the
 * front of that edge.
 */
export const lid = picture(
  path('M-156 0L-136 -42H136L156 0V18H-156Z', walnut.dark) +
    path('M-156 0L-136 -42H136L156 0Z', walnut.base) +
    path('M-136 -42H136L141 -31H-141Z', walnut.light),
);
const skin = SKIN.zombie;
/**
 * The arm runs down to 60 so that its cut end stays out of sight. For the raised hush that end is
 * at 172 - 60 = 112, behind the closed lid; for the alarm at 130 it is at 70, behind the front of
 * the bed.
 */
const sleeve = (art: Svg): Svg => line('M0 60V6', ink.dark, 25) + box(-13, 0, 26, 9, white.light, 4) + art;
/** Green on a green lawn needs an edge. */
const edge = mix(skin, ink.deep, 0.6);
/**
 * Palm and fingers are both drawn in the edge colour before either is drawn in skin. Otherwise the
 * rim of one would cut across the other. Radii 18 and 15, and widths 15 and 9, leave a rim of 3
 * all round.
 */
const hand = (fingers: string): Svg => dot(0, -12, 18, edge) + line(fingers, edge, 15) + dot(0, -12, 15, skin) + line(fingers, skin, 9);
/**
 * Grows evenly by `more`: half of a stroke lies outside its path, hence twice the width there,
 * while the toes add it to their radius. toes lays a plain foot over one grown by 4, and the
 * difference is the rim. Each row has its three numbers, so the zero defaults don't come into
 * play.
 */
const foot = (c: string, more: number): Svg =>
  path('M-20 40V-2Q-22 -22 2 -24Q26 -22 24 40Z', c, `stroke="${c}" stroke-width="${2 * more}"`) +
  [
    [-17, -30, 12],
    [1, -35, 8],
    [14, -32, 7],
    [25, -25, 6],
  ]
    .map(([x = 0, y = 0, r = 0]) => dot(x, y, r + more, c))
    .join('');
/** It hangs out of bed. */
export const arm = picture(
  line('M0 0Q-6 16 -4 34', ink.dark, 24) +
    box(-17, 34, 26, 9, white.light, 4) +
    dot(-4, 54, 13, skin) +
    line('M-10 56l-3 16M-3 58v18M4 56l4 15', skin, 7),
);
/** What shows of him for a moment: toes, a finger that says hush, and a yawn. */
export const toes = picture(foot(edge, 4) + foot(skin, 0) + line('M-22 -34q5 -6 10 0M-2 -38q3 -4 6 0M12 -35q2 -3 5 0', white.light, 4));
export const hush = picture(
  sleeve(hand('M0 -18V-46M-10 -16l-4 10')) + write(0, -78, '嘘', { size: 42, fill: TONES.violet.dark, rim: white.light, rimWidth: 9 }),
);
/**
 * Serves twice in the bed: as the snoring that floats there, and as the yawn that peeps out for a
 * moment.
 */
export const yawn = picture(write(0, 0, 'Zzz', { size: 48, fill: TONES.violet.dark, rim: white.light, rimWidth: 9 }));
/**
 * The sheet is drawn last and reaches from -110 to -14, so it covers the fingertips and the hand
 * seems to hold it from behind.
 */
export const fiveMinutes = picture(
  sleeve(hand('M-9 -20l-6 -12M9 -20l6 -12')) + at(0, -62, sheet(96, write(0, 4, '五分钟', { size: 28, fill: red.dark }))),
);
export const alarm = picture(sleeve(hand('M-9 -20l-8 -10M9 -20l8 -10')) + at(0, -60, prop('alarm-clock', 84)));

// The sun says nine.
export const sundial = picture(
  oval(0, 0, 30, 30, sand.light) +
    times(8, (i) => at(0, 0, line('M0 -25v5', walnut.base, 4), 1, i * 45)) +
    path('M0 4L-20 -4L0 -4Z', ink.base) +
    line('M0 0L16 -10', ink.deep, 4),
);
export const headset = picture(
  line('M-30 6Q-32 -34 0 -36T30 6', ink.deep, 7) +
    box(22, -2, 15, 24, red.base, 7) +
    box(-37, -2, 15, 24, red.base, 7) +
    line('M-30 20Q-24 36 -6 34', ink.deep, 5) +
    dot(-4, 34, 6, ink.deep),
);
export const telephone = picture(at(0, -24, prop('telephone', 62)));

export const lantern = picture(shadow(130) + at(0, -56, prop('jack-o-lantern', 136)));
/**
 * Stands on its own zero line, so whoever uses it decides where its foot goes: under the spout at
 * 0.86, or as the mug at 0.8, lowered by 17 to lie about its middle.
 */
const cup: Svg = path('M-19 -34H19L14 0H-14Z', white.light) + line('M18 -27q16 0 10 14l-12 4', white.base, 6) + oval(0, -34, 19, 5, walnut.base);
/**
 * The pumpkin has the same place and size as in the lantern, so it doesn't jump when one replaces
 * the other. The machine is drawn on the right and mirrored by the -1.5: its x from 34 to 82 lands
 * between -40 and -112.
 */
export const coffee = picture(
  shadow(150) +
    at(0, -56, prop('jack-o-lantern', 136)) +
    // On the left: there is room for a cup that can be seen.
    at(
      11,
      -10,
      box(34, -40, 46, 13, grey.base, 5) +
        box(70, -40, 12, 22, grey.dark, 4) +
        line('M50 -40V-58M38 -58H62', grey.deep, 8) +
        line('M76 -16V-24', walnut.base, 6) +
        at(77, 12, cup, 0.86),
      [-1.5, 1.5],
    ),
);
/**
 * Nine keys a row, 12.4 apart: the last starts at 44.2 and ends at 53.2, inside the edge at 62.
 */
export const keyboard = picture(
  box(-62, -12, 124, 26, grey.deep, 6) +
    box(-62, -15, 124, 24, grey.light, 6) +
    times(9, (i) => box(-55 + i * 12.4, -11, 9, 6, white.light, 2) + box(-55 + i * 12.4, -2, 9, 6, white.light, 2)),
);
export const screen = picture(
  box(-46, -36, 92, 66, ink.deep, 7) +
    box(-40, -30, 80, 54, sky.light, 4) +
    line('M-30 12L-14 -4L2 4L28 -20', red.base, 6) +
    line('M-30 -18H-8', sky.dark, 5),
);
export const tie = picture(path('M-7 0H7L4 9L9 38L0 48L-9 38L-4 9Z', red.base));
export const mug = picture(at(0, 17, cup, 0.8));

/**
 * Bar i is 50 + 17i high and wears a tip of 30 more, so the row climbs from 80 to 216. The tips
 * are 28 wide at steps of 29, which keeps them from touching. Rail and arrow come last and lie
 * across the bars.
 */
export const barChart = picture(
  shadow(270) +
    times(
      9,
      (i) =>
        box(-126 + i * 29, -50 - i * 17, 20, 50 + i * 17, i % 2 ? teal.base : sky.dark, 3) +
        path(`M${-130 + i * 29} ${-50 - i * 17}L${-116 + i * 29} ${-80 - i * 17}L${-102 + i * 29} ${-50 - i * 17}Z`, ink.dark),
    ) +
    box(-136, -24, 272, 9, ink.dark, 3) +
    line('M-120 -128L-40 -168L0 -150L84 -236', red.base, 12) +
    path('M66 -256L112 -262L98 -216Z', red.base),
);
/**
 * Each row is x, y and turn. The slips hang between 196 and 310 above the foot of the tree,
 * because the scene puts this picture at the tree's own origin. `as const` keeps the rows as
 * triples, so they can be taken apart without defaults.
 */
export const tasks = picture(
  (
    [
      [-92, -212, -12],
      [-70, -262, 8],
      [-34, -236, -6],
      [-28, -296, 14],
      [8, -262, -10],
      [20, -310, 6],
      [48, -246, 12],
      [76, -282, -8],
      [92, -232, 10],
      [-50, -196, 10],
      [38, -202, -14],
      [66, -196, 6],
      [-4, -214, 5],
    ] as const
  )
    .map(([x, y, turn]) => slip(x, y, turn))
    .join(''),
);
/**
 * The doors leave a slit of 2 in the middle. Both triangles point down, as the boss's line about
 * it says.
 */
export const lift = picture(
  box(-64, -172, 128, 172, grey.deep, 5) +
    box(-57, -164, 56, 164, grey.light, 2) +
    box(1, -164, 56, 164, grey.base, 2) +
    box(-34, -214, 68, 36, ink.deep, 8) +
    path('M-14 -206H14L0 -186Z', red.light) +
    box(70, -104, 16, 34, white.base, 4) +
    path('M73 -82H83L78 -74Z', red.base),
);
export const mousePad = picture(
  path('M-92 14L-68 -26H74L92 14Z', ink.dark) +
    path('M-92 10L-68 -30H74L92 10Z', teal.base) +
    line('M-60 -2Q-110 -20 -124 10T-170 26', ink.deep, 7) +
    box(-186, 16, 22, 18, grey.dark, 3),
);
/** With pegs: something is to hang there. */
export const rope = picture(
  line('M-118 0Q0 34 118 0', white.light, 9) + [-78, -26, 26, 78].map((x) => box(x - 6, 5 - (x / 28) ** 2, 12, 30, red.base, 4)).join(''),
);
/**
 * The characters are placed one by one because a straight line of text wouldn't follow the cloth.
 * It sags in the middle, so the inner two sit at 57 and the outer two at 48, and the turns 8, 3,
 * -3 and -8 go with the slope.
 */
export const banner = picture(
  path('M-114 4Q0 38 114 4V72Q0 106 -114 72Z', red.dark) +
    path('M-114 2Q0 36 114 2V66Q0 100 -114 66Z', red.base) +
    (() =>
      at(-78, 48, write(0, 0, '欢', { size: 42, fill: yellow.light }), 1, 8) +
      at(-26, 57, write(0, 0, '迎', { size: 42, fill: yellow.light }), 1, 3) +
      at(26, 57, write(0, 0, '回', { size: 42, fill: yellow.light }), 1, -3) +
      at(78, 48, write(0, 0, '来', { size: 42, fill: yellow.light }), 1, -8))(),
);

/** Three hundred years of work, on one piece of paper. */
export const payslip = picture(
  path('M-292 -76V-30Q-292 68 -150 60T160 38T400 100V112Q290 56 160 52T-150 74Q-300 80 -292 -30Z', white.dark) +
    path('M-292 -78V-30Q-292 66 -150 58T160 36T400 98V2Q290 -62 150 -54T-130 -30Q-212 -20 -212 -52V-78Z', white.light) +
    line('M-276 -60H-228M-276 -44H-244M-274 -26H-228M-264 -6H-222', grey.base, 5) +
    write(30, 2, '欠薪300年', { size: 62, fill: red.dark }) +
    line('M210 -16L262 2M206 2L244 14M290 14L340 44M284 32L312 48', grey.base, 5),
);
