import { type Bubble, build, Component, game, Label, link, type Markup, type Node, register, Shield } from 'engine';
import { LastMove } from 'kits/story/LastMove';
import { TimeHintsystem } from 'panel/TimeHintsystem';
import { type End, GameData, GameGlobal, LevelCtrl_CommonResult, ListenerManager, ListenerType, PrefabManager, placeLevel } from 'services';
import { FloatManager } from 'shell/feedback/FloatManager';
import { Aside } from 'shell/play/Aside';
import { Blocked, OwnFoot, Task, Top } from 'shell/play/Frame';
import { OwnBar } from 'shell/play/OwnBar';
import { spendFreeHint } from 'shell/play/spendFreeHint';
import { pathOf } from './aim';

export type Result = End | null;

/** Seconds after the last touch. */
const LATE = 4;

/** Stands in for the screen that runs a level: the same tree around it, the same events, the same way in and out. */
export class Game extends Component {
  levelContent = link();
  titleLabel = link(Label);
  top = link();
  ownBar = link(OwnBar);
  result: Result = null;
  /** Paths of those whom a last picture has left out. */
  readonly lost: string[] = [];
  /** Ends when the level is there, or can't be had. */
  opening: Promise<void> = Promise.resolve();
  private popup: Node | null = null;
  /** What the level has said with the move that decided it. */
  decided: End | null = null;
  private touched = 0;

  override load(): void {
    const bus = ListenerManager.getInstance();
    bus.register(ListenerType.SUCCESS_LAYER, this, () => this.end('won', 'resultLayer'));
    bus.register(ListenerType.FAIL_LAYER, this, () => this.end('lost', 'failLayer'));
    bus.register(ListenerType.RESTART_GAME, this, () => this.once(this.restart));
    this.ownBar.node.on('timeover', this.timeIsUp, this);
    this.node.on('task', ({ data }: Bubble<string>) => Object.assign(this.titleLabel, { text: data }), this);
    this.node.on('decided', this.keep, this);
    for (const kind of ['start', 'end']) game.touches.everywhere.on(kind, () => Object.assign(this, { touched: game.time }), this);
    this.node.on('lost', ({ data }: Bubble<Node[]>) => this.lost.push(...data.map(pathOf)), this);
    // Once awake, the frame belongs to what was there before the level.
    this.ownBar.begin(this.node);
  }
  /** Seconds for a level that has no clock of its own. */
  get totalTime(): number {
    return this.ownBar.totalTime;
  }
  set totalTime(seconds: number) {
    this.ownBar.totalTime = seconds;
  }
  override enable(): void {
    const entry = GameGlobal.currLevelData;
    if (!entry) return;
    Object.assign(this, { result: null, decided: null });
    this.opening = PrefabManager.getLevelPrefab(entry, this.place, () => {});
  }
  override disable(): void {
    this.cancelAll();
    this.ownBar.end();
    this.levelContent.destroyChildren();
    this.popup?.destroy();
  }

  /** A scene without these texts is no level: a demo, or something that a kit's test needs. */
  private get isFramed(): boolean {
    const { level, result } = GameGlobal.currLevelData ?? {};
    return !!(level || result);
  }
  private readonly place = (scene: Markup): void => {
    if (!this.isRunning) return;
    this.titleLabel.text = GameGlobal.currLevelData?.level ?? '';
    this.top.active = this.isFramed;
    const root = placeLevel(scene, this.levelContent);
    const panel = root.child('timehintsystem');
    if (panel && this.isFramed && GameData.hintfreecount > 0) panel.get(TimeHintsystem)?.offerFreeHint(spendFreeHint);
    if (panel) return;
    if (this.isFramed) this.ownBar.begin(root);
    else this.once(this.timeIsUp, this.totalTime);
  };
  private readonly timeIsUp = (): void => this.end('lost', 'timeoverLayer');
  private readonly restart = (): void => {
    this.node.active = false;
    this.node.active = true;
  };

  /** For levels that end themselves here, with a tick. */
  answerCrrect({ show }: { show: boolean }): void {
    if (show) this.once(() => this.end('won', 'resultLayer'), 0.3);
  }

  /** Only a road or a clock may go on for long after the move that wins. */
  private keep({ data, source }: Bubble<End>): void {
    this.decided = data;
    const seconds = Math.round(game.time - this.touched);
    const goesOn = source.get(LastMove)?.isRoad || source.get(LevelCtrl_CommonResult)?.hasClock;
    if (data === 'won' && seconds >= LATE && this.isFramed && !goesOn)
      throw new Error(`It is won ${seconds} s after the last touch, and whoever has left by then has nothing: say \`decide\` with the move`);
  }
  /** From now on a popup covers the level, and whatever it reports comes too late. */
  private end(result: Result, popup: string): void {
    if (this.result) return;
    this.result = result;
    if (this.decided && this.decided !== result) throw new Error(`The game has kept it as ${this.decided}, and then it is ${result}`);
    const { width, height } = game.screen;
    this.popup = this.node.add(
      build(
        <node name={popup} width={width} height={height}>
          <Shield />
        </node>,
      ),
    );
  }
}
/** Its notices rise here too. No rewards fly, so it keeps none at hand. */
class Notices extends FloatManager {
  override start(): void {}
}
/** All of its frame is awake at first, the shield too: what that brings is not left behind by a level. */
export const gameScreen = (): Node => {
  register({ Game });
  const { width, height } = game.screen;
  return build(
    <node name="Canvas" x={width / 2} y={height / 2} width={width} height={height}>
      <node name="game" width={width} height={height}>
        <Game levelContent="./levelContent" titleLabel="./titleLabel" top="./top" ownBar="./bottom" />
        <Aside pieces={['./top', './titleLabel', './bottom']} shield="./blocked" />
        <node name="levelContent" />
        <OwnFoot />
        <Top />
        <Task />
        <Blocked active />
      </node>
      <node name="float">
        <Notices targetNode_gold="." targetNode_energy="." targetNode_freehint="." />
      </node>
    </node>,
  );
};
