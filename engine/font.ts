/** The family of the letters in labels. The page names its file, and the game starts when it is there. */
export const FONT = 'Stage';
