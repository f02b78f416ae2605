/*
 * Builds the level's pictures from SVG strings: fragments are joined with +, and what is joined
 * later is painted over what came before. Plain strings such as torn, skis or fur serve several
 * pictures, and picture() or a Held record makes them ready for the scenes, the board and a hand.
 * The constants are worked out from top to bottom as the module loads, so a fragment must stand
 * above the constant that uses it. In these strings y grows downwards, while the scenes count it
 * upwards: a hat for the height -186 is placed at y 186.
 */
import { picture, thingPicture } from 'art';
import type { Held } from 'art/figure/types';
import { glow } from 'art/light';
import { TONES } from 'art/palette';
import { face } from 'art/people';
import { at, box, clip, cut, dot, line, mirrored, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';

const { white, sky, blue, red, pink, green, yellow, orange, cream, walnut, wood, grey, violet, ink } = TONES;

/** Petal upon petal, as on every good old bedsheet. */
const peony = (x: number, y: number, size: number, turn = 0): Svg =>
  at(
    x,
    y,
    path('M-34 20Q-74 14 -78 -16Q-44 -22 -28 2ZM34 20Q72 30 84 6Q56 -12 28 2Z', green.base) +
      times(7, (i) => at(0, 0, dot(0, -25, 19, red.base), 1, i * 51)) +
      times(6, (i) => at(0, 0, dot(0, -16, 14, pink.dark), 1, 25 + i * 60)) +
      times(5, (i) => at(0, 0, dot(0, -8, 9, pink.base), 1, i * 72)) +
      dot(0, 0, 6, yellow.base),
    size,
    turn,
  );

/** Enamel, won in 1983. (0, 0) is where it stands. */
const basinShape = 'M-138 -104Q-128 -20 -96 -4Q0 18 96 -4Q128 -20 138 -104Q0 -52 -138 -104Z';
/**
 * Kept apart from the tub because it is handed in as art; the basin she rides in and the one on
 * the board both carry it.
 */
const prize = at(-52, -42, peony(0, 0, 0.62)) + write(38, -32, '奖', { size: 52, fill: red.dark });
/**
 * The art is cut to the basin's own outline, since the shade on the right runs to x 150 and the
 * rim ends at 138. The two blue rim lines come last and stay outside the cut, so they keep their
 * full width and cover the upper edge of the art.
 */
const tub = (art: Svg): Svg =>
  path(basinShape, white.light) +
  cut(basinShape, path('M70 -110H150V20H40Z', white.dark, 'opacity=".6"') + art) +
  line('M-138 -104Q0 -52 138 -104', blue.dark, 13) +
  line('M-134 -108Q0 -58 134 -108', blue.base, 6);
/**
 * The front half alone. The ride puts granny between this and basinInside, which makes her sit in
 * the basin and not before it.
 */
export const basin = picture(tub(prize));
export const basinInside = picture(shadow(300) + oval(0, -106, 138, 34, blue.deep) + oval(0, -100, 128, 27, grey.base));
/** It gets longer at each gate. */
const CRACKS = ['M-6 -78l10 18', 'M-6 -78l12 20 -10 12', 'M-6 -78l12 20 -12 16 14 16', 'M-6 -78l12 20 -12 16 14 18 -10 16M6 -58l20 8M-6 -42l-18 8'];
/**
 * One picture for each stage, and the ride names them by index, '0' to '3'. The controller asks
 * for the look of the current step as long as that is 3 or less, so a stage more or less here
 * needs a new limit there. Every stage starts at (-6, -78), which is where the middle of the rim
 * lies.
 */
export const cracks = CRACKS.map((crack) => picture(line(crack, ink.deep, 5)));

/**
 * The dark shape ends at 130 and the light one at 120, and the difference is what shows as the
 * edge. The curved tip is at the lower end, towards the viewer.
 */
const ski = path('M-13 -40H13L24 96Q26 128 0 130Q-26 128 -24 96Z', yellow.dark) + path('M-10 -40H10L19 94Q20 118 0 120Q-20 118 -19 94Z', yellow.base);
/**
 * Drawn once at x 78 with a slight turn; pair adds the mirror image at -78. The red binding goes
 * through the same at(), so it turns with its ski.
 */
const skis = pair(at(78, 0, ski + path('M-14 60H15L16 76H-15Z', red.base), 1, -7));
/**
 * The footrest, from the shaded wood up to the bright cushion. It is a plain string because the
 * chair in the snow and the sofa on the board place it at different heights.
 */
const rest = box(-74, -4, 148, 30, walnut.base, 12) + box(-74, -12, 148, 26, red.dark, 13) + box(-66, -10, 132, 10, red.base, 5);
/** What an armchair needs in the snow: its feet are at (0, 0). */
export const underChair = picture(shadow(330, 30) + skis + at(0, 40, rest));

/**
 * The hem is a row of relative steps from (132, -10), 240 to the left in all, so it ends at (-108,
 * -6) and the last curve takes over from there. A step that is changed moves all steps after it,
 * and has to be made up for by another.
 */
const fur =
  'M-112 -128Q0 -150 112 -128Q126 -60 132 -10l-14 14 -16 -12 -18 16 -18 -12 -18 14 -18 -12 -18 14 -18 -12 -18 12 -18 -14 -18 12 -16 -14 -14 12 -18 -14Q-128 -60 -112 -128Z';
/**
 * Rows of five, 48 apart, with every second row moved 22 to the right. Spot 7 is in column 2 of
 * row 1: x is -96 + 96 + 22 = 22, y is -104 + 30 = -74. Spot 15 starts a fourth row by itself.
 */
const spots = times(16, (i) =>
  at(-96 + (i % 5) * 48 + (Math.floor(i / 5) % 2) * 22, -104 + Math.floor(i / 5) * 30, dot(0, 0, 11, walnut.base) + dot(2, 1, 6, orange.base)),
);
/**
 * (0, 0) is the end of the string, where it is tied on, so whoever places the tag gives the point
 * on the blanket and not the middle of the label.
 */
const tag =
  line('M0 0L20 26', ink.dark, 3) +
  at(26, 44, box(-54, -32, 108, 64, red.dark, 12) + box(-48, -26, 96, 52, white.light, 8) + write(0, 0, '998', { size: 42, fill: red.dark }), 1, 8);
/**
 * The tag is added after the cut on purpose: it reaches to about 92 + 26 + 54 = 172, well past the
 * edge of the fur at 132, and would be trimmed inside it. The fur on the board goes without the
 * tag.
 */
export const blanket = picture(
  path(fur, orange.light) +
    cut(fur, spots + path('M60 -150H140V20H40Z', orange.dark, 'opacity=".3"')) +
    line('M-110 -126Q0 -148 110 -126', cream.light, 14) +
    at(92, -76, tag),
);

/**
 * Serves both as the filled shape and as the edge that the peonies are cut to. The hem has six
 * scallops that meet at 150, 74, 0, -74 and -150; the blue line in the parachute follows the same
 * points a little higher, so the two must be changed together.
 */
const CANOPY =
  'M-224 6Q-236 -120 -120 -158Q0 -190 120 -158Q236 -120 224 6Q196 -26 150 -2Q112 -34 74 -4Q36 -34 0 -4Q-36 -34 -74 -4Q-112 -34 -150 -2Q-196 -26 -224 6Z';
/** Full of wind. Its corners are in somebody's hands, 130 below. */
export const parachute = picture(
  [-216, -74, 74, 216].map((x) => line(`M${x} -2L${Math.sign(x) * 44} 132`, pink.dark, 5)).join('') +
    path(CANOPY, pink.light) +
    cut(
      CANOPY,
      peony(-126, -72, 1.25, -14) +
        peony(4, -104, 1.35) +
        peony(132, -68, 1.25, 16) +
        peony(-52, -26, 0.7) +
        peony(66, -24, 0.7, 30) +
        line('M-224 -2Q-196 -34 -150 -10Q-112 -42 -74 -12Q-36 -42 0 -12Q36 -42 74 -12Q112 -42 150 -10Q196 -34 224 -2', blue.base, 12),
    ),
);

// what hangs on the lift, around (0, 0)
const sheet =
  box(-84, -62, 168, 132, pink.dark, 14) +
  box(-84, -70, 168, 128, pink.light, 14) +
  clip(box(-84, -70, 168, 128, white.light, 14), peony(-34, -26, 0.9) + peony(46, 22, 0.9, 20) + peony(56, -54, 0.5) + peony(-58, 42, 0.5)) +
  line('M-78 12H78M-78 36H78', pink.dark, 4, 'opacity=".5"');
/**
 * The right half, for mirrored to complete. It starts at (0, -84) and ends at (0, 88), both on the
 * middle line; if one of them left x 0, the halves would no longer meet.
 */
const vestHalf = 'M0 -84L26 -92L48 -84Q52 -44 74 -28L74 78Q40 90 0 88Z';
/**
 * The five seams are 26 apart, with their ends from -40 to 64, and run out to x 80 while the vest
 * ends at 74, hence the cut. The eight rays stand 45 degrees apart and start 24 from the middle of
 * the sun, which leaves 7 free around its disc of 17.
 */
const vest =
  path(mirrored(vestHalf), orange.base) +
  cut(
    mirrored(vestHalf),
    times(5, (i) => line(`M-80 ${-40 + i * 26}Q0 ${-26 + i * 26} 80 ${-40 + i * 26}`, orange.dark, 5)),
  ) +
  line('M0 -60V86', red.dark, 7) +
  path('M-26 -92Q0 -56 26 -92L20 -98H-20Z', red.dark) +
  times(8, (i) => at(30, -2, line('M0 -24V-33', yellow.light, 6), 1, i * 45)) +
  dot(30, -2, 17, yellow.base);
/**
 * Sole and fur trim come last, as they hide the raw edges of the shaft. The tufts sit 17 apart
 * from -36 to 32, every second one 4 lower, so that the trim looks uneven.
 */
const boot =
  path('M-40 -78H28L30 20Q84 22 86 62H-42Z', pink.dark) +
  path('M-36 -70H24L26 26Q74 28 78 54H-38Z', pink.base) +
  path('M-46 62H90V78Q20 86 -46 78Z', walnut.base) +
  times(5, (i) => dot(-36 + i * 17, -76 + (i % 2) * 4, 15, white.light));
/** It says what it is made of, and it steams. */
const soup =
  path('M-46 -20Q-42 32 0 34Q42 32 46 -20Z', red.base) +
  path('M14 33Q42 28 46 -20H30Q30 18 14 33Z', red.dark) +
  oval(0, -20, 46, 13, red.dark) +
  oval(0, -20, 40, 9, orange.base) +
  [-18, 6, 24].map((x, i) => oval(x, -21 + (i % 2) * 3, 9, 4, yellow.light)).join('') +
  write(0, 6, '姜', { size: 34, fill: yellow.light }) +
  times(3, (i) => line(`M${-20 + i * 20} -38q-9 -10 0 -20t0 -20`, grey.light, 6));
/** A handful, and somebody has had a bite of it. */
const snowball =
  path('M-46 2A46 46 0 0 1 8 -45A14 14 0 0 0 24 -26A14 14 0 0 0 42 -12A46 46 0 1 1 -46 2Z', sky.dark) +
  path('M-40 1A40 40 0 0 1 2 -39A18 18 0 0 0 20 -20A18 18 0 0 0 38 -6A40 40 0 1 1 -40 1Z', white.light) +
  line('M-16 -6V26M-30 2L-2 18M-30 18L-2 2', sky.base, 6);
/** More hole than sack: it wouldn't hold a grain of rice any more. */
const torn =
  path(
    'M-74 -62L-50 -74L-34 -56L-8 -76L14 -58L40 -76L54 -60L76 -68Q70 0 82 62L58 78L44 62L18 82L-4 64L-32 82L-50 66L-82 74Q-70 0 -74 -62Z',
    wood.base,
  ) +
  line('M-66 -34H68M-68 40H72M-40 -48V60M46 -50V56', wood.dark, 4) +
  path('M-56 -14L-34 -30L-12 -12L-18 14L-42 20Z', walnut.deep) +
  path('M30 24L56 16L62 40L40 50Z', walnut.deep) +
  at(
    28,
    -26,
    box(-24, -20, 48, 40, blue.base, 4) + line('M-30 -10H-18M-30 10H-18M18 -10H30M18 10H30M-8 -26V-14M8 -26V-14M-8 14V26M8 14V26', white.light, 5),
    1,
    -8,
  );
/**
 * The same drawing as on the board, but for the ride, where it flies off as a thing of its own.
 */
export const sack = picture(torn);
/**
 * Shrunk to 0.28 and moved to (16, 18), its foot comes to 18 + 34 × 0.28, about 27.5. The grip at
 * 27 is therefore just at the foot of the bowl, and has to move if scale or place change.
 */
export const heldSoup: Held = { art: at(16, 18, soup, 0.28), size: 112, grip: [16, 27] };
/**
 * With a radius of 46 the ball reaches down to about 16 + 46 × 0.28 = 29, so the grip at 27 lies
 * just inside its lower edge.
 */
export const heldSnow: Held = { art: at(16, 16, snowball, 0.28), size: 92, grip: [16, 27] };

/**
 * The pictures of the choices, by name. Drawings whose (0, 0) is not in their middle are shifted
 * and shrunk until they sit around it: the basin with its inside reaches from -140 to 7, and with
 * 0.68 and a shift of 50 that becomes about -45 to 55. The basin shows the last stage of the
 * cracks. On the ticket the red stroke is added after the turned card, so it crosses the writing
 * and does not turn with it.
 */
export const items = {
  soup: picture(at(0, 18, soup, 1.24)),
  snow: picture(at(0, 0, snowball, 1.3)),
  sack: picture(torn),
  vest: picture(vest),
  boots: picture(at(-34, 4, boot, 0.86) + at(10, 16, boot, 0.86)),
  fur: picture(at(0, 66, path(fur, orange.light) + cut(fur, spots) + line('M-110 -126Q0 -148 110 -126', cream.light, 16), 0.78)),
  sheet: picture(sheet),
  basin: picture(at(0, 50, oval(0, -106, 138, 34, grey.base) + tub(prize) + line(CRACKS[3] ?? '', ink.deep, 6), 0.68)),
  sofa: picture(
    at(
      0,
      44,
      skis +
        box(-86, -150, 172, 130, red.dark, 30) +
        box(-70, -140, 140, 96, red.base, 24) +
        box(-74, -54, 148, 36, red.light, 14) +
        pair(box(62, -92, 44, 84, red.base, 20)) +
        rest,
      0.74,
    ),
  ),
  him: picture(
    box(-82, -84, 164, 176, wood.dark, 14) +
      box(-82, -92, 164, 176, wood.base, 14) +
      box(-66, -76, 132, 144, sky.base, 8) +
      clip(box(-66, -76, 132, 144, white.light, 8), at(0, 6, face('grandpa', 'smug', 116))),
  ),
  ticket: picture(
    at(
      0,
      0,
      box(-84, -44, 168, 94, yellow.dark, 12) + box(-84, -50, 168, 92, yellow.light, 12) + write(0, -6, '门票', { size: 48, fill: red.dark }),
      1,
      -10,
    ) + line('M-66 54L66 -62', red.base, 16),
  ),
};

/** Two cloths on the bar of a ski lift; the rope goes up to the sky. (0, 0) is below them, on the snow. */
const cloth = (x: number, top: string, low: string): Svg =>
  at(
    x,
    0,
    pair(line('M110 -590V-548', grey.dark, 8)) +
      path('M-142 -560H142V-216Q106 -196 71 -214T0 -214T-71 -214T-142 -216Z', low) +
      path('M-142 -568H142V-226Q106 -206 71 -224T0 -224T-71 -224T-142 -226Z', top),
  );
/**
 * The cloths hang 152 to either side and are 284 wide, which leaves a gap of 20 in the middle. The
 * scene gives its slots the same 152, so both numbers belong together. The bar follows the cloths
 * because it has to hide the upper ends of their hooks.
 */
export const lift = picture(
  line('M0 -600V-1500', grey.deep, 9) +
    shadow(520) +
    cloth(-152, sky.light, sky.dark) +
    cloth(152, pink.light, pink.dark) +
    box(-310, -604, 620, 26, violet.deep, 13) +
    box(-310, -610, 620, 20, violet.base, 10) +
    dot(0, -600, 22, yellow.dark) +
    dot(0, -603, 16, yellow.base),
);

/** At the top of the slope. */
export const prices = picture(
  pair(box(112, -40, 16, 150, walnut.base, 6)) +
    box(-150, -92, 300, 130, walnut.dark, 18) +
    box(-150, -100, 300, 128, cream.light, 18) +
    write(0, -62, '租雪板', { size: 50, fill: blue.dark }) +
    write(0, -8, '80元', { size: 62, fill: red.dark }),
);

// what the cold leaves on somebody, around the middle of the face
export const frost = picture(
  path('M-62 -46Q-70 -96 -20 -104Q30 -112 62 -76Q70 -60 60 -46Q42 -58 30 -44Q14 -60 -2 -46Q-18 -60 -34 -44Q-48 -58 -62 -46Z', white.light) +
    dot(0, 5, 15, sky.dark) +
    dot(-4, 0, 5, sky.light) +
    [-7, 2, 9].map((x, i) => path(`M${x - 5} 18h10l-5 ${[20, 30, 16][i]}Z`, sky.light)).join(''),
);
/**
 * (0, 0) is the middle of the straight upper edge, and the tongue hangs about 42 down from it, so
 * it is placed by the mouth and not by its own middle.
 */
export const blueTongue = picture(path('M-15 0H15L16 34Q0 50 -16 34Z', blue.base) + line('M0 4V30', blue.dark, 4));
/**
 * Two strands side by side, the second one lower and shorter: the first rises to -66, the other
 * from 6 to -52.
 */
const curl = 'M0 0q-16 -16 0 -32t0 -34M24 6q-14 -14 0 -28t0 -30';
/**
 * The same strands twice. The dark stroke is 17 wide and the white one 10, so 3.5 of it shows on
 * either side and the steam can be seen against the snow.
 */
export const puff = picture(line(curl, sky.dark, 17, 'opacity=".5"') + line(curl, white.light, 10));
/** On the footrest: they stick out below the blanket. */
export const fluffy = picture(
  pair(
    at(
      42,
      0,
      box(-19, -132, 38, 100, blue.deep, 12) +
        path('M-25 -58H25L32 -8Q32 6 0 6T-32 -8Z', pink.dark) +
        path('M-23 -58H21L26 -12Q24 0 -4 0T-30 -12Z', pink.base) +
        path('M-33 -14H33V0Q0 12 -33 0Z', walnut.base) +
        times(5, (i) => dot(-24 + i * 12, -60 + (i % 2) * 3, 12, white.light)),
    ),
  ),
);
/** What is left of a basin without a bottom. */
export const ring = picture(
  `<path d="M-150 0A150 146 0 1 0 150 0A150 146 0 1 0 -150 0ZM-106 0A106 102 0 1 1 106 0A106 102 0 1 1 -106 0Z" fill="${white.light}" fill-rule="evenodd"/>` +
    `<ellipse rx="150" ry="146" fill="none" stroke="${blue.base}" stroke-width="14"/>` +
    line('M-106 -14l16 12 -18 14M84 62l-18 -12 -6 18M40 -94l-8 20 -16 -12M-60 84l12 -18 16 14', ink.dark, 6) +
    at(122, 40, peony(0, 0, 0.46)) +
    at(-124, -36, peony(0, 0, 0.46)),
);
/**
 * The crests are near the top of the picture and the body goes down to 640, so there is snow below
 * them however deep the heap is placed. The white layer follows the blue one a little lower, and
 * the strip between them is the shaded ridge.
 */
export const heap = picture(
  path('M-380 640V30Q-320 -20 -262 4Q-214 -74 -126 -44Q-70 -96 10 -62Q90 -104 150 -46Q222 -70 262 4Q320 -14 380 26V640Z', sky.light) +
    path('M-380 640V44Q-320 0 -262 22Q-214 -54 -126 -26Q-70 -76 10 -44Q90 -84 150 -28Q222 -52 262 20Q320 2 380 42V640Z', white.light),
);

/** Warm from within. */
export const warmth = picture(glow(times(12, (i) => dot(0, 0, 214 - i * 12, orange.light, 'opacity=".09"'))));
/** So steep that nobody could turn round any more. */
export const slope = picture(
  path('M-420 -190Q-60 -150 420 130V760H-420Z', sky.dark) +
    path('M-420 -176Q-60 -136 420 144V760H-420Z', sky.light) +
    path('M-420 -60Q-40 0 420 300V760H-420Z', white.light) +
    [0, 64].map((y) => line(`M-420 ${-130 + y}Q-160 ${-112 + y} 80 ${30 + y}`, sky.base, 12)).join(''),
);
/**
 * Each entry is x, y and radius. The spray draws all the rims first and the white discs after
 * them, or a rim would cut into the white of its neighbour. A rim is 3 larger and 5 lower: the
 * first puff has a disc down to 34 and a rim down to 42, but nothing shows above it. The puffs
 * climb to the right from (0, 0); for the other side the picture is mirrored.
 */
const PUFFS = [
  [0, 0, 34],
  [40, -18, 40],
  [86, -48, 44],
  [132, -92, 36],
  [98, -110, 26],
  [168, -136, 24],
  [152, -50, 22],
  [196, -172, 12],
  [60, -74, 22],
  [206, -96, 10],
] as const;
/** Snow that flies aside. */
export const spray = picture(
  PUFFS.map(([x, y, r]) => dot(x, y + 5, r + 3, sky.base)).join('') + PUFFS.map(([x, y, r]) => dot(x, y, r, white.light)).join(''),
);

/** What hung on the gate, once it lies on somebody's head. */
const fallen = (top: string, low: string) =>
  picture(
    path('M-112 96Q-126 -40 -72 -92Q0 -138 72 -92Q126 -40 112 96Q84 78 56 94T0 94T-56 94T-112 96Z', low) +
      path('M-108 84Q-120 -40 -70 -90Q0 -134 70 -90Q120 -40 108 84Q84 66 56 82T0 82T-56 82T-108 84Z', top) +
      line('M-62 -40Q-78 10 -72 56M58 -50Q76 0 68 58M-8 -70Q-16 -20 -8 50', low, 7),
  );
/**
 * In the order and colours of the lift, blue on the left and pink on the right. The index becomes
 * the node name, cloth0 or cloth1, and the clip moves them by it, so swapping them would let each
 * fall from the wrong side.
 */
export const cloths = [fallen(sky.light, sky.dark), fallen(pink.light, pink.dark)];
/** A gentleman beside the slope, and his hat with the hand that lifts it. (0, 0) is where he stands. */
export const snowman = picture(
  shadow(150) +
    dot(0, -52, 66, sky.base) +
    dot(-4, -56, 61, white.light) +
    dot(0, -142, 48, sky.base) +
    dot(-3, -145, 44, white.light) +
    line('M-36 -108Q0 -90 38 -108', red.base, 17) +
    line('M26 -100L34 -62', red.dark, 16) +
    pair(dot(16, -156, 6, ink.deep)) +
    path('M-2 -146L-56 -136L0 -132Z', orange.base) +
    line('M-16 -122Q2 -114 20 -124', ink.deep, 5) +
    pair(dot(0, -66, 6, ink.deep) + dot(0, -42, 6, ink.deep)),
);
/**
 * (0, 0) is in the brim. The snowman's head ends at -190, and the hat is put on at 186, so it sits
 * 4 below the crown. Arm and hat are one picture, and one movement lifts both.
 */
export const topHat = picture(
  line('M-60 100Q-104 60 -50 -6M-84 44L-104 34', walnut.base, 9) +
    box(-56, -9, 112, 17, ink.deep, 8) +
    box(-36, -62, 72, 62, ink.deep, 8) +
    box(-36, -21, 72, 15, red.base),
);
/** It is where her feet were. */
export const bottom = picture(oval(0, 0, 88, 42, blue.dark) + oval(0, -6, 82, 36, white.light) + at(0, -6, peony(0, 0, 0.4)));
/** Room for two, and nobody in it. */
export const emptyChair = picture(
  line('M0 -420V-96Q0 -60 -70 -60', grey.deep, 11) +
    box(-110, -66, 220, 86, blue.dark, 18) +
    box(-110, -66, 220, 80, blue.base, 18) +
    box(-120, 10, 240, 34, walnut.dark, 14) +
    box(-120, 10, 240, 28, walnut.base, 14) +
    line('M-96 44V96M96 44V96M-110 96H110', grey.deep, 9),
);

/** It has been on her head so far, and is put by for lunch. */
export const bowl: Held = { art: at(16, 27, thingPicture('bowl', { look: 'empty' }).svg(), 0.26), size: 92, grip: [16, 25] };
