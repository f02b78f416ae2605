/** What one reads when one looks twice. */
import { picture } from 'art';
import { TONES } from 'art/palette';
import { face } from 'art/people';
import { prop } from 'art/props';
import { at, box, cut, dot, line, oval, path, type Svg, times } from 'art/svg';
import { lettering, write } from 'art/text';

const { white, ink, cream, red, pink, yellow, sky, blue, teal, green, grey } = TONES;
const text = (size: number, fill: string = blue.deep) => ({ size, fill }) as const;
/**
 * Stacks a shadow, a cream sheet and a white one that is 8 shorter, so a cream strip shows at the
 * bottom: with h 620 the white ends at 302 and the cream at 310. The contents come last and count
 * from the centre.
 */
const page = (w: number, h: number, more: Svg): Svg =>
  box(-w / 2 + 8, -h / 2 + 10, w, h, ink.deep, 18, 'opacity=".3"') +
  box(-w / 2, -h / 2, w, h, cream.dark, 18) +
  box(-w / 2, -h / 2, w, h - 8, white.light, 18) +
  more;

/**
 * Sixteen rays at 22.5 degrees close the full circle. They turn about (0, -40), the centre of the
 * yellow disc, and start at its radius of 186.
 */
export const label = picture(
  box(-250, -270, 500, 560, sky.dark, 60) +
    box(-250, -276, 500, 552, sky.light, 60) +
    dot(0, -40, 186, yellow.light) +
    times(16, (i) => at(0, -40, path('M-16 -186L0 -226L16 -186Z', yellow.base), 1, i * 22.5)) +
    at(0, -34, cut('M-200 -240H200V170H-200Z', face('mother', 'happy', 268))) +
    at(0, -206, oval(0, 0, 86, 22, 'none', `stroke="${yellow.dark}" stroke-width="14"`)) +
    box(-210, 154, 420, 96, pink.dark, 24) +
    write(0, 202, '原味妈妈', text(78, white.light)),
);
/**
 * The remainder gives the six bars uneven lengths that are the same on each drawing: they start at
 * 40 and end at 58, 95, 88, 81, 74 and 67. The count of 3000 repeats what the mother says for clue
 * 4.
 */
export const recorder = picture(
  box(-200, -290, 400, 590, ink.deep, 44) +
    box(-200, -298, 400, 586, ink.base, 44) +
    box(-164, -258, 328, 240, teal.light, 18) +
    write(0, -182, '爸爸爸爸爸', text(58, ink.deep)) +
    write(0, -86, '第3000遍', text(58, red.dark)) +
    times(6, (i) => line(`M${-110 + i * 44} 40V${58 + ((i * 37) % 44)}`, grey.light, 14)) +
    dot(0, 200, 60, red.dark) +
    dot(0, 194, 58, red.base),
);
/**
 * One row for each of six days; plan sets them 66 apart from -172 to 158 and writes the seventh
 * day separately, since its text differs.
 */
const DAYS = [...lettering('一二三四五六')].map((day) => `${lettering('周')}${day}${lettering('　叫妈妈')}`);
export const plan = picture(
  page(
    480,
    620,
    box(-240, -310, 480, 92, pink.dark, 18) +
      write(0, -264, '宝宝课程表', text(60, white.light)) +
      DAYS.map((day, i) => write(0, -172 + i * 66, day, text(50))).join('') +
      write(0, 238, '周日　复习', text(56, red.dark)),
  ),
);
const heart = (x: number, y: number): Svg => at(x, y, prop('red-heart', 56));
export const sums = picture(
  page(
    500,
    540,
    [lettering('1+1=3'), lettering('2+2=5'), lettering('3+3=7'), lettering('9-9=9')]
      .map((sum, i) => write(-50, -180 + i * 100, sum, text(80)) + heart(140, -180 + i * 100))
      .join('') + write(0, 216, '妈妈代写', text(52, red.dark)),
  ),
);
export const coupon = picture(
  box(-256, -150, 520, 310, ink.deep, 24, 'opacity=".3"') +
    box(-260, -160, 520, 310, yellow.base, 24) +
    box(-240, -140, 480, 270, 'none', 16, `stroke="${red.base}" stroke-width="6" stroke-dasharray="18 12"`) +
    write(0, -62, '不写作业', text(92, red.dark)) +
    write(0, 26, '一天', text(70, red.dark)) +
    write(90, 98, '妈妈签字', text(40)),
);
/**
 * The box is centred on y, so 60 with a height of 260 covers -70 to 190. The tail stays near y +
 * 20 whatever the height. The writing is not moved along: callers give it in the coordinates of
 * the whole drawing, and moving a bubble means moving its texts too.
 */
const bubble = (y: number, h: number, more: Svg): Svg =>
  path(`M-176 ${y + 20}l-26 -8l26 -20Z`, green.light) + box(-180, y - h / 2, 372, h, green.light, 26) + more;
/** The sister knows the way out. */
export const chat = picture(
  box(-260, -370, 520, 750, ink.deep, 60) +
    box(-236, -346, 472, 702, cream.light, 40) +
    box(-236, -346, 472, 108, ink.dark, 40) +
    write(30, -292, '姐姐', text(56, white.light)) +
    at(-100, -292, dot(0, 0, 40, yellow.light) + cut('M-38 -60H38V38H-38Z', face('girl', 'cheeky', 60))) +
    bubble(-152, 110, write(6, -152, '别选！', text(72, red.dark))) +
    bubble(
      60,
      260,
      write(6, -16, '反问他们：', text(56, ink.deep)) +
        write(6, 60, '更爱你', text(64, blue.deep)) +
        write(6, 136, '还是更爱我？', text(58, blue.deep)),
    ) +
    write(0, 268, '收费：两块糖', text(48, red.dark)),
);
