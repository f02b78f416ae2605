import { Figure } from 'art/components';
import { type Node, register } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import type { Cue, Reaction } from 'kits/story/cues';
import { SOFTLY } from 'kits/story/Speech';
import { type Answers, StoryLevel } from 'kits/story/StoryLevel';
import { lines } from './lines';
import { Queue } from './Queue';
import { reactionsOf } from './reactions';

/** What the guard takes for himself. */
const HIS: readonly string[] = ['poster_5', 'wig_8', 'milk_10'];
/** Degrees of the minute hand. */
const MINUTE = 6;

/** Ten Cinderellas, and one name on the list. */
export class LevelCtrl_316_15 extends StoryLevel {
  override manner = SOFTLY;
  private readonly point: Reaction = [() => this.givesHimAway()];
  override wrongTries: Answers = {
    security: [[() => this.handsBack()]],
    door: [[() => this.handsBack()]],
    poster_5: [this.point],
    wig_8: [this.point],
    milk_10: [this.point],
    any: [[() => this.all({ strikes: 'hips', feels: 'angry' }, { strikes: 'receive', feels: 'love', wait: 1 })]],
  };
  override asides: Answers = {
    coach: [
      [
        { who: 'coach', clip: 'jelly', meanwhile: true },
        { who: 'eye', clip: 'popIn', wait: 1 },
        { who: 'eye', clip: 'popOut' },
      ],
    ],
    clock: [{ who: 'clock', clip: 'wobble' }],
    door: [[() => this.handsBack()]],
  };
  private isBusy = false;

  override async play() {
    this.onDrop('props', (_, { name }) => this.admit(name));
    this.find('props').on('released', () => this.isBusy && void this.clip('tips', 'busy'), this);
    // Whoever pulls one of them in sees that she needs something for it.
    this.queue.node.on('poked', () => void this.handsBack(), this);
    this.attend(true);
    await this.say('security', lines.start);
    // Until then the hand would hide his words, and whoever is already dragging needs none.
    const isDragging = this.find('props')
      .all(Draggable)
      .some((one) => one.isLifted);
    if (!this.isBusy && !isDragging && this.queue.first?.name === 'lady0') this.guide('card_1', { to: 'lady0' });
  }

  private get queue(): Queue {
    return this.find('queue').the(Queue);
  }
  /** He strikes it out, and she whose trick it is holds out her hands for it. No answer to a wrong try disturbs what follows a right one. */
  private async handsBack(): Promise<void> {
    const { first } = this.queue;
    if (this.isBusy || !first) return;
    await this.perform([
      { who: first, strikes: 'receive', feels: 'love', wait: 1, meanwhile: true },
      { who: 'security', seems: 'no', clip: 'shake', wait: 1 },
    ]);
  }
  /** It is for him: they all point there, and he can't take his eyes off it. */
  private async givesHimAway(): Promise<void> {
    if (!this.isBusy) void this.perform({ who: 'security', feels: 'love', clip: 'jump', wait: 1 });
    await this.all({ strikes: 'point', feels: 'cheeky' });
  }
  /** All who wait; the head of the queue, whose turn it is, may do something else. */
  private async all(cue: Cue, first = cue): Promise<void> {
    const idle = this.queue.all.slice(this.isBusy ? 1 : 0);
    await Promise.all(idle.map((who, place) => this.perform({ who, ...(place ? cue : first) })));
  }
  /** While the guard has his hands full, nothing that is brought counts; it comes when he is free. */
  private attend(isFree: boolean): void {
    this.isBusy = !isFree;
    const guard = this.find('security');
    const [first, ...others] = this.queue.all;
    const door = this.find('door');
    for (const prop of this.find('props').all(Draggable)) {
      const isHis = HIS.includes(prop.node.name);
      prop.picks = isFree ? null : () => null;
      prop.onto = first ? [isHis ? guard : first] : [];
      // While he runs past them, hers is not let go on him.
      prop.refusedBy = [...(isHis && first ? [first] : isFree ? [guard] : []), ...others, door];
    }
  }
  private async admit(prop: string): Promise<void> {
    const { queue } = this;
    const her = queue.first as Node;
    this.attend(false);
    // Nobody is on the list any more for whoever has just been tricked.
    void this.hush('security');
    if (queue.all.length === 1) this.decide('won');
    await this.perform(reactionsOf(queue, her)[prop] ?? []);
    this.welcome(her);
    queue.leave();
    if (!queue.first) return this.strikeTwelve();
    void this.perform({ who: 'security', look: null });
    void queue.moveUp();
    this.attend(true);
  }
  /** She is seen in the window from now on, just as she came. */
  private welcome(her: Node): void {
    const guest = this.find(her.name.replace('lady', 'guest'));
    Object.assign(guest.the(Figure), { look: her.the(Figure).look, mood: 'laughing', move: 'groove' });
    void this.clip(guest, 'popIn');
    this.find('minute').angle -= MINUTE;
  }
  private async strikeTwelve(): Promise<void> {
    await this.poster('end', { sound: 'lv316_15_strike' });
    this.win();
  }
}
register({ '316_15_LevelCtrl': LevelCtrl_316_15 });
