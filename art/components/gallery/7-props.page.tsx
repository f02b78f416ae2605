/*
 * Registers the bodies of an icon set as props on import, leaving out names in TAKEN and those
 * that end in a skin tone, then shows them as a page.
 */
import icons from '@iconify-json/fluent-emoji-flat/icons.json';
import { register } from 'art/registry';
import { TAKEN } from 'art/taken';
import { partMarkup } from 'engine';
import { Prop } from '../Prop';
import type { Page } from './exhibits';
import { wanted } from './wanted';

const taken: ReadonlySet<string> = new Set(TAKEN);
/** People come in five skins each. */
const SKINS = /-(dark|medium|light|medium-dark|medium-light)$/;
const props = Object.entries(icons.icons).filter(([name]) => !taken.has(name) && !SKINS.test(name));
// All of `props` is registered; `wanted` narrows only the cells.
register({ props: Object.fromEntries(props.map(([name, { body }]) => [name, body])) });

export const page: Page = {
  title: '道具',
  columns: 6,
  rows: 8,
  exhibits: () => props.filter(([name]) => wanted(name)).map(([of]) => ({ name: of, show: () => partMarkup(Prop, { of, isCentred: true }) })),
};
