import { TONES } from 'art/palette';
import { picture } from 'art/pictures';
import { box, hash, type Svg } from 'art/svg';
import { type Box, game, Label, redrawn, Sprite, stopTweens, textWidth, tween } from 'engine';
import { LEADING, layBubble, type Room } from './bubbleLayout';
import { BUBBLES, type BubbleForm } from './bubbleShapes';
import { colour, print, TYPE } from './caption';
import { Drawn } from './Drawn';
import { hiddenBy } from './faces';
import { made } from './made';
import { stretched } from './stretched';

/** Canvas units that stay free at the edges of the screen. */
const FREE = 24;
/** Longest lines where longer ones would hide a face. */
const NARROWER = [220, 170];
const TAGS = ['coral', 'teal', 'violet', 'orange', 'pink', 'green', 'blue'] as const;

/** Everybody keeps the colour of their name. */
const nameTag = (name: string): Svg => {
  const { base, dark } = TONES[TAGS[hash(name) % TAGS.length] ?? 'coral'];
  const w = textWidth(name, TYPE.tiny) + 32;
  return name && box(0, -20, w, 38, base, 19) + print(w / 2, -1, name, { size: TYPE.tiny, fill: '#ffffff', rim: dark, rimWidth: 3 });
};

const USUAL = { text: '', form: 'speech' as BubbleForm, speaker: '', below: false, widest: 360, size: TYPE.body as number };

/** Longest line, and to which side of the tip the body reaches. */
interface Way {
  readonly widest: number;
  readonly side: number;
}

/**
 * What somebody says, thinks or shouts. Its node is the tip of the tail and goes straight to a mouth; the body keeps within the screen.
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
  private label: Label | null = null;
  private tail: Sprite | null = null;
  private tag: Drawn | null = null;
  private full = 1;
  private tip = 0;
  private way: Way = { widest: 0, side: 1 };

  override preload(): void {
    this.full = this.node.scale || 1;
    this.tail = made(Sprite, this.node, 'tail');
    this.label = made(Label, this.node, 'text');
    this.tag = made(Drawn, this.node, 'speaker');
  }
  override enable(): void {
    this.settle();
    this.hop(0);
  }
  /** Whoever walks while speaking takes it along, as far as the screen reaches. */
  override lateUpdate(): void {
    if (this.node.toWorld().x !== this.tip) this.lay();
  }
  override changed(field: string): void {
    if (!Object.hasOwn(USUAL, field)) super.changed(field);
    else if (this.isRunning) this.settle();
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

  /** Towards the middle of the screen, unless it hides less of people's faces on the other side, or with shorter lines. */
  private settle(): void {
    const inwards = this.node.toWorld().x < game.screen.width / 2 ? 1 : -1;
    const widths = [this.widest, ...NARROWER.filter((width) => width < this.widest)];
    const ways = widths.flatMap((widest) => [inwards, -inwards].map((side) => ({ widest, side })));
    const hidden = hiddenBy(ways.map((way) => this.bodyAt(way)));
    this.way = ways[hidden.indexOf(Math.min(...hidden))] ?? this.way;
    this.lay();
  }
  /** On the canvas. */
  private bodyAt(way: Way): Box {
    const { body } = this.plan(way);
    const tip = this.node.toWorld();
    const scale = this.fullScale();
    const [width, height] = [body.w * scale, body.h * scale];
    return { x: tip.x + body.x * scale - width / 2, y: tip.y + body.y * scale - height / 2, width, height };
  }
  private plan({ widest, side }: Way): ReturnType<typeof layBubble> {
    const { text, form, below, size } = this;
    return layBubble({ text, form, below, size, widest }, this.room(), side);
  }

  private lay(): void {
    const { label, tail, tag } = this;
    if (!label || !tail || !tag) return;
    const { ink, corner = 0, tail: drawTail } = BUBBLES[this.form];
    const { field, one, drawn, body, tailX } = this.plan(this.way);
    const fields = stretched(one, drawn, body, corner);
    const { w, h, x, y } = body;

    Object.assign(this, { picture: one }, fields.sprite, corner ? {} : { kind: 'simple' });
    Object.assign(this.node, fields.node);
    Object.assign(label, { text: this.text, size: this.size, leading: LEADING, fit: 'wrap' });
    Object.assign(label.node, { x, y, width: field + 1, color: colour(ink) });
    tail.picture = drawTail ? picture(drawTail(this.below)) : null;
    Object.assign(tail.node, { x: tailX, scaleX: x < 0 ? -1 : 1 });
    tag.art = nameTag(this.speaker);
    tag.node.position = { x: x - w / 2 + 14, y: y + (this.below ? -1 : 1) * (h / 2 + 2) };
  }

  /** Of the canvas, once it has hopped up. */
  private fullScale(): number {
    const { a, b } = this.node.parent?.worldMatrix() ?? { a: 1, b: 0 };
    return Math.hypot(a, b) * this.full;
  }
  private room(): Room {
    this.tip = this.node.toWorld().x;
    const scale = this.fullScale();
    return { left: (FREE - this.tip) / scale, right: (game.screen.width - FREE - this.tip) / scale };
  }
}
redrawn(SpeechBubble, USUAL);
