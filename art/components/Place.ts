import type { Light } from 'art/light';
import type { Lit } from 'art/pictures';
import type { Place as Drawn } from 'art/places';
import { Component, type Node, type Point } from 'engine';

/** The middle of the screen, as drawings have it: y down, from the upper left corner. */
const MIDDLE = { x: 360, y: 640 };

/** From the coordinates of drawings to those of a level, whose origin is the middle of the screen; and back. */
export const onStage = ({ x, y }: Point): Point => ({ x: x - MIDDLE.x, y: MIDDLE.y - y });
export const inDrawing = ({ x, y }: Point): Point => ({ x: x + MIDDLE.x, y: MIDDLE.y - y });

/** Where a story plays: whatever stands in it or beside it in the tree takes its light. */
export class Place extends Component {
  drawn: Drawn | null = null;

  get light(): Light {
    return this.drawn?.light ?? 'day';
  }
}

const placeAround = (node: Node): Place | null => {
  for (const above of node.lineage) {
    const place = above.get(Place) ?? above.children.map((one) => one.get(Place)).find((one) => one);
    if (place) return place;
  }
  return null;
};

interface Shining {
  /** Without a word it is that of the place. */
  light: Light | null;
  /** Reach of its own light, which no hour darkens. */
  shine: number;
}

/** The light that falls on a node, unless it has a word of its own. */
export const lightOn = (node: Node, { light, shine }: Shining): Lit => {
  if (shine) return { shines: true };
  if (light) return { light };
  const place = placeAround(node);
  if (!place?.drawn) return {};
  const { x, y } = inDrawing(node.placeIn(place.node));
  return { light: place.light, lamp: place.drawn.lampAt(x, y), grounded: y >= place.drawn.ground };
};
