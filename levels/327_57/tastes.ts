/*
 * Says for each flavour how the king looks, what happens around him and what face the cook makes.
 * The scene hands the king's looks to his figure, while the other reactions name nodes of the
 * scene. Salt and lemon leave the cook changed: one has him waving fast with the shaker in his
 * hand, the other sends him back to (284, -184), smaller. The last reaction undoes both, and its
 * place and scale have to stay those he has in the scene.
 */
import { held, type MoodName } from 'art/figure';
import type { Reaction } from 'kits/story/cues';
import type { Guise } from 'kits/story/Guises';
import { effects, tasting } from './cast';
import type { items } from './drawings';

/**
 * Shoes are no flavour: the scene gives the king a separate look for chewing them. Full records
 * over this type don't compile until a new item has its entry, whereas besides may leave some out,
 * as it does sugar and bitter melon.
 */
export type Item = Exclude<keyof typeof items, 'shoes'>;

/** What each flavour makes of a king. */
export const tastes: Readonly<Record<Item, Guise>> = {
  iceCream: { mood: 'scared', pose: 'cuddle', look: tasting(effects.icicles) },
  sugar: { mood: 'love', look: tasting(effects.hearts) },
  lemon: { mood: 'scared', pose: 'hips', look: tasting(effects.sour) },
  bitterMelon: { mood: 'weepy', pose: 'plead', look: tasting(effects.tear) },
  salt: { mood: 'shocked', pose: 'plead', look: tasting(effects.vase) },
  stinkyTofu: { mood: 'happy', pose: 'proud', look: tasting(effects.fumes) },
  chili: { mood: 'furious', pose: 'hips', look: tasting(effects.fire) },
  dietPill: { mood: 'stuffed', pose: 'rubBelly', look: tasting(effects.foam) },
};
/** What else happens meanwhile. */
export const besides: Partial<Record<Item, Reaction>> = {
  chili: [
    { sound: '327_57_fire' },
    ...[0, 1, 2, 3].map((i) => ({ who: `lanterns/${i}`, look: 'on', how: 'jelly', wait: 0.1, meanwhile: true }) as const),
  ],
  stinkyTofu: [{ who: 'birds', clip: 'falls' }],
  dietPill: [{ who: 'luShao', clip: 'jump', sound: '327_57_fizz' }],
  iceCream: [{ who: 'luShao', clip: 'shake' }],
  salt: [
    { sound: '327_57_gulp', meanwhile: true },
    { who: 'wangMa', wears: { hold: { R: held('salt', 110) } }, facing: 'left', move: 'wave', speed: 2.4 },
  ],
  lemon: [{ who: 'wangMa', to: { x: 284, y: -184, scale: 0.64 }, ease: 'quadOut' }],
};
/** Back at the table, with a steady hand. */
export const cookIsBack: Reaction[number] = {
  who: 'wangMa',
  hold: null,
  facing: 'right',
  move: null,
  speed: 1,
  to: { x: 256, y: -216, scale: 0.8 },
  meanwhile: true,
};

/** And what the cook makes of the king. */
export const cookIs: Readonly<Record<Item, MoodName>> = {
  iceCream: 'smug',
  sugar: 'weepy',
  lemon: 'shocked',
  bitterMelon: 'sad',
  salt: 'dizzy',
  stinkyTofu: 'cheeky',
  chili: 'laughing',
  dietPill: 'happy',
};
