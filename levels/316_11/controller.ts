/*
 * Runs a level in which leaves are dragged from a heap onto places until all are filled. play sets
 * up the counter, the taps and the drags before it waits; after that the visitor's scene and the
 * poster follow one by one, and only then is it won. Leaves in the air borrow their rules from the
 * heap, so both ways of paying end in the same drop.
 */
import { type Node, register } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { TokenStack } from 'kits/drag/TokenStack';
import { FloatCount } from 'kits/find/FloatCount';
import { SOFTLY } from 'kits/story/Speech';
import { type Answers, StoryLevel } from 'kits/story/StoryLevel';
import { write } from 'kits/story/write';
import { lines } from './lines';

/** Ten leaves buy a palace. */
export class LevelCtrl_316_11 extends StoryLevel {
  override manner = SOFTLY;
  override wrongTries: Answers = {
    parents: [
      [
        { who: 'mother', mood: 'scared', strikes: 'cheer', meanwhile: true },
        { who: 'father', mood: 'scared', strikes: 'cheer' },
      ],
    ],
    tree: [{ who: 'tree', clip: 'shake', sound: 'lv316_11_rustle' }],
  };

  /** It has leaves, too, but the money lies below. */
  override asides: Answers = {
    crown: [
      [
        { who: 'tree', clip: 'shake', sound: 'lv316_11_rustle', meanwhile: true },
        { who: 'money', clip: 'jump' },
      ],
    ],
  };

  override async play() {
    const counter = this.node.the(FloatCount);
    counter.init(10);
    counter.on(FloatCount.EventType.FLOAT_SHOW, (float: Node, value: number) => write(float, `+${value}`), this);
    // The counter rises by one with each drop of money, and its float then gets the text +1.
    this.onDrop('money', () => counter.showFloat(1));
    for (const cat of ['cat', 'queen']) this.onTap(cat, () => this.perform({ who: cat, clip: 'nod', sound: 'lv316_11_cat' }));
    this.catchLeaves();
    // Whoever looks for what is left sees it stir.
    const places = this.node.all(LevelTargetItem).map(({ node }) => node);
    // A place stirs by its before child, or as a whole if it has none.
    this.beckon(Object.fromEntries(places.map((node) => [node.name, { who: node.child('before') ?? node, clip: 'jelly' }])), 6);
    this.guide('money', { to: 'cat_4' });
    void this.say('wife', lines.start);
    await this.allFilled();
    this.decide('won');
    await this.settled();
    await this.perform([
      // He stands where it has counted.
      { who: 'count', clip: 'fadeOut', meanwhile: true },
      { who: 'visitor', shown: true, walks: -200 },
      { who: 'visitor', pose: 'offer', mood: 'happy', hold: null, meanwhile: true },
      { who: 'cash', clip: 'popIn', sound: 'lv316_money', wait: 0.8 },
      { who: 'sign', clip: 'popIn', sound: 'lv316_11_no' },
      { who: 'visitor', mood: 'shocked', wait: 1 },
    ]);
    await this.poster('sold', { who: 'buyer', sound: 'lv316_11_rustle', clip: 'jelly' });
    this.win();
  }

  /** A leaf caught in the air is as good as one from the heap. */
  private catchLeaves(): void {
    const heap = this.find('money').the(TokenStack);
    // Taken from the heap, so that a change to its targets or refusals holds for the flying leaves
    // as well.
    const { onto, refusedBy, hits, quietOver } = heap;
    // picks is a function because the heap shrinks: it looks up the last leaf left when asked, and
    // gives null once there is none.
    const plan = { onto, refusedBy, hits, quietOver, isCentred: true, isSecret: true, picks: () => heap.left.at(-1) ?? null };
    for (const leaf of this.find('leaves').children) leaf.attach(Draggable, plan);
  }
}
register({ '316_11_LevelCtrl': LevelCtrl_316_11 });
