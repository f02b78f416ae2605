/** All ways that spell a text in a grid, each cell beside the last, as places counted in reading order. Tests trace them, and make sure that none blocks another. */
export const waysOf = (rows: readonly string[], text: string): number[][] => {
  const across = rows[0]?.length ?? 0;
  const letters = [...text];
  const letter = (place: number): string | undefined => rows[Math.floor(place / across)]?.[place % across];
  const grow = (way: number[]): number[][] => {
    if (way.length === letters.length) return [way];
    const last = way.at(-1) ?? 0;
    return [-across, -1, 1, across].flatMap((step) => {
      const next = last + step;
      const isBeside = Math.abs(step) === across || Math.floor(next / across) === Math.floor(last / across);
      return isBeside && !way.includes(next) && letter(next) === letters[way.length] ? grow([...way, next]) : [];
    });
  };
  return rows.flatMap((row, y) => [...row].flatMap((one, x) => (one === letters[0] ? grow([across * y + x]) : [])));
};
