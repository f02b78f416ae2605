/** Ten animals that pass for clothes. What is worn on the body is drawn from the soles up, what is worn on the head around the chin. */

import { picture } from 'art';
import { TONES } from 'art/palette';
import { at, box, cut, dot, line, mirrored, oval, pair, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';
import { beastHead } from 'art/things/tale-beasts';

const { white, red, pink, orange, yellow, lime, green, teal, sky, blue, violet, walnut, sand, ink } = TONES;

/** Wide awake, for a moment. */
const stare = (x: number, y: number, r: number): Svg =>
  dot(x, y, r, white.light) + dot(x, y + r * 0.1, r * 0.58, ink.deep) + dot(x - r * 0.2, y - r * 0.2, r * 0.2, white.light);
/**
 * The curve runs from x - r to x + r and sags by half of r: shut(8, -3, 7) goes from 1 to 15 and
 * is lowest at y 0.5. The colour matters on dark bodies, where ink would vanish.
 */
const shut = (x: number, y: number, r: number, colour: string = ink.deep): Svg => line(`M${x - r} ${y}q${r} ${r} ${r * 2} 0`, colour, r * 0.42);

/**
 * Sixteen wide around x 0, so hearts in a row stay apart at the gaps used here, the smallest of
 * which is 22.
 */
const HEART = 'M0 5C-4 0 -8 -2 -8 -6C-8 -11 -2 -11 0 -7C2 -11 8 -11 8 -6C8 -2 4 0 0 5Z';
/**
 * Rows start at y 0 and grow downwards, 0.8 of a gap apart; odd rows move right by half a gap.
 * With 5 columns and a gap of 25, heart 7 is at x 50 - 50 + 12.5 = 12.5 and y 20. Callers shift
 * the whole field up to fill their hole.
 */
const hearts = (rows: number, columns: number, gap: number): Svg =>
  times(rows * columns, (i) =>
    at(
      (i % columns) * gap - ((columns - 1) * gap) / 2 + (Math.floor(i / columns) % 2 ? gap / 2 : 0),
      Math.floor(i / columns) * gap * 0.8,
      path(HEART, red.base),
    ),
  );
/** What is below shows through a hole with a torn edge. */
const hole = (outline: string, below: Svg): Svg =>
  path(outline, ink.deep, `stroke="${ink.deep}" stroke-width="7" stroke-linejoin="round"`) + cut(outline, below);

// the first look

const FACE = 'M3 -362C38 -362 57 -338 57 -300C57 -262 34 -240 3 -240C-28 -240 -51 -262 -51 -300C-51 -338 -32 -362 3 -362Z';
/**
 * The even-odd rule turns FACE into an opening, through which the wearer's face shows. FACE is
 * centred on x 3 and so is added after the mirroring. grows widens the outside but neither the
 * face nor the inner points of the hem, so a larger dark coat under a smaller one shows as a rim
 * on the outside only.
 */
const fur = (colour: string, grows: number): Svg =>
  path(
    `${mirrored(`M0 ${-398 - grows}C${66 + grows} ${-398 - grows} ${88 + grows} -340 ${84 + grows} -286C${82 + grows} -250 ${94 + grows} -236 ${104 + grows} -200C${118 + grows} -140 ${112 + grows} -70 ${118 + grows} -24L${98 + grows} -8L${84} -22L${62} -2L${40} -20L20 0L0 -16`)}${FACE}`,
    colour,
    'fill-rule="evenodd"',
  );
/**
 * The toes sit 8 left of the listed numbers, and sink the further those are from 0: -20 gives x
 * -28 and y -8, while 5 gives x -3 and y -11.
 */
const paw = (x: number, y: number, turn: number): Svg =>
  at(
    x,
    y,
    oval(0, 0, 34, 25, walnut.base) +
      dot(-6, 4, 11, sand.dark) +
      [-20, -8, 5].map((toe) => dot(toe - 8, -12 + Math.abs(toe) * 0.2, 5.5, sand.dark)).join(''),
    1,
    turn,
  );
const tuft = (x: number, y: number): Svg => line(`M${x} ${y}l7 12 7 -12`, walnut.dark, 5);
/**
 * Painted from back to front: coat, tufts, arms, paws and then the head. Each arm is a dark line
 * of 56 under a light one of 46 that lies a little higher, which makes the shade fall below.
 */
export const bear = picture(
  fur(walnut.dark, 5) +
    fur(walnut.base, 0) +
    [
      [-84, -66],
      [-34, -50],
      [24, -72],
      [70, -50],
      [-64, -200],
      [58, -206],
      [0, -96],
    ]
      .map(([x = 0, y = 0]) => tuft(x, y))
      .join('') +
    line('M100 -190C116 -130 70 -120 26 -132', walnut.dark, 56) +
    line('M100 -194C112 -138 70 -126 26 -138', walnut.light, 46) +
    line('M-100 -190C-116 -126 -70 -110 -22 -124', walnut.dark, 56) +
    line('M-100 -194C-112 -132 -70 -116 -22 -130', walnut.light, 46) +
    paw(34, -142, 168) +
    paw(-22, -126, 8) +
    at(0, -410, beastHead('bear', 'sleeps'), 1.62),
);
/**
 * Only the head, at the same place, scale and origin as in bear, so that it covers the sleeping
 * one when laid over it. Move both together.
 */
export const bearAwake = picture(at(0, -410, beastHead('bear', 'startled'), 1.62));

/**
 * Each ring is smaller than the one before, and the two inner ones slip down by 0.1 and 0.2 of r,
 * towards the tip of the plume.
 */
const eye = (x: number, y: number, r: number): Svg =>
  oval(x, y, r, r * 1.2, green.dark) +
  oval(x, y, r * 0.74, r * 0.9, lime.base) +
  dot(x, y + r * 0.1, r * 0.5, blue.base) +
  dot(x, y + r * 0.2, r * 0.24, ink.deep);
/**
 * The plume is drawn hanging from the origin and only then turned and moved, so it swings about
 * its root at y -176. A length of 150 reaches 164 down, to y -12 when it hangs straight, just
 * above the soles.
 */
const plume = (turn: number, length: number, tone: string): Svg =>
  at(
    0,
    -176,
    path(`M-7 0L-26 ${length - 20}Q-26 ${length + 12} 0 ${length + 14}Q26 ${length + 12} 26 ${length - 20}L7 0Z`, tone) + eye(0, length - 12, 17),
    1,
    turn,
  );
/**
 * Three pins that share one root at the top of the head and fan out by 24 degrees to either side.
 */
const crest = [-24, 0, 24].map((turn) => at(0, -20, line('M0 0V-20', teal.dark, 4) + dot(0, -24, 6, yellow.base), 1, turn)).join('');
/** Its neck is her neckline, its train the gown. */
export const peacock = picture(
  [-62, -40, -20, 0, 20, 40, 62].map((turn, i) => plume(-turn, 150 - Math.abs(turn) * 0.3, i % 2 ? green.base : green.dark)).join('') +
    [-50, -30, -10, 10, 30, 50].map((turn, i) => plume(-turn, 92, i % 2 ? teal.base : green.base)).join('') +
    path('M-44 -236Q0 -214 44 -236L50 -200Q36 -184 38 -150Q0 -132 -38 -150Q-36 -184 -50 -200Z', blue.base) +
    times(9, (i) => line(`M${-26 + (i % 3) * 26 - 10} ${-204 + Math.floor(i / 3) * 20}q10 10 20 0`, blue.dark, 4)) +
    line('M14 -150C58 -166 66 -190 54 -226', blue.dark, 34) +
    line('M14 -152C54 -168 62 -190 52 -228', blue.base, 27) +
    at(
      50,
      -240,
      crest +
        dot(0, 0, 26, blue.dark) +
        dot(-1, -1, 24, blue.base) +
        oval(8, -2, 13, 11, white.light) +
        path('M20 -8L46 4L20 12Z', yellow.dark) +
        shut(8, -3, 7),
    ),
);
/**
 * Uses the offset of the head in peacock, (50, -240). The white dot of 13 hides the closed lid,
 * which reaches only 7 to either side.
 */
export const peacockAwake = picture(at(50, -240, dot(8, -2, 13, white.light) + stare(8, -2, 11)));

// the second look

const BEAR =
  'M-22 -34C-42 -36 -46 -62 -26 -66Q-14 -68 -10 -60H10Q14 -68 26 -66C46 -62 42 -36 22 -34Q30 -24 28 -16Q60 -22 62 -4Q58 12 30 8Q34 24 28 32Q44 36 40 50Q28 58 10 50L4 38H-4L-10 50Q-28 58 -40 50Q-44 36 -28 32Q-34 24 -30 8Q-58 12 -62 -4Q-60 -22 -28 -16Q-30 -24 -22 -34Z';
/** Long tails, and a hole where the bear has been. */
export const tails = picture(
  path(mirrored('M0 -166L46 -166C56 -110 70 -60 76 -14Q40 -4 0 -8'), blue.deep) +
    path(mirrored('M0 -166L42 -166C52 -110 64 -60 70 -20Q36 -10 0 -14'), blue.dark) +
    at(0, -78, hole(BEAR, box(-70, -80, 140, 140, white.light) + at(0, -56, hearts(7, 5, 25))), 0.98),
);
/**
 * Two slanting stripes, 26 apart. snake clips them to a strip from y 6 to 80, which keeps them off
 * the knot and the head.
 */
const scales = (colour: string): Svg => [0, 1].map((i) => line(`M-13 ${16 + i * 26}L13 ${30 + i * 26}`, colour, 10)).join('');
/**
 * Hangs from the knot at the origin. The head is painted last, at y 92, and covers the end of the
 * body at 74.
 */
export const snake = picture(
  path('M-17 -10L17 -10L12 14H-12Z', green.dark) +
    line('M0 10C-10 30 10 50 0 74', green.dark, 38) +
    line('M0 10C-10 30 10 50 0 74', green.base, 31) +
    cut('M-20 6H20V80H-20Z', scales(yellow.base)) +
    at(
      0,
      92,
      path('M-30 -14Q-30 -34 0 -34Q30 -34 30 -14Q26 18 0 28Q-26 18 -30 -14Z', green.dark) +
        path('M-26 -15Q-26 -31 0 -31Q26 -31 26 -15Q22 14 0 23Q-22 14 -26 -15Z', green.base) +
        shut(-13, -10, 7) +
        shut(13, -10, 7) +
        dot(-4, 10, 2.4, green.deep) +
        dot(4, 10, 2.4, green.deep),
    ),
);
/**
 * The eyes keep the x of the closed ones, 13 from the middle, and a radius of 11 is enough to
 * cover lids of 7. The tongue starts within the chin, so no gap shows.
 */
export const snakeAwake = picture(at(0, 92, line('M0 20V42M0 42l-8 12M0 42l8 12', red.base, 6) + stare(-13, -12, 11) + stare(13, -12, 11)));
/**
 * Follows the windings of the snake down to y 120, where its chin ends too: 92 + 28.
 */
const COIL = 'M-15 2L15 2C2 30 24 48 17 66Q36 70 30 88Q24 112 0 120Q-24 112 -30 88Q-36 70 -17 66C-6 48 -24 30 -15 2Z';
/**
 * Eight rows, 17.6 apart, run from y 10 to 133.2, past the lowest point of the hole, so its bottom
 * is not left bare.
 */
export const snakeHole = picture(hole(COIL, box(-60, -10, 120, 200, pink.light) + at(0, 10, hearts(8, 3, 22))));

/**
 * r is where the spikes begin and long how far they stick out: 66 and 34 put the tips 100 from the
 * origin.
 */
const spikes = (n: number, r: number, long: number, colour: string): Svg =>
  times(n, (i) => {
    // Spreads the spikes evenly from -92 to 92 degrees, both ends included. Fifteen of them stand
    // about 13.1 apart. One alone would divide by zero, so n has to be at least 2.
    const turn = -92 + (i * 184) / (n - 1);
    return at(0, 0, path(`M-13 ${-r}L0 ${-r - long}L13 ${-r}Z`, colour), 1, turn);
  });
/**
 * The long dark spikes lie behind the back and the short ones on it; the face comes last and
 * covers the roots of those in front.
 */
export const hedgehog = picture(
  spikes(15, 66, 34, walnut.deep) +
    path('M-78 8Q-78 -78 0 -80Q78 -78 78 8Q0 -22 -78 8Z', walnut.dark) +
    spikes(11, 36, 26, walnut.base) +
    at(
      30,
      -14,
      path('M-44 14Q-40 -30 4 -30Q44 -26 62 6Q66 18 50 20Q0 30 -44 14Z', sand.base) +
        dot(60, 8, 9, ink.deep) +
        shut(10, -4, 8) +
        shut(36, -4, 7) +
        dot(16, 12, 7, pink.base),
    ),
);
/**
 * Shares the offset (30, -14) with the face in hedgehog, and each eye lies over the lid at the
 * same x.
 */
export const hedgehogAwake = picture(at(30, -14, stare(10, -6, 11) + stare(36, -5, 10)));

/**
 * Body, tail and white tip come before the head, which rests on the body's left end.
 */
export const fox = picture(
  line('M-50 8Q0 34 60 4', orange.dark, 46) +
    line('M-50 4Q0 30 60 0', orange.base, 38) +
    path('M40 -20Q96 -26 104 20Q108 66 78 84Q58 50 44 22Z', orange.dark) +
    path('M44 -16Q92 -22 99 20Q103 56 80 74Q62 44 48 18Z', orange.base) +
    path('M102 40Q103 68 78 84Q70 70 64 58Q84 58 102 40Z', white.light) +
    at(-58, 16, beastHead('fox', 'sleeps'), 0.94, 8),
);
/**
 * Place, scale and tilt repeat those of the sleeping head; a change to one belongs in the other.
 */
export const foxAwake = picture(at(-58, 16, beastHead('fox', 'startled'), 0.94, 8));
const FOX = 'M-46 -40L-14 -22Q0 -26 14 -22L46 -40Q50 -4 42 12Q24 36 0 46Q-24 36 -42 12Q-50 -4 -46 -40Z';
/**
 * The hole has the shape of a head with two ears, not of the whole fox, and is reduced to three
 * quarters.
 */
export const foxHole = picture(at(-30, 22, hole(FOX, box(-60, -60, 120, 120, pink.light) + at(0, -40, hearts(6, 5, 22))), 0.75));

/**
 * Each tooth stands in the middle of its share of the width. For 7 teeth on 104 a share is about
 * 14.9, so teeth of 14 nearly touch; the first is at x -44.6. up tells which way the points go.
 */
const teeth = (n: number, w: number, up: boolean): Svg =>
  times(n, (i) => at(-w / 2 + (i + 0.5) * (w / n), 0, path(up ? 'M-7 0L0 -13L7 0Z' : 'M-7 0L0 13L7 0Z', white.light)));
/**
 * gap lifts the upper jaw with its teeth and stretches the red mouth by as much, while the lower
 * half stays put. At 0 the jaws are shut. The handle is painted first, so the jaw covers its ends.
 * The eyes are left to the callers, as they differ.
 */
const bag = (gap: number): Svg =>
  line('M-40 -40Q-44 -112 0 -114Q44 -112 40 -40', yellow.dark, 9) +
  line('M-40 -40Q-44 -110 0 -111Q44 -110 40 -40', yellow.base, 5) +
  path('M-62 4Q-64 62 -44 70H44Q64 62 62 4Z', green.dark) +
  path('M-57 6Q-58 58 -42 64H42Q58 58 57 6Z', green.base) +
  times(8, (i) => dot(-36 + (i % 4) * 24, 30 + Math.floor(i / 4) * 20, 6, green.dark)) +
  box(-52, -gap, 104, gap + 8, red.deep) +
  at(0, 6, teeth(7, 104, true)) +
  at(
    0,
    -gap,
    path('M-64 6Q-66 -34 -34 -40Q-20 -56 -6 -40H6Q20 -56 34 -40Q66 -34 64 6Z', green.dark) +
      path('M-59 2Q-60 -30 -32 -36H32Q60 -30 59 2Z', green.base) +
      dot(-8, -12, 3, green.deep) +
      dot(8, -12, 3, green.deep) +
      at(0, 4, teeth(7, 104, false)),
  );
export const crocodile = picture(bag(0) + shut(-20, -34, 9) + shut(20, -34, 9));
/**
 * The whole bag again, since the jaw moves as well as the eyes. The eyes must rise with it: from
 * -34 by the gap of 26, and 6 more for being larger.
 */
export const crocodileAwake = picture(bag(26) + stare(-20, -66, 13) + stare(20, -66, 13));
/**
 * The same two lines as the handle in bag, at the same coordinates, for when the bag is gone and
 * its strap remains. Keep the two alike, or the strap will jump.
 */
export const strap = picture(
  line('M-40 -40Q-44 -112 0 -114Q44 -112 40 -40', yellow.dark, 9) + line('M-40 -40Q-44 -110 0 -111Q44 -110 40 -40', yellow.base, 5),
);
const FAN =
  'M-12 46L-8 24Q-54 26 -64 -2Q-62 -26 -40 -28Q-30 -46 -8 -40Q2 -54 -2 -70Q4 -90 24 -88Q40 -86 42 -74L58 -66L40 -60Q36 -46 34 -34Q60 -34 64 -8Q56 24 8 24L12 46Z';
export const fan = picture(hole(FAN, box(-80, -80, 160, 140, white.light) + at(0, -62, hearts(8, 6, 24))));

// the third look

const wing =
  path('M4 0C20 -40 66 -52 72 -28C78 -4 48 10 30 10C54 16 56 44 36 46C18 48 8 22 4 8Z', walnut.deep) +
  path('M10 -2C24 -32 60 -42 65 -26C70 -8 42 4 12 4Z', orange.dark) +
  path('M12 10C34 14 48 24 38 40C24 44 14 28 12 10Z', orange.base) +
  dot(48, -22, 9, yellow.base) +
  dot(36, 28, 7, yellow.base);
/**
 * The body is painted over the inner ends of the wings. It is nearly black, so the lids are white.
 */
export const butterfly = picture(
  pair(wing) + box(-8, -18, 16, 50, ink.dark, 8) + dot(0, -20, 12, ink.base) + shut(-5, -20, 4, white.light) + shut(5, -20, 4, white.light),
);
export const butterflyAwake = picture(line('M-4 -30Q-10 -48 -22 -50M4 -30Q10 -48 22 -50', ink.dark, 4) + stare(-7, -21, 8) + stare(7, -21, 8));
/**
 * The curve of wing, but begun and ended on x 0, so that the mirrored halves join into one
 * outline.
 */
const WINGS = mirrored('M0 -6C20 -40 66 -52 72 -28C78 -4 48 10 30 10C54 16 56 44 36 46C18 48 8 26 0 22');
/**
 * At 0.84 the hole is smaller than the butterfly: 72 becomes about 60, so the wings can cover its
 * torn edge.
 */
export const butterflyHole = picture(at(0, 0, hole(WINGS, box(-90, -60, 180, 120, pink.light) + at(0, -34, hearts(6, 7, 22))), 0.84));

/**
 * Only the ears take the turn, about the middle of the head, which is painted over their lower
 * ends. The eyes are missing here, so that closed and open ones can be added.
 */
const bunny = (turn: number): Svg =>
  at(
    0,
    0,
    oval(-15, -50, 10, 30, white.dark) + oval(-15, -48, 5, 22, pink.base) + oval(15, -50, 10, 30, white.dark) + oval(15, -48, 5, 22, pink.base),
    1,
    turn,
  ) +
  oval(0, -8, 42, 30, white.dark) +
  oval(-1, -10, 39, 27, white.light) +
  path('M-5 -6H5L0 1Z', pink.dark) +
  dot(-24, -2, 6, pink.light) +
  dot(24, -2, 6, pink.light);
const drowsy = shut(-14, -14, 7) + shut(14, -14, 7);
export const rabbit = picture(at(-32, 0, bunny(-8) + drowsy) + at(36, 0, bunny(10) + drowsy));
/**
 * Only the right one wakes; its partner at x -32 sleeps on. The offset of 36 must match the one in
 * rabbit.
 */
export const rabbitAwake = picture(at(36, 0, stare(-13, -16, 10) + stare(13, -16, 10)));

/**
 * The same line twice, 24 and 18 wide, leaves a rim of 3 on either side.
 */
const arm = (d: string): Svg => line(d, red.dark, 24) + line(d, red.base, 18);
/**
 * The arms come first and the head covers their roots. Rows of the spot list are x, y and radius,
 * all given, so the defaults of 0 do not come into play.
 */
export const octopus = picture(
  [
    'M-60 -6C-100 0 -108 44 -84 58C-64 66 -58 42 -74 38',
    'M60 -6C100 0 110 40 90 60C70 70 62 48 76 40',
    'M-34 0C-56 16 -52 30 -40 30',
    'M34 0C56 16 52 30 40 30',
  ]
    .map(arm)
    .join('') +
    path('M-84 8C-96 -70 -50 -116 0 -116C50 -116 96 -70 84 8Q40 24 0 12Q-40 24 -84 8Z', red.dark) +
    path('M-79 4C-90 -66 -48 -111 0 -111C48 -111 90 -66 79 4Q40 18 0 6Q-40 18 -79 4Z', red.base) +
    [
      [-54, -70, 9],
      [-30, -92, 6],
      [48, -82, 8],
    ]
      .map(([x = 0, y = 0, r = 0]) => dot(x, y, r, red.light))
      .join('') +
    shut(-28, -34, 13) +
    shut(28, -34, 13) +
    dot(0, -14, 8, red.deep),
);
/**
 * Eyes of 19 on lids of 13, at the same x and 2 higher, leave nothing of the lids to be seen.
 */
export const octopusAwake = picture(stare(-28, -36, 19) + stare(28, -36, 19));

/**
 * A square of 198 around the origin, in the second colour, with bands of 9 every 18 in the first.
 * It is larger than what it fills, and callers cut it to shape.
 */
const stripes = (colour: string, other: string): Svg => box(-99, -99, 198, 198, other) + times(11, (i) => box(-99 + i * 18, -99, 9, 198, colour));
const LIZARD =
  'M-66 20C-90 0 -70 -34 -44 -28C-24 -22 -34 4 -50 0C-40 -8 -46 -16 -52 -12C-60 0 -44 14 -26 4C-20 -18 10 -32 30 -24C36 -44 64 -40 74 -18Q78 0 56 6L44 8L50 26H34L28 12H-2L4 30H-12L-18 14Q-46 36 -66 20Z';
/** The upper part of her pyjamas, and who lies on it. */
export const jacket = picture(
  path(mirrored('M0 -70L36 -74Q58 -66 56 -30L74 78Q40 88 0 84'), pink.dark) +
    cut(mirrored('M0 -70L33 -71Q54 -62 52 -28L69 74Q36 82 0 79'), stripes(pink.base, white.light)),
);
/**
 * The stripes are moved by 9, half of their period of 18, which swaps pink and white against those
 * of the jacket. That offset is what makes the lizard stand out on the same cloth.
 */
export const lizard = picture(
  path(LIZARD, pink.dark, `stroke="${pink.dark}" stroke-width="4" stroke-linejoin="round"`) +
    cut(LIZARD, at(9, 0, stripes(pink.base, white.light))) +
    dot(54, -18, 11, yellow.dark) +
    dot(54, -19, 8, yellow.base),
);
/**
 * Seen from the side it has one eye; the radius of 14 covers the yellow one of 11.
 */
export const lizardAwake = picture(stare(54, -20, 14));
export const lizardHole = picture(hole(LIZARD, box(-100, -60, 200, 120, sky.light) + at(0, -36, hearts(6, 8, 22))));

/** How it snores. */
export const snore = picture(
  dot(0, 0, 25, sky.light, 'opacity=".75"') +
    dot(-8, -8, 6, white.light) +
    at(42, -30, write(0, 0, '呼', { size: 42, fill: white.light, rim: violet.deep, rimWidth: 9 }), 1, 10) +
    at(84, -62, write(0, 0, '噜', { size: 32, fill: white.light, rim: violet.deep, rimWidth: 8 }), 1, 16),
);

/**
 * w is the width of the fur itself; the dark line is 9 wider, so a limb of 62 has a rim of 4.5 on
 * either side.
 */
const limb = (d: string, w: number): Svg => line(d, walnut.dark, w + 9) + line(d, walnut.base, w);
/**
 * Multiplying each x by -1 or 1 mirrors the lens, so both come from one outline and leave a bridge
 * of 8 between them.
 */
const glasses = [-1, 1]
  .map(
    (side) =>
      path(`M${side * 4} -12H${side * 46}Q${side * 50} 14 ${side * 28} 16Q${side * 8} 16 ${side * 4} -12Z`, ink.deep) +
      line(`M${side * 14} -4l${side * 12} 0`, white.light, 4),
  )
  .join('');
/** The new star, in her own fur. */
export const star = picture(
  limb('M-42 -120L-62 -22', 62) +
    limb('M40 -120L26 -22', 62) +
    oval(-74, -12, 46, 22, walnut.dark) +
    oval(18, -12, 46, 22, walnut.dark) +
    limb('M-78 -300C-160 -260 -150 -190 -74 -178', 46) +
    path('M-84 -320C-130 -240 -120 -90 0 -86C118 -90 124 -240 84 -320Z', walnut.dark) +
    path('M-80 -318C-122 -240 -112 -94 0 -91C108 -94 116 -240 80 -318Z', walnut.base) +
    oval(-4, -180, 62, 78, sand.light) +
    limb('M80 -300C170 -320 176 -420 96 -446', 46) +
    at(0, -400, beastHead('bear', 'sits'), 2.1, -5) +
    at(0, -408, glasses, 1.45, -5) +
    at(0, -520, pair(wing) + box(-8, -18, 16, 50, ink.dark, 8), 0.8, -5),
);
