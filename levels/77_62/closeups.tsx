/*
 * Wraps each paper in a CloseUp under its own name; the controller's closeUps refers to these
 * names, such as label for clue 3.
 */
import { type Markup, type Picture, Sprite } from 'engine';
import { CloseUp } from 'kits/find/CloseUp';
import * as papers from './papers';

const SEEN: readonly (readonly [name: string, picture: Picture])[] = [
  ['label', papers.label],
  ['recorder', papers.recorder],
  ['plan', papers.plan],
  ['sums', papers.sums],
  ['coupon', papers.coupon],
  ['answer', papers.chat],
];
export const CloseUps = (): Markup =>
  SEEN.map(([name, picture]) => (
    <CloseUp name={name}>
      <Sprite picture={picture} scale={1.1} />
    </CloseUp>
  ));
