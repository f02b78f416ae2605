/** Ready-made flat pictures from the props package, about 3,000 of them. */
import type set from '@iconify-json/fluent-emoji-flat/icons.json';
import { find } from './registry';
import { at, type Svg } from './svg';
import type { TAKEN } from './taken';

export type PropName = Exclude<keyof (typeof set)['icons'], (typeof TAKEN)[number]>;

/** A prop by its name, its middle at (0, 0). */
export const prop = (name: PropName, size: number, turn = 0): Svg =>
  at(0, 0, `<g transform="translate(-16 -16)">${find('props', name)}</g>`, size / 32, turn);
