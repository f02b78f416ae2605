import type { Frame } from 'art/measure';
import { STAGE } from 'art/stage';
import { type Box, boxThrough, game, holds, Label, type Node, overlap, type Point, Sprite } from 'engine';
import { isBeast } from '../beasts';
import { Figure } from '../Figure';
import { Place } from '../Place';
import { Prop } from '../Prop';
import { Thing } from '../Thing';
import { Drawn } from './Drawn';
import { headOf } from './faces';

/** Something that a bubble would hide, how bad that is for each unit of it, and how bad it is to hide all of it, however small. */
export interface InTheWay extends Box {
  readonly kind: keyof typeof MATTERS;
  readonly matters: number;
  readonly whole: number;
}

/** All bubbles, whoever speaks. */
export const bubbles = new WeakSet<Node>();
/** All hands that show something, and where they rest on their way. */
export const hands = new WeakMap<Node, readonly Box[]>();
/** What only passes has gone before a line has been read. */
export const passing = new WeakSet<Node>();

/** Floor, wall and sky cost nothing. "words" are counters, signs and plates, and whatever is written on other things. */
const MATTERS = { face: 14, touched: 10, words: 10, bubble: 12, hand: 8, beast: 6, body: 4, thing: 2.4, picture: 1.8 } as const;
const WHOLE: Partial<Record<keyof typeof MATTERS, number>> = { touched: 50000, words: 16000, bubble: 30000, thing: 8000, picture: 4000 };
/** A sofa may lose a corner, a cup may not: what is wider than this counts less for each unit. */
const SMALL = 300;
/** What is larger than this share of the screen lies behind all else. */
const SCENERY = 0.16;
/** Who reads letters lower than this has a magnifier. */
const LEGIBLE = 22;

const own = (node: Node): Box => boxThrough(node.worldMatrix(), node.rect);
/** A label's text, and the words of a picture: signs, plates, headlines. */
const writtenOn = (node: Node): Box[] => {
  if (node.get(Label)?.text) return [own(node)];
  const { x, y, w, h, words = [] }: Frame = node.get(Sprite)?.picture?.frame ?? { x: 0, y: 0, w: 1, h: 1 };
  if (!words.length) return [];
  const { rect } = node;
  const [across, up] = [rect.width / w, rect.height / h];
  const matrix = node.worldMatrix();
  return words
    .filter((one) => holds({ x, y, width: w, height: h }, { x: one.x + one.w / 2, y: one.y + one.h / 2 }))
    .map((one) =>
      boxThrough(matrix, {
        x: rect.x + (one.x - x) * across,
        y: rect.y + (y + h - one.y - one.h) * up,
        width: one.w * across,
        height: one.h * up,
      }),
    )
    .filter(({ height }) => height >= LEGIBLE);
};

/** Of the screen, as high as a place is at least, on the tallest phone. */
const HIGH = 0.7;
/** A whole new place, as that of a last picture: whatever stands behind it can't be seen any more. */
const coversAll = (node: Node): boolean => {
  const { drawn } = node.get(Place) ?? {};
  if (!drawn || node.lineage.some((one) => one.opacity < 255 || one.window)) return false;
  const { x, width, height } = boxThrough(node.worldMatrix(), { x: -STAGE.w / 2, y: -STAGE.h / 2, width: drawn.w, height: STAGE.h });
  return x < 1 && x + width > game.screen.width - 1 && height > HIGH * game.screen.height;
};

/** It lies behind all else. */
export const isScenery = ({ width, height }: Box): boolean => width * height > SCENERY * game.screen.width * game.screen.height;

const found = (node: Node, except: Node, all: InTheWay[]): InTheWay[] => {
  if (!node.active || node.opacity === 0 || node === except || passing.has(node)) return all;
  const add = ({ x, y, width, height }: Box, kind: keyof typeof MATTERS): void => {
    const share = kind === 'thing' || kind === 'picture' ? Math.min(1, SMALL / Math.sqrt(width * height)) : 1;
    all.push({ x, y, width, height, kind, matters: share * MATTERS[kind], whole: share * (WHOLE[kind] ?? 0) });
  };
  if (coversAll(node)) all.length = 0;
  const rests = hands.get(node);
  if (rests) {
    for (const box of rests) add(box, 'hand');
    return all;
  }
  const [figure, thing] = [node.get(Figure), node.get(Thing)];
  if (figure) add(headOf(figure), 'face');
  if (!bubbles.has(node)) for (const words of writtenOn(node)) add(words, 'words');
  if (node.width && node.height) {
    const box = own(node);
    if (bubbles.has(node)) add(box, 'bubble');
    else if (isScenery(box)) {
      // Whatever stands before it counts by itself.
    } else if (node.takesTouches) add(box, 'touched');
    else if (thing && isBeast(thing)) add(box, 'beast');
    else if (figure) add(box, 'body');
    else if (node.get(Drawn)) add(box, 'words');
    else if (thing || node.get(Prop)) add(box, 'thing');
    else if (node.get(Sprite)) add(box, 'picture');
  }
  for (const child of node.drawOrder) if (!child.isMade) found(child, except, all);
  return all;
};

/** All that one would rather see than this bubble, and what it is asked to spare. */
export const inTheWay = (bubble: Node, spares: readonly Box[]): InTheWay[] => [
  ...found(game.root, bubble, []),
  ...spares.map((one) => ({ ...one, kind: 'touched' as const, matters: MATTERS.touched, whole: WHOLE.touched ?? 0 })),
];

/** How bad it is that a body hides some of these. */
export const hidden = (others: readonly InTheWay[], body: Box): number =>
  others.reduce((sum, other) => {
    const area = overlap(body, other);
    return area ? sum + other.matters * area + other.whole * Math.min(1, (2 * area) / (other.width * other.height)) : sum;
  }, 0);

/** Where one looks on the way from a mouth to its words. */
const WAY = [0.4, 0.6, 0.8, 1];
/** Is somebody else's head on that way? Whoever speaks may stand before it. */
export const isBetween = (others: readonly InTheWay[], mouth: Point, words: Point): boolean => {
  const faces = others.filter(({ kind }) => kind === 'face');
  const own = faces.filter((one) => holds(one, mouth));
  return WAY.some((k) => {
    const at = { x: mouth.x + k * (words.x - mouth.x), y: mouth.y + k * (words.y - mouth.y) };
    return !own.some((one) => holds(one, at)) && faces.some((one) => !own.includes(one) && holds(one, at));
  });
};
