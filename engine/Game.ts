import { Mixer } from './audio/Mixer';
import { SilentOutput } from './audio/SilentOutput';
import { seenInstead } from './drawing/seenInstead';
import { Listeners } from './Listeners';
import { buryDoomed, runLateUpdates, runStarts, runUpdates } from './life';
import { Node } from './Node';
import { problems } from './problems';
import { goOn, standStill, uncoverAll } from './standstill';
import { type Store, storeOn } from './store';
import { timers } from './Timers';
import { Touches } from './Touches';
import { clearTweens, runTweens } from './tweens';

/** The logic runs in steps of this length, whatever the screen does. */
export const STEP = 1 / 60;

/** Longer than this the game does not run after the clock: what is missing is dropped. */
const LONGEST = 0.1;

/** What the outside gives: a test brings its own. */
export interface Surroundings {
  /** Milliseconds since 1970. */
  now: () => number;
  /** A number from 0 up to 1. */
  random: () => number;
  store: Store;
}

const usual = (): Surroundings => ({ now: () => Date.now(), random: () => Math.random(), store: storeOn(null) });

/** The one running game: its tree, its time, its touches. */
class Game {
  root = newRoot();
  readonly touches = new Touches(() => this.root, seenInstead);
  /** Game-wide notices: "resize" when the canvas changes its height, "online" when the net is back, "covered" and "uncovered" when something begins to stand still and all goes on. */
  readonly events = new Listeners();
  /** Seconds of game time since the start. */
  time = 0;
  steps = 0;
  /** Canvas units; the width is always 1080. */
  readonly screen = { width: 1080, height: 1920 };
  /** So high is the screen of a new game; whoever has a real one says how high that is. */
  usualHeight = 1920;
  /** Everything that is heard. It stays silent until somebody puts a mixer with a loudspeaker here. */
  audio = this.silentMixer();
  private around = usual();
  private spare = 0;

  get store(): Store {
    return this.around.store;
  }
  now(): number {
    return this.around.now();
  }
  random(): number {
    return this.around.random();
  }
  surround(by: Partial<Surroundings>): void {
    this.around = { ...this.around, ...by };
  }

  /** A call that no component owns: it comes in any case, before all others of its step. */
  later(run: () => void, seconds = 0): void {
    timers.add(null, run, seconds, false);
  }

  /** A popup lies over a part of the tree: as long as it is shown, that part stands still, and no finger holds anything there. Its sounds wait, too, or ring out. */
  cover(node: Node, popup: Node, sounds: 'wait' | 'ring out' = 'wait'): void {
    this.touches.breakOffIn(node);
    if (sounds === 'wait') this.audio.pause('effects');
    standStill(node, popup);
    this.events.emit('covered');
  }

  step(): void {
    if (goOn()) this.goOn();
    this.steps += 1;
    this.time += STEP;
    timers.begin();
    timers.run(STEP, false);
    this.touches.run();
    runStarts();
    timers.run(STEP, true);
    runUpdates(STEP);
    runTweens(STEP);
    runLateUpdates(STEP);
    buryDoomed();
  }

  private goOn(): void {
    this.audio.resume('effects');
    this.events.emit('uncovered');
  }

  /** Some time has passed outside: runs the steps that fit in. */
  pass(seconds: number): void {
    const steps = Math.round(seconds / STEP);
    // Screens never keep time exactly, and a step too few or too many is seen as a jerk.
    const isClose = steps > 0 && Math.abs(seconds / STEP - steps) < 0.1;
    this.spare += Math.min(LONGEST, isClose ? steps * STEP : seconds);
    for (; this.spare > STEP - 1e-6; this.spare -= STEP) this.step();
  }

  /** Looks from the root: "Canvas/game/top". */
  find(path: string): Node | null {
    return this.root.child(path);
  }

  resize(height: number): void {
    if (height === this.screen.height) return;
    this.screen.height = height;
    this.events.emit('resize');
  }

  /** Everything back to the beginning, with other surroundings. */
  reset(around: Partial<Surroundings> = {}): void {
    this.root.destroy();
    buryDoomed();
    timers.clear();
    clearTweens();
    uncoverAll();
    this.touches.clear();
    this.events.clear();
    problems.length = 0;
    this.root = newRoot();
    this.time = 0;
    this.steps = 0;
    this.spare = 0;
    this.screen.height = this.usualHeight;
    this.audio = this.silentMixer();
    this.around = { ...usual(), ...around };
  }

  private silentMixer(): Mixer {
    return new Mixer(new SilentOutput(() => this.time));
  }
}

function newRoot(): Node {
  const root = new Node();
  root.isRoot = true;
  root.isActiveInTree = true;
  return root;
}

export const game = new Game();
