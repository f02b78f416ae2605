/** Hair styles. A style is a few outlines on the standard skull (crown at 0,-101; temples at ±47,-55; chin at 0,4). */
import { CLOTH, darker, lighter } from '../palette';
import { cut, dot, flip, line, oval, pair, path } from '../svg';

export interface HairTones {
  base: string;
  dark: string;
  light: string;
  ribbon: string;
}
type Art = (h: HairTones) => string;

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
  /** Where the light falls; '' for none. */
  shine?: string;
  /** Falls over the ears. */
  overEars?: boolean;
  /** Cloth: no strands. */
  isCloth?: boolean;
}

const CROWN = 'M-50 -42 C-59 -84 -42 -110 0 -110 C42 -110 59 -84 50 -42';
const SHINE = 'M-36 -78 Q-28 -96 -8 -100';
// Hairlines. The LOCK ones let a strand fall before each ear.
const LOCK_R = 'C56 -28 59 -12 55 2 C51 -8 49 -24 45 -46';
const LOCK_L = 'C-49 -24 -51 -8 -55 2 C-59 -12 -56 -28 -50 -42Z';
const FULL = 'C47 -56 46 -64 42 -71 C20 -64 -20 -64 -42 -71 C-46 -64 -47 -56 -50 -42Z';
const FULL_LOCKS = `${LOCK_R} C44 -58 43 -66 40 -70 C20 -63 -20 -63 -40 -70 C-43 -66 -44 -58 -45 -46 ${LOCK_L}`;
const PARTED = 'C48 -58 45 -68 38 -76 C16 -70 -8 -76 -18 -88 C-24 -76 -36 -68 -42 -66 C-46 -60 -47 -52 -50 -42Z';
const SWEPT = 'C48 -60 44 -74 34 -82 C18 -90 -18 -90 -34 -82 C-44 -74 -48 -60 -50 -42Z';
const MIDDLE = 'C49 -52 47 -62 42 -68 C26 -70 10 -80 1 -94 C-8 -80 -26 -70 -42 -68 C-47 -62 -49 -52 -50 -42Z';
const MIDDLE_LOCKS = `${LOCK_R} C44 -58 42 -66 38 -70 C24 -72 10 -80 1 -95 C-8 -80 -24 -72 -38 -70 C-42 -66 -44 -58 -45 -46 ${LOCK_L}`;
const PARTED_LOCKS = `${LOCK_R} C44 -60 42 -70 36 -79 C14 -70 -10 -78 -20 -92 C-25 -78 -32 -71 -40 -66 C-43 -62 -44 -56 -45 -46 ${LOCK_L}`;

/** What is left on a bald head, from before and behind. */
const TEMPLES = 'M50 -34 C56 -52 54 -66 46 -74 C42 -66 44 -50 43 -40Z M-50 -34 C-56 -52 -54 -66 -46 -74 C-42 -66 -44 -50 -43 -40Z';
const WREATH = 'M-50 -34 C-57 -56 -54 -66 -46 -72 C-20 -58 20 -58 46 -72 C54 -66 57 -56 50 -34 C44 -12 30 -4 0 -4 C-30 -4 -44 -12 -50 -34Z';

const NAPE = 'M-47 -50 C-52 -20 -40 -8 -26 -4 L26 -4 C40 -8 52 -20 47 -50Z';
const BOB = 'M-30 -98 C-54 -90 -62 -24 -60 -8 C-58 6 -40 7 -28 4 H28 C40 7 58 6 60 -8 C62 -24 54 -90 30 -98Z';
const LONG =
  'M-30 -98 C-54 -90 -60 -40 -60 34 C-60 50 -46 56 -36 49 C-26 58 -10 56 0 50 C10 56 26 58 36 49 C46 56 60 50 60 34 C60 -40 54 -90 30 -98Z';
const WAVY =
  'M-30 -98 C-50 -92 -62 -50 -58 -44 C-66 -34 -54 -22 -63 -4 C-72 16 -56 24 -62 42 C-50 58 -34 46 -22 54 C-8 60 8 60 22 54 C34 46 50 58 62 42 C56 24 72 16 63 -4 C56 -20 66 -34 58 -44 C62 -50 50 -92 30 -98Z';

export const HAIR_STYLES = {
  none: { line: '', crown: '', shine: '' },
  bald: { line: TEMPLES, crown: '', shine: '', rear: WREATH },
  strands: {
    line: TEMPLES,
    crown: '',
    shine: '',
    front: (h) => line('M-40 -84 C-20 -108 10 -112 34 -92 M-44 -76 C-22 -102 12 -104 38 -84', h.base, 4),
    rear: WREATH,
  },
  crew: {
    crown: 'M-48 -50 C-54 -84 -38 -106 0 -106 C38 -106 54 -84 48 -50',
    line: 'C46 -62 44 -72 36 -80 C16 -84 -16 -84 -36 -80 C-44 -72 -46 -62 -48 -50Z',
  },
  short: { line: PARTED },
  /** One tuft never lies down. */
  cowlick: {
    crown:
      'M-50 -42 C-59 -84 -42 -110 -4 -110 C-8 -124 4 -138 26 -136 C16 -130 14 -120 20 -112 C24 -118 32 -121 40 -118 C34 -114 32 -108 34 -103 C52 -92 56 -72 50 -42',
    line: PARTED,
  },
  tousled: {
    crown: 'M-50 -42 C-60 -74 -52 -96 -34 -104 L-26 -112 L-16 -109 L-2 -117 L6 -110 L22 -114 L26 -106 C50 -98 60 -74 50 -42',
    line: 'C47 -56 46 -62 42 -70 L34 -62 L26 -74 L14 -62 L4 -76 L-10 -63 L-18 -76 L-30 -62 L-40 -72 C-46 -62 -47 -56 -50 -42Z',
  },
  spiky: {
    crown:
      'M-50 -42 C-54 -62 -54 -72 -60 -84 L-44 -88 L-46 -108 L-26 -104 L-16 -126 L0 -110 L18 -128 L26 -106 L46 -110 L44 -90 L60 -86 C54 -72 54 -62 50 -42',
    line: SWEPT,
    shine: 'M-34 -86 Q-26 -96 -14 -99',
  },
  quiff: {
    crown: 'M-50 -42 C-56 -66 -56 -84 -47 -94 C-52 -122 -24 -142 16 -139 C48 -137 66 -118 57 -101 C54 -94 50 -92 48 -88 C55 -74 54 -60 50 -42',
    line: 'C48 -60 46 -72 40 -78 C24 -86 -6 -84 -34 -76 C-42 -70 -46 -60 -50 -42Z',
    shine: 'M-32 -106 Q-16 -126 14 -125',
  },
  curtains: {
    line: 'C51 -48 50 -56 46 -60 C40 -58 34 -60 30 -64 C16 -72 6 -82 1 -94 C-4 -82 -14 -72 -28 -64 C-34 -60 -40 -58 -46 -60 C-50 -56 -51 -48 -50 -42Z',
  },
  bowl: { line: 'C49 -50 48 -56 46 -60 C20 -56 -20 -56 -46 -60 C-48 -56 -49 -50 -50 -42Z' },
  curly: {
    crown:
      'M-50 -42 C-62 -48 -62 -62 -55 -68 C-64 -78 -56 -92 -46 -92 C-46 -106 -32 -112 -22 -107 C-14 -119 6 -119 12 -109 C24 -117 40 -108 40 -97 C54 -96 62 -82 55 -71 C64 -62 60 -46 50 -42',
    line: 'C46 -52 47 -60 42 -66 C34 -60 26 -64 24 -70 C16 -62 4 -64 0 -70 C-8 -62 -18 -62 -22 -70 C-28 -62 -36 -60 -42 -66 C-47 -60 -46 -52 -50 -42Z',
    shine: 'M-38 -84 Q-34 -94 -24 -96',
  },
  tuft: {
    crown: '',
    line: 'M-14 -99 C-20 -112 -8 -120 2 -112 C-2 -108 -2 -106 0 -104 C6 -112 18 -110 18 -102 C10 -100 4 -96 0 -92 C-4 -96 -8 -98 -14 -99Z',
    shine: '',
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
      path('M14 -106 C30 -132 66 -118 66 -84 C66 -62 58 -50 62 -30 C44 -38 40 -62 42 -80 C40 -92 30 -98 14 -96Z', h.dark) +
      dot(24, -107, 7, h.ribbon),
    low: (h) => path('M42 -34 C66 -38 78 -14 73 8 C70 22 64 27 60 35 C48 22 42 -4 42 -34Z', h.dark) + dot(48, -30, 7, h.ribbon),
    rear: 'M-50 -42 C-59 -84 -42 -110 0 -110 C42 -110 59 -84 50 -42 C46 -20 30 -10 0 -10 C-30 -10 -46 -20 -50 -42Z',
  },
  bun: { line: SWEPT, high: (h) => dot(0, -117, 21, h.dark) + line('M-10 -124 Q0 -132 10 -126', h.base, 4) },
  /** Two pencils hold it. */
  pencils: {
    line: SWEPT,
    high: (h) =>
      line('M-34 -146 L26 -102', CLOTH.amber, 6) +
      line('M34 -150 L-22 -104', h.ribbon, 6) +
      line('M-34 -146 L-40 -150 M34 -150 L40 -155', CLOTH.cream, 5) +
      dot(0, -120, 22, h.dark) +
      line('M-11 -126 Q0 -136 11 -128', h.base, 4),
  },
  lowBun: { line: MIDDLE, sides: (h) => dot(38, -14, 19, h.dark) + line('M46 -24 Q54 -16 48 -6', h.base, 4) },
  pigtails: {
    line: FULL,
    sides: (h) => pair(path('M50 -52 C72 -62 80 -36 74 -14 C70 0 62 4 58 10 C48 -4 46 -32 50 -52Z', h.dark) + dot(52, -52, 7.5, h.ribbon)),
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
    shine: 'M-42 -86 Q-38 -95 -29 -96 M-16 -106 Q-8 -111 -1 -105',
  },
  /** What a ghost has: a sheet over the head. */
  hood: {
    crown: 'M-59 -20 C-70 -84 -46 -117 -8 -118 C-2 -130 10 -134 18 -128 C10 -126 10 -122 12 -117 C46 -112 70 -84 59 -20',
    line: 'C59 0 44 14 30 8 C48 -8 52 -34 46 -56 C40 -80 20 -92 0 -92 C-20 -92 -40 -80 -46 -56 C-52 -34 -48 -8 -30 8 C-44 14 -59 0 -59 -20Z',
    rear: 'M-59 -20 C-70 -84 -46 -117 -8 -118 C-2 -130 10 -134 18 -128 C10 -126 10 -122 12 -117 C46 -112 70 -84 59 -20 C59 10 30 14 0 14 C-30 14 -59 10 -59 -20Z',
    overEars: true,
    isCloth: true,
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

export const hairTones = (base: string, ribbon: string): HairTones => ({ base, dark: darker(base, 0.2), light: lighter(base, 0.2), ribbon });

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

/** Away from the light. */
const FAR_SIDE = 'M20 -140 C36 -108 42 -84 34 -58 L30 20 H90 V-140Z';

const STRANDS = 'M-14 -112 Q-40 -96 -49 -52 M4 -112 Q-14 -98 -26 -70 M14 -112 Q34 -98 38 -66 M24 -110 Q48 -92 52 -48';

const tied = (s: HairStyle, h: HairTones, isCovered: boolean): string => (isCovered ? s.low : s.high)?.(h) ?? '';

export function frontHair(name: HairName, h: HairTones, isCovered: boolean): HairArt {
  const s: HairStyle = HAIR_STYLES[name];
  const outline = (s.crown ?? CROWN) + s.line;
  return {
    back: (s.back ? path(s.back, h.dark) : '') + (s.sides?.(h) ?? ''),
    high: tied(s, h, isCovered),
    // The crown also lies behind the skull, so that no gap opens when the face turns.
    backing: s.crown === '' ? '' : path(`${s.crown ?? CROWN}Z`, h.dark),
    fringe:
      (outline &&
        path(outline, h.base) +
          cut(outline, path(FAR_SIDE, h.dark, 'opacity=".55"') + (s.crown === '' || s.isCloth ? '' : line(STRANDS, h.dark, 2.6, 'opacity=".6"')))) +
      (s.shine === '' ? '' : line(s.shine ?? SHINE, h.light, 6)) +
      (s.front?.(h) ?? ''),
    outline,
    overEars: !!s.overEars,
    cap: '',
  };
}

export function rearHair(name: HairName, h: HairTones, isCovered: boolean): HairArt {
  const s: HairStyle = HAIR_STYLES[name];
  const crown = s.crown ?? CROWN;
  const cap = s.rear ?? (crown && `${crown} C50 -22 40 -12 30 -9 Q15 -3 0 -9 Q-15 -3 -30 -9 C-40 -12 -50 -22 -50 -42Z`);
  // A whorl and a few strands keep the large plain shape alive.
  const strand = lighter(h.base, 0.11);
  const whorl = crown && line('M2 -82 C16 -80 30 -64 32 -40 M2 -82 C10 -70 12 -56 11 -34 M2 -82 C-10 -80 -24 -64 -28 -42', strand, 3);
  const ends = s.back && s.back !== NAPE ? line('M-34 -20 Q-38 6 -36 30 M0 -10 V34 M34 -20 Q38 6 36 30', strand, 3) : '';
  return {
    back: '',
    high: '',
    backing: '',
    outline: cap,
    cap: cap && path(cap, h.base),
    overEars: !!s.overEars,
    fringe:
      (cap && path(cap, h.base)) +
      (s.back ? path(s.back, h.base) : '') +
      whorl +
      (s.back === BOB ? '' : ends) +
      (s.shine === '' ? '' : line(s.shine ?? SHINE, h.light, 6)) +
      flip((s.sides?.(h) ?? '') + tied(s, h, isCovered)),
  };
}
