import { Draggable } from 'kits/drag/Draggable';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { StoryLevel } from 'kits/story/StoryLevel';
import { lines } from './lines';
import { refusals } from './reactions';

/** They still need a hand, and belong there. */
const TOOLS = { hat: 'guard', balloons: 'airmail', paint: 'father' };

/** The balloons come to the present, or the present to the balloons. */
const AIRMAIL = ['balloons', 'airmail'];

/** 王姐 has told everybody that she lives in a palace. Now somebody comes to see it, and she has ten notes of ten yuan. */
export class LevelCtrl_509_9 extends StoryLevel {
  override wrongTries = refusals;

  override async play() {
    // Whatever is paid for already shows its price once more.
    this.onMiss('notes', (place) => place && this.clip(place, 'jelly'));
    for (const one of AIRMAIL) this.onDrop(one, () => this.ties());
    this.beckon(Object.fromEntries(Object.keys(TOOLS).map((who) => [who, { who, clip: 'jump' }])));
    // Wherever else they are put down, one sees for whom they are.
    for (const [tool, who] of Object.entries(TOOLS)) this.onMiss(tool, () => this.reply({ who, clip: 'jelly' }));
    void this.say('neighbour', lines.opening);
    this.guide('notes', { to: 'path', after: 1 });
    await this.allFilled();
    this.decide('won');
    await this.settled();
    await this.poster('end', { sound: 'lv509_9_gasp' });
    this.win();
  }
  /** Whichever came to the other: they are one thing now. */
  private ties(): void {
    for (const one of AIRMAIL) {
      Object.assign(this.find(one).the(LevelTargetItem), { takes: 0, interactable: false });
      this.find(one).get(Draggable)?.remove();
    }
    this.find('balloons').active = false;
  }
}
