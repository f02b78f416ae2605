import { Figure } from 'art/components';
import type { Bubble, Node } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import type { Line } from 'kits/story/lines';
import { showOnly } from 'kits/story/looks';
import { type Answers, StoryLevel } from 'kits/story/StoryLevel';
import { write } from 'kits/story/write';
import { AudioManager } from 'services';
import { Cockroach_234 } from './Cockroach_234';
import { type Gift, gifts, lines, PRICES } from './lines';

/** They are pale until somebody has time for them. */
const LATER: readonly Gift[] = ['house', 'mat', 'mouseHole', 'sow', 'bowl', 'fire', 'outhouse'];
const ALL = Object.keys(gifts).length;

/** A girl shares out her evening and her pocket money among those who live in a snow globe, and drives up its price. */
export class LC_234 extends StoryLevel {
  /** What has become of the first hour: he has to refuse it before she takes it. */
  private hour: 'offered to nobody' | 'refused' | 'taken' = 'offered to nobody';
  private readonly served = new Set<Gift>();
  /** Counts what was written: the newest takes the strip from all before. */
  private turn = 0;

  override asides: Answers = { price: [{ who: 'price', clip: 'beat' }] };
  override wrongTries: Answers = {
    // A clock for him, whenever it comes, as long as he has no money; and for her before he was asked. Later she has all that she needs.
    grandpa: [[() => !this.served.has('grandpa') && this.refusesTime()]],
    granny: [[() => (this.hour === 'taken' ? this.reply({ who: 'skater', feels: 'laughing', strikes: 'shrug' }) : this.sendsToHim())]],
  };

  override play() {
    for (const stack of ['timeNode', 'meneyNode']) {
      for (const { node } of this.find(stack).all(Draggable)) {
        node.the(Draggable).accepts = (target) => this.accepts(stack, target);
        this.onTap(node, () => this.showHow(stack, node));
      }
      this.onDrop(stack, (target) => this.comp_2(target));
      this.onMiss(stack, (target) => {
        if (target) this.explain(stack, target.name as Gift);
        this.lastHops();
      });
    }
    const girl = this.find('girl').the(Figure);
    this.node.on('lifted', ({ data }: Bubble<Node>) => Object.assign(girl, { watches: data }), this);
    this.node.on('released', () => Object.assign(girl, { watches: null }), this);
    this.onTap('ball', () => this.knock());
    for (const what of ['bank', 'cork']) this.onTap(what, () => this.shakesBank());
    this.guide('clock2', { to: 'grandpa', after: 0.5 });
    void this.onAside(lines.opening);
  }
  /** Whoever only taps the first clock or the first coin sees that it wants to be carried. */
  private showHow(stack: string, thing: Node): void {
    if (stack === 'timeNode') {
      if (this.hour !== 'taken') this.guide(thing, { to: this.hour === 'refused' ? 'granny' : 'grandpa' });
    } else if (this.served.size === 1) this.guide(thing, { to: 'mouseHole' });
  }
  private accepts(stack: string, target: Node): boolean {
    if (stack === 'meneyNode') return true;
    if (target.name === 'grandpa') return false;
    return target.name === 'granny' ? this.hour === 'refused' : this.hour === 'taken';
  }
  /** The girl writes down what is wanted there, as long as it is. The two old people speak for themselves. */
  private explain(stack: string, place: Gift): void {
    if (this.served.has(place) || place === 'grandpa' || place === 'granny') return;
    const wantsTime = place === 'house' || place === 'mat';
    const early = wantsTime ? lines.themFirst : lines.needsMoney;
    void this.onAside(stack === 'timeNode' ? early : lines.needsTime);
  }
  /** Whoever is the only one left without anything is soon overlooked among all that shines. */
  private lastHops(): void {
    const [last, ...others] = (Object.keys(gifts) as Gift[]).filter((gift) => !this.served.has(gift));
    if (last && !others.length) void this.clip(last, 'jump');
  }
  /** Her few words are soon missed: the hand shows what she means. */
  private sendsToHim(): Promise<unknown> {
    this.guide('clock2', { to: 'grandpa', after: 1 });
    return this.speaks('granny', lines.himFirst);
  }
  private async refusesTime(): Promise<void> {
    if (this.hour === 'offered to nobody') this.hour = 'refused';
    await this.speaks('grandpa', lines.refused);
    if (this.hour === 'refused') await this.speaks('granny', lines.toMe);
  }
  /** The girl writes no longer, and one of the two speaks, as he or she is by now. */
  private speaks(who: 'grandpa' | 'granny', line: Line): Promise<unknown> {
    this.turn += 1;
    this.find('aside').opacity = 0;
    const [speaker] = this.find(`${who}/${this.served.has(who) ? 'after' : 'before'}`).all(Figure);
    return this.say(speaker?.node ?? null, line);
  }
  /** He asks for money, and there is some: it can be read who will let it out. */
  private shakesBank(): void {
    const isShut = this.find('cork').active;
    void this.clip(isShut ? 'cork' : 'bank', 'wobble');
    if (isShut) void this.onAside(lines.corked);
  }
  /** Everybody in there looks up, and snow comes down. */
  private async knock(): Promise<void> {
    this.sound('234_glass');
    void this.clip('gameNode', 'jump');
    await this.clip('breath', 'fadeIn');
    await this.clip('breath', 'fadeOut');
  }

  /** Tells whether nothing else has been said meanwhile. */
  private async onAside(line: Line): Promise<boolean> {
    this.turn += 1;
    const { turn } = this;
    void this.hush();
    const strip = this.find('aside');
    write(strip.at('lbl'), line.text);
    strip.opacity = 255;
    void AudioManager.playEffect1(line.clip);
    await this.wait(line.seconds ?? 2);
    if (turn !== this.turn) return false;
    strip.opacity = 0;
    return true;
  }

  /** Every gift is good news, also for the shop. */
  private async comp_2(target: Node): Promise<void> {
    const gift = target.name as Gift;
    this.served.add(gift);
    const isLast = this.served.size === ALL;
    if (isLast) this.decide('won');
    if (gift === 'granny') this.onInit_2();
    void this.reprice();
    const { aside, yy } = gifts[gift];
    if (await this.onAside(aside)) await this.speaks('grandpa', yy);
    if (isLast) await this.checkResult();
  }
  /** She has time at last, and lets the money out. */
  private onInit_2(): void {
    this.hour = 'taken';
    void this.perform([
      { who: 'cork', to: { y: 300 }, seconds: 0.3, sound: '300_ef_release' },
      { who: 'cork', shown: false },
    ]);
    void this.perform([...LATER.map((who) => ({ who, to: { opacity: 255 }, seconds: 0.5, meanwhile: true })), { who: 'run', shown: true }]);
    for (const { node } of this.find('meneyNode').all(Draggable)) void this.clip(node, 'popIn');
    this.find('bank').opacity = 120;
    this.guide('coin6', { to: 'mouseHole', after: 4 });
  }
  private async reprice(): Promise<void> {
    write(this.find('price/front/lbl'), `¥${PRICES[this.served.size]}`);
    await this.clip('price', 'beat');
  }

  /** Whoever turns the price round finds out. */
  private async checkResult(): Promise<void> {
    for (const gone of ['timeNode', 'meneyNode']) this.find(gone).active = false;
    this.find('girl').the(Figure).mood = 'cheeky';
    // Nobody runs across their faces now.
    this.find('roach').the(Cockroach_234).enabled = false;
    void this.perform({ who: 'roach', to: { x: 0, y: -116, angle: 0 } });
    await this.perform([
      { who: 'price', to: { scale: 1.7, y: -330 }, seconds: 0.4 },
      { who: 'finger', shown: true, from: { y: -300 }, seconds: 0.5 },
      { who: 'price', to: { scaleX: 0 }, seconds: 0.2, sound: '234_glass' },
      () => showOnly(this.find('price'), 'back'),
      { who: 'price', to: { scaleX: 1.7 }, seconds: 0.25 },
      { who: 'grandpa/after/buyer', mood: 'crying', pose: 'plead', meanwhile: true },
      { who: 'granny/after/skater', mood: 'laughing' },
    ]);
    await this.finale({ on: 'poster', cast: 'all' });
    this.win();
  }
}
