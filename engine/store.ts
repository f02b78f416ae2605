/** Short texts that stay on the device. Nothing here ever throws: without a working store the game forgets, but goes on. */
export interface Store {
  /** '' where nothing is kept. */
  get(key: string): string;
  /** False if the text could not be kept for the next start; it is remembered until then. */
  set(key: string, text: string): boolean;
  /** Somebody else has written: everything is read anew. */
  forget(): void;
}

type Device = Pick<Storage, 'getItem' | 'setItem'>;

const tried = <T>(run: () => T, otherwise: T): T => {
  try {
    return run();
  } catch {
    return otherwise;
  }
};

/** The device's store, read once for each key; what it refuses stays in memory. */
export const storeOn = (device: Device | null): Store => {
  const known = new Map<string, string>();
  return {
    get(key) {
      const remembered = known.get(key);
      if (remembered !== undefined) return remembered;
      const text = tried(() => device?.getItem(key) ?? '', '');
      known.set(key, text);
      return text;
    },
    set(key, text) {
      known.set(key, text);
      return tried(() => {
        // Another window may have changed it in this moment.
        if (device?.getItem(key) !== text) device?.setItem(key, text);
        return device !== null;
      }, false);
    },
    forget: () => known.clear(),
  };
};

/** The browser's own store, where it lets us have it. */
export const deviceStore = (): Store => storeOn(tried(() => globalThis.localStorage ?? null, null));
