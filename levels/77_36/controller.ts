/*
 * Runs the search at the school gate. Two tables hold its script: finds has a reaction for each of
 * the eight numbered things, asides answers taps on others. The goose and the dog can be found at
 * once; the other six lie on two strips of film that stay hidden until the first tap on the button
 * starts lookThrough. play sets up that tap, waits for the search, and only then shows the end
 * poster and wins.
 */
import { register } from 'engine';
import type { Finds } from 'kits/find/FindLevel';
import { LevelCtrl_PanoramaFind } from 'kits/find/PanoramaFind';
import type { Cue, Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { lines } from './lines';

/** Stamped; and it has something to say to that, or its owner has. */
const taken = (line: keyof typeof lines, who: string, ...cues: readonly Cue[]): Reaction => [
  { sound: 'lv77_36_stamp', wait: 0.2 },
  ...cues.map((cue) => ({ ...cue, meanwhile: true })),
  { who, says: lines[line] },
  { who: 'guard', mood: 'smug', meanwhile: true },
];
/** Not forbidden, and nobody has anything to say to it. */
const harmless = (...bags: readonly string[]): Answers => Object.fromEntries(bags.map((who) => [who, [{ who, clip: 'jelly' }]]));
/**
 * The stamp is addressed by its path, so that nobody and undead can each have a child called
 * passes.
 */
const passes = (who: string): Answers => ({ [who]: [{ who: `${who}/passes`, clip: 'popIn', sound: 'lv306_button' }] });

/** Nothing alive, nothing that burns, nothing with current; of books nobody has said anything. */
export class LC_77_36 extends LevelCtrl_PanoramaFind {
  /**
   * The keys are the numbers at the end of the node names: 4 goes with pot_4. The goose alone gets
   * a cue after taken is through, which lets the neck sink from 1.9 back to 1.1.
   */
  override finds: Finds = {
    1: [
      ...taken('goose', 'guard', { who: 'goose_1/trace', to: { scaleY: 1.9 }, sound: 'lv77_36_goose' }, { who: 'guard', mood: 'shocked' }),
      { who: 'goose_1/trace', to: { scaleY: 1.1 } },
    ],
    2: taken('dog', 'dog_2', { who: 'tongue', clip: 'popIn' }, { who: 'plush', clip: 'jelly' }, { who: 'guard', mood: 'puzzled' }),
    3: taken('father', 'father_3', { who: 'father_3/trace', clip: 'jelly' }, { who: 'guard', mood: 'shocked' }),
    4: taken('pot', 'guard', { who: 'pot_4/trace', clip: 'jump', sound: 'lv77_36_boil' }, { who: 'guard', mood: 'love' }),
    5: taken('computer', 'guard', { who: 'computer_5/trace', clip: 'shake', sound: 'lv77_36_lost' }, { who: 'guard', mood: 'angry' }),
    6: taken('hen', 'guard', { who: 'hen_6/trace', clip: 'jump', sound: 'lv77_36_hen' }, { who: 'guard', mood: 'puzzled' }),
    7: taken('song', 'singer', { who: 'song_7/trace', clip: 'jelly', sound: 'lv77_36_song' }, { who: 'guard', mood: 'smug' }),
    8: taken('grill', 'seller', { who: 'grill_8/trace', clip: 'jelly' }, { who: 'guard', mood: 'love' }),
  };
  /**
   * heart0 to heart9 are the ten pupils as the film shows them. The air and the pillow are allowed
   * as well, but have answers of their own.
   */
  override asides: Answers = {
    ...passes('nobody'),
    ...passes('undead'),
    ...harmless('bags', 'erasers', 'umbrellas', 'lunches', ...Array.from({ length: 10 }, (_, i) => `heart${i}`)),
    guard: [
      { who: 'guard', strikes: 'rubBelly' },
      { who: 'guard', strikes: 'point' },
    ],
    // Nobody opens them: that is what the machine is for, and it may be far away.
    closed_bags: [
      [
        { who: 'knob', clip: 'beat', meanwhile: true },
        { who: 'guard', says: lines.press },
      ],
    ],
    rules: [{ who: 'guard', says: lines.rule }],
    air: [
      { who: 'air', to: { scaleY: 0.4 }, sound: 'lv77_36_sigh' },
      { who: 'air', to: { scaleY: 1 }, ease: 'backOut' },
    ],
    pillow: [{ who: 'pillow', clip: 'breathe', sound: 'lv77_36_snore' }],
    puddle: [{ who: 'puddle', clip: 'wobble', sound: 'lv77_36_boil' }],
  };

  override async play() {
    // Not awaited: the search below has to run already, or nobody could find the goose or the dog
    // before the button is pressed.
    void this.tapped('button').then(() => this.lookThrough());
    this.guide('knob');
    await this.search();
    await this.poster('end');
    this.win();
  }

  private async lookThrough() {
    await this.perform([
      { who: 'knob', look: 'down', sound: 'lv77_36_film' },
      { who: 'hideNode', shown: true, meanwhile: true },
      { who: 'hideNode2', shown: true },
      // Whoever taps twice has not seen it yet.
      { who: 'closed_bags', shown: false, wait: 0.6 },
    ]);
    // The promise from tapped settles once, so the film cannot be unrolled again. This answer is
    // set only when the perform above has ended, and from then on the button just gets the guard's
    // remark.
    this.onTap('button', () => this.say('guard', lines.stuck));
  }
}
register({ LC_77_36 });
