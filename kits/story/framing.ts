import { type Box, distance, joined, middle, overlap, type Point } from 'engine';
import type { View } from './Camera';

/** Whom the last picture is about, who takes part in it, and whose heads are around. Boxes of the level. */
export interface Cast {
  readonly about: Box;
  readonly named: readonly Box[];
  readonly others: readonly Box[];
}
/** What a level may want otherwise. */
export interface Wish {
  readonly fills?: number | undefined;
  readonly up?: number | undefined;
}

/** The free part of the glass: below it stands the result line. */
const ROOM: Box = { x: -344, y: -440, width: 688, height: 1050 };
/** What the eye sees, and what the result line and its mark cover of it. */
const SEEN: Box = { x: -360, y: -640, width: 720, height: 1280 };
const COVERED: readonly Box[] = [
  { x: -330, y: -566, width: 660, height: 108 },
  { x: 238, y: -446, width: 84, height: 84 },
];
/** So much larger is a picture at the most, and at the least where faces are the reason for it to be smaller. */
const [CLOSEST, CLOSE] = [2.4, 1.25];
/** How much of the width it may take without a wish. */
const USUAL = 0.86;

/** Long hair reaches so far beyond a head, on each side. */
const HAIR = 0.15;
/** Between a head and the edge of the picture. */
const GAP = 12;
/** Share of the free height that lies below them. */
const BELOW = 0.26;

/** How bad it is: somebody named who is cut, a cut stranger, a smaller picture, one that lies aside; and how good one more face is. */
const COSTS = { named: 9, cut: 4, small: 3, aside: 0.0022, face: 0.4 } as const;
const [SIZES, PLACES] = [
  [1, 0.94, 0.88, 0.82, 0.76, 0.7, 0.64, 0.58],
  [0, -0.25, 0.25, -0.5, 0.5, -0.75, 0.75, -1, 1],
];

/** Where a box of the level lies on the glass. */
const onGlass = ({ x, y, width, height }: Box, { at, zoom, to }: Required<View>): Box => ({
  x: to.x + zoom * (x - at.x),
  y: to.y + zoom * (y - at.y),
  width: zoom * width,
  height: zoom * height,
});
/** The share of a box that can be seen. */
const seenOf = (box: Box): number =>
  COVERED.reduce((sum, cover) => sum - overlap(box, cover), overlap(box, SEEN)) / Math.max(1, box.width * box.height);
/** Half of a head is worse than all or nothing. */
const cutBy = (seen: number): number => Math.min(seen, 1 - seen);

/** So large that a box takes this share of the width. */
const closest = (box: Box, share: number): number => Math.min((share * SEEN.width) / box.width, ROOM.height / box.height, CLOSEST);

/** Where the middle of the subject would like to be: a wall or a sky above it tells more than a floor below. */
const centreOf = ({ height }: Box, zoom: number, up?: number): Point => ({
  x: 0,
  y: up ?? ROOM.y + (zoom * height) / 2 + BELOW * Math.max(0, ROOM.height - zoom * height),
});
/** Other places for it, as far as there is room. */
const placesAround = ({ x, y }: Point, { width, height }: Box, zoom: number): Point[] => {
  const [aside, away] = [Math.max(0, ROOM.width - zoom * width) / 2, Math.max(0, ROOM.height - zoom * height) / 2];
  return PLACES.flatMap((across) => PLACES.map((down) => ({ x: x + across * aside, y: y + down * away })));
};

/** How bad a view is, if the subject could be so large and would like to be there. */
const costOf = ({ about, named, others }: Cast, view: Required<View>, largest: number, centre: Point): number => {
  const subject = onGlass(about, view);
  const lost = 1 - overlap(subject, ROOM) / (subject.width * subject.height);
  const missing = named.reduce((sum, box) => sum + 1 - seenOf(onGlass(box, view)), 0);
  const strangers = others.map((box) => seenOf(onGlass(box, view)));
  return (
    COSTS.named * (2 * lost + missing) +
    strangers.reduce((sum, seen) => sum + COSTS.cut * cutBy(seen) - COSTS.face * (seen > 0.98 ? 1 : 0), 0) +
    COSTS.small * Math.log(largest / view.zoom) +
    COSTS.aside * distance(middle(subject), centre)
  );
};

/** The closest picture that holds all who are named whole, and cuts nobody else. `kept` tells what the camera makes of a view. */
export const framed = (cast: Cast, { fills, up }: Wish, kept: (view: View) => Required<View>): Required<View> => {
  const { about, named } = cast;
  const largest = Math.max(1, closest(about, fills ?? USUAL));
  const smallest = Math.min(CLOSE, largest, closest(named.reduce(joined, about), USUAL));
  const zooms = (fills ? SIZES.slice(0, 3) : SIZES).map((size) => Math.max(1, size * largest)).filter((zoom, i) => !i || zoom >= smallest);
  const views = zooms.flatMap((zoom) => {
    const centre = centreOf(about, zoom, up);
    return placesAround(centre, about, zoom).map((to) => {
      const view = kept({ at: middle(about), zoom, to });
      return { view, costs: costOf(cast, view, largest, centre) };
    });
  });
  return views.reduce((best, one) => (one.costs < best.costs ? one : best)).view;
};

/** How far somebody at the edge of the picture steps, in units of the level, to have the whole head in it, or nothing of the body; 0 for all who needn't. */
export const stepFor = (head: Box, body: Box, view: Required<View>): number => {
  const hair: Box = { ...head, x: head.x - HAIR * head.width, width: (1 + 2 * HAIR) * head.width };
  const [face, all] = [onGlass(head, view), onGlass(joined(hair, body), view)];
  const isLeft = middle(face).x < middle(SEEN).x;
  /** How much of a box lies outside, on this side. */
  const outside = ({ x, width }: Box): number => (isLeft ? SEEN.x - x : x + width - SEEN.x - SEEN.width);
  const [hidden, rest] = [outside(face), all.width - outside(all)];
  if (hidden <= 0 || rest <= 0) return 0;
  const step = hidden < 0.4 * face.width ? hidden + GAP : -rest - GAP;
  return ((isLeft ? 1 : -1) * step) / view.zoom;
};
