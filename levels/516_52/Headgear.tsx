/*
 * Hangs his head pieces on his face, both hidden until the controller shows the one that belongs
 * to the costume.
 */
import { Clothes, Thing, Worn } from 'art/components';
import { ClipPlayer, clip, type Markup } from 'engine';

/**
 * Slips down 74 units by 0.3 seconds, stays there until 0.8 and is back by 1.05.
 */
const slides = clip({ y: { 0.3: [-74, 'bounceOut'], 0.8: -74, 1.05: [0, 'backOut'] } }, { onTop: true });

/** What comes with each costume for his head. */
export const Headgear = (): Markup => (
  <node name="headgear">
    <Worn on="face" />
    <ClipPlayer clips={{ slides }} />
    <Clothes name="jk" of={{ hat: 'emperor' }} size={164} y={122} active={false} />
    <Thing name="bailing" of="dinoHood" light="day" y={42} scale={1.36} active={false} />
  </node>
);
