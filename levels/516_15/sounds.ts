/*
 * Collects the voices of all questions, replies and closing lines, and names the three effects of
 * door, dog and bolts.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { Endtextdata, manproblemlist } from './lines';

export const sounds: Sounds = {
  ...voicesOf(
    manproblemlist.flatMap(({ asks, replies }) => [asks, ...replies]),
    Endtextdata,
  ),
  lv516_15_door: { effect: 'doorClose' },
  lv516_15_dog: { effect: 'dog' },
  lv516_15_bolts: { effect: 'locked' },
};
