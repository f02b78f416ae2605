/*
 * Draws the level's own art as SVG strings, built once when the module loads. Small helpers return
 * fragments that are joined with +, and what comes later is painted on top. picture or dusky then
 * makes the result fit for a Sprite, dusky after an evening tint, while the Held constants keep
 * raw art for a Figure to hold. Things before and after their repair share fragments such as leaf,
 * face and pot, so a change to one of these shows in both. Negative y is up here, but down in the
 * scene.
 */
import { picture } from 'art';
import type { Held } from 'art/figure';
import { tint } from 'art/light';
import { mix, ROLE, TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, box, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';
import { note as banknote } from 'art/things/home-parts';

const { white, grey, wood, walnut, yellow, red, sand, cream, ink, sky, lime, coral, pink } = TONES;

/** It is evening in the whole flat. */
const dusky = (art: Svg) => picture(tint(art, 'evening', 0.7));

/** 大勇 mends everything with it. */
const strip = (x: number, y: number, w: number, turn: number): Svg =>
  at(
    x,
    y,
    path(`M${-w / 2} -10l5 4 -5 4 5 4 -5 4 5 5H${w / 2}l-5 -5 5 -4 -5 -4 5 -4 -5 -4Z`, yellow.base) + box(-w / 2 + 8, -9, w - 16, 5, yellow.light),
    1,
    turn,
  );
/**
 * Both strips turn about (x, y), which is therefore the middle of the cross. w is the length of
 * one strip, not the width of the whole.
 */
const crossed = (x: number, y: number, w = 62): Svg => strip(x, y, w, 38) + strip(x, y, w, -34);
export const tape = picture(crossed(0, 0));
export const shortTape = picture(strip(0, 0, 58, -12));

/** One of ten. */
export const note = picture(banknote(0, 0, 164));
/** Goes round all that he has saved, until nothing is left of it. */
const paperBand = (words: Svg) =>
  picture(
    box(-98, -19, 196, 44, ROLE.shade, 6, 'opacity=".25"') + box(-98, -23, 196, 44, cream.dark, 6) + box(-98, -23, 196, 39, cream.light, 6) + words,
  );
export const band = paperBand(write(0, -4, '省下的一万', { size: 32, fill: red.dark }));
export const spent = paperBand(write(0, -4, '全花光了！', { size: 32, fill: red.dark }));

/** Whoever sits down gets up again at once. */
const coil = times(7, (i) => `${i ? 'L' : 'M'}${i % 2 ? 19 : -19} ${-i * 15}`);
/**
 * Seven points climb in steps of 15 while x flips between -19 and 19: M-19 0, L19 -15, and so on
 * up to L-19 -90. A last stroke returns to the middle at -106, where the knob covers the end. The
 * thin white copy, moved by (-1, -2), makes the wire look round.
 */
export const spring = picture(
  line(`${coil}L0 -106`, grey.deep, 11) + at(-1, -2, line(`${coil}L0 -106`, white.light, 5)) + dot(0, -108, 10, grey.deep),
);
export const books = dusky(at(0, -26, prop('books', 60)));
export const cushion = dusky(
  path('M-56 -62Q0 -82 56 -62Q66 -30 56 2Q0 18 -56 2Q-66 -30 -56 -62Z', yellow.dark) +
    path('M-54 -66Q0 -84 54 -66Q62 -34 52 -6Q0 8 -52 -6Q-62 -34 -54 -66Z', yellow.base) +
    path('M0 -22C-34 -44 -14 -66 0 -50C14 -66 34 -44 0 -22Z', red.base),
);

/** Hangs down from far above. */
export const shoelace = picture(line('M0 -760V0', white.light, 6) + line('M-4 -4q-26 -18 -4 -22t8 22q22 -20 8 -24t-12 24', white.light, 5));
export const cord = picture(box(-3, -760, 6, 762, grey.deep));

/** A wire one, bent into an aerial. */
const hanger: Held = {
  art: line('M16 12V9q0 -2 2 -2.6T19.6 3.4 16 2 13 4.4', grey.deep, 1.7) + line('M16 12L30 22H2Z', grey.deep, 1.9),
  size: 92,
  grip: [16, 23],
};
/** 大勇 receives everything. */
export const FATHER = { hat: 'colander', hold: { L: hanger, R: hanger } } as const;
/** Always ready. */
const bottle: Svg =
  line('M8 -92Q44 -96 40 -58L37 -40', ink.base, 7) +
  path('M30 -44H45L50 -14H26Z', ink.deep) +
  box(-24, -82, 48, 82, red.dark, 15) +
  box(-24, -82, 38, 82, red.base, 15) +
  box(-17, -74, 7, 50, white.light, 4, 'opacity=".6"') +
  box(-9, -96, 18, 18, ink.deep, 4) +
  line('M-20 -102L16 -96', ink.base, 8) +
  dot(2, -36, 17, white.light) +
  at(2, -36, prop('fire', 26));
/**
 * The bottle stands on its origin and is about 100 high. Scaled by 0.3 and moved to (16, 31) it
 * fits the small space that the other held things are drawn in: its top line at -102 comes to 31 -
 * 30.6 = 0.4. The grip is given in that space, after scaling.
 */
export const extinguisher: Held = { art: at(16, 31, bottle, 0.3), size: 112, grip: [16, 19] };
/** It has earned it. */
export const atRest = picture(
  shadow(64) +
    bottle +
    box(-25, -72, 22, 15, ink.deep, 6) +
    box(3, -72, 22, 15, ink.deep, 6) +
    line('M-6 -67H6M-20 -69l6 6M8 -69l6 6', grey.light, 3),
);

/** How well one receives there. */
const bars = (lit: number) =>
  picture(
    path('M-62 -58q0 -16 16 -16H46q16 0 16 16v34q0 16 -16 16H14L0 8 -14 -8H-46q-16 0 -16 -16Z', ROLE.shade, 'opacity=".3"') +
      path('M-62 -62q0 -16 16 -16H46q16 0 16 16v34q0 16 -16 16H14L0 4 -14 -12H-46q-16 0 -16 -16Z', white.light) +
      at(-34, -45, prop('satellite-antenna', 42)) +
      times(4, (i) => box(-6 + i * 15, -30 - i * 10, 11, 10 + i * 10, i < lit ? lime.dark : white.deep, 3)),
  );
/**
 * The names follow the order of the array, so both have to change together. Bar i is lit while i <
 * lit, so bars(2) lights the first two of four. Each bar ends at -20: the fourth starts at -60 and
 * is 40 high.
 */
export const [noBars, oneBar, twoBars, allBars] = [bars(0), bars(1), bars(2), bars(4)];

/** Keeps half of the weather out. */
export const pizzaBox = dusky(
  box(-54, -58, 108, 116, sand.dark, 5) +
    box(-50, -56, 100, 108, sand.base, 4) +
    at(0, -6, prop('pizza', 70)) +
    write(0, 38, '披萨', { size: 22, fill: red.dark }),
);
export const umbrella = dusky(
  line('M0 -78V66q0 14 13 14t13 -14', walnut.dark, 8) +
    path('M-92 0Q-86 -84 0 -84T92 0Q76 -14 60 0Q46 -14 30 0Q14 -14 0 0Q-14 -14 -30 0Q-46 -14 -60 0Q-76 -14 -92 0Z', red.base) +
    path('M-60 0Q-48 -70 0 -84Q-20 -50 -30 0Q-46 -14 -60 0ZM60 0Q48 -70 0 -84Q20 -50 30 0Q46 -14 60 0Z', white.light) +
    line('M0 -84v-10', walnut.dark, 7),
);
/** Right under the sill, so that one steps out rather than falls. */
const flower = (x: number, y: number, colour: string): Svg =>
  line(`M${x} ${y}v22`, lime.deep, 4) +
  times(5, (i) => dot(x + 7 * Math.cos(i * 1.26), y + 7 * Math.sin(i * 1.26), 5.4, colour)) +
  dot(x, y, 4.4, yellow.base);
/**
 * Twelve tufts start at -108 and lie 19 apart, so the last spans 101 to 111 and stays on the hill,
 * which ends at 112. The flowers leave x 46 and x 4 free, where Window has the father before and
 * after its repair.
 */
export const garden = dusky(
  path('M-112 40Q-60 18 0 28T112 24V80H-112Z', lime.dark) +
    times(12, (i) => path(`M${-108 + i * 19} 40l5 -20 5 20Z`, lime.base)) +
    flower(-92, 14, pink.base) +
    flower(-66, 24, white.light) +
    flower(96, 12, coral.base),
);
/**
 * Only the right half is written out, and pair mirrors it. The cloth's inner edge runs from 92 at
 * the rod to 122 at the tie; as the window is 220 wide, the view stays open.
 */
export const curtains = dusky(
  box(-168, -146, 336, 12, walnut.base, 6) +
    pair(
      dot(168, -140, 11, walnut.dark) +
        path('M158 -134H92Q98 -30 122 24H150Q158 -20 158 -134Z', coral.base) +
        path('M142 -134H122Q126 -30 134 24H144Q146 -30 142 -134ZM106 -134H92Q98 -30 122 24Q108 -30 106 -134Z', coral.dark) +
        path('M120 26H152L160 132H104Z', coral.base) +
        path('M132 26H142L138 132H124Z', coral.dark) +
        box(114, 16, 42, 14, yellow.base, 7),
    ),
);
export const slippers = dusky(at(-17, 0, prop('thong-sandal', 44), 1, -8) + at(17, 3, prop('thong-sandal', 44), 1, 8));

/** The frame stays; the leaf can be hung upside down. */
const [W, H] = [140, 322];
const doorFrame: Svg =
  path(`M${-W / 2 - 17} 0V${-H - 5}q0 -12 12 -12H${W / 2 + 5}q12 0 12 12V0H${W / 2}V${-H}H${-W / 2}V0Z`, white.light) +
  box(-W / 2, -H, W, H, ROLE.inside);
/**
 * It reaches from the floor at 0 up to -H, so a mirror on y that is moved by -H lands in the same
 * opening: -322 becomes 0, and 0 becomes -322.
 */
const leaf: Svg =
  box(-W / 2, -H, W, H, wood.base, 4) +
  box(-W / 2, -H, 7, H, wood.light, 3) +
  box(-48, -H + 24, 96, 130, wood.dark, 9) +
  box(-44, -H + 30, 88, 122, mix(wood.base, wood.light, 0.4), 7);
/** For the cat. */
const flap = (art: Svg): Svg =>
  path('M-38 -14V-64Q-38 -102 0 -102T38 -64V-14Z', wood.deep) + path('M-30 -20V-64Q-30 -94 0 -94T30 -64V-20Z', ROLE.inside) + art;
const cat: Svg = at(0, -48, prop('cat-face', 56));
/** Luck comes to whoever hangs it upside down. */
const luck = (y: number, turn: number): Svg =>
  at(0, y, box(-29, -29, 58, 58, red.dark, 3) + box(-25, -25, 50, 50, red.base, 2), 1, 45) +
  at(0, y, write(0, 0, '福', { size: 40, fill: yellow.light }), 1, turn);
/**
 * Only the leaf and an empty flap are mirrored, as whatever is in that group stands on its head.
 * The cat and the sign are added afterwards, upright. The flap's opening, 20 to 94 above the floor
 * on the mended door, lies at 228 to 302 here, and the cat looks out at 322 - 56 = 266.
 */
export const doorUpsideDown = dusky(
  doorFrame +
    at(0, -H, leaf + flap(''), [1, -1]) +
    at(0, -H + 56, prop('cat-face', 56)) +
    luck(-58, 0) +
    // the ladle that one eats soup with; its tape hides none of its bowl
    at(
      42,
      -144,
      line('M0 -34V28', grey.dark, 9) +
        line('M-2 -32V26', grey.light, 3) +
        path('M-18 26H18Q18 52 0 52T-18 26Z', grey.dark) +
        oval(0, 27, 18, 6, grey.light),
      1.6,
    ) +
    at(0, 0, crossed(42, -174, 46)),
);
/**
 * The sign keeps its spot on the leaf: it was 58 above the floor and is now 58 below the top, at
 * 58 - 322 = -264. The 180 turns only the character, which is meant to hang upside down.
 */
export const door = dusky(
  doorFrame +
    leaf +
    flap(cat) +
    luck(58 - H, 180) +
    box(38, -178, 18, 52, yellow.dark, 8) +
    box(20, -160, 32, 12, yellow.base, 6) +
    box(22, -159, 26, 4, yellow.light, 2),
);

/** Where the hole was. */
const drape: Svg =
  path('M-58 -50H2Q-2 0 -4 50H-58Z', red.base) +
  path('M-46 -50h9q1 50 -3 100h-8ZM-22 -50h9q-1 50 -3 100h-8Z', red.dark) +
  box(-58, 42, 55, 8, yellow.base);
/**
 * Each drape passes the middle by 2 at the top and stops 4 short of it at the hem, so the pair
 * closes above and parts a little below. The four scallops of 32 fill the 128 of the stage and
 * come later, to hide the upper edge of the drapes.
 */
export const theEnd = dusky(
  box(-76, -62, 152, 136, ROLE.shade, 8, 'opacity=".25"') +
    box(-76, -68, 152, 136, yellow.dark, 8) +
    box(-76, -68, 152, 128, yellow.base, 8) +
    box(-64, -56, 128, 112, red.deep, 4) +
    pair(drape) +
    times(4, (i) => path(`M${-64 + i * 32} -56h32v12q-16 18 -32 0Z`, i % 2 ? red.dark : red.light)) +
    write(0, 8, '剧终', { size: 46, fill: white.light, rim: red.deep, rimWidth: 8 }),
);
export const seedInHand: Held = {
  art: path('M16 3Q27 16 16 27Q5 16 16 3Z', ink.dark) + line('M16 8V22M12 12V19M20 12V19', white.base, 1.8),
  size: 30,
  grip: [16, 26],
};

/** 哼哼 has a show. */
const stage: Svg = box(-122, -76, 244, 152, sky.base) + path('M-122 30Q-40 6 30 24T122 18V76H-122Z', lime.dark) + dot(-84, -42, 18, yellow.light);
const pig = (size: number): Svg => at(0, 14, prop('pig-face', size));
export const show = picture(stage);
export const star = picture(
  path('M-46 76Q-50 22 0 22T46 76Z', pink.dark) + at(0, -8, prop('pig-face', 104)) + path('M-34 54Q0 74 34 54L38 66Q0 88 -38 66Z', red.base),
);
/**
 * Grows upwards from its root at the origin. Television paints it between the stage and the star,
 * so the root lies behind the pig's body while it sways.
 */
export const trotter = picture(path('M-11 0Q-15 -44 -8 -58H10Q16 -44 12 0Z', pink.dark) + path('M-9 -50H11L8 -66H2L1 -58 -1 -66H-7Z', pink.deep));
/** And so has somebody else. */
export const onAir = picture(
  box(-108, -60, 68, 30, red.base, 7) +
    dot(-95, -45, 5, white.light) +
    write(-68, -45, '直播', { size: 21, fill: white.light }) +
    box(-117, 32, 234, 36, red.dark) +
    box(-117, 32, 234, 5, yellow.base) +
    write(0, 52, '人形天线', { size: 27, fill: white.light }),
);
/**
 * Remainders scatter the flecks, not chance, so the picture is the same each time. For 160 by 104,
 * fleck 1 gets x = -80 + 37 % 150 = -43 and y = -52 + 64 % 98 = 12. Keep w above 10 and h above 6,
 * since a divisor of 0 gives NaN.
 */
const noise = (w: number, h: number): Svg =>
  box(-w / 2, -h / 2, w, h, grey.deep) +
  times(150, (i) =>
    box(-w / 2 + ((i * 37) % (w - 10)), -h / 2 + ((i * 53 + (i % 7) * 11) % (h - 6)), 6 + (i % 3) * 4, 5, i % 2 ? white.light : grey.light),
  );
/**
 * Has the size of halfShow, which takes its place. It is 24 wider than the opening in the
 * cardboard, so no edge shows although Television sets it 10 to the left.
 */
export const snow = picture(noise(160, 104));
export const halfShow = picture(
  box(-80, -52, 160, 104, sky.base) +
    path('M-80 24Q-20 8 80 20V52H-80Z', lime.dark) +
    pig(80) +
    times(7, (i) => box(0, -52 + i * 15, 80, 8, i % 2 ? white.light : ink.base)) +
    times(4, (i) => box(-80, -44 + i * 28, 80, 3, white.light, 0, 'opacity=".5"')),
);
/** A carton with a hole in it, and knobs drawn with a pencil. */
export const cardboard = dusky(
  path('M-104 -72H104V66H-104ZM-80 -52V52H56V-52Z', sand.dark, 'fill-rule="evenodd"') +
    path('M-104 -72H104V-64H-104Z', sand.light) +
    dot(80, -34, 13, sand.light) +
    line('M80 -34l6 -8', walnut.base, 4) +
    dot(80, 0, 13, sand.light) +
    line('M80 0l-8 -4', walnut.base, 4) +
    line('M70 26h20M70 36h20M70 46h20', walnut.base, 3) +
    crossed(84, 56, 50),
);

/** One leg is missing. */
const leg = (x: number, h: number, c: string, w = 16): Svg => path(`M${x - w / 2} ${-h}h${w}l-2 ${h}h${4 - w}Z`, c);
const tableTop = (w: number, y: number): Svg =>
  path(`M${-w / 2 + 20} ${y - 36}H${w / 2 - 20}L${w / 2} ${y}H${-w / 2}Z`, wood.light) + box(-w / 2, y - 1, w, 12, wood.dark, 5);
const tableBack = (w: number, y: number): Svg => leg(-w / 2 + 42, -y, wood.deep, 11) + leg(w / 2 - 42, -y, wood.deep, 11);
export const threeLegs = dusky(shadow(220) + tableBack(230, -166) + leg(-95, 166, wood.base) + tableTop(230, -166) + strip(-94, -128, 50, 60));
/** Checked, for a table that somebody eats at. */
const cloth: Svg =
  path(`M-97 -148H97L117 -112V-44${times(6, () => 'q-19.5 16 -39 0')}V-112Z`, red.light) +
  times(6, (i) => path(`M${-99 + i * 39} -112h20v72q-10 6 -20 2Z`, white.light, 'opacity=".75"')) +
  box(-117, -92, 234, 16, white.light, 0, 'opacity=".5"') +
  path('M-97 -148H97L117 -112H-117Z', white.light) +
  path('M-97 -148H97L117 -112H-117Z', red.light, 'opacity=".45"');
/**
 * The legs end at -112, where the front of the cloth begins, and the cloth is painted last to hide
 * their tops. Its hem is six curves of 39, together 234, which is exactly the way from 117 back to
 * -117.
 */
export const fourLegs = dusky(shadow(220) + tableBack(230, -112) + leg(-95, 112, wood.base) + leg(95, 112, wood.base) + cloth);

/**
 * The marks lie 30 degrees apart, and those for i = 0, 3, 6 and 9 are larger. Both clocks use this
 * face.
 */
const face: Svg =
  dot(0, 0, 50, red.base) +
  dot(0, 0, 40, cream.light) +
  times(12, (i) => dot(31 * Math.sin((i * Math.PI) / 6), 31 * Math.cos((i * Math.PI) / 6), i % 3 ? 2 : 3.6, ink.base));
/** A bird comes out when it is time. */
export const cuckooClock = dusky(
  line('M-22 40V104M20 40V88', grey.dark, 4) +
    at(-22, 112, path('M0 -16Q13 0 0 18Q-13 0 0 -16Z', walnut.base)) +
    at(20, 96, path('M0 -16Q13 0 0 18Q-13 0 0 -16Z', walnut.base)) +
    box(-50, -46, 100, 100, walnut.dark, 8) +
    box(-50, -46, 100, 92, walnut.base, 8) +
    path('M0 -98L72 -34 60 -22 0 -74 -60 -22 -72 -34Z', red.dark) +
    path('M0 -104L72 -40 62 -30 0 -84 -62 -30 -72 -40Z', red.base) +
    dot(0, -52, 15, ROLE.inside) +
    at(2, -53, prop('baby-chick', 30)) +
    at(0, 6, face, 0.76),
);
const stick = (turn: number): Svg => at(0, 0, path('M-3.4 14L-2 -56h4L3.4 14Z', walnut.base) + box(-2.6, -10, 5.2, 20, red.base), 1, turn);
/**
 * Hands, pin and tape are all one picture, with the sticks at -4 and 5 degrees, so this clock
 * stays near twelve.
 */
export const deadClock = dusky(face + stick(-4) + stick(5) + dot(0, 0, 5, red.dark) + strip(0, -24, 52, -8));
/**
 * The hands of the mended clock are pictures of their own, so that each can be turned. Both point
 * to twelve and reach 4 past the origin, under the pin.
 */
export const longHand = picture(box(-3, -32, 6, 36, ink.dark, 3));
export const shortHand = picture(box(-3.6, -21, 7.2, 25, ink.dark, 3.6));
export const pin = picture(dot(0, 0, 6, red.dark));

/**
 * The rim reaches up to -70 and the stems of both plants begin at -66, so the pot has to be
 * painted after them to hide where they start.
 */
const pot: Svg =
  path('M-40 -58H40L30 0H-30Z', coral.dark) +
  path('M-40 -58H8L4 0H-30Z', coral.base) +
  box(-46, -70, 92, 18, coral.dark, 6) +
  box(-46, -70, 92, 8, coral.light, 4);
/** It is watered every day. */
export const broomInPot = dusky(
  shadow(92) +
    line('M0 -66V-196', wood.dark, 10) +
    line('M-2 -66V-196', wood.light, 3) +
    path('M-26 -250Q0 -262 26 -250L18 -190H-18Z', sand.dark) +
    line('M-14 -246L-8 -196M0 -250V-196M14 -246L8 -196', sand.deep, 4) +
    box(-19, -200, 38, 12, red.base, 4) +
    pot +
    strip(0, -116, 52, -14),
);
export const blooming = dusky(
  shadow(92) +
    line('M0 -66Q-6 -110 -2 -150M0 -80Q-34 -110 -42 -130M0 -90Q30 -112 44 -146', TONES.green.dark, 8) +
    pair(path('M4 -78Q40 -112 62 -90Q44 -66 4 -78Z', TONES.green.base)) +
    at(-2, -176, prop('sunflower', 4)) +
    at(-4, -176, prop('hibiscus', 78)) +
    at(-46, -146, prop('hibiscus', 54)) +
    at(48, -158, prop('hibiscus', 60)) +
    pot,
);
