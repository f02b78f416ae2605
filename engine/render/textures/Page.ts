import { Texture, TextureSource, type WebGLRenderer } from 'pixi.js';
import type { Swatch } from '../patches';
import { free } from './free';
import { Shelves, type Spot } from './Shelves';

/** A texture that is filled bit by bit. It lives on the graphics card alone: when that forgets it, it must be written again. */
export class Page {
  readonly texture: Texture;
  private readonly shelves: Shelves;

  constructor(
    private readonly renderer: WebGLRenderer,
    readonly width: number,
    readonly height: number,
  ) {
    this.shelves = new Shelves(width, height);
    this.texture = new Texture({ source: new TextureSource({ width, height, alphaMode: 'premultiplied-alpha', autoGarbageCollect: false }) });
  }

  room(width: number, height: number): Spot | null {
    return this.shelves.room(width, height);
  }
  write(image: HTMLCanvasElement, { x, y }: Spot): void {
    const { gl, texture } = this.renderer;
    // Binding what is bound already would leave another unit active.
    texture.bindSource(Texture.EMPTY.source, 0);
    texture.bindSource(this.texture.source, 0);
    const before = gl.getParameter(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL);
    gl.pixelStorei(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL, true);
    gl.texSubImage2D(gl.TEXTURE_2D, 0, x, y, gl.RGBA, gl.UNSIGNED_BYTE, image);
    gl.pixelStorei(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL, before);
  }
  /** A part of it, in pixels. */
  swatch(x: number, y: number, width: number, height: number): Swatch {
    return { texture: this.texture, u: x / this.width, v: y / this.height, w: width / this.width, h: height / this.height };
  }
  destroy(): void {
    free(this.renderer, this.texture);
  }
}
