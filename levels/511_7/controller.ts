import { game, link, type Node, type Point, register } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import type { Cue } from 'kits/story/cues';
import { type Answers, StoryLevel } from 'kits/story/StoryLevel';
import { poke } from 'kits/story/Ticklish';
import { onTap, partTouched } from 'kits/story/taps';
import { AudioManager } from 'services';
import { HERS, lines } from './lines';
import { PUPILS } from './pupils';
import { ways } from './ways';

/** From one place of the queue to the next one back. */
const [dicx, dicy] = [-80, -50];
/** Camera, homework, telephone and watch are meant for her eyes and ears: held out to her, or to the door that she guards, they work as well. */
const FOR_HER: ReadonlySet<string> = new Set(['2', '8', '9', '10']);
const guards: Cue = { who: 'teacher', mood: 'furious', strikes: 'point' };

/** Ten pupils are late, and a teacher guards the door. */
export class lv511_7_levelCtrl extends StoryLevel {
  /** The queue; its first child is the next one. */
  players = link();
  teacher = link();
  Items = link();
  /** Somebody is on his way past her. */
  isworking = false;
  /** He has his hands full, and goes on. */
  private sneaks: Node | null = null;
  /** Pupils through the door. */
  step = 0;
  override wrongTries: Answers = {
    ...Object.fromEntries(PUPILS.map((_, i) => [`pupil${i + 1}`, [{ who: `pupil${i + 1}`, strikes: 'point' } satisfies Cue]])),
    teacher: [guards],
    door: [guards],
    field: [{ who: 'coach', strikes: 'wave', sound: 'lv511_7_whistle' }],
  };

  override async play() {
    game.touches.everywhere.on('start', this._onTouchStart, this);
    this.onDrop(this.Items, (_, thing) => {
      const [front] = this.players.children;
      if (front) void this.onItemEvent(Number(thing.name) - 1, front);
    });
    // Whoever points at him may be hidden by those behind: he asks for it himself.
    this.onMiss(this.Items, () => this.perform({ who: this.players.at(0), clip: 'jump', strikes: 'wave' }));
    this.lineUp();
    // Each touch has its click already.
    const hears = (who: Node, answer: () => unknown) => onTap(who, this, answer, { sound: '' });
    for (const who of this.players.children)
      hears(who, () => {
        poke(who);
        this.showShelf();
      });
    hears(this.teacher, () => this.reply(guards));
    hears(this.find('ball'), () => {
      void this.clip('ball', 'wobble');
      this.showShelf();
    });
    await this.input.during(this.say(this.teacher, lines[HERS]));
    this.guide('1', { to: 'pupil1' });
  }
  /** Also while nothing can be touched. */
  private _onTouchStart(point: Point): void {
    if (partTouched(this.node, point) !== 'level') return;
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    // Whoever waits wants nobody to make a noise now.
    if (this.isworking) for (const who of this.players.children) if (who !== this.sneaks) void this.perform({ who, strikes: 'hush' });
  }
  /** Whoever taps one of them, pulls him to the door, or gives him the football, sees that he needs something from the shelf. */
  private showShelf(): void {
    for (const thing of this.Items.children) if (thing.isActiveInTree && thing.opacity) void this.clip(thing, 'jump');
  }
  /** Only the first one in the queue takes something. */
  private lineUp(): void {
    const [front, ...others] = this.players.children;
    if (!front) return;
    for (const thing of this.Items.all(Draggable)) {
      const onto = FOR_HER.has(thing.node.name) ? [front, this.teacher, this.find('door')] : [front];
      Object.assign(thing, { onto, refusedBy: [...others, this.teacher, this.find('door'), this.find('field')] });
    }
  }

  private async onItemEvent(id: number, who: Node): Promise<void> {
    const open = this.input.close();
    this.isworking = true;
    this.sneaks = who;
    if (this.step === PUPILS.length - 1) this.decide('won');
    await this.perform(ways[id]?.(who) ?? []);
    who.destroy();
    this.step += 1;
    await this.perform({ who: `in${this.step}`, clip: 'popIn' });
    if (this.step === PUPILS.length) return this.ends();
    await this.MoveStuPos();
    await this.perform({ who: this.teacher, mood: 'angry', pose: 'block', wait: 0.5 });
    this.isworking = false;
    this.lineUp();
    open();
  }
  private async MoveStuPos(): Promise<void> {
    const waiting = this.players.children.filter(({ isDoomed }) => !isDoomed);
    await Promise.all(
      waiting.map((who) =>
        this.perform([
          { who, move: 'walk', to: { x: who.x - dicx, y: who.y - dicy }, seconds: 0.5 },
          { who, move: null },
        ]),
      ),
    );
  }

  private async ends(): Promise<void> {
    // All ten look out of the door, very pleased.
    await this.wait(1);
    await this.poster('end', { sound: 'lv511_7_whistle' });
    this.win();
  }
}
register({ lv511_7_levelCtrl });
