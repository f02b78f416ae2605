/** A song in four pictures, and a remote control from which its buttons have burst. */
import { picture, thingPicture } from 'art';
import { glow, stained } from 'art/light';
import { TONES } from 'art/palette';
import { face } from 'art/people';
import { picture as flat, pictureNamed } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, cut, dot, line, oval, path, STAR, type Svg, shadow, times } from 'art/svg';
import { lettering, write } from 'art/text';
import type { Actor } from 'art/troupe';
import type { Picture } from 'engine';
import { VERSES, type Verse } from './songs';

const { white, yellow, violet, ink, red, wood, walnut, sky, grey, green, orange, blue, coral, teal, cream, pink } = TONES;
const NIGHT = '#241a4d';

/**
 * Side of a square, and so the length of a dash. Squares of a row start 30 apart, odd rows are
 * shifted by 15, and the board begins one square outside the frame so that its edges are covered,
 * too.
 */
const DASH = 15;
/** Every second square of a board: a rim seen through it is dashed, wherever it turns. */
const squares = ({ x, y, w, h }: Picture['frame']): string =>
  Array.from({ length: Math.ceil(h / DASH) + 2 }, (_, row) =>
    Array.from(
      { length: Math.ceil(w / DASH / 2) + 2 },
      (_, column) => `M${Math.round(x) + (column * 2 + (row % 2) - 1) * DASH} ${Math.round(y) + (row - 1) * DASH}h${DASH}v${DASH}h${-DASH}Z`,
    ).join(''),
  ).join('');
/**
 * `stained` may leave shades as rgb(...); replacing them makes a flat silhouette. The pattern
 * knows only digits and commas in the brackets, so a colour written with spaces would slip
 * through.
 */
const inOneColour = (art: Svg, colour: string): Svg => stained(art, colour).replace(/rgb\([\d,]+\)/g, colour);
/** What has fallen out of a picture leaves a gap like those in the song: dashed, with a sketch of what is missing. */
export const hole = (piece: Picture): Picture => {
  // The gap takes its measures from the piece itself, so it fits whatever is drawn there.
  const { x, y, w, h } = piece.frame;
  // The rim is 8 wide and the frame grows by 10 on each side, so nothing of the rim is cut off: a
  // piece of 200 by 100 gets a gap of 220 by 120.
  const [wide, room] = [8, 10];
  const draw = (): Svg => {
    const outline = inOneColour(piece.svg(), yellow.base);
    // Eight copies of the silhouette, each moved by 8 in another direction, 45 degrees apart: (8,
    // 0), (5.7, 5.7), (0, 8) and so on. Together they are the shape made fatter all round.
    const rim = times(8, (i) => at(Math.cos((i * Math.PI) / 4) * wide, Math.sin((i * Math.PI) / 4) * wide, outline));
    // Lies unmoved over the fat shape, so that only its outermost 8 remain to be seen as a rim.
    const sketch = stained(piece.svg(), violet.dark, 0.78).replace(/rgb\([\d,]+\)/g, violet.base);
    // Half of the shorter side, so the question mark fits into narrow pieces as well: 200 by 100
    // gives 50.
    const size = Math.min(w, h) * 0.5;
    // The squares cut the rim into dashes before the sketch covers its middle, and the question
    // mark comes last. On a piece more than 1.35 times as high as wide it sits at two thirds of
    // the height: at 132 of 200 if the width is 100. Otherwise it sits in the middle.
    return (
      cut(squares({ x: x - room, y: y - room, w: w + 2 * room, h: h + 2 * room }), rim) +
      sketch +
      write(x + w / 2 + size * 0.1, y + h * (h > w * 1.35 ? 0.66 : 0.5), '？', { size, fill: yellow.light })
    );
  };
  return pictureNamed(`gap of ${piece.name}`, draw, { x: x - room, y: y - room, w: w + 2 * room, h: h + 2 * room });
};

// The buttons of the remote control.

const key = (tone: typeof red, sign: Svg): Svg =>
  dot(0, 8, 66, tone.deep) + dot(0, 0, 66, tone.dark) + dot(0, -4, 57, tone.base) + line('M-40 -24Q-24 -46 4 -48', tone.light, 8) + sign;
/**
 * Drawn to the left of the middle, which leaves room for the cross of the mute button from 20 to
 * 42.
 */
const speaker = path('M-36 -14H-16L8 -34V34L-16 14H-36Z', white.light);
/**
 * The signs keep well within the button's top, whose radius is 57, so its bright edge stays free.
 */
export const keys = {
  mute: picture(key(blue, speaker + line('M20 -13L42 13M42 -13L20 13', white.light, 9))),
  forward: picture(key(green, path('M-34 -28L2 0L-34 28Z', white.light) + path('M2 -28L38 0L2 28Z', white.light))),
  off: picture(key(red, line('M-20 -22A30 30 0 1 0 20 -22', white.light, 11) + line('M0 -38V-6', white.light, 11))),
} as const;

// Its long body is the tray below the pictures.

export const remote = flat(
  box(-372, 0, 744, 700, ink.deep, 60) +
    box(-366, 6, 732, 700, ink.dark, 54) +
    box(-346, 16, 692, 178, ink.deep, 30) +
    box(-346, 204, 556, 126, ink.deep, 30),
);
export const flyingRemote = thingPicture('remote');

// The line of the song, in three looks.

export const LETTER = 84;
const SUNG = lettering('半夜电视爬出鬼静音按住王姐嘴快进装上爷爷腿关机全城一起睡');
/**
 * Letter 0 is at -252, letter 3 at 0 and letter 6 at 252, so a line of seven is centred. The
 * controller moves the ball by the same sum, and the two have to change together.
 */
const letterAt = (i: number): number => (i - 3) * LETTER;
/**
 * Under the letters of each look lies the same unseen box, 7 * 84 = 588 wide and 100 high, so that
 * the looks of a line match in size whatever is written on them. Spreading the text splits it into
 * whole characters, and their index gives the place.
 */
const each = ({ text }: Verse, draw: (letter: string, i: number) => Svg): Picture =>
  flat(box(-3.5 * LETTER, -50, 7 * LETTER, 100, SUNG ? white.light : '', 0, 'opacity="0"') + [...text].map(draw).join(''));
/**
 * Takes the colour first and returns what `each` calls for every letter, so one function serves
 * for the white and for the yellow line.
 */
const letter =
  (fill: string) =>
  (one: string, i: number): Svg =>
    write(letterAt(i), 0, one, { size: 76, fill, rim: NIGHT, rimWidth: 18 });
/**
 * The plate is 76 wide and letters are 84 apart, which leaves 8 between two gaps side by side.
 */
const blank = (i: number): Svg =>
  box(letterAt(i) - 38, -40, 76, 80, NIGHT, 16) +
  `<rect x="${letterAt(i) - 34}" y="-36" width="68" height="72" rx="13" fill="${violet.dark}" stroke="${yellow.base}" stroke-width="5" stroke-dasharray="13 9"/>` +
  write(letterAt(i), 0, '？', { size: 50, fill: yellow.light });
/**
 * Looks for the character and not for its place: one that is missing and occurs twice in a line
 * leaves two gaps.
 */
const asked = (verse: Verse): Picture => each(verse, (one, i) => (verse.missing.includes(one) ? blank(i) : letter(white.light)(one, i)));
/**
 * The order matters, as the controller takes the three apart by position: with gaps, whole in
 * white, and as sung in yellow. The yellow one is filled up bit by bit over the white one.
 */
export const words = VERSES.map((verse) => [asked(verse), each(verse, letter(white.light)), each(verse, letter(yellow.base))] as const);
/**
 * Drawn around (0, 0), so the place that the controller sets is that of its middle.
 */
export const ball = picture(glow(dot(0, 0, 17, red.base) + dot(-5, -6, 6, coral.light)));

// 1: the living room.

const televisionSet = (shown: Svg): Picture =>
  picture(
    line('M-10 -120L-70 -196M10 -120L62 -190', grey.deep, 8) +
      dot(-70, -196, 11, red.base) +
      dot(62, -190, 11, red.base) +
      box(-84, 86, 26, 26, walnut.deep, 6) +
      box(58, 86, 26, 26, walnut.deep, 6) +
      box(-136, -122, 272, 216, wood.dark, 40) +
      box(-136, -126, 272, 208, wood.base, 40) +
      box(-116, -108, 184, 172, ink.deep, 36) +
      shown +
      dot(100, -70, 20, walnut.dark) +
      box(97, -88, 6, 20, cream.light, 3) +
      dot(100, -16, 20, walnut.dark) +
      box(88, -19, 20, 6, cream.light, 3) +
      times(4, (i) => box(84, 18 + i * 12, 32, 5, walnut.dark, 2)),
  );
/**
 * What is shown begins 10 inside the dark hollow of the set, which stays visible as a frame. Every
 * other stripe is shifted by 14.
 */
export const television = televisionSet(
  glow(box(-106, -98, 164, 152, sky.dark, 30) + times(6, (i) => box(-98 + (i % 2) * 14, -82 + i * 22, 130, 7, sky.light, 3, 'opacity=".7"'))),
);
/** Even who lives in it is afraid of what is on. */
export const horrorFilm = televisionSet(box(-106, -98, 164, 152, red.dark, 30) + at(-24, -22, prop('skull', 128)));
/**
 * It stands on y 0, with its top at -104: that is where the feet of the television have to be.
 */
export const cabinet = picture(
  shadow(300) +
    box(-140, -96, 280, 92, walnut.dark, 10) +
    box(-150, -104, 300, 18, walnut.base, 8) +
    box(-124, -76, 118, 60, walnut.deep, 6) +
    box(6, -76, 118, 60, walnut.deep, 6) +
    box(-80, -50, 30, 8, yellow.base, 4) +
    box(50, -50, 30, 8, yellow.base, 4),
);
/**
 * Two thin layers, so the light adds up in the middle and fades in a step towards the edge.
 */
export const flicker = flat(glow(oval(0, 0, 330, 250, sky.base, 'opacity=".16"') + oval(0, 0, 230, 170, sky.light, 'opacity=".2"')));
/**
 * It reaches from -38 to 6, so it turns about a point near its right end, where it joins the hand,
 * and the tip swings.
 */
const finger = (x: number, y: number, turn: number): Svg => at(x, y, box(-38, -8, 44, 17, white.light, 8), 1, turn);
/** It comes out of the screen on its right. */
export const sleeve = picture(
  finger(-118, -20, 28) +
    finger(-126, -2, 8) +
    finger(-124, 16, -10) +
    finger(-108, 32, -34) +
    dot(-104, 4, 30, white.light) +
    path('M-100 -26Q0 -70 130 -50V62Q10 74 -100 34Q-84 4 -100 -26Z', white.base) +
    path('M-100 34Q10 74 130 62V40Q10 52 -94 18Z', white.dark),
);
/** For whoever goes to bed late: its brim lies at (0, 0), and its long end hangs down on the right. */
export const cap = (): Svg =>
  path('M-70 4C-74 -70 -30 -122 34 -120C110 -116 142 -60 136 20L108 22C108 -30 92 -56 66 -56L72 4Z', blue.base) +
  path('M-60 -52C-44 -92 -14 -114 22 -119L44 -60L30 -8H-2Q4 -40 -8 -60Q-30 -70 -60 -52Z', blue.light) +
  path('M72 -108C104 -94 124 -66 132 -26L108 -6Q104 -44 82 -54Z', blue.light) +
  box(-78, -12, 158, 30, blue.dark, 15) +
  dot(122, 34, 25, yellow.base) +
  dot(114, 27, 9, yellow.light);
/**
 * The cap is a function because it is needed twice: by itself here, and smaller on the dog's head.
 */
export const nightcap = picture(cap());
/**
 * Enlarges dog and cap together, so the cap stays on his head: it ends up at 0.42 * 1.5 = 0.63 of
 * its size and 144 above his zero.
 */
const DOG = 1.5;
/** 旺财 as he lies in the list. */
export const dog = picture(at(0, 0, thingPicture('dog', { look: 'sits' }).svg() + at(0, -96, cap(), 0.42), DOG));
export const popcorn = picture(prop('popcorn', 130));

// 2: the balcony.

const pane = (x: number, y: number, isLit: boolean): Svg =>
  box(x, y, 74, 92, isLit ? yellow.base : '#3b2f78', 8) + box(x + 34, y, 6, 92, NIGHT) + box(x - 6, y + 92, 86, 9, violet.deep, 3);
/**
 * The stars look scattered but come out the same each time: the remainders of 97 * i and 173 * i
 * give x and y, such as -263 and -727 for star 1. Of the windows only number 4 on the left, second
 * row and second column, and number 1 on the right are lit.
 */
export const opposite = picture(
  glow(
    box(-380, -960, 760, 1300, NIGHT) +
      times(40, (i) => at(((i * 97) % 720) - 360, -900 + ((i * 173) % 640), path(STAR, yellow.light), 0.1 + (i % 3) * 0.07)) +
      box(-380, -250, 320, 600, '#4a3b8f') +
      box(-40, -160, 200, 520, '#3f3282') +
      box(180, -320, 200, 700, '#4a3b8f') +
      times(8, (i) => pane(-350 + (i % 3) * 98, -220 + Math.floor(i / 3) * 136, i === 4)) +
      times(6, (i) => pane(204 + (i % 2) * 94, -290 + Math.floor(i / 2) * 136, i === 1)) +
      times(4, (i) => pane(-20 + (i % 2) * 92, -130 + Math.floor(i / 2) * 136, false)),
  ),
);
/**
 * The bars end at y 0, where the wall begins, and the handrail is drawn last to cover their upper
 * ends. The wall goes on for 800 so that its lower edge stays out of the way.
 */
export const railing = picture(
  box(-380, 0, 760, 800, coral.dark) +
    box(-380, 0, 760, 14, coral.base) +
    times(13, (i) => box(-372 + i * 60, -150, 14, 150, violet.base, 5)) +
    box(-380, -166, 760, 24, violet.light, 10),
);
/**
 * The tilt comes from the place on the line, so neighbours don't hang alike. A remainder keeps the
 * sign of x: 300 gives 6 - 3 = 3 degrees, but -20 gives -6 - 3 = -9.
 */
const sock = (x: number, tone: typeof red): Svg =>
  at(x, 0, path('M-14 0H14V44Q40 52 38 66Q34 78 0 72Q-14 70 -14 56Z', tone.base) + box(-15, 0, 30, 12, tone.light, 3), 1, (x % 7) - 3);
/**
 * The line sags to y 9 in the middle, and the clothes hang from 8 and 12, close to it. It is drawn
 * first and passes behind them.
 */
export const washing = picture(
  line('M-380 -8Q0 26 380 -8', white.dark, 5) +
    at(0, 8, sock(-310, red) + sock(-256, teal) + sock(-20, yellow) + sock(36, pink) + sock(300, green)) +
    at(-140, 12, path('M-46 0H46L40 74H8L0 30L-8 74H-40Z', blue.base) + times(4, (i) => dot(-30 + i * 20, 16, 6, white.light))) +
    at(168, 12, path('M-56 0H56L80 40L56 54L48 40V92H-48V40L-56 54L-80 40Z', orange.base)),
);
export const megaphone = picture(prop('megaphone', 210, 20));
/** Words without a sound. */
export const emptyBubble = flat(
  box(-66, -44, 132, 84, white.light, 40) + path('M-30 30L-54 74L6 38Z', white.light) + times(3, (i) => dot(-30 + i * 30, -2, 9, violet.light)),
);

// 3: the street.

export const cart = picture(
  shadow(250) +
    box(-110, -96, 220, 20, walnut.base, 6) +
    line('M-110 -90L-158 -150', walnut.dark, 12) +
    box(-112, -80, 224, 46, red.base, 8) +
    write(0, -56, '鸡蛋半价', { size: 40, fill: white.light }) +
    times(2, (i) => dot(-66 + i * 132, -20, 24, ink.deep) + dot(-66 + i * 132, -20, 10, grey.light)) +
    times(6, (i) => oval(-88 + i * 35, -112, 17, 22, i % 2 ? cream.base : cream.light)) +
    times(5, (i) => oval(-70 + i * 35, -138, 17, 22, i % 2 ? cream.light : cream.base)),
);
/** His legs, in his own trousers: there are eight of them, so fast they go. */
export const wheel = picture(
  dot(0, 0, 92, cream.dark, 'opacity=".5"') +
    times(8, (i) => at(0, 0, path('M0 -92Q34 -74 26 -40Q8 -62 -16 -60Z', cream.base), 1, i * 45)) +
    times(4, (i) => at(0, 0, path('M-8 0L-13 -72H13L9 0Z', walnut.base) + path('M-15 -88H54Q54 -68 14 -64H-15Z', ink.deep), 1, i * 90 + 20)) +
    dot(0, 0, 20, walnut.dark),
);
/**
 * One streak in every 74 of height, from -300 to 292. Start and length vary with the index, in the
 * same way each time.
 */
export const streaks = flat(times(9, (i) => box(-360 + ((i * 211) % 420), -300 + i * 74, 260 + (i % 3) * 90, 12, white.light, 6, 'opacity=".55"')));
/**
 * The rail and its pillars come first, and the wheels last, over the lower edge of the train. Five
 * windows 100 apart end at x 204, before the nose begins at 250.
 */
export const train = picture(
  box(-420, 18, 860, 18, grey.dark, 6) +
    times(8, (i) => box(-400 + i * 110, 30, 22, 140, grey.base)) +
    box(-300, -130, 560, 130, teal.base, 26) +
    path('M250 -130Q370 -120 380 0H250Z', teal.dark) +
    box(-300, -44, 660, 14, white.light) +
    times(5, (i) => box(-270 + i * 100, -108, 74, 48, sky.light, 10)) +
    times(5, (i) => dot(-240 + i * 120, 2, 20, ink.deep)),
);

// 4: the town.

export const SKY = '#2c2260';
/**
 * A lit window has somebody in it, drawn upwards from the sill at (x + 32, y + 74). With an odd
 * index the arms are raised, with an even one they are spread low. Every third pane is orange
 * instead of yellow. A dark window is just the pane.
 */
const window = (x: number, y: number, isLit: boolean, i: number): Svg =>
  box(x, y, 64, 74, isLit ? (i % 3 ? yellow.base : orange.light) : '#2f2566', 8) +
  (isLit
    ? at(
        x + 32,
        y + 74,
        dot(0, -34, 13, ink.base) +
          path('M-20 0Q-18 -24 0 -24T20 0Z', ink.base) +
          line(i % 2 ? 'M-16 -16L-26 -44M16 -16L26 -44' : 'M-16 -14L-28 -4M16 -16L26 -44', ink.base, 7),
      )
    : '');
/**
 * `x` is the left edge, and the house rises by `h` from the ground at y 0. Its colour `c` counts
 * only while the town is lit.
 */
interface House {
  readonly x: number;
  readonly w: number;
  readonly h: number;
  readonly c: string;
}
/**
 * Ten apart from one another and within the 760 of the sky, so no house hides the windows of the
 * next.
 */
const HOUSES: readonly House[] = [
  { x: -380, w: 190, h: 330, c: '#6a4fb0' },
  { x: -180, w: 270, h: 400, c: '#8058b8' },
  { x: 100, w: 270, h: 250, c: '#5f49a6' },
];
/**
 * Lit and dark houses differ in colours alone. Rows are 100 high, so a height of 330 has room for
 * three, and anything beyond a full hundred stays bare wall.
 */
const house = ({ x, w, h, c }: House, isLit: boolean): Svg => {
  // A window takes 64 and the space beside it 20. A width of 190 gives 170 / 84, hence 2 columns.
  const columns = Math.floor((w - 20) / 84);
  // The 20 are added back because no space follows the last window. With a width of 190 and 2
  // columns it is (190 - 168 + 20) / 2 = 21, the same on the left and on the right.
  const rim = (w - columns * 84 + 20) / 2;
  return (
    box(x, -h, w, h, isLit ? c : '#43367f', 6) +
    box(x - 8, -h - 14, w + 16, 22, isLit ? red.dark : '#35296b', 6) +
    times(columns * Math.floor(h / 100), (i) => window(x + rim + (i % columns) * 84, -h + 26 + Math.floor(i / columns) * 100, isLit, i))
  );
};
/**
 * Both towns use the same shapes in the same places, so one can take the place of the other
 * without a jump. The ground is painted after the houses and covers their feet.
 */
const town = (isLit: boolean): Svg =>
  glow(
    box(-380, -1000, 760, 1100, isLit ? '#4b3a96' : SKY) +
      times(30, (i) => at(((i * 97) % 720) - 360, -960 + ((i * 173) % 560), path(STAR, yellow.light), 0.1 + (i % 3) * 0.07)) +
      HOUSES.map((one) => house(one, isLit)).join('') +
      box(-380, -6, 760, 600, isLit ? '#7a6a9e' : '#3d3270') +
      times(6, (i) => box(-350 + i * 130, 84, 70, 10, isLit ? white.dark : violet.deep, 4)),
  );
/**
 * The town awake comes first, the town asleep second; whoever uses them goes by the index.
 */
export const towns = [picture(town(true)), picture(town(false))] as const;
/**
 * It stands on y 0. The dark opening is drawn before the roof, whose eaves reach 18 beyond the
 * walls.
 */
export const sentryBox = picture(
  box(-74, -270, 148, 270, blue.deep, 10) + box(-58, -250, 116, 250, ink.dark, 8) + path('M-92 -262L0 -330L92 -262Z', red.base),
);
export const moon = picture(glow(dot(0, 0, 116, yellow.light, 'opacity=".2"') + prop('full-moon-face', 170)));
export const bus = picture(shadow(270, 104) + prop('bus', 280));
export const quilt = thingPicture('quilt', { look: 'spread', w: 250, h: 110 });
export const pillow = thingPicture('pillow', { w: 150 });
/**
 * The letters grow from 40 to 72 as they rise to the right, away from the sleeper.
 */
export const zzz = flat(
  write(-26, 20, 'Z', { size: 40, fill: sky.light }) +
    write(8, -10, 'Z', { size: 54, fill: sky.light }) +
    write(50, -50, 'Z', { size: 72, fill: sky.light }),
);

// The last picture.

const rays = times(9, (i) => at(0, 0, path('M-10 -150L0 -420L26 -418L14 -150Z', '#3a2d78'), 1, i * 40));
/**
 * Drawn in this order, so the blue feather lies on top. Their roots are near (0, 0), about which
 * the rooster shrinks and turns them; his body is painted later and hides the roots.
 */
const tail = [
  ['M-96 20C-230 -20 -290 -150 -220 -260C-220 -150 -170 -90 -70 -60Z', teal.dark],
  ['M-90 0C-190 -60 -220 -190 -120 -290C-140 -170 -110 -100 -40 -70Z', green.dark],
  ['M-100 50C-240 60 -330 -20 -320 -130C-270 -50 -200 -20 -90 -20Z', blue.base],
] as const;
/** He stands on (0, 0) and crows to the upper right, with all his might. */
export const rooster = picture(
  line('M-26 -60V-6M-26 -6L-56 2M-26 -6L6 2M44 -60V-6M44 -6L14 2M44 -6L78 2', orange.dark, 13) +
    at(-30, -160, tail.map(([d, c]) => path(d, c)).join(''), 0.72, -16) +
    path('M-110 -180C-130 -60 20 -20 100 -90C160 -150 140 -270 122 -360L30 -372C40 -280 -20 -250 -110 -180Z', coral.deep) +
    path('M-60 -170C-60 -96 40 -80 66 -130C80 -170 20 -200 -60 -170Z', red.deep) +
    path('M30 -372C30 -300 10 -270 -10 -240L22 -250L20 -214L56 -236L70 -196L96 -234L130 -206L126 -360Z', orange.base) +
    path('M22 -400C10 -440 40 -450 48 -440C44 -480 84 -490 92 -462C104 -494 144 -480 138 -446Q140 -420 120 -410Z', red.base) +
    dot(78, -386, 58, orange.base) +
    line('M64 -404L92 -396L66 -384', ink.deep, 9) +
    path('M110 -424L196 -478L140 -388Z', yellow.dark) +
    path('M112 -352L206 -352L140 -388Z', yellow.base) +
    path('M140 -388L176 -440L186 -352Z', red.deep) +
    path('M96 -346Q124 -330 112 -282Q80 -290 96 -346Z', red.base),
);
/** Where a cry should be. */
export const silence = flat(
  times(
    3,
    (i) =>
      `<path d="M${40 + i * 50} ${-50 - i * 34}Q${90 + i * 56} 0 ${40 + i * 50} ${50 + i * 34}" fill="none" stroke="${violet.light}" stroke-width="10" stroke-linecap="round" stroke-dasharray="2 24"/>`,
  ),
);
/**
 * Left edge of house `i` in the row: -380 for the first and 285 for the eighth. The houses are 84
 * wide, which leaves 11 between them.
 */
const rim = (i: number): number => -380 + i * 95;
/**
 * The heights of the houses come from a remainder: house 1 begins at -177, house 2 at -154. None
 * begins below -110, so the upper row of windows at -70 is always on a wall. Sixteen windows are
 * two rows of eight, and an inset of 22 centres each of them: 22 + 40 + 22 = 84.
 */
export const bedtime = picture(
  glow(
    box(-380, -1000, 760, 1900, SKY) +
      at(150, -330, rays) +
      times(30, (i) => at(((i * 97) % 720) - 360, -960 + ((i * 173) % 700), path(STAR, yellow.light), 0.1 + (i % 3) * 0.08)) +
      path('M-380 -40Q-200 -150 0 -60T380 -90V900H-380Z', '#3a2d78') +
      times(8, (i) => box(rim(i), -110 - ((i * 67) % 90), 84, 400, i % 2 ? '#4a3b8f' : '#43367f', 4)) +
      times(16, (i) => box(rim(i % 8) + 22, -70 + Math.floor(i / 8) * 70, 40, 44, '#2f2566', 5)),
  ),
);
/**
 * The tiles reach 40 beyond the wall on both sides. They are painted over the gable, whose edge
 * would otherwise show along the slope.
 */
export const roof = picture(
  path('M-250 0L0 -92L250 0V420H-250Z', violet.dark) +
    path('M-290 16L0 -100L290 16L276 48L0 -62L-276 48Z', red.dark) +
    box(-50, 60, 100, 100, NIGHT, 12),
);
/**
 * Five petals, 72 degrees apart, turn about the flower's middle, and the orange dot covers where
 * they meet. `i` only chooses between pink and yellow.
 */
const flower = (x: number, y: number, i: number): Svg =>
  at(x, y, times(5, (k) => at(0, 0, oval(0, -15, 10, 14, i % 2 ? pink.light : yellow.light), 1, k * 72)) + dot(0, 0, 8, orange.base));
/**
 * The clipping shape starts 30 above the berth, so hair or a cap may stick out at the top, while
 * whatever hangs below y 0 is cut off. The tilt depends on whether x can be divided by 3: -240 and
 * 240 lean one way, -80 and 80 the other.
 */
const berth = (x: number, who: Actor): Svg =>
  box(x - 68, -130, 136, 130, sky.deep, 20) + cut(`M${x - 68} -160H${x + 68}V0H${x - 68}Z`, at(x, -34, face(who, 'asleep', 128), 1, x % 3 ? 9 : -9));
/** Whoever was in the song lies in this bus, and the bus in its bed. */
export const bedBus = picture(
  box(-330, -176, 660, 360, orange.dark, 50) +
    box(-330, -180, 660, 340, orange.base, 50) +
    box(-330, -180, 660, 40, yellow.light, 20) +
    berth(-240, 'father') +
    berth(-80, 'neighbour') +
    berth(80, 'ghost') +
    berth(240, 'grandpa') +
    path('M-346 70Q-350 10 -270 4Q0 -22 270 4Q350 10 346 70V270Q0 300 -346 270Z', red.base) +
    path('M-346 44Q-350 10 -270 4Q0 -22 270 4Q350 10 346 44Q0 14 -346 44Z', white.light) +
    times(10, (i) => flower(-300 + i * 67, 92 + (i % 2) * 40, i)),
);
/**
 * The eyes are arcs bent downwards, that is closed, above a small open mouth. The pale disc of
 * radius 130 is its halo and makes the picture larger than the sun itself, which has 88.
 */
export const sun = picture(
  glow(
    dot(0, 0, 130, orange.base, 'opacity=".25"') +
      dot(0, 0, 88, orange.base) +
      line('M-50 -8Q-36 6 -20 -8M20 -8Q36 6 50 -8', ink.deep, 8) +
      oval(0, 30, 11, 14, ink.deep),
  ),
);
