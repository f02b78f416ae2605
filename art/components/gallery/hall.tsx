/*
 * Sets up the screen around a `Gallery`: a ground, a shelf for the cells, two edges, tabs, a line
 * of words and two arrow buttons. The strings given to `Gallery` are the names of nodes in the
 * same markup, so the two must change together.
 */
import { TONES } from 'art/palette';
import { picture } from 'art/pictures';
import { box } from 'art/svg';
import { Label, type Markup, Sprite } from 'engine';
import { RoundButton } from '../ui/RoundButton';
import type { Page } from './exhibits';
import { Gallery } from './Gallery';

/**
 * Reaches 2 units past a 720 wide screen on either side.
 */
const ground = picture(box(-362, -900, 724, 1800, TONES.cream.light));
const edge = picture(box(-362, -70, 724, 170, TONES.cream.dark));

/** A screen with pages to leaf through; the given one comes first. */
export const hall = (pages: readonly Page[], first = 0): Markup => (
  <node name="gallery">
    <Gallery pages={pages} page={first} shelf="shelf" tabs="tabs" words="words" back="back" next="next" />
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
