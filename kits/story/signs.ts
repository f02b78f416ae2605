import { type Component, game, type Node } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { Cover } from 'kits/find/Cover';
import { isInReach } from './taps';

/** Every few seconds one of all that are free does something: whoever has waited longest. */
export const takeTurns = <One>(
  owner: Component,
  all: () => readonly One[],
  isFree: (one: One) => boolean,
  does: (one: One) => unknown,
  seconds = 4,
): void => {
  const turns = new Map<One, number>();
  const last = (one: One): number => turns.get(one) ?? -1;
  const next = (): void => {
    const one = [...all()].sort((a, b) => last(a) - last(b)).find(isFree);
    if (one === undefined) return;
    turns.set(one, game.time);
    void does(one);
  };
  owner.every(next, seconds);
};

/** Is something on a finger? Nobody hops away from under it then. */
export const isCarrying = (level: Node): boolean => level.all(Draggable).some(({ isLifted }) => isLifted);

/** Can it be touched now, or does it take something that can? */
export const isOfUse = (level: Node, node: Node): boolean => {
  const isFull = node.get(LevelTargetItem)?.interactable === false;
  const takes = (thing: Draggable): boolean => !isFull && thing.onto.includes(node) && isInReach(thing.node);
  // What has been opened can still be felt, but there is nothing more in it.
  const isFelt = isInReach(node) && !node.get(Cover)?.isOpen;
  return isFelt || (node.isActiveInTree && level.all(Draggable).some(takes));
};
