import { Thing } from 'art/components/Thing';
import type { Tone } from 'art/palette';
import { game } from 'engine';
import { LevelCtrl_CounterRunner } from 'kits/runner/CounterRunner';
import type { Side } from 'kits/runner/GatePlate';
import { LevelFallItem } from 'kits/runner/LevelFallItem';
import type { Player } from './Player';

export interface Drive {
  /** Names of what is to be caught; all else is dodged. */
  readonly catches: readonly string[];
  /** The colour of the gates to take (where none has it, the one that is not red), or a side for each plate; null is the middle. */
  readonly gates: Tone | readonly (Side | null)[];
  /** So many of what could be caught are missed first. */
  readonly misses?: number;
  readonly until: () => unknown;
  /** Seconds. */
  readonly within?: number;
}

/** Canvas units that a thumb moves in a step. */
const QUICK = 40;
/** Seconds before something counts. */
const NEAR = 0.4;
const ASIDE = { left: -150, right: 150 } as const;

/** Nobody steers through what he dodges. */
const isInTheWay = ({ lane, y, fall }: LevelFallItem, from: number, to: number): boolean =>
  y < fall.triggey1 + NEAR * fall.speed && (from - lane) * (to - lane) < 0;

/** What comes next, the nearest first. */
const coming = (level: Player): LevelFallItem[] =>
  level
    .at('map')
    .all(LevelFallItem)
    .filter((item) => !item.istrigge && item.y >= item.fall.triggey2)
    .sort((a, b) => a.y - b.y);

const gateOf = (level: Player, { gates }: Drive): number => {
  const toneOf = (item: string) => level.at(`map/plate/${item}/frame`).the(Thing).tone;
  const isLeft = toneOf('item1') === gates || (toneOf('item2') !== gates && toneOf('item2') === 'red');
  const { gamestep } = level.at('map').parent?.the(LevelCtrl_CounterRunner) ?? { gamestep: 0 };
  const side = typeof gates === 'string' ? (isLeft ? 'left' : 'right') : gates[gamestep];
  return side ? ASIDE[side] : 0;
};

/** Steers the hero of a runner with a thumb that never lifts: catches some things, dodges the others and takes gates. */
export const drive = async (level: Player, plan: Drive): Promise<void> => {
  const { catches, misses = 0, until, within = 150 } = plan;
  const seen = new Set<LevelFallItem>();
  const isWanted = (item: LevelFallItem): boolean => {
    if (!catches.includes(item.node.name)) return false;
    seen.add(item);
    return [...seen].indexOf(item) >= misses;
  };
  const wish = (): number => {
    const [next, ...later] = coming(level);
    if (!next) return gateOf(level, plan);
    if (isWanted(next)) return next.lane;
    const goal = later.find((item) => item.lane !== next.lane && isWanted(item))?.lane ?? (next.lane ? 0 : ASIDE.left);
    const { x } = level.at('map/role');
    return isInTheWay(next, x, goal) ? (next.lane ? 0 : ASIDE[x < 0 ? 'left' : 'right']) : goal;
  };

  const finger = await level.touch('map/role');
  const end = game.time + within;
  while (!(await until())) {
    if (game.time > end) throw new Error(`Drove for ${within} s, and the end never came`);
    const way = level.at('map').toWorld({ x: wish(), y: 0 }).x - finger.point.x;
    const step = Math.max(-QUICK, Math.min(QUICK, way));
    await finger.moveTo({ x: finger.point.x + step, y: finger.point.y }, { seconds: 1 / 60 });
  }
  await finger.lift();
};
