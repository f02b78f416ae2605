import { build, clone, game, link, type Markup, maybe, type Node, NodePool, type Point, register, stopTweens, tween } from 'engine';
import { write } from 'kits/story/write';
import { BaseSys } from './BaseSys';

/** How an amount floats up: it travels so far and lives so long. */
export interface FloatCount_316_FloatAniOpration {
  createPos: Point;
  /** 0 is for a counter without floating amounts. */
  stayTime: number;
  moveSpeed: number;
  moveDir: Point;
}
/** Canvas units at the upper edge of the screen: there the title hides it. */
const TITLE = 150;
const USUAL: FloatCount_316_FloatAniOpration = { createPos: { x: 0, y: 0 }, stayTime: 0.5, moveSpeed: 500, moveDir: { x: 0, y: 1 } };

/** Counts up to a total. Each amount floats up first. */
export class FloatCount extends BaseSys {
  static readonly EventType = { FLOAT_SHOW: 'FLOAT_SHOW', FLOAT_SHOW_END: 'FLOAT_SHOW_END' } as const;
  /** Shows the number: a label, or anything that has a text. */
  count = link();
  aniOpration: Partial<FloatCount_316_FloatAniOpration> = {};
  /** Floating amounts are copies of the counter, copies of `tmpNode`, or made from `prefab`. */
  createType: 0 | 1 | 2 = 0;
  tmpNode = maybe();
  prefab: Markup = null;
  /** Where they float. */
  createPos = maybe();
  private _curTotal = 0;
  private _curValue = 0;
  private _format = '';
  private shown = 0;
  private _pool!: NodePool;

  override load(): void {
    this._pool = this.node.attach(NodePool, { make: this.make });
  }
  private readonly make = (): Node => {
    if (this.createType === 2) return build(this.prefab);
    return clone((this.createType === 1 && this.tmpNode) || this.count);
  };

  init(total: number, value = 0, format = '($1/$2)'): void {
    Object.assign(this, { _curTotal: total, _curValue: value, _format: format });
    this.curValue = value;
  }
  /** What has been counted so far, also while it still floats. */
  get value(): number {
    return this._curValue;
  }
  get isOverTotal(): boolean {
    return this._curValue !== 0 && this._curValue >= this._curTotal;
  }
  get createLayer(): Node {
    return this.createPos ?? this.count;
  }
  /** What can be read now. */
  get curValue(): number {
    return this.shown;
  }
  set curValue(value: number) {
    this.shown = value;
    write(this.count, this._format.replace('$1', `${Math.round(value)}`).replace('$2', `${Math.round(this._curTotal)}`));
  }

  /** It counts at once, and can be read when it has floated up. */
  async showFloat(value: number): Promise<void> {
    if (!Number.isFinite(value)) return;
    this._curValue += value;
    const { createPos, stayTime, moveSpeed, moveDir } = { ...USUAL, ...this.aniOpration };
    if (stayTime) {
      const float = this._pool.take();
      // It may float on the counter, and the next one is a copy of that.
      float.isMade = true;
      float.active = false;
      this.createLayer.add(float);
      this.emit(FloatCount.EventType.FLOAT_SHOW, float, value);
      const end = { x: createPos.x + moveDir.x * moveSpeed, y: createPos.y + moveDir.y * moveSpeed };
      const isHidden = this.createLayer.toWorld(end).y > game.screen.height - TITLE;
      // Then it comes up from below.
      const shift = isHidden ? -createPos.y - end.y : 0;
      Object.assign(float, { opacity: 255, active: true, position: { x: createPos.x, y: createPos.y + shift } });
      tween(float).to(stayTime, { x: end.x, y: end.y + shift }, 'backOut');
      tween(float)
        .delay(stayTime * 0.8)
        .to(stayTime * 0.2, { opacity: 0 });
      await this.wait(stayTime);
      stopTweens(float);
      this._pool.put(float);
    }
    this._curValue = Math.min(this._curValue, this._curTotal);
    this.updateText();
  }
  updateText(): void {
    stopTweens(this.node, 'count');
    if (this.shown !== this._curValue) tween<FloatCount>(this).tag('count').to(0.2, { curValue: this._curValue }, 'backOut');
  }
}
register({ '316_FloatCount': FloatCount });
