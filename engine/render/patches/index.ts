/*
 * Importing from here registers the batcher and both pipes with pixi; a renderer made before that
 * would lack them.
 */
import { extensions } from 'pixi.js';
import { CutPipe } from './CutPipe';
import { PatchBatcher } from './PatchBatcher';
import { PatchPipe } from './PatchPipe';

extensions.add(PatchBatcher, PatchPipe, CutPipe);

export { Box } from './Box';
export { Cut } from './CutPipe';
export { Painted } from './Painted';
export { ink, type Layer, onto, type Surface, type Swatch, WHITE } from './Patch';
