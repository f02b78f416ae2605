import { picture } from 'art';
import type { Svg } from 'art/svg';
import type { Picture } from 'engine';
import * as clothes from './clothes';
import type { Shape } from './Grid';
import * as kitchen from './kitchen';

/** Where a face sits, and how large it is. */
type Face = readonly [x: number, y: number, scale: number];
export interface Form {
  readonly shape: Shape;
  readonly art: Picture;
  readonly faces: readonly Face[];
}
export interface Piece {
  readonly flat: Form;
  /** Two taps fold it; only what opens again does so any number of times. */
  readonly folded?: Form;
  readonly opens?: boolean;
  /** The same with something in it: it folds once more, and stays so. */
  readonly full?: { readonly flat: Form; readonly folded: Form };
  /** What it goes into, or becomes something new with. */
  readonly partner?: number;
  readonly makes?: number;
  /** Its place on the table, and its size there. */
  readonly at: readonly [x: number, y: number, scale: number];
}

const form = (shape: Shape, art: Svg, ...faces: readonly Face[]): Form => ({ shape, art: picture(art), faces });
const [WIDE, TALL, SINGLE, SQUARE] = [
  ['110', '000', '000'],
  ['100', '100', '000'],
  ['100', '000', '000'],
  ['110', '110', '000'],
] as const satisfies readonly Shape[];

const QUILT: Shape = ['111', '111', '000'];
const HALF: Shape = ['011', '011', '000'];

/** By case and number. */
export const CatBlockConfig: readonly (readonly Piece[])[] = [
  [
    {
      flat: form(QUILT, clothes.quilt, [12, -4, 1.5]),
      folded: form(HALF, clothes.quiltFolded, [6, 2, 1.4]),
      opens: true,
      full: {
        flat: form(QUILT, clothes.quiltFull, [12, -4, 1.5]),
        folded: form(HALF, clothes.quiltFoldedFull, [6, 2, 1.4]),
      },
      at: [-108, -150, 0.69],
    },
    { flat: form(TALL, clothes.johns, [0, 34, 0.9]), folded: form(SINGLE, clothes.johnsFolded, [0, 6, 0.9]), partner: 0, at: [94, -147, 0.66] },
    { flat: form(['001', '001', '000'], clothes.thermos, [0, 26, 0.9]), at: [196, -150, 0.69] },
  ],
  [
    { flat: form(WIDE, kitchen.dough, [-34, 28, 0.6], [34, -24, 0.6]), partner: 1, makes: 7, at: [78, -123, 0.62] },
    { flat: form(TALL, kitchen.chives, [0, -28, 0.74]), partner: 0, makes: 7, at: [-40, -161, 0.62] },
    { flat: form(['111', '111', '111'], kitchen.cabbage, [0, -60, 1.8]), partner: 3, makes: 8, at: [-196, -236, 0.59] },
    { flat: form(SINGLE, kitchen.salt, [0, -26, 0.62]), partner: 2, makes: 8, at: [196, -123, 0.62] },
    { flat: form(WIDE, kitchen.eggs, [-58, 0, 0.8], [58, 0, 0.8]), partner: 5, makes: 9, at: [156, -200, 0.62] },
    { flat: form(TALL, kitchen.tea, [0, -44, 0.8]), partner: 4, makes: 9, at: [274, -161, 0.62] },
    { flat: form(WIDE, kitchen.blanket), at: [130, -288, 0.82] },
    { flat: form(SQUARE, kitchen.steamer, [0, -44, 1.2]), at: [0, -161, 0.62] },
    { flat: form(SQUARE, kitchen.jar, [0, 2, 1.2]), at: [-196, -230, 0.7] },
    { flat: form(WIDE, kitchen.teaEggs, [-58, -2, 0.8], [58, -2, 0.8]), at: [156, -200, 0.62] },
  ],
];
