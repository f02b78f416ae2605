import { widthOf } from 'engine/drawing/letters';
import { FONT } from 'engine/font';
import type { WebGLRenderer } from 'pixi.js';
import type { Swatch } from '../patches';
import { Page } from './Page';

const PAGE = { width: 1024, height: 512 };
/** With more pages than this, all begin anew with what is to be seen. */
const MOST_PAGES = 8;
/** Above and below the line on which letters stand, as a share of their size. */
const ABOVE = 1;
const BELOW = 0.3;
/** A thin line around them rounds the corners of the letters. */
const ROUNDING = 0.035;
const DIGITS = '0123456789';

/** A letter in white, with room around it. */
export interface Glyph {
  readonly swatch: Swatch;
  /** Pixels. */
  readonly width: number;
}

/** Letters of one size, with or without a rim. */
export class Face {
  readonly glyphs = new Map<string, Glyph>();
  /** Pixels around each letter. */
  readonly edge: number;
  readonly height: number;

  constructor(
    readonly size: number,
    readonly rim: number,
  ) {
    this.edge = Math.ceil(rim + size * 0.08) + 1;
    this.height = Math.ceil(size * (ABOVE + BELOW)) + 2 * this.edge;
  }
  /** From the top of a glyph down to the line on which it stands. */
  get rise(): number {
    return this.edge + Math.round(this.size * ABOVE);
  }
}

/** All letters that labels show, each drawn once: a text that changes costs next to nothing. */
export class Letters {
  /** Grows when all letters have gone, and must be asked for anew. */
  edition = 0;
  private faces = new Map<string, Face>();
  private pages: Page[] = [];
  private old: Page[] = [];
  private readonly pen = newPen();

  constructor(private readonly renderer: WebGLRenderer) {}

  /** With all letters of a text; sizes in pixels. */
  face(text: string, size: number, rim: number): Face {
    const key = `${size} ${rim}`;
    let face = this.faces.get(key);
    if (!face) {
      face = new Face(size, rim);
      this.faces.set(key, face);
    }
    const missing = new Set([...text].filter((letter) => !face.glyphs.has(letter)));
    // A counter shows the others soon.
    if (DIGITS.split('').some((digit) => missing.has(digit))) for (const digit of DIGITS) missing.add(digit);
    if (missing.size) this.draw([...missing], face);
    return face;
  }

  /** The labels that show them must be written again. */
  forget(): void {
    this.old.push(...this.pages);
    this.pages = [];
    this.faces.clear();
    this.edition += 1;
  }
  /** Whatever was written of these before the font had them must be written again. */
  learn(letters: string): void {
    const tooEarly = [...this.faces.values()].filter(({ glyphs }) => [...letters].filter((letter) => glyphs.delete(letter)).length);
    if (tooEarly.length) this.edition += 1;
  }
  /** To be called from time to time. */
  sweep(): void {
    for (const page of this.old.splice(0)) page.destroy();
    if (this.pages.length > MOST_PAGES) this.forget();
  }

  private draw(letters: readonly string[], face: Face): void {
    const widths = letters.map((letter) => Math.ceil(widthOf(letter) * face.size) + 2 * face.edge);
    const fitting = countWithin(widths, PAGE.width);
    const width = widths.slice(0, fitting).reduce((sum, one) => sum + one, 0);
    const { page, at } = this.room(width, face.height);
    page.write(this.written(letters.slice(0, fitting), widths, width, face), at);
    let { x } = at;
    letters.slice(0, fitting).forEach((letter, i) => {
      const own = widths[i] as number;
      face.glyphs.set(letter, { swatch: page.swatch(x, at.y, own, face.height), width: own });
      x += own;
    });
    if (fitting < letters.length) this.draw(letters.slice(fitting), face);
  }

  private written(letters: readonly string[], widths: readonly number[], width: number, { size, rim, edge, height, rise }: Face): HTMLCanvasElement {
    const { pen } = this;
    pen.canvas.width = width;
    pen.canvas.height = height;
    Object.assign(pen, {
      font: `${size}px ${FONT}`,
      fillStyle: '#fff',
      strokeStyle: '#fff',
      lineJoin: 'round',
      lineWidth: 2 * rim + size * ROUNDING,
    });
    let x = edge;
    letters.forEach((letter, i) => {
      pen.strokeText(letter, x, rise);
      pen.fillText(letter, x, rise);
      x += widths[i] as number;
    });
    return pen.canvas;
  }

  private room(width: number, height: number) {
    for (const page of this.pages) {
      const at = page.room(width, height);
      if (at) return { page, at };
    }
    const page = new Page(this.renderer, Math.max(PAGE.width, width), Math.max(PAGE.height, height));
    this.pages.push(page);
    return { page, at: page.room(width, height) ?? { x: 0, y: 0 } };
  }
}

/** How many of these stand in a row of at most this width; one in any case. */
const countWithin = (widths: readonly number[], most: number): number => {
  let sum = 0;
  const end = widths.findIndex((width) => {
    sum += width;
    return sum > most;
  });
  return end < 0 ? widths.length : Math.max(1, end);
};

const newPen = (): CanvasRenderingContext2D => {
  const pen = document.createElement('canvas').getContext('2d', { willReadFrequently: true });
  if (!pen) throw new Error('This browser can not draw');
  return pen;
};
