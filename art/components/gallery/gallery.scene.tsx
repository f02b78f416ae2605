import { TONES } from 'art/palette';
import { picture } from 'art/pictures';
import { box } from 'art/svg';
import { Label, Sprite } from 'engine';
import type { Sounds } from 'sound';
import { RoundButton } from '../ui/RoundButton';
import type { Page } from './exhibits';
import { Gallery } from './Gallery';

const modules = import.meta.glob<{ page: Page }>(['./*.page.tsx', '/behaviours/*.page.tsx', '/services/gallery/*.page.tsx'], { eager: true });
const pages = Object.values(modules).map(({ page }) => page);
const first = new URLSearchParams(globalThis.location?.search).get('page');

export const sounds: Sounds = Object.assign({}, ...pages.map((page) => page.sounds));

const ground = picture(box(-362, -900, 724, 1800, TONES.cream.light));
const edge = picture(box(-362, -70, 724, 170, TONES.cream.dark));

/** Everything that a scene can show, to look at and to choose from. In the address, `&page=3` opens a page and `&find=apple` searches. */
export const scene = (
  <node name="gallery">
    <Gallery pages={pages} page={Number(first ?? 0)} shelf="shelf" tabs="tabs" words="words" back="back" next="next" />
    <Sprite picture={ground} />
    <node name="shelf" />
    <Sprite picture={edge} y={580} />
    <node name="tabs" y={600} />
    <Sprite picture={edge} y={-590} />
    <Label name="words" y={-560} size={30} color={0x4a3560} fit="shrink" width={490} height={44} />
    <RoundButton name="back" icon="back" x={-300} y={-560} />
    <RoundButton name="next" icon="next" x={300} y={-560} />
  </node>
);
