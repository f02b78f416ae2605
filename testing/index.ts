/** For tests alone: a game without a browser, and somebody who plays it. */
export { playBoards } from './boards';
export { type Drive, drive } from './drive';
export { Level, type Options, openLevel, openScene } from './Level';
export { type Direction, type Finger, type Pace, Player, type Target } from './Player';
export { lookAtEnd, tapAll } from './panorama';
export { newGame, type Surroundings } from './surroundings';
export { playTasks, playToLastScene } from './tasks';
export { playTrials, type Trial } from './trials';
