import { type Channel, type Group, groupOf, type Output, type Playing, type Recipe, type Request } from './Output';

/** Plays nothing, but remembers everything that would have been heard, and when. */
export class SilentOutput implements Output {
  /** In the order in which they began. */
  readonly played: SilentPlaying[] = [];
  readonly volume: Record<Group, number> = { music: 1, effects: 1 };

  constructor(
    /** Seconds of the test's or the game's own time. */
    readonly clock: () => number = () => 0,
    readonly secondsOf: (recipe: Recipe) => number = () => 1,
  ) {}

  async want(): Promise<void> {}

  play(request: Request): Playing {
    const playing = new SilentPlaying(request, this);
    this.played.push(playing);
    request.heard(playing);
    return playing;
  }

  setVolume(group: Group, volume: number): void {
    this.volume[group] = volume;
  }

  /** Names in the order in which they were heard, of one channel or of all. */
  names(channel?: Channel): string[] {
    return this.played.filter((one) => !channel || one.channel === channel).map((one) => one.name);
  }

  /** What sounds at this moment. */
  sounding(group?: Group): string[] {
    return this.played.filter((one) => !one.isOver && (!group || groupOf(one.channel) === group)).map((one) => one.name);
  }
}

export class SilentPlaying implements Playing {
  /** When it began, on the output's clock. */
  readonly at: number;
  private cutAt: number | null = null;
  private heldAt: number | null = null;
  /** When the clip's first moment fell, had it run without a break. */
  private zero: number;

  constructor(
    readonly request: Request,
    private readonly output: SilentOutput,
  ) {
    this.at = output.clock();
    this.zero = this.at - request.from;
  }

  get name(): string {
    return this.request.name;
  }
  get channel(): Channel {
    return this.request.channel;
  }

  /** When it was stopped or came to its end; null while it sounds. */
  get until(): number | null {
    if (this.cutAt !== null) return this.cutAt;
    const end = this.zero + this.output.secondsOf(this.request.recipe);
    return !this.request.loops && this.now >= end ? end : null;
  }
  get isOver(): boolean {
    return this.until !== null;
  }

  get place(): number {
    const place = this.now - this.zero;
    return this.request.loops ? place % this.output.secondsOf(this.request.recipe) : place;
  }
  set place(seconds: number) {
    this.zero = this.now - seconds;
  }

  pause(): void {
    if (!this.isOver) this.heldAt ??= this.output.clock();
  }
  resume(): void {
    if (this.heldAt !== null) this.zero += this.output.clock() - this.heldAt;
    this.heldAt = null;
  }
  stop(): void {
    if (!this.isOver) this.cutAt = this.output.clock();
  }

  private get now(): number {
    return this.heldAt ?? this.output.clock();
  }
}
