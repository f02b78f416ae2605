/*
 * Draws 35 people once, when loaded, and walks them around the planet. The level wakes them in
 * order, up to number 5 times her stage, so the one with the flag is there first. A woken walker
 * then moves by itself with each update.
 */
import { picture } from 'art';
import { extra } from 'art/crowd';
import { CLOTH, TONES } from 'art/palette';
import { face } from 'art/people';
import { at, box, dot, line, path, type Svg } from 'art/svg';
import { write } from 'art/text';
import { Component, type Picture, type Point } from 'engine';

const { ink, red, yellow, violet, walnut, sky, teal, grey } = TONES;

const flag: Svg =
  line('M17 -2V-44', grey.deep, 3) + path('M17 -44H50V-26H17Z', red.base) + write(33, -35, '猫景房', { size: 10, fill: yellow.light });
const helmet: Svg = path('M-15 -35Q-15 -52 0 -52Q15 -52 15 -35Z', yellow.base) + box(-18, -38, 36, 5, yellow.dark, 2);
/** What they bring: first suitcases, later umbrellas, and in the end fish for sale. */
const luggage = (i: number): Svg => {
  if (i < 6) return box(9, -12, 14, 12, [walnut.base, teal.base, violet.base][i % 3] ?? '', 3) + line('M13 -12v-4h6v4', ink.dark, 2);
  // Of 6 to 24, only the odd ones carry an umbrella; the others come with empty hands.
  if (i < 25) return i % 2 ? line('M14 -4V-46', grey.deep, 3) + path('M-4 -44Q14 -66 32 -44Z', [sky.dark, red.base, violet.base][i % 3] ?? '') : '';
  return (
    box(10, -14, 22, 10, grey.base, 2) + dot(14, -2, 3, ink.dark) + dot(28, -2, 3, ink.dark) + path('M12 -16Q20 -26 28 -16ZM28 -16l6 -5v8Z', sky.base)
  );
};
const CLOTHES = [CLOTH.red, CLOTH.teal, CLOTH.amber, CLOTH.lilac, CLOTH.green, CLOTH.pink];
/**
 * Number 0 is the builder. For the rest, faces repeat after 11 and clothes after 6, so the same
 * two meet again only after 66, more than there are.
 */
const walker = (i: number): Picture =>
  picture(
    line('M-5 -8V0M5 -8V0', ink.dark, 5) +
      box(-9, -20, 18, 15, i ? (CLOTHES[i % CLOTHES.length] ?? '') : CLOTH.navy, 6) +
      at(0, -33, face(i ? extra((i % 11) * 7 + 3) : 'boss', i % 3 ? 'happy' : 'laughing', 30)) +
      (i ? luggage(i) : helmet + flag),
  );
export const walkers = Array.from({ length: 35 }, (_, i) => walker(i));

/** Walks round and round on her, head up wherever that is. */
export class lv526_people extends Component {
  circleCenter: Point = { x: 0, y: 0 };
  circleRadius = 198;
  radian = 0;
  ismove = false;

  override update(seconds: number): void {
    if (this.ismove) this.circleMove(seconds);
  }
  private circleMove(seconds: number): void {
    // Less means clockwise. At 0.25 a second, one round takes about 25 seconds.
    this.radian -= 0.25 * seconds;
    const { x, y } = this.circleCenter;
    const [right, up] = [this.circleRadius * Math.cos(this.radian), this.circleRadius * Math.sin(this.radian)];
    // At the top the angle is 0, on the far right -90, so the feet point to the middle.
    Object.assign(this.node, { x: x + right, y: y + up, angle: (-Math.atan2(right, up) * 180) / Math.PI });
  }
}
