/** What a pilgrim can't part with, and the road that he takes it along. */
import { picture } from 'art';
import { glow, stained } from 'art/light';
import { mix, TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, box, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';

/**
 * Of each tone the drawings pick a shade by name, and light, base and dark of one tone usually lie
 * over each other to give a thing its volume.
 */
const { yellow, red, ink, white, cream, sand, grey, green, walnut, wood, teal, orange, pink, coral } = TONES;

/** Scenery looks the same after so many units. */
export const TILE = 720;
/** The land is pale, so that the bike stands out. */
const pale = (art: Svg) => picture(stained(art, cream.light, 0.5), { shines: false });
/**
 * Lays three copies side by side, from -380, 340 and 1060, and so covers -380 to 1780. Moved by
 * one TILE, a copy lies where its neighbour was, so the jump back can't be seen as long as the
 * drawing meets itself at 0 and 720.
 */
const tiles = (draw: Svg): Svg => times(3, (i) => at(-380 + i * TILE, 0, draw));

const FAR = mix(coral.light, red.light, 0.3);
/**
 * The ridge is equally high at both ends and reaches 10 beyond the tile on either side, from -10
 * to 730. So the copies overlap and no gap opens between them.
 */
export const peaks = pale(
  tiles(
    path('M-10 200V70L60 -60L120 10L220 -150L300 -20L350 -60L470 70L560 -100L640 20L730 70V200Z', FAR) +
      path('M220 -150L300 -20L350 -60L300 60L250 0ZM60 -60L120 10L90 60ZM560 -100L640 20L600 60Z', coral.base) +
      path('M220 -150L196 -107L214 -116L226 -98L246 -108ZM560 -100L538 -60L560 -70L576 -56L590 -56Z', cream.light),
  ),
);
/** High up on it runs the far lane, and the near one at its foot. */
export const cliff = pale(
  box(-390, 0, TILE * 3, 340, mix(coral.light, cream.base, 0.35)) +
    tiles(
      path('M0 20h180l-30 120 20 90-60 110H0Z', coral.light, 'opacity=".6"') +
        path('M330 20h200l40 90-70 100 30 130H400l-40-150Z', coral.light, 'opacity=".6"') +
        line('M230 90l24 60-20 60M620 60l-18 70 26 50M300 250l30 40', coral.base, 7, 'opacity=".5"') +
        times(4, (i) => at(70 + i * 180, 340, path('M-50 0Q-46 -44 -8 -40Q10 -66 40 -40Q66 -36 64 0Z', i % 2 ? green.base : green.dark))),
    ) +
    box(-390, -6, TILE * 3, 22, sand.dark) +
    box(-390, -16, TILE * 3, 18, sand.light),
);
/**
 * The remainders scatter the stones, but the same way at each call: for i = 3 one lies at x 359
 * and y 36 + 201 % 130 = 107. The last one ends at 668 + 20 = 688, so no stone crosses the edge of
 * the tile.
 */
export const road = pale(
  box(-390, 0, TILE * 3, 620, sand.base) +
    box(-390, 0, TILE * 3, 10, sand.light) +
    tiles(
      times(7, (i) => oval(50 + i * 103, 36 + ((i * 67) % 130), 20 + (i % 3) * 8, 6, i % 2 ? sand.dark : sand.light)) +
        box(40, 118, 190, 7, sand.dark, 3) +
        box(420, 128, 210, 7, sand.dark, 3),
    ),
);
/**
 * The two copies are 720 apart, and the scene repeats the picture after 720 as well: change both
 * numbers together. Fourteen rows, 58 apart, begin at scattered places: row 1 of the first copy
 * runs from x -87 at y -382 for 237.
 */
export const streaks = picture(
  times(2, (i) =>
    times(14, (k) =>
      line(
        `M${-380 + i * 720 + ((k * 293) % 560)} ${-440 + k * 58}h${170 + ((k * 67) % 150)}`,
        k % 3 ? white.light : cream.dark,
        5 + (k % 3) * 3,
        'opacity=".55"',
      ),
    ),
  ),
);
/**
 * Each of the sixteen bands fills high / 30 of the high / 16 that it has, so the ground shows
 * between them. For high = 330, band 1 starts at x -217 and y 20.6, and is 597 long and 11 high.
 * The remainder keeps the colour index inside the list.
 */
const bands = (colours: readonly string[], high: number): Svg =>
  times(16, (i) => box(-390 + ((i * 173) % 360), (i * high) / 16, 500 + ((i * 97) % 420), high / 30, colours[i % colours.length] ?? '', 6));
/** At full speed nobody sees a stone any more. */
export const blurs = {
  cliff: pale(box(-390, 18, 2200, 312, mix(coral.light, cream.base, 0.35)) + bands([coral.light, cream.base, coral.base], 330)),
  road: pale(box(-390, 4, 2200, 240, sand.base) + bands([sand.light, sand.dark, cream.base], 230)),
};
/**
 * Both flames start at x 0 and trail to the left, 250 and 170 long, since the bike goes to the
 * right. The yellow one comes second, to lie on the orange one.
 */
export const fire = picture(
  glow(
    path('M0 0H-250Q-210 -26 -180 -12Q-160 -46 -120 -20Q-96 -66 -56 -30Q-40 -74 0 -50Z', orange.base) +
      path('M0 0H-170Q-130 -20 -104 -10Q-80 -36 -50 -16Q-30 -44 0 -30Z', yellow.base),
  ),
);
/**
 * In these paths y grows downwards, in the scene upwards: what stands on the ground has its foot
 * at 0 and the rest at negative y. The stone names only the goal; the distance is a Label in the
 * scene, 54 up and so below this text at 92.
 */
export const milestone = picture(
  shadow(130) +
    path('M-68 0V-96Q-68 -130 0 -130T68 -96V0Z', grey.light) +
    path('M46 0V-122Q68 -114 68 -96V0Z', grey.base) +
    write(0, -92, '西天', { size: 34, fill: red.dark }),
);

/** Nobody of his size should ride it. */
export const frame = picture(
  line('M-105 -66L-40 -128M-105 -66L0 -92L92 -150M-40 -128L0 -92M-48 -124L86 -162M115 -66L80 -192', teal.base, 11) +
    line('M-200 -136H-50M-105 -66L-160 -134M-330 -100H-90M-330 -100L-118 -66', grey.dark, 8) +
    line('M98 -118L236 -122M112 -70L200 -120', grey.dark, 8) +
    path('M-78 -140Q-40 -154 -6 -136Q-20 -122 -44 -124Q-70 -124 -78 -140Z', ink.base) +
    line('M78 -190Q66 -206 40 -204', grey.base, 9) +
    line('M52 -205H30', ink.base, 13) +
    dot(0, -92, 24, grey.dark) +
    dot(0, -92, 15, teal.light),
);
export const pedal = picture(box(-15, -4, 30, 9, ink.deep, 4));
/** Feet that nobody can count any more. */
export const whirl = picture(
  dot(0, 0, 44, walnut.light, 'opacity=".55"') +
    times(6, (i) => at(0, 0, path('M26 -16Q46 -22 50 -4Q46 8 26 4Z', i % 2 ? walnut.base : walnut.dark), 1, i * 60)),
);

/**
 * Two states of one thing: the scene keeps both in the node parasol_2, and find 2 hides the open
 * one and shows the shut one.
 */
export const parasol = {
  open: picture(
    line('M0 10V-150', walnut.dark, 9) +
      path(
        'M-176 -92Q-150 -196 0 -208Q150 -196 176 -92Q146 -112 118 -92Q88 -112 58 -92Q30 -112 0 -92Q-30 -112 -58 -92Q-88 -112 -118 -92Q-146 -112 -176 -92Z',
        red.base,
      ) +
      path('M0 -208Q-46 -170 -58 -92Q-30 -112 0 -92Q30 -112 58 -92Q46 -170 0 -208Z', yellow.base) +
      path('M0 -208Q-130 -186 -176 -92Q-146 -112 -118 -92Q-100 -170 0 -208Z', red.light) +
      pair(line('M176 -92v26M118 -92v22', yellow.base, 5) + dot(176, -62, 7, yellow.dark) + dot(118, -66, 7, yellow.dark)) +
      dot(0, -212, 11, yellow.dark),
  ),
  shut: picture(
    line('M0 10V-186', walnut.dark, 9) + path('M-6 -190L-24 -40Q0 -22 24 -40L6 -190Z', red.base) + path('M0 -190L-8 -34H8Z', yellow.base),
  ),
};

/** Below the large one, with bobbles over both ears. */
export const beanie = picture(
  path('M-62 30Q-74 -62 0 -68Q74 -62 62 30L50 70Q34 66 38 26H-38Q-34 66 -50 70Z', teal.base) +
    path('M-62 30Q-66 4 -60 -10H60Q66 4 62 30H38Q0 20 -38 30Z', teal.light) +
    times(6, (i) => line(`M${-46 + i * 18} -6v24`, teal.dark, 4)) +
    pair(line('M48 66Q54 82 52 96', cream.base, 6) + dot(52, 104, 17, pink.base) + dot(47, 99, 7, pink.light)),
);
/**
 * One picture serves the rider, the master's head, the bar and the ending. The dark shape reaches
 * lower than the bright one over it, which gives the band its thickness.
 */
export const ring = picture(
  path('M-52 -2Q0 22 52 -2L50 -20Q0 2 -50 -20Z', yellow.dark) +
    path('M-52 -6Q0 16 52 -6L50 -20Q0 2 -50 -20Z', yellow.base) +
    line('M-4 -2Q-26 -14 -16 -30M4 -2Q26 -14 16 -30', yellow.base, 8) +
    dot(0, -2, 7, red.base),
);

/**
 * Ten of them hang 20.5 apart, from x -92 to 92.5, on a rail from -112 to 112. Each is 68 wide, so
 * the next one covers much of it, and the alternating colours keep them apart.
 */
const robe = (i: number): Svg =>
  at(
    -92 + i * 20.5,
    0,
    line('M0 -4v-14', grey.dark, 4) +
      path('M-7 -4H7L34 26L24 44L16 34L24 132H-24L-16 34L-24 44L-34 26Z', i % 2 ? yellow.base : orange.light) +
      path('M-7 -4L16 74V132H4L-14 6Z', red.base),
  );
/**
 * Only the rack and its robes are toned down; the label is added outside stained() and keeps its
 * full colours. Its text is centred in the box by hand: -22 + 70 / 2 = 13, and 74 + 42 / 2 = 95.
 */
export const robes = picture(
  stained(line('M-112 146V-22H112V146', grey.dark, 9) + times(10, robe), cream.light, 0.35) +
    // Between staff and master, and the foremost robe is seen whole.
    box(-22, 74, 70, 42, white.light, 8) +
    write(13, 95, '十件', { size: 27, fill: red.dark }),
);

/**
 * Its shaft is 420 long around the middle, as high as its node in the scene. The label's 116 by 42
 * come back there as the node weight, which giveStaff passes to feelOn, so change the size in both
 * places.
 */
export const staff = picture(
  box(-13, -210, 26, 420, red.base, 10) +
    box(-13, -210, 9, 420, red.light, 5) +
    box(-18, -214, 36, 66, yellow.base, 10) +
    box(-18, 148, 36, 66, yellow.base, 10) +
    box(-18, -168, 36, 7, yellow.dark) +
    box(-18, 162, 36, 7, yellow.dark) +
    at(0, 6, box(-58, -20, 116, 42, white.light, 9) + write(0, 1, '13500斤', { size: 28, fill: red.dark })),
);
/**
 * It takes over when the staff has shrunk: at scale 0.08 the 420 are about 34 long, and this
 * slanting line is about 38.
 */
export const pin = picture(line('M-16 10L16 -10', yellow.base, 6) + line('M-6 4L6 -4', red.base, 6));

/** The fish that gives the beat. */
export const fish = picture(
  path('M-54 0Q-58 -66 0 -70Q58 -66 54 0Q30 12 0 12T-54 0Z', red.base) +
    path('M-50 -26Q-40 -64 0 -64Q26 -62 40 -46Q0 -56 -50 -26Z', red.light) +
    path('M-52 -14Q0 -30 52 -14V-3Q0 -18 -52 -3Z', ink.deep) +
    dot(-26, -40, 8, yellow.base) +
    dot(26, -40, 8, yellow.base),
);

/**
 * The right side is hollow and glows because it faces the rear wheel. In the scene it stands at x
 * -196 and reaches to -140, over the edge of the tyre at -105 - 66 = -171.
 */
export const brake = picture(
  path('M-66 -44H44Q30 0 44 44H-66Q-78 0 -66 -44Z', red.dark) +
    path('M-66 -48H44Q30 -6 44 34H-66Q-78 -6 -66 -48Z', red.base) +
    glow(path('M44 -46Q30 -4 44 40L56 34Q46 -4 56 -40Z', yellow.light)) +
    write(-14, -6, '刹车', { size: 42, fill: white.light }),
);
/**
 * They are turned by 110 to 254 degrees, a fan around 182, and so point to the left, away from the
 * wheel.
 */
export const sparks = picture(
  glow(times(7, (i) => at(0, 0, path('M0 -4L44 0L0 4Z', i % 2 ? yellow.base : orange.base), 0.6 + (i % 3) * 0.3, 110 + i * 24))),
);

/** Gold shines through its gap. */
export const chest = picture(
  box(-74, -92, 148, 96, walnut.dark, 10) +
    box(-74, -96, 148, 92, wood.base, 10) +
    glow(box(-68, -80, 136, 9, yellow.light, 4) + path('M-40 -80L-52 -104H-34L-26 -80ZM20 -80L26 -108H44L36 -80Z', yellow.light, 'opacity=".6"')) +
    box(-80, -106, 160, 24, wood.dark, 10) +
    dot(0, -38, 34, white.light) +
    write(0, -38, '空', { size: 50, fill: red.dark }),
);
/** His arm lies over it. */
export const sleeve = picture(
  path('M-96 -92Q-104 -40 -70 -16L6 -4L12 -40L-48 -58L-52 -96Z', yellow.dark) +
    path('M-96 -96Q-104 -44 -70 -22L6 -10L12 -42L-48 -62L-52 -98Z', yellow.base) +
    oval(22, -26, 22, 16, '#f1bd94'),
);
/**
 * Each bar is turned 24 degrees further than the last, from -20 to 100, and every second one lies
 * 18 lower, so they seem to tumble.
 */
export const bars = picture(
  glow(
    times(6, (i) =>
      at(i * 58, (i % 2) * 18, path('M-28 14L-20 -14H20L28 14Z', yellow.base) + path('M-20 -14H20L16 -4H-16Z', yellow.light), 1, i * 24 - 20),
    ),
  ),
);
export const badge = picture(
  box(-40, -22, 80, 44, white.light, 9) + box(-40, -22, 80, 11, red.base, 5) + write(0, 5, '替班', { size: 30, fill: ink.dark }),
);

/**
 * The cab is on the right, as it drives the way the bike does. The side is drawn closed: hold and
 * door are pictures of their own, so that the door can vanish alone.
 */
export const van = picture(
  shadow(330) +
    path('M-170 -30V-176Q-170 -196 -150 -196H66V-30Z', white.light) +
    path('M66 -30V-166H104Q124 -166 134 -146L154 -98Q172 -92 172 -72V-30Z', green.base) +
    path('M80 -100V-150H104Q114 -150 119 -140L136 -100Z', '#cfeefb') +
    box(-170, -56, 342, 28, green.dark, 8) +
    box(-170, -180, 236, 12, green.base) +
    at(-100, -196, prop('package', 62)) +
    at(-40, -196, prop('package', 50)) +
    at(14, -196, prop('package', 58)) +
    dot(164, -66, 9, yellow.light),
);
/**
 * It is larger than the dark hold on every side, by 4 to the left, right and top and by 2 below,
 * so on the same origin it hides the opening completely.
 */
export const door = picture(
  box(-112, -128, 212, 126, white.light, 6) + box(-92, -106, 172, 68, red.base, 10) + write(-6, -72, '退回西天', { size: 38, fill: white.light }),
);
/** The side of the van is open. */
export const hold = picture(box(-108, -124, 204, 120, ink.dark, 8) + at(-72, -8, prop('package', 62)) + at(-76, -66, prop('package', 40)));
export const napkin = picture(path('M-24 0H24L0 40Z', white.light) + line('M-10 8L0 22L10 8', red.base, 4));
export const sutras = picture(
  times(3, (i) => box(-30 + i * 4, -14 - i * 15, 60, 15, i % 2 ? cream.base : yellow.base, 4) + box(-4 + i * 4, -14 - i * 15, 9, 15, red.base)),
);

/** It has a mind of its own, and a stick. */
export const tail = picture(
  line('M0 0C-4 -22 -16 -36 -36 -32', walnut.dark, 13) +
    line('M-36 -32L-58 -10', wood.dark, 8) +
    oval(-62, -4, 16, 12, wood.light) +
    dot(-36, -32, 9, walnut.dark),
);
/**
 * This stays plain Svg instead of a picture, because MONKEY in bike.tsx hands it to sewnOn.
 */
export const ears = pair(dot(56, -44, 21, walnut.dark) + dot(57, -44, 13, '#f1bd94'));
/** Two of them stand on his head, and the wind takes them. */
export const feather = picture(
  path('M-4 0Q-26 -96 20 -176Q28 -182 28 -172Q16 -90 6 0Z', orange.dark) +
    path('M0 -6Q-10 -96 24 -174Q10 -90 4 -6Z', yellow.light) +
    times(3, (i) => line(`M${-8 + i * 5} ${-60 - i * 36}l15 5`, red.dark, 4)),
);
export const scarf = picture(path('M-13 0H13L30 92L12 84L4 100L-12 86L-24 96Z', red.base) + path('M-13 0H2L8 98L4 100L-12 86L-24 96Z', red.dark));

/**
 * A jagged outline of 22 points as one closed subpath. Odd points lie at 0.94 to 1.06 of r, even
 * ones at 1.16 or 1.26. For the first of HOLES, point 0 is 142 * 1.16 = 165 from the centre, at
 * (25, -50), and point 1 at (-4, -90). Nothing is random, so the same r gives the same edge again,
 * and gate relies on that.
 */
const hole = (x: number, y: number, r: number): string =>
  `M${Array.from({ length: 22 }, (_, i) => {
    const [turn, far] = [(-i * Math.PI) / 11, r * (i % 2 ? 0.94 + ((i * 7) % 5) * 0.03 : 1.16 + ((i * 5) % 4) * 0.05)];
    return `${Math.round(x + far * Math.cos(turn))} ${Math.round(y + far * Math.sin(turn))}`;
  }).join('L')}Z`;
/** Where a master and his disciple have come through, y down. */
const HOLES = [
  { x: -140, y: -50, r: 142 },
  { x: 160, y: 64, r: 130 },
] as const;
/**
 * Both outlines in one string, which works because each begins with M and ends with Z.
 */
const holes = (grow: number): string => HOLES.map(({ x, y, r }) => hole(x, y, r + grow)).join('');
/**
 * Seven columns and six rows, 100 apart. A stud closer to a centre than 1.5 r is left out, or it
 * would hang in the hole: (-100, -90) is 57 from the first centre, under 213, and goes; (-300,
 * -290) is 288 away and stays.
 */
const studs = times(42, (i) => {
  const [x, y] = [-300 + (i % 7) * 100, -290 + Math.floor(i / 7) * 100];
  return HOLES.some((one) => Math.hypot(one.x - x, one.y - y) < one.r * 1.5)
    ? ''
    : dot(x, y + 4, 21, yellow.dark) + dot(x, y, 20, yellow.base) + dot(x - 5, y - 6, 7, yellow.light);
});
/**
 * With evenodd the holes are really cut out of the red, so the ending's figures, drawn before the
 * gate at x -140 and 160 like HOLES, are seen through them. The second path fills only what lies
 * between the wider and the narrower outline, as a rim of broken wood.
 */
export const gate = picture(
  path(`M-380 -350H380V330H-380Z${holes(0)}`, red.base, 'fill-rule="evenodd"') +
    path(`${holes(9)}${holes(0)}`, wood.light, 'fill-rule="evenodd"') +
    line('M0 -350V-150M0 130V330', red.deep, 9) +
    studs +
    line('M-20 -160l30 -50-14 -40M-250 90l-60 50 20 40M250 -50l60 -60M230 180l40 60', red.deep, 8),
);
export const board = picture(
  box(-400, -74, 800, 150, green.dark) +
    box(-400, 58, 800, 22, yellow.base) +
    box(-190, -70, 380, 124, '#2c4b9a', 12) +
    box(-180, -60, 360, 104, '#3c62bd', 8) +
    write(0, -8, '西天', { size: 86, fill: yellow.light }),
);
export const notice = picture(
  line('M-60 -46L0 -84L60 -46', sand.dark, 6) +
    box(-112, -48, 224, 92, white.light, 10) +
    box(-112, -48, 224, 14, red.base, 6) +
    write(0, 6, '请轻轻敲门', { size: 40, fill: ink.dark }),
);
/**
 * The carpet widens from 300 to 460 towards the viewer, which makes the floor look deep.
 */
export const floor = picture(
  box(-400, 0, 800, 700, yellow.light) +
    box(-400, 0, 800, 16, yellow.dark) +
    path('M-150 16H150L230 700H-230Z', red.base) +
    path('M-132 16H132L206 700H-206Z', red.dark),
);
/**
 * At 800 by 1900 it is larger than the ending's poster node of 700 by 1050, so its edges stay
 * outside.
 */
export const sky = picture(box(-400, -960, 800, 1900, '#ffe6b0'), { shines: false });
/**
 * Remainders and turns of 53 degrees strew them without chance: the second lies at x -224, y 17.
 */
export const splinters = picture(
  times(9, (i) => at(-300 + i * 76, ((i * 37) % 60) - 20, path('M-26 6L-8 -14L24 -8L10 12Z', i % 2 ? red.base : red.dark), 1, i * 53)),
);

/**
 * A full rack and a staff of 420 would be unreadable that small, so these two have drawings of
 * their own; the other entries of the bar are scaled down from what the scene shows.
 */
export const icons = {
  robe: picture(
    at(0, -22, path('M-7 -4H7L30 22L22 36L14 28L18 52H-18L-14 28L-22 36L-30 22Z', yellow.base) + path('M-7 -4L12 40V52H0L-12 8Z', red.base)),
  ),
  staff: picture(at(0, 0, box(-5, -28, 10, 56, red.base, 4) + box(-7, -30, 14, 14, yellow.base, 4) + box(-7, 16, 14, 14, yellow.base, 4), 1, 45)),
};
