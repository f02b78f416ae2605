/*
 * Searches the real catalogue, so a new name can break a case: plain lists must match in full and
 * in order, while arrayContaining allows more names.
 */
import { expect, test } from 'vitest';
import { catalogue } from './catalogue';
import { search } from './search.mjs';

// "hat" brings all hats, as the singular of a kind, but also the pose tipHat, by a part of its
// name. "torn" is found in what is said of the sofa, not in its name.
test.each([
  [['LANTERN'], { things: ['lantern'], props: ['jack-o-lantern', 'red-paper-lantern'] }],
  [['hats', 'crown', 'straw'], { hats: ['straw', 'crown'] }],
  [['hat'], expect.objectContaining({ poses: ['tipHat'], hats: expect.arrayContaining(['straw', 'crown']) })],
  [['things', 'torn'], { things: expect.arrayContaining(['sofa']) }],
  [['quilted'], {}],
])('%s', (words, names) => {
  expect(Object.fromEntries(search(catalogue, words).map((one) => [one.kind, Object.keys(one.names)]))).toEqual(names);
});
