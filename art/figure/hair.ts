/** Hair styles. A style is a few outlines on the standard skull (crown at 0,-101; temples at ±47,-55; chin at 0,4). */
import { CLOTH, darker, lighter, TONES } from '../palette';
import { cut, dot, flip, line, oval, pair, path } from '../svg';

export interface HairTones {
  base: string;
  dark: string;
  /** Of what hangs behind the head. */
  back: string;
  light: string;
  ribbon: string;
}
type Art = (h: HairTones, isCovered?: boolean) => string;

export interface HairStyle {
  /** Hairline from the right temple to the left one; the crown is added. */
  line: string;
  /** The outer edge, if it is not the common one. */
  crown?: string;
  /** What hangs behind head and shoulders and swings. */
  back?: string;
  /** Buns, bands and pins: `high` behind the crown, `front` over the fringe, `sides` swings with the back. */
  high?: Art;
  /** What takes the place of `high` under a hat. */
  low?: Art;
  front?: Art;
  sides?: Art;
  /** The back of the head, seen from behind; without it the crown is closed at the nape. */
  rear?: string;
  /** What lies across it. */
  across?: Art;
  /** Falls over the ears. */
  overEars?: boolean;
}

/** One side of any head lies in the shade. */
const SHADE = 'M110 -170 H34 C26 -132 46 -112 40 -74 L36 10 H110Z';
const CROWN = 'M-50 -42 C-64 -88 -46 -117 2 -117 C46 -117 64 -88 50 -42';
// Hairlines. The LOCK ones let a strand fall before each ear.
const LOCK_R = 'C62 -30 68 -12 61 5 C54 -6 50 -24 45 -46';
const LOCK_L = 'C-50 -24 -54 -6 -61 5 C-68 -12 -62 -30 -50 -42Z';
const FULL = 'C48 -56 48 -66 44 -74 C24 -66 -14 -64 -42 -76 C-47 -66 -48 -56 -50 -42Z';
const FULL_LOCKS = `${LOCK_R} C45 -60 44 -68 41 -74 C24 -66 -14 -64 -40 -75 C-43 -68 -44 -58 -45 -46 ${LOCK_L}`;
const PARTED = 'C49 -58 47 -70 42 -80 C18 -76 -8 -82 -20 -95 C-26 -84 -36 -79 -42 -77 C-47 -66 -48 -54 -50 -42Z';
const SWEPT = 'C48 -60 44 -74 34 -82 C18 -90 -18 -90 -34 -82 C-44 -74 -48 -60 -50 -42Z';
const MIDDLE = 'C49 -52 47 -62 42 -68 C26 -70 10 -80 1 -94 C-8 -80 -26 -70 -42 -68 C-47 -62 -49 -52 -50 -42Z';
const MIDDLE_LOCKS = `${LOCK_R} C44 -58 42 -66 38 -70 C24 -72 10 -80 1 -95 C-8 -80 -24 -72 -38 -70 C-42 -66 -44 -58 -45 -46 ${LOCK_L}`;
const PARTED_LOCKS = `${LOCK_R} C44 -60 42 -70 36 -79 C14 -70 -10 -78 -20 -92 C-25 -78 -32 -71 -40 -66 C-43 -62 -44 -56 -45 -46 ${LOCK_L}`;

/** What is left on a bald head, from before and behind. */
const TEMPLES = 'M50 -34 C56 -52 54 -66 46 -74 C42 -66 44 -50 43 -40Z M-50 -34 C-56 -52 -54 -66 -46 -74 C-42 -66 -44 -50 -43 -40Z';
const WINGS =
  'M49 -30 C52 -44 48 -60 43 -74 C52 -80 58 -88 70 -89 C67 -83 67 -79 69 -76 C75 -76 80 -74 83 -69 C76 -66 73 -60 73 -55 C77 -51 78 -47 78 -42 C68 -44 60 -32 49 -30Z' +
  ' M-49 -30 C-52 -44 -48 -60 -43 -74 C-52 -80 -58 -88 -70 -89 C-67 -83 -67 -79 -69 -76 C-75 -76 -80 -74 -83 -69 C-76 -66 -73 -60 -73 -55 C-77 -51 -78 -47 -78 -42 C-68 -44 -60 -32 -49 -30Z';
const WREATH =
  'M-50 -34 C-57 -56 -54 -70 -44 -80 C-44 -58 -26 -48 0 -48 C26 -48 44 -58 44 -80 C54 -70 57 -56 50 -34 C47 -16 38 -5 24 -3 C16 -2 10 2 0 7 C-10 2 -16 -2 -24 -3 C-38 -5 -47 -16 -50 -34Z';

const NAPE = 'M-47 -50 C-52 -20 -40 -8 -26 -4 L26 -4 C40 -8 52 -20 47 -50Z';
const BOB = 'M-30 -104 C-62 -92 -70 -30 -76 -4 C-70 10 -44 8 -28 4 H28 C44 8 70 10 76 -4 C70 -30 62 -92 30 -104Z';
const LONG =
  'M-30 -104 C-62 -94 -66 -40 -63 6 C-62 30 -66 44 -78 50 C-62 66 -36 62 -20 50 C0 58 20 58 36 50 C50 58 66 52 72 38 C62 34 61 18 62 0 C65 -46 58 -94 30 -104Z';
const WAVY =
  'M-30 -98 C-50 -92 -62 -50 -58 -44 C-66 -34 -54 -22 -63 -4 C-72 16 -56 24 -62 42 C-50 58 -34 46 -22 54 C-8 60 8 60 22 54 C34 46 50 58 62 42 C56 24 72 16 63 -4 C56 -20 66 -34 58 -44 C62 -50 50 -92 30 -98Z';

export const HAIR_STYLES = {
  none: { line: '', crown: '' },
  bald: { line: TEMPLES, crown: '', rear: WREATH },
  strands: {
    line: TEMPLES,
    crown: '',
    front: (h) =>
      path(
        'M-48 -70 C-46 -98 -22 -113 6 -111 C28 -110 44 -102 55 -88 C48 -91 42 -91 37 -90 C41 -87 44 -84 45 -80 C36 -86 28 -89 19 -90 C22 -88 24 -86 25 -83 C0 -99 -28 -94 -48 -70Z',
        h.base,
      ) + line('M-28 -96 C-12 -105 10 -105 28 -99', h.light, 2.4),
    rear: WREATH,
    across: (h) =>
      path(
        'M50 -62 C50 -96 28 -112 -6 -111 C-28 -110 -44 -102 -57 -84 C-50 -88 -44 -89 -39 -88 C-44 -84 -47 -80 -48 -75 C-36 -86 -22 -92 -4 -92 C20 -92 38 -80 50 -62Z',
        h.base,
      ) +
      line('M46 -66 C34 -84 -16 -92 -43 -68 M46 -62 C32 -72 -10 -78 -38 -60', h.base, 5) +
      line('M28 -96 C12 -105 -10 -105 -28 -99', h.light, 2.4),
  },
  /** Gone on top, and flying off at the sides. */
  wings: { line: WINGS, crown: '', rear: `${WREATH} ${WINGS}` },
  crew: {
    crown: 'M-48 -50 C-54 -84 -38 -106 0 -106 C38 -106 54 -84 48 -50',
    line: 'C46 -62 44 -72 36 -80 C16 -84 -16 -84 -36 -80 C-44 -72 -46 -62 -48 -50Z',
  },
  short: {
    crown: 'M-50 -42 C-62 -76 -58 -104 -30 -114 C-28 -128 -14 -138 2 -134 C-6 -130 -8 -122 -2 -118 C42 -122 66 -90 50 -42',
    line: PARTED,
  },
  tousled: {
    crown: 'M-50 -42 C-60 -74 -52 -96 -34 -104 L-26 -112 L-16 -109 L-2 -117 L6 -110 L22 -114 L26 -106 C50 -98 60 -74 50 -42',
    line: 'C47 -56 46 -62 42 -70 L34 -62 L26 -74 L14 -62 L4 -76 L-10 -63 L-18 -76 L-30 -62 L-40 -72 C-46 -62 -47 -56 -50 -42Z',
  },
  spiky: {
    crown:
      'M-50 -42 C-56 -62 -58 -74 -63 -88 L-46 -92 L-47 -112 L-27 -108 L-16 -130 L0 -114 L19 -132 L27 -110 L47 -114 L46 -94 L63 -90 C58 -74 56 -62 50 -42',
    line: SWEPT,
  },
  /** A pudding bowl, from which a bean sprouts. */
  bean: {
    crown: 'M-54 -36 C-68 -88 -48 -118 0 -118 C48 -118 68 -88 54 -36',
    line: 'C50 -46 50 -62 46 -74 C24 -70 -24 -70 -46 -74 C-50 -62 -50 -46 -54 -36Z',
    high: (h) =>
      path(
        'M-10 -112 C-5 -122 -5 -129 -8 -133 C-22 -128 -33 -136 -35 -150 C-21 -153 -8 -148 -3 -138 C0 -153 14 -162 31 -159 C31 -143 18 -133 4 -133 C2 -127 3 -120 9 -112Z',
        h.base,
      ),
  },
  /** A wave that breaks over the forehead. */
  quiff: {
    crown: 'M-50 -42 C-58 -64 -60 -80 -54 -92 C-66 -120 -30 -142 10 -138 C38 -146 70 -130 66 -106 C63 -94 58 -90 50 -88 C56 -72 54 -58 50 -42',
    line: 'C48 -62 47 -76 42 -84 C20 -76 -12 -80 -32 -94 C-36 -80 -46 -62 -50 -42Z',
  },
  curtains: {
    line: 'C51 -48 50 -56 46 -60 C40 -58 34 -60 30 -64 C16 -72 6 -82 1 -94 C-4 -82 -14 -72 -28 -64 C-34 -60 -40 -58 -46 -60 C-50 -56 -51 -48 -50 -42Z',
  },
  /** Three to seven, with a ruler. */
  parted: {
    line: 'C50 -50 48 -60 44 -66 C22 -62 -4 -74 -18 -96 C-24 -82 -34 -70 -45 -64 C-49 -56 -51 -48 -50 -42Z',
    front: (h) => line('M-18 -95 C-18 -103 -15 -109 -10 -114', h.light, 4),
  },
  bowl: { line: 'C49 -50 48 -56 46 -60 C20 -56 -20 -56 -46 -60 C-48 -56 -49 -50 -50 -42Z' },
  curly: {
    crown:
      'M-50 -42 C-62 -48 -62 -62 -55 -68 C-64 -78 -56 -92 -46 -92 C-46 -106 -32 -112 -22 -107 C-14 -119 6 -119 12 -109 C24 -117 40 -108 40 -97 C54 -96 62 -82 55 -71 C64 -62 60 -46 50 -42',
    line: 'C46 -52 47 -60 42 -66 C34 -60 26 -64 24 -70 C16 -62 4 -64 0 -70 C-8 -62 -18 -62 -22 -70 C-28 -62 -36 -60 -42 -66 C-47 -60 -46 -52 -50 -42Z',
  },
  tuft: {
    crown: '',
    line: 'M-14 -99 C-20 -112 -8 -120 2 -112 C-2 -108 -2 -106 0 -104 C6 -112 18 -110 18 -102 C10 -100 4 -96 0 -92 C-4 -96 -8 -98 -14 -99Z',
    rear: '',
  },
  pixie: {
    line: 'C52 -34 46 -30 43 -36 C45 -50 44 -60 38 -70 C10 -62 -20 -70 -30 -84 C-34 -70 -40 -62 -43 -54 C-42 -44 -43 -38 -44 -34 C-49 -30 -51 -36 -50 -42Z',
    back: NAPE,
  },
  bob: { line: FULL_LOCKS, back: BOB, overEars: true },
  bobParted: { line: PARTED_LOCKS, back: BOB, overEars: true },
  long: { line: PARTED_LOCKS, back: LONG, overEars: true },
  longFringe: { line: FULL_LOCKS, back: LONG, overEars: true },
  wavy: { line: MIDDLE_LOCKS, back: WAVY, overEars: true },
  ponytail: {
    line: SWEPT,
    high: (h) =>
      path('M0 -106 C6 -142 48 -154 72 -130 C92 -108 70 -78 88 -44 C62 -46 48 -64 52 -88 C46 -104 28 -106 8 -98Z', h.dark) +
      dot(26, -114, 9, h.ribbon),
    low: (h) => path('M42 -34 C66 -38 78 -14 73 8 C70 22 64 27 60 35 C48 22 42 -4 42 -34Z', h.dark) + dot(48, -30, 7, h.ribbon),
    rear: 'M-50 -42 C-59 -84 -42 -110 0 -110 C42 -110 59 -84 50 -42 C46 -20 30 -10 0 -10 C-30 -10 -46 -20 -50 -42Z',
  },
  bun: { line: SWEPT, high: (h) => oval(4, -128, 32, 26, h.dark) + line('M-13 -133 C-8 -147 21 -147 21 -131 C21 -122 4 -122 4 -130', h.base, 5) },
  /** Pinned up with what was at hand; a strand falls before each ear. */
  pencil: {
    line: 'C58 -32 60 -14 55 4 C50 -8 49 -24 45 -46 C46 -62 42 -74 34 -82 C20 -80 4 -86 -8 -97 C-14 -88 -26 -84 -34 -82 C-42 -74 -46 -62 -45 -46 C-49 -24 -50 -8 -55 4 C-60 -14 -58 -32 -50 -42Z',
    high: (h) =>
      oval(0, -128, 22, 22, h.dark) + line('M-23 -118 L17 -139', TONES.yellow.base, 6.4) + line('M18 -139.5 L22 -141.6', TONES.red.base, 6.4),
    overEars: true,
  },
  lowBun: { line: MIDDLE, sides: (h) => dot(38, -14, 19, h.dark) + line('M46 -24 Q54 -16 48 -6', h.base, 4) },
  pigtails: {
    line: FULL,
    // No hat can keep them down, but it can turn them.
    sides: (h, isCovered) =>
      pair(
        path(
          isCovered
            ? 'M46 -54 C66 -66 88 -46 86 -18 C84 0 74 6 70 16 C62 10 58 4 56 -4 C48 -18 42 -38 46 -54Z'
            : 'M44 -66 C48 -90 66 -98 76 -84 C85 -68 81 -42 74 -26 C70 -38 65 -42 60 -43 C51 -46 44 -54 44 -66Z',
          h.base,
        ) + dot(55, -66, 8, h.ribbon),
      ),
  },
  braids: {
    line: MIDDLE,
    sides: (h) =>
      pair(
        dot(50, -22, 10, h.dark) +
          dot(53, -7, 9.5, h.dark) +
          dot(54, 8, 9, h.dark) +
          path('M47 20 h14 l-3 13 h-8Z', h.dark) +
          dot(54, 18, 5.5, h.ribbon),
      ),
  },
  spaceBuns: {
    line: FULL,
    high: (h) => pair(dot(38, -104, 17, h.dark) + line('M34 -113 Q42 -116 47 -109', h.base, 4)),
    front: (h) => pair(oval(30, -96, 8, 5, h.ribbon)),
  },
  perm: {
    crown:
      'M-48 -30 C-62 -30 -68 -44 -60 -54 C-70 -64 -66 -80 -54 -82 C-56 -98 -42 -108 -31 -103 C-24 -118 -6 -120 1 -111 C10 -120 28 -116 32 -103 C46 -106 56 -94 54 -82 C66 -80 70 -64 60 -54 C68 -44 62 -30 48 -30',
    line: 'C44 -38 48 -48 43 -54 C47 -62 42 -70 34 -70 C30 -78 20 -78 15 -73 C8 -80 -6 -80 -11 -73 C-18 -79 -28 -78 -32 -70 C-41 -70 -47 -62 -43 -54 C-48 -48 -44 -38 -48 -30Z',
  },
  /** What a ghost has: a sheet over the head. */
  hood: {
    crown: 'M-59 -20 C-70 -84 -46 -117 -8 -118 C-2 -130 10 -134 18 -128 C10 -126 10 -122 12 -117 C46 -112 70 -84 59 -20',
    line: 'C59 0 44 14 30 8 C48 -8 52 -34 46 -56 C40 -80 20 -92 0 -92 C-20 -92 -40 -80 -46 -56 C-52 -34 -48 -8 -30 8 C-44 14 -59 0 -59 -20Z',
    rear: 'M-59 -20 C-70 -84 -46 -117 -8 -118 C-2 -130 10 -134 18 -128 C10 -126 10 -122 12 -117 C46 -112 70 -84 59 -20 C59 10 30 14 0 14 C-30 14 -59 10 -59 -20Z',
    overEars: true,
  },
  topknot: {
    line: SWEPT,
    high: (h) => path('M-9 -106 C-20 -118 -16 -136 0 -136 C16 -136 20 -118 9 -106Z', h.dark),
    front: (h) => path('M-13 -113 h26 l-3 9 h-20Z', h.ribbon),
  },
  palace: {
    line: MIDDLE,
    high: (h) =>
      path('M-30 -100 C-60 -112 -50 -146 -24 -140 C-14 -154 14 -154 24 -140 C50 -146 60 -112 30 -100Z', h.dark) +
      line('M-30 -128 Q-22 -136 -14 -130 M14 -130 Q22 -136 30 -128', h.base, 4),
    front: (h) =>
      pair(
        line('M34 -112 L62 -122', CLOTH.gold, 4) + dot(62, -122, 5, CLOTH.red) + line('M58 -117 V-98', CLOTH.gold, 2) + dot(58, -96, 3.4, CLOTH.gold),
      ) +
      dot(0, -108, 8, CLOTH.red) +
      dot(0, -108, 3.5, h.ribbon) +
      pair(dot(12, -107, 4.6, CLOTH.blush)),
    back: 'M-30 -98 C-50 -90 -54 -20 -48 8 C-44 34 -38 46 -20 44 H20 C38 46 44 34 48 8 C54 -20 50 -90 30 -98Z',
    overEars: true,
  },
} as const satisfies Record<string, HairStyle>;
export type HairName = keyof typeof HAIR_STYLES;

export const hairTones = (base: string, ribbon: string): HairTones => ({
  base,
  dark: darker(base, 0.2),
  back: darker(base, 0.1),
  light: lighter(base, 0.2),
  ribbon,
});

/** The hair in its layers: `back` hangs behind the body, `high` and `backing` sit behind the skull, `fringe` lies over the face. */
export interface HairArt {
  back: string;
  high: string;
  backing: string;
  fringe: string;
  outline: string;
  overEars: boolean;
  /** The back of the head alone. */
  cap: string;
}

const tied = (s: HairStyle, h: HairTones, isCovered: boolean): string => (isCovered ? s.low : s.high)?.(h) ?? '';

export function frontHair(name: HairName, h: HairTones, isCovered: boolean): HairArt {
  const s: HairStyle = HAIR_STYLES[name];
  const outline = (s.crown ?? CROWN) + s.line;
  return {
    back: (s.back ? path(s.back, h.back) : '') + (s.sides?.(h, isCovered) ?? ''),
    high: tied(s, h, isCovered),
    // The crown also lies behind the skull, so that no gap opens when the face turns.
    backing: s.crown === '' ? '' : path(`${s.crown ?? CROWN}Z`, h.dark),
    fringe: (outline && path(outline, h.base) + cut(outline, path(SHADE, h.dark))) + (s.front?.(h) ?? ''),
    outline,
    overEars: !!s.overEars,
    cap: '',
  };
}

export function rearHair(name: HairName, h: HairTones, isCovered: boolean): HairArt {
  const s: HairStyle = HAIR_STYLES[name];
  const crown = s.crown ?? CROWN;
  const cap = s.rear ?? (crown && `${crown} C54 -14 42 0 30 2 Q15 9 0 2 Q-15 9 -30 2 C-42 0 -54 -14 -50 -42Z`);
  // A whorl and a few strands keep the large plain shape alive.
  const strand = lighter(h.base, 0.11);
  const strands = crown
    ? 'M2 -82 C16 -80 30 -64 32 -40 M2 -82 C10 -70 12 -56 11 -34 M2 -82 C-10 -80 -24 -64 -28 -42'
    : 'M-40 -52 C-40 -34 -34 -22 -24 -16 M-14 -38 C-14 -26 -11 -18 -6 -10 M14 -38 C14 -26 11 -18 6 -10 M40 -52 C40 -34 34 -22 24 -16';
  const whorl = cap && line(strands, strand, 3);
  const ends = s.back && s.back !== NAPE ? line('M-34 -20 Q-38 6 -36 30 M0 -10 V34 M34 -20 Q38 6 36 30', strand, 3) : '';
  return {
    back: '',
    high: '',
    backing: '',
    outline: cap,
    cap: cap && path(cap, h.base),
    overEars: !!s.overEars,
    fringe:
      (cap && path(cap, h.base) + cut(cap, path(SHADE, h.dark))) +
      (s.back ? path(s.back, h.base) : '') +
      whorl +
      (s.across?.(h) ?? '') +
      (s.back === BOB ? '' : ends) +
      flip((s.sides?.(h, isCovered) ?? '') + tied(s, h, isCovered)),
  };
}
