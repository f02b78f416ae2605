/** What can be opened by name while one works on it. */
import { game, type Markup } from 'engine';
import { levels } from 'levels';
import { openLevel, openScene } from 'testing/Level';
import type { Player } from 'testing/Player';

const demos = import.meta.glob<{ scene: Markup | (() => Markup) }>('./**/*.scene.tsx');

/** A level by its id, or a demo by the end of its path: "kits/drag/Draggable" or "Draggable". */
export const open = async (name: string): Promise<Player> => {
  const { height } = game.screen;
  if (levels.scenes[name]) return openLevel(name, { height });
  const [demo, ...others] = Object.keys(demos).filter((path) => path.endsWith(`/${name}.scene.tsx`));
  const load = demos[demo ?? ''];
  if (!load) throw new Error(`There is no level or demo "${name}". Demos: ${Object.keys(demos).join(' ')}`);
  if (others.length) throw new Error(`"${name}" can be ${[demo, ...others].join(' or ')}`);
  const { scene } = await load();
  return openScene(typeof scene === 'function' ? scene() : scene, { height });
};

/** Opens what the address names: ?level=516_21 or ?scene=kits/drag/Draggable. */
export const openFromAddress = async (): Promise<void> => {
  const address = new URLSearchParams(location.search);
  const name = address.get('level') ?? address.get('scene');
  if (name) await open(name);
  Object.assign(window, { game });
};
