import { Choice } from 'art/components/ui/Choice';
import { game, Label, link, type Node, register, type Touch } from 'engine';
import { shuffled } from 'kits/runner/waves';
import { showOnly } from 'kits/story/looks';
import { StoryLevel } from 'kits/story/StoryLevel';
import { AudioManager } from 'services';
import { crowd } from './ending';
import { leveltextdata } from './lines';
import { questions } from './names';
import { ASIDES, BARBER, deeds, misses, noises } from './reactions';

const SECONDS = 240;
const HEARTS = 3;

/** Everybody says 剪个头, and the barber only asks which. Now each new head needs its name on the bill. */
export class lv516_79_LevelCtrl extends StoryLevel {
  content = link();
  icon = link();
  hps = link();
  end = link();
  bill = link(Label);
  namelist = questions();
  gamestep = 0;
  failcount = 0;
  isCanCtrl = true;
  override asides = ASIDES;
  /** The game's own clock, and what it had before. */
  private clock: { totalTime: number } | null = null;
  private usual = 0;

  override load(): void {
    super.load();
    this.clock = game.find('Canvas/game')?.get('Game') as unknown as { totalTime: number } | null;
    if (!this.clock) return;
    this.usual = this.clock.totalTime;
    this.clock.totalTime = SECONDS;
  }
  override disable(): void {
    super.disable();
    if (this.clock) this.clock.totalTime = this.usual;
  }

  override play(): void {
    const names = shuffled(this.namelist);
    for (const [i, button] of this.content.children.entries()) {
      const named = names[i];
      if (!named) continue;
      button.the(Choice).text = named.name;
      // Who only stops the list means no name, unless it is the right one.
      this.onTap(button, ({ notes }) => (notes.stops && named !== this.asked) || this.onbtnclick(button, named.index));
    }
    // The question below the mirror looks like a button, too: its answer sits on that head.
    const answer = (touch: Touch): unknown => this.matches(touch) || this.perform({ who: this.client, clip: 'jelly', sound: this.noise });
    for (const place of ['mirror', 'plate']) this.onTap(place, answer);
    this.changesp();
  }

  /** The first name is given away: a hand on any other would cost a heart. */
  protected override useful(): readonly Node[] {
    return this.gamestep ? [] : this.unfinished;
  }

  /** Whoever looks for a name that is out of sight sees that the list goes on. */
  protected override get unfinished(): readonly Node[] {
    return this.content.children.filter((button) => button.get(Choice)?.text === this.asked?.name);
  }

  private get asked() {
    return this.namelist[this.gamestep];
  }
  /** Who sits before the mirror. */
  private get client(): Node {
    return this.icon.at(this.asked?.index ?? 0).at(0);
  }
  /** Of what is on that head. */
  private get noise(): string {
    return noises[this.asked?.index ?? -1] ?? 'lv516_79_pop';
  }
  private changesp(): void {
    showOnly(this.icon, this.asked?.index ?? null);
    this.bill.text = '什么头？';
    void this.clip(this.client.parent ?? this.client, 'popIn');
  }

  /** Whoever carries what is on that head to its name means that. On another name the finger may only have wanted to scroll: that costs nothing. */
  private matches({ point }: Touch): boolean {
    const felt = game.touches.under(point)?.lineage ?? [];
    const button = this.content.children.find((one) => felt.includes(one));
    if (!button || !this.asked) return false;
    if (button.the(Choice).text === this.asked.name) this.onbtnclick(button, this.asked.index);
    else void this.clip(button, 'shake');
    return true;
  }
  /** The list can be scrolled while somebody speaks, but no name counts. */
  private onbtnclick(button: Node, index: number): void {
    // A name that has just been crossed out costs nothing more.
    if (!this.isCanCtrl || this.failcount >= HEARTS || button.at('err').active) return;
    this.sound(AudioManager.audioName.BUTTON);
    void (index === this.asked?.index ? this.right(button, index) : this.wrong(button));
  }

  private async right(button: Node, index: number): Promise<void> {
    this.isCanCtrl = false;
    if (this.gamestep === this.namelist.length - 1) this.decide('won');
    const choice = button.the(Choice);
    Object.assign(choice, { state: 'right', disabled: true });
    this.bill.text = choice.text;
    await this.perform([
      { who: button.at('g'), clip: 'popIn', sound: 'lv306_16_2', meanwhile: true },
      { who: this.client, mood: 'laughing', clip: 'jelly', sound: this.noise, meanwhile: true },
      { who: 'barber', mood: BARBER[this.gamestep % BARBER.length] ?? 'smug', strikes: 'cheer', meanwhile: true },
      ...(deeds[index]?.(this.client) ?? []),
      { who: this.client, says: leveltextdata[index] },
    ]);
    this.isCanCtrl = true;
    this.gamestep += 1;
    if (this.asked) this.changesp();
    else await this.gameEnds();
  }

  private async wrong(button: Node): Promise<void> {
    this.failcount += 1;
    if (this.failcount === HEARTS) this.decide('lost');
    const choice = button.the(Choice);
    void this.perform([
      { who: button.at('err'), clip: 'popIn', sound: 'lv_106_err', wait: 1 },
      { who: button.at('err'), shown: false },
    ]);
    void this.reply(misses(this.client)[this.failcount - 1] ?? []);
    void this.updatefailcount();
    for (const state of ['wrong', 'usual', 'wrong', 'usual'] as const) {
      choice.state = state;
      await this.wait(0.1);
    }
  }
  private async updatefailcount(): Promise<void> {
    const heart = this.hps.at(this.failcount - 1);
    showOnly(heart, 1);
    await this.clip(heart, 'jelly');
    if (this.failcount < HEARTS) return;
    await this.wait(0.9);
    await this.perform([{ who: 'shutter', shown: true, to: { y: 0 }, seconds: 0.7, ease: 'bounceOut', sound: 'lv516_79_bag', wait: 1 }]);
    this.lose();
  }

  /** All have had the same idea. */
  private async gameEnds(): Promise<void> {
    await this.blackout();
    this.end.active = true;
    const customers = [...this.icon.children];
    for (const { index, ...place } of crowd) {
      const customer = customers[index];
      if (!customer) continue;
      this.find('crowd').add(customer);
      Object.assign(customer, place, { active: true });
    }
    this.sound('lv516_79_snip');
    await this.finale({ on: 'poster', cast: 'all' });
    this.win();
  }
}
register({ lv516_79_LevelCtrl });
