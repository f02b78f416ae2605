import { BottomBar } from 'art/components/ui/BottomBar';
import { TYPE } from 'art/components/ui/caption';
import { ShowTapOnRect } from 'behaviours/ShowTapOnRect';
import { Label, type Markup, nodeMarkup, textWidth } from 'engine';
import { Floor } from 'panel/Floor';
import { IconScaleCom } from './entities';
import { FOOT, INK, Place } from './FindBar';
import { Slots } from './Slots';

/** Slots that are seen at once, and how far the row goes to show the next ones. */
export const [IN_SIGHT, PAGE] = [5, 664];
const STEP = PAGE / IN_SIGHT;
const [W, H, GAP] = [STEP - 10, 118, 10];

interface Plan {
  titles: readonly string[];
  /** How much larger a picture is when it sets out. */
  shows?: number;
  /** Pictures of what there is to find, in the order of its numbers; each is some 64 high. */
  children?: Markup;
}

/** Large slots in a single row, "findbar/row", which is longer than the screen is wide. A level turns it: `{ who: 'row', to: { x: -PAGE } }`. */
export const FindRow = ({ titles, shows = 3, children }: Plan): Markup => {
  const icons = nodeMarkup({}, [], children).children;
  const letters = Math.min(TYPE.small, (W - 8) / Math.max(...titles.map((title) => textWidth(title, 1))));
  const top = FOOT + H + 2 * GAP;
  return (
    <node name="findbar" width={720} height={2 * (top - FOOT)} y={FOOT}>
      <ShowTapOnRect />
      <Slots />
      <Floor top={top} />
      <BottomBar y={top - FOOT} />
      <node name="row">
        {icons.map((icon, i) => (
          <node name={`icon_${i + 1}`} x={(i - (IN_SIGHT - 1) / 2) * STEP} y={GAP + H / 2}>
            <IconScaleCom icon="./icon" title="./title" blank="./blank" scaleSize={shows} lastSize={1} />
            <Place w={W} h={H} />
            <Label name="blank" text="?" size={TYPE.title} color={INK} />
            {{ ...icon, node: { ...icon.node, name: 'icon', y: Number(icon.node.y ?? 0) + 16 } }}
            <Label name="title" text={titles[i] ?? ''} size={letters} y={-40} />
          </node>
        ))}
      </node>
    </node>
  );
};
