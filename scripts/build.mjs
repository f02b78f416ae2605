/** Builds the game into dist/, ready to be published: npm run build */
import { install, root } from './install.mjs';

install();
process.env.NODE_ENV = 'production';
const { build } = await import('vite');
console.log('Building the game into dist/ …');
await build({ root, logLevel: 'warn' });
