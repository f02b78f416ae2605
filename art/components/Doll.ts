import { type Expression, type Look, type MoodName, type Pose, SPEECH, shown, type View } from 'art/figure';
import { BONES } from 'art/figure/bones';
import type { BoneName, Part, Spots } from 'art/figure/types';
import { SIZE } from 'art/people';
import { type Lit, partPicture, picture, placed } from 'art/pictures';
import { shadow } from 'art/svg';
import type { Picture, Piece, PiecePlace } from 'engine';
import { puppetOf } from './dress';

const ground = placed(picture(shadow(96, 0, 18)), { scale: SIZE });
const origin = (): PiecePlace => ({ x: 0, y: 0, angle: 0, scaleX: 1, scaleY: 1 });

/** Where the bones of a figure lie on its node, and the shadow below it. */
export class Joints {
  readonly ground = origin();
  readonly of = Object.fromEntries(BONES.map((bone) => [bone, origin()])) as Record<BoneName, PiecePlace>;
  /** The body has moved since they were put there. */
  isStale = true;

  put(spots: Spots, side: 1 | -1, hasShadow: boolean): void {
    this.isStale = false;
    for (const bone of BONES) {
      const { x, y, turn, sx, sy } = spots[bone];
      const place = this.of[bone];
      place.x = x * SIZE * side;
      place.y = -y * SIZE;
      place.angle = -turn * side;
      place.scaleX = sx * side;
      place.scaleY = sy;
    }
    const { footL, footR, hip } = this.of;
    this.ground.x = hip.x;
    // The higher one jumps, the smaller it gets.
    this.ground.scaleX = hasShadow ? Math.max(0.4, Math.min(1, 1.1 - Math.min(footL.y, footR.y) / 300)) : 0;
  }
}

/** A dressed figure as pictures on its joints. */
export class Doll {
  private readonly puppet;
  private readonly known = new Map<string, Piece>();
  private readonly lists = new Map<readonly Part[], readonly Piece[]>();
  private readonly faces = new Map<readonly Part[], readonly Picture[]>();

  constructor(
    look: Look,
    view: View,
    private readonly light: Lit,
    private readonly joints: Joints,
  ) {
    this.puppet = puppetOf(look, view);
  }

  /** The same list comes back until something in it changes. */
  pieces(pose: Pose, expression: Expression): readonly Piece[] {
    const parts = shown(this.puppet, pose, expression);
    const list = this.lists.get(parts) ?? [{ picture: ground, place: this.joints.ground }, ...parts.map(this.piece)];
    this.lists.set(parts, list);
    return list;
  }
  /** What blinking and speaking will show any moment; the same list comes back for the same face. */
  soon(pose: Pose, mood: MoodName): readonly Picture[] {
    const calm = shown(this.puppet, pose, { mood });
    const coming = [{ mood, blink: true }, ...SPEECH.map((mouth) => ({ mood, mouth }))];
    const list = this.faces.get(calm) ?? [...new Set(coming.flatMap((face) => this.face(pose, face)))];
    this.faces.set(calm, list);
    return list;
  }
  face(pose: Pose, expression: Expression): Picture[] {
    return this.pieces(pose, expression).map((piece) => piece.picture);
  }

  private readonly piece = (part: Part): Piece => {
    const piece = this.known.get(part.key) ?? {
      picture: placed(partPicture(part, this.light), { scale: SIZE }),
      place: this.joints.of[part.bone],
    };
    this.known.set(part.key, piece);
    return piece;
  };
}
