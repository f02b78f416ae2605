import { picture } from 'art';
import { SKIN, TONES } from 'art/palette';
import { at, box, dot, line, oval, pair, path, times } from 'art/svg';

const { red, coral, ink, yellow, orange, white, sky, wood, walnut, grey } = TONES;

/** 桂香's kitchen: a red rock with a cave in it. (0, 0) is where she stands. */
export const cave = picture(
  path('M-150 30C-150 -60 -120 -150 -70 -190C-40 -212 0 -196 26 -160C60 -150 84 -110 96 -60C130 -40 150 0 160 30Z', red.dark) +
    path('M-150 30C-150 -56 -120 -140 -70 -178C-44 -196 -8 -184 14 -150C-20 -130 -50 -80 -60 30Z', red.base) +
    path('M-104 -120q30 -34 58 -34q-22 26 -34 62ZM-132 -20q8 -40 26 -58q4 40 -4 66Z', coral.dark) +
    path('M-58 6C-62 -70 -40 -118 6 -118C52 -118 72 -70 68 6Z', ink.deep) +
    path('M-40 6C-42 -50 -26 -90 6 -90C38 -90 50 -50 48 6Z', orange.dark, 'opacity=".55"') +
    path('M-150 30C-80 -4 90 -4 160 30Z', red.deep),
);

/** The cloud that 老钱 lives on. */
export const cloud = picture(
  dot(-66, 10, 34, white.light) +
    dot(-22, -2, 42, white.light) +
    dot(30, 2, 40, white.light) +
    dot(70, 14, 30, white.light) +
    box(-96, 8, 192, 36, white.light, 18) +
    dot(-66, 24, 24, sky.light) +
    dot(-20, 22, 30, sky.light) +
    dot(34, 24, 28, sky.light) +
    dot(72, 28, 18, sky.light) +
    path('M-96 28H96Q92 44 78 44H-78Q-92 44 -96 28Z', sky.light),
);

/** Horns on a hairband. */
export const horns = picture(
  line('M-62 40C-60 -50 60 -50 62 40', ink.base, 13) +
    pair(path('M26 -18C22 -60 46 -78 70 -92C78 -54 74 -22 52 -2Z', red.dark) + path('M34 -20C32 -50 50 -66 66 -78C62 -54 58 -34 46 -12Z', red.base)),
);
/** A ring of light. */
export const halo = picture(
  oval(0, 0, 72, 30, yellow.light, 'opacity=".4"') +
    line('M-62 0A62 22 0 0 0 62 0A62 22 0 0 0 -62 0Z', yellow.dark, 15) +
    line('M-62 -3A62 22 0 0 0 62 -3A62 22 0 0 0 -62 -3Z', yellow.base, 10) +
    times(5, (i) => line(`M${-60 + i * 30} ${-44 - (i % 2) * 10}v-14`, yellow.base, 6)),
);

const petals = (x: number, y: number, r: number): string =>
  times(5, (i) => dot(x + r * Math.cos(i * 1.26 - 1.57), y + r * Math.sin(i * 1.26 - 1.57), r * 0.68, white.light)) + dot(x, y, r * 0.5, yellow.base);
/** What granny thinks of as warm: a jacket as round as a ball, with large flowers, and a scarf up to his nose. */
export const PADDED = {
  outfit: 'coat',
  dyes: { main: 'red', second: 'red' },
  sewn: [
    {
      bone: 'chest',
      art:
        oval(0, -26, 96, 62, red.dark) +
        oval(0, -30, 94, 58, red.base) +
        line('M-86 -44Q0 -20 86 -44M-86 -10Q0 14 86 -10', red.dark, 4) +
        petals(-60, -34, 13) +
        petals(60, -34, 13) +
        petals(-34, 4, 11) +
        petals(36, 4, 11),
    },
    {
      bone: 'face',
      art: path('M-58 -22Q0 4 58 -22Q66 4 52 22Q0 44 -52 22Q-66 4 -58 -22Z', TONES.lime.dark) + line('M-50 -2Q0 20 50 -2', TONES.lime.base, 12),
      isHigh: true,
    },
  ],
} as const;

/** From the cave to the cloud. (0, 0) is the middle of its foot. */
export const rainbow = picture(
  [red, orange, yellow, TONES.lime, sky, TONES.violet]
    .map(({ base }, i) => line(`M${-250 + i * 16} 0A${250 - i * 16} ${210 - i * 16} 0 0 1 ${250 - i * 16} 0`, base, 17))
    .join(''),
);

const pole = (h: number): string => line(`M0 0V${-h}`, walnut.dark, 11) + line(`M-2 0V${-h}`, wood.dark, 5);
/** 桂香's gong, on a pole that goes along with him. (0, 0) is the pole's foot. */
export const gongOnPole = picture(
  pole(178) +
    line('M6 -174H-96', walnut.dark, 11) +
    line('M-92 -172V-140M-52 -172V-140', red.dark, 4) +
    dot(-72, -110, 44, yellow.deep) +
    dot(-72, -113, 42, yellow.dark) +
    dot(-72, -113, 33, yellow.base) +
    dot(-72, -113, 14, yellow.light),
);
const hairs = [-30, -20, -8, 6, 20, 30];
/** 老钱's whisk: horsehair on a stick, against demons and dust. (0, 0) is the end of the stick. */
export const whisk = picture(
  pole(124) +
    path('M-12 -118C-44 -150 -30 -196 6 -196C60 -196 76 -130 66 -58C60 -20 40 -10 30 -30C34 -80 30 -118 12 -118Z', grey.light) +
    path('M-10 -122C-38 -150 -26 -190 6 -190C54 -190 68 -130 58 -66C54 -36 42 -26 36 -40C40 -84 34 -122 12 -122Z', white.light) +
    hairs.map((x) => line(`M${x * 0.2 + 4} -180Q${36 + x * 0.5} -150 ${46 + x * 0.3} -${64 - x * 0.3}`, grey.light, 3)).join('') +
    box(-15, -134, 30, 20, yellow.dark, 8) +
    box(-15, -137, 30, 16, yellow.base, 8),
);

/** How the thin robe flutters, and the cold little wind that makes it. (0, 0) is what he sits on. */
export const train = picture(
  path('M10 34C-40 40 -60 12 -104 22C-128 28 -140 14 -164 20C-150 2 -168 -12 -156 -30C-130 -22 -116 -44 -84 -38C-50 -32 -30 -52 10 -44Z', sky.light) +
    path(
      'M10 24C-40 28 -60 2 -100 10C-122 14 -132 4 -150 8C-140 -4 -150 -10 -146 -18C-122 -12 -110 -32 -80 -26C-46 -20 -30 -40 10 -34Z',
      white.light,
    ) +
    line('M-20 -6C-60 2 -90 -14 -128 -4', sky.base, 5) +
    line('M-210 52H-116C-88 52 -88 14 -112 18M-196 76H-70C-40 76 -38 46 -60 46', sky.dark, 8) +
    line('M-232 -52H-170C-146 -52 -146 -84 -168 -80', sky.dark, 8),
);
/** What a miser has saved most of: it reaches the road, and lies on it. (0, 0) is his chin. */
export const longBeard = picture(
  path('M-54 -34C-70 60 -58 140 -92 208Q-60 232 -34 214Q-6 238 22 216Q56 236 112 206Q60 182 58 110C58 60 64 10 54 -34Q0 6 -54 -34Z', white.dark) +
    path('M-50 -34C-64 56 -52 132 -80 200Q-54 218 -32 204Q-6 226 22 206Q54 222 92 202Q52 176 52 106C52 60 60 10 50 -34Q0 10 -50 -34Z', white.light) +
    line('M-26 20Q-34 110 -50 186M0 30Q0 120 -8 196M26 20Q24 120 46 188', white.dark, 5),
);

/** On a head that has a ring of light already. */
export const smallHorns = pair(path('M24 -98C26 -116 38 -122 46 -128C48 -110 46 -98 38 -90Z', red.dark));

/** It comes from behind her back. */
export const hisHand = at(
  -40,
  -34,
  box(-24, -15, 24, 32, sky.dark, 8) +
    times(4, (i) => box(-6, -15 + i * 7.6, 34 - Math.abs(i - 1) * 4, 8.6, i % 2 ? SKIN.tan : SKIN.fair, 4)) +
    oval(-2, 0, 12, 15, SKIN.fair),
  1,
  24,
);
