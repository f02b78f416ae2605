/** Ten ways past a guard. */
import { Figure } from 'art/components';
import { game, type Node } from 'engine';
import type { Cue, Reaction } from 'kits/story/cues';
import { inVoiceOf, type Line } from 'kits/story/lines';
import { AudioManager } from 'services';
import { LADY } from './disguises';
import { lines, voiceOf } from './lines';
import type { Queue } from './Queue';

/** Where the guard stands. */
export const POST = { x: 286, y: 112 };

/** With steps that shake the stair. */
const heavily = async (walk: () => Promise<void>): Promise<void> => {
  // The handle is kept because the stop below needs it to end this very sound. The walk begins
  // only when the effect has been handed over.
  const steps = await AudioManager.playEffect('lv316_step_heavy', true);
  await walk();
  // Only after the walk has ended, so the steps last as long as she is on her way, whatever time
  // that takes.
  game.audio.stop(steps);
};

/**
 * The same words in the voice of whoever stands in front. Only item_3 and item_7_1 may come here
 * as things are, since otherVoices prepares just these two for all the ladies; another line has to
 * be added there as well.
 */
const toldBy = (her: Node, said: Line): Line => {
  // Read while the reactions are being built, before any cue has changed her.
  const { who, outfit } = her.the(Figure);
  return inVoiceOf(voiceOf(who, outfit.age), said);
};

/** What follows each prop, for whoever is the first in the queue. */
export const reactionsOf = (queue: Queue, her: Node): Readonly<Record<string, Reaction>> => {
  // Wrapped, as a bare method would lose its queue when the cue is run.
  const toGuard = (): Promise<void> => queue.toGuard();
  // For the plain way in, without options. Reactions that want another gait or pace call the queue
  // themselves.
  const goIn = (): Promise<void> => queue.goIn();
  // The cue is spread last, so it can overrule the default and make the next step wait for her.
  const she = (cue: Omit<Cue, 'who'>): Cue => ({ who: her, meanwhile: true, ...cue });
  // A look is required here; where only his mood changes, as with the phone, the cue is written
  // out. His lines mostly set meanwhile to false, so that she doesn't walk in while he is still
  // talking.
  const he = (look: string, cue: Omit<Cue, 'who' | 'look'> = {}): Cue => ({ who: 'security', look, meanwhile: true, ...cue });
  // The queue is read at once, with her still at its head, so this must be built before she leaves
  // it. For the last lady the list is empty, and spreading it adds no step.
  const others = (cue: Omit<Cue, 'who'>): Reaction => queue.all.slice(1).map((who) => ({ who, meanwhile: true, ...cue }));

  // Built anew for each prop, and the controller picks one by the prop's name. Functions run when
  // their turn comes, but plain values such as queue.placeOf(10) are fixed here. Each reaction has
  // to bring her in itself, because the controller puts her in the window right after it. With the
  // poster, the wait of 3 matches the guard's run of 3 seconds, so she sets off once he has passed
  // the others; only then does he come back to his post.
  return {
    card_1: [toGuard, she({ wears: LADY.guest, mood: 'smug', pose: 'stand' }), he('vip', { says: lines.item_1, meanwhile: false }), goIn],
    garlic_2: [
      { who: her, wears: LADY.garlic, mood: 'stuffed', does: 'eat', sound: 'lv316_15_bite' },
      she({ wears: LADY.balloon, clip: 'jelly', mood: 'shocked', pose: 'jump' }),
      ...others({ mood: 'shocked' }),
      { wait: 0.7 },
      { who: 'whiff', clip: 'popIn', sound: 'lv316_fart', meanwhile: true },
      he('gassed'),
      ...others({ mood: 'dizzy' }),
      () => queue.goIn({ move: null, ease: 'expoIn' }),
      { who: 'whiff', clip: 'fadeOut' },
      ...others({ mood: 'happy' }),
    ],
    helmet_3: [
      toGuard,
      she({ wears: LADY.courier, clip: 'jelly', mood: 'happy' }),
      he('hungry'),
      { who: her, says: toldBy(her, lines.item_3) },
      () => queue.goIn({ move: 'run' }),
    ],
    dino_4: [
      toGuard,
      she({ wears: LADY.dinosaur, clip: 'jelly', mood: 'cheeky' }),
      he('scared'),
      ...others({ move: 'jump', mood: 'shocked' }),
      () => heavily(() => queue.goIn({ move: 'stomp', seconds: 5 })),
      ...others({ move: null, mood: 'happy' }),
    ],
    poster_5: [
      he('vain', { says: lines.item_5, meanwhile: false }),
      he('off', { to: queue.placeOf(10), seconds: 3, sound: 'lv316_15_run' }),
      ...others({ pose: 'curtsy' }),
      { wait: 3 },
      ...others({ pose: 'stand' }),
      toGuard,
      goIn,
      he('loser', { to: POST, seconds: 2, meanwhile: false }),
      he('sulks', { wait: 1.2, meanwhile: false }),
    ],
    rock_6: [
      toGuard,
      // On the foot that has no shoe.
      { who: 'stone', clip: 'drop', meanwhile: true },
      she({ wears: LADY.rooster, mood: 'crying', move: 'jump', sound: 'lv316_15_rooster' }),
      { who: 'crowing', clip: 'popIn', meanwhile: true },
      he('yawning', { sound: 'lv316_ef_WoXingShi' }),
      { wait: 3.5 },
      { who: 'crowing', shown: false },
      { who: 'stone', clip: 'fadeOut', meanwhile: true },
      he('offDuty', { says: lines.item_6, meanwhile: false }),
      goIn,
    ],
    pistol_7: [
      toGuard,
      she({ wears: LADY.gunner, mood: 'angry', pose: 'point' }),
      he('caught', { sound: 'lv316_15_foam' }),
      { who: her, says: toldBy(her, lines.item_7_1) },
      he('foamed', { says: lines.item_7_2, meanwhile: false }),
      goIn,
    ],
    wig_8: [
      he('count', { clip: 'jelly', sound: 'lv316_15_magic' }),
      she({ mood: 'puzzled' }),
      he('bows', { says: lines.item_8, meanwhile: false }),
      () => queue.goIn({ move: 'tiptoe' }),
    ],
    phone_9: [
      toGuard,
      she({ mood: 'smug', pose: 'hips' }),
      { who: 'security', mood: 'puzzled', meanwhile: true },
      { who: 'man', from: { x: -60, y: 160 }, seconds: 0.2, sound: 'lv316_15_magic' },
      { who: 'man', says: lines.item_9_1 },
      he('general', { clip: 'jelly', says: lines.item_9_2, sound: 'lv316_15_magic', meanwhile: false }),
      { who: 'man', clip: 'fadeOut', to: { y: 300 }, seconds: 0.2, meanwhile: true },
      goIn,
    ],
    milk_10: [
      he('drinks', { sound: 'lv316_15_drink', wait: 0.8, meanwhile: false }),
      he('sleeper', { says: lines.item_10, meanwhile: false }),
      { sound: 'lv316_15_snore' },
      { who: 'snore', clip: 'popIn', meanwhile: true },
      she({ mood: 'cheeky' }),
      () => queue.goIn({ move: 'tiptoe' }),
      { who: 'snore', shown: false },
    ],
  };
};
