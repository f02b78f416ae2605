/** A bay with a pier on one side, a rock on the other, and a school below. */
import { picture } from 'art';
import { mix, ROLE, TONES } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';

const { white, grey, ink, cream, sand, wood, walnut, red, coral, pink, orange, yellow, green, mint, teal, sky, blue, violet } = TONES;

/**
 * Pieces are joined as text, and what comes later is painted over what came before: here a strip
 * of 12 over the left side of a post 26 wide.
 */
const post = (x: number): Svg => box(x - 13, 30, 26, 130, walnut.deep, 6) + box(x - 13, 30, 12, 130, walnut.dark, 6);
/**
 * The deck's top edge is y 0, so a figure placed at the pier's own height stands on it. Planks are
 * 46 wide at a step of 51, and the dark path beneath shows through the gaps of 5.
 */
export const pier = picture(
  [-250, -150, -50].map(post).join('') +
    path('M-300 0H6L24 40H-300Z', wood.dark) +
    times(6, (i) => path(`M${-300 + i * 51} 0h46l3 30h-48Z`, i % 2 ? wood.base : wood.light)) +
    box(-300, 30, 326, 16, walnut.base, 4),
);
/** One blossom, and a large one: she speaks of nothing else. */
export const flower = flat(
  at(0, -26, prop('tulip', 104)) +
    path('M-34 14H34L25 62H-25Z', orange.dark) +
    box(-40, 6, 80, 18, orange.base, 6) +
    line('M-24 32L-20 54', orange.light, 5),
);
/**
 * The origin is the foot of the post. The glow goes in before the shade, or its pale disc would
 * wash over the yellow.
 */
export const lamp = picture(
  box(-6, -400, 12, 400, ink.base, 5) +
    line('M0 -396Q0 -430 40 -430', ink.base, 10) +
    dot(48, -404, 56, yellow.light, 'opacity=".25"') +
    path('M20 -424H76L66 -384H30Z', yellow.base) +
    box(16, -432, 64, 10, ink.dark, 5),
);
/**
 * The foam comes last: it runs from about 90 to 130 and hides the straight lower edge of the stone
 * at 110.
 */
export const rock = picture(
  path('M-160 110Q-176 30 -120 14Q-70 -8 0 0Q90 -14 130 10Q180 30 200 110Z', grey.dark) +
    path('M-150 60Q-150 24 -112 14Q-70 -8 0 0Q90 -14 130 10Q60 30 10 20Q-80 24 -150 60Z', grey.base) +
    path('M-160 112Q-100 90 -40 108T90 104T204 112Q190 130 20 130T-160 112Z', white.light, 'opacity=".7"'),
);

// what they think of
const cloud: Svg =
  pair(dot(64, 0, 46, white.light)) +
  oval(0, -10, 70, 58, white.light) +
  oval(0, 24, 66, 40, white.light) +
  dot(-14, 78, 13, white.light) +
  dot(-4, 104, 8, white.light);
/** From the waist down: scales, a narrow end and a broad fin, which nobody takes for a cup. */
const tailFin = (a: string, b: string): Svg =>
  path('M-8 26C-14 44 -46 40 -64 76C-36 86 -12 78 0 62C12 78 36 86 64 76C46 40 14 44 8 26Z', a) +
  path('M-28 -62Q-38 -8 -9 34H9Q38 -8 28 -62Z', a) +
  line('M-12 44Q-26 52 -42 70M12 44Q26 52 42 70M0 40V54', b, 4) +
  [-40, -24, -8, 8].map((y, i) => line(`M${-26 + i * 4} ${y}${`q${8.7 - i * 1.3} 12 ${17.3 - i * 2.7} 0`.repeat(3)}`, b, 3.6)).join('') +
  box(-31, -68, 62, 13, b, 5);
/**
 * The cloud and the gift share this one tail, so what is wished for looks like what the sea
 * brings.
 */
const fishtail: Svg = tailFin(pink.deep, pink.base);
/**
 * Drawn around its own middle and then moved and scaled, since the same cup serves the cloud at
 * 0.92, the menu at 0.4 and a hand at 0.24. The straw is first, so that the lid covers its lower
 * end.
 */
const tea = (x = 0, y = 0, s = 1): Svg =>
  at(
    x,
    y,
    line('M6 -46L14 -78', red.base, 8) +
      path('M-28 -44H28L20 44H-20Z', wood.light) +
      path('M-26 -20H26L20 44H-20Z', orange.light) +
      [-10, 2, 13, -4, 8].map((dx, i) => dot(dx, 36 - (i % 2) * 11, 5.6, walnut.deep)).join('') +
      box(-32, -52, 64, 12, white.light, 6),
    s,
  );
/**
 * At 0.78 and raised by 8 the tail reaches from about -61 to at most 59, which keeps it inside the
 * cloud's body from -68 to 64. A larger scale would let the fin stick out.
 */
export const wishesTail = flat(cloud + at(0, -8, fishtail, 0.78));
export const wishesTea = flat(cloud + tea(0, 4, 0.92));
export const bolt = flat(
  path('M-14 -420L-70 -40H-14L-60 330L70 -110H14L66 -420Z', yellow.light) + path('M-4 -420L-50 -60H4L-30 200L48 -90H0L44 -420Z', white.light),
);

// what the sea brings
const card = (rows: number, w: number): Svg =>
  box(-w / 2, 0, w, 70 + rows * 52, wood.dark, 10) +
  box(-w / 2 + 6, 6, w - 12, 58 + rows * 52, cream.light, 7) +
  write(0, 34, '奶茶', { size: 34, fill: red.dark }) +
  times(
    rows,
    (i) =>
      tea(-w / 2 + 30, 84 + i * 52, 0.4) +
      line(`M${-w / 2 + 54} ${78 + i * 52}H${w / 2 - 18}M${-w / 2 + 54} ${92 + i * 52}H${w / 2 - 36}`, grey.base, 6),
  );
/**
 * Two rows make a card of 70 + 2 * 52 = 174, so -86 puts its middle almost on the origin.
 */
export const menu = picture(at(0, -86, card(2, 112)));
/**
 * Seven rows make 434. Starting at -350 the card ends at 84, close to the short one's 88, so the
 * extra length goes upwards and the foot hardly moves.
 */
export const longMenu = picture(at(0, -350, card(7, 124)));
/**
 * Sine and cosine of the index scatter the seven spots without chance, so the star looks the same
 * each time. Spot 1, for example, lies at about 15, -7.
 */
export const star = picture(
  path(
    'M0 -46Q8 -22 14 -18Q40 -18 46 -12Q30 6 24 12Q32 38 28 44Q8 32 0 28Q-8 32 -28 44Q-32 38 -24 12Q-30 6 -46 -12Q-40 -18 -14 -18Q-8 -22 0 -46Z',
    coral.base,
  ) + times(7, (i) => dot(Math.sin(i) * 18, Math.cos(i * 2) * 18, 3, coral.light)),
);
/** One way, and where to: else it could be anybody's. */
export const passage = picture(
  path('M-62 -36H62V-12A12 12 0 0 0 62 12V36H-62V12A12 12 0 0 0 -62 -12Z', yellow.base) +
    path('M-62 16Q-46 4 -31 16T0 16T31 16T62 16V36H-62Z', sky.dark) +
    write(0, 0, '单程', { size: 38, fill: red.dark }),
);
/** From outside one sees what it is about. */
export const book = picture(
  box(-50, -62, 100, 124, teal.deep, 9) +
    box(-42, 46, 88, 12, white.light, 4) +
    box(-50, -62, 100, 108, teal.base, 9) +
    box(-50, -62, 13, 108, teal.dark, 5) +
    write(7, -30, '鱼的', { size: 27, fill: white.light }) +
    write(7, -2, '记忆', { size: 27, fill: white.light }) +
    path('M22 26L42 12V40Z', orange.dark) +
    oval(4, 26, 23, 13, orange.base) +
    dot(-8, 23, 3, ink.deep),
);
/** And inside nothing at all. */
export const memory = picture(
  path('M-70 -20Q-36 -40 0 -20Q36 -40 70 -20V30Q36 10 0 30Q-36 10 -70 30Z', teal.dark) +
    path('M-64 -24Q-34 -42 0 -24V22Q-34 6 -64 22Z', white.light) +
    path('M64 -24Q34 -42 0 -24V22Q34 6 64 22Z', white.base),
);
/**
 * Larger than in the cloud, 1.25 against 0.78, and tilted by 14 degrees.
 */
export const tail = picture(at(0, 0, fishtail, 1.25, -14));
/** Over her arm, like a coat that is not needed any more. */
export const coat = picture(at(0, 52, tailFin(green.dark, green.light)));
/**
 * The fish follows the glass and the water, because their half-clear blue would tint it if they
 * were painted over it.
 */
export const bowl = picture(
  dot(0, 0, 58, sky.light, 'opacity=".7"') +
    path('M-56 -12Q0 -24 56 -12Q58 40 22 54H-22Q-58 40 -56 -12Z', sky.base, 'opacity=".75"') +
    path('M20 12L38 0V26Z', orange.dark) +
    oval(4, 13, 21, 13, orange.base) +
    dot(-6, 9, 3, ink.deep) +
    line('M-40 -36Q-24 -52 -4 -54', white.light, 9) +
    box(-36, -62, 72, 12, sky.light, 6) +
    box(-30, 50, 60, 10, sky.dark, 5),
);
/**
 * Nine pearls hang on half an ellipse, 10 apart: the middle one at y 30, the outer ones at about
 * 15. Dividing by 4.6 keeps the root above zero for distances up to 4; a tenth pearl would be 5
 * from the middle and give NaN.
 */
export const pearls = picture(
  times(
    9,
    (i) =>
      dot((i - 4) * 10, Math.sqrt(1 - ((i - 4) / 4.6) ** 2) * 30, 7, white.light) +
      dot((i - 4) * 10 - 2, Math.sqrt(1 - ((i - 4) / 4.6) ** 2) * 30 - 2, 3, pink.light),
  ) +
    box(-5, 34, 10, 46, red.base, 4) +
    path('M-5 80H5L0 94Z', ink.deep),
);

// who can do it
const arm = (side: 1 | -1, k: number): Svg => {
  // The side mirrors the arm, and k counts from the innermost, 0, to the outermost, 3. The tip
  // moves from 62, -236 to 248, -68, which spreads four arms into a fan.
  const d = `M${side * (24 + k * 12)} 26C${side * (90 + k * 50)} ${70 - k * 4} ${side * (92 + k * 62)} ${-40 - k * 6} ${side * (62 + k * 62)} ${-236 + k * 56}`;
  // One path is stroked three times: 35 wide for the rim, 29 for the flesh, which leaves 3 of rim
  // on either side, then dashes for the suckers. The discs repeat the formula of the tip and have
  // to change with it.
  return (
    line(d, red.dark, 35) +
    line(d, coral.base, 29) +
    line(d, coral.light, 9, 'stroke-dasharray="1 22"') +
    dot(side * (62 + k * 62), -240 + k * 56, 20, coral.base) +
    dot(side * (62 + k * 62), -240 + k * 56, 9, coral.light)
  );
};
/**
 * Only the crown is mirrored. The peak reaches 90 on the right and 62 on the left, so it stays
 * outside the pair.
 */
const cap =
  pair(path('M0 -62C34 -62 58 -40 60 -12L0 -4Z', yellow.base)) +
  path('M-62 -14Q0 -34 62 -14Q96 -8 90 2Q0 -18 -62 2Z', yellow.dark) +
  dot(0, -62, 8, yellow.dark);
/**
 * The mouth is handed in, so both pictures keep one face and differ in mood and arms. One eye and
 * one cheek are drawn and mirrored; the pupil sits 4 nearer the middle than the white, which turns
 * both eyes slightly inwards.
 */
const head = (mouth: Svg): Svg =>
  path('M0 -150C78 -150 104 -84 96 -26Q88 50 0 52Q-88 50 -96 -26C-104 -84 -78 -150 0 -150Z', coral.base) +
  path('M-20 -146C-74 -130 -96 -84 -90 -26Q-84 20 -50 38Q-74 -50 -20 -146Z', coral.light, 'opacity=".8"') +
  pair(oval(32, -44, 25, 30, white.light) + dot(28, -46, 13, ink.deep) + dot(24, -52, 4, white.light) + oval(66, -8, 13, 8, pink.base)) +
  mouth +
  at(0, -114, cap, 1.35);
const openMouth = path('M-28 -4Q0 -14 28 -4Q28 34 0 36Q-28 34 -28 -4Z', red.deep) + oval(0, 24, 15, 8, pink.base);
/**
 * Counting 3 - k paints the outermost arms first and lets the inner ones overlap them. The head
 * has to be last, as it covers the roots.
 */
export const keen = picture(times(4, (k) => arm(-1, 3 - k)) + times(4, (k) => arm(1, 3 - k)) + head(openMouth));
/**
 * The curl at the end is a relative curve, so it has the same size on each arm wherever that ends.
 * Odd and even arms differ in colour, which keeps neighbours apart where they cross.
 */
const lolling = (side: 1 | -1, k: number): Svg =>
  line(
    `M${side * (20 + k * 16)} 36Q${side * (50 + k * 34)} 60 ${side * (44 + k * 42)} 92q${side * 14} 18 ${side * 30} 2`,
    k % 2 ? red.base : coral.dark,
    25,
  );
/**
 * Here k rises, so the outer arms lie over the inner ones, and again the head hides where they
 * begin.
 */
export const curious = picture(shadow(260, 96) + times(4, (k) => lolling(-1, k) + lolling(1, k)) + head(line('M-16 8Q0 20 16 8', red.deep, 6)));
const satchel = (c: string, d: string): Svg => box(-22, -26, 44, 42, d, 10) + box(-22, -28, 44, 24, c, 9) + box(-5, -10, 10, 13, yellow.base, 3);
/**
 * Name and satchel colours go together by index, so another pupil needs an entry in both colour
 * lists. Two kinds of fish come twice, and the satchel tells those apart.
 */
export const pupils = (['tropical-fish', 'blowfish', 'fish', 'tropical-fish', 'blowfish'] as const).map((name, i) =>
  picture(
    at(0, 0, prop(name, 130)) +
      at(
        20,
        -52,
        satchel(
          [red.base, blue.base, violet.base, orange.base, teal.base][i] ?? '',
          [red.dark, blue.dark, violet.dark, orange.dark, teal.dark][i] ?? '',
        ),
        1,
        10,
      ),
  ),
);

// below
const ray = (x: number, w: number): Svg => path(`M${x} -300L${x - w * 3} 900H${x + w * 1.4}L${x + w} -300Z`, white.light, 'opacity=".12"');
/**
 * The t command mirrors the bend before it, which gives an S of full height h: 340 from 520 ends
 * at 180. The roots lie low enough for the sand, painted later, to cover them.
 */
const weed = (x: number, h: number, c: string): Svg => line(`M${x} 520q-26 ${-h * 0.3} 0 ${-h * 0.5}t0 ${-h * 0.5}`, c, 22);
/**
 * Drawings count y downwards and scenes upwards, so this waterline lies at 300 in a scene that
 * leaves the sea unmoved and unscaled.
 */
export const SURFACE = -300;
/**
 * The fill and the white line repeat the same wave and have to be changed together. The water is
 * opaque and hides what is placed behind it. Rays and weeds come before the sand, and the grains
 * are spread by remainders: grain 8 gets 776 % 680 - 340 = -244.
 */
export const sea = flat(
  `<linearGradient id="deep" x2="0" y2="1"><stop stop-color="${sky.base}"/><stop offset=".5" stop-color="${blue.base}"/><stop offset="1" stop-color="${blue.deep}"/></linearGradient>` +
    path(
      `M-380 ${SURFACE}Q-330 ${SURFACE - 18} -280 ${SURFACE}T-180 ${SURFACE}T-80 ${SURFACE}T20 ${SURFACE}T120 ${SURFACE}T220 ${SURFACE}T320 ${SURFACE}T420 ${SURFACE}V920H-380Z`,
      'url(#deep)',
    ) +
    line(
      `M-380 ${SURFACE}Q-330 ${SURFACE - 18} -280 ${SURFACE}T-180 ${SURFACE}T-80 ${SURFACE}T20 ${SURFACE}T120 ${SURFACE}T220 ${SURFACE}T320 ${SURFACE}T420 ${SURFACE}`,
      white.light,
      9,
    ) +
    ray(-200, 60) +
    ray(30, 90) +
    ray(250, 50) +
    weed(-340, 300, mint.dark) +
    weed(-300, 190, green.dark) +
    weed(338, 340, mint.dark) +
    weed(300, 200, green.dark) +
    path('M-380 500Q-200 430 -20 470T380 450V920H-380Z', mix(sand.base, blue.base, 0.25)) +
    path('M-380 560Q-140 500 90 540T380 520V920H-380Z', mix(sand.light, blue.light, 0.3)) +
    times(16, (i) => dot(((i * 97) % 680) - 340, 580 + ((i * 53) % 300), 7, mix(sand.dark, blue.base, 0.3))),
);
export const blackboard = picture(
  box(-150, -70, 300, 140, wood.dark, 10) + box(-138, -58, 276, 116, green.deep, 4) + write(0, 0, '第一课', { size: 70, fill: white.light }),
);
/**
 * The origin is near the foot, and the hook's tip lies at 30, -262. Scaled by 0.8 that is 24 to
 * the right and about 210 up, where the coat has to hang.
 */
export const hook = picture(box(-7, -250, 14, 250, wood.dark, 5) + box(-40, -10, 80, 14, wood.dark, 6) + line('M0 -236q30 -4 30 -26', wood.base, 9));
/**
 * The grip is 2 below the middle of the cup, so moving the tea means moving the grip too.
 */
export const cup = { art: tea(16, 20, 0.24), size: 130, grip: [16, 22] } as const;
export const bubble = flat(dot(0, 0, 15, sky.light, 'opacity=".45"') + dot(-4, -5, 5, white.light));
export const puff = flat(
  pair(dot(44, 6, 40, white.light, 'opacity=".85"')) + dot(0, -16, 52, white.light, 'opacity=".9"') + dot(0, 30, 44, white.base, 'opacity=".85"'),
);

/**
 * The lid goes in between the shadow and the body, so the front covers its lower edge. Both states
 * share this body and therefore don't jump when one replaces the other.
 */
const trunk = (lid: Svg): Svg =>
  shadow(250) +
  lid +
  box(-112, -96, 224, 100, wood.dark, 10) +
  times(3, (i) => box(-106, -90 + i * 31, 212, 27, i % 2 ? wood.base : wood.light, 4)) +
  pair(box(64, -98, 26, 104, yellow.dark, 5) + box(66, -98, 12, 104, yellow.base, 4)) +
  box(-24, -104, 48, 50, yellow.base, 9) +
  dot(0, -84, 8, ink.deep) +
  box(-3, -84, 6, 18, ink.deep, 2) +
  line('M-112 -30q-22 10 -16 34M-108 -8q-10 8 -8 18', green.dark, 9);
export const chest = picture(
  trunk(
    path('M-116 -92Q-116 -164 0 -164T116 -92Z', wood.dark) +
      path('M-106 -98Q-100 -154 0 -154T106 -98Z', wood.base) +
      pair(path('M64 -92V-150L90 -136V-92Z', yellow.dark)),
  ),
);
/**
 * The coins reach down to about -86 while the front begins at -96; their hidden lower edges make
 * them look heaped inside.
 */
export const openChest = picture(
  trunk(
    path('M-116 -200Q0 -250 116 -200L112 -96H-112Z', wood.deep) +
      path('M-100 -190Q0 -232 100 -190L98 -100H-98Z', ROLE.inside) +
      dot(-50, -104, 18, yellow.base) +
      dot(10, -108, 20, yellow.light) +
      dot(58, -104, 16, yellow.base),
  ),
);
