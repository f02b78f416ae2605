import type { Photo } from 'engine';
import { Matrix, RenderTexture, type WebGLRenderer } from 'pixi.js';
import type { Box } from './patches';
import { free } from './textures/free';

/** What the screen shows of a box at one moment, as a texture of the size of the screen. */
export class Shot implements Photo {
  readonly texture: RenderTexture;

  constructor(
    private readonly renderer: WebGLRenderer,
    box: Box,
  ) {
    const { width, height } = renderer.screen;
    this.texture = RenderTexture.create({ width, height, antialias: renderer.view.antialias });
    renderer.render({ container: box, target: this.texture, transform: box.getGlobalTransform(new Matrix(), false), clearColor: [0, 0, 0, 0] });
    // Else it would be drawn apart from all others from now on.
    box.disableRenderGroup();
  }
  discard(): void {
    free(this.renderer, this.texture);
  }
}
