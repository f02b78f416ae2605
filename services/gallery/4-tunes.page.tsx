/*
 * Builds the gallery page of tunes, of which one plays at a time. The jukeboxes share a static
 * reference to the one that is heard: a tap stops that one first, then starts its own tune unless
 * it was the same. Each key also lists the shared clips that use its tune.
 */
import { namesOf, type Page } from 'art/components/gallery/exhibits';
import { ClipPlayer, Component, game } from 'engine';
import { type Sounds, sharedSounds } from 'sound';
import { tunes } from 'sound/tune/tune';
import { key } from './heard';

const names = namesOf(tunes);
const clipOf = (tune: string): string => `tune ${tune}`;
/** The clips that every level may play. */
const sharedAs = (tune: string): string[] =>
  namesOf(sharedSounds).filter((clip) => {
    const sound = sharedSounds[clip];
    // Shared sounds needn't be tunes, so the property is looked for before it is compared.
    return 'tune' in sound && sound.tune === tune;
  });

/** Plays a tune until the next tap, or until something else is shown. */
class Jukebox extends Component {
  private static heard: Jukebox | null = null;
  clip = '';

  tap(): void {
    const { heard } = Jukebox;
    heard?.stop();
    // stop() has cleared the static field, but the local still holds the old one, so a second tap
    // on the same tune just ends it.
    if (heard !== this) this.play();
  }
  override disable(): void {
    // Without this check, hiding a silent jukebox would cut off the tune of another.
    if (Jukebox.heard === this) this.stop();
  }

  private play(): void {
    Jukebox.heard = this;
    void game.audio.music(this.clip, { from: 0 });
    void this.node.the(ClipPlayer).play('pulse');
  }
  private stop(): void {
    Jukebox.heard = null;
    game.audio.stopMusic();
    this.node.the(ClipPlayer).stop();
  }
}

export const page: Page = {
  title: '音乐',
  columns: 2,
  rows: 8,
  isLettered: true,
  sounds: Object.fromEntries(names.map((tune) => [clipOf(tune), { tune }])) satisfies Sounds,
  exhibits: () =>
    names.map((tune) => ({
      name: tune,
      show: () => (
        <node width={320} height={70}>
          <Jukebox clip={clipOf(tune)} />
          <ClipPlayer />
          {key(320, tune, sharedAs(tune).join(' '))}
        </node>
      ),
      tap: (node) => {
        node.the(Jukebox).tap();
        return `${tune} ${(game.audio.seconds(clipOf(tune)) ?? 0).toFixed(0)} s`;
      },
    })),
};
