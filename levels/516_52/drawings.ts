/*
 * Builds the level's pictures as SVG strings from small shape helpers and wraps them in picture()
 * for the sprites of the scene and the ending. Shapes are joined with +, and a later one covers an
 * earlier one, so the order of the terms is the order of the layers. y grows downwards here but
 * upwards in the scene's nodes, which is why whoever places something by HOLES turns the sign of
 * y. The lists are read by index elsewhere: arms and tools share one order of tools, so a change
 * in one has to be made in the other.
 */
import { picture, thingPicture } from 'art';
import { badge } from 'art/components/ui/badge';
import type { Held } from 'art/figure';
import { glow } from 'art/light';
import { TONES } from 'art/palette';
import { face } from 'art/people';
import { prop } from 'art/props';
import { at, box, cut, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { lettering, write } from 'art/text';

const { white, cream, sky, blue, teal, red, pink, yellow, orange, green, lime, mint, grey, ink, wood, walnut, violet, sand } = TONES;

/** A year, and how he looked in it. */
const frame = (art: Svg): Svg =>
  box(-29, -32, 58, 68, walnut.dark, 6) +
  box(-29, -35, 58, 67, yellow.dark, 6) +
  box(-23, -29, 46, 55, cream.light, 3) +
  cut('M-23 -29H23V26H-23Z', art);
/**
 * The face goes through the cut in frame, whose outline from (-23, -29) to (23, 26) is exactly the
 * cream field of 46 by 55. Whatever part of the head is larger is trimmed there and can't spill
 * over the border.
 */
export const stern = picture(frame(at(0, 4, face('boss', 'angry', 50))));
/**
 * The yellow box has the size of the cream field and comes before the face, so it replaces the
 * ground and leaves the frame as it is.
 */
export const cracked = picture(frame(box(-23, -29, 46, 55, yellow.light) + at(0, 4, face('boss', 'laughing', 50))));

// The canvas hangs from above, and runs out under the throne. (0, 0) is the middle of its upper edge.
/** Somebody looks out of the mountains. */
export const HOLES = [
  [-176, 176],
  [22, 134],
  [196, 204],
] as const;
/**
 * Straight down to 560, then flaring from 300 to 350 on either side at 690. It is both filled and
 * used as the outline of the cut, so the scenery ends where the canvas does.
 */
const LAND = 'M-300 0H300V560Q330 640 350 690H-350Q-330 640 -300 560Z';
/**
 * (x, y) is the middle of the foot, w is half the width and h the height. The curve at the top
 * only reaches about 0.99 h, as its control point at 1.12 h pulls it up from 0.86 h. So
 * mountain(-176, 420, 190, 330) runs from -366 to 14 and peaks near y 93. The side is drawn over
 * the front and follows the same right flank, so both need the same factors.
 */
const mountain = (x: number, y: number, w: number, h: number, front: string, side: string): Svg =>
  path(
    `M${x - w} ${y}Q${x - w * 0.5} ${y - h * 0.4} ${x - w * 0.24} ${y - h * 0.86}Q${x} ${y - h * 1.12} ${x + w * 0.24} ${y - h * 0.86}Q${x + w * 0.5} ${y - h * 0.4} ${x + w} ${y}Z`,
    front,
  ) +
  path(
    `M${x + w * 0.04} ${y - h}Q${x + w * 0.2} ${y - h} ${x + w * 0.24} ${y - h * 0.86}Q${x + w * 0.5} ${y - h * 0.4} ${x + w} ${y}H${x + w * 0.3}Q${x - w * 0.02} ${y - h * 0.5} ${x + w * 0.04} ${y - h}Z`,
    side,
  );
/**
 * The foot of the trunk is at (x, y). Each tier is 7 narrower on either side and 26 higher than
 * the one before: half widths of 38, 31 and 24. They are drawn from the bottom up, so an upper
 * tier overlaps the one below it.
 */
const pine = (x: number, y: number, s: number): Svg =>
  at(
    x,
    y,
    line('M0 0V-60', walnut.dark, 8) +
      [0, 1, 2]
        .map((i) =>
          path(
            `M${-38 + i * 7} ${-28 - i * 26}Q0 ${-62 - i * 26} ${38 - i * 7} ${-28 - i * 26}Q0 ${-38 - i * 26} ${-38 + i * 7} ${-28 - i * 26}Z`,
            i % 2 ? green.base : green.dark,
          ),
        )
        .join(''),
    s,
  );
/**
 * The scenery is wider than the canvas, 720 against 600, and LAND trims it. Within the cut the
 * holes come last, or the mountains would cover them. The rod and its knobs stay outside the cut
 * because they reach past the cloth, to 330 and beyond.
 */
export const landscape = picture(
  path('M-306 8H312V560Q340 640 362 698H-340Q-330 640 -306 560Z', ink.deep, 'opacity=".35"') +
    path(LAND, sky.light) +
    cut(
      LAND,
      box(-360, 0, 720, 140, sky.base) +
        box(-360, 100, 720, 200, sky.light) +
        dot(-80, 92, 44, orange.light) +
        mountain(-176, 420, 190, 330, teal.base, teal.dark) +
        mountain(196, 430, 190, 310, mint.dark, teal.dark) +
        mountain(20, 430, 220, 370, green.base, teal.dark) +
        path('M-10 190H34L50 440H-26Z', white.light) +
        line('M2 200L-8 430M18 210V430M28 200L40 430', sky.base, 5) +
        box(-360, 410, 720, 300, lime.base) +
        oval(10, 440, 120, 26, sky.base) +
        oval(10, 436, 96, 17, white.light) +
        path('M-360 480Q-160 440 0 486T360 470V720H-360Z', lime.dark) +
        path('M-360 540Q-120 500 60 546T360 530V720H-360Z', green.base) +
        pine(-262, 480, 1.1) +
        pine(262, 486, 1.2) +
        pine(-216, 512, 0.8) +
        times(4, (i) =>
          at(-250 + i * 170, 44 + (i % 2) * 26, path('M-44 10Q-50 -8 -26 -10Q-14 -30 10 -18Q40 -26 44 10Z', white.light, 'opacity=".85"')),
        ) +
        HOLES.map(([x, y]) => at(x, y, pair(oval(19, 0, 17, 13, ink.deep)))).join(''),
    ) +
    box(-330, -18, 660, 30, walnut.dark, 15) +
    box(-330, -22, 660, 26, wood.base, 13) +
    pair(dot(330, -8, 19, yellow.dark)),
);
/**
 * Made to sit on a hole of HOLES at the same place and scale: the whites are 14 by 11 in a dark
 * oval of 17 by 13, which leaves a rim of 3 at the sides and 2 above and below.
 */
export const gaze = picture(pair(oval(19, 0, 14, 11, white.light) + dot(19, 1, 7, ink.deep)));

/** Hot, and always in somebody's face. It points to the right. */
export const lamp = picture(
  shadow(120, 0) +
    line('M0 -300L-46 0M0 -300L46 0M0 -300V-6', ink.dark, 10) +
    line('M0 -300V-420', grey.dark, 10) +
    at(
      0,
      -450,
      glow(path('M40 -70L300 -190V190L40 70Z', yellow.light, 'opacity=".16"')) +
        path('M-44 -34Q-50 0 -44 34L36 74V-74Z', ink.dark) +
        path('M-40 -32Q-44 0 -40 20L30 50V-70Z', ink.base) +
        glow(oval(36, 0, 18, 74, yellow.light) + oval(38, 0, 10, 54, white.light)),
      1,
      16,
    ),
);
/** Out from under the cloth: whoever looks through the camera also records each word. */
const recording =
  line('M52 -214L92 -196', teal.dark, 26) +
  line('M52 -216L92 -199', teal.base, 20) +
  box(76, -262, 46, 76, ink.deep, 8) +
  box(81, -255, 36, 60, white.light, 4) +
  dot(99, -240, 9, red.base) +
  line('M88 -212v-6M95 -206v-18M103 -209v-12M110 -213v-4', red.dark, 4) +
  path('M78 -206Q92 -212 104 -202Q106 -184 92 -182Q78 -184 78 -206Z', '#f4b183');
/** Seen from behind, with somebody under its cloth. */
export const camera = picture(
  shadow(190, 6) +
    pair(line('M12 -190L66 0', wood.dark, 14) + line('M12 -190L62 0', wood.base, 8)) +
    pair(at(22, 2, path('M-14 0V-16Q-4 -24 8 -18L26 -4V2H-14Z', violet.dark))) +
    pair(line('M16 -18V-60', sand.light, 13)) +
    path('M-62 -300Q0 -330 62 -300L74 -52Q40 -34 20 -52T-24 -48T-74 -54Z', ink.deep) +
    path('M-56 -298Q0 -322 40 -304L44 -70Q20 -54 0 -66T-66 -60Z', ink.dark) +
    path('M38 -344L72 -354V-282L38 -292Z', ink.deep) +
    line('M48 -344V-293M60 -348V-288', grey.dark, 4) +
    box(70, -362, 20, 88, yellow.dark, 6) +
    oval(92, -318, 10, 32, sky.light) +
    box(-46, -346, 92, 64, walnut.dark, 10) +
    box(-46, -350, 86, 60, walnut.base, 10) +
    dot(0, -366, 13, yellow.base) +
    recording,
);

// A hand out of a sleeve out of a slit; the tip of the tool is at (0, 0).
const slit =
  path('M166 -58Q186 -74 200 -34Q212 6 198 48Q182 66 168 44Q150 -6 166 -58Z', ink.deep) + line('M170 -58l-16 -16M196 50l14 16', ink.deep, 6);
/**
 * The tool comes after the slit but before sleeve, cuff and hand, so the fingers close over its
 * handle. The sleeve ends at x 186, inside the dark of the slit, which hides where it stops.
 */
const arm = (tool: Svg, cloth: { base: string; dark: string; light: string }): Svg =>
  slit +
  tool +
  path('M104 -26L186 -40Q196 0 186 36L104 26Z', cloth.dark) +
  path('M104 -26L186 -40Q192 -10 190 10L104 8Z', cloth.base) +
  box(92, -29, 20, 58, white.light, 8) +
  path('M52 -18Q58 -30 78 -26H96V24H70Q50 22 52 6Z', '#f4b183') +
  line('M54 -8H74M53 4H72M56 15H74', '#d98a62', 4) +
  line('M60 -22Q70 -36 84 -24', '#f4b183', 13);
/** White and large: on a golden throne a brown one would be lost. Its quill begins at (0, 0). */
const PLUME = 'M0 0C-26 -14 -32 -36 -27 -54L-13 -50L-28 -66C-26 -94 -8 -118 18 -130C30 -104 31 -80 25 -64L10 -56L23 -50C20 -28 14 -10 0 0Z';
/**
 * The outline is the same path stroked 9 wide in ink and then covered by the white filling, so
 * about 4.5 of it shows outside. The finger rings work alike: 13 in ink under 9 in white. The
 * shaft comes last, or the filling would hide it.
 */
const plume =
  line('M-4 36Q-5 10 -3 -8', ink.base, 11) +
  line(PLUME, ink.base, 9) +
  pair(dot(12, 2, 13, ink.base)) +
  path(PLUME, white.light) +
  path('M0 0C-4 -50 2 -90 18 -130C30 -104 31 -80 25 -64L10 -56L23 -50C20 -28 14 -10 0 0Z', sky.light) +
  pair(dot(12, 2, 9, white.light)) +
  line('M-4 34Q-10 -50 12 -112', grey.base, 5);
/**
 * The grip lies on the stem: (28 - 24) / 0.2 = 20 below the start of the quill, and the stem
 * reaches down to 36. If the offset or the scale of the art changes, the grip must change with it.
 */
export const heldPlume: Held = { art: at(16, 24, plume, 0.2), size: 120, grip: [16, 28] };
/**
 * Feather, duster, brush: Arms names its nodes by this index, and toolanimdata has its places in
 * the same order. The turn of -84 lays the upright plume almost flat, pointing away from the
 * sleeve.
 */
export const arms = [
  picture(arm(at(56, 2, plume, 0.78, -84), pink)),
  picture(arm(at(20, 0, thingPicture('duster').svg(), 0.72, -50), blue)),
  picture(arm(at(22, 0, prop('paintbrush', 96), 1, 45), violet)),
];

/** The same hands, an hour later. */
const bowl = at(8, -22, prop('bowl-with-spoon', 116));
/**
 * One cloth for each entry of GUESTS, found by the same index; Dinner puts arms[0] in place of the
 * one at index 2.
 */
export const begging = [pink, blue, violet, teal, orange, grey].map((cloth) => picture(arm(bowl, cloth)));

/**
 * The deeper disc lies 8 lower and shows as the thickness of the plate. The cream one leaves a rim
 * of 9, and the art is not trimmed to it.
 */
const plate = (art: Svg): Svg => dot(0, 8, 56, orange.deep) + dot(0, 0, 56, orange.base) + dot(0, 0, 47, cream.light) + art;
/**
 * Same order as arms. The plates are 112 wide and the scene sets them 132 apart, which leaves 20
 * between two.
 */
export const tools = [
  picture(plate(at(-18, 28, plume, 0.56, 32))),
  picture(plate(at(0, 42, thingPicture('duster').svg(), 0.56))),
  picture(plate(prop('paintbrush', 68))),
];
/**
 * Laid over a plate as its child, inactive at first. Scale 1 and the turn of -9 are for the whole
 * stamp, so the lettering tilts with its ground.
 */
export const stamp = picture(
  at(0, 0, box(-42, -22, 84, 46, red.deep, 10) + box(-42, -25, 84, 46, red.base, 10) + write(0, -2, '就它', { size: 32, fill: white.light }), 1, -9),
);
/**
 * The bright face is smaller and lifted: it ends at y 58 and the rim below it at 78, but at the
 * top they are only 4 apart. That difference is what makes it look raised.
 */
export const button = picture(
  oval(0, 14, 150, 78, red.deep) +
    oval(0, 0, 150, 78, red.dark) +
    oval(0, -8, 138, 66, red.base) +
    oval(-44, -40, 52, 14, white.light, 'opacity=".4"') +
    write(0, -8, '挠！', { size: 92, fill: white.light }),
);

/** What gets out of him, more and more of it. */
const HA = lettering('哼噗嘿哈');
/**
 * The sizes grow with the index: 50, 60, 70, 80. The fallback to an empty string covers an index
 * for which HA has no entry, so a fifth colour would give an empty picture.
 */
export const laughs = [sky.light, mint.light, yellow.light, orange.light].map((fill, i) =>
  picture(write(0, 0, HA[i] ?? '', { size: 50 + i * 10, fill, rim: ink.deep, rimWidth: 9 })),
);

// How near he is: 540 long, with marks at 30 and 80 of 150.
const L = 540;
/**
 * The tube reaches past the 540 of the scale at both ends, from -290 to 310, so that the bulb on
 * the left and the disc that marks puts on the right cover its ends.
 */
export const glass = picture(
  box(-L / 2 - 20, -26, L + 60, 60, ink.deep, 30) +
    box(-L / 2 - 12, -22, L + 40, 46, white.light, 23) +
    dot(-L / 2 - 16, 2, 46, ink.deep) +
    dot(-L / 2 - 16, -1, 38, red.base),
);
/**
 * Exactly L wide and centred like the marks, so that a share of its width is the same share of
 * 150. Any padding here would shift the level against the marks.
 */
export const mercury = picture(box(-L / 2, -15, L, 32, red.base, 6) + box(-L / 2, -9, L, 8, red.light, 4));
/**
 * A value v stands at v / 150 * 540 - 270, so 30 is at -162 and 80 at 18. This is a picture of its
 * own because it has to lie over the mercury, while the glass lies under it.
 */
export const marks = picture(
  [30, 80].map((v) => line(`M${(v / 150) * L - L / 2} -18V2`, ink.deep, 7)).join('') +
    write(-L / 2 - 16, -1, '憋', { size: 44, fill: white.light }) +
    at(L / 2 + 24, 0, dot(0, 2, 46, ink.deep) + dot(0, -1, 38, yellow.base) + write(0, -1, '喷', { size: 46, fill: red.dark })),
);

/** Grounds of the costume buttons: worn, to be had, and behind a video. */
export const grounds = [yellow, mint, grey].map((tone) =>
  picture(box(-43, -50, 86, 108, tone.deep, 20) + box(-43, -54, 86, 106, tone.base, 20) + box(-35, -46, 70, 90, white.light, 14)),
);

/** 700 by 1050, with room for everybody. */
const hollow = 'M-350 -525H350V525H-350ZM-306 -480V430H306V-480Z';
/**
 * The even-odd rule leaves the inner rectangle empty, 612 by 910, and whatever is drawn before the
 * frame shows through it. Photo puts it after the figures, so it also covers what sticks out at
 * the edge.
 */
export const goldFrame = picture(
  `<path d="${hollow}" fill="${orange.dark}" fill-rule="evenodd"/>` +
    `<path d="M-338 -513H338V500H-338ZM-306 -480V430H306V-480Z" fill="${yellow.base}" fill-rule="evenodd"/>` +
    line('M-322 -497H322V466H-322Z', yellow.light, 8) +
    pair([-500, 484].map((y) => dot(324, y, 30, orange.base) + dot(324, y - 3, 20, yellow.light)).join('')) +
    box(-150, 434, 300, 74, orange.deep, 16) +
    box(-144, 438, 288, 62, yellow.light, 12) +
    write(0, 468, '严肃合影', { size: 52, fill: walnut.deep }),
);
/**
 * At 620 wide it goes 4 under the gold frame on either side, so no gap can show. The backdrop's
 * outline is used twice, once as the sky and once to trim the mountains, and both must stay the
 * same.
 */
export const studio = picture(
  box(-310, -484, 620, 920, walnut.dark) +
    box(-310, -484, 620, 620, violet.dark) +
    path('M-250 -420H250V120Q150 60 60 130T-130 110T-250 130Z', sky.light) +
    cut(
      'M-250 -420H250V120Q150 60 60 130T-130 110T-250 130Z',
      mountain(-130, 120, 190, 400, teal.base, teal.dark) +
        mountain(140, 120, 200, 440, green.base, teal.dark) +
        path('M-14 -150H20L34 130H-30Z', white.light),
    ) +
    box(-270, -436, 540, 24, wood.base, 12) +
    box(-310, 130, 620, 310, wood.dark) +
    times(5, (i) => line(`M-310 ${180 + i * 56}H310`, walnut.dark, 5)),
);
/** As long as the rule was short. */
export const bill = picture(
  path('M-122 0H122V400L92 380L61 400L31 380L0 400L-31 380L-61 400L-92 380L-122 400Z', white.dark) +
    path('M-122 0H108V390L92 372L61 392L31 372L0 392L-31 372L-61 392L-92 372L-122 392Z', white.light) +
    write(-4, 62, '账单', { size: 84, fill: ink.deep }) +
    times(4, (i) => line(`M-92 ${138 + i * 40}H${12 - (i % 3) * 22}`, grey.dark, 14) + line(`M46 ${138 + i * 40}H82`, grey.base, 14)) +
    write(-4, 322, '你请', { size: 92, fill: red.dark }),
);
export const video = picture(badge('video'));
