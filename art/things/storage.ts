/** Things with doors and drawers: a game opens them. */
import { mix, type Ramp, ROLE, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { prop } from '../props';
import { at, box, chance, dot, line, path, type Svg, shadow, times } from '../svg';

/**
 * The feet are 16 high and mirrored about x 0. The cases drawn after them end at y -12 or -14, so
 * they cover the top of the feet and no gap shows.
 */
const feet = (w: number, c: string): Svg => path(`M${-w / 2 + 12} -16h26l-6 16h-14ZM${w / 2 - 12} -16h-26l6 16h14Z`, c);

/**
 * The dark behind an open door or drawer, shared by wardrobe, chest and locker.
 */
const INSIDE = TONES.ink.dark;

/** A row of books of uneven height between two x, standing on y. */
const bookRow = (x: number, y: number, w: number, seed: number): Svg => {
  // Every turn of the loop asks for four numbers in the same order: thickness, height, cover, gap.
  // A call added or moved would change what all later books in the row receive.
  const random = chance(seed);
  const covers = [TONES.red, TONES.blue, TONES.yellow, TONES.green, TONES.violet, TONES.coral, TONES.teal];
  let art = '';
  // Stops when less than 22 is left. With `random()` below 1 a book is under 23 thick, so the last
  // one can stick out by less than 1. A width of 22 or less gives an empty string.
  for (let left = x; left < x + w - 22; ) {
    const thick = 13 + random() * 10;
    const tall = 46 + random() * 24;
    // The index stays inside the list while `random()` is below 1; the fallback to red satisfies
    // the type of an indexed read.
    const c = covers[Math.floor(random() * covers.length)] ?? TONES.red;
    // About one turn in eight leaves a hole instead of a book. The hole is 14 wider than the
    // skipped book, because the step below still adds its thickness.
    if (random() < 0.12) left += 14;
    else art += box(left, y - tall, thick, tall, c.base, 3) + box(left, y - tall + 9, thick, 6, c.light);
    left += thick + 1.5;
  }
  return art;
};

const shelf = ({ a, w, h }: Brush, fill: (row: number, y: number, inner: number) => Svg): Svg => {
  // One row for about every 100 of height, and at least one: 400 gives 4 rows.
  const n = Math.max(1, Math.round(h / 100));
  // At h 400 the rows are 91.5 apart. `fill` gets y = -h + 14 + (i + 1) * gap - 6, which equals
  // the top of that row's board, -300.5 for the first, so whatever is built upwards from y stands
  // on the board. Books stay under 70 high and the space between boards is 78.5, so they fit.
  const gap = (h - 34) / n;
  return (
    shadow(w + 6) +
    feet(w, a.deep) +
    box(-w / 2, -h, w, h - 12, a.base, 8) +
    box(-w / 2 + 13, -h + 14, w - 26, h - 40, a.deep, 4) +
    times(n, (i) => fill(i, -h + 14 + (i + 1) * gap - 6, w - 26) + box(-w / 2 + 8, -h + 8 + (i + 1) * gap, w - 16, 13, a.light, 3))
  );
};

/**
 * `knobX` is a position in the same space as x, not a distance from the edge of the door. The
 * knob's height is always the middle of the leaf.
 */
const doorLeaf = ({ a, b }: Brush, x: number, y: number, w: number, h: number, knobX: number): Svg =>
  box(x, y, w, h, mix(a.base, a.light, 0.25), 6) + box(x + 14, y + 16, w - 28, h - 32, a.base, 6) + dot(knobX, y + h / 2, 8, b.base);

/** A door that stands open beside its cupboard. */
const leafOut = ({ a }: Brush, x: number, y: number, reach: number, h: number): Svg =>
  path(`M${x} ${y}L${x + reach} ${y - 12}V${y + h + 14}L${x} ${y + h}Z`, a.dark) +
  path(`M${x + reach * 0.25} ${y + 20}L${x + reach * 0.78} ${y + 14}V${y + h - 14}L${x + reach * 0.25} ${y + h - 20}Z`, a.deep, 'opacity=".4"');

/** A shirt or dress on its hanger, seen half from the side. */
const shirt = (c: Ramp, long: number): Svg =>
  line('M0 -6v8', TONES.grey.light, 4) +
  path(`M-6 2h12l15 14 5 44 -9 3 -3 -22 4 ${long - 40}h-36l4 ${40 - long} -3 22 -9 -3 5 -44Z`, c.base) +
  path(`M4 2h2l15 14 5 44 -9 3 -3 -22 4 ${long - 40}h-10Z`, c.dark, 'opacity=".55"');

const wardrobe = (q: Brush, state: 'closed' | 'open' | 'broken'): Svg => {
  const { a, w, h } = q;
  // Leaves 12 of the case showing at both sides; at w 250 it is 226.
  const inner = w - 24;
  const shell = shadow(w + 6) + feet(w, a.deep) + box(-w / 2 - 8, -h, w + 16, 24, a.dark, 8) + box(-w / 2, -h + 14, w, h - 28, a.dark, 6);
  // The clothes hang 8 below the top of the rail, which is the rail's thickness. At w 250 they are
  // about 50 apart, starting at x -79. Odd ones are longer, 0.44 of h against 0.34, and tilt the
  // other way, so the row looks uneven.
  const clothes =
    box(-inner / 2, -h + 30, inner, h - 56, INSIDE, 4) +
    box(-inner / 2, -h + 56, inner, 8, TONES.grey.light, 4) +
    [TONES.pink, TONES.yellow, TONES.sky, TONES.green]
      .map((c, i) => at(-inner / 2 + 34 + i * (inner / 4.5), -h + 64, shirt(c, h * (i % 2 ? 0.44 : 0.34)), 1, i % 2 ? 2 : -3))
      .join('') +
    box(-inner / 2 + 14, -76, 78, 46, TONES.wood.light, 5);
  // The leaves end at -2 and begin at 2, leaving a seam of 4 in the middle, with the knobs 16 to
  // either side of it.
  if (state === 'closed')
    return shell + doorLeaf(q, -inner / 2, -h + 30, inner / 2 - 2, h - 56, -16) + doorLeaf(q, 2, -h + 30, inner / 2 - 2, h - 56, 16);
  // A negative reach mirrors the left leaf. At w 250 the leaves end at about x ±184, far outside
  // the declared width.
  if (state === 'open')
    return shell + clothes + leafOut(q, -w / 2 + 6, -h + 30, -w * 0.26, h - 56) + leafOut(q, w / 2 - 6, -h + 30, w * 0.26, h - 56);
  // The left leaf stays shut. The right one is drawn from x 0 in a group of its own, then moved
  // and tilted by 9, so its crack moves with it. The clothes come first and show where it has
  // slipped.
  return (
    shell +
    clothes +
    doorLeaf(q, -inner / 2, -h + 30, inner / 2 - 2, h - 56, -16) +
    at(24, 10, doorLeaf(q, 0, -h + 34, inner / 2, h - 60, 14) + line(`M40 ${-h + 80}l24 40 -20 30 20 50`, a.deep, 5), 1, 9)
  );
};

const chest = (q: Brush, open: boolean): Svg => {
  const { a, b, w, h } = q;
  // Three equal drawers share the height left after the top and the bottom edge: 45.3 each at h
  // 180, and 28.7 for the nightstand, which uses this same drawing at h 130.
  const gap = (h - 44) / 3;
  return (
    shadow(w + 6) +
    feet(w, a.deep) +
    box(-w / 2, -h + 10, w, h - 24, a.dark, 8) +
    box(-w / 2 - 8, -h, w + 16, 20, a.light, 8) +
    times(3, (i) => {
      const y = -h + 28 + i * gap;
      // The handle sits relative to its drawer, and `dy` lets it move down with a front that is
      // pulled out.
      const pull = (dy: number): Svg => box(-20, y + gap / 2 - 8 + dy, 40, 10, b.base, 5);
      // Only the middle drawer opens. Its front is 18 lower and w - 4 wide instead of w - 24, so
      // it seems nearer. The cloth goes in before the front, which hides its lower edge.
      return open && i === 1
        ? path(`M${-w / 2 + 12} ${y}H${w / 2 - 12}l10 20H${-w / 2 + 2}Z`, INSIDE) +
            path(`M${-w / 2 + 36} ${y + 18}q20 -26 40 -8 20 -24 44 -2 18 -10 26 10Z`, TONES.pink.base) +
            box(-w / 2 + 2, y + 18, w - 4, gap, mix(a.base, a.light, 0.5), 6) +
            pull(18)
        : box(-w / 2 + 12, y, w - 24, gap - 8, a.base, 6) + box(-w / 2 + 12, y, w - 24, 6, a.light, 3, 'opacity=".6"') + pull(0);
    })
  );
};

export const STORAGE = {
  bookshelf: piece({
    w: 230,
    h: 400,
    stand: 'floor',
    tones: ['wood', 'yellow'],
    looks: {
      // The seeds mix row and width so that rows differ: at w 230 they are 230, 231, 232 and 251
      // from top to bottom. The second and third rows give up part of their width to make room for
      // a prop.
      full: (q) =>
        shelf(q, (i, y, inner) =>
          i === 1
            ? bookRow(-inner / 2 + 4, y, inner * 0.55, i + q.w) + at(inner * 0.26, y - 30, prop('amphora', 62))
            : i === 2
              ? at(-inner * 0.3, y - 28, prop('teddy-bear', 58)) + bookRow(-inner * 0.08, y, inner * 0.56, i + q.w)
              : bookRow(-inner / 2 + 4, y, inner - 4, i * 7 + q.w),
        ),
      empty: (q) => shelf(q, () => ''),
      // Upright books take 40% of each row, with seeds 3 apart. The two lying ones are a single
      // group, tilted on odd rows.
      messy: (q) =>
        shelf(
          q,
          (i, y, inner) =>
            bookRow(-inner / 2 + 4, y, inner * 0.4, i * 3 + q.w) +
            at(inner * 0.2, y - 8, box(-34, -8, 68, 14, TONES.red.base, 3) + box(-26, -22, 60, 13, TONES.blue.base, 3), 1, i % 2 ? -8 : 0),
        ),
    },
  }),
  wallShelf: piece({
    w: 200,
    h: 90,
    stand: 'wall',
    tones: ['wood', 'yellow'],
    looks: {
      // The board's top is at y 20, the same y that is passed to `bookRow`, so both must move
      // together.
      books: ({ a, w }) =>
        bookRow(-w / 2 + 14, 20, w * 0.5, w) +
        at(w * 0.28, -4, prop('potted-plant', 62)) +
        box(-w / 2, 20, w, 14, a.light, 4) +
        box(-w / 2, 30, w, 6, a.dark, 3) +
        path(`M${-w / 2 + 26} 34h12v26ZM${w / 2 - 26} 34h-12v26Z`, a.dark),
      // Repeats the board and brackets of the `books` look, so a change to their shape belongs in
      // both.
      bare: ({ a, w }) =>
        box(-w / 2, 20, w, 14, a.light, 4) + box(-w / 2, 30, w, 6, a.dark, 3) + path(`M${-w / 2 + 26} 34h12v26ZM${w / 2 - 26} 34h-12v26Z`, a.dark),
    },
  }),
  wardrobe: piece({
    w: 250,
    h: 420,
    stand: 'floor',
    tones: ['violet', 'yellow'],
    looks: { closed: (q) => wardrobe(q, 'closed'), open: (q) => wardrobe(q, 'open'), broken: (q) => wardrobe(q, 'broken') },
  }),
  chest: piece({ w: 200, h: 180, stand: 'floor', tones: ['mint', 'yellow'], looks: { closed: (q) => chest(q, false), open: (q) => chest(q, true) } }),
  nightstand: piece({ w: 110, h: 130, stand: 'floor', tones: ['walnut', 'yellow'], looks: { closed: (q) => chest(q, false) } }),
  safe: piece({
    w: 140,
    h: 140,
    stand: 'floor',
    tones: ['ink', 'yellow'],
    looks: {
      // The ring, the dial and its mark share the centre -12, -h / 2 - 4, which is y -74 at h 140,
      // and have to be moved as one.
      closed: ({ a, b, w, h }) =>
        shadow(w) +
        box(-w / 2, -h, w, h - 8, a.dark, 14) +
        box(-w / 2 + 12, -h + 12, w - 24, h - 32, a.base, 10) +
        dot(-12, -h / 2 - 4, 25, b.dark) +
        dot(-12, -h / 2 - 4, 17, b.light) +
        line(`M-12 ${-h / 2 - 4}l9 -9`, a.deep, 5) +
        box(32, -h / 2 - 26, 10, 44, b.base, 5),
      // The door hangs outside the case, from x 60 to 116 at w 140. Its outer edge is taller than
      // the hinge side, and the knob at w / 2 + 18 is halfway across.
      open: ({ a, b, w, h }) =>
        shadow(w) +
        box(-w / 2, -h, w, h - 8, a.dark, 14) +
        box(-w / 2 + 12, -h + 12, w - 24, h - 32, ROLE.black, 8) +
        at(-20, -42, prop('money-bag', 58)) +
        at(26, -38, prop('gem-stone', 44)) +
        path(`M${w / 2 - 10} ${-h + 12}l56 -12v${h + 4}l-56 -12Z`, a.base) +
        dot(w / 2 + 18, -h / 2, 12, b.base),
    },
  }),
  locker: piece({
    w: 210,
    h: 340,
    stand: 'floor',
    tones: ['teal', 'grey'],
    looks: {
      closed: ({ a, b, w, h }) =>
        shadow(w) +
        box(-w / 2, -h, w, h - 4, a.dark, 6) +
        times(3, (i) => {
          // Doors are w / 3 - 7 wide in steps of w / 3 - 1, which leaves 6 between them: at w 210
          // they start at -100, -31 and 38 and are 63 wide.
          const x = -w / 2 + 5 + i * (w / 3 - 1);
          return (
            box(x, -h + 8, w / 3 - 7, h - 22, a.base, 4) +
            times(3, (j) => box(x + 14, -h + 30 + j * 13, w / 3 - 36, 6, a.deep, 3)) +
            box(x + w / 3 - 20, -h / 2, 7, 32, b.light, 3)
          );
        }),
      // Only the middle locker is open. Its door is hinged at w / 6, in the gap before the third
      // one, and is painted last because it swings across that one.
      open: ({ a, w, h }) =>
        shadow(w) +
        box(-w / 2, -h, w, h - 4, a.dark, 6) +
        times(3, (i) => {
          // The same step as in the closed look; if the two differ, the doors jump when the locker
          // opens.
          const x = -w / 2 + 5 + i * (w / 3 - 1);
          return i === 1
            ? box(x, -h + 8, w / 3 - 7, h - 22, INSIDE, 4) + at(x + 32, -44, prop('running-shoe', 54)) + at(x + 32, -h + 96, prop('t-shirt', 56))
            : box(x, -h + 8, w / 3 - 7, h - 22, a.base, 4) + times(3, (j) => box(x + 14, -h + 30 + j * 13, w / 3 - 36, 6, a.deep, 3));
        }) +
        path(`M${w / 6} ${-h + 8}l40 -10v${h + 2}l-40 -14Z`, a.light),
    },
  }),
} as const;
