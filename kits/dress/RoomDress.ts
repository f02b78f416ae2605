import { Figure } from 'art/components/Figure';
import { type Node, playClip } from 'engine';
import { Belated } from 'kits/drag/Belated';
import { Draggable } from 'kits/drag/Draggable';
import { HITS, type Hit, isInside } from 'kits/drag/hits';
import type { Reaction } from 'kits/story/cues';
import { meant } from 'kits/story/findNode';
import { Guide } from 'kits/story/Guide';
import type { Line } from 'kits/story/lines';
import { showOnly } from 'kits/story/looks';
import { StoryLevel, type Who } from 'kits/story/StoryLevel';
import { GameGlobal } from 'services';

/** Where the inspector waits behind the pane, and where nobody sees him any more. */
const [WAITS, GONE] = [-140, -400];

/** What one thing in a room does, once. */
export interface Piece {
  readonly does: Reaction;
  /** Where it has to be dropped, or one of several places; without a word, on whoever is dressed. A place with a `Draggable` may come to it instead. "tap" is for what only makes way. */
  readonly on?: string | readonly string[];
  /** These hide it: it can't be taken before they have done what they do. */
  readonly behind?: readonly string[];
  /** Its place says no until these have been used. */
  readonly after?: readonly string[];
  /** Better left alone: it "spoils" whoever was ready, or is "fatal" at once. */
  readonly is?: 'spoils' | 'fatal';
}

/** A room with somebody in it who has to look like something else. */
export interface Chamber {
  /** What happens as soon as the room is seen. */
  readonly begins?: Reaction;
  readonly pieces: Readonly<Record<string, Piece>>;
  /** Whoever is dressed speaks after the knock, unless this piece has made that untrue, and when nothing is missing any more. */
  readonly opens?: Line;
  readonly until?: string;
  readonly ready?: Line;
  /** The inspector's own words here, if they are not as usual. */
  readonly passes?: Line;
}

/** How far somebody is dressed. */
class Progress {
  readonly used = new Set<string>();
  /** What has also done what it does. */
  readonly done = new Set<string>();
  /** Ends what a tap on a thing does now. */
  readonly stops = new Map<string, () => void>();
  isSpoilt = false;
}

/** Nodes that each of these levels has, under these names. */
const PARTS = ['scenes', 'door', 'doorplate', 'doormessage', 'role1', 'opendoorBtn', 'showmessage', 'startScene', 'end'] as const;

type Verdict = 'passed' | 'caught' | 'ruined';

/**
 * An inspector goes from door to door, and behind each one somebody has to be dressed before it is opened. The rooms are children of `scenes`; in each stands "role", and "rect" is where
 * things are dropped. Names that a room has mean that room.
 */
export abstract class LevelCtrl_RoomDress extends StoryLevel {
  override music = 'lv516_kb';
  abstract readonly rooms: readonly Chamber[];
  /** Who else takes notice of what is dragged there, and says no. */
  refusing: readonly Who[] = [];
  abstract readonly inspector: { readonly knocks: Line; readonly rejects: Line; readonly passes: Line };
  declare readonly scenes: Node;
  declare readonly door: Node;
  declare readonly doorplate: Node;
  declare readonly doormessage: Node;
  declare readonly role1: Node;
  declare readonly opendoorBtn: Node;
  declare readonly showmessage: Node;
  /** What is seen before the first door, and after the last one. */
  declare readonly startScene: Node;
  declare readonly end: Node;
  /** The room that is being dressed. */
  game_mapId = 0;
  private progress = new Progress();
  private judge: (verdict: Verdict) => void = () => {};

  /** What is seen before the first door; it ends in the dark. */
  protected abstract opening(): Promise<unknown>;
  /** The last door has been passed: the inspector still stands there. */
  protected abstract ending(): Promise<unknown>;
  /** While the inspector looks. */
  protected judged(_isReady: boolean): Reaction {
    return [];
  }

  override load(): void {
    // Names are looked up in the room first, also those in `asides`.
    Object.assign(this, Object.fromEntries(PARTS.map((name) => [name, super.find(name)])));
    super.load();
    this.furnish();
    // He will be surprised when the door opens.
    this.role1.the(Figure).heeds = false;
  }
  override async play() {
    // One heading for each room.
    this.tellPanel('ADDHINTLIST', (GameGlobal.currLevelData?.answer ?? '').split(/\n+(?=（)/));
    this.onTap(this.doormessage, () => this.showmessagefun());
    this.onTap(this.opendoorBtn, () => this.opendoorFun());
    this.onTap(this.door.at('leaf'), () => this.tryDoor());
    await this.opening();
    for (const id of this.rooms.keys()) {
      if (id) await this.leave();
      const verdict = new Promise<Verdict>((resolve) => Object.assign(this, { judge: resolve }));
      this.ShowMapscenes(id);
      if ((await verdict) !== 'passed') {
        this.lose();
        return;
      }
    }
    await this.ending();
  }

  /** An opening of two pictures, "0" and "1" of `startScene`: a touch on "rect" leads from the one to the other. */
  protected async twoPictures(first: Line, second: Line): Promise<void> {
    const { startScene } = this;
    showOnly(startScene, 0);
    void this.say(startScene.at('0/speaker'), first);
    const goal = startScene.at('rect');
    this.guide(goal);
    // All of the picture takes touches: the doors stand behind it already.
    this.onTap(startScene.at('0'), () => this.guide(goal));
    for (const { node } of startScene.at('0').all(Figure)) this.onTap(node, () => this.pointsOn(node, goal));
    await this.tapped(goal);
    await this.input.during(this.wakeUp(second));
  }
  /** Whoever is touched there only stirs, and the hand shows once more what leads on. */
  private pointsOn(who: Node, goal: Node): void {
    void this.clip(who, 'jelly');
    this.guide(goal);
  }
  private async wakeUp(line: Line): Promise<void> {
    void this.hush();
    showOnly(this.startScene, 1);
    await this.wait(2);
    await this.say(this.startScene.at('1/speaker'), line);
    await this.blackout();
    this.startScene.active = false;
  }

  /** In a room, names mean what is there. */
  override find(who: Who): Node {
    const here = typeof who === 'string' ? meant(this.getCurScene(), who) : [];
    return here.length === 1 && here[0] ? here[0] : super.find(who);
  }
  private getCurScene(): Node {
    return this.scenes.at(this.game_mapId);
  }
  private get room(): Chamber {
    return this.rooms[this.game_mapId] as Chamber;
  }
  /** Has whoever is dressed all that is needed, and nothing else? */
  get isscc(): boolean {
    const { isSpoilt, used } = this.progress;
    return !isSpoilt && Object.entries(this.room.pieces).every(([name, { is }]) => is || used.has(name));
  }

  /** Behind this door it is won. */
  protected get isLast(): boolean {
    return this.game_mapId === this.rooms.length - 1;
  }

  private ShowMapscenes(id: number): void {
    this.game_mapId = id;
    this.progress = new Progress();
    this.furnish();
    if (id) this.tellPanel('UPDATEHINT');
    for (const [name, { behind }] of Object.entries(this.room.pieces))
      if (behind) this.cover(name, behind);
      else this.offer(name);
    void this.perform(this.room.begins ?? []);
    void this.PlotStart(id);
  }
  private furnish(): void {
    const id = this.game_mapId;
    for (const child of this.scenes.children) child.active = child === this.getCurScene();
    Object.assign(this.door, { active: true, opacity: 255, scaleX: 1 });
    Object.assign(this.role1, { x: WAITS });
    showOnly(this.doormessage.at('notes'), id);
    showOnly(this.doorplate, id);
  }
  private async PlotStart(id: number): Promise<void> {
    const [first] = Object.entries(this.room.pieces);
    if (!id && first) this.guide(first[0], first[1].on === 'tap' ? {} : { to: [first[1].on ?? 'rect'].flat()[0] as string });
    await this.perform([{ who: this.role1, look: 'knocks', sound: 'lv306_12_16', says: this.inspector.knocks }]);
    if (id !== this.game_mapId) return;
    await this.perform({ who: this.role1, look: 'waits' });
    // A hand that lies on this button seems to point at it, and whoever opens now has lost.
    void this.clip(this.opendoorBtn, 'popIn').then(() => this.node.the(Guide).makeWay());
    const { opens, ready, until = '' } = this.room;
    const { used, done, isSpoilt } = this.progress;
    if (ready && this.isscc) {
      // Whoever was quicker than the knock.
      if (done.size === used.size) await this.say('role', ready);
    } else if (opens && !isSpoilt && !used.has(until)) await this.say('role', opens);
  }

  /** Whoever reaches for what looks out from behind something means what is in the way; whoever drags it from there has it brought. */
  private cover(name: string, behind: readonly string[]): void {
    const stop = this.onTap(name, ({ point }) => {
      const covers = behind.filter((one) => !this.progress.used.has(one));
      const cover = covers.find((one) => this.room.pieces[one]?.on === 'tap');
      if (cover) {
        this.clear(cover);
        const thing = this.find(name);
        const place = thing.get(Draggable)?.onto.find((one) => isInside(one, point));
        if (place) this.node.get(Belated)?.bring(thing, place, { at: point });
      } else for (const one of covers) void this.clip(one, 'shake');
    });
    this.progress.stops.set(name, stop);
  }
  private clear(name: string): void {
    this.progress.stops.get(name)?.();
    this.stir('right', name);
    void this.use(name);
  }
  private offer(name: string): void {
    const { on = 'rect', after = [], is } = this.room.pieces[name] as Piece;
    if (on === 'tap') {
      this.progress.stops.set(
        name,
        this.onTap(name, () => this.clear(name)),
      );
      return;
    }
    const { used } = this.progress;
    const accepts = (): boolean => after.every((other) => used.has(other));
    // What belongs elsewhere is tried on whoever is dressed, too.
    const thing = this.find(name);
    const refusedBy = [...this.refusing, 'rect'].map((who) => this.find(who)).filter((place) => place !== thing);
    // What loses may be taken, but never asks for it.
    const met = [this.dropped(name, on, { accepts, refusedBy, glints: !is, picks: null, ...(is && { hits: this.onRole }) })];
    const places = [on].flat().map((place) => this.find(place));
    this.onMiss(name, (refusing) => refusing && places.includes(refusing) && !accepts() && this.showTurn(this.turnBefore(name)));
    // Where the place can be carried as well, either may come to the other one.
    for (const place of [on].flat()) if (this.find(place).get(Draggable)) met.push(this.dropped(place, name, { accepts, refusedBy }));
    void Promise.race(met).then(() => this.use(name));
  }
  /** Whoever puts down beside somebody what may lose hasn't given it to him. */
  private readonly onRole: Hit = (thing, target, finger) => HITS.on(thing, target.name === 'rect' ? this.find('role') : target, finger);
  /** What only makes way may be a case with something in it, which would hop out of its glass. */
  private showTurn(name: string): Promise<unknown> {
    return this.clip(name, this.room.pieces[name]?.on === 'tap' ? 'shake' : 'jump');
  }
  /** Whoever is right too early sees what comes first: no picture tells why a bank can't be broken without a hat. */
  private turnBefore(name: string): string {
    const { behind = [], after = [] } = this.room.pieces[name] as Piece;
    const missing = [...behind, ...after].find((one) => !this.progress.used.has(one));
    return missing ? this.turnBefore(missing) : name;
  }
  /** A thing goes where it belongs by itself. */
  protected async comes(name: string): Promise<void> {
    if (this.progress.used.has(name)) return;
    this.find(name).active = false;
    await this.use(name);
  }
  private async use(name: string): Promise<void> {
    const { room, progress, isscc: wasReady } = this;
    const { is, does, on } = room.pieces[name] as Piece;
    if (is) this.stir('wrong', name);
    if (is === 'fatal') this.decide('lost');
    if (is === 'spoils') progress.isSpoilt = true;
    progress.used.add(name);
    for (const [other, { behind, on: place }] of Object.entries(room.pieces)) {
      if (!behind?.includes(name) || !behind.every((one) => progress.used.has(one))) continue;
      // Who reaches for what is coming to light waits for that, and has not tapped; who drags it has it brought then.
      progress.stops.get(other)?.();
      if (on !== 'tap' && place !== 'tap') this.find(other).attach(Draggable, { picks: () => null });
    }
    const isLast = this.isscc && !wasReady;
    // What only makes way is no longer in the way as soon as it goes: a quick finger is already at what it hid.
    if (on === 'tap') this.reveal(name);
    await this.perform(does);
    if (is === 'fatal') this.judge('ruined');
    progress.done.add(name);
    if (on !== 'tap') this.reveal(name);
    if (isLast && room.ready && this.opendoorBtn.active) await this.say('role', room.ready);
  }
  private reveal(name: string): void {
    const { pieces } = this.room;
    const { used, done } = this.progress;
    const isGone = (one: string): boolean => (pieces[one]?.on === 'tap' ? used : done).has(one);
    for (const [other, { behind }] of Object.entries(pieces)) if (behind?.includes(name) && behind.every(isGone)) this.offer(other);
  }

  /** The door itself opens once somebody has been dressed for it; before, a tap on it would lose, and only shows the button. */
  private tryDoor(): Promise<unknown> {
    const isDressed = this.isscc && this.progress.used.size > 0;
    return isDressed && this.opendoorBtn.active ? this.opendoorFun() : this.clip(this.opendoorBtn, 'beat');
  }
  /** The door says who is ready. */
  private async opendoorFun(): Promise<void> {
    const reopen = this.input.close();
    const { isscc, room, inspector } = this;
    if (!isscc || this.isLast) this.decide(isscc ? 'won' : 'lost');
    this.tellPanel('CLOSEGUIDE');
    this.opendoorBtn.active = false;
    this.sound('lv516_opendoor');
    await playClip(this.door, 'opens');
    this.door.active = false;
    await this.perform({ who: this.role1, look: isscc ? 'passes' : 'rejects' });
    await this.perform(this.judged(isscc));
    await this.say(this.role1, isscc ? (room.passes ?? inspector.passes) : inspector.rejects);
    reopen();
    this.judge(isscc ? 'passed' : 'caught');
  }
  /** To the next door. */
  protected async leave(): Promise<void> {
    await this.input.during(this.perform([{ who: this.role1, look: 'leaves', to: { x: GONE } }, () => this.blackout()]));
  }

  /** What the inspector wants to see. */
  private showmessagefun(): void {
    showOnly(this.showmessage.at('panel'), this.game_mapId);
    void this.study(this.showmessage);
  }
}
