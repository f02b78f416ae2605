import { TYPE } from 'art/components/ui/caption';
import { CountdownPill } from 'art/components/ui/pills';
import { clone, Label, link, tween } from 'engine';
import { VideoManager } from 'services';
import { Clock } from './Clock';

/** The last seconds, in which it is red. */
const HURRY = 10;
/** Bought seconds on their way into it. */
const GAIN = '1';

/** A clock beside the level, with more time for videos. */
export abstract class Countdown extends Clock {
  /** Seconds that a video adds. */
  addtime = 180;
  /** Its node "lbl" holds the words. */
  timelabel = link(CountdownPill);
  /** $1 stands for the seconds. */
  protected _timeFormat = '时间:$1';

  override disable(): void {
    super.disable();
    for (const piece of this.timelabel.node.children) if (piece.name === GAIN) piece.destroy();
  }

  addtimeVideo(): void {
    VideoManager.getInstance().showVideo(() => {
      this.add(this.addtime);
      if (!this.isDecided) this.showGain();
    });
  }

  protected override showTime(): void {
    const left = Math.ceil(this.left);
    Object.assign(this.timelabel, { text: this._timeFormat.replace('$1', `${left}s`), hurry: left <= HURRY });
  }
  private showGain(): void {
    const { node } = this.timelabel;
    const gain = node.add(clone(node.at('lbl')));
    gain.name = GAIN;
    gain.y -= 100;
    Object.assign(gain.the(Label), { text: `+${this.addtime}`, size: TYPE.title, outlineWidth: 7 });
    tween(gain)
      .by(1, { y: 100, opacity: -255 })
      .call(() => gain.destroy());
  }
}
