/*
 * Holds what is played between the last building and the closing scene, as lists of steps that the
 * level performs. The sneeze is made by a function, because it has to swap pictures on the level's
 * own nodes; the purring needs none of that and is a plain list.
 */
import { colour } from 'art/components/ui/caption';
import { Sprite } from 'engine';
import type { Reaction } from 'kits/story/cues';
import type { StoryLevel } from 'kits/story/StoryLevel';
import { AudioManager } from 'services';
import { fluff, globesp, sneezing } from './cat';

export const SKIES = { blue: colour('#c4effa'), sand: colour('#ebc278'), grey: colour('#909090'), red: colour('#b73333') } as const;

/** The sneeze of her life, and who comes down last. */
export const explodes = (level: StoryLevel): Reaction => {
  // Gives back a function, so the picture changes when its step comes and not while the list is
  // made. Without a picture it is the face after the sneeze.
  const shows =
    (who: string, picture = globesp[7]) =>
    () =>
      Object.assign(level.find(who).the(Sprite), { picture });
  // The builder flies off as boss and doesn't return: the one who comes down is fallen, a node of
  // its own.
  return [
    { who: 'cloudlayer', to: { scale: 0.2, opacity: 0 }, seconds: 1, ease: 'quadIn', sound: 'lv526_breath', meanwhile: true },
    { who: 'boss', mood: 'scared', pose: 'hide', meanwhile: true },
    { who: 'globe', to: { scale: 0.94 }, seconds: 1 },
    { wait: 0.5 },
    shows('face', sneezing),
    { who: 'sp_anim', clip: 'popIn', sound: 'lv526_boom', meanwhile: true },
    { who: 'globe', to: { scale: 4, opacity: 0 }, seconds: 0.8, ease: 'quadOut', meanwhile: true },
    { who: 'boss', to: { x: -700, y: 800, angle: 700 }, seconds: 0.8, meanwhile: true },
    { who: 'bg', to: { color: SKIES.blue }, seconds: 1.2 },
    { who: 'sp_anim', clip: 'fadeOut' },
    shows('face'),
    shows('fur', fluff),
    { who: 'face', clip: 'jelly' },
    { who: 'fallen', shown: true, to: { y: 90 }, seconds: 2, ease: 'sineOut', sound: 'lv526_fall' },
  ];
};
/** It sounds like an earthquake. */
export const purrs: Reaction = [
  () => AudioManager.stopMusic(),
  { who: 'globe', clip: 'tremble', sound: 'lv526_scc', meanwhile: true },
  { who: 'purr', clip: 'heard', meanwhile: true },
  { who: 'boss', mood: 'asleep', pose: 'sitFloor', meanwhile: true },
  { wait: 2 },
];
