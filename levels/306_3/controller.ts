import { game, register, type Touch } from 'engine';
import { Cover } from 'kits/find/Cover';
import { MEANT } from 'kits/find/entities';
import { FindLevel, type Finds } from 'kits/find/FindLevel';
import { Icon2Scale } from 'kits/find/Icon2Scale';
import type { Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { isInReach } from 'kits/story/taps';
import { write } from 'kits/story/write';
import { lines } from './lines';

/** The rooms, each with its bar and the numbers of its clues. What is behind the curtain counts only once it is open. */
const ROOMS = [
  { room: 'kitchen', bar: 'icon1', clues: [1, 2, 3, 4, 5, 6], behind: 0 },
  { room: 'bathroom', bar: 'icon2', clues: [7, 8, 9, 10, 11, 12, 13, 14], behind: 2 },
] as const;

const LIGHTNING: Reaction = [
  { who: 'flash', to: { opacity: 255 }, seconds: 0.05, sound: 'lv306_3_7' },
  { who: 'flash', to: { opacity: 0 }, seconds: 0.4 },
];

/** A roast chicken has gone from the oven. Only whoever has all clues of a room may go on. */
export class LevelCtrl_306_3 extends FindLevel {
  override music = 'lv306_1_2';
  override findSound = 'lv306_3_8';
  override together = { 3: [31, 32, 33] };
  private here = 0;
  private readonly flying = new Set<number>();
  private readonly clues = new Set<number>();

  override finds: Finds = {
    1: { who: 'chalk', clip: 'jelly', sound: 'lv306_3_1' },
    2: { who: 'bench_2', clip: 'jelly', sound: 'lv306_3_9' },
    31: { sound: 'lv306_3_3' },
    32: { sound: 'lv306_3_3' },
    33: { sound: 'lv306_3_3' },
    4: { who: 'feather', to: { y: -230, angle: 160 }, seconds: 1.4, sound: 'lv306_3_4' },
    5: { who: 'cucumber', clip: 'wobble', sound: 'lv306_3_5' },
    // The picture of the egg has to be out of the way before there is something to read.
    6: [
      { who: 'egg', clip: 'wobble', sound: 'lv306_3_6', wait: 0.6 },
      { who: 'slip', clip: 'popIn', wait: 2.4 },
      () => (this.find('slip').active ? this.clip('slip', 'fadeOut') : undefined),
    ],
    7: { who: 'mirror_7', clip: 'jelly', sound: 'lv306_3_3' },
    8: { who: 'scales', clip: 'jelly', sound: 'lv306_3_9' },
    9: { who: 'string_9', clip: 'jelly', sound: 'lv306_3_4' },
    10: { who: 'slippers', clip: 'jelly', sound: 'lv306_3_9' },
    11: { who: 'radio', clip: 'jelly', sound: 'lv306_3_11' },
    12: { who: 'polish_12', clip: 'jelly', sound: 'lv306_3_12' },
    13: { who: 'hen', seems: 'peeks', how: 'jelly', sound: 'lv306_3_16', wait: 1.2 },
    14: { who: 'bell', clip: 'wobble', sound: 'lv306_3_17' },
  };
  override asides: Answers = {
    cook: [{ who: 'cook', strikes: 'salute' }],
    window: [[() => this.testify(), ...LIGHTNING]],
    inspector: [{ who: 'inspector', strikes: 'think' }],
    // It hides the shelf with the cucumber: whoever has read it puts it away.
    slip: [{ who: 'slip', clip: 'fadeOut' }],
    // It rises now and then, so whoever taps it means the oven. From the open one it only goes on rising.
    steam: [[() => (this.find('oven').the(Cover).isOpen ? this.clip('steam', 'jelly') : this.find('oven').the(Cover).open())]],
    // The feather hangs there in place of a towel, until it is found.
    rail: [[() => this.clip(this.hasFound(4) ? 'rail' : 'feather', this.hasFound(4) ? 'jelly' : 'wobble')]],
  };

  override async play() {
    const icons = this.node.the(Icon2Scale);
    icons.on('ICON_SHOW', (id: number) => void this.flying.add(id), this);
    icons.on('ICON_SHOW_END', (id: number) => this.noted(id), this);
    for (const type of ['found', 'opened']) this.node.on(type, () => void this.hush(), this);
    for (const door of ['door1', 'door2']) this.onTap(door, () => this.knock());
    // Whoever taps the tub wants to see who is in it.
    for (const place of ['curtain', 'tub']) this.onTap(place, () => this.draw());
    for (const who of ['inspector', 'cook']) this.onTap(who, (touch: Touch) => this.examine(touch));
    this.count();
    void this.perform(LIGHTNING);
    this.beckon({ oven: { who: 'steam', clip: 'jelly' }, curtain: { who: 'drape', clip: 'jelly' } });
    this.testify();
    await this.allFound();
    this.cancel(this.goOn);
    this.decide('won');
    await this.settled();
    await this.poster('spa', { sound: 'lv306_3_18' });
    this.win();
  }

  /** What she has heard stays there until something is found; whoever asks her hears it again. */
  private testify(): void {
    void this.say('witness', lines.witness, { stays: true });
  }

  /** Whoever carries her magnifying glass to something looks at that, and knocks at a door; the cook goes along. */
  private examine(touch: Touch): void {
    for (const node of game.touches.under(touch.point)?.lineage ?? []) {
      node.emit(MEANT, touch);
      if (node.name === 'curtain') void this.draw();
      else if (node.name === 'door1' || node.name === 'door2') this.knock();
      else node.get(Cover)?.reached(touch);
    }
  }

  private noted(id: number): void {
    this.flying.delete(id);
    this.clues.add(id);
    this.count();
    // There is nothing more to do here.
    if (this.here === 0 && this.isComplete) this.beckon({ door1: { who: 'door1', clip: 'jelly' } });
  }
  /** How many clues of this room there are, and how many can be found now. */
  private get state(): readonly [found: number, total: number] {
    const { clues, behind } = ROOMS[this.here] ?? ROOMS[0];
    const found = clues.filter((id) => this.clues.has(id)).length;
    const total = clues.length;
    return [found, found > total - behind ? total : total - behind];
  }
  private get isComplete(): boolean {
    const [found, total] = this.state;
    return found === total;
  }
  /** Has everything here been found, also what is still on its way to the bar? */
  private get isSearched(): boolean {
    const [found, total] = this.state;
    return found + this.flying.size >= total;
  }
  private count(): void {
    write(this.find('count'), `线索:${this.state.join('/')}`);
  }

  /** While the last clue is still on its way the curtain only stirs, and opens when that has arrived. */
  private async draw(): Promise<void> {
    const cover = this.find('curtain').the(Cover);
    if (!this.isSearched) {
      this.warn();
      return;
    }
    if (this.flying.size) cover.stir();
    while (this.flying.size) await this.wait(0.1);
    if (!cover.isOpen) void cover.open();
  }

  /** The door opens to everybody, but not everybody may go. */
  private knock(): void {
    this.cancel(this.goOn);
    this.cancel(this.shut);
    void this.hush();
    this.sound('lv306_3_13');
    this.show('open');
    this.once(this.goOn, 0.5);
    this.once(this.shut, 1);
  }
  private readonly shut = (): void => this.show('closed');
  private show(look: 'open' | 'closed'): void {
    for (const door of ['door1', 'door2']) void this.perform({ who: door, look });
  }
  private readonly goOn = (): void => {
    if (this.flying.size) {
      // Whoever has found everything goes as soon as the last clue has arrived: the door stays open for him.
      if (this.isSearched) {
        this.cancel(this.shut);
        this.once(this.shut, 0.5);
        this.once(this.goOn, 0.1);
      }
      return;
    }
    if (!this.isComplete) {
      this.warn();
      return;
    }
    this.here = 1 - this.here;
    for (const [i, { room, bar }] of ROOMS.entries()) for (const part of [room, bar]) this.find(part).active = i === this.here;
    this.count();
  };

  private warn(): void {
    this.cancel(this.unwarn);
    this.find('toast').active = true;
    this.sound('lv306_3_14');
    this.once(this.unwarn, 1);
  }
  /** Whoever has read that something is missing sees it give a little, or what it lies in. */
  private readonly unwarn = (): void => {
    this.find('toast').active = false;
    const missing = [...this.useful(), this.find('oven'), this.find('basket')].find(isInReach);
    if (missing) void this.clip(missing, 'jelly');
  };
}
register({ '306_LevelCtrl_3': LevelCtrl_306_3 });
