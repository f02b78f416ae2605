/** What lies between the viewer and a place: haze over what is far, light in the middle, and a darker edge close by. So one sees at once where the story plays. */
import { glow, LIGHTS, type Light } from '../light';
import { clearer, mix, type Ramp } from '../palette';
import { STAGE } from '../stage';
import { box, hash, oval, type Svg, times } from '../svg';

const { top, bottom, floor } = STAGE;
/** Shade is a deeper hue of what it falls on, haze a lighter one, and light is clear: anything else looks like dust. */
const shadeOf = ({ dark, deep }: Ramp): string => clearer(mix(dark, deep, 0.35), 0.8);
const hazeOf = ({ light }: Ramp): string => mix(clearer(light, 0.7), '#ffffff', 0.25);
const glowOf = ({ light }: Ramp): string => mix(clearer(light, 0.6), '#fff2b0', 0.4);

type Stop = readonly [offset: number, opacity: number, colour?: string];
const stops = (colour: string, list: readonly Stop[]): Svg =>
  list.map(([offset, opacity, own = colour]) => `<stop offset="${offset}" stop-color="${own}" stop-opacity="${opacity}"/>`).join('');

const WAYS = { down: 'x2="0" y2="1"', right: '', left: 'x1="1" x2="0"' } as const;
/** A gradient under a name: a colour comes and goes along its way. */
export const runs = (id: string, colour: string, list: readonly Stop[], way: keyof typeof WAYS = 'down'): Svg =>
  `<linearGradient id="${id}" ${WAYS[way]}>${stops(colour, list)}</linearGradient>`;
/** A box full of it. Each takes time in proportion to its size, so few of them do all. */
const wash = (x: number, y: number, w: number, h: number, colour: string, list: readonly Stop[], way?: keyof typeof WAYS): Svg => {
  const id = `wash-${hash(colour + way + list.join()).toString(36)}`;
  return runs(id, colour, list, way) + box(x, y, w, h, `url(#${id})`);
};
/** A patch of a colour without an edge. */
export const patch = (x: number, y: number, rx: number, ry: number, colour: string, most: number): Svg => {
  const id = `patch-${hash(colour + most).toString(36)}`;
  const soft: Stop[] = [
    [0, most],
    [0.45, most * 0.62],
    [1, 0],
  ];
  return `<radialGradient id="${id}">${stops(colour, soft)}</radialGradient>${oval(x, y, rx, ry, `url(#${id})`)}`;
};

/** The same in every 720 of a wide place: `draw` gets the middle of each. */
export const acrossAll = (w: number, draw: (x: number) => Svg, count = Math.round(w / STAGE.w)): Svg => {
  const n = Math.max(1, count);
  return times(n, (i) => draw(((i + 0.5) * w) / n));
};

/** Over a wall: the ceiling is dim, and its pattern steps back behind those who stand before it. */
export const wallAir = (c: Ramp, w: number): Svg =>
  wash(0, top, w, floor - top, shadeOf(c), [
    [0, 0.38],
    [0.36, 0.16],
    [0.56, 0.02],
    [0.6, 0.12, hazeOf(c)],
    [0.8, 0.34, hazeOf(c)],
    [1, 0.26, hazeOf(c)],
  ]) + acrossAll(w, (x) => patch(x, 530, 400, 300, glowOf(c), 0.3));

/** Over a floor: it is lit where people stand, and dark at the wall and at the front. `raised` is by how much the room lies higher on the screen. */
export const floorAir = (c: Ramp, w: number, raised: number): Svg => {
  const deep = bottom + raised - floor;
  const down = (y: number): number => (y + raised - floor) / deep;
  return (
    acrossAll(w, (x) => patch(x, 920 + raised, 430, 180 + raised * 0.3, glowOf(c), 0.55)) +
    wash(0, floor, w, deep, shadeOf(c), [
      [0, 0.5],
      [0.03, 0.24],
      [0.1, 0],
      [down(990), 0],
      [down(1180), 0.22],
      [1, 0.5],
    ])
  );
};

/** Both ends of a wall or of a floor lie in the shade, each in its own colour. */
export const endsAir = (left: Ramp, right: Ramp, w: number, from: number, to: number): Svg => {
  const list: Stop[] = [
    [0, 0.2],
    [1, 0],
  ];
  return wash(0, from, 110, to - from, shadeOf(left), list, 'right') + wash(w - 110, from, 110, to - from, shadeOf(right), list, 'left');
};

/** Over open country: mist at the horizon, sun on the middle, and shade close to the viewer, in the colour of the ground. */
export const openAir = (c: Ramp, w: number, light: Light, horizon: number, mist = 0.5): Svg => {
  const shade = shadeOf(c);
  const { sky, beam } = LIGHTS[light];
  return (
    glow(
      wash(0, horizon - 190, w, 400, sky[2], [
        [0, 0],
        [0.5, mist],
        [1, 0],
      ]) + acrossAll(w, (x) => patch(x, Math.max(910, horizon + 160), 460, 200, beam[0], beam[1] * 0.9)),
    ) +
    wash(0, Math.max(960, horizon + 60), w, bottom - 960, shade, [
      [0, 0],
      [0.36, 0.2],
      [1, 0.46],
    ])
  );
};
