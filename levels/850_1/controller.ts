import { Figure } from 'art/components';
import { type Bubble, game, type Node, type Touch } from 'engine';
import { Belated } from 'kits/drag/Belated';
import { Draggable } from 'kits/drag/Draggable';
import type { DragPlan } from 'kits/drag/DragPlan';
import { HITS, type Hit, isInside } from 'kits/drag/hits';
import type { Reaction } from 'kits/story/cues';
import { showOnly } from 'kits/story/looks';
import { type Answers, StoryLevel } from 'kits/story/StoryLevel';
import { AudioManager } from 'services';
import { SHIRT, TROUSERS } from './clothes';
import { type Gift, gifts, wrongTries } from './gifts';
import { leveltextdata } from './lines';

const [READY, WRONG, INTRO] = [9, 10, 11];
/** Nobody gives anything away for nothing: whoever touches a place sees what it waits for, and any of them takes it. Only one is small enough for the sofa. */
const PRICES: Readonly<Record<string, readonly string[]>> = {
  bone: ['dog'],
  apple: ['pig', 'briefcase'],
  feather: ['basket'],
  goji: ['pot'],
  egg: ['pan'],
  friedEgg: ['mother'],
  boy: ['keys', 'sofa'],
};
/** Whoever gives these to where they belong in the end has them cooked first. Before her stands the pot. */
const RAW: Readonly<Record<string, { readonly givenTo: readonly string[]; readonly cookedIn: string }>> = {
  goji: { givenTo: ['thermos'], cookedIn: 'pot' },
  egg: { givenTo: ['mother', 'pot'], cookedIn: 'pan' },
};

/** The family puts 大勇 together. Whatever he needs can be won at any time, but he wants one thing after the other. */
export class lv850_1_LevelCtr extends StoryLevel {
  override wrongTries: Answers = {
    ...wrongTries,
    result: [
      [
        () => this.turn(1),
        { who: 'father', mood: 'winking', strikes: 'point', facing: 'left' },
        // He lowers his arm first.
        { wait: 0.3 },
        () => this.turn(-1),
      ],
    ],
    boy: [[() => this.crave()]],
    thermos: [[() => this.askForTea()]],
    mother: [[() => this.askForEgg()]],
  };
  /** There is another page below it. */
  override asides: Answers = {
    friday: [{ who: 'friday', clip: 'wobble', sound: 'lv316_paper' }],
    icon: [{ who: 'icon', clip: 'beat', sound: 'lv810_snore' }],
  };
  gamestep = 0;
  /** He has got something out of turn, perhaps while he still changed clothes. */
  private isLost = false;
  /** How many things in a row he still points to the left for. */
  private pointing = 0;

  override async play() {
    AudioManager.stopMusic();
    this.shadeBar(200);
    this.showDkItem();
    await this.perform([
      { who: 'dog', look: 'coming', from: { x: -500 }, sound: 'lv316_step' },
      { who: 'dog', look: 'calm' },
    ]);
    void this.say('father', leveltextdata[INTRO]);
    for (const who of ['dog', 'pig', 'basket', 'grandpa', 'mother']) this.onTap(who, () => this.refuse(who));
    this.onTap('thermos', (touch) => this.pour(touch));
    this.onTap('father', () =>
      this.reply([
        { who: 'nest', clip: 'jelly', meanwhile: true },
        { who: 'icon', clip: 'beat', sound: 'lv810_snore' },
      ]),
    );
    this.guide('nest', { hint: 'gudiehint' });
    // As long as he sits before it, it is his.
    this.untilDropped('apple', ['briefcase'], () => this.refuse('pig'));
    for (const [price, places] of Object.entries(PRICES)) this.untilDropped(price, places, () => this.reply({ who: price, clip: 'jump' }));
    this.find('goji').onNext('dropped', () => this.untilDropped('teapot', ['pot'], (touch) => this.pour(touch)), this);
    this.find('feather').on('missed', this.tickle, this);
    for (const raw of Object.keys(RAW)) this.find(raw).on('missed', this.cook, this);
    await Promise.all(gifts.map((gift, i) => this.gather(gift, i)));
  }
  override disable(): void {
    super.disable();
    this.shadeBar(255);
  }
  /** The floor shines through the game's own bar. */
  private shadeBar(opacity: number): void {
    const bar = game.find('Canvas/game/bottom');
    if (bar) bar.opacity = opacity;
  }

  private async gather({ steps, name, worn }: Gift, i: number) {
    let shown: Promise<unknown> = Promise.resolve();
    for (const { take, to, does } of steps) {
      if (to) await this.dropped(take, PRICES[take] ?? to, { ...this.plan(take, to), ...this.onceShown(shown, take) });
      // Whoever pulls at what lies below means the same.
      else await this.tapped(take, name);
      this.find(take).get(Draggable)?.remove();
      shown = this.perform(does.map((cue) => this.unlessLost(cue)));
    }
    // The wish itself takes only what it shows, and so does his head, which sways beyond his place.
    const accepts = ({ name: place }: Node): boolean => place === 'result' || i === this.gamestep;
    await this.dropped(name, ['result', 'head', 'cloud'], {
      ...this.plan(name, 'result'),
      ...this.onceShown(shown, name),
      ...this.reach(i),
      accepts,
    });
    if (i !== this.gamestep) return this.fail();
    if (i === gifts.length - 1) this.decide('won');
    await Promise.all([this.thank(i), this.flashGolden(worn)]);
    await this.gameNext();
  }
  /** What he doesn't wish for yet would lose: it has to be put right on him, not on the rug or the pig before his feet. */
  private reach(i: number): Partial<DragPlan> {
    const isWanted = i === this.gamestep;
    const isOnHim: Hit = (thing, place, finger) => [place, this.find('father')].every((one) => HITS.on(thing, one, finger));
    return { comes: isWanted, hits: isWanted ? 'on' : isOnHim };
  }
  /** Whoever reaches for it while it still comes gets it as soon as it is there. */
  private onceShown(shown: Promise<unknown>, thing: string): Partial<DragPlan> {
    let isThere = false;
    void shown.then(() => {
      isThere = true;
    });
    return { picks: () => (isThere ? this.find(thing) : null) };
  }
  /** Answers taps on these until that thing is where it belongs. */
  private untilDropped(thing: string, places: readonly string[], answer: (touch: Touch) => unknown): void {
    for (const place of places) this.find(thing).onNext('dropped', this.onTap(place, answer), this);
  }
  /** Whoever gets something out of turn has the last word. */
  private unlessLost(cue: Reaction[number]): Reaction[number] {
    return typeof cue === 'object' && cue.says ? () => this.isLost || this.perform(cue) : cue;
  }
  /** 豆豆 hangs from the finger; everybody else takes notice of what is not for them. */
  private plan(take: string, to: string): Partial<DragPlan> {
    const others = Object.keys(this.wrongTries).filter((who) => who !== take && who !== to);
    const usual = { hitSound: 'lv810_getTool', refusedBy: others.map((who) => this.find(who)) };
    return take === 'boy' ? { ...usual, shownAs: this.find('hanging'), isCentred: true } : usual;
  }

  /** The cat can be tickled, too, until she has got up. It tickles him, but only the basket wants it: he mustn't point to the kitchen as with all else. */
  private tickle({ data, stop }: Bubble<Node | null>): void {
    const hasWoken = data?.name === 'cat' && this.countsAsTap(data);
    const isOnHim = data?.name === 'result';
    if (hasWoken || isOnHim) stop();
    if (isOnHim)
      void this.reply([
        { who: 'basket', clip: 'jelly', sound: 'lv810_snore', meanwhile: true },
        { who: 'father', feels: 'laughing', clip: 'jelly' },
      ]);
  }

  /** He turns back after the last of them, or he would point to the sofa for whoever is quick. */
  private turn(more: number): void {
    this.pointing += more;
    if (!this.pointing) this.find('father').the(Figure).facing = 'right';
  }

  /** 豆豆 would have liked it, if he isn't in tears already. */
  private crave() {
    const boy = this.find('boy').the(Figure);
    if (boy.mood !== 'crying') boy.notice('laughing');
    return this.perform({ who: 'boy', clip: 'jump' });
  }

  /** Whoever would pour from the pot itself, or holds the thermos to it, gets the tea from beside it. */
  private pour({ startPoint, point }: Touch) {
    const [tea, thermos] = [this.find('teapot'), this.find('thermos')];
    const isPoured = [this.find('pot'), thermos].every((one) => [startPoint, point].some((end) => isInside(one, end)));
    return tea.active && isPoured ? this.node.the(Belated).bring(tea, thermos) : this.askForTea();
  }
  private cook({ source, data, stop }: Bubble<Node | null>): void {
    const raw = RAW[source.name];
    if (!data || !raw?.givenTo.includes(data.name)) return;
    stop();
    this.node.the(Belated).bring(source, this.find(raw.cookedIn));
  }
  /** It is empty. First the berries have to be boiled, then there is tea for it. */
  private askForTea() {
    const next = this.find('teapot').active ? 'teapot' : 'pot';
    return this.reply(['thermos', 'goji', next].map((who) => ({ who, clip: 'jelly', meanwhile: true })));
  }

  /** She takes it only from the pan; once she has got it, she loves everybody. */
  private askForEgg() {
    if (this.find('hearts').active) return this.reply({ who: 'mother', mood: 'laughing', clip: 'jump' });
    const next = this.find('friedEgg').active ? ['friedEgg'] : ['egg', 'pan'];
    return this.reply([...next.map((who) => ({ who, clip: 'jelly', meanwhile: true })), { who: 'mother', mood: 'angry', clip: 'shake' }]);
  }

  private showDkItem() {
    showOnly(this.find('icon'), this.gamestep);
    void this.perform([
      { who: 'dkNode', from: {}, sound: 'lv810_snore', meanwhile: true },
      { who: 'icon', from: { y: -80 } },
    ]);
  }
  private thank(i: number) {
    const line = leveltextdata[i === gifts.length - 1 ? READY : i];
    return this.say(line?.by ?? null, line);
  }
  /** He changes clothes in a booth of light. As long as that takes, he wants nothing. */
  private async flashGolden(worn: Gift['worn']) {
    await this.perform([
      { who: 'dkNode', clip: 'jelly', sound: 'lv810_useTool', meanwhile: true },
      { who: 'dkNode', clip: 'fadeOut' },
      { who: 'booth', clip: 'opens', sound: 'lv306_curtain', meanwhile: true },
      { who: 'goldenFlashNode', from: {} },
    ]);
    // A jump would bring 豆豆 back while he still digs in the sofa.
    const jumps = ['pig', 'boy'].filter((who) => this.find(who).active).map((who) => ({ who, clip: 'jump', meanwhile: true }));
    if (!this.isLost) await this.perform([{ who: 'father', mood: 'happy' }, ...jumps, ...worn, { wait: 1 }]);
    await this.clip('goldenFlashNode', 'fadeOut');
  }
  private async gameNext() {
    if (this.isLost) return;
    this.gamestep += 1;
    if (this.gamestep === gifts.length) return this.gameEnd();
    this.find('father').the(Figure).mood = 'asleep';
    for (const [i, { name }] of gifts.entries()) Object.assign(this.find(name).get(Draggable) ?? {}, this.reach(i));
    this.showDkItem();
  }

  /** All look at the calendar, and he goes back to where he came from. */
  private async gameEnd() {
    for (const figure of this.node.all(Figure)) if (figure.mood !== 'asleep') figure.watches = this.find('calendar');
    await this.perform([
      { who: 'calendar', clip: 'beat', meanwhile: true },
      { who: 'father', mood: 'shocked', wait: 0.8 },
    ]);
    await this.blackout();
    await this.perform([
      { who: 'end', shown: true },
      { who: 'sleeper', clip: 'jelly', sound: 'lv810_snore' },
    ]);
    await this.finale({ on: 'poster', cast: 'all', lasts: 2 });
    this.win();
  }
  private async fail() {
    const father = this.find('father').the(Figure);
    this.isLost = true;
    this.decide('lost');
    this.stir('wrong', 'result');
    this.sound('lv_106_err');
    if (this.find('dkNode').active) void this.perform({ who: 'dkNode', clip: 'popOut', sound: 'lv306_1_3' });
    await this.perform([
      { who: 'mother', mood: 'shocked', meanwhile: true },
      { who: 'cry', shown: false },
      { who: 'boy', mood: 'laughing', ...(this.find('boy').active && { clip: 'jump' }), meanwhile: true },
      { who: 'dog', clip: 'jump', meanwhile: true },
      // There is only one pair, wherever it was.
      { who: 'trousers', shown: false },
      { who: 'basket/leg', shown: false },
      ...(father.look.dyes === TROUSERS.dyes ? [{ who: 'father', wears: SHIRT }] : []),
      { who: 'trousersOnHead', clip: 'popIn', meanwhile: true },
      { who: 'father', mood: 'dizzy', says: leveltextdata[WRONG] },
    ]);
    this.lose();
  }
}
