import { ROLE, TONES } from 'art/palette';
import { picture } from 'art/pictures';
import { box, dot, line, path, type Svg, times } from 'art/svg';

/** Of the open stage; (0, 0) is the middle of its floor's front edge. */
export const STAGE_W = 600;
export const STAGE_H = 460;
const [W, H] = [STAGE_W, STAGE_H];
const FLOOR = 104;
const { red, wood, yellow, violet } = TONES;

/** The hall around the stage: violet wall, and boards that run to a point behind it. */
export const hallFloor = picture(
  box(-364, -6, 728, 700, wood.base) +
    times(9, (i) => path(`M${-660 + i * 165} 694L${-230 + i * 58} 8h5L${-648 + i * 165} 694Z`, wood.dark)) +
    box(-364, -10, 728, 14, wood.light),
);

/** The back wall, the boards, and the light of the big lamp. */
export const stageBack = picture(
  box(-W / 2, -H, W, H, ROLE.inside) +
    times(6, (i) => box(-W / 2 + i * 100, -H, 50, H - FLOOR, violet.deep, 0, 'opacity=".35"')) +
    path(`M${-W / 2} 0V${-FLOOR}H${W / 2}V0Z`, wood.base) +
    times(11, (i) => {
      const x = ((i + 0.5) / 11 - 0.5) * W;
      return path(`M${x} 0L${x * 0.72} ${-FLOOR}h2L${x + 5} 0Z`, wood.dark, 'opacity=".7"');
    }) +
    box(-W / 2, -FLOOR, W, 8, ROLE.shade, 0, 'opacity=".2"'),
);

/** A cone of light from above; (0, 0) is the lamp. */
export const beam = picture(path('M-26 0H26L150 430Q0 480 -150 430Z', yellow.light, 'opacity=".2"'));

/** A scalloped hem across the top. */
const scallops = (): Svg =>
  times(8, (i) => {
    const one = W / 8;
    const x = -W / 2 + i * one;
    return (
      path(`M${x} ${-H}h${one}v40q${-one / 2} 48 ${-one} 0Z`, i % 2 ? red.base : red.dark) +
      line(`M${x + 2} ${-H + 42}q${one / 2 - 2} 46 ${one - 4} 0`, yellow.base, 6)
    );
  });
const post = (x: number): Svg =>
  box(x, -H, 32, H, yellow.base) + box(x, -H, 10, H, yellow.light) + box(x + 26, -H, 6, H, yellow.dark, 0, 'opacity=".6"');

/** What frames the stage, in front of everybody. */
export const stageFront = picture(
  scallops() +
    box(-W / 2 - 32, -H - 30, W + 64, 48, yellow.dark, 14) +
    box(-W / 2 - 32, -H - 34, W + 64, 44, yellow.base, 14) +
    box(-W / 2 - 24, -H - 29, W + 48, 12, yellow.light, 6) +
    post(-W / 2 - 26) +
    post(W / 2 - 6) +
    box(-W / 2 - 60, 20, W + 120, 46, ROLE.shade, 8, 'opacity=".22"') +
    path(`M${-W / 2 - 40} 0H${W / 2 + 40}L${W / 2 + 54} 16H${-W / 2 - 54}Z`, wood.light) +
    box(-W / 2 - 54, 15, W + 108, 44, wood.dark, 5),
);

const bulb = (x: number, y: number): Svg => dot(x, y, 15, yellow.light, 'opacity=".35"') + dot(x, y, 9, yellow.light) + dot(x, y, 5, '#ffffff');
const BULBS = 12;
/** Every other bulb of the frame: two of these take turns. */
export const bulbs = (odd: boolean) =>
  picture(
    times(BULBS, (i) => {
      if ((i % 2 === 1) !== odd) return '';
      const x = ((i + 0.5) / BULBS - 0.5) * (W + 80);
      return bulb(x, 37) + bulb(x * 0.96, -H - 12);
    }),
  );
