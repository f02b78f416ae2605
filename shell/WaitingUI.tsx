/*
 * Draws a dimmed cover with a line of text and a progress bar; it starts inactive, and
 * `WaitingLayer` is handed the paths of the text and the filling.
 */
import { TYPE } from 'art/components/ui/caption';
import { Veil } from 'art/components/ui/Veil';
import { ROLE, TONES } from 'art/palette';
import { picture } from 'art/pictures';
import { box } from 'art/svg';
import { Label, type Markup, Shield, Sprite } from 'engine';
import { WaitingLayer } from 'services';
import { FullScreen } from './FullScreen';

const track = picture(box(-220, -16, 440, 32, ROLE.barEdge, 16));
/**
 * Six units inside the track on each side, so that an edge shows: 440 - 12 = 428 and 32 - 12 = 20.
 */
const filling = picture(box(-214, -10, 428, 20, TONES.yellow.base, 10));

/** Lies over everything while something is loaded. */
export const WaitingUI = (): Markup => (
  <node name="WaitingUI" active={false}>
    <FullScreen />
    <Shield />
    <WaitingLayer fillSprite="./fill" lbl_tips="./tips" />
    <Veil opacity={220} />
    <Label name="tips" size={TYPE.body} y={60} />
    <Sprite picture={track} />
    <Sprite name="fill" picture={filling} kind="filled" />
  </node>
);
