import { game, type Point } from 'engine';

const WIDTH = 1080;
const SHORTEST = 1920;
/** More pixels than this nobody sees at arm's length, and phones get hot: for a point of the page, and across. Small phones have no room for so many. */
const SHARPEST = ((navigator as { deviceMemory?: number }).deviceMemory ?? 8) > 2 ? 2.25 : 2;
const MOST_PIXELS = 1440;

/** Fits the canvas into the element around it: the full width of a phone, and a centred portrait stage on anything wider. */
export class Canvas {
  /** Pixels of the drawing surface for one unit of the canvas. */
  pixels = 1;

  constructor(
    private readonly element: HTMLCanvasElement,
    private readonly resized: (width: number, height: number) => void,
  ) {
    this.fit();
    // The window tells of other pixels too: it was zoomed, or moved to another screen.
    addEventListener('resize', () => this.fit());
    if (element.parentElement) new ResizeObserver(() => this.fit()).observe(element.parentElement);
    this.listen();
  }

  private fit(): void {
    const { clientWidth, clientHeight } = this.element.parentElement ?? document.documentElement;
    const width = Math.max(1, Math.min(clientWidth, (clientHeight * WIDTH) / SHORTEST));
    const height = Math.round(Math.max(SHORTEST, (clientHeight / width) * WIDTH));
    const across = Math.round(Math.min(width * Math.min(SHARPEST, devicePixelRatio || 1), MOST_PIXELS));
    this.pixels = across / WIDTH;
    this.element.style.width = `${width}px`;
    this.element.style.height = `${(height * width) / WIDTH}px`;
    game.usualHeight = height;
    game.resize(height);
    this.resized(across, Math.round(height * this.pixels));
  }

  private listen(): void {
    const { touches } = game;
    const held = new Set<number>();
    this.element.addEventListener('pointerdown', (event) => {
      event.preventDefault();
      held.add(event.pointerId);
      // The finger stays ours when it leaves the canvas.
      this.element.setPointerCapture(event.pointerId);
      touches.put('start', this.pointOf(event), event.pointerId);
    });
    const follow = (kind: 'move' | 'end' | 'cancel') => (event: PointerEvent) => {
      if (!held.has(event.pointerId)) return;
      if (kind !== 'move') held.delete(event.pointerId);
      // Browsers put several places of a quick finger into one event, but tell them only on safe connections.
      const between = (kind === 'move' && event.getCoalescedEvents?.().slice(0, -1)) || [];
      for (const one of [...between, event]) touches.put(kind, this.pointOf(one), event.pointerId);
    };
    this.element.addEventListener('pointermove', follow('move'));
    this.element.addEventListener('pointerup', follow('end'));
    this.element.addEventListener('pointercancel', follow('cancel'));
    this.element.addEventListener('contextmenu', (event) => event.preventDefault());
  }

  private pointOf({ clientX, clientY }: PointerEvent): Point {
    const box = this.element.getBoundingClientRect();
    const unit = WIDTH / box.width;
    return { x: (clientX - box.left) * unit, y: (box.bottom - clientY) * unit };
  }
}
