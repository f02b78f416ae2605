/** Plain data that tells how a clip sounds. The engine never looks into it: the renderer does. */
export type Recipe = object;

export type Channel = 'music' | 'effect' | 'voice';
/** What has a volume of its own and can be held; spoken lines belong to the effects. */
export type Group = 'music' | 'effects';

export const groupOf = (channel: Channel): Group => (channel === 'music' ? 'music' : 'effects');

/** What somebody asked to hear. */
export interface Request {
  readonly id: number;
  readonly name: string;
  readonly recipe: Recipe;
  readonly channel: Channel;
  readonly loops: boolean;
  /** Seconds into the clip. */
  readonly from: number;
  /** Seconds in which it swells to its full loudness. */
  readonly swell: number;
  /** Called once the clip really sounds: not if it was stopped before, or came too late. */
  readonly heard: (playing: Playing) => void;
}

/** A clip that was asked for. Whatever is done to it after its end is harmless. */
export interface Playing {
  readonly request: Request;
  readonly isOver: boolean;
  /** Seconds into the clip; setting it jumps there. */
  place: number;
  pause(): void;
  resume(): void;
  stop(fadeSeconds?: number): void;
}

/** Where the sound goes: to the loudspeaker, or into a test's notebook. */
export interface Output {
  secondsOf(recipe: Recipe): number;
  /** All recipes that may be played, those needed first in front. They are made ready in this order; others are forgotten. */
  want(recipes: readonly Recipe[]): Promise<void>;
  play(request: Request): Playing;
  /** From 0 to 1. */
  setVolume(group: Group, volume: number): void;
}
