import { Drawing, middle, type Node, type Point, playClip, type Touch } from 'engine';
import { Lens } from 'kits/glass/Lens';
import type { Cue, Reaction } from 'kits/story/cues';
import { FirstMove } from 'kits/story/FirstMove';
import { StoryLevel, type Who } from 'kits/story/StoryLevel';
import { isThing, seenAt } from 'kits/story/seenAt';
import { takeTurns } from 'kits/story/signs';
import { feltOn, isInReach, onTap } from 'kits/story/taps';
import { write } from 'kits/story/write';
import { AudioManager } from 'services';
import { Curious } from './Curious';
import { MarkCom, MEANT, SpotCom } from './entities';
import { Find2Mark } from './Find2Mark';
import { FloatCount } from './FloatCount';
import { Icon2Scale } from './Icon2Scale';
import { SpotSys } from './SpotSys';

/** What a level may call the bar with the slots of its finds. */
const BARS = ['findbar', 'answer'] as const;

/** What follows a find, by the number of its spot. */
export type Finds = Readonly<Record<number, Reaction | Cue>>;

/** A level in which things are found by a tap: each gets its ring, flies to its slot, counts, and has its say. */
export abstract class FindLevel extends StoryLevel {
  finds: Finds = {};
  /** What a find adds to the counter; its slot says so too. Without it, it is 1. */
  worth: Readonly<Record<number, number>> = {};
  /** Pictures that come only when several spots are found, and the numbers of these: `{ 3: [31, 32] }`. */
  together: Readonly<Record<number, readonly number[]>> = {};
  /** What is first shown close up, by the number of its spot, and the popup: `{ 9: 'pass' }`. It is found when that has been closed. */
  closeUps: Readonly<Record<number, Who>> = {};
  findSound = 'lv316_successS';
  /** Settles when all pictures that are on their way have arrived: a later one may have a shorter way. */
  private arrived: Promise<unknown> = Promise.resolve();
  private givesSigns = false;

  override load(): void {
    super.load();
    Object.assign(this.node.get(FirstMove) ?? {}, { gives: true });
    this.hearCarried();
    this.node.get(SpotSys)?.on(SpotSys.EventType.TAP_SPOT, this.lookAt, this);
    this.node.get(Find2Mark)?.on(Find2Mark.EventType.TAP_SPOT, this.lookAt, this);
    this.node.get(FloatCount)?.on(FloatCount.EventType.FLOAT_SHOW, (float: Node, value: number) => write(float, `+${value}`), this);
  }

  protected override useful(): readonly Node[] {
    return this.node.all(SpotCom).flatMap((spot) => (isStillToFind(spot) ? spot.node : []));
  }

  /** In the pictures that only a glass shows, too: none of that can be tapped before the glass is there. */
  protected override get unfinished(): readonly Node[] {
    const spots = this.node.all(Lens).flatMap(({ shows }) => shows.all(SpotCom));
    return [...this.useful(), ...spots.flatMap((spot) => (isToFind(spot) && !spot.isFind ? spot.node : []))];
  }

  /** Settles at the last find below a node; hidden things count too. */
  async allFound(below: Who = this.node): Promise<void> {
    const spots = this.find(below).all(SpotCom).filter(isToFind);
    while (!spots.every(({ isFind }) => isFind)) await new Promise<void>((resolve) => this.node.onNext('found', resolve, this));
    if (this.find(below) === this.node) this.tellPanel('CLOSESETTIME');
  }

  /** Has all this been found? By the numbers of the spots. */
  protected hasFound(...ids: readonly number[]): boolean {
    const found = new Set(this.node.all(SpotCom).flatMap((spot) => (isToFind(spot) && spot.isFind ? spot.id : [])));
    return ids.every((id) => found.has(id));
  }
  /** Finds it without a tap: for help that the player has bought, and for what gives itself away. */
  discover(who: Who): void {
    const spot = this.find(who).the(SpotCom);
    if (!spot.isFind) this.take(spot.id, spot);
  }
  /** Are finds carried to that point? */
  protected isHome(point: Point): boolean {
    return BARS.some((name) => this.node.child(name)?.holds(point));
  }
  /** Whoever carries a find home has it, also where a wide picture has gone along with the finger. */
  private hearCarried(): void {
    const held = new WeakMap<Touch, Node>();
    const start = (touch: Touch): void => {
      const spot = touch.target.lineage.find((one) => one.get(SpotCom));
      if (spot) held.set(touch, spot);
    };
    const end = (touch: Touch): void => {
      if (touch.notes.scrolls && this.isHome(touch.point) && this.input.isOpen) held.get(touch)?.emit(MEANT, touch);
    };
    this.node.on('touchStart', start, this);
    this.node.on('touchEnd', end, this);
  }
  private async lookAt(id: number, spot: SpotCom): Promise<void> {
    const closeUp = this.closeUps[id];
    if (closeUp !== undefined) {
      if (this.find(closeUp).active) return;
      this.sound(AudioManager.audioName.BUTTON);
      await this.study(closeUp);
    }
    this.take(id, spot);
  }
  private take(id: number, spot: SpotCom): void {
    const { node } = spot;
    const worth = this.worth[id];
    const icons = this.node.get(Icon2Scale);
    this.sound(this.findSound);
    this.node.get(SpotSys)?.findSpot(id);
    this.node.get(Find2Mark)?.findSpot(id);
    // They know nothing of what has never been shown, nor of what a lens doesn't show just now.
    for (const one of this.node.all(SpotCom)) if (isToFind(one) && one.id === id) Object.assign(one, { isFind: true, enabled: true });
    void this.node.get(Find2Mark)?.markSpotsById(id);
    void this.node.get(FloatCount)?.showFloat(worth ?? 1);
    for (const slot of icons?.icons ?? []) if (worth && slot.id === id && !slot.titleStr) slot.titleStr = `${worth}`;
    this.tellPanel('CLOSEGUIDE');
    this.arrived = Promise.all([this.arrived, this.bring(id, node)]);
    this.last = Promise.all([this.arrived, this.perform(this.finds[id] ?? [])]);
    this.stir('right', node);
    if (!this.givesSigns) this.giveSigns(1);
    this.node.emit('found', id, node);
  }

  /** Its picture flies to its slot; what was seen close up flies from there. A level may first let go of the thing itself. */
  protected async bring(id: number, node: Node): Promise<void> {
    const from = this.closeUps[id] === undefined ? middleOf(node) : this.node.toWorld();
    await this.node.get(Icon2Scale)?.showIcon(this.pictureOf(id), from);
  }

  /** Whoever is one of several brings none but the last. */
  private pictureOf(id: number): number {
    const [picture, all] = Object.entries(this.together).find(([, ids]) => ids.includes(id)) ?? [];
    return all && this.hasFound(...all) ? Number(picture) : id;
  }

  /** Whoever taps them means them, and finds nothing that lies behind. */
  protected standBefore(what: Who, ...whos: readonly Who[]): void {
    const [behind, figures] = [this.find(what), whos.map((who) => this.find(who))];
    behind.clips = (point) => !figures.some((one) => seenAt(one, behind.toWorld(point), isThing));
  }

  /** From now on things that can be found show it now and then, each in its turn: by the clip of their "trace", or they give a little. In every level the last one does. */
  protected giveSigns(most = Number.POSITIVE_INFINITY): void {
    this.givesSigns = true;
    const sign = (spot: Node): unknown => {
      const trace = spot.child('trace');
      return trace ? playClip(trace) : playClip(spot, 'jelly');
    };
    // Of two that give the same away, the one without a picture would only keep the others waiting.
    const isDrawn = (spot: Node): boolean => spot.child('trace') !== null || spot.all(Drawing).length > 0;
    const left = (): readonly Node[] => {
      const all = this.useful().filter(isDrawn);
      return all.length > most ? [] : all;
    };
    takeTurns(this, left, isInReach, sign);
  }

  /** What is to be found answers so once it is found, and whoever wears it doesn't answer that same tap as well. */
  protected override hearAside(node: Node, answer: () => unknown): void {
    const parts = feltOn(node);
    const hear = (touch: Touch): void => {
      const isTaken = touch.target !== node && touch.notes.isAnswered;
      if (isTaken || !parts.includes(touch.target) || node.components.some(isStillToFind)) return;
      touch.stop();
      const picture = node.lineage.map((one) => one.get(Curious)).find((one) => one);
      if (!picture?.nudgesInFront(touch.startPoint) && !picture?.finds(touch)) answer();
    };
    onTap(node, this, hear, { sound: '' });
  }
}

const isToFind = (one: object): one is SpotCom => one.constructor === SpotCom || one.constructor === MarkCom;
const isStillToFind = (one: object): boolean => isToFind(one) && one.enabled && !one.isFind;

const middleOf = (node: Node): Point => node.parent?.toWorld(middle(node.ownBox())) ?? node.toWorld();
