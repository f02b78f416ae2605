/*
 * Checks the way back while a popup lies over a level. Each case opens the popup, steps back
 * several times through `back`, and compares whether the popup and the pause layer can be seen.
 */
import { CaptionButton } from 'art/components/ui/CaptionButton';
import { Popup, PopupBox } from 'art/components/ui/Popup';
import type { Markup } from 'engine';
import { CloseUp } from 'kits/find/CloseUp';
import { inputOf } from 'kits/story/InputGate';
import { LevelRoot } from 'kits/story/LevelRoot';
import { type Guest, playInShell } from 'testing/Shell';
import { expect, test } from 'vitest';
import { stepBack } from './stepBack';

const POPUP = 'Canvas/game/levelContent/reading/popup';

/**
 * Gives [popup seen, pause layer seen]. The half second lets each step take effect before the next
 * one.
 */
const back = async (guest: Guest): Promise<boolean[]> => {
  expect(stepBack()).toBe(true);
  await guest.run({ seconds: 0.5 });
  return [guest.sees(POPUP), guest.sees('Canvas/game/exitLayer')];
};

test.each<[string, Markup, boolean]>([
  ['a letter', <PopupBox name="popup" isBreak />, true],
  ['a picture', <CloseUp name="popup" />, true],
  ['a question', <PopupBox name="popup" closable={false} />, false],
])('over a level the way back closes %s, if a finger can, and else it pauses', async (_, popup, isClosable) => {
  const guest = await playInShell(
    <LevelRoot name="reading">
      <CaptionButton name="thing" />
      {popup}
    </LevelRoot>,
  );
  guest.at(POPUP).the(Popup).open();
  // Nobody has seen it yet.
  expect(await back(guest)).toEqual([true, false]);
  // A question without a close button stays, and the pause layer comes over it; the third step
  // then closes that layer again.
  expect(await back(guest)).toEqual(isClosable ? [false, false] : [true, true]);
  expect(await back(guest)).toEqual(isClosable ? [false, true] : [true, false]);
});

test('what the level holds open for a while stays open', async () => {
  const guest = await playInShell(
    <LevelRoot name="reading">
      <PopupBox name="popup" />
    </LevelRoot>,
  );
  guest.at(POPUP).the(Popup).open();
  // With its input closed the popup can't be tapped away, so the step has to pause the level
  // instead.
  inputOf(guest.at(POPUP)).close();
  await guest.run({ seconds: 0.5 });
  expect(await back(guest)).toEqual([true, true]);
});
