/** House fronts of a street. */
import { glow, LIGHTS, type Light } from '../light';
import { mix, TONES, type Tone } from '../palette';
import { prop } from '../props';
import { at, box, dot, line, path, type Svg, times } from '../svg';
import { write } from '../text';
import type { Ground, HousePlan, Roof } from './house-plans';

/**
 * Every height in a front builds on these two numbers: the ground floor takes 330 units and each
 * further floor takes 190 above it. Since the foot is at y = 0, everything in the wall has a
 * negative y.
 */
const GROUND_H = 330;
const FLOOR_H = 190;

/** A door is a thing of its own, which a game may open: where it stands in a front, and how large it is. */
export const doorOf = ({ ground, w, trim }: HousePlan): { x: number; is: 'houseDoor' | 'gate'; tone: Tone; w?: number; h?: number } => {
  // The shop's window ends at w - 136, which leaves the strip on the right for its door at w - 72;
  // the other fronts keep their middle free instead. `as const` keeps `is` as the exact words that
  // the return type asks for.
  const places = {
    shop: { x: w - 72, is: 'houseDoor', w: 84, h: 178 },
    door: { x: w / 2, is: 'houseDoor' },
    gate: { x: w / 2, is: 'gate' },
    columns: { x: w / 2, is: 'houseDoor', w: 104 },
  } as const;
  return { tone: trim, ...places[ground] };
};

/** A house front without its door, from its left corner; its foot is at y = 0. */
export const drawHouse = (plan: HousePlan, light: Light, seed: number): Svg => {
  const { w, floors, ground, roof, sign, icon } = plan;
  const [wall, trim] = [TONES[plan.tone], TONES[plan.trim]];
  const face = mix(wall.light, wall.base, 0.7);
  // One floor gives 330, three give 330 + 2 * 190 = 710. The roofs start from -h, so they move up
  // with the wall.
  const h = GROUND_H + (floors - 1) * FLOOR_H;
  const on = LIGHTS[light].lamps;
  const lampGlass = (art: Svg): Svg => (on ? glow(art) : art);
  const glass = on ? TONES.yellow.light : TONES.sky.base;

  // `x` is the middle of the window and `y` the top of its glass. Frame, glass, glint, bars and
  // sill are stacked in this order, since each covers part of what came before.
  const pane = (x: number, y: number, i: number): Svg => {
    // Since 7 leaves 1 when divided by 3, this picks every third index: with seed 1 the windows 2,
    // 5 and 8 are dark. The flowers below need a remainder of 1 instead (0, 3 and 6), so a dark
    // window never has any. The seed must be a whole number from 0 up.
    const dark = on && (i * 7 + seed) % 3 === 0;
    const pw = 74;
    const fill = box(x - pw / 2, y, pw, 104, dark ? TONES.ink.base : glass, 6);
    return (
      box(x - pw / 2 - 9, y - 9, pw + 18, 122, '#ffffff', 10) +
      (dark ? fill : lampGlass(fill)) +
      path(`M${x - pw / 2} ${y + 80}l50 -80h20l-70 104Z`, '#ffffff', 'opacity=".3"') +
      box(x - 4, y, 8, 104, '#ffffff') +
      box(x - pw / 2, y + 42, pw, 7, '#ffffff') +
      box(x - pw / 2 - 14, y + 110, pw + 28, 12, trim.base, 5) +
      ((i + seed) % 3 === 1
        ? times(4, (k) => dot(x - 30 + k * 20, y + 104, 12, TONES.green.base)) + times(3, (k) => dot(x - 22 + k * 22, y + 99, 6, TONES.pink.base))
        : '')
    );
  };
  // A front 400 wide gets floor(370 / 110) = 3 windows with middles at about 67, 200 and 333.
  // Rounding down gives each at least 110 units, more than the 102 of its sill.
  const perFloor = Math.floor((w - 30) / 110);
  const upper = times(
    floors - 1,
    (f) =>
      times(perFloor, (i) => pane((w / perFloor) * (i + 0.5), -GROUND_H - (f + 1) * FLOOR_H + 46, i + f * 3)) +
      box(0, -GROUND_H - f * FLOOR_H - 8, w, 12, trim.light),
  );

  const awning = (x: number, y: number, wide: number): Svg => {
    // The number of stripes is rounded and their width then adjusted, so they fill the awning
    // exactly: 400 wide gives 9 stripes of about 44.4. Each is 3 units wider at its foot, and its
    // slant grows by 3 from one to the next, so neighbours still meet there.
    const n = Math.round(wide / 44);
    const one = wide / n;
    return (
      times(n, (i) =>
        path(`M${x + i * one} ${y}h${one}l${(i + 1 - n / 2) * 3} 52a${one / 2} 20 0 0 1 ${-one - 3} 0Z`, i % 2 ? '#ffffff' : trim.base),
      ) + box(x - 4, y - 6, wide + 8, 12, trim.dark, 5)
    );
  };
  // The board grows by 52 for each character: a sign of five is 5 * 52 + 60 = 320 wide, centred on
  // the front. Without a sign nothing is drawn.
  const board = (y: number): Svg =>
    sign
      ? lampGlass(
          box(w / 2 - sign.length * 26 - 30, y, sign.length * 52 + 60, 62, trim.dark, 14) +
            box(w / 2 - sign.length * 26 - 24, y + 5, sign.length * 52 + 48, 46, trim.base, 10) +
            write(w / 2, y + 29, sign, { size: 40, fill: '#ffffff', rim: trim.deep, rimWidth: 5 }),
        )
      : '';

  const GROUND: Record<Ground, () => Svg> = {
    shop: () =>
      box(24, -200, w - 160, 168, '#ffffff', 10) +
      lampGlass(box(32, -192, w - 176, 152, on ? glass : TONES.sky.light, 6)) +
      path(`M60 -40l70 -152h30l-70 152Z`, '#ffffff', 'opacity=".5"') +
      (icon ? lampGlass(at(32 + (w - 176) / 2, -104, prop(icon, 110))) : '') +
      box(14, -40, w - 140, 16, trim.dark, 5) +
      awning(10, -252, w - 20) +
      board(-322),
    door: () => times(2, (i) => pane(i ? w - 62 : 62, -204, i + 4)) + (sign ? board(-306) : path(`M${w / 2 - 84} -226h168l18 -30h-204Z`, trim.base)),
    gate: () => times(2, (i) => pane(i ? w - 62 : 62, -204, i)) + board(-314),
    columns: () =>
      [30, 92, w - 92, w - 30]
        .map(
          (x) =>
            box(x - 17, -250, 34, 246, '#ffffff') +
            box(x + 5, -250, 12, 246, wall.dark, 0, 'opacity=".5"') +
            box(x - 24, -262, 48, 16, wall.light, 5) +
            box(x - 24, -16, 48, 16, wall.light, 5),
        )
        .join('') +
      board(-328) +
      box(-10, -6, w + 20, 10, TONES.grey.light, 4),
  };
  const ROOF: Record<Roof, () => Svg> = {
    flat: () =>
      box(-10, -h - 16, w + 20, 26, trim.base, 8) +
      box(-10, -h - 16, w + 20, 8, trim.light, 4) +
      box(w * 0.7, -h - 62, 60, 48, mix(wall.base, wall.dark, 0.4), 4) +
      line(`M${w * 0.2} ${-h - 16}v-60m-22 12h44m-34 16h24`, TONES.grey.dark, 5),
    gable: () =>
      path(`M-18 ${-h + 6}L${w / 2} ${-h - 130}L${w + 18} ${-h + 6}Z`, trim.dark) +
      path(`M26 ${-h}L${w / 2} ${-h - 98}L${w - 26} ${-h}Z`, face) +
      dot(w / 2, -h - 38, 24, '#ffffff') +
      dot(w / 2, -h - 38, 16, glass),
    tiles: () =>
      path(`M-34 ${-h + 14}Q20 ${-h - 14} 50 ${-h - 84}H${w - 50}Q${w - 20} ${-h - 14} ${w + 34} ${-h + 14}Z`, TONES.ink.base) +
      times(w / 30, (i) => line(`M${20 + i * 30 + (i < w / 60 ? 10 : 0)} ${-h + 4}V${-h - 40}`, TONES.ink.dark, 5)) +
      box(40, -h - 96, w - 80, 18, TONES.ink.dark, 8) +
      box(-34, -h + 6, w + 68, 12, trim.base, 6),
    sign: () =>
      box(-8, -h - 14, w + 16, 24, trim.base, 6) +
      (icon ? lampGlass(dot(w / 2, -h - 44, 58, '#ffffff') + dot(w / 2, -h - 44, 49, trim.light) + at(w / 2, -h - 44, prop(icon, 66))) : ''),
  };
  // The roof comes first, so that the wall covers its lower edge; the flat one reaches 10 units
  // below the top of the wall. Shade and plinth follow, and windows and ground floor lie over
  // both.
  return (
    ROOF[roof]() +
    box(0, -h, w, h, face) +
    box(w - 26, -h, 26, h, wall.dark, 0, 'opacity=".18"') +
    box(0, -26, w, 26, mix(wall.base, wall.dark, 0.5)) +
    upper +
    GROUND[ground]()
  );
};
