import { register } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { LevelCtrl_RoomDress } from 'kits/dress/RoomDress';
import type { Reaction } from 'kits/story/cues';
import { showOnly } from 'kits/story/looks';
import { lines } from './lines';
import { refusals, rooms, touched } from './rooms';

/** A house for humans only, and an inspector who should not be there either. */
export class lv516_29_LevelCtrl extends LevelCtrl_RoomDress {
  override rooms = rooms;
  override inspector = lines;
  override wrongTries = refusals;
  /** The crumpled shirt and the iron, which are tried on each other while the shirt still lies there. */
  override refusing = ['baiyifu1', 'niutietu'];

  override load(): void {
    super.load();
    // It is tried on everybody long before the last question; only then does it tell the truth.
    this.find('sword').attach(Draggable, { refusedBy: [this.role1, this.find('scenes/room104/rect'), this.find('mirror')] });
    // Only the door keeps her from it.
    this.onMiss('sword', (on) => on === this.role1 && this.isscc && this.opendoorBtn.active && this.clip(this.opendoorBtn, 'beat'));
    const [shirt, iron] = [this.find('baiyifu1'), this.find('niutietu')];
    this.onMiss(iron, (on) => on === shirt && this.irons());
    this.onMiss(shirt, (on) => on === iron && this.irons());
    for (const [who, answer] of Object.entries(touched)) this.onTap(who, () => this.reply(answer));
  }
  /** He can't wait, and is ironed in it. */
  private async irons() {
    await this.wait(0.6);
    await this.comes('baiyifu1');
    await this.comes('niutietu');
  }
  protected override opening() {
    return this.twoPictures(lines.tonight, lines.out);
  }
  /** The tail is pulled in before anybody can see it; only at the last door is she too curious. */
  protected override judged(isReady: boolean): Reaction {
    return [{ who: 'tip', clip: 'popOut' }, ...(isReady ? [] : [{ who: 'role', mood: 'crying' } as const, { who: 'cross', clip: 'popIn' }])];
  }

  /** There is one more question. */
  protected override get isLast() {
    return false;
  }
  protected override async ending() {
    // Beside its tip hangs the mirror.
    this.find('wagging').clips = ({ x, y }) => x + y < 400;
    // There is more of it than of the door.
    void this.perform({ who: 'wagging', clip: 'popIn' });
    this.find('mirror/2').active = true;
    await this.input.during(this.perform({ who: 'role', look: 'uneasy', says: lines.stares }));
    const answered = this.choose('btns', ['解释一下', '直接逃跑']);
    // Between two buttons it is tapped like a third one.
    this.onTap('sword', () => this.guide('sword', { to: 'role1', thenPanel: false }));
    const shown = this.dropped('sword', ['role1', 'wagging'], { refusedBy: [this.find('rect'), this.find('mirror')] }).then(() => 'mirror' as const);
    const first = await Promise.race([answered, shown]);
    this.decide(first === 'mirror' ? 'won' : 'lost');
    this.find('btns').active = false;
    if (first === 'mirror') await this.unmask();
    else await this.moveOut(first);
  }
  private async unmask() {
    await this.perform({ who: 'role1', look: 'fox', clip: 'jump', wait: 1 });
    await this.blackout();
    this.end.active = true;
    showOnly(this.end, '1');
    await this.perform({ wait: 0.7 });
    await this.say('1/fox', lines.afraid);
    await this.finale({ on: '1/poster', cast: 'all' });
    this.win();
  }
  /** Whoever explains what nobody has asked has lost, and whoever runs has too. */
  private async moveOut(answer: number) {
    if (!answer) await this.say('role1', lines.unasked);
    await this.perform({ who: 'role', look: 'onEnd', how: 'jelly' });
    await this.say('role', answer ? lines.runs : lines.never);
    await this.blackout();
    this.end.active = true;
    showOnly(this.end, '0');
    await this.perform({ who: 'caught', clip: 'wriggles', sound: 'lv516_29_rain' });
    this.lose();
  }
}
register({ lv516_29_LevelCtrl });
