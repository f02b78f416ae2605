/** Where 老钱 lives, and what he has on the wall. */
import { Figure, Room, Thing } from 'art/components';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import { BubbleAt, KeptFree } from 'kits/story/Speech';
import { PanelBar } from 'panel/TimeHintPanel';
import { Boy, RICH, YOUNG } from './boy';
import * as art from './drawings';

/**
 * One flag changes the view, the horse and the boy together, so the photo always agrees with the
 * room it hangs in. The horse comes before the boy so that he sits in front of it.
 */
const Photo = ({ isRich }: { isRich: boolean }): Markup => (
  <node name="photo" x={118} y={96} scale={1.25}>
    <Sprite picture={art.frame} />
    <Sprite picture={isRich ? art.fineFair : art.greyFair} />
    {isRich && <Thing of="rockingHorse" x={4} y={-176} scale={1.55} />}
    <Boy name="past" y={isRich ? -160 : -186} scale={isRich ? 0.98 : 1.05} isRich={isRich} />
  </node>
);

/**
 * Two states of one room under one node. It opens on role1; after the win the closing reaction
 * hides role1 and shows role2, so those names have to match. The bubble of the spender finds its
 * place by the path startScene/role2/words, which breaks if a node on the way is renamed. The
 * empty poster node marks the area that the finale is given.
 */
export const Home = (): Markup => (
  <node name="startScene">
    <node name="role1">
      <Room wall="stripes" tone="grey" floor="planks" light="night" />
      <Photo isRich={false} />
      <Thing of="dustSheet" x={-230} y={-430} scale={1.5} />
      <Figure
        name="saver"
        who="grandpa"
        mood="sad"
        pose="offer"
        look={{ extras: ['freckles'], hold: { R: art.savings } }}
        x={-200}
        y={-470}
        scale={1.35}
        watches="../photo"
      />
      {/* His notes: one has to see what he speaks of. */}
      <node x={-30} y={-316} width={300} height={220}>
        <KeptFree />
      </node>
    </node>
    <node name="role2" active={false}>
      <Room wall="stripes" tone="yellow" floor="planks" light="day" />
      <Photo isRich />
      <Sprite picture={art.chain} y={500} />
      <Sprite picture={art.bill} x={-250} y={330} />
      <Thing of="rockingHorse" x={-140} y={-410} scale={2.3}>
        <ClipPlayer usual="sway" auto />
      </Thing>
      {/* Beside his face they would hide the head of what he rides. */}
      <node name="words" x={-190} y={20} />
      <Figure
        name="spender"
        who="grandpa"
        look={{ ...RICH, extras: ['freckles'] }}
        mood="smug"
        pose="ride"
        shadow={false}
        x={-150}
        y={-390}
        scale={1.3}
      >
        <BubbleAt place="startScene/role2/words" firm />
      </Figure>
      <Thing of="dog" x={210} y={-420} scale={1.15} />
      <Sprite picture={art.scarf} x={206} y={-340} scale={1.05} />
      <Sprite picture={art.padlock} x={209} y={-334} scale={0.8} />
      <node name="poster" y={85} width={700} height={1050} />
    </node>
    <PanelBar />
  </node>
);
/**
 * The lost ending, inactive until the controller switches it on, just before the miser speaks. He
 * is YOUNG with a full white beard, holding the same savings as the old man at home. The order
 * puts the heap before the stalls, him before the heap and the rain before everything but the bar.
 * This rain has no clip player, so it hangs still.
 */
export const Closed = (): Markup => (
  <node name="end" active={false}>
    <Sprite picture={art.rainy} />
    {[-250, 0, 250].map((x) => (
      <Thing of="stall" look="shut" tone="grey" x={x} y={-60} scale={0.86} />
    ))}
    <Sprite picture={art.heap} y={-450} />
    <Figure
      name="miser"
      who={{ ...YOUNG, beard: 'full', hairColour: 'white' }}
      look={{ hold: { R: art.savings } }}
      mood="weepy"
      pose="crossLegged"
      y={-226}
      scale={1.3}
    />
    <Sprite picture={art.rain} />
    <PanelBar />
  </node>
);
