/** A corridor that runs away from the viewer, with doors on both sides. */
import { glow, LIGHTS, type Light, tint } from '../light';
import { mix, type Ramp, ROLE, TONES, type Tone } from '../palette';
import { pictureNamed } from '../pictures';
import { drawPiece } from '../piece';
import { find } from '../registry';
import { STAGE } from '../stage';
import { at, box, line, oval, path, type Svg, times } from '../svg';
import { openAir, patch } from './air';
import { compose, type FreeItem, type Place, put, type Spotted, type Thing } from './place';

/** The eye looks at this height; distance 1 is the near edge of the picture. */
const EYE = 500;
/**
 * Half the width at distance 1. Offsets from the middle are divided by the distance, so at
 * distance 2 a wall stands 215 from it.
 */
const HALF = 430;
const DEEP = 690; // floor under the eye, at distance 1
const HIGH = 640; // ceiling over it
const END = 3.7;
/** Nearer than this, walls and floor are out of the picture; the renderer dislikes shapes far beyond it. */
const NEAR = { wall: 1.1, floor: 0.68, ceiling: 0.86 };
/** People stand at this distance at full size. */
const FULL = DEEP / (STAGE.people - EYE);

/**
 * The projection on which the whole place rests: offsets shrink as 1/`far`, towards the eye point
 * in the middle. A height of 690 stays on the eye line at 500 whatever the distance; a floor point
 * is at 1190 for distance 1 and at 845 for distance 2. `far` must be above zero. The result is a
 * bare "x y" pair for a path, so callers who need numbers split it.
 */
const point = (side: number, up: number, far: number): string => `${STAGE.w / 2 + (side * HALF) / far} ${EYE + (DEEP - up) / far}`;
/** A piece of side wall between two distances and two heights. */
const wall = (side: number, near: number, far: number, low: number, high: number, fill: string, more = ''): Svg =>
  path(`M${point(side, low, near)}L${point(side, high, near)}L${point(side, high, far)}L${point(side, low, far)}Z`, fill, more);
const floor = (left: number, right: number, near: number, far: number, fill: string, more = ''): Svg =>
  path(`M${point(left, 0, near)}L${point(right, 0, near)}L${point(right, 0, far)}L${point(left, 0, far)}Z`, fill, more);

/** Where a thing stands: `across` from -1 to 1, `far` from 1 to the end. */
export const corridorSpot = (across: number, far: number): Spotted => ({
  x: STAGE.w / 2 + (across * HALF) / far,
  y: EYE + DEEP / far,
  scale: FULL / far,
});

export type SideDoorLook = 'closed' | 'ajar' | 'open';
export interface SideDoor {
  side: 'left' | 'right';
  far: number;
  look?: SideDoorLook;
  tone?: Tone;
}

/**
 * Lower than the eye, which is 690 over the floor, so door tops are seen below the eye line: at
 * 545 for distance 2.
 */
const DOOR_H = 600;
/** A door in a side wall, in the place's own coordinates. */
const sideDoorArt = ({ side, far, look = 'closed', tone = 'walnut' }: SideDoor, light: Light): Svg => {
  const s = side === 'left' ? -1 : 1;
  const c = TONES[tone];
  // The width is a share of the distance, so doors keep their shape and merely shrink further off.
  // One from 2 to 2.52 has its frame end at about 2.6; to stop before the end wall at 3.7, `far`
  // must stay below about 2.85.
  const to = far * 1.26;
  const t = (share: number): number => far + (to - far) * share;
  const frame = wall(s, far * 0.97, to * 1.03, 0, DOOR_H + 34, TONES.white.dark) + wall(s, far * 0.97, far, 0, DOOR_H + 34, TONES.white.light);
  if (look === 'closed') {
    const panel = (low: number, high: number): Svg =>
      wall(s, t(0.16), t(0.84), low, high, c.dark) + wall(s, t(0.2), t(0.82), low + 10, high - 6, mix(c.base, c.light, 0.25));
    const [kx = 0, ky = 0] = point(s, 280, t(0.1)).split(' ').map(Number);
    return frame + wall(s, far, to, 0, DOOR_H, c.base) + panel(50, 270) + panel(320, 560) + oval(kx, ky, 11 / far, 16 / far, TONES.yellow.base);
  }
  const [bright, brighter] = light === 'spooky' ? [TONES.mint.base, TONES.mint.light] : [TONES.yellow.light, TONES.cream.light];
  // light falls out of an open door and lies on the floor
  const inner = look === 'ajar' ? t(0.3) : to;
  // `reach` is where the light ends, counted from the middle of the corridor, so the smaller
  // number gives the longer patch. The two patches overlap, which makes the floor brighter near
  // the door.
  const fall = (reach: number, spread: number): Svg =>
    path(
      `M${point(s, 0, far)}L${point(s, 0, inner)}L${point(s * reach, 0, inner * (1 + spread))}L${point(s * reach, 0, far * (1 - spread * 0.7))}Z`,
      bright,
      'opacity=".2"',
    );
  return (
    glow(fall(0.1, 0.16) + fall(0.42, 0.08)) +
    frame +
    glow(wall(s, far, to, 0, DOOR_H, bright) + wall(s, t(0.3), to, 0, DOOR_H, brighter)) +
    (look === 'ajar'
      ? wall(s, t(0.32), to, 0, DOOR_H, c.base) + wall(s, t(0.42), t(0.9), 320, 560, c.dark) + wall(s, t(0.42), t(0.9), 50, 270, c.dark)
      : '')
  );
};

/** A door as a thing: `sideDoor({ ...door, look: 'open' }, light)` is the same one, opened, for the same spot. */
export const sideDoor = (door: SideDoor, light: Light): Thing => {
  const [x = 0, y = 0] = point(door.side === 'left' ? -1 : 1, 0, door.far)
    .split(' ')
    .map(Number);
  // The art is drawn where it stands in the corridor and then moved back by the same spot, because
  // a thing carries its place in `x` and `y` and its picture starts from (0, 0).
  const draw = (): Svg => tint(at(-x, -y, sideDoorArt(door, light)), light);
  // The thing's name leaves out look and tone, so a door keeps it when it opens; two doors with
  // the same side and distance would share it. The picture's name takes in the whole door and the
  // light, since the drawing depends on both.
  return { name: `door ${door.side} ${door.far}`, x, y, picture: pictureNamed(`side door ${JSON.stringify(door)} ${light}`, draw) };
};

const endWall = (kind: CorridorPlan['end'], c: Ramp, light: Light): Svg => {
  const foot = EYE + DEEP / END;
  const scale = FULL / END;
  const face =
    box(STAGE.w / 2 - HALF / END, EYE - HIGH / END, (2 * HALF) / END, (DEEP + HIGH) / END, mix(c.base, c.dark, 0.25)) +
    box(STAGE.w / 2 - HALF / END, foot - 46, (2 * HALF) / END, 46, mix(c.base, c.dark, 0.6));
  if (kind === 'window')
    return (
      face +
      at(
        STAGE.w / 2,
        EYE - 10,
        drawPiece(find('things', 'outlook'), { light, look: light === 'spooky' ? 'moor' : 'garden', w: 240, h: 330 }) +
          drawPiece(find('things', 'window'), { w: 240, h: 330 }),
        scale * 1.15,
      )
    );
  return face + at(STAGE.w / 2, foot, drawPiece(find('things', kind ?? 'door')), scale * 1.1);
};

export interface CorridorPlan {
  tone?: Tone;
  carpet?: Tone;
  end?: 'window' | 'door' | 'lift' | 'doubleDoor';
  doors?: readonly SideDoor[];
  light?: Light;
  /** Things by place on the floor (`across`, `far`), or by x and y. */
  things?: readonly (FreeItem & { across?: number; far?: number })[];
}

export const corridor = ({ tone = 'violet', carpet = 'red', end = 'window', doors = [], light = 'day', things = [] }: CorridorPlan): Place => {
  const [c, rug] = [TONES[tone], TONES[carpet]];
  // Distances grow by an eighth each time, so strips shrink evenly towards the end: 0.68, 0.765
  // and on to 3.54. Fifteen are just enough for an end at 3.7; a longer corridor needs more. After
  // the reversal the farthest comes first, and the odd-even choice of wall stripes counts from
  // there.
  const strips = Array.from({ length: 15 }, (_, i) => NEAR.floor * 1.125 ** i)
    .filter((z) => z < END)
    .reverse();
  // Order matters: the rail from 292 to 318 must follow the upper and lower wall, whose seam at
  // 300 it hides.
  const sides = [-1, 1]
    .map((s) => {
      const upper = mix(c.light, c.base, s < 0 ? 0.75 : 0.55);
      return (
        wall(s, NEAR.wall, END, 0, DEEP + HIGH, upper) +
        strips
          .map((z, i) => (i % 2 && z > 1 ? wall(s, z, Math.min(END, z * 1.125), 300, DEEP + HIGH, mix(c.base, c.dark, s < 0 ? 0.22 : 0.12)) : ''))
          .join('') +
        wall(s, NEAR.wall, END, 0, 300, mix(c.base, c.dark, 0.6)) +
        strips
          .filter((z) => z > 1)
          .map((z) => wall(s, z * 1.02, Math.min(END, z * 1.105), 70, 260, mix(c.base, c.dark, 0.38)))
          .join('') +
        wall(s, NEAR.wall, END, 292, 318, c.light) +
        wall(s, NEAR.wall, END, 0, 34, c.deep)
      );
    })
    .join('');
  const ground =
    box(0, EYE, STAGE.w, STAGE.bottom - EYE, TONES.walnut.base) +
    times(13, (i) => {
      const x = -1 + i / 6;
      return line(`M${point(x, 0, NEAR.floor)}L${point(x, 0, END)}`, TONES.walnut.dark, 3);
    }) +
    floor(-0.52, 0.52, NEAR.floor, END, rug.dark) +
    floor(-0.47, 0.47, NEAR.floor, END, TONES.yellow.dark) +
    floor(-0.43, 0.43, NEAR.floor, END, rug.base) +
    strips
      .map((z) => {
        // For the last strip, at 3.54, the sides are held at 3.7, while the tip goes on to 3.96
        // and is hidden by the end wall, which is painted later.
        const far = Math.min(END, z * 1.06);
        return path(`M${point(0, 0, z)}L${point(0.2, 0, far)}L${point(0, 0, z * 1.12)}L${point(-0.2, 0, far)}Z`, rug.dark);
      })
      .join('');
  const ceiling =
    path(
      `M${point(-1, DEEP + HIGH, NEAR.ceiling)}L${point(1, DEEP + HIGH, NEAR.ceiling)}L${point(1, DEEP + HIGH, END)}L${point(-1, DEEP + HIGH, END)}Z`,
      c.deep,
    ) +
    [-1, 1]
      .map((s) =>
        path(
          `M${point(s, DEEP + HIGH, NEAR.ceiling)}L${point(s, DEEP + HIGH, END)}L${point(s, DEEP + HIGH - 46, END)}L${point(s, DEEP + HIGH - 46, NEAR.ceiling)}Z`,
          c.light,
        ),
      )
      .join('');
  const shade = LIGHTS[light].lamps ? box(0, STAGE.top, STAGE.w, 1760, ROLE.shade, 0, 'opacity=".1"') : '';
  const air = patch(STAGE.w / 2, 560, 330, 330, TONES.yellow.light, 0.4) + openAir(TONES.walnut, STAGE.w, light, 760, 0);
  const back = ground + ceiling + sides + endWall(end, c, light) + air + shade;
  const place = compose(
    STAGE.w,
    light,
    back,
    things.map(({ across = 0, far, ...item }) => put(item, far === undefined ? undefined : corridorSpot(across, far))),
  );
  // Doors go before the other things in the list and bring their own x and y, so they bypass
  // `put`.
  return { ...place, things: [...doors.map((door) => sideDoor(door, light)), ...place.things] };
};
