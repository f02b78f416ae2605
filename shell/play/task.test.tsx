import { Thing } from 'art/components/Thing';
import { LevelRoot } from 'kits/story/LevelRoot';
import { StoryLevel } from 'kits/story/StoryLevel';
import { playInShell } from 'testing/Shell';
import { expect, test } from 'vitest';

class TwoTasks extends StoryLevel {
  override async play(): Promise<void> {
    this.task('先敲门');
    await this.tapped('door');
    this.task('再等一等');
  }
}
const scene = (
  <LevelRoot name="tasks">
    <TwoTasks />
    <Thing name="door" of="door" />
  </LevelRoot>
);

test('a level writes its own tasks on the bar, also at the second try', async () => {
  const guest = await playInShell(scene);
  for (const _ of ['first', 'second']) {
    await guest.until(() => guest.texts.includes('先敲门'));
    await guest.tap('Canvas/game/levelContent/tasks/door');
    await guest.until(() => guest.texts.includes('再等一等'));
    await guest.tap('Canvas/game/top/restart');
    await guest.run({ seconds: 1 });
  }
  expect(guest.sees('Canvas/game/top/bar/title/paper')).toBe(true);
});
