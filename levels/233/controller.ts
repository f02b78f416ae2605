import { type Bubble, type Node, type Point, type Touch, tween } from 'engine';
import { Belated } from 'kits/drag/Belated';
import { Draggable } from 'kits/drag/Draggable';
import type { DragPlan } from 'kits/drag/DragPlan';
import { isInside } from 'kits/drag/hits';
import { feelOn } from 'kits/drag/nearby';
import { CounterSign } from 'kits/runner/CounterSign';
import type { Reaction } from 'kits/story/cues';
import { showOnly } from 'kits/story/looks';
import { type Answers, StoryLevel } from 'kits/story/StoryLevel';
import { AudioManager } from 'services';
import type { Eyes } from './car';
import { arrives } from './ending';
import { lines } from './lines';
import { COVERS, changes, HOME, IDS, STRENGTH, signs, type ThingName } from './things';

const ALL = Object.keys(IDS).length;
/** Seconds until he stands on his lift again when he was let go elsewhere. */
const BACK = 0.6;
/** Whoever lies below the lift thinks that it is his spanner. */
const feels: readonly Reaction[] = [
  [
    { who: 'hand', clip: 'popIn', sound: 'lv316_scatter', wait: 0.5 },
    { who: 'hand', shown: false },
  ],
];

/** An old car is to be the most beautiful one on the coast road, and he has slept since spring. */
export class LC_233 extends StoryLevel {
  /** The numbers of all that he has taken, in this order. */
  readonly compRecord: number[] = [];
  private charm = 0;
  /** Ends when he stands on his lift again. */
  private bath: Promise<void> = Promise.resolve();
  override asides: Answers = {
    legs: feels,
    // The lower one is stuck.
    drawers: [{ who: 'drawers', clip: 'jelly' }],
    // Whoever taps the shower sees who is to go there.
    rect_3: [[() => this.invites()]],
  };
  override wrongTries: Answers = {
    legs: feels,
    cabin: [[() => this.invites()]],
    any: [[() => this.refuses()]],
  };

  override play() {
    for (const name of ['battery', 'pump', 'grille', 'scissors', 'hubcaps', 'rag'] as const) this.offer(name);
    this.offer('role', ['rect_3', 'washFront'], { isCopied: false, after: 'lies', grows: 1 });
    const role = this.find('role');
    // His beard and his bow tie hang lower than his tyres.
    feelOn(role, [this.find('role/bodywork/beard'), this.find('role/bodywork/e_7')]);
    role.on('over', ({ data: wash }: Bubble<Node | null>) => this.wash(!!wash), this);
    role.on('lifted', () => this.perform({ who: 'hand', clip: 'popIn' }), this);
    role.on('released', () => this.perform({ who: 'hand', shown: false }), this);
    role.on('touchEnd', ({ point }: Touch) => this.fetches(point), this);
    // Once he has bathed he stays on his lift, whoever pulls at him.
    role.on('touchCancel', ({ state, point }: Touch) => state === 'lifted' && this.leads(point), this);
    this.onTap('role', () => this.winks());
    for (const [cover, [thing, opens]] of Object.entries(COVERS)) void this.open(cover, thing, opens);
    // When the bench is empty there is still something to be found.
    this.beckon({ ...signs, rect_3: [() => this.state === 1 && !this.compRecord.includes(IDS.role) && this.invites()] }, 5);
    // So high that the hand stays above his words.
    this.guide('battery', { to: 'role/bodywork/e_10' });
    void this.say('role', lines.opening);
    this.refreshProgress();
  }
  /** Whoever carries him to a thing wants him to have it: it comes when he is back. */
  private fetches(point: Point): void {
    const names = Object.keys(IDS).filter((name) => name !== 'role');
    const thing = names.map((name) => this.find(name)).find((one) => one.isActiveInTree && isInside(one, point));
    if (thing) this.once(() => this.node.the(Belated).bring(thing, this.find('neck')), BACK);
    else this.leads(point);
  }
  /** What hides something for him opens, and he may bathe as often as he likes. */
  private leads(point: Point): void {
    const cover = Object.keys(COVERS).find((name) => isInside(this.find(name), point));
    const isClean = this.compRecord.includes(IDS.role) && !this.find('place').active;
    if (cover) this.countsAsTap(cover);
    else if (isClean && isInside(this.find('rect_3'), point)) this.bath = this.bathes();
  }
  /** Whoever brings something to his empty place, while he bathes or comes home, means him, and so does who holds a bow tie right below his beard. */
  private offer(name: ThingName, onto: readonly string[] = ['role', 'place', 'neck'], plan: Partial<DragPlan> = {}): void {
    const accepts = (): boolean => this.wants(name);
    const refusedBy = name === 'role' ? [this.find('legs')] : [this.find('legs'), this.find('cabin')];
    void this.dropped(name, onto, { accepts, refusedBy, misses: 'home', hitSound: 'compOne_233', ...plan }).then(() => this.onRecord(name));
  }
  private async open(cover: string, thing: ThingName, opens: Reaction): Promise<void> {
    await this.tapped(cover);
    this.find(thing).active = true;
    this.offer(thing);
    await this.perform(opens);
    // Open, it must not catch the fingers that reach for the thing.
    this.find(cover).width = 0;
  }

  /** 1 as soon as he has air and current. */
  get state(): 0 | 1 {
    return STRENGTH.every((id) => this.compRecord.includes(id)) ? 1 : 0;
  }
  private wants(name: ThingName): boolean {
    if (STRENGTH.includes(IDS[name])) return true;
    return this.state === 1 && (name !== 'wax' || this.compRecord.includes(IDS.role));
  }
  private async refuses(): Promise<void> {
    const isDirty = this.state === 1;
    this.look(isDirty ? 'bliss' : 'one');
    void this.clip('role/bodywork', 'wobble');
    await this.say('role', isDirty ? lines.dirty : lines.weak);
    this.look(this.awake);
  }
  /** The shower is for nobody but him. */
  private invites(): Promise<void> {
    if (!this.compRecord.includes(IDS.role)) void this.clip('role/bodywork', 'jump');
    return this.perform({ who: 'rect_3', clip: 'jelly', sound: 'lv511_10_bubble' });
  }
  private get awake(): Eyes {
    return (['shut', 'one', 'open'] as const)[STRENGTH.filter((id) => this.compRecord.includes(id)).length] ?? 'open';
  }
  /** Whoever only taps him is greeted, with the horn as soon as there is current for it. */
  private async winks(): Promise<void> {
    void this.clip('role/bodywork', 'wobble');
    this.sound(this.compRecord.includes(IDS.battery) ? 'horn_233' : '300_ef_release');
    this.look(this.awake === 'one' ? 'shut' : 'one');
    await this.wait(0.5);
    this.look(this.find('water').active ? 'bliss' : this.awake);
  }
  private look(eyes: Eyes): void {
    showOnly(this.find('role/bodywork/eyes'), eyes);
  }

  /** As soon as he is held below the shower it rains, his back is scrubbed, and he shuts his eyes. */
  private wash(isOn: boolean): void {
    for (const part of ['water', 'backBrush']) this.find(part).active = isOn;
    this.look(isOn ? 'bliss' : this.awake);
    if (isOn) this.sound('lv511_10_bubble');
  }

  private async onRecord(name: ThingName): Promise<void> {
    this.compRecord.push(IDS[name]);
    const isLast = this.compRecord.length === ALL;
    if (isLast) this.decide('won');
    this.refreshProgress();
    if (STRENGTH.includes(IDS[name])) showOnly(this.find('role/tyres'), this.state ? 'full' : 'half');
    void this.perform(changes[name]);
    void this.clip('role/bodywork', 'jelly');
    this.look('bliss');
    if (name === 'role') this.bath = this.bathes();
    else await this.say('role', lines[name]);
    // Whatever he gets below the shower, even the last thing: he comes home first.
    await this.bath;
    this.look(this.awake);
    if (isLast) await this.onPlaySuccAni();
  }
  private async bathes(): Promise<void> {
    this.find('role').the(Draggable).enabled = false;
    this.find('place').active = true;
    this.wash(true);
    await this.perform({ who: 'role', to: { x: 214, y: 70 }, seconds: 0.2 });
    await this.say('role', lines.role);
    this.wash(false);
    await this.perform({ who: 'role', to: HOME, seconds: 0.6, sound: 'lv306_carRun' });
    this.find('place').active = false;
  }

  private refreshProgress(): void {
    tween<LC_233>(this).to(0.5, { shownCharm: 10 * this.compRecord.length });
    if (this.compRecord.length === ALL) void this.clip('crowned', 'popIn');
  }
  get shownCharm(): number {
    return this.charm;
  }
  set shownCharm(value: number) {
    this.charm = value;
    this.find('lbl_progress').the(CounterSign).text = `魅力值：${Math.trunc(value)}`;
  }

  /** Past everybody, back again, and up the coast road; then the petrol is gone: one yuan's worth. */
  private async onPlaySuccAni(): Promise<void> {
    void AudioManager.playMusic('succ_233');
    this.find('role').zIndex = 1;
    await this.perform([
      { who: 'role', to: { x: 700, scale: 1.7 }, seconds: 2, ease: 'quadIn', sound: 'lv306_carRun' },
      { who: 'role', to: { x: -700 }, seconds: 2, sound: 'horn_233' },
    ]);
    await this.poster('end', arrives);
    this.win();
  }
}
