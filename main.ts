import { deviceStore, game } from 'engine';
import { FONT } from 'engine/font';
import { openScreen } from 'engine/render';
import { fetchLetters, levels } from 'levels';
import { registerLevels } from 'services';
import { catchUp } from 'shell/catchUp';
import { openGame } from 'shell/openGame';
import { stepBack } from 'shell/stepBack';
import { loudMixer } from 'sound';

// Not at the top level: later chunks import this one, and would wait for it while it waits for them.
const open = async (): Promise<void> => {
  // Without its own letters the game takes those of the phone.
  await document.fonts.load(`32px ${FONT}`).catch(() => []);
  const screen = await openScreen(document.getElementById('stage') as HTMLElement);
  const isOpen = import.meta.env.DEV && (await import('./develop').then(({ openFromAddress }) => openFromAddress()));
  if (!isOpen) {
    game.surround({ store: deviceStore() });
    game.audio = loudMixer();
    registerLevels(levels);
    openGame();
    addEventListener('storage', catchUp);
    addEventListener('online', () => game.events.emit('online'));
    // A swipe from the edge is the phone's way back: it leads through the game, and out of it only from the start screen.
    addEventListener('pointerdown', () => history.state || history.pushState('inside', ''));
    addEventListener('popstate', () => {
      if (history.state) return;
      // Whoever steps back twice without a touch between is still in the game.
      if (stepBack()) history.pushState('inside', '');
      else history.back();
    });
  }
  screen.start();
  await screen.ready();
  // The first download ends here.
  performance.mark('first picture');
  const curtain = document.getElementById('curtain') as HTMLElement;
  Object.assign(curtain.style, { opacity: '0', pointerEvents: 'none' });
  setTimeout(() => curtain.remove(), 250);
  // Only the level list and the levels need them.
  void fetchLetters();
};
void open();

// Whoever looks on from outside, such as a test, finds by it where things are.
Object.assign(window, { game });
