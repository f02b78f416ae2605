/** Wherever the house is weak, a head looks in. */
import { Figure, Thing, Worn } from 'art/components';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import * as art from './drawings';

/**
 * Starts inactive and appears when meets() in checks.ts pops it in by name. Helmet and soot are
 * passed as children, so they move and scale together with the head.
 */
const Head = ({ name, x, y, scale, children }: { name: string; x: number; y: number; scale: number; children?: Markup }): Markup => (
  <node name={name} x={x} y={y} scale={scale} active={false}>
    <Thing of="nian" look="startled" />
    {children}
  </node>
);
/**
 * The names are those that the checks pass to meets(), so both must change together. The hole
 * lsdon2 stands before its head in the markup and 20 above it in y; the mouse check moves the pair
 * to y -214 and -234, which keeps that distance. The courier takes the same position and scale as
 * the head at the window.
 */
export const Guests = (): Markup => (
  <>
    <Head name="atWindow" x={-216} y={10} scale={1.15} />
    <Head name="atDoor" x={210} y={-220} scale={1.7} />
    <Head name="inGap" x={-170} y={-310} scale={1.15} />
    <Sprite name="lsdon2" picture={art.hole} x={-10} y={-300} active={false} />
    <Head name="underground" x={-10} y={-320} scale={1.2}>
      <Sprite picture={art.miner} x={-4} y={152} scale={0.8} />
    </Head>
    <Head name="inStove" x={-62} y={-190} scale={1.15}>
      <Sprite picture={art.soot} x={-4} y={90} />
    </Head>
    <Head name="courier" x={-216} y={10} scale={1.15}>
      <Sprite picture={art.courier} x={-4} y={146} scale={0.9} />
    </Head>
  </>
);

/**
 * Visit draws this once more behind the final scene, so a change here shows in both. The second
 * tree is the first one mirrored by its negative scaleX.
 */
export const Outside = (): Markup => (
  <>
    <Sprite picture={art.dusk} />
    <Sprite picture={art.plum} x={-322} y={60} scale={1.25} />
    <Sprite picture={art.plum} x={330} y={70} scaleX={-1.2} scaleY={1.2} />
  </>
);

/** What it wanted all the time. */
export const Visit = (): Markup => (
  <node name="end" active={false}>
    <Outside />
    <Thing name="visitor" of="nian" x={20} y={-350} scale={4.1} />
    <node name="besieged" x={108} y={-276} scale={0.42} />
    <Sprite picture={art.paw} x={-190} y={-70} scale={1.1} angle={20} />
    <Sprite picture={art.paw} x={236} y={-40} scale={1.1} angle={-14} />
    <Sprite name="gift" picture={art.gift} x={224} y={-14} active={false} />
    <Figure name="broke" who="girl" mood="shy" pose="shrug" x={-220} y={-440} scale={1.15}>
      <Sprite picture={art.pockets} y={84} />
      <Sprite picture={art.nothing} y={26} scale={0.7}>
        <Worn on="thingR" />
        <ClipPlayer usual="sway" auto />
      </Sprite>
    </Figure>
    <node name="poster" y={85} width={700} height={1050} />
    <PanelBar shelf={false} />
  </node>
);
