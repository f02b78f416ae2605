/*
 * Lays out the level as one tree, in which later children are painted over earlier ones. The
 * controller is handed the notes, the father and the gloom by name, and the cues reach the other
 * nodes by name too, so a renamed node has to be renamed there as well.
 */
import { Figure, Room } from 'art/components';
import { Confetti } from 'art/components/ui/Confetti';
import { ClipPlayer, Shape, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { TokenStack } from 'kits/drag/TokenStack';
import { LevelRoot } from 'kits/story/LevelRoot';
import { lv516_21_LevelCtrl as LevelCtrl } from './controller';
import { allBars, band, FATHER, noBars, note, oneBar, spent, twoBars } from './drawings';
import { Clock, Door, Hole, Lamp, Mother, Pot, Sofa, Table, Television, Window } from './things';

/**
 * The gloom comes right after the room, so it darkens the room but not the things in front. It
 * starts at an opacity of 100, which the ten repairs use up: 43.75 for the lamp and 6.25 for each
 * of the nine others. The notes are set askew by remainders: note 3 gets x -1, y 15 and angle -2.
 */
export const scene = (
  <LevelRoot name="516_lv_21" panel="516_21">
    <LevelCtrl target="target" nan="nan" gloom="gloom" />
    <Room wall="stripes" tone="sand" floor="planks" light="evening" />
    <Shape name="gloom" y={-900} width={720} height={2030} anchorY={0} color={0x3a1f6b} opacity={100} />
    <Window />
    <Lamp />
    <Clock />
    <Hole />
    <Door />
    <Sprite name="allBars" picture={allBars} x={-150} y={322}>
      <ClipPlayer usual="pulse" auto />
    </Sprite>
    <Television />
    <node name="reception" x={120} y={50} scale={0.8}>
      <Sprite name="one" picture={oneBar} />
      <Sprite name="none" picture={noBars} active={false} />
      <Sprite name="two" picture={twoBars} active={false} />
    </node>
    <Pot />
    <Figure name="nan" who="father" look={FATHER} mood="happy" pose="cheer" x={-178} y={-172} angle={4} scale={0.72}>
      <Draggable onto={['window', 'allBars']} grows={1.05} />
    </Figure>
    <Sofa />
    <Mother />
    <Table />
    <node name="target" y={-578}>
      <TokenStack refusedBy={['nan']} />
      {Array.from({ length: 10 }, (_, i) => (
        <Sprite name={`note${i}`} picture={note} x={((i * 7) % 5) - 2} y={i * 5} angle={((i * 5) % 7) - 3}>
          <node name="rect" width={50} height={40} />
        </Sprite>
      ))}
    </node>
    <node name="band" y={-612}>
      <Sprite name="saved" picture={band} />
      <Sprite name="spent" picture={spent} active={false} />
    </node>
    <node name="poster" y={-30} width={680} height={660} />
    <Confetti name="party" y={60} amount={90} active={false} />
  </LevelRoot>
);
