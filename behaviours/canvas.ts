/** Nodes that keep to the canvas of the game. */
import { Align, Component, game, register } from 'engine';

/** Stretches its node over the canvas. */
export class Adaptive extends Component {
  override load(): void {
    this.node.attach(Align, { to: game.find('Canvas'), left: 0, right: 0, top: 0, bottom: 0 });
  }
}

/** Aligns its node to the canvas instead of whatever the scene says. */
export class Widget_Canvas extends Component {
  override load(): void {
    const align = this.node.the(Align);
    align.to = game.find('Canvas');
    align.arrange();
  }
}

register({ Adaptive, Widget_Canvas });
