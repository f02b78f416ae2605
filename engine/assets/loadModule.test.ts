/*
 * Checks `loadModule` against a mocked `fetch`: two failed tries, then a real load of a data URL.
 */
import { expect, test, vi } from 'vitest';
import { loadModule } from './loadModule';

const url = 'data:text/javascript,export const honk = 1;';

test('a module that could not be had is there at the next try, and is seen coming', async () => {
  const moves: [number, number][] = [];
  const load = () => loadModule<{ honk: number }>(url, (done, total) => moves.push([done, total]));
  const network = vi.spyOn(globalThis, 'fetch');
  network.mockRejectedValueOnce(new Error('offline'));
  await expect(load()).rejects.toThrow('offline');
  network.mockResolvedValueOnce(new Response('busy', { status: 503 }));
  await expect(load()).rejects.toThrow('503');
  expect(moves).toEqual([]);
  expect((await load()).honk).toBe(1);
  // The text of `url` has 22 bytes, and the total never falls below 60,000. Failed tries report
  // nothing.
  expect(moves).toEqual([[22, 60_000]]);
});
