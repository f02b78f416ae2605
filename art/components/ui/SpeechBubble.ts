import { TONES } from 'art/palette';
import { picture } from 'art/pictures';
import { box, hash, type Svg } from 'art/svg';
import { type Box, distance, game, Label, overlap, type Point, redrawn, Sprite, stopTweens, textWidth, tween } from 'engine';
import { type BubblePlan, kept, LEADING, measured, nearest, type Setting, type Spot, spotsFor, strays, tailOf, underTail } from './bubbleLayout';
import { BUBBLES, type BubbleForm, TAIL } from './bubbleShapes';
import { colour, print, TYPE } from './caption';
import { Drawn } from './Drawn';
import { bubbles, hidden, type InTheWay, inTheWay, isBetween } from './inTheWay';
import { made } from './made';
import { stretched } from './stretched';

/** Canvas units that stay free at the edges of the screen; above, the task is written, and below that the clock runs. */
const FREE = { sides: 20, top: 240, bottom: 24 };
/** Longest lines and size of the letters where larger ones would hide something, and by how much it would rather not have that. */
const SMALLER = [
  { widest: 220, size: 1, costs: 6000 },
  { widest: 170, size: 1, costs: 12000 },
  { widest: 260, size: 0.88, costs: 14000 },
  { widest: 150, size: 0.88, costs: 20000 },
] as const;
/** By how much it would rather have neat lines, the place that it wants, and nobody else between itself and the mouth. */
const [RAGGED, PUSHES, ACROSS] = [40000, 60, 30000];
/** Nor a tail that ends nearer to somebody else's head: for each unit that it is nearer. */
const ASTRAY = 300;
/** And where it would not have its first line end. */
const TORN = { pause: 0, phrase: 5000, word: 20000 } as const;
/** Whoever speaks and walks takes it along; so far aside, it looks for another place, but not all the time, and only for a much better one. */
const [PUSHED, CALM, MOVES] = [24, 0.4, 25000];
/** Words that hang elsewhere hang no farther from who speaks, or it costs so much for each unit. */
const AWAY = 400;
/** Whoever has just been dropped speaks and goes to their place: while a bubble still hops up, nobody sees it move. */
const SOON = 0.14;
/** So far from the mouth a bounce would carry it over the edge of the screen. */
const FAR = 250;
/** It moves for so much more that it would cover. */
const COVERED = 3000;
const SEEN: ReadonlySet<InTheWay['kind']> = new Set(['touched', 'face', 'words', 'bubble', 'hand']);
/** A name sticks out of the body by so much. */
const TAG = 20;
const TAGS = ['coral', 'teal', 'violet', 'orange', 'pink', 'green', 'blue'] as const;

/** Everybody keeps the colour of their name. */
const nameTag = (name: string): Svg => {
  const { base, dark } = TONES[TAGS[hash(name) % TAGS.length] ?? 'coral'];
  const w = textWidth(name, TYPE.tiny) + 32;
  return name && box(0, -TAG, w, 38, base, 19) + print(w / 2, -1, name, { size: TYPE.tiny, fill: '#ffffff', rim: dark, rimWidth: 3 });
};

const USUAL = { text: '', form: 'speech' as BubbleForm, speaker: '', below: false, widest: 360, size: TYPE.body + 2, face: 0, roams: false };

/**
 * What somebody says, thinks or shouts. Its node is the mouth, or whatever the tail points at; the body finds a place where it hides no face and nothing that can be touched.
 * It hops up whenever it is shown.
 */
export class SpeechBubble extends Sprite {
  declare text: string;
  declare form: BubbleForm;
  /** A name on a tag. */
  declare speaker: string;
  /** It hangs below the tip of its tail. */
  declare below: boolean;
  /** Longest line before the text breaks. */
  declare widest: number;
  declare size: number;
  /** From the mouth to the edge of the face. */
  declare face: number;
  /** It may stand on any side. */
  declare roams: boolean;
  /** How far from the face that may be, if not as far as usual. */
  goes: number | undefined;
  /** It keeps the place that it has once taken. */
  stays = false;
  /** Who speaks is elsewhere only for a moment: it looks for no other place meanwhile. */
  isPatient = false;
  /** Where the mouth is, seen from the node, if that is not the same place. */
  speaks: Point = { x: 0, y: 0 };
  /** And how far it is from there to the edge of that face: no tail crosses it. */
  edge = 0;
  /** What it hides no more than it would hide a button. */
  spares: () => readonly Box[] = () => [];
  private label: Label | null = null;
  private tail: Sprite | null = null;
  private tag: Drawn | null = null;
  private full = 1;
  private mouth: Point = { x: 0, y: 0 };
  /** Whom the tail shows. */
  private aim = this.speaks;
  private spot: Spot & { pushed: number } = { x: 0, y: 0, costs: 0, pushed: 0 };
  private setting: Setting = { size: 0, widest: 0 };
  private isSettled = false;
  /** How large the face was: whoever pops up has none at first. */
  private seen = 0;
  /** The edge of the screen keeps it from where it wants to be. */
  private isPushed = false;
  /** What it covered when it took its place. */
  private kept = 0;
  /** Until then it stays on its side. */
  private next = 0;

  override preload(): void {
    this.full = this.node.scale || 1;
    this.tail = made(Sprite, this.node, 'tail');
    this.label = made(Label, this.node, 'text');
    this.tag = made(Drawn, this.node, 'speaker');
    bubbles.add(this.node);
  }
  override enable(): void {
    this.isSettled = false;
    this.settle();
    this.hop(0);
  }
  /** Whoever walks while speaking takes it along, as far as the screen reaches. */
  override lateUpdate(): void {
    const { x, y } = this.node.toWorld();
    const isOther = Math.abs(this.face - this.seen) > 0.25 * this.seen || this.isPushed;
    const isDue = game.time > this.next && !this.isPatient;
    if (!this.isSettled || (isDue && (isOther || this.isInTheWay()))) this.settle();
    else if (x !== this.mouth.x || y !== this.mouth.y || this.speaks !== this.aim) this.lay();
  }
  override changed(field: string): void {
    if (!Object.hasOwn(USUAL, field)) super.changed(field);
    else if (field !== 'face') this.isSettled = false;
  }

  /** Says something new. */
  say(text: string): void {
    this.text = text;
    if (this.isRunning) this.hop(0.8);
    this.node.active = true;
  }
  /** Who speaks is to be seen somewhere else now: it looks for another place. */
  moves(): void {
    this.isSettled = false;
  }
  async leave(): Promise<void> {
    stopTweens(this.node, 'hop');
    await tween(this.node).tag('hop').to(0.12, { scale: 0 }, 'quadIn').done;
    this.node.active = false;
  }
  private hop(from: number): void {
    stopTweens(this.node, 'hop');
    this.node.scale = from * this.full;
    const isFar = Math.hypot(this.spot.x, this.spot.y) > FAR;
    tween(this.node)
      .tag('hop')
      .to(0.28, { scale: this.full }, isFar ? 'quadOut' : 'backOut');
  }

  private get isFree(): boolean {
    return this.roams && !this.stays;
  }
  /** Something has come up behind it: answers, a thing that is next, or a sign at the end of its speaker's way. */
  private isInTheWay(): boolean {
    this.next = game.time + CALM;
    return this.isFree && this.keeps() > this.kept + COVERED;
  }
  /** How much it covers of what one has to see, in square units of the canvas. */
  private keeps(): number {
    const { body } = this.placing()(this.spot, measured(this, this.setting));
    return inTheWay(this.node, []).reduce((sum, one) => sum + (SEEN.has(one.kind) ? overlap(body, one) : 0), 0);
  }
  /** Tells where a body would stand on the canvas, and how far the edges of the screen would push it. */
  private placing() {
    const { x, y } = this.node.toWorld();
    const [scale, free, isTied] = [this.fullScale(), this.free(), BUBBLES[this.form].reach];
    return (spot: Point, { w, h, reach }: { w: number; h: number; reach: Point }): { body: Box; pushed: number } => {
      const at = isTied ? kept(spot, reach, free) : spot;
      const body = { x: x + (at.x - w / 2) * scale, y: y + (at.y - h / 2) * scale, width: w * scale, height: h * scale };
      return { body, pushed: Math.hypot(at.x - spot.x, at.y - spot.y) };
    };
  }

  /** Takes the place where it hides the least. */
  private settle(): void {
    const worth = this.isSettled ? MOVES : 0;
    this.isSettled = true;
    this.seen = this.face;
    this.next = game.time + (worth ? CALM : SOON);
    const mouth = this.node.toWorld();
    const inwards = mouth.x < game.screen.width / 2 ? 1 : -1;
    const others = inTheWay(this.node, this.spares());
    const words = others.filter(({ kind }) => kind === 'words');
    const place = this.placing();
    const unit = this.fullScale();
    const speaks = { x: mouth.x + unit * this.speaks.x, y: mouth.y + unit * this.speaks.y };
    const edge = this.face || this.edge;
    const faces = others.filter(({ kind }) => kind === 'face');
    const { spot: last, setting: read } = this;
    let least = Number.POSITIVE_INFINITY;
    const hasTail = !!BUBBLES[this.form].tail;
    let usual = Number.POSITIVE_INFINITY;
    for (const { costs: breaks, ...setting } of this.settings()) {
      const size = measured(this, setting);
      for (const spot of spotsFor(this, size, inwards)) {
        if (usual === Number.POSITIVE_INFINITY) usual = this.reachOf(spot, size);
        const { body, pushed } = place(spot, size);
        const away = this.stays ? AWAY * Math.max(0, this.reachOf(spot, size) - usual) : 0;
        const isSame = spot.x === last.x && spot.y === last.y && setting.widest === read.widest && setting.size === read.size;
        const wish = (isSame ? -worth : 0) + away + spot.costs + breaks + (size.isNeat ? 0 : RAGGED) + TORN[size.ends] + PUSHES * pushed;
        if (wish >= least) continue;
        const costs = wish + hidden(others, body) + (isBetween(faces, speaks, nearest(body, speaks)) ? ACROSS : 0);
        if (costs >= least) continue;
        const astray = hasTail ? ASTRAY * strays(body, speaks, edge, unit, faces, !this.face) : 0;
        if (costs + astray >= least) continue;
        const below = astray + (hasTail ? underTail(body, mouth, this.face, unit).reduce((sum, part) => sum + hidden(words, part), 0) : 0);
        if (costs + below >= least) continue;
        least = costs + below;
        Object.assign(this, { spot: { ...spot, pushed }, setting });
      }
    }
    this.lay();
    this.kept = this.isFree ? this.keeps() : 0;
  }

  /** From who speaks to the body, for one that hangs elsewhere. */
  private reachOf({ x, y }: Point, { w, h }: { w: number; h: number }): number {
    return distance(this.speaks, nearest({ x: x - w / 2, y: y - h / 2, width: w, height: h }, this.speaks));
  }
  /** The usual one comes first. */
  private settings() {
    const { size, widest } = this;
    const others = SMALLER.filter((one) => one.widest < widest).map((one) => ({ ...one, size: Math.round(one.size * size) }));
    return [{ size, widest, costs: 0 }, ...others];
  }

  private lay(): void {
    const { label, tail, tag, spot } = this;
    if (!label || !tail || !tag) return;
    this.mouth = this.node.toWorld();
    this.aim = this.speaks;
    const { ink, corner = 0, tail: drawTail, reach: isTied } = BUBBLES[this.form];
    const { field, w, h, one, drawn, reach } = measured(this, this.setting);
    const body = { w, h, ...(isTied ? kept(spot, reach, this.free()) : { x: 0, y: 0 }) };
    const fields = stretched(one, drawn, body, corner);
    const { x, y } = body;
    this.isPushed = this.isFree && Math.hypot(x - spot.x, y - spot.y) > spot.pushed + PUSHED;

    Object.assign(this, { picture: one }, fields.sprite, corner ? {} : { kind: 'simple' });
    Object.assign(this.node, fields.node);
    Object.assign(label, { text: this.text, size: this.setting.size, leading: LEADING, fit: 'phrase' });
    Object.assign(label.node, { x, y, width: field + 1, color: colour(ink) });
    tail.picture = drawTail ? picture(drawTail) : null;
    const { long, ...way } = tailOf(body, this.speaks, this.face || this.edge, !this.face);
    Object.assign(tail.node, way, { scaleY: long / TAIL });
    tag.art = nameTag(this.speaker);
    tag.node.position = { x: x - w / 2 + 14, y: y + h / 2 + 2 };
  }

  /** Of the canvas, once it has hopped up. */
  private fullScale(): number {
    const { a, b } = this.node.parent?.worldMatrix() ?? { a: 1, b: 0 };
    return Math.hypot(a, b) * this.full;
  }
  /** The free part of the screen, seen from the mouth. */
  private free(): Box {
    const { x, y } = this.node.toWorld();
    const scale = this.fullScale();
    const { width, height } = game.screen;
    const { sides, bottom } = FREE;
    const top = FREE.top + (this.speaker ? TAG * scale : 0);
    return { x: (sides - x) / scale, y: (bottom - y) / scale, width: (width - 2 * sides) / scale, height: (height - top - bottom) / scale };
  }
}
redrawn(SpeechBubble, USUAL);

export type { BubblePlan };
