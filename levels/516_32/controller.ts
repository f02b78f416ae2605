import { Figure } from 'art/components';
import { link, register } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { LevelCtrl_PairAssign } from 'kits/share/PairAssign';
import type { Cue, Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { gifts } from './gifts';
import { lines } from './lines';

/** It isn't lost as long as they stand before him. */
const hasOwner: Cue = { who: 'guard', mood: 'angry', strikes: 'block', sound: 'lv516_32_stamp' };
const CASES = ['greenCase', 'redCase'];

/** Two travellers have run into each other. The skateboard is granny's, and the young one is in bed by nine. */
export class lv516_32_LevelCtrl extends LevelCtrl_PairAssign {
  override gifts = gifts;
  override refusing = ['guard', 'desk', 'greenCase', 'redCase'];
  override wrongTries: Answers = {
    guard: [hasOwner],
    desk: [hasOwner],
    greenCase: [{ who: 'greenCase', clip: 'jelly' }],
    redCase: [{ who: 'redCase', clip: 'jelly' }],
    any: [{ who: 'cat', clip: 'jump', sound: 'lv516_32_cat' }],
  };
  override asides: Answers = { cat: [{ who: 'cat', clip: 'jump', sound: 'lv516_32_cat' }] };
  /** Both planes are gone. */
  override timeUp: Reaction = [
    { who: 'granny', mood: 'shocked' },
    { who: 'young', mood: 'crying' },
    { who: 'board', look: 'gone', how: 'jelly' },
  ];
  startScene = link();
  end = link();

  override async play() {
    for (const whole of CASES) this.onTap(whole, () => this.showItem(whole));
    // Nothing goes in there any more: whose it is holds out her hand for it, and only she does.
    this.onMiss(this.items, (place, { name }) => {
      const who = gifts[name as keyof typeof gifts].for === 1 ? 'granny' : 'young';
      if (place && CASES.includes(place.name)) void this.reply({ who, strikes: 'offer' });
    });
    for (const wish of ['tub', 'board']) void this.dropped(`items/${wish}`).then(() => this.perform({ who: `wishes/${wish}`, shown: false }));
    const open = this.input.close();
    await this.perform([
      { who: 'startScene/role1', move: 'run', to: { x: -110 }, seconds: 1.2, sound: 'lv516_32_run', meanwhile: true },
      { who: 'startScene/role2', move: 'run', to: { x: 110 }, seconds: 1.2 },
      { who: 'boom', clip: 'popIn', sound: 'lv516_32_crash', wait: 0.8 },
    ]);
    void this.clip(this.startScene, 'fadeOut');
    open();
    void this.talk([
      ['granny', lines.late],
      ['young', lines.hot],
    ]);
    await this.oneByOne();
    await this.gameEnds();
  }

  /** The cases have burst open, and one thing after the other comes out by itself: whoever wants to give a whole case back sees that one. */
  private showItem(whole: string): void {
    void this.reply({ who: whole, clip: 'jelly' });
    const item = this.items.children[this.gamestep];
    if (item?.get(Draggable)?.isRunning) void this.reply({ who: item, clip: 'jump' });
  }

  private async gameEnds(): Promise<void> {
    if (this.isgamefaill) {
      await this.perform([
        { who: 'board', look: 'gone', how: 'jelly' },
        { who: 'granny', mood: 'shocked', meanwhile: true },
        { who: 'young', mood: 'crying', says: lines.sleepless },
        { who: 'granny', mood: 'smug', says: lines.awake },
      ]);
      await this.blackout();
      this.find('lost').active = true;
      await this.wait(2.4);
      this.lose();
      return;
    }
    await this.blackout();
    // They come running once more, and this time they brake.
    for (const role of [this.role1Node, this.role2Node]) {
      this.find('band').add(role);
      role.x *= 4;
    }
    this.end.active = true;
    await this.perform([
      { who: 'band/role1', to: { x: -200 }, ease: 'quadOut', seconds: 1.6, sound: 'lv516_32_run', meanwhile: true },
      { who: 'band/role2', to: { x: 200 }, ease: 'quadOut', seconds: 1.6 },
    ]);
    await this.talk([
      ['granny', lines.join],
      ['young', lines.drum],
    ]);
    await this.perform([
      { who: 'guard2', clip: 'popIn', meanwhile: true },
      { who: 'homework', clip: 'popIn', sound: 'lv516_32_stamp' },
      { who: 'granny', move: null, pose: 'shrug', mood: 'bored', meanwhile: true },
      { who: 'young', pose: 'shrug', mood: 'bored' },
    ]);
    this.find('granny').the(Figure).watches = this.find('left');
    this.find('young').the(Figure).watches = this.find('right');
    await this.finale({ on: 'poster', cast: 'all', without: ['cat'] });
    this.win();
  }
}
register({ lv516_32_LevelCtrl });
