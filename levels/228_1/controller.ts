import { type Bubble, game, link, type Node, PageView, type Picture, register, Sprite, tween } from 'engine';
import { TuneClock } from 'kits/clock/TuneClock';
import { pullsWith } from 'kits/find/PullsThrough';
import { type Answers, StoryLevel } from 'kits/story/StoryLevel';
import { LETTER, words } from './drawings';
import { Item_228_1 } from './Item_228_1';
import { lines } from './lines';
import { answers, faints, feels, startles, wrongTries } from './reactions';
import { filledAt, sungAt } from './songs';

/** The line of a picture: with a gap, whole, and as it is sung. */
interface WordData_228 {
  readonly word_1: Picture;
  readonly word_2: Picture;
  readonly word_3: Picture;
  /** Seconds that the singing takes. */
  readonly durTime: number;
}
/** What completes each picture. */
const SCENES = [[111], [210, 211], [310], [410, 411, 412, 413]] as const;
/** The buttons of the remote control. */
const KEYS = [211, 310, 413];
/** So many pieces of each list are there from the start. */
const [ROLES, PROPS] = [2, 3];

/** Everybody has fallen out of a song. Put back, they make it worse. */
export class LC_228_1 extends StoryLevel {
  scenes = link(PageView);
  layout_role = link();
  layout_prop = link();
  word_1 = link(Sprite);
  word_2 = link(Sprite);
  word_3 = link(Sprite);
  qiangge = link();
  ykq = link();
  ghostWoman = link();
  guishou_ani = link();
  readonly wordDataArr: readonly WordData_228[] = words.map(([word_1, word_2, word_3]) => ({ word_1, word_2, word_3, durTime: 2.8 }));
  readonly scenesCompState = [false, false, false, false];
  readonly compEventIdArr: number[] = [];
  override wrongTries: Answers = wrongTries;
  private guideHideItem: readonly Node[] = [];
  private guideState = 0;
  /** Goes with the music while a line is sung. */
  private song: TuneClock | null = null;
  /** What she and he have to say to each other: the finished picture would cover it. */
  private scare: Promise<unknown> = Promise.resolve();

  override play() {
    const items = this.node.all(Item_228_1);
    const others = [...items.map(({ targetNode }) => targetNode), this.word_1.node];
    // Somebody cries for it, but no button helps against her.
    const screen = [this.find('television'), this.ghostWoman];
    for (const item of items) {
      item.belongsTo(KEYS.includes(item.eventId) ? [...others, ...screen] : others, this.compEventIdArr);
      this.onMiss(item.node, (place) => {
        const missing = item.lacks(this.compEventIdArr);
        // It is just as clear whom it is for while only their gap is there.
        const isForGap = items.some(({ eventId, targetNode }) => targetNode === place && missing.includes(eventId));
        if (isForGap || item.isAt(place)) this.callFor(items, missing);
        this.leaveIdlePage(items);
      });
      this.onTap(item.node, () => this.leaveIdlePage(items));
    }
    // Whoever taps a question mark sees which piece would fit: it hops in its list.
    for (const item of items) {
      this.onTap(item.targetNode, () => {
        void item.hops();
        this.leaveIdlePage(items);
      });
    }
    this.onTap(this.word_1.node, () => {
      this.pointAtWord(items);
      this.leaveIdlePage(items);
    });
    // A swipe over the line turns the picture above it.
    pullsWith(this.word_1.node, this.scenes.node);
    this.node.on('onCompOne', this.onCompOne, this);
    this.scenes.node.on('page-turning', this.onPageViewTurning, this);
    this.loadWords();
    this.onStart();
  }
  private has(...ids: readonly number[]): boolean {
    return ids.every((id) => this.compEventIdArr.includes(id));
  }

  /** A swipe may have turned to a picture for which there is no piece yet, or none any more: whoever tries something there is brought to one that can be filled. */
  private leaveIdlePage(items: readonly Item_228_1[]): void {
    const page = this.scenes.pages[this.scenes.page];
    const isOfUse = items.some((item) => item.node.active && item.targetNode.parent === page && !item.lacks(this.compEventIdArr).length);
    if (!isOfUse && this.input.isOpen) void this.onTurnToScane(this.scenesCompState.indexOf(false));
  }

  /** Those who have to be there first hop in their list, and so do their gaps; then a hand shows the first of them. */
  private callFor(items: readonly Item_228_1[], ids: readonly number[]): void {
    const called = items.filter(({ eventId }) => ids.includes(eventId));
    for (const item of called) void item.hops();
    const [first] = called;
    const isHere = first?.targetNode.parent === this.scenes.pages[this.scenes.page];
    if (first && isHere && this.guideState === 3) this.guide(first.node, { to: first.targetNode, after: 0.8 });
  }

  /** The missing word is a thing in the list; once it is in the picture, all else that the line waits for shows itself. */
  private pointAtWord(items: readonly Item_228_1[]): void {
    const page = this.scenes.pages[this.scenes.page];
    const left = items.filter(({ node, targetNode }) => node.active && targetNode.parent === page);
    const word = left.find(({ isFor }) => isFor.some(({ name }) => name === 'song'));
    if (left.length) void this.clip(this.word_1.node, 'jelly');
    for (const item of word ? [word] : left) void item.hops();
  }

  private onStart(): void {
    this.guideHideItem = [...this.layout_role.children.slice(ROLES), ...this.layout_prop.children.slice(PROPS)];
    for (const item of this.guideHideItem) item.active = false;
    this.showMove();
  }
  /** Two steps; whoever does something else first is not kept from it. */
  private goOnGuiding(): void {
    if (this.guideState === 0 && this.has(100)) {
      this.guideState = 1;
      this.hideGuide();
    }
    if (this.guideState !== 1 || !this.has(100, 101)) return;
    this.guideState = 2;
    this.showMove();
  }
  /** Both steps belong to the first picture: over another one the hand would show what is wrong there. */
  private showMove(): void {
    this.hideGuide();
    if (this.scenes.page > 0) return;
    if (this.guideState === 0) this.guide('item_role_100', { to: 'place100', after: 0.6, until: 'told' });
    if (this.guideState === 2) this.guide('item_prop_110', { to: 'place110', until: 'told' });
  }
  private onGuideEnd(): void {
    this.hideGuide();
    this.guideState = 3;
  }
  /** The remote control has burst, and its buttons rain into the lists. */
  private bringAll(): void {
    for (const item of this.guideHideItem) {
      Object.assign(item, { active: true, opacity: 0 });
      tween(item).to(1, { opacity: 255 });
    }
  }

  private onCompOne({ data: id, stop }: Bubble<number>): void {
    stop();
    this.compEventIdArr.push(id);
    if (id === 110) this.onGuideEnd();
    this.goOnGuiding();
    const scene = SCENES.findIndex((ids) => ids.some((one) => one === id) && this.has(...ids));
    if (scene >= 0) void this.onCompScene(scene);
    else if (id === 110) void this.playAni_110();
    else if (id === 100 && this.ghostWoman.active) this.scare = this.perform([...faints, { who: 'qiange_xiadao', says: lines.falls }]);
    else void this.perform(answers[id] ?? []);
  }

  /** First a hand that feels for the remote control, then she who wants it. */
  private async playAni_110() {
    const open = this.input.close();
    const hand = this.guishou_ani;
    hand.active = true;
    this.sound('228-ghost');
    void this.perform(feels);
    tween(hand).repeat(3, (t) => t.by(0.3, { angle: 4 }).by(0.3, { angle: -4 }));
    await tween(hand).by(1.8, { x: -116, y: 33 }).done;
    game.audio.stopEffects();
    this.sound('228-fear');
    open();
    hand.active = false;
    this.ghostWoman.active = true;
    if (this.has(100)) void this.perform(faints);
    if (this.has(101)) void this.perform(startles);
    // She is heard out first, and he has to get his breath back.
    this.scare = this.talk([['ghostWoman', lines.remote], ...(this.has(100) ? [['qiange_xiadao', lines.falls] as const] : [])]);
    await this.flies();
    this.bringAll();
  }
  private async flies() {
    const remote = this.ykq;
    remote.active = true;
    tween(remote).to(2, { angle: -540, x: remote.x + 75 });
    await tween(remote).by(1.2, { y: 290 }, 'quadOut').by(0.8, { y: -540 }, 'quadIn').done;
    this.sound('228-bump');
    remote.active = false;
  }

  private async onCompScene(index: number) {
    this.scenesCompState[index] = true;
    const isWhole = this.scenesCompState.every(Boolean);
    const open = this.input.close();
    if (isWhole) this.decide('won');
    if (index === 0) await this.scare;
    void this.hush();
    const comp = this.scenes.pages[index]?.at('comp');
    if (comp) await tween(Object.assign(comp, { active: true, opacity: 0, scale: 0 })).to(0.5, { scale: 1, opacity: 255 }, 'backOut').done;
    await this.sing(index);
    if (isWhole) return this.onSucc();
    open();
    await this.onTurnToScane(this.scenesCompState.indexOf(false));
  }
  /** The missing word comes into the line, and then all of it is sung. */
  private async sing(index: number) {
    const { durTime } = this.wordDataArr[index] as WordData_228;
    tween(this.word_1.node).to(1, { opacity: 0 });
    tween(this.word_2.node).to(1, { opacity: 255 });
    void this.clip(`word${index + 1}`, 'comes');
    await this.wait(1.2);
    const song = this.find(`song${index + 1}`);
    song.active = true;
    this.song = song.the(TuneClock);
    await this.wait(0.8 + durTime);
    this.song = null;
    this.word_3.fillRange = 1;
    for (const node of [song, this.find('ball')]) node.active = false;
  }
  override update(): void {
    if (!this.song) return;
    const share = this.song.place / (this.wordDataArr[this.scenes.page]?.durTime ?? 1);
    const { at, done } = sungAt(share);
    this.word_3.fillRange = filledAt(share);
    Object.assign(this.find('ball'), { active: share < 1, x: (at - 3) * LETTER, y: 62 + 26 * Math.sin(done * Math.PI) });
  }

  /** A finger has turned the page, or the level. */
  private onPageViewTurning(): void {
    this.sound('228-turning');
    this.loadWords();
    if (this.guideState < 3) this.showMove();
  }
  private async onTurnToScane(index: number) {
    await this.scenes.turnTo(index, 0.5);
  }
  private loadWords(): void {
    const { page } = this.scenes;
    const isComplete = this.scenesCompState[page];
    const data = this.wordDataArr[page] as WordData_228;
    for (const look of ['word_1', 'word_2', 'word_3'] as const) this[look].picture = data[look];
    this.word_1.node.opacity = isComplete ? 0 : 255;
    this.word_2.node.opacity = isComplete ? 255 : 0;
    this.word_3.fillRange = isComplete ? 1 : 0;
  }

  private async onSucc() {
    await this.poster('end', { sound: '228-snore' });
    this.win();
  }
}
register({ LC_228_1 });
