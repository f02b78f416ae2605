/*
 * Puts the level together as one tree. The places that take gold lie in a panorama 1080 wide; the
 * pile, the savings box, the dance and the ending lie outside it and do not belong to its picture.
 * The pile has 4 + 3 + 2 + 1 = 10 ingots, as many as there are entries in bought.
 */
import { Nature, Thing } from 'art/components';
import { holds, Particles, Sprite } from 'engine';
import { HITS, type Hit } from 'kits/drag/hits';
import { TokenStack } from 'kits/drag/TokenStack';
import { Panorama } from 'kits/find/Panorama';
import { LevelRoot } from 'kits/story/LevelRoot';
import { PanelBar } from 'panel/TimeHintPanel';
import { lv509_11_LevelCtrl as LevelCtrl } from './controller';
import { NoIncense } from './ending';
import { likes } from './gods';
import { LiveUi } from './LiveUi';
import * as art from './temple';
import { Burner, Cupboard, Dance, God, Gourd, Guard, Light, Offerings, Temple, Wife } from './things';

/** In a pile, from the bottom to the top. */
const PILE = [4, 3, 2, 1].flatMap((count, row) => Array.from({ length: count }, (_, i) => ({ x: (i - (count - 1) / 2) * 76, y: row * 27 })));
/** Where the thumb of somebody who watches would be. */
const THUMB = [16, 16] as const;

/** Some places have corners: what is seen behind somebody, or belongs to them. They keep no bubbles away. */
const lands: Hit = (ingot, place, finger) => {
  // A place without a "before" child, such as a figure, yields an empty list, and then the boxes
  // alone decide.
  const corners = place.child('before')?.children.filter(({ name }) => name === 'corner') ?? [];
  // A corner counts only when the finger itself is in it; an ingot that merely overlaps one does
  // not hit.
  return HITS.boxes(ingot, place) || corners.some((corner) => holds(corner.worldBox(), finger));
};

/**
 * Both sprays of hearts rise from the same spot; the denser one waits, as plays is false.
 */
export const scene = (
  <LevelRoot name="509_lv_11">
    <LevelCtrl music="lv509_11_main" />
    <Panorama w={1080} isStiff>
      <Nature land="mountain" light="evening" w={1080} y={200} bare />
      <Sprite picture={art.mist} x={200} y={-60} />
      <Temple />
      <Gourd />
      <Light />
      <God />
      <Cupboard />
      <Offerings />
      <Guard />
      <Wife />
      <Burner />
    </Panorama>
    <Dance />
    <PanelBar shelf />
    <Particles of={likes({ amount: 2, area: THUMB })} x={334} y={-440} />
    <Particles name="likes" of={likes({ amount: 16, area: THUMB })} plays={false} x={334} y={-440} />
    <LiveUi />
    <node name="ingots" y={-562}>
      <TokenStack placesBreathe vessel="savings" hits={lands} refusedBy={['view/picture/opened/inside']} />
      {PILE.map(({ x, y }) => (
        <Thing of="ingot" x={x} y={y} scale={0.62}>
          <node name="rect" y={30} width={60} height={50} />
        </Thing>
      ))}
    </node>
    <Sprite name="savings" picture={art.savings} y={-634} />
    <NoIncense />
  </LevelRoot>
);
