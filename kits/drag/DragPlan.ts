import { type Clip, Component, links, maybe, type Node, type Touch } from 'engine';
import type { HITS, Hit } from './hits';

/** How a thing can be dragged, and what becomes of it. Under the finger it stays, whatever the scale of its parents. */
export class DragPlan extends Component {
  /** Places to drop it on. Of several under it, the one that it lies on is tried first, then as they stand here. A marked one that is locked says no. */
  onto = links();
  /** Places that take notice and say no. */
  refusedBy = links();
  /** Of several places that it lies on it takes the nearest, not the smallest. */
  isNearest = false;
  /** The first place under it decides, even if it says no; else the next one is asked. */
  isFirstOnly = false;
  /** A copy on top of everything moves in its place, or else the thing itself. */
  isCopied = true;
  /** What is seen on the finger instead of the thing. */
  shownAs = maybe();
  /** It is lifted at once, after half a second, when it is pulled up out of a row or aside out of a column, or when the finger has moved at all. */
  lifts: 'at once' | 'held' | 'up' | 'aside' | 'moved' = 'at once';
  /** How far the finger has to go for "up" and "aside". */
  rise = 60;
  /** Taken by its middle, wherever it was touched. */
  isCentred = false;
  /** How far above the finger it hangs, so that the finger does not hide it. */
  above = 0;
  /** Its size on the finger. */
  grows = 1.1;
  /** When it is on a target. Whatever the rule: only a finger that has carried it there counts, never a tap or a slip. */
  hits: keyof typeof HITS | Hit = 'on';
  /** Lands as soon as it meets its target, not only when it is let go; or only on some, where it may just be passing others. */
  isEager: boolean | ((target: Node) => boolean) = false;
  /** Where swipes count, a quick finger has swiped and carried nothing, unless this says that it has thrown the thing there. */
  isThrown: ((touch: Touch) => boolean) | null = null;
  /** Once it has landed it is gone, lies where it was dropped, or is back for the next time. */
  after: 'gone' | 'lies' | 'back' = 'gone';
  /** Beside all targets it wobbles and goes home, goes home, or stays where it was dropped. */
  misses: 'wobble' | 'home' | 'lies' = 'wobble';
  /** Where it goes home to, if it may have been taken from elsewhere: a node beside it in the tree. Only for what moves itself, not as a copy. */
  home = maybe();
  /** What it does where it was let go, in place of the wobble; then it lies at home again. */
  fails: Clip | null = null;
  wobble: readonly number[] = [15, -15, 0];
  wobbleSeconds: readonly number[] = [0.1, 0.2, 0.1];
  /** Over this, or anything in it, it goes home without a word; without one, over its own place. */
  quietOver = maybe();
  /** Else a tap is a wrong try like any other. */
  forgivesTaps = true;
  liftSound = 'button';
  hitSound = 'lv306_16_2';
  missSound = 'lv_106_err';
  /** It looks like everything around it: whoever takes it has found it out. */
  isSecret = false;
  /** A star flashes on it now and then. Not where a story has its own meaning for what shines. */
  glints = true;
  /** Does it come by itself to a place that is pulled to it, or only to some? Without a word, whatever glints does. */
  comes: boolean | ((target: Node) => boolean) | undefined = undefined;
  /** The level's own word on a target: if not, the next one is tried. `carried` is what hangs on the finger, the thing or its copy. */
  accepts: ((target: Node, thing: Node, carried: Node) => boolean) | null = null;
  /** What is lifted when this is touched; without it, it is this. Null is "not now": it shakes. */
  picks: (() => Node | null) | null = null;
  /** It can be carried about even while `picks` says "not now": it comes home without a word, and goes there as soon as it may. */
  liftsEarly = false;
}
