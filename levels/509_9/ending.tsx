/*
 * Draws the closing view: the changed courtyard, a frightened hostess who pleads, a guest in a
 * suit, and the present under its parachute. The scene mounts it as the last child of the level
 * root. Its outer node starts inactive, so none of it shows until something switches the node
 * called end on.
 */
import { Figure, Nature } from 'art/components';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import * as art from './drawings';

/**
 * The same dots go on both shins; as const keeps the bone names as literals instead of plain
 * strings.
 */
const TROUSERS = (['shinL', 'shinR'] as const).map((bone) => ({ bone, art: art.dots }));

/** The rich old schoolmate has a palace just like hers. */
export const Visit = (): Markup => (
  <node name="end" active={false}>
    <Nature land="park" light="day" y={200} bare />
    <Sprite picture={art.courtyard} />
    <Sprite picture={art.way} />
    <Sprite picture={art.carpet} />
    <Sprite picture={art.gateway} />
    <Sprite picture={art.palace} y={342} />
    <Sprite picture={art.oldDoor} x={246} y={58} />
    <Sprite picture={art.nextDoor} x={246} y={340} />
    <node x={-216} y={300}>
      <ClipPlayer usual="float" auto />
      <Sprite picture={art.parachute} y={110} />
      <Sprite picture={art.giantPresent} y={-50} scale={0.9} />
      <Sprite picture={art.returned} x={40} y={10} />
    </node>
    <Figure name="hostess" who="neighbour" mood="scared" pose="plead" x={-170} y={-400} scale={1.2} />
    <Figure
      name="guest"
      who="boss"
      costume="suit"
      look={{ dyes: { legs: 'sky', shoes: 'pink' }, shoes: 'slipper', sewn: TROUSERS }}
      hold={{ L: 'hot-beverage' }}
      mood="scared"
      x={170}
      y={-400}
      scale={1.2}
    />
    <node name="poster" y={85} width={700} height={1050} />
    <PanelBar />
  </node>
);
