/** Ink on silk: a river town as old as last night. */
import type { Held } from 'art/figure';
import { stained } from 'art/light';
import { type Colour, mix, TONES } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { type PropName, prop } from 'art/props';
import { at, box, clip, dot, flip, line, oval, pair, path, type Svg, times } from 'art/svg';
import { lettering, write } from 'art/text';

const { cream, sand, wood, walnut, ink, grey, red, sky, white } = TONES;

/** Four strengths of one ink. */
export const INK = {
  deep: mix(ink.deep, walnut.deep, 0.6),
  dark: mix(ink.base, walnut.base, 0.7),
  base: mix(grey.dark, walnut.light, 0.6),
  light: mix(grey.base, sand.dark, 0.6),
  pale: mix(grey.light, sand.base, 0.7),
} as const;
export const SILK = { light: cream.light, base: mix(cream.base, sand.light, 0.5), dark: mix(sand.light, cream.dark, 0.5) } as const;
/**
 * This changes the type only and does nothing at run time, so a string that is no colour would
 * pass as well.
 */
const as = (colour: string): Colour => colour as Colour;
/** What people in a picture wear. */
export const CLOTHS = {
  ink: as(INK.base),
  pale: as(SILK.light),
  rust: as(mix(TONES.coral.dark, INK.base, 0.5)),
  moss: as(mix(TONES.mint.dark, INK.base, 0.6)),
  dusk: as(mix(TONES.blue.dark, INK.base, 0.65)),
  deep: as(INK.deep),
} as const;

/** A ready-made thing, painted. */
export const inked = (name: PropName, size: number, by = 0.5): Svg => stained(prop(name, size), INK.base, by);
/** Its spout is over the cup beside her. */
export const teapot: Held = { art: stained(at(16, 16, flip(prop('teapot', 32))), INK.base, 0.7), size: 84, grip: [4, 17], turn: 36 };
/** It is only there to be looked at. */
export const paperFan: Held = { art: stained(at(16, 16, prop('folding-hand-fan', 32)), INK.base, 0.62), size: 128, grip: [18, 17], turn: 70 };
/** From the spout into the cup, with its end at (0, 0). */
export const stream = flat(line('M-8 -34Q0 -32 0 0', TONES.orange.dark, 7));

/**
 * The gradient runs from the top of the shape to its bottom and fades to nothing there, which lets
 * a mountain's foot melt into the mist. A shape uses it as url(#id), so the id must match and be
 * unique within the drawing.
 */
const wash = (id: string, colour: string, from = 0.9): string =>
  `<linearGradient id="${id}" x2="0" y2="1"><stop stop-color="${colour}" stop-opacity="${from}"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></linearGradient>`;
/**
 * (x, y) is the middle of the foot. For x = -250, y = -60, w = 330 and h = 380 the foot runs from
 * -415 to -85, past the edge of the silk, and the ridge passes y = -440 a little left of the
 * middle. The Ts keep the ridge free of kinks.
 */
const peak = (x: number, y: number, w: number, h: number, fill: string): Svg =>
  path(
    `M${x - w / 2} ${y}Q${x - w * 0.3} ${y - h * 0.3} ${x - w * 0.22} ${y - h * 0.62}T${x - w * 0.02} ${y - h}T${x + w * 0.16} ${y - h * 0.7}T${x + w * 0.3} ${y - h * 0.34}T${x + w / 2} ${y}Z`,
    fill,
  );
/**
 * Here w is half the width: at x = -180 a w of 150 covers -330 to -30. The second oval is smaller
 * and lies further right, but ends at the same right edge, since 0.3 and 0.7 of w add up to one.
 */
const mist = (x: number, y: number, w: number): Svg =>
  oval(x, y, w, w * 0.1, SILK.light, 'opacity=".85"') + oval(x + w * 0.3, y + 12, w * 0.7, w * 0.07, SILK.light, 'opacity=".85"');

/**
 * The threads lie from y = -880 to 870, just inside the sheet.
 */
const threads = times(36, (i) => line(`M-360 ${-880 + i * 50}H360`, SILK.dark, 2, 'opacity=".5"'));
/**
 * Both views are painted on this sheet of 728 by 1800 around (0, 0). The sepia layer and the
 * auction hall repeat these numbers, so a new size has to be changed there too.
 */
const silk = box(-364, -900, 728, 1800, SILK.base) + threads;

/** A roof with its ends in the air; (0, 0) is the middle of its lower edge. */
const roof = (w: number, h = 40): Svg =>
  path(
    `M${-w / 2 - 22} -14Q${-w * 0.34} -4 ${-w * 0.24} ${-h}H${w * 0.24}Q${w * 0.34} -4 ${w / 2 + 22} -14Q${w / 2} 8 ${w * 0.4} 6H${-w * 0.4}Q${-w / 2} 8 ${-w / 2 - 22} -14Z`,
    INK.dark,
  ) +
  times(5, (i) => line(`M${(i - 2) * w * 0.09} ${-h + 4}L${(i - 2) * w * 0.19} 2`, INK.light, 3)) +
  box(-w * 0.26, -h - 7, w * 0.52, 10, INK.deep, 5);
/**
 * (0, 0) is the middle of the foot. The roof comes last to cover the tops of wall and posts, and
 * its tips stand out 22 on either side: a house 170 wide needs 214.
 */
const house = (w: number, h: number): Svg =>
  box(-w / 2, -h, w, h, SILK.light) +
  pair(box(w / 2 - 10, -h, 10, h, INK.dark)) +
  line(`M${-w / 2} ${-h * 0.36}H${w / 2}`, INK.base, 5) +
  at(0, -h, roof(w, 52));

/**
 * The storeys are built from the ground up, so each new wall covers the ridge of the roof below
 * it. In reverse order the roofs would cut into the walls above.
 */
const tiers = times(5, (i) => {
  // The widths go 150, 130, 110, 90, 70, while the foot rises by 56 each time, to -224 for the top
  // storey.
  const [w, y] = [150 - i * 20, -i * 56];
  return (
    box(-w / 2 + 10, y - 44, w - 20, 46, SILK.light) +
    pair(box(w / 2 - 18, y - 44, 8, 46, INK.base)) +
    box(-11, y - 32, 22, 32, INK.dark, 10) +
    at(0, y - 40, roof(w, 24))
  );
});

/**
 * The remainder makes the heights uneven but the same on each run: 46, 63, 56, 49, 66, 59.
 */
const reeds = (x: number, y: number): Svg =>
  times(6, (i) => line(`M${x + i * 9} ${y}q${i * 3 - 8} -30 ${i * 5 - 12} -${46 + ((i * 17) % 24)}`, INK.base, 4));
const ripples = times(11, (i) => {
  // Scattered by remainders instead of chance, so that the river looks the same each time. For i =
  // 5 it is 685 % 620 = 65 and 265 % 230 = 35, which puts the ripple at (-265, 305). A ripple is
  // 64 long and x stays below 290, so none runs off the silk.
  const [x, y] = [-330 + ((i * 137) % 620), 270 + ((i * 53) % 230)];
  return line(`M${x} ${y}q16 -8 32 0t32 0`, INK.light, 3.5);
});

/** View one, from the clouds to the river. */
const townArt =
  wash('far', INK.light, 0.8) +
  wash('near', INK.base, 0.8) +
  silk +
  peak(-250, -60, 330, 380, 'url(#far)') +
  peak(60, -90, 300, 320, 'url(#far)') +
  peak(250, -60, 360, 420, 'url(#near)') +
  mist(-180, -150, 150) +
  mist(120, -190, 130) +
  at(252, -138, tiers) +
  mist(250, -118, 150) +
  path('M-364 20Q-200 -20 -40 6T364 -6V210Q200 236 60 214T-364 236Z', SILK.dark) +
  path('M-364 20Q-200 -20 -40 6T364 -6V6Q200 8 -40 18T-364 32Z', INK.light, 'opacity=".6"') +
  at(268, 8, house(170, 130)) +
  at(-160, 12, house(190, 150)) +
  ripples +
  path('M-364 236Q-200 210 -70 226Q-30 250 -90 290T-364 330Z', SILK.dark) +
  line('M-364 332Q-180 320 -90 290T-66 228', INK.light, 5) +
  reeds(-120, 310) +
  reeds(292, 470);
/**
 * The raw drawing keeps a name of its own because the masterpiece shrinks and clips it again; the
 * same goes for the bridge.
 */
export const town = flat(townArt);
/** An arch over the water; (0, 0) is the middle of its way. */
const bridgeArt =
  path('M-190 130Q-150 6 0 0T190 130H130Q110 46 0 44T-130 130Z', SILK.light) +
  line('M-190 130Q-150 6 0 0T190 130', INK.dark, 7) +
  line('M-130 130Q-110 46 0 44T130 130', INK.dark, 5) +
  times(7, (i) => line(`M${(i - 3) * 44} ${Math.abs(i - 3) ** 2 * 7.6 + 2}v-34`, INK.dark, 6)) +
  line('M-150 44Q-100 -26 0 -32T150 44', INK.dark, 6);
export const bridge = flat(bridgeArt);
/**
 * The middle strand, i = 7, hangs straight from the highest point, and the others lean outwards
 * the further they are from it, by up to 14 at either end. They come last and so hang in front of
 * the trunk.
 */
export const willow = flat(
  path('M-30 0Q-14 -120 -34 -210Q-40 -270 -10 -300L14 -290Q0 -250 6 -200Q4 -100 34 0Z', INK.dark) +
    line('M-6 -214Q60 -236 172 -214', INK.dark, 13) +
    times(15, (i) =>
      line(
        `M${-110 + i * 16} ${-300 + Math.abs(i - 7) * 7}q${(i - 7) * 3} 60 ${(i - 7) * 2} ${70 + ((i * 31) % 60)}`,
        i % 2 ? INK.base : INK.light,
        5,
      ),
    ),
);
export const moon = flat(dot(0, 0, 48, SILK.light) + dot(0, 0, 48, white.light, 'opacity=".5"'));
export const tape = flat(at(22, -40, box(-30, -9, 60, 18, sky.dark, 2), 1, 30));

/** View two: tea for those who have time. */
const lattice = times(7, (i) => line(`M${-60 + i * 70} -470V-250M-60 ${-470 + i * 36}H364`, INK.light, 4));
/**
 * Painted from back to front. The pale wall begins where the lattice ends, at y = -250, and the
 * floor covers the threads below 70. The floorboards are 110 apart at the wall and 230 at the
 * front, which gives the room its depth.
 */
export const parlour = flat(
  silk +
    lattice +
    box(-364, -250, 728, 320, SILK.light, 0, 'opacity=".6"') +
    line('M-364 70H364', INK.dark, 7) +
    path('M-364 70H364V900H-364Z', SILK.dark) +
    times(6, (i) => line(`M${(i - 2.5) * 110} 70L${(i - 2.5) * 230} 900`, INK.light, 4)) +
    line('M-330 -900V70M330 -900V70', INK.dark, 24) +
    box(30, -206, 290, 14, INK.dark, 5) +
    line('M60 -192v34M290 -192v34', INK.dark, 8),
);
/**
 * Nothing clips the view to the pane, so whoever passes one must keep it within a radius of 70.
 * The curtains of the round window just do: their corner at (-62, -32) is 69.8 from the middle.
 */
const sash = (view: Svg): Svg => dot(0, 0, 82, INK.deep) + dot(0, 0, 70, SILK.light) + view;
const beckoning = inked('waving-hand', 92, 0.3);
export const roundWindow = flat(
  sash(
    beckoning +
      path('M-62 -32Q-40 10 -52 46Q-78 0 -62 -32Z', red.dark, 'opacity=".55"') +
      path('M62 -32Q40 10 52 46Q78 0 62 -32Z', red.dark, 'opacity=".55"'),
  ),
);
export const wayOut = flat(
  sash(
    line('M-56 28Q-30 -16 0 -18T56 28', INK.dark, 8) +
      line('M-30 30Q-20 8 0 8T30 30', INK.dark, 5) +
      line('M-44 46h34M6 50h36', INK.light, 5) +
      oval(-26, -42, 22, 8, INK.light),
  ),
);

export const picture = flat(
  box(-64, -110, 128, 220, INK.light, 4) +
    box(-52, -92, 104, 184, SILK.light, 3) +
    write(0, -10, '静', { size: 84, fill: INK.deep }) +
    pair(box(64, -116, 14, 16, INK.deep, 4)) +
    box(-70, -114, 140, 12, INK.deep, 5) +
    box(-70, 102, 140, 12, INK.deep, 5),
);

/** Seals, each angrier than the one before. */
lettering('假又还也更太好真全到家');
/**
 * This gives back raw drawing instead of a finished picture, because the seal on the forehead has
 * to be placed and shrunk once more.
 */
const sealArt = (words: string, angry: number): Svg => {
  // Each step of anger adds 5 units, and long words set a minimum: the tenth seal with three
  // characters measures 134, but the same words as the first would get 114 instead of 89.
  const size = Math.max(84 + angry * 5, words.length * 38);
  const [w, h] = [size, size];
  // Three boxes inside each other leave a pale ring 4 wide. A single character is divided by 1.25
  // instead of 1 so that it keeps clear of the ring: at 89 wide it is 53.6 high. Odd numbers tilt
  // by -8 and even ones by 7, so neighbours in the row never lean alike.
  return at(
    0,
    0,
    box(-w / 2, -h / 2, w, h, red.base, 9) +
      box(-w / 2 + 6, -h / 2 + 6, w - 12, h - 12, SILK.light, 5) +
      box(-w / 2 + 10, -h / 2 + 10, w - 20, h - 20, red.base, 4) +
      write(0, 0, words, { size: (w - 22) / Math.max(1.25, words.length), fill: white.light }),
    1,
    angry % 2 ? -8 : 7,
  );
};
export const seal = (words: string, angry: number) => flat(sealArt(words, angry));
export const onForehead = at(0, -88, sealArt('真', 1), 0.4);
export const smear = flat(
  path('M-50 6Q-40 -20 -4 -12T52 -8Q40 18 6 12T-50 6Z', INK.base, 'opacity=".5"') + line('M-40 12Q0 0 44 6', INK.dark, 6, 'opacity=".4"'),
);
/**
 * Four characters take about 116 of the 144 units inside; a fifth would touch the edge.
 */
export const plaque = (words: string) =>
  flat(box(-78, -24, 156, 48, INK.deep, 6) + box(-72, -18, 144, 36, wood.base, 4) + write(0, 0, words, { size: 29, fill: INK.deep }));
lettering('百年老店昨晚开业宋无名氏阿强画静');
/**
 * Written downwards, 34 units to a character, with the red seal after the last: two characters
 * stand at 0 and 34, and the seal begins at 56.
 */
export const signature = (words: string) =>
  flat(
    times(words.length, (i) => write(0, i * 34, words[i] ?? '', { size: 32, fill: INK.deep })) +
      box(-18, words.length * 34 - 12, 36, 36, red.dark, 5),
  );
export const rod = flat(
  box(-364, -16, 728, 32, walnut.deep, 10) + box(-364, -16, 728, 10, walnut.base, 5) + pair(box(340, -24, 40, 48, TONES.yellow.dark, 8)),
);
/**
 * It is opaque in itself and covers the whole sheet; the teahouse lays it on with a blend so that
 * what is beneath shows through.
 */
export const sepia = flat(box(-364, -900, 728, 1800, mix(sand.light, cream.base, 0.5)));
/** For words about a find. */
export const strip = flat(box(-180, -34, 360, 68, red.dark, 12) + box(-173, -28, 346, 56, SILK.light, 8));

/** All of it on one scroll, hung up; (0, 0) is its middle. */
export const masterpiece = flat(
  box(-236, -330, 472, 660, walnut.base, 6) +
    clip(box(-212, -290, 424, 580, INK.deep), at(0, 20, townArt, 0.62) + at(98, 166, bridgeArt, 0.62)) +
    box(-260, -344, 520, 26, walnut.deep, 10) +
    box(-260, 318, 520, 26, walnut.deep, 10),
);
/**
 * The floor comes after the curtain and the beam of light, and hides where both end, at y = 400
 * and 520.
 */
export const hall = flat(
  box(-364, -900, 728, 1800, red.deep) +
    times(11, (i) => path(`M${-364 + i * 68} -900h34q14 700 -6 1300h-34Z`, red.dark)) +
    path('M-60 -900H60L330 520H-330Z', TONES.yellow.light, 'opacity=".28"') +
    box(-364, 300, 728, 700, walnut.base) +
    box(-364, 300, 728, 14, walnut.light),
);
