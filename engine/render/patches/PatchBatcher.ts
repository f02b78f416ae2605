import { type BatcherOptions, type DefaultBatchableMeshElement, DefaultBatcher, ExtensionType } from 'pixi.js';
import type { Patch } from './Patch';

/** Words that a point takes in the buffer; the fifth is its colour. */
const POINT = 6;

/** Draws any number of patches with one call. */
export class PatchBatcher extends DefaultBatcher {
  static override extension = { type: [ExtensionType.Batcher], name: 'patches' } as never;

  constructor(options: BatcherOptions) {
    super(options);
    this.name = 'patches' as never;
  }

  override packAttributes(element: DefaultBatchableMeshElement, floats: Float32Array, words: Uint32Array, index: number, textureId: number): void {
    super.packAttributes(element, floats, words, index, textureId);
    const { alphas, tints, tint, alpha } = element as unknown as Patch;
    if (!alphas) return;
    for (let i = 0; i < alphas.length; i++) words[index + POINT * i + 4] = (tints?.[i] ?? tint) | (((alphas[i] as number) * alpha * 255) << 24);
  }
}
