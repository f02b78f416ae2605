import { link, register } from 'engine';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import type { Cue, Reaction } from 'kits/story/cues';
import { type Answers, StoryLevel } from 'kits/story/StoryLevel';
import { lines } from './lines';

/** What hides a place, and which. */
const COVERS = { door: '2', quilt: '1' } as const;
/** With every lost page the teacher is one wave nearer. */
const ROW = { x: 1, y: -14, scale: 0.05 } as const;

/** One page each is enough: whoever has had his wants no other. */
const hasEnough = (place: string): Answers[string] => [{ who: place, clip: 'shake' }];

/** A page that lies about is interesting. */
const looksAfter: Cue = { who: 'dog', seems: 'sits', wait: 1 };

/** Writing ten pages takes three hours, losing them three minutes. Only the dog brings everything back. */
export class lv613_LevelCtrl extends StoryLevel {
  override wrongTries: Answers = {
    2: [
      [
        { who: 'door', clip: 'shake', sound: 'lv613_knock', meanwhile: true },
        { who: 'hurry', clip: 'urges' },
      ],
    ],
    1: [{ who: 'quilt', clip: 'wobble' }],
    // Who would hand it in? She can hardly believe it.
    boat: [
      [
        { who: 'rower', feels: 'love', strikes: 'sitCheer', meanwhile: true },
        { who: 'boy', feels: 'scared', wait: 1.2 },
      ],
    ],
    // Everybody thinks of him first. He doesn't eat it, he brings it back.
    dog: [{ who: 'dog', seems: 'sits', says: lines.dog }],
    ...Object.fromEntries(['3', '4', '6', '7', '8', '9', '10'].map((place) => [place, hasEnough(place)])),
    5: hasEnough('boy'),
  };
  /** Whoever pulls at his blanket wants to see what is under the quilt. The dog sits up when it is touched. */
  override asides: Answers = { blanket: [[() => this.pullBlanket()]], dog: [[looksAfter]] };
  override timeUp: Reaction = [
    { who: 'boat', shown: false },
    { who: 'boy', mood: 'crying', pose: 'sitGasp', hold: null, meanwhile: true },
    { who: 'ashore', clip: 'popIn', wait: 1 },
  ];
  /** The homework. */
  target = link();

  override async play() {
    for (const [cover, place] of Object.entries(COVERS)) void this.takenAway(cover).then(() => this.uncover(cover, place));
    this.onDrop(this.target, () => this.comeNearer());
    // Whoever taps somebody, or a hole, sees what they could do with.
    for (const { node: place } of this.node.all(LevelTargetItem))
      this.needs(place, this.target, { who: place.name === '5' ? 'boy' : place, clip: 'jelly' });
    this.onStray(this.target, () => {
      // His words hang where the dog sits up.
      void this.hush('boy');
      return this.perform(looksAfter);
    });
    this.beckon({ door: { who: 'door', clip: 'shake' }, quilt: { who: 'quilt', clip: 'wobble' } });
    void this.say('boy', lines.opening).then(() => this.clip('task', 'popIn'));
    this.guide(this.target, { to: '3' });
    await this.allFilled();
    this.decide('won');
    await this.settled();
    await this.perform({ who: 'dog', look: 'runs', to: { x: -500 }, sound: 'lv316_step' });
    await this.poster('end', [() => this.showHouse()]);
    this.win();
  }
  private pullBlanket(): Promise<void> {
    if (this.find('quilt').active) return this.uncover('quilt', COVERS.quilt);
    return this.perform({ who: 'blanket', clip: 'wobble', sound: 'lv613_rustle' });
  }
  private async uncover(cover: string, place: string) {
    await this.perform({ who: cover, clip: 'fadeOut', sound: cover === 'door' ? 'lv613_door' : 'lv613_rustle' });
    this.find(cover).active = false;
    this.find(place).the(LevelTargetItem).interactable = true;
    this.wrongTries = { ...this.wrongTries, [place]: hasEnough(place) };
  }
  /** All that has happened in it stays, floor by floor; only the boy has come out. */
  private showHouse(): void {
    for (const gone of ['boat', 'boy', '5', '1', 'blanket', 'task']) this.find(gone).active = false;
    Object.assign(this.find('quilt'), { active: true, opacity: 255 });
    Object.assign(this.find('house'), { y: 87, scale: 0.84 });
    this.find('rocks').y = 120;
  }
  private comeNearer(): void {
    const { x, y, scaleX } = this.find('boat');
    void this.perform({ who: 'boat', to: { x: x + ROW.x, y: y + ROW.y, scale: scaleX + ROW.scale }, seconds: 1 });
  }
}
register({ lv613_LevelCtrl });
