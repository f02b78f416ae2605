import { type Node, type Point, register, ScrollView, type Touch } from 'engine';
import { isInside } from 'kits/drag/hits';
import { SceneStory } from 'kits/find/SceneStory';
import { InputGate } from 'kits/story/InputGate';
import { showOnly } from 'kits/story/looks';
import { isInReach } from 'kits/story/taps';
import { asides, finds, remarks } from './answers';
import { EYE } from './doorway';
import { LARGE, SMALL } from './home';
import { lines } from './lines';
import { HIGH } from './visitors';
import { faceIn, VISITS, type Visit, visitorIn } from './visits';

/** How far the golden rim goes beyond the round. */
const RIM = 32;
/** A thumb that taps may slip so far. */
const SLIP = 28;
/** Seconds after a find: by then its excuse has been heard. */
const PATIENCE = 6;

/** 豆豆 is a mouse, and a cat comes to his door three times, each time as somebody else. */
export class LevelCtrl_306_16 extends SceneStory {
  override music = 'lv306_1_2';
  override findSound = 'lv306_findSpot';
  override finds = finds;
  override remarks = remarks;
  override asides = asides;

  override load(): void {
    super.load();
    // Whoever is told to pull the peephole takes it by its rim, too.
    for (const { scene } of VISITS) this.find(`${scene}/round`).reach = ({ x, y }) => Math.hypot(x, y) < LARGE + RIM;
  }
  override async play() {
    const knocks = [
      { who: 'leaf', clip: 'shake', sound: 'lv306_12_16', meanwhile: true },
      { who: 'knock', clip: 'popIn' },
    ] as const;
    this.beckon({ leaf: knocks }, 2.4);
    this.node.on('found', this.remindLater, this);
    void this.say('boy', lines.knock);
    await this.lookOut('nobody');
    void this.perform({ who: 'tail', to: { x: -180 }, seconds: 1.4 });
    await this.say('nobody/mouse', lines.nobody);
    for (const visit of VISITS) if (!(await this.receive(visit))) return this.letIn(visit);
    await this.breakIn();
    await this.poster('end');
    this.win();
  }

  /** Through the peephole, as soon as the door is tapped. */
  private async lookOut(scene: string, asks?: Visit['asks']): Promise<void> {
    const tapped = this.tapped('leaf');
    // All that knocks at the door belongs to it, and reaches far beyond it.
    this.guide('eye');
    await tapped;
    const open = this.input.close();
    void this.hush();
    const near = LARGE / SMALL;
    await this.perform([
      { who: 'eye', clip: 'fadeOut' },
      { who: 'scenes/door', to: { scale: near, x: -EYE.x * near, y: HIGH - EYE.y * near }, seconds: 0.9, ease: 'cubicIn' },
      () => asks && void this.say(`${scene}/mouse`, asks, { pace: 0.13 }),
      { who: `scenes/${scene}`, clip: 'fadeIn' },
    ]);
    showOnly(this.find('scenes'), scene);
    Object.assign(this.find('scenes/door'), { scale: 1, x: 0, y: 0 });
    open();
  }

  /** Tells whether the door stays shut. */
  private async receive(visit: Visit): Promise<boolean> {
    const { scene, eye, knocks, mood, asks, greets, when } = visit;
    await this.blackout(...when);
    this.task('又有人敲门，点门看看');
    showOnly(this.find('scenes'), 'door');
    void this.perform([
      { who: 'eye', shown: true },
      { who: 'wears', look: eye },
      { who: 'boy', mood, says: knocks },
    ]);
    await this.lookOut(scene, asks);
    this.task('找到可疑的地方');
    await this.input.during(this.greet(scene, greets));
    if (when.length) this.showHowToLook(scene);
    await this.search(`scenes/${scene}`);
    return this.decideOn(visit);
  }
  /** She is heard out before anything counts, but one may look around meanwhile. */
  private async greet(scene: string, greets: Visit['greets']): Promise<void> {
    const view = this.find(`${scene}/round`).the(ScrollView);
    const { cover } = this.node.the(InputGate);
    const pull = ({ startPoint, point, delta }: Touch): void => {
      if (Math.abs(point.x - startPoint.x) < SLIP || !view.node.holds(startPoint)) return;
      const before = { x: point.x - delta.x, y: point.y - delta.y };
      view.pull(view.node.toLocal(point).x - view.node.toLocal(before).x);
    };
    cover?.on('touchMove', pull, this);
    await this.silence();
    await this.say(visitorIn(scene), greets, { pace: 0.17 });
    cover?.off('touchMove', pull, this);
  }
  private showHowToLook(scene: string, [from, to] = ['from', 'to']): void {
    void this.say(`${scene}/mouse`, '拖动猫眼可查看更多范围', { stays: true });
    this.guide(`${scene}/round/${from}`, { to: `${scene}/round/${to}` });
  }
  /** Whoever is quick has not read it. */
  private remindLater(): void {
    this.cancel(this.remind);
    this.once(this.remind, PATIENCE);
  }
  /** All that is left lies beyond the round. */
  private readonly remind = (): void => {
    const left = this.useful().filter(({ isActiveInTree }) => isActiveInTree);
    const [spot] = left;
    const visit = VISITS.find(({ scene }) => this.find(`scenes/${scene}`).active);
    if (!spot || !visit || !this.input.isOpen || left.some(isInReach)) return;
    const isRight = this.node.toLocal(spot.toWorld()).x > 0;
    this.showHowToLook(visit.scene, isRight ? ['to', 'from'] : ['from', 'to']);
  };

  private async decideOn({ scene, refused, leaves }: Visit): Promise<boolean> {
    void this.perform([
      { who: `${scene}/round/sight`, to: { x: 0 }, meanwhile: true },
      { who: faceIn(scene), look: 'greedy', how: 'jelly' },
    ]);
    this.task('开门，还是不开？');
    if (await this.choose('answers', ['不 开 门', '开 门'])) return false;
    if (scene === VISITS.at(-1)?.scene) this.decide('won');
    const open = this.input.close();
    await this.talk([
      [`${scene}/mouse`, lines.smell],
      [`${scene}/mouse`, refused],
    ]);
    await this.perform(leaves);
    open();
    return true;
  }

  /** It can also be told to her face, or to whatever else is seen through the peephole. */
  override given(answer: Node, to: Point): Node | null {
    const rounds = VISITS.map(({ scene }) => this.find(`${scene}/round`));
    return rounds.some((round) => round.isActiveInTree && isInside(round, to)) ? answer : super.given(answer, to);
  }

  /** She is only hungry for company, and he is wet from head to foot. */
  private async letIn({ scene, licked }: Visit): Promise<void> {
    this.decide('lost');
    await this.goTo('opened');
    await this.perform([
      { who: `comes/${scene}`, clip: 'popIn', sound: 'lv306_jumpScare', wait: 0.6 },
      { who: 'tongue', clip: 'popIn', sound: 'lv306_16_lick' },
      { who: 'tongue', to: { y: -60 }, seconds: 0.8 },
      { who: 'licked', look: scene },
      // Wet is what they all speak of.
      ...['drool', 'puddle', 'drops'].map((who) => ({ who, clip: 'popIn', meanwhile: true }) as const),
      { who: 'tongue', clip: 'popOut' },
      { who: 'licked', says: licked, wait: 2.4 },
    ]);
    this.lose();
  }
  /** Nobody has opened. */
  private async breakIn(): Promise<void> {
    await this.goTo('opened');
    await this.perform([
      { who: 'licked', mood: 'scared', wait: 0.5 },
      { who: 'comes/all', clip: 'popIn', sound: 'lv306_jumpScare', wait: 1.2 },
    ]);
  }
}
register({ '306_16_LevelCtrl': LevelCtrl_306_16 });
