import { Figure } from 'art/components';
import { type Node, register } from 'engine';
import { Seat } from 'kits/drag/Seats';
import type { Verdict } from 'kits/story/Bystanders';
import { SOFTLY } from 'kits/story/Speech';
import { StoryLevel, type Who } from 'kits/story/StoryLevel';
import { lines } from './lines';
import { PARENTS, type Parent } from './parents';
import { closing, extras, late, opening } from './reactions';

const ALL = PARENTS.length;

/** Parents' evening: ten grown-ups on the wrong seats. */
export class LevelCtrl_630_13 extends StoryLevel {
  override manner = SOFTLY;
  override timeUp = late;
  /** Who sits right. */
  private readonly atHome = new Set<Node>();
  private isFull = (): void => {};

  override async play() {
    const full = new Promise<void>((resolve) => Object.assign(this, { isFull: resolve }));
    this.onDrop('desks', (desk, guest) => this.look(desk, guest));
    this.onMiss('desks', (desk) => (desk ? this.holdOn(this.guestOf(desk)) : this.perform({ who: 'teacher', strikes: 'hips' })));
    // All look at what these hold up and at what lies before them, and take them by it.
    for (const { guest } of this.node.all(Seat)) {
      for (const grip of ['held', 'lap']) guest.at(grip).on('touchStart', () => {}, this);
      this.onTap(guest, () => this.answer(guest));
    }
    this.node.on('seated', (seats: readonly Seat[]) => void this.seat(seats), this);
    this.guide('xiuxiqu', { to: 'desks/4' });
    void this.perform(opening);
    await full;
    await this.perform(closing);
    await this.poster('door');
    this.win();
  }
  private guestOf(desk: Node): Node {
    return desk.at('position').at(0);
  }
  /** Nobody cheers when two only change seats. */
  override stir(verdict: Verdict, what: Who) {
    if (verdict !== 'right' || !this.find(what).get(Seat)) super.stir(verdict, what);
  }
  /** Whoever sits right is glad to be asked; all others look at what they hold, for that tells where they belong. */
  private answer(guest: Node) {
    if (this.atHome.has(guest)) return this.perform({ who: guest, strikes: 'sitCheer' });
    guest.the(Figure).notice('puzzled', guest.at('held'));
    return this.perform({ who: guest, clip: 'jelly' });
  }
  /** Both look at what will lie before them: is that theirs? */
  private look(desk: Node, guest: Node) {
    const left = this.node.all(Seat).find((seat) => seat.guest === guest);
    this.guestOf(desk).the(Figure).notice('puzzled', left?.node.at('thing'));
    guest.the(Figure).notice('puzzled', desk.at('thing'));
  }

  /** This seat is taken. */
  private holdOn(owner: Node) {
    owner.the(Figure).notice('angry');
    return this.perform({ who: owner, strikes: 'sitHug' });
  }

  private async seat(seats: readonly Seat[]) {
    // Whoever has changed two knows how.
    this.find('guide').active = false;
    for (const { guest } of seats) this.atHome.add(guest);
    const isLast = this.atHome.size === ALL;
    if (isLast) this.decide('won');
    for (const { node, guest } of seats) {
      super.stir('right', node);
      const { key, glad } = PARENTS.find(({ key }) => key === guest.name) as Parent;
      void this.perform([
        { who: node.at('table'), look: 'complete', how: 'fill', meanwhile: true },
        { who: node.at('thing'), clip: 'jelly', meanwhile: true },
        { who: guest, mood: glad, clip: 'jelly', meanwhile: true },
        ...(extras[key] ?? []),
      ]);
    }
    // On the way home his words would hang before the faces in another row.
    await seats[0]?.arrives;
    await this.talk(seats.map(({ guest }) => [guest, lines[guest.name as Parent['key']]]));
    if (isLast) this.isFull();
  }
}
register({ LevelCtrl_630_13 });
