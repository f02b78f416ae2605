/*
 * Setting the total moves the bar at once and shows the change as a hint, while the written number
 * stays behind. Each update then brings that number closer, until both are equal and update
 * returns early.
 */
import { colour } from 'art/components/ui/caption';
import { TONES } from 'art/palette';
import { Component, Label, link, ProgressBar, stopTweens, tween } from 'engine';
import { FULL } from './rules';

/** Shows how bad it is: a number that runs after the truth, a tail that fills up, and what the last building has changed. */
export class Meter extends Component {
  bar = link(ProgressBar);
  num = link(Label);
  hintlabel = link();
  private statenum = 0;
  private degreeNum = 0;

  get total(): number {
    return this.statenum;
  }
  set total(total: number) {
    const change = total - this.statenum;
    this.statenum = total;
    this.bar.value = total / FULL;
    // Replacing like with like changes nothing and shows no hint.
    if (change) this.showhintlabel(change);
  }
  override update(): void {
    const gap = this.statenum - this.degreeNum;
    if (!gap) return;
    // A tenth of the gap alone would never arrive, so the last 10 are taken in one step.
    this.degreeNum = Math.abs(gap) <= 10 ? this.statenum : this.degreeNum + gap / 10;
    this.num.text = String(Math.floor(this.degreeNum));
  }
  private showhintlabel(change: number): void {
    const { hintlabel } = this;
    const label = hintlabel.at('lbl');
    // Without this, the fade of an earlier hint would go on and hide the new one.
    for (const node of [hintlabel, label]) stopTweens(node);
    Object.assign(hintlabel, { active: true, opacity: 255 });
    label.y = 0;
    const [sign, tone] = change > 0 ? ['+', TONES.red.dark] : ['-', TONES.green.deep];
    Object.assign(label.the(Label), { text: `污染度${sign}${Math.abs(change)}`, outline: colour(tone) });
    tween(hintlabel).delay(0.5).to(1.5, { opacity: 0 });
    tween(label).delay(1).by(1.5, { y: 200 });
  }
}
