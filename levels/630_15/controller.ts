import type { MoodName, PoseName } from 'art/figure';
import { type Node, register, tween } from 'engine';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { showOnly } from 'kits/story/looks';
import { type Answers, StoryLevel } from 'kits/story/StoryLevel';
import { lines, thanks } from './lines';
import { changes, evolves, hoards, late, nods, offers, tipsOver } from './reactions';
import { given, LEFT, RIGHT } from './sides';

const NAMES = ['zongzi', 'egg'] as const;
const ALL = 8;
/** Degrees for each bamboo that one side is ahead, and how far it goes. */
const [STEP, MOST] = [7, 28];
type Way = readonly [MoodName, PoseName];
/** How the master takes it, the more, the further one side is ahead; level, he is at peace in many ways. */
const BALANCING: readonly Way[] = [
  ['shocked', 'block'],
  ['scared', 'block'],
  ['scared', 'blockBow'],
  ['crying', 'blockBow'],
];
const PEACE: readonly Way[] = [
  ['happy', 'prim'],
  ['asleep', 'prim'],
  ['smug', 'hips'],
  ['laughing', 'prim'],
];
const PROUD: readonly Way[] = [
  ['smug', 'proud'],
  ['laughing', 'cheer'],
  ['love', 'hips'],
  ['happy', 'cheer'],
];
const ENVIOUS: readonly Way[] = [
  ['furious', 'crossed'],
  ['crying', 'hide'],
  ['angry', 'point'],
  ['weepy', 'shrug'],
];
const CONTENT: readonly Way[] = [['smug', 'hips']];

/** A master shares eight bamboos between two who count. The bowl on his head counts too. */
export class LevelCtrl_630_15 extends StoryLevel {
  override music = 'lv630_15_bgm';
  override timeUp = late;
  override asides: Answers = { bowl: [{ who: 'bowl', clip: 'jelly', sound: 'lv630_15_slop' }] };
  /** Buttons whose reaction is over. */
  btnCount = 0;

  override async play() {
    this.onDrop('bamboos', (target) => this.give(target));
    this.onMiss('bamboos', (refusing) => this.giveBack(refusing));
    for (const side of [LEFT, RIGHT]) this.onTap(`Btns/${side}`, () => this.gameEnd(side));
    this.guide('bamboo2', { to: 'zongzi' });
    void this.boast('egg', 9);
    void this.boast('zongzi', 8);
  }
  /** Neither lets the other one finish, and both can be read. */
  private boast(who: string, line: number) {
    return this.say(who, lines[line], { alone: false, channel: 'effect' });
  }

  /** How many more the left one has got. */
  private get ahead(): number {
    return given(this.node, LEFT) - given(this.node, RIGHT);
  }
  private async give(target: Node) {
    const { id: side, statelv } = target.the(LevelTargetItem);
    const own = given(this.node, side);
    const isLast = own + given(this.node, 1 - side) === ALL;
    if (target.name === NAMES[side]) void this.perform(changes(side));
    this.weigh();
    this.act(NAMES[side], PROUD, own);
    // Only when all is shared out, and evenly, there is nothing to envy.
    this.act(NAMES[1 - side], isLast && !this.ahead ? CONTENT : ENVIOUS, own);
    await this.say(NAMES[side] ?? null, thanks[target.name]?.[statelv - 1]);
    if (!isLast) return;
    // Whoever taps the men themselves sees what to press.
    NAMES.forEach((who, i) => void this.onTap(who, () => this.reply({ who: `Btns/${i}`, clip: 'jelly' })));
    await this.perform(offers);
  }
  private act(who = '', ways: readonly Way[], own: number) {
    const [mood, pose] = ways[(own - 1) % ways.length] as Way;
    const isStiff = this.find(who).the(LevelTargetItem).statelv > 1;
    void this.perform({ who, mood, ...(!isStiff && { pose }) });
  }
  /** The bowl shows every injustice at once. */
  private weigh() {
    const { ahead } = this;
    const angle = Math.max(-MOST, Math.min(MOST, ahead * STEP));
    tween(this.find('tilt')).to(0.6, { angle }, 'backOut');
    tween(this.find('level')).to(0.6, { angle: -angle }, 'backOut');
    tween(this.find('fish')).to(0.6, { angle: -2 * angle, y: ahead ? -14 : 10 }, 'backOut');
    showOnly(this.find('fish'), ahead ? 'scared' : 'glad');
    const ways = ahead ? BALANCING : PEACE;
    const [mood, pose] = ways[ahead ? Math.min(ways.length, Math.abs(ahead)) - 1 : given(this.node, LEFT) - 1] as Way;
    void this.perform({ who: 'master', mood, pose, sound: 'lv630_15_slop' });
  }
  private async giveBack(refusing: Node | null) {
    if (!refusing) return this.clip('ouch', 'heard');
    if (refusing.name === 'master') return this.perform(nods);
    if (refusing.name === 'rock') return this.hop();
    // One each: whoever has got his first holds up a finger, and a hand shows who of his side is still waiting.
    const { x, y } = refusing;
    this.find('one').position = { x, y: y + 190 };
    const { id } = refusing.the(LevelTargetItem);
    const [next] = this.empty(id);
    if (next) this.guide('basketFront', { to: next.node });
    void this.hop(id);
    await this.perform([{ who: 'one', clip: 'popIn' }, { wait: 0.5 }, { who: 'one', clip: 'popOut' }]);
  }
  private empty(side?: number): readonly LevelTargetItem[] {
    return this.node.all(LevelTargetItem).filter(({ id, statelv }) => !statelv && (side === undefined || id === side));
  }
  /** Whatever has got nothing yet hops. */
  private hop(side?: number) {
    return this.perform(this.empty(side).map(({ node }) => ({ who: node, clip: 'jump', meanwhile: true })));
  }

  private async gameEnd(side: number) {
    // The other button has its say, too.
    this.decide(this.ahead ? 'lost' : 'won', { closes: false });
    this.find(`Btns/${side}`).active = false;
    const who = NAMES[side] as string;
    const ahead = side === LEFT ? this.ahead : -this.ahead;
    if (!ahead) {
      await this.perform(evolves(side, who));
      await this.boast(`end${side}/fighter`, side === LEFT ? 4 : 7);
    } else if (ahead > 0) {
      await this.perform(hoards(side, who));
      await this.boast(`hoarder${side}`, side === LEFT ? 3 : 6);
    } else {
      void this.perform({ who, mood: 'crying' });
      await this.boast(who, side === LEFT ? 2 : 5);
    }
    this.btnCount += 1;
    if (this.btnCount < 2) return;
    if (ahead) {
      await this.perform(tipsOver(this.ahead > 0 ? LEFT : RIGHT));
      return this.lose();
    }
    await this.poster('dishes');
    this.win();
  }
}
register({ '630_15_LvlCtrl': LevelCtrl_630_15 });
