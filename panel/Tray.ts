import { STAGE } from 'art/stage';
import { type Box, Component, link, type Node } from 'engine';

/** Things below this line lie on the shelf. */
const EDGE = STAGE.h / 2 - STAGE.foot;
const [NARROWEST, MARGIN] = [396, 34];
/** The shelf is as wide as high before it knows how wide it has to be. */
const SIZE = 400;

/** Shows the shelf if the level keeps something there, and makes it as wide as that needs. */
export class Tray extends Component {
  ground = link();
  /** It is there even if the things are still to come. */
  waits = false;

  override load(): void {
    const { parent } = this.node;
    const things = parent?.children.slice(this.node.index + 1).flatMap((one) => this.lying(one)) ?? [];
    const reach = Math.max(0, ...things.flatMap(({ x, width }) => [-x, x + width]));
    const width = Math.max(NARROWEST, 2 * (reach + MARGIN));
    Object.assign(this.ground, { active: things.length > 0 || this.waits, width: this.ground.width - SIZE + width, y: EDGE - SIZE / 2 });
  }

  /** What lies there, seen from this node; a group may have some things there and others elsewhere. */
  private lying(one: Node): Box[] {
    if (!one.active || one.isMade || one.name === 'timehintsystem') return [];
    const { x, y, width, height } = one.worldBox();
    const [from, to] = [this.node.toLocal({ x, y }), this.node.toLocal({ x: x + width, y: y + height })];
    if (!width || from.y > EDGE || to.x - from.x > STAGE.w) return [];
    if (to.y < EDGE + 10) return [{ ...from, width: to.x - from.x, height: to.y - from.y }];
    return one.children.flatMap((child) => this.lying(child));
  }
}
