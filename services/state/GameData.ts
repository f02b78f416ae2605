import { game } from 'engine';
import {
  type HintProgress,
  type LevelProgress,
  OPEN_AT_FIRST,
  storedBonusHints,
  storedHints,
  storedProgress,
  storedUnlocks,
  type TempUnlockEntry,
} from './records';
import { keep, storedJson, storedNumber, wholeNumber } from './stored';

/** The names under which players' devices keep the game. */
export const KEY = {
  state: 'Find',
  freeHints: 'hintfreecount',
  progress: 'levelDate',
  hints: 'hintDate',
  bonusHints: 'popularHintData',
  unlocks: 'tempUnlockData',
  visited: 'firstenter',
  signInDays: 'signInDay',
  clears: 'Lv_COMP_TIME',
  due: 'rewardDue',
} as const;

const fresh = () => ({
  musicSwitch: true,
  effectSwitch: true,
  gold: 0,
  energy: 30,
  key: 0,
  key1: 0,
  fragment: 0,
  /** Milliseconds since 1970: the next point of energy is counted from here. */
  lastAddEnergyTime: 0,
  /** Local date of the last sign-in; January is month 0. */
  year: 0,
  month: 0,
  day: 0,
});
type LocalData = ReturnType<typeof fresh>;

/** Parts that are complete, but not offered at present; read when the game begins. */
export const edition = {
  /** The modes of the catalogue have a screen of their own. */
  isclassifymode: false,
  isopenredpacket: false,
};

/** All that the player has. What changes `localData` saves it with `storage()`. */
class SavedGame {
  localData = fresh();
  levelData: LevelProgress[][] = [];
  hintData: HintProgress[][] = [];
  popularHintData: HintProgress[] = [];
  tempUnlockData: TempUnlockEntry[] = [];
  /** Videos watched towards opening a whole mode, by mode; not kept. */
  tempUnlockCount: number[] = [];
  /** Modes that are marked as new. */
  hasNew: number[] = [];
  hintfreecount = 1;
  /** The current mode. */
  leveltype = 0;
  /** The number of the current level in its mode; 0 before the first one. */
  currectlevel = 0;

  readonly defaultunlockcount = OPEN_AT_FIRST;
  readonly maxRecoveryCount = 50;
  /** Seconds for one point of energy. */
  readonly recoveryTimeConfig = 100;

  readonly isclassifymode = edition.isclassifymode;
  readonly isopenredpacket = edition.isopenredpacket;
  readonly isopenUnlockCount: boolean = false;
  readonly isbtnchange: boolean = true;
  readonly isopenUf0: boolean = true;
  readonly ispenOnlinerewards: boolean = true;

  /** The first thing at every start: everything as it was last saved. */
  onInit(): void {
    Object.assign(this, new SavedGame());
    const { localData } = this;
    this.dataUpdate(localData, storedJson(KEY.state));
    for (const [name, value] of Object.entries(fresh())) {
      if (typeof value === 'number') Object.assign(localData, { [name]: wholeNumber(localData[name as keyof LocalData]) ?? value });
    }
  }

  /** The second: the records of all levels, as long as the catalogue is today. */
  reconcile(): void {
    const { store } = game;
    this.hintfreecount = storedNumber(KEY.freeHints) ?? this.hintfreecount;
    keep(KEY.freeHints, this.hintfreecount);
    this.levelData = storedProgress(KEY.progress);
    this.saveProgress();
    this.hintData = storedHints(KEY.hints);
    keep(KEY.hints, this.hintData);
    this.popularHintData = storedBonusHints(KEY.bonusHints);
    keep(KEY.bonusHints, this.popularHintData);
    this.tempUnlockData = storedUnlocks(KEY.unlocks, game.now());
    if (store.get(KEY.unlocks) === '') keep(KEY.unlocks, this.tempUnlockData);
  }

  /** It was played on in another window: what was won and spent there counts here too. The present level goes on. */
  catchUp(): void {
    const { leveltype, currectlevel, tempUnlockCount } = this;
    game.store.forget();
    this.onInit();
    this.reconcile();
    Object.assign(this, { leveltype, currectlevel, tempUnlockCount });
  }

  /** Takes over the fields that the target knows, where they are of its kind. */
  dataUpdate(target: object, source: unknown): void {
    if (typeof source !== 'object' || source === null) return;
    for (const [name, own] of Object.entries(target)) {
      const value = (source as Record<string, unknown>)[name];
      if (value === null || typeof value !== typeof own) continue;
      if (typeof own === 'object') this.dataUpdate(own, value);
      else Object.assign(target, { [name]: value });
    }
  }

  storage(): void {
    keep(KEY.state, this.localData);
  }
  saveProgress(): void {
    keep(KEY.progress, this.levelData);
  }

  addGold(amount: number): void {
    this.localData.gold += amount;
  }
  addKey(amount: number): void {
    this.localData.key += amount;
  }
  addEnergy(amount: number): void {
    this.localData.energy += amount;
  }
  addFragment(amount: number): void {
    this.localData.fragment += amount;
  }
  /** Saves by itself. A hint that is on offer may have been spent in another window. */
  addfreehint(amount: number): void {
    this.hintfreecount = Math.max(0, this.hintfreecount + amount);
    keep(KEY.freeHints, this.hintfreecount);
  }

  /** Gives the energy that time has brought; says when the next point comes, '' when there is enough. */
  getEnergyRecoveryTime(): string {
    const { localData, maxRecoveryCount, recoveryTimeConfig } = this;
    const now = game.now();
    const secondsGone = (): number => Math.floor((now - localData.lastAddEnergyTime) / 1000);
    // After a jump of the clock into the past the wait would last as long as the jump.
    if (secondsGone() < -recoveryTimeConfig) localData.lastAddEnergyTime = now;
    while (localData.energy < maxRecoveryCount && secondsGone() >= recoveryTimeConfig) {
      localData.lastAddEnergyTime += recoveryTimeConfig * 1000;
      this.addEnergy(1);
      this.storage();
    }
    if (localData.energy < maxRecoveryCount) return this.Format_Time_mmss(recoveryTimeConfig - secondsGone());
    localData.lastAddEnergyTime = now;
    return '';
  }

  /** 100 seconds are "01:40". */
  Format_Time_mmss(seconds: number): string {
    return [seconds / 60, seconds % 60].map((part) => String(Math.floor(part)).padStart(2, '0')).join(':');
  }
}

export const GameData = new SavedGame();
