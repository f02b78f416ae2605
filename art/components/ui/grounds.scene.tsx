import { TONES } from 'art/palette';
import { box } from 'art/svg';
import { Label } from 'engine';
import { INK, TYPE } from './caption';
import { Drawn } from './Drawn';
import { Logo } from './Logo';
import { Rays } from './Rays';
import { Card, Tray, Well } from './surfaces';
import { Treasure } from './Treasure';

/** What other pieces lie on, and the name of the game. */
export const scene = (
  <node name="grounds">
    <Drawn art={box(-362, -900, 724, 1800, TONES.violet.dark)} />
    <Rays r={1100} tone="violet" y={220} />
    <Logo y={336} />
    <Card w={486} h={150} y={0}>
      <Treasure size={120} x={-140} />
      <Label text="大宝箱" size={TYPE.heading} x={70} color={INK} />
    </Card>
    <Card w={600} h={330} y={-290}>
      <Well w={540} h={130} y={70}>
        <Label text="一块凹下去的地方" size={TYPE.body} color={INK} />
      </Well>
      <Tray w={540} h={110} y={-76}>
        <Label text="一条放东西的托盘" size={TYPE.body} />
      </Tray>
    </Card>
  </node>
);
