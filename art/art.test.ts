import 'virtual:art/everything';
import { expect, test } from 'vitest';
import { thingPicture } from './pictures';
import { all } from './registry';

test('every thing in every look', () => {
  for (const [name, def] of all('things'))
    for (const look of Object.keys(def.looks)) {
      const { frame, svg } = thingPicture(name as 'sofa', { look: look as 'torn' });
      expect(frame.w * frame.h, `${name} ${look}`).toBeGreaterThan(0);
      expect(svg()).not.toMatch(/NaN|undefined/);
    }
});
