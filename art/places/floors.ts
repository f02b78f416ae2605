/** Floors, seen a little from above: rows grow and spread towards the viewer. */
import { mix, type Ramp, ROLE } from '../palette';
import { STAGE } from '../stage';
import { box, chance, line, oval, path, type Svg } from '../svg';

/**
 * Draws floors as flat SVG for a room of width `w`, and an oval carpet to lie on them. `drawFloor`
 * picks a painter from `FLOOR_ART`; each lays a full box of one colour first and then adds its
 * pattern along the lines from `rows`. Depth has two parts: `rows` sets lines further apart
 * towards the viewer, and `spread` pushes points away from the middle of the width.
 */
const { floor } = STAGE;
/** A room that lies higher on the screen shows more of its floor. */
export const RAISED = 300;
const bottom = STAGE.bottom + RAISED;

/** Foot lines of the rows from the wall to the viewer. */
const rows = (first: number, growth: number): number[] => {
  // Begins at the wall and ends with the first line at or past `bottom`, so no gap is left below
  // the last row. `rows(34, 1.22)` gives floor, floor + 34, floor + 75.48 and so on. `first` must
  // be above zero and `growth` at least 1, or the loop may never end.
  const ys = [floor];
  for (let y = floor, h = first; y < bottom; h *= growth) {
    y += h;
    ys.push(y);
  }
  return ys;
};
/** How far a point moves outwards as the floor comes nearer. */
const spread = (x: number, y: number, w: number): number => w / 2 + (x - w / 2) * (1 + (y - floor) / 1500);

/** Cells of a floor in perspective; `pick` colours a cell or leaves it. */
const grid = (w: number, size: number, ys: readonly number[], pick: (i: number, j: number) => string | undefined): Svg => {
  // Gathers the cells of one colour into a single path, so a chequered floor adds one shape, not
  // one for each tile.
  const cells = new Map<string, string>();
  const from = -Math.ceil(w / size / 3);
  ys.slice(0, -1).forEach((y, j) => {
    const y2 = ys[j + 1] ?? bottom;
    for (let i = from; i < w / size - from; i++) {
      const fill = pick(i, j);
      if (!fill) continue;
      const [a, b] = [i * size, (i + 1) * size];
      cells.set(
        fill,
        `${cells.get(fill) ?? ''}M${spread(a, y, w)} ${y}L${spread(b, y, w)} ${y}L${spread(b, y2, w)} ${y2}L${spread(a, y2, w)} ${y2}Z`,
      );
    }
  });
  return [...cells].map(([fill, d]) => path(d, fill)).join('');
};

export const FLOOR_ART = {
  planks: (c, w) => {
    const random = chance(5 + w);
    const ys = rows(26, 1.2);
    const tones = [mix(c.base, c.light, 0.22), mix(c.base, c.dark, 0.16)];
    const boards = ys.map((y, j) => {
      const h = (ys[j + 1] ?? bottom) - y;
      let art = '';
      let seams = '';
      // Starts up to 200 left of the edge, so joints differ from row to row. Random numbers are
      // taken in a fixed order (start, then for each board its length, tinted or not, which tint);
      // one more in between would change the boards after it.
      for (let x = -random() * 200; x < w; ) {
        const long = 240 + random() * 260;
        if (random() < 0.45)
          art += path(
            `M${spread(x, y, w)} ${y}H${spread(x + long, y, w)}L${spread(x + long, y + h, w)} ${y + h}H${spread(x, y + h, w)}Z`,
            tones[random() < 0.5 ? 0 : 1] ?? c.base,
          );
        seams += `M${spread(x, y, w)} ${y}L${spread(x, y + h, w)} ${y + h}`;
        x += long;
      }
      return art + line(`${seams}M0 ${y}H${w}`, mix(c.base, c.dark, 0.55), 2.5 + j * 0.25);
    });
    return box(0, floor, w, bottom - floor, c.base) + boards.join('');
  },

  // Odd cells are coloured and the rest show the box beneath. Left of 0 the remainder may be -1,
  // which still counts as true, so the pattern runs on unbroken.
  tiles: (c, w) =>
    box(0, floor, w, bottom - floor, mix(c.light, '#ffffff', 0.3)) +
    grid(w, 100, rows(34, 1.22), (i, j) => ((i + j) % 2 ? mix(c.light, c.base, 0.7) : undefined)),

  carpet: (c, w) =>
    box(0, floor, w, bottom - floor, c.base) +
    rows(40, 1.2)
      .map((y, j, ys) => {
        const mid = (y + (ys[j + 1] ?? bottom)) / 2;
        const s = 1 + (mid - floor) / 700;
        let d = '';
        for (let x = (j % 2) * 45 - 200; x < w + 200; x += 90)
          d += `M${spread(x, mid, w) - 12 * s} ${mid}l${12 * s} ${-6 * s} ${12 * s} ${6 * s} ${-12 * s} ${6 * s}Z`;
        return path(d, mix(c.base, c.dark, 0.4));
      })
      .join(''),

  stone: (c, w) => {
    const random = chance(9 + w);
    const tones = [mix(c.base, c.light, 0.3), mix(c.base, c.dark, 0.14), mix(c.base, c.light, 0.12)];
    const ys = rows(36, 1.24);
    return (
      box(0, floor, w, bottom - floor, mix(c.base, c.dark, 0.45)) +
      ys
        .slice(0, -1)
        .map((y, j) => {
          const h = (ys[j + 1] ?? bottom) - y;
          const gap = 3 + j * 0.5;
          let art = '';
          for (let x = -160 - random() * 120; x < w + 160; ) {
            const long = 100 + random() * 110;
            // A box has upright sides, so both are taken at the middle of the row. The gap comes
            // off each side: 3 in the first row makes a joint of 6.
            const [l, r] = [spread(x, y + h / 2, w) + gap, spread(x + long, y + h / 2, w) - gap];
            art += box(l, y + gap / 2, r - l, h - gap, tones[Math.floor(random() * 3)] ?? c.base, 6 + j * 1.5);
            x += long;
          }
          return art;
        })
        .join('')
    );
  },

  /** Studded rubber, as in carriages and lifts. */
  rubber: (c, w) =>
    box(0, floor, w, bottom - floor, c.base) +
    rows(30, 1.2)
      .map((y, j, ys) => {
        const mid = (y + (ys[j + 1] ?? bottom)) / 2;
        const s = 1 + (mid - floor) / 600;
        let art = '';
        for (let x = (j % 2) * 30 - 180; x < w + 180; x += 60) art += oval(spread(x, mid, w), mid, 8 * s, 3.6 * s, mix(c.base, c.light, 0.3));
        return art;
      })
      .join(''),
} satisfies Record<string, (c: Ramp, w: number) => Svg>;

export type Floor = keyof typeof FLOOR_ART;
/** The floor, darker where the wall shades it. */
export const drawFloor = (kind: Floor, c: Ramp, w: number): Svg => FLOOR_ART[kind](c, w) + box(0, floor, w, 16, ROLE.shade, 0, 'opacity=".16"');

/** A carpet under the middle of a room, so light and quiet that what stands on it is seen first. */
export const drawCarpet = (c: Ramp, x: number, raised: number): Svg => {
  const calm = (colour: string): string => mix(colour, c.light, 0.28);
  // A larger `grow` gives a smaller oval: 40 makes its radii 260 and 87.2. The calls must go from
  // small to large `grow`, as each covers the middle of the one before.
  const ring = (grow: number, fill: string): Svg => oval(x, 985 + raised * 0.7, 300 - grow, 104 - grow * 0.42, fill);
  return (
    oval(x + 6, 995 + raised * 0.7, 304, 106, ROLE.shade, 'opacity=".16"') +
    ring(0, calm(c.dark)) +
    ring(10, calm(c.base)) +
    ring(40, calm(mix(c.light, c.base, 0.3))) +
    ring(52, calm(c.base)) +
    ring(128, calm(mix(c.base, c.dark, 0.3))) +
    ring(138, calm(c.base))
  );
};
