/** What lies in each of the ten places. */
export const AMOUNTS = [88888888, 3000000, 10000, 50000, 1000000, 5000000, 1000000, 702222, 298890, 50000] as const;
