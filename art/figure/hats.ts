/** Hats, beards, glasses and other things on a head, drawn on the standard skull. */
import { CLOTH, darker, lighter, ROLE, TONES } from '../palette';
import { at, box, dot, flip, line, oval, pair, path } from '../svg';
import type { Paint } from './garments';

/**
 * Returns SVG markup as one string. Later pieces in the concatenation paint over earlier ones, so
 * reordering the `+` terms changes what is hidden. Of the paint, the hats here read just `main`
 * and `trim`.
 */
type Art = (c: Paint) => string;
/**
 * `front` is required, so a hat with nothing in front still has to return an empty string, as
 * `halo` does.
 */
export interface Hat {
  /** Over the hair. */
  front: Art;
  /** Behind the head: veils, the far half of a wide brim. */
  back?: Art;
  /** Seen from behind, if it differs from the front. */
  rear?: Art;
  /** Hair above this height is cut away (heights are negative); hats that rest on the hair have none. */
  cut?: number;
}

/**
 * Fixed colours, which stay the same whatever paint the wearer has.
 */
const { gold: GOLD, white: WHITE, red: RED, sky: SKY, yellow: YELLOW, blush: BLUSH, pink: PINK } = CLOTH;
/**
 * Two half arcs, because SVG drops an arc that ends where it began. The ends lie 68 apart, twice
 * the radius of 34, so each arc is exactly half the ring.
 */
const HALO = line('M-34 -130 A34 9 0 1 1 34 -130 A34 9 0 1 1 -34 -130', YELLOW, 7);
/**
 * Left open on purpose: it stops at 52,-74 and each user appends its own lower edge. Moving that
 * end point means adjusting the commands added in `cap` and `beanie`.
 */
const DOME = 'M-52 -74 C-56 -104 -34 -122 0 -122 C34 -122 56 -104 52 -74';
/**
 * Built once, without paint, and reused by three hats that only flip, move, scale or turn it. The
 * foot comes first: it reaches down to -127, and the body, whose top is at -134, covers the
 * overlap. The white rim goes last, over the body's lower edge.
 */
const BOWL =
  box(-21, -143, 42, 16, TONES.blue.deep, 5) +
  path('M-62 -76C-58 -116 -34 -134 0 -134C34 -134 58 -116 62 -76Q0 -94 -62 -76Z', TONES.blue.base) +
  path('M24 -130C46 -122 58 -104 62 -76Q48 -81 32 -84Q38 -112 24 -130Z', TONES.blue.dark) +
  path('M-44 -112Q-34 -124 -18 -128Q-34 -116 -40 -100Z', TONES.blue.light) +
  path('M-61 -84Q0 -103 61 -84L62 -72Q0 -91 -62 -72Z', WHITE);

/**
 * `as const satisfies` checks each entry against `Hat` yet keeps the exact keys, from which
 * `HatName` is derived.
 */
export const HATS = {
  cap: {
    cut: -72,
    // A quadratic curve passes only halfway to its control point: the dome's edge, with ends at
    // -74 and control at -86, peaks at -80. The peak's upper edge reaches -83.5 there, so it hides
    // the seam.
    front: (c) =>
      path(`${DOME} Q0 -86 -52 -74Z`, c.trim) +
      path('M-40 -77 Q0 -90 44 -77 C60 -74 66 -66 62 -62 Q10 -74 -36 -68 Q-46 -70 -40 -77Z', darker(c.trim, 0.22)) +
      dot(0, -121, 4, darker(c.trim, 0.22)),
    // From behind there is no peak, and the dome is closed lower, at -56, to cover the back of the
    // head.
    rear: (c) => path(`${DOME} C54 -60 40 -56 0 -56 C-40 -56 -54 -60 -52 -74Z`, c.trim) + dot(0, -121, 4, darker(c.trim, 0.22)),
  },
  police: {
    cut: -72,
    front: (c) =>
      path('M-50 -78 C-64 -96 -66 -110 -54 -114 C-30 -128 30 -128 54 -114 C66 -110 64 -96 50 -78Z', c.main) +
      path('M-54 -86 Q0 -98 54 -86 L56 -70 Q0 -84 -56 -70Z', darker(c.main, 0.3)) +
      path('M-47 -77 Q0 -91 47 -77 Q42 -65 0 -70 Q-42 -65 -47 -77Z', ROLE.black) +
      path('M0 -117 L10 -113 Q10 -100 0 -95 Q-10 -100 -10 -113Z', GOLD) +
      dot(0, -107, 3.4, WHITE),
    // Bands arch upwards in front and sag from behind: here the control point, -74, lies below the
    // ends at -84. The two views together read as one ring round the head.
    rear: (c) =>
      path('M-50 -70 C-64 -96 -66 -110 -54 -114 C-30 -128 30 -128 54 -114 C66 -110 64 -96 50 -70 Q0 -60 -50 -70Z', c.main) +
      path('M-50 -84 Q0 -74 50 -84 V-69 Q0 -59 -50 -69Z', darker(c.main, 0.3)),
  },
  helmet: {
    cut: -70,
    // The brim is drawn last because it has to cover the lower end of the pale stripe at -78.
    front: (c) =>
      path('M-54 -74 C-58 -108 -34 -126 0 -126 C34 -126 58 -108 54 -74Z', c.trim) +
      path('M-11 -126 H11 L13 -78 H-13Z', lighter(c.trim, 0.35)) +
      path('M-60 -76 Q0 -92 60 -76 Q64 -68 58 -66 Q0 -80 -58 -66 Q-64 -68 -60 -76Z', darker(c.trim, 0.14)),
    rear: (c) =>
      path('M-54 -68 C-58 -108 -34 -126 0 -126 C34 -126 58 -108 54 -68 Q0 -54 -54 -68Z', c.trim) +
      path('M-11 -126 H11 L13 -62 H-13Z', lighter(c.trim, 0.35)),
  },
  toque: {
    cut: -74,
    // The pleats start at -92, below the band's upper edge, so the band must follow them to hide
    // their ends.
    front: () =>
      path('M-46 -84 C-72 -92 -70 -128 -42 -126 C-36 -150 36 -150 42 -126 C70 -128 72 -92 46 -84Z', WHITE) +
      line('M-15 -92 Q-20 -106 -15 -118 M15 -92 Q20 -106 15 -118', TONES.white.dark, 3.4) +
      path('M-50 -92 Q0 -104 50 -92 L56 -71 Q0 -84 -56 -71Z', TONES.white.base),
    rear: () =>
      path('M-46 -84 C-72 -92 -70 -128 -42 -126 C-36 -150 36 -150 42 -126 C70 -128 72 -92 46 -84Z', WHITE) +
      path('M-50 -92 Q0 -82 50 -92 L56 -68 Q0 -56 -56 -68Z', TONES.white.base),
  },
  /** Keeps hair dry under a shower. */
  shower: {
    cut: -74,
    // The frill's circles have radius 10 and stand 20 apart, so they just about touch. Their
    // height follows the curved hem: -78.4 at x = 10, -72 at x = 50.
    front: (c) =>
      path('M-54 -76C-78 -104 -44 -142 0 -140C44 -142 78 -104 54 -76Q0 -94 -54 -76Z', lighter(c.trim, 0.5)) +
      [
        [-34, -104],
        [-6, -124],
        [24, -108],
        [2, -96],
        [44, -92],
      ]
        .map(([x = 0, y = 0]) => dot(x, y, 5.4, TONES.sky.base))
        .join('') +
      [-50, -30, -10, 10, 30, 50].map((x) => dot(x, -80 + Math.abs(x) * 0.16, 10, WHITE)).join(''),
    rear: (c) => path('M-56 -58C-80 -104 -44 -142 0 -140C44 -142 80 -104 56 -58Q0 -46 -56 -58Z', lighter(c.trim, 0.5)),
  },
  /** Upside down, on whoever waits for something to eat. */
  bowl: { cut: -74, front: () => BOWL, rear: () => flip(BOWL) },
  /** Too large: it has slipped over the eyes. */
  bowlLow: { cut: -74, front: () => at(0, 74, BOWL, 1.3) },
  /** After a blow; it leaves one ear free. */
  bowlAskew: { front: () => at(20, -22, BOWL, 0.92, 17) },
  /** Any kitchen has one. */
  colander: {
    cut: -74,
    // The upper row of holes is drawn in by 0.72 to follow the dome: the hole at x = 34 has its
    // partner at about 24.5. The rim comes last and covers the roots of the handles.
    front: () =>
      path('M-60 -78C-58 -120 -34 -136 0 -136C34 -136 58 -120 60 -78Q0 -96 -60 -78Z', TONES.grey.base) +
      path('M26 -131C46 -122 58 -106 60 -78Q48 -83 34 -86Q40 -114 26 -131Z', TONES.grey.dark) +
      [-34, -17, 0, 17, 34]
        .map((x) => dot(x, -98 + Math.abs(x) * 0.1, 4, TONES.ink.dark) + dot(x * 0.72, -115 + Math.abs(x) * 0.1, 3.6, TONES.ink.dark))
        .join('') +
      box(-17, -142, 34, 10, TONES.grey.dark, 5) +
      pair(line('M58 -84h14q6 0 6 -6', TONES.grey.dark, 6)) +
      path('M-62 -84Q0 -103 62 -84L63 -73Q0 -91 -63 -73Z', TONES.grey.light),
  },
  nurse: {
    // Both bars of the cross are centred on 0,-110; move them together.
    front: (c) =>
      path('M-32 -94 C-30 -122 30 -122 32 -94 Q0 -106 -32 -94Z', WHITE) +
      path('M-32 -94 Q0 -106 32 -94 L31 -99 Q0 -111 -31 -99Z', TONES.white.dark) +
      box(-3, -117, 6, 14, c.trim, 1) +
      box(-7, -113, 14, 6, c.trim, 1),
    rear: () => path('M-32 -96 C-30 -122 30 -122 32 -96 Q0 -88 -32 -96Z', WHITE),
  },
  straw: {
    cut: -76,
    back: () => oval(0, -80, 84, 17, TONES.sand.deep),
    // The near half of the brim spans the same ±84 as the oval in `back`, so that both join into
    // one brim at the sides.
    front: () =>
      path('M-46 -80 C-46 -118 -26 -126 0 -126 C26 -126 46 -118 46 -80 Q0 -70 -46 -80Z', TONES.orange.light) +
      path('M-84 -80 C-60 -62 60 -62 84 -80 C60 -92 46 -86 46 -84 Q0 -74 -46 -84 C-46 -86 -60 -92 -84 -80Z', TONES.sand.dark) +
      path('M-46 -92 Q0 -80 46 -92 V-82 Q0 -70 -46 -82Z', TONES.coral.dark),
    // Here the whole brim is one oval, drawn last over the straight lower edges of crown and
    // ribbon.
    rear: () =>
      path('M-46 -80 C-46 -118 -26 -126 0 -126 C26 -126 46 -118 46 -80Z', TONES.orange.light) +
      path('M-46 -92 Q0 -80 46 -92 V-80 H-46Z', TONES.coral.dark) +
      oval(0, -77, 84, 15, TONES.sand.dark),
  },
  beanie: {
    cut: -74,
    // The bobble goes first, so that the dome hides its lower part. Each rib starts a little lower
    // towards the sides, -93 in the middle and -89.4 at x = 36, which keeps it inside the curved
    // cuff.
    front: (c) =>
      dot(0, -124, 12, lighter(c.trim, 0.5)) +
      path(`${DOME} Q0 -84 -52 -74Z`, c.trim) +
      path('M-54 -90 Q0 -102 54 -90 Q58 -78 54 -70 Q0 -82 -54 -70 Q-58 -78 -54 -90Z', darker(c.trim, 0.17)) +
      [-36, -18, 0, 18, 36].map((x) => line(`M${x} ${-93 + Math.abs(x) * 0.1} v11`, c.trim, 2.4)).join(''),
    rear: (c) =>
      dot(0, -124, 12, lighter(c.trim, 0.5)) +
      path(`${DOME} L52 -52 Q0 -44 -52 -52Z`, c.trim) +
      path('M-54 -64 Q0 -54 54 -64 V-46 Q0 -36 -54 -46Z', darker(c.trim, 0.17)),
  },
  crown: {
    front: () =>
      path('M-32 -98 L-39 -131 L-19 -114 L0 -138 L19 -114 L39 -131 L32 -98 Q0 -108 -32 -98Z', GOLD) +
      path('M-32 -98 Q0 -108 32 -98 L31 -92 Q0 -102 -31 -92Z', TONES.yellow.deep) +
      dot(0, -113, 5, RED) +
      pair(dot(20, -107, 3.4, SKY)),
  },
  veil: {
    // `x % 24` is zero at -24, 0 and 24, so the flowers alternate white and blush, beginning and
    // ending with white.
    front: () =>
      path('M-34 -92 C-34 -114 34 -114 34 -92 Q0 -106 -34 -92Z', WHITE) +
      [-24, -12, 0, 12, 24].map((x) => dot(x, -101 + Math.abs(x) * 0.18, 5.6, x % 24 ? BLUSH : WHITE)).join(''),
    back: () => path('M-40 -96 C-72 -60 -74 40 -84 112 Q-40 126 0 120 Q40 126 84 112 C74 40 72 -60 40 -96Z', WHITE, 'opacity=".82"'),
    // Seen from behind, the veil lies over the head instead of under it, so it is drawn here
    // together with the flowers.
    rear: () =>
      path('M-36 -98 C-60 -60 -66 40 -78 112 Q-40 126 0 120 Q40 126 78 112 C66 40 60 -60 36 -98 Q0 -112 -36 -98Z', WHITE, 'opacity=".88"') +
      [-24, -12, 0, 12, 24].map((x) => dot(x, -101 + Math.abs(x) * 0.18, 5.6, BLUSH)).join(''),
  },
  emperor: {
    cut: -78,
    // The strings start at -108, inside the gold bar that ends at -107, so no gap shows between
    // them. The lower bead takes the wearer's main colour.
    front: (c) =>
      path('M-54 -76 C-54 -114 54 -114 54 -76 Q0 -92 -54 -76Z', ROLE.black) +
      path('M-55 -85 Q0 -99 55 -85 L56 -75 Q0 -90 -56 -75Z', GOLD) +
      path('M-58 -110 L58 -110 L64 -120 H-64Z', ROLE.ink) +
      box(-58, -112, 116, 5, GOLD, 2) +
      [-48, -32, -16, 0, 16, 32, 48]
        .map((x) => line(`M${x} -108 V-92`, TONES.sand.base, 1.6) + dot(x, -101, 2.8, RED) + dot(x, -93, 2.8, c.main))
        .join(''),
    rear: () =>
      path('M-54 -72 C-54 -114 54 -114 54 -72 Q0 -58 -54 -72Z', ROLE.black) +
      path('M-55 -80 Q0 -66 55 -80 V-70 Q0 -56 -55 -70Z', GOLD) +
      path('M-58 -110 L58 -110 L64 -120 H-64Z', ROLE.ink) +
      box(-58, -112, 116, 5, GOLD, 2),
  },
  official: {
    cut: -72,
    front: () =>
      path('M-56 -71 C-58 -98 -46 -105 -32 -105 C-32 -132 32 -132 32 -105 C46 -105 58 -98 56 -71 Q0 -88 -56 -71Z', ROLE.black) +
      line('M-32 -105 Q0 -97 32 -105', TONES.ink.base, 3) +
      oval(0, -90, 7, 6, CLOTH.green) +
      oval(0, -90, 3, 2.6, TONES.mint.light),
    // The same wings as in `back`, drawn first so that the hat covers their inner ends. Change
    // both paths together.
    rear: () =>
      pair(path('M40 -92 C60 -104 90 -104 94 -94 C92 -84 62 -84 40 -86Z', ROLE.black)) +
      path('M-56 -68 C-58 -98 -46 -105 -32 -105 C-32 -132 32 -132 32 -105 C46 -105 58 -98 56 -68 Q0 -54 -56 -68Z', ROLE.black) +
      line('M-32 -105 Q0 -97 32 -105', TONES.ink.base, 3),
    back: () => pair(path('M40 -92 C60 -104 90 -104 94 -94 C92 -84 62 -84 40 -86Z', ROLE.black)),
  },
  tall: {
    cut: -78,
    // The square shares the disc's centre, 0,-132, and has the hat's own colour, so it looks like
    // a hole in the disc.
    front: (c) =>
      path('M-52 -76 C-48 -120 -34 -168 -27 -176 Q0 -184 27 -176 C34 -168 48 -120 52 -76 Q0 -90 -52 -76Z', c.main) +
      path('M-53 -90 Q0 -103 53 -90 L56 -73 Q0 -87 -56 -73Z', darker(c.main, 0.2)) +
      dot(0, -132, 14, c.trim) +
      box(-4.5, -136.5, 9, 9, c.main, 1),
    rear: (c) => path('M-55 -68 C-48 -120 -34 -168 -27 -176 Q0 -184 27 -176 C34 -168 48 -120 55 -68 Q0 -54 -55 -68Z', c.main),
  },
  party: {
    // The stripe ends are placed by hand on the slanting sides of the cone; if the cone changes,
    // they must too.
    front: (c) =>
      path('M-24 -98 L4 -152 L28 -98 Q0 -108 -24 -98Z', c.trim) +
      path('M-12 -122 L-17 -112 L25 -104 L21 -113Z M-2 -141 L-6 -133 L15 -127 L11 -136Z', YELLOW) +
      dot(4, -153, 8, PINK),
  },
  headband: {
    front: (c) => path('M-49 -78 Q0 -92 49 -78 L50 -67 Q0 -81 -50 -67Z', c.trim),
    rear: (c) => path('M-50 -76 Q0 -66 50 -76 V-65 Q0 -55 -50 -65Z', c.trim),
  },
  kerchief: {
    cut: -70,
    front: (c) =>
      path('M-52 -58 C-60 -100 -36 -114 0 -114 C36 -114 60 -100 52 -58 Q42 -84 0 -88 Q-42 -84 -52 -58Z', c.trim) +
      [
        [-30, -92],
        [-8, -102],
        [16, -100],
        [36, -86],
      ]
        .map(([x = 0, y = 0]) => dot(x, y, 3.2, WHITE))
        .join(''),
    rear: (c) => path('M-52 -50 C-60 -100 -36 -114 0 -114 C36 -114 60 -100 52 -50 L0 -12Z', c.trim),
  },
  bow: {
    // The loops are mirrored about the bow's own origin and only then moved and tilted. Moved
    // first, they would be mirrored about the middle of the head.
    front: (c) => at(30, -98, pair(path('M0 0 C6 -14 22 -13 21 0 C22 13 6 14 0 0Z', c.trim)) + dot(0, 0, 5, darker(c.trim, 0.2)), 1, 18),
  },
  /** Long ears on a band. */
  rabbit: {
    // The band is drawn after the ears to cover their roots.
    front: () =>
      pair(
        path('M10 -98 C4 -130 14 -176 30 -174 C46 -172 44 -128 30 -94Z', WHITE) +
          path('M18 -104 C14 -130 20 -162 29 -161 C38 -160 36 -128 27 -101Z', BLUSH),
      ) + line('M-47 -74 C-40 -112 40 -112 47 -74', PINK, 8),
  },
  horns: { front: () => pair(path('M24 -98 C26 -116 38 -122 46 -128 C48 -110 46 -98 38 -90Z', TONES.red.dark)) },
  halo: {
    front: () => '',
    back: () => HALO,
    // Needed although it equals `back`: without it the empty `front` would count as the view from
    // behind.
    rear: () => HALO,
  },
} as const satisfies Record<string, Hat>;
/**
 * Follows the keys of `HATS`, so a new entry extends it by itself, and a renamed one breaks its
 * users at compile time.
 */
export type HatName = keyof typeof HATS;
