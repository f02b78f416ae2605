/** How each prop gets to work, from the middle of the floor before the sofa. */
import { type Clip, clip, Mask, type Node, type Point } from 'engine';

/** Seconds for one dab. */
const DAB = 0.2;
/**
 * Where the flour bag lands, measured from the shifted node that holds it in Father: that node is
 * at (60, -60), so the first spot [15, 475] comes out at (75, 415) beside the horse.
 */
const SPOTS = [
  [15, 475],
  [32, 505],
  [-7, 460],
  [28, 430],
  [50, 479],
] as const;

/**
 * Goes round the five spots twice, so ten dabs of 0.2 s last 2 s, the same as the fade of the
 * white horse in REACTIONS; change one and the other must follow.
 */
const dabs = (): Clip => {
  const twice = [...SPOTS, ...SPOTS];
  // Two keys with the same value hold the bag still for 0.19 s, and the 0.01 s left before the
  // next key makes it jump instead of glide. Dab 1, for example, stays on its spot from 0.2 to
  // 0.39.
  const way = (axis: 0 | 1) =>
    Object.fromEntries(
      twice.flatMap((spot, i) => [
        [i * DAB, spot[axis]],
        [(i + 1) * DAB - 0.01, spot[axis]],
      ]),
    );
  // The bag shrinks to 0.9 while it rests on a spot and is back at full size for the next one.
  const squeezed = Object.fromEntries(
    twice.flatMap((_, i) => [
      [i * DAB, 1],
      [(i + 1) * DAB - 0.01, 0.9],
    ]),
  );
  // JavaScript lists whole-number keys such as 1 before the fractions, so the order of entries in
  // these objects is not the order of time.
  return clip({ x: way(0), y: way(1), scale: squeezed, active: { 0: true, [twice.length * DAB]: false } });
};

/**
 * Units per second for the brush, the width of its stroke, and what the last stroke gains in width
 * by its end.
 */
const [FASTNESS, WIDTH, ALL_OF_HIM] = [500, 60, 560];
/**
 * A zigzag from the top downwards; the first point is only the start, so four points make three
 * strokes. They are about 235, 207 and 171 long, which takes some 1.2 s in all.
 */
const STROKES: readonly Point[] = [
  { x: -115, y: 615 },
  { x: 120, y: 600 },
  { x: -65, y: 506 },
  { x: 104, y: 482 },
];
/** What the brush has passed turns to stone, and with the last stroke so does all of him. */
const paints: Clip = (steps, brush) => {
  // The mask is looked up beside the brush, so both must stay children of one node and the masked
  // node must keep its name; otherwise the clip ends here and nothing is painted.
  const mask = brush.parent?.at('msk').the(Mask);
  const [start, ...rest] = STROKES;
  if (!mask || !start) return;
  // Old strokes go before the brush appears, so a second run starts unpainted.
  mask.clear();
  steps.set({ active: true, ...start } as Partial<Node>);
  let from = start;
  for (const to of rest) {
    // The callback needs the start of its own stroke, while the loop moves the shared variable on.
    const at = from;
    // Compared by identity, so only the very last point widens the stroke.
    const spreads = to === rest.at(-1) ? ALL_OF_HIM : 0;
    const seconds = Math.hypot(to.x - at.x, to.y - at.y) / FASTNESS;
    let last = at;
    steps.run(seconds, (k) => {
      const next = { x: at.x + k * (to.x - at.x), y: at.y + k * (to.y - at.y) };
      brush.position = next;
      // Joining the last position to the next leaves no gaps when frames are far apart. The cube
      // keeps the width back until late: halfway along the last stroke it is 60 + 560 / 8 = 130,
      // at the end 620.
      mask.stroke(last, next, WIDTH + spreads * k ** 3);
      last = next;
    });
    from = to;
  }
  steps.set({ active: false });
};

/**
 * Keeping the exact keys lets MovedBy accept only names that exist here. Lengths matter to
 * REACTIONS: the hand arrives at 0.5 s, when the slap is heard, and the two strokes of the powder
 * puff take the same 2 s as the blush.
 */
export const motions = {
  paints,
  dabs: dabs(),
  scoops: clip({
    active: { 0: true },
    x: { 0: 145, 0.3: 70, 0.8: [6, 'sineOut'], 1: 60 },
    y: { 0: -30, 0.3: -120, 0.8: [-90, 'sineOut'], 1: -75 },
    angle: { 0: 30, 0.3: 0, 0.8: [10, 'sineOut'], 1: -10 },
    opacity: { 0: 255, 0.8: 255, 1: 0 },
  }),
  slaps: clip({
    active: { 0: true, 0.7: false },
    x: { 0: -257, 0.5: [100, 'backIn'] },
    y: { 0: -207, 0.5: [-82, 'backIn'] },
    scale: { 0: 1, 0.5: 0.9 },
    opacity: { 0: 255, 0.5: 255, 0.7: 0 },
  }),
  powders: clip({
    active: { 0: true, 2: false },
    x: { 0: -105, 1: -65, 1.01: -105, 2: -65 },
    y: { 0: 500, 1: 453, 1.01: 500, 2: 453 },
    angle: { 0: 0, 0.1: 20, 0.3: -20, 0.5: 20, 0.7: -20, 0.9: 20, 1.1: -20, 1.3: 20, 1.5: -20, 1.7: 20, 2: 0 },
  }),
} as const satisfies Record<string, Clip>;
