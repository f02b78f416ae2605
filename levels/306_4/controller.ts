import { game, type Node, register, type Touch, tween } from 'engine';
import { Belated } from 'kits/drag/Belated';
import { Swipes, type Way } from 'kits/drag/Swipes';
import { MarkCom } from 'kits/find/entities';
import { FindLevel, type Finds } from 'kits/find/FindLevel';
import { showOnly } from 'kits/story/looks';
import { write } from 'kits/story/write';
import { lines } from './lines';
import { answers, finds, MOODS, pulls, tooDear } from './reactions';

/** From left to right. */
const WALLS = ['scene1', 'scene2', 'scene3'] as const;
const [LEFT, DOOR, RIGHT] = [0, 1, 2] as const;
const WAYS_OUT = ['lock', 'door'] as const;

/** The boss of a haunted house is locked in his own toilet, and all who want to frighten him just need to go. */
export class LevelCtrl_306_4 extends FindLevel {
  override music = 'lv306_4_1';
  override finds: Finds = { ...finds, 5: [...pulls, () => void this.climbs()] };
  override asides = answers;
  private wall: number = DOOR;
  /** Something will happen as soon as one looks there. */
  private awaited: number | null = null;
  private count = 0;
  private isTryUnlock = false;
  private canUnlock = false;

  override async play() {
    this.node.on('found', this.worry, this);
    this.onTap('leftbtn', () => this.turnTo(this.wall - 1));
    this.onTap('rightbtn', () => this.turnTo(this.wall + 1));
    this.hearSwipes();
    // Whoever wants to get out knocks at the door as well.
    for (const way of WAYS_OUT) this.onTap(way, () => this.tryUnlock());
    this.onTap('portrait', () => this.lookCloser());
    this.onTap('closeUp/back', () => this.lookAway());
    this.every(this.showWhere, 3);
    this.giveSigns();
    void this.say('boss', lines.opening);
    const visits = this.visits();
    await this.allFound();
    const opened = this.opened();
    await visits;
    // What he says of the last find is heard first.
    await this.settled();
    await this.lockTurnOpen(opened);
    await this.ghostShow();
    await this.poster('end');
    this.win();
  }
  private worry(): void {
    this.count += 1;
    this.lightUp();
    void this.perform({ who: 'boss', mood: MOODS[this.count] ?? 'shocked' });
  }

  /** Nothing that happens at the door is missed in the dark. */
  private lightUp(): void {
    this.find('dark').active = false;
  }

  /** Whoever pushes a wall aside looks at the next one, also where he sits in front of it. */
  private hearSwipes(): void {
    for (const name of ['contents', 'boss', 'toilet']) {
      const place = this.find(name);
      const swipes = place.attach(Swipes, { quick: 8 });
      const isWall = name === 'contents';
      let by = 0;
      const turn = (): void => {
        if (by && this.find(by > 0 ? 'rightbtn' : 'leftbtn').active) this.turnTo(this.wall + by);
        by = 0;
      };
      const feel = (way: Way, touch?: Touch): void => {
        swipes.answer();
        // Whoever hands him the bottle, or the core, means that and not the wall.
        if (touch?.target?.lineage.some((node) => node.get(MarkCom)?.isFind === false)) return;
        by = { left: 1, right: -1, up: 0, down: 0 }[way];
        if (isWall) turn();
      };
      place.on('swipe', feel, this);
      if (isWall) continue;
      // Where he is led to is known when the finger lifts.
      const lift = (touch: Touch): void => {
        if (this.lead(touch)) by = 0;
        turn();
      };
      for (const end of ['touchEnd', 'touchCancel']) place.on(end, lift, this);
    }
  }
  /** Whoever leads him to something wants him to use it. */
  private lead({ point }: Touch): boolean {
    const felt = game.touches.under(point)?.lineage ?? [];
    const belated = this.node.the(Belated);
    const thing = felt.find((one) => belated.wantsTap(one));
    if (thing) belated.tap(thing, point);
    else if (felt.includes(this.find('portrait'))) this.lookCloser();
    else if (felt.includes(this.find('machine'))) void this.reply(tooDear);
    else if (WAYS_OUT.some((way) => felt.includes(this.find(way)))) this.leadOut();
    else return false;
    return true;
  }
  private turnTo(wall: number): void {
    this.wall = wall;
    this.lightUp();
    void this.hush();
    showOnly(this.find('contents'), WALLS[wall] ?? null);
    this.find('leftbtn').active = wall > LEFT;
    this.find('rightbtn').active = wall < RIGHT;
    // Whoever has looked over the wall is gone when one looks again.
    this.find('vampire').active = false;
    this.node.emit('turned');
  }
  private async lookedAt(wall: number): Promise<void> {
    this.awaited = wall;
    await this.isBefore(wall);
    this.awaited = null;
  }
  private async isBefore(wall: number): Promise<void> {
    while (this.wall !== wall) await new Promise<void>((resolve) => this.node.onNext('turned', resolve, this));
  }
  private async found(no: number): Promise<void> {
    while (this.node.all(MarkCom).some(({ id, isFind }) => id === no && !isFind))
      await new Promise<void>((resolve) => this.node.onNext('found', resolve, this));
  }

  /** Whose hair it was; whoever has turned away meets her when he looks there again. */
  private async climbs(): Promise<void> {
    await this.isBefore(LEFT);
    await this.perform({ who: 'vampire', shown: true, to: { y: 20 }, seconds: 1 });
    if (this.find('vampire').isActiveInTree) await this.say('vampire', lines.vampire);
  }

  /** Those who can't wait any longer, one after the other. */
  private async visits(): Promise<void> {
    while (this.count < 2) await new Promise<void>((resolve) => this.node.onNext('found', resolve, this));
    await this.zombieCalls();
    await this.lookedAt(LEFT);
    await this.perform([
      { who: 'core_7', shown: true, to: { x: 250 }, seconds: 0.8, ease: 'cubicOut' },
      { who: 'core_7', says: lines.core, meanwhile: true },
    ]);
    await this.found(7);
    await this.perform([{ wait: 0.5 }, { who: 'hand_8', shown: true, to: { y: 130 }, seconds: 1 }]);
    await this.found(8);
    await this.lookedAt(DOOR);
    await this.perform([{ wait: 1 }, { who: 'hole', shown: true, sound: 'lv306_4_19', wait: 1.2 }, { who: 'finger', shown: false }]);
    await this.found(9);
    await this.perform([{ wait: 2.5 }, { who: 'eye_9', shown: false }, { who: 'face_10', shown: true }, { who: 'coin_10', clip: 'popIn' }]);
    await this.found(10);
    this.takeCoin();
    await this.perform([
      { wait: 1 },
      () => this.lookAway(),
      { who: 'coin_10', shown: false },
      { who: 'fare', shown: true, to: { x: 162, y: -24, scale: 0.5 }, sound: 'redpacket_click' },
      { who: 'fare', shown: false },
    ]);
  }
  private async zombieCalls(): Promise<void> {
    this.ring();
    this.every(this.ring, 2.4);
    await this.lookedAt(RIGHT);
    const spot = this.find('phone_6').the(MarkCom);
    spot.enabled = false;
    // It rings: whoever is quick answers it while it is still on its way.
    const comes = this.perform({ who: 'phone_6', shown: true, to: { x: 126 }, seconds: 1, ease: 'cubicInOut' });
    await this.tapped('phone_6');
    // Whoever has answered it hears who calls, and no more ringing.
    this.cancel(this.ring);
    void this.say('phone_6', lines.phone);
    await comes;
    await this.wait(0.2);
    spot.enabled = true;
    await this.found(6);
  }
  private readonly ring = (): void => this.sound('lv306_4_4');

  /** His portrait has a draughty nose. */
  private lookCloser(): void {
    // Nobody is behind it any more.
    if (this.hasFound(10)) return void this.clip('portrait', 'jelly');
    const isPoked = this.find('hole').active;
    if (isPoked) void this.clip('closeUp', 'fadeIn');
    // Once he knows who it was, he doesn't ask again.
    if (!this.hasFound(9)) void this.say('boss', isPoked ? lines.hole : lines.portrait);
  }
  /** Once: whoever has closed it sees no more of it. */
  private async lookAway(): Promise<void> {
    const { active, opacity } = this.find('closeUp');
    if (active && opacity === 255) await this.clip('closeUp', 'fadeOut');
  }
  /** As long as somebody waits behind the hole, it gives signs too. */
  protected override useful(): readonly Node[] {
    const hole = this.find('hole');
    return hole.active && !this.hasFound(10) ? [...super.useful(), hole] : super.useful();
  }

  /** The wall where there is something to do next; behind the last holes and locks it is the door. */
  private get next(): number {
    const hasWork = (wall: string): boolean =>
      this.find(wall)
        .all(MarkCom)
        .some(({ isFind, node }) => !isFind && node.active);
    if (this.awaited !== null) return this.awaited;
    if (hasWork(WALLS[this.wall] ?? '')) return this.wall;
    const other = WALLS.findIndex(hasWork);
    return other < 0 ? DOOR : other;
  }
  /** The arrow that leads there gives a sign. */
  private readonly showWhere = (): void => {
    const { next, wall } = this;
    if (next !== wall) void this.clip(next < wall ? 'leftbtn' : 'rightbtn', 'beat');
  };

  /** It wants one yuan, and tells whoever has none where to look. */
  private async tryUnlock(): Promise<void> {
    if (this.isTryUnlock || this.canUnlock) return;
    this.isTryUnlock = true;
    const { next, wall } = this;
    const isDone = this.node.all(MarkCom).every(({ isFind }) => isFind);
    const where = next === wall ? '这面墙上找找' : next < wall ? '← 往左看看' : '往右看看 →';
    const lock = this.find('lock');
    for (const _ of [1, 2]) {
      this.sound('lv306_4_2');
      await tween(lock).by(0.1, { angle: 10 }).by(0.1, { angle: -20 }).by(0.1, { angle: 10 }).done;
    }
    this.isTryUnlock = false;
    const isPaid = this.hasFound(10);
    write(this.find('receipt/words'), isPaid ? '一元收到' : '余额不足');
    write(this.find('receipt/advice'), isDone ? '马上开门' : where);
    if (!isPaid) void this.say('boss', lines.stuck);
    // A new one stays as long as the first.
    this.cancel(this.tearOff);
    this.once(this.tearOff, 2.6);
    await this.clip('receipt', 'popIn');
  }
  private readonly tearOff = () => this.clip('receipt', 'popOut');
  /** Whoever sees the coin in the bar puts it in, and is told if something else is missing. */
  private takeCoin(): void {
    const shownAs = this.find('icon_10/icon');
    for (const part of [shownAs, 'icon_10/title']) {
      void this.dropped(part, WAYS_OUT, { hits: 'boxes', after: 'back', shownAs, isSecret: true });
      this.onDrop(part, () => this.leadOut());
    }
  }
  private leadOut(): void {
    this.node.emit('led');
    void this.tryUnlock();
  }
  /** Whoever can't wait does it before the lock has turned, also by leading him out or with the coin. */
  private opened(): Promise<unknown> {
    const led = new Promise<void>((resolve) => this.node.onNext('led', resolve, this));
    return Promise.race([this.insist(...WAYS_OUT), led]);
  }
  private async lockTurnOpen(opened: Promise<unknown>): Promise<void> {
    await this.lookedAt(DOOR);
    this.canUnlock = true;
    await this.perform([{ wait: 0.6 }, { who: 'bolt', to: { angle: -90 }, seconds: 1, ease: 'cubicOut', sound: 'lv306_4_3' }]);
    void this.say('boss', lines.coin);
    this.guide('lock');
    await opened;
  }
  /** The door opens, and they have all been waiting for nothing else. */
  private async ghostShow(): Promise<void> {
    this.decide('won');
    void this.hush();
    showOnly(this.find('contents'), 'scene4');
    for (const arrow of ['leftbtn', 'rightbtn']) this.find(arrow).active = false;
    await this.perform([
      { who: 'boss', mood: 'shocked', pose: 'sitGasp', hold: null, meanwhile: true },
      { who: 'queue', to: { opacity: 255 }, seconds: 1.8, sound: 'lv306_4_19' },
      { who: 'queue/ghost', says: lines.sorry, wait: 3.5 },
    ]);
  }
}
register({ '306_4_LevelCtrl': LevelCtrl_306_4 });
