import { distance, game, NOBODY, register, type Touch } from 'engine';
import { isInside } from 'kits/drag/hits';
import type { Line } from 'kits/story/lines';
import type { Answers } from 'kits/story/StoryLevel';
import { write } from 'kits/story/write';
import { closes } from './cab';
import { YEARS } from './endings';
import { asides, finds, remarks } from './finds';
import { comes } from './hall';
import { lines } from './lines';
import { LiftStory } from './ride';

/** So far across a finger goes that wants the doors open, in canvas units. */
const PUSH = 60;

/** Three times a lift opens at midnight on somebody who should not be there. The last one asks what day it is. */
export class lv502_1_1_LevelCtrl extends LiftStory {
  override music = 'bg_kb';
  override finds = finds;
  override remarks = remarks;
  override asides: Answers = {
    ...asides,
    // Whoever touches his eyes wants them shut, once she has asked for it.
    'bride/he': [[() => void (this.countsAsTap('eyes/0') || this.reply({ who: 'bride/he', strikes: 'shrug' }))]],
  };
  override closeUps = { 4: 'passbox', 9: 'notesbox', 14: 'photobox' };

  override async play() {
    void this.talk([
      ['phone', '提醒：今天是——'],
      ['hall/self', lines.reminder],
    ]);
    this.once(() => this.perform({ who: 'phone', look: 'off', how: 'jelly' }), 2);
    this.guide('down');
    for (const at of ['leaf1', 'leaf2', 'self', 'other', 'he']) this.onTap(`hall/${at}`, (touch) => this.pushes(at, touch));
    for (const at of ['ghost', 'gossip', 'bride']) this.onTap(`${at}/he`, (touch) => this.goesTo(at, touch));
    this.onTap('ghost', (touch) => isInside(this.find('ghost/guest'), touch.startPoint) && this.goesTo('ghost', touch));
    this.onTap('gossip', (touch) => this.moves('gossip', touch, 'letsIn/0', 'letsIn/1'));
    this.onTap('bride', (touch) => this.moves('bride', touch, 'goesAlong/0'));
    await this.tapped('down');
    await this.input.during(this.perform(comes));
    await this.meet('ghost', ['27', '22', '17', '13'], lines.button);
    await this.input.during(this.helpGhost());
    await this.meet('gossip', ['12', '11', '10', '9'], lines.something, 'ghost');
    this.task('让她进来吗？');
    if ((await this.choose('letsIn', ['让她进来', '不让她进'])) === 0) return this.listen();
    await this.input.during(this.sendAway());
    await this.meet('bride', ['8', '6', '4', '3'], lines.date, 'gossip');
    this.task('跟她走吗？');
    if ((await this.choose('goesAlong', ['跟她走', '不记得'])) === 1) return this.forget();
    await this.celebrate();
  }

  /** Whoever pushes at the doors wants them open, and he calls the lift; who only taps somebody before them is shown the button. */
  private pushes(at: string, { startPoint, point }: Touch): void {
    if (at.startsWith('leaf') || Math.abs(point.x - startPoint.x) > PUSH) this.countsAsTap('down');
    else this.guide('down');
  }

  /** Whoever pulls somebody to something means that, and him to his wife, that he goes with her. */
  private goesTo(at: string, { startPoint, point }: Touch): void {
    if (distance(point, startPoint) < PUSH || isInside(this.find(`${at}/he`), point)) return;
    if (isInside(this.find(`${at}/guest`), point) && this.countsAsTap('goesAlong/0')) return;
    for (const kind of ['start', 'end'] as const) game.touches.put(kind, point, NOBODY);
  }

  /** Whoever pulls her in to him has answered, and so has whoever pushes her away. */
  private moves(at: string, { startPoint, point }: Touch, joins: string, leaves?: string): void {
    if (!isInside(this.find(`${at}/guest`), startPoint)) return;
    if (isInside(this.find(`${at}/he`), point)) this.countsAsTap(joins);
    else if (leaves && point.x - startPoint.x > PUSH) this.countsAsTap(leaves);
  }

  /** The doors open on somebody, and five things about him are found. */
  private async meet(who: string, floors: readonly string[], line: Line, from: string | null = null): Promise<void> {
    const open = this.input.close();
    if (!from) await this.goTo(who);
    this.task('找出五处不对劲');
    await this.ride(from, who, floors);
    open();
    void this.say(`${who}/guest`, line);
    await this.search(who);
  }

  private helpGhost(): Promise<void> {
    return this.perform([
      { who: 'ghost/he', pose: 'point', mood: 'scared' },
      { who: 'pressed', clip: 'popIn', sound: 'lv502_ding' },
      { who: 'ghost/guest', mood: 'love', pose: 'cheer', clip: 'jump', says: lines.thanks },
      { who: 'ghost/he', mood: 'dizzy', pose: 'bursting', clip: 'tremble', says: lines.legs },
    ]);
  }
  private sendAway(): Promise<void> {
    return this.perform([
      { who: 'gossip/he', mood: 'crying', pose: 'block', says: lines.heavy },
      { who: 'shouts', clip: 'popIn' },
      { who: 'gossip/guest', mood: 'furious', wait: 0.8 },
    ]);
  }

  /** She has only one thing to tell. It takes 999 floors. */
  private async listen(): Promise<void> {
    this.decide('lost');
    await this.perform({ who: 'gossip/guest', mood: 'love', wait: 0.6 });
    await this.goTo('talk');
    void this.say('talk/guest', lines.tells, { stays: true });
    for (const [floor, wears, mood] of YEARS) {
      await this.wait(0.9);
      write(this.find('talk/num/floor'), floor);
      await this.perform({ who: 'talk/he', wears, mood, clip: 'jelly', sound: 'lv502_ding' });
    }
    await this.wait(1.2);
    this.lose();
  }

  private async forget(): Promise<void> {
    this.decide('lost');
    await this.perform([
      { who: 'bride/he', mood: 'puzzled', pose: 'shrug', says: lines.bill },
      { who: 'bride/guest', mood: 'furious', wait: 0.8 },
      ...closes('bride'),
      { who: 'bride/guest', wears: { sewn: [] }, mood: 'smug', pose: 'proud' },
    ]);
    await this.ride(null, 'bride', ['2', '1', '0', '-1']);
    await this.perform([
      { who: 'bride/guest', says: lines.lesson },
      { who: 'bride/he', mood: 'scared', meanwhile: true },
      { who: 'cake', clip: 'popIn', wait: 0.5 },
      { who: 'cake', to: { scale: 2.7, x: 0, y: 0 }, seconds: 0.9, ease: 'quadIn', sound: 'lv502_splat', wait: 1.2 },
    ]);
    this.lose();
  }

  private async celebrate(): Promise<void> {
    const open = this.input.close();
    await this.perform([
      { who: 'bride/he', mood: 'happy', pose: 'proud', says: lines.wedding },
      { who: 'bride/guest', wears: { sewn: [] }, mood: 'love', pose: 'plead', clip: 'jump', wait: 0.8 },
      ...closes('bride'),
      { who: 'above', shown: true },
    ]);
    this.task('听老婆的');
    await this.ride(null, 'bride', ['9', '18', '27', '顶']);
    open();
    void this.perform({ who: 'bride/guest', mood: 'winking', pose: 'hush', says: lines.eyes });
    await this.choose('eyes', ['闭上眼']);
    this.decide('won');
    await this.perform({ who: 'bride/he', mood: 'smug', pose: 'hide', wait: 0.8 });
    await this.poster('roof', { who: 'roof/wife', says: lines.passed });
    this.win();
  }
}
register({ '502_1_levelCtrl': lv502_1_1_LevelCtrl });
