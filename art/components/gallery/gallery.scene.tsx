import type { Sounds } from 'sound';
import type { Page } from './exhibits';
import { hall } from './hall';

const modules = import.meta.glob<{ page: Page }>(['./*.page.tsx', '/behaviours/*.page.tsx', '/services/gallery/*.page.tsx'], { eager: true });
const pages = Object.values(modules).map(({ page }) => page);
const first = new URLSearchParams(globalThis.location?.search).get('page');

export const sounds: Sounds = Object.assign({}, ...pages.map((page) => page.sounds));

/** Everything that a scene can show, to look at and to choose from. In the address, `&page=3` opens a page and `&find=apple` searches. */
export const scene = hall(pages, Number(first ?? 0));
