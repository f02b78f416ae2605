/** What lies between the viewer and a place: haze over what is far, light in the middle, and a darker edge close by. So one sees at once where the story plays. */
import { glow, LIGHTS, type Light } from '../light';
import { mix, type Ramp, TONES } from '../palette';
import { STAGE } from '../stage';
import { box, hash, oval, type Svg, times } from '../svg';

const { top, bottom, floor } = STAGE;
const HAZE = TONES.cream.light;
const GLOW = TONES.yellow.light;
/** Shade keeps the colour of what it falls on, or it looks like dust. */
const shadeOf = ({ deep }: Ramp): string => mix(deep, '#4a0f5c', 0.42);

type Stop = readonly [offset: number, opacity: number];
const stops = (colour: string, list: readonly Stop[]): Svg =>
  list.map(([offset, opacity]) => `<stop offset="${offset}" stop-color="${colour}" stop-opacity="${opacity}"/>`).join('');

/** A colour that comes and goes from one line to another; `way` is where it runs. */
export const wash = (
  x: number,
  y: number,
  w: number,
  h: number,
  colour: string,
  list: readonly Stop[],
  way: 'down' | 'right' | 'left' = 'down',
): Svg => {
  const id = `wash-${hash(colour + way + list.join()).toString(36)}`;
  const line = { down: 'x2="0" y2="1"', right: '', left: 'x1="1" x2="0"' }[way];
  return `<linearGradient id="${id}" ${line}>${stops(colour, list)}</linearGradient>${box(x, y, w, h, `url(#${id})`)}`;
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

/** Both ends of a place lie in the shade. */
const ends = (w: number, y: number, h: number, colour: string, by: number): Svg => {
  const list: Stop[] = [
    [0, by],
    [1, 0],
  ];
  return wash(0, y, 190, h, colour, list, 'right') + wash(w - 190, y, 190, h, colour, list, 'left');
};

const each = (w: number, draw: (x: number) => Svg): Svg =>
  times(Math.max(1, Math.round(w / STAGE.w)), (i) => draw((i + 0.5) * (w / Math.max(1, Math.round(w / STAGE.w)))));

/** Over a wall: its pattern steps back, and the ceiling is dim. */
export const wallAir = (c: Ramp, w: number): Svg => {
  const shade = shadeOf(c);
  return (
    wash(0, 160, w, floor - 160, HAZE, [
      [0, 0.1],
      [0.5, 0.34],
      [1, 0.26],
    ]) +
    each(w, (x) => patch(x, 520, 420, 340, GLOW, 0.3)) +
    wash(0, top, w, 660, shade, [
      [0, 0.5],
      [0.55, 0.32],
      [1, 0],
    ]) +
    ends(w, top, floor - top, shade, 0.26)
  );
};

/** Over a floor: it is lit where people stand, and dark at the front. */
export const floorAir = (c: Ramp, w: number, from = floor): Svg => {
  const shade = shadeOf(c);
  return (
    wash(0, from, w, 76, shade, [
      [0, 0.5],
      [0.3, 0.24],
      [1, 0],
    ]) +
    each(w, (x) => patch(x, 920, 430, 190, GLOW, 0.55)) +
    ends(w, from, bottom - from, shade, 0.24) +
    wash(0, 930, w, bottom - 930, shade, [
      [0, 0],
      [0.32, 0.5],
      [1, 0.7],
    ])
  );
};

/** Over open country: mist at the horizon, sun on the middle, and shade close to the viewer, in the colour of the ground. */
export const openAir = (c: Ramp, w: number, light: Light, horizon: number): Svg => {
  const shade = shadeOf(c);
  const { sky, beam } = LIGHTS[light];
  return (
    glow(
      wash(0, horizon - 190, w, 400, sky[2], [
        [0, 0],
        [0.5, 0.62],
        [1, 0],
      ]) + each(w, (x) => patch(x, Math.max(910, horizon + 160), 460, 200, beam[0], beam[1] * 0.9)),
    ) +
    wash(0, Math.max(960, horizon + 60), w, bottom - 960, shade, [
      [0, 0],
      [0.3, 0.42],
      [1, 0.7],
    ])
  );
};
