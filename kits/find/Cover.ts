import type { Reveal } from 'art/components/reveal';
import { Popup } from 'art/components/ui/Popup';
import { type Clip, Component, clip, distance, game, links, middle, type Node, type Point, playClip, TOUCH_EVENTS, type Touch, tween } from 'engine';
import { spend } from 'kits/drag/StandsOut';
import type { Way } from 'kits/drag/Swipes';
import { Guide } from 'kits/story/Guide';
import { inputOf } from 'kits/story/InputGate';
import { changeLook } from 'kits/story/looks';
import { onTap } from 'kits/story/taps';
import { AudioManager } from 'services';
import { MEANT, SpotCom } from './entities';

/** Canvas units. */
const SLIGHT = 20;
/** How a hand shows a swipe. */
const SWIPES: Readonly<Record<Way, Point>> = { left: { x: -130, y: 0 }, right: { x: 130, y: 0 }, up: { x: 0, y: 130 }, down: { x: 0, y: -130 } };
/** How a cover goes. */
const WAYS = {
  /** To the left, by its own width. */
  slides: (steps, node) => steps.by(0.5, { x: -node.width }, 'sineInOut').set({ active: false }),
  lifts: clip({ y: { 0.5: 100 }, opacity: { 0.4: 1, 0.5: 0 }, active: { 0.5: false } }, { onTop: true }),
  fades: clip({ y: { 0.5: 20 }, opacity: { 0.5: 0 }, active: { 0.5: false } }, { onTop: true }),
  /** Off its nail. */
  falls: clip({ y: { 0.5: [-200, 'quadIn'] }, opacity: { 0.5: 0 }, active: { 0.5: false } }, { onTop: true }),
  vanishes: clip({ opacity: { 0.2: 0 }, active: { 0.2: false } }, { onTop: true }),
  tips: clip({ y: { 0.5: -22 }, angle: { 0.5: -20 }, opacity: { 0.5: 1, 0.7: 0 }, active: { 0.7: false } }, { onTop: true }),
  /** It stays where it is and shows what is in it. */
  opens: 'jelly',
} as const satisfies Record<string, Clip | string>;

/** What still hides the middle of a node, if anything does. */
export const coverOf = (node: Node): Cover | null => {
  const above = game.touches.under(middle(node.worldBox()))?.lineage ?? [];
  const covers = above.flatMap((one) => (node.lineage.includes(one) ? [] : (one.get(Cover) ?? [])));
  return covers.find(({ isOpen }) => !isOpen) ?? null;
};

/** Hides something until it is tapped, or until the level opens it. Its node then hears "opened", and so does all above. */
export class Cover extends Component {
  way: keyof typeof WAYS = 'opens';
  /** Taps that it takes; it wobbles at all but the last. */
  taps = 1;
  /** It waits for the level's word, or for a tool. */
  isLocked = false;
  /** Only a finger that is pulled over it in this direction opens it; a wide picture stays where it is meanwhile. */
  swipe: Way | 'any' | null = null;
  /** A finger that pulls at it, whichever way, opens it as a tap does; a wide picture stays where it is meanwhile. */
  canBePulled = false;
  /** It goes aside so far, and stays there. */
  moves: Partial<Point> | null = null;
  sound = '';
  /** What it looks like once it is open. */
  look = '';
  how: Reveal = 'pop';
  /** Are to be seen from then on. A popup opens, and can be opened again. */
  shows = links();
  /** Go with it: a lock, a lid. */
  hides = links();
  isOpen = false;

  override load(): void {
    if (this.swipe) this.hearSwipes();
    else onTap(this.node, this, this.tap, { sound: '' });
    if (this.canBePulled) this.node.on('touchMove', keep, this);
  }
  private hearSwipes(): void {
    let finger: Touch | null = null;
    const start = (touch: Touch): void => {
      finger = inputOf(this.node).isOpen ? touch : null;
    };
    const end = (touch: Touch): void => {
      if (touch !== finger || touch.state !== 'lifted' || this.isLocked || this.isOpen) return;
      touch.notes.isAnswered = true;
      if (this.swipe === 'any' ? isPulled(touch) : wayOf(touch) === this.swipe) void this.open();
      else this.showWay();
    };
    this.node.on('touchStart', start, this);
    this.node.on('touchMove', keep, this);
    this.node.on('touchEnd', end, this);
    this.node.on('touchCancel', end, this);
  }
  /** Whoever taps it, or pulls it another way, would think that it never opens. */
  private showWay(): void {
    this.stir();
    const { swipe } = this;
    if (!swipe || swipe === 'any') return;
    const [guide] = this.node.lineage.flatMap((above) => above.get(Guide) ?? []);
    guide?.suggest(this.node, SWIPES[swipe]);
  }
  private readonly tap = (touch: Touch): void => {
    const { notes, point } = touch;
    if (this.isOpen && !this.moves && this.finds(touch)) return;
    if (this.isLocked) return;
    notes.isAnswered = !this.isOpen;
    this.taps -= 1;
    if (this.taps > 0) {
      this.stir();
      return;
    }
    // A second tap would find what nobody has seen yet.
    if (!this.isOpen) game.touches.ignoreDoubleTap(point);
    void this.open();
  };

  /** Whoever taps into what stands open means the one thing that is still to be found in there. */
  private finds(touch: Touch): boolean {
    const [find, ...others] = this.shows.flatMap((node) => node.get(SpotCom) ?? []).filter(({ isRunning, isFind }) => isRunning && !isFind);
    if (!find || others.some(({ id }) => id !== find.id)) return false;
    find.node.emit(MEANT, touch);
    return true;
  }

  /** A tap on what looks out from behind is meant for that, and takes away what lies on it; it wobbles if that takes more than a tap. */
  reached(touch: Touch): void {
    if (this.isLocked || this.swipe) this.stir();
    else this.tap(touch);
  }
  /** Says that there is more behind it. */
  stir(): void {
    void playClip(this.node, 'wobble');
  }

  /** Settles when it has gone. */
  async open(): Promise<void> {
    const popups = this.shows.flatMap((node) => node.get(Popup) ?? []);
    for (const popup of popups) popup.open();
    if (this.isOpen) return;
    this.isOpen = true;
    if (this.sound) void AudioManager.playEffect(this.sound);
    for (const node of this.shows) node.active = true;
    for (const node of this.hides) void playClip(node, WAYS.tips);
    if (!popups.length) spend(this.node);
    if (this.swipe) for (const type of TOUCH_EVENTS) this.node.off(type, undefined, this);
    else this.node.off('touchMove', keep, this);
    this.node.bubble('opened', this);
    if (this.look) await changeLook(this.node, this.look, this.how);
    else if (this.moves)
      await new Promise<void>((resolve) =>
        tween(this.node)
          .by(0.5, this.moves ?? {}, 'sineInOut')
          .call(resolve),
      );
    else await playClip(this.node, WAYS[this.way]);
  }
}

/** What lies behind doesn't hear of it, and isn't pulled along. */
const keep = (touch: Touch): void => touch.stop();
/** Whichever way, it was more than a tap. */
const isPulled = ({ point, startPoint }: Touch): boolean => distance(point, startPoint) >= SLIGHT;
/** Where the finger has gone on the whole; null for a tap, and for exactly between two ways. */
const wayOf = ({ point, startPoint }: Touch): Way | null => {
  const [across, up] = [point.x - startPoint.x, point.y - startPoint.y];
  if (Math.abs(across) === Math.abs(up)) return null;
  if (Math.abs(across) > Math.abs(up)) return across > 0 ? 'right' : 'left';
  return up > 0 ? 'up' : 'down';
};
