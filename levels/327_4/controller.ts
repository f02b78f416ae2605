import { Figure, Skeleton } from 'art/components';
import { ClipPlayer, game, Label, link, links, type Node, register, Shape, type Touch, tween } from 'engine';
import { showOnly } from 'kits/story/looks';
import { StoryLevel } from 'kits/story/StoryLevel';
import { ListenerManager, ListenerType } from 'services';
import { numberAddAnim } from './count';
import { idles, moves, withWok } from './dance';
import { EventType, Generate, Trigger } from './Generate';
import { endings, tries } from './lines';
import { Noodle } from './Noodle';

const IS_FIRST = '327_4_isFirst';
const MAX_SCORE = '327_4_maxScore';
/** Of the tune. */
const BEAT = 77.5 / 168;
const HP = { full: 0x94e444, half: 0xfc9434, low: 0xfc4c44 } as const;
/** Half the way from one button to the next. */
const COLUMN = 116;
/** Where a finger means what goes along the counter: on it, or where it has just been. */
const WARE = { half: 46, behind: 98, high: 64 } as const;
/** What the guest makes of each tenth that his patience has lost. */
const PATIENCE = [
  { below: 0.3, mood: 'furious', move: 'stomp', y: -96 },
  { below: 0.6, mood: 'angry', move: 'drum', y: -130 },
] as const;

/** As long as the player keeps time the noodle gets longer, until the cook takes off. The guest only wanted to say something. */
export class LevelCtrl_327_4 extends StoryLevel {
  generator = link(Generate);
  comboLabel = link(Label);
  pefect = link();
  girlSpine = link(Skeleton);
  noodle = link(Noodle);
  bottomBtns = links();
  hp = link(Shape);
  resultNode = link();
  guideNode = link();
  /** Errors that the guest bears. */
  hpNums = 10;
  failNums = 0;
  succNums = 0;
  missNums = 0;
  pefectNums = 0;
  maxCombo = 0;
  /** How far the dance has come, 0 to 2. */
  curStage = 0;
  private isOver = false;
  private readonly fullWidth = 128;
  private readonly unsaid = [...tries];

  override play() {
    const { node } = this.generator;
    for (const button of this.bottomBtns) {
      // Eyes are on the noodle: a thumb between two buttons, or anywhere below one, still means it.
      button.reach = ({ x, y }) => Math.abs(x) <= COLUMN && y <= 110;
      button.on('touchStart', (touch: Touch) => this.press(button, touch), this);
      const play = () => this.onClickBtn(Number(button.name));
      button.on('touchEnd', play, this);
      // A quick thumb rolls off it while it lifts.
      button.on('touchCancel', ({ state }: Touch) => state === 'lifted' && play(), this);
    }
    for (const ware of node.all(Trigger)) {
      // It moves on while the finger comes down.
      ware.node.reach = ({ x, y }) => x >= -WARE.half && x <= WARE.behind && Math.abs(y) <= WARE.high;
      ware.node.on('touchStart', (touch: Touch) => this.showButton(ware, touch), this);
    }
    node.on(EventType.ON_TRIGGER_SUCC, this.onTriggerSucc, this);
    node.on(EventType.ON_TRIGGER_FAIL, () => this.onTriggerFail(false), this);
    node.on(EventType.ON_TRIGGER_MISS, () => this.onTriggerFail(true), this);
    node.on(EventType.ALL_TRIGGER, () => void this.onResult(), this);
    this.generator.bowl.on('plop', this.fillBowl, this);
    this.girlSpine.node.on('complete', () => this.dance(idles[this.curStage] ?? 'dj', true), this);
    this.guideNode.active = game.store.get(IS_FIRST) === '';
    if (this.guideNode.active) game.store.set(IS_FIRST, 'false');
    this.every(this.beat, BEAT);
    this.tryToSay();
    // Players never get it, so the import has to stand right here.
    if (import.meta.env.DEV && 'onkeydown' in globalThis) void this.wait(import('./ChartEditor')).then(({ ChartEditor }) => node.attach(ChartEditor));
    for (const who of ['camel', 'camel2']) this.onTap(who, () => this.perform({ who, seems: 'open', sound: '327_4_spit', wait: 0.4 }));
    this.onTap('dog', () => this.perform({ who: 'dog', clip: 'wobble', sound: '327_4_snore' }));
    this.onTap('dancer', () => this.girlSpine.node.the(Figure).notice('winking'));
    this.onTap('boss', () => this.perform({ who: 'boss', strikes: 'point', sound: '327_4_tick' }));
  }

  /** The song shows by itself what to do next. */
  protected override useful() {
    return [];
  }

  /** Two thumbs play: one may still lie on its button when the other one comes. */
  private press(button: Node, touch: Touch): void {
    touch.leaveRoom();
    void this.clip(button.at('ware'), 'jelly');
  }
  /** Whoever reaches for what goes along the counter sees which button is meant. */
  private showButton({ keyType }: Trigger, touch: Touch): void {
    touch.leaveRoom();
    const button = this.bottomBtns[keyType];
    if (button) void this.clip(button.at('ware'), 'jump');
  }
  private onClickBtn(type: number): void {
    if (!this.isOver && !this.generator.trigger(type)) this.girlSpine.node.the(Figure).notice('winking');
  }

  private onTriggerSucc(perfect: boolean, combo: number, type: number): void {
    this.guideNode.active = false;
    this.sound('327_4_spot');
    void this.clip('string', 'twangs');
    if (perfect) {
      this.pefectNums += 1;
      void this.clip(this.pefect, 'shines');
    }
    if (combo > 1) {
      this.maxCombo = Math.max(this.maxCombo, combo);
      this.comboLabel.text = `${combo}`;
      void this.clip('combo', 'beat');
    }
    this.succNums += 1;
    this.goToStage(Math.floor(combo / 5) % 3);
    this.showGirlSpine(type);
  }
  private showGirlSpine(type: number): void {
    const move = moves[type]?.[this.curStage] ?? 'dz1';
    this.dance(move);
    if (move === 'dz3-4') void this.clip('cook', 'whirls');
  }
  private dance(animation: string, loop = false): void {
    this.girlSpine.setAnimation(0, animation, loop);
    this.find('wok').active = withWok.has(animation);
  }
  private goToStage(stage: number): void {
    if (stage === this.curStage) return;
    const isServed = stage < this.curStage && this.generator.combo > 1;
    this.curStage = stage;
    this.noodle.grow(stage);
    tween(this.find('cook')).to(0.4, { y: stage === 2 ? 46 : 0 }, 'backOut');
    tween(this.find('glow')).to(0.6, { opacity: [0, 46, 96][stage] ?? 0 });
    tween(this.find('halo')).to(0.5, { opacity: stage === 2 ? 255 : 0 });
    if (!isServed) return;
    this.sound('327_4_slurp');
    this.tryToSay();
  }
  /** He never gets far. */
  private tryToSay(): void {
    const line = this.unsaid.shift();
    if (line) void this.say('boss', line);
  }
  private readonly beat = (): void => {
    if (this.curStage > 0) void this.clip('camel', 'nod');
    if (this.curStage === 2)
      for (const one of this.find('goddesses').children) void this.perform({ who: one, look: one.at('0').active ? '1' : '0', clip: 'wobble' });
  };
  private fillBowl(): void {
    this.sound('327_4_plop');
    const size = 0.24 + (0.76 * this.succNums) / 120;
    tween(this.find('noodles'))
      .to(0.2, { scaleY: size * 1.25 })
      .to(0.2, { scaleY: size });
  }

  private onTriggerFail(miss: boolean): void {
    this.guideNode.active = false;
    this.sound('327_4_error');
    this.failNums += 1;
    if (miss) this.missNums += 1;
    const left = (this.hpNums - this.failNums) / this.hpNums;
    this.find('combo').active = false;
    // It tears; the cook notices with his next move.
    this.noodle.grow(0);
    this.girlSpine.node.the(Figure).notice('shocked');
    void this.perform({ who: 'camel', seems: 'open', wait: 0.5 });
    this.showHp(left);
    if (left <= 0) void this.onResult(true);
  }
  private showHp(left: number): void {
    const bar = this.hp.node;
    const frame = this.find('patience');
    const val = frame.at('val');
    bar.color = left < 0.3 ? HP.low : left < 0.6 ? HP.half : HP.full;
    bar.width = this.fullWidth * left;
    if (left < 0.3) void this.clip(frame, 'warns');
    tween(val)
      .to(0.2, { scale: 1.2 })
      .to(0.3, { scale: 1 })
      .call(() => {
        val.the(Label).text = (100 * left).toFixed(0);
      });
    const feeling = PATIENCE.find(({ below }) => left < below);
    if (!feeling) return void this.perform({ who: 'boss', strikes: 'point', sound: '327_4_tick' });
    const { mood, move, y } = feeling;
    void this.perform({ who: 'boss', mood, move, to: { y } });
  }
  /** The first result counts, also when the last note empties the bar. */
  private async onResult(failed = false) {
    if (this.isOver) return;
    this.isOver = true;
    if (failed) this.tellPanel('CLOSESETTIME');
    // It may be played once more, and it stays won.
    else this.decide('won', { closes: false });
    this.find('patience').the(ClipPlayer).stop();
    const open = this.input.close();
    void this.hush();
    // The tune ends with it, and nothing comes along any more.
    this.generator.clock.node.active = false;
    await this.blackout();
    this.leaveOnly(this.find('end'));
    showOnly(this.find('end/scenes'), failed ? 'fail' : 'succ');
    this.resultNode.active = true;
    this.sound(failed ? '327_4_fail' : '327_4_success');
    this.showScore();
    void this.say(failed ? 'end/scenes/fail/guest' : 'end/scenes/succ/guest', failed ? endings.fail : endings.succ, { stays: true });
    // Thumbs that are still in time would begin anew before anybody has seen what came of it.
    await this.wait(0.8);
    open();
    const chosen = await this.tapped('fanhui', 'x');
    if (chosen.name === 'fanhui') this.once(() => ListenerManager.getInstance().trigger(ListenerType.RESTART_GAME), 0);
    else this.onWin();
  }
  /** Nobody can see any more what stood there before, and no bubble has to keep clear of it. */
  private leaveOnly(end: Node): void {
    this.cancel(this.beat);
    const { children = [] } = end.parent ?? {};
    for (const gone of children.slice(0, children.indexOf(end))) gone.active = false;
    end.active = true;
  }
  private showScore(): void {
    const score = 5 * (this.succNums + this.pefectNums + this.maxCombo);
    const best = Number(game.store.get(MAX_SCORE) || score);
    game.store.set(MAX_SCORE, `${Math.max(score, best)}`);
    const rows = { maxVal: best, curVal: score, perfect: this.pefectNums, combo: this.maxCombo, miss: this.missNums };
    for (const [row, value] of Object.entries(rows)) void numberAddAnim(this.resultNode.at(`panel/${row}`), value, { units: ' ', fixNum: 0 });
    const accuracy = (this.succNums / Math.max(1, this.succNums + this.failNums)) * 100;
    void numberAddAnim(this.resultNode.at('panel/accuracy'), accuracy, { units: '%', fixNum: 0 });
    this.find('by').active = this.failNums === 0;
  }
  private onWin(): void {
    this.resultNode.active = false;
    this.win();
  }
}
register({ LevelCtrl_327_4 });
