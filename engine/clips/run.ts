/*
 * Plays a clip on a node pass by pass, behind one interface for two kinds: a timeline turned into
 * rows, and a function that fills a tween. The caller feeds in seconds and gets true when a pass
 * ends; the next call then goes on with a new pass. Only timelines can run backwards.
 */
import type { Node } from '../Node';
import { report } from '../problems';
import { Tween } from '../tweens';
import type { Clip, Timeline } from './clip';
import { type Row, rowsOf } from './rows';

/** A clip at work, pass after pass. */
export interface Run {
  /** Moves on; true at the end of a pass. */
  advance(seconds: number): boolean;
  /** Takes away what only came on top. */
  leave(): void;
}

/**
 * Added steps can fall a hair short of the length, so an age this near to it counts as the end.
 */
const CLOSE = 1e-6;

class FrameRun implements Run {
  private readonly rows: readonly Row[];
  private age = 0;
  private before: number;

  constructor(
    own: Node,
    private readonly clip: Timeline,
    private readonly backwards: boolean,
  ) {
    this.rows = clip.tracks.flatMap((track) => {
      try {
        return rowsOf(own, track, clip.onTop);
      } catch (error) {
        // The rest of the clip can still be seen.
        report(own, 'clip', error);
        return [];
      }
    });
    this.before = this.edge;
    this.show();
  }

  advance(seconds: number): boolean {
    const { seconds: length } = this.clip;
    const age = this.age + seconds;
    this.age = Math.min(age, length);
    this.show();
    if (age < length - CLOSE) return false;
    // Time past the end opens the next pass: with a length of 0.5, an age of 0.53 shows 0.5 and
    // leaves 0.03, which is not shown before the next call.
    this.age = Math.min(length, Math.max(0, age - length));
    this.before = this.edge;
    return true;
  }
  leave(): void {
    for (const row of this.rows) row.leave?.();
  }

  /** Just before the first moment. */
  private get edge(): number {
    // It lies outside the clip, so that even the first moment shown differs from the one before
    // it.
    return this.backwards ? this.clip.seconds + 1 : -1;
  }
  private show(): void {
    const now = this.backwards ? this.clip.seconds - this.age : this.age;
    for (const row of this.rows) row.show(now, this.before);
    this.before = now;
  }
}

class StepRun implements Run {
  private tween: Tween<Node> | null = null;

  constructor(
    private readonly own: Node,
    private readonly clip: Exclude<Clip, Timeline>,
  ) {}

  advance(seconds: number): boolean {
    // A tween that is over is replaced on the next call, so the function runs anew for each pass.
    if (!this.tween || this.tween.isOver) {
      this.tween = new Tween(this.own);
      this.clip(this.tween, this.own);
    }
    this.tween.advance(seconds);
    return this.tween.isOver;
  }
  leave(): void {}
}

export const runOf = (own: Node, clip: Clip, backwards: boolean): Run => {
  if (typeof clip !== 'function') return new FrameRun(own, clip, backwards);
  if (backwards) throw new Error('Only a clip made of frames can run backwards');
  return new StepRun(own, clip);
};
