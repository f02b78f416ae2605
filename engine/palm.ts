import type { Component } from './Component';
import { game } from './Game';
import type { Touch } from './Touches';

/** Seconds after which a finger that stays is a palm that holds the phone. */
const RESTS = 0.5;

/** From then on the other hand may play as well, and as soon as it does, the resting finger has meant nothing: `forget` is told. Returns what ends the watch. */
export const watchPalm = (owner: Component, touch: Touch, forget: () => void, doesRest = (): boolean => true): (() => void) => {
  const rest = (): void => {
    if (!doesRest()) return;
    touch.leavesRoom = true;
    game.touches.everywhere.on('start', forget, owner);
  };
  owner.once(rest, RESTS);
  return () => {
    owner.cancel(rest);
    game.touches.everywhere.off('start', forget, owner);
  };
};
