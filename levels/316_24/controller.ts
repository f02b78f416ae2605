import { Figure } from 'art/components';
import { INK } from 'art/components/ui/caption';
import { FillBar } from 'art/components/ui/FillBar';
import { type Bubble, distance, game, holds, Label, type Node, type Point, register } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import type { Cue } from 'kits/story/cues';
import { SOFTLY } from 'kits/story/Speech';
import { type Answers, StoryLevel } from 'kits/story/StoryLevel';
import { GameGlobal, ListenerManager, ListenerType, VideoManager } from 'services';
import { arrivals, asides, burstsOpen, deserted, findsGlasses, halfUp } from './asides';
import { answers, calls, lines, loud, mistakes } from './lines';
import { DINNER, Slips } from './Register';

const RED = 0xff0000;
/** Units a second, and where the pen stops: beside a name, also beside the part of it that has slipped away. */
const [PACE, BESIDE] = [500, { x: 128, y: -8 }];
/** Numbers from 0: one lacks a stroke, a fish lies on one, and one shuts the door. */
const [PEANUT, FISH, DOOR] = [0, 5, 7];
/** Who can't wait any longer. */
const LEAVING = [2, 6, 8, 5, 3];

const REPAIRS: Readonly<Record<number, readonly [string, string]>> = { 0: ['stateNode_12', 'stateNode_11'], 5: ['stateNode_62', 'stateNode_61'] };

/** A roll call five minutes before lunch, and the kitchen listens. */
export class LevelCtrl_316_24 extends StoryLevel {
  override manner = SOFTLY;
  override asides = asides;
  override wrongTries: Answers = {
    stateNode_12: [
      [
        { who: 'teacher', strikes: 'shrug', meanwhile: true },
        { who: 'stateNode_11', clip: 'beat' },
      ],
    ],
    stateNode_62: [
      [
        { who: 'ren_6', mood: 'scared', clip: 'shake', sound: 'lv316_24_cat', meanwhile: true },
        { who: 'stateNode_61', clip: 'beat' },
      ],
    ],
  };
  private readonly mended = new Set<number>([DINNER, DOOR]);
  private readonly called = new Set<number>();
  /** The name that was chosen last. */
  private curIdx = -1;
  /** Those that were tapped while she was still busy with that. */
  private next: readonly number[] = [];
  private isAniming = false;
  private isOpening = true;
  private hasHelped = false;
  /** Names that have been called in vain. */
  private readonly misread = new Set<number>();

  override async play() {
    this.runClock();
    this.onTap('answerBtn', () => VideoManager.getInstance().showVideo(() => this.showAnswer(), this));
    this.beckon({ answerBtn: { who: 'answerBtn', clip: 'beat' } }, 13);
    this.hearNames();
    this.onTap('glasses', () => this.seesClearly());
    this.onTap('door', () => (this.called.has(DOOR) ? this.clip('door', 'shake') : this.asksToShut()));
    await this.say('teacher', lines.opening);
    this.isOpening = false;
    // Whoever has called somebody meanwhile knows how.
    if (this.curIdx >= 0) return;
    this.find('tip0').active = true;
    // On what is written there, not on the free paper beside it.
    this.guide(this.find(this.mended.has(PEANUT) ? 'name1/right' : 'name1/wrong').at(0));
  }

  /** Whoever pulls the glasses down on her nose has her see which names are wrong. */
  private async seesClearly(): Promise<void> {
    this.find('glasses').active = false;
    for (const [i, slot] of this.slots.entries()) if (!this.mended.has(i)) void this.clip(slot.at('wrong'), 'beat');
    await this.perform([findsGlasses, { who: 'teacher', mood: 'happy' }]);
  }

  private get slots(): readonly Node[] {
    return this.find('names').children;
  }
  private runClock(): void {
    const clock = this.find('time');
    clock.on('tick', (_: number, used: number) => Object.assign(this.find('progress').the(FillBar), { value: 1 - used }), this);
    clock.on('timeUp', () => this.dismiss(), this);
  }
  private showAnswer(): void {
    ListenerManager.getInstance().trigger(ListenerType.OPENTITLELAYER, 0, GameGlobal.currLevelData?.answer);
  }
  private hearNames(): void {
    for (const [i, slot] of this.slots.entries()) {
      this.onTap(slot, () => this.select(i));
      slot.on('slipped', () => this.mend(i), this);
      slot.on('stuck', () => (i === PEANUT ? this.write() : i === DINNER ? this.holdsOut(slot) : this.resists(slot)), this);
    }
    void this.dropped('stateNode_12').then(() => this.mend(PEANUT));
    // The cat comes to the fish, or the fish to the cat, wherever a finger lets go of it.
    void Promise.race([this.dropped('stateNode_62'), this.dropped('stateNode_61')]).then(() => this.mend(FISH));
    this.find('stateNode_12').on('missed', this.pickFish, this);
    this.onTap('penRest', ({ point }) => this.sendPen(point));
    // Whoever only taps what has to be carried sees where it belongs.
    for (const pair of Object.values(REPAIRS)) {
      this.onTap(pair[0], () => this.perform(pair.map((who) => ({ who, clip: 'beat', meanwhile: true }))));
    }
  }
  /** Whoever takes the brush to a name calls it; at a mere tap it shows where it could go next. */
  private sendPen(to: Point): void {
    const chosen = this.slots.findIndex((slot) => holds(slot.worldBox(), to));
    if (chosen === DINNER) {
      // A brush may also mean to mend it.
      this.holdsOut(this.slots[DINNER] as Node);
      return;
    }
    if (chosen >= 0) {
      if (chosen === PEANUT && !this.mended.has(PEANUT)) void this.mend(PEANUT);
      void this.select(chosen);
      return;
    }
    const next = this.slots.find((_, i) => !this.called.has(i) && (i !== DINNER || this.called.has(DOOR)));
    void this.clip('hand', 'wobble');
    if (next) void this.clip(next, 'beat');
  }

  /** Whoever takes the chopstick to the fish gets it off the name, and still has it for the stroke. */
  private pickFish({ data, stop }: Bubble<Node | null>): void {
    if (data !== this.slots[FISH] || this.mended.has(FISH)) return;
    stop();
    void this.mend(FISH);
  }

  /** A finger can draw the stroke that is missing, too. */
  private write(): void {
    void (this.mended.has(PEANUT) ? this.select(PEANUT) : this.mend(PEANUT));
  }
  /** It doesn't go that way, and its arrow tells which way it does. */
  private resists(slot: Node): void {
    void this.perform([
      { who: slot.at('wrong'), clip: 'shake', sound: 'lv_106_err', meanwhile: true },
      { who: slot.at('wrong/arrow'), clip: 'beat' },
    ]);
  }

  /** There is nothing to mend: it's safe to call, or they look at what has to be shut before. */
  private holdsOut(slot: Node): void {
    if (this.called.has(DOOR)) return void this.select(DINNER);
    void this.clip(slot.at('right'), 'shake');
    this.asksToShut();
  }

  private async mend(i: number): Promise<void> {
    const slot = this.slots[i] as Node;
    this.mended.add(i);
    this.hideGuide();
    this.hasHelped = true;
    this.find('tip1').active = false;
    this.stir('right', slot);
    // Whoever has written the stroke needs no chopstick for it.
    if (i === PEANUT && this.find('stateNode_12').active) void this.clip('stateNode_12', 'fadeOut');
    // Nor is there anything left for the cat.
    if (i === FISH) this.find('stateNode_62').get(Draggable)?.remove();
    await this.perform([
      { who: slot.at('wrong'), clip: 'fadeOut', sound: 'lv316_24_brush', meanwhile: true },
      { who: slot.at('right'), clip: 'fadeIn' },
    ]);
    // Whoever was called in vain is called again, without a tap.
    if (i === this.curIdx && !this.isAniming) await this.call(i);
  }

  private async select(i: number): Promise<void> {
    if (this.isAniming || this.called.has(i)) {
      // Not now, or not again; two quick taps mean one call.
      if (i === this.curIdx) return;
      void this.clip(this.slots[i] as Node, 'shake');
      // She comes to it in its turn, unless the door will still be open then. What still reads wrongly gives way to the next one.
      const shuts = [...this.called, this.curIdx, ...this.next].includes(DOOR);
      if (!this.called.has(i) && !this.next.includes(i) && (i !== DINNER || shuts)) {
        this.next = [...this.next.filter((one) => this.mended.has(one)), i];
      }
      return;
    }
    // Nobody loses before he has read what it is about.
    if (i === DINNER && this.isOpening && !this.called.has(DOOR)) return this.asksToShut();
    this.isAniming = true;
    this.curIdx = i;
    this.colour();
    const slot = this.slots[i] as Node;
    await this.movePen({ x: slot.x + BESIDE.x, y: slot.y + BESIDE.y });
    this.colour(slot);
    if (Math.abs(i - DINNER) === 1) this.longForLunch();
    await this.call(i);
  }
  private colour(chosen?: Node): void {
    for (const slot of this.slots) for (const { node } of slot.all(Label)) node.color = slot === chosen ? RED : INK;
  }
  /** As long as the door is open, one name must not be called: whoever watches them sees why. */
  private longForLunch(): void {
    if (this.called.has(DOOR)) return;
    for (const [i] of this.slots.entries())
      this.find(`ren_${i + 1}`)
        .the(Figure)
        .notice('love', this.find('door'));
    void this.perform(halfUp);
  }
  /** Whoever wants to shut it is shown who does that. */
  private asksToShut(): void {
    this.longForLunch();
    void this.clip(this.slots[DOOR] as Node, 'beat');
  }
  private movePen(to: { x: number; y: number }): Promise<void> {
    const pen = this.find('hand');
    return this.perform({ who: pen, to, seconds: distance(pen, to) / PACE });
  }

  /** A name that is mended while it is called in vain is called again at once. */
  private async call(i: number): Promise<void> {
    this.isAniming = true;
    this.hideTips();
    if (i === DINNER && !this.called.has(DOOR)) return this.dismiss(calls[i]);
    while (!this.mended.has(i)) {
      await this.fail(i);
      if (!this.mended.has(i)) return this.offerHelp(i);
    }
    await this.answer(i);
    this.isAniming = false;
    this.goOn();
  }
  private goOn(): void {
    const [next, ...others] = this.next;
    this.next = others;
    if (next !== undefined) void this.select(next);
  }
  private hideTips(): void {
    for (const tip of ['tip0', 'tip1']) this.find(tip).active = false;
  }
  private async fail(i: number): Promise<void> {
    await this.say('teacher', mistakes[i]);
    if (i === 0) await this.say('ren_1', lines.peanut);
  }
  /** The first time, it is shown how that name can be mended, and later to whoever calls the same one in vain again. */
  private offerHelp(i: number): void {
    this.isAniming = false;
    const isNextWaiting = this.next.length > 0;
    this.goOn();
    const isAgain = this.misread.has(i);
    this.misread.add(i);
    if ((this.hasHelped && !isAgain) || isNextWaiting) return;
    this.hasHelped = true;
    this.find('tip1').active = true;
    const [from, to] = REPAIRS[i] ?? this.slide(this.slots[i] as Node);
    this.guide(from, { to });
  }
  private slide(slot: Node): readonly [Node, Node] {
    const [left, right] = [slot.at('wrong').at(1), slot.at('wrong').at(2)];
    return (slot.the(Slips).way ?? 0) > 0 ? [left, right] : [right, left];
  }
  private async answer(i: number): Promise<void> {
    this.called.add(i);
    const isLast = this.called.size === this.slots.length;
    if (isLast) this.decide('won');
    this.sound('lv316_successS');
    await this.say('teacher', calls[i]);
    const pupil = `ren_${i + 1}`;
    await this.perform(arrivals[i] ?? []);
    await this.say(pupil, answers[i]);
    await this.check(i);
    this.colour();
    this.curIdx = -1;
    if (isLast) await this.serve();
  }
  private async check(i: number): Promise<void> {
    const slot = this.slots[i] as Node;
    const home = this.find('penRest').position;
    await this.perform([
      { who: 'hand', clip: 'nod', sound: 'lv316_24_brush' },
      { who: slot.at('tick'), clip: 'popIn' },
      { who: `dish${i + 1}`, clip: 'popIn', sound: 'lv316_24_bell', meanwhile: true },
    ]);
    await this.movePen(home);
  }
  private async serve(): Promise<void> {
    await this.poster('end');
    this.win();
  }

  /** All who are hungry follow their noses. */
  private async dismiss(call = undefined as (typeof calls)[number] | undefined): Promise<void> {
    this.decide('lost');
    this.hideTips();
    if (call) await this.say('teacher', call);
    const cries = Object.entries(loud);
    const [no, cry] = cries[Math.floor(game.random() * cries.length)] ?? [];
    await this.say(`ren_${no}`, cry);
    const rise = (no: number): Cue => {
      const who = this.find(`ren_${no}`);
      return { who, mood: 'cheeky', to: { y: who.y + 80, opacity: 0 }, seconds: 1, meanwhile: true };
    };
    await this.perform([{ wait: 0.5 }, ...(this.called.has(DOOR) ? [burstsOpen] : []), ...LEAVING.map(rise), { wait: 1.5 }, ...deserted]);
    this.lose();
  }
}
register({ '316_24_LevelCtrl': LevelCtrl_316_24 });
