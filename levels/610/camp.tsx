import { Figure, Nature, Prop, Thing, Worn } from 'art/components';
import { FindRing } from 'art/components/ui/FindRing';
import { CounterPill } from 'art/components/ui/pills';
import { ClipPlayer, type Markup, type NodeFields, Sprite } from 'engine';
import * as art from './drawings';
import { COUNTER } from './lines';
import { Bear, Captain } from './people';

/** A clue, and the ring that it gets. One in pieces has no size, so a finger feels each of them. */
const Clue = ({ w, h, inPieces, children, ...node }: NodeFields & { w: number; h: number; inPieces?: boolean; children: Markup }): Markup => (
  <node {...node} {...(inPieces ? {} : { width: w, height: h })}>
    {children}
    <FindRing name="ring" w={w} h={h} active={false} />
  </node>
);

/** High noon, and the cook is asleep. */
export const Camp = (): Markup => (
  <node name="bg2" active={false}>
    <Nature land="snow" light="day" bare>
      <Thing of="pine" look="snowy" x={300} y={40} scale={1.4} />
      <Thing of="pine" look="snowy" x={-320} y={60} scale={1.2} />
    </Nature>
    <Sprite name="tent" picture={art.tent} x={-50} y={60} scale={1.2}>
      {/* Where a finger feels canvas, and no sky beside it. */}
      <node y={75} width={120} height={150} />
      <node y={-75} width={320} height={150} />
    </Sprite>
    <Sprite name="places" picture={art.places} x={-60} y={-100} scale={1.3} />
    <Clue name="erduo" x={-90} y={-27} w={130} h={100}>
      <Thing of="earBand" look="bear" y={-13} scale={0.84} />
    </Clue>
    <Clue name="qiang" x={30} y={-60} w={130} h={94} inPieces>
      <Thing of="popGun" x={-24} y={-38} scale={0.56} />
      <Sprite picture={art.rolled} x={20} y={7} />
    </Clue>
    <Sprite name="zhangpengmen" picture={art.tentDoor} x={-50} y={60} scale={1.2} />
    <Sprite name="xiao_guizezhi" picture={art.note} x={130} y={150} scale={1.2} angle={6} />
    <Clue name="jiaoyin" x={-180} y={-450} w={200} h={120} inPieces>
      <Sprite picture={art.print} />
      {/* Both lead to him, so a tap on either finds them. */}
      <Sprite name="next" picture={art.print} x={-120} y={65} scale={0.6} opacity={180} />
    </Clue>
    <Captain x={-560} y={-330} mood="scared" pose="hush" />
    <Sprite picture={art.pot} x={280} y={-140} scale={1.1} />
    <Bear name="beijixio" x={216} y={-330} pose="sitFloor" mood="asleep" hold={{ L: 'spoon' }} scale={1.2}>
      <Prop name="shuijiao" of="zzz" size={90} x={70} y={40}>
        <Worn on="over" />
        <ClipPlayer usual="float" auto />
      </Prop>
      <Sprite name="dream" picture={art.steamed} x={-40} y={40} active={false}>
        <Worn on="over" />
      </Sprite>
    </Bear>
    <Clue name="xueji" x={176} y={-440} w={200} h={100}>
      <Sprite picture={art.oil} />
    </Clue>
    <Figure name="boy" who="boy" costume="coat" look={{ hat: 'beanie' }} x={-10} y={-720} mood="puzzled" scale={1.1} />
    <CounterPill name="zhaochadian" text={`${COUNTER}0/4`} x={0} y={448} active={false} />
  </node>
);
