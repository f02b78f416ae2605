/*
 * Follows three promises of one component until its node is destroyed: one kept, one cancelled by
 * hand, one left open.
 */
import { run, settled, show } from 'testing/small';
import { expect, test } from 'vitest';
import { cancelKey, PromiseCom } from './PromiseCom';

test('its promises end with it, but for those that were kept before', async () => {
  const node = show(
    <node>
      <PromiseCom />
    </node>,
  );
  const com = node.the(PromiseCom);
  const [kept, dropped, open] = [com.promise<string>((resolve) => resolve('kept')), com.promise(() => {}), com.promise(() => {})];
  const heard: unknown[] = [];
  for (const one of [kept, dropped, open]) one.then(...([0, 0].map(() => (what: unknown) => void heard.push(what)) as [() => void, () => void]));
  dropped.cancel();
  await settled();
  expect(heard).toEqual(['kept', cancelKey]);
  node.destroy();
  run(0.1);
  await settled();
  // unload() cancels all three, but a settled promise ignores that, so only the open one adds a
  // key.
  expect(heard).toEqual(['kept', cancelKey, cancelKey]);
});
