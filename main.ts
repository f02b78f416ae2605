import { deviceStore, game } from 'engine';
import { FONT } from 'engine/font';
import { openScreen } from 'engine/render';
import { levels } from 'levels';
import { registerLevels } from 'services';
import { openGame } from 'shell/openGame';
import { loudMixer } from 'sound';

// Not at the top level: later chunks import this one, and would wait for it while it waits for them.
const open = async (): Promise<void> => {
  await document.fonts.load(`32px ${FONT}`);
  const screen = await openScreen(document.getElementById('stage') as HTMLElement);
  const isOpen = import.meta.env.DEV && (await import('./develop').then(({ openFromAddress }) => openFromAddress()));
  if (!isOpen) {
    game.surround({ store: deviceStore() });
    game.audio = loudMixer();
    registerLevels(levels);
    openGame();
  }
  screen.start();
  await screen.ready();
  document.getElementById('curtain')?.remove();
};
void open();
