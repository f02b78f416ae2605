/*
 * Tells the level as one sequence: a first choice, three searches, a second choice and one of
 * three endings. Every answer can be tapped or acted out by dragging; a drag is looked up in TAKEN
 * and passed on as a tap on that answer, so the story itself only waits for choices. Each ending
 * settles the outcome with decide first, then plays its scenes, and calls lose or win last.
 */
import { distance, game, register, type Touch } from 'engine';
import { hasMoved } from 'kits/drag/Draggable';
import { SceneStory } from 'kits/find/SceneStory';
import type { Line } from 'kits/story/lines';
import { asides, finds, remarks } from './finds';
import { lines } from './lines';

/** Who is taken where, and which answer that is. */
const TAKEN = [
  ['offer/her', 'offer/island', 'goes/0'],
  ['suitcase', 'offer/island', 'goes/0'],
  ['offer/her', 'offer/zombie', 'goes/1'],
  ['offer/zombie', 'offer/her', 'goes/1'],
  ['doubt/her', 'doubt/seller', 'trusts/0'],
  ['doubt/her', 'doubt/tickets', 'trusts/0'],
  ['doubt/her', 'doubt/zombie', 'trusts/1'],
  ['doubt/seller', 'doubt/her', 'trusts/0'],
  ['doubt/tickets', 'doubt/her', 'trusts/0'],
  ['doubt/zombie', 'doubt/her', 'trusts/1'],
  ['doubt/her', 'doubt/island', 'trusts/0'],
  ['doubt/tickets', 'doubt/island', 'trusts/0'],
  // Let him go there himself.
  ['doubt/seller', 'doubt/island', 'trusts/1'],
] as const;
/** They stand close together, and before the island: whoever only tugs at somebody has taken nobody anywhere. */
const TUG = 220;
/**
 * Things rather than people: any real movement is enough to take them.
 */
const LIGHT: readonly string[] = ['suitcase', 'doubt/tickets'];
/**
 * For people the straight distance from start to end counts, not the path: 170 is a tug, and so is
 * exactly 220; 221 takes them.
 */
const isTaken = (who: string, touch: Touch): boolean => (LIGHT.includes(who) ? hasMoved(touch) : distance(touch.point, touch.startPoint) > TUG);
/** Until the answers stand where the hand can show one. */
const ENTRANCE = 0.4;

/** An island for 9.90: its seller is handsome, and whoever warns of it is a zombie. */
export class lv306_35_LevelCtrl extends SceneStory {
  override finds = finds;
  override remarks = remarks;
  override asides = asides;
  /**
   * Keyed by the number at the end of a find's name: ticket_2 opens ticketbox, badge_7 badgebox,
   * coffin_12 coffinbox.
   */
  override closeUps = { 2: 'ticketbox', 7: 'badgebox', 12: 'coffinbox' };

  override async play() {
    // He points at what the other one carries.
    this.standBefore('arms_13', 'friend/nanguimi2');
    this.sound('lv306_35_32');
    for (const [who, to, answer] of TAKEN)
      this.onTap(who, (touch: Touch) => {
        // The target may be hit through any of its parts: a drop on doubt/island/body/shell has
        // doubt/island in its lineage. Over nothing the lookup yields undefined and no answer is
        // given. The target is looked up at the time of the drop, not when the handler is set.
        if (isTaken(who, touch) && game.touches.under(touch.point)?.lineage.includes(this.find(to))) this.countsAsTap(answer);
      });
    // Not awaited, so the choice below is offered while the two are still talking.
    void this.talk([
      ['offer/seller', lines.offer],
      ['offer/zombie', lines.please],
    ]);
    // The promise is kept and awaited only after the hand has been set up. Awaiting it here would
    // bring the hand after the answer it should point to.
    const goes = this.choose('goes', ['马上去', '先看看']);
    // The other one loses at once.
    this.guide('goes/1', { after: ENTRANCE });
    // Answers count from 0 in the order of their labels. Going at once ends the story here,
    // without the searches or the second choice.
    if ((await goes) === 0) return this.goAtOnce();
    await this.input.during(this.say('offer/her', lines.looks));
    await this.lookAround();
    await this.goTo('doubt', () => this.task('你信谁？'));
    void this.talk([
      ['doubt/seller', lines.trustMe],
      ['doubt/zombie', lines.trustHim],
    ]);
    if ((await this.choose('trusts', ['信阿强', '信僵僵'])) === 0) await this.believeSeller();
    else await this.believeZombie();
  }

  /**
   * The three searches run strictly one after the other, in the order of the rows in the test's
   * STAGES. Each search must end before the next scene is entered.
   */
  private async lookAround(): Promise<void> {
    await this.goTo('stall', () => this.task('找出五处便宜的毛病'));
    await this.search('stall');
    await this.input.during(this.say('stall/her', lines.seller));
    await this.goTo('guide', () => this.task('看看阿强身上有啥'));
    // Left running on purpose: the search starts while he fades in and speaks, instead of after
    // his line.
    void this.enter('guide/nanzhu2', lines.shoesFirst);
    await this.search('guide');
    await this.goTo('friend', () => this.task('看看僵僵身上有啥'));
    void this.enter('friend/nanguimi2', lines.lookAtHim);
    await this.search('friend');
  }
  /** Whoever has something to say about the other one. */
  private async enter(who: string, line: Line): Promise<void> {
    // The fade is awaited, so nobody speaks before being fully seen.
    await this.clip(who, 'fadeIn');
    await this.say(who, line);
  }

  /**
   * The short way to losing: she goes, the island wakes and sinks by moving its body down to y
   * -760, and only her cap pops up afterwards.
   */
  private async goAtOnce(): Promise<void> {
    this.decide('lost');
    await this.perform({ who: 'offer/her', mood: 'smug', says: lines.goes });
    await this.goTo('holiday', { wait: 1.4 });
    await this.perform([
      { who: 'holiday/land/body/head', look: 'wakes', sound: 'lv306_35_33', wait: 1 },
      { who: 'holiday/land/body/guest', mood: 'shocked', pose: 'sitGasp', hold: null, wait: 0.8 },
      { who: 'holiday/land/body', to: { y: -760 }, seconds: 2.6, ease: 'sineIn', sound: 'lv306_35_34' },
      { who: 'left', clip: 'popIn', sound: 'lv306_35_35', wait: 1 },
    ]);
    this.lose();
  }
  /**
   * The zombie's ring is not lost on the way: he offers it, then the guest on the beach wears it
   * as swimRing, and so she is swimming beside the seller in deep.
   */
  private async believeSeller(): Promise<void> {
    this.decide('lost');
    await this.say('doubt/zombie', lines.ring);
    await this.perform({ who: 'doubt/zombie', clip: 'fadeOut' });
    await this.goTo('holiday', { who: 'holiday/land/body/guest', adds: ['swimRing'] });
    await this.say('holiday/land/body/guest', lines.soft);
    await this.perform({ who: 'holiday/land/body/head', look: 'wakes', sound: 'lv306_35_33', wait: 0.8 });
    await this.goTo('deep', { sound: 'lv306_35_34' });
    await this.say('deep/swims/swimmer/body/seller', lines.hold);
    await this.wait(1);
    this.lose();
  }
  /**
   * The only winning end. The seller is alone on the island when it yawns; it wakes while she
   * remarks on it, and only then is he shocked.
   */
  private async believeZombie(): Promise<void> {
    this.decide('won');
    await this.say('doubt/seller', lines.alone);
    await this.goTo('alone', { wait: 0.8 });
    await this.perform([
      { who: 'alone/land/body/head', look: 'yawns', sound: 'lv306_35_33', wait: 1.2 },
      { who: 'alone/land/body/head', look: 'wakes', meanwhile: true },
      { who: 'alone/her', says: lines.yawns },
      { who: 'alone/land/body/guest', mood: 'shocked', pose: 'sitGasp', hold: null, wait: 1 },
    ]);
    await this.poster('end', { who: 'end/zombie', says: lines.punctual });
    this.win();
  }
}
// The key is spelled differently from the class, so renaming the class does not change it.
register({ '306_35_levelCtrl': lv306_35_LevelCtrl });
