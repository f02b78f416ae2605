/*
 * Draws a failed performance: a random excuse from excuses decides who shrugs on a curtained stage
 * and what stands above it. Flop gets that figure through its actor link and throws tomatoes on a
 * timer. A throw works out where the face is, flies a sprite there and hands the spot to hit,
 * which swaps the tomato for a splash that removes itself. The counter thrown is shared by both
 * steps: it picks the side and ends the sounds.
 */
import { Figure } from 'art/components/Figure';
import { INK, TYPE } from 'art/components/ui/caption';
import { TONES } from 'art/palette';
import { picture, propPicture } from 'art/pictures';
import { box, clip, dot, path, type Svg, times } from 'art/svg';
import { build, Component, Label, link, type Markup, playClip, Sprite, tween } from 'engine';
import { AudioManager, RandomUtils } from 'services';
import { excuses } from './excuses';

/**
 * Both pictures below are laid out around the origin, so the stage reaches from -250 to 250 across
 * and from -145 to 145 in height.
 */
const [W, H] = [500, 290];
const { orange, red, violet, wood, yellow } = TONES;

/**
 * With side 1 the strips centre on x 238, 217, 196 and 175; with -1 they are mirrored. They are 22
 * wide but 21 apart, so no gap shows between them.
 */
const drape = (side: number): Svg =>
  times(4, (i) => box(side * (W / 2 - 12 - i * 21) - 11, -H / 2, 22, H - 26, i % 2 ? red.dark : red.base)) +
  box(side * (W / 2 - 44) - 46, H / 2 - 50, 92, 8, yellow.base);
const stage = picture(
  clip(
    box(-W / 2, -H / 2, W, H, '#ffffff', 30),
    box(-W / 2, -H / 2, W, H, violet.deep) +
      path(`M-60 ${-H / 2}H60L180 112Q0 146 -180 112Z`, yellow.light, 'opacity=".22"') +
      box(-W / 2, 80, W, 80, wood.base) +
      box(-W / 2, 80, W, 7, wood.light) +
      drape(-1) +
      drape(1),
  ),
);

/** Juice and a slice: nobody must take it for anything but a tomato. */
const splash = picture(
  times(7, (i) => dot(Math.cos(i * 0.9) * (31 + (i % 3) * 8), Math.sin(i * 0.9) * (31 + (i % 3) * 8), 10 - (i % 3) * 2, orange.light)) +
    dot(0, 0, 30, orange.light) +
    dot(0, 0, 23, red.base) +
    dot(0, 0, 18, red.light) +
    times(5, (i) => dot(Math.cos(i * 1.257) * 10, Math.sin(i * 1.257) * 10, 4, yellow.light)),
);
const tomato = propPicture('tomato', 90);

/** Seconds from one tomato to the next: many at first, then one for each who comes late. */
const FIRST = [0.5, 0.9, 1.2];
const LATER = 2.6;

/** The audience throws tomatoes at whoever stands on the stage. */
class Flop extends Component {
  actor = link(Figure);
  /**
   * Counts tomatoes as they leave, not as they land: the first lands at 0.92 s, when the second,
   * thrown at 0.9 s, is already counted.
   */
  private thrown = 0;

  override start(): void {
    for (const seconds of FIRST) this.once(() => this.throwOne(), seconds);
    this.every(() => this.throwOne(), LATER);
  }

  private throwOne(): void {
    const side = this.thrown++ % 2 ? -1 : 1;
    const head = this.actor.placeOf('face');
    // The face is given in the figure's own space, which is shifted and scaled, so it goes through
    // world coordinates into the space where the tomatoes are added.
    const to = this.node.toLocal(this.actor.node.toWorld(head));
    const hit = { x: to.x + side * 22, y: to.y + 10 * side };
    const one = this.node.add(build(<Sprite picture={tomato} x={side * 320} y={-560} scale={1.7} />));
    tween(one)
      .to(0.42, { ...hit, scale: 0.55, angle: 400 * side }, 'quadOut')
      .call(() => {
        one.destroy();
        this.hit(hit);
      });
  }
  private hit(at: { x: number; y: number }): void {
    const { actor } = this;
    // The late ones are not worth a sound each.
    if (this.thrown <= FIRST.length) void AudioManager.playEffect('shell_tomato');
    void playClip(actor.node, 'wobble');
    const spot = this.node.add(build(<Sprite picture={splash} {...at} scale={0.3} />));
    tween(spot)
      .to(0.1, { scale: 1 }, 'quadOut')
      .delay(0.3)
      .to(0.6, { y: at.y - 130, scale: 0 }, 'quadIn')
      .call(() => spot.destroy());
  }
}

/** The play has failed, but nobody admits it. */
export const FlopStage = ({ y }: { y: number }): Markup => {
  const excuse = excuses[RandomUtils.getRandomInt(0, excuses.length - 1)];
  return (
    <Sprite picture={stage} y={y}>
      <Figure name="actor" who={excuse?.who} mood={excuse?.mood} pose="shrug" y={-118} scale={0.78} />
      <Label text={excuse?.text} size={TYPE.body} color={INK} y={-H / 2 - 44} />
      <node name="tomatoes">
        <Flop actor="../actor" />
      </node>
    </Sprite>
  );
};
