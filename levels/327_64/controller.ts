/*
 * Fills in the hooks of the matching kit with this level's jokes. At the start it sets what a tap
 * on each person or thing does, and lets the boy and the teacher talk; after that a right match, a
 * refused one and a drop on a bystander each have their own reaction, and the end shows a poster.
 * The count of matches, kept by the base class, decides how full the boy looks.
 */
import { clip, type Node } from 'engine';
import { LevelCtrl_IdiomMatch } from 'kits/idioms/LevelCtrl_IdiomMatch';
import type { Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { square } from './drawings';
import { lines } from './lines';

/** It swells, and sneezes itself into a puff of dust. */
const sneezes = clip(
  { scale: { 0.22: [1.2, 'quadOut'], 0.34: 1.3, 0.6: [0.2, 'quadIn'] }, './puff': { active: { 0.3: true }, scale: { 0.3: 0.4, 0.42: 1.3 } } },
  { onTop: true },
);

/**
 * Stands by itself because two places answer with it, grandpa and his scales. The tag comes in
 * alongside the wobble and leaves only after his words, so the price can be read while he speaks.
 */
const weighs: Reaction = [
  { who: 'scales', clip: 'wobble', meanwhile: true },
  { who: 'price', clip: 'popIn', meanwhile: true },
  { who: 'grandpa', mood: 'smug', says: lines.dear },
  { who: 'price', clip: 'popOut' },
];

/** A boy without an essay is given fifteen sayings, and what he needs lies all over the counter. */
export class LevelCtrl_327_64 extends LevelCtrl_IdiomMatch {
  override readonly failAnim = sneezes;
  override readonly remains = square;
  override wrongTries: Answers = {
    boy: [{ who: 'boy', mood: 'laughing', says: lines.chews }],
    teacher: [{ who: 'teacher', mood: 'puzzled', says: lines.corrects }],
    grandpa: [weighs],
    scales: [weighs],
  };

  protected override begins() {
    this.onTap('boy', () => this.perform({ who: 'boy', strikes: 'plead' }));
    this.onTap('teacher', () => this.perform({ who: 'teacher', strikes: 'point' }));
    // Man and abacus share one answer: whichever is tapped, the beads rattle and he thinks.
    for (const who of ['grandpa', 'abacus'])
      this.onTap(who, () =>
        this.perform([
          { who: 'abacus', clip: 'shake', sound: 'lv327_64_bead', meanwhile: true },
          { who: 'grandpa', strikes: 'think' },
        ]),
      );
    this.onTap('scales', () => this.perform({ who: 'scales', clip: 'wobble', sound: 'lv327_64_bead' }));
    this.onTap('cat', () => this.perform({ who: 'cat', seems: 'startled', clip: 'jump', sound: 'lv327_64_cat', wait: 1.4 }));
    return this.talk([
      ['boy', lines.empty],
      ['teacher', lines.cure],
    ]);
  }
  /**
   * The count picks both the line on the paper and the mood: below 6 puzzled, 6 to 10 happy, from
   * 11 on stuffed. At 7, line7 appears and he is happy. Each count needs a node of that name under
   * the paper.
   */
  protected override comesHome(item: Node) {
    return this.perform([
      { who: item.at('shine'), clip: 'popIn', meanwhile: true },
      { who: `paper/line${this.triggerCount}`, clip: 'popIn', meanwhile: true },
      { who: 'boy', mood: this.triggerCount < 6 ? 'puzzled' : this.triggerCount < 11 ? 'happy' : 'stuffed', meanwhile: true },
      { who: 'abacus', clip: 'jelly', sound: 'lv327_64_bead' },
    ]);
  }
  /**
   * A taken drawer puts up its sign for 0.8 seconds and takes it down again; an empty one just
   * rattles its label.
   */
  protected override saysNo(item: Node, isTaken: boolean): Reaction {
    return isTaken
      ? [
          { who: item.at('sprite/taken'), clip: 'popIn', wait: 0.8 },
          { who: item.at('sprite/taken'), clip: 'popOut' },
        ]
      : [{ who: item.at('lbl'), clip: 'wobble', sound: 'lv327_64_shut' }];
  }

  protected override async ends() {
    await this.poster('end', { sound: 'lv327_64_burp' });
  }
}
