/*
 * Composes the level's art as strings of SVG. Parts used more than once, such as the tail, the
 * charred leg, the chart and the leg pieces, stay plain strings; picture turns a finished drawing
 * into something a Sprite can show, while Held and Sewn records give a figure something to carry
 * or wear. Within a string later shapes cover earlier ones, so the order of the sums matters. Here
 * y grows downwards, whereas the scene and the ending give higher things a larger y.
 */
import { picture } from 'art';
import type { Held, Look } from 'art/figure';
import type { Paint } from 'art/figure/garments';
import { HATS } from 'art/figure/hats';
import type { Sewn } from 'art/figure/types';
import { stained, tint } from 'art/light';
import { CLOTH, ROLE, SKIN, TONES } from 'art/palette';
import { face, person } from 'art/people';
import { patch } from 'art/places/air';
import { prop } from 'art/props';
import { at, box, clip, dot, line, oval, pair, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';
import { TROUPE } from 'art/troupe';

/**
 * Pink and coral are not taken out here; the few places that need them read them from TONES.
 */
const { orange, cream, walnut, wood, white, ink, yellow, red, green, mint, sky, grey, teal, sand, blue, lime } = TONES;

/** 大勇 as he went for firewood. */
export const CAMPING = { outfit: 'checked', hat: 'cap', dyes: { trim: 'forest' } } as const satisfies Partial<Look>;

// the wood

/** The slope behind the camp, and the ground before it. */
export const bank = picture(
  tint(
    path('M-380 -150Q-250 -176 -120 -162T140 -168T380 -150V480H-380Z', green.dark) +
      path('M-380 -118Q-250 -146 -110 -130T150 -138T380 -122V480H-380Z', mint.dark) +
      path('M-380 20Q-200 -30 0 4T380 10V480H-380Z', green.dark) +
      times(18, (i) => at(-350 + i * 41, -70 + ((i * 83) % 240), line('M-9 0l-5 -13M0 0v-18M9 0l5 -13', mint.base, 5), 0.8)),
    'night',
    0.86,
  ),
);
const knot = (x: number, y: number): Svg => oval(x, y, 15, 10, walnut.deep) + oval(x, y, 8, 5, walnut.dark);
/** What it hides will come out. */
export const log = picture(
  box(-400, -2, 800, 22, ROLE.shade, 10, 'opacity=".35"') +
    path('M-400 -58H306Q322 -58 322 -26T306 8H-400Z', walnut.dark) +
    path('M-400 -58H306Q318 -58 321 -40H-400Z', walnut.base) +
    line('M-340 -30h120M-160 -18h90M20 -30h130M190 -14h60M-280 -6h80M-30 -4h90', walnut.deep, 5) +
    knot(-90, -34) +
    knot(210, -32) +
    oval(308, -25, 22, 33, wood.light) +
    line('M308 -44q12 18 0 38q-12 -20 0 -38M308 -33v14', wood.dark, 4) +
    path('M-400 -58H-250Q-262 -42 -280 -50T-320 -46T-400 -44Z', lime.dark) +
    path('M60 -58H190Q176 -44 158 -50T110 -46T60 -58Z', lime.dark),
  { light: 'night' },
);

/**
 * The outline runs from the root at y=8 up to the tip at y=-182. The standing tail and both states
 * of the sign use it, so a change here alters them together.
 */
const BRUSH = 'M-8 8C-14 -20 -46 -40 -46 -88C-46 -128 -12 -136 10 -182C38 -160 50 -124 42 -84C35 -48 14 -26 10 8Z';
/**
 * Shares the point 10,-182 with BRUSH and is laid over it; the zigzag along its lower edge is
 * where the light fur ends.
 */
const TIP = 'M-40 -116C-30 -138 0 -146 10 -182C34 -164 47 -138 45 -104Q34 -120 24 -104Q12 -124 0 -106Q-12 -126 -24 -108Q-32 -114 -40 -116Z';
/** Upright, from its root. */
const brush =
  path(BRUSH, orange.dark) +
  path('M-4 6C-8 -22 -40 -44 -41 -88C-41 -122 -14 -130 6 -160C-4 -120 24 -104 20 -72C16 -42 4 -26 3 6Z', orange.base) +
  line('M-24 -52q10 12 20 34M26 -56q-10 14 -14 30', orange.deep, 4, 'opacity=".7"') +
  path(TIP, cream.light) +
  path('M10 -182C34 -164 47 -138 45 -104Q40 -112 34 -112C35 -138 26 -158 7 -172Z', cream.dark);
/**
 * The bare string is kept beside this picture because the fox's shadow and the trailing tail turn
 * and stretch it inside larger drawings.
 */
export const tail = picture(brush);

/**
 * A quarter turn lays the upright tail on its side, and the shift of -96 moves the root to the
 * left so that the length lies across the origin.
 */
const lying = (art: Svg): Svg => at(-96, 0, art, [0.9, 1.14], 90);
/** In the shape of what is counted: of wood, and as it fills up. */
export const sign = picture(
  at(0, 5, lying(path(BRUSH, ROLE.shade, 'opacity=".35"'))) +
    lying(path(BRUSH, wood.dark) + path(BRUSH, wood.base, 'transform="translate(0 -4) scale(.93 .96)"') + path(TIP, wood.light)),
);
/**
 * Must keep the outlines and the inner transform of sign: the scene lays it exactly over that one
 * and uncovers it as the bar fills, so any difference would show as a jutting edge. The shadow is
 * left to sign.
 */
export const signFull = picture(
  lying(path(BRUSH, orange.dark) + path(BRUSH, orange.base, 'transform="translate(0 -4) scale(.93 .96)"') + path(TIP, cream.light)),
);

/** The only warm light. */
export const firelight = picture(patch(0, 6, 440, 250, orange.base, 0.5) + patch(0, 12, 250, 130, yellow.base, 0.34));
/** They all sit on it, down to the lower edge. */
export const cloth = picture(
  path('M-344 -72H344L480 600H-480Z', ROLE.shade, 'opacity=".25"') +
    clip(
      path('M-340 -78H340L470 600H-470Z', white.light),
      box(-500, -80, 1000, 700, white.light) +
        times(14, (i) => path(`M${-338 + i * 50} -80h25L${-313 + i * 50 + (i - 6.5) * 19} 620h-35Z`, red.base, 'opacity=".5"')) +
        times(9, (i) => box(-500, -72 + i * 46 + i * i * 3, 1000, 23 + i * 3, red.base, 0, 'opacity=".5"')),
    ),
  { light: 'evening' },
);

// what is tried

const black = (art: Svg): Svg => stained(art, ink.deep, 0.74);
/**
 * Drawn at 32 units and stained once. The drumstick on the cloth enlarges it three times, to 96,
 * and the bitten one carries it at its own size.
 */
const charred = black(prop('poultry-leg', 32));
export const drumstick = picture(at(0, 0, charred, 3) + line('M-12 -48q-8 -10 0 -20t0 -20M10 -50q-8 -10 0 -20', white.dark, 5, 'opacity=".7"'));
/** One bite is gone. */
export const bitten: Held = {
  art: at(16, 16, charred + dot(9, 1, 4.6, sand.light) + dot(6, -2, 3, sand.light) + dot(10, 1, 2.6, sand.dark)),
  size: 124,
  grip: [7, 7],
  turn: -135,
};

/**
 * The last path is an open crack. Its fill is made transparent because SVG would otherwise close
 * the zigzag into a dark patch; the stroke in the attributes is what one sees.
 */
export const radio = picture(
  at(0, 0, prop('radio', 92)) +
    line('M30 -34q10 -6 4 -14t8 -14 2 -12', grey.deep, 4) +
    path('M-22 22l10 -14 -6 -4 12 -14', ROLE.black, 'fill-opacity="0" stroke="#2d1e48" stroke-width="4"'),
);
/**
 * Held art is centred on 16,16 here, in a square of 32. The radio is about a third of the one on
 * the cloth, 32 against 92, so the loose wire is drawn again with a stroke of 1.2 instead of 4.
 */
export const heldRadio: Held = { art: at(16, 16, prop('radio', 32)) + line('M25 5q3 -2 1 -4t2 -4', grey.deep, 1.2), size: 78, grip: [16, 20] };
/**
 * The skin-coloured oval comes last and reaches from x=10 to x=34, past the rim at 25, so it
 * overlaps the edge of the roll. Father hangs the reel 66 off the centre of a spinning node, which
 * makes it circle round him.
 */
export const reel = picture(dot(0, 0, 25, yellow.dark) + dot(0, -1, 23, yellow.base) + dot(0, 0, 11, walnut.dark) + oval(22, 8, 12, 11, SKIN.fair));
/**
 * Four strips with centres at y -18, -5, 8 and 21, light and darker by turns. The list of angles
 * has one entry for each strip, so a fifth strip would need a fifth angle.
 */
export const wound = picture(
  times(4, (i) => at(0, -18 + i * 13, box(-42, -5, 84, 10, i % 2 ? yellow.base : yellow.light, 3), 1, [-12, 9, -6, 14][i])),
);

/** North is below. */
const chart = (w: number, h: number): Svg =>
  box(-w / 2, -h / 2 + 3, w, h, ROLE.shade, 4, 'opacity=".25"') +
  clip(
    box(-w / 2, -h / 2, w, h, sand.light, 4),
    box(-w / 2, -h / 2, w, h, sand.light) +
      path(
        `M${-w / 2} ${-h * 0.1}Q${-w * 0.2} ${-h * 0.34} 0 ${-h * 0.1}T${w / 2} ${-h * 0.2}V${h * 0.06}Q${w * 0.2} ${h * 0.1} 0 ${h * 0.08}T${-w / 2} ${h * 0.1}Z`,
        sky.base,
      ) +
      line(
        `M${-w * 0.4} ${h * 0.34}L${-w * 0.1} ${h * 0.2}L${w * 0.14} ${h * 0.34}L${w * 0.34} ${h * 0.16}`,
        red.base,
        3.4,
        'stroke-dasharray="7 7"',
      ) +
      box(-w / 6 - 1, -h / 2, 2, h, sand.dark) +
      box(w / 6 - 1, -h / 2, 2, h, sand.dark),
  ) +
  at(w * 0.34, h * 0.3, write(0, 0, '北', { size: h * 0.28, fill: red.dark }), 1, 180);
export const map = picture(chart(104, 74));
/**
 * The chart is 150 wide, and 32 / 150 shrinks it to 32 by about 19.6 units around 16,16. The same
 * 150 returns as size, so the two numbers should change together.
 */
export const heldMap: Held = { art: at(16, 16, chart(150, 92), 32 / 150), size: 150, grip: [16, 16] };

/**
 * One body for both states. The display is clipped to a rounded 44 by 84, so whatever is put on it
 * cannot spill over the frame.
 */
const screen = (isRinging: boolean): Svg =>
  box(-26, -48, 52, 96, ink.deep, 9) +
  clip(
    box(-22, -42, 44, 84, isRinging ? TONES.pink.light : blue.deep, 5),
    isRinging
      ? box(-22, -42, 44, 84, TONES.pink.light) + at(0, -4, face('mother', 'angry', 42)) + dot(-10, 31, 7, red.base) + dot(10, 31, 7, green.base)
      : box(-22, -42, 44, 84, blue.deep) + line('M-10 -6h20M-10 4h12', blue.light, 4),
  );
export const phone = picture(screen(false));
/**
 * Built on the same screen around the same origin as phone, so that it can appear right over it
 * without a jump. The yellow arcs start at x=36, outside the body, which ends at 26.
 */
export const ringing = picture(screen(true) + pair(line('M36 -20q12 20 0 40M48 -30q18 30 0 60', yellow.base, 6)));
/**
 * The legs go first, because they start at y=0 and the seat, which reaches down to y=4, has to
 * hide their upper ends.
 */
export const stool = picture(pair(line('M-26 0L26 62', wood.dark, 7)) + box(-36, -10, 72, 14, teal.dark, 6) + box(-36, -12, 72, 9, teal.base, 5), {
  light: 'evening',
});

// what it brings to light

const WALKER: Look = { ...TROUPE.father, ...CAMPING };
/**
 * Man, ears and tail are filled with this one colour; with two different ones the added parts
 * would stand out from the silhouette instead of merging with it.
 */
const NIGHT = '#2a2450';
/**
 * Only the right ear is written out. Its tip at y=-440 stays below the top of the outer glow,
 * which lies at -226 - 236 = -462.
 */
const shadowEars = pair(path('M8 -352L44 -440L70 -346Z', NIGHT));
/**
 * Glow first, then the stained man, then what is added. The man alone is enlarged by 1.02, so the
 * added parts are placed in the coordinates of the glow and not in his.
 */
const shade = (more: Svg): Svg =>
  oval(0, -226, 176, 236, yellow.light, 'opacity=".3"') +
  oval(0, -226, 162, 220, yellow.light, 'opacity=".98"') +
  at(0, 0, stained(person(WALKER, { pose: 'hips', grounded: false }), NIGHT), 1.02) +
  more;
/**
 * The empty string adds nothing, so this shadow differs from the fox's by the ears and the tail
 * alone.
 */
export const shadowOfMan = picture(shade(''));
export const shadowOfFox = picture(shade(shadowEars + at(-50, -110, stained(brush, NIGHT), 1.25, -52)));

// A shin hangs down from the knee, and a trouser leg has been pulled up over it.
const cuff = box(-20, -4, 40, 17, CLOTH.sky, 5) + box(-20, 7, 40, 6, CLOTH.denim, 3);
/**
 * The origin is the knee and the leg goes down to y=54. The lighter coat leaves a rim of the
 * darker one, and the dark band at the bottom has the colour of the paw, so the two run into each
 * other.
 */
const fur =
  path('M-15 0H15L23 14L15 17L23 30L14 32L18 50H-18L-14 33L-23 30L-15 17L-23 14Z', orange.dark) +
  path('M-13 0H8L12 12L6 18L12 30L5 50H-16L-12 32L-20 29L-13 16L-20 13Z', orange.base) +
  path('M-19 42L-9 34L0 42L9 34L19 42L17 54H-17Z', walnut.deep);
/**
 * Drawn around the ankle. As the sewn piece of a foot it is used as it stands, while the close-up
 * has to move it down by 52.
 */
const paw = path('M-17 -10H14Q36 -8 38 7Q38 16 30 16H-10Q-20 16 -17 -10Z', walnut.deep) + line('M18 6v9M27 6v9', walnut.base, 3);
/**
 * The order does the tucking in. The red card is centred at y=12 and 48 high, so it ends near
 * y=36, and the white sock starting at y=25 is drawn after it and hides the lowest 11 units. Put
 * the card last and it would float before the sock.
 */
const sock =
  box(-13, 0, 26, 40, SKIN.fair, 6) +
  line('M-7 15l-3 5M-1 19l-2 5M-8 24l-2 4', walnut.dark, 1.8) +
  // His pocket money: a mere red card with a dot is none.
  at(
    20,
    12,
    box(-17, -24, 34, 48, CLOTH.red, 3) + box(-14, -21, 28, 42, TONES.coral.light, 2) + write(1, -2, '¥', { size: 28, fill: red.deep }),
    1,
    14,
  ) +
  box(-17, 25, 34, 27, CLOTH.white, 6) +
  box(-17, 31, 34, 6, CLOTH.green);
const shoe = path('M-15 -6H12Q34 -4 36 8V12H-16Z', CLOTH.brown) + box(-17, 10, 54, 6, walnut.deep, 3);
/**
 * The cuff follows the fur so that it covers the upper end of the leg, from y=-4 to 13. The paw is
 * an entry of its own because it belongs to another bone and has to follow the foot.
 */
export const furryLeg: readonly Sewn[] = [
  { bone: 'shinR', art: fur + cuff },
  { bone: 'footR', art: paw },
];
/**
 * Sews on a shin only; unlike furryLeg it has no piece for the foot.
 */
export const sockLeg: readonly Sewn[] = [{ bone: 'shinR', art: sock + cuff }];

/** What is so small that one has to look closely. */
const closeUp = (art: Svg): Svg =>
  dot(0, 5, 84, ROLE.shade, 'opacity=".3"') +
  dot(0, 0, 84, white.light) +
  clip(dot(0, 0, 75, sky.light), dot(0, 0, 75, yellow.light) + at(-8, -52, box(-17, -40, 34, 42, CLOTH.denim, 4) + art + cuff, 1.9));
/**
 * The cuff is not passed in, since closeUp puts it on last. The shoe comes before the sock: moved
 * down by 52 its upper edge lies at y=46, and the sock, which ends at 52, covers the join.
 */
export const closeSock = picture(closeUp(at(0, 52, shoe) + sock));
/**
 * Paw before fur, so that the hem of the fur, which ends at y=54, lies over the top of the paw at
 * y=42.
 */
export const closeFur = picture(closeUp(at(0, 52, paw) + fur));

/** Three twigs, each thinner than the other. */
export const twigs: Held = {
  art:
    line('M16 30L9 2M12.4 15l-5 -4', walnut.base, 1.5) +
    line('M16 30L16.5 0M16.2 12l4 -4', walnut.dark, 1.2) +
    line('M16 30L24 4M20 17l5 -1', walnut.light, 1.1),
  size: 92,
  grip: [16, 26],
};
/** The one that he wears. */
export const cap: Held = { art: at(16, 27, HATS.cap.front({ trim: CLOTH.forest } as Paint), 0.25), size: 104, grip: [15, 19], turn: 0 };

// in the end

const plate =
  oval(0, 4, 47, 47, ROLE.shade, 'opacity=".25"') +
  dot(0, 0, 46, sky.dark) +
  dot(0, -1, 44, white.light) +
  dot(0, 0, 30, sky.light) +
  dot(0, 1, 28, white.base);
/** On the tip of a tail. */
export const dish = picture(plate + line('M-32 -14q6 -14 18 -18', white.light, 6));
/** With a rough side: a mere yellow one is cheese on a plate. */
const block =
  box(-27, -17, 54, 36, green.dark, 7) +
  box(-27, -19, 54, 26, yellow.base, 7) +
  dot(-14, -9, 3.5, yellow.deep) +
  dot(4, -4, 3, yellow.deep) +
  dot(16, -11, 3.5, yellow.deep);
/**
 * A row holds x, y and radius. A bubble of radius 10 becomes a blue disc of 12, a white one of 10
 * and a glint of 4 towards the upper left. The block is joined on last and hides the inner parts
 * of the suds. As the rows are complete, the zeros in the pattern do not come into play.
 */
export const sponge = picture(
  [
    [-26, 12, 11],
    [-10, 20, 13],
    [10, 20, 12],
    [27, 10, 10],
    [24, -20, 8],
    [-27, -20, 7],
  ]
    .map(([x = 0, y = 0, r = 0]) => dot(x, y, r + 2, sky.base) + dot(x, y, r, white.light) + dot(x - 2, y - 2, r * 0.4, sky.light))
    .join('') + block,
);
export const heldSponge: Held = { art: at(16, 12, block, 0.42), size: 84, grip: [16, 18] };
/** As if he had been at it all evening. */
export const heldPlate: Held = { art: at(16, 16, plate + at(0, 0, block, 0.9), 0.34), size: 92, grip: [16, 29] };
/** Another one for a flame. */
export const flameFox = picture(
  path('M-34 40C-62 10 -54 -34 -46 -74Q-26 -62 -18 -44Q0 -52 18 -44Q26 -62 46 -74C54 -34 62 10 34 40Q0 62 -34 40Z', orange.dark) +
    path('M-28 38C-50 12 -44 -20 -40 -56Q-24 -46 -16 -32Q0 -38 16 -32Q24 -46 40 -56C44 -20 50 12 28 38Q0 54 -28 38Z', yellow.dark) +
    path('M-20 38C-36 20 -30 2 0 -10C30 2 36 20 20 38Q0 48 -20 38Z', yellow.light) +
    pair(path('M10 -8Q22 -18 30 -8Q20 -2 10 -8Z', red.deep)) +
    dot(0, 12, 6, red.deep) +
    path('M2 24Q16 22 22 12Q30 26 16 33Q6 34 2 24Z', red.base),
);
/**
 * The leaf is 32 long and centred on its own origin, so it turns about its middle and x,y stay
 * where they were given.
 */
const leaf = (x: number, y: number, turn: number): Svg =>
  at(x, y, path('M-16 0Q0 -14 16 0Q0 14 -16 0Z', lime.dark) + line('M-16 0H14', green.deep, 2.4), 1, turn);
/**
 * The discs are painted in the order of the list, with a darker copy 5 lower under each. The
 * largest, radius 78, comes last and closes the hole the other six leave in the middle.
 */
export const puff = picture(
  [
    [-70, 10, 50],
    [-30, -50, 56],
    [40, -56, 60],
    [78, 4, 52],
    [40, 54, 54],
    [-34, 56, 50],
    [0, 0, 78],
  ]
    .map(([x = 0, y = 0, r = 0]) => dot(x, y + 5, r, white.dark) + dot(x, y, r, white.light))
    .join('') +
    leaf(-56, -70, 30) +
    leaf(76, -20, -40),
);

/** Out of the trousers and over the ground. */
export const trailing = picture(at(0, -70, brush, [1, 1.3], 118) + leaf(120, -14, 20) + leaf(176, 8, -30), { light: 'evening' });
/**
 * The top has the same half width as the body, 62, and is drawn over its straight upper edge,
 * which turns the flat shape into a round block.
 */
export const seat = picture(
  path('M-62 -58H62V-4Q0 22 -62 -4Z', walnut.dark) +
    oval(0, -58, 62, 17, wood.light) +
    oval(0, -58, 42, 10, wood.base) +
    oval(0, -58, 20, 5, wood.light),
  { light: 'evening' },
);
