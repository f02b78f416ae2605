import { namesOf, type Page } from 'art/components/gallery/exhibits';
import { type Sounds, sharedSounds } from 'sound';
import { heard, key } from './heard';

const shared: Sounds = sharedSounds;

/** What every level may play without a word about it in its own list. */
export const page: Page = {
  title: '共用',
  columns: 3,
  rows: 13,
  isLettered: true,
  exhibits: () =>
    namesOf(sharedSounds).flatMap((clip) => {
      const sound = shared[clip];
      if (!sound || !('effect' in sound)) return [];
      const words = `${sound.effect} ${sound.pitch ? `× ${sound.pitch}` : ''}`;
      return heard(clip, `${clip} ${words}`, () => key(226, clip, words));
    }),
};
