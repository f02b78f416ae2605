/** Rooms from a few words. */
import { glow, LIGHTS, type Light } from '../light';
import { type Ramp, TONES, type Tone } from '../palette';
import { STAGE } from '../stage';
import { box, clip, path, type Svg } from '../svg';
import type { LookOf } from '../things';
import type { View } from '../things/windows';
import { acrossAll, endsAir, floorAir, runs, wallAir } from './air';
import { drawCarpet, drawFloor, type Floor, RAISED } from './floors';
import { compose, type Item, type Place } from './place';
import { drawWall, drawWear, type Wall, type Wear } from './walls';

/** A part of a long wall; the last one runs to the end. */
export interface WallPart {
  is: Wall;
  tone?: Tone;
  wear?: Wear;
  w?: number;
}

export interface WindowPlan {
  x: number;
  y?: number;
  w?: number;
  h?: number;
  look?: LookOf<'window'>;
  view?: View;
  /** Colour of the curtain; none without it. */
  curtain?: Tone;
  drawn?: LookOf<'curtain'>;
}
type DoorName = 'door' | 'doubleDoor' | 'palaceDoor' | 'ironDoor' | 'lift';
export type DoorPlan = { [N in DoorName]: { x: number; is?: N; look?: LookOf<N>; tone?: Tone } }[DoorName];

export interface RoomPlan {
  wall: Wall | readonly WallPart[];
  tone?: Tone;
  wear?: Wear;
  floor: Floor;
  floorTone?: Tone;
  /** Boards have a carpet in the middle, unless this is null or a rug lies there. */
  carpet?: Tone | null;
  window?: WindowPlan | readonly WindowPlan[];
  door?: DoorPlan | readonly DoorPlan[];
  light?: Light;
  w?: number;
  /** By how much it lies higher on the screen: light and carpet stay in the middle of that. */
  raised?: number;
  furniture?: readonly Item[];
}

const WALL_TONE: Record<Wall, Tone> = {
  plain: 'mint',
  stripes: 'cream',
  wallpaper: 'pink',
  tiles: 'sky',
  bricks: 'coral',
  panels: 'walnut',
  lattice: 'red',
  carriage: 'sky',
};
/** It answers the colour of the wall. */
const CARPET: Partial<Record<Tone, Tone>> = { cream: 'coral', mint: 'coral', pink: 'violet', sky: 'violet', coral: 'cream' };
const FLOOR_TONE: Record<Floor, Tone> = { planks: 'wood', tiles: 'mint', carpet: 'teal', stone: 'grey', rubber: 'grey' };
const list = <T>(one: T | readonly T[] | undefined): readonly T[] =>
  one === undefined ? [] : Array.isArray(one) ? (one as readonly T[]) : [one as T];

const toneOf = (part?: WallPart): Ramp => TONES[part?.tone ?? WALL_TONE[part?.is ?? 'plain']];

/** A long wall is made of parts, each with its own pattern, so that it never looks repeated. */
const wallArt = (parts: readonly WallPart[], w: number): Svg => {
  let x = 0;
  return parts
    .map((part) => {
      const wide = part.w ?? w - x;
      const c = toneOf(part);
      const art = `<g transform="translate(${x} 0)">${clip(box(0, STAGE.top, wide, STAGE.floor - STAGE.top, '#fff'), drawWall(part.is, c, wide) + drawWear(part.wear ?? 'none', c, wide) + wallAir(c, wide))}${x ? box(-13, STAGE.top, 26, STAGE.floor - STAGE.top, '#ffffff') + box(7, STAGE.top, 6, STAGE.floor - STAGE.top, c.base, 0, 'opacity=".6"') : ''}</g>`;
      x += wide;
      return art;
    })
    .join('');
};

const windowItems = (plan: WindowPlan): Item[] => {
  const { x, y = 400, w = 200, h = 240 } = plan;
  return [
    { is: 'outlook', x, y, w, h, look: plan.view ?? 'garden', name: 'view' },
    { is: 'window', x, y, w, h, look: plan.look ?? 'closed', name: 'window' },
    ...(plan.curtain
      ? [
          {
            is: 'curtain' as const,
            x,
            y: y - h / 2 - 30,
            w: w + 100,
            h: h + 86,
            tone: plan.curtain,
            look: plan.drawn ?? ('open' as const),
            name: 'curtain',
          },
        ]
      : []),
  ];
};

/** What falls through a window: a leaning patch on the floor that fades, over the rug and under everything that stands. */
const beam = ({ x, w = 200, look, drawn }: WindowPlan, light: Light): Item[] => {
  if (drawn === 'closed' || look === 'boarded') return [];
  const [colour, by] = LIGHTS[light].beam;
  const pane = (x1: number, x2: number, y1: number, y2: number): string => {
    const edge = (px: number, y: number): string => `${px * w * (1.15 + y / 700) + y * 0.62} ${y}`;
    return `M${edge(x1, y1)}L${edge(x2, y1)}L${edge(x2, y2)}L${edge(x1, y2)}Z`;
  };
  const panes = pane(-0.5, -0.04, 60, 160) + pane(0.04, 0.5, 60, 160) + pane(-0.5, -0.04, 178, 330) + pane(0.04, 0.5, 178, 330);
  const fading = runs('beam', colour, [
    [0, by * 1.5],
    [1, by * 0.25],
  ]);
  return [{ art: glow(`<g transform="translate(0 -2)">${fading}${path(panes, 'url(#beam)')}</g>`), x, y: STAGE.floor + 2, name: 'beam' }];
};

export const room = (plan: RoomPlan): Place => {
  const { w = STAGE.w, light = 'day' } = plan;
  const raised = Math.min(RAISED, Math.max(0, plan.raised ?? 0));
  const parts: readonly WallPart[] =
    typeof plan.wall === 'string' ? [{ is: plan.wall, ...(plan.tone && { tone: plan.tone }), ...(plan.wear && { wear: plan.wear }) }] : plan.wall;
  const windows = list(plan.window);
  const ground = TONES[plan.floorTone ?? FLOOR_TONE[plan.floor]];
  const tone = TONES[plan.carpet ?? CARPET[parts[0]?.tone ?? WALL_TONE[parts[0]?.is ?? 'plain']] ?? 'red'];
  const isBare = plan.floor !== 'planks' || plan.carpet === null || plan.furniture?.some((item) => 'is' in item && item.is === 'rug');
  const back =
    wallArt(parts, w) +
    drawFloor(plan.floor, ground, w) +
    floorAir(ground, w, raised) +
    // No carpet lies on another one.
    (isBare ? '' : acrossAll(w, (x) => drawCarpet(tone, x, raised), Math.floor(w / STAGE.w))) +
    endsAir(toneOf(parts[0]), toneOf(parts.at(-1)), w, STAGE.top, STAGE.floor) +
    endsAir(ground, ground, w, STAGE.floor, STAGE.bottom + raised);
  const doors = list(plan.door).map((one) => ({ ...one, is: one.is ?? 'door' }) as Item);
  const items = [...windows.flatMap((one) => [...windowItems(one), ...beam(one, light)]), ...doors, ...(plan.furniture ?? [])];
  return compose(w, light, back, items, STAGE.floor, raised);
};
