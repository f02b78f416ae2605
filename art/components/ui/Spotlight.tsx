import { ROLE, TONES } from 'art/palette';
import { pictureNamed } from 'art/pictures';
import { box, path } from 'art/svg';
import { type Markup, type NodeFields, Sprite } from 'engine';

/** Drawn small, and stretched: nobody sees it in something so soft. */
const [SIZE, R] = [400, 66];

const dusk = pictureNamed(
  'spotlight dusk',
  () =>
    `<radialGradient id="dusk" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="${R}"><stop offset=".62" stop-color="${ROLE.shade}" stop-opacity="0"/><stop offset="1" stop-color="${ROLE.shade}" stop-opacity=".2"/></radialGradient>${box(-SIZE / 2, -SIZE / 2, SIZE, SIZE, 'url(#dusk)')}`,
  { x: -SIZE / 2, y: -SIZE / 2, w: SIZE, h: SIZE },
);

/** From far above down to the edge of the light. */
const LONG = 700;
const beam = pictureNamed(
  'spotlight beam',
  () =>
    `<linearGradient id="beam" x1="0" y1="0" x2="0" y2="1"><stop stop-color="${TONES.yellow.light}" stop-opacity=".18"/><stop offset="1" stop-color="${TONES.yellow.light}" stop-opacity=".04"/></linearGradient>${path(`M-34 ${-LONG}H34L100 0A100 26 0 0 1 -100 0Z`, 'url(#beam)')}`,
  { x: -100, y: -LONG, w: 200, h: LONG + 26 },
);

interface Plan extends Omit<NodeFields, 'width' | 'height' | 'scale'> {
  /** How far it reaches. */
  r: number;
}

/** Light falls on one thing, and all around it gets dusky. (0, 0) is the middle of the light. */
export const Spotlight = ({ r, ...node }: Plan): Markup => (
  <node {...node}>
    <Sprite picture={dusk} scale={r / R} />
    <Sprite picture={beam} y={-0.72 * r} scaleX={r / 130} scaleY={r / 130} />
  </node>
);
