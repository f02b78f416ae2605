/** Palace and old China: what stands in halls and before gates. */
import { glow } from '../light';
import { type Ramp, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { at, box, dot, line, oval, path, type Svg, shadow, times } from '../svg';
import { both, cloudCurl, glint, tassel, twinJoy } from './tale-parts';

const { cream, red, ink, wood, yellow, orange, walnut, pink, violet, grey, teal } = TONES;

/**
 * Stamping swaps the floor shadow for a sheet with a red print, then lifts and tilts the whole
 * seal above it. The red face reaches y 0 while the stone ends at -2, so it shows as an edge
 * below. The nine curls nearly close a ring, with i = 4 at the top, (0, -92), and the head painted
 * over their inner halves.
 */
const seal = ({ a, b }: Brush, stamping: boolean): Svg =>
  (stamping
    ? at(0, -2, path('M-70 -10L54 -16L72 10L-54 18Z', cream.light) + path('M-70 -10L-54 18V24L-70 -4Z', cream.dark)) +
      path('M-34 -8L20 -11L30 4L-24 8Z', red.base)
    : shadow(100)) +
  at(
    stamping ? 8 : 0,
    stamping ? -26 : 0,
    box(-38, -48, 76, 46, a.dark, 6) +
      box(-38, -48, 60, 42, a.base, 6) +
      box(-34, -12, 68, 12, red.base, 3) +
      times(9, (i) => dot(Math.sin(i * 0.7 - 2.8) * 25, -70 - Math.cos(i * 0.7 - 2.8) * 22, 10, i % 2 ? a.dark : a.base)) +
      dot(0, -68, 23, a.dark) +
      dot(-1, -69, 20, a.light) +
      both(8, dot(0, -73, 3.6, ink.deep)) +
      line('M-8 -60Q0 -54 8 -60', a.deep, 3.6) +
      oval(0, -65, 5, 3.6, a.dark) +
      tassel(40, -56, b, 0.6),
    1,
    stamping ? -10 : 0,
  );

/**
 * Cord and tassel are red in any tone; only the plate follows the brush.
 */
const token = ({ a, b }: Brush, broken: boolean): Svg => {
  const plate =
    path('M-34 -62Q-22 -60 -20 -76Q0 -90 20 -76Q22 -60 34 -62Q44 -40 38 -10L44 34Q24 62 0 62Q-24 62 -44 34L-38 -10Q-44 -40 -34 -62Z', a.dark) +
    path('M-32 -58Q-20 -56 -17 -72Q-1 -84 16 -73Q18 -56 28 -57Q36 -38 31 -9L36 30Q20 55 -3 55Q-24 55 -40 31L-34 -10Q-40 -38 -32 -58Z', a.base) +
    path('M-22 -44H20Q26 -36 22 -8L26 24Q14 42 -2 42Q-18 42 -30 24L-25 -8Q-30 -36 -22 -44Z', a.dark, 'opacity=".45"') +
    line('M-16 -28H12M-2 -28V26M-18 -4H14M-12 24H8', b.light, 7);
  // The crack goes over the finished plate and runs from -40 to 38, about its full width at that
  // height, so it splits the token from edge to edge. A whole token uses the same plate without
  // it.
  return (
    line('M0 -78V-104', red.base, 5) +
    dot(0, -74, 5, ink.deep) +
    (broken ? plate + line('M-40 -6L-16 -14L-6 4L18 -10L38 0', a.deep, 7) : plate) +
    tassel(0, 78, red, 0.8)
  );
};

/**
 * All three looks share poles, cabin and roof, and differ only in the doorway and the main ramp.
 * The doorway is dark inside when open, and otherwise c.deep, which shows through the gaps between
 * the slats.
 */
const sedan = ({ a, b }: Brush, look: 'closed' | 'open' | 'bridal'): Svg => {
  // The bridal chair is red whatever first tone is chosen; b still colours its roof and slats.
  const c = look === 'bridal' ? red : a;
  // Called twice on purpose: the rail at -96 is drawn before the cabin and disappears behind it,
  // the one at -62 after the cabin and passes in front. Joining the calls would put both poles on
  // one side.
  const rail = (y: number): Svg => box(-196, y, 392, 14, wood.dark, 7) + box(-196, y, 392, 5, wood.base, 3);
  // Six slats, 17 wide at a step of 19, run from -56 to 56 inside a doorway that ends at ±58. The
  // roof fringe comes last to cover the lower edge of the roof; its nine scallops of 23 run from
  // -104 to 103, with red at both ends because even numbers are red.
  return (
    shadow(230) +
    rail(-96) +
    both(84, box(-8, -30, 16, 26, b.deep, 4)) +
    box(-92, -216, 184, 192, c.dark, 8) +
    box(-92, -216, 160, 188, c.base, 8) +
    box(-58, -192, 116, 146, look === 'open' ? ink.deep : c.deep, 8) +
    (look === 'open'
      ? path('M-58 -192H-18Q-22 -130 -48 -112L-42 -46H-58ZM58 -192H18Q22 -130 48 -112L42 -46H58Z', b.base) +
        path('M-54 -112h12v10h-12ZM42 -112h12v10h-12Z', b.dark) +
        box(-40, -78, 80, 32, red.base, 8) +
        box(-40, -78, 80, 9, red.light, 4)
      : times(6, (i) => box(-56 + i * 19, -190, 17, 142, i % 2 ? b.base : b.dark, 5)) +
        (look === 'bridal' ? at(0, -122, dot(0, 0, 32, yellow.base) + twinJoy(red.base, 0.42)) : cloudCurl(0, -112, c.light, 0.9))) +
    rail(-62) +
    path('M-124 -214Q-96 -222 -84 -250Q-40 -266 0 -280Q40 -266 84 -250Q96 -222 124 -214Q130 -206 120 -202H-120Q-130 -206 -124 -214Z', b.dark) +
    path('M-110 -214Q-84 -224 -74 -246Q-36 -262 -4 -272Q-20 -240 -20 -214Z', b.light) +
    path('M-20 -214Q-20 -240 -4 -272Q36 -262 76 -244Q88 -224 108 -214Z', b.base) +
    dot(0, -284, 12, yellow.base) +
    dot(-3, -287, 4, yellow.light) +
    both(112, tassel(0, -190, red, 0.9)) +
    times(9, (i) => path(`M${-104 + i * 23} -206h23q0 18 -11.5 18t-11.5 -18Z`, i % 2 ? yellow.base : red.light))
  );
};

/**
 * The flag changes eyes, mouth and the marks around the head, while stone, mane and plinth stay
 * the same, so the two looks can replace each other in place.
 */
const lion = ({ a, b }: Brush, awake: boolean): Svg => {
  // i = 4 puts a curl on top at (0, -186), and the ends come down to about (±40, -135). The head
  // is painted over them afterwards, so only the outer part of the mane shows.
  const curls = times(9, (i) => dot(Math.sin((i - 4) * 0.5) * 44, -150 - Math.cos((i - 4) * 0.5) * 36, 15, i % 2 ? a.dark : a.base));
  // Body and plinth meet at y -36, and the ball, with its middle at -52 and radius 15, rests there
  // too. Each leg is a dark stroke 19 wide under a light one of 12 moved 2 to the left, which
  // leaves 1.5 of shade on the left and 5.5 on the right.
  return (
    shadow(140) +
    box(-62, -34, 124, 32, b.dark, 6) +
    box(-62, -36, 124, 24, b.base, 6) +
    box(-62, -36, 124, 8, b.light, 4) +
    path('M-44 -36Q-56 -90 -30 -124H30Q56 -90 44 -36Z', a.dark) +
    path('M-42 -36Q-52 -90 -30 -122H16Q36 -90 26 -36Z', a.base) +
    [-24, 18]
      .map((x) => line(`M${x} -76V-42`, a.dark, 19) + line(`M${x - 2} -76V-42`, a.light, 12) + line(`M${x - 7} -40v4M${x + 3} -40v4`, a.deep, 3))
      .join('') +
    curls +
    dot(0, -142, 38, a.dark) +
    dot(-2, -144, 35, a.light) +
    (awake
      ? both(14, dot(0, -150, 9, '#ffffff') + dot(1, -149, 5, ink.deep))
      : both(14, dot(0, -150, 8, a.base) + line('M-6 -150q6 5 12 0', a.deep, 4))) +
    oval(0, -135, 11, 8, a.dark) +
    (awake
      ? path('M-20 -126Q0 -134 20 -126Q18 -106 0 -106T-20 -126Z', '#7a1c48') + path('M-14 -127l4 9 5 -10ZM14 -127l-4 9 -5 -10Z', '#ffffff')
      : line('M-16 -124Q0 -114 16 -124', a.deep, 5)) +
    (awake ? line('M-66 -168l-14 -8M66 -168l14 -8M0 -206v-14', orange.base, 6) : '') +
    dot(46, -52, 15, b.dark) +
    dot(44, -54, 12, b.light)
  );
};

/**
 * Saucer, cup and lid are built once and then placed to suit the look. Odd has no test of its own
 * at the end: whatever is not spilt, covered or steaming gets the bubbles, so a new look needs its
 * own branch.
 */
const teaBowl = ({ a, b }: Brush, look: 'covered' | 'steaming' | 'odd' | 'spilt'): Svg => {
  const saucer = oval(0, -6, 52, 11, a.dark) + oval(0, -9, 50, 9, a.base);
  const cup =
    path('M-40 -56H40Q38 -16 14 -10H-14Q-38 -16 -40 -56Z', a.dark) +
    path('M-40 -56H32Q28 -20 6 -13H-14Q-38 -18 -40 -56Z', a.light) +
    cloudCurl(0, -34, b.base, 0.6);
  // Drawn with its rim at y 0 rather than on the cup, so the same lid can close the cup at -55 or
  // lie on the floor at (70, 0).
  const lid =
    path('M-44 0Q-30 -26 0 -26Q30 -26 44 0Q0 8 -44 0Z', a.base) + path('M-38 -2Q-26 -22 -2 -22Q-14 -10 -16 2Z', '#ffffff') + dot(0, -29, 8, b.base);
  // Returns early, so a spilt bowl has neither shadow nor saucer. The puddle is painted first, and
  // the tipped cup and the lid lie over it.
  if (look === 'spilt')
    return path('M-20 -4Q-70 -16 -96 -2Q-110 10 -70 10Q-20 14 10 6Z', orange.light) + at(24, -6, at(0, 4, cup), 1, -68) + at(70, 0, lid, 0.8, 20);
  // The tea is 38 wide each way in a cup mouth of 40, which leaves a narrow rim. Only the odd look
  // turns it lime; a covered bowl never shows it.
  const tea = oval(0, -56, 38, 9, a.dark) + oval(0, -55, 32, 6.4, look === 'odd' ? lime(0) : orange.base);
  return (
    shadow(120) +
    saucer +
    cup +
    (look === 'covered'
      ? at(0, -55, lid)
      : tea +
        (look === 'steaming'
          ? line('M-12 -72q-10 -12 0 -24t0 -22M12 -72q-10 -12 0 -24t0 -18', '#ffffff', 7, 'opacity=".75"')
          : dot(-14, -70, 6, lime(0)) + dot(6, -82, 8, lime(1)) + dot(18, -66, 4, lime(0)) + dot(-4, -98, 5, lime(0))))
  );
};

/**
 * Stands in for the ramp of the same name, which is why that one is not among the tones taken at
 * the top. It is a const used by teaBowl above it, which works because no look is drawn before
 * this line has run; keep it above COURT.
 */
const lime = (i: 0 | 1): string => (i ? TONES.lime.light : TONES.lime.base);

/**
 * Corked, the stopper reaches down to -135 and overlaps the neck, whose top is at -138. Open, it
 * lies on its side at the foot instead, and the glints rise from the free neck. The band at -83
 * covers the waist, where both outlines narrow.
 */
const gourd = ({ a, b }: Brush, open: boolean): Svg =>
  shadow(90) +
  path('M0 -4C-62 -4 -58 -78 -22 -82C-38 -100 -26 -126 0 -126C26 -126 38 -100 22 -82C58 -78 62 -4 0 -4Z', a.dark) +
  path('M-3 -9C-56 -9 -52 -76 -18 -82C-34 -100 -22 -121 -3 -121C16 -121 24 -100 12 -82C40 -76 40 -9 -3 -9Z', a.base) +
  path('M-36 -36Q-38 -60 -18 -68Q-26 -50 -24 -32Q-32 -28 -36 -36ZM-20 -100Q-18 -114 -6 -116Q-12 -104 -12 -96Z', a.light) +
  line('M-25 -83Q0 -75 25 -83', b.base, 9) +
  path('M20 -80l20 20 -14 2 0 14 -16 -26Z', b.base) +
  box(-9, -138, 18, 15, walnut.light, 4) +
  (open
    ? at(52, -8, box(-8, -12, 16, 18, b.dark, 5), 1, 70) +
      glow(glint(-2, -164, 18, yellow.base) + glint(20, -186, 12, pink.base)) +
      line('M-2 -144q-14 -10 -4 -20', violet.light, 6)
    : box(-11, -152, 22, 17, b.dark, 6));

const brushes = ({ a, b }: Brush): Svg => {
  // Draws one brush standing on its own foot, with its handle from 0 up to -h and its tip 36
  // beyond that. The foot is set at y -52 inside the jar, so the turn swings the top while the
  // foot stays put. With h = 70 the tip ends near -158.
  const one = (h: number, turn: number, c: Ramp): Svg =>
    at(
      0,
      -52,
      box(-4.5, -h, 9, h, c.base, 3) +
        path(`M-7 ${-h}Q-9 ${-h - 20} 0 ${-h - 36}Q9 ${-h - 20} 7 ${-h}Z`, ink.deep) +
        path(`M-7 ${-h}H7V${-h - 8}H-7Z`, cream.dark),
      1,
      turn,
    );
  // The brushes come before the jar, whose rim is at -74, so the lowest 22 of each handle is
  // hidden. Drawn after it, they would seem to stand in front.
  return (
    shadow(90) +
    one(56, -17, wood) +
    one(70, 2, red) +
    one(58, 20, wood) +
    path('M-36 -74H36L30 -4H-30Z', a.dark) +
    path('M-36 -74H20L14 -6H-30Z', a.base) +
    oval(0, -74, 36, 9, a.light) +
    oval(0, -73, 29, 6, ink.deep) +
    cloudCurl(-4, -32, b.light, 0.72)
  );
};

/**
 * When struck, the disc moves 5 to the side, but the frame and cords stay. The cords end on the
 * rim at rest: 30 from the middle, a circle of radius 62 is about 54 high, and -112 - 54 = -166.
 * The mallet and the sound lines are outside the moved group and appear in this look only.
 */
const gong = ({ a, b }: Brush, struck: boolean): Svg =>
  shadow(190) +
  [-84, 84].map((x) => box(x - 8, -206, 16, 202, b.base, 6) + box(x - 8, -206, 6, 202, b.light, 3) + box(x - 26, -14, 52, 13, b.dark, 6)).join('') +
  box(-106, -216, 212, 18, b.base, 9) +
  box(-106, -216, 212, 6, b.light, 3) +
  both(106, path('M4 -216Q-16 -220 -12 -236Q0 -228 8 -216Z', b.dark)) +
  line('M-36 -200L-30 -166M36 -200L30 -166', red.base, 6) +
  at(
    struck ? 5 : 0,
    -112,
    dot(3, 4, 62, a.deep) +
      dot(0, 0, 62, a.dark) +
      dot(0, 0, 52, a.base) +
      dot(0, 0, 26, a.dark) +
      dot(-1, -2, 22, a.light) +
      path('M-42 -20A46 46 0 0 1 -14 -44', 'none', `stroke="${a.light}" stroke-width="8" stroke-linecap="round"`),
  ) +
  (struck
    ? line('M-74 -150q-18 38 0 76M74 -150q18 38 0 76M-94 -160q-24 48 0 96M94 -160q24 48 0 96', orange.base, 6) +
      at(36, -96, line('M0 0L58 48', wood.dark, 11) + dot(-4, -3, 18, red.base) + dot(-8, -7, 6, red.light))
    : '');

const gateway = ({ a, b }: Brush): Svg => {
  // w is half the width of the ridge side, and the eaves reach 22 beyond it, so the side roofs
  // with w = 62 cover 168. Tile lines stand 18 apart, hence one for every 9 of w: 6 on a side
  // roof, 12 on the middle one. Their lower ends use a step of 18.6, which fans them out slightly.
  const roof = (x: number, y: number, w: number): Svg =>
    at(
      x,
      y,
      path(`M${-w - 22} 0Q${-w} -4 ${-w + 10} -28H${w - 10}Q${w} -4 ${w + 22} 0L${w + 14} 12H${-w - 14}Z`, b.base) +
        path(`M${-w + 10} -28H${w - 10}L${w - 4} -20H${-w + 4}Z`, b.light) +
        times(Math.floor(w / 9), (i) => line(`M${-w + 10 + i * 18} -16L${-w + 4 + i * 18.6} 4`, b.dark, 4)) +
        box(-w - 14, 8, w * 2 + 28, 8, yellow.base, 4),
    );
  // Pillars are 30 wide, so the middle passage measures 138 and each side one 76, the same as the
  // teal panels above the side passages. The roofs are drawn after the beams to cover their upper
  // edges, and the plaque is left without writing.
  return (
    [-190, -84, 84, 190]
      .map(
        (x) =>
          at(x, 0, shadow(56)) +
          box(x - 15, -260, 30, 254, a.dark, 4) +
          box(x - 15, -260, 20, 254, a.base, 4) +
          box(x - 22, -30, 44, 28, grey.base, 6) +
          box(x - 22, -30, 44, 8, grey.light, 4),
      )
      .join('') +
    box(-206, -212, 412, 44, a.dark, 4) +
    box(-206, -212, 412, 10, a.light, 4) +
    [-138, 138].map((x) => box(x - 38, -202, 76, 26, teal.dark, 4) + cloudCurl(x, -184, yellow.base, 0.7)).join('') +
    box(-98, -300, 196, 44, a.base, 4) +
    box(-66, -258, 132, 52, teal.deep, 6) +
    `<rect x="-60" y="-252" width="120" height="40" rx="4" fill="none" stroke="${yellow.base}" stroke-width="5"/>` +
    roof(-146, -224, 62) +
    roof(146, -224, 62) +
    roof(0, -306, 112) +
    dot(0, -342, 10, yellow.base)
  );
};

/**
 * Keys under looks are the names a piece offers, and each wrapper turns one into the flag or word
 * its drawing function expects. Renaming a key leaves the picture as it is but changes the name
 * callers use.
 */
export const COURT = {
  sedanChair: piece({
    w: 390,
    h: 296,
    stand: 'floor',
    tones: ['blue', 'yellow'],
    looks: { closed: (q) => sedan(q, 'closed'), open: (q) => sedan(q, 'open'), bridal: (q) => sedan(q, 'bridal') },
  }),
  stoneLion: piece({
    w: 140,
    h: 220,
    stand: 'floor',
    tones: ['grey', 'white'],
    looks: { asleep: (q) => lion(q, false), awake: (q) => lion(q, true) },
  }),
  archway: piece({ w: 430, h: 352, stand: 'floor', tones: ['red', 'green'], looks: { plain: gateway } }),
  gong: piece({ w: 220, h: 236, stand: 'floor', tones: ['yellow', 'red'], looks: { still: (q) => gong(q, false), struck: (q) => gong(q, true) } }),
  teaBowl: piece({
    w: 120,
    h: 110,
    stand: 'floor',
    tones: ['white', 'blue'],
    looks: {
      covered: (q) => teaBowl(q, 'covered'),
      steaming: (q) => teaBowl(q, 'steaming'),
      odd: (q) => teaBowl(q, 'odd'),
      spilt: (q) => teaBowl(q, 'spilt'),
    },
  }),
  gourd: piece({
    w: 110,
    h: 160,
    stand: 'floor',
    tones: ['orange', 'red'],
    looks: { corked: (q) => gourd(q, false), open: (q) => gourd(q, true) },
  }),
  inkBrushes: piece({ w: 100, h: 170, stand: 'floor', tones: ['blue', 'white'], looks: { jar: brushes } }),
  imperialSeal: piece({
    w: 120,
    h: 110,
    stand: 'floor',
    tones: ['mint', 'yellow'],
    looks: { standing: (q) => seal(q, false), stamping: (q) => seal(q, true) },
  }),
  /** Opens palace gates to whoever shows it. */
  orderToken: piece({
    w: 100,
    h: 200,
    stand: 'wall',
    tones: ['walnut', 'yellow'],
    looks: { whole: (q) => token(q, false), cracked: (q) => token(q, true) },
  }),
} as const;
