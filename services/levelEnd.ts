import { Component, type Node, register, tween } from 'engine';
import { AudioManager } from './AudioManager';
import { ListenerManager, ListenerType } from './ListenerManager';

/** How a level ends. */
export type End = 'won' | 'lost';

/** How a mark comes and goes, in seconds. */
interface Show {
  readonly delay: number;
  readonly grow: number;
  readonly hold: number;
  readonly scale: number;
}

/** Shows the mark, then tells the shell. If the level is left before, no popup opens. */
const end = (isWon: boolean, mark: Node, { delay, grow, hold, scale }: Show): void => {
  void AudioManager.playEffect(isWon ? AudioManager.audioName.CRRECT : AudioManager.audioName.WRONG);
  const tell = (): void => ListenerManager.getInstance().trigger(isWon ? ListenerType.SUCCESS_LAYER : ListenerType.FAIL_LAYER);
  tween(mark).delay(delay).to(grow, { opacity: 255, scale }).delay(hold).set({ scale: 0 }).call(tell);
};

/**
 * Ends a level. Its node is the level's root, which has the marks "ui/dd" and "ui/xx".
 * "decided" goes up from there with the move that decides, and says how it ends: whoever keeps wins has it from then on, whatever happens. "ended" is heard when its mark comes.
 */
export class LevelCtrl_CommonResult extends Component {
  private dd!: Node;
  private xx!: Node;
  private m_isGameOver = false;
  /** Known before the end is shown, and it stays so. */
  decided: End | null = null;
  /** The level has a clock of its own, and needs no other. */
  hasClock = false;
  /** Nothing can be touched: no clock counts that time. */
  isBusy: () => boolean = () => false;
  /** From now on nothing more can be touched. Settles when the player's last move has been answered; what comes back lets him go on after all. */
  lastMove: () => Promise<() => void> = async () => () => {};

  override load(): void {
    this.dd = this.node.at('ui/dd');
    this.xx = this.node.at('ui/xx');
  }

  decide(end: End): void {
    if (this.decided === end || this.m_isGameOver) return;
    if (this.decided) throw new Error(`It is ${this.decided} already, and can't be ${end} any more`);
    this.decided = end;
    this.node.bubble('decided', end);
  }
  onGameSucc(delay = 0.2, hold = 0.75): void {
    if (this.m_isGameOver) return;
    this.over('won');
    end(true, this.dd, { delay, grow: 0.3, hold, scale: 1.5 });
  }
  onGameFail(): void {
    if (this.m_isGameOver) return;
    this.over('lost');
    end(false, this.xx, { delay: 0, grow: 0.3, hold: 0.75, scale: 1.5 });
  }
  private over(end: End): void {
    this.decide(end);
    this.m_isGameOver = true;
    this.node.emit('ended');
  }
}

/** That of the level which a node belongs to. */
export const resultOf = ({ lineage }: Node): LevelCtrl_CommonResult | null =>
  lineage.map((above) => above.get(LevelCtrl_CommonResult)).find((one) => one) ?? null;

/** Has the level of this node said how it ends? */
export const isDecided = (node: Node): boolean => !!resultOf(node)?.decided;

/** For controllers that end their level themselves, by calling one of the two once. */
export abstract class LevelUIBase extends Component {
  /** The tick and the cross: the controller takes them from its scene when it loads. */
  protected dd!: Node;
  protected xx!: Node;

  GameWin(): void {
    this.node.bubble('decided', 'won');
    this.dd.position = { x: 0, y: 0 };
    end(true, this.dd, { delay: 0, grow: 1, hold: 0.5, scale: 1 });
  }
  GameFail(): void {
    this.node.bubble('decided', 'lost');
    end(false, this.xx, { delay: 0, grow: 1, hold: 0.5, scale: 1 });
  }
}

register({ LevelCtrl_CommonResult });
