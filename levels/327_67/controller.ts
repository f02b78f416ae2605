import { game, Sprite } from 'engine';
import type { Reaction } from 'kits/story/cues';
import { showOnly } from 'kits/story/looks';
import { LevelCtrl_NetworkMeme } from 'kits/words/LevelCtrl_NetworkMeme';
import { before, bubbles, guests, TALL } from './askers';
import { journey } from './journey';
import { ASKERS, type Asker, lines, sayings } from './lines';
import { ANSWER, NetworkMeme_Config_327_67, QUESTION } from './sayings';

/** Seconds until he is out of sight, and can take the next piece. */
const AWAY = 1;
/** Read backwards, from its last words on. */
const isBackwards = (text: string): boolean => text.length > 2 && [QUESTION, ANSWER].some((one) => [...one].reverse().join('').startsWith(text));

/** Petrol is dear: the car stands, and grandpa carries the scenery past it. */
export class LevelCtrl_NetworkMeme_327_67 extends LevelCtrl_NetworkMeme {
  override m_data = NetworkMeme_Config_327_67;
  override clips = 'lv327_67_';
  override spoken = sayings.map(({ text }) => text);
  override finds = journey.map((asks, i): Reaction => (this.m_data.memeArr[i] === ANSWER ? asks : [() => void this.travel(), ...asks]));

  override play(): void {
    const caps = ['car/cap1', 'car/cap2'];
    this.onTap('car/side', () => {
      const cap = caps.shift();
      return this.perform(cap ? { who: cap, clip: 'rolls', sound: 'lv327_67_cap' } : { who: 'car', clip: 'leans' });
    });
    this.onTap('car/roof/load', () => this.perform({ who: 'car/roof/load', clip: 'jelly', sound: 'lv327_67_sigh' }));
    this.onTap('car/roof/dog', () => this.perform({ who: 'car/roof/dog', seems: 'startled', clip: 'jump' }));
    // What they have packed for the sea.
    this.onTap('buoy', () => this.perform({ who: 'buoy', clip: 'jelly', sound: 'lv327_67_sigh' }));
    this.onTap('duck', () => this.perform({ who: 'duck', clip: 'jump', sound: 'lv327_67_horn' }));
    // Whoever taps the scenery finds out who carries it.
    for (const part of ['grandpa', 'porter/boards']) this.onTap(part, () => this.perform({ who: 'grandpa', strikes: 'hide' }));
    // What a finger reads out on its way, the driver reads.
    this.m_layout.node.on('joined', () => this.asks('father'), this);
    void this.talk([
      ['car/father', lines.off],
      ['car/girl', lines.first],
    ]);
  }
  override showDia(text: string): void {
    this.asks(ASKERS[this.m_memefindIds.at(-1) ?? 0] ?? 'man');
    super.showDia(text);
  }
  /** The words go to somebody else, and whoever has asked before him leaves. */
  private asks(who: Asker): void {
    const { width, height } = game.screen;
    const { at, picture } = height > width * TALL ? bubbles[who] : before;
    if (this.dia) Object.assign(this.dia, at);
    const [paper] = this.dia?.all(Sprite) ?? [];
    if (paper) paper.picture = picture;
    for (const guest of guests) this.find(guest).active = false;
  }
  /** The next country comes along. */
  private async travel(): Promise<void> {
    // The answer brings no country, however early it is found.
    const seen = this.m_memefindIds.filter((i) => this.m_data.memeArr[i] === QUESTION).length;
    const left = this.m_data.memeArr.filter((_, i) => !this.m_memefindIds.includes(i));
    if (left.length === 1 && left[0] === ANSWER) this.task('划出最后四个字');
    void this.clip('car', 'hops');
    void this.perform({ who: 'grandpa', move: 'run' });
    void this.clip('porter', 'passes').then(() => this.perform({ who: 'grandpa', move: null }));
    await this.wait(AWAY);
    showOnly(this.find('boards'), seen);
  }

  protected override misses(text: string): string {
    const isBegun = QUESTION.startsWith(text) || ANSWER.startsWith(text);
    void this.perform(isBegun ? { who: 'car', clip: 'leans' } : { who: 'car/father', feels: 'angry', clip: 'nod', sound: 'lv327_67_horn' });
    // What has been tapped so far counts, and can be gone on with.
    if (isBegun) return `${text}……`;
    // The finger ran on past the last word.
    if ([QUESTION, ANSWER].some((one) => text.includes(one))) return '多划了！';
    return isBackwards(text) ? '倒车呢？' : '嘎！';
  }

  /** The scenery falls over. */
  protected override async ends(): Promise<void> {
    await this.wait(0.4);
    await this.poster('end', { sound: 'lv327_67_fall' });
  }
}
