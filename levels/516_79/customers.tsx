/*
 * Builds the twenty-two customers, each with something odd where hair should be. People are made
 * by Client and animals by Animal, and both yield a node named client with a bubble for words and
 * a node named head, so cues need not know which kind they address. The controller looks up line,
 * noise and deed by a customer's index, so an entry moved in the list has to move in those tables
 * as well.
 */
import { Figure, Prop, Thing, Worn } from 'art/components';
import type { Actor } from 'art/troupe';
import { type Clip, ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { BubbleAt } from 'kits/story/Speech';
import * as art from './drawings';

/**
 * At 1.4 seconds the opacity has reached 0, so nobody sees the puff jump from y 90 back to its
 * start when the loop begins again.
 */
const rises = clip(
  { y: { 0: 0, 1.4: 90 }, x: { 0: 0, 1.4: 40 }, scale: { 0: 0.6, 1.4: 1.5 }, opacity: { 0: 1, 0.8: 0.9, 1.4: 0 } },
  { onTop: true, loops: true },
);
/**
 * The outer node keeps place and scale, and the clip moves the sprite within it. The climb
 * therefore shrinks along with the node: at scale 0.7 the 90 become 63.
 */
const Steam = (place: { x: number; y: number; scale?: number }): Markup => (
  <node {...place}>
    <Sprite picture={art.steam}>
      <ClipPlayer clips={{ rises }} auto />
    </Sprite>
  </node>
);

/** All faces are at one height. */
const FEET: Partial<Record<Actor, number>> = { boy: -250, girl: -250, ghost: -250, granny: -330 };
/**
 * Who and children are required, the rest may be left out. In Client, look is spread after hat and
 * before hair and sewn: it can bring a hat, but hair stays 'none' and the cape stays on. An actor
 * not listed in FEET stands at y -365. Those heights take no account of size, so a size other than
 * 1.45 would shift the face.
 */
type Dressed = Partial<Pick<Figure, 'costume' | 'look' | 'mood'>> & { who: Actor; size?: number; children: Markup };
/** Somebody in a barber's cape, with whatever he has got in place of hair. */
const Client = ({ who, costume, look, mood = 'happy', size = 1.45, children }: Dressed): Markup => (
  <Figure
    name="client"
    {...{ who, mood }}
    y={FEET[who] ?? -365}
    {...(costume && { costume })}
    look={{ hat: null, ...look, hair: 'none', sewn: [{ bone: 'cape', art: art.cape }] }}
    pose="stand"
    shadow={false}
    scale={size}
  >
    <BubbleAt place="words" />
    <node name="head" y={92}>
      <Worn on="face" />
      {children}
    </node>
  </Figure>
);
/**
 * The head is a sibling of the body, so the body's scale of 1.7 does not enlarge what lies on it.
 * Clips passed in play on the whole client, whereas a ClipPlayer among the children moves the head
 * node alone; the cat uses both.
 */
const Animal = ({ of, clips = {}, children }: { of: 'pig' | 'dog' | 'cat'; clips?: Readonly<Record<string, Clip>>; children: Markup }): Markup => (
  <node name="client" y={-130}>
    <ClipPlayer clips={clips} />
    <BubbleAt place="words" />
    <Thing name="body" of={of} scale={1.7} />
    <node name="head" y={236}>
      {children}
    </node>
  </node>
);

/** It smells fish, and wherever it looks, that is on the other side. */
const seeks = clip({
  angle: { 0: 0, 0.3: [-12, 'quadOut'], 0.8: -12, 1.1: [12, 'quadOut'], 1.6: 12, 1.9: [-12, 'quadOut'], 2.4: -12, 2.7: [0, 'quadOut'] },
});
/**
 * Shares its key times with seeks and has to start together with it. From 0.3 to 0.8 the cat is
 * turned to -12 while the fish is at x 74; at 1.1 they have changed over to 12 and -74. Both are
 * back at 0 at 2.7.
 */
const dodges = clip({
  x: { 0: 0, 0.3: [74, 'backOut'], 0.8: 74, 1.1: [-74, 'backOut'], 1.6: -74, 1.9: [74, 'backOut'], 2.4: 74, 2.7: [0, 'quadOut'] },
});

/** In the order of their lines. */
export const customers: readonly Markup[] = [
  <Client who="granny">
    <Sprite picture={art.bun} y={20} />
    <Steam x={-26} y={96} scale={0.7} />
    <Steam x={30} y={100} />
  </Client>,
  <Client who="heroine" costume="palace" mood="puzzled">
    <Prop of="rock" size={130} y={6} />
    <Sprite picture={art.setting} y={8} />
  </Client>,
  <Client who="boss" mood="smug">
    <Prop of="locomotive" size={190} y={-20} />
    <Steam x={-50} y={140} />
  </Client>,
  <Animal of="pig">
    <Thing of="pillow" tone="blue" scale={1.6} y={-16} angle={-6} />
  </Animal>,
  <Animal of="dog">
    <Prop of="bone" size={190} isCentred y={20} />
  </Animal>,
  <Client who="mother" mood="love">
    <Thing of="garlicBulb" scale={1.45} y={64} />
  </Client>,
  <Client who="neighbour" mood="cheeky">
    <Sprite picture={art.tap} y={16} />
  </Client>,
  <Client who="zombie">
    <Prop of="canned-food" size={150} y={-20} />
  </Client>,
  <Client who="ghost" mood="scared">
    <Sprite picture={art.cable} x={-40} y={20} />
    <Prop of="electric-plug" size={140} y={-16} />
  </Client>,
  <Client who="guard" mood="bored">
    <Sprite picture={art.arrow} />
  </Client>,
  <Client who="mother" costume="worker" mood="smug">
    <Prop of="hammer" size={170} y={-24} />
  </Client>,
  <Client who="boss" costume="emperor" mood="puzzled">
    <Sprite picture={art.meatball} y={30} scale={0.86} />
    <Steam x={-40} y={120} scale={0.6} />
  </Client>,
  <Client who="heroine" mood="winking">
    <Sprite picture={art.lens} scale={0.84} />
  </Client>,
  <Client who="granny" costume="hero" mood="smug">
    <Prop of="raised-fist" size={160} y={-20} />
  </Client>,
  <Client who="grandpa" mood="smug">
    <Sprite picture={art.jetty} y={18} />
    <Prop of="canoe" size={100} isCentred x={104} y={-50} />
  </Client>,
  <Client who="father" mood="happy">
    <Sprite picture={art.shower} y={16} scale={0.92} />
  </Client>,
  <Client who="grandpa" costume="patched" mood="love">
    <Sprite picture={art.brick} y={14} />
  </Client>,
  <Client who="girl" costume="farmer" mood="laughing">
    <Thing of="farmTool" look="hoe" x={122} y={68} angle={108} scaleX={-1.16} scaleY={1.16} />
  </Client>,
  <Client who="boy" costume="pyjamas" mood="shocked">
    <Prop of="wood" size={170} y={-30} />
    <Prop of="bird" size={70} x={50} y={78} />
  </Client>,
  <Animal of="cat" clips={{ seeks }}>
    <ClipPlayer clips={{ dodges }} />
    <Sprite picture={art.fishHead} y={10} />
  </Animal>,
  <Client who="teacher" mood="smug">
    <Sprite picture={art.mushroom} y={-6} />
  </Client>,
  <Client who="boy" mood="cheeky">
    <Prop of="cactus" size={170} y={-20} />
    <Sprite picture={art.flower} y={140} />
  </Client>,
];
