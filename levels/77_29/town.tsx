/** Who has found what, and who is blown about. */
import { Figure, Prop, Thing, Within } from 'art/components';
import { ClipPlayer, clip, type Markup, Mask, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { Outline } from 'kits/drag/hits';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { Cover } from 'kits/find/Cover';
import { SpotCom } from 'kits/find/entities';
import { aired, fed } from './answers';
import * as art from './drawings';
import { WASHING } from './washing';

const { LOW, HIGH } = art;
/** How large 咪咪 is up there. */
export const CAT = 0.62;
/**
 * Runs on top of the cloth's own position and ends at angle 0 and scaleX 1, so the piece hangs
 * afterwards as it did before.
 */
const flutters = clip({ angle: { 0.12: 7, 0.3: -6, 0.45: 5, 0.6: 0 }, scaleX: { 0.3: 1.12, 0.6: 1 } }, { onTop: true });
/** First one hip, then the other. */
const dances = clip(
  { scaleX: { 0: 1, 0.42: 1, 0.46: -1, 0.88: -1, 0.92: 1 }, y: { 0.2: 12, 0.44: 0, 0.66: 12, 0.9: 0 } },
  { onTop: true, loops: true },
);
/**
 * Counted from where the puff stands: it drifts 130 up and 90 to the right, as the wind blows, and
 * grows from 0.3 to 1.1 before it starts again at the chimney.
 */
const rises = clip(
  { y: { 0: 0, 1.6: 130 }, x: { 0: 0, 1.6: 90 }, scale: { 0: 0.3, 1.6: 1.1 }, opacity: { 0: 1, 1: 1, 1.6: 0 } },
  { onTop: true, loops: true },
);

/**
 * Ties the number in a piece's name to the keys of WASHING, so a piece without a cloth is caught
 * by the type check.
 */
type No = keyof typeof WASHING;
/**
 * Shares its name with the component below, which TypeScript allows because types and values are
 * kept apart.
 */
interface Piece {
  /**
   * The number after the underscore picks the cloth, and the controller's finds are keyed by the
   * same number.
   */
  name: `${string}_${No}`;
  x: number;
  y: number;
  w?: number;
  h?: number;
  /**
   * False for pieces that a cover or a fed or poked target brings out later.
   */
  active?: boolean;
  /** Where the cloth hangs in it. */
  at?: readonly [x: number, y: number];
  /**
   * Goes inside the sprite, while the fluttering belongs to the trace around it. So the long johns
   * can dance and flutter at once without two clips pulling at one node.
   */
  moves?: Markup;
  /**
   * Stands outside the trace. When the cape is found just the trace is hidden, and the boy stays
   * to say his line.
   */
  children?: Markup;
}
/** Before the cloth stands whoever wears it. */
const Piece = ({ name, x, y, w = 150, h = 150, active = true, at = [0, 0], moves = null, children = null }: Piece): Markup => {
  // From sheet_2 this takes the "2" and looks up cloth 2. The name may hold no other underscore:
  // a_b_2 would pass the type check, yet give "b", no number and no cloth.
  const { picture, sizes } = WASHING[Number(name.split('_')[1]) as No];
  return (
    <node name={name} x={x} y={y} width={w} height={h} active={active}>
      <SpotCom />
      <node name="trace" x={at[0]} y={at[1]}>
        <ClipPlayer clips={{ flutters }} />
        <Sprite picture={picture} scale={sizes[0]}>
          {moves}
        </Sprite>
      </node>
      {children}
    </node>
  );
};
/** The chimney, and above it where the hand is that pokes in it with the broom's bristles. */
const POKED = [
  { x: -75, y: 0 },
  { x: 75, y: 0 },
  { x: 130, y: 170 },
  { x: 130, y: 290 },
  { x: -60, y: 290 },
];
const Smoke = ({ x, y }: { x: number; y: number }): Markup => (
  <Sprite picture={art.puff} x={x} y={y}>
    <ClipPlayer clips={{ rises }} auto />
  </Sprite>
);

/**
 * The second screen, x from 720 to 1440, where the player starts. The long johns stand at 1046
 * with a chimney 40 to either side, one under each leg. The boy's height counts from his piece,
 * which stands at 10: HIGH - 10 brings his feet to -100, level with the roof.
 */
const Middle = (): Markup => [
  <Sprite picture={art.aerial} x={790} y={LOW} />,
  <Piece name="sheet_2" x={792} y={54} w={150} h={240} />,
  <Figure name="ghost" who="ghost" mood="love" pose="offer" hold="rose" facing="left" x={924} y={LOW} scale={0.62} />,
  [-40, 40].map((x) => <Sprite picture={art.chimney} x={1046 + x} y={LOW} scale={0.9} />),
  <Smoke x={1016} y={50} />,
  <Smoke x={1086} y={70} />,
  <Piece name="johns_1" x={1046} y={162} w={180} h={310} moves={<ClipPlayer clips={{ dances }} auto />} />,
  <Piece name="cape_3" x={1256} y={10} w={220} h={230} at={[46, 14]}>
    <Figure name="boy" who="boy" pose="wave" mood="smug" y={HIGH - 10} scale={0.74} />
  </Piece>,
  <Sprite name="peg" picture={art.peg} x={1160} y={-214} scale={1.6} angle={64} />,
];
/**
 * The first screen, x up to 720. The order matters at the chimney, where toe and sock come before
 * the bricks and so lie behind them, while the soot comes after and hides the sock's arrival. At
 * the window the sill follows the neighbour and covers the lower edge. The broom finds its targets
 * by paths that start at its parent, so it has to remain their sibling.
 */
const Left = (): Markup => [
  <Sprite picture={art.aerial} x={150} y={LOW} />,
  <Prop name="dove1" of="dove" size={70} x={60} y={250} />,
  <Prop name="dove2" of="dove" size={70} x={262} y={236} />,
  <Piece name="gloves_4" x={150} y={172} w={190} h={150} />,
  <Piece name="sock_8" x={310} y={140} active={false} />,
  <node name="flue" x={310} y={LOW} width={150} height={170} anchorY={0}>
    <LevelTargetItem does={aired} />
    <Outline corners={POKED} />
    <Sprite name="toe" picture={art.toe} y={112} />
    <Sprite picture={art.wideChimney} />
    <Sprite name="soot" picture={art.soot} y={130} active={false} />
  </node>,
  <Sprite picture={art.vane} name="vane" x={430} y={HIGH} />,
  <Sprite picture={art.skylight} x={550} y={-190} />,
  <node name="skylight" x={550} y={-190} width={200} height={180}>
    <Cover look="open" sound="300_ef_open_cabinet" shows={['../curtain_5']} />
    <Sprite name="shut" picture={art.shutters} />
    <node name="open" active={false} width={144} height={104} y={-6}>
      <Mask />
      <Figure name="neighbour" who="neighbour" mood="sleepy" x={-26} y={-176} scale={0.66} shadow={false} />
    </node>
  </node>,
  <Sprite picture={art.sill} x={550} y={-248} />,
  <Piece name="curtain_5" x={592} y={-190} w={120} h={130} active={false} />,
  <Thing name="cat" of="cat" x={664} y={HIGH} scale={CAT} />,
  <Sprite picture={art.ledge} x={96} y={-250} />,
  <Prop name="broom" of="broom" size={130} x={96} y={-246}>
    <Draggable onto={['../flue']} refusedBy={['../cat', '../skylight', '../gloves_4', '../curtain_5']} hits="finger" misses="home" />
  </Prop>,
];
/**
 * The third screen, x from 1440 to 2160. The pigeon is drawn over the brim and so sits in the
 * nest; the hat comes later in the list and appears in the same place once the bird is fed. The
 * towel waits outside the barrel, as its sibling, because the cover shows it by the path
 * ../towel_6. The leaves lie ready above the plant until a tap sends them off.
 */
const Right = (): Markup => [
  <node name="flyer" x={1500} y={250}>
    <ClipPlayer usual="float" auto />
    <Sprite picture={art.string} x={26} y={40} />
    <Prop of="kite" size={130} x={120} y={70} />
    {/* Nobody who hangs there is glad about washing. */}
    <Figure name="father" who="father" pose="hang" mood="weepy" y={-160} scale={0.6} shadow={false} />
  </node>,
  <Sprite name="chicks" picture={art.chicks} x={1724} y={10} active={false} />,
  <Sprite name="brim" picture={art.brim} x={1710} y={6} />,
  // Whoever puts the corn into its nest, before its beak or on the roof below it feeds it, too.
  <node name="pigeon" x={1710} y={6} width={290} height={240} anchorY={0.37}>
    <LevelTargetItem does={fed} />
    <Sprite picture={art.pigeon} />
  </node>,
  <Piece name="hat_7" x={1710} y={0} w={170} h={130} active={false} />,
  <Sprite picture={art.ledge} x={1530} y={-200} />,
  <Prop name="corn" of="ear-of-corn" size={96} x={1530} y={-198}>
    <Draggable onto={['../pigeon']} refusedBy={['../cape_3', '../flyer', '../barrel']} hits="finger" misses="home" />
  </Prop>,
  <node name="barrel" x={1960} y={HIGH - 10} width={200} height={130} anchorY={0}>
    <Cover look="open" sound="lv77_29_plop" shows={['../towel_6']} />
    <node name="shut">
      <Thing of="woodTub" scale={0.75} />
      <Sprite picture={art.lid} y={82} scale={1.08} />
    </node>
    <node name="open" active={false}>
      <Thing of="woodTub" look="foam" scale={0.75}>
        <Within>
          <Figure name="charmer" who="charmer" costume="swim" mood="happy" y={-90} scale={0.9} />
        </Within>
      </Thing>
    </node>
  </node>,
  <Piece name="towel_6" x={1964} y={128} active={false}>
    {/* The face below it is meant for it, too. */}
    <node name="rect" y={-92} width={120} height={70} />
  </Piece>,
  <Thing name="plant" of="flowerPot" x={2100} y={HIGH} />,
  <node name="leaves" x={2100} y={HIGH + 90} active={false}>
    {[-26, 4, 30].map((x, i) => (
      <Prop of="leaf-fluttering-in-wind" size={44} x={x} y={12 * (i % 2)} angle={i * 50} />
    ))}
  </node>,
];

/**
 * The three parts are plain lists without a node of their own, so all their things become
 * siblings. The corn on the right depends on that: it names ../cape_3, which stands in the middle
 * part. Wrapping a part in a node would break such paths and shift nothing visibly.
 */
export const Town = (): Markup => [<Left />, <Middle />, <Right />];
