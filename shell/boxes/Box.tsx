/*
 * Draws a chest that can be tapped and shows its prize when told to open. `ClosedBox` lays the
 * prize in a `Box`, where the page reads it on a tap; the page then passes `open` the prize to
 * show. `Box` neither checks for keys nor credits anything, which is left to the page.
 */
import { TYPE } from 'art/components/ui/caption';
import { Drawn } from 'art/components/ui/Drawn';
import { icon } from 'art/components/ui/glyphs';
import { Rays } from 'art/components/ui/Rays';
import { Treasure } from 'art/components/ui/Treasure';
import { UIAni_Rotate } from 'behaviours/loops';
import { Button, build, Component, Label, type Markup, type NodeFields, playClip, tween } from 'engine';
import { AudioManager } from 'services';

export interface Prize {
  readonly kind: 'gold' | 'ticket';
  readonly amount: number;
}
/**
 * Keyed by the kinds of `Prize`: a new kind needs its picture here too.
 */
const SIGNS = { gold: 'coin', ticket: 'admission-tickets' } as const;

/** A chest with something in it. */
export class Box extends Component {
  prize: Prize = { kind: 'gold', amount: 0 };
  isOpen = false;

  /** It may hold something else by now. */
  open({ kind, amount }: Prize): void {
    // Set before the animations start, so that a second tap meanwhile finds the box open and costs
    // no key.
    this.isOpen = true;
    for (const clip of [AudioManager.audioName.BUTTON, 'openBox']) void AudioManager.playEffect(clip);
    this.node.at('chest').the(Treasure).open = true;
    void playClip(this.node.at('chest'), 'jelly');
    tween(this.node.at('chest')).delay(0.1).to(0.3, { opacity: 110 });
    const shown = build(
      <node scale={0}>
        <Rays r={96}>
          <UIAni_Rotate />
        </Rays>
        <Drawn art={icon(SIGNS[kind], 92)} y={14} />
        <Label text={`x${amount}`} size={TYPE.body} outline={0x4a3560} y={-50} />
      </node>,
    );
    // Grows from nothing a little past its size, to 1.1, and settles at 1.
    tween(this.node.add(shown)).to(0.2, { scale: 1.1 }, 'quadOut').to(0.05, { scale: 1 });
  }
}

export const ClosedBox = ({ prize, ...node }: NodeFields & { prize: Prize }): Markup => (
  <node {...node} width={170} height={150}>
    <Button />
    <Box prize={prize} />
    <Treasure name="chest" size={140} />
  </node>
);
