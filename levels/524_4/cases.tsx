/*
 * Builds the two things to be packed, map1 and map2, from one layout. Case takes a grid and a list
 * of pieces and lays out cells, goods, cover and hand; Goods makes one piece with its face, its
 * dragging and its clips. A piece's index in the list is its id and gives the names cat_ and
 * place_. Packing gets paths to these nodes, and the controller's cues and remarks use the same
 * names, so a rename or a new order has to be carried through to them. Both cases start inactive
 * until the controller turns one on.
 */
import { ClipPlayer, Component, clip, type Markup, Particles, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { Noise } from 'kits/story/Noise';
import { AudioManager } from 'services';
import { FACES } from './faces';
import { Grid } from './Grid';
import { lv524_4_Item as Item } from './Item';
import * as art from './luggage';
import { Packing } from './Packing';
import { CatBlockConfig, type Piece } from './pieces';

/** Seconds between two snores, and of silence when somebody touches it. */
const [SNORES, CAUGHT] = [3.2, 1.6];
/** Whoever touches a sleeper hears it stop, and go on louder. */
class Snores extends Component {
  override enable(): void {
    // The touch is heard on the parent, the sleeping piece itself, because this component sits on
    // the small zz picture beside it.
    this.node.parent?.on('touchStart', this.listen, this);
    this.every(this.snore, SNORES);
  }
  /**
   * Kept in a field because cancel needs the very function that was given to every.
   */
  private readonly snore = (): void => void AudioManager.playEffect('lv524_4_snore');
  /**
   * Touched at second 10, it is hidden and silent until 11.6; then goOn shows it larger, snores at
   * once and starts the 3.2 second rhythm afresh. The repeat is cancelled first, or it could sound
   * during the silence.
   */
  private readonly listen = (): void => {
    this.node.opacity = 0;
    this.cancel(this.snore);
    this.once(this.goOn, CAUGHT);
  };
  private readonly goOn = (): void => {
    // The scale is set, not multiplied, so further touches leave it at 1.3.
    Object.assign(this.node, { opacity: 255, scale: 1.3 });
    this.snore();
    this.every(this.snore, SNORES);
  };
}

/**
 * Keys are seconds, values are a target or a target with its easing. All but whirl end at y 0 or
 * scale 1, which also lets the two loops start again without a jump; whirl ends small, after a
 * full turn.
 */
const clips = {
  /** Takes notice of whoever belongs to it. */
  hop: clip({ y: { 0.12: [26, 'quadOut'], 0.26: [0, 'quadIn'], 0.36: [14, 'quadOut'], 0.48: [0, 'quadIn'] } }, { onTop: true }),
  /** It has weight. */
  thud: clip({ scaleX: { 0.05: 1.06, 0.3: [1, 'jelly'] }, scaleY: { 0.05: 0.9, 0.3: [1, 'jelly'] } }, { onTop: true }),
  whirl: clip({ angle: { 0.3: [360, 'quadIn'] }, scale: { 0.1: 1.2, 0.3: [0.2, 'quadIn'] } }, { onTop: true }),
  /** So does what can be folded. */
  breathes: clip({ scaleX: { 0.7: [1.03, 'sineInOut'], 1.4: [1, 'sineInOut'] } }, { onTop: true, loops: true }),
  sleeps: clip({ scaleY: { 1.2: [1.1, 'sineInOut'], 2.4: [1, 'sineInOut'] } }, { onTop: true, loops: true }),
};
/**
 * The hand in pats lands at 0.25 and 0.62. The controller waits 0.26 before the first bulge and
 * 0.37 before the second, so these times have to change together.
 */
const bulge = clip({ scaleX: { 0.06: 1.025, 0.4: [1, 'jelly'] }, scaleY: { 0.06: 1.03, 0.4: [1, 'jelly'] } }, { onTop: true });
const chatters = clip({ x: { 0.03: 4, 0.09: -4, 0.12: 0, 0.15: 4, 0.21: -4, 0.24: 0, 0.27: 3, 0.33: -3, 0.36: 0 } }, { onTop: true });
/**
 * The lid starts inactive, so the clip itself has to turn it on, at height 0.
 */
const falls = clip({ active: { 0: true }, scaleY: { 0: 0, 0.25: [1, 'quadIn'], 0.36: [0.86, 'quadOut'], 0.5: [1, 'quadIn'] } }, { onTop: true });
/** Two pats, and it is shut. */
const pats = clip(
  { active: { 0: true, 1.1: false }, y: { 0: 500, 0.25: [0, 'quadIn'], 0.45: [110, 'quadOut'], 0.62: [0, 'quadIn'], 0.8: 0, 1.1: [600, 'quadIn'] } },
  { onTop: true },
);
const flour = { amount: 26, life: [0.4, 0.8], speed: [120, 420], spread: 360, pull: -300, size: [12, 34], picture: art.flour } as const;

/**
 * An id in the second list, which the controller knows as map2/items/cat_6. Case heeds it just
 * where some piece makes another, so the first thing with this id in a plain list would not snore.
 */
const SLEEPER = 6;
/**
 * A sleeper and whatever can be folded move from the start; the rest wait until a clip is asked
 * for. What is made later is there from the beginning too, but inactive.
 */
const Goods = ({ id, piece, isLater, sleeps }: { id: number; piece: Piece; isLater: boolean; sleeps: boolean }): Markup => {
  const [x, y, scale] = piece.at;
  return (
    <Sprite name={`cat_${id}`} picture={piece.flat.art} x={x} y={y} scale={scale} active={!isLater}>
      <Item id={id} piece={piece} />
      <Draggable isCopied={false} after="lies" hitSound="" />
      <ClipPlayer clips={clips} usual={sleeps ? 'sleeps' : 'breathes'} auto={sleeps || !!piece.folded} />
      {piece.flat.faces.map(([x, y, scale]) => (
        <Sprite name="face" picture={FACES.calm} x={x} y={y} scale={scale} />
      ))}
      {sleeps && (
        <Sprite name="zz" picture={art.zz} x={-152} y={34}>
          <Snores />
          <ClipPlayer usual="float" auto />
        </Sprite>
      )}
      {/* Not beside it: there something else may lie. */}
      {sleeps && <Noise name="snoring" text="呼噜" size={64} />}
    </Sprite>
  );
};

interface Plan {
  name: string;
  x: number;
  y: number;
  scale: number;
  grid: Grid;
  goods: readonly Piece[];
  children?: Markup;
  /** What shuts it. */
  cover: Markup;
}
/**
 * made collects the ids that come into being by joining, and pieces without makes add nothing.
 * children stand before the goods in the tree and cover after them, so that the lid can lie over
 * what is packed. The aim is halfway down the first column: row 1 of three, or 0.5, between the
 * two, of two.
 */
const Case = ({ goods, grid, children, cover, ...place }: Plan): Markup => {
  const { x, y } = grid.middle;
  const made = goods.flatMap(({ makes }) => makes ?? []);
  return (
    <node {...place} active={false}>
      <Packing grid={grid} Boxs="./boxs" items={goods.map((_, id) => `./items/cat_${id}`)} tempNodeParent="./ghost" />
      {children}
      <node name="boxs">
        <node name="rect" x={x} y={y} width={grid.columns * grid.tileWidth} height={grid.rows * grid.tileHeight} />
        {grid.cells.map((cell) => (
          <Sprite
            name={`${cell.row}_${cell.column}`}
            picture={art.TILES[0]}
            {...grid.placeOf(cell)}
            scaleX={grid.tileWidth / 140}
            scaleY={grid.tileHeight / 136}
            opacity={0}
          />
        ))}
      </node>
      <node name="ghost" />
      {/* At first at the edge: what stands there leaves room for what is large. */}
      <node name="aim" {...grid.placeOf({ row: (grid.rows - 1) / 2, column: 0 })} />
      <node name="items">
        {goods.map(({ at: [x, y, scale], flat: { art } }, id) => (
          <node name={`place_${id}`} x={x} y={y} scale={scale} width={art.frame.w} height={art.frame.h} />
        ))}
        {goods.map((piece, id) => (
          <Goods id={id} piece={piece} isLater={made.includes(id)} sleeps={made.length > 0 && id === SLEEPER} />
        ))}
      </node>
      <node name="flour" active={false}>
        <Particles of={flour} />
      </node>
      {cover}
      <Sprite name="hand" picture={art.hand} x={x} y={y} scale={1.1} active={false}>
        <ClipPlayer clips={{ pats }} />
      </Sprite>
    </node>
  );
};

/**
 * The cells are 146 by 143 and 123 by 118, the sizes that the clothes and the kitchen things are
 * drawn for. Case stretches the tile picture to match: 146 / 140 is about 1.04, 123 / 140 about
 * 0.88.
 */
const [SMALL, LARGE] = [new Grid(2, 3, 146, 143, -145, 211), new Grid(3, 4, 123, 118, -182.1, 252)];
export const Suitcase = (): Markup => (
  <Case
    name="map1"
    x={-1}
    y={-126}
    scale={1.36}
    grid={SMALL}
    goods={CatBlockConfig[0] ?? []}
    cover={
      <Sprite name="lid" picture={art.lid} x={SMALL.middle.x} y={SMALL.middle.y + 178} active={false}>
        <ClipPlayer clips={{ falls, bulge }} />
      </Sprite>
    }
  >
    <Sprite name="case" picture={art.suitcase} {...SMALL.middle}>
      <ClipPlayer clips={{ bulge, chatters }} />
    </Sprite>
  </Case>
);
/**
 * Unlike the suitcase it has a puller, hidden until the controller slides it from 230 left of the
 * middle to x 190; that cue is therefore given for map2 alone.
 */
export const Bag = (): Markup => (
  <Case
    name="map2"
    x={-2}
    y={-89}
    scale={1.14}
    grid={LARGE}
    goods={CatBlockConfig[1] ?? []}
    cover={
      <>
        <Sprite name="lid" picture={art.flap} x={LARGE.middle.x} y={LARGE.middle.y + 200} active={false}>
          <ClipPlayer clips={{ falls, bulge }} />
        </Sprite>
        <Sprite name="puller" picture={art.puller} x={LARGE.middle.x - 230} y={LARGE.middle.y} active={false}>
          <Sprite name="face" picture={FACES.startled} scale={0.5} y={4} />
        </Sprite>
      </>
    }
  >
    <Sprite name="case" picture={art.bag} {...LARGE.middle}>
      <ClipPlayer clips={{ bulge, chatters }} />
    </Sprite>
    <Sprite picture={art.bench} x={130} y={-326} />
  </Case>
);
