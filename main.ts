import { FONT } from 'engine/font';
import { openScreen } from 'engine/render';

// Not at the top level: later chunks import this one, and would wait for it while it waits for them.
const open = async (): Promise<void> => {
  await document.fonts.load(`32px ${FONT}`);
  const screen = await openScreen(document.getElementById('stage') as HTMLElement);
  if (import.meta.env.DEV) await import('./develop').then(({ openFromAddress }) => openFromAddress());
  screen.start();
  await screen.ready();
  document.getElementById('curtain')?.remove();
};
void open();
