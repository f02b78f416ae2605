import { build, Component, game, Label, link, type Markup, type Node, register } from 'engine';
import { GameGlobal, ListenerManager, ListenerType, PrefabManager, placeLevel } from 'services';

export type Result = 'won' | 'lost' | null;

/** Stands in for the screen that runs a level: the same tree around it, the same events, the same way in and out. */
export class Game extends Component {
  levelContent = link();
  titleLabel = link(Label);
  /** Seconds for a level that has no clock of its own. */
  totalTime = 300;
  result: Result = null;
  /** Ends when the level is there, or can't be had. */
  opening: Promise<void> = Promise.resolve();
  private popup: Node | null = null;

  override load(): void {
    const bus = ListenerManager.getInstance();
    bus.register(ListenerType.SUCCESS_LAYER, this, () => this.end('won', 'resultLayer'));
    bus.register(ListenerType.FAIL_LAYER, this, () => this.end('lost', 'failLayer'));
    bus.register(ListenerType.RESTART_GAME, this, () => this.once(this.restart));
  }
  override enable(): void {
    const entry = GameGlobal.currLevelData;
    if (!entry) return;
    this.result = null;
    this.titleLabel.text = entry.level;
    this.opening = PrefabManager.getLevelPrefab(entry, this.place, () => {});
  }
  override disable(): void {
    this.cancelAll();
    this.levelContent.destroyChildren();
    this.popup?.destroy();
  }

  private readonly place = (scene: Markup): void => {
    if (!this.isRunning) return;
    const root = placeLevel(scene, this.levelContent);
    if (!root.child('timehintsystem')) this.once(() => this.end('lost', 'timeoverLayer'), this.totalTime);
  };
  private readonly restart = (): void => {
    this.node.active = false;
    this.node.active = true;
  };

  /** For levels that end themselves here. */
  answerCrrect(): void {
    this.end('won', 'resultLayer');
  }

  /** From now on a popup covers the level, and whatever it reports comes too late. */
  private end(result: Result, popup: string): void {
    if (this.result) return;
    this.result = result;
    const { width, height } = game.screen;
    this.popup = this.node.add(build(<node name={popup} width={width} height={height} />));
    this.popup.on('touchStart', (touch) => touch.stop());
  }
}
export const gameScreen = (): Node => {
  register({ Game });
  const { width, height } = game.screen;
  return build(
    <node name="Canvas" x={width / 2} y={height / 2} width={width} height={height}>
      <node name="game" active={false}>
        <Game levelContent="game/levelContent" titleLabel="game/titleLabel" />
        <node name="levelContent" />
        <node name="top">
          <node name="btn_hint" />
        </node>
        <node name="bottom" />
        <Label name="titleLabel" y={height / 2 - 100} />
      </node>
    </node>,
  );
};
