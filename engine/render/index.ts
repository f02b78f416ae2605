import { game, type Node, type Photo, type Picture, pictures } from 'engine';
import { hearsOfLetters } from 'engine/font';
import { Container, Ticker, WebGLRenderer } from 'pixi.js';
import { Canvas } from './Canvas';
import { excuse } from './excuse';
import { teachLight } from './light';
import { Mirror } from './Mirror';
import { Painter } from './Painter';
import { Box } from './patches';
import { Shot } from './Shot';

/** The game stands still for at most so long while something is missing on the screen. */
const PATIENCE = 0.3;
/** Seconds between two looks at what became larger, and at textures that nobody uses. */
const CARE = 0.5;

/** Textures for one draw call. With more, each pixel would ask too long for its own; a scene needs three or four. */
const TEXTURES = 4;

/** Of what was never to be seen. */
const NOTHING: Photo = { discard: () => {} };

/** Puts the game on the page and keeps it going. */
export const run = async (host: HTMLElement): Promise<Screen> => {
  const screen = await openScreen(host);
  screen.start();
  return screen;
};

/** A screen that shows the game when it is told to. */
export const openScreen = async (host: HTMLElement): Promise<Screen> => {
  const renderer = new WebGLRenderer<HTMLCanvasElement>();
  try {
    await renderer.init({
      width: 1080,
      height: 1920,
      backgroundColor: 0x35254a,
      // Where pixels are small, nobody sees their corners.
      antialias: devicePixelRatio < 2,
      skipExtensionImports: true,
    });
  } catch (error) {
    excuse();
    throw error;
  }
  teachLight(renderer);
  // It would wake up for each frame to look for rubbish, and there is none.
  Ticker.system.stop();
  host.append(renderer.canvas);
  return new Screen(renderer);
};

export class Screen {
  private readonly stage = new Container();
  private readonly canvas: Canvas;
  private readonly painter: Painter;
  private readonly mirror: Mirror;
  private isStale = true;
  private last = 0;
  /** Seconds for which the game has stood still, and since the last look around. */
  private waited = 0;
  private since = 0;

  constructor(private readonly renderer: WebGLRenderer<HTMLCanvasElement>) {
    renderer.limits.maxBatchableTextures = TEXTURES;
    this.canvas = new Canvas(renderer.canvas, (width, height) => {
      renderer.resize(width, height);
      this.repaint();
    });
    const painter = new Painter(renderer, this.canvas);
    this.painter = painter;
    this.mirror = new Mirror(painter, this.stage);
    hearsOfLetters.push((letters) => painter.letters.learn(letters));
    renderer.canvas.addEventListener('webglcontextrestored', () => this.drawAnew());
    Object.assign(pictures, {
      ready: () => this.ready(),
      prepare: (some: readonly Picture[], node: Node) => painter.sheets.prepare(some, painter.sharpness(node)),
      photograph: (node: Node) => this.photograph(node),
    });
  }

  start(): void {
    requestAnimationFrame((now) => {
      this.last = now;
      this.frame(now);
    });
  }

  /** Settles when all that is to be seen now has been drawn. */
  async ready(): Promise<void> {
    do {
      this.mirror.sync(game.root);
      await this.painter.sheets.draw();
    } while (this.painter.sheets.isBusy);
  }

  /** Shows the present state, complete. */
  async shoot(): Promise<void> {
    this.mirror.sync(game.root);
    this.mirror.care();
    await this.ready();
    this.repaint();
    this.paint();
  }

  private frame(now: number): void {
    requestAnimationFrame((next) => this.frame(next));
    const seconds = (now - this.last) / 1000;
    this.last = now;
    this.waited = this.painter.sheets.isLacking ? this.waited + seconds : 0;
    if (!this.isWaiting) game.pass(seconds);
    this.paint();
    this.since += seconds;
    if (this.since > CARE) void this.care();
  }
  private get isWaiting(): boolean {
    return this.painter.sheets.isLacking && this.waited < PATIENCE;
  }

  private photograph(node: Node): Photo {
    if (this.mirror.sync(game.root)) this.repaint();
    return node.view instanceof Box ? new Shot(this.renderer, node.view) : NOTHING;
  }

  private repaint(): void {
    this.isStale = true;
  }
  /** Shows what has changed, if anything has. */
  paint(): void {
    if (this.mirror.sync(game.root)) this.repaint();
    void this.painter.sheets.draw();
    if (!this.isStale || this.isWaiting || this.renderer.context.isLost) return;
    this.isStale = false;
    const { pixels } = this.canvas;
    this.stage.scale.set(pixels);
    this.stage.position.set(0, game.screen.height * pixels);
    this.renderer.render(this.stage);
  }

  /** A look around, from time to time; settles when some of what is hidden has been drawn. */
  async care(): Promise<void> {
    this.since = 0;
    this.painter.letters.sweep();
    this.mirror.care();
    this.painter.sheets.sweep();
    await this.painter.sheets.drawAhead();
  }
  /** The graphics card has lost everything. */
  private drawAnew(): void {
    this.renderer.limits.maxBatchableTextures = TEXTURES;
    teachLight(this.renderer);
    this.painter.sheets.forget();
    this.painter.letters.forget();
    this.mirror.care();
    this.repaint();
  }
}
