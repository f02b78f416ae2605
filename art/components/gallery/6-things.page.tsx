/*
 * Shows the registered things whose names pass `wanted`, with the number of looks when there is
 * more than one; a tap asks for the next look and returns its markup.
 */
import 'virtual:art/everything';
import { all, find } from 'art/registry';
import { type Markup, type Node, partMarkup } from 'engine';
import { Thing } from '../Thing';
import { nextOf, type Page } from './exhibits';
import { wanted } from './wanted';

/** A tap shows the next look. */
const next = (node: Node): string => {
  const thing = node.the(Thing);
  const looks = Object.keys(find('things', thing.of).looks);
  // An unset look counts as the first, so with looks a, b, c the first tap shows b.
  const look = nextOf(looks, thing.look || (looks[0] ?? ''));
  // Not awaited, so the words don't wait for the effect.
  void thing.show(look, 'jelly');
  return `<Thing of="${thing.of}" look="${look}" />`;
};
const show = (of: string): Markup => partMarkup(Thing, { of });

export const page: Page = {
  title: '物品',
  columns: 5,
  rows: 6,
  exhibits: () =>
    all('things')
      .filter(([name]) => wanted(name))
      .map(([name, { looks }]) => ({
        name: `${name} ${Object.keys(looks).length > 1 ? Object.keys(looks).length : ''}`,
        show: () => show(name),
        tap: next,
      })),
};
