import { Component, links, Sprite, stopTweens, tween } from 'engine';

/** Seconds: she writes the heading, then sum after sum, and looks round after each. Shortly before, the chalk squeaks. */
const [HEADING, SUM, LOOKS, SQUEAKS] = [12, 5, 2, 0.8];
/** She walks along the board with her chalk. */
const [FROM, TO] = [-110, 118];

/** Its node teaches. The level hears "squeaks" when the line is full, "turns" when she looks at the class, and "writes" when she goes on. */
export class Lesson extends Component {
  /** The heading, and what comes after it again and again. */
  lines = links();

  override start(): void {
    void this.teach();
  }
  /** No chalk writes by itself. */
  override disable(): void {
    for (const line of this.lines) stopTweens(line.the(Sprite));
  }
  private async teach(): Promise<void> {
    for (let n = 0; ; n = (n % (this.lines.length - 1)) + 1) {
      if (n === 1) for (const line of this.lines) line.the(Sprite).fillRange = 0;
      this.node.bubble('writes', null);
      await this.write(n, (n ? SUM : HEADING) - SQUEAKS);
      this.node.bubble('squeaks', null);
      await this.wait(SQUEAKS);
      this.node.bubble('turns', null);
      await this.wait(LOOKS);
    }
  }
  private write(n: number, seconds: number): Promise<void> {
    const sum = this.lines[n]?.the(Sprite);
    if (sum) tween(sum).run(seconds, (k) => Object.assign(sum, { fillRange: k }));
    tween(this.node)
      .to(0.4, { x: FROM })
      .to(seconds - 0.4, { x: TO });
    return this.wait(seconds);
  }
}
