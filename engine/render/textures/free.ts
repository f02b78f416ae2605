import type { Texture, WebGLRenderer } from 'pixi.js';

/** Frees a texture of which nobody shows anything any more. */
export const free = (renderer: WebGLRenderer, texture: Texture): void => {
  // Batches that were built before may still name it.
  const group = renderer.lastObjectRendered?.renderGroup;
  if (group) group.structureDidChange = true;
  texture.destroy(true);
};
