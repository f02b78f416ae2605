import type { PoseName } from 'art/figure';
import { game, type Node, type Point, register, tween } from 'engine';
import { Belated } from 'kits/drag/Belated';
import { Draggable } from 'kits/drag/Draggable';
import { StandsOut } from 'kits/drag/StandsOut';
import type { Cue, Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { Crossings } from './crossings';
import { type Cry, lines } from './lines';

/** Where somebody stands: all heads can be seen. */
const placeOf = (k: number) => ({ x: -120 - 32 * k, y: k % 2 ? 124 : -8 });
/** Rocket and drone wait on this side of the road: whoever is brought to them means the same. */
const FETCHED: Readonly<Record<string, number>> = { prop2: 2, prop6: 6 };

const hushes: Cue = { who: 'knitter', strikes: 'hush', says: lines.hush };
/** Whoever comes near the button. */
const hisses: Reaction = [{ who: 'cat', seems: 'startled', sound: '222_hiss', wait: 0.5 }, hushes];

/** For five thousand years the light has been green, for cars. Nobody has asked the cat. */
export class LC_222_1 extends Crossings {
  compCount = 0;
  isSwing = false;
  override wrongTries: Answers = {
    road: [
      [
        { who: 'brakes', shown: true, sound: '222_brake', wait: 0.6 },
        { who: 'brakes', shown: false },
      ],
    ],
    opposite: [[() => this.fetches() || this.foremostDoes('shrug', 'carried')]],
    others: [[() => this.claims()]],
    light: [hisses],
    knitter: [hushes],
    swing: [[() => this.foremostDoes('sit', 'gone')]],
    belowSeat: [[() => this.foremostDoes('sit', 'gone')]],
    prop5: [[() => this.poses()]],
    // It is no ride, and shows where it belongs.
    prop7: [[{ who: 'cloudPlace', clip: 'jelly', meanwhile: true }, () => this.foremostDoes('shrug', 'cloud')]],
  };
  /** Where the last finger has let go. */
  private left: Point = { x: 0, y: 0 };
  /** By the number of the thing that brings somebody over. */
  private readonly scenes: Readonly<Record<number, () => Promise<void>>> = {
    1: () => this.onTake_Copter(),
    2: () => this.onRocket(),
    3: () => this.onSwing(),
    4: () => this.onSpade(),
    5: () => this.onCamera(),
    6: () => this.onUAV(),
    7: () => this.onSunlight(),
    8: () => this.onDollClothing(),
  };

  override async play() {
    game.touches.everywhere.on('end', (point) => Object.assign(this, { left: point }), this);
    this.closeRanks(0);
    for (const id of [1, 2, 4, 5, 6, 7, 8]) this.onDrop(`prop${id}`, () => void this.onItemEvent(id));
    this.lends(this.find('lender').the(Draggable), this.find('prop1'));
    this.lends(this.find('hanger').the(Draggable), this.find('prop8'));
    for (const person of [...this.oldGrannyNode.children]) {
      this.onDrop(person, (place) => this.boards(person, place));
      this.onMiss(person, (place) => place?.name === 'road' && this.flattens(person));
      person.on('touchStart', () => this.input.isOpen && person !== this.foremost && this.claims(), this);
      this.onTap(person, () => person === this.foremost && this.looksAround());
    }
    // The cat lies on the light's button.
    this.onTap('light', () => this.perform(hisses));
    this.onTap('knitter', () => this.perform(hushes));
    // It waits for the foremost, and he for it.
    for (const part of ['swing/seat', 'rope']) this.onTap(part, () => this.looksAround());
    this.guide('prop1', { to: 'first' });
    void this.say(this.foremost.at('body'), lines.waits);
  }
  /** Whoever pulls at the girl or the stand means what hangs there. */
  private lends(holder: Draggable, thing: Node): void {
    holder.picks = () => (thing.the(Draggable).isLifted ? null : thing);
    thing.on('dropped', () => holder.remove(), this);
  }
  /** For whatever could bring him over: all of that glints, and the swing moves. */
  private looksAround(): Promise<void> {
    for (const { node, isRunning } of this.node.all(Draggable)) if (isRunning) node.get(StandsOut)?.flash();
    if (!this.isSwing) void this.clip('swing/seat', 'wobble');
    return this.perform({ who: this.foremost.at('body'), feels: 'puzzled', clip: 'jump' });
  }
  /** Whoever means somebody further back hears whose turn it is. */
  private claims(): Promise<void> {
    return this.foremostDoes('hips', 'first', '222_cough');
  }
  private foremostDoes(strikes: PoseName, cry: Cry, sound = ''): Promise<void> {
    this.says(this.foremost, cry);
    return this.perform({ who: this.foremost.at('body'), strikes, sound });
  }
  /** Wherever the camera stands, they are in its picture. The light is vain, and would like to be. */
  private poses(): Promise<void> {
    this.says(this.foremost, 'cheese');
    const poses = { strikes: 'cheer', feels: 'laughing', meanwhile: true } as const;
    const all = this.oldGrannyNode.children.map((person) => ({ who: person.at('body'), ...poses }));
    return this.perform([...all, { sound: '222_camera', wait: 0.9 }, { who: 'light', clip: 'jelly' }]);
  }

  /** On the swing he sits down; whatever else he is brought to he fetches to the kerb. */
  private boards(person: Node, place: Node): void {
    person.active = true;
    this.seated = person;
    const id = FETCHED[place.name];
    if (id) {
      place.active = false;
      void this.onItemEvent(id, tween(person).to(0.3, placeOf(0), 'quadOut').done);
    } else {
      this.isSwing = true;
      this.find('rope').active = false;
      void this.onItemEvent(3);
    }
  }
  /** Whoever carries him to a thing on the other side wants him to have it: it comes to him. */
  private fetches(): boolean {
    const [first, taken] = [this.find('first'), this.left];
    const thing = game.touches.under(taken)?.lineage.find((one) => one.get(Draggable)?.onto.includes(first));
    if (thing) this.node.the(Belated).bring(thing, first, { taken });
    return !!thing;
  }
  /** No car is to blame: it was green. */
  private async flattens(person: Node) {
    this.sound('222_flat');
    this.face(person, 'dizzy');
    const body = person.at('body');
    const { scaleY } = body;
    body.scaleY = 0.25 * scaleY;
    // As flat as that he would lie behind the cars.
    person.moveTo(this.node_2);
    this.says(person, 'flat');
    // Nobody flies off as flat as that.
    await this.input.during(this.wait(1));
    person.moveTo(this.oldGrannyNode);
    // Somebody may have reached the other side meanwhile.
    this.closeRanks(0.2);
    tween(body).to(0.4, { scaleY }, 'elasticOut');
    this.face(person, 'calm');
  }

  private async onItemEvent(id: number, fetched?: Promise<unknown>) {
    const open = this.input.close();
    if (this.compCount === this.all - 1) this.decide('won');
    if (fetched) await fetched;
    await this.scenes[id]?.();
    this.compCount += 1;
    if (this.compCount < this.all) open();
    else await this.onSucc();
  }
  private readonly all = 8;

  /** The new foremost can be lifted. */
  protected override closeRanks(seconds: number): void {
    const waiting = [...this.oldGrannyNode.children].reverse();
    this.find('others').active = waiting.length > 1;
    for (const [k, person] of waiting.entries()) {
      const { x, y } = placeOf(k);
      person.zIndex = k % 2 ? 0 : 1;
      tween(person).to(seconds, { x, y });
      // It hangs from head to head, never in the air above the back row or behind the last.
      tween(person.at('web')).to(seconds, { opacity: k % 2 || k + 2 >= waiting.length ? 0 : 255 });
      const drag = person.the(Draggable);
      // Whoever stands further back shakes his head: it isn't his turn.
      drag.picks = k ? () => null : null;
      drag.accepts = ({ name }) => name in FETCHED || !this.isSwing;
    }
  }

  private async onSucc() {
    await this.perform([
      { who: 'cat', look: 'startled', clip: 'jump', sound: '222_meow' },
      { who: 'cat', look: 'runs', to: { x: 120, y: -60 } },
      { who: 'cat', shown: false },
      { wait: 0.7, sound: '222_ding' },
    ]);
    await this.poster('end', { sound: '222_ding' });
    this.win();
  }
}
register({ LC_222_1 });
