/*
 * Leads the player through three hours and into an ending. rescue and search answer yes or no, and
 * a no goes straight to a loss; flee answers with the key of an ending, which is played from the
 * table ends. Between two hours next swaps the scenes, so a path that begins with bg1, bg2 or bg3
 * belongs to one hour. Every path through play finishes in win or lose: the losing ones through
 * claws or the paper, the winning ones through dinner.
 */
import { Popup } from 'art/components/ui/Popup';
import { register, Sprite, tween } from 'engine';
import { RuleBook } from 'kits/rules/RuleBook';
import { type Answers, StoryLevel } from 'kits/story/StoryLevel';
import { AudioManager } from 'services';
import { fired } from './drawings';
import { rescue } from './foxes';
import { HINTS, lines } from './lines';
import { CUBS } from './reserve';
import { type End, flee } from './run';
import { search } from './search';

/** Foxes have written down what to do when a bear wants everybody to eat. */
export class guanqia_lv610 extends StoryLevel {
  override music = 'lv610_home';
  /**
   * Each key holds a list of reactions, and a reaction is one step or a row of steps, hence the
   * double brackets where something must come and go again.
   */
  override wrongTries: Answers = {
    // Next door, please.
    ...Object.fromEntries(
      CUBS.map((cub) => [
        `den-${cub}`,
        [
          [
            { who: `den-${cub}/paw`, clip: 'popIn', wait: 0.8 },
            { who: `den-${cub}/paw`, clip: 'popOut' },
          ],
        ],
      ]),
    ),
    // The flag tickles his nose.
    boy: [
      [
        { who: 'tickling', clip: 'popIn', sound: 'lv610_bang', meanwhile: true },
        { who: 'bg3/boy', mood: 'dizzy', does: 'jump', wait: 0.7 },
        { who: 'tickling', clip: 'popOut' },
      ],
    ],
    man: [{ who: 'bg3/duizhang/man', mood: 'cheeky', clip: 'shake' }],
    // She wipes it clean and gives it back.
    xio: [{ who: 'xio', mood: 'puzzled', clip: 'nod' }],
  };
  override asides: Answers = {
    ...Object.fromEntries(CUBS.map((cub) => [`den-${cub}`, [{ who: `den-${cub}`, clip: 'jelly' }]])),
    'bg1/duizhang/man': [{ who: 'bg1/duizhang/man', mood: 'crying', clip: 'shake' }],
    'bg2/duizhang/man': [{ who: 'bg2/duizhang/man', mood: 'shocked', strikes: 'hide' }],
    'bg3/boy/self': [{ who: 'bg3/boy', mood: 'crying', clip: 'jump' }],
    xio: [{ who: 'xio', mood: 'love', clip: 'jump' }],
  };
  /**
   * One step for each hour, though only one of the three scenes is on at a time. Without as const
   * the mood would widen to string.
   */
  override timeUp = [1, 2, 3].map((hour) => ({ who: `bg${hour}/duizhang/man`, mood: 'fainted' as const, meanwhile: true }));

  override async play() {
    this.tellPanel('ADDHINTLIST', HINTS);
    // The teacher's cross looks like one that closes the page.
    this.onTap('guizezhi/sheet/panel/X mark', () => this.find('guizezhi/sheet').the(Popup).putAway());
    // A no returns before next is called, so bg1 is still on while the captain says his last words
    // there.
    if (!(await rescue(this))) return this.walkAway();
    await this.next(2, 'lv610_camp');
    if (!(await search(this))) return this.claws();
    await this.next(3, 'lv610_run');
    const end = await flee(this);
    // Settled before the ending plays: paper gives 'lost' here, and lose() follows only when the
    // newspaper has been shown.
    this.decide(end === 'flag' || end === 'ears' ? 'won' : 'lost');
    this.find('button').active = false;
    this.find('bg3/items').active = false;
    // His last excuse would hang before the flag, and before the headline.
    void this.hush();
    await this.ends[end]();
  }
  private async next(hour: 2 | 3, music: string): Promise<void> {
    // The scenes change only after the blackout has been awaited. For hour 2 this turns bg1 off
    // and bg2 on. The music is not awaited, so it cannot hold up the scene.
    await this.input.during(this.blackout());
    this.find('guizezhi').the(RuleBook).put();
    this.find(`bg${hour - 1}`).active = false;
    this.find(`bg${hour}`).active = true;
    void AudioManager.playMusic(music);
    this.tellPanel('UPDATEHINT');
  }

  private readonly ends: Readonly<Record<End, () => Promise<void>>> = {
    claws: async () => {
      await this.perform([
        { who: 'bg3/duizhang/man', mood: 'laughing', says: lines.thanks },
        { who: 'bg3/duizhang', to: { x: -620 }, seconds: 0.6 },
      ]);
      await this.claws();
    },
    // The paper starts at a tenth of its size, turns once round while it grows, and then hangs 2.4
    // seconds for reading.
    paper: async () => {
      await this.perform([
        { who: 'baozhi', shown: true, sound: 'lv511_14_bz' },
        { who: 'baozhi/paper', to: { scale: 1.2, angle: 360 }, seconds: 0.3 },
        { wait: 2.4 },
      ]);
      this.lose();
    },
    flag: async () => {
      await this.perform([
        {
          who: 'bg3/duizhang/man',
          facing: 'right',
          move: null,
          pose: 'wave',
          wears: { hold: { R: fired } },
          mood: 'shy',
          sound: 'lv610_bang',
          meanwhile: true,
        },
        { who: 'xio', mood: 'love', wait: 2 },
      ]);
      await this.dinner();
    },
    ears: async () => {
      // The boy on the poster is dressed here too, before it is shown, or he would arrive there
      // without the ears.
      await this.perform([
        ...['bg3/boy', 'end/son'].map((who) => ({ who, adds: ['bearEars'], wears: { hat: null }, meanwhile: true }) as const),
        { who: 'bg3/boy', mood: 'laughing', sound: 'pipei', meanwhile: true },
        { who: 'xio', mood: 'love', says: lines.home },
      ]);
      await this.dinner();
    },
  };

  private async walkAway(): Promise<void> {
    this.decide('lost');
    await this.say('bg1/duizhang/man', lines.left);
    await this.claws();
  }
  /** It looks worse than it tastes. */
  private async claws(): Promise<void> {
    // Needed for a no from search, which comes here undecided; on the other ways it repeats
    // 'lost'.
    this.decide('lost');
    const marks = this.find('shibai/zhuahen').the(Sprite);
    await this.perform([{ who: 'shibai', shown: true }, { who: 'shibai/chunhei', clip: 'fadeIn', sound: 'lv610_growl' }, { sound: 'lv610_claws' }]);
    // Start and range always add up to 1, so the upper edge stays and the stripes grow downwards:
    // half way the fill covers 0.5 to 1.
    await tween(marks).to(0.2, { fillStart: 0, fillRange: 1 }).done;
    await this.perform([{ who: 'shibai/slips', shown: true, to: { y: -160, angle: -30 }, seconds: 1.4, ease: 'quadIn' }]);
    this.lose();
  }
  /** She turns round to put the water on, and everybody runs after her. */
  private async dinner(): Promise<void> {
    // The last step has no meanwhile, and its 2 seconds outlast the runs of 1.4 and 1.8, so
    // everybody is gone before the poster comes.
    await this.perform([
      { who: 'xio', facing: 'right', to: { x: 600 }, seconds: 1.4, meanwhile: true },
      { who: 'bg3/boy', facing: 'right', to: { x: 600 }, seconds: 1.8, meanwhile: true },
      { who: 'bg3/duizhang/man', facing: 'right', move: 'run', wears: { hold: {} }, mood: 'happy', meanwhile: true },
      { who: 'bg3/duizhang', to: { x: 620 }, seconds: 2 },
    ]);
    await this.poster('end');
    this.win();
  }

  /** The same as the button that says so. */
  help(): void {
    this.countsAsTap('button/0');
  }

  /** Nobody moves before the rules of the hour have been read; from then on they are one tap away. */
  async readRules(hour: 1 | 2 | 3): Promise<void> {
    const note = this.find(`bg${hour}/xiao_guizezhi`);
    this.find('guizezhi/sheet/panel/X mark').active = hour > 1;
    // Not awaited, because the line has to stay up until the note is tapped; hush then ends it.
    void this.say(null, lines.find, { stays: true });
    this.guide(note);
    await this.tapped(note);
    void this.hush();
    note.active = false;
    await this.find('guizezhi').the(RuleBook).read(hour);
  }
}
register({ guanqia_lv610 });
