/** These never begin a line, and those never end one. */
const CLOSING = '，。！？、；：…）》」”’,.!?;:)%';
const OPENING = '（《「“‘(';
/** What never breaks: a number, a foreign word, any other character for itself; with the marks that cling to it. */
const UNITS = new RegExp(`[${OPENING}]*(?:[\\w.:'+-]*\\w|[^])[${CLOSING}]*`, 'gu');
/** Alone at the beginning of a line these would read as a slip. */
const PARTICLES = /^[的了着过呢吧吗啊呀嘛啦哦儿们得]/u;

/** 二十九 is one number. */
const NUMERAL = /[零一二两三四五六七八九十百千万亿]/u;

/** Old browsers have none: there lines break between any two characters. */
const dictionary = Intl.Segmenter && new Intl.Segmenter('zh', { granularity: 'word' });
const own: string[] = [];
let ownWords = /$^/gu;

/** Names and words that no dictionary knows: no line breaks within them. */
export const keepWhole = (...all: readonly string[]): void => {
  own.push(...all);
  // The longer one of two that begin alike: 钱总, and not 钱.
  ownWords = new RegExp(own.sort((a, b) => b.length - a.length).join('|'), 'gu');
  known.clear();
};

export const unitsOf = (text: string): string[] => text.match(UNITS) ?? [];

/** Where words end, seen from the beginning of the text. */
const endsOf = (text: string): Set<number> => {
  const ends = new Set<number>();
  for (const { index, segment } of dictionary?.segment(text) ?? []) ends.add(index + segment.length);
  for (const { index, 0: word } of text.matchAll(ownWords)) {
    for (let inside = 1; inside < word.length; inside++) ends.delete(index + inside);
    ends.add(index).add(index + word.length);
  }
  return ends;
};

const split = (text: string): string[] => {
  const ends = endsOf(text);
  const words: string[] = [];
  let at = 0;
  for (const unit of unitsOf(text)) {
    const before = words.at(-1);
    // 豆豆 and 看看 are one word, also where the dictionary says two.
    const isNumber = NUMERAL.test(before?.at(-1) ?? '') && NUMERAL.test(unit[0] ?? '');
    const clings = before && before !== ' ' && (!ends.has(at) || isNumber || PARTICLES.test(unit) || before.at(-1) === unit[0]);
    if (clings) words[words.length - 1] += unit;
    else words.push(unit);
    at += unit.length;
  }
  return words;
};

/** A bubble asks for the same line again and again until it has found its place. */
const known = new Map<string, readonly string[]>();
const KNOWN = 200;

/** Units that make a word, or a word and its particle, in one piece. */
export const wordsOf = (text: string): readonly string[] => {
  const words = known.get(text) ?? split(text);
  if (known.size > KNOWN) known.clear();
  known.set(text, words);
  return words;
};

/** How many characters there are up to the end of each piece. */
const reaches = (pieces: readonly string[]): number[] => {
  let at = 0;
  return pieces.map(({ length }) => {
    at += length;
    return at;
  });
};

/** Does a line end inside a word? */
export const splits = (lines: readonly string[]): boolean => {
  const ends = new Set(reaches(wordsOf(lines.join(''))));
  return reaches(lines).some((end) => !ends.has(end));
};
