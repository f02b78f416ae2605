import { FillBar } from 'art/components/ui/FillBar';
import { type Bubble, Component, game, Label, links, type Node, type Point, register, stopTweens, tween } from 'engine';
import { AudioManager } from 'services';

/** What the level needs of the screen around it. */
interface GameScreen {
  answerCrrect(mark: { position: Point; show: boolean }): void;
}

/** Leads through the steps of a cleaning level, one after the other, and ends it after the last one. It stands on the level's root. */
export class LC_cleanKZ extends Component {
  /** One node for each step, in order. */
  taskArr = links();
  /** Their captions. */
  titleArr: readonly string[] = ['步骤名称-1', '步骤名称-2'];
  totalProgress = 0;
  currProgress = 0;
  private progressBar!: FillBar;
  private lbl_tile!: Label;
  private node_dd!: Node;
  private node_xx: Node | null = null;
  private node_ef_stars!: Node;
  private node_succ!: Node;
  private node_splash!: Node;

  override load(): void {
    const { node } = this;
    this.progressBar = node.at('progressBar').the(FillBar);
    this.lbl_tile = node.at('lbl_title').all(Label)[0] as Label;
    this.node_dd = node.at('dd');
    this.node_xx = node.child('xx');
    this.node_ef_stars = node.at('ef_stars');
    this.node_succ = node.at('succ');
    this.node_splash = node.at('splash');
    for (const mark of [this.node_dd, this.node_xx, this.node_ef_stars, this.node_succ]) if (mark) mark.active = false;
    this.totalProgress = this.taskArr.length;
    this.refreshTask();
  }

  override start(): void {
    this.node.on('KZ_CLEAN_COMPONE', this.onAddProgress, this);
    this.node.on('KZ_CLEAN_SPLASH', this.showSplash, this);
    this.node.on('KZ_CLEAN_PROGRESSBAR', this.onRefreshProgressBar, this);
    this.node.on('KZ_XX', this.onShowXX, this);
    if (import.meta.env.DEV) globalThis.addEventListener?.('keyup', this.skip);
  }
  override unload(): void {
    if (import.meta.env.DEV) globalThis.removeEventListener?.('keyup', this.skip);
  }
  /** While one works on a level, the space key does a step. */
  private readonly skip = ({ code }: KeyboardEvent): void => {
    if (code === 'Space') this.onAddProgress();
  };

  refreshTask(): void {
    for (const [i, step] of this.taskArr.entries()) step.active = i === this.currProgress;
    this.showTitle(this.titleArr[this.currProgress] ?? '');
    // It comes back when the step tells how far it is.
    this.progressBar.node.opacity = 0;
  }

  /** The paper on which it is written goes with it. */
  private showTitle(text: string): void {
    this.lbl_tile.text = text;
    this.node.at('lbl_title').active = text !== '';
  }

  onAddProgress(event?: Bubble): void {
    event?.stop();
    if (this.currProgress >= this.totalProgress) return;
    void AudioManager.playEffect(AudioManager.audioName.FINDWORD_SUCCESS);
    this.currProgress += 1;
    this.refreshTask();
    if (this.currProgress === this.totalProgress) this.onGameSucc();
  }

  onGameSucc(): void {
    // It counts from now on: no clock overtakes it, and who leaves before the applause has won, too.
    this.node.bubble('decided', 'won');
    this.showSplash();
    this.showTitle('');
    this.node_succ.active = true;
    this.node_ef_stars.active = true;
    this.once(() => {
      this.node_dd.active = true;
      const screen = game.find('Canvas/game')?.get('Game') as unknown as GameScreen;
      screen.answerCrrect({ position: { x: 0, y: 0 }, show: true });
    }, 3);
    this.once(() => {
      this.node_dd.active = false;
    }, 3.5);
  }

  showSplash(event?: Bubble): void {
    event?.stop();
    stopTweens(this.node_splash);
    this.node_splash.opacity = 255;
    tween(this.node_splash).to(1, { opacity: 0 }, 'fade');
  }

  onRefreshProgressBar(event: Bubble<number>): void {
    event.stop();
    this.progressBar.value = event.data;
    this.progressBar.node.opacity = 255;
  }

  /** A cross at a point of the canvas. */
  onShowXX(event: Bubble<Point>): void {
    const cross = this.node_xx;
    if (!cross?.parent) return;
    event.stop();
    Object.assign(cross, { active: true, scale: 0, position: cross.parent.toLocal(event.data) });
    tween(cross).to(0.6, { scale: 1.1 }).to(0.1, { scale: 1 }).delay(0.5).to(0.2, { scale: 0 });
  }
}
register({ LC_cleanKZ });
