import { GameData } from 'services';

/** The place of the first open level that is still to be won; -1 if there is none. */
export const firstToPlay = (): number => (GameData.levelData[GameData.leveltype] ?? []).findIndex(({ unlock, pass }) => unlock && !pass);
