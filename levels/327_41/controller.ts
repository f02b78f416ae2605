import { type Node, register, ScrollView, tween } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { showOnly } from 'kits/story/looks';
import { SOFTLY } from 'kits/story/Speech';
import { type Answers, StoryLevel } from 'kits/story/StoryLevel';
import { write } from 'kits/story/write';
import { lines, type Sleeper } from './lines';

const ALL = Object.keys(lines) as Sleeper[];
const COVERS = ['toilet', 'icoBox', 'plat'];
/** Who is round hovers, and all of them a little higher with each stroke. */
const HOVER = 9;
/** So far from the middle somebody can still be seen whole, with his words beside him. */
const WHOLE = 60;

/** A sports day on which all lie flat, and a boy with a pump who can't stop. */
export class LevelCtrl_327_41 extends StoryLevel {
  override manner = SOFTLY;
  override wrongTries: Answers = {
    boy: [{ who: 'boy', mood: 'stuffed', sound: '327_41_pfft' }],
    // Who is round already gets a hiccup; what is shut opens, as it does by a tap.
    ...Object.fromEntries(ALL.map((who) => [who, [{ who: `${who}/thin`, clip: 'jump', sound: '327_41_pump' }]])),
    ...Object.fromEntries(COVERS.map((who) => [who, [[{ who, clip: 'jelly', sound: '327_41_pfft' }, () => this.knock(who)]]])),
  };
  /** Who can be found now. */
  private readonly candidates = new Set<Sleeper>(['female', 'male', 'dog', 'oldwoman', 'emcee', 'god', 'mouse']);
  private readonly done = new Set<Sleeper>();
  /** Whether the manhole is open. */
  private isOff = false;

  protected override get unfinished() {
    return ALL.flatMap((who) => (this.done.has(who) ? [] : this.find(who)));
  }

  override play() {
    this.uncover('icoBox', 'beggar');
    this.uncover('toilet', 'oldman');
    void this.takenAway('plat').then(() => this.slideOff());
    const pump = this.find('dumbbell');
    // In the order in which they are tried.
    pump.the(Draggable).onto = ALL.map((who) => this.find(who));
    pump.the(Draggable).refusedBy = [...COVERS, 'boy'].map((who) => this.find(who));
    pump.the(Draggable).accepts = ({ name }) => this.candidates.has(name as Sleeper) && !this.done.has(name as Sleeper);
    for (const who of ALL) this.needs(who, pump, { who: `${who}/fat`, clip: 'jelly', sound: '327_41_pfft' });
    this.guide(pump, { to: 'female' });
    this.onDrop(pump, (sleeper) => void this.inflate(sleeper));
    this.onStray(pump, () => this.perform({ who: 'boy', strikes: 'shrug', sound: '327_41_pfft' }));
    this.beckon({
      toilet: { who: 'toilet', clip: 'shake' },
      icoBox: { who: 'icoBox', clip: 'shake' },
      plat: { who: 'plat', clip: 'jump' },
    });
  }

  private uncover(place: string, who: Sleeper): void {
    void this.tapped(place).then(() => {
      this.sound(place === 'toilet' ? '300_ef_door_open_lock' : '300_ef_open_cabinet');
      this.find(place).at('close').active = false;
      this.find(place).at('open').active = true;
      this.appear(who);
    });
  }
  private knock(place: string): void {
    if (place === 'plat') void this.slideOff();
    else this.countsAsTap(place);
  }
  private async slideOff() {
    if (this.isOff) return;
    this.isOff = true;
    const { x, y } = this.find('plat');
    await this.perform({ who: 'plat', to: { x: x - 100, y: y + 100 }, ease: 'quadOut', sound: '300_ef_open_cabinet' });
    this.appear('neighbor');
  }
  private appear(who: Sleeper): void {
    this.find(who).active = true;
    this.candidates.add(who);
  }

  private async inflate(sleeper: Node) {
    const who = sleeper.name as Sleeper;
    this.done.add(who);
    const left = ALL.length - this.done.size;
    if (left) write(this.find('dumbbell').at('lbl'), `x${left}`);
    else {
      this.find('dumbbell').active = false;
      this.decide('won');
    }
    this.sound('300_ef_findS_2');
    this.sound('327_41_pump');
    showOnly(sleeper, 'thin');
    // From now on he stands.
    Object.assign(sleeper.at('rect'), { y: 130, width: 220, height: 290 });
    const body = sleeper.at('thin');
    const { scaleX, scaleY } = body;
    Object.assign(body, { scaleX: scaleX * 1.5, scaleY: scaleY * 0.3 });
    tween(body)
      .to(0.22, { scaleX: scaleX * 1.05, scaleY: scaleY * 1.25 }, 'quadOut')
      .to(0.18, { scaleX, scaleY });
    for (const one of this.done) tween(this.find(one).at('thin')).by(0.5, { y: HOVER }, 'quadOut');
    this.follow(sleeper);
    await this.say(body.at(0), lines[who]);
    if (!left) await this.flyOff();
  }
  /** Whoever speaks at the edge of the picture comes further in. */
  private follow(sleeper: Node): void {
    const { x } = sleeper.placeIn(this.node);
    const picture = this.find('view/picture');
    const next = picture.x + Math.max(-WHOLE, Math.min(WHOLE, x)) - x;
    this.find('view').the(ScrollView).stop();
    tween(picture).to(0.4, { x: Math.max(720 - picture.width, Math.min(0, next)) }, 'sineInOut');
  }
  private async flyOff() {
    await this.poster('end');
    this.win();
  }
}
register({ LevelCtrl_327_41 });
