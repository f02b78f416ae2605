/**
 * Every thing by its name; a new table is one line in one of the three lists.
 * A game takes only types from here: the definitions that it names are handed out by the build.
 */
import * as home from './home-index';
import * as room from './room-index';
import * as tale from './tale-index';

export const TABLES = { ...room, ...home, ...tale } as const;

type Table = (typeof TABLES)[keyof typeof TABLES];
type Joined<T> = (T extends unknown ? (table: T) => void : never) extends (all: infer All) => void ? All : never;
type Things = Joined<Table>;

export type ThingName = keyof Things & string;
export type LookOf<N extends ThingName> = N extends ThingName ? keyof Things[N]['looks'] & string : never;
