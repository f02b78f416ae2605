import { ClipPlayer, Component, clip, type Node } from 'engine';

const thrown = (side: 1 | -1) =>
  clip(
    {
      active: { 0: true, 0.6: false },
      x: { 0.6: side * 280 },
      y: { 0.2: [110, 'quadOut'], 0.6: [-220, 'quadIn'] },
      angle: { 0.6: side * -200 },
      opacity: { 0.4: 1, 0.6: 0 },
    },
    { onTop: true },
  );
const OFF = { left: thrown(-1), right: thrown(1) } as const;

/**
 * Things on somebody or something, of which each look has some: `{ who: 'luggage', look: 'half' }`.
 * What is too much flies off to its side, and what is back lands on the heap. Children that no look names stay.
 */
export class Heap extends Component {
  of: Readonly<Record<string, readonly string[]>> = {};
  /** The look from the start. */
  look: string | number | null = null;

  override load(): void {
    for (const child of this.parts) child.active = this.has(child);
  }
  take(look: string | number | null): void {
    const before = this.parts.filter((child) => this.has(child));
    this.look = look;
    for (const child of this.parts)
      if (this.has(child) !== before.includes(child))
        void (child.get(ClipPlayer) ?? child.attach(ClipPlayer)).play(this.has(child) ? 'drop' : OFF[child.x < 0 ? 'left' : 'right']);
  }

  private get parts(): Node[] {
    const names = new Set(Object.values(this.of).flat());
    return this.node.children.filter(({ name }) => names.has(name));
  }
  private has({ name }: Node): boolean {
    return (this.of[this.look ?? ''] ?? []).includes(name);
  }
}
