import { type Node, register, Sprite, stopTweens, tween } from 'engine';
import { StandsOut } from 'kits/drag/StandsOut';
import { shuffled } from 'kits/runner/waves';
import type { Reaction } from 'kits/story/cues';
import { showOnly } from 'kits/story/looks';
import { SOFTLY } from 'kits/story/Speech';
import { type Answers, StoryLevel } from 'kits/story/StoryLevel';
import { write } from 'kits/story/write';
import { cards } from './cards';
import { arrests, visitors } from './lines';

type Visitor = (typeof visitors)[number];
type Exchange = Visitor['exchanges'][number];
/** Who has lost his temper so often shows who he is. */
const TOO_MUCH = 2;
const AWAY = 520;

/** Four come in winter coats, and a woman at a ticket window who knows what they can't bear to hear. */
export class LevelCtrl_327_59 extends StoryLevel {
  override manner = SOFTLY;
  /** Their time comes with the last two, after the questions. */
  override asides: Answers = {
    drawer: [[{ who: 'drawer', clip: 'shake', meanwhile: true }, () => this.asksFirst()]],
    curtain: [[{ who: 'curtain', clip: 'wobble', meanwhile: true }, () => this.asksFirst()]],
  };
  /** Neither questions nor a card hide who has not been found out. */
  override timeUp: Reaction = [{ who: 'btns', shown: false }, () => this.switchPopup(0), { who: 'seller', look: 'gasps' }];
  private canShowPopup = false;
  private who = 0;

  override async play() {
    // Nobody has read it while it still comes; then it goes at a tap on either.
    const isRead = (): boolean => this.find('popup').scale === 1;
    this.onTap('computer', () => (this.canShowPopup ? this.switchPopup(isRead() ? 0 : 1) : this.clip('computer', 'beat')));
    this.onTap('popup', () => this.canShowPopup && isRead() && this.switchPopup(0));
    // Whoever takes something to him has to see him.
    this.node.on('lifted', () => this.switchPopup(0), this);
    for (const [who, visitor] of visitors.entries()) {
      this.who = who;
      if (who) await this.input.during(this.arrive(visitor));
      // Whoever wants to read the first card while its man still speaks gets it right after.
      const isEager = !who && (await this.touchedDuring(this.arrive(visitor), 'computer'));
      this.canShowPopup = true;
      if (isEager) this.switchPopup(1);
      else if (!who) await this.readCard();
      const anger = await this.question(visitor);
      this.canShowPopup = false;
      this.switchPopup(0);
      if (anger < TOO_MUCH) return this.dive();
      await this.input.during(this.arrest());
    }
    await this.poster('end');
    this.win();
  }

  private get visitor(): Node {
    return this.find('roles').at(`${this.who}`);
  }
  private get face(): Node {
    return this.visitor.at('role/disguised');
  }

  private async arrive({ arrives }: Visitor) {
    for (const place of ['computer/card', 'popup/card'])
      (this.find(place).get(Sprite) ?? this.find(place).attach(Sprite)).picture = cards[this.who] ?? null;
    const walks = [
      { who: this.face, move: 'walk', facing: 'right', meanwhile: true },
      { who: this.visitor, to: { x: 0 }, seconds: 2, ease: 'sineOut' },
    ] as const;
    // The first one stands there from the beginning.
    await this.perform([
      ...(this.who ? walks : [{ who: this.visitor, to: { x: 0 }, meanwhile: true }]),
      { who: this.face, pose: 'proud', says: arrives },
    ]);
  }
  private async readCard() {
    this.told('点击屏幕查看伪人信息');
    // "The screen" may well be the one under the finger: words and hand stay until it was the right one.
    this.guide('computer', { hint: 'guide', until: 'told' });
    await this.insist('computer');
    this.hideGuide();
  }
  private told(words: string): void {
    write(this.find('guide').at('label'), words);
  }
  private switchPopup(scale: 0 | 1): void {
    const popup = this.find('popup');
    stopTweens(popup);
    tween(popup).to(0.5, { scale }, scale ? 'backOut' : 'backIn');
  }

  private async question({ exchanges, clue }: Visitor): Promise<number> {
    let anger = 0;
    for (const [i, exchange] of exchanges.entries()) {
      const isLast = i === 2;
      const { asks, angry } = await this.ask(exchange, !this.who && !i);
      if (angry && (!anger || isLast)) anger++;
      this.switchPopup(0);
      if (angry) this.sound('300_ef_findS_2');
      // From behind, a hand held out would point at the drawer.
      await this.perform({ who: 'seller', strikes: 'shrug', says: asks });
      await this.answer(angry && !(isLast && anger < TOO_MUCH) ? angry : undefined, exchange);
    }
    if (!clue || !anger) return anger;
    await (this.who === 2 ? this.feed() : this.wrap());
    if (this.who === visitors.length - 1) this.decide(anger + 1 < TOO_MUCH ? 'lost' : 'won');
    await this.perform({ who: this.face, look: 'angry', says: clue });
    return anger + 1;
  }
  /** Three questions in any order. */
  private async ask({ options }: Exchange, isFirst: boolean) {
    const order = shuffled(options);
    if (isFirst) {
      this.told('通过信息来用对话激怒伪人现出原形');
      // Its hand leaves all three to be read, and stays while the card is read and put away.
      this.guide(this.find('btns').at(`${order.findIndex(({ angry }) => angry)}/end`), { hint: 'guide', until: 'told' });
    }
    const chosen =
      order[
        await this.choose(
          'btns',
          order.map(({ asks }) => asks.text),
        )
      ];
    this.hideGuide();
    if (!chosen) throw new Error('No such question');
    return chosen;
  }
  private asksFirst(): Promise<void> | void {
    if (this.find('btns').active) return this.clip('btns', 'beat');
  }
  private async answer(angry: Exchange['calm'] | undefined, { calm, sinks }: Exchange) {
    await this.perform([
      { who: 'seller', look: angry ? 'smirks' : 'doubts' },
      { who: this.face, look: angry ? 'angry' : 'slips', clip: angry ? 'shake' : 'nod', meanwhile: true },
      { who: this.face, ...(angry && sinks), says: angry ?? calm },
      { who: this.face, look: 'calm' },
      { who: 'seller', look: 'calm' },
    ]);
  }

  private async feed() {
    // Open, it has nothing more to offer.
    this.beckon({ drawer: [() => this.find('drawer/shut').active && this.clip('drawer', 'shake')] });
    const stops = [this.visitor.at('role'), 'curtain'].map((who) => this.onTap(who, () => this.clip('drawer', 'shake')));
    this.find('drawer/shut').attach(StandsOut);
    await this.tapped('drawer');
    for (const stop of stops) stop();
    // The card would hide half of what comes out.
    this.switchPopup(0);
    this.sound('300_ef_open_cabinet');
    showOnly(this.find('drawer'), 'open');
    await this.perform({ who: 'ant', clip: 'popIn' });
    const stop = this.onTap('drawer', () => this.clip('ant', 'jump'));
    await this.carried('ant');
    stop();
    await this.perform({ who: this.visitor.at('role/bite'), clip: 'popIn' });
  }
  private async wrap() {
    await this.carried('curtain');
    await this.perform({ who: this.visitor.at('role/wrapped'), clip: 'popIn' });
  }

  private carried(clue: string): Promise<Node> {
    this.onMiss(clue, () => this.perform({ who: 'seller', seems: 'doubts', wait: 1 }));
    this.needs(this.visitor.at('role'), clue);
    return this.dropped(clue, this.visitor.at('role'), CLUE);
  }

  private async arrest() {
    const { visitor } = this;
    const exposed = visitor.at('role/exposed');
    await this.perform([
      { who: 'smoke', clip: 'popIn', sound: 'lv316_smokeS' },
      () => {
        for (const part of visitor.at('role').children) part.active = part === exposed;
      },
      { who: 'smoke', clip: 'fadeOut' },
      { who: exposed, clip: 'tremble', meanwhile: true },
      { who: 'security', to: { x: -AWAY }, seconds: 0 },
      { who: 'security', move: 'walk', facing: 'right', meanwhile: true },
      { who: 'security', to: { x: -210 }, seconds: 1.6 },
      { who: 'security', pose: 'point', says: shuffled(arrests)[0] },
      { who: 'smoke', clip: 'popIn', sound: 'lv316_smokeS' },
      { who: exposed, look: 'lock' },
      { who: 'smoke', clip: 'fadeOut' },
      { wait: 1 },
      { who: 'security', move: 'walk', meanwhile: true },
      { who: 'security', to: { x: AWAY }, seconds: 2, meanwhile: true },
      { who: visitor, to: { x: AWAY + 200 }, seconds: 2 },
      { who: this.find('bench').at(`${this.who}`), clip: 'popIn' },
    ]);
  }
  private async dive() {
    this.decide('lost');
    await this.perform([
      { who: this.face, move: 'walk', facing: 'right', meanwhile: true },
      { who: this.visitor, to: { x: AWAY }, seconds: 2 },
      { who: this.find('left').at(`${this.who}`), clip: 'popIn', sound: '300_ef_waterfade' },
      { who: 'seller', look: 'gasps', wait: 1.5 },
    ]);
    this.lose();
  }
}
const CLUE = {
  isCopied: false,
  liftSound: '300_ef_release',
  hitSound: '300_ef_findS_2',
  missSound: '300_ef_wrongS',
  wobble: [10, -10, 5, -5, 0],
} as const;
register({ LevelCtrl_327_59 });
