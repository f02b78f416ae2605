import { Component } from '../Component';
import type { Node } from '../Node';
import type { Clip } from './clip';
import { type Run, runOf } from './run';
import { USUAL_CLIPS, type UsualClip } from './usual';

// The second part leaves room for a level's own names, and an editor still offers the usual ones.
type ClipName = UsualClip | (string & {});

interface Manner {
  /** 2 is twice as quick. */
  speed: number;
  backwards: boolean;
  /** Else the clip says it. */
  loops: boolean;
}

/**
 * Plays one clip at a time on its node. It pauses while the node is hidden and ends with it.
 * The node hears "finished", with the name of the clip, at the end of each pass.
 */
export class ClipPlayer extends Component {
  clips: Readonly<Record<string, Clip>> = {};
  /** The default clip: one of its own, or one that every node knows. Without a name it is the first of its own. */
  usual: ClipName = '';
  /** Plays its default clip whenever the node is shown. */
  auto = false;
  isPaused = false;
  private name = '';
  private run: Run | null = null;
  private speed = 1;
  private loops = false;
  private readonly waiting = new Set<() => void>();

  /** The clip that plays, or that has played last. */
  get current(): string {
    return this.name;
  }
  get isPlaying(): boolean {
    return this.run !== null;
  }

  /**
   * Plays a clip from its start, in place of the one before; whoever waited for that one waits for this one now.
   * For a clip that loops, or that nobody has, there is nothing to wait for.
   */
  async play(what: ClipName | Clip = this.first, manner: Partial<Manner> = {}): Promise<void> {
    const name = typeof what === 'string' ? what : '';
    const clip = typeof what === 'string' ? this.find(what) : what;
    if (!clip) return;
    const { speed = 1, backwards = false, loops = typeof clip !== 'function' && clip.loops } = manner;
    this.endRun();
    const run = runOf(this.node, clip, backwards);
    // Its first frame may have shown the node, and so begun an automatic clip.
    this.endRun();
    Object.assign(this, { run, name, speed, loops, isPaused: false });
    if (loops) this.letGo();
    else await new Promise<void>((resolve) => this.waiting.add(() => this.isAlive && resolve()));
  }
  /** Ends the clip where it is. As with a tween, those who wait for it never hear of it. */
  stop(): void {
    this.endRun();
    this.waiting.clear();
  }
  pause(): void {
    this.isPaused = true;
  }
  resume(): void {
    this.isPaused = false;
  }
  add(name: string, clip: Clip): void {
    this.clips = { ...this.clips, [name]: clip };
  }

  override enable(): void {
    if (this.auto) void this.play();
  }
  override update(seconds: number): void {
    if (!this.run || this.isPaused || !this.run.advance(seconds * this.speed)) return;
    if (!this.loops) {
      this.endRun();
      this.letGo();
    }
    this.node.emit('finished', this.name);
  }

  private get first(): string {
    return this.usual || (Object.keys(this.clips)[0] ?? '');
  }
  private find(name: string): Clip | undefined {
    return this.clips[name] ?? USUAL_CLIPS[name as UsualClip];
  }
  private endRun(): void {
    this.run?.leave();
    this.run = null;
  }
  /** Those who wait go on after this step: by then the node may be gone. */
  private letGo(): void {
    for (const go of this.waiting) queueMicrotask(go);
    this.waiting.clear();
  }
}

/**
 * Shows a node and plays a clip on it: the default one, one that its player has, one that every node knows, or the clip itself.
 * What else plays there goes on beside it. Where there is nothing to play, it ends at once.
 */
export const playClip = async (node: Node, what: ClipName | Clip = ''): Promise<void> => {
  node.active = true;
  const players = node.components.filter((one) => one instanceof ClipPlayer);
  const owner = typeof what === 'string' ? players.find(({ clips }) => !what || clips[what]) : null;
  if (owner) return what ? owner.play(what) : owner.play();
  if (typeof what === 'string' && !(what in USUAL_CLIPS)) return;
  const free = players.find((one) => !one.isPlaying || (one.current && one.current === what));
  return (free ?? node.attach(ClipPlayer)).play(what);
};
