import { Curtain } from 'art/components/ui/Curtains';
import { LevelNumber } from 'art/components/ui/TitleBar';
import { type Bubble, Component, game, Label, link, type Markup, type Point } from 'engine';
import { TimeHintsystem } from 'panel/TimeHintsystem';
import {
  AudioManager,
  GameData,
  GameGlobal,
  LevelConfig,
  type LevelEntry,
  ListenerManager,
  ListenerType,
  NOT_YET,
  nextBuilt,
  PrefabManager,
  placeLevel,
} from 'services';
import { FloatManager } from 'shell/feedback/FloatManager';
import { refreshBars } from 'shell/purse/refreshBars';
import { showScreen } from 'shell/showScreen';
import { OwnBar } from './OwnBar';
import { slideIn } from './slideIn';
import { spendFreeHint } from './spendFreeHint';

/** Units from which the frame of the screen comes in. */
const AWAY = 400;

/** Runs a level: each time its node is shown, that is one try. */
export class Game extends Component {
  levelContent = link();
  curtain = link(Curtain);
  titleBar = link();
  titleLabel = link(Label);
  ownBar = link(OwnBar);
  /** A tick, and what keeps touches away while it shows. */
  crrect = link();
  blockEventNode = link();
  /** Number of the try: what was asked for in an older one comes too late. */
  private attempt = 0;

  /** Seconds for levels without a panel; a level may change it. */
  get totalTime(): number {
    return this.ownBar.totalTime;
  }
  set totalTime(seconds: number) {
    this.ownBar.totalTime = seconds;
  }

  override load(): void {
    const bus = ListenerManager.getInstance();
    bus.register(ListenerType.NEXT_GAME, this, this.nextGame);
    bus.register(ListenerType.RESTART_GAME, this, this.restartGame);
    bus.register(ListenerType.BACK_TO_MAIN, this, this.backToMain);
    bus.register(ListenerType.refreshhitBtn2, this, this.offerFreeHint);
    this.ownBar.btn_restart.on('tap', this.restartGame, this);
    this.node.on('task', ({ data }: Bubble<string>) => this.write(data), this);
  }
  override enable(): void {
    const entry = GameGlobal.currLevelData;
    if (!entry) return;
    this.attempt += 1;
    const { attempt } = this;
    const isCurrent = (): boolean => attempt === this.attempt && this.isRunning;
    // Its letters come with the level.
    this.titleLabel.text = '';
    this.titleBar.at('no').the(LevelNumber).no = GameData.currectlevel;
    this.titleBar.at('no').active = !GameGlobal.currLevelIsPopularLevel;
    for (const piece of [this.titleBar, this.titleLabel.node]) piece.active = false;
    this.ownBar.end();
    game.audio.stopEffects();
    this.curtain.close();
    const place = (scene: Markup): void => void (isCurrent() && this.place(scene, entry));
    void PrefabManager.getLevelPrefab(entry, place, () => isCurrent() && this.backToMain());
    this.once(refreshBars);
  }
  override disable(): void {
    this.levelContent.destroyChildren();
  }

  /** Shows a tick at a place, and then perhaps the result. */
  answerCrrect({ position, show }: { position: Point; show: boolean }): void {
    const { attempt, crrect, blockEventNode } = this;
    crrect.position = position;
    for (const one of [crrect, blockEventNode]) one.active = true;
    void AudioManager.playEffect(AudioManager.audioName.CRRECT);
    game.later(() => {
      for (const one of [crrect, blockEventNode]) one.active = false;
      if (show && attempt === this.attempt) ListenerManager.getInstance().trigger(ListenerType.SUCCESS_LAYER);
    }, 0.3);
  }

  setCurLevel(n: number): void {
    GameData.currectlevel = n;
    GameGlobal.currLevelIsPopularLevel = false;
    GameGlobal.currLevelData = LevelConfig[GameData.leveltype]?.[n - 1] ?? null;
  }

  /** The same level again, or another one, with everything new. */
  restartGame(): void {
    const { attempt } = this;
    game.later(() => {
      if (attempt !== this.attempt || !this.isRunning) return;
      this.node.active = false;
      this.node.active = true;
    });
  }
  nextGame(): void {
    const next = nextBuilt(GameData.currectlevel);
    if (next < 0) {
      const isLast = !LevelConfig[GameData.leveltype]?.[GameData.currectlevel];
      showScreen('level');
      FloatManager.ins.showFloatTips(isLast ? '已是当前最后一关' : NOT_YET);
      return;
    }
    this.setCurLevel(next + 1);
    this.restartGame();
  }
  backToMain(): void {
    showScreen(GameData.isclassifymode ? 'main' : 'level');
  }

  private place(scene: Markup, { level }: LevelEntry): void {
    this.write(level);
    // It may have a task of its own to begin with.
    const root = placeLevel(scene, this.levelContent);
    if (root.child('timehintsystem')) this.offerFreeHint();
    else this.ownBar.begin(root);
    this.bringFrame();
    void this.curtain.open();
  }
  /** What is to be done; without a word there is no paper for it. */
  private write(task: string): void {
    this.titleLabel.text = task;
    this.titleBar.at('paper').active = task !== '';
  }
  /** The head of the screen comes from above, the buttons from below. */
  private bringFrame(): void {
    const { titleBar, titleLabel, panel, ownBar } = this;
    titleBar.active = true;
    titleLabel.node.active = true;
    slideIn(titleLabel.node, 1.5 * AWAY);
    const row = panel
      ? [panel.timelabel.node, panel.addtimebtn, panel.Restartbtn]
      : [ownBar.timelabel.node, ownBar.btn_addtime, ownBar.btn_restart, ownBar.btn_hint];
    for (const piece of [titleBar, ...row]) slideIn(piece, AWAY);
    for (const piece of [panel?.hintbtn, ownBar.node]) slideIn(piece, -AWAY);
  }

  private get panel(): TimeHintsystem | null {
    return this.levelContent.child(0)?.child('timehintsystem')?.get(TimeHintsystem) ?? null;
  }
  /** The next hint of the level's own panel is paid by one of the player's free ones. */
  private offerFreeHint(): void {
    if (GameData.hintfreecount > 0) this.panel?.offerFreeHint(spendFreeHint);
  }
}
