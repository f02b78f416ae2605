import { FloatButton } from 'art/components/ui/FloatButton';
import { Popup } from 'art/components/ui/Popup';
import { DIMMED } from 'art/components/ui/Veil';
import { type Bubble, Field, game, Label, link, maybe, type Node, tween } from 'engine';
import { GameGlobal, ListenerManager, ListenerType, VideoManager } from 'services';
import { answerText, isHelp, NO_ANSWER } from './answer';
import { Countdown } from './Countdown';
import { HintButton } from './HintButton';
import { writeHint } from './HintPopup';
import { hintAbove } from './places';
import { PANELS, type PanelSpec } from './specs';

/** Seconds for which the finger shows. */
const FINGER = 5;

/**
 * A level's own countdown, hint, extra time and restart, with a finger that helps an idle player.
 * The level talks to it through events on its root.
 */
export class TimeHintsystem extends Countdown {
  static readonly EventType = {
    CLOSEGUIDE: 'CLOSEGUIDE',
    CLOSESETTIME: 'CLOSESETTIME',
    UPDATEHINT: 'UPDATEHINT',
    ADDHINTLIST: 'ADDHINTLIST',
    SWITCHGUIDEHINT: 'SWITCHGUIDEHINT',
  } as const;

  /** Idle seconds until the finger shows. */
  warnTime = 8;
  /** Idle seconds since the finger was last put away. */
  recordhinttime = 0;
  /** The finger is switched on. */
  isopenguidehint: boolean;
  /** The finger is allowed. */
  isshowguidehint: boolean;

  /** The level's own hand is there. */
  private isGuided = false;

  hinttype: number;
  /** Place of the present hint in the list. */
  hintstep = 0;
  hintlist: readonly string[] = [];

  addtimebtn = link();
  hintbtn = link();
  Restartbtn = maybe();
  /** Holds the finger. */
  timeguideNode = link();
  /** The panel's own popup, its text, and its button for the whole answer. */
  titleLayer = maybe(Popup);
  titleLabel = maybe(Label);
  answerbtn = maybe();

  constructor(private readonly spec: PanelSpec = PANELS['110_1']) {
    super();
    this.totalTime = spec.totalTime;
    this.addtime = spec.addtime;
    this.hinttype = spec.hinttype;
    this.isopenguidehint = spec.isopenguidehint;
    this.isshowguidehint = spec.isshowguidehint ?? true;
  }

  override load(): void {
    const root = this.levelNode ?? (this.node.parent as Node);
    this._timeFormat = this.timelabel.text;
    this.begin(root);
    if (!this.result) console.log('未绑定当前关卡节点');
    this.addEvent(root);
    this.timeguideNode.active = false;
    const shellHint = root.parent?.parent?.child('top/btn_hint');
    if (shellHint) shellHint.active = false;
    if (this.spec.needsAnswer) this.checkAnswer();
  }

  private addEvent(root: Node): void {
    const { EventType } = TimeHintsystem;
    root.on(EventType.CLOSEGUIDE, this.closeguide, this);
    root.on('guided', (isGuided: boolean) => Object.assign(this, { isGuided }), this);
    root.on('floor', this.stand, this);
    root.on('covers', ({ data }: Bubble<Node>) => data === this.titleLayer?.node || this.shine(DIMMED), this);
    game.events.on('uncovered', () => this.shine(255), this);
    root.on('finale', () => tween(this.node).to(0.3, { opacity: 0 }), this);
    root.on(EventType.UPDATEHINT, this.updatehint, this);
    root.on(EventType.ADDHINTLIST, this.addhintlist, this);
    if (this.spec.isSwitched) root.on(EventType.SWITCHGUIDEHINT, this.openguidehint, this);
    if (this.spec.isReset) root.on('next_graph', this.resetTime, this);
    this.addtimebtn.on('tap', this.addtimeVideo, this);
    this.hintbtn.on('tap', this.showhint, this);
    this.Restartbtn?.on('tap', this.restartGame, this);
    this.answerbtn?.on('tap', this.answer, this);
  }

  /** The hint makes room, though it may still be on its way in, and the finger stays on it. */
  private stand({ data }: Bubble<number>): void {
    const place = new Field(this.hintbtn, 'y');
    this.timeguideNode.y += hintAbove(data) - place.own;
    place.own = hintAbove(data);
  }

  /** The buttons lie in front of the level's popups, and get dark with all else; the panel's own popup lies in front of them. */
  private shine(opacity: number): void {
    for (const piece of this.node.children) if (piece !== this.titleLayer?.node) piece.opacity = opacity;
  }

  private checkAnswer(): void {
    this.hintbtn.active = isHelp(GameGlobal.currLevelData?.answer ?? '');
    if (!this.hintbtn.active) this.isshowguidehint = false;
  }

  protected override counted(): void {
    this.recordhinttime += this.step;
    // The level itself shows what to do: one hand is enough.
    if (this.isGuided) this.closeguide();
    if (this.recordhinttime >= this.warnTime) this.onhintguide();
  }
  protected override timeover(): void {
    this.result?.onGameFail();
  }
  /** The finger goes, too, and does not come back, and nobody can buy time. */
  override closesettime(): void {
    super.closesettime();
    this.closeguide();
    this.addtimebtn.the(FloatButton).disabled = true;
  }
  resetTime(): void {
    this.recordhinttime = 0;
    this.resumer_Time();
  }

  restartGame(): void {
    ListenerManager.getInstance().trigger(ListenerType.RESTART_GAME);
  }

  private onhintguide(): void {
    if (!this.isopenguidehint || !this.isshowguidehint || this.timeguideNode.active) return;
    if (this.spec.fingerLog) console.log(this.spec.fingerLog);
    this.timeguideNode.active = true;
    if (!this.spec.fingerStays) this.once(this.hideFinger, FINGER);
  }
  private readonly hideFinger = (): void => this.closeguide();

  /** Puts the finger away and counts the idle seconds anew. */
  closeguide(): void {
    this.timeguideNode.active = false;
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
    this.closeguide();
    if (this.hint === NO_ANSWER) this.openAnswer();
    if (isHelp(this.hint)) this.hintbtn.the(HintButton).sell(this.openhint, this);
  }
  private readonly openhint = (hasVideo: boolean): void => {
    if (hasVideo) this.allowFinger(false);
    if (this.hinttype === 0) this.openAnswer();
    else if (this.hint) this.openhint1(this.hint);
  };
  private openhint1(text: string): void {
    if (this.titleLabel) writeHint(this.titleLabel, text);
    this.titleLayer?.open();
  }

  /** Sells the whole answer from the panel's own popup; it is paid each time. */
  answer(): void {
    if (isHelp(answerText())) VideoManager.getInstance().showVideo(this.openAnswer, this);
  }
  private readonly openAnswer = (): void => ListenerManager.getInstance().trigger(ListenerType.OPENTITLELAYER, 0, answerText());

  /** The present hint is paid. */
  get isshowhint(): boolean {
    return this.hintbtn.the(HintButton).badge !== 'video';
  }
  /** The game screen pays the next hint with one of the player's free ones; `use` is called when it is shown. */
  offerFreeHint(use: () => void): void {
    if (!this.isshowhint) this.hintbtn.the(HintButton).offer(use);
  }

  addhintlist(list: readonly string[]): void {
    this.hintlist = list;
  }
  /** The level has come to its next stage, or to the given one: its hint is to be paid anew. */
  updatehint(stage: number | null = null): void {
    const isGiven = stage !== null && (this.spec.countsStageZero ? stage >= 0 : stage !== 0);
    this.hintstep = isGiven ? stage : this.hintstep + 1;
    if (this.spec.logsStage) console.log(stage);
    this.hintbtn.the(HintButton).renew();
    this.allowFinger(this.spec.stageBringsFinger);
  }
}
