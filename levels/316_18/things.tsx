/** Ten places, cold and warm, from back to front. */
import { Figure, Prop, Thing, Worn } from 'art/components';
import { ClipPlayer, type Markup, type Picture, type Point, Sprite } from 'engine';
import { Target } from 'kits/drag/Target';
import * as art from './drawings';
import { lines } from './lines';

type Name = Exclude<keyof typeof lines, 'end'>;
interface Plan extends Pick<Parameters<typeof Target>[0], 'x' | 'y' | 'scale' | 'spot' | 'reaches' | 'how' | 'before' | 'after'> {
  name: Name;
  /** How large a piece of meadow comes along. */
  meadow?: keyof typeof art.meadows;
}

/** What 老钱 makes of it: he saves, and saves, and pays for his slippers. */
const TAKES_IT = {
  stove: 'happy',
  roof: 'smug',
  snowman: 'laughing',
  tree: 'love',
  cat: 'cheeky',
  pig: 'puzzled',
  ice: 'laughing',
  cabbages: 'shocked',
  vendor: 'smug',
  bed: 'shocked',
} as const;

const Place = ({ name, meadow, after, ...place }: Plan): Markup => (
  <Target
    name={name}
    {...place}
    does={[{ who: 'grandpa', mood: TAKES_IT[name], meanwhile: true }]}
    says={['grandpa', lines[name]]}
    after={
      <>
        {meadow && <Sprite picture={art.meadows[meadow]} />}
        {after}
      </>
    }
  />
);
const PEACHES = [
  [-78, 190],
  [-18, 170],
  [50, 196],
  [30, 262],
  [86, 244],
] as const;
/** Its walls on both sides of the old man: whoever warms them means the snow on it. */
const HOUSE: readonly Point[] = [
  { x: -165, y: 126 },
  { x: 165, y: 126 },
  { x: 130, y: -130 },
  { x: 78, y: -130 },
  { x: 78, y: 0 },
  { x: -32, y: 0 },
  { x: -32, y: -130 },
  { x: -130, y: -130 },
];
const pictures = (before: Picture, after: Picture) => ({ before: <Sprite picture={before} />, after: <Sprite picture={after} /> });

export const Back = (): Markup => (
  <>
    <Thing name="house" of="cottage" x={-130} y={150} />
    <Place name="roof" x={-130} y={282} scale={0.94} spot={[0, 62, 330, 128]} reaches={HOUSE} how="fill" {...pictures(art.snowCap, art.vines)} />
    <Place
      name="tree"
      x={262}
      y={132}
      how="fade"
      meadow="small"
      before={
        <>
          <Thing of="tree" look="bare" scale={1.05} />
          <Thing of="crow" x={-34} y={196} scale={0.56} />
          <Sprite picture={art.earMuffs} x={-34} y={268} scale={0.84} />
        </>
      }
      after={
        <>
          <Thing of="tree" scale={1.15} />
          {PEACHES.map(([x, y]) => (
            <Prop of="peach" size={46} x={x} y={y} isCentred />
          ))}
          <Thing of="crow" x={-54} y={236} scale={0.56} />
          <Prop of="folding-hand-fan" size={56} x={-18} y={264} isCentred angle={-20}>
            <ClipPlayer usual="sway" auto />
          </Prop>
        </>
      }
    />
    <node name="dog" x={184} y={216} active={false}>
      <Thing of="dog" scale={0.7} />
    </node>
    <Sprite name="wall" picture={art.wall} x={110} y={150} />
    <Place name="cat" x={84} y={252} scale={0.84} {...pictures(art.furBall, art.longCat)} />
  </>
);

export const Middle = (): Markup => (
  <>
    {/* The quilts beside its coal are the old man's. */}
    <Place name="stove" x={-272} y={56} scale={0.86} spot={[2, 92, 116, 208]} meadow="wide" {...pictures(art.stove, art.retired)} />
    {/* The haws beside them are the vendor's. */}
    <Place name="cabbages" x={82} y={20} scale={0.84} spot={[-12, 55, 138, 116]} meadow="wide" {...pictures(art.cabbages, art.inFlower)} />
    <Place
      name="vendor"
      x={286}
      y={-110}
      // The wall behind his haws takes none.
      spot={[-18, 132, 186, 286]}
      meadow="small"
      before={
        <>
          <Figure who="charmer" costume="fur" look={{ hat: 'beanie' }} mood="scared" pose="crossed" scale={0.72} />
          <Sprite picture={art.haws} x={-74} y={112} scale={0.8} />
        </>
      }
      after={
        <>
          <Figure who="charmer" costume="seaside" look={{ hat: 'straw' }} mood="smug" pose="hips" scale={0.72} />
          <Sprite picture={art.lollies} x={-74} y={112} scale={0.8} />
        </>
      }
    />
    {/* Under the leaves of his roof, beside his head: what he thinks of when he is too warm. */}
    <Thing name="cooler" of="airConditioner" look="cool" x={-244} y={262} scale={0.7} active={false} />
    <Place name="snowman" x={-256} y={-204} scale={0.88} meadow="wide" {...pictures(art.snowman, art.puddle)} />
  </>
);

export const Front = (): Markup => (
  <>
    <Place
      name="pig"
      x={-234}
      y={-462}
      meadow="wide"
      before={
        <>
          <Thing of="pig" scale={1.04} />
          <Sprite picture={art.padded} />
        </>
      }
      after={
        <>
          <Sprite picture={art.bather} />
          <Sprite picture={art.washing} />
        </>
      }
    />
    <Place name="ice" x={214} y={-366} how="fill" {...pictures(art.ice, art.water)} />
    <Place name="bed" x={4} y={-476} scale={0.9} how="fill" {...pictures(art.snowBed, art.melons)} />
  </>
);

/** 老钱 on his chair, and all that keeps him warm. */
export const OldMan = (): Markup => (
  <node name="oldMan" x={-104} y={42}>
    <Thing of="armchair" tone="wood" scale={0.86} />
    <Figure name="grandpa" who="grandpa" mood="sad" pose="sit" shadow={false} y={10} scale={0.74}>
      <Sprite name="hood" picture={art.hood} y={20}>
        <Worn on="face" />
      </Sprite>
    </Figure>
    <Sprite name="quilts" picture={art.quilts} scale={0.74} />
  </node>
);
