/*
 * Plays `AnswerSys` through step by step and checks the order of its notices, the opacities and
 * which taps count. `open` builds a question with two answers and puts each notice into `heard` as
 * one line; the tests then run the time themselves. With the speeds given there the question takes
 * 1 s, `a` starts at 1 s and `b` at 1.6 s, so all is shown at 2.6 s.
 */
import { Node } from 'engine';
import { openScene } from 'testing';
import { expect, test } from 'vitest';
import { AnswerSys, curves } from './AnswerSys';

const TEXTS = { quest: '谁？', answer: ['我', '你'] };

const open = async () => {
  const level = await openScene(
    <node name="quiz" width={720} height={1280}>
      <AnswerSys
        question="q"
        answer={['a', 'b']}
        aniSpeed={{ x: 1, y: 0.2 }}
        answerInterval={{ x: 0.6, y: 0.5 }}
        showEasingIndex={curves.keys.quadIn}
      />
      <node name="q" />
      <node name="a" x={-150} width={200} height={100} />
      <node name="b" x={150} width={200} height={100} />
    </node>,
    { player: 'quick' },
  );
  const quiz = level.root.the(AnswerSys);
  const heard: string[] = [];
  for (const type of Object.values(AnswerSys.EventType)) {
    quiz.on(
      type,
      (what?: Node | number, text?: unknown) =>
        void heard.push([type, what instanceof Node ? what.name : what, typeof text === 'string' ? text : ''].join(' ').trim()),
    );
  }
  // null stands for an inactive node, to tell it from an active one at opacity 0.
  return { level, quiz, heard, opacities: () => ['q', 'a', 'b'].map((name) => (level.at(name).active ? Math.round(level.at(name).opacity) : null)) };
};

test('first comes the question, then one answer after the other, and only a whole one can be tapped', async () => {
  const { level, quiz, heard, opacities } = await open();
  expect(opacities()).toEqual([null, null, null]);
  const shown = quiz.show(TEXTS);
  await level.run({ seconds: 0.5 });
  // Half-way, quadIn has come to 0.5² = 1/4, which makes 64 of 255.
  expect(opacities()).toEqual([Math.round(255 / 4), null, null]);
  await level.run({ seconds: 0.9 });
  expect(opacities()[0]).toBe(255);
  // At 1.4 s `a` is still coming, so this tap leaves no notice; the one at 2 s does.
  await level.tap('a');
  await level.run({ seconds: 0.6 });
  await level.tap('a');
  await level.run({ seconds: 1 });
  await shown;
  quiz.interactable = false;
  await level.tap('b');
  quiz.interactable = true;
  await level.tap('b');
  expect(heard).toEqual(['ShowQuestion q 谁？', 'ShowAnswer a 我', 'ShowAnswer b 你', 'ClickAnswer 0', 'ShowAll', 'ClickAnswer 1']);
});

test('once they begin to go, none of them can be tapped any more', async () => {
  const { level, quiz, heard } = await open();
  void quiz.show(TEXTS);
  await level.run({ seconds: 3 });
  heard.length = 0;
  // `hide` closes all answers at once, though `b` itself goes only 0.5 s later.
  void quiz.hide();
  await level.tap('b');
  expect(heard).toEqual(['HideAnswer a']);
});

test('they go before the question does, also those that were still to come', async () => {
  const { level, quiz, heard, opacities } = await open();
  void quiz.show(TEXTS);
  // Now `a` is still coming and `b` waits for its 1.6 s; `hide` begins a new turn, which keeps `b`
  // from coming after all.
  await level.run({ seconds: 1.3 });
  heard.length = 0;
  const hidden = quiz.hide();
  await level.run({ seconds: 1 });
  await hidden;
  expect(opacities()).toEqual([null, null, null]);
  expect(heard.filter((notice) => !notice.startsWith('HideAnswer'))).toEqual(['HideQuestion q', 'HideAll']);
});

test('an answer that is not there is shown at once', async () => {
  const { quiz, heard } = await open();
  // Without a node nothing is told or waited for, so this ends though no time is run.
  await quiz.showAnswer(7);
  expect(heard).toEqual([]);
});
