/*
 * Tells what happens when a thing is dragged to its target or tapped. An entry names the target
 * and lists cues that run in turn, where one marked meanwhile does not hold up the next. Lid,
 * pancake, quilt, stones, wool and needle work on the hole itself; entries marked as helps prepare
 * something for a later one, and the ladder is fatal. The cues address nodes and clips of
 * scene.tsx by name.
 */
import type { Use } from 'kits/drag/PropReaction';
import type { Cue, Reaction } from 'kits/story/cues';
import type { Line } from 'kits/story/lines';
import { lit } from './drawings';
import { lines } from './lines';

/**
 * Puts granny and the sheep back in order. The scissors and the match leave the sheep's face
 * shocked and do not reset it themselves. A mood is optional in a cue, but here the caller has to
 * give one.
 */
export const composed = (mood: NonNullable<Cue['mood']>): Reaction => [
  { who: 'granny', mood, pose: 'cheer' },
  { who: 'face', look: 'calm' },
];

/** Another patch on the sky. The tenant upstairs feels it on his foot. */
const patches = (patch: string, says: Line, acting: Cue): Use => ({
  on: 'wall_node',
  does: [
    { who: patch, clip: 'popIn', sound: '300_ef_cloth', meanwhile: true },
    { who: 'leg', clip: 'kicks', meanwhile: true },
    { who: 'granny', says, ...acting },
  ],
});

/**
 * Stones and wool are not there at first: the hammer's last cue drops gold in and the scissors'
 * fades hair in, hence their after. With the ladder, the leg first dips from y 190 to 110, then is
 * pulled up to 600 while the bath comes down from 420 to -330 within 2 seconds. The satisfies
 * clause checks the entries as Use and still keeps their exact keys.
 */
export const uses = {
  lid: patches('patch0', lines.lid, { mood: 'smug', pose: 'block' }),
  pancake: patches('patch1', lines.pancake, { mood: 'cheeky', pose: 'rubBelly' }),
  quilt: patches('patch2', lines.quilt, { mood: 'love', pose: 'receive' }),
  gold: { ...patches('patch4', lines.stones, { mood: 'shocked', pose: 'plead' }), after: 'hammer' },
  hair: { ...patches('patch5', lines.wool, { mood: 'laughing', pose: 'cheer' }), after: 'scissors' },
  needle: {
    on: 'wall_node',
    does: [
      { who: 'granny', mood: 'winking', pose: 'point', meanwhile: true },
      { who: 'shenwei', clip: 'sews', sound: 'lv516_42_sw' },
      { who: 'shenweiwall', clip: 'fadeIn' },
      { who: 'granny', mood: 'smug', pose: 'hips', says: lines.needle },
    ],
  },
  scissors: {
    on: 'sheep',
    is: 'helps',
    does: [
      { who: 'face', look: 'shocked', meanwhile: true },
      { who: 'granny', mood: 'cheeky', pose: 'bow', meanwhile: true },
      { who: 'coat', clip: 'fadeOut', sound: 'lv516_42_snip' },
      { who: 'hair', clip: 'fadeIn' },
      { who: 'granny', says: lines.sheep },
    ],
  },
  hammer: {
    on: 'floor',
    is: 'helps',
    does: [
      { who: 'granny', mood: 'furious', pose: 'block', meanwhile: true },
      { who: 'striker', clip: 'strikes', sound: 'lv516_42_cz' },
      { who: 'floor', look: 'broken', how: 'jelly', sound: 'lv516_42_break', meanwhile: true },
      { who: 'gold', clip: 'drop' },
    ],
  },
  ladder: {
    on: 'wall_node',
    is: 'fatal',
    does: [
      { who: 'patch3', clip: 'drop', sound: 'lv516_42_knock' },
      { who: 'granny', mood: 'shocked', pose: 'plead', meanwhile: true },
      { who: 'toe', shown: false },
      { who: 'leg', to: { y: 110 }, seconds: 0.4 },
      { who: 'leg', to: { y: 600 }, seconds: 0.4, meanwhile: true },
      { who: 'monster2', shown: true, to: { x: 36, y: -330 }, seconds: 2, ease: 'linear', sound: 'lv516_42_flood' },
    ],
  },
  cabinet: { is: 'helps', does: [{ who: 'cabinet', clip: 'fadeOut' }] },
  match: {
    // Between the stones is where a fire would be made; she fetches it from there.
    on: ['granny', 'floor'],
    after: 'cabinet',
    from: 6,
    does: [
      { who: 'face', look: 'shocked', meanwhile: true },
      { who: 'flame', shown: true },
      { who: 'granny', mood: 'happy', pose: 'point', wears: { hold: { R: lit } }, says: lines.supper },
    ],
  },
} as const satisfies Readonly<Record<string, Use>>;
