/** What is worn over the clothes: collars, tails, rings to swim with. From behind, the near and the far side change places. */
import { type Ramp, TONES } from '../palette';
import { type PropName, prop } from '../props';
import { at, box, cut, dot, line, mirrored, oval, pair, path, type Svg } from '../svg';
import { type Body, legHeight } from './body';
import type { BoneName } from './types';

/**
 * Turns body measurements into SVG art for things worn around a figure. An entry names a bone and
 * gives a near drawing, a far one or both, in that bone's frame with y growing downwards; the
 * split lets a ring or a box enclose the body. Small builders make whole entries or shared pieces,
 * and the table collects them by name. Those names are more than labels: `clothes` finds the parts
 * by `<name> near` and `<name> far`, and takes extras that are not in the table for face art or
 * jewels.
 */
export interface Gear {
  /** Art is drawn around this bone: `chest` is the waist, `root` the ground between the feet, `fringe` the chin. */
  readonly bone: BoneName;
  /**
   * Left out where nothing lies before the body, as with tails behind it or a board underfoot.
   */
  readonly near?: (b: Body) => Svg;
  readonly far?: (b: Body) => Svg;
  /** Up to the nose, or on top of a hat: before the head, not below it. */
  readonly isHigh?: boolean;
}

const { orange, walnut, red, white, sky, wood, yellow, pink, cream, grey, blue, coral, teal, green } = TONES;
/**
 * Here `dark` and `deep` are the same red. `tail` uses the first three tones: `light` for belt and
 * fin lines, `base` for the body, `dark` for fin and scales.
 */
const wine: Ramp = { light: pink.base, base: pink.deep, dark: red.deep, deep: red.deep };

/**
 * Lifts art by the torso's height. The chest bone sits at the waist, so inside this wrapper y 0 is
 * the neck.
 */
const neck = (b: Body, art: Svg): Svg => at(0, -b.torso, art);
const collar = (b: Body, colour: string): Svg => {
  // Follows the neck with 10 to spare on either side: a neck of 20 gives a collar from -30 to 30.
  // In the middle it sags to between 7 and 17.5, which the pendants at 26 and 28 rely on to hang
  // from it.
  const w = b.neck + 10;
  return path(`M${-w} -2Q0 16 ${w} -2L${w} 8Q0 27 ${-w} 8Z`, colour);
};

/** Half an inflated ring that is seen from a little above: 1 is the near side, -1 the far one. */
const ring = (w: number, thick: number, side: 1 | -1, a: string, b: string): Svg => {
  // The height of the curve depends on the thickness alone, so a wider ring looks flatter.
  const h = thick * 0.9;
  // Both halves run from left to right. Sweep flag 0 takes the arc through the bottom, for the
  // near side, and 1 through the top, for the far side.
  const arc = `M${-w} 0A${w} ${h} 0 0 ${side > 0 ? 0 : 1} ${w} 0`;
  // The arc is taken as about 2.3 times `w` long and split into seven stripes. For `w` 78 a stripe
  // is 25.6, so dashes and gaps are 26 and the offset is -13: the arc begins with half a gap in
  // the first colour. The caps must be butt, since round ones would lengthen the dashes and
  // swallow the gaps.
  const part = (w * 2.3) / 7;
  return (
    line(arc, a, thick) +
    line(arc, b, thick, `stroke-dasharray="${Math.round(part)}" stroke-dashoffset="${Math.round(part / -2)}" style="stroke-linecap:butt"`) +
    (side > 0 ? line(`M${-w * 0.8} ${h * 0.3}A${w} ${h} 0 0 0 ${w * 0.5} ${h * 0.54}`, '#ffffff', thick * 0.16, 'opacity=".6"') : '')
  );
};

/** Named like its prop, so that it comes along with the name. */
const onHat = (name: PropName, size: number): Gear => ({
  bone: 'fringe',
  isHigh: true,
  // Adding 0.42 of the size keeps the foot of the prop at nearly the same height whatever its
  // size. At head scale 1, a size of 56 gives y -141.5. The head scales the height, not the prop.
  near: (b) => at(0, (-118 - size * 0.42) * b.head, prop(name, size)),
});

const inMouth = (name: PropName, size: number, turn = 0): Gear => ({
  bone: 'face',
  isHigh: true,
  // The offset grows with the head, while the prop keeps its own size.
  near: (b) => at(0, -9 * b.head, prop(name, size, turn)),
});

/** Hides both legs, from the waist to the ground; `shoes: 'none'` goes with it. */
const tail = (c: Ramp, isScaly = true): Gear => ({
  bone: 'hip',
  near: (b) => {
    // The hip is y 0: `top` lies 4 above the waist line and `low` is the ground.
    const [top, low, w] = [-b.pelvis - 4, legHeight(b), b.waist + 14];
    // Half an outline, completed by `mirrored`; it starts and ends on x 0 so that both halves
    // join. The string is used twice, as a shape and as the clip for the scales.
    const skin = mirrored(`M0 ${top}L${w} ${top}C${w + 16} ${low * 0.3} 38 ${low * 0.62} 22 ${low * 0.86}L0 ${low * 0.9}`);
    // Eight rows of five, odd rows shifted by half a scale. For `i` 7, row 1 and place 2 give x 0
    // and y `top` + 39. The local `at` hides the imported function inside this callback.
    const scales = Array.from({ length: 40 }, (_, i) => {
      const [row, at] = [Math.floor(i / 5), i % 5];
      return line(`M${(at - 2.5 + (row % 2) / 2) * 22} ${top + 22 + row * 17}q11 13 22 0`, c.dark, 3);
    });
    // Starts at 0.78 of the leg height while the body ends at 0.9, so the two overlap without a
    // gap.
    const fin = mirrored(
      `M0 ${low * 0.78}Q30 ${low * 0.8} 58 ${low - 34}Q92 ${low - 54} 112 ${low - 44}Q112 ${low - 4} 62 ${low + 10}Q30 ${low + 16} 0 ${low + 8}`,
    );
    // The fin goes first and the body covers its root. The belt goes last and hides the upper edge
    // of the body and its scales.
    return (
      path(fin, c.dark) +
      pair(line(`M26 ${low - 12}Q64 ${low - 16} 92 ${low - 36}M22 ${low - 2}Q50 ${low - 2} 72 ${low - 10}`, c.light, 4)) +
      path(skin, c.base) +
      (isScaly ? cut(skin, scales.join('')) : '') +
      path(`M${-w - 2} ${top - 4}Q0 ${top + 8} ${w + 2} ${top - 4}L${w + 4} ${top + 11}Q0 ${top + 23} ${-w - 4} ${top + 11}Z`, c.light)
    );
  },
});

export const GEAR = {
  greenTail: tail(green),
  wineTail: tail(wine),
  sealTail: tail(grey, false),
  bone: inMouth('bone', 66, 45),
  fish: inMouth('fish', 50),
  // at the seaside, in the snow
  swimRing: {
    bone: 'hip',
    // Raised by the pelvis from the hip to the waist. Both halves need the same width and
    // thickness, or their ends would not meet at the sides.
    near: (b) => at(0, -b.pelvis, ring(b.waist + 20, 25, 1, white.light, red.base)),
    far: (b) => at(0, -b.pelvis, ring(b.waist + 20, 25, -1, white.dark, red.dark)),
  },
  /** For the pose `sleep`: from the chest to the feet, with the hands on top. */
  quilt: {
    bone: 'hip',
    near: (b) => {
      const [top, low] = [-b.pelvis - b.torso * 0.6, legHeight(b) + 10];
      // Not symmetrical: the left side reaches 3 further out than the right one.
      const [under, over] = [-b.waist - 16, b.waist + 13];
      // An open line, continued by both the outline and the fold, so their upper edges coincide.
      const edge = `M${under} ${top}Q0 ${top - 7} ${over} ${top}`;
      const outline =
        `${edge}C${over + 12} ${top + 30} ${over + 8} ${low * 0.3} ${over - 6} ${low * 0.55}` +
        `C${over - 10} ${low * 0.8} ${over + 16} ${low - 18} ${over + 2} ${low}Q0 ${low + 8} ${under} ${low}Z`;
      const fold = `${edge}L${over + 7} ${top + 24}Q0 ${top + 17} ${under} ${top + 24}Z`;
      const rows = Math.ceil((low - top) / 34);
      // Enough rows of three to reach the lower end: a height of 200 gives 6 rows and 18 dots.
      // With an odd number in a row, `i % 2` alternates colours downwards as well as across. Dots
      // past the edge are clipped.
      const patches = Array.from({ length: rows * 3 }, (_, i) => {
        const [x, y] = [under + 18 + (i % 3) * 28, top + 44 + Math.floor(i / 3) * 34];
        return dot(x + (Math.floor(i / 3) % 2) * 12, y, 5.4, i % 2 ? yellow.light : blue.light);
      });
      // The dark strip and the dots are clipped to the quilt; the white fold is painted over its
      // top afterwards.
      return (
        path(outline, blue.base) +
        cut(outline, path(`M${under - 9} ${top}h${(over - under) * 0.34}V${low + 20}H${under - 9}Z`, blue.dark) + patches.join('')) +
        path(fold, white.base)
      );
    },
  },
  /** The same one by day: knotted below the chin, it trails on the ground. */
  quiltCape: {
    bone: 'chest',
    far: (b) => {
      // Measured from the waist: up past the neck by 4, and down through pelvis and legs to 8
      // above the ground.
      const [top, low] = [-b.torso - 4, b.pelvis + legHeight(b) - 8];
      const [w, wide] = [b.shoulder + 14, b.shoulder + 62];
      const edge = mirrored(
        `M0 ${top}Q${w * 0.7} ${top} ${w} ${top + 16}C${w + 16} ${low * 0.3} ${wide - 6} ${low * 0.6} ${wide} ${low}Q${wide * 0.5} ${low + 12} 0 ${low}`,
      );
      const rows = Math.ceil((low - top) / 40);
      // Seven dots to a row, 40 apart, from x -120 to 120; odd rows move 20 to the right.
      const dots = Array.from({ length: rows * 7 }, (_, i) => {
        const row = Math.floor(i / 7);
        return dot(((i % 7) - 3) * 40 + (row % 2) * 20, top + 20 + row * 40, 7, i % 2 ? yellow.light : blue.light);
      });
      // Two sets of parallel lines, 40 apart. Each moves as far sideways as down, so they cross as
      // diamonds. They run well past the cape and depend on `cut` to end at its edge.
      const seams = Array.from(
        { length: 14 },
        (_, i) => `M${-400 + i * 40} ${top}l${low - top} ${low - top}M${400 - i * 40} ${top}l${top - low} ${low - top}`,
      );
      return (
        path(edge, blue.base) +
        cut(
          edge,
          line(seams.join(''), blue.dark, 3) +
            dots.join('') +
            line(`M${-wide - 8} ${low}Q${-wide * 0.5} ${low + 12} 0 ${low}T${wide + 8} ${low}`, white.base, 30),
        )
      );
    },
    near: (b) => {
      // Must equal `w` of the far side, so that the collar meets the shoulders of the cape.
      const w = b.shoulder + 14;
      return neck(
        b,
        path(mirrored(`M0 4Q${w * 0.5} -8 ${w - 8} -6Q${w + 8} 4 ${w + 2} 26Q${w * 0.5} 34 0 24`), white.base) +
          path(mirrored(`M0 14Q${w * 0.5} 22 ${w} 18L${w + 2} 26Q${w * 0.5} 34 0 24`), white.dark) +
          pair(path('M0 16L30 46L12 60L-4 24Z', blue.base) + dot(14, 42, 4, yellow.light)) +
          dot(0, 18, 13, blue.dark) +
          dot(-1, 16, 11, blue.base),
      );
    },
  },
  /** Only the eyes are left. */
  shawl: {
    bone: 'chest',
    isHigh: true,
    // The hanging end and its fringe come first, so the wrap covers where they begin. The dots
    // climb towards the sides: y -5 at x 10, -9 at x 30.
    near: (b) =>
      neck(
        b,
        path('M16 8L34 66L8 72L2 12Z', red.dark) +
          [0, 1, 2].map((i) => line(`M${12 + i * 9} ${70 - i * 2}v9`, red.deep, 3.4)).join('') +
          path('M-52 -36Q-62 8 -32 18Q0 27 32 18Q62 8 52 -36Q46 -46 40 -38Q0 -20 -40 -38Q-46 -46 -52 -36Z', red.base) +
          line('M-50 -24Q0 -2 50 -24M-46 -4Q0 18 46 -4', red.dark, 4) +
          [-30, -10, 10, 30].map((x) => dot(x, -3 - Math.abs(x) * 0.2, 3.6, cream.light)).join(''),
      ),
  },
  surfboard: {
    bone: 'root',
    far: () =>
      oval(0, 8, 88, 17, teal.dark) +
      oval(0, 4, 88, 16, teal.light) +
      path('M-60 -6Q0 -15 60 -6L64 0Q0 -9 -64 0Z', coral.base) +
      oval(0, 6, 52, 4, white.light, 'opacity=".7"'),
  },
  skis: {
    bone: 'root',
    // Two skis, the farther one first. The nearer is a thick dark line under a thinner light one
    // set 3 higher, which leaves a dark edge below.
    far: () =>
      line('M-84 -14Q-80 -2 -62 -2H66Q82 -2 90 -18', blue.dark, 9) +
      line('M-92 -4Q-86 12 -66 12H62Q80 12 88 -6', blue.deep, 13) +
      line('M-92 -7Q-86 9 -66 9H62Q80 9 88 -9', sky.base, 9) +
      line('M-40 9H36', white.light, 4),
  },
  crab: onHat('crab', 56),
  /** One sees everything through it, and hears nothing. */
  spaceHelmet: {
    bone: 'fringe',
    isHigh: true,
    // Drawn at head scale 1 around a centre 54 above the chin, then scaled as a whole by `b.head`.
    // The faint fill keeps the face visible.
    near: (b) =>
      at(
        0,
        0,
        dot(0, -54, 82, sky.light, 'opacity=".15"') +
          `<ellipse cx="0" cy="-54" rx="82" ry="82" fill="none" stroke="${white.light}" stroke-width="8"/>` +
          line('M-60 -82Q-43 -117 -8 -122', white.light, 10, 'opacity=".9"') +
          dot(-68, -62, 6, white.light) +
          path('M-50 16Q0 36 50 16L46 34Q0 50 -46 34Z', grey.base) +
          path('M-50 14Q0 32 50 14L48 24Q0 42 -48 24Z', white.base),
        b.head,
      ),
  },
  /** Upside down over the head, and somebody still lives in it. */
  fishbowl: {
    bone: 'fringe',
    isHigh: true,
    // In the water line, `T` mirrors the previous control point, so the wave rises on the left and
    // dips on the right.
    near: (b) =>
      at(
        0,
        0,
        dot(0, -56, 86, sky.light, 'opacity=".12"') +
          path('M-84 -78Q-42 -90 0 -78T84 -78Q96 -20 46 20Q0 30 -46 20Q-96 -20 -84 -78Z', sky.dark, 'opacity=".1"') +
          line('M-84 -78Q-42 -90 0 -78T84 -78', white.light, 5, 'opacity=".9"') +
          `<ellipse cx="0" cy="-56" rx="86" ry="86" fill="none" stroke="${white.light}" stroke-width="7"/>` +
          line('M-62 -88Q-45 -121 -10 -127', white.light, 11, 'opacity=".9"') +
          box(-54, 16, 108, 15, sky.light, 7) +
          at(49, -28, path('M8 0L26 -12V12Z', orange.dark) + oval(0, 0, 17, 11, orange.base) + dot(-8, -2, 3, red.deep), 0.8) +
          dot(34, -46, 5, white.light) +
          dot(40, -62, 3.6, white.light),
        b.head,
      ),
  },
  /** Pink, and forgotten. */
  curlers: {
    bone: 'fringe',
    isHigh: true,
    // The cosine, in radians, lays the rollers along the curve of the head: 18 up at x 0, about 6
    // at x 42. Their turns go from -32 to 32 degrees in steps of 16.
    near: (b) =>
      at(
        0,
        -88 * b.head,
        [-42, -22, 0, 22, 42]
          .map((x, i) =>
            at(
              x,
              -Math.cos(x / 34) * 18,
              box(-13, -11, 26, 21, pink.dark, 9) + box(-13, -12, 26, 18, pink.base, 8) + line('M-5 -11V5M5 -11V5', pink.light, 2.4),
              1,
              (i - 2) * 16,
            ),
          )
          .join(''),
        b.head,
      ),
  },
  'snowman-without-snow': onHat('snowman-without-snow', 66),
  /** A little inflatable pool round the legs. */
  pool: {
    bone: 'root',
    near: () => at(0, -18, ring(78, 30, 1, sky.base, yellow.base)),
    // Water and back rim lie behind the legs, the front rim before them, so the figure stands
    // inside.
    far: () => oval(0, -18, 78, 26, sky.dark) + at(0, -18, ring(78, 30, -1, sky.dark, yellow.dark)),
  },
  /** One sees its floor. */
  dryPool: {
    bone: 'root',
    near: () => at(0, -18, ring(78, 30, 1, sky.base, yellow.base)),
    far: () =>
      oval(0, -18, 78, 26, cream.base) +
      line('M-44 -22l14 7l-4 9M-8 -34l10 9l14 -3M30 -12l12 -8l16 3', cream.deep, 3) +
      at(0, -18, ring(78, 30, -1, sky.dark, yellow.dark)),
  },
  /** For tired feet. */
  footBath: {
    bone: 'root',
    near: () =>
      path('M-50 -34Q0 -14 50 -34L42 2Q0 18 -42 2Z', wood.base) +
      line('M-46 -16Q0 4 46 -16', yellow.dark, 6) +
      line('M-51 -34Q0 -14 51 -34', wood.light, 7),
    // The dark opening is larger than the water and painted first, which leaves a wooden rim
    // around it.
    far: () => oval(0, -34, 51, 13, wood.deep) + oval(0, -32, 45, 10, sky.base),
  },
  steam: {
    bone: 'root',
    // Each wisp starts 6 higher than the one before and rises 76 in two bends.
    near: () => [-52, 0, 50].map((x, i) => line(`M${x} ${-44 - i * 6}q-16 -20 0 -38t0 -38`, white.light, 9, 'opacity=".75"')).join(''),
  },

  // dogs and cats
  boneTag: {
    bone: 'chest',
    near: (b) =>
      neck(
        b,
        collar(b, blue.base) +
          at(
            0,
            28,
            box(-11, -4, 22, 9, yellow.base, 3) + pair(dot(11, -4, 5.6, yellow.base) + dot(11, 5, 5.6, yellow.base)) + dot(0, -8, 3, grey.base),
          ),
      ),
  },
  catBell: {
    bone: 'chest',
    near: (b) =>
      neck(
        b,
        collar(b, pink.dark) +
          at(
            0,
            26,
            dot(0, 0, 11, yellow.dark) + dot(-1, -1, 9.6, yellow.base) + line('M-7 1H7M0 2V8', walnut.dark, 3) + dot(-4, -5, 2.6, yellow.light),
          ),
      ),
  },
  /** The lead trails behind. */
  harness: {
    bone: 'chest',
    // Each strap crosses the middle, from one side of the neck to the other side of the waist, so
    // `pair` makes an X. Coordinates count from the waist here, without `neck`.
    near: (b) =>
      pair(line(`M${b.neck + 4} ${-b.torso + 4}L${-b.waist * 0.5} -2`, blue.dark, 8)) +
      line(`M${-b.waist} -2Q0 5 ${b.waist} -2`, blue.dark, 9) +
      dot(0, -b.torso * 0.46, 7, yellow.base),
    far: (b) => {
      const ground = b.pelvis + legHeight(b) - 6;
      return line(`M${b.waist} -4C${b.waist + 50} 0 ${b.waist + 10} ${ground * 0.6} ${b.waist + 44} ${ground}q20 6 30 -8`, blue.dark, 6);
    },
  },
  /** A cat's dream: round the body, with room for paws on its rim. */
  parcel: {
    bone: 'chest',
    // Starts higher than the front wall, so the inside of the back shows above it. With a torso of
    // 100 it spans y -56 to -30, while the front begins at -40. Both walls have the same width.
    far: (b) => box(-b.waist - 32, -b.torso * 0.56, 2 * b.waist + 64, 26, wood.deep, 3),
    near: (b) => {
      const [w, top, low] = [b.waist + 32, -b.torso * 0.4, b.pelvis + b.thigh * 0.86];
      // The light box is 5 shorter than the dark one beneath it, which leaves a shaded strip along
      // the bottom.
      return (
        pair(line(`M${b.neck + 6} ${-b.torso + 4}L${w * 0.62} ${top + 4}`, wood.dark, 7)) +
        box(-w, top, 2 * w, low - top, wood.dark, 4) +
        box(-w, top, 2 * w, low - top - 5, wood.light, 4) +
        box(-9, top, 18, (low - top) * 0.34, cream.light) +
        path(`M${-w} ${top}h${-12}l4 15h8ZM${w} ${top}h12l-4 15h-8Z`, wood.base) +
        at(w * 0.52, low - 20, pair(dot(5, -6, 3, wood.deep)) + dot(0, 1, 5.4, wood.deep))
      );
    },
  },
  dogTail: {
    bone: 'skirt',
    // The pale dot repeats the end point of the curve; move both together.
    far: (b) =>
      line(
        `M${b.hips * 0.5} 18C${b.hips + 40} 20 ${b.hips + 52} -26 ${b.hips + 26} -30C${b.hips + 8} -30 ${b.hips + 12} -8 ${b.hips + 26} -10`,
        walnut.dark,
        15,
      ) + dot(b.hips + 26, -10, 7, cream.light),
  },
  /** So long that it can be seen behind a parcel. */
  catTail: {
    bone: 'skirt',
    // Stripes and tip are set by hand along the curve, so a new curve needs new places for them.
    far: (b) =>
      line(`M${b.hips * 0.5} 22C${b.hips + 70} 40 ${b.hips + 16} -50 ${b.hips + 56} -112`, orange.base, 14) +
      line(`M${b.hips + 29} -16l15 3M${b.hips + 28} -52l15 2M${b.hips + 34} -82l14 6`, orange.deep, 6) +
      dot(b.hips + 56, -112, 7.4, cream.light),
  },
  luckyCoin: {
    bone: 'chest',
    // The cords meet 4 from the middle at y 0, and the coin, painted later, covers their ends.
    near: (b) =>
      pair(line(`M${b.neck + 2} ${-b.torso + 6}L4 0`, red.base, 3.4)) +
      at(0, 10, dot(0, 2, 16, yellow.deep) + dot(0, 0, 15, yellow.base) + dot(0, 0, 11, yellow.dark) + box(-4, -4, 8, 8, yellow.light, 1)),
  },
} as const satisfies Record<string, Gear>;
export type GearName = keyof typeof GEAR;
