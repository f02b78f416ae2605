import { link, playClip } from 'engine';
import { LevelCtrl_PropReaction, type Use } from 'kits/drag/PropReaction';
import type { Cue, Reaction } from 'kits/story/cues';
import type { Line } from 'kits/story/lines';
import type { Answers } from 'kits/story/StoryLevel';
import { COUNT, GHOSTS } from './ghosts';
import { lines } from './lines';

/** Faces of ghosts. */
const [FRIGHTENED, TERRIFIED, COSY, IN_TEARS] = [0, 1, 2, 3] as const;
const ON_PILE = { on: GHOSTS } as const;
const WAKES: Cue = { who: 'girl', mood: 'furious', wears: { sewn: [] }, clip: 'jump' };
/** Nor does the cat sleep through it. */
const JUMPS_UP: Cue = { who: 'cat', look: 'startled', meanwhile: true };
/** One eye, and then the other side. */
const STIRS: Cue = { who: 'cat', seems: 'sits', sound: 'lv516_23_purr', wait: 0.8 };
/** However softly it ticks, she hears it. */
const SNOOZES: Cue = { who: 'girl', mood: 'bored', says: lines.snooze };

/** Ten ghosts lie on the only warm thing in the palace. Whatever she has in her suitcase is too modern for them. */
export class lv516_23_LevelCtrl extends LevelCtrl_PropReaction {
  override goal = COUNT;
  override drags = { hits: 'boxes' } as const;
  override uses: Readonly<Record<string, Use>> = {
    teeth: { ...ON_PILE, does: this.scares('teeth', lines.teeth, FRIGHTENED, 'lv516_23_gj') },
    dryer: { ...ON_PILE, does: [() => this.loseHat(), ...this.scares('dryer', lines.dryer, FRIGHTENED, 'lv516_23_dry')] },
    robot: { ...ON_PILE, does: this.scares('robot', lines.robot, IN_TEARS) },
    phone: { ...ON_PILE, does: this.scares('phone', lines.phone, FRIGHTENED, 'shell_popup') },
    scales: { ...ON_PILE, does: this.scares('scales', lines.scales, COSY) },
    torch: { ...ON_PILE, does: this.scares('torch', lines.torch, FRIGHTENED) },
    router: { ...ON_PILE, does: this.scares('router', lines.router, FRIGHTENED) },
    bill: { ...ON_PILE, after: 'carpet', does: this.scares('bill', lines.bill, IN_TEARS, '300_ef_paper_spread') },
    carpet: {
      is: 'helps',
      does: [
        { who: 'carpet', look: 'turned', how: 'jelly', sound: '300_ef_cloth' },
        { who: 'bill', clip: 'popIn' },
      ],
    },
    trumpet: { does: [() => this.laba()] },
    plug: { on: 'trumpet', like: 'trumpet', does: [() => this.laba()] },
    remote: {
      on: 'Tv',
      does: [
        () => this.putAway('remote'),
        { who: 'news', clip: 'popIn' },
        { who: 'Tv', says: lines.evening },
        ...this.scares(null, lines.news, TERRIFIED),
        { who: 'news', clip: 'fadeOut', meanwhile: true },
      ],
    },
    alarm: {
      ...ON_PILE,
      is: 'fatal',
      does: [
        () => this.all(TERRIFIED),
        () => this.ring(),
        { ...WAKES, sound: 'lv516_23_nz', meanwhile: true },
        JUMPS_UP,
        () => this.say(this.nowghost, lines.alarm),
      ],
    },
  };
  override refusing = ['girl', 'cat', 'Tv'];
  override rest = [() => this.dozeOff()];
  override wrongTries: Answers = {
    // Beside the pile it only ticks.
    alarm: [SNOOZES],
    girl: [
      { who: 'girl', mood: 'happy', says: lines.more },
      { who: 'girl', clip: 'shake' },
    ],
    cat: [STIRS],
    Tv: [{ who: 'Tv', clip: 'shake' }],
  };
  // The dark screen asks for its remote control.
  override asides: Answers = {
    cat: [STIRS],
    alarm: [SNOOZES],
    Tv: [
      [
        { who: 'Tv', clip: 'wobble', meanwhile: true },
        { who: 'remote', clip: 'jump' },
      ],
    ],
  };
  /** It is three o'clock, and nobody has had to touch it. */
  override timeUp: Reaction = [() => this.all(TERRIFIED), { who: 'alarm', clip: 'shake', sound: 'lv516_23_nz', meanwhile: true }, JUMPS_UP, WAKES];
  end = link();
  /** So many have been frightened; the last of them may still have her say. */
  private scared = 0;
  /** What the topmost one has before her eyes. */
  private seen: string | null = null;

  override async play() {
    this.guide('dryer', { to: 'ghost5', thenPanel: false });
    for (const who of ['girl', ...GHOSTS]) this.onTap(who, () => this.hushes());
    // All else is for the ghosts; whoever brings them these two sees where they belong.
    for (const [thing, place] of Object.entries({ remote: 'Tv', plug: 'trumpet' })) this.onMiss(thing, () => this.clip(place, 'wobble'));
    this.onTap('plug', () => this.clip('trumpet', 'wobble'));
    // A tap on the others shows whom they are for.
    for (const [thing, { on }] of Object.entries(this.uses)) {
      if (on === GHOSTS && thing !== 'alarm') this.onTap(thing, () => this.guide(thing, { to: this.nowghost, thenPanel: false }));
    }
    // Its keys are there to be pressed.
    this.onTap('remote', () => this.press('remote'));
    await this.usedUp();
    if (this.isfail) await this.wakeUp();
    else await this.sleepOn();
  }

  /** Who lies on top, below those who are about to leave. */
  private get nowghost(): string {
    return `ghost${Math.max(0, COUNT - 1 - this.scared)}`;
  }
  private ghostsstate(ghost: string, look: number): Reaction {
    return [{ who: `${ghost}/whole/face`, look }];
  }
  private all(look: number): Promise<void> {
    const left = GHOSTS.slice(0, COUNT - this.gamestep);
    for (const ghost of left) void playClip(this.find(ghost), 'shivers');
    return this.perform(left.flatMap((ghost) => this.ghostsstate(ghost, look)));
  }
  /** When the topmost one has had enough, those below doze off again. */
  private dozeOff(): Promise<void> {
    return this.perform(GHOSTS.slice(0, COUNT - this.gamestep).flatMap((ghost) => this.ghostsstate(ghost, COSY)));
  }
  /** The topmost one sees it close by, and those below hear of it. */
  private scares(thing: string | null, line: Line, look: number, sound = 'lv516_23_boo'): Reaction {
    return [() => this.scare(thing, line, look, sound)];
  }
  private async scare(thing: string | null, line: Line, look: number, sound: string): Promise<void> {
    const ghost = this.nowghost;
    const isFirst = !this.scared;
    this.scared += 1;
    const next = this.nowghost;
    const beside = thing && `near-${thing}`;
    // There is room for one thing.
    this.takeAway(this.seen);
    this.seen = beside;
    // Above the whole pile there is only room for words.
    const y = this.find(ghost).y - (isFirst ? 56 : 10);
    void playClip(this.find(ghost), 'shivers');
    await this.perform([
      ...this.ghostsstate(ghost, look),
      ...(next === ghost ? [] : this.ghostsstate(next, FRIGHTENED)),
      ...(beside
        ? [
            { who: beside, to: { y }, seconds: 0 },
            { who: 'view', shown: true, to: { y: y + 60 }, seconds: 0 },
            { who: beside, clip: 'popIn', meanwhile: true },
          ]
        : []),
      { who: ghost, says: line, sound },
      () => this.takeAway(beside),
    ]);
  }
  /** Beside whoever lies on top, and nobody can stop it. */
  private ring(): void {
    this.takeAway(this.seen);
    const bell = 'near-alarm';
    const shakes: Cue = { who: bell, clip: 'shake' };
    void this.perform([{ who: bell, to: { y: this.find(this.nowghost).y - 10 }, seconds: 0 }, { who: bell, clip: 'popIn' }, shakes, shakes, shakes]);
  }
  /** Unless something else has taken its place. */
  private takeAway(beside: string | null): void {
    if (!beside || beside !== this.seen) return;
    this.seen = null;
    this.find('view').active = false;
    void this.clip(beside, 'popOut');
  }
  /** What was used without being dropped anywhere. */
  private putAway(thing: string): void {
    if (this.find(thing).active) void this.clip(thing, 'fadeOut');
  }
  private press(thing: string): void {
    this.tellPanel('CLOSEGUIDE');
    this.stir('right', thing);
    void this.use(thing);
  }
  private loseHat(): void {
    void this.perform({ who: `${this.nowghost}/whole/hat`, to: { x: -420, y: 300, angle: 400 }, seconds: 0.9 });
  }
  /** The loudspeaker wakes up before everybody else. */
  private async laba(): Promise<void> {
    this.putAway('plug');
    await this.input.during(
      this.perform([
        { who: 'waves', clip: 'popIn', meanwhile: true },
        { who: 'trumpet', clip: 'shake', says: lines.exercise },
        { who: 'waves', clip: 'fadeOut', meanwhile: true },
        ...this.scares(null, lines.run, IN_TEARS),
      ]),
    );
  }
  protected override counted(count: number): Reaction {
    return [{ who: `ghost${COUNT - count}`, clip: 'leaves' }];
  }
  /** The lowest one asks for silence. When she is the last, her face tells what she has just seen. */
  private hushes(): Promise<void> {
    const looks = (look: number): Reaction => (this.nowghost === 'ghost0' ? [] : this.ghostsstate('ghost0', look));
    return this.perform([...looks(FRIGHTENED), { who: 'ghost0', clip: 'wobble', sound: 'lv516_23_boo' }, ...looks(COSY)]);
  }

  /** The whole bed is hers, and she is warm without a quilt. The next night they come back, and in good order. */
  private async sleepOn() {
    await this.perform([{ wait: 0.6 }, { who: 'girl', pose: 'lie', wears: { extras: [] }, clip: 'jelly' }, { wait: 0.8 }]);
    await this.poster('queue', { sound: 'lv516_23_dry' });
    this.win();
  }
  private async wakeUp() {
    await this.wait(1);
    this.end.active = true;
    await this.clip(this.end, 'jelly');
    await this.wait(1.2);
    this.lose();
  }
}
