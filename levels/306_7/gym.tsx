/** Who and what is in the gym, and what lies below it. */
import { Figure, Thing, Worn } from 'art/components';
import { CaptionButton } from 'art/components/ui/CaptionButton';
import { Choice } from 'art/components/ui/Choice';
import { colour } from 'art/components/ui/caption';
import { PopupBox } from 'art/components/ui/Popup';
import { ROLE, TONES } from 'art/palette';
import { Label, type Markup, type Picture, Sprite } from 'engine';
import { Guises } from 'kits/story/Guises';
import { Water } from 'kits/story/Water';
import { clouds, guises } from './cloud';
import * as art from './drawings';
import { fields, visitor } from './field';

/**
 * Each key of fields becomes a sprite, after0 to after100, stacked in one place with only the
 * first one active. Object.entries gives the keys as text, hence the comparison with '0'. The rock
 * comes last and so covers what reaches up behind it.
 */
export const Valley = (): Markup => [
  <Sprite picture={art.land} />,
  <node name="field" x={0} y={-320} width={720} height={260}>
    {Object.entries(fields).map(([lost, picture]) => (
      <Sprite name={`after${lost}`} picture={picture} active={lost === '0'} />
    ))}
  </node>,
  <Thing name="scarecrow" of="scarecrow" x={-236} y={-394} scale={0.5} />,
  <Sprite name="frog" picture={visitor} x={-150} y={-440} active={false} />,
  <Figure name="farmer" who="grandpa" look={{ hat: 'straw' }} mood="crying" hold={{ R: 'bucket' }} x={-30} y={-436} scale={0.56} />,
  <Sprite picture={art.rock} y={-186} />,
];

/**
 * Belt and jets are put on the figure from the start but inactive, so they only have to be
 * switched on. The plain node rect draws nothing and just gives an area of 290 by 430. The clips
 * in gags.ts address this figure as roleNode, so a new name has to be given there too.
 */
export const Cloud = (): Markup => (
  <Figure name="roleNode" who="charmer" costume="sport" look={clouds.full} mood="stuffed" y={-150}>
    <Guises of={guises} />
    <node name="rect" y={230} width={290} height={430} />
    {/* He is so wide that a short swipe ends on him: only here it was none. */}
    <node name="navel" y={230} width={2} height={2} />
    <Sprite name="belt" picture={art.belt} active={false}>
      <Worn on="chest" />
    </Sprite>
    <Water name="jets" of={art.jets} y={48} active={false}>
      <Worn on="fringe" />
    </Water>
  </Figure>
);

/**
 * What a cupboard needs. Everything but of and height is passed straight on to the node.
 */
interface Plan {
  name: string;
  x: number;
  y: number;
  /**
   * Height before scaling, measured up from the foot because anchorY is 0; 120 if left out. The
   * dispenser gives 232, since its drawing reaches up to y -232.
   */
  height?: number;
  /**
   * Fits upper, lower and dispenser. The gate has close instead of closed, so its two sprites are
   * written out by hand in Equipment.
   */
  of: { readonly closed: Picture; readonly open: Picture };
}
/** One tap opens it, the next one shuts it. */
const Cupboard = ({ of, height = 120, ...place }: Plan): Markup => (
  <node {...place} scale={0.86} width={150} height={height} anchorY={0}>
    <Sprite name="closed" picture={of.closed} />
    <Sprite name="open" picture={of.open} active={false} />
  </node>
);

/**
 * Each piece that opens holds both pictures as children, the open one inactive, so opening is a
 * matter of swapping which child is active.
 */
export const Equipment = (): Markup => [
  <Sprite picture={art.shelf} x={-440} y={184} />,
  <Sprite name="sign" picture={art.sign} x={-478} y={330} scale={0.72} />,
  <Cupboard name="cabinet_up" of={art.upper} x={440} y={150} />,
  <Cupboard name="cabinet_down" of={art.lower} x={-412} y={-140} />,
  <Cupboard name="water_machine" of={art.dispenser} x={488} y={-150} height={232} />,
  // With the sign above it
  <node name="doorNode" x={270} y={-66} width={120} height={270} anchorY={0} scale={0.9}>
    <Sprite name="close" picture={art.gate.close} />
    <Sprite name="open" picture={art.gate.open} active={false} />
  </node>,
];

/**
 * Corset, quilt and tea start inactive, and each has the x of the cupboard or machine it comes
 * from: 440, -412 and 488. If one of those is moved, its content must be moved as well. The names
 * here are also the keys of gags.ts.
 */
export const Things = (): Markup => [
  <Thing name="hairDryer" of="hairDryer" x={-486} y={184} scale={0.62} />,
  <Thing name="fan" of="fan" x={-394} y={184} scale={0.5} />,
  <Sprite name="phone" picture={art.phone} x={-258} y={-150} scale={0.82} />,
  <Sprite name="seascape" picture={art.poster} x={-262} y={190} scale={0.85} />,
  <Thing name="hulaHoop" of="hulaHoop" x={-432} y={4} scale={0.9} />,
  <Thing name="skippingRope" of="skippingRope" x={262} y={226} />,
  <Thing name="dumbbell" of="dumbbell" look="heavy" x={252} y={-156} scale={0.9} />,
  <Sprite name="onion" picture={art.onions} x={400} y={-150} scale={0.85} />,
  <Sprite name="corset" picture={art.corset} x={440} y={204} scale={0.74} active={false} />,
  <Thing name="quilt" of="quilt" x={-412} y={-128} scale={0.62} active={false} />,
  <Sprite name="tea" picture={art.tea} x={488} y={-102} scale={0.8} active={false} />,
];

/**
 * The list sets the number of choices and of tissues alike, and the index becomes the name of
 * both. Choices sit at y 210, 94 and -22; a fourth would land on -138, right on the two labels, so
 * a longer list needs a new layout.
 */
export const EPISODES = ['狗走丢了', '下大雨了', '没带伞'];
/** Three episodes, and how much he will cry over them. */
export const Drama = (): Markup => (
  <PopupBox name="drama" title="今晚看什么？" h={760} closable={false}>
    <node name="frame">
      {EPISODES.map((text, i) => (
        <Choice name={`${i}`} text={text} letter={`${i + 1}`} w={470} y={210 - i * 116} />
      ))}
    </node>
    <node name="tissues" x={-170} y={-150}>
      {EPISODES.map((_, i) => (
        <Sprite name={`${i}`} picture={art.tissue} x={-26 + i * 26} y={22 + (i % 2) * 14} active={false} />
      ))}
      <Sprite picture={art.tissueBox} />
    </node>
    <Label text="预计哭掉" size={34} x={-20} y={-138} color={colour(ROLE.soft)} />
    <Label name="num" text="0斤" size={54} x={130} y={-138} color={colour(TONES.blue.dark)} />
    <CaptionButton name="submit" caption="开播" y={-270} w={300} tone="grey" />
  </PopupBox>
);
