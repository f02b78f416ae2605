import { Figure } from 'art/components';
import { distance, game, link, type Node, ProgressBar, playClip, type Touch } from 'engine';
import { feelOn } from 'kits/drag/nearby';
import { Guide } from 'kits/story/Guide';
import { showOnly } from 'kits/story/looks';
import { type Answers, StoryLevel } from 'kits/story/StoryLevel';
import { GameGlobal, ListenerManager, ListenerType, VideoManager } from 'services';
import { laugh, rest } from './acts';
import { Laughs } from './Laughs';
import { lines } from './lines';
import { Portraits } from './Portraits';
import { NAMES, SKINS, storedSkins, unlock } from './skins';
import { toolanimdata } from './tools';

/** From so much on he says it, one line after the other. */
const SAYS = [
  [1, lines.wind],
  [15, lines.meeting],
  [30, lines.cough],
  [80, lines.bonus],
  [120, lines.raise],
] as const;
/** Where a new stage begins. */
const STAGES: Readonly<Record<number, number>> = { 30: 1, 80: 2 };
const MOST_LAUGHS = 10;
/** Seconds after which a thumb on the button doesn't drum, but holds it down. */
const HELD = 0.8;
/** Seconds without a touch after which a thumb no longer drums. */
const RESTED = 0.4;
/** Canvas units: so far a costume is pulled off its hook. */
const PULLED = 100;
/** On the throne, in the photo, and at the dinner: he wears the same everywhere. */
const BOSSES = ['boss', 'loser', 'host'];

/** Nobody may laugh in the staff photo. It isn't forbidden to help. */
export class lv516_52_LevelCtrl extends StoryLevel {
  override asides: Answers = {
    camera: [{ who: 'camera', clip: 'jelly', sound: 'lv516_52_click' }],
    canvas: [{ who: 'canvas', clip: 'wobble', sound: 'lv516_52_sneeze' }],
    plate: [{ who: 'loser', clip: 'jump', sound: 'lv516_52_ha' }],
  };
  ProgressBar = link(ProgressBar);
  end = link();
  /** The meter. Each tap fills it, each second drains it. */
  levelup = 0;
  levelsum = 150;
  rangestep = 1;
  /** How much he still has to laugh about. */
  Animlvcount = 0;
  addProgress = 20;
  reduceProgress = 100;
  steplv = 0;
  skindata: readonly boolean[] = [];
  nowroleindex = 0;
  private playcount = 0;
  private Dialogindex = 0;
  private toolanimstep = 0;
  private toolanimtime = 0;
  private itemId = 0;
  private taps = 0;
  private isAnimplay = false;
  private isplaytuoxie = false;
  private isgameover = false;

  override load(): void {
    super.load();
    this.skindata = storedSkins();
    this.tellPanel('SWITCHGUIDEHINT', true);
    // One thumb holds the phone, wherever it lies, and the other one tickles.
    this.node.on('touchStart', (touch: Touch) => Object.assign(touch, { leavesRoom: true }), this);
  }
  override async play() {
    const open = this.input.close();
    if (!this.replayCount) await this.explain();
    this.listen();
    this.every(this.levelstepdownfun, 1);
    this.changerole(0);
    void this.perform([
      { who: 'meter', shown: true },
      { who: 'rolesbar', shown: true, from: { x: 0, y: 100 }, meanwhile: true },
      { who: 'items', shown: true, from: { x: 0, y: -100 } },
    ]).then(() => this.node.the(Guide).makeWay());
    open();
    void this.talk([
      ...(this.replayCount
        ? []
        : ([
            ['camera', lines.taped],
            ['boss', lines.never],
          ] as const)),
      ['boss', lines.quick],
    ]);
    this.itemfun(0);
    this.shows();
  }
  private readonly shows = (): void => {
    if (!this.isgameover) this.guide('punish_btn', { hint: 'gudiehint' });
  };
  private async explain() {
    this.find('startScene').active = true;
    await this.say('chief', lines.rule);
    void this.clip('startScene', 'fadeOut');
  }
  private listen(): void {
    for (const i of [0, 1, 2]) {
      this.onTap(`items/${i}`, () => {
        this.itemfun(i);
        // It tickles when this is pressed.
        void playClip(this.find('punish_btn'), 'pressed');
      });
      this.onTap(`rolesbar/${i}`, ({ startPoint, point }) => this.changerole(i, distance(startPoint, point) > PULLED));
    }
    this.onTap('portraits', ({ target }) => this.find('portraits').the(Portraits).poke(target));
    // At the touch, not when the finger is lifted: two thumbs may drum.
    for (const where of ['punish_btn', 'boss']) {
      this.find(where).on('touchStart', this.clickpruritus, this);
      this.find(where).on('rubbed', this.rub, this);
    }
    // Whoever only holds the button down is shown once more how it's done.
    const button = this.find('punish_btn');
    // A thumb that drums doesn't look where it comes down.
    feelOn(button, [button.at('around')]);
    feelOn(this.find('boss'), [this.find('armrests'), ...this.find('tools').children.map((tool) => tool.at('arm'))]);
    button.on('touchStart', () => this.once(this.shows, HELD), this);
    for (const end of ['touchEnd', 'touchCancel'] as const) button.on(end, () => this.cancel(this.shows), this);
  }
  /** Whoever rubs him, or the button, perhaps with a tool, means the same. */
  private rub(from: Node | null): void {
    // A costume that is brought to him is to be worn.
    if (!this.input.isOpen || this.isgameover || from?.lineage.includes(this.find('rolesbar'))) return;
    const brought = from ? this.find('items').children.findIndex((item) => from.lineage.includes(item)) : -1;
    if (brought >= 0 && brought !== this.itemId) this.itemfun(brought);
    this.cancel(this.shows);
    this.hideGuide();
    this.clickpruritus();
  }

  /** Every frame some of it is laughed away. */
  override update(seconds: number): void {
    if (this.Animlvcount > 0) this.Animlvcount -= this.reduceProgress * seconds;
  }
  private readonly levelstepdownfun = (): void => {
    if (this.isgameover) return;
    if (this.levelup >= 1) {
      this.levelup -= this.rangestep;
      this.refresh();
      if (!this.levelup) {
        void this.perform({ who: 'camera', clip: 'jelly', sound: 'lv516_52_click' });
        // Whoever taps once and waits, or takes his time, is told how it's done.
        this.shows();
      }
    }
    if (this.toolanimtime > 0) this.toolanimtime -= 1;
  };
  private refresh(): void {
    const share = this.levelup / this.levelsum;
    this.ProgressBar.value = share;
    this.find('portraits')
      .the(Portraits)
      .show(Math.floor(share * 30));
  }

  private itemfun(i: number): void {
    this.itemId = i;
    this.find('punish_btn').active = true;
    // It begins at once, and where it tickles.
    this.toolanimtime = 0;
    if (this.isAnimplay) this.toolAnim();
    else this.showTool(false);
    for (const { name } of this.find('items').children) this.find(`items/${name}/xuanzhong`).active = name === `${i}`;
  }
  private showTool(isShown: boolean): void {
    showOnly(this.find('tools'), isShown ? `tool${this.itemId}` : null);
  }

  /** All that can be seen of a tap is there in the same frame. */
  private clickpruritus(): void {
    if (!this.input.isOpen || this.isgameover) return;
    this.tellPanel('SWITCHGUIDEHINT', true);
    this.sound('button');
    this.taps += 1;
    this.Animlvcount += this.addProgress;
    this.levelup += 1;
    this.refresh();
    void playClip(this.find('punish_btn'), 'pressed');
    void playClip(this.find('seat'), this.taps % 2 ? 'left' : 'right');
    this.find('laughs')
      .the(Laughs)
      .out(this.levelup / this.levelsum);
    this.changesteplv();
    if (!this.isAnimplay) void this.toolactionFun();
    if (this.toolanimtime <= 0) this.toolAnim();
  }
  private toolAnim(): void {
    const pose = toolanimdata[this.itemId]?.[this.toolanimstep];
    if (!pose) return;
    this.toolanimtime = 1;
    this.toolanimstep = (this.toolanimstep + 1) % 4;
    this.showTool(true);
    const [x, y] = pose.pos;
    const tool = this.find(`tools/tool${this.itemId}`);
    Object.assign(tool, { x, y, scaleX: pose.scale });
    void playClip(tool.at('arm'), pose.sp_name);
  }
  private changesteplv(): void {
    const stage = STAGES[this.levelup];
    if (stage) {
      this.steplv = stage;
      this.sound('lv516_52_xs');
    }
    const [from, line] = SAYS[this.Dialogindex] ?? [Number.POSITIVE_INFINITY];
    if (this.levelup === this.levelsum) void this.gameEed();
    else if (line && this.levelup >= from) {
      this.Dialogindex += 1;
      void this.say('boss', line);
    }
  }
  /** One laugh follows the other, until he has got hold of himself. */
  private async toolactionFun(): Promise<void> {
    this.isAnimplay = true;
    this.showTool(true);
    for (this.playcount = 0; this.Animlvcount > 0 && this.playcount <= MOST_LAUGHS && !this.isgameover; this.playcount++) {
      if (this.steplv === 1 && this.nowroleindex && !this.isplaytuoxie) {
        this.isplaytuoxie = true;
        await this.clip('boss/headgear', 'slides');
      }
      await this.perform(laugh(this.levelup, this.steplv));
    }
    if (this.isgameover) return;
    this.isAnimplay = false;
    this.showTool(false);
    await this.perform(rest(this.steplv));
  }

  private async gameEed() {
    this.isgameover = true;
    // He may be tickled once more, and it stays won.
    this.decide('won', { closes: false });
    const rested = this.rested();
    await this.perform([
      { who: 'items', shown: false },
      // Nobody changes his clothes, or is asked for a video, while he falls off the throne.
      { who: 'rolesbar', shown: false },
      { who: 'tools', clip: 'fadeOut', meanwhile: true },
      { who: 'punish_btn', clip: 'fadeOut', meanwhile: true },
      { who: 'roleNode', clip: 'rocks', meanwhile: true },
      { who: 'boss', mood: 'laughing', pose: 'sitCheer', sound: 'lv516_52_ha', says: lines.pays },
      { who: 'canvas', clip: 'falls', sound: 'lv516_52_fall', meanwhile: true },
      { who: 'seat', to: { angle: -80, y: -300 }, seconds: 0.5, ease: 'quadIn' },
      { who: 'end', shown: true, sound: 'lv516_52_click' },
      ...['plate', 'restart', 'continue'].map((who) => ({ who, clip: 'popIn', meanwhile: true })),
      { wait: 0.5 },
    ]);
    await rested;
    // He may still change for the photo.
    void this.perform({ who: 'rolesbar', shown: true, from: { x: 0, y: 100 }, to: { y: -40 } });
    const chosen = await this.tapped('restart', 'continue');
    if (chosen.name === 'restart') this.restart();
    else await this.finish();
  }
  /** The thumb that tickled him drums on, and it does so just where the buttons of the photo come. */
  private async rested() {
    let since = 0;
    const touched = (): void => {
      since = 0;
    };
    game.touches.everywhere.on('start', touched, this);
    for (; since < RESTED; since += 0.1) await this.wait(0.1);
    game.touches.everywhere.off('start', touched, this);
  }
  /** Whoever takes the photo again knows the rule. */
  private get replayCount(): number {
    return GameGlobal.counts['516_52'] ?? 0;
  }
  private restart(): void {
    GameGlobal.counts['516_52'] = this.replayCount + 1;
    this.once(() => ListenerManager.getInstance().trigger(ListenerType.RESTART_GAME), 0);
  }
  /** Whoever tickled him is hungry now. */
  private async finish() {
    this.input.close();
    await this.blackout();
    await this.perform([
      { who: 'dinner', shown: true, wait: 0.4 },
      { who: 'bill', clip: 'unrolls', sound: 'lv516_52_bill' },
    ]);
    await this.finale({ on: 'poster', cast: 'all' });
    this.win();
  }

  /** A costume that has just been paid for hangs ready: he puts it on at the next tap, or at once if it was pulled off its hook. */
  private changerole(i: number, isPulled = false): void {
    if (this.skindata[i]) {
      const name = NAMES[i] ?? 'ren1';
      this.nowroleindex = i;
      for (const boss of BOSSES.map((who) => this.find(who))) {
        boss.the(Figure).look = SKINS[name];
        showOnly(boss.at('headgear'), name);
      }
      this.updatarolesbar(i);
    } else
      VideoManager.getInstance().showVideo(
        () => {
          this.skindata = unlock(i);
          this.updatarolesbar(i);
          if (isPulled) this.changerole(i);
          else this.guide(`rolesbar/${i}`);
        },
        this,
        () => void unlock(i),
      );
  }
  private updatarolesbar(worn: number): void {
    for (const [i, button] of this.find('rolesbar').children.entries()) {
      const ground = i === worn ? 0 : this.skindata[i] ? 1 : 2;
      for (const look of [0, 1, 2]) button.at(`ground${look}`).active = look === ground;
      button.at('shipin').active = ground === 2;
    }
  }
}
