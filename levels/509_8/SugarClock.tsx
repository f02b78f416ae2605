/*
 * Shows the time left as a strip with a sweet at its end. The clock on the label counts and sends
 * tick and warn; Strip listens there and moves bar and sweet together. It finds them by the names
 * lbl, progress and head.
 */
import { colour } from 'art/components/ui/caption';
import { FillBar } from 'art/components/ui/FillBar';
import { TONES } from 'art/palette';
import { Align, Component, Label, type Markup, type NodeFields, register, Sprite, tween } from 'engine';
import { LevelClock } from 'kits/clock/LevelClock';
import { pastSweet } from './sweets';

const [WIDE, HIGH] = [300, 24];

/** The sweet on the end of the strip comes nearer with each second; at last it shakes. */
class Strip extends Component {
  override start(): void {
    const words = this.node.at('lbl');
    words.on('tick', (_: number, used: number) => this.shrink(1 - used), this);
    words.on('warn', () => this.warn(), this);
  }
  private shrink(left: number): void {
    // Half a step, so each move is over before the next tick starts another.
    const half = this.node.at('lbl').the(LevelClock).step / 2;
    void tween(this.node.at('progress').the(FillBar)).to(half, { value: left });
    // Full is x 150, where the sweet starts, and empty is -150; a quarter left gives -75.
    void tween(this.node.at('head')).to(half, { x: (left - 0.5) * WIDE });
  }
  private warn(): void {
    this.node.at('lbl').color = colour(TONES.red.light);
    void tween(this.node.at('head')).to(0.5, { angle: 15 }).to(0.5, { angle: -15 });
  }
}
register({ Strip });

export const SugarClock = ({ seconds, ...place }: { seconds: number } & NodeFields): Markup => (
  <node {...place} name="clock" height={54}>
    <Align top={101} />
    <Strip />
    <FillBar name="progress" value={1} y={-22} tone="orange" w={WIDE} h={HIGH} />
    <Label name="lbl" text="" y={12} size={27} color={0xffffff} outline={colour(TONES.ink.deep)} outlineWidth={4}>
      <LevelClock totalTime={seconds} format="倒计时:$1s" warnsAt={15} />
    </Label>
    <Sprite name="head" picture={pastSweet} x={WIDE / 2} y={-22} scale={0.62} />
  </node>
);
