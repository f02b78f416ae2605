/*
 * Builds the level as one tree. The panorama holds the ship, the ten things that can pay and those
 * who refuse a bowl, while the pile and the bowls are outside it and stay put when the picture is
 * dragged. A bowl dropped on a thing goes through the TokenStack to the controller, which waits
 * until all is paid and then brings up the restaurant, inactive until then. Nodes are found by
 * name or path, so a new name has to be changed there too.
 */
import { Figure, Nature, Thing } from 'art/components';
import { Sprite } from 'engine';
import { TokenStack } from 'kits/drag/TokenStack';
import { besideNearest } from 'kits/fees/besideNearest';
import { Panorama } from 'kits/find/Panorama';
import { LevelRoot } from 'kits/story/LevelRoot';
import { PanelBar } from 'panel/TimeHintPanel';
import { LevelCtrl_509_2 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Restaurant } from './ending';
import { Anchor, Cannon, Captain, Chest, Flag, Ghost, Parrot, Pirate, Ropes, SeaMap, Wheel } from './things';

/**
 * Ten bowls for ten targets; the two numbers have to agree. The first bowl lies on top, at y 90,
 * and is spent first. The remainder shifts each by -6 to 6, so the pile looks untidy: bowl 3 has
 * 15 % 7 = 1 and lies at (-4, 60).
 */
export const scene = (
  <LevelRoot name="509_lv_2">
    <LevelCtrl music="lv509_2_main" />
    <Panorama w={1080} isStiff>
      <Nature land="beach" light="evening" w={1080} y={200} bare />
      <Sprite picture={art.quay} />
      <Sprite picture={art.deck} />
      <Sprite picture={art.mast} x={64} y={64} />
      <Flag />
      <Anchor />
      <Figure name="cook" who="neighbour" costume="apron" hold={{ R: 'spoon' }} mood="angry" x={-292} y={-56} scale={0.76} />
      <Sprite name="stall" picture={art.stall} x={-288} y={-148} />
      <Thing name="till" of="cashRegister" look="shut" x={-288} y={-72} scale={0.7} />
      <Parrot />
      <Ghost />
      <Cannon />
      <Wheel />
      <Pirate />
      <Chest />
      <Ropes />
      <SeaMap />
      <Captain name="captain" x={-262} y={-456} scale={0.74} />
    </Panorama>
    <PanelBar shelf />
    {/* As far up as the hand lifts the first bowl, a finger that wants it has it. */}
    <node name="pile" y={-534} width={210} height={212} />
    <node name="bills" y={-578}>
      <TokenStack
        vessel="pile"
        placesBreathe
        hits={besideNearest}
        spends="first"
        misses="home"
        missSound=""
        refusedBy={['view/picture/captain', 'view/picture/cook', 'view/picture/stall']}
      />
      {Array.from({ length: 10 }, (_, i) => (
        <Sprite name={`bowl${i}`} picture={art.bowl} x={((i * 5) % 7) * 2 - 6} y={(9 - i) * 10}>
          <node name="rect" width={50} height={40} />
        </Sprite>
      ))}
    </node>
    <Restaurant />
  </LevelRoot>
);
