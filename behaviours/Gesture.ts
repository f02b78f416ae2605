import { Component, game, type Node, type Point } from 'engine';

/** Overhears touches that begin on a node, without standing in anybody's way: buttons above and below go on working. */
export abstract class Gesture extends Component {
  private readonly began = new Map<number, { readonly from: Point; readonly done: (from: Point, to: Point) => void }>();

  protected overhear(area: Node, done: (from: Point, to: Point) => void): void {
    const begin = (from: Point, finger: number): void => {
      if (this.isRunning && area.isActiveInTree && area.holds(from)) this.began.set(finger, { from, done });
    };
    game.touches.everywhere.on('start', begin, this);
    game.touches.everywhere.on('end', this.end, this);
  }
  protected ignore(): void {
    game.touches.everywhere.offOwner(this);
    this.began.clear();
  }

  private end(to: Point, finger: number): void {
    const touch = this.began.get(finger);
    this.began.delete(finger);
    if (this.isRunning) touch?.done(touch.from, to);
  }
}
