/*
 * Drags clocks from their pile to three places and checks which targets have taken one.
 */
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { LevelRoot } from 'kits/story/LevelRoot';
import { StoryLevel } from 'kits/story/StoryLevel';
import { openScene } from 'testing';
import { expect, test } from 'vitest';
import { Clocks } from './Clocks';

class Farm extends StoryLevel {
  override play() {}
}

test('a clock works a little beside a thing too, on the first of two; below the pile it does nothing', async () => {
  const level = await openScene(
    <LevelRoot name="farm">
      <Farm />
      {[
        ['second', 200],
        ['first', 230],
        ['below', 0],
      ].map(([name, x]) => (
        <node name={`${name}`} x={Number(x)} width={60} height={60}>
          <LevelTargetItem />
        </node>
      ))}
      <node name="beside" x={290} width={10} height={10} />
      <node name="far" x={330} width={10} height={10} />
      <Clocks y={-50} onto={['first', 'second', 'below']} />
    </LevelRoot>,
  );
  // A target counts as taken once its `interactable` is off.
  const taken = (): string[] => ['first', 'second', 'below'].filter((name) => !level.at(name).the(LevelTargetItem).interactable);
  // `first` ends at x 230 + 30 = 260, so `far` is 70 away from it and `beside` only 30. The reach
  // is 0.4 of the clock's width: about 37 for a width of 92.
  await level.drag('clocks', 'far');
  // This place lies within clocks that are still in the pile, which rules out a hit.
  await level.drag('clocks', 'below');
  expect(taken()).toEqual([]);
  await level.drag('clocks', 'beside');
  expect(taken()).toEqual(['first']);
});
