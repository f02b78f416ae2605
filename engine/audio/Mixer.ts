import { type Channel, type Group, groupOf, type Output, type Playing, type Recipe } from './Output';

export interface PlayOptions {
  loops?: boolean;
  /** Seconds into the clip. */
  from?: number;
}

/** Seconds in which one tune gives way to the next. */
const FADE = 0.8;
const SWELL = 0.25;

/**
 * Everything that is heard: one tune, any number of effects, and spoken lines that can be cut short.
 * A sound begins after the calling handler has returned. So stopping all effects in that handler silences what was heard before it, and nothing else.
 * Whoever asks for a clip that isn't loaded gets null, and silence.
 */
export class Mixer {
  /** Names that somebody wanted to hear and nobody had loaded. */
  readonly missing = new Set<string>();
  private readonly bundles = new Map<string, Readonly<Record<string, Recipe>>>();
  private playing: Playing[] = [];
  private lastId = 0;
  private tune: Playing | null = null;
  /** Asked for, but not heard yet: the tune before it plays on until then. */
  private coming: Playing | null = null;
  private tunesAsked = 0;
  private voicesCut = 0;

  constructor(private readonly output: Output) {}

  /** Makes a bundle's clips known by their names; the promise ends when the last one is ready, but nobody has to wait for it. */
  load(bundle: string, clips: Readonly<Record<string, Recipe>>): Promise<void> {
    if (!this.bundles.has(bundle)) this.bundles.set(bundle, clips);
    return this.sendWanted();
  }

  /** Forgets a bundle's clips. What sounds at the moment plays on. */
  release(bundle: string): void {
    if (this.bundles.delete(bundle)) void this.sendWanted();
  }

  has(name: string): boolean {
    return this.recipe(name) !== null;
  }

  /** How long a clip is; null if it isn't loaded. */
  seconds(name: string): number | null {
    const recipe = this.recipe(name);
    return recipe && this.output.secondsOf(recipe);
  }

  /** Plays a tune in place of the last one. It loops; only the newest request counts; a tune that plays already goes on unless `from` is given. */
  async music(name: string, { from, loops = true }: PlayOptions = {}): Promise<number | null> {
    const request = ++this.tunesAsked;
    await null;
    if (request !== this.tunesAsked) return null;
    const present = this.coming ?? this.tune;
    if (present && !present.isOver && from === undefined && this.isStill(name, present)) {
      present.resume();
      return present.request.id;
    }
    this.coming?.stop();
    const next = this.begin(name, 'music', { loops, from: from ?? 0 });
    this.coming = next === this.tune ? null : next;
    return next?.request.id ?? null;
  }
  /** It also takes back a tune that was asked for just now. */
  stopMusic(): void {
    this.tunesAsked += 1;
    this.coming?.stop();
    this.coming = null;
    this.tune?.stop(FADE / 2);
  }

  /** Seconds into the tune that is heard; null if there is none. */
  get musicPlace(): number | null {
    return this.tune && !this.tune.isOver ? this.tune.place : null;
  }
  /** Jumps to a place of the newest tune, even if it is still on its way. */
  seekMusic(seconds: number): void {
    const tune = this.coming ?? this.tune;
    if (tune && !tune.isOver) tune.place = Math.max(0, seconds);
  }

  async effect(name: string, options: PlayOptions = {}): Promise<number | null> {
    await null;
    return this.begin(name, 'effect', options)?.request.id ?? null;
  }
  /** Stops effects and spoken lines. */
  stopEffects(): void {
    for (const one of this.of('effects')) one.stop();
  }

  /** Like an effect, but `stopVoice` cuts it short. */
  async voice(name: string, options: PlayOptions = {}): Promise<number | null> {
    const cuts = this.voicesCut;
    await null;
    return cuts === this.voicesCut ? (this.begin(name, 'voice', options)?.request.id ?? null) : null;
  }
  /** Call it before the next line. It also takes back a line that was asked for just now. */
  stopVoice(): void {
    this.voicesCut += 1;
    for (const one of this.playing) if (one.request.channel === 'voice') one.stop();
  }

  /** Stops one sound. Any id will do: null, -1 and ended ones change nothing. */
  stop(id: number | null | undefined): void {
    this.playing.find((one) => one.request.id === id)?.stop();
  }

  /** Holds what sounds now; what is asked for later does sound. */
  pause(group?: Group): void {
    for (const one of this.of(group)) one.pause();
  }
  resume(group?: Group): void {
    for (const one of this.of(group)) one.resume();
  }

  /** From 0 to 1; it stays until it is set again. */
  setVolume(group: Group, volume: number): void {
    this.output.setVolume(group, Math.min(1, Math.max(0, volume)));
  }

  private of(group?: Group): Playing[] {
    return group ? this.playing.filter((one) => groupOf(one.request.channel) === group) : this.playing;
  }

  /** The newest bundle that has a clip counts: a level may have its own tune under a name that all share. */
  private recipe(name: string): Recipe | null {
    for (const clips of [...this.bundles.values()].reverse()) if (Object.hasOwn(clips, name)) return clips[name] ?? null;
    return null;
  }

  private isStill(name: string, { request }: Playing): boolean {
    return request.name === name && request.recipe === this.recipe(name);
  }

  /** The newest bundle first: its level is about to begin. */
  private sendWanted(): Promise<void> {
    return this.output.want([...this.bundles.values()].reverse().flatMap((clips) => Object.values(clips)));
  }

  private begin(name: string, channel: Channel, { loops = false, from = 0 }: PlayOptions): Playing | null {
    const recipe = this.recipe(name);
    if (!recipe) {
      this.missing.add(name);
      return null;
    }
    this.lastId += 1;
    const swell = channel === 'music' && this.tune && !this.tune.isOver ? SWELL : 0;
    const heard = (playing: Playing) => {
      if (channel === 'music') this.takeOver(playing);
    };
    const playing = this.output.play({ id: this.lastId, name, recipe, channel, loops, from, swell, heard });
    this.playing = [...this.playing.filter((one) => !one.isOver), playing];
    return playing;
  }

  private takeOver(tune: Playing): void {
    if (this.tune !== tune) this.tune?.stop(FADE);
    this.tune = tune;
    if (this.coming === tune) this.coming = null;
  }
}
