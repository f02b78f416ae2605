/*
 * Checks how the controls around a level dim below a popup, come back after it, and vanish beside
 * rewards, by playing small scenes in the shell.
 */
import { Popup, PopupBox } from 'art/components/ui/Popup';
import { LevelRoot } from 'kits/story/LevelRoot';
import { playInShell } from 'testing/Shell';
import { expect, test } from 'vitest';

test.each([
  ['it is closed', 'Canvas/game/levelContent/reading/letter/panel/close'],
  ['the level begins anew', 'Canvas/game/top/restart'],
])('all controls get dark below a popup of the level, until %s', async (_, button) => {
  const scene = (
    <LevelRoot name="reading">
      <PopupBox name="letter" isBreak />
    </LevelRoot>
  );
  const guest = await playInShell(scene);
  // A set melts equal values into one, so a single entry proves that all three pieces have the
  // same opacity.
  const lights = (): Set<number> => new Set(['top', 'titleLabel', 'bottom'].map((piece) => guest.at(`Canvas/game/${piece}`).opacity));
  // The scene has no button for the letter, so the popup is opened directly.
  guest.at('Canvas/game/levelContent/reading/letter').the(Popup).open();
  await guest.run({ seconds: 1 });
  expect(lights()).toEqual(new Set([75]));
  await guest.tap(button);
  await guest.run({ seconds: 1 });
  expect(lights()).toEqual(new Set([255]));
});

test('beside rewards there are no controls, whatever popups come and go', async () => {
  const guest = await playInShell(<LevelRoot name="skipped" />);
  await guest.tap('Canvas/game/top/bar/title/jump');
  await guest.until('Canvas/game/resultLayer');
  await guest.run({ seconds: 1 });
  await guest.tap('Canvas/game/resultLayer/panel/body/normal');
  await guest.until('Canvas/game/boxLayer');
  await guest.run({ seconds: 1 });
  // Checked only after one reward layer has given way to the next, since a closing popup could
  // have brought the lights back.
  expect(guest.at('Canvas/game/top').opacity).toBe(0);
});
