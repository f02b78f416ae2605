import { Figure } from 'art/components';
import { register } from 'engine';
import { Seat, SeatSwap } from 'kits/drag/Seats';
import { SOFTLY } from 'kits/story/Speech';
import { StoryLevel } from 'kits/story/StoryLevel';
import { MASKED } from './ladies';
import { lines } from './lines';

/** What he makes of so many pairs in their places. */
const DRUMMER = ['angry', 'puzzled', 'calm'] as const;
/** Seconds until who has changed seats sits still, and her words need not make way for anybody. */
const SETTLES = 0.6;

/** Eight ladies in a dragon boat, each on somebody else's bench. */
export class LevelCtrl_327_49 extends StoryLevel {
  override manner = SOFTLY;
  override timeUp = [{ who: 'boat', clip: 'spin', sound: '327_49_splash' }];
  private settledCount = 0;

  override async play() {
    const stopComplaining = this.onTap('yinvshi', () => this.complain());
    this.onMiss('seat', (refusing) => refusing && this.decline(refusing.the(Seat)));
    this.onMiss('mask', (refusing) => refusing && this.perform({ who: refusing.get(Seat)?.guest ?? refusing, clip: 'shake' }));
    // Whoever only taps it sees who is after it.
    const stopAsking = this.onTap('mask', () => this.perform({ who: 'yinvshi', clip: 'jump' }));
    void this.dropped('mask').then(() => {
      stopComplaining();
      stopAsking();
      this.cover();
    });
    this.onMiss('nameTag', (refusing, tag) => refusing && this.keep(refusing.the(Seat), this.find('seat').at(tag.name).the(Seat)));
    // The drum is his, and the dragon has seen how they row.
    this.onTap('drum', () =>
      this.perform([
        { who: 'drum', clip: 'beat', sound: '327_49_drum', meanwhile: true },
        { who: 'boss', feels: 'shocked' },
      ]),
    );
    this.onTap('rope', () =>
      this.perform([
        { who: 'rope', clip: 'shake', meanwhile: true },
        { who: 'guard', feels: 'shocked' },
      ]),
    );
    this.onTap('boat/head/face', () => this.clip('boat/head', 'shake'));
    this.onTap('carton', () => this.clip('fangnvshi', 'shake'));
    for (const seat of this.find('boat').all(Seat)) {
      const tag = this.find('nameTag').at(seat.node.name);
      this.onTap(tag, () => this.callOut(seat));
      this.node.the(SeatSwap).hang(tag, seat);
    }
    void this.say('boss', lines.opening);
    this.guide('guonvshi', { to: 'seat/0' });
    await new Promise<void>((resolve) =>
      this.node.on('seated', (seats: readonly Seat[]) => void this.seat(seats).then((isLast) => isLast && resolve()), this),
    );
    await this.perform([
      { who: 'boss', mood: 'laughing', says: lines.closing },
      { who: 'rope', to: { scaleY: 1.9 }, seconds: 0.6, ease: 'quadIn', meanwhile: true },
      { who: 'boat', to: { y: -120 }, seconds: 0.6, ease: 'quadIn', sound: '327_49_splash' },
    ]);
    await this.poster('end');
    this.win();
  }

  private get shy(): Seat | undefined {
    return this.find('boat')
      .all(Seat)
      .find(({ isHeld }) => isHeld);
  }
  private complain() {
    return this.perform({ who: 'yinvshi', clip: 'shake', says: lines.complaint });
  }
  /** Behind a mask she is ready for anything. */
  private cover() {
    const seat = this.shy;
    if (!seat) return;
    Object.assign(seat.guest.the(Figure), { who: MASKED, look: {}, mood: 'winking' });
    seat.release();
    // Now she has one.
    void this.hush(seat.guest);
    void this.clip(seat.guest, 'jelly');
  }

  /** A finger on a name tag: whoever sits beside it is called so, or isn't. */
  private callOut({ guest, isSettled }: Seat) {
    return this.perform(isSettled ? { who: guest, clip: 'jump' } : { who: guest, feels: 'puzzled', clip: 'shake' });
  }
  /** A name tag was brought to somebody in vain: either its own seat is taken, or she won't get up. */
  private keep(asked: Seat, named: Seat) {
    return this.decline(named.isOpen ? asked : named);
  }
  /** Who sits right shows her paddle; who hides shows nothing. */
  private decline(seat: Seat) {
    if (seat.isHeld) return this.complain();
    return this.perform({ who: seat.guest, clip: 'shake' });
  }
  /** Tells, when all have had their say, whether these were the last. */
  private async seat(seats: readonly Seat[]): Promise<boolean> {
    // They have changed, and nobody is where she belongs.
    if (!seats.length) this.stir('wrong', 'boss');
    this.settledCount += seats.length;
    const isLast = this.settledCount === 8;
    if (isLast) this.decide('won');
    if (seats.length)
      await this.perform([
        ...seats.flatMap(({ node, guest }) => [
          { who: this.find('nameTag').at(node.name).at('completed'), clip: 'popIn', sound: '327_49_flag', meanwhile: true },
          { who: guest, clip: 'jump', meanwhile: true },
        ]),
        // The more of them row the right way, the less it turns.
        { who: 'whirl', to: { opacity: 255 * (1 - this.settledCount / 8) }, meanwhile: true },
        { who: 'boss', mood: DRUMMER[Math.floor(this.settledCount / 2)] ?? 'happy', meanwhile: true },
        { wait: SETTLES },
      ]);
    await this.talk(seats.map(({ guest, fits }) => [guest, lines[fits as 'guonvshi']]));
    return isLast;
  }
}
register({ LevelCtrl_327_49 });
