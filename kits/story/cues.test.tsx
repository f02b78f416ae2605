/*
 * Cues are performed on a real level, and what can be seen is compared before, during and after.
 * The first tests are about looks and moods that are only lent: how long they last, how they
 * overlap, and what happens when the story changes something for good meanwhile. The others cover
 * what a figure holds and the gestures it makes.
 */
import { Figure } from 'art/components/Figure';
import { Thing } from 'art/components/Thing';
import { held as inHand } from 'art/figure';
import type { Node } from 'engine';
import { openScene } from 'testing';
import { expect, test } from 'vitest';
import type { Cue, Reaction } from './cues';
import { Guises } from './Guises';
import { LevelRoot } from './LevelRoot';
import { changeLook, showOnly } from './looks';
import { StoryLevel } from './StoryLevel';

/**
 * Its own story is empty, so that nothing but the cues of a test changes the looks.
 */
class Told extends StoryLevel {
  override play(): void {}
}

/** Three who can look otherwise, each in another way. */
const open = async () => {
  const level = await openScene(
    <LevelRoot name="level" panel="110_1">
      <Told />
      <Thing name="dog" of="dog" look="sleeps" />
      <node name="sign">
        <node name="front" />
        <node name="back" active={false} />
      </node>
      <Figure name="girl" who="girl" mood="smug">
        <Guises of={{ caught: { mood: 'shy', pose: 'hide' } }} />
      </Figure>
    </LevelRoot>,
  );
  const [dog, sign, girl] = ['dog', 'sign', 'girl'].map((name) => level.at(name)) as [Node, Node, Node];
  const perform = (reaction: Reaction | Cue): Promise<void> => level.root.the(Told).perform(reaction);
  // The sign's look is the name of its active child, and undefined when none is active.
  const looks = () => [dog.the(Thing).look, sign.children.find(({ active }) => active)?.name, girl.the(Figure).face, girl.the(Figure).pose];
  return { level, dog, sign, girl, perform, looks };
};
const hammer = inHand('hammer');
const BEFORE = ['sleeps', 'front', 'smug', 'stand'];

test.each<[string, Partial<Cue>, number]>([
  ['as long as the cue takes', { wait: 0.5 }, 0.5],
  ['for a second', {}, 1],
])('what only seems so is as before after a moment: %s', async (_, more, seconds) => {
  const { level, perform, looks } = await open();
  void perform({ who: 'dog', seems: 'startled', ...more });
  void perform({ who: 'sign', seems: 'back', ...more });
  void perform({ who: 'girl', seems: 'caught', ...more });
  await level.run({ seconds: seconds - 0.1 });
  const meanwhile = looks();
  await level.run({ seconds: 0.2 });
  expect([meanwhile, looks()]).toEqual([['startled', 'back', 'shy', 'hide'], BEFORE]);
});

test('of two quick moments the second one ends them both', async () => {
  const { level, perform, looks } = await open();
  const startle = (seconds: number): Cue[] => [
    { who: 'dog', seems: 'startled', wait: seconds },
    { who: 'sign', seems: 'back', how: 'jelly' },
    { who: 'girl', feels: 'shocked' },
  ];
  // The second round starts at 0.1 seconds, while the first still lasts. The dog's second moment
  // is over at about 0.4, before its first at 0.6; the girl's end in the order they began. Neither
  // order may leave a lent look behind, as would happen if the second moment took the first one's
  // look for the one to go back to.
  for (const seconds of [0.6, 0.3]) {
    for (const cue of startle(seconds)) void perform(cue);
    await level.run({ seconds: 0.1 });
  }
  const meanwhile = looks();
  await level.run({ seconds: 2 });
  expect([meanwhile, looks()]).toEqual([['startled', 'back', 'shocked', 'stand'], BEFORE]);
});

test('what the story makes of somebody meanwhile stays, even if it is the same', async () => {
  const { level, dog, sign, girl, perform, looks } = await open();
  void perform({ who: 'dog', seems: 'startled' });
  void perform({ who: 'sign', seems: 'back' });
  void perform({ who: 'girl', feels: 'shocked' });
  await level.run({ seconds: 0.5 });
  // Dog and girl are given just what they have on loan, so comparing values could not tell that it
  // is now meant to stay. The moments end at about one second, and the looks are read at 1.5.
  void changeLook(dog, 'startled');
  showOnly(sign, null);
  girl.the(Figure).mood = 'shocked';
  await level.run({ seconds: 1 });
  expect(looks()).toEqual(['startled', undefined, 'shocked', 'stand']);
});

test('whoever puts down what he holds has empty hands, also if it came with his clothes', async () => {
  const { girl, perform } = await open();
  const held = () => Object.keys(girl.the(Figure).outfit.hold ?? {});
  await perform({ who: 'girl', wears: { hold: { R: hammer } } });
  const before = held();
  // The hammer came with `wears`, so it is part of the figure's look, and setting `hold` to null
  // alone would not take it away: `dress` also empties the look's own `hold`.
  await perform({ who: 'girl', hold: null });
  expect([before, held()]).toEqual([['R'], []]);
  // Hands are emptied before `wears` is applied, so both fit in one cue and the new hammer stays.
  await perform({ who: 'girl', hold: null, wears: { hold: { L: hammer } } });
  expect(held()).toEqual(['L']);
});

test('a gesture is also seen of somebody who stands like that already', async () => {
  const { level, girl, perform } = await open();
  girl.the(Figure).pose = 'hips';
  void perform({ who: 'girl', strikes: 'hips' });
  await level.run({ seconds: 0.1 });
  // The pose itself would change nothing here, so `act` plays the clip "jelly" instead, which
  // shows in the scale.
  expect(girl.scaleX).not.toBe(1);
});
