import type { Bubble } from 'engine';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { feelOn } from 'kits/drag/nearby';
import { Cover } from 'kits/find/Cover';
import type { Reaction } from 'kits/story/cues';
import { StoryLevel } from 'kits/story/StoryLevel';
import { lines } from './lines';
import { hidden, refusals } from './reactions';

/** 美玲 is on holiday, so somebody else has to do all that she does. */
export class LevelCtrl_509_15 extends StoryLevel {
  override wrongTries = refusals;
  override timeUp: Reaction = [{ who: 'mother', mood: 'angry' }];

  /** Stop showing how a cover opens. */
  private readonly shown = new Map<string, () => void>();

  override async play() {
    for (const cover of ['hat', 'wave', 'tent'])
      this.shown.set(
        cover,
        this.onTap(cover, () => this.showOpening(cover)),
      );
    // Whoever pulls the hat off may begin at the face below it.
    feelOn(this.find('hat'), [this.find('buried/face')]);
    // Whoever offers work to somebody in hiding sees how he is found.
    this.onMiss('slips', (refusing) => {
      const cover = Object.keys(hidden).find((one) => refusing && [one, hidden[one]?.who].includes(refusing.name));
      if (cover) this.showOpening(cover);
    });
    this.node.on('opened', ({ data }: Bubble<Cover>) => this.catch(data.node.name), this);
    this.beckon({
      hat: { who: 'hat', clip: 'jump', sound: 'lv509_15_snore' },
      wave: { who: 'wave', clip: 'wobble' },
      tent: { who: 'flash', clip: 'fadeOut', sound: 'lv509_15_camera' },
      phone: { who: 'phone', clip: 'shake' },
    });
    void this.begin();
    await this.allFilled();
    this.decide('won');
    await Promise.all([this.settled(), this.wait(3)]);
    await this.poster('end');
    this.win();
  }

  /** The hand would go right across her words: it waits until they have been read, and stays away from whoever has a slip by then. */
  private async begin(): Promise<void> {
    const isEager = await this.touchedDuring(this.say('girl', lines.opening), 'slips');
    if (!isEager) this.guide('slips/slip0', { to: 'octopus' });
  }
  /** A hand shows how it opens: a tap does for the telephone only. */
  private showOpening(cover: string): void {
    if (this.find(cover).the(Cover).isOpen) return;
    if (cover === 'phone') this.guide(cover);
    else this.guide(`${cover}/from`, { to: `${cover}/aside` });
  }
  private async catch(cover: string): Promise<void> {
    this.shown.get(cover)?.();
    const { who, does } = hidden[cover] ?? { who: cover, does: [] };
    await this.perform(does);
    this.find(who).the(LevelTargetItem).interactable = true;
  }
}
