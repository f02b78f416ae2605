import { type Bubble, link, middle, type Node, PageView, register, type Touch } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { SOFTLY } from 'kits/story/Speech';
import { type Answers, StoryLevel } from 'kits/story/StoryLevel';
import { asides, ENOUGH, farewells, greetings, ICONS, jobs, pageOf, TOOLS } from './jobs';

/** Canvas units from the middle of the mud to that of the cloth. */
const RUBS = 70;

/** Three ladies of the court look for work. The emperor comes by on each page, with fewer servants. */
export class LevelCtrl_316_14 extends StoryLevel {
  override manner = SOFTLY;
  override asides = asides;
  pageView = link(PageView);
  /** Finds, page by page. */
  readonly findNums = [0, 0, 0];
  readonly startDialogPlayed = [false, false, false];

  override wrongTries: Answers = {
    ...Object.fromEntries(ICONS.map((id) => [`tubiao_${id}`, [[() => this.pointsTo(pageOf(id))]]])),
    // As long as the sign has to be wiped, a cloth lies ready beside it.
    tubiao_32: [[() => (this.pageView.page === 0 && this.find('handkerchief').active ? this.showsWhere('handkerchief') : this.pointsTo(pageOf(32)))]],
    ...Object.fromEntries(Object.entries(TOOLS).map(([tool, place]) => [tool, [[() => this.showsWhere(place)]]])),
    any: [[() => this.perform({ who: this.lady, strikes: 'shrug', clip: 'shake' })]],
  };

  override play() {
    this.pageView.node.on('page-turning', () => this.greets(), this);
    this.onDrop('bottomScrollView', (_, icon) => this.found(Number(icon.name.replace('tubiao_', ''))));
    this.onDrop('handkerchief', () => this.wipes());
    this.rubs();
    // A finger that rubs at the mud, or pulls at the wallpaper, without the tool for that turns no page.
    for (const [tool, place] of Object.entries(TOOLS)) {
      this.find(place).on('touchStart', ({ notes }: Touch) => Object.assign(notes, { scrolls: this.find(tool).isActiveInTree }), this);
    }
    this.onDrop('hammer', () => this.hits());
    this.onDrop('zuozi', () => this.found(25));
    // The leaf comes to the monkey, or the monkey to the leaf.
    for (const one of ['goldLeaf', 'monkeyCard']) this.onDrop(one, () => this.buys());
    this.onDrop('goldMulberry', () => this.found(35));
    this.greets();
    this.guide('tubiao_12', { to: 'role_1' });
  }
  /** Each of them says once what she wants. One can play, and turn the page, meanwhile. */
  private greets(): void {
    const { page } = this.pageView;
    if (this.startDialogPlayed[page]) return;
    this.startDialogPlayed[page] = true;
    void this.say(`role_${page + 1}`, greetings[page]);
  }

  protected override get unfinished(): readonly Node[] {
    return this.findNums.flatMap((finds, i) => (finds < ENOUGH ? this.find(`role_${i + 1}`) : []));
  }
  private get lady(): string {
    return `role_${this.pageView.page + 1}`;
  }
  /** That is for another lady: she shakes her head, and shows which way the page turns. */
  private pointsTo(page: number): Promise<void> {
    const who = this.lady;
    this.peek([this.find(`role_${page + 1}`)]);
    return this.perform([
      { who, facing: page < this.pageView.page ? 'left' : 'right', strikes: 'point', clip: 'shake' },
      { who, facing: 'right' },
    ]);
  }

  /** It is not for her, but for something beside her. */
  private showsWhere(place: string): Promise<void> {
    const who = this.lady;
    return this.perform([
      { who: place, clip: 'beat', meanwhile: true },
      { who, facing: this.find(place).x < this.find(who).x ? 'left' : 'right', strikes: 'point', clip: 'shake' },
      { who, facing: 'right' },
    ]);
  }

  /** A find counts for the page that owns it. */
  private async found(id: number): Promise<void> {
    const page = pageOf(id);
    const count = (this.findNums[page] ?? 0) + 1;
    this.findNums[page] = count;
    const isLast = this.findNums.every((finds) => finds >= ENOUGH);
    if (isLast) this.decide('won');
    const open = this.input.close();
    if (count >= ENOUGH) this.stays(page);
    const { does = [], says } = jobs[id] ?? {};
    await this.perform(does);
    if (says) await this.say(`role_${page + 1}`, says);
    if (count >= ENOUGH) await this.finishes(page);
    else if (this.find('fin_1').active) void this.perform({ who: 'fin_1', clip: 'fadeOut' });
    open();
    if (isLast) await this.ends();
  }
  /** Whoever turns the page at once would miss the emperor. It turns by itself when he has left. */
  private stays(page: number): void {
    this.pageView.enabled = false;
    if (this.pageView.position !== page) void this.pageView.turnTo(page);
  }
  private async finishes(page: number): Promise<void> {
    const no = page + 1;
    // Whoever has just been told off is there already.
    if (!this.find(`fin_${no}`).active)
      await this.perform({ who: `fin_${no}`, shown: true, from: no === 2 ? { y: -60 } : { x: 227 }, sound: 'lv316_step' });
    // Whatever she has done last: he has brought his gong.
    if (no === 1) await this.perform({ who: 'fine', clip: 'popIn', sound: 'lv316_findS_2' });
    await this.perform([
      { who: `emperor_${no}`, says: farewells[page] },
      { who: `fin_${no}`, clip: 'fadeOut', meanwhile: true },
      { who: `dd_${no}`, clip: 'popIn', sound: 'lv316_successS', wait: 0.7 },
    ]);
    this.pageView.enabled = true;
    const next = [page + 1, page + 2].map((i) => i % 3).find((i) => (this.findNums[i] ?? 0) < ENOUGH);
    if (next !== undefined) await this.pageView.turnTo(next);
  }

  /** Whoever rubs right across the mud has wiped it, wherever the finger is lifted in the end. On its way to her the cloth only brushes past. */
  private rubs(): void {
    const [cloth, mud] = [this.find('handkerchief'), this.find('xue')];
    let carried = cloth;
    cloth.on('lifted', ({ data }: Bubble<Node>) => (carried = data), this);
    cloth.the(Draggable).isEager = () => {
      const [at, to] = [middle(carried.worldBox()), middle(mud.worldBox())];
      return Math.hypot(at.x - to.x, at.y - to.y) < RUBS;
    };
  }
  /** It wipes in zigzags, and the mud goes along its way. */
  private async wipes(): Promise<void> {
    const cloth = this.find('handkerchief');
    const { x, y } = this.find('roadSign');
    Object.assign(cloth, { x, y: y + 40, active: true });
    await this.input.during(
      this.perform([
        { who: cloth, clip: 'wipes', sound: 'lv316_brush', meanwhile: true },
        { who: 'xue', to: { opacity: 0 }, seconds: 1.4 },
        { who: cloth, shown: false },
      ]),
    );
    await this.found(15);
  }
  private async hits(): Promise<void> {
    await this.perform([
      { who: 'bulge', clip: 'shake', sound: 'lv316_hammer' },
      { who: 'bulge', shown: false },
      { who: 'wall', clip: 'popIn', sound: 'lv316_plank' },
      { who: 'zuozi', clip: 'popIn' },
    ]);
  }
  /** The monkey closes his fist. */
  private async buys(): Promise<void> {
    await this.perform([
      { who: 'goldLeaf', shown: false },
      { who: 'monkeyCard', clip: 'shake', sound: 'lv316_findS_2' },
      { who: 'monkeyCard', clip: 'popOut' },
      { who: 'goldMulberry', clip: 'popIn' },
    ]);
  }

  private async ends(): Promise<void> {
    await this.poster('end', { sound: 'lv316_successS' });
    this.win();
  }
}
register({ '316_14_LevelCtrl': LevelCtrl_316_14 });
