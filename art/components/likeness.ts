import { Component, clone, Drawing, type Node } from 'engine';
import { Figure } from './Figure';

/** Shows what its original shows, and does nothing of what it does. */
const picture = (node: Node): Node => {
  const copy = clone(node);
  for (const component of copy.all(Component)) if (!(component instanceof Drawing)) component.remove();
  for (const figure of copy.all(Figure)) figure.shadow = false;
  copy.active = true;
  return copy;
};

/** A copy of a thing's picture, or of another one in its place, for another layer. It takes the light of its place along. */
export const likeness = (thing: Node, layer: Node, shownAs: Node | null = null): Node => {
  const copy = picture(shownAs ?? thing);
  // Whoever asks for the thing by its name doesn't mean the copy.
  copy.isMade = true;
  thing.parent?.add(copy);
  copy.position = thing.position;
  copy.moveTo(layer);
  return copy;
};
