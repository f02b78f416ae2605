import { type Picture, report } from 'engine';
import { Texture, type WebGLRenderer } from 'pixi.js';
import type { Swatch } from '../patches';
import { Page } from './Page';
import { Shelves, type Spot } from './Shelves';
import { documentOf, drawn } from './svg';

/** Widest texture that every phone can take. */
const WIDEST = 4096;
/** Pixels that one picture may have; a larger one is drawn coarser. */
const LARGEST = 9_000_000;
/** From so many pixels on a picture has a sheet for itself, and goes as soon as nobody needs it. */
const LARGE = 250_000;
/** Width of a sheet for many small batches; each is a strip on it. */
const SHARED = 1024;
/** Pixels that are drawn ahead in one go, so that nobody notices. */
const AHEAD = 400_000;
/** Pixels of sheets that nobody uses: kept for a second visit, or drawn ahead. */
const SPARE = 10_000_000;
/** So many of them are for what is drawn ahead. */
const SOON = 6_000_000;
/** After so many looks around nobody waits any more for what was to be drawn ahead. */
const PATIENCE = 20;
/** Pixels around a picture that show what goes on beyond its frame, for smooth edges. */
const RIM = 1;

/** In place of what can't be drawn. */
const NOTHING: Swatch = { texture: Texture.EMPTY, u: 0, v: 0, w: 0, h: 0 };

/** The widest ones fill a sheet to its last pixel, and a crumb from reckoning must not make it wider. */
const pixelsFor = (length: number): number => Math.ceil(length - 1e-6) + 2 * RIM;

/** A picture at one resolution, from the wish for it to its place on a sheet. */
export class Drawn {
  swatch: Swatch | null = null;
  users = 0;
  /** Somebody has nothing to show until it is there. */
  isMissed = false;
  /** Its sheet is empty: it must be taken anew. */
  isLost = false;
  /** The look around in which somebody last said that he will show it. */
  expected = Number.NEGATIVE_INFINITY;
  private waiting: (() => void)[] = [];

  constructor(
    readonly picture: Picture,
    readonly scale: number,
  ) {}

  get width(): number {
    return pixelsFor(this.picture.frame.w * this.scale);
  }
  get height(): number {
    return pixelsFor(this.picture.frame.h * this.scale);
  }
  whenReady(run: () => void): void {
    if (this.swatch) run();
    else this.waiting.push(run);
  }
  settle(swatch: Swatch): void {
    this.swatch = swatch;
    for (const run of this.waiting.splice(0)) run();
  }
}

interface Sheet {
  readonly page: Page;
  readonly drawn: Drawn[];
  /** The last look around in which somebody showed something of it. */
  used: number;
}

interface Batch {
  readonly spots: ReadonlyMap<Drawn, Spot>;
  readonly width: number;
  readonly height: number;
}

const pixelsOf = (sheets: readonly Sheet[]): number => sheets.reduce((sum, { page }) => sum + page.width * page.height, 0);

/** Puts as many as fit into one rectangle, from the highest to the lowest. */
const packed = (wanted: readonly Drawn[], most: number): Batch => {
  const sorted = wanted.toSorted((a, b) => b.height - a.height);
  const area = sorted.reduce((sum, one) => sum + one.width * one.height, 0);
  const widest = Math.max(...sorted.map((one) => one.width));
  const side = Math.ceil(Math.sqrt(Math.min(area, most) * 1.1));
  const shelves = new Shelves(Math.max(widest, Math.min(WIDEST / 2, Math.max(SHARED, side))), WIDEST);
  const spots = new Map<Drawn, Spot>();
  let [width, height, used] = [0, 0, 0];
  for (const one of sorted) {
    const spot = used + one.width * one.height > most && used ? null : shelves.room(one.width, one.height);
    if (!spot) continue;
    spots.set(one, spot);
    used += one.width * one.height;
    width = Math.max(width, spot.x + one.width);
    height = Math.max(height, spot.y + one.height);
  }
  return { spots, width, height };
};

const batchesOf = (wanted: readonly Drawn[], most = Number.POSITIVE_INFINITY): Batch[] => {
  const isLarge = (one: Drawn): boolean => one.width * one.height >= LARGE;
  const small = wanted.filter((one) => !isLarge(one));
  return [...wanted.filter(isLarge).map((one) => packed([one], most)), ...(small.length ? [packed(small, most)] : [])];
};

/** Draws pictures onto texture sheets: all that is asked for within a frame in one go. A sheet goes when nobody shows anything of it. */
export class Sheets {
  private readonly known = new Map<string, Drawn>();
  private wanted: Drawn[] = [];
  private ahead = new Set<Drawn>();
  private sheets: Sheet[] = [];
  /** Looks around so far. */
  private looks = 0;
  /** Pixels for what is drawn ahead. */
  private free = SOON;
  private drawing: Promise<void> | null = null;

  constructor(private readonly renderer: WebGLRenderer) {}

  /** With so many pixels for a unit, as far as a sheet can hold it. */
  take(picture: Picture, pixels: number): Drawn {
    const one = this.find(picture, pixels);
    // It has no size: no sheet could hold it, and an empty one would wipe out what lies on a sheet.
    if (!one.swatch && !Number.isFinite(one.width * one.height)) this.giveUp(one, new Error('It has no size'));
    if (!one.swatch && !this.wanted.includes(one)) this.wanted.push(one);
    return one;
  }
  /** To be drawn when there is nothing else to do. */
  prepare(pictures: readonly Picture[], pixels: number): void {
    for (const picture of pictures) {
      const one = this.find(picture, pixels);
      one.expected = this.looks;
      if (!one.swatch && Number.isFinite(one.width)) this.ahead.add(one);
    }
  }

  /** True while pictures are on their way that somebody shows. */
  get isBusy(): boolean {
    return this.wanted.length > 0;
  }
  /** True while something can't be seen that should be. */
  get isLacking(): boolean {
    return this.wanted.some((one) => one.isMissed && one.users > 0);
  }

  /** Draws what has been asked for since the last time. */
  async draw(): Promise<void> {
    if (this.wanted.length) await this.begin(batchesOf(this.wanted));
  }
  /** Draws some of what will be asked for, as far as it can be kept until then. */
  async drawAhead(): Promise<void> {
    for (const one of this.ahead) if (one.swatch || !this.isExpected(one)) this.ahead.delete(one);
    const fitting = [...this.ahead].filter((one) => one.width * one.height <= this.free);
    if (!this.wanted.length && fitting.length) await this.begin(batchesOf(fitting, Math.min(AHEAD, this.free)).slice(0, 1));
  }
  private isExpected({ expected }: Drawn): boolean {
    return this.looks - expected < PATIENCE;
  }

  private begin(batches: readonly Batch[]): Promise<void> {
    this.drawing ??= this.writeAll(batches).finally(() => {
      this.drawing = null;
      this.wanted = this.wanted.filter((one) => !one.swatch);
    });
    return this.drawing;
  }
  private async writeAll(batches: readonly Batch[]): Promise<void> {
    await Promise.all(batches.map((batch) => this.write(batch)));
  }

  /** The graphics card has forgotten everything. */
  forget(): void {
    for (const one of this.known.values()) one.isLost = true;
    this.known.clear();
  }

  /** Lets go of the oldest unused sheets when there are too many, but for those on which lies what somebody expects. */
  sweep(): void {
    this.looks += 1;
    const unused = this.sheets.filter(({ drawn }) => drawn.every((one) => !one.users));
    for (const sheet of this.sheets) if (!unused.includes(sheet)) sheet.used = this.looks;
    const old = unused.filter(({ drawn }) => !drawn.some((one) => this.isExpected(one))).sort((a, b) => a.used - b.used);
    let spare = pixelsOf(unused);
    this.free = SOON - spare + pixelsOf(old);
    for (const sheet of old) {
      if (spare <= SPARE) return;
      spare -= pixelsOf([sheet]);
      this.sheets.splice(this.sheets.indexOf(sheet), 1);
      for (const one of sheet.drawn) if (!one.isLost) this.known.delete(keyOf(one.picture, one.scale));
      sheet.page.destroy();
    }
  }

  private find(picture: Picture, pixels: number): Drawn {
    const { w, h } = picture.frame;
    const scale = Math.min(pixels, picture.finest ?? pixels, (WIDEST - 2 * RIM) / Math.max(w, h), Math.sqrt(LARGEST / (w * h)));
    const key = keyOf(picture, scale);
    const one = this.known.get(key) ?? new Drawn(picture, scale);
    this.known.set(key, one);
    return one;
  }

  private async write(batch: Batch): Promise<void> {
    try {
      await this.put(batch);
    } catch (error) {
      const [one, ...others] = batch.spots.keys();
      if (!one) return;
      // One of them is broken: the others must be seen all the same.
      if (others.length) for (const alone of batch.spots.keys()) await this.write(packed([alone], LARGEST));
      else this.giveUp(one, error);
    }
  }
  private giveUp(one: Drawn, error: unknown): void {
    report(one.picture.name, 'picture', error);
    one.settle(NOTHING);
  }

  private async put({ spots, width, height }: Batch): Promise<void> {
    const places = [...spots].map(([{ picture, scale, width, height }, spot]) => ({ picture, scale, ...spot, width, height }));
    const image = await drawn(documentOf(places, width, height, RIM));
    const { sheet, at } = this.room(width, height);
    sheet.page.write(image, at);
    // Frees its memory without waiting for the garbage collector.
    image.width = 0;
    for (const [one, spot] of spots) {
      const { w, h } = one.picture.frame;
      sheet.drawn.push(one);
      one.settle(sheet.page.swatch(at.x + spot.x + RIM, at.y + spot.y + RIM, w * one.scale, h * one.scale));
    }
  }

  private room(width: number, height: number): { sheet: Sheet; at: Spot } {
    const isLarge = width * height >= LARGE || width > SHARED || height > SHARED;
    for (const sheet of isLarge ? [] : this.sheets) {
      const at = sheet.page.room(width, height);
      if (at) return { sheet, at };
    }
    const page = isLarge ? new Page(this.renderer, width, height) : new Page(this.renderer, SHARED, SHARED);
    const sheet = { page, drawn: [], used: this.looks };
    this.sheets.push(sheet);
    return { sheet, at: page.room(width, height) ?? { x: 0, y: 0 } };
  }
}

const keyOf = (picture: Picture, scale: number): string => `${picture.name}@${scale.toFixed(3)}`;
