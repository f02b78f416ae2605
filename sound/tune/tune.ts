import type { Samples } from '../core/signal';
import { lengthOf, perform } from './perform';
import type { Tune } from './recipe';
import { dance } from './songs/dance';
import { home } from './songs/home';
import { main } from './songs/main';
import { palace } from './songs/palace';
import { romance } from './songs/romance';
import { runner } from './songs/runner';
import { sad } from './songs/sad';
import { spook } from './songs/spook';
import { failure, victory } from './songs/stings';
import { suspense } from './songs/suspense';

export const tunes = {
  main,
  home,
  runner,
  suspense,
  spook,
  palace,
  sad,
  romance,
  dance,
  victory,
  failure,
} as const satisfies Record<string, Tune>;

export type TuneName = keyof typeof tunes;

/** Makes a tune that loops without a seam. Take 0 is as written; 1 and 2 change instruments, for a long stay in one level. */
export const tune = (name: TuneName, rate: number, take = 0): Samples => perform(tunes[name], rate, take);

/** How long a tune lasts, without making it. */
export const tuneSeconds = (name: TuneName): number => lengthOf(tunes[name]);

/** How many other takes a tune has. */
export const variationsOf = (name: TuneName): number => (tunes[name] as Tune).takes?.length ?? 0;
