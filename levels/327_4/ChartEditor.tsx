/*
 * Turns keys, the level's buttons and touches on notes into changes of the chart while its tune is
 * at hand. The chart is read from the live Trigger components under this node each time, so
 * adding, changing or destroying a note is the edit itself, and the log prints the outcome. Edit
 * mode and Generate take turns: switching to one turns the other off, and meanwhile update places
 * the notes. Touching a note pauses the clock, makes it the current one and brings up the pad,
 * whose next button acts on it.
 */
import { build, Component, Label, type Markup, type Node, playClip, Shape, Sprite, stopTweens } from 'engine';
import { tunePlace } from './chart';
import { wares } from './drawings';
import { Generate, Trigger } from './Generate';
import { Note } from './Note';

const KEYS = [
  '1.按下E键切换编辑模式',
  '2.按下O键输出配置',
  '3.按下S键切换暂停和播放',
  '4.按下空格键记录触发器',
  '5.按下左右键切换时间',
  '7.点击控制按钮修改点位',
  '8.按下R键清空配置',
  '9.按下上下键修改移动速度',
];

/** What a button of the pad makes of a note. "del" takes it away, and "down" leaves it as it is. */
const TYPES: Readonly<Record<string, number>> = { left: 0, up: 1, right: 2 };
const BUTTONS = [
  ['up', 0, 90, '菜'],
  ['left', -90, 0, '椒'],
  ['right', 90, 0, '葱'],
  ['down', 0, -90, '关'],
  ['del', 90, 90, '删'],
] as const;

const Pad = (): Markup => (
  <node name="ctrl" active={false}>
    {BUTTONS.map(([name, x, y, text]) => (
      <Shape name={name} x={x} y={y} width={76} height={76} radius={38} color={0x35254a}>
        <Label text={text} size={36} color={0xffffff} />
      </Shape>
    ))}
  </node>
);

/** While one works on the song: keys record its notes, and a pad changes them. Players never get it. */
export class ChartEditor extends Component {
  private isEditMode = false;
  private isPause = false;
  /** The one that the pad changes. */
  private curTrigger: Trigger | null = null;
  private pad!: Node;
  private readonly keys: Readonly<Record<string, () => void>> = {
    KeyE: () => this.switchEditor(),
    KeyO: () => this.outputConfig(),
    KeyS: () => (this.isPause ? this.resume() : this.pause()),
    KeyR: () => this.clearConfig(),
    Space: () => this.recordTrigger(0),
    Digit1: () => this.recordTrigger(0),
    Digit2: () => this.recordTrigger(1),
    Digit3: () => this.recordTrigger(2),
    ArrowLeft: () => this.goBy(-0.1),
    ArrowRight: () => this.goBy(0.1),
    ArrowUp: () => this.addSpeed(10),
    ArrowDown: () => this.addSpeed(-10),
  };

  override load(): void {
    const level = this.node.parent as Node;
    this.pad = level.add(build(<Pad />));
    for (const button of this.pad.children) button.on('touchEnd', () => this.clickCtrlBtn(button.name), this);
    for (const button of level.at('btns').children) button.on('touchEnd', () => this.recordTrigger(Number(button.name)), this);
    // hear is a field, so load and unload pass the same function; an arrow written here could not
    // be removed again.
    globalThis.addEventListener?.('keydown', this.hear);
    console.log(KEYS.join('\n'));
  }
  override unload(): void {
    globalThis.removeEventListener?.('keydown', this.hear);
  }
  private readonly hear = (event: KeyboardEvent): void => {
    if (this.press(event.code)) event.preventDefault();
  };
  /** False if the key means nothing here. */
  press(code: string): boolean {
    this.keys[code]?.();
    return code in this.keys;
  }

  /** Nothing is judged now, and all notes can be seen and touched. */
  override update(): void {
    if (!this.isEditMode) return;
    for (const one of this.triggers) {
      // Generate is off in edit mode, so its place gets called from here, for notes already judged
      // too. The reset undoes what their tweens left: after a hit the angle is -400 and the scale
      // 0.55.
      this.generate.place(one);
      Object.assign(one.node, { y: 0, angle: 0, scale: 1, opacity: 255 });
    }
  }

  private get generate(): Generate {
    return this.node.the(Generate);
  }
  /** The chart: it is what lies on the counter. */
  private get triggers(): Trigger[] {
    const all = this.node.all(Trigger).filter(({ isAlive }) => isAlive);
    // Compared as numbers, because as text "10.08" would come before "2.40".
    return all.sort((a, b) => Number(a.timing) - Number(b.timing));
  }

  private switchEditor(): void {
    this.isEditMode = !this.isEditMode;
    this.pad.active = false;
    this.curTrigger = null;
    for (const one of this.triggers) {
      // A note still flying would go on writing its own place, angle and scale against the reset
      // in update.
      stopTweens(one.node);
      if (this.isEditMode) this.hook(one);
      else one.node.off('touchStart', undefined, this);
    }
    // Going off, Generate drops its list; coming on, it gathers only notes later than the clock,
    // so those already passed are not counted as missed.
    this.generate.enabled = !this.isEditMode;
    console.log(this.isEditMode ? '编辑模式' : '播放模式');
    this.resume();
  }
  private hook(one: Trigger): void {
    one.node.on('touchStart', () => this.clickTrigger(one), this);
  }
  private pause(): void {
    this.isPause = true;
    this.generate.clock.pause();
  }
  private resume(): void {
    this.isPause = false;
    this.generate.clock.resume();
  }
  private goBy(seconds: number): void {
    if (!this.isEditMode) return;
    this.pause();
    // The step is made on the chart's clock, in hundredths like the timings and not below 0, then
    // turned into a place in the tune: from 10.00 one step right gives 10.10, about 16.80 s into
    // the tune.
    this.generate.clock.place = tunePlace(Number(Math.max(0, this.generate.currentTime + seconds).toFixed(2)));
  }
  private addSpeed(more: number): void {
    // A note 1 s ahead moves from x 520 to 530. The zones are fixed in units, so more speed also
    // shortens the time in which a tap counts.
    this.generate.noteSpeed += more;
    console.log(`当前移动速度：${this.generate.noteSpeed}`);
  }

  private outputConfig(): void {
    console.log(JSON.stringify(Object.fromEntries(this.triggers.map(({ timing, keyType }) => [timing, { type: keyType }]))));
  }
  private clearConfig(): void {
    for (const { node } of this.triggers) node.destroy();
    if (this.isEditMode) return;
    // It looks anew at what there is.
    this.generate.enabled = false;
    this.generate.enabled = true;
  }
  private recordTrigger(type: number): void {
    const timing = this.generate.currentTime.toFixed(2);
    // The level's buttons call this during play as well, hence the check of the mode. The timing
    // is the key in the printed chart, so a second note in the same hundredth is refused.
    if (!this.isEditMode || Number(timing) < 0 || this.triggers.some((one) => one.timing === timing)) return;
    // switchEditor hooks only the notes that exist at that moment, so a new one is hooked here.
    this.hook(this.node.add(build(<Note timing={timing} type={type} />)).the(Trigger));
    console.log(`添加：{${timing}:{type:${type}}}`);
  }

  private clickTrigger(one: Trigger): void {
    this.pause();
    this.curTrigger = one;
    this.pad.position = one.node.placeIn(this.pad.parent as Node);
    void playClip(this.pad, 'popIn');
  }
  private clickCtrlBtn(name: string): void {
    const one = this.curTrigger;
    const type = TYPES[name];
    if (!one) return;
    // Compared with undefined, since 0 is a type too.
    if (type !== undefined) {
      one.keyType = type;
      one.node.the(Sprite).picture = wares[type] ?? null;
    } else if (name === 'del') {
      one.node.destroy();
      console.log(`删除：{${one.timing}:{type:${one.keyType}}}`);
    }
    // Cleared at once, so another tap while the pad fades does nothing.
    this.curTrigger = null;
    void playClip(this.pad, 'fadeOut');
  }
}
