/*
 * Lays out level 77_61 as one tree of nodes. The names matter: the controller finds its actors by
 * them, and the drag kit gets its targets as paths such as checknode/1, built from the same list
 * that draws the places. Nodes that start inactive, such as the carpet, the pig and the crow, wait
 * for the controller to show them.
 */
import { Figure, Nature, Thing } from 'art/components';
import { Confetti } from 'art/components/ui/Confetti';
import { ShowTapOnRect } from 'behaviours/ShowTapOnRect';
import { Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { StandsOut } from 'kits/drag/StandsOut';
import { LevelRoot } from 'kits/story/LevelRoot';
import { Level_77_61 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Home } from './ending';
import { PLACES, Spots, Visitors } from './spots';

/** The money comes from here, wherever a finger asks for it. */
const PURSE = { x: -100, y: -614 };
/**
 * The money's node covers the whole scene although its origin is at the purse. The anchors make up
 * for the offset: 0.5 - 100 / 720 is about 0.361, so the left edge is at -100 - 260 = -360, and
 * the lower edge comes to -800 likewise.
 */
const [W, H] = [720, 1600];

export const scene = (
  <LevelRoot name="77_lv_61">
    <ShowTapOnRect />
    <LevelCtrl />
    <Nature land="farm" bare y={400} />
    <Sprite picture={art.meadow} />
    <Sprite name="di" picture={art.dirt} />
    <Sprite name="di_1" picture={art.carpet} active={false} />
    <node name="gate" x={0} y={276} scale={0.74}>
      <Sprite name="plain" picture={art.plainGate} />
      <Sprite name="neon" picture={art.neonGate} active={false} />
    </node>
    <Spots />
    <Visitors />
    <Figure name="father" who="father" costume="farmer" mood="happy" x={-254} y={-596} scale={0.8} />
    <Figure name="neighbour" who="neighbour" hold="loudhailer" mood="happy" x={158} y={-590} scale={0.76} />
    <Thing name="purse" of="banknotes" look="heap" {...PURSE}>
      <StandsOut />
    </Thing>
    <Thing name="pig" of="pig" look="sits" scale={0.6} active={false} />
    <node name="crow" x={-420} y={420} active={false}>
      <Sprite picture={art.money} x={40} y={-10} scale={0.5} />
      <Thing of="crow" look="flies" scale={0.7} />
    </node>
    <Sprite name="icon" picture={art.money} scale={0.7} active={false} />
    <node name="clicknode" {...PURSE} width={W} height={H} anchorX={0.5 + PURSE.x / W} anchorY={0.5 + PURSE.y / H}>
      <Draggable
        onto={PLACES.map((_, i) => `checknode/${i + 1}`)}
        refusedBy={['father', 'neighbour']}
        shownAs="icon"
        isCentred
        isNearest
        after="back"
        misses="home"
        missSound=""
        quietOver="purse"
      />
    </node>
    <Confetti name="party" y={100} amount={90} active={false} />
    <Home />
  </LevelRoot>
);
