/** One cat, three heads. Their looks are faces. */
import { ClipPlayer, type Markup, type NodeFields, Sprite } from 'engine';
import { ears, type Face, face, faces, head } from './cat';
import * as art from './guises';

/**
 * Whatever is not named here, such as a name, a place or a scale, goes on to the root node of the
 * head.
 */
interface Plan extends NodeFields {
  /**
   * Which face is active at first; sweet when nothing is said.
   */
  wears?: Face;
  /**
   * Handed to each face as it is drawn. Courier sets it and the others leave it off.
   */
  lips?: boolean;
  /**
   * Painted before the head, so the head covers it.
   */
  behind?: Markup;
  /**
   * Painted after the face, so it covers both.
   */
  over?: Markup;
}
/**
 * Builds every face at once and leaves only the chosen one active, so another look needs a switch
 * under the node called face and no new picture. The caller's fields are spread after the name:
 * Courier with the name female replaces head, and without one the node stays head.
 */
const Head = ({ wears = 'sweet', lips = false, behind, over, ...node }: Plan): Markup => (
  <node name="head" {...node}>
    <ClipPlayer usual="breathe" auto />
    {behind}
    <Sprite picture={head} />
    <node name="face">
      {faces.map((one) => (
        <Sprite name={one} picture={face(one, lips)} active={one === wears} />
      ))}
    </node>
    {over}
  </node>
);

/**
 * The costume is written after the spread, so a plan cannot take the wig away.
 */
export const Courier = (plan: Plan): Markup => (
  <Head {...plan} lips behind={<Sprite picture={art.curlsBehind} />} over={<Sprite name="wig" picture={art.curls} />} />
);
/**
 * Both beards are there from the start, the bristling one inactive. The helmet comes after them.
 */
export const Plumber = (plan: Plan): Markup => (
  <Head
    {...plan}
    over={[
      <node name="beard">
        <Sprite name="hangs" picture={art.beard} />
        <Sprite name="bristles" picture={art.bristles} active={false} />
      </node>,
      <Sprite picture={art.helmet} />,
    ]}
  />
);
/**
 * The glasses come after the scarf and lie on top of it.
 */
export const Granny = (plan: Plan): Markup => <Head {...plan} over={[<Sprite picture={art.scarf} />, <Sprite picture={art.glasses} />]} />;
/** There was no time to choose. */
export const AllAtOnce = (plan: Plan): Markup => (
  <Head
    {...plan}
    behind={[<Sprite picture={art.scarf} y={-70} angle={-8} />, <Sprite picture={art.curlsBehind} angle={10} />, <Sprite picture={ears} />]}
    over={[<Sprite picture={art.curls} angle={14} x={14} y={14} />, <Sprite picture={art.helmet} x={-30} y={120} angle={16} scale={0.66} />]}
  />
);
