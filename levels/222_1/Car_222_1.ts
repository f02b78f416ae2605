/*
 * While isWorking is set, moves its node along x from startPos to endPos, where it is hidden and
 * put back, whereas at a red light it halts but stays active, so that Traffic can read node.active
 * as still on the road.
 */
import { Component, register } from 'engine';

/** Units a second; in a queue cars only crawl. */
const [FAST, SLOW] = [500, 125];

/** Drives over the road again and again, and stops where the light wants it. */
export class Car_222_1 extends Component {
  startPos = { x: 0, y: 0 };
  endPos = { x: 0, y: 0 };
  isWorking = false;
  private isRedLightState = false;
  private redLightTargetX = 0;

  override load(): void {
    this.node.position = this.startPos;
  }
  onStop(): void {
    this.isWorking = false;
    this.node.active = false;
  }
  onResume(): void {
    Object.assign(this, { isWorking: true, isRedLightState: false });
    this.node.active = true;
  }
  onRedLight(x: number): void {
    Object.assign(this, { isRedLightState: true, redLightTargetX: x });
  }
  override update(seconds: number): void {
    if (!this.isWorking) return;
    const way = Math.sign(this.endPos.x - this.startPos.x);
    this.node.x += way * seconds * (this.isRedLightState ? SLOW : FAST);
    const goal = this.isRedLightState ? this.redLightTargetX : this.endPos.x;
    // Times way, one test serves both directions: with goal -180 and way -1, x -170 gives -10 and
    // it drives on, x -185 gives 5 and it has arrived.
    if ((this.node.x - goal) * way < 0) return;
    this.isWorking = false;
    if (this.isRedLightState) return;
    this.node.position = this.startPos;
    this.node.active = false;
  }
}
register({ Car_222_1 });
