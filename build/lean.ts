import type { Plugin } from 'vite';

/**
 * The renderer can fetch more of itself while it starts: touches, spoken help, sheets of pictures. The game has its own and never asks for them,
 * but they would come with the first download, as what the game asks for lies beside them.
 */
export const lean = (): Plugin => ({
  name: 'lean',
  apply: 'build',
  load: {
    filter: { id: /pixi\.js\/lib\/(environment-\w+\/\w+All|spritesheet\/init)\.mjs$/ },
    handler: () => ({ code: 'export {};', moduleSideEffects: false }),
  },
});
