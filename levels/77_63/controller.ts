import { game, type Node, register, type Touch } from 'engine';
import { Draggable, hasMoved } from 'kits/drag/Draggable';
import type { Cue } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { StoryLevel } from 'kits/story/StoryLevel';
import { poke } from 'kits/story/Ticklish';
import { opening } from './lines';
import { tricks } from './tricks';

/** The only thing that is for him, and not for the queue. */
const DUMPLINGS = 7;
const HUNGRY: Cue = { who: 'people', strikes: 'rubBelly', mood: 'love' };
/** The sign says it all. */
const STRICT: Cue = { who: 'people', facing: 'left', strikes: 'point', mood: 'angry' };
/** It is he who is tricked: only the others are glad of it. */
const BAFFLED: Cue = { who: 'people', mood: 'puzzled' };
const STEP = { x: -80, y: 50 } as const;

/** Ten of eighty want to dance, and at the door stands somebody for whom rules are rules. */
export class Level_77_63 extends StoryLevel {
  override music = 'lv77_63_bgm';
  override wrongTries: Answers = {
    people: [STRICT],
    prop_7: [HUNGRY],
    clicknode: [HUNGRY],
    any: [
      [
        { who: 'queueUp', clip: 'popIn', wait: 0.9 },
        { who: 'queueUp', clip: 'popOut' },
      ],
    ],
  };
  private isclick = true;

  override async play() {
    // Whoever pulls it to him while somebody is on the way in has not tapped it: it follows later.
    this.onTap('clicknode', (touch) => !hasMoved(touch) && this.uncover());
    for (const i of tricks.keys()) this.offer(i);
    // Whoever takes him the whole steamer means what is in it; anywhere else it comes back open.
    this.offer(DUMPLINGS, 'clicknode');
    this.onMiss('clicknode', () => this.uncover());
    for (const place of this.queue) this.onTap(place, (touch) => this.ask(place, touch));
    this.guide('prop_0', { to: this.queue[0] ?? 'people' });
    await this.say('people', opening);
  }
  private get queue(): readonly Node[] {
    return this.find('playerparent').children.filter(({ isAlive }) => isAlive);
  }

  /** Whoever taps one of them, or pulls her to the door, sees why she needs a trick. To her trick she can be pulled, too. */
  private ask(place: Node, { point }: Touch): void {
    const prop = game.touches.under(point)?.lineage.find((one) => one.get(Draggable)?.onto.includes(place));
    if (prop && this.isclick && place === this.queue[0]) {
      prop.active = false;
      prop.bubble('dropped', place);
      return;
    }
    poke(place.at('who'));
    if (this.isclick) void this.reply(STRICT);
  }
  private uncover(): void {
    this.find('clicknode').active = false;
    void this.perform([
      { who: 'shownode', clip: 'popIn', meanwhile: true },
      { who: 'prop_7', clip: 'popIn' },
      { who: 'people', mood: 'love' },
    ]);
  }
  private offer(i: number, name = `prop_${i}`): void {
    const prop = this.find(name);
    const isHis = i === DUMPLINGS;
    Object.assign(prop.attach(Draggable), {
      onto: isHis ? [this.find('people')] : this.queue,
      refusedBy: isHis ? this.queue : [this.find('people')],
      // While somebody is on the way in, nobody takes anything: it comes home, and goes there afterwards.
      picks: () => (this.isclick ? prop : null),
      liftsEarly: true,
      accepts: (target: Node) => isHis || target === this.queue[0],
    });
    this.onDrop(prop, () => void this.BtnClick(i));
    // At the gate or the window it helps nobody: whoever could use it says so.
    this.onStray(prop, () => {
      const [first] = this.queue;
      return first && this.reply(isHis ? HUNGRY : { who: first.at('who'), strikes: 'wave' });
    });
  }

  private async BtnClick(i: number) {
    const [place] = this.queue;
    const trick = tricks[i];
    if (!place || !trick) return;
    if (this.queue.length === 1) this.decide('won');
    this.isclick = false;
    // Nobody leaves a lid behind.
    if (i === DUMPLINGS) this.find('shownode').active = false;
    else await this.perform(BAFFLED);
    await this.perform(trick({ place, who: place.at('who') }, (name) => this.find(name)));
    void this.hush();
    await this.perform({ who: this.find('hall').at(place.name), clip: 'popIn' });
    // The more of them are in, the brighter the street.
    void this.clip(this.find('lights').at(place.name), 'popIn');
    place.destroy();
    if (!this.queue.length) return this.close();
    await this.MoveStuPos();
    this.isclick = true;
  }
  private async MoveStuPos() {
    await Promise.all(
      this.queue.map((place) => {
        const { x, y, scale } = place;
        return this.perform([
          { who: place.at('who'), move: 'walk', facing: 'left' },
          { who: place, to: { x: x + STEP.x, y: y + STEP.y, scale: scale - 0.05 } },
          { who: place.at('who'), move: 'groove' },
        ]);
      }),
    );
  }

  private async close() {
    await this.perform([
      { who: 'people', pose: 'crossed', mood: 'puzzled', facing: 'left', wait: 0.6 },
      { who: 'people', facing: 'right', mood: 'cheeky', wait: 0.6 },
      { who: 'people', wears: { hat: null }, move: 'groove', wait: 0.5 },
      { who: 'people', to: { x: -240, y: 180, opacity: 0 }, seconds: 1.2 },
    ]);
    await this.blackout();
    this.find('end').active = true;
    this.sound('lv77_63_snore');
    await this.finale({ on: 'poster', cast: 'all' });
    this.win();
  }
}
register({ Level_77_63 });
