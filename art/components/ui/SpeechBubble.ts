import { TONES } from 'art/palette';
import { picture } from 'art/pictures';
import { box, hash, type Svg } from 'art/svg';
import { type Box, game, holds, Label, type Node, type Point, redrawn, Sprite, stopTweens, textWidth, tween } from 'engine';
import { type BubblePlan, kept, LEADING, measured, nearest, type Spot, spotsFor, tailOf } from './bubbleLayout';
import { BUBBLES, type BubbleForm, TAIL } from './bubbleShapes';
import { colour, print, TYPE } from './caption';
import { Drawn } from './Drawn';
import { shared } from './faces';
import { bubbles, inTheWay } from './inTheWay';
import { made } from './made';
import { stretched } from './stretched';

/** Canvas units that stay free at the edges of the screen; above, the task is written. */
const FREE = { sides: 20, top: 150, bottom: 24 };
/** Longest lines where longer ones would hide something. */
const NARROWER = [220, 170];
/** By how much it would rather have long lines, neat ones, and nobody else between itself and the mouth. */
const [BREAKS, RAGGED, ACROSS] = [6000, 40000, 30000];
/** Whoever speaks and walks takes it along; so far aside, it looks for another place, but not all the time. */
const [PUSHED, CALM] = [24, 0.4];
/** It moves for so much more that it would cover. */
const COVERED = 3000;
/** Where one looks on the way from a mouth to its words. */
const WAY = [0.4, 0.6, 0.8, 1];
const TAGS = ['coral', 'teal', 'violet', 'orange', 'pink', 'green', 'blue'] as const;

/** Everybody keeps the colour of their name. */
const nameTag = (name: string): Svg => {
  const { base, dark } = TONES[TAGS[hash(name) % TAGS.length] ?? 'coral'];
  const w = textWidth(name, TYPE.tiny) + 32;
  return name && box(0, -20, w, 38, base, 19) + print(w / 2, -1, name, { size: TYPE.tiny, fill: '#ffffff', rim: dark, rimWidth: 3 });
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
  /** Where the mouth is, seen from the node, if that is not the same place. */
  speaks: Point = { x: 0, y: 0 };
  /** What it hides no more than it would hide a button. */
  spares: () => readonly Node[] = () => [];
  private label: Label | null = null;
  private tail: Sprite | null = null;
  private tag: Drawn | null = null;
  private full = 1;
  private mouth: Point = { x: 0, y: 0 };
  private spot: Spot & { pushed: number } = { x: 0, y: 0, widest: 0, costs: 0, pushed: 0 };
  private isSettled = false;
  /** How large the face was: whoever pops up has none at first. */
  private seen = 0;
  /** The edge of the screen keeps it from where it wants to be. */
  private isPushed = false;
  /** What it kept from being touched when it took its place. */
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
    this.settle();
    this.hop(0);
  }
  /** Whoever walks while speaking takes it along, as far as the screen reaches. */
  override lateUpdate(): void {
    const { x, y } = this.node.toWorld();
    const isOther = Math.abs(this.face - this.seen) > 0.25 * this.seen || this.isPushed;
    const isDue = game.time > this.next;
    if (!this.isSettled || (isDue && (isOther || this.isInTheWay()))) this.settle();
    else if (x !== this.mouth.x || y !== this.mouth.y) this.lay();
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
  async leave(): Promise<void> {
    stopTweens(this.node, 'hop');
    await tween(this.node).tag('hop').to(0.12, { scale: 0 }, 'quadIn').done;
    this.node.active = false;
  }
  private hop(from: number): void {
    stopTweens(this.node, 'hop');
    this.node.scale = from * this.full;
    tween(this.node).tag('hop').to(0.28, { scale: this.full }, 'backOut');
  }

  /** Something to touch has come up behind it: answers, or a thing that is next. */
  private isInTheWay(): boolean {
    this.next = game.time + CALM;
    return this.roams && this.keeps() > this.kept + COVERED;
  }
  /** How much it keeps from being touched, in square units of the canvas. */
  private keeps(): number {
    const { spot } = this;
    const { w, h, reach } = measured(this, spot.widest || this.widest);
    const at = kept(spot, reach, this.free());
    const scale = this.fullScale();
    const { x, y } = this.node.toWorld();
    const body = { x: x + (at.x - w / 2) * scale, y: y + (at.y - h / 2) * scale, width: w * scale, height: h * scale };
    const touched = inTheWay(this.node, []).filter(({ kind }) => kind === 'touched');
    return touched.reduce((sum, one) => sum + shared(body.x, body.width, one.x, one.width) * shared(body.y, body.height, one.y, one.height), 0);
  }

  /** Takes the place where it hides the least. */
  private settle(): void {
    this.isSettled = true;
    this.seen = this.face;
    this.next = game.time + CALM;
    const inwards = this.node.toWorld().x < game.screen.width / 2 ? 1 : -1;
    const widths = [this.widest, ...NARROWER.filter((width) => width < this.widest)];
    const free = this.free();
    const others = inTheWay(this.node, this.spares());
    const scale = this.fullScale();
    const { x, y } = this.node.toWorld();
    const hides = (body: Box): number =>
      others.reduce((sum, { matters, whole, ...other }) => {
        const hidden = shared(body.x, body.width, other.x, other.width) * shared(body.y, body.height, other.y, other.height);
        return hidden ? sum + matters * hidden + whole * Math.min(1, (2 * hidden) / (other.width * other.height)) : sum;
      }, 0);
    const heads = others.filter((one) => one.kind === 'face' && !holds(one, { x, y }));
    /** Is somebody else's head on the way from the mouth to the words? */
    const isBetween = (body: Box): boolean => {
      const near = nearest(body, { x, y });
      return heads.some((head) => WAY.some((k) => holds(head, { x: x + k * (near.x - x), y: y + k * (near.y - y) })));
    };
    let least = Number.POSITIVE_INFINITY;
    for (const [i, widest] of widths.entries()) {
      const { w, h, reach, isNeat } = measured(this, widest);
      for (const spot of spotsFor(this, { w, h }, widest, inwards)) {
        const at = BUBBLES[this.form].reach ? kept(spot, reach, free) : spot;
        const away = Math.hypot(at.x - spot.x, at.y - spot.y);
        const wish = spot.costs + i * BREAKS + (isNeat ? 0 : RAGGED) + 60 * away;
        if (wish >= least) continue;
        const body = { x: x + (at.x - w / 2) * scale, y: y + (at.y - h / 2) * scale, width: w * scale, height: h * scale };
        const costs = wish + hides(body) + (isBetween(body) ? ACROSS : 0);
        if (costs >= least) continue;
        least = costs;
        this.spot = { ...spot, pushed: away };
      }
    }
    this.lay();
    this.kept = this.roams ? this.keeps() : 0;
  }

  private lay(): void {
    const { label, tail, tag, spot } = this;
    if (!label || !tail || !tag) return;
    this.mouth = this.node.toWorld();
    const { ink, corner = 0, tail: drawTail, reach: isTied } = BUBBLES[this.form];
    const { field, w, h, one, drawn, reach } = measured(this, spot.widest || this.widest);
    const body = { w, h, ...(isTied ? kept(spot, reach, this.free()) : { x: 0, y: 0 }) };
    const fields = stretched(one, drawn, body, corner);
    const { x, y } = body;
    this.isPushed = this.roams && Math.hypot(x - spot.x, y - spot.y) > spot.pushed + PUSHED;

    Object.assign(this, { picture: one }, fields.sprite, corner ? {} : { kind: 'simple' });
    Object.assign(this.node, fields.node);
    Object.assign(label, { text: this.text, size: this.size, leading: LEADING, fit: 'wrap' });
    Object.assign(label.node, { x, y, width: field + 1, color: colour(ink) });
    tail.picture = drawTail ? picture(drawTail) : null;
    const { long, ...way } = tailOf(body, this.speaks, this.face);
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
    const { sides, top, bottom } = FREE;
    return { x: (sides - x) / scale, y: (bottom - y) / scale, width: (width - 2 * sides) / scale, height: (height - top - bottom) / scale };
  }
}
redrawn(SpeechBubble, USUAL);

export type { BubblePlan };
