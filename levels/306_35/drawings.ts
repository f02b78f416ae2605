/** What a cheap holiday looks like from near by. */
import { picture } from 'art';
import type { Held } from 'art/figure';
import { sewnOn } from 'art/figure/sewn';
import { TONES } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, clip, dot, line, oval, pair, path, type Svg, times } from 'art/svg';
import { lettering, write } from 'art/text';

/**
 * Violet is not unpacked here; the packed coffin reads it from TONES directly.
 */
const { red, white, yellow, wood, walnut, sky, teal, green, lime, sand, ink, grey, cream, orange, coral, mint, blue } = TONES;

/** She has just left school. */
export const graduate = { sewn: [sewnOn('fringe', at(2, -96, prop('graduation-cap', 118)), true)] } as const;

// the offer

/** Hangs between two palms. */
export const banner = picture(
  line('M-210 -70Q-150 -40 0 -40Q150 -40 210 -70', white.dark, 8) +
    path('M-178 -58Q0 -22 178 -58L172 62Q0 96 -172 62Z', red.dark) +
    path('M-178 -64Q0 -28 178 -64L172 52Q0 86 -172 52Z', red.base) +
    write(-86, 8, '9块9', { size: 78, fill: yellow.light }) +
    write(92, 8, '包住', { size: 70, fill: white.light }),
);
/**
 * Each circle is made of two half arcs, since an arc that ends where it starts draws nothing. With
 * evenodd the inner circle, radius 29, stays an open hole. The four white bands stand at 45, 135,
 * 225 and 315 degrees, which leaves the bottom free for the name at y 43, between the radii 29 and
 * 60.
 */
export const ring = (name: string): Svg =>
  path('M0 -60A60 60 0 1 1 0 60A60 60 0 1 1 0 -60ZM0 -29A29 29 0 1 0 0 29A29 29 0 1 0 0 -29Z', red.base, 'fill-rule="evenodd"') +
  times(4, (i) => at(0, 0, path('M-15 -61Q0 -64 15 -61L8 -28Q0 -30 -8 -28Z', white.light), 1, i * 90 + 45)) +
  write(0, 43, name, { size: 21, fill: white.light });
/**
 * Scaled by 0.26 about 16, 16, the outer radius becomes 15.6 and the hole 7.5. The upper band
 * therefore runs from about y 0.4 to 8.5, and the grip at y 4 lies within it.
 */
const heldRing: Held = { art: at(16, 16, ring(''), 0.26), size: 104, grip: [16, 4] };
export const rescuer = { hold: { L: heldRing } } as const;

// the stall

export const booth = picture(
  box(-160, -440, 16, 450, wood.dark, 6) +
    box(144, -440, 16, 450, wood.dark, 6) +
    path('M-190 -410L-164 -500H164L190 -410Z', red.base) +
    times(3, (i) => path(`M${-136 + i * 108.6} -410L${-117 + i * 94} -500h47L${-82 + i * 108.6} -410Z`, white.light)) +
    times(7, (i) => path(`M${-190 + i * 54.3} -412h54.3q-2 34 -27 34t-27.3 -34Z`, i % 2 ? white.light : red.base)),
);
/**
 * The top board reaches 16 beyond the body on both sides. It ends at y -156, and the dark line
 * just under it reads as its shadow.
 */
export const counter = picture(
  box(-170, -170, 340, 180, teal.base, 10) + box(-186, -190, 372, 34, wood.light, 12) + line('M-170 -148H170', teal.dark, 10),
);
/**
 * Stands on y 0 and is centred on x 0, so the photos and the tide table can both place and scale
 * it by its foot.
 */
const island =
  path('M-30 0Q0 -34 30 0Z', green.base) +
  line('M4 -14Q8 -30 2 -44', walnut.base, 5) +
  path('M2 -44Q-20 -52 -22 -34Q-8 -44 2 -44Q20 -56 26 -34Q12 -44 2 -44Z', green.dark);
/**
 * Also drawn up from its foot near y 0. It is the landmark that moves against the island from
 * photo to photo.
 */
const tower =
  path('M-11 2L-7 -62H7L11 2Z', white.light) +
  box(-10, -42, 20, 14, red.base) +
  box(-9, -76, 18, 15, yellow.base, 3) +
  path('M-12 -76L0 -90L12 -76Z', red.base);
/**
 * Island and tower shift in opposite directions: x -18 puts the island at -18 and the tower at
 * 14.4, x 18 mirrors that. For the hidden one both stand at 0, with the island behind the tower
 * but enlarged to 1.15. It is then 69 wide against a tower of about 19, so it shows on both sides.
 */
const shot = (x: number, isHidden = false): Svg => {
  const land = at(x, 26, island, isHidden ? 1.15 : 0.9);
  // The clip cuts everything to the 84 wide window inside the white frame. Order matters within
  // it: a hidden island comes before the tower, a visible one after it, and the sea comes last to
  // cover the feet of both.
  return (
    box(-50, -58, 100, 116, white.light, 6) +
    clip(
      box(-42, -50, 84, 84, sky.base),
      box(-42, -50, 84, 84, sky.light) +
        (isHidden ? land : '') +
        at(isHidden ? 0 : -x * 0.8, 28, tower, 0.8) +
        (isHidden ? '' : land) +
        box(-42, 22, 84, 20, teal.base),
    )
  );
};
/** One island, three addresses. */
export const photos = picture(
  at(-104, 4, shot(-18), 1, -5) +
    at(0, -2, shot(0, true)) +
    at(104, 4, shot(18), 1, 5) +
    [-104, 0, 104].map((x) => dot(x, -54, 9, red.base)).join(''),
);
/**
 * The arcs at both ends curve inwards and cut the half-round notches of a ticket. The dotted line
 * at x 34 parts off the stub, which names only the way out.
 */
export const ticket = picture(
  path('M-74 -46H74V-16A16 16 0 0 0 74 16V46H-74V16A16 16 0 0 0 -74 -16Z', yellow.base) +
    line('M34 -38V38', yellow.dark, 5, 'stroke-dasharray="3 11"') +
    write(-20, -2, '船票', { size: 44, fill: red.dark }) +
    write(54, 0, '去', { size: 26, fill: red.dark }),
);
/**
 * The dark board lies 6 lower than the light one and shows 8 units below it as an edge. The
 * closing hour, three, agrees with the 15:00 of the tide table.
 */
export const notice = picture(
  box(-9, 40, 18, 200, wood.dark, 6) +
    box(-112, -62, 224, 124, wood.dark, 14) +
    box(-112, -68, 224, 122, cream.light, 14) +
    write(0, -34, '本 岛', { size: 42, fill: ink.deep }) +
    write(0, 20, '三点关门', { size: 48, fill: red.base }),
);
/**
 * The toes follow a curve worked out from their height: at y 19 the centre is at x -109.1, at y 54
 * at -70.6, so the middle ones reach furthest to the left. Minus and plus give the same x, which
 * keeps the foot symmetrical.
 */
const sole = (fill: string, opacity: number) =>
  oval(44, 0, 98, 56, fill, `opacity="${opacity}"`) +
  [-54, -19, 19, 54].map((y) => oval(Math.abs(y) * 1.1 - 130, y, 32, 17, fill, `opacity="${opacity}"`)).join('');
/** Still wet, and a single one is larger than a table. It walks to the left, so that no bubble lies on the toes. */
export const print = flat(sole(walnut.deep, 0.6));
/** In the dark bar brown on brown can't be made out. */
export const printIcon = flat(sole(wood.light, 1));
/** The one in his hand, held out. */
export const tickets = { hold: { R: { art: at(16, 16, prop('admission-tickets', 32)), size: 84, grip: [16, 26] } satisfies Held } } as const;

// 阿强

const flipper =
  path('M-20 -70Q0 -84 20 -70L64 26Q40 14 34 34Q18 16 0 36Q-18 16 -34 34Q-40 14 -64 26Z', orange.base) +
  line('M-8 -44L-24 10M8 -44L24 10', orange.dark, 8);
/**
 * Shares the flipper's coordinates, so both are joined and placed together for each foot. The
 * laces cross at 0, -50, exactly where the two loops of the bow meet.
 */
const laces =
  line('M-15 -56L15 -44M15 -56L-15 -44', white.light, 6) + path('M0 -50Q-22 -66 -22 -48Q-18 -38 0 -50Q22 -66 22 -48Q18 -38 0 -50Z', white.light);
/** With laces painted on. */
export const flippers = picture(at(-62, 0, flipper + laces, 1.2, 12) + at(62, 0, flipper + laces, 1.2, -12));
/**
 * The small badge gives only role and name; what his post really is stands on the large one.
 */
export const badge = picture(
  line('M-24 -92L0 -40L24 -92', blue.base, 9) +
    box(-54, -42, 108, 92, white.light, 12) +
    box(-54, -42, 108, 28, blue.base, 12) +
    write(0, -27, '导游', { size: 23, fill: white.light }) +
    write(0, 18, '阿强', { size: 38, fill: ink.deep }),
);
/** Whoever drinks through this is prepared for more. */
export const snorkel = picture(
  line('M8 40V-150Q8 -182 44 -182', coral.base, 30) +
    box(-7, -60, 30, 44, white.light) +
    box(-7, -136, 30, 32, white.light) +
    path('M-54 -10H54L38 96H-38Z', sky.base) +
    path('M-50 16H50L38 96H-38Z', orange.base) +
    oval(0, -10, 54, 12, sky.light) +
    line('M8 0V-16', coral.base, 30) +
    at(-46, -14, dot(0, 0, 26, yellow.base) + dot(0, 0, 17, yellow.light)),
);
/**
 * Its root is at 0, 0, the point about which the salad turns it. Five copies at -48, -24, 0, 24
 * and 48 degrees thus fan out from one spot in the bowl.
 */
const leaf = path('M0 0Q-44 -40 -30 -104Q0 -140 30 -104Q44 -40 0 0Z', lime.base) + line('M0 0V-96M0 -40L-18 -62M0 -40L18 -62', lime.light, 7);
/** Turtles love it. */
export const salad = picture(
  times(5, (i) => at(0, 0, leaf, 1.15, (i - 2) * 24)) + path('M-34 -8H34L24 52H-24Z', white.light) + box(-36, -14, 72, 20, red.base, 8),
);
/**
 * One minute before the 15:00 of the tide table. The dark disc reaches y 62 and the red one above
 * it only 57, which leaves a rim below.
 */
const alarm =
  pair(at(36, -52, oval(0, 0, 24, 15, yellow.base), 1, 36)) +
  dot(0, 0, 62, red.dark) +
  dot(0, -3, 60, red.base) +
  dot(0, -3, 48, white.light) +
  write(0, -2, '14:59', { size: 34, fill: ink.deep }) +
  line('M-36 54l-10 16M36 54l10 16', red.dark, 11);
/**
 * At a scale of 0.2 the feet of the clock, which end at y 70, come to 16 + 14 = 30, and that is
 * where the hand grips. The satisfies check tests the shape against Held without widening the
 * type.
 */
export const early = { hold: { R: { art: at(16, 16, alarm, 0.2), size: 84, grip: [16, 30] } satisfies Held } } as const;

// 僵僵

/** Against seasickness. */
export const plaster = picture(
  box(-48, -27, 96, 54, cream.light, 20) +
    path('M-22 4H22L14 17H-14Z', blue.base) +
    path('M-2 2V-18L16 2Z', red.base) +
    line('M-34 -6v12M34 -6v12', cream.dark, 5),
);
/** He brings them to all who have a ticket. */
export const rings = picture(at(-172, 0, ring(lettering('小美')), 1.3) + at(172, 0, ring(lettering('大勇')), 1.3));
/**
 * The white outline runs inside the coral one, and its dashes of 9 with gaps of 10 make it look
 * sewn on.
 */
export const heart = picture(
  path('M0 38Q-58 -4 -42 -32Q-20 -54 0 -26Q20 -54 42 -32Q58 -4 0 38Z', coral.base) +
    line('M0 28Q-46 -4 -33 -26Q-18 -40 0 -14Q18 -40 33 -26Q46 -4 0 28Z', white.light, 5, 'stroke-dasharray="9 10"'),
);
/** Low water for islands. */
export const tides = picture(
  box(-48, -64, 96, 124, white.light, 8) +
    write(0, -42, '潮汐表', { size: 26, fill: blue.dark }) +
    at(0, 6, island, 0.9) +
    line('M0 10V26M-12 16L0 28L12 16', red.base, 8) +
    write(0, 45, '15:00', { size: 26, fill: red.base }),
);
/**
 * Kept as one string because the casket draws it twice: dark and 14 lower, then light on top. The
 * strip left over is its thickness, and both outlines change together.
 */
const lidded = 'M-170 -20L-96 -64H150L172 -20L150 24H-96Z';
/** He doesn't travel without it. */
export const casket = picture(
  line('M168 -20H206V-58', grey.dark, 12) +
    at(0, 14, path(lidded, walnut.deep)) +
    path(lidded, walnut.base) +
    line('M-130 -20H140M-54 -48V8', yellow.base, 12) +
    [-96, 110].map((x) => dot(x, 46, 20, ink.deep) + dot(x, 46, 8, grey.light)).join(''),
);

// close up

const card = (w: number, h: number, c: string): Svg => box(-w / 2, -h / 2 + 10, w, h, c, 30) + box(-w / 2, -h / 2, w, h, cream.light, 30);
/**
 * The blue and red bands of the large cards begin at minus half the card's height, here -190 of
 * 380, and must move with it. The return trip, missing on the small ticket, has no time at all: it
 * depends on the island's mood.
 */
export const ticketLarge = picture(
  card(580, 380, sand.dark) +
    box(-290, -190, 580, 86, red.base, 30) +
    write(0, -146, '9块9 海岛船票', { size: 52, fill: white.light }) +
    write(0, -36, '去程   14:50', { size: 60, fill: ink.deep }) +
    write(0, 84, '回程   看它心情', { size: 60, fill: red.base }),
);
/**
 * The last row is the point of the close-up: the guide's post is to wait ashore, so he does not
 * come along. It is red and the largest text on the card.
 */
export const badgeLarge = picture(
  line('M-90 -420L0 -230L90 -420', blue.base, 26) +
    card(480, 470, sand.dark) +
    box(-240, -235, 480, 90, blue.base, 30) +
    write(0, -188, '海岛旅行社', { size: 50, fill: white.light }) +
    write(0, -74, '导游   阿强', { size: 62, fill: ink.deep }) +
    line('M-180 -10H180', sand.dark, 6) +
    write(0, 64, '岗位', { size: 46, fill: grey.deep }) +
    write(0, 148, '在岸上等', { size: 74, fill: red.base }),
);
/**
 * A whole office drawn around 0, 0, so that the coffin can take it as one piece: at 1.3 the frame
 * is about 218 wide. The parts overlap from back to front, the red bow last.
 */
const desk =
  box(-84, -64, 168, 128, wood.dark, 10) +
  box(-70, -50, 140, 100, mint.light, 4) +
  box(-54, 6, 108, 13, wood.base, 3) +
  line('M-42 16V44M42 16V44', wood.base, 8) +
  box(-24, -34, 48, 36, ink.dark, 5) +
  path('M0 -46Q-13 -58 -13 -46Q-10 -38 0 -34Q10 -38 13 -46Q13 -58 0 -46Z', red.base);
/** What a polite zombie packs. */
export const packed = picture(
  path('M-220 -300L-110 -390H110L220 -300L170 330H-170Z', walnut.deep) +
    path('M-190 -286L-96 -362H96L190 -286L146 302H-146Z', TONES.violet.light) +
    path('M-120 -330Q0 -354 120 -330Q142 -270 120 -220Q0 -200 -120 -220Q-142 -270 -120 -330Z', white.light) +
    at(0, -80, desk, 1.3) +
    pair(
      at(
        62,
        130,
        path('M-40 60Q-52 -50 0 -70Q52 -50 40 60Q0 90 -40 60Z', coral.base) + path('M-42 -6Q0 -40 42 -6L40 30Q0 4 -40 30Z', coral.light),
        1,
        6,
      ),
    ) +
    write(0, 258, '拖鞋也带了', { size: 40, fill: TONES.violet.deep }),
);
/**
 * Gives a new picture for each text and only writes it on the dial; nothing is calculated from it.
 * The text has to fit the white face, 120 across. The post starts at y 40, behind the dial, so no
 * gap shows between them.
 */
export const clock = (time: string) =>
  picture(
    box(-10, 40, 20, 330, wood.dark, 6) +
      dot(0, 0, 78, ink.deep) +
      dot(0, -4, 74, yellow.base) +
      dot(0, -4, 60, white.light) +
      write(0, -4, time, { size: 42, fill: ink.deep }),
  );
