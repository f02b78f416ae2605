/** Where the ten hoards are, from the left end of the house; the sky above has the same x. */
export const PLACES: readonly (readonly [x: number, y: number, isOpen?: boolean])[] = [
  [-190, -104],
  [200, 30],
  [410, -10],
  [560, -190, true],
  [712, 150],
  [316, -96],
  [890, -290],
  [1236, 0],
  [1030, 56, true],
  [770, -384, true],
];
export const AMOUNTS = [88888888, 3000000, 10000, 50000, 1000000, 5000000, 1000000, 702222, 298890, 50000] as const;
