/*
 * Builds one cell of the level list from drawings made once, when the module loads, with nodes
 * laid over them. State, isNew and isSoon only decide which children are active: each child is
 * there from the start, so a change of progress can switch it by name. Drawings count y downwards
 * and nodes count it upwards, which is why ICON_Y is negated inside the drawings but not on the
 * nodes.
 */
import { ICON } from 'art/iconFrame';
import { ROLE, TONES, type Tone } from 'art/palette';
import { at, box, clip, dot, path, type Svg, times } from 'art/svg';
import { Label, type Markup, type NodeFields, type Picture, Sprite } from 'engine';
import { INK, print, TYPE } from './caption';
import { Drawn } from './Drawn';
import { glyph } from './glyphs';

/**
 * Drawings and nodes both measure from these two. The number's tag is 76 wide from -154, so its
 * middle is -116, which is where the label "no" stands with -W / 2 + 42.
 */
const W = 316;
const H = 352;
/** Where the middle of the level's picture lies. */
const ICON_Y = 36;

const window = (art: Svg): Svg => clip(box(-ICON.w / 2, -ICON.h / 2, ICON.w, ICON.h, '#fff', ICON.round), art);
/**
 * Clips first and moves afterwards, so the art is drawn around the middle of the picture, not that
 * of the card.
 */
const hole = (art: Svg): Svg => at(0, -ICON_Y, window(art));

/** The curtain is down while there is no picture yet. */
const curtain = (): Svg => {
  const { w, h } = ICON;
  const [x, y] = [-w / 2, -h / 2];
  // Has to match the twelve rounds below. Of each fold the first 0.42 is dark and the part from
  // 0.66 to 0.82 is light; the rest stays plain red.
  const fold = w / 12;
  return (
    box(x, y, w, h, TONES.red.base) +
    times(
      12,
      (i) =>
        box(x + i * fold, y, fold * 0.42, h, TONES.red.dark, 0, 'opacity=".6"') +
        box(x + (i + 0.66) * fold, y, fold * 0.16, h, TONES.red.light, 0, 'opacity=".5"'),
    ) +
    dot(0, 10, 104, TONES.yellow.light, 'opacity=".2"') +
    box(x, h / 2 - 34, w, 10, TONES.yellow.base) +
    box(x, h / 2 - 18, w, 18, TONES.wood.base) +
    times(6, (i) => path(`M${x + i * (w / 6)} ${y}h${w / 6}v20q${-w / 12} 30 ${-w / 6} 0Z`, i % 2 ? TONES.red.base : TONES.red.dark)) +
    times(6, (i) => path(`M${x + i * (w / 6)} ${y + 18}q${w / 12} 30 ${w / 6} 0v7q${-w / 12} 30 ${-w / 6} 0Z`, TONES.yellow.base))
  );
};
/** Stands in for a level's picture; (0, 0) is its middle. */
export const curtainDown = window(curtain());
const card = (): Svg =>
  box(-W / 2, -H / 2 + 16, W, H, ROLE.shade, 34, 'opacity=".25"') + box(-W / 2, -H / 2, W, H, ROLE.paper, 34) + at(0, -ICON_Y, curtainDown);

/**
 * Gives path data instead of a finished shape, so that two outlines can be joined in one path. The
 * radius may be at most half the shorter side, else the straight edges run backwards.
 */
const rounded = (x: number, y: number, w: number, h: number, r: number): string =>
  `M${x + r} ${y}h${w - 2 * r}q${r} 0 ${r} ${r}v${h - 2 * r}q0 ${r} ${-r} ${r}h${2 * r - w}q${-r} 0 ${-r} ${-r}v${2 * r - h}q0 ${-r} ${r} ${-r}Z`;

/** The edge around a cell, with the tag for its number. */
const frame = (tone: Tone): Svg => {
  const c = TONES[tone];
  // Both outlines run the same way round, so only the even-odd rule makes this one a hole. It
  // leaves an edge 5 wide at the sides and 4 at top and bottom.
  const inside = rounded(-W / 2 + 5, -H / 2 + 4, W - 10, H - 8, 27);
  return (
    path(rounded(-W / 2, -H / 2 + 9, W, H, 30) + inside, c.dark, 'fill-rule="evenodd"') +
    path(rounded(-W / 2, -H / 2, W, H, 30) + inside, c.base, 'fill-rule="evenodd"') +
    box(-W / 2 + 4, -H / 2 + 7, 76, 60, c.dark, 22) +
    box(-W / 2 + 4, -H / 2 + 2, 76, 60, c.base, 22)
  );
};
/**
 * Brings a whole green frame, tag included, which covers the violet one instead of replacing it.
 */
const passed = (): Svg => frame('green') + at(112, 50, dot(0, 5, 33, TONES.green.dark) + dot(0, 0, 33, TONES.green.base) + glyph('tick', 50));
/**
 * The box is as big as the card, but the hole cuts it to the picture's round corners. The lock is
 * drawn outside the hole and isn't clipped.
 */
const locked = (): Svg =>
  hole(box(-W / 2, -H / 2, W, H, ROLE.inside, 0, 'opacity=".66"')) +
  at(0, -ICON_Y, dot(0, 5, 47, TONES.violet.deep) + dot(0, 0, 47, TONES.violet.base) + at(0, -2, glyph('lock', 56)));
const fresh = (): Svg =>
  box(-46, -20, 92, 52, TONES.red.dark, 18) +
  box(-46, -26, 92, 52, TONES.red.base, 18) +
  print(0, 0, '新!', { size: 30, fill: '#ffffff', rim: TONES.red.deep, rimWidth: 5 });
const soon = (): Svg =>
  box(-66, -22, 132, 50, TONES.yellow.dark, 14) + box(-66, -27, 132, 50, TONES.yellow.light, 14) + print(0, -2, '排练中', { size: TYPE.small });

/**
 * Shared by all cells, so nothing in here may depend on a single level.
 */
const ART = {
  card: card(),
  soon: soon(),
  locked: locked(),
  open: frame('violet'),
  closed: frame('grey'),
  passed: passed(),
  fresh: fresh(),
} as const;

interface Plan extends Omit<NodeFields, 'width' | 'height'> {
  no: number;
  title: string;
  /**
   * Without it the curtain on the card stays in view.
   */
  picture?: Picture;
  state?: 'open' | 'passed' | 'locked';
  isNew?: boolean;
  /** Nobody can play it yet. */
  isSoon?: boolean;
  children?: Markup;
}

/**
 * A level on the level list. What changes with the player's progress is a child of its own: the picture "icon", the marks "guo" (passed),
 * "shadow" and "kuang" (locked), the tag "new", the sign "soon" and the title "id".
 */
export const LevelCell = ({ no, title, picture, state = 'open', isNew = false, isSoon = false, children, ...node }: Plan): Markup => (
  <Drawn {...node} art={ART.card}>
    <Sprite name="icon" y={ICON_Y} keepsSize width={ICON.w + 2} height={ICON.h + 2} picture={picture} />
    <Drawn name="soon" y={ICON_Y} art={ART.soon} active={isSoon} />
    <Drawn name="shadow" art={ART.locked} active={state === 'locked'} />
    <Drawn name="frame" art={ART.open} />
    <Drawn name="kuang" art={ART.closed} active={state === 'locked'} />
    <Drawn name="guo" art={ART.passed} active={state === 'passed'} />
    <Label name="no" text={`${no}`} x={-W / 2 + 42} y={H / 2 - 32} size={TYPE.body} outline={INK} outlineWidth={2.5} />
    <Label name="id" text={title} y={-H / 2 + 44} width={W - 40} height={50} fit="shrink" size={TYPE.body} color={INK} />
    <Drawn name="new" x={W / 2 - 30} y={H / 2 - 22} angle={-8} art={ART.fresh} active={isNew} />
    {children}
  </Drawn>
);
