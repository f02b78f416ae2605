/** Four whose names say that they are people, without their coats. Feet at (0, 0), some 420 high. */
import { glow } from 'art/light';
import { ROLE, TONES } from 'art/palette';
import { at, box, dot, fade, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';

const { white, grey, teal, red, yellow, orange, wood, walnut, sand, sky, pink, green, blue, ink } = TONES;

/** Found out, in the shade, or in sight of a cloud. */
export type Face = 'caught' | 'glad' | 'up';

/**
 * The outer dot is a faint halo four units wider than the eye white, so the eye stands out against
 * a pale face. The pupil tells the face: with r = 23 it has a radius of about 7.8 when caught and
 * 12.9 when glad. For up it is about 11 and moves 4.6 right and 9.7 up. Both eyes are drawn by
 * separate calls, not through pair, so they look to the same side.
 */
const eye = (x: number, y: number, r: number, face: Face): Svg =>
  dot(x, y, r + 4, ROLE.black, 'opacity=".28"') +
  dot(x, y, r, white.light) +
  (face === 'up' ? dot(x + r * 0.2, y - r * 0.42, r * 0.48, ROLE.black) : dot(x, y, r * (face === 'caught' ? 0.34 : 0.56), ROLE.black));
/**
 * y is roughly the upper edge and w half the width. The shapes are centred on x = 0, so a creature
 * must have its face on that axis. The colour does not reach the tongue, which stays pink.
 */
const mouth = (y: number, w: number, face: Face, colour: string = ROLE.black): Svg => {
  // Startled means a small open oval, taller than wide: w = 17 gives radii of about 7.1 and 8.5.
  if (face === 'caught') return oval(0, y + 6, w * 0.42, w * 0.5, colour);
  // T mirrors the control point of the curve before it, so the left half arches up and the right
  // half dips by as much. That makes a wavering line, not a smile.
  if (face === 'up') return line(`M${-w} ${y + 4}Q${-w / 2} ${y - 8} 0 ${y + 4}T${w} ${y + 4}`, colour, 7);
  // Flat on top and round below. T repeats the right half on the left, so only one control point
  // has to be kept. The tongue comes last to lie on the open mouth.
  return path(`M${-w} ${y - 4}H${w}Q${w * 0.8} ${y + w} 0 ${y + w}T${-w} ${y - 4}Z`, colour) + oval(0, y + w * 0.7, w * 0.45, w * 0.2, pink.base);
};

/**
 * Later pieces cover earlier ones, so the body hides the shoulders and the tops of the legs. Only
 * a caught robot throws up its arms; up shares the lowered arms of glad. The aerial lamp is green
 * for glad alone and red otherwise. The chest lights alternate in height but end on one line: -216
 * + 28 and -208 + 20 are both -188.
 */
const robot = (face: Face): Svg =>
  pair(line('M34 -104V-24', grey.dark, 26) + box(10, -30, 56, 30, ink.base, 14)) +
  pair(line(face === 'caught' ? 'M70 -232Q120 -250 112 -318' : 'M70 -232Q116 -206 94 -146', grey.dark, 22)) +
  pair(face === 'caught' ? line('M98 -344Q112 -318 128 -342', orange.base, 14) : line('M82 -126Q94 -152 110 -128', orange.base, 14)) +
  box(-78, -262, 156, 166, grey.light, 30) +
  box(-52, -240, 104, 60, teal.deep, 12) +
  times(3, (i) => box(-40 + i * 29, -216 + (i % 2) * 8, 20, 28 - (i % 2) * 8, [yellow.base, green.base, red.base][i] ?? red.base, 4)) +
  pair(dot(34, -140, 11, red.base)) +
  box(-16, -150, 32, 20, yellow.base, 6) +
  box(-20, -282, 40, 26, grey.dark, 6) +
  line('M0 -396V-426', grey.dark, 8) +
  glow(dot(0, -434, 15, face === 'glad' ? green.base : red.base)) +
  box(-76, -398, 152, 120, white.dark, 30) +
  pair(box(72, -360, 18, 44, orange.base, 8)) +
  eye(-32, -350, 23, face) +
  eye(32, -350, 23, face) +
  mouth(-294, 17, face) +
  pair(line('M0 -314C12 -328 46 -328 52 -312C56 -298 38 -296 40 -308', walnut.deep, 9));

/**
 * It has no eye whites, so for up the pupils themselves move: from 28 either side to -24 and 30,
 * and 8 higher. The four belly grooves are nested arches, each 8 units further in at both feet,
 * from 30 either side down to 6.
 */
const clay = (face: Face): Svg =>
  pair(path('M12 -110H66L60 -10Q58 0 44 0H22Q10 0 12 -14Z', walnut.base)) +
  pair(line(face === 'caught' ? 'M78 -236Q128 -280 104 -344' : 'M78 -236Q124 -196 84 -140', wood.dark, 34)) +
  path('M0 -276C70 -276 100 -220 98 -160Q96 -84 0 -84T-98 -160C-100 -220 -70 -276 0 -276Z', wood.dark) +
  times(4, (i) =>
    line(`M${-30 + i * 8} ${-130 - i}C${-34 + i * 8} ${-208 + i * 10} ${34 - i * 8} ${-208 + i * 10} ${30 - i * 8} ${-130 - i}`, walnut.base, 6),
  ) +
  path('M0 -408C58 -408 82 -370 76 -322Q70 -262 0 -258T-76 -322C-82 -370 -58 -408 0 -408Z', wood.dark) +
  pair(dot(70, -366, 25, sand.base) + dot(84, -340, 18, sand.dark)) +
  path('M-56 -312Q-64 -224 0 -206Q64 -224 56 -312Q0 -270 -56 -312Z', sand.base) +
  pair(line('M18 -276Q30 -250 14 -232', sand.dark, 6)) +
  oval(0, -322, 18, 22, walnut.light) +
  pair(line('M16 -376Q34 -388 50 -374', sand.dark, 11)) +
  (face === 'up' ? dot(-24, -354, 9, ROLE.black) + dot(30, -354, 9, ROLE.black) : pair(dot(28, -346, face === 'caught' ? 12 : 9, ROLE.black))) +
  mouth(-288, 16, face, walnut.deep) +
  line('M-10 -406L4 -390L-8 -378', walnut.deep, 5);

/** One pours her in one go, so she has no seams and a stick. */
const sugar = (face: Face): Svg =>
  box(-9, -130, 18, 130, wood.light, 8) +
  fade(
    0.93,
    path('M40 -388C110 -420 128 -330 96 -286C116 -330 84 -356 52 -348Z', orange.base) +
      pair(line(face === 'caught' ? 'M42 -238Q104 -266 96 -330' : 'M42 -238Q96 -200 66 -150', orange.base, 24)) +
      pair(line('M24 -100V-46', orange.base, 22) + oval(30, -36, 22, 13, orange.dark)) +
      path('M-44 -262H44Q40 -210 46 -190L88 -96Q0 -70 -88 -96L-46 -190Q-40 -210 -44 -262Z', orange.light) +
      path('M0 -402C62 -402 78 -358 70 -314Q58 -258 0 -254T-70 -314C-78 -358 -62 -402 0 -402Z', yellow.base),
  ) +
  path('M-72 -326C-84 -410 -30 -424 4 -418C62 -416 82 -376 72 -326C54 -350 40 -372 6 -376C-30 -376 -58 -356 -72 -326Z', orange.base) +
  glow(
    line('M-50 -384Q-34 -402 -12 -404', white.light, 9) +
      line('M-54 -226L-66 -130', white.light, 8, 'opacity=".8"') +
      line('M-30 -232V-214', white.light, 8),
  ) +
  line('M-58 -122Q0 -98 58 -122', orange.dark, 6) +
  eye(-28, -328, 20, face) +
  eye(28, -328, 20, face) +
  pair(line('M44 -342L56 -350', orange.deep, 5)) +
  mouth(-288, 15, face, orange.deep);

/**
 * 1.257 is about a fifth of a full turn in radians, so five petals close the ring, the first one
 * on top. Their centres lie some 10.6 apart with a radius of 8, so they overlap without gaps.
 */
const bloom = (x: number, y: number, colour: string): Svg =>
  at(x, y, times(5, (i) => dot(Math.sin(i * 1.257) * 9, -Math.cos(i * 1.257) * 9, 8, colour)) + dot(0, 0, 5, yellow.base));
/**
 * A constant of its own because it is painted twice: on the snowman, and again over his raincoat.
 * The blue stripes follow the bulge: at 26 from the middle one runs from about -144 to -88, at 78
 * only from -140 to -95.
 */
const swimRing: Svg =
  path('M-112 -120C-112 -160 112 -160 112 -120C112 -68 -112 -68 -112 -120Z', yellow.base) +
  ([-78, -26, 26, 78] as const)
    .map((x) => path(`M${x - 12} ${-146 + Math.abs(x) * 0.08}H${x + 12}L${x * 1.06 + 14} ${-84 - Math.abs(x) * 0.14}H${x * 1.06 - 14}Z`, blue.base))
    .join('');
/** In a shirt with flowers, a swim ring, and a parting that he is proud of. */
const snowman = (face: Face): Svg =>
  pair(oval(40, -12, 42, 18, red.base)) +
  dot(0, -92, 90, white.light) +
  pair(
    line(
      face === 'caught' ? 'M84 -236L138 -300M122 -282L118 -316M122 -282L152 -286' : 'M84 -226L132 -178M116 -194L140 -200M116 -194L116 -168',
      walnut.base,
      10,
    ),
  ) +
  path('M-46 -286Q0 -270 46 -286L112 -234L92 -192L78 -200Q84 -160 78 -130H-78Q-84 -160 -78 -200L-92 -192L-112 -234Z', red.base) +
  path('M-26 -282L0 -226L26 -282Q0 -272 -26 -282Z', white.light) +
  line('M0 -226V-134', red.deep, 5) +
  (
    [
      [-50, -232],
      [52, -226],
      [-40, -176],
      [38, -180],
      [-84, -222],
      [86, -222],
    ] as const
  )
    .map(([x, y], i) => bloom(x, y, i % 2 ? sky.light : white.light))
    .join('') +
  swimRing +
  dot(0, -340, 76, white.light) +
  path('M-74 -352C-84 -424 -34 -436 -22 -424C30 -440 88 -412 75 -350C62 -386 24 -396 -22 -402C-44 -396 -62 -380 -74 -352Z', ROLE.black) +
  line('M-22 -424L-18 -402', white.dark, 5) +
  eye(-28, -356, 19, face) +
  eye(28, -356, 19, face) +
  mouth(-300, 19, face) +
  path('M-10 -336Q0 -346 12 -338L92 -316Q100 -310 90 -308L4 -312Q-14 -320 -10 -336Z', orange.base) +
  line('M34 -330L38 -318M56 -324L58 -314', orange.dark, 4);

/**
 * The position is the identity of a creature everywhere in this level: disguises, guises, spoken
 * lines, remains and seats use the same order. Moving an entry here means moving it in all of
 * them.
 */
export const CREATURES = [robot, clay, sugar, snowman] as const;

/** The yellow raincoat that everybody gets. It stays open, so that one sees who is in it. */
export const inRaincoat = (who: number, face: Face): Svg => {
  // The right half of the coat; pair supplies the left. Its inner edge stays at least some 26
  // units from the middle, which leaves the front open. The two discs of the hood go behind the
  // creature and the halves in front of it, so the coat seems to be worn.
  const side = 'M46 -274Q96 -262 116 -214L138 -92Q112 -74 62 -80Q74 -180 26 -262Z';
  return (
    dot(0, -338, 104, yellow.dark) +
    dot(0, -334, 90, orange.dark) +
    (CREATURES[who]?.(face) ?? '') +
    pair(path(side, yellow.base) + line('M120 -120L74 -112', yellow.dark, 6)) +
    pair(dot(56, -232, 8, white.light) + dot(72, -180, 8, white.light)) +
    // He wouldn't take it off.
    (CREATURES[who] === snowman ? swimRing : '')
  );
};
/**
 * The shadow comes first, so that the feet stand on it.
 */
export const standing = (art: Svg): Svg => shadow(190) + art;
