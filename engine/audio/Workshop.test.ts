/*
 * Checks in which order a Workshop hands out work, and what it keeps or drops. A fake renderer
 * with two hands notes each piece as it is begun and leaves its promise open until the test ends
 * it through `done`. The letters in `begun` therefore show which waiting piece took a hand that
 * came free.
 */
import { expect, test } from 'vitest';
import type { Renderer } from './Renderer';
import { Workshop } from './Workshop';

interface Toy {
  name: string;
  bulky?: boolean;
}

/** Works with two hands, and finishes a piece when the test says so. */
function workshop() {
  const begun: string[] = [];
  const finish = new Map<string, (ok?: boolean) => void>();
  const renderer: Renderer = {
    hands: 2,
    secondsOf: () => 1,
    isBulky: (toy) => (toy as Toy).bulky === true,
    variationOf: () => null,
    render: (toy) => {
      const { name } = toy as Toy;
      begun.push(name);
      return new Promise((resolve, reject) => finish.set(name, (ok = true) => (ok ? resolve(new Float32Array(1)) : reject(new Error(name)))));
    },
  };
  const done = async (...names: string[]) => {
    for (const name of names) {
      finish.get(name)?.();
      // A timer fires after the pending promise steps, so the free hand has its next piece before
      // the following name is looked up.
      await new Promise((resolve) => setTimeout(resolve));
    }
  };
  return { shop: new Workshop(renderer, 1, (samples) => samples.length), begun, finish, done };
}

const toys = (names: string): Toy[] => [...names].map((name) => ({ name }));

test('makes things in their order, and first what somebody waits for', async () => {
  const { shop, begun, done } = workshop();
  const all = shop.want(toys('abcde'));
  const urgent = shop.get({ name: 'd' });
  // The pieces a and b fill both hands at once, so d can only overtake c: the end of a begins d,
  // that of b begins c.
  await done('a', 'b', 'd', 'c', 'e');
  expect(begun.join('')).toBe('abdce');
  expect(await urgent).toBe(1);
  await all;
  expect(shop.at({ name: 'e' })).toBe(1);
});

test('a tune is made only on request, and never takes both hands', async () => {
  const { shop, begun, done } = workshop();
  const tune = { name: 'T', bulky: true };
  void shop.want([tune, ...toys('a')]);
  await done('a');
  void shop.get(tune);
  void shop.get({ name: 'U', bulky: true });
  void shop.want(toys('abc'));
  await done('b', 'c');
  // U is first in line but passed over for b and c, as T holds the one hand open to bulky pieces.
  expect(begun.join('')).toBe('aTbc');
  await done('T');
  expect(begun.join('')).toBe('aTbcU');
});

test('forgets what is wanted no more, and tells those who wait for it', async () => {
  const { shop, done } = workshop();
  void shop.want(toys('abc'));
  const lost = shop.get({ name: 'c' });
  await done('a');
  void shop.want(toys('b'));
  expect(shop.at({ name: 'a' })).toBeNull();
  await done('c');
  // When c was dropped it was already in work, so it still gets its result; y, further down, only
  // waits and ends with null.
  expect(await lost).toBe(1);
  void shop.want(toys('bxy'));
  const never = shop.get({ name: 'y' });
  void shop.want([]);
  expect(await never).toBeNull();
});

test('keeps the last two tunes', async () => {
  const { shop, done } = workshop();
  for (const name of 'TUV') {
    void shop.get({ name, bulky: true });
    await done(name);
  }
  expect([...'TUV'].map((name) => shop.at({ name, bulky: true }))).toEqual([null, 1, 1]);
});
