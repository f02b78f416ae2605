import { Component, Label, playClip } from 'engine';
import { signInRewards } from 'services';

/** A day on the sheet. Its node is a `SignInCell`. */
export class SignItem extends Component {
  /** Its row of rewards. */
  id = 0;

  /** `count` days are claimed. */
  refreshUI(claimable: boolean, count: number): void {
    const board = this.node.at('board');
    const isTaken = this.id < count;
    const tick = board.at('gou');
    board.at('bian').active = claimable && this.id === count;
    board.at('huiceng').active = isTaken;
    if (isTaken && !tick.active && this.isRunning) void playClip(tick, 'popIn');
    else tick.active = isTaken;
    board.at('get').opacity = isTaken ? 255 : 0;
    board.at('lbl_count').opacity = isTaken ? 0 : 255;
    board.at('lbl_day').the(Label).text = `第${this.id + 1}天`;
    board.at('lbl_count').the(Label).text = `x${signInRewards[this.id]?.num}`;
  }
}
