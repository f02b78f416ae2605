import type { Plugin } from 'vitest/config';

/** What was made ready for a test stays so for the next one, but for modules that are put together from many files. */
export const remembered = (): Plugin => ({
  name: 'remembered',
  configureVitest: ({ experimental_defineCacheKeyGenerator }) =>
    experimental_defineCacheKeyGenerator(({ id }) => (id.startsWith('\0') || id.includes('?') ? false : undefined)),
});
