import { Component, game, link, type Node, playClip } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { onTap } from 'kits/story/taps';
import { AudioManager, VideoManager } from 'services';
import { itemData } from './buildings';
import { Planet } from './Planet';
import { unlocksIn } from './rules';

const KEY = 'lv526_unlockdata';
/** In place of something dear these would do her good. */
export const GOOD: readonly number[] = [0, 1];

/** The buildings below the planet. What is unlocked once stays so on this device. */
export class Offers extends Component {
  planet = link(Planet);
  private unlockData: boolean[] = [];

  override load(): void {
    this.unlockData = unlocksIn(game.store.get(KEY));
    this.keep();
    for (const k of itemData.keys()) this.prepare(k);
  }
  private keep(): void {
    game.store.set(KEY, JSON.stringify(this.unlockData));
  }
  private button(k: number): Node {
    return this.node.at(`btn_${itemData[k]?.name}`);
  }
  private prepare(k: number): void {
    const button = this.button(k);
    const isFree = (): boolean => !!this.unlockData[k];
    // The card stays; only what is on it comes along.
    Object.assign(button.the(Draggable), { hits: this.planet.takes, picks: () => (isFree() ? button.at('sign') : null) });
    // What is free wants to be dragged: whoever taps it sees that it is awake.
    onTap(button, this, () => (isFree() ? playClip(button, 'jelly') : VideoManager.getInstance().showVideo(() => this.unlock(k), this)), {
      sound: '',
    });
    button.on('touchStart', () => isFree() || void AudioManager.playEffect('button'), this);
    button.on('dropped', () => this.node.bubble('built', k), this);
    this.showLock(k);
  }
  private showLock(k: number): void {
    for (const name of ['black', 'shipin']) this.button(k).at(name).active = !this.unlockData[k];
  }
  unlock(k: number): void {
    if (this.unlockData[k]) return;
    this.unlockData[k] = true;
    this.keep();
    this.showLock(k);
    void AudioManager.playEffect('shell_unlock');
  }
  /** What is free and weighs more on her. */
  dearer(k: number): Node[] {
    return [...itemData.keys()].filter((one) => one > k && this.unlockData[one]).map((one) => this.button(one));
  }
  recommend(): void {
    for (const k of GOOD) this.button(k).at('heart').active = true;
  }
  close(): void {
    for (const drag of this.node.all(Draggable)) drag.enabled = false;
  }
}
