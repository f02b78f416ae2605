import type { Reaction } from 'kits/story/cues';
import { LevelCtrl_NetworkMeme } from 'kits/words/LevelCtrl_NetworkMeme';
import { lines } from './lines';
import { obeyed } from './reactions';
import { NetworkMeme_Config_516_66 } from './sayings';

const { memeArr } = NetworkMeme_Config_516_66;
const isIn = (text: string): boolean => memeArr.some((saying) => saying.includes(text));

/** Mother is away, but her parrot knows all that she ever says, and nobody can help obeying. */
export class LevelCtrl_NetworkMeme_516_66 extends LevelCtrl_NetworkMeme {
  override m_data = NetworkMeme_Config_516_66;
  override clips = 'lv516_66_';
  override finds = obeyed;
  override asides = { onPerch: [{ who: 'parrot', clip: 'tilts', sound: 'lv516_66_bird' }], dog: [{ who: 'dog', clip: 'jelly' }] };

  override play(): void {
    this.m_layout.node.on('joined', () => void this.clip('parrot', 'squawks'), this);
    for (const who of ['father', 'boy'])
      this.onTap(who, () =>
        this.perform([
          { who, strikes: 'hush' },
          { who, facing: 'right', strikes: 'point' },
        ]),
      );
    void this.say('father', lines.free);
  }

  protected override misses(text: string): string {
    if ([...text].length === 1) return this.reacts(text, [{ who: 'parrot', clip: 'tilts' }]);
    const begun = memeArr.find((saying) => saying.includes(text));
    // They would obey, if only it went on.
    if (begun)
      return this.reacts(`${begun.startsWith(text) ? '' : '……'}${text}${begun.endsWith(text) ? '' : '……'}`, [
        { who: 'father', feels: 'scared', strikes: 'bow', meanwhile: true },
        { who: 'boy', feels: 'scared', strikes: 'hide' },
      ]);
    if (isIn([...text].reverse().join(''))) return this.reacts('倒着不算！', [{ who: 'parrot', clip: 'hangs' }]);
    const whole = memeArr.find((saying) => text.includes(saying));
    // All of it is there, and a little more: it asks what that is for.
    if (whole) return this.reacts(`${text.replace(whole, `……${whole}……`).replace(/^……|……$/g, '')}？`, [{ who: 'parrot', clip: 'tilts' }]);
    // It knows how that begins, and asks what the rest has to do with it.
    const known = [...text].findLastIndex((_, i) => i > 1 && memeArr.some((saying) => saying.startsWith(text.slice(0, i + 1)))) + 1;
    if (known) return this.reacts(`${text.slice(0, known)}……${text.slice(known)}？`, [{ who: 'parrot', clip: 'tilts' }]);
    return this.reacts('嘎？', [{ who: 'feather', clip: 'falls', sound: 'lv516_66_bird' }]);
  }
  private reacts(words: string, reaction: Reaction): string {
    void this.perform(reaction);
    return words;
  }

  /** She comes home, and it has listened to father too. */
  protected override async ends(): Promise<void> {
    // The last saying is obeyed, too.
    await this.wait(0.9);
    await this.blackout();
    this.find('end').active = true;
    await this.finale({ on: 'poster', says: ['end/parrot', lines.secret], cast: 'all' });
  }
}
