/** A window is three pieces, one behind the other: the view, the frame with its glass, the curtain. */
import { glow, LIGHTS } from '../light';
import { mix, ROLE, TONES } from '../palette';
import { type Brush, type Draw, piece } from '../piece';
import { at, box, clip, dot, line, oval, path, type Svg, times } from '../svg';

/** The sky of the hour in a box around the centre. */
const skyBox = ({ light, w, h }: Pick<Brush, 'light' | 'w' | 'h'>): Svg => {
  // Three colours from top to bottom, chosen by the light of the brush.
  const [high, mid, low] = LIGHTS[light].sky;
  // The middle colour fills the whole box and the other two lie over it with curved edges. With h
  // = 240 the upper one is 48 deep at the sides and about 65 in the middle.
  return glow(
    box(-w / 2, -h / 2, w, h, mid) +
      path(`M${-w / 2} ${-h / 2}h${w}v${h * 0.2}q${-w / 2} ${h * 0.14} ${-w} 0Z`, high) +
      path(`M${-w / 2} ${h / 2}h${w}v${-h * 0.3}q${-w / 2} ${-h * 0.16} ${-w} 0Z`, low),
  );
};
/**
 * A disc of radius r in a faint halo of 1.5 r; a moon also gets two spots, whose place and size
 * follow r.
 */
const moonOrSun = ({ light }: Brush, x: number, y: number, r: number): Svg => {
  const plan = LIGHTS[light];
  // Any other body falls through to the yellow disc, so a new kind of moon must be added here.
  const night = plan.body === 'moon' || plan.body === 'bigMoon';
  return glow(
    dot(x, y, r * 1.5, '#ffffff', 'opacity=".18"') +
      dot(x, y, r, night ? TONES.cream.light : TONES.yellow.base) +
      (night ? dot(x - r * 0.3, y - r * 0.2, r * 0.2, TONES.cream.dark) + dot(x + r * 0.3, y + r * 0.35, r * 0.28, TONES.cream.dark) : ''),
  );
};
/**
 * The outline is drawn around its own origin, so that `at` can place it and scale it by s.
 */
const cloud = ({ light }: Brush, x: number, y: number, s = 1): Svg =>
  glow(at(x, y, path('M-30 10a12 12 0 0 1 2 -23a18 18 0 0 1 34 -4a14 14 0 0 1 22 27Z', LIGHTS[light].cloud, 'opacity=".9"'), s));

/**
 * Puts the sky under the art and cuts both to the box. Scenes rely on the cut: their hills, houses
 * and water run past the edges on purpose.
 */
const inBox = (b: Brush, art: Svg): Svg => clip(box(-b.w / 2, -b.h / 2, b.w, b.h, '#fff', 4), skyBox(b) + art);

/**
 * Every scene is laid out from the centre in shares of b.w and b.h, mixed with some fixed sizes,
 * and painted from far to near. Colours come from TONES and LIGHTS, not from the tones of the
 * piece.
 */
const VIEW = {
  // The far hill is 0.6 + 0.5 = 1.1 of the width, so its curve is still running where the box cuts
  // it off.
  garden: (b) =>
    inBox(
      b,
      moonOrSun(b, b.w * 0.26, -b.h * 0.28, 20) +
        cloud(b, -b.w * 0.2, -b.h * 0.2) +
        path(
          `M${-b.w / 2} ${b.h * 0.18}q${b.w * 0.3} ${-b.h * 0.22} ${b.w * 0.6} 0t${b.w * 0.5} ${-b.h * 0.06}V${b.h / 2}H${-b.w / 2}Z`,
          TONES.mint.dark,
        ) +
        path(
          `M${-b.w / 2} ${b.h * 0.34}q${b.w * 0.25} ${-b.h * 0.16} ${b.w * 0.55} ${-b.h * 0.02}t${b.w * 0.5} 0V${b.h / 2}H${-b.w / 2}Z`,
          TONES.lime.base,
        ) +
        dot(-b.w * 0.28, b.h * 0.14, 24, TONES.green.base) +
        dot(-b.w * 0.2, b.h * 0.22, 20, TONES.green.base) +
        box(-b.w * 0.27, b.h * 0.2, 9, 44, TONES.walnut.base),
    ),
  // Five houses side by side, each with two columns of windows whose lights follow a fixed
  // pattern.
  city: (b) =>
    inBox(
      b,
      moonOrSun(b, -b.w * 0.24, -b.h * 0.28, 18) +
        cloud(b, b.w * 0.22, -b.h * 0.24) +
        times(5, (i) => {
          // Houses are 0.2 of the width on a pitch of 0.21. With w = 200 they start at -104 and
          // end at 104, slightly past both edges, with gaps of 2.
          const x = -b.w / 2 + i * b.w * 0.21 - 4;
          // Share of the box height for house i: at h = 240 the lowest is about 101 and the
          // tallest about 178. The fallback only serves an index beyond the list.
          const tall = b.h * ([0.42, 0.66, 0.5, 0.74, 0.46][i] ?? 0.5);
          const c = [TONES.sky, TONES.violet, TONES.blue, TONES.sky, TONES.violet][i] ?? TONES.sky;
          // Whether lamps burn at this hour. It decides on the glow alone; the yellow panes are
          // yellow by day as well.
          const lit = LIGHTS[b.light].lamps;
          return (
            box(x, b.h / 2 - tall, b.w * 0.2, tall + 9, mix(c.base, c.dark, 0.4), 4) +
            times(2, (k) =>
              times(tall / 24 - 1, (j) => {
                // Rows start 12 below the roof and repeat every 24. With w = 200 a pane is 12 wide
                // and the second column begins 18 after the first.
                const pane = box(
                  x + 8 + k * b.w * 0.09,
                  b.h / 2 - tall + 12 + j * 24,
                  b.w * 0.06,
                  12,
                  (i + j * 2 + k) % 3 ? TONES.yellow.light : c.light,
                  2,
                );
                // The same sum picks the colour above, so only yellow panes glow. In house 0,
                // column 0, rows 0 and 3 stay dark while 1 and 2 are lit.
                return lit && (i + j * 2 + k) % 3 ? glow(pane) : pane;
              }),
            )
          );
        }),
    ),
  // The water begins at 0.08 of the height, below the disc, and runs past the lower edge; the sand
  // is painted over it.
  sea: (b) =>
    inBox(
      b,
      moonOrSun(b, 0, -b.h * 0.16, 24) +
        cloud(b, b.w * 0.28, -b.h * 0.3, 0.8) +
        box(-b.w / 2, b.h * 0.08, b.w, b.h * 0.5, TONES.teal.base) +
        line(`M${-b.w * 0.4} ${b.h * 0.18}h40M${b.w * 0.1} ${b.h * 0.24}h50`, TONES.teal.light, 5) +
        path(`M${-b.w / 2} ${b.h * 0.36}q${b.w * 0.4} ${-b.h * 0.08} ${b.w} ${b.h * 0.06}V${b.h / 2}H${-b.w / 2}Z`, TONES.sand.light),
    ),
  // Flakes are scattered by (i * 47) % 80, which gives 0, 47, 14, 61 and so on. Without chance in
  // it, the picture is the same at every drawing.
  snow: (b) =>
    inBox(
      b,
      moonOrSun(b, b.w * 0.24, -b.h * 0.28, 18) +
        path(`M${-b.w / 2} ${b.h * 0.2}q${b.w * 0.3} ${-b.h * 0.2} ${b.w * 0.6} 0t${b.w * 0.5} 0V${b.h / 2}H${-b.w / 2}Z`, TONES.sky.light) +
        times(2, (i) =>
          at(
            -b.w * 0.28 + i * b.w * 0.5,
            b.h * (0.3 + i * 0.06),
            path('M0 -74l26 36h-12l20 30h-68l20 -30h-12Z', TONES.teal.deep) + path('M0 -74l14 20q-14 10 -28 0Z', '#ffffff'),
          ),
        ) +
        times(9, (i) => dot(-b.w * 0.4 + ((i * 47) % 80) * b.w * 0.01, -b.h * 0.4 + i * b.h * 0.09, 4, '#ffffff')),
    ),
  // Tree and house are flat silhouettes in one dark colour before a large disc, and there is no
  // cloud. The small window is the one bright spot on the house.
  moor: (b) =>
    inBox(
      b,
      moonOrSun(b, b.w * 0.12, -b.h * 0.18, 40) +
        path(`M${-b.w / 2} ${b.h * 0.3}q${b.w * 0.4} ${-b.h * 0.16} ${b.w} 0V${b.h / 2}H${-b.w / 2}Z`, TONES.ink.deep) +
        line(`M${-b.w * 0.24} ${b.h * 0.34}q8 -60 -4 -96m0 30l-26 -26m28 8l24 -24m-20 -12l-8 -26`, TONES.ink.deep, 8) +
        path(`M${b.w * 0.14} ${b.h * 0.28}v-50l22 -26 22 26v50Z`, TONES.ink.deep) +
        glow(box(b.w * 0.14 + 15, b.h * 0.14, 13, 18, TONES.yellow.light, 6)),
    ),
  // Needs no sky, so it does its own clipping instead of going through inBox. Odd rows shift by
  // 29, half the pitch of 58; starting 30 to the left keeps even a shifted row, at -1, from
  // leaving a gap at the edge.
  bricks: (b) =>
    clip(
      box(-b.w / 2, -b.h / 2, b.w, b.h, '#fff', 4),
      box(-b.w / 2, -b.h / 2, b.w, b.h, TONES.coral.dark) +
        times(b.h / 28 + 1, (j) =>
          times(b.w / 58 + 1, (i) => box(-b.w / 2 - 30 + i * 58 + (j % 2) * 29, -b.h / 2 + j * 28, 52, 22, TONES.coral.deep, 4, 'opacity=".45"')),
        ),
    ),
} satisfies Record<string, Draw>;

/**
 * As VIEW is checked with `satisfies` and not annotated, this stays the exact union of its keys; a
 * new scene joins it by itself.
 */
export type View = keyof typeof VIEW;

/**
 * The even-odd rule turns the inner rectangle into a hole, through which the piece behind shows.
 * Below it lies the sill, wider than the frame by 12 on each side.
 */
const rim = ({ w, h, a }: Brush): Svg =>
  path(
    `M${-w / 2 - 16} ${-h / 2 - 4}q0 -14 14 -14H${w / 2 + 2}q14 0 14 14V${h / 2 + 14}H${-w / 2 - 16}ZM${-w / 2} ${-h / 2}V${h / 2}H${w / 2}V${-h / 2}Z`,
    a.light,
    'fill-rule="evenodd"',
  ) +
  box(-w / 2, -h / 2, w, 8, ROLE.shade, 0, 'opacity=".2"') +
  box(-w / 2 - 28, h / 2 + 6, w + 56, 20, a.light, 8) +
  box(-w / 2 - 28, h / 2 + 19, w + 56, 8, a.dark, 4);
/**
 * The crossbar sits above the middle, at about -29 for h = 240, with a thin dark line under it.
 */
const bars = ({ w, h, a }: Brush): Svg =>
  box(-6, -h / 2, 12, h, a.light) + box(-w / 2, -h * 0.12, w, 12, a.light) + box(-w / 2, -h * 0.12 + 12, w, 4, a.dark, 0, 'opacity=".6"');
/**
 * Two slanted streaks in one path. They go under bars and rim, so they must be painted before
 * them.
 */
const shine = ({ w, h }: Brush): Svg =>
  path(
    `M${-w * 0.4} ${h * 0.36}L${-w * 0.12} ${-h * 0.42}h${w * 0.1}L${-w * 0.26} ${h * 0.36}Z M${w * 0.12} ${h * 0.36}L${w * 0.36} ${-h * 0.3}v${h * 0.24}L${w * 0.22} ${h * 0.36}Z`,
    '#ffffff',
    'opacity=".28"',
  );
/** A casement that stands open, hinged at x = 0 and reaching right. */
const casement = ({ h, a }: Brush, reach: number): Svg =>
  path(`M0 ${-h / 2}L${reach} ${-h / 2 - 14}V${h / 2 + 14}L0 ${h / 2}Z`, a.light) +
  path(`M${reach * 0.22} ${-h / 2 + 12}L${reach * 0.8} ${-h / 2 + 4}V${h / 2 - 4}L${reach * 0.22} ${h / 2 - 12}Z`, TONES.sky.light, 'opacity=".85"') +
  box(reach - 4, -h / 2 - 14, 6, h + 28, a.dark, 2);

/**
 * Shared by the hem and the dark bands of cloth, so both keep the same beat. A width need not be a
 * multiple: 290 holds 11 folds and 4 over, and the path's last H closes whatever is left.
 */
const FOLD = 26;
/** Hanging cloth between two x, its folds as darker bands. */
const cloth = ({ a, h }: Brush, x: number, w: number): Svg =>
  path(`M${x} 0H${x + w}V${h}${times(w / FOLD, () => `q${-FOLD / 2} 12 ${-FOLD} 0`)}H${x}Z`, a.base) +
  times(w / FOLD, (i) => box(x + i * FOLD + 4, 6, 8, h - 4, a.dark, 4, 'opacity=".5"'));
/**
 * Lies from -12 to -2, just above the cloth that starts at 0, and reaches 14 past it on both
 * sides.
 */
const rod = ({ w, b }: Brush): Svg =>
  box(-w / 2 - 14, -12, w + 28, 10, b.base, 5) + dot(-w / 2 - 16, -7, 11, b.dark) + dot(w / 2 + 16, -7, 11, b.dark);
/** One side of a curtain, gathered by a band. */
const tied = ({ a, b, w, h }: Brush): Svg =>
  path(`M${-w / 2} 0h${w * 0.42}q${-w * 0.04} ${h * 0.42} ${-w * 0.3} ${h * 0.62}l${w * 0.08} ${h * 0.38}q${-w * 0.1} 10 ${-w * 0.2} 0Z`, a.base) +
  path(
    `M${-w / 2 + w * 0.12} 0h${w * 0.07}q0 ${h * 0.4} ${-w * 0.12} ${h * 0.6}h${-w * 0.03}q${w * 0.08} ${-h * 0.3} ${w * 0.08} ${-h * 0.6}Z M${-w / 2 + w * 0.28} 0h${w * 0.07}q${-w * 0.04} ${h * 0.38} ${-w * 0.24} ${h * 0.6}h${-w * 0.03}q${w * 0.18} ${-h * 0.3} ${w * 0.2} ${-h * 0.6}Z`,
    a.dark,
    'opacity=".55"',
  ) +
  box(-w / 2 - 2, h * 0.59, w * 0.17, 13, b.base, 6);

/**
 * The view and the window have the same w and h, so that the one fills the hole of the other;
 * change them together.
 */
export const WINDOWS = {
  outlook: piece({ w: 200, h: 240, stand: 'wall', tones: ['white', 'white'], looks: VIEW }),
  window: piece({
    w: 200,
    h: 240,
    stand: 'wall',
    tones: ['white', 'wood'],
    looks: {
      // The order matters: streaks on the glass, bars over them, and the rim last to cover the
      // ends of the bars.
      closed: (b) => shine(b) + bars(b) + rim(b),
      /** No panes at all. */
      bare: rim,
      // A negative reach turns the left casement outwards, away from the opening. Without shine
      // and bars the opening stays empty.
      open: (b) => rim(b) + at(-b.w / 2, 0, casement(b, -b.w * 0.26)) + at(b.w / 2, 0, casement(b, b.w * 0.26)),
      // The even-odd rule cuts a jagged star out of the pale glass, and cracks run outwards from
      // its corners. The shards come after the rim, because they stand on the sill, whose top is
      // at b.h / 2 + 6.
      broken: (b) =>
        path(
          `M${-b.w / 2} ${-b.h / 2}H${b.w / 2}V${b.h / 2}H${-b.w / 2}ZM-6 -74L-26 -34 -70 -40 -44 -4 -66 36 -24 26 -4 66 18 28 58 40 36 2 70 -30 24 -32Z`,
          '#ffffff',
          'fill-rule="evenodd" opacity=".38"',
        ) +
        line('M-26 -34L-60 -86M24 -32L50 -80M36 2L88 10M-24 26L-50 90M18 28L40 88M-44 -4L-90 -8', '#ffffff', 3.5) +
        rim(b) +
        path(`M-60 ${b.h / 2 + 6}l14 -22 12 22ZM-20 ${b.h / 2 + 6}l20 -14 6 14ZM40 ${b.h / 2 + 6}l8 -26 16 26Z`, TONES.sky.light),
      // The boards come last, since they are nailed across the rim: at w = 200 each runs from -126
      // to 126 with nails at -110 and 110. With h = 240 they sit at -72, about -5 and about 62,
      // each with its own slant.
      boarded: (b) =>
        bars(b) +
        rim(b) +
        times(3, (i) =>
          at(
            0,
            -b.h * 0.3 + i * b.h * 0.28,
            box(-b.w / 2 - 26, -18, b.w + 52, 36, TONES.wood.base, 5) +
              line(`M${-b.w * 0.3} -4h${b.w * 0.4}M0 8h${b.w * 0.34}`, TONES.wood.dark, 3.5) +
              dot(-b.w / 2 - 10, 0, 5, TONES.walnut.deep) +
              dot(b.w / 2 + 10, 0, 5, TONES.walnut.deep),
            1,
            [-5, 4, -2][i],
          ),
        ),
    },
  }),
  /** Hangs from (0, 0), which is the middle of its rod. */
  curtain: piece({
    w: 290,
    h: 320,
    stand: 'ceiling',
    tones: ['coral', 'wood'],
    looks: {
      // Only the left side is drawn; scaling x by -1 mirrors it, which works because x = 0 is the
      // middle of the rod.
      open: (b) => `${tied(b)}<g transform="scale(-1 1)">${tied(b)}</g>${rod(b)}`,
      // One cloth over the full width; the dark strip in the middle makes it read as two halves.
      closed: (b) => cloth(b, -b.w / 2, b.w) + box(-2, 0, 4, b.h, b.a.deep, 0, 'opacity=".5"') + rod(b),
      // The left half stays drawn while the right one is pushed aside: with w = 290 the opening
      // runs from 0 to about 93.
      half: (b) => cloth(b, -b.w / 2, b.w * 0.5) + cloth(b, b.w * 0.32, b.w * 0.18) + rod(b),
    },
  }),
  blind: piece({
    w: 210,
    h: 250,
    stand: 'ceiling',
    tones: ['cream', 'wood'],
    looks: {
      // Rolled up: the casing, with the lowest slat just showing beneath it.
      open: (b) => box(-b.w / 2, -8, b.w, 34, b.a.base, 8) + box(-b.w / 2 + 6, 24, b.w - 12, 10, b.a.dark, 5),
      // Slats of 17 on a pitch of 22 leave gaps of 5 to see through. The casing is painted after
      // them and covers the top of the first; the cord ends at 218 for h = 250, where the knob
      // hangs.
      closed: (b) =>
        times(b.h / 22, (i) => box(-b.w / 2 + 4, 18 + i * 22, b.w - 8, 17, i % 2 ? b.a.light : b.a.base, 4)) +
        box(-b.w / 2, -8, b.w, 28, b.a.dark, 8) +
        line(`M${b.w / 2 - 20} 18v${b.h * 0.8}`, b.a.deep, 3) +
        oval(b.w / 2 - 20, b.h * 0.87, 6, 10, b.b.base),
    },
  }),
} as const;
