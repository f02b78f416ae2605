import type { Bubble } from 'engine';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import type { Cover } from 'kits/find/Cover';
import type { Reaction } from 'kits/story/cues';
import { StoryLevel } from 'kits/story/StoryLevel';
import { lines } from './lines';
import { hidden, refusals } from './reactions';

/** 美玲 is on holiday, so somebody else has to do all that she does. */
export class LevelCtrl_509_15 extends StoryLevel {
  override wrongTries = refusals;
  override timeUp: Reaction = [{ who: 'mother', mood: 'angry' }];

  override async play() {
    this.node.on('opened', ({ data }: Bubble<Cover>) => this.catch(data.node.name), this);
    this.beckon({
      hat: { who: 'hat', clip: 'jump', sound: 'lv509_15_snore' },
      wave: { who: 'wave', clip: 'wobble' },
      tent: { who: 'flash', clip: 'fadeOut', sound: 'lv509_15_camera' },
      phone: { who: 'phone', clip: 'shake' },
    });
    this.guide('slips/slip0', { to: 'octopus' });
    void this.say('girl', lines.opening);
    await this.allFilled();
    this.decide('won');
    await Promise.all([this.settled(), this.wait(3)]);
    await this.poster('end');
    this.win();
  }

  private async catch(cover: string): Promise<void> {
    const { who, does } = hidden[cover] ?? { who: cover, does: [] };
    await this.perform(does);
    this.find(who).the(LevelTargetItem).interactable = true;
  }
}
