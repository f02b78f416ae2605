import type { Desk } from './Desk';
import { groupOf, type Playing, type Request } from './Output';

/** Too short to be heard as a fade, long enough to avoid a click. */
const EDGE = 0.012;
/** Seconds in which one round of a tune gives way to the next. */
const SEAM = 0.03;

/** What sounds at the moment, with a loudness of its own for fading. */
interface Strand {
  readonly source: AudioBufferSourceNode;
  readonly gain: GainNode;
}

/** One clip on the desk. It may still be on its way there. */
export class WebPlaying implements Playing {
  isOver = false;
  private isHeld = false;
  private desk: Desk | null = null;
  private buffer: AudioBuffer | null = null;
  /** One, or two while a round gives way to the next. */
  private strands = new Set<Strand>();
  /** Where it will go on, while nothing sounds. */
  private rest: number;
  /** When the clip's first moment fell, on the desk's clock. */
  private zero = 0;

  constructor(readonly request: Request) {
    this.rest = request.from;
  }

  begin(desk: Desk, buffer: AudioBuffer): void {
    if (this.isOver) return;
    this.desk = desk;
    this.buffer = buffer;
    if (!this.isHeld) this.sound(this.request.swell || (this.rest > 0 ? EDGE : 0));
    this.request.heard(this);
  }

  get place(): number {
    if (this.strands.size === 0 || !this.desk || !this.buffer) return this.rest;
    const place = Math.max(0, this.desk.context.currentTime - this.zero);
    return this.request.loops ? place % this.buffer.duration : Math.min(place, this.buffer.duration);
  }
  set place(seconds: number) {
    const sounds = this.strands.size > 0;
    this.silence(EDGE);
    this.rest = seconds;
    if (sounds) this.sound(EDGE);
  }

  pause(): void {
    this.isHeld = true;
    this.rest = this.place;
    this.silence(EDGE);
  }
  resume(): void {
    if (!this.isHeld) return;
    this.isHeld = false;
    if (!this.isOver) this.sound(EDGE);
  }
  stop(fadeSeconds = EDGE): void {
    this.isOver = true;
    this.silence(fadeSeconds);
  }

  /** Seconds until the tune comes round; null while it doesn't sound. */
  get toSeam(): number | null {
    return this.strands.size === 1 && this.buffer ? this.buffer.duration - this.place : null;
  }
  /** Lets the next round sound from another buffer of the same length. */
  nextRound(buffer: AudioBuffer): void {
    const [last] = this.strands;
    if (!last || !this.desk || this.toSeam === null) return;
    const seam = this.desk.context.currentTime + this.toSeam;
    this.buffer = buffer;
    this.start(seam, 0, SEAM);
    last.gain.gain.setValueAtTime(1, seam).linearRampToValueAtTime(0, seam + SEAM);
    last.source.stop(seam + SEAM);
  }

  private sound(swell: number): void {
    if (!this.desk || !this.buffer) return;
    const now = this.desk.context.currentTime;
    const from = this.request.loops ? this.rest % this.buffer.duration : this.rest;
    this.zero = now - from;
    this.start(now, from, swell);
  }

  private start(when: number, from: number, swell: number): void {
    const { context, groups } = this.desk as Desk;
    const source = new AudioBufferSourceNode(context, { buffer: this.buffer, loop: this.request.loops });
    const gain = new GainNode(context, { gain: swell ? 0 : 1 });
    source.connect(gain).connect(groups[groupOf(this.request.channel)]);
    if (swell) gain.gain.setValueAtTime(0, when).linearRampToValueAtTime(1, when + swell);
    source.start(when, from);
    const strand = { source, gain };
    this.strands.add(strand);
    source.onended = () => {
      gain.disconnect();
      if (this.strands.delete(strand) && this.strands.size === 0) this.isOver = true;
    };
  }

  private silence(fadeSeconds: number): void {
    const now = this.desk?.context.currentTime ?? 0;
    for (const { source, gain } of this.strands) {
      gain.gain
        .cancelScheduledValues(now)
        .setValueAtTime(gain.gain.value, now)
        .linearRampToValueAtTime(0, now + fadeSeconds);
      source.stop(now + fadeSeconds);
    }
    this.strands.clear();
  }
}
