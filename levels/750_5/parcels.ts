/*
 * Lists the parcels in the order of the story, and ties each to its side, its takers, the wishes
 * shown meanwhile, and the cues and words that follow. The cues address nodes by their path in the
 * scene, so the two have to be changed together. What one parcel changes is the ground for later
 * ones: who sits in the armchair no longer wishes for anything when the tent comes.
 */
import { held } from 'art/figure';
import type { Reaction } from 'kits/story/cues';
import type { Line } from 'kits/story/lines';
import { lines } from './lines';

export type Taker = 'nvren' | 'xiaohai';
/**
 * Every taker in the list of a delivery also has a wish and a reaction of their own in it; a new
 * delivery has to keep to that. Somebody who is not a taker may have a wish, but needs no
 * reaction.
 */
export interface Delivery {
  /** Falls on this side. */
  readonly box: 'box1' | 'box2';
  /** A picture of the parcel, and of the thought. */
  readonly what: string;
  readonly for: readonly Taker[];
  /** What everybody thinks of meanwhile. */
  readonly wishes: Partial<Readonly<Record<Taker, string>>>;
  readonly does: Partial<Readonly<Record<Taker, Reaction>>>;
  readonly says: Line;
}

/**
 * Gathers the cues into one reaction under the mother's key. The noodles spread this record and
 * the girl's into one, which works because the two keys differ.
 */
const mother = (...does: Reaction): Partial<Record<Taker, Reaction>> => ({ nvren: does });
const girl = (...does: Reaction): Partial<Record<Taker, Reaction>> => ({ xiaohai: does });
/** With a fish on its hook: he has done as he was told, and one sees it above everybody's head. */
const rod = { hold: { R: held('fishing-pole', 270) } };

/**
 * The order makes the puzzle. The girl starts on the left, and the first five parcels fall there
 * for mother, girl, mother, girl, mother, so each needs one swap. The bottle then falls on the
 * right, where the girl already stands, so a swap would be wrong. The noodles are for both. With
 * the torch, the bear comes nearer and goes back to x -300 and scale 0.42, which are his place in
 * the scene and have to stay equal to it.
 */
export const deliveries: readonly Delivery[] = [
  {
    box: 'box1',
    what: 'armchair',
    for: ['nvren'],
    wishes: { nvren: 'armchair', xiaohai: 'tent' },
    does: mother(
      { who: 'nvren/armchair', clip: 'popIn', meanwhile: true },
      { who: 'nvren/mother', pose: 'sit', mood: 'smug', to: { y: 62 }, seconds: 0.3 },
    ),
    says: lines.armchair,
  },
  {
    box: 'box1',
    what: 'tent',
    for: ['xiaohai'],
    wishes: { xiaohai: 'tent' },
    does: girl({ who: 'xiaohai/tent', clip: 'popIn', meanwhile: true }, { who: 'xiaohai/girl', pose: 'cheer', mood: 'happy' }),
    says: lines.tent,
  },
  {
    box: 'box1',
    what: 'wok',
    for: ['nvren'],
    wishes: { nvren: 'wok', xiaohai: 'torch' },
    does: mother(
      { who: 'nvren/wok', clip: 'popIn', meanwhile: true },
      { who: 'nanren/father', hold: null, wears: rod, meanwhile: true },
      { who: 'nvren/mother', mood: 'happy' },
    ),
    says: lines.wok,
  },
  {
    box: 'box1',
    what: 'torch',
    for: ['xiaohai'],
    wishes: { xiaohai: 'torch' },
    does: girl(
      { who: 'xiaohai/torch', clip: 'popIn', meanwhile: true },
      { who: 'xiaohai/girl', pose: 'offer', facing: 'left', mood: 'shocked', meanwhile: true },
      // So far away nobody would find him.
      { who: 'bear', to: { x: -276, scale: 0.72 }, seconds: 0.3, ease: 'backOut' },
      { who: 'bear', seems: 'startled', wait: 2.6 },
      { who: 'bear', to: { x: -300, scale: 0.42 }, seconds: 0.4, meanwhile: true },
      { who: 'xiaohai/girl', mood: 'weepy' },
    ),
    says: lines.torch,
  },
  {
    box: 'box1',
    what: 'quilt',
    for: ['nvren'],
    wishes: { nvren: 'quilt', xiaohai: 'bottle' },
    does: mother(
      { who: 'nvren/quilt', clip: 'popIn', meanwhile: true },
      { who: 'nvren/fd2', shown: false, meanwhile: true },
      { who: 'nvren/mother', mood: 'love' },
    ),
    says: lines.quilt,
  },
  {
    box: 'box2',
    what: 'bottle',
    for: ['xiaohai'],
    wishes: { xiaohai: 'bottle' },
    does: girl(
      { who: 'xiaohai/girl/bottle', clip: 'popIn', meanwhile: true },
      { who: 'xiaohai/fd1', shown: false, meanwhile: true },
      { who: 'xiaohai/girl', mood: 'love' },
    ),
    says: lines.bottle,
  },
  {
    box: 'box1',
    what: 'noodles',
    for: ['xiaohai', 'nvren'],
    wishes: { nvren: 'noodles', xiaohai: 'noodles' },
    does: {
      ...mother({ who: 'nvren/bowl', clip: 'popIn', meanwhile: true }, { who: 'nvren/mother', mood: 'laughing' }),
      ...girl({ who: 'xiaohai/bowl', clip: 'popIn', meanwhile: true }, { who: 'xiaohai/girl', mood: 'laughing' }),
    },
    says: lines.noodles,
  },
];
