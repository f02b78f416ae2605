import { type Clip, clone, holds, link, links, Node, type Picture, Sprite } from 'engine';
import { Belated } from 'kits/drag/Belated';
import { Draggable } from 'kits/drag/Draggable';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { shuffled } from 'kits/runner/waves';
import type { Reaction } from 'kits/story/cues';
import { StoryLevel, type Who } from 'kits/story/StoryLevel';
import { isDecided } from 'services';

/** Seconds until somebody who is home again has settled in. */
const SETTLES = 0.9;
/** Seconds until the hand shows the first move once more to whoever has made a wrong one. */
const AGAIN = 1;

/** Pictures have left their sayings, and lie shuffled in a tray; each is dragged back. Only the clock can lose it. */
export abstract class LevelCtrl_IdiomMatch extends StoryLevel {
  /** Holds the sayings: each has its picture as "sprite", and its words as "lbl". */
  topLayout = link();
  bottomLayout = link();
  /** Who else has something to say when a picture comes. */
  refusedBy = links();
  /** What a picture does that is in the wrong place. */
  abstract readonly failAnim: Clip;
  /** What stays in the tray when a picture has gone home. */
  abstract readonly remains: Picture;
  /** The saying of each picture that is still in the tray. */
  readonly dragTriggerMap = new Map<Node, Node>();
  triggerCount = 0;
  /** The picture that was touched last. */
  private chosen: Node | null = null;

  override load(): void {
    super.load();
    const items = this.topLayout.children;
    const tiles = items.map((item, i) => this.takeOut(item, i + 1));
    for (const tile of shuffled(tiles)) this.bottomLayout.add(tile);
    for (const [tile, item] of this.dragTriggerMap) {
      const others = items.filter((other) => other !== item);
      tile.at('sprite').attach(Draggable, {
        onto: [item],
        refusedBy: [...others, ...this.refusedBy],
        hits: 'on',
        grows: 1.2,
        liftSound: '300_ef_release',
        hitSound: '300_successS',
        missSound: '300_ef_error',
        fails: this.failAnim,
      });
    }
  }
  private takeOut(item: Node, number: number): Node {
    const sprite = item.at('sprite');
    const tile = new Node(`tile${number}`);
    Object.assign(tile, { width: sprite.width, height: sprite.height });
    const place = tile.add(new Node('place'));
    place.attach(Sprite, { picture: this.remains });
    const copy = tile.add(Object.assign(clone(sprite), { position: { x: 0, y: 0 } }));
    // Whoever takes hold of what it sits on means it, too.
    tile.reach = copy.reach = (local) => holds(place.rect, local);
    sprite.active = false;
    item.attach(LevelTargetItem);
    this.dragTriggerMap.set(tile, item);
    return tile;
  }

  override async play(): Promise<void> {
    for (const tile of this.bottomLayout.children) {
      const picture = tile.at('sprite');
      picture.on('touchStart', () => Object.assign(this, { chosen: tile }), this);
      picture.on('lifted', () => this.hideGuide(), this);
      picture.on('released', () => this.teach(AGAIN), this);
      picture.on('dropped', () => void this.match(tile), this);
    }
    for (const item of this.topLayout.children) this.onTap(item, () => this.knock(item));
    this.teach();
    await this.begins();
  }
  /** A hand brings the first picture home, until the player has brought one; while he carries one it would only be in his way. */
  private teach(after = 0): void {
    const [first] = this.bottomLayout.drawOrder;
    const item = first && this.dragTriggerMap.get(first);
    if (first && item && !this.triggerCount && !isDecided(this.node)) this.guide(first, { to: item, until: 'told', after });
  }
  override async refuse(what: Who, on: Who = what): Promise<void> {
    const place = this.find(on);
    if (place.parent !== this.topLayout) return super.refuse(what, on);
    this.stir('wrong', place);
    await this.reply(this.saysNo(place, place.at('sprite').active));
  }
  /** Whoever only taps a saying meets who lives there, or what says no to all others; whoever has tapped its picture before wants that one there. */
  private async knock(item: Node): Promise<unknown> {
    const { chosen } = this;
    if (chosen && this.dragTriggerMap.get(chosen) === item) return this.node.the(Belated).bring(chosen.at('sprite'), item);
    const picture = item.at('sprite');
    return picture.active ? this.clip(picture, 'jelly') : this.reply(this.saysNo(item, false));
  }
  private async match(tile: Node): Promise<void> {
    const item = this.dragTriggerMap.get(tile);
    if (!item) return;
    this.triggerCount += 1;
    this.hideGuide();
    this.dragTriggerMap.delete(tile);
    this.onTap(tile, () => this.perform({ who: tile, clip: 'wobble', sound: '300_ef_error' }));
    for (const child of item.children) child.active = true;
    void this.comesHome(item);
    const isLast = !this.dragTriggerMap.size;
    if (isLast) this.decide('won');
    await this.wait(SETTLES);
    await this.perform([
      { who: item.at('sprite/home'), clip: 'fadeIn', meanwhile: true },
      { who: item.at('sprite'), clip: 'jelly' },
    ]);
    if (!isLast) return;
    await this.ends();
    this.win();
  }

  /** What is said at first. */
  protected begins(): unknown {
    return;
  }
  /** What else happens when somebody is back in his saying. */
  protected abstract comesHome(item: Node): unknown;
  /** How a saying says no: it still waits for its own picture, or has it. */
  protected abstract saysNo(item: Node, isTaken: boolean): Reaction;
  /** The last picture. */
  protected abstract ends(): Promise<unknown>;
}
