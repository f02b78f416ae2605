/*
 * Lays out the whole level as one tree, from the sky with its hole down to the ledge with the
 * things to drag, and mounts both endings in it. The clips come first and are handed to
 * ClipPlayers; the cues in uses.ts then reach them by node name and clip name, so a name changed
 * here must change there too. What turns up later, such as the patches, the striking hammer or the
 * flame, is mounted inactive from the start and waits for a cue to show it.
 */
import { Figure, Prop, Thing, Within } from 'art/components';
import { ClipPlayer, clip, Mask, Particles, Sprite } from 'engine';
import { StandsOut } from 'kits/drag/StandsOut';
import { LevelRoot } from 'kits/story/LevelRoot';
import { KeptFree } from 'kits/story/Speech';
import { lv516_42_LevelCtrl as LevelCtrl } from './controller';
import * as art from './drawings';
import { Flood, Supper } from './ending';

/**
 * Clips with this count from the sprite's own placement. The leg is drawn at scale 1.16, so a
 * scaleY of 1 at the end of a clip means 1.16 again, not a shrunken leg.
 */
const onTop = { onTop: true } as const;
/**
 * Swings of 16, -12 and 8 die away to 0, so the leg hangs as before and the next patch can set it
 * off again.
 */
const kicks = clip({ angle: { 0.12: [16, 'quadOut'], 0.24: -12, 0.36: 8, 0.5: 0 } }, onTop);
/**
 * The angle is held at 0 until 0.2, so the leg is fully stretched before it gropes about; it
 * shrinks back only after the last swing has ended at 1.
 */
const reaches = clip({ scaleY: { 0.2: [1.14, 'backOut'], 1: 1.14, 1.3: 1 }, angle: { 0.2: 0, 0.4: 7, 0.6: -7, 0.8: 7, 1: 0 } }, onTop);
/**
 * Ends at the resting width of 1, so the loop closes without a jump.
 */
const pours = clip({ scaleX: { 0.2: 1.2, 0.4: 0.86, 0.6: 1 } }, { ...onTop, loops: true });
/**
 * The active track shows the hammer at the start and hides it at the end, so the cue that plays
 * this needs no showing or hiding of its own. The blows land at 0.16, 0.48 and 0.8.
 */
const strikes = clip({ active: { 0: true, 1: false }, angle: { 0: 40, 0.16: -30, 0.32: 40, 0.48: -30, 0.64: 40, 0.8: -34, 1: -30 } }, onTop);
/** Round the hole like a swallow. */
const sews = clip(
  {
    active: { 0: true, 1.2: false },
    x: { 0: -210, 0.3: [0, 'sineOut'], 0.6: [210, 'sineIn'], 0.9: [0, 'sineOut'], 1.2: [-210, 'sineIn'] },
    y: { 0: 0, 0.3: [150, 'sineOut'], 0.6: [0, 'sineIn'], 0.9: [-150, 'sineOut'], 1.2: [0, 'sineIn'] },
    angle: { 0: -40, 1.2: -400 },
  },
  onTop,
);
/**
 * Falls 440, bounces up by 60 and settles. From its place at y 120 the duck lands at -320. It goes
 * on turning through the bounce and completes one full turn at 1, when the active track hides it.
 */
const plops = clip(
  { active: { 0: true, 1: false }, y: { 0: 0, 0.5: [-440, 'quadIn'], 0.65: -380, 0.8: -440, 1: -440 }, angle: { 0.5: 200, 1: 360 } },
  onTop,
);
/**
 * Speed times life gives the fall: 900 for 0.8 makes 720, 1200 for 1 makes 1200. From the node at
 * y 700 the drops thus get down to somewhere between about -20 and -500. At -96 degrees they slant
 * slightly to the left.
 */
const rain = {
  amount: 26,
  streams: true,
  life: [0.8, 1],
  speed: [900, 1200],
  angle: -96,
  spread: 3,
  area: [400, 10],
  size: [8, 14],
  picture: art.drop,
} as const;
/**
 * Rises 50 to 162 by the same sum. It is placed inside the basket's node and so goes when the
 * basket does.
 */
const fumes = {
  amount: 5,
  streams: true,
  life: [1, 1.8],
  speed: [50, 90],
  angle: 92,
  spread: 16,
  area: [12, 4],
  size: [20, 34],
  grows: 1.8,
  picture: art.puff,
} as const;

/**
 * The name does double duty: it is the node's name, by which uses.ts knows the thing, and the key
 * of its picture in art.things. So 'lid' becomes a sprite called lid at -284, -436 showing
 * art.things.lid. The const assertion keeps the names literal, which that lookup needs for its
 * type.
 */
const ON_LEDGE = [
  ['lid', -284, -436],
  ['pancake', -156, -436],
  ['quilt', -30, -436],
  ['ladder', 96, -428],
  ['needle', -30, -566],
] as const;

/**
 * The patches are numbered by the order of the keys in art.patches, and uses.ts counts on it:
 * patch0 goes with the lid, patch4 with the stones, patch5 with the wool. Reordering the drawings
 * would put the wrong patch on the sky. The streams alternate in height, 150 for even indexes and
 * 136 for odd ones.
 */
export const scene = (
  <LevelRoot name="516_lv_42" panel="516_42" shelf={false}>
    <LevelCtrl music="lv516_kb" end="end" />
    <Sprite picture={art.wetSky} />
    <Sprite name="drySky" picture={art.drySky} opacity={0} />
    <Sprite picture={art.summit} />
    <Sprite picture={art.hole} y={250} />
    <node width={380} height={592} y={46}>
      <Mask />
      <Sprite name="leg" picture={art.leg} x={14} y={190} scale={1.16}>
        <ClipPlayer clips={{ kicks, reaches }} />
      </Sprite>
    </node>
    <Sprite picture={art.valance} y={250} />
    <node name="water">
      {[-162, -124, 96, 136, -88, 168].map((x, i) => (
        <Sprite name={`stream${i + 1}`} picture={art.stream} x={x} y={150 - (i % 2) * 14}>
          <ClipPlayer clips={{ pours }} auto />
        </Sprite>
      ))}
    </node>
    <node name="rain" y={700}>
      <Particles of={rain} />
    </node>
    <node name="foot" x={0} y={10} width={180} height={170} />
    <node name="wall_node" y={250} width={380} height={250}>
      {Object.values(art.patches).map((picture, i) => (
        <Sprite name={`patch${[0, 1, 2, 3, 4, 5][i]}`} picture={picture} active={false} />
      ))}
      <Sprite name="toe" picture={art.toe} x={14} y={-112} active={false}>
        <ClipPlayer usual="sway" auto />
      </Sprite>
      <Sprite name="shenweiwall" picture={art.stitches} active={false} />
      <Sprite name="shenwei" picture={art.things.needle} active={false}>
        <ClipPlayer clips={{ sews }} />
      </Sprite>
    </node>
    <Thing name="duck" of="rubberDuck" x={60} y={120} active={false}>
      <ClipPlayer clips={{ falls: plops }} />
    </Thing>
    <Figure
      name="granny"
      who="granny"
      costume="sage"
      look={{ dyes: { main: 'white', trim: 'purple' }, hold: { R: art.raised } }}
      mood="angry"
      pose="cheer"
      x={-206}
      y={-262}
      scale={1.06}
    />
    <node name="broom" x={-80} y={20} width={80} height={190} />
    {/* Where she holds the fire at last, up to the sheep that she looks at. */}
    <node name="flame" x={70} y={-40} width={330} height={190} active={false}>
      <KeptFree />
    </node>
    <node name="sheep" x={226} y={-250}>
      <Sprite picture={art.shorn} />
      <Sprite name="coat" picture={art.coat} />
      <node name="face">
        <Sprite name="calm" picture={art.heads.calm} />
        <Sprite name="shocked" picture={art.heads.shocked} active={false} />
      </node>
    </node>
    <node name="floor" x={16} y={-316} width={220} height={80}>
      <Sprite name="whole" picture={art.slab.whole} />
      <Sprite name="broken" picture={art.slab.broken} active={false} />
    </node>
    <Prop name="striker" of="hammer" size={110} x={70} y={-290} active={false}>
      <ClipPlayer clips={{ strikes }} />
    </Prop>
    {/* With the jar on which they lie: whoever takes hold of that means them. */}
    <node name="gold" x={18} y={-287} width={146} height={134} active={false}>
      <Sprite picture={art.things.stones} y={25} />
    </node>
    <Sprite name="hair" picture={art.things.wool} x={150} y={-300} active={false} />
    <Sprite picture={art.ledge} y={-470} />
    {ON_LEDGE.map(([name, x, y]) => (
      <Sprite name={name} picture={art.things[name]} x={x} y={y} />
    ))}
    <Prop name="scissors" of="scissors" size={104} x={-284} y={-616} />
    <Prop name="hammer" of="hammer" size={104} x={-156} y={-616} />
    <Thing name="match" of="match" look="burning" x={276} y={-400} scale={0.7} />
    <node name="cabinet" x={276} y={-456} width={130} height={110} anchorY={0}>
      <StandsOut />
      <Sprite picture={art.basket} />
      <node y={96}>
        <Particles of={fumes} />
      </node>
    </node>
    <node name="monster2" x={0} y={420} active={false}>
      <Thing of="bath" scale={1.1}>
        <Within>
          <Figure name="tenant" who="charmer" costume="swim" look={{ hat: 'shower' }} mood="happy" pose="cheer" y={-60} />
        </Within>
      </Thing>
    </node>
    <node name="bonfire" active={false}>
      <Supper />
    </node>
    <node name="end" active={false}>
      <Flood />
    </node>
  </LevelRoot>
);
