/** Her bag lies at the foot of the screen. */
import { Thing } from 'art/components';
import { BottomBar } from 'art/components/ui/BottomBar';
import { TYPE } from 'art/components/ui/caption';
import { ShowTapOnRect } from 'behaviours/ShowTapOnRect';
import { Label, type Markup, Sprite } from 'engine';
import { FOOT, Place } from 'kits/find/FindBar';
import { Floor } from 'panel/Floor';
import type { Item } from './building';
import * as goods from './goods';

/**
 * Five slots and four gaps take 5 * 128 + 4 * 10 = 680, which fits into the bar's width of 720.
 */
const [SLOTS, W, H, GAP] = [5, 128, 112, 10];
/**
 * One gap below the slots and one above: 132 over FOOT.
 */
const TOP = FOOT + H + 2 * GAP;
/** How high things lie in it. */
export const REST = GAP + H / 2;
/**
 * Counts from 0 and centres the row on 0: slot 0 is at -276, slot 2 at 0 and slot 4 at 276.
 */
export const slotX = (slot: number): number => (slot - (SLOTS - 1) / 2) * (W + GAP);

/**
 * Starts hidden and without an x, so whoever shows it must also move it to its slot. The name must
 * be that of the item, since the bag's contents are found by it.
 */
const Kept = ({ name, title, children }: { name: Item; title: string; children: Markup }): Markup => (
  <node name={name} active={false} y={REST} width={W} height={H}>
    <node name="thing" y={-16}>
      {children}
    </node>
    <Label name="title" text={title} size={TYPE.small} y={-38} />
  </node>
);

/**
 * The height is twice the 132 of the bar, so that with its middle at FOOT the upper half reaches
 * up to TOP. The things come after the slots and lie on them. The grip's size is divided by 0.6
 * because the case around it is scaled by 0.6: about 213 wide, it covers 128 again, one full slot.
 */
export const BagBar = () => (
  <node name="bag" width={720} height={2 * (TOP - FOOT)} y={FOOT}>
    <ShowTapOnRect />
    <Floor top={TOP} />
    <BottomBar y={TOP - FOOT} />
    {Array.from({ length: SLOTS }, (_, i) => (
      <node name="slot" x={slotX(i)} y={REST}>
        <Place w={W} h={H} />
      </node>
    ))}
    <Kept name="poem" title="诗歌">
      <Sprite picture={goods.poem} y={28} scale={0.56} />
    </Kept>
    <Kept name="lighter" title="打火机">
      <Thing of="lighter" scale={0.72} />
    </Kept>
    <Kept name="lamp" title="长明灯">
      <Sprite picture={goods.lampOut} y={-2} scale={0.46} />
    </Kept>
    <Kept name="lit" title="长明灯">
      <Sprite picture={goods.lampLit} y={-2} scale={0.46} />
    </Kept>
    <Kept name="half" title="纸条">
      <Sprite picture={goods.half} x={16} y={30} scale={0.62} />
    </Kept>
    <Kept name="otherHalf" title="纸条">
      <Sprite picture={goods.otherHalf} x={-16} y={30} scale={0.62} />
    </Kept>
    <Kept name="diary" title="日记">
      <Thing of="diary" look="shut" scale={0.66} />
    </Kept>
    <Kept name="toolbox" title="工具箱">
      <Thing name="case" of="toolCase" scale={0.6}>
        {/* Its name, and the rest of its slot. */}
        <node name="grip" y={27} width={W / 0.6} height={H / 0.6} />
      </Thing>
    </Kept>
    <Kept name="clue" title="线索">
      <Sprite picture={goods.clue} y={30} scale={0.62} />
    </Kept>
  </node>
);
