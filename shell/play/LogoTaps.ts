import { Component, game, link, type Point } from 'engine';

const TAPS = 5;
/** Seconds, from the first tap on. */
const WITHIN = 1.5;
const SHOWN = 2;
/** Canvas units below the upper edge in which taps count: the title bar. */
const AREA = 200;

/** Quick taps on the title show the game's name. They stand in nobody's way. */
export class LogoTaps extends Component {
  logo = link();
  private taps = 0;
  private first = Number.NEGATIVE_INFINITY;

  override enable(): void {
    this.hide();
    game.touches.everywhere.on('end', this.count, this);
  }
  override disable(): void {
    game.touches.everywhere.offOwner(this);
  }

  private count({ y }: Point): void {
    if (this.logo.active || y < game.screen.height - AREA) return;
    const isNew = game.time - this.first > WITHIN;
    if (isNew) this.first = game.time;
    this.taps = isNew ? 1 : this.taps + 1;
    if (this.taps !== TAPS) return;
    this.logo.active = true;
    this.once(this.hide, SHOWN);
  }
  private readonly hide = (): void => {
    this.logo.active = false;
  };
}
