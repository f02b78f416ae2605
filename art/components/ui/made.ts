import { type Component, Node } from 'engine';

/** A node with one component, that another component makes for itself: copies of its parent make their own. */
export const made = <C extends Component>(kind: new () => C, parent: Node, name = '', index?: number): C => {
  const node = parent.add(new Node(name), index);
  node.isMade = true;
  return node.attach(kind);
};
