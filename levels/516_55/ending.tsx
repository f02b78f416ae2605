/*
 * Draws the two endings as sibling trees named "0" and "1", which the scene places together under
 * its inactive end node. Both set a room, a role node far out on the left and a role2 node with
 * the boss far out on the right. Names such as role, role2 and boss occur in both trees, and
 * office and pantry even occur twice within "1", so a path to them has to spell out its parents.
 * The tie, the request, the files and both pantries start inactive, and nothing here switches them
 * on.
 */
import { Figure, Room, Thing } from 'art/components';
import { extra } from 'art/crowd';
import { ClipPlayer, Sprite } from 'engine';
import { KeptFree } from 'kits/story/Speech';
import { PanelBar } from 'panel/TimeHintPanel';
import { carpet, dawn, items, portrait, request, tie } from './drawings';

/**
 * Each entry is who, x and y. A number goes through extra() and a string goes to the Figure as it
 * is. The places count from the queue node at x 460, so [27, 92, -90] stands at 552 in the ending
 * and the last one at 750. Without "as const" the tuples would widen and x and y would no longer
 * be plain numbers.
 */
const ROW = [
  [27, 92, -90],
  ['zombie', 186, -110],
  [41, 290, -96],
] as const;

/** He sees himself, only better. And a moustache has got about. */
export const Respected = () => (
  <node name="0">
    <Room wall="panels" floor="carpet" light="morning" />
    <Sprite picture={carpet} y={-130} />
    <Sprite picture={dawn} x={-130} y={60}>
      <ClipPlayer usual="turn" auto />
    </Sprite>
    <Sprite picture={portrait} x={216} y={330} scale={0.8} angle={7} />
    <node name="queue" x={460}>
      {ROW.map(([who, x, y]) => (
        <Figure
          who={typeof who === 'number' ? extra(who) : who}
          look={{ beard: 'moustache', age: 'adult' }}
          pose="salute"
          mood="happy"
          x={x}
          y={y}
          scale={0.72}
        />
      ))}
    </node>
    <node name="role" x={-800} y={-400} scale={1.42} />
    <node name="role2" x={800} y={-420}>
      <Figure name="boss" who="boss" mood="calm" facing="left" scale={1.24} />
      <Sprite name="tie" picture={tie} x={-104} y={136} active={false} />
      <Sprite name="request" picture={request} x={92} y={330} active={false} />
    </node>
    <node name="poster" y={85} width={700} height={1050} />
    <PanelBar />
  </node>
);

/** Whoever comes in an apron gets work. */
export const Buried = () => (
  <node name="1">
    <Room wall="panels" floor="carpet" light="morning" window={{ x: 180, y: 250, view: 'city' }} />
    <node name="behind">
      <node name="office">
        <Thing of="documents" look="tower" x={-280} y={-130} scale={1.6} />
        <Sprite picture={portrait} x={-190} y={290} scale={0.7} />
      </node>
      {/* Behind the door with the cup, where even a boss is welcome to wash up. */}
      <node name="pantry" active={false}>
        <Sprite picture={items.coffee} x={-84} y={70} scale={1.9} />
        <node x={-84} y={157} width={140} height={140}>
          <KeptFree />
        </node>
      </node>
    </node>
    <node name="role" x={-800} y={-400} scale={1.3}>
      <node name="files" y={112} active={false} zIndex={9}>
        <Thing name="office" of="documents" look="tower" scale={1.02} />
        <node name="pantry" active={false}>
          <Thing of="dishes" look="dirty" scale={1.3} />
          <Thing of="dishes" look="dirty" y={40} scale={1.1} />
        </node>
      </node>
    </node>
    <node name="role2" x={800} y={-410}>
      <Figure name="boss" who="boss" mood="happy" facing="left" scale={1.1} />
    </node>
    <PanelBar />
  </node>
);
