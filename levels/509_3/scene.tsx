/*
 * Puts the level together as one tree, in which later nodes lie over earlier ones. The wide room
 * and its things are inside the panorama; the panel, album, bills and ending are outside it.
 */
import { Figure, Room } from 'art/components';
import { Shape, Sprite } from 'engine';
import { Bills } from 'kits/fees/Bills';
import { Panorama } from 'kits/find/Panorama';
import { LevelRoot } from 'kits/story/LevelRoot';
import { PanelBar } from 'panel/TimeHintPanel';
import { Album } from './album';
import { LevelCtrl_509_3 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Sleepless } from './ending';
import { fees } from './lines';
import { Bats, Candles, Cauldron, Count, Mirror, Monster, Pumpkin, Thunder, Web, Zombie } from './things';

/**
 * The gloom stands after the other things but before the pumpkin and the ghost, so it dims the
 * room and leaves those two bright. Centred at 180 and 1080 wide, it reaches from -360 to 720.
 */
export const scene = (
  <LevelRoot name="509_lv_3">
    <LevelCtrl music="lv509_3_spook" />
    <Panorama w={1080} isStiff>
      <Room wall="bricks" tone="violet" floor="planks" light="evening" w={1080} y={100} window={{ x: 236, y: 236 }} />
      <Sprite picture={art.beam} x={-36} y={250} />
      <Web />
      <Count />
      <Thunder />
      <Bats />
      <Mirror />
      <Cauldron />
      <Monster />
      <Candles />
      <Zombie />
      <Shape name="gloom" x={180} width={1080} height={1760} color={0x2b1340} opacity={60} active={false} />
      <Pumpkin />
      <Figure name="ghost" who="ghost" hold={{ R: 'baby-bottle' }} mood="winking" x={-262} y={-440} scale={0.86} />
    </Panorama>
    <PanelBar shelf />
    <Album />
    <Bills fees={fees} sheet={art.bill} refusedBy={['view/picture/ghost']} />
    <Sleepless />
  </LevelRoot>
);
