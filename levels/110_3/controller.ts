import { Figure } from 'art/components';
import { game, link, type Node, type Numbers, type Point, type Touch, tween } from 'engine';
import { LevelClock } from 'kits/clock/LevelClock';
import { hasMoved } from 'kits/drag/Draggable';
import { StoryLevel } from 'kits/story/StoryLevel';
import { write } from 'kits/story/write';
import { abdomen_sprite, dressed, faces, foot_sprite, GRANNY, hair_sprite, leg_sprite } from './figures';
import { captions, lines, talkstr, titleStr } from './lines';
import { PLACES, shuffleTurns, type Turn } from './turns';

const LAST = 4;
/** What was tapped is neither of the three. */
const HIDDEN = 3;
const AWAY = 900;
/** What can be tapped only while somebody is asked: the three themselves, and the cloths before them. */
const [HERSELF, CLOTHS] = ['places', ['upperFolds', 'lowerFolds']] as const;
/** Closed, the cloths hang so far from the middle, each to its own side. */
const [handposx, handposy] = [28, 140];
const PARTS = [hair_sprite, leg_sprite, abdomen_sprite, foot_sprite] as const;
/** Who was under the wigs, in the last turn too, and how they take it. */
const UNMASKED = [
  [faces.neighbour, 'love'],
  [faces.girl, 'cheeky'],
  [faces.mother, 'winking'],
] as const;

/** Three grannies behind a cloth; grandpa knows the real one by what she has cost. */
export class LevelCtrl_110_3 extends StoryLevel {
  people_node = link();
  rightnode = link();
  leftnode = link();
  btn_node = link();
  /** Just a cake, until the last turn. */
  btn_click_node = link();
  title_node = link();
  time_node = link(LevelClock);
  successNum = 0;
  isover = false;
  private guardCake = (): void => {};

  override async play() {
    this.time_node.node.on('timeUp', () => this.FailFunc(), this);
    this.guardCake = this.onTap(this.btn_click_node, () => this.say('nv', lines.hands));
    // Nobody may look behind them.
    for (const cloth of CLOTHS) this.onTap(cloth, () => this.clip(this.find(cloth).parent ?? cloth, 'shake'));
    this.onTap('nv', (touch) => this.bring(touch));
    this.find(HERSELF).on('touchMove', this.pull, this);
    this.find(HERSELF).on('touchEnd', ({ notes }: Touch) => notes.isDrag && this.clip(this.rightnode, 'shake'), this);
    this.UpPeopleState();
    await this.say(this.people_node.at(1), lines.challenge);
    for (const turn of shuffleTurns) {
      await this.NextStep(turn);
      const chosen = await this.BtnOnClick(turn);
      if (chosen === HIDDEN) return this.BtnClickNode();
      if (chosen !== turn.rightIndex) return this.FailFunc(turn.posList.indexOf(chosen));
      await this.say(this.people_node.at(1), talkstr[this.successNum]);
      this.successNum += 1;
    }
  }
  /** Like `wait`, but nothing comes after it once the game is over. */
  private async pause(seconds: number): Promise<void> {
    await this.wait(seconds);
    if (this.isover) await new Promise(() => {});
  }

  private async NextStep(turn: Turn) {
    await this.pause(1);
    this.HeadTween(handposx);
    await this.pause(0.5);
    if (this.successNum === 0) void this.say(this.rightnode, lines.which);
    this.UpPeopleState();
    this.PeopleTween(turn);
    await this.pause(3);
    await this.ShowTitle();
    this.HeadTweenFunc(turn);
    await this.pause(0.5);
  }
  /** Each turn shows more of what they wear; in the last one all are the same. */
  private UpPeopleState() {
    const isLast = this.successNum === LAST;
    for (const [e, look] of [faces.neighbour, GRANNY, faces.mother].entries()) {
      const parts = PARTS.slice(0, this.successNum + 1).map((part) => part[isLast ? 1 : e]);
      this.people_node.at(e).the(Figure).who = dressed(isLast ? GRANNY : look, parts);
    }
  }
  /** To the middle and to their new places, twice, so that nobody can follow. */
  private PeopleTween({ posList }: Turn) {
    for (const [e, who] of this.people_node.children.entries()) {
      who.x = PLACES[e] ?? 0;
      const x = PLACES[posList[e] ?? 0] ?? 0;
      tween(who).repeat(2, (t) => t.to(0.5, { x: PLACES[1] }).to(0.5, { x }));
    }
    void this.perform([0, 1, 2, 3].map(() => ({ who: this.rightnode, clip: 'shake', sound: 'lv316_step', wait: 0.5 })));
  }
  /** A line from grandpa's book; it must be kept in mind. */
  private async ShowTitle() {
    const line = titleStr[this.successNum];
    if (!line) return;
    write(this.title_node.at('lable'), line.text.replace('，', '，\n'));
    this.find('nv').the(Figure).talk(2);
    void this.perform({ who: this.title_node, clip: 'popIn', sound: line.clip });
    await this.pause(2);
    this.title_node.active = false;
  }

  /** Closes the cloths, or draws them aside. */
  private HeadTween(x: number) {
    if (x === handposx) {
      this.rightnode.y = handposy;
      this.leftnode.y = -handposy;
    }
    this.slide({ x }, { x: -x });
  }
  /** For a glimpse. */
  private HeadTweenFunc({ opens }: Turn) {
    if (opens) this.slide({ y: handposy + opens[0] }, { y: opens[1] - handposy });
    else this.HeadTween(AWAY);
  }
  private slide(right: Numbers<Node>, left: Numbers<Node>) {
    this.sound('lv306_curtain');
    tween(this.rightnode).to(0.5, right, 'quadOut');
    tween(this.leftnode).to(0.5, left, 'quadOut');
  }

  /** Tells which place was chosen. */
  private async BtnOnClick({ opens }: Turn): Promise<number> {
    this.asks(true);
    const chosen = await Promise.race([this.choose(this.btn_node, captions), this.pointedAt(), ...(opens ? [] : [this.cakeTapped()])]);
    this.btn_node.active = false;
    this.asks(false);
    if (opens) this.HeadTween(AWAY);
    await this.pause(0.5);
    return chosen;
  }
  private asks(isOn: boolean): void {
    for (const one of [HERSELF, ...CLOTHS]) this.find(one).active = isOn;
  }
  private async pointedAt(): Promise<number> {
    const places = [...this.find(HERSELF).children];
    return places.indexOf(await this.tapped(...places));
  }
  /** Of her there may be no more to be seen than her bun, and his flowers are his. */
  override given(answer: Node, to: Point): Node | null {
    // Whoever carries it to the bun behind the cake has found her.
    if (this.btn_click_node.holds(to)) return this.btn_click_node;
    const isHis = game.touches.under(to)?.lineage.includes(this.find('nv'));
    return isHis || this.find(HERSELF).children.some((place) => place.holds(to)) ? answer : super.given(answer, to);
  }
  /** Whoever takes a cloth by its hem pulls at that, and points at nobody. */
  private pull(touch: Touch): void {
    touch.notes.isDrag = hasMoved(touch) && CLOTHS.some((cloth) => this.find(cloth).holds(touch.point));
  }
  /** Whoever pulls him with his flowers to one of them means her, also where the cloth hides her; who only taps him asks what the book says. */
  private bring({ point }: Touch): void {
    const under = game.touches.under(point)?.lineage ?? [];
    if (under.includes(this.btn_node)) return;
    const meant = this.find(HERSELF).children.find((place) => place.holds(point));
    if (meant ? this.countsAsTap(meant) : this.countsAsTapAt(point)) return;
    if (under.includes(this.find('nv'))) this.remind();
  }
  /** He knows it by heart, in lines short enough for the gap beside him. In the last turn it isn't in the book, and something moves behind the cake. */
  private remind(): void {
    const line = titleStr[this.successNum];
    if (!line || !this.find(HERSELF).active) return;
    if (this.successNum === LAST) void this.clip(this.btn_click_node, 'jelly');
    else void this.say('nv', { ...line, text: line.text.replace(/^(..)(.+，)/, '$1\n$2\n') });
  }
  /** Somebody is chewing behind it. */
  private async cakeTapped(): Promise<number> {
    this.guardCake();
    this.find('peep').active = true;
    void this.clip('cake', 'pulse');
    await this.tapped(this.btn_click_node);
    return HIDDEN;
  }

  private async BtnClickNode() {
    this.isover = true;
    this.decide('won');
    await this.perform([
      { who: 'peep', shown: false },
      { who: 'cake', look: 'cut', how: 'jelly', meanwhile: true },
      { who: 'real', clip: 'popIn', sound: 'lv306_findSpot', meanwhile: true },
      ...this.people_node.children.map((who) => ({ who, mood: 'shocked', meanwhile: true }) as const),
      { who: 'real', strikes: 'hush', says: lines.found },
      { who: this.people_node, to: { x: -1000 }, seconds: 1, sound: 'lv316_step' },
    ]);
    await this.SuccessFunc();
  }
  private async SuccessFunc() {
    await this.perform([
      { who: 'nv', shown: false },
      { who: 'real', shown: false },
      { who: 'time', shown: false },
      { who: 'btn_click', to: { x: -22, y: -396 }, seconds: 0, meanwhile: true },
      { who: 'cake', to: { scale: 1.2 }, seconds: 0, meanwhile: true },
      { who: 'success', shown: true, sound: 'lv316_cheer' },
      { who: 'success/grandpa', says: lines.thanks },
    ]);
    await this.finale({ on: ['success/grandpa', 'success/granny', 'btn_click'], fills: 0.92, up: -70, cast: 'all' });
    this.win();
  }
  /** The one at the chosen place shows who she is; if nobody was chosen in time, the cloths go aside for the first. */
  private async FailFunc(e?: number) {
    if (this.isover) return;
    this.isover = true;
    this.decide('lost');
    if (e === undefined) {
      for (const node of [this.btn_node, this.title_node]) node.active = false;
      this.HeadTween(AWAY);
    }
    return this.unmask(e ?? 0);
  }
  private async unmask(e: number) {
    const [look, mood] = UNMASKED[e] ?? [GRANNY, 'angry'];
    const who = this.people_node.at(e);
    if (this.successNum === LAST)
      who.the(Figure).who = dressed(
        look,
        PARTS.map((part) => part[1]),
      );
    await this.perform([
      { who, mood, clip: 'jump', sound: 'lv306_curtain' },
      { wait: 0.8 },
      { who: 'fail', clip: 'popIn', sound: 'lv316_plate_long' },
      { wait: 0.6 },
      { who: 'fail/kitchen/granny', says: lines.lost },
    ]);
    this.lose();
  }
}
