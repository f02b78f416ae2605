/** Notes, contracts, photographs, calendars and other papers. The blank ones wait for words from the engine. */
import { TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { prop } from '../props';
import { at, box, clip, dot, line, oval, path, type Svg, times } from '../svg';
import { crossMark, crumpled, figures, ink, leaf, looksOf, mugshot, PAPER, paper, RED_INK, scribble, steel, twinkle } from './home-parts';

/**
 * The square is 88 units wide and centred on (0, 0). Its outline cuts the lower right corner from
 * (44, 22) to (22, 44), and the dark shape fills the fold there, so the two must change together.
 * `art` goes on before the strip of tape, which veils whatever reaches above y = -36.
 */
const sticky = ({ a, b }: Brush, art: Svg): Svg =>
  path('M-44 -44H44V22L22 44H-44Z', a.base) +
  path('M44 22H26q-4 0 -4 4V44Z', a.dark) +
  path('M-44 -44H44v10H-44Z', a.light) +
  art +
  box(-16, -54, 32, 18, b.light, 2, 'opacity=".8"');

/**
 * `leaf` puts the lower edge at y = 0, so `art` counts upwards in negative numbers from there. It
 * comes last and covers the print. The two grey rules at y = -16 are where signatures go, one from
 * x = -38 to -8, the other from 8 to 38.
 */
const contract = (art: Svg): Svg =>
  leaf(
    100,
    130,
    box(-28, -114, 56, 9, ink.base, 3) +
      scribble(-38, -92, 76, 4, 13) +
      line('M-38 -16h30', steel.base, 3.5) +
      line('M8 -16h30', steel.base, 3.5) +
      art,
  );
/**
 * The square is drawn around its own origin, so (x, y) is its middle and the slight turn does not
 * shift it.
 */
const seal = (x: number, y: number): Svg =>
  at(x, y, box(-15, -15, 30, 30, RED_INK, 5) + line('M-8 -7h16M0 -7v14M-8 2h16M-8 8h16', '#ffffff', 3), 1, -10);

/**
 * The clip keeps `art` inside the opening, which in the picture's own coordinates runs from x =
 * -37 to 37 and y = -48 to 46. The sky and the grass are painted first, as background. The opening
 * sits at x = -3 because the lighter front of the frame spans -50 to 44 and its middle lies there.
 */
const frame = ({ a }: Brush, art: Svg): Svg =>
  box(-50, -122, 100, 122, a.dark, 8) +
  box(-50, -122, 94, 118, a.base, 8) +
  at(-3, -63, clip(box(-37, -48, 74, 94, '#fff', 3), box(-37, -48, 74, 94, TONES.sky.light) + box(-37, 20, 74, 30, TONES.lime.base) + art));
/**
 * One string serves both the whole and the cracked photograph, so they show the same faces. The
 * small face comes last and therefore stands in front of the other two.
 */
const family = mugshot(-18, -2, 13) + mugshot(18, -1, 13, 'brown', true) + mugshot(0, 22, 12, 'ginger', true);

/**
 * `colour` paints both the band at the top and the figures, so a day cannot have one without the
 * other. The figures are centred at y = -46 and 38 high, which puts them between -65 and -27,
 * clear of the band that ends at -78. `art` is added last and may run across the number.
 */
const dayBlock = (date: string, colour: string, art: Svg): Svg =>
  box(-48, -108, 96, 108, TONES.white.deep, 8) +
  box(-48, -108, 96, 102, PAPER, 8) +
  path('M-48 -100q0 -8 8 -8h80q8 0 8 8v22H-48Z', colour) +
  [-24, 24].map((x) => box(x - 4, -118, 8, 20, steel.dark, 4)).join('') +
  figures(0, -46, 38, date, colour, 7.5) +
  art;

/**
 * A field that is `null` is still covered: grey with two scratchy strokes. A string is the picture
 * underneath, on paper. The test is for `null`, so an empty string would count as scratched and
 * show bare paper. Centres lie at -37 + i * 37, giving -37, 0 and 37; a fourth field at 74 would
 * fall off the ticket, which ends at 62.
 */
const lottery = ({ a }: Brush, fields: readonly (Svg | null)[]): Svg =>
  box(-62, -82, 124, 82, a.dark, 8) +
  box(-62, -82, 124, 76, a.base, 8) +
  at(-34, -66, prop('four-leaf-clover', 24)) +
  line('M-14 -66h56', '#ffffff', 8) +
  fields
    .map((f, i) =>
      at(-37 + i * 37, -30, box(-16, -16, 32, 32, f === null ? steel.base : PAPER, 5) + (f ?? line('M-9 8l16 -16M-3 11l14 -14', steel.light, 4))),
    )
    .join('');

/**
 * Back cover, pages, front cover and spine are stacked in that order. The front ends at x = 36 and
 * the pages at 40, and this strip of 4 units is what shows the paper on the right.
 */
const book = ({ a, b }: Brush): Svg =>
  box(-36, -96, 76, 96, a.deep, 6) +
  box(-30, -92, 70, 88, PAPER, 3) +
  box(-40, -96, 76, 92, a.base, 7) +
  box(-40, -96, 12, 92, a.dark, 5) +
  path('M2 -38q-24 -16 -14 -28 8 -6 14 4 6 -10 14 -4 10 12 -14 28Z', b.light);

/**
 * The two leaves meet near x = 0. `inside` belongs on the pale right one, roughly between x = 2
 * and 62; the tinted panel on the left leaf is added afterwards.
 */
const card = ({ a, b }: Brush, inside: Svg): Svg =>
  path('M-62 -92l60 8V0l-60 -10Z', a.dark) +
  path('M62 -92l-60 8V0l60 -10Z', PAPER) +
  inside +
  path('M-54 -80l44 6v56l-44 -8Z', b.base, 'opacity=".25"');

/**
 * An empty `inside` is falsy, so the closed front with its plate and dot appears; anything else
 * replaces both. The slot at the top is drawn either way.
 */
const postbox = ({ a, b }: Brush, inside: Svg): Svg =>
  box(-48, -42, 96, 84, a.dark, 9) +
  box(-48, -42, 84, 84, a.base, 9) +
  box(-36, -32, 66, 9, a.deep, 4) +
  (inside || box(-20, -4, 34, 22, b.light, 3) + dot(-3, 28, 5, b.dark));

/**
 * Pieces that stand on the floor are drawn upwards from y = 0, while those on the wall
 * (`stickyNote`, `roster` and `letterbox`) are centred on (0, 0). A drawing moved from one kind to
 * the other needs its y values shifted.
 */
export const PAPERS = {
  stickyNote: piece({
    w: 100,
    h: 100,
    stand: 'wall',
    tones: ['yellow', 'white'],
    looks: looksOf(
      {
        blank: '',
        written: scribble(-30, -18, 60, 4, 14, TONES.yellow.deep),
        heart: at(0, 2, prop('red-heart', 50)),
        warning: figures(0, 2, 46, '!', RED_INK, 10),
        arrow: line('M-26 14L22 -8M22 -8l-22 -8M22 -8l-10 20', RED_INK, 8),
        smile: line('M-16 -12v.1M16 -12v.1M-20 8q20 20 40 0', TONES.yellow.deep, 9),
      },
      sticky,
    ),
  }),
  slip: piece({
    w: 100,
    h: 70,
    stand: 'floor',
    tones: ['white', 'red'],
    looks: {
      // Two sheets of the same size, turned 7 and -5, let the back one peep out as the other half
      // of the fold.
      folded: () =>
        at(4, -32, box(-34, -26, 68, 52, TONES.white.deep, 3), 1, 7) +
        at(
          0,
          -28,
          box(-34, -26, 68, 52, PAPER, 3) + path('M-34 -23q0 -3 3 -3H31q3 0 3 3V-14H-34Z', TONES.white.dark) + at(0, 6, prop('red-heart', 24)),
          1,
          -5,
        ),
      // The tinted middle runs from x = -15 to 15 on a sheet from -46 to 46, so the slip looks
      // creased into thirds.
      open: () => at(0, -30, paper('M-46 -28H46V28H-46Z') + path('M-15 -28h30v56h-30Z', TONES.white.base) + scribble(-36, -12, 70, 3, 13), 1, -5),
      // Both halves use the same zigzag, `l-8 12 8 10 -8 12 6 14`, so that the edges would fit
      // together. Change one and the other must follow.
      torn: () =>
        at(-24, -24, paper('M-30 -24H16l-8 12 8 10 -8 12 6 14H-30Z') + scribble(-22, -8, 26, 2, 13), 1, -9) +
        at(28, -26, paper('M30 -24H-10l-8 12 8 10 -8 12 6 14H30Z') + scribble(0, -8, 24, 2, 13), 1, 8),
      // The arrow drops the brush. Handing over `crumpled` itself would pass the brush in as its
      // `art`.
      ball: () => crumpled(),
    },
  }),
  contract: piece({
    w: 108,
    h: 132,
    stand: 'floor',
    tones: ['white', 'red'],
    looks: {
      unsigned: () => contract(''),
      // The signatures start at y = -24, just above the rules at -16. The seal follows them and
      // overlaps the second name.
      signed: () => contract(line('M-36 -24q8 -14 12 0t12 -8M10 -24q6 -12 10 0t14 -6', TONES.blue.dark, 3.5) + seal(22, -38)),
      // The marker colour goes down first, or it would hide the tiny lines it is meant to point
      // out.
      smallPrint: () => contract(box(-42, -50, 84, 26, TONES.yellow.light, 4) + line('M-36 -42h72M-36 -37h72M-36 -32h50', ink.light, 1.8)),
      // `contract` cannot be split, so the halves are drawn anew. They share one torn edge whose
      // seven steps add up to 130 downwards, from the top at -130 to exactly 0.
      torn: () =>
        at(-26, 0, paper('M-26 -130H20l-10 20 12 18 -12 20 10 20 -10 18 8 14 -8 20H-26Z') + scribble(-18, -92, 26, 4, 13), 1, -7) +
        at(30, 0, paper('M26 -130H-16l-10 20 12 18 -12 20 10 20 -10 18 8 14 -8 20H26Z') + scribble(-6, -92, 24, 4, 13), 1, 8),
    },
  }),
  nameSeal: piece({
    w: 50,
    h: 92,
    stand: 'floor',
    tones: ['red', 'yellow'],
    looks: {
      plain: ({ a, b }) =>
        box(-16, -88, 32, 76, a.dark, 10) +
        box(-16, -88, 22, 76, a.base, 10) +
        box(-20, -24, 40, 18, b.dark, 4) +
        box(-20, -24, 40, 10, b.base, 4) +
        box(-16, -7, 32, 7, RED_INK, 2),
      // The print alone, without the stamp, and the same one that a signed contract carries.
      stamped: () => seal(0, -20),
    },
  }),
  photo: piece({
    w: 104,
    h: 124,
    stand: 'floor',
    tones: ['wood', 'white'],
    looks: {
      family: (q) => frame(q, family),
      couple: (q) => frame(q, mugshot(-16, 12, 15) + mugshot(17, 13, 15, 'brown', true) + at(0, -26, prop('red-heart', 24))),
      cracked: (q) => frame(q, family + line('M4 0L-37 -40M4 0L37 -30M4 0L20 46M4 0L-30 40M-14 -18l6 26 22 8', '#ffffff', 3)),
      // somebody has cut somebody out
      cutOut: (q) => frame(q, mugshot(-17, 12, 15, 'brown', true) + path('M4 -14q14 -16 28 0l4 18 2 44H0l2 -40Z', '#ffffff')),
      // Seen from behind and lying down, so `frame` is of no use here. The far edge is 92 wide and
      // the near one 124, which gives the depth.
      faceDown: ({ a }) =>
        path('M-46 -40H46L62 -6H-62Z', a.base) +
        box(-62, -7, 124, 8, a.deep, 3) +
        path('M-10 -40H10L16 -12H-16Z', a.dark) +
        path('M-40 -36H-16L-20 -12H-52Z', a.light, 'opacity=".4"'),
    },
  }),
  dayCalendar: piece({
    w: 100,
    h: 120,
    stand: 'floor',
    tones: ['red', 'green'],
    looks: {
      first: () => dayBlock('1', RED_INK, ''),
      second: () => dayBlock('2', ink.dark, ''),
      last: () => dayBlock('31', RED_INK, ''),
      /** Somebody looks forward to it. */
      circled: () => dayBlock('15', ink.light, line('M-34 -50q4 -34 38 -32t32 34 -36 28 -36 -30', RED_INK, 6) + at(32, -20, prop('blossom', 42))),
      // `figures` draws one shape per character, so an empty date leaves the sheet bare beneath
      // the band.
      blank: () => dayBlock('', RED_INK, ''),
    },
  }),
  scratchCard: piece({
    w: 128,
    h: 86,
    stand: 'floor',
    tones: ['green', 'yellow'],
    looks: {
      new: (q) => lottery(q, [null, null, null]),
      nearly: (q) => lottery(q, [prop('gem-stone', 26), prop('gem-stone', 26), prop('lemon', 26)]),
      // The stars are added outside `lottery`, in the ticket's own coordinates, and sit on its
      // upper corners.
      jackpot: (q) =>
        lottery(q, [prop('gem-stone', 26), prop('gem-stone', 26), prop('gem-stone', 26)]) +
        twinkle(-54, -76, 13, TONES.yellow.light) +
        twinkle(56, -70, 10, TONES.yellow.light),
    },
  }),
  diary: piece({
    w: 130,
    h: 100,
    stand: 'floor',
    tones: ['pink', 'white'],
    looks: {
      // The strap runs from x = 26 to 46, past the cover's edge at 36, so that it seems to reach
      // round the pages to the padlock.
      locked: (q) => book(q) + box(26, -62, 20, 9, steel.dark, 3) + at(46, -48, prop('locked', 30)),
      shut: (q) => book(q),
      open: ({ a }) =>
        box(-66, -92, 132, 88, a.dark, 8) +
        path('M-60 -94q34 -8 60 2v84q-26 -10 -60 -2Z', PAPER) +
        path('M60 -94q-34 -8 -60 2v84q26 -10 60 -2Z', TONES.white.base) +
        scribble(-48, -78, 38, 5, 13, TONES.violet.base, 4) +
        at(30, -62, prop('red-heart', 26)) +
        scribble(12, -40, 38, 2, 13, TONES.violet.base, 4) +
        line('M0 -92v84', steel.light, 3),
    },
  }),
  invitation: piece({
    w: 128,
    h: 96,
    stand: 'floor',
    tones: ['red', 'yellow'],
    looks: {
      shut: ({ a, b }) =>
        box(-44, -94, 88, 94, a.dark, 5) +
        box(-44, -94, 82, 90, a.base, 5) +
        box(-36, -86, 66, 74, b.base, 4) +
        box(-32, -82, 58, 66, a.base, 3) +
        at(-3, -50, path('M0 18Q-30 -2 -18 -18 -6 -26 0 -10 6 -26 18 -18 30 -2 0 18Z', b.light)),
      // The writing takes the dark shade of the cover's own colour and so changes with the chosen
      // tone.
      open: (q) => card(q, scribble(14, -64, 34, 4, 13, q.a.dark)),
    },
  }),
  roster: piece({
    w: 120,
    h: 130,
    stand: 'wall',
    tones: ['blue', 'white'],
    looks: looksOf(
      { plain: 'chores', overtime: 'work' },
      ({ a }, kind) =>
        box(-58, -62, 116, 126, a.dark, 6) +
        box(-58, -62, 116, 120, PAPER, 6) +
        box(-58, -62, 116, 20, a.base, 6) +
        times(
          4,
          (i) =>
            scribble(-48, -24 + i * 22, 22, 1) +
            times(
              3,
              (k) =>
                box(-14 + k * 22, -32 + i * 22, 16, 16, kind === 'work' ? TONES.red.base : (i + k) % 3 ? TONES.white.dark : TONES.mint.base, 3) +
                (kind === 'work' ? crossMark(-6 + k * 22, -24 + i * 22, 7, '#ffffff', 2.4) : ''),
            ),
        ),
    ),
  }),
  plan: piece({
    w: 140,
    h: 104,
    stand: 'floor',
    tones: ['blue', 'sand'],
    looks: {
      rolled: ({ a }) =>
        at(
          0,
          -22,
          box(-62, -18, 124, 36, a.dark, 16) +
            box(-62, -18, 124, 24, a.base, 14) +
            oval(60, 0, 9, 18, a.light) +
            oval(60, 0, 4, 9, a.dark) +
            box(-10, -19, 18, 38, TONES.red.base, 2),
          1,
          -6,
        ),
      house: ({ a }) =>
        box(-66, -100, 132, 100, a.dark, 4) +
        line('M-48 -20V-58L0 -88L48 -58V-20ZM-12 -20V-44H12V-20M-34 -48h12v12h-12ZM24 -48h12v12H24Z', '#ffffff', 4) +
        line('M-48 -10H48M-48 -14v8M48 -14v8', a.light, 3),
      // The sheet uses the second tone. The trail is relative: from (-44, -20) it goes to (-14,
      // -46), (10, -64) and (32, -66), stopping just short of the cross, whose left edge is at 46
      // - 9 = 37. Moving the cross means bending the trail too.
      treasure: ({ b }) =>
        path('M-64 -96l20 4 18 -6 26 4 22 -6 20 6 22 -4 -4 30 6 22 -4 44 -24 -4 -20 6 -26 -4 -22 6 -20 -6 -18 4 4 -40 -6 -26Z', b.base) +
        path('M-64 -96l20 4 -2 86 -14 4 4 -40 -6 -26Z', b.light) +
        line('M-44 -20q8 -30 30 -26t24 -18 22 -2', TONES.walnut.base, 5, 'stroke-dasharray="1 11"') +
        crossMark(46, -66, 18, RED_INK, 6) +
        at(-26, -70, prop('house', 30)) +
        at(26, -26, prop('deciduous-tree', 30)),
    },
  }),
  letterbox: piece({
    w: 100,
    h: 90,
    stand: 'wall',
    tones: ['green', 'yellow'],
    looks: {
      shut: (q) => postbox(q, ''),
      // The letters come before the box, so its front hides their lower parts and they seem to
      // stick out from behind the rim.
      mail: (q) => at(-8, -44, at(0, 0, prop('envelope', 50), 1, -10)) + at(16, -46, prop('love-letter', 46), 1, 12) + postbox(q, ''),
      // Odd places hold envelopes raised by 8, even ones receipts. The turn grows by 12 each time:
      // -18, -6, 6, 18, which fans them out.
      stuffed: (q) =>
        [-30, -10, 10, 30].map((x, i) => at(x, -48 - (i % 2) * 8, prop(i % 2 ? 'envelope' : 'receipt', 44), 1, -18 + i * 12)).join('') +
        postbox(q, ''),
      open: (q) => postbox(q, box(-38, -14, 76, 48, '#1f1438', 5) + at(0, 12, prop('envelope', 44)) + path('M-38 34h76l8 20h-92Z', q.a.light)),
    },
  }),
} as const;
