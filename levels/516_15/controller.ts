import { link } from 'engine';
import { showOnly } from 'kits/story/looks';
import { StoryLevel } from 'kits/story/StoryLevel';
import { Endtextdata, manproblemlist, type Problem } from './lines';

/** The wolf tries ten names at the door, and one wrong reply lets him in. */
export class lv516_15_levelCtrl extends StoryLevel {
  /** The reply buttons. */
  answernode = link();
  /** The losing scene and the winning one. */
  end = link();
  plan = 0;

  override async play() {
    for (const problem of manproblemlist) {
      const isRight = await this.ShowProblem(problem);
      // The idle finger waits anew for each question.
      this.tellPanel('CLOSEGUIDE');
      if (!isRight) return this.SmallFail();
      this.plan += 1;
    }
    return this.GameSuccess();
  }

  /** Tells whether the door stays shut. */
  private async ShowProblem({ asks, replies, answer }: Problem): Promise<boolean> {
    await this.say('man', asks);
    if (this.plan === 0) this.guide(this.answernode.at(answer));
    const chosen = await this.choose(
      this.answernode,
      replies.map(({ button }) => button),
    );
    await this.say('girl', replies[chosen]);
    await this.wait(0.5);
    return chosen === answer;
  }

  private async SmallFail() {
    await this.say('man', Endtextdata.fail);
    this.end.active = true;
    showOnly(this.end, 'lost');
    await this.clip('end/lost/wolf', 'popIn');
    await this.wait(1);
    this.lose();
  }

  private async GameSuccess() {
    this.tellPanel('CLOSESETTIME');
    await this.blackout();
    this.end.active = true;
    showOnly(this.end, 'won');
    this.sound('lv516_15_door');
    await this.wait(1);
    await this.say('guard', Endtextdata.success, { channel: 'effect' });
    await this.perform([{ who: 'dooreff', shown: false }, { who: 'role1', shown: false }, { who: 'role2', clip: 'jelly' }, { wait: 2 }]);
    this.win();
  }
}
