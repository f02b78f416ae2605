import type { Node } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { showOnly } from 'kits/story/looks';
import { REST, slotX } from './bag';
import { Bag, EXITS, type Item, isHonest, mateOf, type Taken } from './building';
import { heldLamp } from './goods';
import { lines, more, NOTES } from './lines';
import { LiftStory } from './ride';
import { ARRIVES, FINDS, GAGS, PARTS, SNAPS, TABLE } from './walk';

/** What can be read, and what she says to it. */
const PAGES = { poem: ['poetry', lines.poem], diary: ['diaryPage', lines.diary], clue: ['answer', lines.clue] } as const;
/** Where the lighter lay beside it. */
const CANDLE = 'floor_9/lighter';
/** The narrator's notes stay so long, and her own word comes after so long. */
const [NOTED, LATER] = [2, 0.5];
/** At the stairs called "up" and "down". */
const GHOSTS = ['girlGhostNode', 'girlGhostNode2'] as const;
/** Above these stairs; a part of them hangs beside the place for the thumb. */
const BOARDS = ['upBoard', 'downBoard'] as const;

/** She has slept in a show bed until midnight, and wants to go home from the tenth floor. */
export class LevelCtrl_308_1 extends LiftStory {
  override music = 'lv516_kb';
  override wrongTries = GAGS;
  override asides = TABLE;
  private floor = 10;
  private isFixed = false;
  private readonly bag = new Bag();

  override play(): void {
    this.sends('upFloorBtn', () => this.climb(0));
    this.sends('downFloorBtn', () => this.climb(1));
    for (const [way, ghost] of GHOSTS.entries()) this.sends(ghost, () => this.askWay(way as 0 | 1, ghost));
    for (const floor of Object.keys(EXITS)) {
      for (const call of ['room/lift', floor === '10' ? 'panel' : 'room/panel']) this.sends(`floor_${floor}/${call}`, () => this.callLift());
      for (const [way, board] of BOARDS.entries()) this.sends(`floor_${floor}/${board}`, () => this.climb(way as 0 | 1));
    }
    for (const [touched, item, goes] of [...FINDS, ...PARTS]) {
      // The candle, the handbag and the cabinet stay when they have been emptied.
      this.sends(touched, () => (this.find(goes).active ? this.take(item, this.find(goes)) : this.touchEmpty(touched)));
    }
    for (const thing of Object.keys(GAGS)) this.sends(thing, () => (thing === 'bed' ? this.lieDown() : this.refuse(thing)));
    // The second of two quick taps doesn't empty it unseen.
    this.sends('chest/shut', () => this.input.during(this.perform({ who: 'chest', look: 'open', sound: 'lv316_open_cabinet', wait: 0.4 })));
    for (const kept of this.find('bag').children) if (kept.name !== 'slot') this.onTap(kept, () => this.lookAt(kept.name as Item));
    for (const kept of ['lighter', 'lamp', 'half', 'otherHalf'] as const) this.joins(kept);
    this.followsFinger();
    void this.repair();
    void this.say('mother', more.wakes);
    this.guide('floor_10/poem');
  }

  private async climb(way: 0 | 1): Promise<void> {
    const to = EXITS[this.floor]?.[way] ?? 10;
    // Two floors down is a detour too, but she can't know it there.
    const isTold = this.bag.has('lit') && to > this.floor;
    this.sound('lv308_1_steps');
    await this.input.during(this.blackout());
    void this.hush();
    this.floor = to;
    showOnly(this.find('floors'), `floor_${to}`);
    this.showGhosts();
    void this.perform({ ...ARRIVES[to], meanwhile: true });
    if (to === 10) await this.say('mother', lines.tenth);
    else if (isTold) await this.say('mother', more.detour);
  }
  /** With a light she dares to bar the stairs that are a detour. */
  private showGhosts(): void {
    // The shop's own sign would look out behind hers.
    this.find('floor_10/rule').active = !this.bag.has('lit');
    for (const [way, name] of GHOSTS.entries()) {
      this.find(name).active = this.bag.has('lit') && !isHonest(this.floor, EXITS[this.floor]?.[way]);
      showOnly(this.find(`${name}/sign`), this.floor === 2 ? 'back' : 'detour');
    }
  }
  /** She means it; only where both stairs lead back, her sign says where to, and may be followed. */
  private async askWay(way: 0 | 1, ghost: string): Promise<void> {
    if (this.floor === 2) return this.climb(way);
    await this.perform([
      { who: `${ghost}/sign`, clip: 'jelly', meanwhile: true },
      { who: `${ghost}/girl`, clip: 'shake' },
    ]);
  }

  /** Whoever sleeps says nothing, and goes nowhere. */
  private async lieDown(): Promise<void> {
    void this.hush();
    await this.input.during(this.refuse('bed'));
  }

  private async take(item: Item, thing: Node): Promise<void> {
    if (!thing.active) return;
    const taken = this.bag.take(item);
    if (!taken) return void this.note(NOTES.full);
    this.stir('right', thing);
    await this.input.during(this.pack(item, thing, taken));
    if (item === 'otherHalf') showOnly(this.find('book'), 'shut');
    const now = taken.both ?? item;
    if (now in PAGES) await this.unfold(now as keyof typeof PAGES);
    else if (now === 'lit') await this.shine();
    else if (item === 'half' || item === 'otherHalf') await this.say('mother', lines.half);
  }
  /** Whoever has the lighter can light the candle, but it is no lamp. */
  private async touchEmpty(place: string): Promise<void> {
    if (place !== CANDLE || !this.bag.has('lighter')) return this.clip(place, 'jelly');
    void this.note(NOTES.candle);
    await this.perform({ who: 'candle', look: 'lit', how: 'jelly', sound: 'lv308_1_11' });
  }
  /** Whoever pulls it out of the bag to what it waits for means the same as with a tap there. */
  private joins(kept: Item): void {
    const mates = [...FINDS, ...PARTS].filter(([, item]) => mateOf(item) === kept);
    const icon = this.find(`bag/${kept}`);
    icon.attach(Draggable, {
      onto: [...mates.map(([touched]) => touched), ...(kept === 'lighter' ? [CANDLE] : [])].map((place) => this.find(place)),
      shownAs: icon.at('thing'),
      hits: 'boxes',
      grows: 1.6,
      after: 'back',
      misses: 'home',
      missSound: '',
      isSecret: true,
    });
    this.onDrop(icon, (target) => {
      if (target === this.find(CANDLE)) void this.touchEmpty(CANDLE);
      for (const [touched, item, goes] of mates) if (this.find(touched) === target) void this.take(item, this.find(goes));
    });
    this.onMiss(icon, () => this.lookAt(kept));
  }
  /** It flies into its slot; what belongs together becomes one there. */
  private async pack(item: Item, thing: Node, { slot, both, other }: Taken): Promise<void> {
    const kept = this.find(`bag/${item}`);
    kept.position = thing.placeIn(this.find('bag'));
    thing.active = false;
    await this.perform({ who: kept, shown: true, to: { x: slotX(slot), y: REST }, ease: 'sineInOut' });
    if (!both || !other) return;
    await this.wait(0.3);
    for (const part of [kept, this.find(`bag/${other}`)]) part.active = false;
    Object.assign(this.find(`bag/${both}`), { x: slotX(slot), y: REST });
    await this.perform({ who: `bag/${both}`, clip: 'popIn', sound: both === 'lit' ? 'lv308_1_11' : 'lv316_paper' });
  }
  private async unfold(item: keyof typeof PAGES): Promise<void> {
    const [page, line] = PAGES[item];
    await this.study(page);
    await this.say(this.speaker, line);
  }
  private async shine(): Promise<void> {
    for (const { children } of this.find('floors').children) for (const shade of children) if (shade.name === 'shade') showOnly(shade, 'lamplit');
    this.showGhosts();
    const ghost = this.find('girlGhostNode').active ? 'girlGhostNode' : 'girlGhostNode2';
    await this.perform([
      { who: 'mother', mood: 'happy', pose: 'offer', wears: { hold: { R: heldLamp } }, meanwhile: true },
      { who: ghost, clip: 'fadeIn', meanwhile: true },
      { who: `${ghost}/girl`, says: lines.ghost },
    ]);
  }

  private async lookAt(item: Item): Promise<void> {
    if (item in PAGES) await this.unfold(item as keyof typeof PAGES);
    else if (item in NOTES) await this.note(NOTES[item as keyof typeof NOTES]);
  }
  private note(text: string): Promise<unknown> {
    return this.say(null, { text, seconds: NOTED }, { alone: false });
  }

  private async callLift(): Promise<void> {
    if (this.isFixed && this.floor === 10) return this.bag.has('clue') ? this.enter() : void (await this.say('mother', more.noList));
    const [note, line] = this.floor === 10 ? [NOTES.broken, lines.broken] : [NOTES.dead, lines.dead];
    void this.note(note);
    // She has what it takes.
    if (this.floor === 10 && this.bag.has('toolbox')) void this.clip('case', 'beat');
    await this.perform([{ who: 'mother', mood: 'angry', pose: 'hips', wait: LATER }, () => this.say('mother', line, { alone: false })]);
  }
  private async repair(): Promise<void> {
    // On all other floors nothing is broken.
    const dead = Object.keys(EXITS).flatMap((no) => (no === '10' ? [] : ['lift', 'panel'].map((part) => this.find(`floor_${no}/room/${part}`))));
    this.find('case/grip').on('touchStart', () => {}, this);
    this.onMiss('case', (lift) => this.perform(lift ? { who: 'mother', says: more.elsewhere, mood: 'puzzled', strikes: 'shrug' } : SNAPS));
    // She does the repairs: on the tenth floor it may be handed to her, too.
    const onto = ['floor_10/panel', 'floor_10/room/lift', 'mother'];
    const accepts = ({ name }: Node): boolean => name !== 'mother' || this.floor === 10;
    await this.dropped('case', onto, { accepts, refusedBy: dead, hits: 'boxes', above: 80, grows: 1.6 });
    this.isFixed = true;
    this.bag.use('toolbox');
    this.find('bag/toolbox').active = false;
    await this.perform([
      { who: 'floor_10/panel', look: 'working', how: 'jelly', sound: 'lv306_1_1' },
      { who: 'mother', mood: 'smug', pose: 'proud', says: more.fixed },
    ]);
  }
  private async enter(): Promise<void> {
    this.sound('lv308_1_ding');
    await this.input.during(this.blackout());
    void this.hush();
    for (const name of ['floors', 'mother', 'upFloorBtn', 'downFloorBtn', ...GHOSTS]) this.find(name).active = false;
    this.find('elevatorScene').active = true;
    this.task('照着单子按电梯');
    this.openLift();
  }
  private get speaker(): string {
    return this.find('mother').active ? 'mother' : 'rider';
  }

  protected override async sitDown(): Promise<void> {
    this.decide('lost');
    await this.perform({ who: 'lady', mood: 'laughing', strikes: 'cheer', sound: 'lv308_1_tiles', wait: 0.8 });
    await this.blackout('说好只打一圈……', '六个月以后');
    void this.hush();
    this.find('seated').active = true;
    await this.wait(3.2);
    this.lose();
  }
  protected override async seeFamily(): Promise<void> {
    this.sound(more.socks.clip);
    this.task('推开玻璃门回家');
    void this.perform([
      { who: 'rider', mood: 'shocked', pose: 'hide' },
      { who: 'exit', clip: 'pulse' },
    ]);
    await this.tapped('exit');
    this.decide('won');
    await this.perform({ who: 'rider', mood: 'smug', pose: 'hush', wait: 0.8 });
    await this.poster('home');
    this.win();
  }
}
