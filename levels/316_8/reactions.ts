/*
 * Holds the level's short scenes as plain lists of steps, each naming who acts and what changes
 * about them. Nothing here performs them or waits for a player. Spoken words come from the lines
 * by key, so a text is changed there and not here. The way out through the door is a function,
 * because it is spread into another scene for whoever has to leave.
 */
import type { Reaction } from 'kits/story/cues';
import { lines } from './lines';

/** Through the open door. */
export const runsOut = (who: string): Reaction => [
  { who, pose: 'run', to: { x: 196, y: -150, opacity: 128, scale: 0.8 }, seconds: 0.5, sound: 'lv316_step' },
  { who, shown: false },
];
/**
 * The last step takes no time: it hides the feather and sets it back to y -330 and angle 0, so
 * that it isn't left at -480 and turned by 160.
 */
export const moults: Reaction = [
  { who: 'feather', shown: true, from: { y: 120 }, seconds: 0.5, sound: 'lv316_8_feather' },
  { who: 'feather', to: { y: -480, angle: 160 }, seconds: 0.9, ease: 'sineInOut' },
  { who: 'feather', shown: false, to: { y: -330, angle: 0 }, seconds: 0 },
];
/** It is morning, they think, and one of them wants to be the first. */
export const crows: Reaction = [
  { who: 'item_1', look: 'squeaking', how: 'jelly', sound: 'lv316_crow', meanwhile: true },
  { who: 'polite', mood: 'shocked', meanwhile: true },
  { who: 'gossip', mood: 'shocked', meanwhile: true },
  { who: 'rusher', mood: 'scared', wait: 2 },
  { who: 'item_1', to: { opacity: 0 }, seconds: 0.2 },
  { who: 'item_1', shown: false },
  ...runsOut('rusher'),
  { who: 'timeClock', look: 'punctual', how: 'jelly', meanwhile: true },
  { who: 'gossip', mood: 'angry', says: lines.crow },
  { who: 'polite', mood: 'sad' },
];
/**
 * Both charms that pop in pop out again, and the gossip ends bored, but the polite one stays
 * puzzled, as no later step changes that mood.
 */
export const puzzles: Reaction = [
  { who: 'charm_1', clip: 'popIn', meanwhile: true },
  { who: 'charm_2', clip: 'popIn', sound: 'lv316_wrongS' },
  { who: 'gossip', mood: 'dizzy', meanwhile: true },
  { who: 'polite', mood: 'puzzled', says: lines.charm },
  { who: 'charm_1', clip: 'popOut', meanwhile: true },
  { who: 'charm_2', clip: 'popOut' },
  { who: 'gossip', mood: 'bored' },
];
/** Whoever is fed stays. */
export const feasts: Reaction = [
  { who: 'polite', mood: 'love', meanwhile: true },
  { who: 'gossip', mood: 'happy', says: lines.supper },
];
/** In her socks it is somebody's foot, and everybody knows whose. */
export const bows: Reaction = [
  { who: 'item_2', shown: false },
  { who: 'item_3', look: 'yuzu', how: 'jelly', sound: 'lv316_successS', meanwhile: true },
  { who: 'girl_1', mood: 'laughing', meanwhile: true },
  { who: 'gossip', mood: 'scared', pose: 'bowTo', meanwhile: true },
  { who: 'polite', mood: 'scared', pose: 'bowTo', says: lines.boss },
  { who: 'item_3', shown: false },
];

/**
 * No step takes the patch away again, so it stays where it popped in.
 */
export const patched: Reaction = [
  { who: 'patch', clip: 'popIn', sound: 'lv316_patch' },
  { who: 'girl_2', mood: 'smug' },
];
/** The pea sings him to sleep. */
export const nodsOff: Reaction = [
  { who: 'pea', shown: true, from: { y: 50 }, seconds: 0.5 },
  { who: 'pea', clip: 'sways', meanwhile: true },
  { who: 'sangshi_5', mood: 'sleepy', says: lines.soft },
  { who: 'sangshi_5', mood: 'asleep', to: { scaleY: 0.2 }, seconds: 0.5, ease: 'backIn' },
  // As flat as a rug, and one has to see it.
  { wait: 1.2 },
  { who: 'sangshi_5', clip: 'fadeOut' },
];
/**
 * She is happy for 0.6 seconds first, so that the change has something to spoil. Skin, mood,
 * wobble and words then share one step.
 */
export const turnsGreen: Reaction = [
  { who: 'girl_2', mood: 'happy', wait: 0.6 },
  { who: 'girl_2', wears: { skin: 'zombie' }, mood: 'shocked', clip: 'jelly', says: lines.green },
];
