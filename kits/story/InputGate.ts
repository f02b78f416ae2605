import { Component, Gate, type Node } from 'engine';

/** On a level's root: as long as somebody holds it closed, the level takes no new touches. */
export class InputGate extends Component {
  readonly gate = new Gate();
}

const open = new Gate();

/** The gate of the level that a node belongs to; elsewhere it is always open. */
export const inputOf = (node: Node): Gate => {
  for (const above of node.lineage) {
    const input = above.get(InputGate);
    if (input) return input.gate;
  }
  return open;
};
