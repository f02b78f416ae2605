import { Label, type Node, stopTweens, tween } from 'engine';

const UNITS = ' abcdefghijklmnopqrstuvwxyz';

/** A number with the letter of its size: 12345 is 1.234a. What is left over is cut off. */
export const number2Str = (value: number, units = UNITS, digits = 3, scale = 10000): string => {
  let n = 0;
  while (value >= scale ** (n + 1)) n++;
  const mantissa = (value / scale ** n).toFixed(digits + 1).slice(0, -1);
  return mantissa.replace(/\.?0*$/, '') + (units[n % units.length] ?? '');
};

/** Counts a label up from what it shows, and settles at the end. */
export const numberAddAnim = (node: Node, target: number, { duration = 0.5, units = UNITS, fixNum = 4 } = {}): Promise<void> => {
  const label = node.the(Label);
  const shown = Number([...label.text].filter((letter) => !units.includes(letter)).join('')) || 0;
  stopTweens(node);
  return tween(node).run(duration, (k) => {
    label.text = number2Str(shown + (target - shown) * k, units, fixNum);
  }).done;
};
