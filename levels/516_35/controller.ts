import { Figure } from 'art/components';
import { distance, type EasingName, link, type Node, type Point, register, stopTweens, type Touch, tween } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { isInside } from 'kits/drag/hits';
import type { Reaction } from 'kits/story/cues';
import { showOnly } from 'kits/story/looks';
import { type Answers, StoryLevel } from 'kits/story/StoryLevel';
import { AudioManager, RandomUtils } from 'services';
import { leveltextdata } from './lines';
import { NameRow } from './NameRow';
import { catNamedata, type Entry, isCat } from './register';

/** Units a second. */
const HAND = 500;
/** The chalk's tip lies on the box of a row. */
const BOX = 104;
const CATS = catNamedata.filter(isCat);

/** A mouse calls the roll of six cats. Whoever answers gets a tick, and behind their backs the larder empties. */
export class lv516_35_LevelCtrl extends StoryLevel {
  names = link();
  hand = link();
  override wrongTries: Answers = {
    teacher: [{ who: 'teacher', mood: 'stuffed', clip: 'jelly', sound: '300_ef_eatL' }],
    ...Object.fromEntries(CATS.map((cat) => [cat.id, [this.ignores(cat, 'lv516_35_hiss')]])),
  };
  /** She has the register, and all are to be called from it. */
  override asides: Answers = {
    teacher: [
      [
        { who: 'teacher', clip: 'jelly', meanwhile: true },
        { who: 'names', clip: 'beat' },
      ],
    ],
  };
  /** Whose name was called last. */
  private curIdx = -1;
  private isHandMoving = false;
  /** Called while the chalk was still busy with another one, or while a name changed. */
  private waiting: NameRow[] = [];
  /** Where the paw rests, below its desk. */
  private home: Point = { x: 0, y: 0 };
  private readonly itemdata = new Set<number>();
  gamestep = 0;

  override play() {
    this.home = this.hand.position;
    for (const { node } of this.rows) {
      this.onTap(node, () => this.onSelectNameNode(node.the(NameRow)));
      // Lifted beside the name, the finger ends in a cancel.
      node.on('touchCancel', (touch: Touch) => this.brings(node.the(NameRow), touch), this);
      node.on('renamed', () => this.onRenamed(node.the(NameRow)), this);
    }
    for (const sign of ['gudie1', 'chalk']) this.onTap(sign, (touch) => this.calls(touch));
    for (const cat of CATS) {
      const { id, wants } = cat;
      this.onTap(`cats/${id}`, () => this.perform(this.ignores(cat, 'lv516_35_m2')));
      this.find(`cats/${id}`).on('touchCancel', (touch: Touch) => this.enrols(id, touch), this);
      if (wants) this.serve(id, wants);
    }
  }
  /** The hand invites nobody to call who had better stay away. */
  protected override useful() {
    return this.curIdx < 0 ? this.rows.flatMap(({ entry, node }) => (isCat(entry) ? node : [])) : [];
  }
  private get rows(): readonly NameRow[] {
    return this.names.all(NameRow);
  }
  private isSelected(row: NameRow): boolean {
    return row.entry.id === this.curIdx && !this.isHandMoving;
  }

  /** A cat does nothing before its name is called, that one on the register, or before it has what it listens for. */
  private ignores({ id, wants }: Entry, sound: string): Reaction {
    const isHungry = (): boolean => id === this.curIdx && !this.itemdata.has(id);
    return [
      { who: `cats/${id}`, clip: 'shake', sound, meanwhile: true },
      () => this.clip(this.find(wants && isHungry() ? wants : `names/${id}`), 'beat'),
    ];
  }
  /** Only who has just been called, and has not come, is interested in food. */
  private serve(id: number, food: string): void {
    this.find(food).the(Draggable).accepts = ({ name }) => id === this.curIdx && name === `${id}`;
    // Whoever only rustles with it sees who pricks up his ears.
    this.onTap(food, () => {
      // After its call only the way there is missing.
      if (id === this.curIdx) this.guide(food, { to: `cats/${id}`, thenPanel: false });
      return this.reply({ who: `cats/${id}`, clip: 'shake', sound: 'lv516_35_m2' });
    });
    void this.dropped(food).then(() => {
      this.itemdata.add(id);
      this.sound('lv306_16_2');
      this.playCatanim(id);
      const row = this.rows[id];
      // If the hand is still on its way, the name is called when it is there.
      if (row && !this.isHandMoving) void this.onCallName(row);
    });
  }

  /** Whoever pulls the chalk to a name calls it; a mere tap on what only tells to call sees where the names are. */
  private calls({ point }: Touch): unknown {
    const row = this.rows.find(({ node }) => isInside(node, point));
    return row ? this.onSelectNameNode(row) : this.clip(this.names, 'beat');
  }
  /** Whoever pulls a name to its cat calls it, too. */
  private brings(row: NameRow, { point, state }: Touch): void {
    const isThere = isCat(row.entry) && isInside(this.find(`cats/${row.entry.id}`), point);
    if (isThere && state === 'lifted' && this.input.isOpen) void this.onSelectNameNode(row);
  }
  /** So does whoever pulls a cat to its name. */
  private enrols(id: number, { point, state }: Touch): void {
    const row = this.rows[id];
    if (row && state === 'lifted' && this.input.isOpen && isInside(row.node, point)) void this.onSelectNameNode(row);
  }
  private onRenamed(row: NameRow): void {
    if (this.isSelected(row)) void this.onCallName(row);
    else if (!this.isHandMoving) this.goOn();
  }
  private async onSelectNameNode(row: NameRow) {
    if (row.tick.active) return void this.clip(row.tick, 'beat');
    if (row.isDone) return;
    // One name after the other.
    if (this.isHandMoving || this.rows.some(({ isChangeName }) => isChangeName)) {
      if (row.entry.id === this.curIdx) return;
      void this.clip(row.node, isCat(row.entry) ? 'beat' : 'shake');
      if (isCat(row.entry) && !this.waiting.includes(row)) this.waiting.push(row);
      return;
    }
    this.find('gudie1').active = false;
    if (this.curIdx < 0 && isCat(row.entry)) this.showSlide();
    this.curIdx = row.entry.id;
    for (const one of this.rows) one.isSelected = false;
    this.isHandMoving = true;
    await this.moveHand({ x: this.names.x + BOX, y: this.names.y + row.node.y });
    this.isHandMoving = false;
    row.isSelected = true;
    await this.onCallName(row);
  }
  private moveHand(to: Point, ease: EasingName = 'quadOut'): Promise<void> {
    stopTweens(this.hand);
    return tween(this.hand).to(distance(to, this.hand) / HAND, to, ease).done;
  }
  /** A finger slides over a name that is still misspelt. */
  private showSlide(): void {
    const row = this.rows.findLast(({ isTrue }) => !isTrue);
    if (!row) return;
    for (const name of ['gudieStart', 'gudieEnd']) this.find(name).y = this.names.y + row.node.y;
    this.guide('gudieStart', { to: 'gudieEnd', hint: 'gudiehint' });
  }

  private async onCallName(row: NameRow) {
    const { id } = row.entry;
    if (!isCat(row.entry)) return this.dismiss(id);
    const isHeard = row.isTrue && (!row.entry.wants || this.itemdata.has(id));
    if (!isHeard) {
      void this.perform({ who: 'teacher', mood: 'angry', clip: 'shake', says: leveltextdata[id as 0] });
      this.goOn();
      return;
    }
    if (row.isDone) return;
    row.isDone = true;
    this.gamestep += 1;
    const isLast = this.gamestep === CATS.length;
    if (isLast) this.decide('won');
    if (!row.entry.wants) {
      void this.perform({ who: 'teacher', mood: 'smug', says: leveltextdata[(8 + id) as 8] });
      this.playCatanim(id);
    }
    void this.sneakOff(this.gamestep - 1);
    await this.onCheckNameNode(row);
    await this.wait(2);
    if (isLast) return this.gameEnd();
    showOnly(this.looksOf(id), 'rest');
    void this.clip(this.looksOf(id), 'jelly');
  }
  private looksOf(id: number): Node {
    return this.find(`cats/${id}`).at('looks');
  }
  private playCatanim(id: number): void {
    showOnly(this.looksOf(id), 'answers');
    void this.clip(this.looksOf(id), 'jelly');
    if (id !== 3) void AudioManager.playEffect(`lv516_35_m${RandomUtils.getRandomInt(1, 3)}`);
  }
  private async onCheckNameNode(row: NameRow) {
    this.isHandMoving = true;
    this.sound('lv516_35_chalk');
    await this.clip(this.hand.at('paw'), 'nod');
    this.isHandMoving = false;
    row.tick.active = true;
    row.isSelected = false;
    void this.clip(row.tick, 'popIn');
    void this.moveHand(this.home, 'quadIn');
    this.goOn();
  }
  private goOn(): void {
    const next = this.waiting.shift();
    if (next?.isDone) this.goOn();
    else if (next) void this.onSelectNameNode(next);
  }
  /** Behind the pupils' backs. */
  private async sneakOff(no: number) {
    this.sound('lv516_35_squeak');
    await this.perform({ who: `caravan/${no}`, to: { x: -520 }, seconds: 4.5 });
  }

  /** He really comes, and nobody has ever seen cats as fast. */
  private async dismiss(id: number) {
    const isDog = id === 6;
    this.decide('lost');
    await this.perform({ who: 'teacher', mood: 'puzzled', says: leveltextdata[id as 6] });
    await this.wait(0.5);
    showOnly(this.find('visitors'), isDog ? 'dog' : 'vet');
    this.find('visitors').active = true;
    void this.perform([{ who: 'visitors', from: { x: 300 }, sound: isDog ? 'lv516_35_dog' : 'lv516_35_hiss' }]);
    for (const cat of this.find('cats').all(Figure)) Object.assign(cat, { mood: 'shocked', move: 'shiver' });
    await this.perform({ who: 'teacher', mood: 'shocked', says: leveltextdata[isDog ? 11 : 12] });
    const cats = CATS.map(({ id }) => this.looksOf(id));
    await Promise.all(cats.map((who) => this.perform({ who, to: { y: who.y + 50, opacity: 0 } })));
    this.lose();
  }

  private async gameEnd() {
    await this.poster('end');
    this.win();
  }
}
register({ lv516_35_LevelCtrl });
