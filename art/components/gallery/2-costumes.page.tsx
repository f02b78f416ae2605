/*
 * Shows each costume of OUTFITS on a figure, father and heroine in turn; a tap keeps the costume,
 * changes the wearer and returns markup for the new pair.
 */
import { OUTFITS } from 'art/figure';
import { TROUPE } from 'art/troupe';
import type { Node } from 'engine';
import { Figure } from '../Figure';
import { namesOf, nextOf, type Page } from './exhibits';

/** A tap puts the costume on somebody else. */
const next = (node: Node): string => {
  const figure = node.the(Figure);
  // After the last name it begins again with the first.
  figure.who = nextOf(namesOf(TROUPE), figure.who as keyof typeof TROUPE);
  return `<Figure who="${figure.who}" costume="${figure.costume}" />`;
};

export const page: Page = {
  title: '服装',
  columns: 5,
  rows: 4,
  exhibits: () =>
    namesOf(OUTFITS).map((costume, i) => ({ name: costume, show: () => <Figure who={i % 2 ? 'heroine' : 'father'} costume={costume} />, tap: next })),
};
