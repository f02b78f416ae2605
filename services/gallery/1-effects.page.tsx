/*
 * Turns the table of effects into a gallery page, with a clip and a key for each name.
 */
import { namesOf, type Page } from 'art/components/gallery/exhibits';
import type { Sounds } from 'sound';
import { effects } from 'sound/effect/effect';
import { heard, key } from './heard';

const names = namesOf(effects);
const clipOf = (name: string): string => `effect ${name}`;

export const page: Page = {
  title: '音效',
  columns: 5,
  rows: 13,
  isLettered: true,
  sounds: Object.fromEntries(names.map((effect) => [clipOf(effect), { effect }])) satisfies Sounds,
  // For a name that isn't wanted heard returns an empty list, and flatMap leaves no gap.
  exhibits: () => names.flatMap((name) => heard(clipOf(name), name, () => key(132, name))),
};
