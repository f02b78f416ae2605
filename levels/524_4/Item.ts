import { Component, type Node, Sprite } from 'engine';
import { StandsOut } from 'kits/drag/StandsOut';
import { FACES, type Mood } from './faces';
import type { Shape } from './Grid';
import type { Form, Piece } from './pieces';

/** Something to pack. It has a face, and it may fold. */
export class lv524_4_Item extends Component {
  id = 0;
  piece!: Piece;
  isFolded = false;
  /** Something has gone into it. */
  isFull = false;

  get form(): Form {
    const { flat, folded, full } = this.piece;
    return full && this.isFull ? full[this.isFolded ? 'folded' : 'flat'] : (this.isFolded && folded) || flat;
  }
  get data(): Shape {
    return this.form.shape;
  }
  get canFold(): boolean {
    const { folded, opens } = this.piece;
    return !!folded && (!this.isFolded || (!!opens && !this.isFull));
  }
  /** Its place on the table. */
  get home(): Node {
    return this.node.lineage[1]?.at(`place_${this.id}`) ?? this.node;
  }
  private get faces(): Node[] {
    return this.node.children.filter(({ name }) => name === 'face');
  }

  set mood(mood: Mood) {
    for (const face of this.faces) face.the(Sprite).picture = FACES[mood];
  }
  /** For a moment; then it is itself again. */
  feels(mood: Mood, seconds = 1.2): void {
    this.mood = mood;
    this.once(this.calmDown, seconds);
  }
  private readonly calmDown = (): void => {
    this.mood = 'calm';
  };

  /** Shows what it is now. */
  dress(): void {
    // The rim belongs to one form.
    this.node.get(StandsOut)?.remove();
    this.node.the(Sprite).picture = this.form.art;
    this.node.attach(StandsOut);
    for (const [i, face] of this.faces.entries()) {
      const [x, y, scale] = this.form.faces[i] ?? [0, 0, 0];
      Object.assign(face, { x, y, scale });
    }
  }
}
