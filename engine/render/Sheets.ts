import type { Picture } from 'engine';
import { ImageSource, Rectangle, Texture } from 'pixi.js';

/** Pictures are drawn at these many pixels a unit, so that a moving scale does not draw them again and again. */
const STEPS = [0.5, 1, 1.5, 2, 3, 4];
/** Widest sheet that every phone can take. */
const WIDEST = 4096;
/** Sheets that nobody uses are kept up to this many pixels, for a quick second visit. */
const SPARE = 24_000_000;
const GAP = 2;

interface Page {
  readonly source: ImageSource;
  readonly drawn: Drawn[];
  readonly area: number;
}

/** A picture at one resolution, from the wish for it to its place on a sheet. */
export class Drawn {
  texture: Texture | null = null;
  users = 0;
  private waiting: (() => void)[] = [];

  constructor(
    readonly key: string,
    readonly picture: Picture,
    readonly scale: number,
  ) {}

  get width(): number {
    return Math.ceil(this.picture.frame.w * this.scale);
  }
  get height(): number {
    return Math.ceil(this.picture.frame.h * this.scale);
  }
  whenReady(run: () => void): void {
    if (this.texture) run();
    else this.waiting.push(run);
  }
  settle(texture: Texture): void {
    this.texture = texture;
    for (const run of this.waiting.splice(0)) run();
  }
}

interface Spot {
  readonly drawn: Drawn;
  readonly x: number;
  readonly y: number;
}

/** Rows from the tallest to the lowest; what no longer fits waits for the next sheet. */
const pack = (wanted: readonly Drawn[]): { spots: Spot[]; width: number; height: number; rest: Drawn[] } => {
  const area = wanted.reduce((sum, one) => sum + (one.width + GAP) * (one.height + GAP), 0);
  const widest = Math.max(...wanted.map((one) => one.width + GAP));
  const width = Math.min(WIDEST, Math.max(widest, Math.ceil(Math.sqrt(area * 1.15))));
  const spots: Spot[] = [];
  const rest: Drawn[] = [];
  let [x, y, row] = [0, 0, 0];
  for (const drawn of wanted.toSorted((a, b) => b.height - a.height)) {
    if (x + drawn.width > width) [x, y, row] = [0, y + row, 0];
    if (y + drawn.height > WIDEST && spots.length) {
      rest.push(drawn);
      continue;
    }
    spots.push({ drawn, x, y });
    x += drawn.width + GAP;
    row = Math.max(row, drawn.height + GAP);
  }
  return { spots, width, height: Math.min(WIDEST, y + row), rest };
};

const asImage = async (svg: string): Promise<HTMLImageElement> => {
  const image = new Image();
  const url = URL.createObjectURL(new Blob([svg], { type: 'image/svg+xml' }));
  image.src = url;
  await image.decode().finally(() => URL.revokeObjectURL(url));
  return image;
};

/** Draws pictures into texture sheets: all that is asked for within a frame goes onto one. */
export class Sheets {
  private readonly known = new Map<string, Drawn>();
  private wanted: Drawn[] = [];
  private pages: Page[] = [];
  private isDrawing = false;

  constructor(private readonly changed: () => void) {}

  /** At least `pixels` a unit, as far as a sheet can hold it. */
  take(picture: Picture, pixels: number): Drawn {
    const { w, h } = picture.frame;
    const most = WIDEST / Math.max(w, h);
    const scale = Math.min(most, STEPS.find((step) => step >= pixels * 0.95) ?? 4);
    const key = `${picture.name}@${scale}`;
    let drawn = this.known.get(key);
    if (!drawn) {
      drawn = new Drawn(key, picture, scale);
      this.known.set(key, drawn);
      this.wanted.push(drawn);
    }
    return drawn;
  }

  /** True while pictures are on their way. */
  get isBusy(): boolean {
    return this.isDrawing || this.wanted.length > 0;
  }

  /** Draws what has been asked for since the last time. */
  async draw(): Promise<void> {
    if (this.isDrawing || !this.wanted.length) return;
    this.isDrawing = true;
    const { spots, width, height, rest } = pack(this.wanted);
    this.wanted = rest;
    try {
      await this.makePage(spots, width, height);
    } finally {
      this.isDrawing = false;
    }
    this.changed();
  }

  private async makePage(spots: readonly Spot[], width: number, height: number): Promise<void> {
    const art = spots.map(({ drawn, x, y }) => {
      const { frame } = drawn.picture;
      const box = `${frame.x} ${frame.y} ${drawn.width / drawn.scale} ${drawn.height / drawn.scale}`;
      return `<svg x="${x}" y="${y}" width="${drawn.width}" height="${drawn.height}" viewBox="${box}">${drawn.picture.svg()}</svg>`;
    });
    const image = await asImage(`<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${art.join('')}</svg>`);
    const source = new ImageSource({ resource: await createImageBitmap(image), alphaMode: 'premultiply-alpha-on-upload', autoGarbageCollect: false });
    for (const { drawn, x, y } of spots) drawn.settle(new Texture({ source, frame: new Rectangle(x, y, drawn.width, drawn.height) }));
    this.pages.push({ source, drawn: spots.map((spot) => spot.drawn), area: width * height });
    this.sweep();
  }

  /** Lets the oldest unused sheets go when there are too many. */
  sweep(): void {
    const unused = this.pages.filter((page) => page.drawn.every((one) => !one.users));
    let spare = unused.reduce((sum, page) => sum + page.area, 0);
    for (const page of unused) {
      if (spare <= SPARE) return;
      spare -= page.area;
      this.pages.splice(this.pages.indexOf(page), 1);
      for (const one of page.drawn) {
        this.known.delete(one.key);
        one.texture?.destroy();
      }
      page.source.destroy();
    }
  }
}
