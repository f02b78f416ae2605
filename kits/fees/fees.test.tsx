/*
 * Plays a small level with two bills from start to end: a try at the hidden egg, a payment by the
 * cake, the uncovering, and the egg's payment. The checks lean on the waits in FeeLevel and on how
 * long coins fly, so the seconds between the steps have to fit those.
 */
import { Prop } from 'art/components';
import { propPicture } from 'art/pictures';
import { Target } from 'kits/drag/Target';
import { LevelRoot } from 'kits/story/LevelRoot';
import { script } from 'kits/story/lines';
import { openScene } from 'testing';
import { expect, test } from 'vitest';
import { Bills } from './Bills';
import { FeeLevel } from './FeeLevel';

class Paid extends FeeLevel {
  override payer = 'payer';
  override reasons = script('t_', { cake: { text: '蛋糕' }, egg: { text: '鸡蛋' } });
  override async play() {
    // Not awaited, since it settles only after the tap on the cover, and the cake has to be able
    // to pay before that.
    void this.uncovered('cover', 'egg', []);
    await this.allPaid();
    this.win();
  }
}
const thing = (name: 'cake' | 'egg', x: number) => (
  <Target name={name} x={x} spot={[0, 0, 80, 80]} locked={name === 'egg'} before={<Prop of="egg" />} after={<Prop of="egg" />} />
);

test('coins fly out of what pays, a bill that nobody takes can be read again, and who hides pays last', async () => {
  const scene = (
    <LevelRoot name="t">
      <Paid />
      <Prop name="payer" of="egg" x={-200} />
      <Prop name="cover" of="egg" y={300} />
      {thing('cake', 0)}
      {thing('egg', 200)}
      <Bills fees={['电费', '水费']} sheet={propPicture('egg', 90)} />
    </LevelRoot>
  );
  const level = await openScene(scene, { player: 'quick' });
  // Coins are added to the parent of what pays, which is the root here.
  const coins = () => level.root.children.filter(({ name }) => name === 'coin').length;
  // What can pay stirs now and then.
  await level.until(() => level.at('cake').scaleX > 1.05, { within: 5 });
  await level.drag('bills', 'egg');
  await level.run({ seconds: 0.5 });
  expect([level.texts.includes('电费'), level.sounds.includes('lv_106_err')]).toEqual([true, false]);
  await level.drag('bills', 'cake');
  // Coins come after 1 s and last 1 s, so 1.5 s falls in the middle of their flight.
  await level.run({ seconds: 1.5 });
  expect([coins(), level.texts.includes('水费')]).toEqual([20, true]);
  await level.tap('cover');
  await level.run({ seconds: 1 });
  await level.drag('bills', 'egg');
  // Long enough for the coins to be gone, yet short of the 4 s that pass between the last payment
  // and the win.
  await level.run({ seconds: 3.5 });
  expect([coins(), level.result]).toEqual([0, null]);
  await level.until(() => level.result);
  expect(level.result).toBe('won');
});
