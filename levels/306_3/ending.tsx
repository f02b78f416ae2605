import { Figure, Room, Thing } from 'art/components';
import { ClipPlayer, Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import { bather, dinner, file, hen, steam } from './drawings';

/** She was not done yet. */
export const Spa = () => (
  <node name="spa" active={false}>
    <Room wall="tiles" tone="teal" floor="tiles" floorTone="sand" light="afternoon" y={190} carpet={null} />
    <Sprite picture={hen} x={0} y={60} scale={2.1} />
    <Figure who="guard" costume="cook" look={{ hold: { R: dinner } }} mood="stuffed" pose="stand" x={-250} y={0} scale={1.2} />
    <Figure who="neighbour" look={{ hold: { R: dinner } }} mood="stuffed" pose="stand" facing="left" x={250} y={0} scale={1.2} />
    <Sprite picture={steam} x={0} y={490} scale={1.4}>
      <ClipPlayer usual="float" auto />
    </Sprite>
    <Sprite picture={bather} x={216} y={-122} scale={1.3} />
    <Thing of="bath" look="foam" tone="white" x={0} y={-310} w={690} h={470} />
    <Figure who="girl" costume="police" look={{ hold: { R: dinner } }} mood="stuffed" pose="stand" x={-220} y={-560} scale={1.15} />
    <Sprite picture={file} x={130} y={-236} scale={1.2} angle={6} />
    <node name="poster" y={85} width={700} height={1050} />
    <PanelBar />
  </node>
);
