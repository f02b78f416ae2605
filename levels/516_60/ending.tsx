import { Nature, Thing } from 'art/components';
import { Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import { heap, prices, ring, slope, spray } from './drawings';
import { Parachutist } from './ride';

/** At last she has all that she never needed, and he has come for nothing. */
export const Downhill = () => (
  <node name="0">
    <Nature land="snow" light="day" bare />
    <Thing of="pine" look="snowy" x={-282} y={-10} scale={0.9} angle={4} />
    <Thing of="pine" look="snowy" x={250} y={-170} scale={0.9} angle={-4} />
    <Sprite picture={slope} y={-160} />
    <Sprite picture={prices} x={-214} y={-96} angle={14} scale={0.98} />
    <node name="nan" x={-128} y={66} angle={5} scale={0.9}>
      <Parachutist words="end/0/words" />
    </node>
    <node name="words" x={100} y={262} />
    <Sprite picture={spray} x={-70} y={-370} scaleX={-1.1} scaleY={1.1} />
    <Sprite picture={spray} x={206} y={-420} scale={0.8} />
    <node name="place" x={70} y={-322} angle={-9} scale={1.44} />
    <Sprite picture={spray} x={20} y={-440} scaleX={-0.7} scaleY={0.5} />
    <node name="poster" y={85} width={700} height={1050} />
    <PanelBar />
  </node>
);

/** She sees it through the basin. */
export const Crash = () => (
  <node name="1">
    <Nature land="snow" light="afternoon" />
    <node name="role" y={-300} scale={1.7} />
    <Sprite picture={ring} x={4} y={18} scale={1.16} />
    <Sprite picture={heap} y={-260} />
    <PanelBar />
  </node>
);
