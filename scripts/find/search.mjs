/**
 * The part of a catalogue that has one of the words. Words that name kinds leave out all other kinds.
 * @param {readonly import('./catalogue').Kind[]} catalogue
 * @param {readonly string[]} words
 * @returns {import('./catalogue').Kind[]}
 */
export const search = (catalogue, words) => {
  const asked = words.map((word) => word.toLowerCase());
  const kinds = catalogue.filter(({ kind }) => asked.includes(kind));
  const parts = asked.filter((word) => !kinds.some(({ kind }) => kind === word));
  return (kinds.length ? kinds : catalogue).flatMap((one) => {
    const isWhole = !parts.length || parts.some((part) => `${part}s` === one.kind);
    const found = Object.entries(one.names).filter((entry) => isWhole || parts.some((part) => entry.join(' ').toLowerCase().includes(part)));
    return found.length ? [{ ...one, names: Object.fromEntries(found) }] : [];
  });
};
