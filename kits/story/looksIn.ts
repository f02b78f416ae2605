import { Figure } from 'art/components/Figure';
import { likeness } from 'art/components/likeness';
import { Thing } from 'art/components/Thing';
import { hidden, inTheWay } from 'art/components/ui/inTheWay';
import { made } from 'art/components/ui/made';
import { Portrait } from 'art/components/ui/Portrait';
import { Worn } from 'art/components/Worn';
import type { Look } from 'art/figure';
import { type Actor, TROUPE } from 'art/troupe';
import { type Box, game, type Node, type Point } from 'engine';

/** Where words come from, on the canvas, and how far the face reaches around that. */
export interface Mouth extends Point {
  readonly face: number;
  /** The speaker himself is out of view. */
  readonly isBeyond?: boolean;
}

/** Of a frame with a face, and from the edge of the screen to its middle, in units of the stage. */
const [WIDE, INSET] = [96, 62];
/** From the middle of a face down to its mouth. */
const CHIN = 0.3 * WIDE;
/** Whoever has no face is pointed at from so far within the edge. */
const TIP = 24;

/** Whose face it is. Who is drawn inside a thing is known by his voice. */
const whoIs = (speaker: Node | null, voice?: string): Actor | Look | null =>
  speaker?.get(Figure)?.outfit ?? (voice && voice in TROUPE ? (voice as Actor) : null);

/** Whoever speaks from beyond the left or right edge of the screen looks in there. `unit` is that of the stage on the canvas. */
export const inView = (speaker: Node, mouth: Mouth, unit: number, voice?: string): Mouth => {
  const { width } = game.screen;
  if (mouth.x >= 0 && mouth.x <= width) return mouth;
  const hasFace = whoIs(speaker, voice) !== null;
  const inset = unit * (hasFace ? INSET : TIP);
  return { x: mouth.x < 0 ? inset : width - inset, y: mouth.y, face: hasFace ? (unit * WIDE) / 2 : 0, isBeyond: true };
};

/** Of the screen, from below: the heights at which somebody may look in. */
const [LOWEST, HIGHEST, STEP] = [0.2, 0.67, 40];
/** Beside the frame, and a little higher, so many frames wide and high is what words need. */
const [WIDTH, HEIGHT] = [3.2, 2.7];
/** What each unit away from the speaker's own height costs, beside what would be hidden. */
const ASTRAY = 60;

/** How high whoever looks in does so: near this height, but before nobody else's face, and with room for his words. */
export const perchOf = (mouth: Mouth, bubble: Node, spares: readonly Box[]): number => {
  const others = inTheWay(bubble, spares);
  const { height } = game.screen;
  const costs = (y: number): number => {
    const [frame] = frameOf({ ...mouth, y });
    if (!frame) return 0;
    const isLeft = mouth.x < game.screen.width / 2;
    const width = WIDTH * frame.width;
    const words = { ...frame, x: isLeft ? frame.x + frame.width : frame.x - width, width, height: HEIGHT * frame.height };
    return hidden(others, frame) + hidden(others, words) + ASTRAY * Math.abs(y - mouth.y);
  };
  const heights = [mouth.y];
  for (let y = LOWEST * height; y <= HIGHEST * height; y += STEP) heights.push(y);
  const costly = heights.map(costs);
  return heights[costly.indexOf(Math.min(...costly))] as number;
};

/** Where that frame hangs on the canvas: the words stand beside it. */
export const frameOf = ({ x, y, face, isBeyond = false }: Mouth): Box[] =>
  isBeyond && face ? [{ x: x - face, y: y + (2 * face * CHIN) / WIDE - face, width: 2 * face, height: 2 * face }] : [];

/** In there a face is so large beside the speaker's own, and a hat sits so high above its middle. */
const [SIZE, BRIM] = [0.61, 15];

/** A hat that is a thing of its own comes along: without it nobody knows a captain. */
const putsOn = (frame: Node, speaker: Node | null): void => {
  for (const hat of speaker?.children ?? []) {
    if (!hat.active || hat.get(Worn)?.on !== 'fringe' || !hat.get(Thing)) continue;
    Object.assign(likeness(hat, frame), { x: 0, y: BRIM, angle: 0, scale: SIZE * hat.scaleX });
  }
};

/** The face in its round frame, on the bubble, as long as the speaker is out of view. */
export const looksIn = (bubble: Node, speaker: Node | null, { isBeyond = false }: Mouth, speaks: Point, voice?: string): void => {
  const who = isBeyond ? whoIs(speaker, voice) : null;
  const known = bubble.child('looksIn');
  if (known) known.active = !!who;
  if (!who) return;
  const frame = known?.the(Portrait) ?? made(Portrait, bubble, 'looksIn');
  if (!known) putsOn(frame.node, speaker);
  Object.assign(frame, { who, mood: speaker?.get(Figure)?.face ?? 'calm', d: WIDE });
  frame.node.position = { x: speaks.x, y: speaks.y + CHIN };
};
