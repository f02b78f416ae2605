/*
 * Plays two small stories built on SceneStory in an opened level and checks them by time. The
 * first taps both finds of a scene and follows its search through the remarks to the curtain and
 * the next scene; the second leaves a question unanswered. What the first story has passed is read
 * from its own list, in order.
 */
import { Sprite } from 'engine';
import { Choices } from 'kits/choice/Choices';
import { LevelRoot } from 'kits/story/LevelRoot';
import { openScene } from 'testing';
import { expect, test } from 'vitest';
import { Clue } from './Clue';
import { FindBar } from './FindBar';
import { FindSystems } from './FindSystems';
import { Scene } from './Scene';
import { IN_SLOTS, SceneStory } from './SceneStory';

class Trip extends SceneStory {
  readonly told: string[] = [];
  /**
   * Keyed by the number that ends a clue's name. Having entries at all makes `search` wait at
   * least three seconds more.
   */
  override remarks = { 1: [null, '沙子'], 2: [null, '贝壳'] } as const;

  override async play() {
    await this.search('beach');
    this.told.push('searched');
    await this.goTo('home', () => this.told.push('home'));
    this.win();
  }
}

class Doubt extends SceneStory {
  override async play() {
    // Nobody taps, so this stays pending while the test looks on.
    await this.choose('answers', ['去', '不去']);
  }
}

test('a scene is over when all in it is found and explained; then the curtain opens on the next one', async () => {
  const level = await openScene(
    <LevelRoot name="trip">
      <Trip />
      <FindSystems scene="scenes" {...IN_SLOTS} />
      <node name="scenes">
        <Scene name="beach" isFirst>
          <Clue name="sand_1" x={-100} y={0} />
          <Clue name="shell_2" x={100} y={0} />
          <FindBar titles={['沙子', '贝壳']}>
            <Sprite />
            <Sprite />
          </FindBar>
        </Scene>
        <Scene name="home">
          <Clue name="sofa_3" x={0} y={0} />
        </Scene>
      </node>
    </LevelRoot>,
    { player: 'quick' },
  );
  const { told } = level.root.the(Trip);
  await level.tap('shell_2');
  await level.run({ seconds: 5 });
  await level.tap('sand_1');
  // Still short of those three seconds: 2.5 keeps the search open and the ring up, 4.5 in all is
  // past both.
  await level.run({ seconds: 2.5 });
  expect([told, level.sees('sand_1/ring')]).toEqual([[], true]);
  await level.run({ seconds: 2 });
  expect([told, level.sees('sand_1/ring')]).toEqual([['searched'], false]);
  await level.until(() => level.result);
  expect([told, level.sees('scenes/home'), level.sees('scenes/beach')]).toEqual([['searched', 'home'], true, false]);
});

test('a story that begins with a question points at none of its answers: it may lose', async () => {
  const level = await openScene(
    <LevelRoot name="doubt">
      <Doubt />
      <FindSystems scene="scenes" {...IN_SLOTS} />
      <node name="scenes" />
      <Choices name="answers" y={-400} of={2} />
    </LevelRoot>,
  );
  const shown: boolean[] = [];
  for (let second = 0; second < 7; second++) {
    await level.run({ seconds: 1 });
    shown.push(level.sees('guidehand'));
  }
  // The visible answer proves that the question was up while no hand came.
  expect([level.sees('answers/0'), shown.includes(true)]).toEqual([true, false]);
});
