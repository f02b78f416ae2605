/*
 * Keeps a pool of idle workers and lends each to one sound at a time. When none is idle, or one
 * fails, the sound is rendered on the calling thread instead, so a request doesn't queue for a
 * worker. Questions about length and takes are answered without rendering.
 */
import type { Recipe, Renderer } from 'engine/audio';
import { render, type Sound, secondsOf } from './sounds';
import { variationsOf } from './tune/tune';
import type { Order } from './worker';

type Samples = Float32Array<ArrayBuffer>;

/** The engine hands our own recipes back to us. */
const soundOf = (recipe: Recipe): Sound => recipe as Sound;

/** Renders sounds on other threads, so that no picture waits for them. */
export class SoundWorkers implements Renderer {
  readonly hands: number;
  private readonly free: Worker[] = [];

  constructor(count = 2) {
    this.hands = count;
    for (let i = 0; i < count; i++) this.free.push(new Worker(new URL('./worker.ts', import.meta.url), { type: 'module' }));
  }

  async render(recipe: Recipe, rate: number): Promise<Samples> {
    const sound = soundOf(recipe);
    const worker = this.free.pop();
    if (!worker) return renderHere(sound, rate);
    try {
      const samples = await ask(worker, { sound, rate });
      // Only a worker that has answered goes back; one that failed stays out, and the pool is
      // smaller from then on.
      this.free.push(worker);
      return samples;
    } catch {
      return renderHere(sound, rate);
    }
  }

  secondsOf(recipe: Recipe): number {
    return secondsOf(soundOf(recipe));
  }

  isBulky(recipe: Recipe): boolean {
    return 'tune' in recipe && this.secondsOf(recipe) > 10;
  }

  variationOf(recipe: Recipe): Recipe | null {
    const sound = soundOf(recipe);
    const count = 'tune' in sound ? variationsOf(sound.tune) : 0;
    // Take 0 is part of the round, hence count + 1: with two takes it goes 0, 1, 2, 0. Null means
    // there is nothing to change to.
    return 'tune' in sound && count ? { tune: sound.tune, take: ((sound.take ?? 0) + 1) % (count + 1) } : null;
  }
}

const ask = (worker: Worker, order: Order): Promise<Samples> =>
  new Promise((resolve, reject) => {
    // Each order replaces the handlers of the one before, which works because a worker out of the
    // pool has a single order.
    worker.onmessage = ({ data }: MessageEvent<Samples>) => resolve(data);
    worker.onerror = ({ message }) => reject(new Error(message || 'the sound worker did not start'));
    worker.postMessage(order);
  });

/** Where workers can't start: one sound at a time, with room for a picture between two. */
async function renderHere(sound: Sound, rate: number): Promise<Samples> {
  await new Promise((resolve) => setTimeout(resolve));
  return render(sound, rate);
}
