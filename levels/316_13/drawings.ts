/** A runway at sunset, and a taxi that takes off from it. */
import { picture } from 'art';
import { glow } from 'art/light';
import { TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, box, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';

/**
 * Each tone holds several shades, from light to deep, and most shapes here get their depth by
 * laying one shade of a tone over another.
 */
const { yellow, red, ink, white, cream, sand, grey, green, lime, violet, sky, walnut, teal, orange, blue, pink } = TONES;

/** The runway looks the same after so many units. */
export const TILE = 360;
/**
 * Left edge of the strip. Four tiles reach from -380 to -380 + 4 * 360 = 1060, so after sliding
 * left by a whole tile the strip still ends at 700.
 */
const FROM = -380;
/**
 * Repeats one drawing at -380, -20, 340 and 700. The drawing must not vary with the tile's index,
 * or the jump back after 360 units would show.
 */
const tiles = (draw: (i: number) => Svg): Svg => times(4, (i) => at(FROM + i * TILE, 0, draw(i)));

/**
 * The point given is near the foot: the bulb sits 12 above it. The socket is painted last and
 * hides the lower part of the halo.
 */
const lamp = (x: number, y: number, c: string): Svg =>
  glow(dot(x, y - 12, 17, c, 'opacity=".3"') + dot(x, y - 12, 8, c)) + box(x - 4, y - 5, 8, 12, ink.deep, 2);

/**
 * Everything here has to run on across the seams. Nine tufts 40 apart fill exactly 360, and their
 * three heights repeat evenly within nine. The lamps at 60 and 240 are 180 apart, and the next
 * tile's first lamp at 420 keeps that distance. The dark ground starts at 76, over the last 14
 * units of the grass, so no gap can open between them.
 */
export const runway = picture(
  box(FROM, 0, TILE * 4, 90, green.dark) +
    tiles(() => times(9, (i) => line(`M${i * 40} ${30 + (i % 3) * 16}l-6 -14M${i * 40 + 5} ${30 + (i % 3) * 16}l2 -17`, lime.dark, 5))) +
    box(FROM, 76, TILE * 4, 700, ink.base) +
    box(FROM, 76, TILE * 4, 9, white.dark) +
    tiles(
      () =>
        lamp(60, 72, yellow.light) +
        lamp(240, 72, yellow.light) +
        path('M40 232h170l-16 22H18Z', white.light) +
        times(5, (i) => box(20 + i * 73, 130 + ((i * 37) % 60), 26, 4, ink.dark, 2)),
    ),
  { shines: false },
);

/**
 * Stands on its origin and grows upwards to -330, the top of the red light. The bars of the window
 * are drawn after its glow, so they stay dark against it.
 */
export const tower = picture(
  path('M-24 0L-18 -200H18L24 0Z', white.dark) +
    path('M4 0L6 -200H18L24 0Z', grey.light) +
    box(-30, -10, 60, 10, grey.dark, 3) +
    path('M-40 -200H40L58 -262H-58Z', ink.base) +
    glow(path('M-34 -210H34L48 -254H-48Z', yellow.light)) +
    line('M-14 -210l-5 -44M14 -210l5 -44', ink.base, 5) +
    box(-62, -276, 124, 16, red.base, 6) +
    line('M0 -276v-44', grey.dark, 5) +
    glow(dot(0, -322, 8, red.base)),
);

/**
 * The sock blows to the left and narrows from 50 units at the pole to 24 at its tip. The red bands
 * are laid over the white shape and repeat its outline by hand, so a change to one needs the same
 * change in the other.
 */
export const windSock = picture(
  shadow(40) +
    box(-5, -190, 10, 190, grey.light, 4) +
    path('M0 -188L-122 -170V-146L0 -138Z', white.light) +
    path('M0 -188L-26 -184V-141L0 -138ZM-52 -180L-78 -176V-144L-52 -142ZM-102 -173L-122 -170V-146L-102 -145Z', red.base),
);

/** An ironing board that has got on in the world: it is a wing now. */
export const wing = picture(
  line('M-120 26L40 50M40 26L-120 50', grey.dark, 9) +
    path('M-330 -6Q-338 -22 -318 -24H230Q312 -22 338 -4Q316 18 230 20H-318Q-338 18 -330 -6Z', violet.deep) +
    path('M-330 -12Q-338 -28 -318 -30H230Q312 -28 338 -10Q316 8 230 10H-318Q-338 8 -330 -12Z', violet.light) +
    times(13, (i) => at(-300 + i * 44, i % 2 ? -20 : -2, path('M0 5C-12 -4 -5 -12 0 -6C5 -12 12 -4 0 5Z', pink.base))) +
    path('M120 -22h54q22 6 30 14h-84Z', walnut.dark, 'opacity=".55"'),
);

/**
 * The dark window stays empty, because the fare changes during play and the controller writes it
 * into a node of its own. Each text is placed by its middle: the small flag is 48 wide from 10 and
 * 30 high from -172, which gives 34 and -157.
 */
export const meter = picture(
  shadow(110) +
    line('M34 -118v-34', grey.dark, 8) +
    box(10, -172, 48, 30, red.base, 6) +
    write(34, -157, '有客', { size: 20, fill: white.light }) +
    box(-56, -122, 112, 122, red.dark, 16) +
    box(-56, -126, 112, 118, red.base, 16) +
    box(-46, -110, 92, 48, ink.deep, 8) +
    write(0, -40, '计价器', { size: 24, fill: white.light }) +
    times(3, (i) => dot(-24 + i * 24, -18, 6, yellow.base)),
);

/**
 * The tip points down, 15 * k below the given point, so a heart at 0.8 ends 12 below it.
 */
const heart = (x: number, y: number, k = 1): Svg => at(x, y, path('M0 15C-26 -4 -14 -20 0 -8C14 -20 26 -4 0 15Z', red.base), k);
/** It flies from the aerial, as wide as the car. */
export const pants = picture(
  path('M0 -66Q-90 -84 -186 -62Q-206 0 -196 74Q-150 86 -112 78Q-100 34 -92 22Q-80 40 -76 80Q-30 88 6 66Q12 0 0 -66Z', white.light) +
    path('M0 -66Q-90 -84 -186 -62L-189 -40Q-90 -62 3 -44Z', red.base) +
    path('M-92 22Q-96 -10 -90 -54', 'none', `stroke="${white.dark}" stroke-width="5"`) +
    heart(-150, -8, 1.3) +
    heart(-40, -10, 1.3) +
    heart(-160, 48) +
    heart(-34, 48) +
    heart(-118, 30, 0.8) +
    heart(-70, -30, 0.8),
);
/**
 * Repeats the white cloth, red band and hearts of the pants, so that both look like one garment.
 * The bundle lies to the left of its origin, and the yellow band comes last to run around the
 * outside.
 */
export const rolled = picture(
  path('M4 -22Q-40 -34 -62 -14Q-74 4 -60 18Q-30 30 4 20Z', white.light) +
    path('M4 -22Q-40 -34 -62 -14L-56 -6Q-30 -22 4 -8Z', red.base) +
    heart(-30, 8, 0.8) +
    line('M-22 -28q-8 26 0 54', yellow.dark, 5),
);
/**
 * The foot is at the origin and the tip leans 4 to the left, so the knob is shifted by the same 4.
 */
export const aerial = picture(line('M0 0Q-8 -120 -4 -252', grey.base, 7) + dot(-4, -254, 8, red.base));

/**
 * The origin is the middle of the body, not the top of the cord, which lies 96 above. The tassels
 * are drawn first so that the body hides their upper ends: its lower rim reaches 39 in the middle,
 * and the middle tassel starts at 38.
 */
export const charm = picture(
  line('M0 -96V-44', red.base, 6) +
    path('M-8 -44Q0 -60 8 -44Q0 -34 -8 -44Z', red.base) +
    line('M-14 34v40M0 38v46M14 34v40', red.base, 7) +
    path('M-44 -30Q0 -52 44 -30V24Q0 54 -44 24Z', yellow.dark) +
    path('M-38 -28Q0 -46 38 -28V18Q0 44 -38 18Z', yellow.base) +
    write(0, 0, '平安', { size: 33, fill: red.dark }),
);

/** His dog flies, too. */
export const ticket = picture(
  box(-40, -22, 80, 44, cream.light, 6) + box(-40, -22, 80, 10, orange.base, 4) + write(0, 6, '机票', { size: 27, fill: ink.dark }),
);

/**
 * Hangs 76 units down from its knot before it is turned. A turn near 90 lays it out to the left,
 * and the three different turns fan the ties apart.
 */
const tie = (x: number, y: number, c: string, turn: number): Svg => at(x, y, path('M-8 0h16l-3 12 11 46 -16 18 -16 -18 11 -46Z', c), 1, turn);
/** For three days. */
export const luggage = picture(
  tie(-104, -60, red.base, 70) +
    tie(-100, -92, teal.base, 82) +
    tie(-96, -124, yellow.base, 96) +
    box(-106, -74, 120, 74, walnut.base, 12) +
    box(-106, -74, 120, 16, walnut.light, 8) +
    box(18, -66, 92, 66, teal.dark, 12) +
    box(18, -66, 92, 14, teal.base, 7) +
    box(-92, -136, 96, 62, orange.base, 12) +
    box(-92, -136, 96, 14, orange.light, 7) +
    box(8, -140, 84, 74, blue.dark, 12) +
    box(8, -140, 84, 14, blue.base, 7) +
    box(-66, -190, 118, 54, pink.dark, 14) +
    box(-66, -190, 118, 14, pink.base, 7) +
    at(0, -216, prop('potted-plant', 66)) +
    times(5, (i) => line(`M${-110 + i * 54} 0L${-40 + i * 26} -196`, sand.light, 4, 'opacity=".9"')) +
    times(5, (i) => line(`M${106 - i * 54} 0L${52 - i * 26} -196`, sand.light, 4, 'opacity=".9"')) +
    line('M-112 -2H110', sand.dark, 8),
);

/** The back of the car, and somebody wants to get out of it. */
export const lid = picture(
  path('M-54 16Q-50 -22 -12 -26H50V14Q0 22 -54 16Z', yellow.dark) +
    path('M-54 10Q-50 -28 -12 -32H50V6Q0 14 -54 10Z', yellow.base) +
    path('M-44 -4Q-38 -22 -12 -25H44V-18H-10Q-34 -16 -44 -4Z', yellow.light) +
    box(-14, -10, 30, 10, ink.base, 4),
);
/** Looks out from under the lid. */
export const knob = picture(box(-34, -7, 60, 14, grey.base, 5) + box(-44, -26, 20, 52, ink.base, 7) + box(-58, -19, 16, 38, ink.dark, 6));

/**
 * Starts at the origin and trails 176 units to the left. The dark shape shares the lower edge of
 * the red one but has a lower upper edge, which leaves a lit strip along the top.
 */
export const scarf = picture(
  path('M0 -12Q-40 -34 -84 -14T-176 -16L-170 14Q-130 30 -88 12T0 14Z', red.base) +
    path('M0 2Q-40 -14 -86 4T-172 2L-170 14Q-130 30 -88 12T0 14Z', red.dark),
);
/** What she sews on herself: she is a pilot now. */
export const goggles = (): Svg =>
  line('M-46 0H46', walnut.dark, 9) + pair(dot(19, 0, 17, yellow.dark) + dot(19, 0, 12, sky.light) + dot(15, -4, 4, white.light));

/** Yellow enough for something white to fly before it. */
export const moon = picture(
  glow(
    dot(0, 0, 330, cream.light, 'opacity=".1"') +
      dot(0, 0, 286, cream.light, 'opacity=".16"') +
      dot(0, 0, 250, sand.base) +
      oval(-110, -90, 46, 40, sand.dark, 'opacity=".6"') +
      oval(120, 110, 60, 52, sand.dark, 'opacity=".6"') +
      oval(128, -120, 26, 24, sand.dark, 'opacity=".6"') +
      oval(-70, 140, 34, 30, sand.dark, 'opacity=".6"') +
      oval(-170, 40, 24, 22, sand.dark, 'opacity=".6"'),
  ),
);

/**
 * Small stand-alone versions, 44 to 58 units wide, drawn afresh with fewer details than the large
 * pictures. For the dumbbell only the right-hand weights are written out and pair supplies the
 * left; they start at 13 while the bar runs to 16, so the two overlap without a gap.
 */
export const icons = {
  charm: picture(at(0, 0, path('M-22 -15Q0 -26 22 -15V12Q0 27 -22 12Z', yellow.base) + write(0, 0, '安', { size: 26, fill: red.dark }))),
  pants: picture(
    path('M-27 -20H27L25 22H5L0 2L-5 22H-25Z', white.light) + path('M-27 -20H27V-12H-27Z', red.base) + heart(-13, 6, 0.6) + heart(13, 6, 0.6),
  ),
  tyre: picture(dot(0, 0, 27, ink.deep) + dot(0, 0, 16, grey.light) + dot(0, 0, 6, grey.dark)),
  dumbbell: picture(box(-16, -5, 32, 10, grey.base) + pair(box(13, -19, 9, 38, blue.base, 3) + box(22, -13, 7, 26, blue.dark, 3))),
};

/** Ties things to a wing. */
export const cord = picture(line('M-10 0Q0 -20 -4 -40M10 0Q0 -20 4 -40', sand.light, 5));
/** On the roof, above all hats. */
export const rack = picture(line('M-150 0v34M-60 0v30M40 0v30M120 0v40', grey.dark, 7) + box(-190, -8, 370, 12, grey.base, 6));
/** Of the wind: it looks the same after 720 units. */
export const wind = picture(
  times(2, (i) =>
    times(9, (k) => line(`M${-380 + i * 720 + ((k * 293) % 560)} ${-420 + k * 56}h${110 + ((k * 67) % 90)}`, white.light, 4, 'opacity=".5"')),
  ),
);
