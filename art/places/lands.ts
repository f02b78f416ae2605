/** The lands: how each is painted, and what it is strewn with. */
import { glow, LIGHTS, type Light } from '../light';
import { mix, TONES, type Tone } from '../palette';
import { STAGE } from '../stage';
import { at, box, chance, dot, line, oval, path, type Svg, times } from '../svg';
import { distant } from './moonlight';
import type { FreeItem } from './place';
import { hills, peaks, skyline, woods } from './sky';

/**
 * The painters below measure from this line, with y growing downwards. A plan's own `horizon` does
 * not move its painting: it only tells `nature` where sky, air and moonlight should meet the land,
 * so the two must be kept in step by hand.
 */
export const HORIZON = 690;
const { green, lime, mint, orange, sand, teal, walnut, yellow } = TONES;

/** Things a land is strewn with: one about every `gap` units, at a foot line between `y`. */
export interface Strewn {
  /**
   * `strew` deals each of these once before it repeats one, so naming a thing twice makes it twice
   * as common. Position and scale are filled in there.
   */
  readonly items: readonly FreeItem[];
  /**
   * A thing lands between 0.35 and 0.65 of its own gap, so neighbours are at least 0.7 of a gap
   * apart, unless `clear` moves them. The count is rounded up: 1080 wide with a gap of 350 gives 4
   * things, and the last may stand beyond the edge.
   */
  readonly gap: number;
  readonly y: readonly [number, number];
  readonly scale?: readonly [number, number];
}
export interface LandPlan {
  readonly paint: (w: number, light: Light) => Svg;
  /**
   * List the rows from far to near. `strew` takes the haze from a row's place in the list: 0.34
   * for the first, 0.2 for the second, 0.06 for the third and none after that.
   */
  readonly strewn?: readonly Strewn[];
  /**
   * Where it is left out, `nature` puts the sun at 0.76 of the width.
   */
  readonly sunX?: number;
  readonly horizon?: number;
  /** How thick the haze at the horizon is; over water there is less. */
  readonly mist?: number;
  /** What the ground is made of: the shade on it has this colour. */
  readonly ground?: Tone;
  /** Half the width of a path or river in the middle, where nothing is strewn. */
  readonly clear?: number;
  /** Trees also stand close to the viewer; at night they frame the picture. */
  readonly wooded?: boolean;
}

/** Grass in three bands, with tufts that grow towards the viewer. */
const meadow = (w: number, near: string, far: string, from = HORIZON): Svg => {
  // The seed comes from the width alone, so meadows of one width have their tufts in the same
  // places.
  const random = chance(w + 21);
  return (
    hills(w, from + 24, 26, 420, mix(far, near, 0.2), 3) +
    hills(w, from + 110, 30, 560, mix(far, near, 0.6), 5) +
    hills(w, from + 250, 34, 700, near, 8) +
    times(w / 36, () => {
      const y = from + 60 + random() * 640;
      // The scale follows the depth: a tuft at the far limit, 60 below `from`, gets about 0.59,
      // and one at the near limit, 700 below, gets 1.5.
      const s = 0.5 + (y - from) / 700;
      return at(random() * w, y, line('M-9 0l-5 -13M0 0v-18M9 0l5 -13', mix(near, green.dark, 0.45), 5), s);
    })
  );
};
const lane = (x: number, c: string, edge: string): Svg => {
  // Both sides run 830 units, one down and the other up, so the outline closes level at the top.
  // With `grow` 0 the lane is 240 wide there and 460 at its foot. Whoever changes a step on one
  // side must balance it on the other.
  const shape = (grow: number): string =>
    `M${x + 20 - grow} ${HORIZON + 18}q60 70 -40 150t${-80 - grow} 260q20 160 -60 420H${x + 300 + grow}q20 -260 -40 -400t30 -230q70 -110 -30 -200Z`;
  // The outline that is grown by 8 lies underneath and shows as a border on both sides.
  return path(shape(8), edge) + path(shape(0), c);
};

/** The outline of a river that widens towards the viewer. */
const stream = (w: number, bank: number): string => {
  // `bank` pushes a point away from the middle on whichever side it lies. For a width of 1080, -70
  // becomes 470 without a bank and 452 with a bank of 18, so one outline serves for both the water
  // and the earth beside it.
  const x = (off: number): number => w / 2 + off + Math.sign(off) * bank;
  return `M${x(-70)} ${HORIZON + 20}Q${x(-60)} 840 ${x(-170)} 1000T${x(-260)} ${STAGE.bottom}H${x(260)}Q${x(250)} 1160 ${x(170)} 1000T${x(70)} ${HORIZON + 20}Z`;
};
/** A field in perspective; what grows on it changes from one to the next. */
const field = (x: number, kind: number): Svg => {
  // The colours repeat after three fields, but the width below alternates between 340 and 410, so
  // two fields are fully alike only six apart. The fallback satisfies the type checker; a whole
  // `kind` from 0 up always finds an entry.
  const [soil, crop, dash] = (
    [
      [walnut.light, green.base, '1 22'],
      [sand.dark, TONES.yellow.base, '16 8'],
      [mint.dark, TONES.pink.base, '1 17'],
    ] as const
  )[kind % 3] ?? [walnut.light, green.base, ''];
  const wide = 340 + (kind % 2) * 70;
  // The six rows spread towards the viewer: in a field 340 wide they are 56 apart at the top and
  // 74 at the foot. The first and last start 10 lower than the others, because the upper edge of
  // the soil is arched.
  return (
    path(`M${x} 830Q${x + wide / 2} 790 ${x + wide} 830L${x + wide + 40} 1000Q${x + wide / 2 - 10} 950 ${x - 60} 1000Z`, soil) +
    times(6, (k) =>
      line(
        `M${x + 30 + (k * (wide - 60)) / 5} ${824 - (k % 5 ? 10 : 0)}Q${x + 10 + (k * wide) / 5} 900 ${x - 20 + (k * (wide + 30)) / 5} 980`,
        crop,
        14,
        `stroke-dasharray="${dash}"`,
      ),
    )
  );
};
/** Snow is never quite white, or nothing would stand on it. */
const snow = (bright: number): string => mix(TONES.sky.light, TONES.white.light, bright);
/** Water takes its colour from the sky over it. */
const water = (light: Light): string => mix(LIGHTS[light].sky[0], teal.base, 0.45);

/**
 * `as const` with `satisfies` checks each entry against `LandPlan` and still keeps the exact keys,
 * from which `Land` is made. A new entry here therefore becomes a land that `nature` accepts, with
 * no other list to extend.
 */
export const LANDS = {
  farm: {
    // The fields come last, so they lie on the meadow. They start 680 apart, and the widest covers
    // 510 units at its foot, which leaves grass between them.
    paint: (w) =>
      hills(w, HORIZON - 30, 90, 420, mint.base, 2) +
      hills(w, HORIZON, 50, 360, lime.base, 4) +
      meadow(w, lime.base, lime.light) +
      times(w / 640 + 0.4, (i) => field(380 + i * 680, i)),
    strewn: [
      {
        items: [
          { is: 'barn' },
          { is: 'haystack' },
          { is: 'cottage' },
          { is: 'tree', look: 'fruit' },
          { is: 'well' },
          { is: 'cottage', tone: 'sky', accent: 'violet' },
          { is: 'tree', tone: 'lime' },
          { is: 'barn', tone: 'teal', look: 'open' },
        ],
        gap: 350,
        y: [760, 790],
        scale: [0.86, 1],
      },
      { items: [{ is: 'fence', w: 300 }], gap: 560, y: [846, 850] },
      {
        items: [
          { prop: 'cow', size: 150 },
          { prop: 'rooster', size: 84 },
          { prop: 'ewe', size: 120 },
          { prop: 'tractor', size: 210 },
          { prop: 'pig', size: 120 },
          { prop: 'horse', size: 160 },
          { prop: 'goose', size: 90 },
        ],
        gap: 420,
        y: [890, 950],
      },
    ],
  },
  /** In autumn, and seen from a little above: a whole farmyard finds room on it. */
  harvest: {
    ground: 'lime',
    sunX: 470,
    horizon: 400,
    // Everything here is placed around y = 400 and not around HORIZON, to agree with the `horizon`
    // of this plan; the meadow is told so by its last argument.
    paint: (w) => {
      const random = chance(w + 9);
      return (
        hills(w, 360, 90, 460, mix(yellow.base, lime.base, 0.45), 3) +
        woods(w, 384, 34, orange.base, 4) +
        woods(w, 404, 24, mix(orange.dark, yellow.dark, 0.3), 7) +
        meadow(w, mix(lime.base, yellow.base, 0.42), mix(lime.light, yellow.base, 0.6), 396) +
        times(w / 9, () => {
          // Leaves fall between y 440 and 1220, and their scale grows with y from about 0.91 to
          // 1.47. The order of the calls to `random` is part of the picture: one more call in
          // between would change every leaf after it.
          const y = 440 + random() * 780;
          const leaf = path('M-9 0Q0 -9 9 0Q0 7 -9 0Z', [orange.dark, yellow.dark, orange.base, TONES.red.base][Math.floor(random() * 4)] ?? '');
          return at(random() * w, y, leaf, 0.6 + y / 1400, random() * 360);
        })
      );
    },
    strewn: [
      {
        items: [{ is: 'tree', look: 'autumn' }, { is: 'haystack' }, { is: 'tree', look: 'autumn' }, { is: 'barn' }],
        gap: 190,
        y: [430, 450],
        scale: [0.45, 0.6],
      },
    ],
  },
  park: {
    // Adding 0.99 keeps the count of lanes at one or more even where the country is much narrower
    // than 900. They are painted over the meadow, 940 units apart.
    paint: (w, light) =>
      skyline(w, HORIZON, 250, light, mix(TONES.sky.base, '#ffffff', 0.3), 3) +
      woods(w, HORIZON + 20, 54, mint.dark, 2) +
      meadow(w, lime.base, green.light) +
      times(w / 900 + 0.99, (i) => lane(200 + i * 940, sand.light, sand.base)),
    strewn: [
      {
        items: [
          { is: 'tree' },
          { is: 'bush', look: 'flowering' },
          { is: 'tree', look: 'autumn' },
          { is: 'tree', tone: 'lime' },
          { is: 'tree', tone: 'mint' },
          { is: 'bush', tone: 'teal' },
        ],
        gap: 210,
        y: [770, 810],
        scale: [0.85, 1.15],
      },
      {
        items: [
          { is: 'bench' },
          { is: 'streetLamp' },
          { prop: 'fountain', size: 210 },
          { prop: 'playground-slide', size: 200 },
          { is: 'signpost' },
          { prop: 'kite', size: 120 },
          { prop: 'bicycle', size: 160 },
        ],
        gap: 340,
        y: [850, 880],
      },
    ],
  },
  forest: {
    wooded: true,
    // By moonlight `distant` ignores the colours given here and paints a whole layer in one, so
    // only the different `near` values keep the three layers apart. The leaves of the middle layer
    // are painted after the trunks, over their upper ends, and the meadow comes last.
    paint: (w, light) =>
      distant(light, 0.3, (c) => woods(w, HORIZON - 130, 120, c(mint.base), 1) + box(0, HORIZON - 110, w, 160, c(mix(mint.base, mint.light, 0.6)))) +
      distant(light, 0.75, (c) =>
        times(w / 70, (i) => box(i * 70 + ((i * 37) % 30), 420, 16 + (i % 3) * 6, 300, c(mix(mint.dark, teal.deep, 0.25)))),
      ) +
      distant(light, 0.55, (c) => woods(w, HORIZON - 230, 90, c(mix(mint.base, mint.dark, 0.5)), 4)) +
      meadow(w, mix(green.base, green.dark, 0.3), green.base),
    strewn: [
      {
        items: [{ is: 'pine' }, { is: 'tree', tone: 'green' }, { is: 'pine', tone: 'green' }, { is: 'tree', tone: 'mint' }],
        gap: 170,
        y: [750, 830],
        scale: [1.1, 1.6],
      },
      {
        items: [
          { is: 'bush', tone: 'lime' },
          { prop: 'mushroom', size: 70 },
          { prop: 'hedgehog', size: 84 },
          { prop: 'deer', size: 190 },
          { prop: 'wood', size: 100 },
          { prop: 'rock', size: 90 },
        ],
        gap: 230,
        y: [880, 960],
      },
    ],
  },
  beach: {
    ground: 'sand',
    mist: 0.3,
    // The white hills and the first sand have the same shape, with the sand 14 units lower, so a
    // white rim of surf follows the shore. If one of the two calls gets another shape, that rim
    // becomes uneven. Waves and grains are scattered by remainders, so they need no random
    // numbers.
    paint: (w, light) =>
      glow(box(0, HORIZON - 70, w, 260, water(light)) + box(0, HORIZON - 70, w, 14, '#ffffff', 0, 'opacity=".3"')) +
      times(w / 90, (i) => line(`M${i * 97 + 20} ${HORIZON - 30 + (i % 4) * 30}q14 -8 28 0t28 0`, '#ffffff', 5, 'opacity=".45"')) +
      hills(w, HORIZON + 120, 26, 300, '#ffffff', 6) +
      hills(w, HORIZON + 134, 26, 300, sand.light, 6) +
      hills(w, HORIZON + 300, 30, 620, mix(sand.light, sand.base, 0.5), 9) +
      times(w / 60, (i) => dot((i * 173) % w, HORIZON + 220 + ((i * 61) % 420), 4, sand.dark, 'opacity=".5"')),
    strewn: [
      {
        items: [{ is: 'palmTree' }, { prop: 'umbrella-on-ground', size: 220 }, { is: 'palmTree' }, { prop: 'ring-buoy', size: 110 }],
        gap: 330,
        y: [870, 900],
        scale: [1, 1.2],
      },
      {
        items: [
          { prop: 'crab', size: 76 },
          { prop: 'spiral-shell', size: 60 },
          { prop: 'bucket', size: 80 },
          { prop: 'volleyball', size: 66 },
          { prop: 'coconut', size: 64 },
          { prop: 'thong-sandal', size: 70 },
        ],
        gap: 260,
        y: [960, 1060],
      },
    ],
  },
  /** The water runs towards the viewer; there is room for people on both banks. */
  river: {
    clear: 190,
    // The bank goes under the water and shows 18 units on either side. At y = 1000 river and bank
    // reach 170 + 18 = 188 from the middle, just inside the `clear` of 190. The ripples grow with
    // nearness, from 56 units long at the first to 120 at the ninth.
    paint: (w, light) =>
      hills(w, HORIZON - 20, 110, 460, mint.base, 3) +
      woods(w, HORIZON + 16, 46, mint.dark, 5) +
      meadow(w, lime.base, lime.light) +
      path(stream(w, 18), walnut.light) +
      glow(path(stream(w, 0), mix(water(light), '#ffffff', 0.2))) +
      times(9, (i) =>
        line(
          `M${w / 2 - 60 + ((i * 67) % 130) - i * 6} ${HORIZON + 60 + i * 60}q${14 + i * 2} -9 ${28 + i * 4} 0t${28 + i * 4} 0`,
          '#ffffff',
          4 + i * 0.5,
          'opacity=".6"',
        ),
      ),
    strewn: [
      {
        items: [{ is: 'tree' }, { is: 'bush' }, { is: 'tree', tone: 'mint' }, { is: 'bush', look: 'flowering' }],
        gap: 250,
        y: [770, 790],
        scale: [0.8, 1],
      },
    ],
  },
  mountain: {
    // The layers go from far to near, each starting lower than the last. The meadow begins 30
    // below HORIZON, so its first tufts stand at y 780 or lower, beneath the woods.
    paint: (w) =>
      peaks(w, HORIZON, 420, 460, TONES.violet.light, TONES.violet.base, '#ffffff', 2) +
      peaks(w, HORIZON + 20, 240, 330, mix(teal.light, TONES.sky.base, 0.4), teal.base, '#ffffff', 5) +
      woods(w, HORIZON + 40, 34, teal.dark, 2) +
      meadow(w, mix(lime.base, green.base, 0.5), lime.base, HORIZON + 30),
    strewn: [
      {
        items: [{ is: 'pine' }, { prop: 'rock', size: 110 }, { is: 'pine', tone: 'green' }, { is: 'tent' }],
        gap: 210,
        y: [790, 850],
        scale: [0.8, 1.2],
      },
    ],
  },
  snow: {
    ground: 'sky',
    // The three bands of snow differ in brightness, or their edges would vanish. The flakes belong
    // to the background and lie over all of it; their places come from remainders: on a width of
    // 1080 the sixth (i = 5) is at x 1055 and y 545, with radius 4.
    paint: (w) =>
      peaks(w, HORIZON, 360, 420, TONES.sky.light, TONES.sky.base, '#ffffff', 4) +
      woods(w, HORIZON + 20, 40, mix(teal.dark, TONES.sky.base, 0.4), 3) +
      hills(w, HORIZON + 30, 30, 420, snow(0.6), 3) +
      hills(w, HORIZON + 150, 34, 560, snow(0.3), 5) +
      hills(w, HORIZON + 260, 34, 640, snow(0.8), 8) +
      times(w / 24, (i) => dot((i * 211) % w, 130 + ((i * 83) % 900), 3 + (i % 4), '#ffffff')),
    strewn: [
      {
        items: [{ is: 'pine', look: 'snowy' }, { prop: 'snowman', size: 190 }, { is: 'pine', look: 'snowy' }, { is: 'cottage' }],
        gap: 230,
        y: [780, 850],
        scale: [0.9, 1.2],
      },
    ],
  },
  /** Shelf ice above a cold sea. */
  polar: {
    ground: 'sky',
    horizon: 470,
    mist: 0.25,
    sunX: 560,
    // The ice shelf has a darker copy of itself 16 units lower, which shows as its edge above the
    // sea. In the cracks, one remainder sets both depth and scale, so change it in both places: i
    // = 1 gives y 787 and scale 0.82. With no `strewn` list, only the things a level brings will
    // stand here.
    paint: (w, light) =>
      glow(box(0, HORIZON - 230, w, 200, mix(water(light), TONES.violet.base, 0.45))) +
      times(w / 80, (i) => line(`M${(i * 137) % w} ${HORIZON - 196 + (i % 3) * 22}h${30 + (i % 4) * 12}`, '#ffffff', 4, 'opacity=".35"')) +
      times(w / 260 + 0.5, (i) =>
        at(
          90 + i * 290,
          HORIZON - 176,
          path('M-90 6L-62 -52L-34 -40L-8 -112L26 -70L48 -82L92 6Z', TONES.sky.light) + path('M-8 -112L26 -70L48 -82L92 6H20L2 -50Z', TONES.sky.base),
          0.7 + (i % 2) * 0.4,
        ),
      ) +
      hills(w, HORIZON - 130, 16, 260, TONES.sky.dark, 3) +
      hills(w, HORIZON - 146, 16, 260, snow(0.9), 3) +
      hills(w, HORIZON + 40, 26, 520, snow(0.55), 5) +
      hills(w, HORIZON + 230, 30, 640, snow(0.8), 8) +
      times(w / 90, (i) =>
        at(((i * 173) % w) + 20, HORIZON - 60 + ((i * 157) % 640), line('M-34 0l18 8 14 -6 20 10', TONES.sky.base, 5), 0.6 + ((i * 157) % 640) / 700),
      ),
  },
  /** Only the sky and a hilltop: for stars, rockets and wishes. */
  nightSky: {
    ground: 'ink',
    sunX: 200,
    horizon: 1000,
    // The hills start at 960 and 1040, on either side of this plan's `horizon` of 1000. The three
    // falling stars stand at 0.34, 0.6 and 0.86 of the width, each 110 lower than the one before.
    paint: (w) =>
      glow(
        path(`M0 130Q${w * 0.4} 420 ${w} 300V430Q${w * 0.4} 560 0 300Z`, '#ffffff', 'opacity=".07"') +
          times(3, (i) => at((0.34 + i * 0.26) * w, 160 + i * 110, line('M0 0l-70 34', TONES.cream.light, 5) + dot(0, 0, 6, '#ffffff'))),
      ) +
      hills(w, 960, 90, 760, TONES.ink.base, 2) +
      hills(w, 1040, 60, 560, TONES.ink.dark, 6),
    strewn: [{ items: [{ is: 'pine', tone: 'ink' }, { is: 'tent' }, { is: 'pine', tone: 'ink' }], gap: 260, y: [950, 970], scale: [0.6, 0.8] }],
  },
  graveyard: {
    sunX: 470,
    // The dark building is repeated every 560 units and drawn before the meadow, so the grass can
    // cover its foot. Only its windows go through `glow`; the walls stay outside it. The pale
    // ovals come last and lie over the grass.
    paint: (w) =>
      hills(w, HORIZON - 50, 90, 420, mix(TONES.violet.dark, teal.dark, 0.4), 3) +
      times(w / 500 + 0.99, (i) =>
        at(
          90 + i * 560,
          HORIZON - 110,
          path('M-40 40v-90l20 -34 20 34v30h40v-60l24 -40 24 40v120Z', TONES.ink.dark) +
            glow(box(-26, -20, 12, 20, TONES.yellow.light, 6) + box(58, -6, 12, 20, TONES.yellow.light, 6)),
        ),
      ) +
      meadow(w, mix(green.dark, teal.dark, 0.4), green.dark) +
      times(w / 300 + 1, (i) => oval(i * 320 + 60, 880 + (i % 3) * 60, 200, 18, '#ffffff', 'opacity=".1"')),
    strewn: [
      {
        items: [{ is: 'tree', look: 'bare' }, { is: 'crypt' }, { is: 'ironFence' }, { is: 'tree', look: 'bare', flip: true }],
        gap: 300,
        y: [760, 790],
        scale: [0.95, 1.15],
      },
      {
        items: [
          { is: 'grave' },
          { is: 'grave', look: 'leaning' },
          { prop: 'jack-o-lantern', size: 92, shine: 130 },
          { is: 'grave', look: 'leaning', flip: true },
        ],
        gap: 180,
        y: [850, 930],
        scale: [0.9, 1.15],
      },
    ],
  },
} as const satisfies Record<string, LandPlan>;

export type Land = keyof typeof LANDS;
