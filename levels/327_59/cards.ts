/** What the computer knows of each: three words that he can't bear. */
import { picture } from 'art';
import { ROLE, TONES } from 'art/palette';
import { person } from 'art/people';
import { type PropName, prop } from 'art/props';
import { at, box, clip, type Svg } from 'art/svg';
import { lettering, write } from 'art/text';
import { disguises } from './disguises';

const { red, sky, sand, yellow } = TONES;
type Sore = readonly [icon: PropName, word: string];

/**
 * The row is the visitor's number, the same one that picks his disguise, his feet and, in the
 * controller, his card. The order has to agree in all of them.
 */
const SORE: readonly (readonly Sore[])[] = [
  [
    ['electric-plug', lettering('家电')],
    ['label', lettering('打折')],
    ['wrench', lettering('保修')],
  ],
  [
    ['cookie', lettering('掉渣')],
    ['basket', lettering('地摊')],
    ['cloud-with-rain', lettering('下雨')],
  ],
  [
    ['tooth', lettering('牙疼')],
    ['tongue', lettering('舔')],
    ['lollipop', lettering('论根卖')],
    ['ant', lettering('蚂蚁')],
  ],
  [
    ['teacup-without-handle', lettering('热茶')],
    ['sun-with-face', lettering('太阳')],
    ['scarf', lettering('捂着')],
  ],
];

/** How far below each photo its feet are: hat and chin have to be on it. */
const FEET = [182, 190, 222, 206];

const card = (who: number, sore: readonly Sore[]): Svg => {
  // The tiles share 520, so three get 173 each and four get 130.
  const apart = 520 / sore.length;
  // Without a disguise for this number the photo stays plain blue.
  const look = disguises[who];
  return (
    box(-290, -220, 580, 440, ROLE.bar, 34) +
    box(-276, -206, 552, 412, ROLE.paper, 24) +
    box(-256, -188, 200, 190, sky.base, 20) +
    (look ? clip(box(-256, -188, 200, 190, sky.base, 20), at(-156, FEET[who] ?? 0, person(look, { grounded: false }), 0.98)) : '') +
    write(110, -134, '一听就炸', { size: 66, fill: red.base }) +
    write(110, -56, '说它，它就急', { size: 34, fill: ROLE.soft }) +
    sore
      .map(([icon, word], i) => {
        // Centres the row on 0: four tiles stand at -195, -65, 65 and 195. Each is 16 narrower
        // than its share, so the outermost end at 252, inside the paper's 276.
        const x = (i - (sore.length - 1) / 2) * apart;
        return at(
          x,
          0,
          box(-apart / 2 + 8, 18, apart - 16, 174, i % 2 ? sand.light : yellow.light, 18) +
            at(0, 76, prop(icon, 92)) +
            write(0, 158, word, { size: sore.length > 3 ? 36 : 42 }),
        );
      })
      .join('')
  );
};
/**
 * Drawn once, when the module is loaded; the controller only swaps the finished pictures on the
 * computer and in the popup.
 */
export const cards = SORE.map((sore, who) => picture(card(who, sore)));
