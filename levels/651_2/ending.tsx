/*
 * Tells how the level ends: one list of cues for a win, one for a loss, and the holiday picture in
 * which the win is played. `won` speaks to the guest, nurse, flask and doctor that `End` declares,
 * while `lost` works on the running scene, where it clears away what the rescue has put there and
 * leaves the patient a puddle. Cues find their nodes by `who`, so a node renamed in one place must
 * be renamed in the other. `End` starts inactive and has to be switched on before `won` can be
 * seen.
 */
import { Figure, Prop, Room, Thing } from 'art/components';
import { ClipPlayer, Sprite } from 'engine';
import type { Reaction } from 'kits/story/cues';
import { KeptFree } from 'kits/story/Speech';
import { PanelBar } from 'panel/TimeHintPanel';
import { inside, lollies, postcard, towel } from './drawings';
import { lines } from './lines';
import { tourist } from './snowman';

/**
 * The guest asks for hot water, so his line comes first, teapot and flask answer it, and the
 * doctor's shock closes the joke. `End` keeps the flask inactive, which is why it enters with
 * `popIn`.
 */
export const won: Reaction = [
  { who: 'guest', says: lines.water },
  { who: 'wonNurse', hold: { R: 'teapot' }, mood: 'laughing', meanwhile: true },
  { who: 'flask', clip: 'popIn', sound: '300_ef_findS_2', meanwhile: true },
  { who: 'wonDoctor', mood: 'shocked', clip: 'jump' },
];

/** What is left of him is good for something. */
export const lost: Reaction = [
  { who: 'map/role', to: { x: 0 } },
  { who: 'nurse', shown: false },
  { who: 'gear', shown: false, meanwhile: true },
  // It came too late.
  { who: 'snowfall', shown: false, meanwhile: true },
  { who: 'freezer', shown: false, meanwhile: true },
  { who: 'bed', shown: true, meanwhile: true },
  { who: 'patient', look: 'puddle', to: { scale: 1.25 }, clip: 'jelly' },
  { who: 'duck', clip: 'popIn', sound: '300_ef_findS_2' },
  { who: 'gardener', from: { x: 300 }, sound: 'lv316_step' },
  { who: 'gardener', says: lines.flowers },
  { who: 'sprout', clip: 'popIn', sound: '300_ef_findS_2' },
  { who: 'doctor', mood: 'crying', wait: 2 },
];

/** A holiday among ice lollies, in a place that suits him. */
export const End = () => (
  <node name="end" active={false}>
    <Room wall="tiles" floor="tiles" light="day" />
    <Figure name="wonDoctor" who="teacher" costume="doctor" mood="happy" x={-170} y={70} scale={1.08} />
    <Figure name="wonNurse" who="neighbour" costume="nurse" mood="happy" facing="left" x={180} y={120} scale={1.15} />
    <Sprite picture={inside} y={250} />
    <Sprite picture={lollies[0]} x={-270} y={-100} scale={2} angle={8} />
    <Sprite picture={lollies[1]} x={262} y={-70} scale={2.2} angle={-8} />
    <Sprite picture={lollies[2]} x={-190} y={-190} scale={1.5} angle={-6} />
    <Sprite picture={towel} y={-310} />
    <node name="guest" y={-300}>
      <node name="mouth" y={250} />
      <node name="face" y={330} width={190} height={230}>
        <KeptFree />
      </node>
      <Sprite picture={tourist} scale={1.7}>
        <ClipPlayer usual="breathe" auto />
      </Sprite>
    </node>
    <Sprite picture={postcard} x={222} y={-215} scale={2.1} angle={-8} />
    <Thing name="flask" of="thermosFlask" look="open" active={false} x={80} y={250} />
    <Prop of="tropical-drink" size={120} x={-200} y={-330} />
    <node name="poster" y={85} width={700} height={1050} />
    <PanelBar />
  </node>
);
