import { Figure } from 'art/components/Figure';
import { LONGEST } from 'art/components/ui/bubbleLayout';
import type { BubbleForm } from 'art/components/ui/bubbleShapes';
import { faceOf } from 'art/components/ui/faces';
import { isScenery } from 'art/components/ui/inTheWay';
import { SpeechBubble } from 'art/components/ui/SpeechBubble';
import { type Box, Component, distance, game, isTweening, link, maybe, Node, type Point, playClip, stopTweens, tween } from 'engine';
import { boxOf } from 'kits/drag/hits';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { AudioManager } from 'services';
import type { Line, Words } from './lines';
import { frameOf, inView, looksIn, type Mouth, perchOf } from './looksIn';
import './vocabulary';

/** Heard out, or cut short by a newer line. */
export type Heard = 'heard' | 'replaced';

/** How lines are shown. */
export interface Manner {
  /** Seconds that a character stays. */
  pace: number;
  /** A line lasts as long as its text needs, or as its voice. */
  lasts: 'text' | 'clip';
  /** Seconds in which the bubble comes and goes, beside the time of the text. Without them it hops up, and is gone at once. */
  fades: readonly [into: number, out: number];
  /** The bubble stays until something else is said, or until `hush`. */
  stays: boolean;
  /** In a bubble that is still up, it stays at least as long as the line before would have. */
  outlasts: boolean;
  /** All other bubbles go when this one comes. */
  alone: boolean;
  /** A spoken line cuts the one before it; an effect sounds beside everything else. */
  channel: 'voice' | 'effect';
}

/** The bubble comes and goes softly, and whoever waits for a line goes on when it has gone: talk with time to breathe. */
export const SOFTLY: Partial<Manner> = { fades: [0.1, 0.5] };

const USUAL: Manner = { pace: 0.2, lasts: 'text', fades: [0, 0], stays: false, outlasts: false, alone: true, channel: 'voice' };
/** When the line of somebody who was told to go was over. */
const GONE = 0;
/** Long lines break, so that a bubble covers nobody but its speaker. */
const WIDEST = 300;
/** Of a mouth that moves less, the bubble takes no notice. */
const STILL = 5;
/** Where a bubble without a speaker stands. */
const NARRATOR: Point = { x: 0, y: 330 };

interface Talk {
  readonly bubble: SpeechBubble;
  /** Counts what was said in it. */
  turn: number;
  /** When its last line will be over, and when it will have gone. */
  until: number;
  end: number;
  /** Seconds in which it goes when it is told to. */
  goes: number;
  /** Keeps the bubble beside a speaker who walks. */
  follow: () => void;
}

/** Its node's words hang there instead, or as near as nothing is hidden, for who speaks where a bubble would hide too much. */
export class BubbleAt extends Component {
  place = link();
  /** In a wide picture there, when that is nearer to the middle of the screen: at its edge they would be pushed onto who speaks. */
  or = maybe();
  /** They hang right there, whatever is behind: among many heads, aside would be somebody else's. */
  firm = false;

  get nearest(): Node {
    const aside = (one: Node): number => Math.abs(one.toWorld().x - game.screen.width / 2);
    return this.or && aside(this.or) < aside(this.place) ? this.or : this.place;
  }
}

/** Its node is a cloud above somebody's head with what he dreams of: said aloud, the words hang there instead, and not above somebody else. */
export class Dream extends Component {
  of = link();
}

/** No bubble hides its node while it is shown. */
export class KeptFree extends Component {}

/** All that is said in a level: each speaker has a bubble, and the newest line wins. */
export class Speech extends Component {
  /** Holds the bubbles. */
  layer = link();
  manner: Partial<Manner> = {};
  private readonly talks = new Map<Node | null, Talk>();
  /** Whose voice was heard last. */
  private voiced: Talk | null = null;
  private dreams: readonly Dream[] = [];

  override load(): void {
    // Who has been told to go doesn't come back after a popup.
    this.node.on('covers', () => this.clear(), this);
    this.dreams = this.node.all(Dream);
  }
  private clear(): void {
    for (const { bubble, until } of this.talks.values()) if (until === GONE) bubble.node.active = false;
  }

  /** Shows and voices a line. It always settles when its own time is over, and tells whether it could be heard out. */
  async say(speaker: Node | null, words: Words | string, manner: Partial<Manner> = {}): Promise<Heard> {
    const line = typeof words === 'string' ? { text: words } : words;
    const how = { ...USUAL, ...this.manner, ...manner };
    if (how.alone) for (const [other, { bubble }] of this.talks) if (other !== speaker && bubble.node.active) void this.leave(other, 0);
    const talk = this.talkOf(speaker);
    this.dream(speaker);
    this.voice(line, how, talk);
    const turn = ++talk.turn;
    talk.goes = how.fades[1];
    const comes = this.show(talk, speaker, line, how);
    const seconds = comes + this.secondsOf(line, how);
    const stays = how.outlasts ? Math.max(seconds, talk.until - game.time) : seconds;
    talk.until = game.time + stays;
    talk.end = talk.until + how.fades[1];
    if (speaker) move(speaker, seconds);
    await this.wait(stays);
    if (talk.turn !== turn) return 'replaced';
    if (how.stays) return 'heard';
    await this.fade(talk, how.fades[1]);
    return talk.turn === turn ? 'heard' : 'replaced';
  }

  /** Takes bubbles away, those too that stay by themselves: one speaker's, or all. Settles when they have gone. */
  async hush(whose?: Node | null): Promise<void> {
    const speakers = [...this.talks.keys()].filter((one) => whose === undefined || one === whose);
    // A popup would keep the rest of the sentence until it is closed.
    if (speakers.some((one) => this.talks.get(one) === this.voiced) && (this.voiced?.until ?? 0) > game.time) AudioManager.pausesound();
    await Promise.all(speakers.map((speaker) => this.leave(speaker)));
  }
  private async leave(speaker: Node | null, seconds = this.talks.get(speaker)?.goes ?? 0): Promise<void> {
    const talk = this.talks.get(speaker);
    if (!talk?.bubble.node.active) return;
    talk.turn += 1;
    talk.until = GONE;
    talk.end = game.time + seconds;
    speaker?.get(Figure)?.talk(0);
    await this.fade(talk, seconds);
  }

  async silence(): Promise<void> {
    // What is still being said may be cut short.
    while ([...this.talks.values()].some(({ end }) => end > game.time)) await this.wait(0);
  }

  override lateUpdate(): void {
    this.dream(null);
    for (const talk of this.talks.values()) if (talk.bubble.node.active) talk.follow();
  }

  /** Nobody dreams while speaking, nor whoever begins to. */
  private dream(begins: Node | null): void {
    for (const { node, of } of this.dreams) node.opacity = of === begins || this.talks.get(of)?.bubble.node.active ? 0 : 255;
  }

  /** Where something can be dropped, or has just been, and whatever else is kept free. */
  private readonly aims = (): Box[] => [
    ...this.node.all(LevelTargetItem).flatMap(({ node }) => (node.isActiveInTree && !isScenery(boxOf(node)) ? boxOf(node) : [])),
    ...this.node.all(KeptFree).flatMap(({ node }) => (node.isActiveInTree ? node.worldBox() : [])),
  ];

  private voice(line: Partial<Line>, { channel }: Manner, talk: Talk): void {
    if (!line.clip || !line.by) return;
    if (channel === 'effect') void AudioManager.playEffect(line.clip);
    else {
      this.voiced = talk;
      AudioManager.pausesound();
      void AudioManager.playEffect1(line.clip);
    }
  }
  private secondsOf({ text, seconds, clip = '' }: Partial<Line> & Words, { pace, lasts }: Manner): number {
    return seconds ?? (lasts === 'clip' ? game.audio.seconds(clip) : null) ?? pace * text.length;
  }

  private talkOf(speaker: Node | null): Talk {
    const known = this.talks.get(speaker);
    if (known) return known;
    const node = new Node(speaker?.name || 'narrator');
    node.active = false;
    const talk: Talk = { bubble: this.layer.add(node).attach(SpeechBubble), turn: 0, until: 0, end: 0, goes: 0, follow: () => {} };
    this.talks.set(speaker, talk);
    return talk;
  }

  /** Tells how long it takes until it can be seen. */
  private show(talk: Talk, speaker: Node | null, { text, by, form, as = '' }: Words, { fades: [into] }: Manner): number {
    const { node } = talk.bubble;
    const seen = node.active ? node.opacity / 255 : 0;
    stopTweens(node, 'fade');
    const hangs = speaker?.get(BubbleAt);
    /** How high he looks in, as long as he is out of view. */
    let perch: number | null = null;
    let wasSeen = speaker?.isActiveInTree;
    const place = (): void => {
      const hung = hangs?.nearest;
      // His scene has come only now: it didn't know what it would hide.
      const isSeen = speaker?.isActiveInTree;
      if (isSeen && !wasSeen) talk.bubble.moves();
      wasSeen = isSeen;
      // A wide picture that gives a little comes back at once.
      talk.bubble.isPatient = !!speaker?.lineage.some((one) => isTweening(one, 'peek'));
      const unit = Math.abs(this.layer.worldMatrix().a);
      let mouth: Mouth = speaker ? inView(speaker, mouthOf(speaker), unit, by) : { ...this.layer.toWorld(NARRATOR), face: 0 };
      const before = perch;
      perch = mouth.isBeyond && mouth.face ? (perch ?? perchOf({ ...mouth, y: (hung?.toWorld() ?? mouth).y }, node, this.aims())) : null;
      if (perch !== before) talk.bubble.moves();
      if (perch !== null) mouth = { ...mouth, y: perch };
      // Beside who looks in from the edge, wherever that is.
      const elsewhere = perch === null ? hung : null;
      talk.bubble.spares = () => [...this.aims(), ...frameOf(mouth)];
      const next = this.layer.toLocal(elsewhere?.toWorld() ?? mouth);
      const edge = Math.round(mouth.face / unit);
      // The tail has to reach who looks in from the edge: before him stand others.
      Object.assign(talk.bubble, { face: elsewhere ? 0 : edge, edge, goes: mouth.isBeyond ? LONGEST : undefined });
      const { x, y } = this.layer.toLocal(mouth);
      const speaks = { x: x - next.x, y: y - next.y };
      looksIn(node, speaker, mouth, speaks, by);
      // Nobody's breath shakes it, nor its tail.
      if (node.active && distance(node, next) < STILL && distance(talk.bubble.speaks, speaks) < STILL) return;
      node.position = next;
      talk.bubble.speaks = speaks;
    };
    place();
    talk.follow = place;
    talk.bubble.roams = !hangs?.firm;
    talk.bubble.stays = !!hangs && perch === null;
    talk.bubble.form = form ?? usualForm(speaker);
    talk.bubble.speaker = as;
    talk.bubble.widest = talk.bubble.form === 'narrator' ? 2 * WIDEST : WIDEST;
    talk.bubble.say(text);
    node.toFront();
    node.opacity = into ? 255 * seen : 255;
    const seconds = into * (1 - seen);
    if (seconds) tween(node).tag('fade').to(seconds, { opacity: 255 });
    return seconds;
  }
  private async fade({ bubble: { node } }: Talk, seconds: number): Promise<void> {
    const rest = (seconds * node.opacity) / 255;
    stopTweens(node, 'fade');
    if (!rest) {
      node.active = false;
      return;
    }
    tween(node).tag('fade').to(rest, { opacity: 0 }).set({ active: false });
    await this.wait(rest);
  }
}

/** A mouth moves as long as the line; whoever has none hops. */
const move = (speaker: Node, seconds: number): void => {
  const figure = speaker.get(Figure);
  if (figure) figure.talk(seconds);
  else void playClip(speaker, 'beat');
};

const usualForm = (speaker: Node | null): BubbleForm => (speaker ? 'speech' : 'narrator');

/** From the chin up to the mouth, and from there to the edge of the face, as shares of what `faceOf` is wide. */
const [MOUTH, EDGE] = [0.2, 0.5];

/** Where words come from, on the canvas: a figure's mouth, a child "mouth", or the top of a thing. */
const mouthOf = (speaker: Node): Mouth => {
  const figure = speaker.get(Figure);
  if (figure) {
    const { x, y, width } = faceOf(figure);
    return { x: x + width / 2, y: y + MOUTH * width, face: EDGE * width };
  }
  const { x, y, width, height } = speaker.rect;
  return { ...speaker.toWorld(speaker.child('mouth')?.position ?? { x: x + width / 2, y: y + height }), face: 0 };
};
