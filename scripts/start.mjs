/** Builds the game and serves it: npm start, npm start -- --phone, npm start -- --port 8000 */
import { parseArgs } from 'node:util';
import { root } from './install.mjs';

/**
 * parseArgs knows only text and booleans, so the port stays text until it is used.
 */
const { phone, port } = parseArgs({ options: { phone: { type: 'boolean', default: false }, port: { type: 'string', default: '4173' } } }).values;

// Importing the build runs it, and the await holds the server back until it is through.
await import('./build.mjs');
const { preview } = await import('vite');
/**
 * Without --phone the host is false and only this machine can connect.
 */
const { resolvedUrls } = await preview({ root, preview: { port: Number(port), host: phone, open: false } });

console.log(`\n  脑洞小剧场 is open: ${resolvedUrls?.local[0]}`);
if (phone) console.log(`  On a phone in the same network: ${resolvedUrls?.network.join(' or ') || 'this machine is in no network'}`);
else console.log('  To play on a phone: npm start -- --phone');
console.log('  Ctrl+C closes it.\n');
