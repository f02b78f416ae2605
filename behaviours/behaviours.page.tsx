/*
 * Lays out a gallery page where behaviours can be watched at work, most of them on a teddy bear.
 * `on` and `hand` wrap a behaviour in something to move and pass it to `exhibit`, which adds the
 * window, the name and the tap. The markup is built when `show` is called, and a tap hands a node
 * to `again`. Places and times that several exhibits use are kept in constants above the page.
 */
import type { Exhibit, Page } from 'art/components/gallery/exhibits';
import { Prop } from 'art/components/Prop';
import { type Markup, Mask, type Node } from 'engine';
import { TapLayer } from 'services';
import { nodeEffect as NodeEffect, nodeEffect_bind as NodeEffectBind, NodeEffectType } from './effects';
import { Ani_cap, Ani_OpacityShoworHide, Ani_ScaleShow, UIAni_move, UIMoveDirection } from './entrances';
import { Guide_Route_Common, GuideClick_Common, lv501_gudie_move as GuideFinger, GuideMove_Common } from './guides';
import * as loops from './loops';
import { ShowTapOnRect } from './ShowTapOnRect';
import { SkewUtils } from './SkewUtils';

/** A tap shows it again, from its beginning. */
const again = (node: Node): undefined => {
  // For a `Moving` that runs while shown, hiding stops its tweens and showing begins them from the
  // first step, with the place it remembered at load. Both steps are needed, in this order.
  node.active = false;
  node.active = true;
};
const exhibit = (name: string, inside: Markup): Exhibit => ({
  name,
  // The mask cuts off whatever leaves the 170 by 150 window, so a behaviour that travels far
  // doesn't draw over its neighbours.
  show: () => (
    <node width={170} height={150}>
      <Mask />
      {inside}
    </node>
  ),
  tap: again,
});
/** On a thing of its own. */
const on = (name: string, behaviour: Markup): Exhibit =>
  exhibit(
    name,
    <Prop of="teddy-bear" size={84} isCentred>
      {behaviour}
    </Prop>,
  );

/** Hands are large. */
const hand = (name: string, guide: Markup): Exhibit =>
  exhibit(
    name,
    <node scale={0.45}>
      <node>{guide}</node>
    </node>,
  );

/**
 * These are measured inside the node that `hand` scales by 0.45: x = -130 appears 58.5 left of the
 * middle, within the 85 that the window has on that side.
 */
const [left, right] = [
  { x: -130, y: 20 },
  { x: 70, y: 60 },
] as const;
const route = [left, { x: -30, y: 130 }, right, { x: -30, y: 0 }];
/**
 * Shared by the three loops that move between two points, so that they differ only in what they do
 * at the end: 100 to the right, centred on the window.
 */
const way = { startx: -50, starty: 0, endx: 50, endy: 0, time: 1 };

const { UIAni_Breathe, UIAni_Rotate, UIAni_Float, Common_scaleForever, Common_angleForever, Common_moveForever, Common_moveBackForever } = loops;
const { Common_moveOnce, Common_OpacityForever, Ani_Scale_QOR, Ani_Opacity_224_1, Ani_Rock_224_1, Ani_Shake_224_1 } = loops;

/**
 * Entries with an empty or zero value are left out. The order of the rest matters: the first five
 * are shown with `NodeEffect` and those after them with `NodeEffectBind`.
 */
const effects = Object.entries(NodeEffectType).filter(([, effectType]) => effectType);

/** Those that screens and levels use come first. */
export const page: Page = {
  title: '动效',
  columns: 4,
  rows: 5,
  // `ShowTapOnRect` sits on the window's own node, so taps beside the bear count too. It needs the
  // `TapLayer` next to it, because without an instance of that its ripple does nothing.
  exhibits: () => [
    on('UIAni_Breathe', <UIAni_Breathe />),
    on('UIAni_Rotate', <UIAni_Rotate />),
    on('UIAni_move', <UIAni_move effectType={UIMoveDirection.left} distance={60} />),
    on('Ani_Scale_QOR', <Ani_Scale_QOR />),
    on('Common_scaleForever', <Common_scaleForever />),
    on('Common_angleForever', <Common_angleForever />),
    on('Common_moveForever', <Common_moveForever {...way} />),
    hand('lv501_gudie_move', <GuideFinger startPos={left} endPos={right} />),
    hand('Guide_Route_Common', <Guide_Route_Common route={route} />),
    exhibit('ShowTapOnRect', [<ShowTapOnRect />, <TapLayer />, <Prop of="teddy-bear" size={84} isCentred />]),
    ...effects.slice(0, 5).map(([name, effectType]) => on(`nodeEffect ${name}`, <NodeEffect effectType={effectType} />)),
    ...effects.slice(5).map(([name, effectType]) => on(`nodeEffect_bind ${name}`, <NodeEffectBind effectType={effectType} />)),
    on('SkewUtils', <SkewUtils skewX={25} />),
    on('UIAni_Float', <UIAni_Float moveV2={{ x: 0, y: 14 }} />),
    on('Ani_Rock_224_1', <Ani_Rock_224_1 value={4} />),
    on('Ani_Shake_224_1', <Ani_Shake_224_1 value={{ x: 5, y: 0 }} />),
    on('Ani_Opacity_224_1', <Ani_Opacity_224_1 />),
    on('Ani_ScaleShow', <Ani_ScaleShow durTime={0.4} />),
    on('Ani_OpacityShoworHide', <Ani_OpacityShoworHide />),
    on('Ani_cap', <Ani_cap startPosi={{ x: -50, y: -20 }} endPosi={{ x: 40, y: 0 }} moveSpeed={150} my={30} />),
    on('Common_OpacityForever', <Common_OpacityForever opacitymin={60} opacitymax={255} isForever />),
    on('Common_moveBackForever', <Common_moveBackForever {...way} />),
    on('Common_moveOnce', <Common_moveOnce {...way} />),
    hand('GuideMove_Common', <GuideMove_Common startPos={left} endPos={right} />),
    hand('GuideClick_Common', <GuideClick_Common />),
  ],
};
