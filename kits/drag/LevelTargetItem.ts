import { Component, type Node, playClip, register } from 'engine';
import type { Reaction } from 'kits/story/cues';
import { changeLook, showOnly } from 'kits/story/looks';
import { sparkle } from 'kits/story/sparkle';
import { layerFor } from './Carried';

/** How a target shows that something has landed on it. */
const EFFECTS = { jellyCurve: 'jelly', fill: 'fill', fade: 'fade' } as const;
export type LevelTargetEffect = keyof typeof EFFECTS | 'other';

/** Marks a node as a place to drop things on. Its looks are its children, child 0 before the hit and child 1 after it, or two looks of a thing. */
export class LevelTargetItem extends Component {
  /** Counted from 0; a node named "1" is number 0, whatever else is said. */
  id = 0;
  /** With "other", the level shows the change itself. */
  effectType: LevelTargetEffect = 'other';
  /** The present look. */
  statelv = 0;
  /** It takes a drop only while this is so. */
  interactable = true;
  /** Does a thing come by itself when this place is pulled to it, or was let go right beside it? Not where that may lose the level. */
  fetches = true;
  /** How many drops it takes before it is locked. */
  takes = 1;
  isbreathe = false;
  /** What follows each drop; the level plays it. */
  does: Reaction = [];
  /** What follows each drop in its turn, if that is not always the same; it takes as many. */
  turns: readonly Reaction[] = [];
  /** For a thing with looks of its own: what it looks like in turn. */
  looks: readonly string[] = [];
  /** What a drop has to meet: the child "rect", or the node itself. */
  rect: Node | null = null;

  override load(): void {
    const number = Number(this.node.name);
    if (this.node.name && Number.isInteger(number)) this.id = number - 1;
    if (this.turns.length) this.takes = this.turns.length;
    this.rect = this.node.child('rect') ?? this.node;
    if (this.effectType !== 'other' && !this.looks.length) showOnly(this.node, 0);
    if (this.isbreathe) void playClip(this.node, 'breathe');
  }

  /** Takes the hit: it is locked after its last one and, with an effect, shows its next look. */
  async hit(): Promise<void> {
    this.does = this.turns.at(-this.takes) ?? this.does;
    this.takes -= 1;
    this.interactable = this.takes > 0;
    const layer = layerFor(this.node);
    if (this.rect && layer) sparkle(this.rect, layer);
    if (this.effectType === 'other') return;
    this.statelv += 1;
    await changeLook(this.node, this.looks[this.statelv] ?? this.statelv, EFFECTS[this.effectType]);
  }
}
register({ LevelTargetItem });
