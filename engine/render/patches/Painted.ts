/*
 * Keeps a list of patches that `paint` refills in place, so that pixi can update its batches
 * instead of building them anew.
 */
import { ViewContainer } from 'pixi.js';
import { type Layer, Patch } from './Patch';

const SHOWN = 7;

/** Something that shows patches. */
export class Painted extends ViewContainer {
  override readonly renderPipeId = 'patches';
  override batched = true;
  override allowChildren = true;
  patches: readonly Patch[] = [];
  /** The list that the present batches hold. */
  built: readonly Patch[] = [];

  constructor() {
    super({});
  }

  get isToBeSeen(): boolean {
    return this.globalDisplayStatus === SHOWN;
  }
  /** From back to front. */
  paint(layers: readonly Layer[]): void {
    // The pipe compares lists by identity: a new one, made only when the count changes, forces a
    // rebuild.
    if (layers.length !== this.patches.length) this.patches = layers.map((_, i) => this.patches[i] ?? new Patch(this));
    for (const [i, patch] of this.patches.entries()) Object.assign(patch, layers[i]);
    this.onViewUpdate();
  }
  protected override updateBounds(): void {}
}
