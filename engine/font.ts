/** The family of the letters in labels. The page names its file, and the game starts when it is there. */
export const FONT = 'Stage';

/** Letters that come later. */
export interface MoreLetters {
  readonly characters: string;
  /** The address of their file; it may hold the file itself. */
  readonly font: string;
}

/** Whoever has written letters hears which of them the font has got only now. */
export const hearsOfLetters: ((letters: string) => void)[] = [];

/** Adds letters to the family; from then on labels may use them. */
export const addLetters = async ({ characters, font }: MoreLetters): Promise<void> => {
  const unicodeRange = [...characters].map((one) => `U+${one.codePointAt(0)?.toString(16)}`).join();
  const face = new FontFace(FONT, `url(${font})`, { weight: '1 1000', unicodeRange });
  document.fonts.add(await face.load());
  for (const hears of hearsOfLetters) hears(characters);
};
