/** A talk without end, a cake for the memory, and noodles on the roof. */
import { Figure, Thing } from 'art/components';
import { ClipPlayer, Sprite } from 'engine';
import { Cab } from './cab';
import * as art from './cabArt';
import { alarms, cake, notebook, stool } from './clues';

/** The doors are shut, and she has taken a breath. */
export const Talk = () => (
  <Cab
    name="talk"
    view="gossip"
    from="13"
    bar={[
      <Sprite picture={stool} x={110} y={-420} scale={1.5} />,
      <Figure name="guest" who="neighbour" mood="happy" pose="sitCall" x={110} y={-560} scale={2} />,
    ]}
  />
);
/** She goes on, the lift goes on, and he gets older: what the display says, and what becomes of him. */
export const YEARS = [
  ['99', { beard: 'stubble' }, 'bored'],
  ['300', { beard: 'full', hairColour: 'grey' }, 'sleepy'],
  ['999', { beard: 'sage', hairColour: 'white' }, 'dizzy'],
] as const;

/** Whoever has forgotten the day gets it in writing. */
export const Cake = () => <Sprite name="cake" picture={cake} x={80} y={-120} active={false} />;

export const Roof = () => (
  <node name="roof" active={false}>
    <Sprite picture={art.roof} y={60} />
    <Figure name="notes" who="neighbour" mood="cheeky" pose="gossip" x={-270} y={20} scale={0.9}>
      <Sprite picture={notebook} x={56} y={112} scale={0.86} />
    </Figure>
    <Figure who="ghost" mood="shocked" pose="hide" x={270} y={10} scale={1.1} />
    <Sprite name="alarms" picture={alarms} y={-360}>
      <ClipPlayer usual="tremble" auto />
    </Sprite>
    <Figure name="he" who="father" mood="smug" pose="proud" x={0} y={90} scale={1.2} />
    <Figure name="wife" who="mother" costume="wedding" mood="laughing" x={-236} y={-420} scale={1.1} />
    <Thing of="bowl" look="noodles" x={220} y={-420} scale={1.8} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
