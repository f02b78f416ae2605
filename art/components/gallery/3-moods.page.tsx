/*
 * Shows each mood of MOODS on a figure, boy and girl in turn; a tap moves on to the next name in
 * TROUPE while the mood stays.
 */
import { MOODS } from 'art/figure';
import { TROUPE } from 'art/troupe';
import type { Node } from 'engine';
import { Figure } from '../Figure';
import { namesOf, nextOf, type Page } from './exhibits';

/** A tap gives the mood to somebody else, who speaks. */
const next = (node: Node): string => {
  const figure = node.the(Figure);
  figure.who = nextOf(namesOf(TROUPE), figure.who as keyof typeof TROUPE);
  figure.talk(2);
  // The gallery shows these words in place of the exhibit's name.
  return `<Figure who="${figure.who}" mood="${figure.mood}" />`;
};

export const page: Page = {
  title: '表情',
  columns: 5,
  rows: 5,
  exhibits: () => namesOf(MOODS).map((mood, i) => ({ name: mood, show: () => <Figure who={i % 2 ? 'girl' : 'boy'} mood={mood} />, tap: next })),
};
