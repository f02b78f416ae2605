import { INK } from 'art/components/ui/caption';
import { Component, Label, link, type Markup, playClip, Sprite, type Touch, tween } from 'engine';
import * as art from './drawings';
import type { Entry } from './register';

/** Units that make a slide: in one step, or little by little; and a pull up or down, off its row. */
const [QUICK, FAR, OFF] = [5, 40, 80];
const SECONDS = 0.5;
const RED = 0xe02a2a;

/** A name on the register. One that is misspelt can be slid off its true form. Its node hears "renamed". */
export class NameRow extends Component {
  entry: Entry = { id: 0, name1: '' };
  shown = link(Label);
  truth = link(Label);
  tick = link();
  isChangeName = false;
  /** Its cat has answered. */
  isDone = false;

  override load(): void {
    this.node.on('touchMove', this.slide, this);
  }
  get isTrue(): boolean {
    return !this.entry.name2 || this.truth.node.active;
  }
  set isSelected(value: boolean) {
    for (const label of [this.shown, this.truth]) label.node.color = value ? RED : INK;
  }

  /** Whoever slides a name, or pulls it off the register, doesn't call it. */
  private slide({ delta, point, startPoint, notes }: Touch): void {
    const way = point.x - startPoint.x;
    if (!this.isTrue && (delta.x < -QUICK || way < -FAR)) this.correct();
    else if ((Math.abs(way) > FAR || Math.abs(point.y - startPoint.y) > OFF) && !notes.isDrag) void playClip(this.node, 'shake');
    else return;
    notes.isDrag = true;
  }
  private correct(): void {
    const [from, to] = [this.shown.node, this.truth.node];
    this.isChangeName = true;
    Object.assign(to, { active: true, opacity: 0 });
    tween(from).to(SECONDS, { opacity: 0, x: from.x - 40 });
    tween(to)
      .to(SECONDS, { opacity: 255 })
      .call(() => {
        this.isChangeName = false;
        from.active = false;
        this.node.emit('renamed');
      });
  }
}

export const ROW = { w: 300, h: 56 } as const;

export const Row = ({ entry, y }: { entry: Entry; y: number }): Markup => (
  <node name={`${entry.id}`} y={y} {...{ width: ROW.w, height: ROW.h }}>
    <NameRow entry={entry} shown="./shown" truth="./truth" tick="./tick" />
    <Label name="shown" text={entry.name2 ?? entry.name1} size={46} color={INK} x={-60} />
    <Label name="truth" text={entry.name1} size={46} color={INK} x={-60} active={false} />
    <Sprite picture={art.tickBox} x={104} />
    <Sprite name="tick" picture={art.tick} x={106} y={4} active={false} />
  </node>
);
