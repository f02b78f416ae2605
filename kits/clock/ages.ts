import { colour } from 'art/components/ui/caption';
import { TONES } from 'art/palette';
import { around, type Box, type Clip, clip, Mask, middle, Node, Particles, type Point, playClip, type Spray, tween } from 'engine';

const onTop = { onTop: true } as const;

/** Seconds from one part to the next that sprouts, and until a shell has come off. */
const [NEXT, FALLS] = [0.13, 0.8];
/** A shell breaks into so many pieces across and up. */
const [ACROSS, UP] = [5, 7];

const CRUMBS: Spray = {
  amount: 50,
  life: [0.5, 1.2],
  speed: [40, 240],
  spread: 80,
  pull: -1300,
  size: [10, 34],
  grows: 0.5,
  colors: [TONES.grey.light, TONES.grey.base, TONES.grey.dark].map(colour),
};

/** What is drawn first comes first. */
const inTurn = (next: Node): void => {
  for (const [i, part] of next.children.entries()) {
    part.active = false;
    tween(next)
      .delay(i * NEXT)
      .call(() => void playClip(part, 'popIn'));
  }
};

const piecesOf = ({ x, y, width, height }: Box): Point[][] => {
  const [w, h] = [width / ACROSS, height / UP];
  const piece = (i: number): Point[] => {
    const [left, low] = [x + (i % ACROSS) * w, y + Math.floor(i / ACROSS) * h];
    return [
      { x: left, y: low },
      { x: left + w + 1, y: low },
      { x: left + w + 1, y: low + h + 1 },
      { x: left, y: low + h + 1 },
    ];
  };
  /** From the top, but never a whole row at once. */
  const stays = (i: number): number => 2 * Math.floor(i / ACROSS) + ((i * 7) % 5);
  const all = Array.from({ length: ACROSS * UP }, (_, i) => i);
  return all.sort((a, b) => stays(a) - stays(b)).map(piece);
};

/** Like a shell: what lies behind comes to light bit by bit. */
const breakOff = (old: Node): void => {
  const { parent } = old;
  if (!parent) return;
  old.toFront();
  const world = old.worldBox();
  const { x, y, width, height } = world;
  const pieces = piecesOf(around([old.toLocal({ x, y }), old.toLocal({ x: x + width, y: y + height })]));
  const mask = old.attach(Mask, { by: 'forms' });
  const pass = (k: number): void => {
    mask.clear();
    for (const piece of pieces.slice(0, Math.round((1 - k) * pieces.length))) mask.polygon(piece);
  };
  pass(0);
  tween(old).run(FALLS, pass);
  const crumbs = parent.add(new Node('crumbs'));
  crumbs.position = parent.toLocal(middle(world));
  const unit = Math.abs(parent.worldMatrix().a);
  crumbs.attach(Particles, { of: { ...CRUMBS, area: [width / unit / 2.4, height / unit / 2.4] } });
  tween(crumbs)
    .delay(CRUMBS.life[1])
    .call(() => crumbs.destroy());
};

const shrinks = { scaleY: { 0.22: [0, 'quadIn'] }, active: { 0.22: false } } as const;

/** How time goes by for a thing with the looks "before" and "after", in a `Target`: nothing fades, and each has a way of its own. */
export const AGES = {
  /** Up from its foot, a little too high, and back. */
  grows: clip(
    {
      './before': shrinks,
      './after': { active: { 0.2: true }, scaleX: { 0: 0.3, 0.2: 0.3, 0.7: [1, 'backOut'] }, scaleY: { 0: 0, 0.2: 0, 0.8: [1, 'backOut'] } },
    },
    onTop,
  ),
  /** Its parts shoot up one after the other. */
  sprouts: clip({ './before': shrinks, './after': { active: { 0.2: true }, call: { 0.2: inTurn } } }, onTop),
  /** Runs down into a puddle, and rises from it as something else. */
  melts: clip(
    {
      './before': { scaleX: { 0.6: [1.4, 'quadIn'] }, scaleY: { 0.6: [0.05, 'quadIn'] }, active: { 0.6: false } },
      './after': { active: { 0.6: true }, scaleX: { 0: 1.4, 0.6: 1.4, 1.1: [1, 'backOut'] }, scaleY: { 0: 0, 0.6: 0.05, 1.1: [1, 'backOut'] } },
    },
    onTop,
  ),
  /** A shell breaks, and there it is. */
  crumbles: clip({ './before': { call: { 0: breakOff }, active: { [FALLS]: false } }, './after': { active: { 0: true } } }, onTop),
  /** Turns round like a coin. */
  turns: clip(
    {
      './before': { scaleX: { 0.2: [0, 'sineIn'] }, active: { 0.2: false } },
      './after': { active: { 0.2: true }, scaleX: { 0: 0, 0.2: 0, 0.6: [1, 'backOut'] } },
    },
    onTop,
  ),
} as const satisfies Record<string, Clip>;
