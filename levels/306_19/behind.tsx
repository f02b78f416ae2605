/** What there is in the mirror, and who is to be remembered. */
import { Figure, Thing } from 'art/components';
import { Sprite } from 'engine';
import { Also, Clue } from 'kits/find/Clue';
import { FindBar } from 'kits/find/FindBar';
import { Scene } from 'kits/find/Scene';
import { BubbleAt } from 'kits/story/Speech';
import { vanShut } from './car';
import { Theft } from './drive';
import * as art from './road';

/**
 * Theft puts these children between the bale and the thief; the mirror in Drive uses Theft without
 * any, so no clue is seen there. The number at the end of a name ties it to its find: nest_6,
 * branch_6 and face_6 are one. All three start inactive, and dropNest in the controller switches
 * them on as it hides wig, whose place and size branch_6 takes over. The titles and pictures of
 * FindBar follow those numbers and not the order on the land, where van_5 stands before zebra_3:
 * the van is fifth in both rows.
 */
export const Behind = () => (
  <Scene name="behind">
    <node name="land">
      <Theft>
        <Clue name="roll_1" x={66} y={106} w={400} h={240}>
          <node name="roll" />
        </Clue>
        <Clue name="price_2" x={72} y={-6} w={150} h={150}>
          <Sprite name="price" picture={art.price} y={-14} />
        </Clue>
        {/* On the ground, and as she has seen it before her. */}
        <Clue name="van_5" x={-284} y={120} w={152} h={166}>
          <Sprite name="van" picture={vanShut} y={-80} scale={0.59} />
        </Clue>
        <Clue name="zebra_3" x={-284} y={-34} w={150} h={120}>
          <Sprite name="zebra" picture={art.zebra} y={-46} scale={0.76} />
        </Clue>
        <Clue name="lids_4" x={270} y={-214} w={170} h={150}>
          <Sprite name="lids" picture={art.lids} x={14} y={-48} scale={0.84} />
          <Thing of="enamelMug" look="tea" x={14} y={20} scale={0.66} />
        </Clue>
        <Sprite name="sign" picture={art.sign} x={292} y={180} scale={0.84} />
        <Sprite picture={art.branch} x={236} y={366} />
        <node name="wig" x={270} y={386} width={170} height={110}>
          <Sprite name="nest" picture={art.nest} />
        </node>
        {/* Whoever taps the nest twice taps where it was. */}
        <Also name="branch_6" x={270} y={386} w={170} h={110} active={false} />
        {/* The face below the curls, and what it stands on. */}
        <Also name="face_6" x={292} y={120} w={130} h={250} active={false} />
        <Clue name="nest_6" x={286} y={228} w={176} h={160} active={false}>
          <Sprite name="curls" picture={art.curls} x={6} y={-48} scale={0.84} />
        </Clue>
      </Theft>
    </node>
    <node name="words" x={90} y={-330} />
    <Figure name="teacher" who="teacher" mood="shocked" x={-250} y={-690} scale={1.2}>
      <BubbleAt place="../words" />
    </Figure>
    <FindBar inRow={3} titles={['路卷', '价签', '斑马线', '井盖', '面包车', '假发']}>
      <Sprite picture={art.rolled} scale={0.13} y={-16} />
      <Sprite picture={art.price} scale={0.36} y={-6} />
      <Sprite picture={art.zebra} scale={0.32} y={-20} />
      <Sprite picture={art.lids} scale={0.34} y={-18} />
      <Sprite picture={vanShut} scale={0.2} y={-24} />
      <Sprite picture={art.curled} scale={0.34} y={-4} />
    </FindBar>
  </Scene>
);
