/*
 * Runs a bedtime quiz without end. The level's `play` hands one question at a time to the linked
 * `AnswerSys`, waits for a tap, has the mother react and lets everything go before the next one.
 * The quiz only tells which node is coming with which words, so the level passes those notices on
 * to `write`.
 */
import { Figure, Room } from 'art/components';
import { Choice } from 'art/components/ui/Choice';
import { Punchline } from 'art/components/ui/Punchline';
import { link } from 'engine';
import { LevelRoot } from 'kits/story/LevelRoot';
import { StoryLevel } from 'kits/story/StoryLevel';
import { write } from 'kits/story/write';
import { AnswerSys, curves } from './AnswerSys';

const QUESTIONS = [
  { quest: '几点睡觉？', answer: ['八点', '看完这集', '谁要睡觉'] },
  { quest: '牙刷了吗？', answer: ['刷了', '牙刷先睡了', '明天刷两次'] },
];

class Bedtime extends StoryLevel {
  quiz = link(AnswerSys);

  override async play() {
    const { quiz } = this;
    const { SHOW_QUESTION, SHOW_ANSWER, CLICK_ANSWER } = AnswerSys.EventType;
    // Must stand before the first `show`, which tells of the question at once; the node and the
    // text it sends are what `write` takes.
    for (const type of [SHOW_QUESTION, SHOW_ANSWER]) quiz.on(type, write, this);
    for (let i = 0; ; i++) {
      await quiz.show(QUESTIONS[i % QUESTIONS.length] ?? { answer: [] });
      // Listens only when `show` is through, so a tap on an early answer counts for nothing.
      const answer = await new Promise((resolve) => quiz.once(CLICK_ANSWER, resolve, this));
      void this.perform({ who: 'mother', mood: answer === 0 ? 'happy' : 'angry' });
      await quiz.hide();
    }
  }
}

/** Mother asks; the answers come one by one, and each tap brings the next question. */
export const scene = (
  <LevelRoot name="answers">
    <Bedtime quiz="quiz" />
    <Room name="room" y={130} wall="wallpaper" floor="planks" light="night">
      <Figure name="mother" who="mother" pose="hips" y={-150} scale={1.3} />
    </Room>
    <node name="quiz">
      <AnswerSys
        question="./question"
        answer={['./0', './1', './2']}
        aniSpeed={{ x: 0.3, y: 0.2 }}
        answerInterval={{ x: 0.25, y: 0.08 }}
        showEasingIndex={curves.keys.quadOut}
      />
      <Punchline name="question" y={-215} />
      {[0, 1, 2].map((i) => (
        <Choice name={`${i}`} letter={'ABC'[i] ?? ''} y={-318 - 112 * i} />
      ))}
    </node>
  </LevelRoot>
);
