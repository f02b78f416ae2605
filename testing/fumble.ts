import { Popup } from 'art/components/ui/Popup';
import { type Bubble, game, middle, type Node, type Point, standsStill } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { InputGate } from 'kits/story/InputGate';
import { touchPoint, Unreachable } from './aim';
import type { Level } from './Level';
import type { Finger } from './Player';
import { chance } from './surroundings';

/** Canvas units, in each direction. */
const SLIP = 12;

const isOpen = (level: Level): boolean => level.root.get(InputGate)?.gate.isOpen ?? true;

/** Where a finger meets a node, if it does. */
const spotOn = (node: Node): Point | null => {
  try {
    return touchPoint(node);
  } catch (error) {
    if (error instanceof Unreachable) return null;
    throw error;
  }
};
/** The middle of what lies outside the screen, in a picture that has to be pulled. */
const spotBeyond = (node: Node): Point | null => {
  const point = middle(node.worldBox());
  return node.isActiveInTree && game.touches.under(point)?.lineage.includes(node) ? point : null;
};
const below = (node: Node): Node[] => (node.active ? [node, ...node.children.flatMap(below)] : []);

/** Taps whatever can be dragged now, with a trembling finger, and tells what has been dropped by that. */
export const tapDraggables = async (level: Level): Promise<string[]> => {
  const dropped: string[] = [];
  const { root } = level;
  const hear = ({ source, data }: Bubble<Node>): void => void dropped.push(`${source.name} on ${data.name}`);
  root.on('dropped', hear);
  for (const { node } of root.all(Draggable)) {
    if (level.result || !isOpen(level)) break;
    const point = spotOn(node) ?? spotBeyond(node);
    if (!point) continue;
    const finger = await level.touch(point);
    finger.point = { x: point.x + SLIP, y: point.y + SLIP };
    await finger.put('move');
    await finger.lift();
    await level.until(() => goesOn(level));
    // What covers a closed level goes a step later.
    await level.step();
  }
  root.off('dropped', hear);
  return dropped;
};

/** Somebody without any idea: one or two fingers tap and drag, on things and beside them. The last ones stay on the glass. */
export const fumble = async (level: Level, { seed, touches }: { seed: number; touches: number }): Promise<Finger[]> => {
  const random = chance(seed);
  const one = <T>(all: readonly T[]): T | undefined => all[Math.floor(random() * all.length)];
  const somewhere = (): Point => {
    const thing = random() < 0.8 ? one(below(game.root.at('Canvas/game')).filter(({ takesTouches }) => takesTouches)) : null;
    return (thing && spotOn(thing)) ?? { x: random() * game.screen.width, y: random() * game.screen.height };
  };
  /** Now and then they do something useful, in an order that nobody thought of. */
  const useful = (): [Point, Point] | null => {
    const drag = random() < 0.4 ? one(level.root.all(Draggable).filter(({ onto }) => onto.length)) : null;
    const [from, place] = [drag && spotOn(drag.node), one(drag?.onto ?? [])];
    return from && place ? [from, middle(place.worldBox())] : null;
  };
  const held: Finger[] = [];
  for (let i = 0; i < touches; i++) {
    if (held.length > 1 || random() < 0.8) await lift(held.splice(0));
    await level.run({ seconds: random() ** 3 * 3 });
    const [from, to] = useful() ?? [somewhere(), random() < 0.5 ? somewhere() : null];
    const finger = await level.touch(from);
    held.push(finger);
    if (to) await finger.moveTo(to, { seconds: random() * 0.4 });
  }
  return held;
};
export const lift = async (fingers: readonly Finger[]): Promise<void> => {
  for (const finger of fingers) await finger.lift();
};

const hasWayOut = (level: Level): boolean => level.root.all(Popup).some(({ closeButton }) => closeButton && spotOn(closeButton));

/** The level has ended, lies below a popup that can be closed, or waits for the next touch and nothing hangs in the air. */
export const goesOn = (level: Level): boolean =>
  level.result !== null ||
  (standsStill(level.root)
    ? hasWayOut(level)
    : isOpen(level) && !game.touches.ignoresTaps && !level.root.all(Draggable).some(({ isLifted }) => isLifted));
