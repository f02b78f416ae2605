import { Figure } from 'art/components/Figure';
import { Prop } from 'art/components/Prop';
import { Thing } from 'art/components/Thing';
import { type Level, openScene } from 'testing';
import { expect, test } from 'vitest';
import { LevelRoot } from './LevelRoot';
import { script, voicesOf } from './lines';
import { StoryLevel } from './StoryLevel';

const lines = script('t_', {
  halt: { by: 'guard', text: '站住！' },
  why: { by: 'girl', text: '为什么呀？' },
  nod: { text: '……' },
});
const sounds = { ...voicesOf(lines), t_bgm: { tune: 'suspense' as const } };

let story: (level: StoryLevel) => unknown = () => {};
class Told extends StoryLevel {
  override wrongTries = { cake: [{ sound: 'wrong' }, { sound: 'err' }], any: [{ says: '不对' }] };
  override play() {
    return story(this) as Promise<void>;
  }
}

const open = async (told: (level: StoryLevel) => unknown): Promise<{ level: Level; it: StoryLevel }> => {
  story = told;
  const scene = (
    <LevelRoot name="t" panel="110_1">
      <Told music="t_bgm" />
      <node name="room">
        <Figure name="guard" who="guard" x={-150} y={-300} />
        <Figure name="girl" who="girl" x={150} y={-300} />
        <Thing name="door" of="door" />
        <Prop name="cake" of="birthday-cake" y={-200} />
      </node>
    </LevelRoot>
  );
  const level = await openScene(scene, { sounds, player: 'quick' });
  return { level, it: level.root.the(Told) };
};

test('a line stays as long as its text needs, and its speaker has a bubble', async () => {
  const { level, it } = await open(() => {});
  const done: string[] = [];
  void it.say('guard', lines.halt).then((heard) => done.push(heard));
  await level.run({ seconds: 0.5 });
  expect([level.texts.includes('站住！'), done]).toEqual([true, []]);
  await level.run({ seconds: 0.4 });
  expect([level.texts.includes('站住！'), done, level.sounds]).toEqual([false, ['heard'], ['t_bgm', 't_1']]);
});

test('the newest line wins, and whoever waits for an older one goes on when its time is over', async () => {
  const { level, it } = await open(() => {});
  const done: string[] = [];
  void it
    .talk([
      ['guard', lines.halt],
      ['guard', '谁？'],
    ])
    .then((heard) => done.push(heard));
  await level.run({ seconds: 0.3 });
  void it.say('girl', lines.why).then((heard) => done.push(heard));
  await level.run({ seconds: 0.35 });
  expect([level.texts.includes('站住！'), level.texts.includes('为什么呀？'), done]).toEqual([false, true, ['replaced']]);
  await level.run({ seconds: 1 });
  expect(done).toEqual(['replaced', 'heard']);
});
