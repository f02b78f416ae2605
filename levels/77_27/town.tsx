/*
 * Builds a painted old town and hides six numbered fakes in it. Painted supplies the picture
 * itself, and Town lays the tint, the fakes, the late arrivals and the signature over it inside
 * one Panorama. Where something changes later, both states already lie under one named node, the
 * first in sight and the second inactive, so a change is a matter of flipping flags by name.
 * Siblings are drawn in their order, later ones in front, so moving a line also moves a thing
 * forwards or back.
 */
import { Figure } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { Panorama } from 'kits/find/Panorama';
import { Fake } from './Fake';
import * as fakes from './fakes';
import * as ink from './ink';

/**
 * The rider and the scholar both wear the deep dye from here, so a new shade shows on the two of
 * them.
 */
const { CLOTHS } = ink;
/**
 * The first key switches the inactive smear on by itself. It stays fully opaque until 1.2, fades
 * over the next 0.8 seconds and is switched off at 2, just when nothing of it can be seen any
 * more.
 */
const dries = clip({ active: { 0: true, 2: false }, opacity: { 0: 255, 1.2: 255, 2: 0 } });

/** What a finger leaves on wet silk. */
export const Smear = (): Markup => (
  <Sprite name="smear" picture={ink.smear} active={false}>
    <ClipPlayer clips={{ dries }} />
  </Sprite>
);

/** What belongs there; most of it is still wet. */
const Painted = (): Markup => [
  <Sprite picture={ink.town} />,
  <Sprite name="moon" picture={ink.moon} x={-110} y={406} width={100} height={100}>
    {/* In sight from the start it would look like one more thing to be found. */}
    <Sprite name="tape" picture={ink.tape} active={false} />
  </Sprite>,
  <Sprite picture={ink.willow} x={-300} y={10} />,
  <node name="blackbird" x={-318} y={246} width={80} height={80}>
    <Sprite name="perched" picture={fakes.bird} />
    <Sprite name="gone" picture={fakes.outline} active={false} />
  </node>,
  <node name="bird" x={-142} y={250} width={80} height={80}>
    <Sprite name="perched" picture={fakes.bird} scaleX={-1} />
    <Sprite name="smiles" picture={fakes.smilingBird} active={false} />
  </node>,
  <node name="plaque" x={268} y={70} width={160} height={50}>
    <Sprite name="old" picture={ink.plaque('百年老店')} />
    <Sprite name="new" picture={ink.plaque('昨晚开业')} active={false} />
  </node>,
  <node name="donkey" x={4} y={26} width={130} height={130}>
    <Sprite name="waits" picture={fakes.donkey} />
    <Sprite name="runs" picture={fakes.runaway} active={false} />
  </node>,
  <node name="courier" x={-206} y={-150}>
    <Sprite picture={fakes.horse} />
    <Figure
      name="rider"
      who="guard"
      costume="scholar"
      look={{ dyes: { main: CLOTHS.rust, legs: CLOTHS.deep }, hat: 'straw' }}
      pose="ride"
      mood="angry"
      x={-6}
      y={-24}
      scale={0.46}
      shadow={false}
    />
  </node>,
  <Sprite picture={ink.bridge} x={130} y={-290} />,
  <Figure
    name="scholar"
    who="charmer"
    costume="scholar"
    look={{ dyes: { main: CLOTHS.dusk, second: CLOTHS.pale, trim: CLOTHS.deep, legs: CLOTHS.pale } }}
    mood="winking"
    pose="sentry"
    x={100}
    y={-288}
    scale={0.72}
  />,
];

/**
 * The sepia comes right after the painting and before the fakes, so it tints the old picture and
 * leaves them their own colours. The number at the end of a fake's name runs from 1 to 6 and
 * occurs once each. The two signatures share one place, so they must not be active together. The
 * smear comes last to lie on top of everything.
 */
export const Town = (): Markup => (
  <Panorama name="1">
    <Painted />
    <Sprite picture={ink.sepia} mixes="glass" />
    <Figure name="hermit" who="grandpa" costume="sage" mood="happy" pose="wave" x={20} y={280} scale={0.38} active={false} shadow={false} />
    <Fake name="cable_5" of={fakes.cableCar} x={20} y={316} at={[0, -20]}>
      <Sprite name="rect" picture={fakes.cable} />
    </Fake>
    <Fake name="antenna_6" of={fakes.antenna} x={252} y={440} at={[-20, -60]} />
    <Sprite name="glow" picture={fakes.blueLight} x={252} y={265} active={false} />
    <Fake name="camera_2" of={fakes.camera} x={-230} y={206} at={[0, -10]}>
      {/* It is flatter than a thumb. */}
      <node name="rect" y={-10} width={100} height={90} />
    </Fake>
    <Fake name="lights_3" of={fakes.lights} x={124} y={130} at={[0, 50]} />
    <Fake name="tea_4" of={fakes.tea} x={-118} y={-62} at={[0, 0]} />
    <Sprite name="pearls" picture={fakes.pearls} x={-130} y={-236} active={false} />
    <Sprite name="portrait" picture={fakes.portrait} x={126} y={-392} active={false}>
      <ClipPlayer usual="sway" auto />
    </Sprite>
    <Fake name="rod_1" of={fakes.selfieStick} x={130} y={-152} at={[150, 124]} />
    <node name="clickbtn" x={-160} y={62} width={150} height={150}>
      <Sprite picture={ink.roundWindow} scale={0.78}>
        <ClipPlayer usual="pulse" auto />
      </Sprite>
    </node>
    <node name="signature" x={-36} y={-350} width={50} height={200}>
      <Sprite name="nobody" picture={ink.signature('宋无名氏')} y={80} />
      <Sprite name="forger" picture={ink.signature('阿强画')} y={80} active={false} />
    </node>
    <Smear />
  </Panorama>
);
