import { BottomBar } from 'art/components/ui/BottomBar';
import { colour, TYPE } from 'art/components/ui/caption';
import { live } from 'art/components/ui/live';
import { ROLE } from 'art/palette';
import { box } from 'art/svg';
import { ShowTapOnRect } from 'behaviours/ShowTapOnRect';
import { Label, type Markup, nodeMarkup, textWidth } from 'engine';
import { Floor } from 'panel/Floor';
import { IconScaleCom } from './entities';
import { Slots } from './Slots';

/** The edge of the stage. */
export const FOOT = -632;
const GAP = 10;

/** An empty place for something that is still to be found. */
export const Place = live(
  { w: 160, h: 66 },
  ({ w, h }) => box(-w / 2, -h / 2, w, h, ROLE.barEdge, 20) + box(-w / 2, -h / 2 + 5, w, h - 5, ROLE.barField, 19),
);
export const INK = colour(ROLE.barLight);
/** Of a slot, for its picture. */
const PICTURE = 62;

/** All titles of a bar have letters of one size, and two lines where a single one would be too small to read. */
const lettersOf = (titles: readonly string[], room: number): number => {
  const widest = Math.max(...titles.map((title) => textWidth(title, 1)), 1);
  const inOne = Math.min(TYPE.body, room / widest);
  return inOne >= TYPE.tiny ? inOne : Math.min(TYPE.small, room / Math.ceil(widest / 2));
};

interface Plan {
  name?: string;
  active?: boolean;
  /** What their titles say; without a word the level writes them. */
  titles?: readonly string[];
  /** The number of its first slot, where a level has several bars. */
  first?: number;
  /** Slots in a row. */
  inRow?: number;
  /** How much larger a picture is when it is shown around. */
  shows?: number;
  /** Pictures of what there is to find, in the order of its numbers; each is some 56 high. */
  children?: Markup;
}

/** The bar to which all finds fly, with the slots "icon_1", "icon_2" and so on. It stands at the foot of the screen, and the hint button above it. */
export const FindBar = ({ name = 'findbar', active = true, titles = [], first = 1, inRow = 4, shows = 3, children }: Plan): Markup => {
  const icons = nodeMarkup({}, [], children).children;
  const rows = Math.ceil(icons.length / inRow);
  const [w, h] = [(720 - 2 * 16 - (inRow - 1) * GAP) / inRow, 66];
  const room = w - PICTURE - 4;
  const letters = lettersOf(titles, room);
  const top = FOOT + rows * (h + GAP) + GAP;
  return (
    <node name={name} active={active} width={720} height={2 * (top - FOOT)} y={FOOT}>
      <ShowTapOnRect />
      <Slots />
      <Floor top={top} />
      <BottomBar y={top - FOOT} />
      {icons.map((icon, i) => {
        const [x, y] = [((i % inRow) - (inRow - 1) / 2) * (w + GAP), top - FOOT - GAP - h / 2 - Math.floor(i / inRow) * (h + GAP)];
        const scale = Number(icon.node.scale ?? 1);
        return (
          <node name={`icon_${i + first}`} x={x} y={y}>
            <IconScaleCom icon="./icon" title="./title" blank="./blank" scaleSize={scale * shows} lastSize={scale} />
            <Place w={w} h={h} />
            <Label name="blank" text="?" size={TYPE.heading} color={INK} />
            {{ ...icon, node: { ...icon.node, name: 'icon', x: Number(icon.node.x ?? 0) - w / 2 + PICTURE / 2 + 2 } }}
            <Label name="title" text={titles[i] ?? ''} size={letters} fit="wrap" leading={1.1} width={room + 1} x={PICTURE / 2 - 1} />
          </node>
        );
      })}
    </node>
  );
};
