/*
 * Checks that a `Gate` tells its holders apart, and that failed work lets go too.
 */
import { expect, test } from 'vitest';
import { Gate } from './index';

test('a gate opens when its last holder lets go, however often one of them does', async () => {
  const gate = new Gate();
  const letGo = gate.close();
  const failing = gate.during(Promise.reject(new Error('lost')));
  await expect(failing).rejects.toThrow('lost');
  expect(gate.isOpen).toBe(false);
  const second = gate.close();
  letGo();
  // A mere counter would reach zero here, although `second` still holds.
  letGo();
  expect(gate.isOpen).toBe(false);
  second();
  expect(gate.isOpen).toBe(true);
});
