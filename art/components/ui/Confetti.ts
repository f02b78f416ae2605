/*
 * Throws up a burst of scraps and lets them sink for four seconds. `enable` makes a new set and
 * puts the age back to 0, then `update` moves every scrap and empties `pieces` when the time is
 * up. Scraps and pieces share the same `place` objects, so `fly` changes what is drawn without
 * building the list again.
 */
import { TONES, type Tone } from 'art/palette';
import { picture } from 'art/pictures';
import { box } from 'art/svg';
import { game, type Picture, type PiecePlace, Pieces, redrawn } from 'engine';

const PAPERS: readonly Tone[] = ['yellow', 'pink', 'teal', 'lime', 'violet', 'orange'];
const GRAVITY = 900;
/** Share of the speed that the air takes in a second: paper soon floats. */
const AIR = 1.8;
const SECONDS = 4;

interface Scrap {
  readonly place: PiecePlace;
  readonly turns: number;
  readonly flutters: number;
  vx: number;
  vy: number;
}

const between = (low: number, high: number): number => low + game.random() * (high - low);

/** A burst of paper for whoever has won, from its own place upwards, each time it is shown. */
export class Confetti extends Pieces {
  declare amount: number;
  /** What else flies than paper. */
  declare of: readonly Picture[];
  private scraps: readonly Scrap[] = [];
  private age = 0;

  override enable(): void {
    this.age = 0;
    this.scraps = Array.from({ length: this.amount }, () => ({
      place: { x: 0, y: 0, angle: between(0, 360), scaleX: 1, scaleY: 1 },
      turns: between(-200, 200),
      flutters: between(5, 12),
      vx: between(-900, 900),
      vy: between(500, 1900),
    }));
    const papers = this.of.length ? this.of : PAPERS.map((tone) => picture(box(-9, -6, 18, 12, TONES[tone].base, 3)));
    this.pieces = this.scraps.flatMap(({ place }, i) => {
      // Pictures are dealt in turn: with the six papers, the seventh scrap is yellow again.
      const paper = papers[i % papers.length];
      return paper ? [{ picture: paper, place }] : [];
    });
  }

  override update(seconds: number): void {
    // Once the burst is over there is nothing to move until the next `enable`.
    if (!this.pieces.length) return;
    this.age += seconds;
    for (const scrap of this.scraps) this.fly(scrap, seconds);
    this.moved();
    if (this.age > SECONDS) this.pieces = [];
  }

  private fly(scrap: Scrap, seconds: number): void {
    const { place, turns, flutters } = scrap;
    // At 60 frames a second this keeps 0.97 of the speed in each frame.
    const left = 1 - AIR * seconds;
    scrap.vx *= left;
    // Air and gravity balance at 900 / 1.8, so a falling scrap settles at 500 a second.
    scrap.vy = scrap.vy * left - GRAVITY * seconds;
    place.x += scrap.vx * seconds;
    place.y += scrap.vy * seconds;
    place.angle += turns * seconds;
    // The cosine runs through 0 to -1, which makes the scrap look as if it turned over.
    place.scaleY = Math.cos(this.age * flutters);
  }
}
redrawn(Confetti, { amount: 70, of: [] });
