/** Hands that show a move. Times are in seconds. */
import { GuideHand } from 'art/components/ui/GuideHand';
import { hand } from 'art/components/ui/hand';
import { picture } from 'art/pictures';
import { Component, Drawing, distance, game, maybe, type Node, type Point, register, Sprite, tween } from 'engine';
import { isTouched } from './isTouched';

const ORIGIN: Point = { x: 0, y: 0 };
/** Units a second. */
const SPEED = 600;

/**
 * Shows the first move, from one point to another beside its node, until the player touches the level.
 * It moves `finger`, or its own node; whichever it is gets a hand, unless the scene has drawn something on it.
 */
export class lv501_gudie_move extends Component {
  startPos: Point = ORIGIN;
  endPos: Point = ORIGIN;
  /** Seconds until it comes. */
  day = 0;
  finger = maybe();
  /** Comes and goes with the finger. */
  hint = maybe();

  private get shown(): Node[] {
    return this.finger ? [this.finger, ...(this.hint ? [this.hint] : [])] : [this.node];
  }

  override start(): void {
    const mover = this.finger ?? this.node;
    if (!mover.get(Drawing) && !mover.children.length) mover.attach(Sprite, { picture: picture(hand()) });
    for (const node of this.shown) node.active = false;
    // Its own timers would wait until somebody shows the node.
    game.later(() => this.isAlive && this.show(mover), this.day);
  }

  private show(mover: Node): void {
    const { startPos, endPos } = this;
    for (const node of this.shown) node.active = true;
    mover.position = startPos;
    const seconds = distance(startPos, endPos) / SPEED;
    tween(mover).forever((t) =>
      t
        .to(0.2, { scale: 1 })
        .to(seconds, { x: endPos.x, y: endPos.y })
        .to(0.2, { scale: 1.2 })
        .delay(0.2)
        .to(seconds, { x: startPos.x, y: startPos.y }),
    );
    game.touches.everywhere.on('start', this.touched, this);
  }

  /** A touch on something else, such as a popup over the level, leaves it there. */
  private touched(point: Point): void {
    const { parent } = this.node;
    if (!parent || isTouched(parent, point)) this.close();
  }
  close(): void {
    this.node.destroy();
  }
}

/** A hand that runs along a row of points beside its node, from the beginning whenever it is shown. */
export class Guide_Route_Common extends GuideHand {
  route: readonly Point[] = [];
  override enable(): void {
    this.follow(this.route);
  }
}

/** A hand that goes from one point to another beside its node. */
export class GuideMove_Common extends GuideHand {
  startPos: Point = ORIGIN;
  endPos: Point = ORIGIN;
  override enable(): void {
    this.drag(this.startPos, this.endPos);
  }
}

/** A hand that taps where it stands. */
export class GuideClick_Common extends GuideHand {}

register({ lv501_gudie_move, Guide_Route_Common, GuideMove_Common, GuideClick_Common, Guide_Route_SetPos_Common: Guide_Route_Common });
