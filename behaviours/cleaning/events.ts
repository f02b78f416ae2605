import type { Node } from 'engine';

/** What rises from a task to the level. */
interface Bubbles {
  /** A step is done. */
  KZ_CLEAN_COMPONE: undefined;
  KZ_CLEAN_SPLASH: undefined;
  /** From 0 to 1. */
  KZ_CLEAN_PROGRESSBAR: number;
  /** The tool has finished with one of its targets. */
  TASK_MOVETOOL_COMPONE: undefined;
}

/** What a task tells a tool, or one of its targets. */
interface Signals {
  KZ_TOOL_MOVING: [];
  /** Progress, above 0 and at most 1. */
  KZ_TOOL_WORKING: [progress: number];
  KZ_TOOL_MOVE_END: [];
  KZ_PLAYANI: [];
  KZ_STOPANI: [];
  KZ_ONRESET: [];
}

export const report = <B extends keyof Bubbles>(from: Node, event: B, ...data: Bubbles[B] extends undefined ? [] : [Bubbles[B]]): void =>
  from.bubble(event, data[0]);
export const signal = <S extends keyof Signals>(to: Node, event: S, ...data: Signals[S]): void => to.emit(event, ...data);
