/** On wheels. Vehicles drive to the right; flip them for the left. `car` and `bike` stand on wheels, `carBody` and `bikeBody` are the same without, for wheels that turn. */
import { glow } from '../light';
import { mix, type Ramp, TONES } from '../palette';
import { type Brush, type Draw, piece } from '../piece';
import { at, box, dot, line, path, type Svg, shadow, times } from '../svg';
import { both } from './tale-parts';

/**
 * These ramps are fixed: a part painted with them keeps its colour whatever tones a picture is
 * given. What may be recoloured has to take its paint from a or b of the Brush instead.
 */
const { ink, grey, walnut, wood, sky, yellow, red, white, blue, pink } = TONES;

/**
 * Centred on (0, 0), so that it can spin about its hub. The radius of 29 belongs to the axle
 * height of -28 used for the cars: the rubber then ends 1 below the floor line and does not seem
 * to float.
 */
const tyre =
  dot(0, 0, 29, ink.deep) +
  dot(0, 0, 18, grey.light) +
  times(5, (i) => at(0, 0, box(-3.4, -17, 6.8, 14, grey.dark, 3), 1, i * 72)) +
  dot(0, 0, 6, grey.dark);

/**
 * A line runs right across the wheel, from -35 to 35, so six of them at steps of 30 degrees make
 * twelve spokes. The outer ring has r 42 and a stroke of 8, which gives a true radius of 46, just
 * the height of the bike axles.
 */
const spokes =
  `<circle r="42" fill="none" stroke="${ink.dark}" stroke-width="8"/><circle r="36" fill="none" stroke="${grey.light}" stroke-width="3"/>` +
  times(6, (i) => at(0, 0, line('M0 -35V35', grey.light, 2.4), 1, i * 30)) +
  dot(0, 0, 7, grey.dark);

/**
 * Four lines across the whole wheel, 45 degrees apart, give eight spokes. The hub comes last and
 * hides the point where they cross.
 */
const cartWheel =
  `<circle r="34" fill="none" stroke="${walnut.base}" stroke-width="11"/>` +
  times(4, (i) => at(0, 0, line('M0 -32V32', wood.base, 6), 1, i * 45)) +
  dot(0, 0, 9, walnut.dark);

/** Where the wheels of a car and of a bike stand. */
const CAR_AXLES = [-82, 84] as const;

/**
 * The x values are those of the two lower ends of the lines in bikeFrame, -72 and 74. Move the
 * frame and these must move too, as must the numbers in the note on wheel in VEHICLES.
 */
const BIKE_AXLES = [-72, 74] as const;

/**
 * Wraps a drawing in another that adds the wheels. They are joined on after the body and so paint
 * over it; put first, they would vanish behind the dark arches. The wheel is a finished string, so
 * the brush q colours the body but not the wheels.
 */
const onWheels =
  (draw: Draw, wheel: Svg, axles: readonly number[], y: number): Draw =>
  (q) =>
    draw(q) + axles.map((x) => at(x, y, wheel)).join('');

/**
 * Gives the same look names back, with wheels under each drawing. Object.fromEntries forgets the
 * exact keys, so the cast restores them; it holds because the names are passed through unchanged.
 */
const allOnWheels = <L extends string>(looks: Record<L, Draw>, wheel: Svg, axles: readonly number[], y: number): Record<L, Draw> =>
  Object.fromEntries(Object.entries<Draw>(looks).map(([name, draw]) => [name, onWheels(draw, wheel, axles, y)])) as Record<L, Draw>;

/**
 * The lower edge, from H-132 to the end, is written again in the band of carHull. Change both, or
 * the band will stick out of the body or fall short of it.
 */
const hull =
  'M-140 -50C-142 -82 -130 -92 -112 -94L-100 -95C-88 -134 -72 -150 -44 -150H20C48 -150 64 -134 82 -98L116 -92C136 -88 144 -76 144 -54V-38Q144 -30 136 -30H-132Q-140 -30 -140 -50Z';

/**
 * A half circle of radius 38 about an axle, closed along y -30. With a tyre of 29 in it, some 9
 * units of dark show at the sides. It is drawn with the body, so a car without wheels has hollows
 * ready for them.
 */
const arch = (x: number): Svg => path(`M${x - 38} -30A38 38 0 0 1 ${x + 38} -30Z`, ink.deep);

const pane = (d: string): Svg => path(d, sky.light);

/**
 * Paints from back to front: body, coloured band, light on the roof, glass, then the wheel arches,
 * which have to follow the band to cut into it. The bumpers come last. When no band is given it
 * takes the dark shade of the same a, so a look that swaps a gets a matching band for free. The
 * front is at the right, with the yellow lamp; the red one is at the back.
 */
const carHull = ({ a }: Brush, band = a.dark): Svg =>
  shadow(290) +
  path(hull, a.base) +
  path('M-140 -56H144V-38Q144 -30 136 -30H-132Q-140 -30 -140 -50Z', band) +
  path('M-100 -95C-88 -134 -72 -150 -44 -150H20C26 -150 31 -149 36 -147Q-40 -146 -60 -138Q-84 -128 -92 -95Z', a.light) +
  pane('M-82 -98C-74 -126 -64 -136 -42 -136H-18V-98Z') +
  pane('M-6 -98V-136H18C40 -136 52 -124 66 -98Z') +
  path('M-62 -98L-46 -136H-30L-46 -98ZM12 -98L28 -135L38 -131L24 -98Z', '#ffffff', 'opacity=".6"') +
  line('M-12 -92V-40', a.dark, 3.4) +
  box(-2, -86, 20, 6, a.light, 3) +
  CAR_AXLES.map(arch).join('') +
  path('M126 -88Q142 -82 143 -66H130Q122 -76 126 -88Z', yellow.light) +
  box(-141, -84, 10, 20, red.base, 4) +
  box(120, -44, 30, 14, grey.base, 7) +
  box(-146, -44, 30, 14, grey.base, 7);

/**
 * The knot sits at (0, 0), so at() can put it straight on the spot where it is tied and scale it
 * there. One loop is written out and both() makes the pair; the knot is painted last to cover
 * where loops and tails meet.
 */
const bow = (c: Ramp): Svg =>
  both(0, path('M0 0C-10 -20 -38 -22 -36 0C-38 20 -10 18 0 0Z', c.base) + path('M-2 0C-12 -8 -28 -8 -30 2C-22 12 -10 8 -2 0Z', c.dark)) +
  path('M-4 2L-16 30L-4 26L0 34L4 26L16 30L4 2Z', c.base) +
  dot(0, 0, 9, c.light);

/**
 * A whole car with the damage laid over it. The zigzag patch has to come after carHull, as it
 * hides most of the front lamp and the corner of the bonnet. The zeros in the map are there for
 * the type checker: the three rows all have x, y and r.
 */
const crushed: Draw = (q) =>
  carHull(q) +
  path('M96 -95L116 -92L104 -78L124 -72L110 -58L130 -50L118 -38L144 -36V-54C144 -76 136 -88 116 -92Z', q.a.deep) +
  line('M104 -78l14 4M110 -58l14 4', q.a.light, 4) +
  [
    [118, -112, 15],
    [134, -134, 19],
    [116, -152, 13],
  ]
    .map(([x = 0, y = 0, r = 0]) => dot(x, y, r, grey.light))
    .join('') +
  line('M-70 -82l16 12 -8 12', q.a.deep, 4);

/**
 * satisfies checks that the entries are drawings but keeps their names, which allOnWheels needs to
 * give car the same looks as carBody. A look added here turns up in both.
 */
const CAR = {
  plain: (q) => carHull(q),
  // The whole hull is drawn with yellow in place of a, so the chosen tone has no effect on a taxi.
  // The sign reaches down to y -148, 2 below the roof line at -150, so no gap shows under it.
  taxi: (q) =>
    carHull({ ...q, a: yellow }) +
    times(11, (i) => box(-112 + i * 20, i % 2 ? -70 : -62, 10, 8, ink.deep)) +
    times(11, (i) => box(-102 + i * 20, i % 2 ? -62 : -70, 10, 8, ink.deep)) +
    box(-30, -166, 42, 18, yellow.light, 6) +
    box(-30, -152, 42, 5, yellow.dark, 2),
  // The one look that hands carHull a band of its own; without it the band would be the dark shade
  // of white. The two lamps are 22 wide and meet at x -10, and their grey foot overlaps the roof
  // edge.
  police: (q) =>
    carHull({ ...q, a: white }, blue.base) +
    box(-64, -76, 110, 20, blue.base) +
    path('M-9 -82l4 8 9 1 -7 6 2 9 -8 -4 -8 4 2 -9 -7 -6 9 -1Z', yellow.base) +
    glow(box(-32, -166, 22, 17, red.base, 6) + box(-10, -166, 22, 17, blue.base, 6)) +
    box(-36, -152, 52, 6, grey.dark, 3),
  // The garland is drawn before the flowers, so that they lie on it. The middle flower has i = 1,
  // which makes it white and sets it 6 lower, at y -74.
  wedding: (q) =>
    carHull(q) +
    line('M-134 -92Q-60 -66 -8 -88T126 -88', pink.light, 5) +
    at(98, -102, bow(pink), 0.8) +
    at(-12, -152, bow(red), 0.8) +
    [-92, -52, 38].map((x, i) => dot(x, -80 + (i % 2) * 6, 9, i % 2 ? '#ffffff' : pink.base) + dot(x, -80 + (i % 2) * 6, 3.4, yellow.base)).join('') +
    line('M-140 -40Q-158 -38 -166 -14M-140 -40Q-170 -44 -186 -12', grey.dark, 3) +
    box(-174, -16, 15, 18, grey.base, 4) +
    box(-196, -14, 15, 18, grey.base, 4),
  // The rack has its top at y -158 and the luggage ends there: -206 + 48 for the case, -190 + 32
  // for the bag. The strap comes last, to run over both.
  loaded: (q) =>
    carHull(q) +
    box(-74, -158, 118, 7, grey.dark, 3) +
    box(-66, -206, 66, 48, walnut.light, 8) +
    box(-66, -206, 66, 10, TONES.sand.light, 5) +
    line('M-46 -206v48M-20 -206v48', walnut.dark, 6) +
    box(4, -190, 38, 32, TONES.teal.base, 8) +
    line('M16 -190q0 -10 8 -10t8 10', TONES.teal.dark, 5) +
    line('M-66 -168H42', yellow.dark, 4),
  crushed,
} satisfies Record<string, Draw>;

/** From behind, as on a road that runs away. */
const carBack = ({ a }: Brush, look: 'driving' | 'braking' | 'open'): Svg => {
  // Lit, the lamp gets a soft disc of 26 behind it and goes through glow; unlit it is a plain dark
  // box of the same size and place. Of the three looks, braking alone lights it.
  const lamp = (on: boolean): Svg =>
    both(74, on ? glow(dot(0, -82, 26, red.light, 'opacity=".45"') + box(-15, -94, 30, 24, red.light, 8)) : box(-15, -94, 30, 24, red.dark, 8));
  // The wheels come first, and body and bumper cover them down to y -30, so only their lowest 30
  // units show. For open, the dark hold is painted before the lid and the luggage; the lid starts
  // at the hold's upper edge, 66 to either side, and covers the rear window.
  return (
    shadow(210) +
    both(66, box(-22, -46, 44, 46, ink.deep, 12)) +
    path('M-72 -96C-66 -150 -56 -166 -30 -166H30C56 -166 66 -150 72 -96Z', a.dark) +
    path('M-56 -104C-52 -142 -44 -152 -24 -152H24C44 -152 52 -142 56 -104Z', sky.light) +
    path('M-30 -104L-10 -152H10L-10 -104Z', '#ffffff', 'opacity=".6"') +
    box(-96, -110, 192, 78, a.base, 24) +
    box(-96, -110, 192, 20, a.light, 12) +
    (look === 'open'
      ? box(-66, -104, 132, 44, ink.deep, 8) +
        path('M-66 -104L-80 -196Q0 -212 80 -196L66 -104Z', a.base) +
        path('M-80 -196Q0 -212 80 -196L77 -180Q0 -194 -77 -180Z', a.light) +
        box(-40, -92, 44, 32, walnut.light, 6) +
        box(10, -84, 36, 24, TONES.teal.base, 6)
      : box(-58, -102, 116, 4, a.dark, 2)) +
    lamp(look === 'braking') +
    box(-34, -72, 68, 22, '#ffffff', 5) +
    times(4, (i) => box(-26 + i * 14, -66, 9, 10, i ? grey.dark : blue.base, 2)) +
    box(-102, -48, 204, 18, grey.light, 9)
  );
};

/**
 * Frame, saddle, handlebar and pedals, without wheels. Just the frame follows the chosen tone a.
 */
const bikeFrame = ({ a }: Brush): Svg =>
  line('M-72 -42L-20 -42L38 -104H-36L-20 -42M-36 -104L-72 -42M38 -104L74 -42M34 -120L40 -100', a.base, 10) +
  line('M-36 -104H38', a.light, 4) +
  line('M-36 -104L-42 -122', grey.dark, 8) +
  path('M-66 -130Q-44 -136 -20 -126Q-24 -116 -40 -117Q-60 -116 -66 -130Z', ink.dark) +
  line('M34 -122L28 -140L52 -146', grey.dark, 8) +
  line('M48 -146L60 -147', ink.dark, 11) +
  dot(-20, -42, 12, grey.dark) +
  line('M-20 -42L-8 -24M-14 -24h14', grey.deep, 6);

/**
 * The stay starts at (-72, -46), the centre of the rear wheel, so it has to move along with
 * BIKE_AXLES.
 */
const rack = line('M-98 -106H-44M-72 -46L-90 -106', grey.dark, 7);

const BIKE = {
  plain: (q) => shadow(230) + bikeFrame(q),
  // Order makes the depth here: rack and luggage go before the frame, so the saddle overlaps the
  // case, while the basket goes after it and hangs in front of the handlebar. The luggage is
  // stacked by its edges: the case has its top at -158, the bag fills -184 to -158, and the small
  // box stands on that from -206.
  loaded: (q) =>
    shadow(230) +
    rack +
    box(-122, -158, 74, 50, walnut.light, 8) +
    box(-122, -158, 74, 10, TONES.sand.light, 5) +
    line('M-100 -158v50M-70 -158v50', walnut.dark, 5) +
    box(-112, -184, 52, 26, TONES.teal.base, 10) +
    box(-104, -206, 38, 22, TONES.orange.base, 8) +
    line('M-122 -130H-48', yellow.dark, 4) +
    bikeFrame(q) +
    path('M46 -126H94L86 -92H54Z', wood.light) +
    path('M52 -116H91M54 -104H88', 'none', `stroke="${wood.dark}" stroke-width="3.4"`) +
    dot(62, -130, 9, red.base) +
    dot(78, -131, 9, TONES.lime.base),
  wedding: (q) =>
    shadow(230) +
    rack +
    bikeFrame(q) +
    at(46, -116, bow(red), 0.9) +
    path('M-104 -108Q-74 -124 -44 -108Z', red.base) +
    line('M-98 -104l-8 22M-86 -104l-4 20', red.light, 5) +
    [0, 1, 2].map((i) => dot(-20 + i * 20, -104, 8, i % 2 ? '#ffffff' : pink.base)).join(''),
} satisfies Record<string, Draw>;

/**
 * The load is drawn before the tray, whose front hides its lower edge. The tray begins at y -94,
 * so a load should reach a little below that: those here end at -90. The wheel is last, in front
 * of it all.
 */
const cart = ({ a }: Brush, load: Svg): Svg =>
  shadow(210) +
  line('M86 -66L128 -84', a.dark, 10) +
  line('M80 -50L70 -4', a.dark, 9) +
  load +
  path('M-96 -94H92L80 -48H-84Z', a.base) +
  path('M-96 -94H92L89 -84H-93Z', a.light) +
  line('M-90 -70H86M-40 -92L-36 -50M24 -92L22 -50', a.dark, 4) +
  at(-14, -35, cartWheel);

/**
 * A sleeper lifts the cover: its edges go from -164 to -180, and its middle from -167 to -193,
 * since a curve of this kind passes halfway between its ends and its control point. The white fold
 * repeats these numbers 1 higher and 1 wider to hide the edge of the blanket, so change both paths
 * together. The foot board follows the blanket and covers its lower end.
 */
const bedOnWheels = ({ a, b }: Brush, sleeper: boolean): Svg =>
  shadow(220) +
  both(80, box(-5, -52, 10, 44, b.base) + dot(0, -10, 11, ink.dark) + dot(0, -10, 4, b.light)) +
  // the far end is narrower, as the road is
  box(-62, -250, 124, 26, b.light, 12) +
  box(-62, -238, 124, 14, b.base, 7) +
  path('M-60 -232H60L94 -66H-94Z', white.dark) +
  path('M-58 -232H58L90 -74H-90Z', white.base) +
  box(-45, -226, 90, 40, white.dark, 16) +
  box(-45, -229, 90, 37, '#ffffff', 16) +
  line('M-22 -204Q0 -198 22 -204', white.dark, 4) +
  path(`M-69 ${sleeper ? -180 : -164}Q0 ${sleeper ? -206 : -170} 69 ${sleeper ? -180 : -164}L97 -62H-97Z`, a.base) +
  (sleeper
    ? path('M-34 -184Q0 -202 34 -184L52 -80Q0 -66 -52 -80Z', mix(a.base, a.light, 0.6)) + line('M-30 -116Q0 -108 30 -118', a.dark, 4)
    : line('M-58 -130Q-62 -100 -74 -86M44 -140Q50 -110 48 -92', a.dark, 4)) +
  path(
    `M-70 ${sleeper ? -181 : -165}Q0 ${sleeper ? -207 : -171} 70 ${sleeper ? -181 : -165}L73 ${sleeper ? -164 : -148}Q0 ${sleeper ? -188 : -154} -73 ${sleeper ? -164 : -148}Z`,
    '#ffffff',
  ) +
  both(94, line('M-20 -160L4 -76', b.dark, 7)) +
  box(-106, -82, 212, 42, b.light, 14) +
  box(-94, -73, 188, 24, b.base, 8) +
  box(-16, -74, 32, 26, '#ffffff', 4) +
  path('M-4 -70h8v5h5v8h-5v5h-8v-5h-5v-8h5Z', red.base);

/**
 * Built as soon as the module loads, and allOnWheels reads its tables right then, so the constants
 * it uses have to stand above this one. The looks of wheel take no brush, so a wheel keeps its
 * fixed colours.
 */
export const VEHICLES = {
  /** Put two on a `carBody` at x -82 and 84, y -28, or on a `bikeBody` at x -72 and 74, y -46. */
  wheel: piece({
    w: 92,
    h: 92,
    stand: 'wall',
    tones: ['ink', 'grey'],
    looks: { car: () => tyre, bike: () => spokes, cart: () => cartWheel },
  }),
  car: piece({ w: 300, h: 170, stand: 'floor', tones: ['red', 'yellow'], looks: allOnWheels(CAR, tyre, CAR_AXLES, -28) }),
  carBody: piece({ w: 300, h: 170, stand: 'floor', tones: ['red', 'yellow'], looks: CAR }),
  carBack: piece({
    w: 210,
    h: 180,
    stand: 'floor',
    tones: ['blue', 'red'],
    looks: { driving: (q) => carBack(q, 'driving'), braking: (q) => carBack(q, 'braking'), open: (q) => carBack(q, 'open') },
  }),
  bike: piece({ w: 250, h: 170, stand: 'floor', tones: ['teal', 'grey'], looks: allOnWheels(BIKE, spokes, BIKE_AXLES, -46) }),
  bikeBody: piece({ w: 250, h: 170, stand: 'floor', tones: ['teal', 'grey'], looks: BIKE }),
  handcart: piece({
    w: 240,
    h: 130,
    stand: 'floor',
    tones: ['wood', 'yellow'],
    looks: {
      empty: (q) => cart(q, ''),
      // Coloured by the second tone, b, while the cart itself uses a alone, so hay and wood can be
      // chosen apart.
      hay: (q) =>
        cart(
          q,
          path('M-88 -90Q-80 -160 0 -164Q78 -160 84 -90Z', q.b.light) +
            path('M0 -164Q78 -160 84 -90H24Q30 -130 0 -164Z', q.b.base) +
            line('M-50 -112l14 -20M-4 -128l8 -22M40 -110l-4 -22', q.b.dark, 5),
        ),
      // The two lower crates end at -90, behind the tray. The upper one ends at -188 + 44 = -144,
      // 2 below the top of the left crate at -146, so no gap shows between them.
      crates: (q) =>
        cart(
          q,
          box(-74, -146, 66, 56, wood.light, 6) +
            box(-2, -138, 74, 48, TONES.sand.dark, 6) +
            box(-40, -188, 62, 44, walnut.light, 6) +
            line('M-74 -118h66M-2 -114h74M-40 -166h62', walnut.base, 5),
        ),
    },
  }),
  /** A hospital bed on its way, seen from behind. A head fits on the pillow, 190 above the foot. */
  rollingBed: piece({
    w: 220,
    h: 256,
    stand: 'floor',
    tones: ['mint', 'grey'],
    looks: { made: (q) => bedOnWheels(q, false), sleeper: (q) => bedOnWheels(q, true) },
  }),
} as const;
