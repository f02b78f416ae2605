import { Desk, RATE } from './Desk';
import type { Group, Output, Playing, Recipe, Request } from './Output';
import type { Renderer } from './Renderer';
import { WebPlaying } from './WebPlaying';
import { Workshop } from './Workshop';

/** Seconds that a short sound may come late; after that, silence is better. */
const PATIENCE = 0.3;
/** Seconds before a tune comes round in which its next variation is made. */
const AHEAD = 6;
const GESTURES = ['pointerdown', 'pointerup', 'touchend', 'keydown'] as const;

/** The loudspeaker. Browsers keep it shut until the player's first touch: the newest tune waits for that, effects don't. */
export class WebOutput implements Output {
  private readonly workshop: Workshop<AudioBuffer>;
  private context: AudioContext | null = null;
  private desk: Desk | null = null;
  private readonly volumes = new Map<Group, number>();
  private open: (desk: Desk) => void = () => {};
  private readonly opened = new Promise<Desk>((resolve) => {
    this.open = resolve;
  });

  constructor(private readonly renderer: Renderer) {
    this.workshop = new Workshop(renderer, RATE, bufferOf);
    for (const gesture of GESTURES) window.addEventListener(gesture, () => this.wake(), { capture: true, passive: true });
    document.addEventListener('visibilitychange', () => this.followPage());
  }

  secondsOf(recipe: Recipe): number {
    return this.renderer.secondsOf(recipe);
  }

  want(recipes: readonly Recipe[]): Promise<void> {
    return this.workshop.want(recipes);
  }

  play(request: Request): Playing {
    const playing = new WebPlaying(request);
    const buffer = this.workshop.at(request.recipe);
    if (request.channel === 'music') void this.playTune(playing);
    else if (!this.desk) playing.stop();
    else if (buffer) playing.begin(this.desk, buffer);
    else void this.playLate(playing);
    return playing;
  }

  setVolume(group: Group, volume: number): void {
    this.volumes.set(group, volume);
    this.desk?.setVolume(group, volume);
  }

  private async playLate(playing: WebPlaying): Promise<void> {
    const { recipe, loops } = playing.request;
    const patience = loops || this.renderer.isBulky(recipe) ? Number.POSITIVE_INFINITY : PATIENCE;
    const asked = performance.now();
    const buffer = await this.workshop.get(recipe);
    if (this.desk && buffer && performance.now() - asked < patience * 1000) playing.begin(this.desk, buffer);
    else playing.stop();
  }

  private async playTune(playing: WebPlaying): Promise<void> {
    const [desk, buffer] = await Promise.all([this.opened, this.workshop.get(playing.request.recipe)]);
    if (!buffer) return playing.stop();
    playing.begin(desk, buffer);
    if (playing.request.loops) await this.vary(playing);
  }

  /** Each round of a long stay sounds a little different. */
  private async vary(tune: WebPlaying): Promise<void> {
    for (let next = this.renderer.variationOf(tune.request.recipe); next; next = this.renderer.variationOf(next)) {
      while (!tune.isOver && (tune.toSeam ?? AHEAD + 1) > AHEAD) await new Promise((resolve) => setTimeout(resolve, 1000));
      if (tune.isOver) return;
      const buffer = await this.workshop.get(next);
      if (buffer) tune.nextRound(buffer);
    }
  }

  /** Any touch will do, each time: a phone call may have shut the loudspeaker again. */
  private wake(): void {
    if (navigator.userActivation?.hasBeenActive === false) return;
    if (!this.context) {
      this.context = newContext();
      this.desk = new Desk(this.context);
      for (const [group, volume] of this.volumes) this.desk.setVolume(group, volume);
      this.open(this.desk);
    }
    if (this.context.state !== 'running') this.followPage();
  }

  /** A hidden page is silent, and goes on where it was. */
  private followPage(): void {
    const done = document.hidden ? this.context?.suspend() : this.context?.resume();
    // A browser that refuses is asked again at the next touch.
    done?.catch(() => {});
  }
}

function newContext(): AudioContext {
  try {
    return new AudioContext({ sampleRate: RATE });
  } catch {
    return new AudioContext();
  }
}

function bufferOf(samples: Float32Array<ArrayBuffer>): AudioBuffer {
  const buffer = new AudioBuffer({ length: samples.length, numberOfChannels: 1, sampleRate: RATE });
  buffer.copyToChannel(samples, 0);
  return buffer;
}
