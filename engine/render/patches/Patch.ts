import { type Batch, type Batcher, type BLEND_MODES, type Matrix, Texture } from 'pixi.js';
import type { Painted } from './Painted';

/** A rectangle on a texture, as shares of the whole. */
export interface Swatch {
  readonly texture: Texture;
  readonly u: number;
  readonly v: number;
  readonly w: number;
  readonly h: number;
}

export const WHITE: Swatch = { texture: Texture.WHITE, u: 0.5, v: 0.5, w: 0, h: 0 };

/** Points of a picture or a form: where they are, with y down, and where they lie on a texture. */
export interface Surface {
  readonly positions: number[];
  readonly uvs: number[];
  readonly indices: readonly number[];
}

/** What a patch shows. */
export interface Layer extends Surface {
  readonly texture: Texture;
  /** From `ink`. */
  readonly tint: number;
  /** An opacity from 0 to 1 for each point, and an ink where they have colours of their own. */
  readonly alphas?: readonly number[] | null;
  readonly tints?: readonly number[] | null;
  /** At this scale its corners lie on whole pixels: there it keeps to them, and is perfectly sharp. 0 for never. */
  readonly whole?: number;
}

/** Puts a surface whose points lie on a part, 0 to 1, onto that part of the texture. */
export const onto = ({ texture, u, v, w, h }: Swatch, { positions, uvs, indices }: Surface): Surface & { readonly texture: Texture } => {
  for (let i = 0; i < uvs.length; i += 2) {
    uvs[i] = u + (uvs[i] as number) * w;
    uvs[i + 1] = v + (uvs[i + 1] as number) * h;
  }
  return { texture, positions, uvs, indices };
};

/** 0xRRGGBB as the graphics card reads it. */
export const ink = (color: number): number => ((color & 0xff) << 16) | (color & 0xff00) | ((color >> 16) & 0xff);

/**
 * Triangles that show parts of one texture: whatever is to be seen is made of these.
 * Points are in the space of what it is painted on, with y down.
 */
export class Patch implements Layer {
  texture = Texture.WHITE;
  positions: number[] = [];
  uvs: number[] = [];
  indices: readonly number[] = [];
  tint = 0xffffff;
  alphas: readonly number[] | null = null;
  tints: readonly number[] | null = null;
  whole = 0;

  readonly batcherName = 'patches';
  readonly topology = 'triangle-list';
  readonly packAsQuad = false;
  readonly indexOffset = 0;
  readonly attributeOffset = 0;
  _textureId = 0;
  _attributeStart = 0;
  _indexStart = 0;
  _batcher!: Batcher;
  _batch!: Batch;
  private built = { indices: this.indices, points: 0 };

  constructor(private readonly on: Painted) {}

  get attributeSize(): number {
    return this.positions.length / 2;
  }
  get indexSize(): number {
    return this.indices.length;
  }
  get transform(): Matrix {
    return this.on.groupTransform;
  }
  get roundPixels(): 0 | 1 {
    if (!this.whole) return 0;
    const { a, b, c, d } = this.on.groupTransform;
    return b === 0 && c === 0 && a === d && Math.abs(a - this.whole) < 1e-3 ? 1 : 0;
  }
  get blendMode(): BLEND_MODES {
    return this.on.groupBlendMode;
  }
  get alpha(): number {
    return this.on.groupAlpha;
  }
  get color(): number {
    return this.tint | ((this.on.groupAlpha * 255) << 24);
  }

  /** It goes into the batch that is being built. */
  enter(): void {
    this.built = { indices: this.indices, points: this.positions.length };
  }
  /** False if its batch must be built anew to take its changes. */
  get fits(): boolean {
    const { built, indices, positions, texture } = this;
    return built.indices === indices && built.points === positions.length && this._batcher.checkAndUpdateTexture(this, texture);
  }
}
