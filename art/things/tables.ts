/** Tables, desks and counters: the top is seen a little from above. */
import { mix, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { at, box, dot, line, oval, path, type Svg, shadow, times } from '../svg';

/**
 * The top is a trapezoid whose back edge lies deep units above the front one and is 22 shorter at
 * each end. With w 320, y -124 and deep 44 it runs from -138 to 138 at the back and from -160 to
 * 160 in front. The edge strip starts one unit above y, so no gap shows between the two.
 */
const top = (w: number, y: number, c: string, edge: string, deep = 34): Svg =>
  path(`M${-w / 2 + 22} ${y - deep}H${w / 2 - 22}L${w / 2} ${y}H${-w / 2}Z`, c) + box(-w / 2, y - 1, w, 13, edge, 5);

/**
 * Stands on y = 0 with its upper end at -h and loses 2 units on each side on the way down, so a
 * leg of 14 ends 10 wide. A width of 4 or less would leave no foot.
 */
const leg = (x: number, h: number, c: string, w = 14): Svg => path(`M${x - w / 2} ${-h}h${w}l-2 ${h}h${4 - w}Z`, c);

/**
 * An open drawer keeps x and y as the back of its opening: the front comes 16 lower and 8 wider on
 * each side, and the dark slope between them shows the inside.
 */
const drawer = (x: number, y: number, w: number, h: number, { a, b }: Brush, open = false): Svg =>
  open
    ? path(`M${x} ${y}h${w}l8 16h${-w - 16}Z`, a.deep) +
      box(x - 8, y + 16, w + 16, h, mix(a.base, a.light, 0.4), 5) +
      box(x + w / 2 - 14, y + 10 + h / 2, 28, 8, b.dark, 4)
    : box(x, y, w, h, mix(a.base, a.light, 0.3), 5) + box(x + w / 2 - 14, y + h / 2 - 4, 28, 8, b.dark, 4);

const desk = (q: Brush, open: boolean): Svg => {
  const { a, w } = q;
  // Paint order matters here. The middle drawer is left out of the row when open and drawn
  // afterwards, because its front reaches from -62 to -28 and has to cover part of the lowest
  // drawer, which starts at -40. The top comes last and hides the upper ends of the leg and the
  // drawer block.
  return (
    shadow(w + 6) +
    leg(-w / 2 + 26, 130, a.dark, 18) +
    box(w / 2 - 128, -128, 116, 124, a.base, 6) +
    box(-w / 2 + 34, -128, w - 160, 30, a.dark, 4) +
    times(3, (i) => (open && i === 1 ? '' : drawer(w / 2 - 120, -114 + i * 37, 100, 30, q))) +
    (open ? drawer(w / 2 - 120, -78, 100, 34, q, true) : '') +
    top(w, -132, a.light, a.base)
  );
};

export const TABLES = {
  table: piece({
    w: 320,
    h: 170,
    stand: 'floor',
    tones: ['wood', 'red'],
    looks: {
      // The back legs come first, in a deeper tone and closer together. They are 118 high and the
      // edge of the top hangs down to -112, so their upper ends stay hidden.
      bare: ({ a, w }) =>
        shadow(w) +
        leg(-w / 2 + 46, 118, a.deep, 12) +
        leg(w / 2 - 46, 118, a.deep, 12) +
        leg(-w / 2 + 22, 124, a.base, 18) +
        leg(w / 2 - 22, 124, a.base, 18) +
        top(w, -124, a.light, a.dark, 44),
      // The hem is drawn from right to left in scallops of 40, eight of them for a width of 320,
      // and the stripes are one fewer. A width that is no multiple of 40 would break both counts.
      cloth: ({ a, b, w }) =>
        shadow(w) +
        leg(-w / 2 + 22, 124, a.base, 18) +
        leg(w / 2 - 22, 124, a.base, 18) +
        path(`M${-w / 2 + 22} -168H${w / 2 - 22}L${w / 2 + 2} -124V-74${times(w / 40, () => 'q-20 16 -40 0')}H${-w / 2 - 2}V-124Z`, b.base) +
        path(`M${-w / 2 + 22} -168H${w / 2 - 22}L${w / 2 + 2} -124H${-w / 2 - 2}Z`, mix(b.base, b.light, 0.55)) +
        times(w / 40 - 1, (i) => box(-w / 2 + 26 + i * 40, -112, 10, 36, b.light, 5, 'opacity=".6"')),
      // Each half is drawn around its own middle and slopes down towards the centre: at a width of
      // 320 the left one falls from (-160, -60) to (0, -20). The legs are painted over the raised
      // outer ends.
      broken: ({ a, w }) =>
        shadow(w) +
        at(-w * 0.2, -50, path(`M${-w * 0.3} -10L${w * 0.2} 30l-10 20L${-w * 0.34} 14Z`, a.light)) +
        at(w * 0.22, -50, path(`M${w * 0.3} -10L${-w * 0.2} 30l10 20L${w * 0.34} 14Z`, a.base)) +
        leg(-w / 2 + 12, 90, a.dark, 16) +
        leg(w / 2 - 12, 90, a.dark, 16),
    },
  }),
  roundTable: piece({
    w: 260,
    h: 160,
    stand: 'floor',
    tones: ['walnut', 'yellow'],
    looks: {
      // The same oval twice, 10 units apart, gives the top its thickness.
      bare: ({ a, w }) =>
        shadow(w * 0.7) + path('M-12 -120h24l6 96 40 24h-116l40 -24Z', a.dark) + oval(0, -118, w / 2, 34, a.dark) + oval(0, -128, w / 2, 34, a.light),
      // The steps of the hem are fixed numbers that add up to -260, the width of this piece, so
      // another width needs another hem. The light oval comes last because it must cover the upper
      // rim of the cloth, which sags 30 in the middle while the oval reaches down 34.
      laid: ({ a, b, w }) =>
        shadow(w * 0.7) +
        path('M-12 -120h24l6 96 40 24h-116l40 -24Z', a.dark) +
        path(`M${-w / 2} -128q${w / 2} 60 ${w} 0l-6 44q-20 20 -44 6 -30 22 -60 6 -26 10 -60 0 -40 12 -62 -8 -24 0 -34 -14Z`, b.base) +
        oval(0, -128, w / 2, 34, b.light),
    },
  }),
  coffeeTable: piece({
    w: 240,
    h: 90,
    stand: 'floor',
    tones: ['wood', 'white'],
    looks: {
      bare: ({ a, w }) =>
        shadow(w) +
        leg(-w / 2 + 24, 54, a.dark) +
        leg(w / 2 - 24, 54, a.dark) +
        box(-w / 2 + 30, -26, w - 60, 8, a.dark, 4) +
        top(w, -58, a.light, a.base, 30),
    },
  }),
  desk: piece({ w: 320, h: 166, stand: 'floor', tones: ['wood', 'yellow'], looks: { closed: (b) => desk(b, false), open: (b) => desk(b, true) } }),
  schoolDesk: piece({
    w: 190,
    h: 130,
    stand: 'floor',
    tones: ['wood', 'teal'],
    looks: {
      neat: ({ a, b, w }) =>
        shadow(w) +
        times(2, (i) => box(i ? w / 2 - 30 : -w / 2 + 18, -92, 11, 92, b.dark, 5)) +
        box(-w / 2 + 18, -8, 30, 9, b.deep, 4) +
        box(w / 2 - 48, -8, 30, 9, b.deep, 4) +
        box(-w / 2 + 22, -88, w - 44, 32, b.base, 5) +
        box(-w / 2 + 32, -80, w - 64, 18, b.deep, 4) +
        top(w, -96, a.light, a.base, 28),
      // The scribble has to follow the top and stay between -124 and -96, the back and front of
      // that top. Its ink is a fixed tone, so it does not change with the wood.
      scribbled: ({ a, b, w }) =>
        shadow(w) +
        times(2, (i) => box(i ? w / 2 - 30 : -w / 2 + 18, -92, 11, 92, b.dark, 5)) +
        box(-w / 2 + 22, -88, w - 44, 32, b.base, 5) +
        top(w, -96, a.light, a.base, 28) +
        line(`M-40 -106q8 -12 16 0t16 0 16 0M10 -114l18 10M28 -114l-18 10`, TONES.ink.base, 3),
    },
  }),
  counter: piece({
    w: 400,
    h: 180,
    stand: 'floor',
    tones: ['coral', 'wood'],
    looks: {
      // Panels are 60 wide with gaps of 16, so (400 - 20) / 76 gives exactly five. Choose any new
      // width so that this stays a whole number.
      plain: ({ a, b, w }) =>
        shadow(w) +
        box(-w / 2 + 10, -142, w - 20, 138, a.base, 4) +
        times((w - 20) / 76, (i) => box(-w / 2 + 20 + i * 76, -126, 60, 106, mix(a.base, a.light, 0.4), 8)) +
        box(-w / 2 + 10, -16, w - 20, 14, a.dark) +
        top(w + 16, -146, b.light, b.base, 30),
      // The glint starts at the bottom of the glass, -46, and rises 84 to its upper edge at -130.
      // If the pane changes height, the 84 in the path has to change too.
      glass: ({ a, b, w }) =>
        shadow(w) +
        box(-w / 2 + 10, -142, w - 20, 138, a.base, 4) +
        box(-w / 2 + 24, -130, w - 48, 84, TONES.sky.light, 8) +
        box(-w / 2 + 24, -90, w - 48, 6, '#ffffff') +
        path(`M${-w / 2 + 50} -46l36 -84h22l-36 84Z`, '#ffffff', 'opacity=".6"') +
        box(-w / 2 + 10, -16, w - 20, 14, a.dark) +
        top(w + 16, -146, b.light, b.base, 30),
    },
  }),
  lectern: piece({
    w: 170,
    h: 190,
    stand: 'floor',
    tones: ['wood', 'yellow'],
    looks: {
      // All coordinates are fixed for a width of 170, so changing w alone would not resize the
      // drawing.
      plain: ({ a, b }) =>
        shadow(170) +
        path('M-62 -150H62l10 146H-72Z', a.base) +
        path('M-44 -126h88l6 96h-100Z', mix(a.base, a.light, 0.4)) +
        dot(0, -80, 22, b.base) +
        path('M0 -94l4 9 10 1 -7 7 2 10 -9 -5 -9 5 2 -10 -7 -7 10 -1Z', b.light) +
        path('M-66 -184H66l18 34H-84Z', a.light) +
        box(-84, -151, 168, 13, a.dark, 5) +
        box(-78, -8, 156, 9, a.dark, 4),
    },
  }),
} as const;
