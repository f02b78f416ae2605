import type { Node } from 'engine';
import type { WebGLRenderer } from 'pixi.js';
import type { Canvas } from './Canvas';
import { magnification } from './sharpness';
import { Letters } from './textures/Letters';
import { Sheets } from './textures/Sheets';

/** What drawings need of the renderer. */
export class Painter {
  readonly sheets: Sheets;
  readonly letters: Letters;

  constructor(
    renderer: WebGLRenderer,
    private readonly canvas: Canvas,
  ) {
    this.sheets = new Sheets(renderer);
    this.letters = new Letters(renderer);
  }

  /** Pixels for a unit of the canvas. */
  get pixels(): number {
    return this.canvas.pixels;
  }
  /** Pixels for a unit at the size at which a node stands on the screen, in steps. */
  sharpness(node: Node): number {
    return magnification(node) * this.pixels;
  }
}
