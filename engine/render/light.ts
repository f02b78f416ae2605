import type { BLEND_MODES, WebGLRenderer } from 'pixi.js';

/** How the renderer calls them. Its "screen" would lay a pale film over the picture, and nobody needs that. */
export const MIXES = { paint: 'inherit', light: 'screen', glass: 'multiply' } as const satisfies Record<string, BLEND_MODES>;

/** Light multiplies what it falls on. */
export const teachLight = ({ gl, state }: WebGLRenderer<HTMLCanvasElement>): void => {
  Object.assign(Reflect.get(state, 'blendModesMap'), { [MIXES.light]: [gl.DST_COLOR, gl.ONE, gl.ZERO, gl.ONE] });
};
