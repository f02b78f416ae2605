/*
 * Moves a gift about inside its parent, fades it in and out by a timer, and pays out hints when it
 * is tapped. While the feature is on, every frame drifts it and counts `times` down; at zero the
 * `isShow` setter flips it, draws a new time and, on showing, a new direction. A tap pays at once
 * or after a video, raises `rewardsstage` and hides the gift until the timer brings it back. The
 * markup at the end binds the label and the video badge that `refreshUI` sets.
 */
import { badge } from 'art/components/ui/badge';
import { TYPE } from 'art/components/ui/caption';
import { Drawn } from 'art/components/ui/Drawn';
import { icon } from 'art/components/ui/glyphs';
import { ROLE, TONES, type Tone } from 'art/palette';
import { at, line, oval, path, type Svg } from 'art/svg';
import { Button, ClipPlayer, Component, game, Label, link, type Markup, type NodeFields, stopTweens, tween } from 'engine';
import { GameData, VideoManager } from 'services';
import { FloatManager } from 'shell/feedback/FloatManager';
import { giveHints } from './giveHints';

/** Drifts about over its parent, comes and goes, and gives free hints to whoever catches it: one at first, then more for a video. */
export class FoxDateBtn_008 extends Component {
  /** Units a second. */
  speed = 100;
  num = link(Label);
  ad = link();
  private dir = { x: 1, y: 0 };
  /** Seconds until it comes or goes. */
  private times = 0;
  private rewardsstage = 0;
  private _isShow = false;

  override load(): void {
    this.node.on('tap', this.onTouchBtn, this);
    this.refreshUI();
  }
  override enable(): void {
    this.vanish();
  }

  get isShow(): boolean {
    return this._isShow;
  }
  set isShow(isShown: boolean) {
    this._isShow = isShown;
    // Whole seconds from 5 to 9: a random 0.5 gives floor(7.5) = 7.
    this.times = Math.floor(5 * game.random() + 5);
    this.node.the(Button).enabled = isShown;
    if (isShown) {
      const angle = 2 * Math.PI * game.random();
      this.dir = { x: Math.cos(angle), y: Math.sin(angle) };
    }
    // A fade still under way would pull the opacity against the new one.
    stopTweens(this.node);
    tween(this.node).to(0.2, { opacity: isShown ? 255 : 0 });
  }
  /**
   * Gone at once: the setter starts a fade of 0.2 seconds, which is cut off here, while the new
   * waiting time it drew stays.
   */
  private vanish(): void {
    this.isShow = false;
    stopTweens(this.node);
    this.node.opacity = 0;
  }

  override update(seconds: number): void {
    if (!GameData.isopenUf0) {
      if (this.isShow) this.isShow = false;
      return;
    }
    this.drift(seconds);
    this.times -= seconds;
    if (this.times <= 0) this.isShow = !this.isShow;
  }
  private drift(seconds: number): void {
    const { node, dir, speed } = this;
    const { width = 0, height = 0 } = node.parent ?? {};
    node.x += dir.x * speed * seconds;
    node.y += dir.y * speed * seconds;
    // In a sky 600 wide, a gift of 100 turns round at 250, so drifting alone does not bring its
    // centre past 300.
    if (Math.abs(node.x) > width / 2 || Math.abs(node.y) > height / 2) {
      // Its sky has become smaller.
      Object.assign(node, { x: 0, y: 0, opacity: 0 });
      this.isShow = true;
    }
    dir.x = turned(dir.x, node.x, (width - node.width) / 2);
    dir.y = turned(dir.y, node.y, (height - node.height) / 2);
  }

  private onTouchBtn(): void {
    // The first gift has to be paid before the stage rises, or it would count as 3. A video may
    // call back later, as the count stays 3 from then on.
    if (this.rewardsstage === 0) this.give();
    else VideoManager.getInstance().showVideo(() => this.give());
    this.rewardsstage += 1;
    this.vanish();
    this.refreshUI();
  }
  private get rewardscount(): number {
    return this.rewardsstage === 0 ? 1 : 3;
  }
  private give(): void {
    const { rewardscount } = this;
    giveHints(rewardscount);
    FloatManager.ins.showFloatIcon_freehint(rewardscount);
    FloatManager.ins.showFloatTips(`获得提示x${rewardscount}`);
  }
  private refreshUI(): void {
    this.num.text = `x${this.rewardscount}`;
    this.ad.active = this.rewardsstage > 0;
  }
}
/** Back inside from either edge. */
const turned = (way: number, place: number, most: number): number => {
  // The sign is set, not flipped: at 251 with a limit of 250, 0.6 becomes -0.6 and stays so if the
  // next frame is still outside.
  if (place > most) return -Math.abs(way);
  return place < -most ? Math.abs(way) : way;
};

const balloon = (x: number, y: number, tone: Tone): Svg =>
  line(`M0 26Q${x * 0.2} -20 ${x} ${y + 40}`, ROLE.paper, 3) +
  path(`M${x} ${y + 32}l9 14h-18Z`, TONES[tone].dark) +
  oval(x, y, 33, 39, TONES[tone].base) +
  oval(x - 11, y - 14, 8, 12, '#ffffff', 'opacity=".45"');
const art =
  balloon(-34, -58, 'teal') +
  balloon(36, -64, 'pink') +
  balloon(0, -84, 'yellow') +
  at(0, 54, icon('wrapped-gift', 88)) +
  at(34, 28, icon('light-bulb', 46), 1, 20);

/** A present on balloons; its parent is the sky in which it drifts. */
export const FlyingGift = (node: NodeFields): Markup => (
  <Drawn {...node} art={art}>
    <FoxDateBtn_008 num="./num" ad="./ad" />
    <Button sound="button" />
    <ClipPlayer usual="sway" auto />
    <Label name="num" size={TYPE.small} x={40} y={-78} outline={0x4a3560} />
    <Drawn name="ad" art={badge('video')} x={-42} y={-84} scale={0.8} />
  </Drawn>
);
