/*
 * Gathers the `scene` of each matching module on import and shows them one to a sheet.
 */
import type { Markup } from 'engine';
import type { Page } from './exhibits';

/** Demos and sample scenes are whole screens. */
const screens = {
  ...import.meta.glob<{ scene: Markup }>(['../ui/*.scene.tsx', '/art/icons/*.scene.tsx'], { eager: true }),
  ...import.meta.glob<{ scene: Markup }>('../samples/*.scene.tsx', { eager: true }),
};

export const page: Page = {
  title: '界面',
  columns: 1,
  rows: 1,
  // A path `../ui/Chat.scene.tsx` gets the name `ui/Chat`.
  exhibits: () =>
    Object.entries(screens).map(([path, { scene }]) => ({
      name: path.replace(/^.*?(\w+\/\w+)\.scene\.tsx$/, '$1'),
      show: () => scene,
    })),
};
