import { Figure } from 'art/components';
import { type Node, register, type Touch, tween } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { isInside } from 'kits/drag/hits';
import { SOFTLY } from 'kits/story/Speech';
import { StoryLevel } from 'kits/story/StoryLevel';
import { BELONGINGS, ownerOf } from './belongings';
import { lines } from './lines';
import { asides, FROWNS, GUESTS, JOYS, PUT_ON, WHOLE } from './reactions';

const ALL = Object.keys(BELONGINGS).length;
const EACH = ALL / GUESTS.length;
const SPEAKERS = ['zombie', 'air', 'dino'] as const;
/** So far an arm reaches over to the next one. */
const ARM = 30;
const ENDS = ['touchEnd', 'touchCancel'] as const;
const lineOf = (key: string) => lines[key as keyof typeof lines];

/** Fifteen things in one basket, and three bathers who are nobody without them. */
export class LevelCtrl_306_42 extends StoryLevel {
  override music = 'lv306_41_13';
  override manner = SOFTLY;
  override asides = asides;
  /** Nothing can be lifted while somebody speaks of the last thing, but the basket can be looked through. */
  private isCanDrag = true;
  private readonly dressed: number[] = [0, 0, 0];
  private tries = 0;

  override load(): void {
    super.load();
    for (const no of Object.keys(BELONGINGS)) {
      const thing = this.find(`item${no}`);
      const owner = ownerOf(Number(no));
      for (const part of this.find(`cell${no}`).all(Draggable)) {
        part.picks = () => (this.isCanDrag ? thing : null);
        part.accepts = (guest, _, carried) => guest === this.find(`guest${owner}`) || !this.isHeldOutTo(owner, carried);
      }
    }
  }
  override async play() {
    void this.say('air', lines.start);
    this.showFirst();
    while (this.placed < ALL) {
      const [thing, guest] = await this.drop();
      this.isCanDrag = false;
      await this.tryOn(
        Number(thing.name.replace('item', '')),
        GUESTS.findIndex((_, i) => this.find(`guest${i}`) === guest),
      );
      this.isCanDrag = true;
    }
    // They are as frightful as ever, for a moment.
    await this.perform([{ wait: 0.8 }, { who: 'duck', clip: 'shake', sound: 'lv306_42_duck' }]);
    await this.poster('end', { sound: 'lv306_42_splash' });
    this.win();
  }
  private get placed(): number {
    return this.dressed.reduce((sum, one) => sum + one, 0);
  }
  /** They stand close together: on a hand between two of them it is for the one whom it belongs to. */
  private isHeldOutTo(guest: number, thing: Node): boolean {
    const place = this.find(`guest${guest}`);
    return Math.abs(place.toLocal(thing.toWorld()).x) < place.width / 2 + ARM;
  }
  private showFirst(): void {
    this.guide('item11', { to: 'guest1' });
  }
  private drop(): Promise<[thing: Node, guest: Node]> {
    return new Promise((resolve) => this.node.onNext('dropped', ({ source, data }) => resolve([source, data as Node]), this));
  }

  private async tryOn(no: number, guest: number): Promise<void> {
    if (ownerOf(no) === guest) await this.giveBack(no, guest);
    else await this.refuseIt(no, guest);
  }
  private worn(no: number, guest: number): Node {
    return this.find(`guest${guest}`).at(guest === 1 ? `air/on${no}` : `${GUESTS[guest]}/on${no}`);
  }

  private async giveBack(no: number, guest: number): Promise<void> {
    this.dressed[guest] = (this.dressed[guest] ?? 0) + 1;
    if (this.placed === ALL) this.decide('won');
    void this.takeOut(this.find(`cell${no}`));
    const suit = PUT_ON[no];
    if (suit) void this.perform(suit);
    else void this.clip(this.worn(no, guest), 'popIn');
    if (no === 5) this.find('knot').active = false;
    this.sound('lv306_button');
    const { who = '', ...joy } = JOYS[no] ?? {};
    if (this.find(who).active) void this.perform({ who, ...joy });
    await this.say(SPEAKERS[guest] ?? null, lineOf(`item_${no}`));
    if (this.dressed[guest] === EACH) await this.perform(WHOLE[guest] ?? []);
  }
  /** The others close up. */
  private async takeOut(cell: Node): Promise<void> {
    await tween(cell).to(0.3, { width: 0, opacity: 0 }, 'quadInOut').done;
    cell.active = false;
  }

  /** It is on him for as long as he objects; whoever pulls it from him over to another one gives it to that one then. */
  private async refuseIt(no: number, guest: number): Promise<void> {
    const [worn, packed] = [this.worn(no, guest), this.find(`cell${no}/lifted`)];
    const figure = this.find(GUESTS[guest] ?? 'dino').the(Figure);
    this.stir('wrong', `guest${guest}`);
    packed.active = false;
    void this.clip(worn, 'popIn');
    let next = guest;
    const pull = ({ startPoint, point, state }: Touch): void => {
      const to = GUESTS.findIndex((_, i) => isInside(this.find(`guest${i}`), point));
      if (state !== 'lifted' || to < 0 || to === guest || !isInside(this.find(`guest${guest}`), startPoint)) return;
      next = to;
      void this.clip(worn, 'shake');
    };
    // A finger that has left the towel where it came down ends with a cancel.
    for (const end of ENDS) this.node.on(end, pull, this);
    this.sound('lv306_42_17');
    const calm = figure.feel(FROWNS[this.tries++ % FROWNS.length] ?? 'angry');
    await this.wait(0.1);
    await this.say(SPEAKERS[guest] ?? null, lineOf(`error_${guest}`));
    calm();
    await this.clip(worn, 'popOut');
    for (const end of ENDS) this.node.off(end, pull, this);
    if (next !== guest) return this.tryOn(no, next);
    void this.clip(packed, 'popIn');
    if (!this.placed) this.showFirst();
  }
}
register({ '306_42_LevelCtrl': LevelCtrl_306_42 });
