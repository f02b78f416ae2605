import { Component, game, standsStill } from 'engine';
import { AudioManager } from 'services';

/** Seconds by which the clock may be off before it jumps; a smaller gap closes by and by, as loudspeakers tell their place in steps. */
const JUMPS = 0.2;
const CLOSES = 0.1;

/**
 * The time of whatever happens to a tune: it is where the music is, so that both never drift apart.
 * Without music it goes on by itself, and music that begins late joins in there. Below a popup both wait.
 */
export class TuneClock extends Component {
  tune = '';
  /** Seconds into the tune. */
  place = 0;
  private isHeard = false;
  private isPaused = false;

  override start(): void {
    // What played before ends first: its place means nothing here.
    AudioManager.stopMusic();
    this.once(() => void AudioManager.playMusic(this.tune), 0);
    game.events.on('covered', this.hold, this);
    game.events.on('uncovered', () => this.isPaused || game.audio.resume('music'), this);
  }
  override update(seconds: number): void {
    if (this.isPaused) return;
    this.place += seconds;
    const heard = game.audio.musicPlace;
    if (heard !== null) this.follow(heard);
    this.isHeard = heard !== null;
  }
  override disable(): void {
    AudioManager.stopMusic();
    void AudioManager.playMusic(AudioManager.audioName.BACKGROUND);
  }

  /** It stands still, and the music with it. */
  pause(): void {
    this.isPaused = true;
    game.audio.pause('music');
  }
  /** Both go on from its place, which may be another one by now. */
  resume(): void {
    this.isPaused = false;
    game.audio.seekMusic(this.place);
    game.audio.resume('music');
  }

  private follow(heard: number): void {
    const gap = heard - this.place;
    if (!this.isHeard) game.audio.seekMusic(this.place);
    else this.place += Math.abs(gap) > JUMPS ? gap : gap * CLOSES;
  }
  private hold(): void {
    if (standsStill(this.node)) game.audio.pause('music');
  }
}
