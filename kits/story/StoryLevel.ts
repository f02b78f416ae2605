import { Figure } from 'art/components/Figure';
import { GuideHand } from 'art/components/ui/GuideHand';
import { Popup } from 'art/components/ui/Popup';
import { SpeechBubble } from 'art/components/ui/SpeechBubble';
import { type Bubble, Component, type Gate, game, Node, type Point, playClip, report, type Touch } from 'engine';
import { Belated } from 'kits/drag/Belated';
import { Draggable } from 'kits/drag/Draggable';
import type { DragPlan } from 'kits/drag/DragPlan';
import { Fetched } from 'kits/drag/Fetched';
import { isInside } from 'kits/drag/hits';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { peekOn } from 'kits/find/peekOn';
import { AudioManager, type End, LevelCtrl_CommonResult } from 'services';
import { AwaitedDrops } from './AwaitedDrops';
import { AwaitedTaps } from './AwaitedTaps';
import { Blackout } from './Blackout';
import { Bystanders, type Verdict } from './Bystanders';
import { type Cue, play, type Reaction } from './cues';
import { DragLesson } from './DragLesson';
import { FirstMove } from './FirstMove';
import { findNode } from './findNode';
import { type Guidance, Guide, lead } from './Guide';
import { InputGate } from './InputGate';
import { LastMove } from './LastMove';
import { type Finale, LastPicture } from './LastPicture';
import type { Words } from './lines';
import { cancelKey } from './PromiseCom';
import { type Answers, Replies } from './Replies';
import { type Heard, type Manner, Speech } from './Speech';
import { isCarrying, isOfUse, takeTurns } from './signs';
import { isInReach, onTap } from './taps';

/** A node, a component on it, or its path in the level; a name alone will do if only one node has it. */
export type Who = string | Node | Component;

/** A line from a table, or just words. A table may turn out not to have it, and that is an error. */
export type Said = Words | string | undefined;

export type { Answers };

/** Seconds from the end to the mark, at the least. */
const SOON = 0.2;

/** What a level tells its timer and hints. */
interface PanelEvents {
  /** The player does something: the idle finger goes, and waits anew. */
  CLOSEGUIDE: [];
  /** Nothing depends on time any more, though it isn't decided yet: all clocks stand for good, and no idle finger comes. */
  CLOSESETTIME: [];
  /** May the idle finger come? */
  SWITCHGUIDEHINT: [isOn: boolean];
  ADDHINTLIST: [hints: readonly string[]];
  UPDATEHINT: [stage?: number];
}

/** Controls a level and tells its story in `play`. Whatever it waits for ends with the level. */
export abstract class StoryLevel extends Component {
  /** The level's tune; without one the game's own plays on. */
  music = '';
  /** How the level's lines are shown, where that is not as usual. */
  manner: Partial<Manner> = {};
  /** Another table may take its place when the story has gone on. */
  wrongTries: Answers = {};
  /** What else answers a tap, by name, each time with the next entry. */
  asides: Answers = {};
  /** A right move is nothing to laugh about here. */
  isSad = false;
  /** What is seen when the clock has run out: there is one second before the popup. Who smiles is disappointed by himself, but for those with `heeds={false}`. */
  timeUp: Reaction = [];
  private hasEnded = false;
  /** What follows the newest right move. */
  protected last: Promise<unknown> = Promise.resolve();
  private readonly replies = new Replies(this);
  private readonly awaitedDrops = new AwaitedDrops(this);
  private readonly awaitedTaps = new AwaitedTaps(this);
  private readonly lastPicture = new LastPicture(this);
  /** A wide picture gives a little towards what is left, or towards these. */
  protected peek: (towards?: readonly Node[]) => void = () => {};

  /** The story, from the first moment on. */
  abstract play(): Promise<void> | void;

  override load(): void {
    this.node.the(Speech).manner = this.manner;
    Object.assign(this.node.get(FirstMove) ?? {}, { offers: () => this.useful() });
    Object.assign(this.node.get(DragLesson) ?? {}, { isAnswered: (thing: Node) => thing.events.has('touchStart', undefined, this) });
    Object.assign(this.node.get(Belated) ?? {}, { awaits: (thing: Node) => this.awaitedTaps.want(thing) });
    Object.assign(this.node.get(Fetched) ?? {}, {
      isAwaited: (one: Node) => this.awaitedTaps.places.includes(one),
      countsAsTapAt: (point: Point) => this.countsAsTapAt(point),
    });
    // Whoever tries something isn't idle, even if it turns out to be wrong.
    this.node.on('lifted', () => this.tellPanel('CLOSEGUIDE'), this);
    this.node.on('dropped', ({ data }: Bubble<Node>) => this.fill(data), this);
    this.node.on('missed', ({ source, data }: Bubble<Node | null>) => (data ? this.refuse(source, data) : this.stir('wrong', source)), this);
    this.node.on('ended', () => this.hasEnded || this.endLate(), this);
    for (const [node, answer] of this.replies.asides()) this.hearAside(node, answer);
    this.peek = peekOn(this, () => (this.input.isOpen ? this.unfinished : []));
    if (this.music) void AudioManager.playMusic(this.music);
  }
  override start(): void {
    Promise.resolve(this.play()).catch((error) => error === cancelKey || report(this, 'play', error));
  }
  /** The level is left: silence, and then the game's own tune. */
  override disable(): void {
    game.audio.stopEffects();
    AudioManager.setMusicVolume(1);
    // At once: in the next step the level may be there again, with a tune of its own.
    void AudioManager.playMusic(AudioManager.audioName.BACKGROUND);
  }

  /** `const open = this.input.close()` closes it; `await this.input.during(this.say(…))` does so for as long as something takes. */
  get input(): Gate {
    return this.node.the(InputGate).gate;
  }
  find(who: Who): Node {
    if (typeof who === 'string') return findNode(this.node, who);
    return who instanceof Node ? who : who.node;
  }

  override wait(seconds: number): Promise<void>;
  override wait<T>(promise: Promise<T>): Promise<T>;
  override wait(what: number | Promise<unknown>): Promise<unknown> {
    return typeof what === 'number' ? this.takes(super.wait(what), true) : super.wait(what);
  }
  /** As long as this lasts the level answers the player's last move, and no clock cuts it short. */
  private takes<T>(work: Promise<T>, isSure = false): Promise<T> {
    return this.node.get(LastMove)?.takes(work, isSure) ?? work;
  }

  /** Settles when the line's time is over; without a speaker it is the narrator's. */
  say(who: Who | null, line: Said, manner?: Partial<Manner>): Promise<Heard> {
    if (line === undefined) throw new Error(`${who} has nothing to say: the table has no such line`);
    return this.takes(this.node.the(Speech).say(who === null ? null : this.find(who), line, manner), true);
  }
  /** Several lines in turn. When something else is said meanwhile, the rest is dropped. */
  async talk(lines: readonly (readonly [who: Who | null, line: Said])[]): Promise<Heard> {
    for (const [who, line] of lines) if ((await this.say(who, line)) === 'replaced') return 'replaced';
    return 'heard';
  }
  /** Takes bubbles away, those too that stay by themselves: one speaker's, or all. */
  hush(who?: Who | null): Promise<void> {
    return this.node.the(Speech).hush(who == null ? who : this.find(who));
  }
  /** Settles when nobody speaks any more, whatever is said meanwhile: for an ending that must cut nobody short. */
  silence(): Promise<void> {
    return this.node.the(Speech).silence();
  }
  private endLate(): void {
    this.node.get(Bystanders)?.lament();
    void this.perform(this.replies.ofThoseThere(this.timeUp));
  }
  /** Plays a reaction: cues, one after the other. */
  perform(reaction: Reaction | Cue): Promise<void> {
    return this.takes(this.playAll(reaction));
  }
  private async playAll(reaction: Reaction | Cue): Promise<void> {
    for (const cue of [reaction].flat() as Reaction) {
      if (typeof cue === 'function') await cue();
      else if (cue.meanwhile) play(this, cue).catch((error) => report(this, 'cue', error));
      else await play(this, cue);
    }
  }
  /** Answers a wrong try with the next entry of the level's table. */
  refuse(what: Who, on: Who = what): Promise<void> {
    return this.replies.refuse(this.find(what), this.find(on));
  }
  /** Plays a reaction that changes nothing: whoever only feels otherwise is soon as before. */
  protected reply(reaction: Reaction | Cue): Promise<void> {
    return this.replies.play(reaction);
  }
  /** All who have nothing to do look there, and take it as a right or a wrong move. Drags, finds and refusals do so by themselves. */
  stir(verdict: Verdict, what: Who): void {
    this.node.get(Bystanders)?.take(verdict === 'right' && this.isSad ? 'sad' : verdict, this.find(what));
  }

  /** What may be tapped now to some purpose; the first of it is pointed out to whoever does nothing. */
  protected useful(): readonly Node[] {
    return this.awaitedTaps.places;
  }
  /** Where there is still something to do, in sight or not. */
  protected get unfinished(): readonly Node[] {
    return [...this.useful(), ...this.node.all(Draggable).flatMap(({ node, enabled }) => (enabled ? node : []))];
  }

  /** Waits for a tap on one of these, and tells which it was. Who waited for one of them before hears no more of it. */
  tapped(...whats: readonly Who[]): Promise<Node> {
    return this.awaitedTaps.on(whats.map((what) => this.find(what)));
  }
  /** The same where all of these mean the same: a tap that comes too early counts afterwards. */
  protected tappedAny(...whats: readonly Who[]): Promise<Node> {
    return this.awaitedTaps.on(
      whats.map((what) => this.find(what)),
      false,
    );
  }
  /** What was brought there means the same as the tap for which the level waits; tells whether it does. */
  protected countsAsTap(what: Who): boolean {
    return this.awaitedTaps.count(this.find(what));
  }
  /** Somebody was pulled there: the same for whatever lies below that point. */
  protected countsAsTapAt(point: Point): boolean {
    return game.touches.under(point)?.lineage.some((one) => this.countsAsTap(one)) ?? false;
  }
  /** Waits for what goes on, and tells whether somebody has touched that thing meanwhile: whoever comes too early needn't come again. */
  async touchedDuring(goes: Promise<unknown>, what: Who, how: 'touchStart' | 'swipe' = 'touchStart'): Promise<boolean> {
    let isTouched = false;
    const touched = (): void => {
      isTouched = true;
    };
    const node = this.find(what);
    node.on(how, touched, this);
    await goes;
    node.off(how, touched, this);
    return isTouched;
  }
  /** Waits for a tap on the only thing that matters now, or on what means the same; whoever touches anything else sees where it is. */
  async insist(what: Who, ...same: readonly Who[]): Promise<void> {
    const place = this.find(what);
    const remind = (point: Point): void => {
      if (!game.touches.under(point)?.lineage.includes(place) && isInReach(place)) void this.clip(place, 'beat');
    };
    game.touches.everywhere.on('start', remind, this);
    await this.tapped(place, ...same);
    game.touches.everywhere.off('start', remind, this);
  }
  /** Shows the buttons below a node with these words on them, or with their own, waits for a tap, hides them again, and tells which it was. */
  choose(buttons: Who, words?: readonly string[]): Promise<number> {
    return this.awaitedTaps.onButtons(this.find(buttons), words);
  }
  /** Which answer is given by carrying one there? It is given to whoever hears it, or put to the words that ask for it. */
  given(answer: Node, to: Point): Node | null {
    const hearers = [...this.node.all(Figure), ...this.node.all(SpeechBubble)];
    return hearers.some(({ node }) => node.isActiveInTree && isInside(node, to)) ? answer : null;
  }
  /** Calls when a button is carried to somebody; what comes back stops it. Those of `choose` do it by themselves. */
  onGiven(button: Who, given: (answer: Node) => unknown): () => void {
    return this.awaitedTaps.onGiven(this.find(button), given);
  }
  /** Calls at each tap; what comes back stops it. */
  onTap(what: Who, tapped: (touch: Touch) => unknown): () => void {
    return onTap(this.find(what), this, tapped);
  }
  /** Something is missing there: whoever taps the place or pulls at it sees that by these cues, and what would help hops, until it has been dropped there. */
  needs(place: Who, help: Who, ...signs: readonly Cue[]): void {
    const at = this.find(place);
    const stop = this.onTap(at, () => Promise.all([this.reply(signs), this.reply({ who: this.find(help), clip: 'jump' })]));
    this.onDrop(help, (target) => target === at && stop());
  }
  protected hearAside(node: Node, answer: () => unknown): void {
    this.onTap(node, answer);
  }

  /**
   * Waits until a thing, or one of the things below a node, is dropped on its target, and tells which target. It may have happened already.
   * `onto` makes it draggable, unless the scene has done so.
   */
  dropped(what: Who, onto: readonly Who[] | Who = [], plan: Partial<DragPlan> = {}): Promise<Node> {
    const targets = [onto].flat().map((one) => this.find(one as Who));
    return this.awaitedDrops.of(this.find(what), targets, plan);
  }
  /** Calls at each drop; the thing comes with its target. */
  onDrop(what: Who, dropped: (target: Node, thing: Node) => unknown): void {
    this.find(what).on('dropped', ({ data, source }: Bubble<Node>) => dropped(data, source), this);
  }
  /** Calls when it has landed on nothing that takes it; what said no comes along, if there was something. */
  onMiss(what: Who, missed: (refusing: Node | null, thing: Node) => unknown): void {
    this.find(what).on('missed', ({ data, source }: Bubble<Node | null>) => missed(data, source), this);
  }
  /** Calls when it has been let go on nothing at all. */
  onStray(what: Who, strayed: (thing: Node) => unknown): void {
    this.onMiss(what, (refusing, thing) => refusing ?? strayed(thing));
  }
  /** Settles when a thing has been taken away, wherever a finger lets go of it; a tap will do. Whoever watches looks `to` there. */
  takenAway(what: Who, to: Who = what): Promise<void> {
    return this.awaitedDrops.anywhere(this.find(what), this.find(to));
  }
  private fill(target: Node): void {
    this.tellPanel('CLOSEGUIDE');
    this.stir('right', target);
    this.last = this.perform(target.get(LevelTargetItem)?.does ?? []);
  }
  /** Settles at the drop after which no target below a node takes anything more; hidden ones count too. */
  allFilled(below: Who = this.node): Promise<void> {
    return this.awaitedDrops.all(this.find(below));
  }
  /** Settles when what was dropped or found last has had its say. */
  async settled(): Promise<void> {
    // The news of a drop goes up from the thing to the level.
    await Promise.resolve();
    await this.last;
  }

  /** Beside everything that sounds. */
  sound(name: string): void {
    void AudioManager.playEffect(name);
  }
  /** Shows a node and plays a clip on it: its own, or "popIn", "fadeOut", "shake" and the like. */
  clip(who: Who, name?: string): Promise<void> {
    return this.takes(playClip(this.find(who), name));
  }
  /** The curtain falls, perhaps with lines on it, one after the other; settles when it is closed and they have been read, and then it opens by itself. */
  blackout(...lines: readonly string[]): Promise<void> {
    return this.takes(this.node.the(Blackout).fall(...lines), true);
  }
  /** Opens a popup, and settles when it has been closed. */
  async study(popup: Who): Promise<void> {
    const node = this.find(popup);
    void this.hush();
    node.the(Popup).open();
    await new Promise<void>((resolve) => node.onNext('closed', () => resolve(), this));
  }
  /** Writes on the bar above the level what is to be done now. */
  task(text: string): void {
    this.node.bubble('task', text);
  }
  /** A hand taps there, or drags from there to somewhere else, until the player touches something. */
  guide(at: Who, { to, hint, ...guidance }: Omit<Guidance, 'to' | 'hint'> & { to?: Who; hint?: Who | undefined } = {}): void {
    const found = (who?: Who): Node | null => (who === undefined ? null : this.find(who));
    this.node.the(Guide).show(this.find(at), { ...guidance, to: found(to), hint: found(hint) });
  }
  hideGuide(): void {
    this.node.the(Guide).hide();
  }
  /** Signs of life: every few seconds one of these that can be touched now, or can take something, does something to be noticed, each in its turn. */
  beckon(signs: Readonly<Record<string, Reaction | Cue>>, seconds?: number): void {
    const names = Object.keys(signs);
    const isFree = (name: string): boolean => !isCarrying(this.node) && isOfUse(this.node, this.find(name));
    const does = (name: string): unknown => this.perform(this.replies.ofThoseThere([signs[name] ?? []].flat()));
    takeTurns(this, () => names, isFree, does, seconds);
  }
  /** From now on the panel's idle finger taps there, or drags from there to somewhere else. */
  pointPanelAt(who: Who, to?: Who): void {
    const finger = this.node.at('timehintsystem/guide/finger').the(GuideHand);
    lead(finger, this.find(who), to === undefined ? null : this.find(to));
  }
  tellPanel<E extends keyof PanelEvents>(event: E, ...data: PanelEvents[E]): void {
    this.node.emit(event, ...data);
  }
  /**
   * The punchline: the camera goes to what makes it funny, light falls on it, everybody turns and takes it in another way, and the last words come.
   * It is won from now on, and `win` follows; a lost level has no finale.
   */
  finale(plan: Finale): Promise<void> {
    return this.lastPicture.show(plan);
  }
  /** A last picture that is a scene of its own: the curtain opens on it, its node "poster" is the frame, and all in it go on as they are. `lines` stand on the curtain. */
  poster(scene: Who, does: Reaction | Cue = [], ...lines: readonly string[]): Promise<void> {
    return this.lastPicture.poster(scene, does, lines);
  }
  /** The last picture has the screen to itself, with the catalogue's result line below it; `win` does so too. */
  conclude(): void {
    this.lastPicture.conclude();
  }

  /** Won or lost for certain, and it is kept as that: from now on nothing can be touched, what hangs on a finger goes home, and all clocks stand. Say it with the move that decides, not when its answer is over. Where something still has to be read or tapped, input stays open: `{ closes: false }`. */
  decide(end: End, { closes = true } = {}): void {
    if (closes) {
      this.input.close();
      game.touches.breakOffIn(this.node);
    }
    this.hideGuide();
    this.node.the(LevelCtrl_CommonResult).decide(end);
  }
  /** Ends the level; its first end counts. A win leaves the picture to itself, and the mark comes when the result line has been read. */
  win(): void {
    this.conclude();
    this.over('won').onGameSucc(Math.max(SOON, this.lastPicture.unread));
  }
  lose(): void {
    this.over('lost').onGameFail();
  }
  private over(end: End): LevelCtrl_CommonResult {
    this.hasEnded = true;
    this.decide(end);
    return this.node.the(LevelCtrl_CommonResult);
  }
}
