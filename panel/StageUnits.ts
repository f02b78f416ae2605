import { STAGE } from 'art/stage';
import { Component } from 'engine';

/** Lets a child of a level's root count in the units of the stage, 720 to the screen's width, whatever its level counts in. */
export class StageUnits extends Component {
  override preload(): void {
    this.node.scale = (this.node.parent?.width || STAGE.w) / STAGE.w;
  }
}
