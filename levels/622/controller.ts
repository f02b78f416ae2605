import { type Node, register, Sprite } from 'engine';
import { InTurn } from 'kits/story/InTurn';
import { Queue } from 'kits/story/Queue';
import { StoryLevel } from 'kits/story/StoryLevel';
import { BOARDS, type Board, boards } from './boards';
import { leveldata } from './lines';
import { foot, MAKES, OFFERS, PATH, PRICES, priced, refusals, silence, sold } from './reactions';

/** 老钱 lives on the highest peak, so that nobody can sell him anything. His door is gone, and she is on her way. */
export class lv622_levelCtrl extends StoryLevel {
  override wrongTries = refusals;
  override timeUp = sold;
  /** The slot that the next board fills. */
  step = 1;
  /** Blows of the hammer. */
  count = 0;
  private readonly hand = new Queue();
  private readonly prices = new InTurn<string>(PRICES);

  override async play() {
    for (const board of BOARDS) this.onDrop(`${board}Board`, () => this.menEvent(board));
    for (const prop of ['kqs', 'shuini']) this.onDrop(prop, () => this.make('towel'));
    this.onDrop('huangdou', () => this.make('snow'));
    this.onDrop('quantao', () => this.make('door'));
    this.onDrop('cuizi', (furniture) => this.strike(furniture.name as 'table' | 'sledge'));
    for (const prop of ['kqs', 'shuini', 'huangdou', 'quantao', 'cuizi']) this.onStray(prop, (thing) => this.price(thing));
    // Whoever would like to have them in the doorway as they are.
    for (const furniture of ['table', 'sledge']) this.needs(furniture, 'cuizi', { who: furniture, clip: 'shake' });
    // His hat doesn't come off like his socks: it takes a sneeze.
    this.needs('meinv', 'huangdou', { who: 'meinv', feels: 'puzzled' });
    this.needs('photo', 'quantao', { who: 'cold', clip: 'jelly' });
    // As long as a board, but it stays where it was sold.
    this.onTap('cooler', () => this.reply({ who: 'cooler', clip: 'shake' }));
    void this.takenAway('wazi').then(() => this.make('socks'));
    void this.tapped('shouji').then(() => this.order());
    this.beckon({ shouji: { who: 'shouji', clip: 'shake', sound: 'lv622_ring' }, photo: { who: 'cold', clip: 'jelly' } });
    this.guide('quantao', { to: 'photo', thenPanel: false });
    await this.say('meinv', leveldata[0]);
  }

  /** Whatever comes back to its place is for sale. She has only one free hand. */
  private price(thing: Node): void {
    const tag = thing.at('tag');
    void this.hand.add(() => this.perform(priced(tag, tag.placeIn(this.find('arm')), this.prices.next())));
  }
  private make(board: Board): Promise<void> {
    return this.input.during(this.perform([...MAKES[board], { who: `${board}Board`, clip: 'popIn', sound: 'right' }]));
  }
  private order(): Promise<void> {
    // Off the hook it rings no more, whatever falls on it.
    const { quantao: _, ...others } = this.wrongTries;
    this.wrongTries = others;
    return this.make('carton');
  }
  /** It breaks two things, and then its handle. */
  private async strike(furniture: 'table' | 'sledge'): Promise<void> {
    this.count += 1;
    this.find('cuizi').active = this.count < 2;
    await this.make(furniture);
  }

  /** Whichever board it is, it fills the next gap, and she has less room and more to offer. */
  private async menEvent(board: Board): Promise<void> {
    const stop = PATH[this.step - 1];
    const slot = this.find(`slot${this.step}`);
    this.step += 1;
    Object.assign(this.find('arm'), stop?.arm);
    slot.the(Sprite).picture = boards[board];
    const offer = OFFERS[board];
    await this.input.during(
      this.perform([
        { who: slot, clip: 'popIn', sound: 'lv622_thud', meanwhile: true },
        { who: 'meinv', mood: stop?.mood ?? 'happy', meanwhile: true },
        { who: 'seller', look: stop?.look ?? null, meanwhile: true },
        { who: 'jieke', to: stop?.to ?? {} },
      ]),
    );
    if (this.step > BOARDS.length) return this.end();
    if (offer) await this.say('seller', offer);
  }

  /** The door is what the player has made it. */
  private async end(): Promise<void> {
    this.decide('won');
    for (const i of BOARDS.keys()) this.find(`board${i + 1}`).the(Sprite).picture = this.find(`slot${i + 1}`).the(Sprite).picture;
    await this.perform(silence);
    await this.blackout();
    await this.perform(foot);
    await this.finale({ on: 'poster', cast: 'all' });
    this.win();
  }
}
register({ lv622_levelCtrl });
