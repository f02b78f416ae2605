import { Component, link, playClip, type Touch } from 'engine';
import { inputOf } from 'kits/story/InputGate';
import { AudioManager } from 'services';

/** Seconds from one laugh to the next. */
const BREATH = 1;

/** A belly. A finger on it brings a feather along, and whoever is lifted there or right beside it has tickled: the node hears "tickled", or "slipped" if it was lifted elsewhere. */
export class Ticklish extends Component {
  feather = link();
  /** Laughs. */
  owner = link();
  /** Holds out what tickles: a finger may also bring it from there. */
  tickler = link();
  /** The belly lies in it. */
  tub = link();
  sound = '';
  private isOut = false;

  override load(): void {
    this.node.on('touchStart', this.rub, this);
    this.node.on('touchMove', this.rub, this);
    this.tickler.on('touchMove', this.bring, this);
    for (const node of [this.node, this.tickler]) for (const end of ['touchEnd', 'touchCancel']) node.on(end, this.stop, this);
  }
  override enable(): void {
    this.feather.active = false;
    this.isOut = false;
  }
  private readonly bring = (touch: Touch): void => {
    if (this.feather.active || (this.node.isActiveInTree && this.node.holds(touch.point))) this.rub(touch);
  };
  private readonly rub = ({ point }: Touch): void => {
    if (!inputOf(this.node).isOpen) return;
    const { feather } = this;
    feather.active = true;
    Object.assign(feather, feather.parent?.toLocal(point));
    if (this.isOut) return;
    this.isOut = true;
    this.once(() => Object.assign(this, { isOut: false }), BREATH);
    void playClip(feather, 'wobble');
    void playClip(this.owner, 'shake');
    void AudioManager.playEffect1(this.sound);
  };
  private readonly stop = (touch: Touch): void => {
    const { point, state } = touch;
    // Whoever only taps him wants him to do it.
    if (!this.feather.active && this.node.isActiveInTree && this.tickler.holds(point)) this.rub(touch);
    if (!this.feather.active) return;
    this.feather.active = false;
    // A quick scratch easily ends on the rim, or on the hand with the duster.
    const isThere = [this.node, this.tub, this.tickler].some((node) => node.holds(point));
    this.node.emit(state === 'lifted' && isThere ? 'tickled' : 'slipped');
  };
}
