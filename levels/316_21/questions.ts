/*
 * Lists what is asked, what can be answered and what is said then, as data that the controller's
 * `ask` works through by number.
 */
import type { Line } from 'kits/story/lines';
import type { Part } from './clothes';
import { lines } from './lines';

type Said = readonly (readonly [who: 'ghost' | 'me', line: Line])[];
/**
 * Both places of a pair mean the same answer throughout: 0 is the left picture, 1 the right one.
 */
interface Question {
  readonly asks: Said;
  readonly labels: readonly [string, string];
  /** What each answer puts on her. */
  readonly wears?: { readonly part: Part; readonly names: readonly [string, string] };
  /**
   * After a losing answer `ask` leaves these words out, and the controller passes them to `slap`
   * for questions 3 and 4.
   */
  readonly answers: readonly [Said, Said];
}
const ghost = (...all: readonly Line[]): Said => all.map((line) => ['ghost', line]);

/**
 * The order is fixed by the controller: 0 and 1 are put on behind his hands, and 2 is compared
 * with 0.
 */
export const QUESTIONS: readonly Question[] = [
  {
    asks: ghost(lines.job, lines.boo, lines.dress),
    labels: ['蓝裙子', '格子裙'],
    wears: { part: 'inner', names: ['blue', 'jk'] },
    answers: [[...ghost(lines.blueDress), ['me', lines.gasps]], ghost(lines.checkedDress)],
  },
  {
    asks: ghost(lines.stockings),
    labels: ['白袜子', '黑袜子'],
    wears: { part: 'stockings', names: ['white', 'black'] },
    answers: [ghost(lines.white), ghost(lines.black)],
  },
  {
    asks: ghost(lines.coat),
    labels: ['蓝外套', '格子外套'],
    wears: { part: 'outer', names: ['blue', 'jk'] },
    answers: [ghost(lines.blueCoat), ghost(lines.checkedCoat)],
  },
  {
    asks: ghost(lines.change),
    labels: ['换', '不换'],
    answers: [ghost(lines.again), [['me', lines.keep], ...ghost(lines.sweet)]],
  },
  {
    asks: ghost(lines.work),
    labels: ['去', '不去'],
    answers: [
      [['me', lines.goes], ...ghost(lines.behind)],
      [['me', lines.refuses], ...ghost(lines.afraid)],
    ],
  },
];
