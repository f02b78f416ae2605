import { Figure, Thing } from 'art/components';
import { ClipPlayer, Sprite } from 'engine';
import type { Reaction } from 'kits/story/cues';
import { biter, cloud, doorFrame, doorLeaves, doorway, greyCloud, halfDay, heaven, moon, SUN, strain, sunrise } from './drawings';
import { lines } from './lines';

/** He has become so thin that he goes through sideways. */
export const won: Reaction = [
  { who: 'watchdog', look: 'sits', meanwhile: true },
  { who: 'role1', wears: moon(6), mood: 'laughing', to: { y: -320 }, seconds: 0.1 },
  { who: 'strain', shown: false },
  { who: 'role1', says: lines.off },
  { who: 'leaves', clip: 'fadeOut', sound: '300_ef_door_open_lock', meanwhile: true },
  { who: 'role1', to: { scaleX: 0.2 }, seconds: 0.5 },
  { who: 'role1', clip: 'fadeOut' },
];
/** Whoever was too heavy for one bite still has a dog hanging on him. */
export const lost = (band: number, isHeld: boolean): Reaction => [
  { who: 'watchdog', look: 'sits', shown: !isHeld, meanwhile: true },
  { who: 'hanger', shown: isHeld, meanwhile: true },
  { who: 'role1', wears: moon(6 - band), mood: 'weepy' },
  { who: 'leaves', clip: 'shake', sound: '110_4_8', meanwhile: true },
  { who: 'sunrise', clip: 'jelly', meanwhile: true },
  { who: 'role2', says: lines.dawn },
  { who: 'lz1', shown: true, from: { y: 400 }, meanwhile: true },
  { who: 'lz2', shown: true, from: { y: 400 } },
  { who: 'role1', says: lines.cloudy },
];

/** Before heaven's door: the Moon is stuck in it, and somebody knocks from behind. */
export const Gate = () => (
  <node name="startScene" active={false}>
    <Sprite picture={heaven} />
    <Sprite name="sunrise" picture={sunrise} y={250} scale={1.75} />
    <node y={-330} scale={1.16}>
      <Sprite picture={doorway} />
      <Sprite name="leaves" picture={doorLeaves} />
    </node>
    <node name="role2" y={330} />
    <Figure name="role1" who="charmer" look={moon(0)} mood="stuffed" pose="cheer" shadow={false} y={-296} scale={1.16} />
    <Sprite picture={doorFrame} y={-330} scale={1.16} />
    <Sprite name="strain" picture={strain} y={-30} scale={1.1} />
    <node x={-250} y={-420}>
      <Sprite picture={cloud} scale={1.2} />
      <Thing name="watchdog" of="dog" look="sleeps" y={4} scale={0.9} />
    </node>
    <Sprite name="hanger" picture={biter} active={false} x={112} y={-6} scale={0.94}>
      <ClipPlayer usual="sway" auto />
    </Sprite>
    {([-120, 130] as const).map((x, i) => (
      <Sprite name={`lz${i + 1}`} picture={greyCloud} active={false} x={x} y={-60 - i * 110} />
    ))}
  </node>
);

/** From the other side: half of the day is there already. */
export const End = () => (
  <node name="end" active={false}>
    <Sprite picture={halfDay} />
    <node y={-50} scale={1.08}>
      <Sprite picture={doorway} y={-330} scale={1.16} />
      <Figure name="sun" who="boss" look={SUN} mood="shocked" pose="cheer" shadow={false} y={-330} scale={1.42} />
      <Sprite picture={doorFrame} y={-330} scale={1.16} />
      <Sprite picture={biter} x={196} y={-6} scale={0.94}>
        <ClipPlayer usual="sway" auto />
      </Sprite>
      <node x={-196} y={-440}>
        <Sprite picture={cloud} scale={1.7} />
        <Figure who="charmer" look={moon(6)} mood="winking" pose="lounge" shadow={false} x={16} y={-38} scale={0.74} />
      </node>
    </node>
    <node name="poster" y={30} width={710} height={1150} />
  </node>
);
