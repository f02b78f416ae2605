import { GameGlobal } from 'services';

/** What the catalogue says of a level that needs no explaining. */
export const NO_ANSWER = '无';

/** Only what says something is worth a video. */
export const isHelp = (text: string): boolean => text !== '' && text !== NO_ANSWER;

/** The current level's walkthrough, or else the name of its hint picture. */
export const answerText = (): string => {
  const entry = GameGlobal.currLevelData;
  return entry?.answer || (entry?.hint.split('Img-')[1] ?? '');
};
