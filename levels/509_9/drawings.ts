/** A shabby courtyard, and what ten yuan make of each corner. All of it still has its price on. */
import { picture } from 'art';
import type { Held } from 'art/figure';
import { mix, ROLE, TONES } from 'art/palette';
import { at, box, chance, cut, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';
import { note as banknote } from 'art/things/home-parts';
import { star } from 'art/things/tale-parts';

const { white, grey, wood, walnut, yellow, red, sand, cream, ink, sky, lime, green, coral, teal, violet } = TONES;

export const note = picture(banknote(0, 0, 150));
/** Ten yuan each. */
export const tag = picture(
  line('M0 -26Q-6 -12 0 0', ink.base, 3) +
    path('M-26 4L0 -6L26 4V36H-26Z', red.dark) +
    path('M-24 4L0 -6L24 4V33H-24Z', red.base) +
    write(0, 20, '¥10', { size: 22, fill: white.light }),
);

// The courtyard: x as on the stage, y downwards.
const pane = (x: number, y: number, art = ''): Svg =>
  box(x - 42, y - 50, 84, 104, white.dark, 6) +
  box(x - 36, y - 45, 72, 92, sky.dark, 4) +
  path(`M${x - 36} ${y + 40}L${x + 20} ${y - 45}H${x + 36}V${y - 30}L${x - 10} ${y + 47}H${x - 36}Z`, sky.base) +
  box(x - 3, y - 45, 6, 92, white.light) +
  box(x - 50, y + 50, 100, 12, white.dark, 4) +
  art;
/**
 * Sideways steps grow with w, while the height stays at 60, from y - 14 to y + 46. The left edge
 * lies a tenth of w outside x: 60 at -345 reaches from -351 to -285.
 */
const patch = (x: number, y: number, w: number): Svg =>
  path(`M${x} ${y}l${w * 0.4} -14l${w * 0.5} 12l${w * 0.1} 26l${-w * 0.3} 22l${-w * 0.5} -6l${-w * 0.3} -20Z`, sand.dark) +
  line(`M${x + 10} ${y + 12}h${w * 0.5}M${x + 20} ${y + 24}h${w * 0.5}`, sand.deep, 4);
/**
 * The wall goes 842 down from -900 and the plinth 34 down from -92, so both end at -58. Yard and
 * way begin at that height; whoever moves one has to move the others, or a gap opens.
 */
const house = (x: number, w: number): Svg =>
  box(x, -900, w, 842, mix(cream.dark, sand.base, 0.5)) +
  box(x, -92, w, 34, sand.deep) +
  box(x, -286, w, 12, cream.light) +
  box(x, -500, w, 12, cream.light);
const yard: Svg =
  path('M-400 -58H400V900H-400Z', mix(lime.base, green.base, 0.3)) +
  path('M-400 -58H400V-40H-400Z', ROLE.shade, 'opacity=".16"') +
  (() => {
    // The tufts spread over x from -360 to 360 and y from 0 to 520. Numbers between 0 and 1 are
    // stretched for that: 0.25 twice gives x = -180 and y = 130.
    const random = chance(9);
    return times(26, () => {
      const [x, y] = [random() * 720 - 360, random() * 520];
      return line(`M${x} ${y}l-6 -14M${x + 4} ${y}v-18M${x + 8} ${y}l6 -13`, green.dark, 4, 'opacity=".5"');
    });
  })();
/**
 * Used for the paving and again to cut the cracks. Some of them run past the edge, as the one that
 * starts at -110, 250, and must end where the paving does.
 */
const WAY = 'M-62 -58H62Q70 120 128 340H-128Q-70 120 -62 -58Z';
/**
 * The houses end at -116 and begin again at 116, which leaves the middle open for the gate.
 * Windows and patches have to come after the walls they sit on.
 */
export const courtyard = picture(
  house(-420, 304) +
    house(116, 304) +
    pane(-290, -410) +
    pane(-180, -410) +
    pane(290, -410) +
    pane(180, -410) +
    patch(-345, -330, 60) +
    patch(300, -540, 50) +
    patch(132, -250, 40) +
    yard,
);
/** Cracked, and it leads to the gate. */
export const way = picture(
  path(WAY, grey.base) +
    cut(
      WAY,
      line('M-60 0l40 18 -12 40 50 26M70 60l-50 30 20 44 -60 30M-110 250l60 -26 30 30 50 -30M40 330l30 -60 40 -6', grey.deep, 5) +
        [-20, 30, -50, 20].map((x, i) => oval(x, 30 + i * 80, 7, 11, grey.dark) + oval(x + 22, 16 + i * 80, 7, 11, grey.dark)).join(''),
    ),
);
/** A curtain, with its rings. */
export const carpet = picture(
  path('M-50 -56H50Q58 120 106 330H-106Q-58 120 -50 -56Z', red.dark) +
    path('M-42 -56H42Q50 120 94 330H-94Q-50 120 -42 -56Z', red.base) +
    path('M-18 -56H18Q22 120 38 330H-38Q-22 120 -18 -56Z', red.light, 'opacity=".4"') +
    times(9, (i) =>
      pair(dot(56 + i * i * 0.82, -34 + i * 43, 7 + i * 0.5, yellow.dark) + dot(56 + i * i * 0.82, -34 + i * 43, 3 + i * 0.3, red.deep)),
    ),
);

/**
 * The right post only; pair sets the other opposite. Its cap goes from 74 to 130, so its middle is
 * 102, and there the arch of the gateway comes down at -210. Shift the post, and the arch needs
 * the same shift.
 */
const gatepost: Svg = box(82, -196, 40, 160, grey.dark, 4) + box(82, -196, 26, 160, grey.light, 4) + box(74, -210, 56, 18, grey.base, 5);
export const gateway = picture(
  pair(gatepost) + line('M-102 -210Q-100 -330 0 -334Q100 -330 102 -210', ink.base, 10) + pair(dot(70, -318, 7, ink.base)),
);
/**
 * w is the light face alone, and the frame adds 5 on either side: 186 gives a face from -93 to 93
 * and a frame from -98 to 98. Nothing fits the writing to it, so a longer text needs a larger w or
 * a smaller size.
 */
const board = (w: number, art: Svg): Svg => box(-w / 2 - 5, -36, w + 10, 74, walnut.deep, 8) + box(-w / 2, -34, w, 64, wood.light, 6) + art;
export const community = picture(
  board(186, write(-46, -1, '幸福', { size: 42, fill: red.dark }) + write(44, -1, '小区', { size: 42, fill: red.dark })),
);
/**
 * The board keeps the width it has in community, and 幸福 moves left and shrinks to make room. The
 * new sign is shifted by 58, so it spans -26 to 142 and juts out well beyond the frame at 98.
 */
export const palace = picture(
  board(186, write(-56, -1, '幸福', { size: 34, fill: red.dark })) +
    at(
      58,
      -8,
      box(-84, -62, 168, 112, yellow.deep, 12) +
        box(-80, -60, 160, 102, red.base, 10) +
        write(0, -8, '皇宫', { size: 72, fill: yellow.light, rim: red.deep, rimWidth: 8 }),
    ),
);

const cabbage = (x: number, y: number): Svg =>
  dot(x, y, 25, green.dark) + dot(x - 2, y - 3, 21, lime.base) + line(`M${x} ${y + 12}V${y - 12}M${x} ${y}l-12 -10M${x} ${y}l12 -10`, lime.light, 4);
/**
 * x is where the wheel touches the ground, and the hub lies r above it, so a wheel of any size
 * stands on 0. With r = 27 it reaches up to -54, and the upright spoke runs from -8 to -46.
 */
const spokes = (x: number, r: number): Svg =>
  dot(x, -r, r, ink.deep) + dot(x, -r, r - 7, grey.base) + line(`M${x - r + 8} ${-r}h${2 * r - 16}M${x} ${-8}V${8 - 2 * r}`, white.dark, 4);
/**
 * The cabbages come before the box, whose edge at -90 hides their lower parts: those at -96 would
 * reach down to -71. The upper row is drawn after the lower one and lies in front of it.
 */
export const tricycle = picture(
  shadow(230) +
    [-86, -42, 4].map((x) => cabbage(x, -96)).join('') +
    [-64, -18].map((x) => cabbage(x, -112)).join('') +
    box(-114, -90, 150, 56, teal.dark, 6) +
    box(-114, -90, 150, 46, teal.base, 6) +
    line('M36 -50H76L92 -104H72M76 -50L60 -92', red.dark, 9) +
    path('M42 -100H76Q80 -88 66 -86H46Z', ink.deep) +
    spokes(-70, 27) +
    spokes(88, 27),
);
const lid = (x: number): Svg => dot(x, -26, 28, grey.dark) + dot(x - 2, -28, 24, grey.light) + dot(x, -28, 7, ink.base);
/**
 * The cabbages look out of the windows. At 0.74 a head of radius 25 shrinks to 18.5, so 37 fits
 * into a window 44 wide. They follow the body and the panes, or these would cover them.
 */
export const limousine = picture(
  shadow(290) +
    path('M-140 -30V-78Q-140 -86 -130 -86H-104L-78 -136H84L108 -86H136Q146 -84 146 -74V-30Z', sand.deep) +
    path('M-138 -34V-76Q-138 -84 -128 -84H-102L-76 -132H80L104 -84H132Q140 -82 140 -72V-34Z', sand.base) +
    [-50, 4, 56].map((x) => box(x - 22, -122, 44, 36, ROLE.inside, 5) + at(x, -102, cabbage(0, 4), 0.74)).join('') +
    line('M-138 -58H140', sand.deep, 4) +
    box(-138, -70, 18, 16, yellow.light, 5) +
    box(126, -70, 14, 16, red.base, 4) +
    write(2, -56, '这面朝上', { size: 22, fill: walnut.base }) +
    [-92, 94].map(lid).join(''),
);

/**
 * The pegs sit at the same four places as those of seaView, so the picture seems to hang from pegs
 * that were there before. Change both lists together.
 */
export const washingLine = picture(
  line('M-108 -6Q0 12 108 -6', ink.base, 4) +
    [-84, -30, 36, 86].map((x) => box(x - 4, -8, 8, 22, wood.dark, 3)).join('') +
    pair(dot(110, -6, 7, walnut.deep)),
);
/**
 * Sky, sea and sand are drawn too wide, from -110 to 110, and the wavy outline trims them. It lies
 * a little inside the white one, which stays visible as a border. The palm leaves all start at
 * -48, 40, where the trunk ends, and the pegs come last to lie over the cloth.
 */
export const seaView = picture(
  path('M-96 0Q0 12 96 0L100 128Q66 140 34 128T-34 130T-100 126Z', white.dark) +
    cut(
      'M-92 4Q0 16 92 4L96 122Q66 134 34 122T-34 124T-96 120Z',
      box(-110, -10, 220, 80, sky.base) +
        dot(48, 34, 19, yellow.base) +
        box(-110, 62, 220, 40, teal.base) +
        line('M-80 76q14 -8 28 0t28 0M10 84q14 -8 28 0t28 0', white.light, 5) +
        path('M-110 104Q-40 84 110 106V150H-110Z', sand.light) +
        line('M-56 108Q-62 70 -48 40', walnut.base, 9) +
        [-60, -20, 30, 70, 120].map((turn) => at(-48, 40, path('M0 0Q24 -22 50 -4Q26 -4 0 6Z', green.dark), 0.9, turn - 60)).join(''),
    ) +
    [-84, -30, 36, 86].map((x) => box(x - 4, -4, 8, 22, wood.base, 3)).join(''),
);

export const pothole = picture(
  path('M-66 0Q-50 -22 -8 -20Q44 -26 66 -2Q48 20 4 18Q-48 22 -66 0Z', walnut.base) +
    path('M-54 2Q-40 -12 -4 -12Q38 -16 54 0Q36 12 2 11Q-38 14 -54 2Z', ROLE.inside),
);
/**
 * The mat reaches from -92 to 92 and so past both ends of the pothole at -66 and 66. The 14 blades
 * hang over its front edge at steps of 13.2, the last at 85.6.
 */
export const golf = picture(
  path('M-92 26L-72 -30H72L92 26Z', green.deep) +
    path('M-92 22L-72 -34H72L92 22Z', green.base) +
    times(14, (i) => line(`M${-86 + i * 13.2} 22v9`, green.dark, 4)) +
    oval(0, -8, 30, 12, ROLE.inside) +
    line('M4 -8V-112', white.light, 6) +
    path('M7 -112L58 -94L7 -76Z', red.base) +
    write(22, -94, '1', { size: 19, fill: white.light }) +
    dot(46, 4, 9, white.light),
);

export const rubbish = picture(
  shadow(190) +
    path('M-84 0Q-92 -68 -46 -78L-54 -94H-26L-34 -78Q4 -66 2 0Z', ink.deep) +
    path('M-10 0Q-18 -84 38 -96L30 -114H58L50 -96Q96 -80 90 0Z', ink.dark) +
    path('M-70 -20Q-72 -56 -48 -64M14 -20Q10 -64 38 -76', 'none', `stroke="${ink.light}" stroke-width="7" stroke-linecap="round"`) +
    fishbone(-6, -104),
);
/**
 * It has to stay a function declaration: rubbish calls it further up while the module is still
 * loading, and a const would not be ready by then.
 */
function fishbone(x: number, y: number): Svg {
  return at(
    x,
    y,
    line('M-34 0H22M-22 -11V11M-8 -13V13M6 -11V11', white.light, 6) +
      path('M22 -14L46 0L22 14Z', white.light) +
      dot(32, -2, 3, ink.deep) +
      path('M-34 0L-50 -13V13Z', white.light),
    1,
    -34,
  );
}
/**
 * The fishbone from the rubbish is drawn first, so that the box covers its lower end and the rest
 * sticks out over the lid at -150.
 */
export const giantPresent = picture(
  shadow(190) +
    fishbone(54, -160) +
    box(-86, -128, 172, 128, violet.dark, 8) +
    box(-86, -128, 150, 128, violet.base, 8) +
    box(-94, -150, 188, 36, violet.light, 8) +
    box(-16, -150, 32, 150, yellow.base) +
    pair(path('M0 -150Q18 -196 54 -186Q66 -160 0 -150Z', yellow.dark)) +
    dot(0, -152, 13, yellow.base),
);

/**
 * Everything of the basin that lies behind its contents. The colour inside is the only difference
 * between dry and full, so one can take the place of the other without the rim moving.
 */
const rimOf = (inside: string): Svg =>
  shadow(230) + oval(0, -42, 116, 34, white.deep) + oval(0, -46, 112, 31, grey.light) + oval(0, -43, 96, 23, inside);
/**
 * The near wall, a picture of its own, so that somebody can sit between it and the back. Its upper
 * edge dips from -40 at the sides to -10 in the middle, along the front of the rim. The second
 * path lights the left half.
 */
const wallOf: Svg =
  path('M-116 -40Q-110 -8 -84 6Q0 26 84 6Q110 -8 116 -40Q60 -10 0 -10T-116 -40Z', grey.base) +
  path('M-116 -40Q-110 -8 -84 6Q-40 16 0 17V-10Q-60 -10 -116 -40Z', grey.light);
const leaf = (x: number, y: number, turn: number): Svg => at(x, y, path('M-11 0Q0 -10 11 0Q0 8 -11 0Z', TONES.orange.dark), 1, turn);
export const basinBack = picture(rimOf(grey.deep) + leaf(-54, -44, 20) + leaf(52, -36, -30) + leaf(-20, -30, 60));
export const waterBack = picture(rimOf(sky.dark) + line('M-70 -44q16 -8 32 0t32 0M10 -34q14 -7 28 0t28 0', white.light, 5));
export const basinFront = picture(wallOf);
export const drop = picture(path('M0 -14Q10 2 7 8Q0 14 -7 8Q-10 2 0 -14Z', sky.light));
export const stool = picture(box(-34, -46, 68, 12, wood.base, 5) + pair(box(18, -38, 9, 40, wood.dark, 3)));
/**
 * The grip lies on the fold at x = 16, which runs from 8 to 38, so the hand holds the paper in the
 * middle and both pages spread from there.
 */
export const newspaper: Held = {
  art:
    path('M-6 4L16 8L38 4V34L16 38L-6 34Z', white.light) +
    line('M16 8V38M-1 13l12 2M-1 19l12 2M-1 25l12 2M21 15l12 -2M21 21l12 -2M21 27l12 -2', grey.dark, 1.4),
  size: 74,
  grip: [16, 24],
};

/** A mop, a pedestal, and a lion is ready. */
export const mane = picture(times(16, (i) => at(0, 0, path('M-10 -36Q-14 -66 0 -72Q14 -66 10 -36Z', i % 2 ? white.light : white.dark), 1, i * 22.5)));
export const soldOut = picture(
  line('M-26 -40L0 -62L26 -40', ink.base, 4) +
    box(-38, -42, 76, 44, white.dark, 5) +
    box(-38, -42, 76, 39, white.light, 5) +
    write(0, -22, '缺货', { size: 27, fill: red.dark }),
);

/**
 * Both doors stand in this frame, so they can change places without a jump. It is 152 wide and the
 * door 128, which leaves 12 on each side.
 */
const doorframe: Svg = box(-76, -232, 152, 236, white.dark, 6);
/**
 * Each slip is x, y, turn and colour. Without "as const" TypeScript would take every entry for a
 * string or a number, and neither the sums nor the fill would pass.
 */
export const oldDoor = picture(
  doorframe +
    box(-64, -220, 128, 222, green.deep, 4) +
    box(-64, -220, 118, 222, mix(green.dark, grey.dark, 0.4), 4) +
    (
      [
        [-36, -180, 12, yellow.light],
        [18, -150, -10, white.light],
        [-28, -110, -8, coral.light],
        [22, -84, 9, sky.light],
      ] as const
    )
      .map(([x, y, turn, fill]) => at(x, y, box(-27, -18, 54, 36, fill, 3) + line('M-18 -6H18M-18 5H8', ink.base, 4), 1, turn))
      .join('') +
    dot(44, -104, 7, yellow.dark),
);
/**
 * The yellow sheet is wider than the frame, 80 against 76, and hides it at the top and sides. The
 * light triangle at the lower right is its turned-up corner, and two grey dots hold it at the top.
 * Studs and knobs are given for the right half only.
 */
export const paintedDoor = picture(
  doorframe +
    box(-64, -220, 128, 222, green.deep, 4) +
    path('M-84 -240Q0 -228 84 -240L86 -8L40 -4L0 2L-86 -4Z', yellow.dark) +
    path('M-80 -236Q0 -224 80 -236L80 -52L40 -8L0 -4L-82 -8Z', yellow.base) +
    path('M80 -52L40 -8L36 -46Z', yellow.light) +
    line('M0 -226V-6', yellow.deep, 5) +
    times(4, (i) => pair(dot(24, -196 + i * 44, 7, red.base) + dot(54, -196 + i * 44, 7, red.base))) +
    pair(dot(13, -104, 9, yellow.deep)) +
    pair(dot(74, -232, 6, grey.deep)),
);

// What he really lives in.
export const parachute = picture(
  path('M-110 -96Q-100 -190 0 -192T110 -96Q84 -116 56 -98Q28 -118 0 -98Q-28 -118 -56 -98Q-84 -116 -110 -96Z', coral.base) +
    path('M-56 -98Q-48 -180 0 -192Q48 -180 56 -98Q28 -118 0 -98Q-28 -118 -56 -98Z', white.light) +
    line('M-110 -96L0 -8L110 -96M-56 -98L0 -8L56 -98', ink.base, 3),
);
/**
 * The 1 is the scale, written out because the turn of -14 comes after it. Star, disc and character
 * are tilted together, like one stamp.
 */
export const returned = picture(
  at(0, 0, star(12, 50, 42, red.dark) + dot(0, 0, 35, white.light) + write(0, 1, '退', { size: 46, fill: red.dark }), 1, -14),
);
export const nextDoor = picture(board(150, write(0, -1, '隔壁楼', { size: 42, fill: red.dark })));
/** Pyjamas, but only below. */
export const dots = times(6, (i) => dot(((i * 7) % 5) * 3 - 6, i * 6 - 12, 2.2, white.light));
export const underfoot = picture(shadow(70));
