/*
 * Gives each spoken line to one of three speakers; the endings take their words from here, and
 * sounds.ts derives the voices from the same table.
 */
import { script } from 'kits/story/lines';

const ghost = { by: 'ghost', as: '阿飘' } as const;
const owner = { by: 'neighbour', as: '王姐' } as const;
const rival = { by: 'heroine', as: '小雅' } as const;

export const lines = script('lv750_6_', {
  ears: { ...ghost, text: '别摸耳朵！我很凶的！' },
  low: { ...ghost, text: '我没落地，这叫低空飘！' },
  wanted: { ...owner, text: '鬼屋招主演，会飘的优先！' },
  turn: { ...rival, text: '我不用飘，我回头就行。' },
  heavy: { ...ghost, text: '我行头最多！……飘不动了。' },
  dark: { ...ghost, text: '谁关的灯？！我怕黑！' },
});
