import { Figure } from 'art/components/Figure';
import type { MoodName } from 'art/figure';
import { type Node, register } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import type { Verdict } from 'kits/story/Bystanders';
import type { Reaction } from 'kits/story/cues';
import { SOFTLY } from 'kits/story/Speech';
import { type Answers, StoryLevel, type Who } from 'kits/story/StoryLevel';
import { ListenerManager, ListenerType } from 'services';
import { hints, lines } from './lines';
import { bows, crows, feasts, moults, nodsOff, patched, puzzles, runsOut, turnsGreen } from './reactions';

const DROWSY: ReadonlySet<MoodName> = new Set(['sleepy', 'asleep']);
const COLLEAGUES = ['polite', 'gossip', 'rusher'];
/** What goes where, by place. */
const STEPS: Readonly<Record<number, readonly (readonly [thing: string, to: string])[]>> = {
  1: [
    ['item_1', 'rusher'],
    ['wazi_2', 'item_3'],
  ],
  2: [
    ['tiepi_1', 'tiepi_2'],
    ['wood', 'window'],
    ['pea_seed', 'tudui'],
  ],
};

/** The six from the office have followed her home: three are lured out of the flat, and three are shut out of the bedroom. */
export class LevelCtrl_316_8 extends StoryLevel {
  override manner = SOFTLY;
  /** The place in which she is; 0 as long as nobody has said anything. */
  private place = 0;
  private hasBait = false;

  override wrongTries: Answers = {
    item_1: [moults],
    wazi: [
      { who: 'gossip', mood: 'love', strikes: 'receive' },
      { who: 'polite', mood: 'shy' },
    ],
    // Off duty, says the charm, but they have only just clocked in.
    item_2: [
      [
        { who: 'timeClock', clip: 'shake', sound: 'lv316_wrongS', meanwhile: true },
        { who: 'polite', mood: 'puzzled', strikes: 'shrug', meanwhile: true },
        { who: 'gossip', mood: 'smug', strikes: 'hips' },
      ],
    ],
    // Each has its own hole, and that tells by itself which.
    tiepi_1: [[{ who: 'tiepi_2', clip: 'jelly', meanwhile: true }, () => this.notes()]],
    wood: [[{ who: 'window', clip: 'jelly', meanwhile: true }, () => this.notes()]],
    pea_seed: [[{ who: 'tudui', clip: 'jump', meanwhile: true }, () => this.notes()]],
  };

  override async play() {
    this.onTap('hint', () => this.helps());
    await this.flat();
    await this.blackout();
    await this.bedroom();
    await this.poster('end', { sound: 'lv316_8_ping' });
    this.win();
  }

  private async flat(): Promise<void> {
    this.place = 1;
    const crowed = this.dropped('item_1');
    const relents = this.insists();
    this.sound('lv316_zombie_1');
    await this.input.during(this.say('girl_1', lines.followed));
    this.guide('item_1', { to: 'rusher' });
    await crowed;
    relents();
    // What is brought while it still crows follows as soon as that is over.
    this.temptsWithCharm();
    this.temptsWithSupper();
    const isBaited = this.baited();
    await this.input.during(this.perform(crows));
    this.showLater();
    await isBaited;
    await this.wait(1);
    this.find('button').active = true;
    // Whoever would shut the door behind them, or help her down, means the same.
    await this.insist('button', 'door', 'girl_1');
    this.forgets();
    await this.perform([
      { who: 'button', shown: false },
      { who: 'leaf', shown: true, sound: 'lv316_door_close_lock', meanwhile: true },
      { who: 'girl_1', mood: 'happy', to: { y: 134 }, seconds: 0.5 },
    ]);
  }
  /** The cock comes first: whatever else somebody reaches for only trembles, and the hand shows once more where to begin. What comes back ends it. */
  private insists(): () => void {
    const answer = (what: string): void => {
      void this.clip(what, 'shake');
      this.shows();
    };
    const stops = ['item_2', 'item_3', 'wazi_1', 'wazi_2'].map((what) => this.onTap(what, () => answer(what)));
    return () => {
      for (const stop of stops) stop();
    };
  }
  private all(...names: string[]): Node[] {
    return names.map((name) => this.find(name));
  }

  private temptsWithCharm(): void {
    void this.dropped('item_2', COLLEAGUES, { refusedBy: this.all('door') }).then(() => this.input.during(this.unpointed(puzzles)));
  }
  private temptsWithSupper(): void {
    // By the door it is meant for them, too.
    void this.dropped('item_3', [...COLLEAGUES, 'girl_1', 'door'], { after: 'back' });
    this.onDrop('item_3', (who) => who.name !== 'girl_1' && this.input.during(this.unpointed(feasts)));
  }

  /** Her socks make somebody's foot of it, and everybody knows whose. */
  private async baited(): Promise<void> {
    const plan = {
      picks: () => this.find('wazi'),
      shownAs: this.find('socks'),
      isCentred: true,
      refusedBy: this.all(...COLLEAGUES, 'door'),
      hits: 'boxes',
    } as const;
    for (const sock of this.all('wazi_1', 'wazi_2')) Object.assign(sock.attach(Draggable), plan, { onto: this.all('item_3') });
    // The socks go to the trotter, or the trotter comes to her feet.
    await new Promise<void>((resolve) => {
      this.find('wazi').onNext('dropped', () => resolve(), this);
      this.onDrop('item_3', (who) => who.name === 'girl_1' && resolve());
    });
    this.find('wazi').active = false;
    this.hasBait = true;
    this.forgets();
    for (const bait of this.all('item_2', 'item_3')) bait.get(Draggable)?.remove();
    await this.input.during(this.perform([...bows, () => void this.perform(runsOut('polite')), ...runsOut('gossip')]));
  }

  private async bedroom(): Promise<void> {
    this.find('scene_1').active = false;
    this.find('scene_2').active = true;
    this.place = 2;
    this.showLater();
    this.sound('lv316_zombie_2');
    const answered = Promise.all([this.patches(), this.plants(), this.boards()]);
    const allDropped = Promise.all(['tiepi_1', 'pea_seed', 'wood'].map((thing) => this.dropped(thing)));
    await this.input.during(this.say('girl_2', lines.meeting));
    await allDropped;
    this.decide('won');
    this.forgets();
    await answered;
    await this.wait(1);
    await this.perform(turnsGreen);
  }
  private async patches(): Promise<void> {
    await this.dropped('tiepi_1', 'tiepi_2', { hits: 'boxes', refusedBy: this.all('window', 'tudui', 'sangshi_5') });
    await this.perform(patched);
  }
  private async boards(): Promise<void> {
    await this.dropped('wood', 'window', { refusedBy: this.all('tiepi_2', 'tudui', 'sangshi_5') });
    this.sound('lv316_successS');
    for (const board of this.find('planks').children) await this.perform({ who: board, clip: 'popIn', sound: 'lv316_plank' });
  }
  private async plants(): Promise<void> {
    await this.dropped('pea_seed', 'tudui', { hits: 'boxes', refusedBy: this.all('tiepi_2', 'window', 'sangshi_5') });
    await this.unpointed(nodsOff);
  }

  /** Whatever slides off there was to let her sleep; what holds shuts out one after the other, and none of them is glad of it. */
  override stir(verdict: Verdict, what: Who): void {
    super.stir(verdict, what);
    if (this.place !== 2) return;
    if (verdict === 'wrong') void this.reply({ who: 'girl_2', feels: 'furious' });
    else void this.reply(this.awake().map((who) => ({ who, feels: 'shocked', meanwhile: true })));
  }
  private awake(): Node[] {
    return this.all('sangshi_4', 'sangshi_5', 'sangshi_6').filter((one) => !DROWSY.has(one.the(Figure).mood));
  }
  /** All who are still awake make a note of it. */
  private notes(): Promise<void> {
    return this.reply(this.awake().map((who) => ({ who, mood: 'smug', clip: 'nod', meanwhile: true })));
  }

  /** What is left to be done is shown to whoever does nothing about it, but never across somebody's words. */
  private showLater(): void {
    this.once(this.reminds, this.place === 1 ? 5 : 20);
  }
  /** A hand that is there already makes way for what is said, and comes again. */
  private async unpointed(reaction: Reaction): Promise<void> {
    this.forgets();
    await this.perform(reaction);
    this.showLater();
  }
  private readonly reminds = (): void => void this.silence().then(this.shows);
  private forgets(): void {
    this.cancel(this.reminds);
    this.hideGuide();
  }
  private readonly shows = (): void => {
    const left = STEPS[this.place]?.find(([thing]) => this.find(thing).isActiveInTree);
    if (left) this.guide(left[0], { to: left[1] });
  };
  private helps(): void {
    if (!this.place) return;
    this.forgets();
    if (this.place === 1 && !this.hasBait) this.shows();
    ListenerManager.getInstance().trigger(ListenerType.OPENTITLELAYER, 0, hints[this.place - 1]);
  }
}
register({ '316_8_LevelCtrl': LevelCtrl_316_8 });
