import { Component, holds, type Touch } from 'engine';
import { poke } from 'kits/story/Ticklish';
import { AudioManager } from 'services';
import { IconScaleCom } from './entities';

/** On a bar of slots: the one that is tapped gives a little, full or empty. */
export class Slots extends Component {
  override load(): void {
    this.node.on('touchEnd', this.give, this);
  }
  private give({ point, isEarly }: Touch): void {
    const slot = this.node.all(IconScaleCom).find(({ node }) => holds(node.seenBox() ?? node.worldBox(), point));
    if (!slot || isEarly) return;
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    poke(slot.node);
  }
}
