/*
 * Checks that reading a hint does not count as touching the level, whichever hint bar was used. A
 * tiny level guides the player to a door; the hint popup is opened and closed, then the door is
 * tapped.
 */
import { Thing } from 'art/components/Thing';
import { LevelRoot } from 'kits/story/LevelRoot';
import { StoryLevel } from 'kits/story/StoryLevel';
import { playInShell } from 'testing/Shell';
import { expect, test } from 'vitest';

class Shown extends StoryLevel {
  override play(): void {
    // Does nothing itself, but makes the door something the player can tap.
    this.onTap('door', () => {});
    this.guide('door');
  }
}
const LEVEL = 'Canvas/game/levelContent/shown';

test.each([
  ['of its own', { panel: '516_21' } as const, `${LEVEL}/timehintsystem/hint`],
  ['of the game', {}, 'Canvas/game/bottom/hint'],
])('who reads a hint on a bar %s still sees the hand, and the idle finger waits for a touch on the level', async (_, panel, hint) => {
  const scene = (
    <LevelRoot name="shown" {...panel}>
      <Shown />
      <Thing name="door" of="door" />
    </LevelRoot>
  );
  const guest = await playInShell(scene);
  let told = 0;
  guest.at(LEVEL).on('SWITCHGUIDEHINT', () => void told++);
  await guest.tap(hint);
  await guest.until('Canvas/game/titleLayer');
  await guest.tap('Canvas/game/titleLayer/panel/ok');
  await guest.run({ seconds: 1 });
  // The taps on the hint button and the popup have left the hand in place and sent no event; only
  // the door's tap changes both.
  expect([guest.sees(`${LEVEL}/guidehand`), told]).toEqual([true, 0]);
  await guest.tap(`${LEVEL}/door`);
  expect([guest.sees(`${LEVEL}/guidehand`), told]).toEqual([false, 1]);
});
