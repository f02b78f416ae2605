import { game, type Node, STEP } from 'engine';
import { Container, WebGLRenderer } from 'pixi.js';
import { Canvas } from './Canvas';
import { Mirror } from './Mirror';
import { Sheets } from './Sheets';

/** A longer pause is dropped, not caught up. */
const LONGEST = 0.1;

/** Puts the game on the page and keeps it going. */
export const run = async (host: HTMLElement): Promise<Screen> => {
  const screen = await openScreen(host);
  screen.start();
  return screen;
};

/** A screen that shows the game when it is told to. */
export const openScreen = async (host: HTMLElement): Promise<Screen> => {
  const renderer = new WebGLRenderer<HTMLCanvasElement>();
  await renderer.init({ width: 1080, height: 1920, backgroundColor: 0x35254a, antialias: true, preference: 'webgl' } as never);
  host.append(renderer.canvas);
  return new Screen(renderer);
};

export class Screen {
  private readonly stage = new Container();
  private readonly canvas: Canvas;
  private readonly mirror: Mirror;
  readonly sheets = new Sheets(() => this.repaint());
  private isStale = true;
  private last = 0;
  private owed = 0;

  constructor(private readonly renderer: WebGLRenderer<HTMLCanvasElement>) {
    this.canvas = new Canvas(renderer.canvas, (width, height) => {
      renderer.resize(width, height);
      this.place();
    });
    this.mirror = new Mirror({ sheets: this.sheets, sharpness: (node) => this.sharpness(node), repaint: () => this.repaint() }, this.stage);
    this.place();
  }

  repaint(): void {
    this.isStale = true;
  }

  start(): void {
    this.mirror.show(game.root);
    requestAnimationFrame((now) => this.frame(now));
  }

  /** Settles when all that is to be seen now has been drawn. */
  async ready(): Promise<void> {
    do {
      this.mirror.sync();
      await this.sheets.draw();
      await new Promise((resolve) => setTimeout(resolve));
    } while (this.sheets.isBusy);
  }

  private frame(now: number): void {
    requestAnimationFrame((next) => this.frame(next));
    this.owed = Math.min(LONGEST, this.owed + (now - this.last) / 1000);
    this.last = now;
    while (this.owed >= STEP * 0.99) {
      this.owed = Math.max(0, this.owed - STEP);
      game.step();
    }
    this.paint();
  }

  /** Draws the present state, complete. */
  async shoot(): Promise<void> {
    this.mirror.show(game.root);
    await this.ready();
    this.repaint();
    this.paint();
  }

  private paint(): void {
    if (this.mirror.sync()) this.isStale = true;
    void this.sheets.draw();
    if (!this.isStale) return;
    this.isStale = false;
    this.renderer.render(this.stage);
  }

  private place(): void {
    const { pixels } = this.canvas ?? { pixels: 1 };
    this.stage.scale.set(pixels);
    this.stage.position.set(0, game.screen.height * pixels);
    this.repaint();
  }

  /** What pops in from nothing is drawn for its full size. */
  private sharpness(node: Node): number {
    let scale = this.canvas.pixels;
    for (let at: Node | null = node; at; at = at.parent) {
      const own = Math.max(Math.abs(at.scaleX), Math.abs(at.scaleY));
      if (own >= 0.4) scale *= own;
    }
    return scale;
  }
}
