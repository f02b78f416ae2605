import { Component, clone, Label, link, maybe, type Node, stopTweens, type Touch, tween } from 'engine';
import { TOUCH_EVENTS } from 'engine/Node';
import { AudioManager, GameGlobal, LevelCtrl_CommonResult, ListenerManager, ListenerType, VideoManager } from 'services';
import { HintPopup } from './HintPopup';
import { PANELS, type PanelSpec } from './specs';

/** Seconds for which the finger shows. */
const FINGER = 5;
/** What the catalogue says of a level that needs no explaining. */
const NO_ANSWER = '无';
const IMAGE = 'Img-';

/** The level's walkthrough, or else the name of its hint picture. */
const answerText = (): string => {
  const entry = GameGlobal.currLevelData;
  return entry?.answer || (entry?.hint.split(IMAGE)[1] ?? '');
};

/** A tap on the panel is no move in the level. */
const keep = (touch: Touch): void => touch.stop();

/**
 * A level's own countdown, hint, extra time and restart, with a finger that helps an idle player.
 * The level talks to it through events on its root.
 */
export class TimeHintsystem extends Component {
  static readonly EventType = {
    CLOSEGUIDE: 'CLOSEGUIDE',
    CLOSESETTIME: 'CLOSESETTIME',
    UPDATEHINT: 'UPDATEHINT',
    ADDHINTLIST: 'ADDHINTLIST',
    SWITCHGUIDEHINT: 'SWITCHGUIDEHINT',
  } as const;

  /** Idle seconds until the finger shows. */
  warnTime = 8;
  /** Seconds from tick to tick. */
  step = 1;
  usedTime = 0;
  totalTime: number;
  /** Seconds that a video adds. */
  addtime: number;
  /** Idle seconds since the finger was last put away. */
  recordhinttime = 0;

  /** The finger is switched on. */
  isopenguidehint: boolean;
  /** The finger is allowed. */
  isshowguidehint: boolean;
  /** The finger shows. */
  ishint = false;

  /** The present hint is paid. */
  isshowhint = false;
  hinttype: number;
  /** Place of the present hint in the list. */
  hintstep = 0;
  hintlist: readonly string[] = [];

  /** The level's root; without one, the parent. */
  levelNode = maybe();
  /** Its child "lbl" holds the text, with $1 for the seconds. */
  timelabel = link();
  addtimebtn = link();
  hintbtn = link();
  Restartbtn = maybe();
  /** Its child "finger" moves. */
  timeguideNode = link();
  titleLayer = maybe(HintPopup);

  private _timeFormat = '';
  private startpos = { x: 0, y: 0 };
  private isCounting = false;
  /** Tells the giver of a free hint that it is used. */
  private useFreeHint: (() => void) | null = null;

  constructor(private readonly spec: PanelSpec = PANELS['110_1']) {
    super();
    this.totalTime = spec.totalTime;
    this.addtime = spec.addtime;
    this.hinttype = spec.hinttype;
    this.isopenguidehint = spec.isopenguidehint;
    this.isshowguidehint = spec.isshowguidehint ?? true;
  }

  override load(): void {
    this.levelNode ??= this.node.parent;
    if (!this.levelNode?.get(LevelCtrl_CommonResult)) console.log('未绑定当前关卡节点');
    this.addEvent();
    this._timeFormat = this.lbl.text;
    this.showTime();
    this.startpos = this.finger.position;
    this.hideShellHint();
    if (this.spec.needsAnswer) this.checkAnswer();
  }

  override start(): void {
    for (const button of [this.addtimebtn, this.hintbtn, this.Restartbtn]) {
      for (const type of TOUCH_EVENTS) button?.on(type, keep, this);
    }
    this.every(this.tick, this.step);
    this.isCounting = true;
    this.addtimebtn.on('touchEnd', this.addtimeVideo, this);
    this.hintbtn.on('touchEnd', this.showhint, this);
    this.Restartbtn?.on('touchEnd', this.restartGame, this);
    this.titleLayer?.answerbtn.on('touchEnd', this.answer, this);
    this.timeguideNode.active = false;
    this.upBtnUI();
  }

  override disable(): void {
    this.closesettime();
    this.levelNode?.events.offOwner(this);
  }

  private addEvent(): void {
    const { EventType } = TimeHintsystem;
    const root = this.levelNode;
    root?.on(EventType.CLOSEGUIDE, this.closeguide, this);
    root?.on(EventType.CLOSESETTIME, this.closesettime, this);
    root?.on(EventType.UPDATEHINT, this.updatehint, this);
    root?.on(EventType.ADDHINTLIST, this.addhintlist, this);
    if (this.spec.isSwitched) root?.on(EventType.SWITCHGUIDEHINT, this.openguidehint, this);
    if (this.spec.isReset) root?.on('next_graph', this.resetTime, this);
  }

  private hideShellHint(): void {
    const button = this.levelNode?.parent?.parent?.child('top/btn_hint');
    if (button) button.active = false;
  }

  private checkAnswer(): void {
    const answer = GameGlobal.currLevelData?.answer;
    this.hintbtn.active = Boolean(answer) && answer !== NO_ANSWER;
    if (!this.hintbtn.active) this.isshowguidehint = false;
  }

  private get lbl(): Label {
    return this.timelabel.at('lbl').the(Label);
  }
  private get finger(): Node {
    return this.timeguideNode.at('finger');
  }

  private showTime(): void {
    this.lbl.text = this._timeFormat.replace('$1', `${Math.ceil(this.totalTime - this.usedTime)}s`);
  }

  private readonly tick = (): void => {
    this.usedTime += this.step;
    this.recordhinttime += this.step;
    this.showTime();
    if (this.recordhinttime >= this.warnTime) this.onhintguide();
    if (this.usedTime < this.totalTime) return;
    this.closesettime();
    this.levelNode?.get(LevelCtrl_CommonResult)?.onGameFail();
  };

  /** Stops the countdown for good, and the finger's with it. */
  closesettime(): void {
    this.cancel(this.tick);
    this.isCounting = false;
  }

  /** Counts again from the beginning. */
  resetTime(): void {
    this.usedTime = 0;
    this.recordhinttime = 0;
    this.showTime();
  }

  addtimeVideo(): void {
    if (!this.isCounting) return;
    this.forVideo(() => {
      this.totalTime += this.addtime;
      const gain = this.timelabel.add(clone(this.lbl.node));
      gain.name = '1';
      gain.the(Label).text = `+${this.addtime}`;
      gain.y -= 100;
      tween(gain)
        .by(1, { y: 100, opacity: -255 })
        .call(() => gain.destroy());
    });
  }

  restartGame(): void {
    this.once(this.restart);
  }
  private readonly restart = (): void => ListenerManager.getInstance().trigger(ListenerType.RESTART_GAME);

  private onhintguide(): void {
    if (!this.isopenguidehint || !this.isshowguidehint || this.ishint) return;
    if (this.spec.fingerLog) console.log(this.spec.fingerLog);
    this.guide();
    this.ishint = true;
    if (!this.spec.fingerStays) this.once(this.hideFinger, FINGER);
  }
  private readonly hideFinger = (): void => this.closeguide();

  private guide(): void {
    this.timeguideNode.active = true;
    tween(this.finger).forever((t) => t.by(0.5, { x: -20, y: 20, scale: -0.3 }).by(0.5, { x: 20, y: -20, scale: 0.3 }));
  }

  /** Puts the finger away and counts the idle seconds anew. */
  closeguide(): void {
    this.ishint = false;
    this.timeguideNode.active = false;
    stopTweens(this.finger);
    this.finger.scale = 1;
    this.finger.position = this.startpos;
    this.recordhinttime = 0;
  }

  openguidehint(isOn = true): void {
    this.isopenguidehint = isOn;
    this.closeguide();
  }

  private allowFinger(isAllowed: boolean): void {
    if (this.spec.isshowguidehint === null) this.isopenguidehint = isAllowed;
    else this.isshowguidehint = isAllowed;
  }

  /** The text that the hint button shows now. */
  private get hint(): string {
    if (this.hinttype === 0) return answerText();
    return this.hinttype === 1 ? (this.hintlist[this.hintstep] ?? '') : '';
  }

  showhint(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.closeguide();
    // Nothing to show must cost nothing.
    if (!this.hint) return;
    if (this.isshowhint) this.openhint();
    else this.forVideo(() => this.buyhint());
  }
  private buyhint(): void {
    this.isshowhint = true;
    this.allowFinger(false);
    this.upBtnUI();
    this.openhint();
  }
  private openhint(): void {
    this.useFreeHint?.();
    this.useFreeHint = null;
    if (this.hinttype === 1) this.titleLayer?.open(this.hint);
    else this.openTitleLayer();
  }

  /** Sells the whole answer from the panel's own popup; it is paid each time. */
  answer(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    if (answerText()) this.forVideo(() => this.openTitleLayer());
  }
  private openTitleLayer(): void {
    ListenerManager.getInstance().trigger(ListenerType.OPENTITLELAYER, 0, answerText());
  }

  /** A reward that comes after the level has gone is dropped. */
  private forVideo(reward: () => void): void {
    VideoManager.getInstance().showVideo(() => {
      if (this.isAlive) reward();
    });
  }

  upBtnUI(): void {
    this.hintbtn.at('ad').active = !this.isshowhint;
    this.hintbtn.at('Label').x = this.isshowhint ? 0 : 40;
  }

  /** The game screen pays the next hint with one of the player's free ones; `use` is called when it is shown. */
  offerFreeHint(use: () => void): void {
    if (this.isshowhint) return;
    this.isshowhint = true;
    this.useFreeHint = use;
    this.upBtnUI();
  }

  addhintlist(list: readonly string[]): void {
    this.hintlist = list;
  }

  /** The level has come to its next stage, or to the given one: its hint is to be paid anew. */
  updatehint(stage: number | null = null): void {
    const isGiven = stage !== null && (this.spec.countsStageZero ? stage >= 0 : stage !== 0);
    this.hintstep = isGiven ? stage : this.hintstep + 1;
    if (this.spec.logsStage) console.log(stage);
    this.isshowhint = this.useFreeHint !== null;
    this.allowFinger(this.spec.stageBringsFinger);
    this.upBtnUI();
  }
}
