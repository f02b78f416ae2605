import { picture } from 'art';
import { TONES } from 'art/palette';
import { oval, pair } from 'art/svg';
import { eyes, type Mood, mouth } from 'art/things/tale-faces';
import type { Picture } from 'engine';

/** It is seen on any colour. */
const blush = pair(oval(40, 16, 12, 8.5, TONES.coral.base, 'opacity=".8"'));
const face = (mood: Mood): Picture => picture(blush + eyes(mood, 21, 0, 12) + mouth(mood, 17, 11));
/** All that granny packs has the same face, and its own opinion. */
export const FACES: Readonly<Record<Mood, Picture>> = {
  calm: face('calm'),
  glad: face('glad'),
  asleep: face('asleep'),
  startled: face('startled'),
  cross: face('cross'),
};
export type { Mood };
