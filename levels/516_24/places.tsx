/** Ten things to buy. Eight of them keep a beast out. */
import { Figure, Prop, Thing, Worn } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { Longs } from 'kits/drag/Longs';
import { Target } from 'kits/drag/Target';
import type { Cue } from 'kits/story/cues';
import * as art from './drawings';
import { lines } from './lines';

/**
 * Two blows: the hammer is raised to -40 and speeds down to 40, then again from -36 to 46. It
 * fades after the second and turns inactive at 0.9, when it is fully transparent. The cue in
 * strike() asks for this clip by name and comes before the gap is unlocked, so a longer clip also
 * holds back the hole.
 */
const hits = clip({
  active: { 0: true, 0.9: false },
  angle: { 0: 0, 0.2: -40, 0.32: [40, 'quadIn'], 0.55: -36, 0.68: [46, 'quadIn'] },
  opacity: { 0.7: 255, 0.9: 0 },
});

/** Each time another face, and something else to do for a moment. */
const glad = (mood: NonNullable<Cue['mood']>, strikes: NonNullable<Cue['strikes']>): Cue => ({ who: 'girl', mood, strikes, meanwhile: true });

/**
 * Two purchases share one window, and the check for it needs both: with the cat left out, even a
 * decorated pane ends under the shards. These stand last so that they come on top of pane and cat,
 * and stay inactive until that check fades them in by the name "broken".
 */
const Window = (): Markup => (
  <node name="window" x={-222} y={96}>
    <Target
      name="pane"
      how="fill"
      sound="lv516_24_paper"
      before={<Sprite picture={art.bare} />}
      after={<Sprite picture={art.festive} />}
      does={[glad('happy', 'cheer')]}
      says={['girl', lines.pane]}
    />
    <Target
      name="cat"
      y={-92}
      // With the sill: once the window behind her has had its share, it refuses what is let go at her edge.
      spot={[0, 22, 190, 94]}
      sound="lv516_24_mm"
      before={<Thing of="cat" look="sleeps" scale={0.68} />}
      after={
        <>
          <Thing of="cat" scale={0.6} />
          <Sprite picture={art.tiger} x={-2} y={76} scale={0.68} />
        </>
      }
      does={[glad('laughing', 'wave')]}
      says={['girl', lines.cat]}
    />
    <Sprite name="broken" picture={art.shards} active={false} />
  </node>
);

/**
 * Starts closed to money. The plank is dropped on "rect", then nail() makes the item interactable,
 * pops in "nailed" and hides "blows". Until then an envelope gets the refusal that points to the
 * plank. The cues here, in the checks and in the controller find these parts by name. The posters
 * follow the plank in the markup, so they cover it.
 */
const Door = (): Markup => (
  <node name="door" x={262} y={-192}>
    <LevelTargetItem
      interactable={false}
      does={[{ who: 'gods', clip: 'popIn', sound: 'lv516_24_paper', meanwhile: true }, glad('smug', 'salute'), { who: 'girl', says: lines.door }]}
    />
    <Thing name="leaf" of="door" look="closed" tone="walnut" scale={0.78} />
    <Sprite name="blows" picture={art.blows} x={-40} y={130}>
      <ClipPlayer usual="sway" auto />
    </Sprite>
    <Thing name="nailed" of="plank" look="nailed" y={66} angle={-8} scale={0.9} active={false} />
    <Sprite name="gods" picture={art.gods} y={150} scale={0.86} active={false} />
    <node name="rect" x={2} y={175} width={186} height={350} />
  </node>
);

/**
 * The carpet can be bought from the start, the gap only after the hammer. strike() plays the
 * mallet, unlocks the item, hides the loose board and pops in the hole. The purchase then pops in
 * the patch but leaves the hole active, so the patch has to come after it in the markup.
 */
const Floor = (): Markup => (
  <>
    <Target
      name="carpet"
      x={140}
      y={-284}
      spot={[55, 4, 218, 80]}
      how="fill"
      sound="lv516_24_paper"
      before={
        <Sprite picture={art.draughty} x={40}>
          <ClipPlayer usual="sway" auto />
        </Sprite>
      }
      after={<Sprite picture={art.carpet} />}
      does={[glad('laughing', 'proud')]}
      says={['girl', lines.carpet]}
    />
    <node name="gap" x={-180} y={-284}>
      <LevelTargetItem
        interactable={false}
        does={[{ who: 'patch', clip: 'popIn', sound: 'lv516_24_paper', meanwhile: true }, glad('cheeky', 'hips'), { who: 'girl', says: lines.gap }]}
      />
      <Sprite name="loose" picture={art.loose}>
        <ClipPlayer usual="sway" auto />
      </Sprite>
      <Sprite name="hole" picture={art.hole} active={false} />
      <Sprite name="patch" picture={art.patch} active={false} />
      <node name="rect" x={4} y={25} width={160} height={100} />
      <Prop name="mallet" of="hammer" size={150} isCentred x={70} y={40} active={false}>
        <ClipPlayer clips={{ hits }} />
      </Prop>
    </node>
  </>
);

/** With its pipe, up to the chimney on the roof. */
const STOVE = [
  { x: -72, y: -10 },
  { x: 62, y: -10 },
  { x: 62, y: 385 },
  { x: 34, y: 385 },
  { x: 34, y: 596 },
  { x: -72, y: 596 },
];

/**
 * The names of the places are what the checks list as needs: at the end the controller finds each
 * by name and counts it as missing while its item still takes something. Sweets appear in no check
 * and do not fetch, so an envelope let go near them is not drawn in by mistake. The mouse hole
 * keeps its first picture after the purchase and only gains muffs and crackers.
 */
export const Places = (): Markup => (
  <>
    <Window />
    <Target
      name="stove"
      x={-78}
      y={-190}
      reaches={STOVE}
      sound="lv516_24_fire"
      before={<Sprite picture={art.cold} />}
      after={<Sprite picture={art.blazing} />}
      does={[glad('shocked', 'plead')]}
      says={['girl', lines.stove]}
    />
    <Target
      name="sweets"
      x={120}
      y={56}
      spot={[-12, 36, 126, 140]}
      fetches={false}
      before={
        <>
          <Sprite picture={art.ledge} />
          <Thing of="sweetJar" tone="green" />
          <Sprite picture={art.price} x={8} y={16} />
        </>
      }
      after={
        <>
          <Sprite picture={art.ledge} />
          <Sprite picture={art.sweets} x={-26} scale={0.62} />
        </>
      }
      does={[glad('stuffed', 'rubBelly')]}
      says={['girl', lines.sweets]}
    />
    <Door />
    <Target
      name="pot"
      x={132}
      y={-188}
      spot={[5, 60, 140, 142]}
      how="fill"
      sound="lv516_24_boil"
      before={<Sprite picture={art.emptyPot} scale={0.92} />}
      after={<Sprite picture={art.dumplings} scale={0.92} />}
      does={[glad('love', 'rubBelly')]}
      says={['girl', lines.pot]}
    />
    <Target
      name="mouse"
      x={-268}
      y={-190}
      sound="lv516_24_bang"
      before={<Thing of="mouseHole" look="mouse" />}
      after={
        <>
          <Thing of="mouseHole" look="mouse" />
          <Sprite picture={art.muffs} y={34} />
          <Sprite picture={art.crackers} />
        </>
      }
      does={[glad('laughing', 'cheer')]}
      says={['girl', lines.mouse]}
    />
    <Floor />
  </>
);

/**
 * She is both the one who speaks and something to spend money on. No check needs her dress, so an
 * envelope spent here leaves too few for the eight places that count. The price tag is worn on her
 * hand and would stay there when she hides, which is why meets() and the controller's timeUp
 * switch it off first. "rect" reaches from her feet at y 0 up to 292.
 */
export const Girl = (): Markup => (
  <Figure name="girl" who="girl" mood="scared" x={26} y={-312} scale={0.84}>
    {/* A dress keeps nothing out: nobody buys it by accident. */}
    <LevelTargetItem
      fetches={false}
      does={[
        {
          who: 'girl',
          costume: 'wedding',
          wears: { dyes: { main: 'blue' }, shoes: 'heel', hat: 'bow' },
          mood: 'love',
          clip: 'jelly',
          sound: 'lv516_24_star',
        },
        { who: 'price', clip: 'popIn', meanwhile: true },
        { who: 'girl', strikes: 'proud', says: lines.dress },
      ]}
    />
    <Longs takes={{ girl: { mood: 'love' }, sweets: { mood: 'stuffed' }, any: { mood: 'happy' } }} />
    <Sprite name="price" picture={art.price} x={34} y={10} active={false}>
      <Worn on="thingR" />
    </Sprite>
    <Sprite name="shock" picture={art.shock} y={60} active={false}>
      <Worn on="over" />
    </Sprite>
    <node name="rect" y={146} width={130} height={292} />
  </Figure>
);
