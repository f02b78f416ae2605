/*
 * Draws icons to SVG text and checks that every background gives sound numbers and that each thing
 * added to a recipe adds to the picture.
 */
import { expect, test } from 'vitest';
import { BACKS } from './backs';
import { type IconRecipe, iconPicture } from './icon';

const art = (recipe: IconRecipe): string => iconPicture('1', recipe).svg();

test('an icon shows its place, its people and what it is about', () => {
  // The pattern finds sums that went wrong and negative sizes; `back` as the message names the
  // place that failed.
  for (const back of Object.keys(BACKS) as IconRecipe['back'][]) expect(art({ back }), back).not.toMatch(/NaN|undefined|(width|height)="-/);
  const place = art({ back: 'kitchen' }).length;
  const alone = art({ back: 'kitchen', who: 'granny', mood: 'angry' }).length;
  const full = art({ back: 'kitchen', who: 'granny', mood: 'angry', and: { who: 'boy' }, thing: 'safe' }).length;
  expect(place).toBeLessThan(alone);
  expect(alone).toBeLessThan(full);
});
