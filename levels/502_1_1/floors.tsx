/** Three who want to come along, or only want help. */
import { Figure, Prop } from 'art/components';
import { Component, Sprite } from 'engine';
import { Also, Clue } from 'kits/find/Clue';
import { FindBar } from 'kits/find/FindBar';
import { Cab } from './cab';
import { roofView } from './cabArt';
import * as art from './clues';

/** It falls on whoever stands beside the lamp: a finger there means him. */
class Light extends Component {
  /**
   * Only the node that carries this component is changed. The lamp or the candles in the same Clue
   * are sprites of their own and keep their usual outline.
   */
  override load(): void {
    // The answer is false for whatever is asked, so the wide glow claims no point for itself.
    this.node.clips = () => false;
  }
}

/**
 * The number in a Clue's name ties it to its mood change, its remark and its slot; the bar's
 * titles follow those numbers, not the order of the children. An Also with the same number is a
 * second place for the same find, so hem_1 counts as shoes_1. The pressed button starts inactive,
 * and helpGhost pops it in once the search is over. The display starts at 30, as in the hall, and
 * the ride here ends at 13, where the next floor begins.
 */
export const Ghost = () => (
  <Cab
    name="ghost"
    view="ghost"
    from="30"
    bar={
      <FindBar name="bar1" inRow={5} titles={['没脚', '手指', '影子', '工牌', '夜灯']}>
        <Sprite picture={art.shoes} scale={0.24} y={-4} />
        <Prop of="backhand-index-pointing-up" size={48} isCentred />
        <Prop of="briefcase" size={48} isCentred />
        <Sprite picture={art.pass} scale={0.38} />
        <Prop of="baby-chick" size={48} isCentred />
      </FindBar>
    }
  >
    <Clue name="finger_2" x={264} y={-112} w={130} h={210}>
      <Sprite name="panel" picture={art.panel} y={-30} />
      <Sprite name="pressed" picture={art.pressed} y={34} active={false} />
    </Clue>
    <Clue name="shadow_3" x={-66} y={-310} w={190} h={190}>
      <Sprite name="shade" picture={art.shade} />
    </Clue>
    <Figure name="guest" who="ghost" mood="shy" pose="point" x={30} y={-270} scale={1.7} />
    {/* Where feet ought to be. */}
    <Also name="hem_1" x={36} y={-226} w={130} h={96} />
    <Clue name="shoes_1" x={160} y={-328} w={240} h={140}>
      <Sprite name="shoes" picture={art.shoes} y={-22} />
    </Clue>
    <Clue name="pass_4" x={26} y={-130} w={130} h={130}>
      <Sprite name="pass" picture={art.pass} />
    </Clue>
    <Clue name="lamp_5" x={-116} y={50} w={130} h={130}>
      <Sprite picture={art.lampLight}>
        <Light />
      </Sprite>
      <Sprite name="duck" picture={art.duckLamp} />
    </Clue>
  </Cab>
);

/**
 * Here first is 6, so the five slots stand for finds 6 to 10, though listens_10 is the first
 * child. What is listed before the guest lies behind her, what follows lies in front. The
 * megaphone is no Clue and takes no part in the search: it stays inactive until sendAway pops it
 * in. Find 9 is also the key under which the controller opens the close-up notesbox.
 */
export const Gossip = () => (
  <Cab
    name="gossip"
    view="gossip"
    from="13"
    note={art.sticky}
    bar={
      <FindBar name="bar2" first={6} inRow={5} titles={['板凳', '水壶', '瓜子', '本本', '听诊']}>
        <Sprite picture={art.stool} scale={0.32} />
        <Sprite picture={art.flask} scale={0.2} />
        <Sprite picture={art.seeds} scale={0.28} />
        <Sprite picture={art.notebook} scale={0.34} />
        <Prop of="stethoscope" size={48} isCentred />
      </FindBar>
    }
  >
    <Clue name="listens_10" x={-94} y={204} w={190} h={230}>
      <Sprite name="stethoscope" picture={art.stethoscope} x={-6} y={-14} />
    </Clue>
    <Clue name="stool_6" x={-90} y={-126} w={170} h={170}>
      <Sprite name="stool" picture={art.stool} x={6} y={16} angle={-24} />
    </Clue>
    <Figure name="guest" who="neighbour" mood="smug" pose="gossip" x={90} y={-360} scale={1.56} />
    {/* At her mouth, and towards him. */}
    <Sprite name="shouts" picture={art.megaphone} x={-5} y={-22} angle={45} scale={1.25} active={false} />
    <Clue name="flask_7" x={268} y={-250} w={130} h={260}>
      <Sprite name="flask" picture={art.flask} scale={0.9} />
    </Clue>
    <Clue name="seeds_8" x={-80} y={-302} w={190} h={170}>
      <Sprite name="seeds" picture={art.seeds} />
    </Clue>
    <Clue name="notes_9" x={170} y={-110} w={120} h={150}>
      <Sprite name="notebook" picture={art.notebook} />
    </Clue>
  </Cab>
);

/**
 * Her face pack belongs to the figure's look, so mask_11 is an area without a picture of its own.
 * It measures 206 by 236 around (86, 78) and lies within the larger veil_12, so it has to come
 * after it, or the veil would lie over it. Veil, dress and the gown's mothballs share number 12
 * and make one find. The view of the roof stays hidden until celebrate shows it, before the lift
 * goes up again.
 */
export const Bride = () => (
  <Cab
    name="bride"
    view="bride"
    from="9"
    bar={
      <FindBar name="bar3" first={11} inRow={5} titles={['白脸', '婚纱', '蜡烛', '照片', '枕头']}>
        <Prop of="lotion-bottle" size={48} isCentred />
        <Sprite picture={art.gown} scale={0.36} />
        <Prop of="candle" size={48} isCentred />
        <Sprite picture={art.photo} scale={0.32} />
        <Sprite picture={art.pillow} scale={0.28} />
      </FindBar>
    }
  >
    <Sprite name="above" picture={roofView} x={70} y={-25} active={false} />
    <Figure name="guest" who="mother" costume="wedding" look={art.facePack} mood="happy" pose="prim" x={80} y={-370} scale={1.6} />
    {/* What she wears on her head is as old. */}
    <Also name="veil_12" x={90} y={115} w={270} h={330} />
    <Also name="dress_12" x={80} y={-170} w={260} h={250} />
    <Clue name="pillow_15" x={238} y={-90} w={190} h={140}>
      <Sprite name="pillow" picture={art.pillow} angle={-10} scale={0.94} />
    </Clue>
    <Clue name="mask_11" x={86} y={78} w={206} h={236} />
    <Clue name="gown_12" x={-16} y={-206} w={200} h={130}>
      <Sprite name="camphor" picture={art.camphor} />
    </Clue>
    <Clue name="photo_14" x={-70} y={-60} w={160} h={140}>
      <Sprite name="photo" picture={art.photo} />
    </Clue>
    <Clue name="candles_13" x={80} y={-332} w={460} h={130}>
      <Sprite picture={art.candleLight} y={-58}>
        <Light />
      </Sprite>
      <Sprite name="candles" picture={art.candles} y={-58} />
    </Clue>
  </Cab>
);
