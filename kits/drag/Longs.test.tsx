/*
 * Drags a cake past two figures and compares their poses when it is picked up, when it hangs over
 * one of them and after it is let go.
 */
import { Figure } from 'art/components';
import { InputGate } from 'kits/story/InputGate';
import { openScene } from 'testing';
import { expect, test } from 'vitest';
import { Draggable } from './Draggable';
import { Longs } from './Longs';

test('whose it is reaches out for it while it is dragged, and stands as before when it has gone home', async () => {
  const level = await openScene(
    <node name="level">
      <InputGate />
      <Figure name="girl" who="girl" x={-200}>
        <Longs takes={{ cake: { mood: 'love', pose: 'offer' } }} />
      </Figure>
      <Figure name="boy" who="boy" x={200}>
        <Longs takes={{ any: { mood: 'bored', pose: 'crossed', isAway: true }, girl: { mood: 'angry', pose: 'hips' } }} />
      </Figure>
      <node name="cake" y={-400} width={80} height={80}>
        <Draggable onto={['girl']} />
      </node>
      <node name="draglayer" />
    </node>,
    { player: 'quick' },
  );
  await level.run({ seconds: 0.1 });
  const poses = () => ['girl', 'boy'].map((who) => level.at(who).the(Figure).pose);
  const finger = await level.touch('cake');
  expect(poses()).toEqual(['offer', 'crossed']);
  await finger.moveTo('girl');
  // The girl's table has no entry `girl`, so `cake` still holds for her. The boy's has one:
  // relax() first puts him back from `crossed` to `stand`, since take() gives a new pose only to
  // somebody who stands.
  expect(poses()).toEqual(['offer', 'hips']);
  await finger.moveTo({ x: 540, y: 300 });
  await finger.lift();
  expect(poses()).toEqual(['stand', 'stand']);
});
