import { Figure } from 'art/components';
import { distance, game, type Node, playClip, register, stopTweens, tween } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { feelOn } from 'kits/drag/nearby';
import { FindLevel } from 'kits/find/FindLevel';
import { Ride } from 'kits/ride/Ride';
import { BubbleAt, SOFTLY } from 'kits/story/Speech';
import { onTap } from 'kits/story/taps';
import { write } from 'kits/story/write';
import { AudioManager } from 'services';
import { lines } from './lines';
import * as reactions from './reactions';

/** By how much each thing holds the bike back, by its number. */
const FASTER = [1, 1.5, 1.1, 1.1, 1.3, 2, 1.5, 3, 2, 1.1, 2];
/** These tumble away behind. */
const FLUNG: ReadonlySet<number> = new Set([1, 2, 3, 4, 6, 9, 10]);
/** From here on the wind howls. */
const STORM = 3000;
/** To the west, with so many finds left. */
const MILES = [9, 90, 900, 3600, 9000, 18000, 36000, 54000, 72000, 90000, 108000];
/** The upper edge of parasol, large hat and small hat, and of his bare head. */
const ABOVE = { 2: 345, 4: 262, 3: 200, bare: 130 } as const;
/** In the units of the bike: less is only a tug. */
const FREE = 80;

/** A bike catches up with a van as soon as the master has let go of ten things. */
export class LevelCtrl_316_16 extends FindLevel {
  override manner = SOFTLY;
  override finds = reactions.finds;
  override asides = { ...reactions.asides, milestone: [[() => write(this.find('milestone'), '还早')]] };
  override wrongTries = reactions.wrongTries;
  private bikeSpeed = 200;

  override async play() {
    const gone = this.passBy();
    // The rest of the hat is under the parasol, and the corner of its place is in the air.
    this.guide('brim');
    this.beat();
    void this.giveRing();
    void this.giveStaff();
    void this.pullChest();
    this.showHow('staff', 'rider', () => true);
    this.showHow('ring', 'brow', () => this.isBare);
    this.showHow('chest', 'wheel2', () => this.hasFound(5));
    this.giveSigns();
    await this.allFound();
    this.decide('won');
    await this.settled();
    await gone;
    await this.overtake();
    await this.poster('arrival', [() => this.crash(), { who: 'wheel', sound: 'lv316_16_gong', clip: 'jelly' }]);
    this.win();
  }

  /** The van is faster, for now. */
  private async passBy(): Promise<void> {
    await this.say('neighbour', lines.start);
    await this.perform([
      { who: 'van', to: { x: 620 }, seconds: 1, ease: 'expoIn', meanwhile: true },
      { who: 'rider', mood: 'furious', adds: ['steam'] },
      { wait: 1 },
    ]);
  }
  private async overtake(): Promise<void> {
    await this.perform([
      { who: 'van', to: { x: 170 }, seconds: 1, meanwhile: true },
      { who: 'master', mood: 'happy' },
      { wait: 1 },
      { who: 'door', shown: false, sound: 'lv316_16_thud' },
      { who: 'neighbour', mood: 'shocked' },
      { who: 'master', says: lines.end },
    ]);
    this.speedUp(1.5);
    await this.perform({ who: 'van', to: { x: -620 }, seconds: 1, ease: 'quadIn' });
  }

  private speedUp(factor: number): void {
    if (this.bikeSpeed < STORM && this.bikeSpeed * factor >= STORM) void AudioManager.playEffect('lv316_16_wind', true);
    this.bikeSpeed *= factor;
    void this.node.the(Ride).reach(this.bikeSpeed);
    this.find('rider').the(Figure).speed = Math.min(4, 0.8 + this.bikeSpeed / 1500);
  }
  /** The gate has stopped them: no wind any more, and nobody beats time. */
  private crash(): void {
    this.bikeSpeed = 0;
    game.audio.stopEffects();
  }
  /** The rider's tail beats time, and he pedals to it: the faster they go, the faster it is. */
  private readonly beat = (): void => {
    if (!this.bikeSpeed) return;
    // It answers nobody: the clock doesn't wait for it.
    void playClip(this.find('tail'), 'knocks');
    this.sound('lv316_16_tok');
    this.once(this.beat, Math.max(0.17, 1 / (1 + this.bikeSpeed / 800)));
  };

  private async giveRing(): Promise<void> {
    const ring = this.find('ring').the(Draggable);
    ring.accepts = () => this.isBare;
    // Its feathers look like a handle.
    feelOn(ring.node, [...this.find('rider').children.filter(({ name }) => name === 'feather'), this.find('plume')]);
    // Without his hats he looks bald already, but for the parasol.
    this.onMiss('ring', () => this.hasFound(3, 4) && !this.isBare && this.guide('parasol_2', { after: 0.6 }));
    await this.dropped('ring');
    void this.perform([
      { who: 'band', clip: 'popIn', meanwhile: true },
      { who: 'sleeve', shown: false },
    ]);
    this.carriedAway('ring', 'ring_5');
  }
  private async giveStaff(): Promise<void> {
    feelOn(this.find('staff'), [this.find('weight')]);
    this.onMiss('staff', () => this.perform({ who: 'bike', clip: 'drop', sound: 'lv316_16_thud' }));
    await this.dropped('staff');
    void this.perform(reactions.shrinks);
    this.carriedAway('staff', 'staff_7');
  }
  private async pullChest(): Promise<void> {
    const chest = this.find('chest');
    Object.assign(chest.the(Draggable), {
      hits: (thing: Node) => distance(chest.parent?.toLocal(thing.toWorld()) ?? chest, chest) > FREE,
      accepts: () => this.hasFound(5),
    });
    await this.dropped('chest');
    this.carriedAway('chest', 'chest_10');
  }
  /** What a finger has carried away counts as found, and is caught by nobody on its way. */
  private carriedAway(thing: string, spot: string): void {
    this.find(thing).the(Draggable).enabled = false;
    this.find(spot).active = true;
    this.discover(spot);
  }

  /** Most things go at a tap, and wherever they are dragged. So whoever taps or throws away one that has to be carried somewhere sees how, or what holds it. */
  private showHow(thing: string, to: string, isFree: () => boolean): void {
    const node = this.find(thing);
    const answer = (): unknown => {
      if (!node.the(Draggable).enabled) return;
      return isFree() ? this.guide(thing, { to }) : this.refuse(thing);
    };
    onTap(node, this, answer, { sound: '' });
    // What isn't free has answered already; the rest has to be back in its place.
    this.onMiss(thing, () => isFree() && this.guide(thing, { to, after: 0.3 }));
  }

  /** It trembles: now it can be taken. */
  private free(thing: string): void {
    const drag = this.find(thing).the(Draggable);
    if (!drag.isSecret || !drag.enabled) return;
    // It gets its rim when it is enabled.
    drag.enabled = false;
    drag.isSecret = false;
    drag.enabled = true;
    void this.clip(thing, 'trembles');
  }

  /** Nothing is left on the master's head, or over it. */
  private get isBare(): boolean {
    return this.hasFound(2, 3, 4);
  }

  /** Where his words hang: over whatever is still the highest on him. */
  private get above(): number {
    const highest = ([2, 4, 3] as const).find((id) => !this.hasFound(id));
    return highest ? ABOVE[highest] : ABOVE.bare;
  }

  protected override async bring(id: number, node: Node): Promise<void> {
    this.speedUp(FASTER[id] ?? 1);
    this.pose();
    // Until then his hats push the words over to the rider.
    if (id === 5) this.find('master').the(BubbleAt).remove();
    this.find('shade').y = this.above;
    if (id === 3 && !this.hasFound(4)) void this.perform({ who: 'hat_4', to: { y: 108 }, ease: 'bounceOut' });
    if (this.isBare) {
      this.free('ring');
      this.find('plume').active = true;
    }
    if (this.hasFound(5)) this.free('chest');
    write(this.find('milestone'), `${MILES[this.useful().length]}里`);
    const thing = id === 10 ? this.find('chest') : node;
    if (id === 1) await this.perform(reactions.waves(thing));
    if (FLUNG.has(id)) await this.fling(thing);
    if (id === 7) await this.wait(2);
    await super.bring(id, thing);
    // The fish goes on beating.
    if (id !== 8) thing.active = false;
  }
  private async fling(thing: Node): Promise<void> {
    this.sound('lv316_16_throw');
    // However fast they are by now, one sees what flies off, and who sits in it.
    const seconds = Math.max(1.2, (360 + thing.x) / this.bikeSpeed / 2);
    await this.node.the(Ride).fling(thing, { to: { x: -620, y: thing.y - 180 }, turns: 1, seconds });
  }

  /** With both hands at his head he holds on to nothing; and at full speed he flies behind like a flag. */
  private pose(): void {
    const master = this.find('master');
    if (!this.hasFound(5) || master.the(Figure).pose === 'hang') return;
    master.the(Figure).pose = 'sitAche';
    if (!this.hasFound(8) || this.hasFound(10)) return;
    master.the(Figure).pose = 'hang';
    stopTweens(master);
    void tween(master).to(0.4, { x: -370, y: 470, angle: -99, scale: 0.8 }, 'backOut').done;
  }
}
register({ '316_16_LevelCtrl': LevelCtrl_316_16 });
