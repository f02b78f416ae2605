import type { Outline } from 'engine/drawing/outlines';
import { earcut } from 'pixi.js';
import { type Layer, WHITE } from './patches';
import { indicesOf } from './views/surfaces';

const triangles = indicesOf((i) => [3 * i, 3 * i + 1, 3 * i + 2]);
/** Numbers for a triangle: three points. */
const TRIANGLE = 6;
const FEWEST = 8;

/** Any number of forms in one patch. It has room for more, so that a finger can draw on without anything else being built anew. */
export class Stencil {
  private forms: readonly Outline[] = [];
  /** Where each form ends in the list of positions. */
  private ends: number[] = [];
  private readonly positions: number[] = [];

  layer(forms: readonly Outline[]): Layer {
    const changed = forms.findIndex((form, i) => form !== this.forms[i]);
    const kept = changed < 0 ? forms.length : changed;
    this.ends.length = kept;
    for (const form of forms.slice(kept)) this.add(form);
    this.forms = forms;
    return this.filledUp();
  }

  private add(form: Outline): void {
    const { positions, ends } = this;
    let end = ends.at(-1) ?? 0;
    for (const corner of earcut(form.flatMap(({ x, y }) => [x, y]))) {
      positions[end] = form[corner]?.x ?? 0;
      positions[end + 1] = -(form[corner]?.y ?? 0);
      end += 2;
    }
    ends.push(end);
  }

  /** What is not used yet lies in one point, where nobody sees it. */
  private filledUp(): Layer {
    const { positions } = this;
    const used = this.ends.at(-1) ?? 0;
    let room = FEWEST;
    while (room * TRIANGLE < used) room *= 2;
    for (let i = used; i < room * TRIANGLE; i++) positions[i] = 0;
    positions.length = room * TRIANGLE;
    return { texture: WHITE.texture, positions, uvs: middles(positions.length), indices: triangles(room), tint: 0xffffff };
  }
}

const middles = (length: number): number[] => new Array<number>(length).fill(WHITE.u);
