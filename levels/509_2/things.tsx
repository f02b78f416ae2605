/** What a pirate ship has to give for ten bowls of noodles. */
import { Figure, Thing, Worn } from 'art/components';
import type { MoodName } from 'art/figure';
import { ClipPlayer, type Markup, type NodeFields, Sprite } from 'engine';
import { Target } from 'kits/drag/Target';
import type { Reaction } from 'kits/story/cues';
import * as art from './drawings';

/** 钱总 has his own feelings about each thing, and 王姐 counts every coin. */
const till = (mood: MoodName): Reaction => [
  { who: 'captain', feels: mood, wait: 1.4, meanwhile: true },
  { who: 'till', seems: 'open', wait: 1.4 },
];
/**
 * The scale stands before the spread, so a caller can change it; the picture stands after it and
 * cannot be replaced.
 */
const Stamp = (place: NodeFields): Markup => <Sprite scale={0.72} {...place} picture={art.paid} />;

/**
 * The pattern for most things here: before is shown until a bowl is paid, after from then on, and
 * does plays in between. The name is also the key of the line in reasons and the goal of the
 * guide, so all three must change together.
 */
export const Cannon = (): Markup => (
  <Target
    name="cannon"
    x={-84}
    y={-200}
    sound="lv509_2_shot"
    does={till('laughing')}
    before={<Sprite picture={art.cannon} />}
    after={
      <>
        <Sprite picture={art.noodlePress} />
        <Stamp x={-18} y={24} />
      </>
    }
  />
);
export const Wheel = (): Markup => (
  <Target
    name="wheel"
    x={196}
    y={-170}
    does={till('happy')}
    before={<Sprite picture={art.helm} />}
    after={
      <>
        <Sprite picture={art.lazySusan} />
        <Stamp y={30} />
      </>
    }
  />
);
/**
 * The spot is centred 68 above the flag and 700 high. From 346 that covers y 64 to 764, exactly
 * the mast from foot to top. If either is moved, the spot has to be worked out again.
 */
export const Flag = (): Markup => (
  <Target
    name="flag"
    x={64}
    y={346}
    // Whoever means the mast means its flag.
    spot={[0, 68, 216, 700]}
    how="fill"
    sound="300_ef_cloth"
    does={till('cheeky')}
    before={<Sprite picture={art.flag} />}
    after={<Sprite picture={art.menuFlag} />}
  />
);
/**
 * The fade comes first in the list, ahead of the captain and the till. The cue finds the figure by
 * the name spook. Nothing is left to put a stamp on, so after is an empty node.
 */
export const Ghost = (): Markup => (
  <Target
    name="ghost"
    x={300}
    y={40}
    how={null}
    sound="lv509_2_ghost"
    does={[{ who: 'spook', mood: 'shocked', to: { opacity: 0 }, seconds: 1 }, ...till('shocked')]}
    before={
      <>
        <Figure name="spook" who="ghost" mood="cheeky" pose="haunt" y={16} scale={0.74} />
        <Sprite picture={art.chain} x={0} y={0} />
      </>
    }
    after={<node />}
  />
);
/**
 * At x 654 it is beyond the 540 that half the panorama's width gives, so the picture has to be
 * dragged first. Both parts belong to before because the cues need them there: the iron shrinks
 * away, then the board, inactive until now, pops in.
 */
export const Anchor = (): Markup => (
  <Target
    name="anchor"
    x={654}
    y={50}
    how={null}
    sound="lv509_2_sea"
    does={[{ who: 'iron', to: { scale: 0 }, seconds: 1 }, { who: 'sold', clip: 'popIn' }, ...till('smug')]}
    before={
      <>
        <Sprite name="iron" picture={art.anchor} />
        <Sprite name="sold" picture={art.sold} y={60} active={false} />
      </>
    }
    after={<node />}
  />
);
/**
 * The stamp is 34 above the ground, about the middle of the trunk's front, which is 74 high.
 */
export const Chest = (): Markup => (
  <Target
    name="chest"
    x={92}
    y={-436}
    sound="openBox"
    does={till('crying')}
    before={<Sprite picture={art.locked} />}
    after={
      <>
        <Sprite picture={art.unlocked} />
        <Stamp y={34} />
      </>
    }
  />
);
export const Parrot = (): Markup => (
  <Target
    name="parrot"
    x={-44}
    y={-30}
    sound="lv509_2_parrot"
    does={till('love')}
    before={<Sprite picture={art.perched} />}
    after={<Sprite picture={art.waiter} />}
  />
);
/**
 * Serves as the paid pirate and again in the ending. The place goes to the outer node, so the man
 * and his board move and scale together. He is not the figure named cook in the scene, who is the
 * woman at the stall.
 */
export const Cook = (place: NodeFields): Markup => (
  <node {...place}>
    <Figure who="guard" costume="cook" look={{ hold: { R: art.sword } }} mood="happy" pose="wave" scale={0.8} />
    <Sprite picture={art.onions} x={-10} y={-16} />
  </node>
);
/**
 * The spot reaches from x -70 to 134 and from y -5 to 295, further to the right than to the left.
 * The same guard at the same scale follows in after, so he changes his clothes and not his place.
 */
export const Pirate = (): Markup => (
  <Target
    name="pirate"
    x={424}
    y={-170}
    // His sword is his, too.
    spot={[32, 145, 204, 300]}
    sound="lv509_2_chop"
    does={till('scared')}
    before={<Figure who="guard" costume="striped" look={{ hat: 'headband', hold: { R: art.sword } }} mood="furious" pose="wave" scale={0.8} />}
    after={<Cook />}
  />
);
export const Ropes = (): Markup => (
  <Target
    name="ropes"
    x={330}
    y={-430}
    does={till('winking')}
    before={<Sprite picture={art.ropes} />}
    after={
      <>
        <Sprite picture={art.noodleBowl} />
        <Stamp x={58} y={14} />
      </>
    }
  />
);
/**
 * Its name is map, as in reasons; the component is called otherwise.
 */
export const SeaMap = (): Markup => (
  <Target
    name="map"
    x={600}
    y={-380}
    how="fill"
    sound="300_ef_paper_spread"
    does={till('stuffed')}
    before={<Sprite picture={art.treasureMap} />}
    after={<Sprite picture={art.menu} />}
  />
);

/**
 * The type demands a name because the payer, the cues of the till, the refusals and the path in
 * refusedBy all find him by it.
 */
export const Captain = ({ name, ...place }: NodeFields & { name: string }): Markup => (
  <Figure
    name={name}
    who="boss"
    costume="suit"
    look={{ dyes: { main: 'wine', second: 'white', trim: 'gold', legs: 'ink' }, shoes: 'boot' }}
    hold={{ R: 'emptyBowl' }}
    mood="smug"
    {...place}
  >
    <Thing of="pirateHat" y={70} scale={0.86}>
      <Worn on="fringe" />
    </Thing>
  </Figure>
);
/**
 * Six lanterns 116 apart, even on both sides, so none hangs at x 0 in front of the flag. Each has
 * its own player and sways by itself.
 */
export const Lanterns = ({ y }: { y: number }): Markup =>
  [-290, -174, -58, 58, 174, 290].map((x) => (
    <Sprite picture={art.lantern} x={x} y={y}>
      <ClipPlayer usual="sway" auto />
    </Sprite>
  ));
