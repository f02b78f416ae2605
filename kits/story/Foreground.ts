import { Component, game, links } from 'engine';

/** On a level's root: what hangs in front of all things makes room for a popup that is only read, and is there again when it has been closed. */
export class Foreground extends Component {
  layers = links();

  override load(): void {
    this.node.on('covers', () => this.show(false), this);
    game.events.on('uncovered', () => this.show(true), this);
  }
  private show(isShown: boolean): void {
    for (const layer of this.layers) layer.active = isShown;
  }
}
