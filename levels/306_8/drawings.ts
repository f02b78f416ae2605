/** A tower full of roses and dust. */
import { picture, thingPicture } from 'art';
import { stained } from 'art/light';
import { mix, TONES } from 'art/palette';
import { person } from 'art/people';
import { picture as flat } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, cut, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { lettering, write } from 'art/text';
import { inCostume } from 'art/troupe';

/**
 * Coordinates run downwards, as in SVG: a negative y lies above the point by which a drawing is
 * placed.
 */
const { white, grey, ink, walnut, wood, yellow, red, pink, green, lime, sky, violet, cream, blue } = TONES;

/**
 * The leaves come first so that the blossom covers their inner ends. It returns bare Svg, not a
 * picture, so that many can be joined into one, as on the headboard. At scale 1.2 the radius of 22
 * becomes 26.4.
 */
export const rose = (x: number, y: number, s = 1): Svg =>
  at(
    x,
    y,
    path('M-20 12Q-38 8 -30 24Q-12 28 0 14ZM20 12Q38 8 30 24Q12 28 0 14Z', green.base) +
      dot(0, 0, 22, red.dark) +
      dot(-2, -3, 18, red.base) +
      line('M-10 -2Q-4 -14 8 -8Q12 4 0 6Q-8 4 -2 -3', red.deep, 4),
    s,
  );
/**
 * The same path twice, 11 wide and then 6, which leaves a darker rim of 2.5 on both sides.
 */
const vine = (d: string): Svg => line(d, green.deep, 11) + line(d, green.dark, 6);

/** Behind her; (0, 0) is where the bed stands. */
export const headboard = picture(
  path('M-200 0V-250Q-200 -300 -150 -300Q-120 -380 0 -390Q120 -380 150 -300Q200 -300 200 -250V0Z', yellow.dark) +
    path('M-182 0V-244Q-182 -282 -140 -282Q-108 -358 0 -368Q108 -358 140 -282Q182 -282 182 -244V0Z', pink.base) +
    times(9, (i) => dot(-120 + (i % 3) * 120, -290 + Math.floor(i / 3) * 66, 7, pink.dark)) +
    pair(
      path('M20 -40Q16 -160 70 -170Q160 -176 166 -120Q170 -50 130 -40Z', white.light) + path('M20 -40Q16 -160 70 -170Q40 -130 50 -40Z', white.base),
    ) +
    [-192, -172, -130, -74, 0, 74, 130, 172, 192]
      .map((x, i) => rose(x, [-190, -270, -318, -362, -384, -362, -318, -270, -190][i] ?? 0, i % 2 ? 1 : 1.2))
      .join(''),
);
const sleptFor = (days: string): Svg =>
  box(-122, -32, 244, 64, yellow.dark, 14) + box(-114, -26, 228, 52, cream.light, 10) + write(0, 0, `${days}`, { size: 32, fill: red.dark });
// Called for its effect alone. The string holds each character that the two plates below are
// written with, so keep it in step with them.
lettering('已睡9年364天零半');
export const counter = { usual: picture(sleptFor('已睡99年364天')), half: picture(sleptFor('99年364天半')) } as const;

/** The thorns have grown in, and the cooler between them. */
export const windowful = picture(
  path('M-110 130V-40Q-110 -150 0 -150Q110 -150 110 -40V130Z', walnut.dark) +
    path('M-94 130V-38Q-94 -134 0 -134Q94 -134 94 -38V130Z', yellow.light) +
    dot(-30, -40, 40, white.light) +
    line('M0 -134V130M-94 10H94', walnut.dark, 9) +
    vine('M-120 150Q-60 80 -110 10T-60 -130Q0 -170 60 -130T110 0Q60 80 124 150') +
    vine('M-94 90Q-20 50 20 100T100 70'),
);
/**
 * Drawn around the same origin as the window: the outer roses at -106 and 108 sit on its frame at
 * -110 and 110. The two pictures fit only when placed at the same point.
 */
export const roses = picture(rose(-106, 24, 1.1) + rose(-62, -124) + rose(66, -126, 1.1) + rose(108, 10) + rose(-20, 74, 0.9));
export const yawn = picture(oval(0, 2, 13, 17, ink.deep) + oval(0, 9, 8, 7, pink.dark));

// What wakes nobody
export const sock = picture(
  at(-14, 0, thingPicture('sock', { look: 'smelly' }).svg(), 0.95) + at(26, 6, thingPicture('sock', { look: 'holed' }).svg(), 0.8),
);
const stone = (art: Svg): Svg => stained(art, grey.base, 0.78);
const pedestal: Svg = shadow(130) + box(-56, -20, 112, 20, grey.deep, 5) + box(-42, -62, 84, 44, grey.dark, 4) + box(-56, -76, 112, 18, grey.dark, 5);
/**
 * The rooster is 150 high around -140, so it reaches down to about -65, a little below the
 * pedestal's top at -76. It stands on the slab and doesn't hover.
 */
const bird: Svg = at(0, -140, stone(prop('rooster', 150)));
const crack: Svg = line('M-10 -206L6 -176L-12 -150L10 -118L-4 -90M6 -176L34 -166M-12 -150L-40 -140', ink.dark, 6);
/**
 * All three states share one pedestal and one origin, so nothing jumps when one replaces another.
 * The crack lies over the bird and has to be added after it; the broken state leaves two stumps in
 * the bird's place.
 */
export const cock = {
  whole: picture(pedestal + bird),
  cracked: picture(pedestal + bird + crack),
  broken: picture(pedestal + at(-30, -84, path('M-26 8L-12 -22L14 -26L28 8Z', grey.base)) + at(34, -82, path('M-18 6L-4 -18L18 6Z', grey.dark))),
} as const;
export const mallet = picture(line('M0 44V-20', wood.base, 11) + dot(0, -36, 25, red.dark) + dot(-3, -39, 20, red.base));
/**
 * Four toes come from the list, each 3 lower than the one before, from -56 to -47. The fifth is
 * the smaller dot at the side, next to the feather.
 */
export const foot = picture(
  path('M-26 46Q-34 -12 -24 -34Q-16 -60 10 -58Q34 -54 30 -20Q24 20 26 46Z', '#ffd3ae') +
    [-20, -6, 7, 19].map((x, i) => dot(x, -56 + i * 3, 8, '#ffd3ae')).join('') +
    dot(32, -42, 7, '#ffd3ae') +
    at(34, -92, prop('feather', 90)),
);
/** From the floor up to her umbrella, and from there onto 老李's bare feet. */
const jet = (phase: number): Svg => {
  const [up, off] = ['M166 314Q330 20 206 -236', 'M-64 -196Q-236 -210 -286 216'];
  // A dash and its gap make 78, and phase 1 shifts them by 39, exactly half: light stretches fall
  // where the gaps were.
  const dashed = `stroke-dasharray="44 34" stroke-dashoffset="${phase * 39}"`;
  return (
    line(up, sky.dark, 28) +
    line(up, sky.light, 11, dashed) +
    line(off, sky.dark, 19) +
    line(off, sky.light, 8, dashed) +
    times(10, (i) =>
      dot(198 + Math.cos(i * 0.63 + phase) * (44 + (i % 3) * 16), -246 + Math.sin(i * 0.63 + phase) * (40 + (i % 3) * 14), 9, sky.dark),
    ) +
    times(6, (i) => dot(-286 + (i - 2.5) * 24, 208 - ((i + phase) % 2) * 24, 9, sky.dark))
  );
};
/**
 * Two frames to be shown in turn. Besides the dashes, the splash on the umbrella turns by one
 * radian, and the drops at the feet change places: the first is at 208 in one frame and at 184 in
 * the other.
 */
export const jets = [0, 1].map((phase) => flat(jet(phase)));
/** A cone below the lamp. */
export const cone = flat(
  path('M-70 0H70L230 420Q0 470 -230 420Z', yellow.light, 'opacity=".55"') + path('M-40 0H40L130 430Q0 450 -130 430Z', white.light, 'opacity=".5"'),
);
/**
 * Two arcs on the right, starting at 64 and 90, and their mirror images. The middle stays empty
 * for whatever is ringing.
 */
export const ring = picture([0, 1].map((i) => pair(line(`M${64 + i * 26} -40Q${86 + i * 30} 0 ${64 + i * 26} 40`, yellow.base, 10))).join(''));

// The last riddle
export const flyer = picture(
  at(
    0,
    0,
    box(-58, -76, 116, 152, red.base, 8) +
      box(-48, -38, 96, 104, yellow.light, 6) +
      at(0, 12, prop('egg', 96)) +
      write(0, -57, '半价', { size: 36, fill: white.light }),
    1,
    -5,
  ),
);
const DOME = 'M-84 0V-110Q-84 -196 0 -198Q84 -196 84 -110V0Z';
/**
 * The glass is half transparent, so what stands behind it shows through. Inside it is 168 wide and
 * 198 high, enough for the flyer of 116 by 152 even with its tilt.
 */
export const dome = picture(
  path(DOME, sky.light, 'opacity=".5"') +
    line('M-58 -20V-110Q-54 -160 -22 -174', white.light, 11, 'opacity=".9"') +
    dot(0, -204, 13, yellow.base) +
    box(-98, -8, 196, 28, yellow.dark, 10) +
    box(-98, -8, 196, 10, yellow.base, 5),
);
export const stand = picture(
  shadow(190) + box(-16, -60, 32, 56, yellow.dark, 4) + box(-60, -14, 120, 16, yellow.dark, 6) + path('M-90 -62H90L60 -42H-60Z', yellow.base),
);
/**
 * Ten rays, 36 degrees apart, close the circle. They begin 60 from the centre, so the middle stays
 * free for what they shine around.
 */
export const halo = flat(times(10, (i) => at(0, 0, path('M-10 -60L10 -60L26 -136H-26Z', yellow.light, 'opacity=".5"'), 1, i * 36)));

// The prince and his horse, who have slept as long
const PRINCE = inCostume('grandpa', 'scholar', { hat: 'crown' });

/**
 * The first state of the painting has him in the saddle, the second doesn't. Exported, the same
 * guise can be worn by a figure outside the frame.
 */
export { PRINCE };

/**
 * Serves both as the patch of sky and as the edge to which everything inside is cut.
 */
const FRAME = 'M-84 -110H84V110H-84Z';
/**
 * The land is drawn out to 90 and 120, beyond the opening at 84 and 110, and the cut trims it; so
 * a scene may run over the edge without covering the gold. The corner knobs come last, on top of
 * the frame.
 */
const framed = (inside: Svg): Svg =>
  box(-102, -128, 204, 256, yellow.dark, 12) +
  box(-94, -120, 188, 240, yellow.base, 8) +
  path(FRAME, sky.base) +
  cut(FRAME, inside) +
  pair(dot(98, -124, 13, red.base) + dot(98, 124, 13, red.base));
const land: Svg = path('M-90 40Q-30 10 20 34T90 24V120H-90Z', lime.base);
/**
 * Both states use this one horse, so it stays in place when the rider is gone.
 */
const steed = at(6, 66, stained(prop('horse', 150), white.light, 0.7));
const z = (x: number, y: number, s: number): Svg => write(x, y, 'Z', { size: s, fill: violet.dark });
export const painting = {
  state1: picture(
    framed(land + steed + at(4, 96, person(PRINCE, { pose: 'ride', mood: 'asleep', grounded: false }), 0.56) + z(52, -60, 34) + z(70, -88, 24)),
  ),
  state2: picture(framed(land + steed)),
} as const;

// Colder and colder
const icicle = (x: number, long: number): Svg => path(`M${x - 30} -400L${x} ${-400 + long}L${x + 30} -400Z`, white.light);
/**
 * The lengths look random but are the same each time: 70 plus i * 37 modulo 80 gives 70, 107, 144,
 * 101 and so on, and stays below 150.
 */
export const frost = picture(
  box(-330, -430, 660, 860, sky.light, 46) +
    box(-302, -402, 604, 804, mix(sky.base, blue.base, 0.4), 30) +
    [-270, -200, -130, -60, 10, 80, 150, 220, 276].map((x, i) => icicle(x, 70 + ((i * 37) % 80))).join(''),
);
/**
 * Only the bulb and the lowest stretch are filled here. The part that can change is the column, a
 * picture of its own.
 */
export const tube = picture(
  box(-38, -250, 76, 440, white.light, 38) +
    dot(0, 210, 62, white.light) +
    box(-20, -232, 40, 400, grey.light, 20) +
    dot(0, 210, 46, sky.dark) +
    box(-16, 100, 32, 100, sky.dark) +
    times(8, (i) => line(`M26 ${-200 + i * 42}H50`, ink.base, 6)),
);
/**
 * Its foot is at the origin, so scaling it in height lowers the top and leaves the foot where it
 * is.
 */
export const column = picture(box(-16, -340, 32, 340, red.base, 12));
export const nose = {
  red: picture(dot(0, 0, 26, red.base) + dot(-8, -9, 7, white.light)),
  blue: picture(dot(0, 0, 26, sky.dark) + dot(-8, -9, 7, white.light) + path('M-10 20L0 62L10 20Z', sky.light)),
} as const;
export const cool = picture(write(0, 0, '凉快！', { size: 84, fill: white.light, rim: blue.dark }));
/**
 * What the controller shows when the dome is tapped while still locked. The box is drawn twice,
 * once filled and once as a bare outline.
 */
export const note = picture(
  box(-270, -90, 540, 180, cream.light, 26) +
    box(-270, -90, 540, 180, 'none', 26, `stroke="${wood.base}" stroke-width="12"`) +
    write(0, 0, '打不开，先试试别的吧', { size: 44 }),
);
export const drool = picture(dot(18, -18, 24, sky.light, 'opacity=".85"') + dot(10, -28, 7, white.light));
/**
 * Drawn around x = 16, the middle of the 32-unit square used for things in the hand. The shaft
 * runs past that square at both ends, and the grip is a point on it.
 */
export const halberd = {
  art:
    line('M16 -34V44', wood.dark, 3.4) +
    path('M16 -40L20 -28H12Z', grey.light) +
    path('M18 -24Q32 -26 32 -12Q24 -16 18 -12Z', grey.base) +
    path('M14 -22L4 -18L14 -14Z', grey.dark),
  size: 130,
  grip: [16, 14],
  tool: false,
} as const;
/**
 * The shackle comes first: its ends at -6 disappear behind the body, which begins at -8.
 */
export const padlock = picture(
  line('M-9 -6V-16Q-9 -27 0 -27Q9 -27 9 -16V-6', grey.dark, 6) + box(-16, -8, 32, 27, yellow.base, 6) + dot(0, 4, 4, ink.deep),
);
/** As long as it has to be, and with its pads to the front: else it is a post. */
export const paw = picture(
  box(-30, 10, 60, 700, '#f79a3c', 22) +
    times(9, (i) =>
      path(
        i % 2 ? `M-30 ${92 + i * 60}L6 ${104 + i * 60}L-30 ${116 + i * 60}Z` : `M30 ${92 + i * 60}L-6 ${104 + i * 60}L30 ${116 + i * 60}Z`,
        '#d97326',
      ),
    ) +
    [-38, -14, 14, 38].map((x, i) => dot(x, i % 3 ? -26 : -8, 21, '#ffb45e')).join('') +
    oval(0, 18, 56, 44, '#ffb45e') +
    [-38, -14, 14, 38].map((x, i) => oval(x, i % 3 ? -28 : -10, 10, 13, pink.base)).join('') +
    path('M0 0Q22 2 30 26Q32 44 12 42Q0 38 -12 42Q-32 44 -30 26Q-22 2 0 0Z', pink.base),
);

// The last picture
const shelf = (y: number): Svg => box(-400, y, 800, 20, white.dark) + times(12, (i) => (i % 3 ? at(-370 + i * 68, y - 30, prop('egg', 58)) : ''));
/**
 * Every third place on a shelf is empty, which leaves 8 eggs of 12, and 32 on the four shelves. An
 * egg of 58 centred 30 above the board just touches it.
 */
export const market = flat(
  box(-400, -900, 800, 1800, mix(yellow.light, cream.light, 0.4)) +
    [-330, -190, -50, 90].map(shelf).join('') +
    box(-400, 130, 800, 900, cream.dark) +
    times(6, (i) => line(`M-400 ${210 + i * 90}H400`, white.light, 14, 'opacity=".6"')),
);
/**
 * The words are moved 46 to the left to make room for the egg: four characters of 84 end near 122,
 * and the egg begins at 150.
 */
export const banner = picture(
  box(-270, -66, 540, 132, red.base, 18) +
    box(-256, -52, 512, 104, 'none', 12, `stroke="${yellow.base}" stroke-width="6"`) +
    write(-46, 0, '鸡蛋半价', { size: 84, fill: white.light }) +
    at(196, 0, prop('egg', 92)),
);
const WIRE = 'M-170 -150H170L130 30H-130Z';
/**
 * The wires follow the slanting sides: the uprights are 56 apart at the top and 43 at the bottom,
 * and each crossbar is drawn in by 11 more at both ends.
 */
const wires: Svg =
  times(7, (i) => line(`M${-170 + i * 56} -150L${-130 + i * 43} 30`, grey.dark, 6)) +
  times(4, (i) => line(`M${-166 + i * 11} ${-140 + i * 52}H${166 - i * 11}`, grey.dark, 6));
/**
 * Back and front are separate pictures, so that something can be placed between them. The wheels,
 * the handle and the red rim belong to the front.
 */
export const cart = {
  far: picture(path(WIRE, grey.base, 'opacity=".5"') + times(7, (i) => at(-130 + i * 43, -136 + (i % 2) * 10, prop('egg', 62)))),
  near: picture(
    times(8, (i) => at(-124 + i * 35, -26 - (i % 2) * 24, prop('egg', 60))) +
      wires +
      line(WIRE, red.base, 10) +
      line('M-170 -150L-232 -170M-130 30L-110 84H130', red.base, 11) +
      [-100, 120].map((x) => dot(x, 100, 27, ink.dark) + dot(x, 100, 11, grey.light)).join(''),
  ),
} as const;
/**
 * The end at x = 0 is where it is fastened, and it streams to the left. The darker band shares its
 * lower edge with the red one, so change both paths together.
 */
export const scarf = picture(
  path('M0 -20Q-90 -70 -180 -20T-360 -30L-350 50Q-270 20 -180 60T0 30Z', red.base) +
    path('M0 8Q-90 -30 -180 24T-352 20L-350 50Q-270 20 -180 60T0 30Z', red.dark),
);
export const shout = picture(
  path('M60 50L90 104L110 46Z', white.light) + box(-170, -60, 340, 120, white.light, 44) + write(0, 0, '怎么不早说！', { size: 50 }),
);
/**
 * Rows 70 apart, with starts scattered by i * 97 modulo 200 and lengths of 110, 160 and 210 in
 * turn, so they don't line up.
 */
export const dash = flat(
  times(7, (i) => line(`M${-360 + ((i * 97) % 200)} ${-150 + i * 70}h${110 + (i % 3) * 50}`, white.light, 10, 'opacity=".9"')),
);
/**
 * The flyer again, small enough for a hand: it keeps the egg and leaves out the lettering. It is
 * gripped near its lower edge, so the egg stays in view.
 */
export const leaflet = {
  art: box(4, 0, 24, 32, red.base, 2) + box(6, 8, 20, 21, yellow.light, 1) + at(16, 18, prop('egg', 19)),
  size: 90,
  grip: [16, 28],
} as const;
