import { type ArmPose, blend, breathe, type Move, type Pose, solve } from 'art/figure';
import type { Body } from 'art/figure/body';
import type { Spots } from 'art/figure/types';

/** Seconds from one act into the next. */
const CHANGE = 0.26;
/** A pose that is played like a move takes so long. */
const HELD = 1;
const CLOSE = 1e-6;

/** A pose as a move: somebody who stands still and breathes, and has done so for some time. */
export const still = (pose: Pose, since = 0): Move => ({ period: HELD, at: (t) => breathe(since + t, pose) });

/** Who speaks moves the head with the words. */
export const nodding = (pose: Pose, t: number): Pose => {
  const beat = Math.max(0, Math.sin(t * 7.3)) ** 2;
  return {
    ...pose,
    head: (pose.head ?? 0) + 3 * Math.sin(t * 2.9) + 2 * beat,
    chest: (pose.chest ?? 0) + Math.sin(t * 2.9),
    duck: (pose.duck ?? 0) + 0.12 * beat,
    ...(pose.armR && { armR: beating(pose.armR, beat) }),
  };
};
/** A hand that hangs free goes along with the words. */
const beating = (arm: ArmPose, beat: number): ArmPose => {
  const { out = 10, bend = 12, to, layer } = arm;
  return to || layer ? arm : { ...arm, out: out + 7 * beat, bend: bend + (bend < 0 ? -14 : 14) * beat };
};

/** A little too far, and back: a body has weight. */
const settling = (k: number): number => k * k * (4 - 3 * k);

/** What a body does from moment to moment. Every act begins where the last one stood. */
export class Motion {
  /** For hands and layers, which can't be half one thing and half another. */
  pose: Pose = {};
  private act: Move = still({});
  private age = 0;
  private change = 0;
  private from: Spots | null = null;
  private last: Spots | null = null;

  /** How the act begins. */
  get first(): Pose {
    return this.act.at(0);
  }

  begin(act: Move, ahead = 0): void {
    this.act = act;
    this.age = ahead;
    this.from = this.last;
    this.change = 0;
  }
  /** True at the end of each pass. */
  pass(seconds: number, speed: number): boolean {
    const passes = this.passes;
    this.age += seconds * speed;
    this.change += seconds;
    return this.passes > passes;
  }
  private get passes(): number {
    return Math.floor(this.age / this.act.period + CLOSE);
  }

  /** Where all bones are by now; `liven` lays speech and glances over the pose. */
  spots(body: Body, liven: (pose: Pose) => Pose): Spots {
    const k = this.change / CHANGE;
    const pose = liven(this.act.at(this.age));
    if (k >= 0.5 || !this.from) this.pose = pose;
    const spots = solve(body, pose);
    this.last = k < 1 && this.from ? blend(this.from, spots, settling(k)) : spots;
    return this.last;
  }
}
