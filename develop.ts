/** What can be opened by name while one works on it. */
import { game, type Markup } from 'engine';
import { levels } from 'levels';
import { ListenerManager, ListenerType } from 'services';
import { showScreen } from 'shell/showScreen';
import type { Sounds } from 'sound';
import { openLevel, openScene } from 'testing/Level';
import type { Player } from 'testing/Player';
import { openShell } from 'testing/Shell';
import type { Surroundings } from 'testing/surroundings';

const demos = import.meta.glob<{ scene: Markup | ((words?: string) => Markup | Promise<Markup>); sounds?: Sounds }>('./**/*.scene.tsx');

/** The game itself, at one of its screens. */
const openAt = (screen: string, around: Surroundings): Player => {
  const isWhole = screen === 'main';
  const player = openShell({
    ...around,
    stored: { firstenter: '1' },
    parts: { isclassifymode: isWhole, isopenredpacket: isWhole },
    bonus: isWhole ? ['516_75', '110_5'] : [],
  });
  showScreen(screen as Parameters<typeof showScreen>[0]);
  return player;
};

/**
 * A level by its id, a demo by the end of its path ("kits/drag/Draggable" or "Draggable"), or a screen: "shell/PreStartUI", "shell/level".
 * "shell/main" has all parts that players don't have yet. A demo may take words: "found?lantern".
 */
export const open = async (address: string, { isLoud = false } = {}): Promise<Player> => {
  const [name = '', words] = address.split('?');
  const around = { height: game.screen.height, isLoud };
  if (name.startsWith('shell/')) return openAt(name.slice(6), around);
  if (levels.scenes[name]) return openLevel(name, around);
  const [demo, ...others] = Object.keys(demos).filter((path) => path.endsWith(`/${name}.scene.tsx`));
  const load = demos[demo ?? ''];
  if (!load) throw new Error(`There is no level or demo "${name}". Demos: ${Object.keys(demos).join(' ')}`);
  if (others.length) throw new Error(`"${name}" can be ${[demo, ...others].join(' or ')}`);
  const { scene, sounds = {} } = await load();
  return openScene(typeof scene === 'function' ? await scene(words) : scene, { ...around, sounds });
};

/** Keys to try things out: U opens the red packet, where that is switched on. */
const hearTrialKeys = (): void =>
  addEventListener('keyup', ({ code }) => code === 'KeyU' && ListenerManager.getInstance().trigger(ListenerType.REDPACKETLAYER));

/** Opens what the address names: ?level=516_21, ?scene=kits/drag/Draggable or ?screen=level. False if it names nothing. */
export const openFromAddress = async (): Promise<boolean> => {
  hearTrialKeys();
  const address = new URLSearchParams(location.search);
  const screen = address.get('screen');
  const name = screen ? `shell/${screen}` : (address.get('level') ?? address.get('scene'));
  if (name) await open(name, { isLoud: true });
  return name !== null;
};
