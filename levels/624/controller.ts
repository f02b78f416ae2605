import { Figure } from 'art/components';
import { link, type Node, register, Sprite, tween } from 'engine';
import { Belated } from 'kits/drag/Belated';
import { Draggable } from 'kits/drag/Draggable';
import { isInside } from 'kits/drag/hits';
import { StoryLevel } from 'kits/story/StoryLevel';
import { isDecided } from 'services';
import { leveldata, lines } from './lines';
import { arrival, asides, awake, dozes, GIVEN, stirs } from './reactions';
import { hanging, KNOT, LENGTH, type Rope } from './ropes';
import { lv624_ItemId } from './things';

const SEGMENTS = 7;
/** Whoever pulls at one of these means what hangs there. */
const HOLDERS: Readonly<Record<string, Rope>> = { line: 'johns', dwarf: 'beard', granny: 'scarf', bags: 'bill' };

/** She hangs from her own window without her plait, and whatever is long becomes her rope. */
export class lv624_LevelCtrl extends StoryLevel {
  /** She has found out how to sleep there. */
  override timeUp = [{ who: 'she', mood: 'asleep' as const, sound: 'lv624_snore' }];
  override asides = asides;
  /** One slot for each piece of the rope. */
  target = link();
  /** Where she holds on. */
  meinv = link();
  /** Pieces so far. */
  step = 0;
  /** Is the bin open? */
  open = false;

  override async play() {
    this.onDrop(this.node, (_, thing) => (thing.name === 'tail' ? this.gameover() : this.showShengzi(thing)));
    this.onMiss(this.node, (_, thing) => this.reply(GIVEN[thing.name as Rope]?.misses ?? []));
    this.find('tail').on('lifted', () => this.perform(stirs), this);
    // Whatever takes it off the finger, he sleeps on, unless she has it.
    this.find('tail').on('released', () => this.once(() => isDecided(this.node) || void this.perform(dozes), 0), this);
    for (const [holder, rope] of Object.entries(HOLDERS)) this.offerBy(holder, rope);
    // Without anything on it, it looks like the best rope of all.
    this.onDrop('johns', () => this.onTap('line', () => this.reply({ who: 'she', says: lines.tied })));
    this.waitForBin();
    this.beckon({ bin: { who: 'lajitong', clip: 'wobble' }, tail: { who: 'snore', clip: 'jelly', sound: 'lv624_snore' } });
    this.guide('cat', { to: this.meinv });
    this.pointPanelAtNext();
    await this.say('she', leveldata[0]);
  }
  private offerBy(holder: string, rope: Rope): void {
    const { onto, shownAs, hitSound, missSound } = this.find(rope).the(Draggable);
    const plan = { onto, shownAs, hitSound, missSound, isCentred: true, lifts: 'moved', isSecret: true } as const;
    const handle = this.find(holder).attach(Draggable, { ...plan, picks: () => this.find(rope) });
    this.onDrop(rope, () => handle.remove());
  }
  /** Something long, or the bin in which the last piece lies. */
  private pointPanelAtNext(): void {
    const next = Object.keys(GIVEN).find((rope) => this.find(rope).active);
    if (next) this.pointPanelAt(next, this.meinv);
    else if (!this.open) this.pointPanelAt('bin');
  }
  /** Whoever pulls the lock out of it and up to her has it brought as soon as it is free. */
  private waitForBin(): void {
    let taker: Node | undefined;
    const stop = this.onTap('bin', ({ point }) => {
      taker = this.find('plait')
        .the(Draggable)
        .onto.find((one) => isInside(one, point));
    });
    void this.tapped('bin').then(async () => {
      stop();
      await this.openBin();
      if (taker) this.node.the(Belated).bring(this.find('plait'), taker);
    });
  }
  private async openBin(): Promise<void> {
    this.open = true;
    await this.perform([
      { who: 'bin', look: 'open', how: 'jelly', sound: 'openBox', meanwhile: true },
      { who: 'lock', shown: false },
      { who: 'plait', clip: 'popIn' },
    ]);
    this.pointPanelAtNext();
  }

  /** It is tied on below the others, and lets her down by its length without the knot. */
  private async showShengzi(thing: Node): Promise<void> {
    const rope = thing.name as Rope;
    const { mood, leaves = [] } = GIVEN[rope];
    const slot = this.target.at(this.step);
    this.step += 1;
    if (this.step === SEGMENTS) this.decide('won');
    Object.assign(slot, { height: LENGTH[rope], active: true });
    const piece = slot.at('piece').the(Sprite);
    piece.picture = hanging[rope];
    void tween(piece).to(0.5, { fillRange: -1 });
    this.find('she').the(Figure).mood = mood;
    void this.perform(leaves);
    this.pointPanelAtNext();
    await this.input.during(tween(this.meinv).by(0.5, { y: KNOT - LENGTH[rope] }).done);
    // From down there: said on the way, it would hang over what she is talking about.
    const line = this.say('she', leveldata[thing.the(lv624_ItemId).Id]);
    if (this.step === SEGMENTS) await this.gamewin(line);
  }

  private async gamewin(line: Promise<unknown>): Promise<void> {
    // Nothing is to be taken any more, and the last picture shows it.
    this.find('tail').the(Draggable).enabled = false;
    await line;
    await this.perform(arrival);
    await this.finale({ on: 'poster', cast: 'all' });
    this.win();
  }
  private async gameover(): Promise<void> {
    this.decide('lost');
    this.stir('wrong', 'tail');
    await this.perform(awake);
    this.lose();
  }
}
register({ lv624_LevelCtrl });
