import { Figure } from 'art/components';
import { Popup } from 'art/components/ui/Popup';
import { distance, link, type Node, register } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { Cover } from 'kits/find/Cover';
import { shuffled } from 'kits/runner/waves';
import type { Reaction } from 'kits/story/cues';
import { SOFTLY } from 'kits/story/Speech';
import { type Answers, StoryLevel } from 'kits/story/StoryLevel';
import { isOfUse } from 'kits/story/signs';
import { GIFTS } from './gifts';
import { lines, toldBy } from './lines';

/** The fewer are left on the line, the better grandpa likes it. */
const HOPES = ['cheeky', 'happy', 'bored'] as const;
/** Of the darkness, with each child. */
const TENTH = 25.5;
const LARGE = 0.86;
/** Units a second, and the way to the door. */
const [PACE, WAY] = [600, { x: 7, y: -35, out: 436 }];
/** So far from the middle a gift is still seen whole beside whoever has it. */
const WHOLE = 214;
/** Seconds for the calendar, before a hand shows its corner: at first, and whenever it is opened again. */
const [LOOK, AGAIN] = [2.5, 0.6];

const horse: Reaction = [{ who: 'item_4', clip: 'popIn', sound: 'lv316_23_horse' }];
const rocket: Reaction = [
  { who: 'thought', shown: false },
  { who: 'item_8', clip: 'popIn', sound: 'lv316_23_fizz' },
];
/** What makes something new of two things, whichever of them comes to the other. */
const JOINED: Readonly<Record<string, Reaction>> = {
  item_41: [{ who: 'broom', shown: false }, ...horse],
  broom: [{ who: 'item_41', shown: false }, ...horse],
  item_81: [{ who: 'cola', shown: false }, ...rocket],
  cola: [{ who: 'item_81', shown: false }, ...rocket],
};
/** Behind each of these there is something for a child. */
const HIDING = ['curtain', 'item_10', 'top', 'bottom'];
/** What is of no use by itself shows what it lacks. */
const lacks = (other: string): Reaction => [{ who: other, clip: 'jump' }];

/** 老钱 wants ten children out in the sun, and not only for their good. */
export class LevelCtrl_316_23 extends StoryLevel {
  override manner = SOFTLY;
  override wrongTries: Answers = {
    router: [[() => this.groan()]],
    male: [{ who: 'male', mood: 'shocked', strikes: 'sitRaise' }],
    item_12: [[() => this.asksForTube()]],
    item_41: [lacks('broom')],
    broom: [lacks('item_41')],
    item_81: [lacks('thought')],
    cola: [[() => this.dream()]],
    item_11: [[() => this.callsForTubes()]],
  };
  override asides: Answers = {
    cola: [[() => this.dream()]],
    thought: [[() => this.dream()]],
    broom: [[{ who: 'broom', clip: 'wobble', meanwhile: true }, ...lacks('item_41')]],
    // She sits among the gifts, and is none.
    foamy: [{ who: 'foamy', clip: 'jump', sound: 'lv316_23_cat' }],
  };
  /** Who is still there. */
  private readonly childs = new Set<Node>();
  private gone = 0;
  calendar = link(Popup);

  override async play() {
    for (const child of this.find('childs').children) this.childs.add(child);
    this.onDrop(this.node, (target, thing) => void this.give(thing.name, target));
    // The whole window is the pedlar's, as soon as he can be seen in it.
    this.find('item_11').the(Draggable).accepts = () => this.hasPedlar;
    this.onTap('router', () => this.groan());
    this.hearCalendar();
    for (const { node } of this.node.all(Cover))
      node.onNext('opened', () => this.onTap(node, () => (node.name === 'curtain' ? this.asksForTube() : this.clip(node, 'jelly'))), this);
    this.find('childs').on('poked', this.showHidden, this);
    this.beckon({
      ...Object.fromEntries(HIDING.map((who) => [who, { who, clip: 'shake' }])),
      cola: { who: 'thought', clip: 'jump' },
    });
    this.guide('item_6', { to: 'child8' });
    await this.say('male', lines.start);
  }

  /** Whoever pokes a child and has nothing left to give it sees where there is more. */
  private showHidden(): void {
    if (this.node.all(Draggable).some(({ isRunning, isSecret }) => isRunning && !isSecret)) return;
    for (const who of HIDING) if (isOfUse(this.node, this.find(who))) void this.clip(who, 'shake');
  }

  private get hasPedlar(): boolean {
    return this.find('item_12').active;
  }
  /** Who takes old tubes is heard behind the curtain, or seen, until he has the only one. */
  private callsForTubes(): Promise<void> {
    if (!this.find('item_11').active) return this.clip('peddler', 'nod');
    return this.perform(
      this.hasPedlar ? { who: 'peddler', clip: 'nod', sound: 'lv316_23_drum' } : { who: 'curtain', clip: 'shake', sound: 'lv316_23_drum' },
    );
  }

  /** The cola dreams of a mint, and where that lies something stirs. */
  private dream(): Promise<void> {
    return this.perform([
      { who: 'thought', clip: 'jump', meanwhile: true },
      { who: 'cola', clip: 'jelly', meanwhile: true },
      { who: this.find('item_81').active ? 'item_81' : 'bottom', clip: 'shake' },
    ]);
  }

  /** The open curtain takes the taps that are meant for him. */
  private async asksForTube(): Promise<void> {
    const tube = this.find('item_11');
    if (tube.active) void this.clip(tube, 'jump');
    await this.callsForTubes();
  }

  private async give(thing: string, to: Node): Promise<void> {
    const no = Number(thing.slice('item_'.length));
    if (JOINED[thing]) return this.perform(JOINED[thing]);
    if (thing !== 'item_11') return this.send(to, no);
    if (this.childs.size === 1) this.decide('won');
    await this.perform([
      { who: 'swaps', shown: false },
      { who: 'item_1', clip: 'popIn', sound: 'lv316_money', wait: 0.8 },
      { who: 'item_1', shown: false },
    ]);
    await this.sendAnyone(1);
  }
  private async sendAnyone(no: number): Promise<void> {
    const [one] = shuffled([...this.childs]);
    if (one) await this.send(one, no);
  }

  /** From the moment when a child is chosen, it counts as gone. */
  private async send(child: Node, no: number): Promise<void> {
    if (!this.childs.delete(child)) return;
    for (const thing of this.node.all(Draggable)) thing.onto = thing.onto.filter((one) => one !== child);
    if (!this.childs.size) this.decide('won');
    this.find('shade').opacity -= TENTH;
    this.find('male').the(Figure).mood = HOPES[Math.floor(this.childs.size / 4)] ?? 'bored';
    await this.perform(this.leaving(child, no));
    this.gone += 1;
    if (this.gone === this.find('childs').children.length) await this.goOnline();
  }
  private leaving(child: Node, no: number): Reaction {
    const gift = GIFTS[no];
    if (!gift) return [];
    const { mood, move, look, up = 0, also = [], sound } = gift;
    const corner = { x: Math.max(child.x, WAY.x), y: Math.min(child.y, WAY.y) + up };
    const door = { x: WAY.out, y: WAY.y + up };
    return [
      () => Object.assign(child, { zIndex: 1 }),
      { who: child.at('glow'), shown: false, sound: 'lv316_successS' },
      { who: child, pose: 'stand', hold: null, mood: 'shocked', clip: 'jump', wait: 0.5 },
      ...also.map((cue) => ({ ...cue, meanwhile: true })),
      () => this.pageShut(),
      {
        who: child,
        wears: look,
        mood,
        move,
        ...(sound && { sound }),
        to: { x: Math.max(-WHOLE, Math.min(WHOLE, child.x)), y: child.y + up, scale: LARGE },
        says: toldBy(child.the(Figure).outfit.sex, lines[`item_${no}` as keyof typeof lines]),
      },
      { who: child, facing: 'right', to: corner, seconds: distance(child, corner) / PACE },
      { who: child, to: door, seconds: distance(corner, door) / PACE },
      { who: child, shown: false },
    ];
  }

  /** Nobody begins to speak before the new page, as long as it is read. */
  private async pageShut(): Promise<void> {
    const { node } = this.calendar;
    if (this.find('tomorrow').isActiveInTree) await new Promise<void>((resolve) => node.onNext('closed', () => resolve(), this));
  }
  private hearCalendar(): void {
    const { node } = this.calendar;
    let patience = LOOK;
    const stop = this.onTap('item_10', () => {
      void this.hush();
      this.calendar.open();
      // Whoever has shut it and comes back sees sooner where its page is turned.
      this.guide('corner', { after: patience });
      patience = AGAIN;
    });
    node.onNext(
      'turned',
      async () => {
        stop();
        // Of two short strokes the first one closes it, and the second one turns it nevertheless.
        this.calendar.open();
        // Whoever still runs out speaks no more before what is to be read now.
        void this.hush();
        await this.perform([
          { who: 'item_10', look: 'second', meanwhile: true },
          { who: 'page', look: 'tomorrow', how: 'jelly', sound: 'lv316_transition2' },
        ]);
        await this.wait(1);
        await this.calendar.close();
        await this.wait(0.5);
        await this.sendAnyone(10);
      },
      this,
    );
  }
  /** One bar less, for all of them; then each is as before. */
  private async groan(): Promise<void> {
    await this.reply([
      { who: 'router', seems: 'offline', how: 'jelly', sound: 'lv316_23_lag', wait: 1.5, meanwhile: true },
      { wait: 0.5 },
      ...[...this.childs].map((who) => ({ who, mood: 'furious', clip: 'shake', meanwhile: true }) as const),
      { who: 'male', mood: 'crying', wait: 1 },
    ]);
  }
  private async goOnline(): Promise<void> {
    await this.silence();
    await this.perform([{ who: 'male', mood: 'cheeky', wait: 1 }]);
    await this.poster('end', { sound: 'lv316_23_online' });
    this.win();
  }
}
register({ '316_23_LevelCtrl': LevelCtrl_316_23 });
