/** How one level's panel behaves. */
export interface PanelSpec {
  /** Seconds to play. */
  readonly totalTime: number;
  /** Seconds that a video adds. */
  readonly addtime: number;
  /** 0: the level's whole answer in the shell's popup; 1: the hint of the present stage in the panel's own. */
  readonly hinttype: 0 | 1;
  readonly hasRestart: boolean;
  /** The idle finger is on from the start, without a word from the level. */
  readonly isopenguidehint: boolean;
  /** The level may switch the finger on and off. */
  readonly isSwitched: boolean;
  /** Is the finger allowed at the start? Null: it needs no permission, and what would forbid it switches it off. */
  readonly isshowguidehint: boolean | null;
  /** A new stage brings the finger back; else it ends the finger for good. */
  readonly stageBringsFinger: boolean;
  /** Stage 0 can be asked for by its number; else 0 means the next one, like no number at all. */
  readonly countsStageZero: boolean;
  /** A finger that shows stays until the player does something, else for 5 seconds. */
  readonly fingerStays: boolean;
  /** A level without an answer shows neither hint button nor finger. */
  readonly needsAnswer: boolean;
  /** The level may start the countdown again, with "next_graph". */
  readonly isReset: boolean;
  /** Written to the console when the finger shows. */
  readonly fingerLog: string;
  /** Writes each new stage to the console, as the level named it. */
  readonly logsStage: boolean;
}

const A: PanelSpec = {
  totalTime: 300,
  addtime: 180,
  hinttype: 0,
  hasRestart: true,
  isopenguidehint: false,
  isSwitched: true,
  isshowguidehint: true,
  stageBringsFinger: true,
  countsStageZero: false,
  fingerStays: false,
  needsAnswer: true,
  isReset: false,
  fingerLog: '',
  logsStage: false,
};
/** Sells its hint whatever the catalogue says; its finger waits for the second stage. */
const B: PanelSpec = { ...A, totalTime: 180, isshowguidehint: false, needsAnswer: false, fingerLog: '???' };
/** Counts anew for each picture. */
const C: PanelSpec = { ...B, isReset: true };
/** One switch for the finger, which a bought hint turns off. */
const D: PanelSpec = { ...A, totalTime: 180, addtime: 60, isshowguidehint: null, needsAnswer: false };
/** A finger that comes by itself, and no restart button. */
const E: PanelSpec = { ...D, addtime: 180, hasRestart: false, isopenguidehint: true, isSwitched: false };
/** The same with a finger that stays. */
const F: PanelSpec = { ...E, fingerStays: true, logsStage: true };
/** The finger helps with the first stage only. */
const G: PanelSpec = { ...E, addtime: 60, stageBringsFinger: false, countsStageZero: true };

/** The panels by their level. 516_79 and 850_1 only have the name: they run on the game screen's own clock; and 524_4 shows the one of 516_65. */
export const PANELS = {
  '110_1': A,
  '110_5': A,
  '327_36': { ...G, totalTime: 300, hinttype: 1, fingerStays: true },
  '327_41': G,
  '327_49': B,
  '327_51': C,
  '327_56': { ...B, addtime: 60, hinttype: 1 },
  '327_57': B,
  '327_59': { ...B, totalTime: 300 },
  '327_62': B,
  '509_15': E,
  '511_14': { ...E, hinttype: 1 },
  '516_15': E,
  '516_17': { ...E, isopenguidehint: false },
  '516_18': { ...E, hinttype: 1 },
  '516_21': D,
  '516_23': D,
  '516_24': { ...B, addtime: 60 },
  '516_25': { ...B, addtime: 60 },
  '516_27': B,
  '516_28': { ...B, addtime: 60 },
  '516_29': { ...B, totalTime: 300, hinttype: 1 },
  '516_30': { ...B, totalTime: 300 },
  '516_32': B,
  '516_33': B,
  '516_35': B,
  '516_36': B,
  '516_37': B,
  '516_42': { ...B, isshowguidehint: true },
  '516_48': { ...B, isshowguidehint: true },
  '516_49': { ...B, isshowguidehint: true },
  '516_50': { ...B, totalTime: 300, isshowguidehint: true },
  '516_51': { ...B, isshowguidehint: true, fingerLog: '' },
  '516_52': { ...A, totalTime: 180 },
  '516_53': A,
  '516_55': A,
  '516_56': A,
  '516_57': A,
  '516_58': A,
  '516_59': A,
  '516_60': A,
  '516_61': A,
  '516_63': A,
  '516_65': A,
  '516_68': A,
  '516_75': A,
  '516_76': A,
  '516_78': A,
  '516_79': A,
  '524_4': A,
  '610': { ...F, totalTime: 300, hinttype: 1 },
  '613': F,
  '614': F,
  '616': F,
  '620': D,
  '622': { ...D, addtime: 180 },
  '623': { ...D, addtime: 180 },
  '624': { ...D, addtime: 180 },
  '630_9': { ...B, fingerLog: '' },
  '630_11': D,
  '630_12': D,
  '630_13': B,
  '630_15': B,
  '630_16': B,
  '630_18': B,
  '651_2': A,
  '651_6': { ...B, isshowguidehint: true },
  '651_7': { ...B, isshowguidehint: true },
  '651_8': A,
  '651_9': A,
  '651_10': A,
  '652': D,
  '750_5': A,
  '750_6': A,
  '750_9': A,
  '850_1': { ...B, isshowguidehint: true },
} as const satisfies Readonly<Record<string, PanelSpec>>;

export type PanelLevel = keyof typeof PANELS;
