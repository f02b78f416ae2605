/*
 * Lays the level out as one tree: the wide picture with the bed and the ten targets, the notes
 * outside it so that they stay put when it moves, and the ending, inactive until it is called for.
 * Controller, reactions and tests find these nodes by name, so a name changed here must change
 * there too. Payslip and zombie wait inactive for the revival.
 */
import { Figure, Nature } from 'art/components';
import { Sprite } from 'engine';
import { TokenStack } from 'kits/drag/TokenStack';
import { Panorama } from 'kits/find/Panorama';
import { LevelRoot } from 'kits/story/LevelRoot';
import { KeptFree } from 'kits/story/Speech';
import { PanelBar } from 'panel/TimeHintPanel';
import { LevelCtrl_509_13 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Debt } from './ending';
import { ABOVE } from './reactions';
import { Banner, Bat, Bed, Clock, Crow, Crypt, Fence, Mouse, Pumpkin, Stone, Tree } from './things';

/**
 * One note for each of the ten targets. Each lies 1 further right and 3 higher than the one
 * before, and (5i % 7) - 3 gives turns of -3, 2, 0, -2, 3, 1, -1 and so on, so the pile looks
 * untidy but stays within 3 degrees.
 */
export const scene = (
  <LevelRoot name="509_lv_13">
    <LevelCtrl music="lv509_13_main" />
    <Panorama w={1080}>
      <Nature land="park" light="morning" w={1080} y={200} bare />
      <Crypt />
      <Tree />
      <Banner />
      <Fence />
      <Crow />
      <Bat />
      <Clock />
      <Stone />
      <Sprite name="payslip" picture={art.payslip} x={-36} y={-112} active={false} />
      <Bed />
      {/* What shows of him for a moment isn't hidden by what the boss says about it. */}
      <node name="above" x={102} y={-90} width={100} height={120}>
        <KeptFree />
      </node>
      <node name="slippers" x={-46} y={-334} width={80} height={56} />
      <Mouse />
      <Figure name="boss" who="boss" mood="angry" hold={{ R: 'loudhailer' }} x={-258} y={-446} scale={0.84} />
      <node name="megaphone" x={-146} y={-290} width={76} height={84} />
      <Pumpkin />
      <Figure name="zombie" who="zombie" hold="briefcase" mood="happy" x={214} y={-380} scale={0.92} active={false} />
    </Panorama>
    <PanelBar shelf />
    <node name="notes" y={-566}>
      <TokenStack
        placesBreathe
        refusedBy={['coffin', 'slippers', 'boss', 'megaphone', ...ABOVE.map((part) => `coffin/${part}`)].map((who) => `view/picture/${who}`)}
      />
      {Array.from({ length: 10 }, (_, i) => (
        <Sprite name={`note${i}`} picture={art.note} x={i - 5} y={i * 3} angle={((i * 5) % 7) - 3}>
          <node name="rect" width={50} height={40} />
        </Sprite>
      ))}
    </node>
    <Debt />
  </LevelRoot>
);
