/** Ten things at a fair. Eight of them are wishes. */
import { Figure, Thing, Worn } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { Target } from 'kits/drag/Target';
import * as art from './drawings';
import { lines } from './lines';

/**
 * A quarter swing takes 0.4 seconds and the full one from -9 to 9 takes 0.8, so the pace stays
 * even. It ends on 0, where it set out, and the loop closes without a jerk.
 */
const rocks = clip({ angle: { 0.4: [-9, 'sineInOut'], 1.2: [9, 'sineInOut'], 1.6: [0, 'sineInOut'] } }, { onTop: true, loops: true });
/**
 * The sun rises from 90 below its place and from half its size. It ends on 0 and 1, its normal
 * place and size, and backOut carries it a little past them before it settles.
 */
const climbs = clip({ y: { 0: -90, 1: [0, 'backOut'] }, scale: { 0: 0.5, 1: [1, 'backOut'] } }, { onTop: true });
/**
 * Steps of 0.16 seconds to 5, to -5 and back to 0, so that the loop joins up. At 0.48 seconds a
 * round it is more than three times as quick as the horse.
 */
const wags = clip({ angle: { 0.16: 5, 0.32: -5, 0.48: 0 } }, { onTop: true, loops: true });
/** Where the boy is. */
export const STANDS = { x: 0, y: -300, scale: 1.12 };
/**
 * Measured like STANDS, in the scene and not from the horse. The horse's target is at (-238,
 * -408), which puts the boy 4 to the left of it and 15 above. If the target is moved, this has to
 * move by the same amount, or he will ride beside it. He is also a little smaller here than at
 * 1.12, and the step that brings him back to STANDS restores his size.
 */
const IN_THE_SADDLE = { x: -242, y: -393, scale: 0.95 };
/**
 * Has a single key, so it sets out from whatever scale the picture has and swells to 1.25 in 0.6
 * seconds. It doesn't loop: the columns and the shut safe stay large. The columns already stand at
 * 1.2 and grow just a little, the safe by a quarter.
 */
const grows = clip({ scale: { 0.6: [1.25, 'backOut'] } });

/**
 * The controller waits until everything under this node is filled, and looks here for the next
 * open wish, so a target put in counts towards winning. Poles and oven stand outside their targets
 * and stay when before gives way to after. Reactions reach nodes elsewhere by name, such as rain,
 * puddle, sky and boy/beard. Positions inside a target count from that target: the boots are at
 * (-92, -436), so the splash at (92, 130) lands at (0, -306), just below where the boy stands. The
 * horse has no says, since its line is spoken between mounting and getting off.
 */
export const Wishes = (): Markup => (
  <node name="wishes">
    <Sprite picture={art.poles} x={-222} y={176} />
    <Sprite picture={art.oven} x={226} y={168} />
    <Target
      name="film"
      x={-222}
      y={176}
      // Its poles reach down to the stall.
      spot={[0, 26, 250, 340]}
      how="fill"
      sound="lv327_62_film"
      before={<Sprite picture={art.bedding} />}
      after={<Sprite picture={art.film} />}
      does={[
        { who: 'boy', mood: 'laughing', meanwhile: true },
        { who: 'boy', feels: 'shocked', strikes: 'point', meanwhile: true },
      ]}
      says={['boy', lines.film]}
    />
    <Target
      name="mother"
      x={226}
      y={176}
      // The stove that her pot stands on is hers too.
      spot={[0, 71, 152, 334]}
      how="fade"
      sound="lv327_62_pot"
      before={
        <>
          <Figure who="mother" costume="cardigan" look={{ dyes: { main: 'grey' } }} mood="sad" move="shiver" listens={false} scale={0.62} />
          <Thing of="cookingPot" look="lidded" tone="grey" y={-10} scale={0.8} />
        </>
      }
      after={
        <>
          <Figure name="warm" who="mother" costume="cardigan" mood="laughing" pose="cheer" listens={false} scale={0.62}>
            <Sprite picture={art.scarf}>
              <Worn on="face" />
            </Sprite>
          </Figure>
          <Thing of="cookingPot" look="soup" y={-10} scale={0.8} />
        </>
      }
      does={[{ who: 'boy', mood: 'love', strikes: 'wave', meanwhile: true }]}
      says={['boy', lines.mother]}
    />
    <Target
      name="floss"
      x={-256}
      y={-150}
      sound="lv327_62_fluff"
      before={
        <>
          <Thing of="stall" look="shut" tone="grey" scale={0.72} />
          <Sprite picture={art.tuft} x={10} y={110} />
        </>
      }
      after={
        <>
          <Thing of="stall" look="open" tone="pink" scale={0.72} />
          <Sprite picture={art.floss} x={20} y={110} />
        </>
      }
      does={[
        { who: 'boy', mood: 'stuffed', does: 'eat', meanwhile: true },
        { who: 'boy/beard', clip: 'popIn', meanwhile: true },
      ]}
      says={['boy', lines.floss]}
    />
    <Target
      name="kite"
      x={4}
      y={318}
      how="jelly"
      sound="lv327_62_sun"
      before={<Sprite picture={art.limp} />}
      after={
        <Sprite picture={art.kite}>
          <ClipPlayer clips={{ climbs }} auto />
        </Sprite>
      }
      does={[
        { who: 'rain', shown: false },
        { who: 'puddle', shown: false },
        { who: 'boy/newspaper', clip: 'popOut', meanwhile: true },
        { who: 'sky', look: 'newbg', how: 'fill', meanwhile: true },
        { who: 'boy', mood: 'laughing', strikes: 'cheer', meanwhile: true },
      ]}
      says={['boy', lines.kite]}
    />
    <Target
      name="horse"
      x={-238}
      y={-408}
      sound="lv327_62_horse"
      before={
        <>
          <Thing of="rockingHorse" tone="grey" />
          <Sprite picture={art.sack} x={-10} y={10} />
        </>
      }
      after={
        <Thing of="rockingHorse" look="rocking" scale={1.5}>
          <ClipPlayer clips={{ rocks }} auto />
        </Thing>
      }
      // He rides as long as he speaks of it.
      does={[
        { who: 'boy', mood: 'laughing', pose: 'ride', to: IN_THE_SADDLE, seconds: 0.3, ease: 'quadOut' },
        { who: 'boy', says: lines.horse },
        { who: 'boy', pose: 'stand', to: STANDS, seconds: 0.3, ease: 'quadOut' },
      ]}
    />
    <Target
      name="sugar"
      x={246}
      y={-408}
      how="fill"
      sound="lv327_62_sugar"
      before={<Sprite picture={art.board} />}
      after={<Sprite picture={art.dragon} />}
      does={[{ who: 'boy', mood: 'cheeky', strikes: 'cheer', wears: { hold: { L: art.lolly } }, meanwhile: true }]}
      says={['boy', lines.sugar]}
    />
    <Target
      name="boots"
      x={-92}
      y={-436}
      sound="lv327_62_splash"
      before={<Sprite picture={art.wellies} scale={0.8} />}
      // Under his own feet: he steps into it.
      after={<Sprite picture={art.splash} x={STANDS.x + 92} y={STANDS.y + 430} scale={0.86} />}
      does={[{ who: 'boy', mood: 'happy', wears: { shoes: 'boot', dyes: { shoes: 'yellow' } }, does: 'stomp', meanwhile: true }]}
      says={['boy', lines.boots]}
    />
    <Target
      name="puppy"
      x={88}
      y={-440}
      sound="lv327_62_puppy"
      before={
        <>
          <Thing of="carton" look="empty" />
          <Sprite picture={art.eyes} y={44} />
        </>
      }
      after={
        <>
          <Thing of="dog" scale={0.66}>
            <ClipPlayer clips={{ wags }} auto />
          </Thing>
          <Sprite picture={art.scarf} x={0} y={50} scale={0.6} />
        </>
      }
      does={[{ who: 'boy', mood: 'love', strikes: 'crouch', meanwhile: true }]}
      says={['boy', lines.puppy]}
    />
  </node>
);

/** The one dry place, and everything there is grey. */
export const Thrift = (): Markup => (
  <node name="thrift">
    <Sprite picture={art.roof} x={232} y={-160} />
    <Target
      name="accounts"
      x={186}
      y={-160}
      how={null}
      fetches={false}
      sound="lv327_62_book"
      before={
        <>
          <Thing of="lectern" tone="grey" accent="grey" scale={0.32} />
          <Thing of="accountBook" tone="grey" y={56} scale={0.94} />
          <Sprite picture={art.accounts} y={56} scale={0.94} />
        </>
      }
      after={
        <>
          <Sprite picture={art.columns} y={150} scale={1.2}>
            <ClipPlayer clips={{ grows }} auto />
          </Sprite>
          <Thing of="accountBook" look="open" tone="grey" y={60} />
        </>
      }
      does={[
        { who: 'accounts', look: 'after', how: 'jelly', meanwhile: true },
        { who: 'boy', mood: 'smug', pose: 'rubBelly', meanwhile: true },
      ]}
      says={['boy', lines.accounts]}
    />
    <Target
      name="safe"
      x={284}
      y={-160}
      how={null}
      fetches={false}
      sound="lv327_62_lock"
      before={<Thing of="wallSafe" look="full" tone="grey" accent="grey" y={46} scale={0.6} />}
      after={
        <Thing of="wallSafe" look="shut" tone="grey" accent="grey" y={50}>
          <ClipPlayer clips={{ grows }} auto />
        </Thing>
      }
      does={[
        { who: 'safe', look: 'after', how: 'jelly', meanwhile: true },
        { who: 'boy', mood: 'smug', pose: 'hips', meanwhile: true },
      ]}
      says={['boy', lines.safe]}
    />
  </node>
);
