import { game } from 'engine';
import { GameData } from './state/GameData';

/** The shell's clips; all levels may play them. */
const audioName = {
  BACKGROUND: 'bg_2',
  BUTTON: 'button',
  CRRECT: 'crrect',
  WRONG: 'wrong',
  VICTORY: 'victory',
  CLEAN_OVER: 'clean_over',
  CORRECTTITLE: 'correctTitle',
  FINDWORD_SUCCESS: 'findword_success',
} as const;

/** Plays clips by name, as far as the player has sound switched on. A clip that isn't there plays nothing and gives null. */
class Audio {
  readonly audioName = audioName;

  /** Its length in seconds. */
  async getAudioClip(name: string): Promise<{ readonly duration: number } | null> {
    const duration = game.audio.seconds(name);
    return duration === null ? null : { duration };
  }

  /** It loops, and replaces what played before; of several requests the newest counts. */
  async playMusic(name: string): Promise<number | null> {
    return GameData.localData.musicSwitch ? game.audio.music(name) : null;
  }
  stopMusic(): void {
    game.audio.stopMusic();
  }
  /** From 0 to 1. */
  setMusicVolume(volume: number): void {
    game.audio.setVolume('music', volume);
  }

  async playEffect(name: string, loop = false): Promise<number | null> {
    return GameData.localData.effectSwitch ? game.audio.effect(name, { loops: loop }) : null;
  }
  /** For spoken lines: `pausesound` before the next one cuts it short. */
  async playEffect1(name: string, loop = false): Promise<number | null> {
    return GameData.localData.effectSwitch ? game.audio.voice(name, { loops: loop }) : null;
  }
  pausesound(): void {
    game.audio.stopVoice();
  }
}

export const AudioManager = new Audio();

const clipOf = (path: string): string => path.split('/').filter(Boolean).at(-1) ?? '';

/** The same for those who know a clip by its path. */
export const AudioMag = {
  playSound(path: string, loop = false): void {
    void AudioManager.playEffect(clipOf(path), loop);
  },
  playBGM(path: string): void {
    void AudioManager.playMusic(clipOf(path));
  },
  click(): void {
    void AudioManager.playEffect1(audioName.BUTTON);
  },
  stopBgm(): void {
    AudioManager.stopMusic();
  },
};

const playTap = (name: string): void => void AudioManager.playEffect(name);
/** Gives all buttons their sound; to be called when the game begins. */
export const hearButtons = (): void => game.events.on('buttonSound', playTap);
