/*
 * Draws the current particles as turned, tinted quads that all show one picture. Each update asks
 * the holder for the picture, or for a plain white disc if there is none, and builds one layer
 * from whatever drawing the holder has by then. Until there is a swatch, nothing is painted.
 */
import type { Particle, Particles, Picture } from 'engine';
import type { Painter } from '../Painter';
import { type Box, ink, type Layer, type Swatch } from '../patches';
import { PictureHolder } from './PictureHolder';
import { quadIndices } from './surfaces';
import type { DrawingView } from './View';

/** What particles are without a picture. */
const SPOT: Picture = { name: 'spot', frame: { x: -16, y: -16, w: 32, h: 32 }, svg: () => '<circle r="15" fill="#fff"/>' };

/** All of them in one patch that has room for the most there can be. */
export class ParticlesView implements DrawingView {
  private readonly holder: PictureHolder;

  constructor(
    private readonly drawing: Particles,
    private readonly box: Box,
    painter: Painter,
  ) {
    this.holder = new PictureHolder(painter, drawing.node);
  }

  update(): void {
    this.holder.show(this.drawing.of?.picture ?? SPOT, false);
    const { shown } = this.holder;
    const particles = shown ? [...this.drawing.now()] : [];
    this.box.paint(shown?.swatch && particles.length ? [this.layer(particles, shown.picture.frame, shown.swatch)] : []);
  }
  sharpen(): void {
    this.holder.sharpen();
  }
  destroy(): void {
    this.holder.destroy();
  }

  private layer(particles: readonly Particle[], frame: Picture['frame'], { texture, u, v, w, h }: Swatch): Layer {
    const { most, node } = this.drawing;
    // The arrays are sized for `most` particles, not for those alive now, so the counts stay the
    // same between updates. Places without a particle keep all corners at 0, which gives triangles
    // without area.
    const positions = new Array<number>(8 * most).fill(0);
    const alphas = new Array<number>(4 * most).fill(0);
    const tints = new Array<number>(4 * most).fill(0);
    particles.forEach(({ x, y, angle, width, opacity, color }, i) => {
      const turn = (angle * Math.PI) / 180;
      const across = { x: (Math.cos(turn) * width) / 2, y: (-Math.sin(turn) * width) / 2 };
      // `across` turned by a quarter and scaled to the frame's proportions. With width 32, a 32 by
      // 16 frame and angle 0, `across` is (16, 0) and `down` is (0, 8).
      const down = { x: (-across.y * frame.h) / frame.w, y: (across.x * frame.h) / frame.w };
      CORNERS.forEach(([a, d], corner) => {
        positions[8 * i + 2 * corner] = x + a * across.x + d * down.x;
        positions[8 * i + 2 * corner + 1] = -y + a * across.y + d * down.y;
      });
      alphas.fill(opacity, 4 * i, 4 * i + 4);
      // A negative color stands for the node's own.
      tints.fill(ink(color < 0 ? node.color : color), 4 * i, 4 * i + 4);
    });
    // In the order of CORNERS, or the picture would be twisted.
    const uvs = Array.from({ length: most }, () => [u, v, u + w, v, u + w, v + h, u, v + h]).flat();
    return { texture, positions, uvs, indices: quadIndices(most), tint: 0, alphas, tints };
  }
}

const CORNERS = [
  [-1, -1],
  [1, -1],
  [1, 1],
  [-1, 1],
] as const;
