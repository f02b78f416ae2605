/** What stands in a graveyard, and what an office makes of it. */
import { Thing } from 'art/components';
import { type Clip, ClipPlayer, clip, type Markup, type Picture, Sprite } from 'engine';
import { Target } from 'kits/drag/Target';
import * as art from './drawings';
import { lines } from './lines';
import { stirs } from './reactions';

/**
 * The grave is in both states, so just the dial on it seems to change; sundial and time clock
 * share y 92 for that. Its note brings out the toes, whereas a tap on it, answered by knocks,
 * brings out the hand that says hush.
 */
export const Clock = (): Markup => (
  <Target
    name="clock"
    x={-286}
    y={-90}
    sound="lv509_13_punch"
    does={stirs('toes', 'angry')}
    says={['boss', lines.clock]}
    before={
      <>
        <Thing of="grave" scale={1.05} />
        <Sprite picture={art.sundial} y={92} />
      </>
    }
    after={
      <>
        <Thing of="grave" scale={1.05} />
        <Thing of="timeClock" look="punctual" y={92} scale={0.92} />
      </>
    }
  />
);
/**
 * Headset and telephone follow the bird and so lie over it. The note stirs the same hush as a
 * later tap does.
 */
export const Crow = (): Markup => (
  <Target
    name="crow"
    x={-44}
    y={318}
    sound="lv509_13_phone"
    does={stirs('hush', 'happy')}
    says={['boss', lines.crow]}
    before={<Thing of="crow" scale={0.66} />}
    after={
      <>
        <Thing of="crow" look="startled" scale={0.66} />
        <Sprite picture={art.headset} x={0} y={64} scale={0.6} />
        <Sprite picture={art.telephone} x={44} y={-4} />
      </>
    }
  />
);
/**
 * The coffee is reached as 'pumpkin/after': the controller hangs its upward drag on that name, and
 * knocks its answer, so keep the name of the target as it is.
 */
export const Pumpkin = (): Markup => (
  <Target
    name="pumpkin"
    x={130}
    y={-430}
    sound="lv509_13_coffee"
    does={stirs('yawn', 'smug')}
    says={['boss', lines.pumpkin]}
    before={<Sprite picture={art.lantern} />}
    after={<Sprite picture={art.coffee} />}
  />
);
/**
 * The screen is turned by 8 to go with the leaning stone, while the keyboard lies level at its
 * foot. The stone has the same look and scale in both states, or it would jump.
 */
export const Stone = (): Markup => (
  <Target
    name="stone"
    x={292}
    y={-180}
    how="fill"
    sound="lv509_13_keys"
    does={stirs('toes', 'happy')}
    says={['boss', lines.stone]}
    before={<Thing of="grave" look="leaning" scale={1.1} />}
    after={
      <>
        <Thing of="grave" look="leaning" scale={1.1} />
        <Sprite picture={art.screen} x={-2} y={92} angle={8} scale={1.05} />
        <Sprite picture={art.keyboard} y={-6} />
      </>
    }
  />
);
/**
 * The spot is centred on -21 and 258 high, so it ends at -21 - 129 = -150, just where the chair's
 * node is put. Move one and the other has to follow. Tie and mug come after the bat, to be seen in
 * front of it.
 */
export const Bat = (): Markup => (
  <Target
    name="bat"
    x={112}
    y={186}
    sound="300_ef_cloth"
    does={stirs('hush', 'angry')}
    says={['boss', lines.bat]}
    before={<Thing of="bat" look="sleeps" y={-20} scale={0.8} />}
    // From its feet down to where its chair will stand: neither on it nor below its ears does anybody mean the tree.
    spot={[10, -21, 100, 258]}
    after={
      <node y={-150}>
        <Thing of="officeChair" scale={0.95} />
        <Thing of="bat" look="sits" y={58} scale={0.9} />
        <Sprite picture={art.tie} y={96} scale={0.7} />
        <Sprite picture={art.mug} x={44} y={88} />
      </node>
    }
  />
);
/**
 * Nothing of the fence is kept: the chart takes its place, with pointed bars for the spikes.
 */
export const Fence = (): Markup => (
  <Target
    name="fence"
    x={352}
    y={92}
    how="fill"
    sound="300_successS"
    does={stirs('yawn', 'love')}
    says={['boss', lines.fence]}
    before={<Thing of="ironFence" />}
    after={<Sprite picture={art.barChart} />}
  />
);
/**
 * The slips go over the same tree at the same scale. In the scene the tree comes before the bat,
 * which would otherwise hang behind its branches.
 */
export const Tree = (): Markup => (
  <Target
    name="tree"
    x={40}
    y={86}
    how="fill"
    sound="300_ef_paper"
    does={stirs('toes', 'laughing')}
    says={['boss', lines.tree]}
    before={<Thing of="tree" look="bare" scale={1.16} />}
    after={
      <>
        <Thing of="tree" look="bare" scale={1.16} />
        <Sprite picture={art.tasks} />
      </>
    }
  />
);
/**
 * The lift is laid over the crypt that stays, so what is around it doesn't change with the note.
 */
export const Crypt = (): Markup => (
  <Target
    name="crypt"
    x={-220}
    y={92}
    how="fill"
    sound="lv509_13_lift"
    does={stirs('hush', 'smug')}
    says={['boss', lines.crypt]}
    before={<Thing of="crypt" scale={0.92} />}
    after={
      <>
        <Thing of="crypt" scale={0.92} />
        <Sprite picture={art.lift} y={10} scale={0.98} />
      </>
    }
  />
);
/**
 * The pad comes first, for the mouse to sit on. A tap on 'mouse/after' makes the whole target
 * jump, so the pad goes up with the mouse.
 */
export const Mouse = (): Markup => (
  <Target
    name="mouse"
    x={560}
    y={-260}
    how="fill"
    sound="lv509_13_mouse"
    does={stirs('yawn', 'scared')}
    says={['boss', lines.mouse]}
    before={<Thing of="mouse" look="runs" />}
    after={
      <>
        <Sprite picture={art.mousePad} />
        <Thing of="mouse" look="sits" scale={0.9} />
      </>
    }
  />
);
/** The trees as well: whoever sees nothing there yet sticks his note on one of them. */
const Trees = (): Markup => (
  <>
    <Thing of="tree" x={-100} scale={1.1} />
    <Thing of="tree" tone="lime" x={100} scale={1.1} />
  </>
);
/**
 * Rope and banner share y 176 and scale 0.86, so the cloth appears where the rope was. The trees
 * are in both states and stay when the note is taken.
 */
export const Banner = (): Markup => (
  <Target
    name="banner"
    x={594}
    y={60}
    how="fill"
    sound="300_ef_curtain"
    does={stirs('toes', 'laughing')}
    says={['boss', lines.banner]}
    before={
      <>
        <Trees />
        <Sprite picture={art.rope} y={176} scale={0.86} />
      </>
    }
    after={
      <>
        <Trees />
        <Sprite picture={art.banner} y={176} scale={0.86} />
      </>
    }
  />
);

/**
 * Up by 70 within 0.25 s, still until 1 s, and down again by 1.3 s, when it is switched off. The
 * wait at the end of the fiveMinutes reaction has the same 1.3 s; change both together.
 */
const peeks = clip({ active: { 0: true, 1.3: false }, y: { 0: -70, 0.25: [0, 'backOut'], 1: 0, 1.3: [-70, 'quadIn'] } }, { onTop: true });
/**
 * Takes 0.9 s in all. The last turn goes back to 0, so the lid lies straight however often
 * somebody knocks.
 */
const rattles: Clip = (t) => t.to(0.2, { angle: 3 }).to(0.2, { angle: -3 }).to(0.2, { angle: 3 }).to(0.2, { angle: -3 }).to(0.1, { angle: 0 });
/**
 * Starts inactive, and the clip alone brings it out and puts it away. Bed draws these between
 * mattress and front, which hides them while they are low. The reactions call the clip 'peeks', so
 * the key must keep that name.
 */
const Part = (place: { name: string; picture: Picture; x: number; y: number }): Markup => (
  <Sprite {...place} active={false}>
    <ClipPlayer clips={{ peeks }} />
  </Sprite>
);
/** He is in no hurry. */
export const Bed = (): Markup => (
  <node name="coffin" x={46} y={-290} scale={1.1}>
    {/* With his hand, but not down to the pumpkin. */}
    <node name="rect" x={-8} y={70} width={256} height={130} />
    <Sprite picture={art.mattress} />
    <Part name="toes" picture={art.toes} x={52} y={158} />
    <Part name="hush" picture={art.hush} x={52} y={172} />
    <Part name="yawn" picture={art.yawn} x={44} y={200} />
    <Part name="fiveMinutes" picture={art.fiveMinutes} x={0} y={150} />
    <Sprite name="alarm" picture={art.alarm} x={-60} y={60} active={false} />
    <Sprite picture={art.bed} />
    <Sprite name="arm" picture={art.arm} x={-122} y={92} />
    <Thing of="slippers" x={-84} y={-46} scale={0.6} tone="green" />
    <Sprite name="snoring" picture={art.yawn} x={128} y={186} scale={0.8}>
      <ClipPlayer usual="float" auto />
    </Sprite>
    <Sprite name="lid" picture={art.lid} y={96}>
      <ClipPlayer clips={{ rattles }} />
      <Thing of="doorHanger" look="quiet" x={116} y={-22} scale={0.42} angle={-5} />
    </Sprite>
  </node>
);
