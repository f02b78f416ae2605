/** The back door of a zoo, and who would like to be a panda. */
import { picture } from 'art';
import type { BoneName, Held, Sewn } from 'art/figure/types';
import { glow } from 'art/light';
import { mix, TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, box, dot, line, oval, pair, path, type Svg } from 'art/svg';
import { write } from 'art/text';

const { white, ink, mint, green, lime, teal, grey, wood, sand, cream, violet, yellow, orange, red } = TONES;

const bamboo = (x: number, lean: number, h: number): Svg =>
  at(
    x,
    560,
    line(`M0 0V${-h}`, green.base, 26) +
      line(`M-6 0V${-h}`, lime.light, 6) +
      Array.from({ length: Math.floor(h / 110) }, (_, i) => line(`M-15 ${-i * 110 - 60}H15`, green.dark, 6)).join('') +
      [0.35, 0.6, 0.85]
        .map((s, i) =>
          path(`M0 ${-h * s}q${i % 2 ? -70 : 70} -30 ${i % 2 ? -110 : 110} 16q${i % 2 ? 60 : -60} 12 ${i % 2 ? 110 : -110} -16Z`, green.base),
        )
        .join(''),
    1,
    lean,
  );
export const mist = picture(
  glow(
    box(-400, -700, 800, 1400, mint.light) +
      dot(170, -260, 80, cream.light) +
      [0, 1, 2, 3].map((i) => oval(-200 + i * 150, -40 + i * 90, 260, 44, white.light, 'opacity=".5"')).join(''),
  ) +
    bamboo(-250, -4, 1000) +
    bamboo(-190, 3, 860) +
    bamboo(226, 4, 940) +
    bamboo(280, -3, 1040),
);
/** The wall around the window, and the sill. */
export const wall = picture(
  path('M-440 -1000H440V1000H-440ZM-290 -270V310H290V-270Z', mix(teal.base, grey.base, 0.25), 'fill-rule="evenodd"') +
    path('M-310 -290H310V330H-310ZM-290 -270V310H290V-270Z', teal.deep, 'fill-rule="evenodd"') +
    box(-330, 306, 660, 40, wood.base, 8) +
    box(-330, 306, 660, 12, wood.light, 6) +
    box(-250, 364, 340, 66, green.dark, 12) +
    write(-80, 398, '熊猫馆 员工通道', { size: 36, fill: cream.light }) +
    box(-440, 450, 880, 700, wood.dark) +
    box(-440, 450, 880, 24, wood.light),
);
export const shutter = picture(
  box(-290, -600, 580, 584, grey.base) +
    Array.from({ length: 12 }, (_, i) => box(-290, -600 + i * 49, 580, 9, grey.dark)).join('') +
    [-240, -144, -48, 48, 144, 240].map((x) => path(`M${x - 9} -18H${x + 9}L${x} 30Z`, grey.deep)).join('') +
    box(-290, -30, 580, 18, grey.deep, 5),
);
/** Lies open: a real panda, and what is known of this one. */
const file = (known: Svg): Svg =>
  at(
    0,
    0,
    box(-112, -118, 224, 240, sand.dark, 12) +
      box(-102, -108, 204, 222, cream.light, 8) +
      box(-102, -108, 204, 46, green.base, 8) +
      write(0, -85, '熊猫档案', { size: 32, fill: cream.light }) +
      at(0, 54, prop('panda', 106)) +
      known,
    1,
    4,
  );
const known = { size: 46, fill: red.dark } as const;
export const files = [write(0, -30, '没有拉链', known), write(0, -30, '非常安静', known), write(0, -30, '不穿衣服', known)].map((one) =>
  picture(file(one)),
);
export const slot = picture(box(-42, -42, 84, 88, violet.deep, 18) + box(-42, -45, 84, 84, violet.dark, 18));

/** Sewn on: a round hood with ears, and what is round the eyes. The chin is the middle, the crown at -102. */
const head = (art: Svg, isHigh = true) => ({ bone: 'head' as const, art, isHigh });
const ear = (x: number, y: number): Svg => dot(x, y, 25, ink.deep) + dot(x, y + 2, 13, ink.dark);
const hood =
  path('M-66 -40C-78 -130 -40 -146 0 -146C40 -146 78 -130 66 -40C60 -88 40 -98 0 -98C-40 -98 -60 -88 -66 -40Z', white.light) +
  path('M-66 -40C-66 -4 -44 14 -30 18L-44 -10Q-56 -22 -58 -46ZM66 -40C66 -4 44 14 30 18L44 -10Q56 -22 58 -46Z', white.dark);
/** Round an eye, which looks out of it. */
const patch = (x: number): Svg =>
  path(`M${x - 25} -58a25 31 0 1 0 50 0a25 31 0 1 0 -50 0ZM${x - 14} -60a14 19 0 1 1 28 0a14 19 0 1 1 -28 0Z`, ink.deep, 'fill-rule="evenodd"');
const zip =
  line('M0 -84V16', grey.base, 9) +
  line('M-5 -78H5M-5 -64H5M-5 -50H5M-5 -36H5M-5 -22H5M-5 -8H5M-5 6H5', grey.deep, 4) +
  box(-6, -92, 12, 20, yellow.base, 4);
export const PATCHES = head(patch(-22) + patch(22));
export const RUN = head(
  oval(-23, -30, 15, 9, ink.deep, 'opacity=".5"') +
    line('M-28 -40V4M-20 -34V-6M20 -38V8M28 -36V-8', ink.deep, 7) +
    line('M-40 10Q0 26 40 10', ink.base, 6),
);
export const HOOD_SLIPPED = head(hood + ear(52, -130) + line('M-58 -30Q-60 10 -46 22', ink.dark, 3) + ear(-66, 8));
/** Large enough to be found on a wrist: a usual one is no larger than a button. It is six, as the girl can see. */
export const WATCH = {
  bone: 'foreL' as const,
  art: at(
    0,
    24,
    box(-15, -7, 30, 14, orange.deep, 4) +
      dot(0, 0, 17, yellow.dark) +
      dot(0, 0, 12.5, cream.light) +
      line('M2.6 -8.6L0 0', ink.deep, 2.6) +
      line('M0 0L-1.8 5.8', ink.deep, 4),
  ),
  isHigh: true,
};
export const ZIP = { bone: 'chest' as const, art: zip };
export const HOOD_CURLS = head(
  hood +
    ear(-52, -130) +
    ear(52, -130) +
    [-56, -42, -30].map((x, i) => dot(x, -96 - i * 7, 13, violet.base)).join('') +
    dot(-66, -78, 12, violet.base),
);
/** Round each eye, however wide it is open: a panda's patches, in the wrong colour. */
const SHADE = path('M4 -59C7 -82 38 -80 39 -47C39 -22 26 -14 13 -22A14 22 0 1 0 4 -59Z', violet.dark);
export const SHADOW = { bone: 'face' as const, art: pair(SHADE), isHigh: true };
export const WOOL = {
  bone: 'skirt' as const,
  art: at(
    86,
    18,
    dot(0, 0, 30, ink.base) + line('M-20 -12Q0 4 22 -10M-24 4Q0 18 22 8', ink.light, 4) + line('M-26 -30L22 26M26 -30L-20 26', orange.base, 6),
  ),
};
export const HOOD_REAL = head(hood + ear(-50, -126) + ear(50, -126));
/** Where a strap was, all summer. */
export const TAN = {
  bone: 'armL' as const,
  art: box(-13, -10, 26, 36, '#b9774c', 12) + line('M-12 4L12 12', white.light, 8),
  isHigh: true,
};
/** It bursts out of her collar, tuft by tuft: no lace lies like that. */
export const FUR = {
  bone: 'chest' as const,
  art: [-46, 48, -30, 32, -14, 16, 0]
    .map((lean, i) =>
      at(
        lean * 0.34,
        -64,
        path(`M-9 -4Q-9 ${18 + (i % 3) * 5} 3 ${30 + (i % 3) * 7}Q10 20 9 -4Z`, white.light, `stroke="${grey.light}" stroke-width="2"`),
        1,
        -lean,
      ),
    )
    .join(''),
};
/** Arms and legs as black as a panda's. */
const fur = (bones: readonly BoneName[], w: number, h: number, isHigh = false): Sewn[] =>
  bones.map((bone) => ({ bone, isHigh, art: box(-w / 2, -w / 2, w, h + w, ink.deep, w / 2) }));
export const PAWS = [...fur(['foreL', 'foreR'], 24, 26, true), ...fur(['handL', 'handR'], 27, 6, true), ...fur(['shinL', 'shinR'], 27, 40)];
/** What sleeves and a skirt hide of them while she stands. */
export const LIMBS = [...fur(['armL', 'armR'], 24, 30, true), ...fur(['legL', 'legR'], 29, 40)];
/** They slide down when somebody taps them. */
export const glasses = picture(
  line('M-96 0H96', ink.deep, 9) +
    dot(-40, 6, 40, ink.deep) +
    dot(40, 6, 40, ink.deep) +
    oval(-50, -6, 12, 8, violet.light, 'opacity=".8"') +
    oval(30, -6, 12, 8, violet.light, 'opacity=".8"'),
);
/** What looked out of her hood. */
export const curl = picture(
  dot(0, 0, 33, cream.light) +
    line('M-20 -14C-4 -30 22 -20 20 2C18 22 -10 24 -12 6C-13 -8 6 -12 8 2', violet.base, 10) +
    dot(-20, -14, 8, violet.dark),
);
const cup =
  path('M7 8H25L22.6 31Q22.4 32 21 32H11Q9.6 32 9.4 31Z', wood.dark) +
  path('M7 8H23L21 31H11Q9.6 31 9.4 30Z', wood.base) +
  path('M7.8 13H24.4L23.4 23H8.8Z', cream.light) +
  oval(16, 18, 3.4, 4.2, wood.deep) +
  line('M17 14.6Q14.6 18 16.4 21.4', cream.light, 1) +
  box(5, 4, 22, 5, ink.base, 2) +
  box(8, 1, 16, 4, ink.base, 1.6);
/** To go, in a cup that stands out against a white fur. */
export const coffee: Held = { art: cup, size: 84, grip: [23, 25] };
export const coffeeIcon = picture(at(-31, -32, cup, 62 / 32));
/** What her suitcase is full of. */
export const provisions = picture(
  [-46, -14, 20, 52]
    .map((lean, i) =>
      at(
        -36 + i * 24,
        0,
        line('M0 0V-150', green.dark, 17) +
          line('M0 0V-150', lime.base, 11) +
          line('M-8 -70H8M-8 -112H8', green.dark, 5) +
          path('M0 -146q34 -34 66 -18q-26 30 -66 18Z', green.dark) +
          path('M0 -130q-34 -30 -62 -10q26 26 62 10Z', green.base),
        1,
        lean,
      ),
    )
    .join(''),
);
/** Half of its straw has been eaten. */
export const coconut = picture(
  at(0, 0, prop('coconut', 120)) +
    at(
      14,
      -28,
      line('M0 0V-78', green.dark, 24) +
        line('M0 0V-78', lime.base, 17) +
        line('M-13 -26H13M-13 -56H13', green.dark, 6) +
        path('M-14 -74L-10 -100L-4 -84L2 -106L6 -86L13 -96L14 -74Q0 -66 -14 -74Z', cream.light, `stroke="${green.dark}" stroke-width="3"`) +
        path('M10 -56q20 -26 44 -16q-14 24 -44 16Z', green.base),
      1,
      20,
    ),
);
export const onions = picture(
  line('M-30 -60Q0 -92 30 -60', sand.dark, 6) +
    path('M-46 -60H46L34 40H-34Z', sand.base, 'opacity=".85"') +
    line('M-16 -60L-34 -130M0 -60L0 -140M16 -60L34 -126', green.base, 12) +
    line('M-12 -60V10M4 -60V14M18 -60V8', white.light, 11),
);
export const badge = picture(box(-90, -34, 180, 68, red.base, 12) + write(0, 0, '今日熊猫：0', { size: 30, fill: cream.light }));
export const grove = picture([-330, -262, 250, 318].map((x, i) => bamboo(x, i % 2 ? 3 : -3, 1000 + (i % 3) * 90)).join(''));
/** The staff's clock notes everything, to the second. */
export const onDuty = picture(
  box(-190, 0, 20, 620, wood.dark, 6) +
    box(170, 0, 20, 620, wood.dark, 6) +
    box(-270, -110, 540, 220, green.base, 22) +
    box(-252, -94, 504, 188, green.deep, 14) +
    at(-196, 0, prop('panda', 110)) +
    glow(write(48, -44, '到岗 9:00:00', { size: 56, fill: lime.light }) + write(48, 44, '睡着 9:00:03', { size: 56, fill: yellow.light })),
);
export const rock = picture(
  oval(0, 0, 280, 14, green.deep, 'opacity=".4"') +
    path('M-260 0C-250 -80 -150 -110 0 -112C150 -110 250 -80 260 0Z', grey.base) +
    path('M-200 -50C-140 -96 -60 -108 40 -106C-20 -80 -120 -70 -200 -50Z', grey.light),
);
