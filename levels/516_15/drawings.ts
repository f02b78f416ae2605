import { picture } from 'art';
import { ROLE, TONES } from 'art/palette';
import { box, dot, line, oval, path, type Svg, times } from 'art/svg';
import { lettering, write } from 'art/text';

const { white, wood, walnut, grey, ink, yellow, red } = TONES;

const bolt = (y: number): Svg =>
  box(-48, y - 13, 36, 26, grey.deep, 6) + box(-62, y - 6, 78, 12, grey.light, 6) + dot(-56, y, 9, yellow.base) + dot(-58, y - 2, 3, white.light);

/** It runs towards us, below the answers. */
export const threshold = picture(path('M-15 -4H15L34 900H-34Z', walnut.dark) + path('M-15 -4H2L6 900H-34Z', walnut.base));

/** The wall between hall and landing, cut open: one sees the edge of the door, and all that keeps it shut. */
export const door = picture(
  oval(0, 0, 60, 12, ROLE.shade, 'opacity=".3"') +
    box(-26, -1500, 52, 1100, white.base) +
    box(-26, -1500, 10, 1100, white.light) +
    box(14, -1500, 12, 1100, white.dark) +
    box(-32, -424, 64, 28, walnut.dark, 4) +
    box(-14, -396, 28, 396, wood.base) +
    box(-14, -396, 8, 396, wood.light) +
    box(7, -396, 7, 396, wood.dark) +
    box(-32, -8, 64, 12, walnut.dark, 4) +
    times(4, (i) => bolt(-340 + i * 78)) +
    box(14, -176, 22, 10, yellow.base, 4) +
    box(28, -180, 10, 30, yellow.dark, 5),
);

/** Nobody has paid for the light on the stairs. */
export const gloom = picture(box(0, -1500, 400, 2400, ink.deep, 0, 'opacity=".38"'));

export const tail = picture(
  path('M0 0C50 10 96 -14 104 -62C108 -92 90 -112 78 -120C80 -92 60 -70 30 -64C8 -58 -8 -30 0 0Z', grey.deep) +
    path('M104 -62C108 -92 90 -112 78 -120C79 -104 74 -92 66 -82Q84 -84 104 -62Z', grey.light),
);

/** What the wolf has eaten, item by item. */
export const bill = picture(
  box(-74, 0, 148, 300, white.dark, 4) +
    box(-74, 0, 140, 300, white.light, 4) +
    write(-4, 34, '饺子账单', { size: 30 }) +
    times(5, (i) => line(`M-58 ${72 + i * 30}h${54 + ((i * 17) % 30)}M22 ${72 + i * 30}h28`, i % 4 ? grey.light : grey.base, 7)) +
    line('M-58 220h108', ink.base, 4) +
    write(-4, 254, '共99个', { size: 36, fill: red.dark }) +
    path('M-74 299l14 14 14 -14 14 14 14 -14 14 14 14 -14 14 14 14 -14 14 14 14 -14Z', white.light),
);

/** A torch held to the right, and its beam. */
export const beam = picture(
  path('M0 -14L520 -330V330L0 14Z', yellow.light, 'opacity=".3"') +
    path('M0 -9L520 -220V220L0 9Z', white.light, 'opacity=".3"') +
    box(-66, -9, 48, 18, grey.deep, 6) +
    path('M-24 -9L0 -17V17L-24 9Z', grey.dark) +
    box(-4, -17, 8, 34, yellow.light, 4),
);

/** One of ten forms, half filled in. */
export const form = picture(
  path('M-58 -8L-44 -44H50L62 -8Z', white.light) +
    line('M-36 -34H16M-40 -25H40M-44 -16H-6', grey.base, 4) +
    line('M-2 -17l6 -4 4 5 8 -5', red.dark, 3),
);

/** Whoever he was at this door; the tenth is himself. */
export const names = ['邻居', '快递', '水管', '奶奶', '大奖', '同事', '老师', '豆豆', '兔子'] as const;
lettering('邻居快递水管奶奶大奖同事老师豆豆兔子');
/** A form to fill in for each of them. */
export const sheet = (name: string) =>
  picture(
    box(-40, -48, 82, 100, ink.deep, 4, 'opacity=".3"') +
      box(-42, -50, 82, 98, white.light, 4) +
      write(-1, -26, name, { size: 32, fill: red.dark }) +
      times(3, (i) => line(`M-30 ${2 + i * 16}h${58 - i * 12}`, grey.base, 5)) +
      dot(-1, -50, 6, yellow.dark),
  );
