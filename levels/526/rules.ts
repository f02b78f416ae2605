import { itemData } from './buildings';

/** From these totals on she feels worse. */
const THRESHOLDS = [2400, 12000, 16800, 24000, 120000, 240000, 360000];
/** The last one is more than anybody can bear. */
export const FULL = 360000;
export const stageOf = (total: number): number => THRESHOLDS.filter((from) => total >= from).length;

/** Where a building goes that is only dropped on her: the first free place; then the cheap one takes that of the dearest, and any other that of the cheapest. */
export const slotFor = (values: readonly number[], value: number): number => {
  const [low, high] = [Math.min(...values), Math.max(...values)];
  return values.indexOf(value <= low ? high : low);
};

const LOCKED = 6;
const usual = (): boolean[] => itemData.map((_, i) => i < LOCKED);
const read = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
};
/** What the player has unlocked; anything but one boolean for each building counts as nothing. */
export const unlocksIn = (text: string): boolean[] => {
  const stored = read(text);
  const isSound = Array.isArray(stored) && stored.length === itemData.length && stored.every((one) => typeof one === 'boolean');
  return usual().map((isFree, i) => isFree || (isSound && stored[i] === true));
};
