/*
 * Plays a small story level with a two-page book to check that `read` holds the story up until the
 * sheet is closed, and that the icon opens the sheet again without the story going on twice.
 */
import { thingPicture } from 'art';
import { LevelRoot } from 'kits/story/LevelRoot';
import { StoryLevel } from 'kits/story/StoryLevel';
import { openScene } from 'testing';
import { expect, test } from 'vitest';
import { RuleBook, Rules } from './RuleBook';

const paper = thingPicture('examPaper', { w: 600, h: 700 });

test('a story waits until its page has been read, and the icon brings the same page back', async () => {
  const told: string[] = [];
  class Reading extends StoryLevel {
    override async play() {
      await this.find('rules').the(RuleBook).read(2);
      told.push('read');
    }
  }
  const level = await openScene(
    <LevelRoot name="rules">
      <Reading />
      <Rules
        pages={[['1. 不许笑'], ['2. 不许哭', '3. 可以打嗝']]}
        {...{ paper }}
        room={{ w: 400, h: 500 }}
        close={{ x: 270, y: 320 }}
        icon={{ picture: paper, x: 0, y: 0 }}
      />
    </LevelRoot>,
  );
  const seen = () => [1, 2].map((page) => level.sees(`rules/sheet/panel/page${page}`));
  await level.run({ seconds: 1 });
  // Page 2 opens though page 1 was never read, and `play` still waits, so nothing is told and the
  // icon is hidden.
  expect([seen(), level.sees('rules/icon'), told]).toEqual([[false, true], false, []]);
  await level.tap('rules/sheet/panel/close');
  await level.run({ seconds: 1 });
  expect([seen(), told]).toEqual([[false, false], ['read']]);
  await level.tap('rules/icon');
  await level.run({ seconds: 1 });
  // The icon names no page, so `Leaves` takes the one seen last.
  expect([seen(), told]).toEqual([[false, true], ['read']]);
});
