import {
  blinks,
  frontal,
  hasFreeHands,
  holding,
  idle,
  type Look,
  MOVES,
  type MoodName,
  type Move,
  type MoveName,
  type OutfitName,
  POSES,
  type Pose,
  type PoseName,
  sideways,
  speech,
  striding,
  type View,
} from 'art/figure';
import { bodyOf } from 'art/figure/body';
import type { BoneName } from 'art/figure/types';
import type { Light } from 'art/light';
import { SIZE } from 'art/people';
import { hash } from 'art/svg';
import { type Actor, TROUPE } from 'art/troupe';
import { distance, game, maybe, type Node, Pieces, type Point, pictures, redrawn } from 'engine';
import { watcher } from 'engine/changes';
import { bodyBox, onLimb } from './bodyBox';
import { Carriage } from './Carriage';
import { beginsToTalk, enters, fallsSilent, isCrowd, isOnlooker, leaves, partnerOf } from './company';
import { Doll, Joints } from './Doll';
import { dressed, type Hands } from './dress';
import { Eyes, glanceAt } from './Eyes';
import { Motion, nodding, still } from './Motion';
import { lightOn } from './Place';

/** What the doll is made of. */
const DRESS: ReadonlySet<string> = new Set(['who', 'costume', 'look', 'hold', 'view', 'light', 'shine']);
/** Faces that most stories ask for; they are drawn one by one while nothing else happens. */
const USUAL_MOODS: readonly MoodName[] = ['happy', 'shocked', 'angry', 'sad', 'laughing', 'scared', 'crying', 'smug'];
/** So many seconds a new mood is left alone. */
const FEELS = 1.5;
const DEAF: ReadonlySet<MoodName> = new Set<MoodName>(['asleep', 'fainted', 'dizzy']);
/** Nobody sees the shadow of their feet. */
const RAISED: ReadonlySet<PoseName> = new Set<PoseName>([
  'sit',
  'sitRaise',
  'sitCheer',
  'sitCall',
  'sitHug',
  'sitGasp',
  'sitSide',
  'lounge',
  'lie',
  'sleep',
  'curl',
  'prone',
  'hang',
]);

/** What somebody waits for. These are no plain data, so a copy of the figure does not take them over. */
class Playing {
  constructor(
    readonly once: boolean,
    readonly over: () => void,
  ) {}
}
/** What crosses a face for a moment, and what it looks at meanwhile. */
class Passing {
  constructor(
    readonly mood: MoodName,
    readonly at: Node | null,
    public left: number,
  ) {}
}
/** What somebody feels until he is told that it is over. */
class Moment {
  constructor(readonly mood: MoodName) {}
}
class Way {
  constructor(
    readonly to: Point,
    readonly pace: number,
    readonly over: () => void,
  ) {}
}

/** Somebody who breathes, blinks, acts and speaks. The node stands between the feet and is as large as the body without its arms. */
export class Figure extends Pieces {
  /** An actor, or any look, such as `extra(7)`. */
  declare who: Actor | Look;
  declare costume: OutfitName | null;
  /** What is not as usual: `{ hat: 'crown', age: 'child', build: 3 }`. */
  declare look: Partial<Look>;
  declare hold: Hands;
  declare view: View;
  /** Sideways poses and moves go this way. */
  declare facing: 'left' | 'right';
  /** Without a word it is that of the place. */
  declare light: Light | null;
  /** Reach of its own light, for ghosts. */
  declare shine: number;
  declare mood: MoodName;
  /** Of moves: 2 is twice as fast. */
  speed = 1;
  /** Whoever has the same word here breathes and blinks in step, and takes what the player does in the same way. */
  twin = '';
  /** Seconds by which moves are ahead of those of others. */
  ahead = 0;
  shadow = true;
  /** Where the eyes go, from -1 to 1 to the right and up. */
  gaze: readonly [x: number, y: number] = [0, 0];
  /** The eyes follow this node. */
  watches = maybe();
  /** Looks at whoever speaks, if there is nothing else to see. */
  listens = true;
  /** Takes in what the player does; not so whoever must not know of it. */
  heeds = true;
  /** When it came into the picture, in the game's time. */
  came = 0;

  private standing: PoseName = 'stand';
  private moving: MoveName | null = null;
  private playing: Playing | null = null;
  private way: Way | null = null;
  private passing: Passing | null = null;
  private moment: Moment | null = null;
  /** When the story last gave it a mood. */
  private felt = Number.NEGATIVE_INFINITY;
  private speaking = 0;
  private awake = 0;
  private feelings = 0;
  private worn: Look = TROUPE.girl;
  private body = bodyOf(TROUPE.girl);
  private doll: Doll | null = null;
  private moods = USUAL_MOODS;
  private readonly motion = new Motion();
  private readonly eyes = new Eyes();
  private readonly carriage = new Carriage();
  private readonly joints = new Joints();

  /** How it stands; this ends whatever it did. */
  get pose(): PoseName {
    return this.standing;
  }
  set pose(name: PoseName) {
    this.standing = name;
    if (!this.life.preloaded) return;
    this.moving = null;
    this.act();
  }
  /** What it does again and again; null lets it stand. */
  get move(): MoveName | null {
    return this.moving;
  }
  set move(name: MoveName | null) {
    if (name === this.moving && !this.playing) return;
    this.moving = name;
    if (this.life.preloaded) this.act();
  }

  /** Settles after the first pass, or when something else takes its place. `once` goes back to what it did before. */
  play(move: MoveName, { once = false } = {}): Promise<void> {
    if (!once) this.moving = move;
    return this.begin(MOVES[move], once);
  }
  /** Takes a pose for a second, and goes back to what it did before. */
  strike(pose: PoseName): Promise<void> {
    return this.begin(still(POSES[pose], this.awake), true);
  }
  private begin(act: Move, once: boolean): Promise<void> {
    this.stopActing();
    this.joints.isStale = true;
    this.motion.begin(act);
    return new Promise((over) => {
      this.playing = new Playing(once, over);
    });
  }
  /** Takes something in for a moment: the mood stays as it is, and a new one ends it. */
  notice(mood: MoodName, at: Node | null = null, seconds = 1.3): void {
    this.passing = new Passing(mood, at, seconds);
  }
  /** Is told to feel what it feels already: nothing crosses that now, as if it were new. */
  keepMood(): void {
    this.felt = this.awake;
    this.passing = null;
  }
  /** Feels otherwise, hands and all, until what comes back is called: the mood stays as it is, and a new one ends it. */
  feel(mood: MoodName): () => void {
    const moment = new Moment(mood);
    this.passing = null;
    this.turnTo(moment);
    return () => {
      if (this.moment === moment) this.turnTo(null);
    };
  }
  private turnTo(moment: Moment | null): void {
    this.moment = moment;
    this.gesture();
  }
  /** What its face says now. */
  get face(): MoodName {
    return this.passing?.mood ?? this.feeling;
  }
  /** The same without what only crosses it. */
  get feeling(): MoodName {
    return this.moment?.mood ?? this.mood;
  }
  /** Awake, and free to take something in: the story has just asked nothing else of it. */
  get isFree(): boolean {
    const isBusy = this.playing ?? this.way ?? this.moment;
    return this.heeds && !isBusy && !this.speaking && this.awake > this.felt + FEELS && !DEAF.has(this.mood);
  }
  /** Who it is, with all that it wears now. */
  get outfit(): Look {
    return this.worn;
  }
  /** Walks there at the pace of its legs; settles on arrival, or when something else takes its place. */
  walkTo(to: number | Partial<Point>, move: MoveName = 'walk'): Promise<void> {
    const { x, y, scaleY } = this.node;
    const end = { x, y, ...(typeof to === 'number' ? { x: to } : to) };
    if (end.x !== x) this.facing = end.x < x ? 'left' : 'right';
    this.way?.over();
    this.move = move;
    const { speed = MOVES.walk.speed }: Move = MOVES[move];
    const pace = speed * (this.body.thigh + this.body.shin) * SIZE * Math.abs(scaleY);
    return new Promise((over) => {
      this.way = new Way(end, pace, over);
    });
  }
  /** Draws what it will wear soon while nothing else happens, so that it can be put on at once. */
  prepare(clothes: Partial<Pick<Figure, 'costume' | 'look' | 'hold'>>): void {
    if (!this.doll) return;
    const { who, costume, look, hold } = this;
    const doll = new Doll(dressed({ who, costume, look, hold, ...clothes }), this.view, lightOn(this.node, this), this.joints);
    pictures.prepare(doll.face(this.motion.pose, { mood: this.mood }), this.node);
  }
  /** The mouth moves for so long. */
  talk(seconds: number): void {
    this.speaking = seconds;
    beginsToTalk(this.node, seconds);
  }
  /** Where a part of the body is by now, on this node; `over` is a point beside the head. */
  placeOf(bone: BoneName): Point & { angle: number } {
    this.pull();
    const { x, y, angle } = this.joints.of[bone];
    return { x, y, angle };
  }
  /** Is a point on an arm, a hand, or the hair above the head? The node's own box leaves these out. */
  private readonly isLimb = (local: Point): boolean => onLimb(local, (bone) => this.placeOf(bone), this.body.head, SIZE);

  override preload(): void {
    // Nobody breathes and blinks in step with the neighbours.
    this.awake = (hash(this.twin || this.node.path) % 997) / 10;
    this.node.reach = this.isLimb;
    this.dress();
    this.act(this.ahead);
    this.draw();
  }
  override start(): void {
    if (this.doll) this.every(this.prepareMood, 1);
  }
  override update(seconds: number): void {
    this.joints.isStale = true;
    this.awake += seconds;
    if (this.speaking) {
      this.speaking = Math.max(0, this.speaking - seconds);
      if (!this.speaking) fallsSilent(this.node);
    }
    const { passing } = this;
    if (passing) {
      passing.left -= seconds;
      if (passing.left <= 0 || passing.at?.isAlive === false) this.passing = null;
    }
    const seen = this.passing?.at ?? this.watches ?? this.partner;
    const turns = !!(this.passing?.at ?? this.watches) || !(this.isInPicture || isOnlooker(this.node));
    this.eyes.pass(seconds, seen ? glanceAt(this.node, this.joints.of.face.y, seen) : this.gaze, turns);
    this.carriage.pass(seconds, this.face);
    if (this.motion.pass(seconds, this.speed)) this.endPass();
    if (this.way) this.walkOn(this.way, seconds);
    this.draw();
  }
  override enable(): void {
    enters(this.node);
    this.came = game.time;
  }
  override disable(): void {
    leaves(this.node);
  }
  override changed(field: string): void {
    this.joints.isStale = true;
    if (!this.life.preloaded) return;
    if (DRESS.has(field)) this.dress();
    if (field === 'facing' || field === 'hold') this.fit();
    if (field === 'mood') {
      this.feelings++;
      this.felt = this.awake;
      this.passing = null;
      this.moment = null;
    }
    if (field === 'mood' || field === 'hold') this.gesture();
  }

  /** Who stands about looks at whoever speaks. What a story has put on somebody is made for the front. */
  private get partner(): Node | null {
    const [x, y] = this.gaze;
    const isPlain = !this.node.children.length && !this.worn.sewn;
    return this.listens && isPlain && !x && !y && !this.moving && !DEAF.has(this.feeling) ? partnerOf(this.node) : null;
  }
  /** A crowd that stands and laughs is a picture of a group, and looks at the viewer. */
  private get isInPicture(): boolean {
    return this.feeling === 'laughing' && !this.moving && this.view === 'front' && isCrowd();
  }
  private get side(): 1 | -1 {
    return this.facing === 'left' ? -1 : 1;
  }
  private act(ahead = 0): void {
    this.stopActing();
    this.joints.isStale = true;
    this.motion.begin(this.moving ? MOVES[this.moving] : still(this.idle, this.awake), ahead);
    this.fit();
  }
  private get idle(): Pose {
    return idle(this.worn, this.standing, this.feeling, this.twin ? 0 : this.feelings);
  }
  /** Hands that have nothing to do tell a new mood. */
  private gesture(): void {
    if (hasFreeHands(this.standing) && !this.moving && !this.playing && !this.way) this.motion.begin(still(this.idle, this.awake));
  }
  private stopActing(): void {
    const { playing, way } = this;
    this.playing = null;
    this.way = null;
    playing?.over();
    way?.over();
  }
  private endPass(): void {
    const { playing } = this;
    if (playing?.once) this.act();
    else {
      this.playing = null;
      playing?.over();
    }
    this.node.emit('passed');
  }
  private walkOn({ to, pace }: Way, seconds: number): void {
    const { node } = this;
    const share = Math.min(1, (pace * this.speed * seconds) / Math.max(distance(node, to), 1e-6));
    node.position = { x: node.x + (to.x - node.x) * share, y: node.y + (to.y - node.y) * share };
    if (share === 1) this.move = null;
  }

  private readonly prepareMood = (): void => {
    const { pose } = this.motion;
    // The first to come is how it turns, the last how it walks.
    if (this.moods === USUAL_MOODS && this.doll) pictures.prepare(this.doll.face({ ...pose, side: 1 }, { mood: this.mood }), this.node);
    const [mood, ...others] = this.moods;
    this.moods = others;
    if (mood && this.doll) pictures.prepare(this.doll.face(pose, { mood }), this.node);
    else {
      this.cancel(this.prepareMood);
      if (this.doll) pictures.prepare(this.doll.face({ ...pose, side: 1, strides: true }, { mood: this.mood }), this.node);
    }
  };

  private dress(): void {
    this.worn = dressed(this);
    this.body = bodyOf(this.worn);
    this.doll = watcher.changed ? new Doll(this.worn, this.view, lightOn(this.node, this), this.joints) : null;
    this.fit();
  }
  /** The node gets the size of the body. */
  private fit(): void {
    const { x, y, width, height } = bodyBox(this.body, this.motion.first);
    const left = this.side > 0 ? x : -x - width;
    Object.assign(this.node, { width: width * SIZE, height: height * SIZE, anchorX: -left / width, anchorY: -y / height });
  }

  private draw(): void {
    if (!this.doll) return;
    this.pull();
    const mood = this.face;
    const mouth = this.speaking ? speech(this.awake, mood) : undefined;
    const expression = { mood, blink: blinks(this.awake), ...(mouth && { mouth }) };
    this.soon = this.doll.soon(this.motion.pose, this.feeling);
    this.pieces = this.doll.pieces(this.motion.pose, expression);
    this.moved();
  }
  /** Solving a pose is dear, and all that is worn and said asks for it in every step. */
  private pull(): void {
    if (!this.joints.isStale) return;
    const isSeen = this.shadow && (this.moving !== null || !RAISED.has(this.standing));
    this.joints.put(this.motion.spots(this.body, this.liven), this.side, isSeen);
  }
  private readonly liven = (pose: Pose): Pose => {
    const own = this.moving ? striding(pose, this.worn) : pose;
    const seen = this.view === 'side' ? sideways(own) : this.isInPicture ? frontal(own) : own;
    const busy = holding(this.speaking ? nodding(seen, this.awake) : seen, this.worn);
    return this.eyes.on(this.carriage.on(busy), this.side);
  };
}
redrawn(Figure, { mood: 'calm', who: 'girl', costume: null, look: {}, hold: null, view: 'front', facing: 'right', light: null, shine: 0 });
