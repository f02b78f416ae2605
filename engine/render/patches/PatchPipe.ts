/*
 * While pixi builds its instructions, each patch notes its indices and number of points and joins
 * a batch; later changes are written into that batch for as long as they fit.
 */
import { ExtensionType, type InstructionSet, type Renderer, type RenderPipe } from 'pixi.js';
import type { Painted } from './Painted';

/** Hands patches to the batcher. */
export class PatchPipe implements RenderPipe<Painted> {
  static readonly extension = { type: [ExtensionType.WebGLPipes], name: 'patches' } as const;

  constructor(private readonly renderer: Renderer) {}

  addRenderable(painted: Painted, instructions: InstructionSet): void {
    painted.built = painted.patches;
    for (const patch of painted.patches) {
      patch.enter();
      this.renderer.renderPipes.batch.addToBatch(patch, instructions);
    }
  }
  updateRenderable(painted: Painted): void {
    for (const patch of painted.patches) patch._batcher.updateElement(patch);
  }
  /** True if the batches must be built anew. */
  validateRenderable(painted: Painted): boolean {
    // The lists are compared first, since a new patch has no `_batcher` yet, which `fits` may ask.
    return painted.isToBeSeen && (painted.built !== painted.patches || painted.patches.some((patch) => !patch.fits));
  }
  destroy(): void {}
}
