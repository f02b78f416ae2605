/** Some things are drawn as soon as their module runs, and need their props by then. */
import icons from '@iconify-json/fluent-emoji-flat/icons.json';
import { register } from 'art/registry';
import { TAKEN } from 'art/taken';

const taken: ReadonlySet<string> = new Set(TAKEN);
/** People come in five skins each. */
const SKINS = /-(dark|medium|light|medium-dark|medium-light)$/;

const bodies = Object.entries(icons.icons).filter(([name]) => !taken.has(name));
register({ props: Object.fromEntries(bodies.map(([name, { body }]) => [name, body])) });
export const propNames = bodies.map(([name]) => name).filter((name) => !SKINS.test(name));
