/** The game while you edit it: every change is shown at once. Options are those of Vite, such as --port or --host. */
import { install, root } from './install.mjs';

install();
process.chdir(root);
await import(new URL('../node_modules/vite/bin/vite.js', import.meta.url).href);
