import { game, type Point } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { isInside } from 'kits/drag/hits';
import type { Reaction } from 'kits/story/cues';
import { type Answers, StoryLevel } from 'kits/story/StoryLevel';
import { onTap, partTouched } from 'kits/story/taps';
import { AudioManager } from 'services';
import { leveltextdata } from './lines';
import { comesOut, refusals, swells } from './reactions';
import { DOORS, KICKED, kick, reaches, TOOLS } from './tools';

/** How she takes each door when she sees it; by the eighth she has lost patience. */
const MOODS = ['happy', 'smug', 'laughing', 'love', 'puzzled', 'shocked', 'bored', 'angry', 'cheeky', 'puzzled'] as const;

/** Ten doors without a wall, and noodles that get cold. */
export class lv516_37_levelCtrl extends StoryLevel {
  override wrongTries = refusals;
  override timeUp = swells;
  /** Nothing wakes him, but something moves beside him. */
  override asides: Answers = {
    player: [{ who: 'player', mood: 'bored', strikes: 'crossed' }],
    boxes: [{ who: 'tower', clip: 'jelly' }],
    sleeper: [[() => this.perform(this.find('bomb').active ? { who: 'bomb', clip: 'jelly' } : { who: 'lamp', clip: 'wobble' })]],
  };
  /** The door to be opened next. */
  gamestep = 0;
  /** A door is opening. */
  isworking = false;
  /** The last finger came down on her. */
  private isLed = false;

  override play() {
    game.touches.everywhere.on('start', this.click, this);
    for (const id of Object.keys(TOOLS)) this.prepare(id);
    this.prepareLeg();
    for (const door of DOORS) this.onTap(door, () => this.knock(door));
    void this.search();
    void this.asks();
    this.guide('1', { to: 'lock' });
    this.beckon({
      curtain: { who: 'curtain', clip: 'shake' },
      lamp: { who: 'lamp', clip: 'wobble' },
      legrect: [() => this.gamestep === KICKED && this.clip('legrect', 'jelly')],
    });
  }

  /** Every touch on the level is heard; a thumb that rests there keeps nobody out. */
  private click(point: Point): void {
    this.isLed = game.touches.under(point)?.lineage.includes(this.find('player')) ?? false;
    if (partTouched(this.node, point) === 'level') this.sound(AudioManager.audioName.BUTTON);
  }
  /** She asks once. */
  private async asks() {
    await this.say('player', leveltextdata.polite);
    void this.perform({ who: 'player', mood: 'angry', pose: 'hips' });
    await this.say('curtain', leveltextdata.rules);
    void this.perform({ who: 'player', mood: 'smug' });
  }
  private prepare(id: string): void {
    const node = this.find(id);
    const fits = (door: { name: string }): boolean =>
      !this.isworking && door.name === DOORS[this.gamestep] && !!TOOLS[id]?.opens.includes(this.gamestep);
    Object.assign(node.the(Draggable), { accepts: fits, picks: () => (this.isworking ? null : node) });
    this.onDrop(node, () => this.onItemEvent(id));
  }
  /** She may knock as often as she likes. */
  private knock(door: string): void {
    if (this.isworking) return;
    this.sound('lv516_37_knock');
    void this.reply((refusals as Answers)[door]?.[0] ?? []);
  }
  private prepareLeg(): void {
    const foot = this.find('legrect');
    const grips = ['leg', 'bent', 'legrect'].map((part) => this.find(part).the(Draggable));
    for (const grip of grips) {
      grip.accepts = ({ name }) => !this.isworking && this.gamestep === KICKED && name === DOORS[KICKED];
      // There is only one foot for two thumbs, and while a door still opens the kick has to wait for the next one.
      grip.picks = () => (this.isworking || grips.some((other) => other !== grip && other.isLifted) ? null : foot);
    }
    this.onDrop(foot, () => this.kicks(kick));
    // Who only taps it means the same.
    const tapped = (): void => {
      if (this.isworking) return;
      if (this.gamestep === KICKED) this.kicks(reaches);
      else void this.clip(foot, 'jelly');
    };
    for (const { node } of grips) this.onTap(node, tapped);
  }
  /** Whoever leads her to the automatic door wants her to go through. Through a shut one she can't, nor may she go round to the customer. */
  protected override countsAsTapAt(point: Point): boolean {
    const met = game.touches.under(point)?.lineage ?? [];
    const isAtDoor = DOORS.some((door) => met.includes(this.find(door)));
    if (!this.isLed || this.isworking || !(isAtDoor || isInside(this.find('granny'), point))) return super.countsAsTapAt(point);
    if (isAtDoor && this.gamestep === KICKED) this.kicks(reaches);
    else void this.reply(refusals.boxes[0]);
    return true;
  }
  private kicks(how: Reaction): void {
    void this.open(this.perform([{ who: 'player', mood: 'furious', meanwhile: true }, ...how]));
  }
  /** Behind the blind is a lamp, and beside the lamp is what opens the last door. */
  private async search() {
    // Whoever searches the box may knock anywhere on it.
    await this.touched('curtain', 'front');
    await this.perform({ who: 'curtain', to: { scaleY: 0.08 }, sound: 'lv516_37_blind' });
    await this.touched('lamp');
    await this.perform([
      { who: 'bomb', clip: 'popIn', sound: 'lv516_37_lamp', meanwhile: true },
      { who: 'lamp', to: { y: 130, opacity: 0 } },
    ]);
  }
  /** No hand points there: it has to be found. */
  private touched(...places: readonly string[]): Promise<void> {
    return new Promise((resolve) => {
      const tapped = () => {
        for (const stop of stops) stop();
        resolve();
      };
      const stops = places.map((place) => onTap(this.find(place), this, tapped, { sound: '' }));
    });
  }

  private onItemEvent(id: string): void {
    void this.open(this.perform(TOOLS[id]?.does(DOORS[this.gamestep] ?? '') ?? []));
  }
  private async open(opening: Promise<void>) {
    this.isworking = true;
    if (this.gamestep === DOORS.length - 1) this.decide('won');
    await opening;
    this.find(DOORS[this.gamestep] ?? '').active = false;
    this.gamestep += 1;
    this.sound('findword_success');
    const behind = DOORS[this.gamestep + 1];
    if (behind) this.find(behind).active = true;
    if (this.gamestep === DOORS.length) return this.end();
    void this.perform({ who: 'player', mood: MOODS[this.gamestep] ?? 'smug' });
    this.isworking = false;
  }

  private async end() {
    this.decide('won');
    await this.perform(comesOut);
    await this.poster('ending', { sound: 'lv516_37_slurp' });
    this.win();
  }
}
