import { Figure, Room } from 'art/components';
import { Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import { Comment, finder, Viewers } from './drawings';

/** Switched to the front camera: now one sees who has held it all the time. */
export const Selfie = () => (
  <node name="selfie" active={false}>
    <Room wall="wallpaper" tone="green" floor="planks" floorTone="walnut" light="spooky" y={190} carpet={null} />
    <Figure
      who="granny"
      look={{ dyes: { main: 'white' } }}
      costume="dress"
      hold={{ R: 'steaming-bowl' }}
      move="run"
      mood="scared"
      x={-282}
      y={50}
      scale={0.72}
    />
    <Figure who="grandpa" costume="official" move="run" mood="shocked" x={-160} y={66} scale={0.64} />
    <Figure who="girl" move="run" mood="laughing" x={-30} y={44} scale={0.72} />
    <Figure who="neighbour" move="run" mood="scared" x={98} y={66} scale={0.68} />
    <Figure who="father" move="run" mood="scared" x={238} y={50} scale={0.64} />
    <Figure name="fainted" who="charmer" mood="fainted" pose="lie" x={90} y={-40} scale={0.84} />
    <Figure name="star" who="ghost" mood="winking" pose="cheer" shadow={false} x={-60} y={-830} scale={2.5} />
    <Sprite picture={finder} />
    <Viewers text="100000" x={-330} y={446} />
    <Comment text="主播，谁在拍你？" tone="pink" size={40} x={-330} y={350} />
    <node name="poster" y={85} width={700} height={1050} />
    <PanelBar />
  </node>
);
