/*
 * Plays the level of the haunted house from outside, by drags, taps and swipes, and reads back the
 * result, the texts, the sounds and where the speech bubble stands. Each test opens a fresh level.
 */
import { SpeechBubble } from 'art/components/ui/SpeechBubble';
import { meets } from 'engine';
import { openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

// The snorer has to be tapped before the monster can take a bill; 5 + 1 + 4 make ten. After each
// of the last four, 0.3 seconds let the words appear before their box is held against the album's.
test.each<Pace>(['quick', 'slow'])('a %s player makes a nursery of a haunted house', async (player) => {
  const level = await openLevel('509_3', { player });
  for (const thing of ['pumpkin', 'bats', 'cauldron', 'mirror', 'thunder']) await level.drag('bills', thing);
  await level.tap('snorer');
  await level.run({ seconds: 1 });
  await level.drag('bills', 'monster');
  await level.swipe('pumpkin', 'left', { distance: 560 });
  for (const thing of ['zombie', 'count', 'web', 'candles']) {
    await level.drag('bills', thing);
    await level.run({ seconds: 0.3 });
    const words = level.at('dialogs/ghost').the(SpeechBubble).node;
    expect(meets(words.worldBox(), level.at('album').worldBox()), `what he says of "${thing}" hides a page of the album`).toBe(false);
  }
  await level.until(() => level.result, { within: 20 });
  expect([level.result, level.sees('end')]).toEqual(['won', true]);
});

// Ghost and monster take nothing, and the first bill for the baby pays for the pumpkin. So the
// second fee is shown and not the first; had the second drop on the baby paid too, the texts would
// have moved on again.
test('the pumpkin pays where the baby sits too, who is asleep in the cupboard pays nothing, and only the clock can lose it', async () => {
  const level = await openLevel('509_3');
  for (const thing of ['ghost', 'monster', 'baby', 'baby']) await level.drag('bills', thing);
  expect([level.texts.includes('奶粉费'), level.texts.includes('尿布费')]).toEqual([false, true]);
  await level.run({ seconds: 0.5 });
  expect(level.sounds, 'the baby has the second one for himself').toContain('lv509_3_baby');
  await level.until(() => level.result, { within: 400 });
  expect(level.result).toBe('lost');
});
