import { Component, game, Node, NodePool, type Picture, register, Sprite, tween } from 'engine';

/** Notes that float out of the middle of its node, to anywhere in it. */
export class MusicEffect extends Component {
  static readonly EventType = { LAST_MUSIC_STOP: 'LAST_MUSIC_STOP' } as const;
  musicSpriteFrame: readonly Picture[] = [];
  /** Units a second. */
  musicSpeed = 200;
  /** How much they may lean at the end, from one side to the other. */
  musicAngle = 15;
  musicMinScale = 0.2;
  musicScale = 1;
  musicIndex = 0;
  isStop = false;
  private musicPool!: NodePool;

  override load(): void {
    this.musicPool = this.node.attach(NodePool, { make: this.make });
  }
  private readonly make = (): Node => {
    const node = new Node('note');
    node.attach(Sprite).picture = this.musicSpriteFrame[this.musicIndex++ % this.musicSpriteFrame.length] ?? null;
    return node;
  };

  /** Settles when the last note has faded. Without a duration it goes on until `stop`. */
  play(duration = -1, interval = 0.2): Promise<void> {
    const over = new Promise<void>((resolve) => this.node.onNext(MusicEffect.EventType.LAST_MUSIC_STOP, () => resolve(), this));
    this.every(this.showSingle, duration < 0 ? interval : Math.min(interval, duration));
    if (duration >= 0) this.once(this.stop, duration);
    return over;
  }
  readonly stop = (): void => {
    this.cancel(this.showSingle);
    this.isStop = true;
    this.showSingle();
  };

  private readonly showSingle = (): void => {
    const { node, musicMinScale, musicAngle, musicScale, isStop } = this;
    const { x, y, width, height } = node.rect;
    const note = this.musicPool.take();
    const goal = { x: x + game.random() * width, y: y + game.random() * height };
    const seconds = Math.hypot(goal.x, goal.y) / this.musicSpeed;
    node.add(note);
    Object.assign(note, { x: 0, y: 0, angle: 0, opacity: 255, scale: musicMinScale + game.random() * (1 - musicMinScale) });
    tween(note).to(seconds, { ...goal, angle: (game.random() - 0.5) * musicAngle, scale: musicScale });
    tween(note)
      .delay(0.9 * seconds)
      .to(0.1 * seconds, { opacity: 0 })
      .call(() => {
        if (isStop) node.emit(MusicEffect.EventType.LAST_MUSIC_STOP);
        this.musicPool.put(note);
      });
  };
}
register({ '306_37_MusicEffect': MusicEffect });
