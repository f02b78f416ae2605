/** Each photo is a place of its own, with a hole in the middle of the family. */
import { Clothes, Figure, Nature, Prop, Room, Street, Thing, Worn } from 'art/components';
import { type Markup, Mask, Sprite } from 'engine';
import { album, captions, holes, hood, knot, POSE, rabbitEars, shade, sprout, trigger, whole } from './drawings';
import { costumeIn, lookIn } from './family';

/** Where they stand, and the picture's middle. */
const [FEET, MIDDLE, HEIGHT] = [-122, 115, 690];

/**
 * The back comes before the shade and the family in the tree, the front after them, and only the
 * impostor comes later still.
 */
interface Scene {
  readonly back: Markup;
  /** In front of the family. */
  readonly front?: Markup;
}
/**
 * Found by the number of the photo, in the order of DRESSES. Things that MISHAPS will show, such
 * as snowboy, meal, knots and roleHand, start inactive here under names of their own; the lurking
 * crab starts visible, since its mishap hides it.
 */
const SCENES: readonly Scene[] = [
  { back: <Nature land="beach" y={170} />, front: <Prop name="lurking" of="crab" size={66} x={-214} y={-214} /> },
  {
    back: <Nature land="snow" light="morning" y={170} />,
    front: (
      <node name="snowboy" x={252} y={-196} active={false}>
        <Prop of="snowman-without-snow" size={290} />
        <Sprite picture={sprout} y={158} scale={1.1} />
      </node>
    ),
  },
  {
    back: <Nature land="farm" light="evening" y={170} />,
    front: (
      <node name="sheep" x={-128} y={-222}>
        <Thing of="sheep" scale={1.15} />
        <Clothes name="meal" of={{ hat: 'straw' }} size={120} x={-8} y={84} angle={16} active={false} />
      </node>
    ),
  },
  {
    back: <Room wall="lattice" floor="carpet" light="evening" y={170} />,
    front: (
      <node name="knots" active={false}>
        <Sprite picture={knot} x={-76} y={270} scale={1.2} />
        <Sprite picture={knot} x={92} y={226} angle={-30} scale={1.2} />
      </node>
    ),
  },
  { back: <Street light="night" houses={['dumplings', 'flats']} y={170} /> },
  {
    back: [
      <Nature land="graveyard" light="night" y={170} />,
      <Figure who="ghost" mood="scared" x={-286} y={150} scale={0.5} />,
      <Thing of="grave" x={-286} y={96} />,
      <Sprite name="roleHand" picture={rabbitEars} x={8} y={298} active={false} />,
    ],
  },
  {
    back: (
      <Room wall="stripes" floor="planks" light="evening" y={170}>
        <Thing of="sofa" x={0} w={460} tone="coral" />
        <Thing of="floorLamp" x={-300} />
      </Room>
    ),
    front: [
      <Sprite picture={album} x={120} y={-120} />,
      <node name="photographer" x={-110} y={-222}>
        <Thing of="dog" look="sits" />
        <Sprite picture={trigger} y={62} scale={0.5} />
      </node>,
    ],
  },
];

/**
 * Only photo 0 starts active. The figures have the same names in each photo, so one of them has to
 * be addressed by its path, as in photo1/bj/boy.
 */
const Photo = ({ i }: { i: number }): Markup => {
  // The mother is missing from this union: her figure is called role, and it is set up by hand
  // with opacity 0 at the x of the hole.
  const wears = (who: 'father' | 'granny' | 'girl' | 'boy') => ({ name: who, who, costume: costumeIn(i), look: lookIn(i, who) });
  // The anchor is 0.5 - 115 / 690, a third, so bj reaches 230 down and 460 up from the photo's
  // origin. Caption and whole, at y -275 and -272, lie below that edge and therefore stand outside
  // the masked node. Inside it the hole and role come after father and granny but before the
  // children.
  return (
    <node name={`photo${i}`} active={i === 0}>
      <node name="bj" width={660} height={HEIGHT} anchorY={0.5 - MIDDLE / HEIGHT}>
        <Mask />
        {SCENES[i]?.back}
        <Sprite name="shade" picture={shade} y={-212} />
        <Figure {...wears('father')} x={-146} y={FEET}>
          {i === 0 && (
            <Prop name="pinched" of="crab" size={92} isCentred x={4} y={6} angle={-14} active={false}>
              <Worn on="nose" />
            </Prop>
          )}
        </Figure>
        <Figure {...wears('granny')} x={152} y={FEET} />
        <Sprite name="hole" picture={holes[i] ?? null} x={-6} y={FEET} />
        <Figure name="role" who="mother" costume={costumeIn(i)} look={lookIn(i, 'mother')} pose={POSE} mood="happy" x={-6} y={FEET} opacity={0} />
        <Figure {...wears('girl')} x={-250} y={FEET - 50} />
        <Figure {...wears('boy')} x={246} y={FEET - 50}>
          {i === 4 && (
            <Sprite name="hood" picture={hood} y={52} active={false}>
              <Worn on="face" />
            </Sprite>
          )}
        </Figure>
        {SCENES[i]?.front}
        <Thing name="impostor" of="dog" look="sits" x={-6} y={FEET} scale={2.3} active={false} />
      </node>
      <Sprite picture={captions[i] ?? null} y={-275} />
      <Sprite name="whole" picture={whole} x={-140} y={-272} active={false} />
    </node>
  );
};
/**
 * Seven, as in DRESSES and SCENES. A higher number alone would give a photo without a background,
 * in pyjamas.
 */
export const Photos = (): Markup => Array.from({ length: 7 }, (_, i) => <Photo i={i} />);
