/*
 * Puts the level together as one tree. Night and Day lie in the same Panorama, and the magnifier
 * is pointed at the day, so the glass reveals one hall over the other. The hammer gets paths into
 * the night, sorted by what breaks, what refuses it and what shields. The ten titles of the
 * FindBar and its ten pictures have to keep the same order, which is that of the numbers ending
 * the clue names.
 */
import { Figure, Prop, Thing } from 'art/components';
import { TONES } from 'art/palette';
import { dot, line, times } from 'art/svg';
import { Sprite } from 'engine';
import { FindBar } from 'kits/find/FindBar';
import { FindSystems } from 'kits/find/FindSystems';
import { Panorama } from 'kits/find/Panorama';
import { Hammer } from 'kits/glass/Hammer';
import { Magnifier } from 'kits/glass/Magnifier';
import { LevelRoot } from 'kits/story/LevelRoot';
import { LevelCtrl_306_1 as LevelCtrl } from './controller';
import { Comment, finder, goldWatch, sauce, tub, Viewers } from './drawings';
import { Selfie } from './ending';
import { Day, Night } from './hall';

const { yellow, orange } = TONES;
/**
 * Eight rays around a disc at (-62, -62). Steps of 0.785 radians are about 45 degrees, so eight
 * close the circle. Each ray starts 17 from the centre and is 7 long: the first runs from (-45,
 * -62) to (-38, -62), clear of the disc with its radius of 12.
 */
const sun =
  times(8, (i) =>
    line(`M${Math.cos(i * 0.785) * 17 - 62} ${Math.sin(i * 0.785) * 17 - 62}l${Math.cos(i * 0.785) * 7} ${Math.sin(i * 0.785) * 7}`, orange.base, 5),
  ) + dot(-62, -62, 12, yellow.base);

/** Seen through by day alone. */
const GHOSTS = ['portrait', 'lady', 'clock', 'leak9', 'vase'];
/** A tap is enough for them, or they lead to what has to be broken. */
const PLAIN = ['bat_1', 'rod_1', 'writing_2', 'sauce_2', 'drum_4', 'girl_4', 'hand_3', 'torch_6', 'dreamer_5', 'cable_5', 'cable', 'socket'];

/**
 * GHOSTS go into both lists of the hammer, PLAIN into refusedBy; hand_3 and socket are shields
 * besides, and mirror is a shield alone. The names become paths below the night, so renaming a
 * node there means renaming it here.
 */
export const scene = (
  <LevelRoot name="306_lv_1">
    <LevelCtrl />
    <FindSystems />
    <Panorama w={1440}>
      <Night />
      <Day />
    </Panorama>
    <Sprite picture={finder} />
    <Figure
      name="charmer"
      who="charmer"
      hold={{ L: 'flashlight' }}
      mood="scared"
      pose="think"
      light="spooky"
      shadow={false}
      x={10}
      y={-590}
      scale={1.02}
    />
    <Viewers name="viewers" x={52} y={446} />
    <Comment name="comment" x={-346} y={-428} active={false} />
    <Magnifier name="glass" width={200} shows="view/picture/day" keeps={84} sign={sun} lean={0} x={-238} y={-205} />
    <Thing name="hammer" of="squeakHammer" x={262} y={-300} scale={0.72}>
      <Hammer
        breaks={['view/picture/night/coffin', 'view/picture/night/wall', 'view/picture/night/jar']}
        refusedBy={[...GHOSTS, ...PLAIN].map((thing) => `view/picture/night/${thing}`)}
        shields={[...GHOSTS, 'hand_3', 'mirror', 'socket'].map((thing) => `view/picture/night/${thing}`)}
      />
    </Thing>
    <FindBar inRow={5} titles={['钓竿', '酱', '金表', '大鼓', '电线', '电筒', '脚盆', '梯子', '两点', '话筒']}>
      <Prop of="fishing-pole" size={52} isCentred />
      <Sprite picture={sauce} scale={0.5} />
      <Sprite picture={goldWatch} scale={0.9} />
      <Prop of="long-drum" size={52} isCentred />
      <Prop of="electric-plug" size={52} isCentred />
      <Prop of="flashlight" size={52} isCentred />
      <Sprite picture={tub} scale={0.55} />
      <Prop of="ladder" size={52} isCentred />
      <Prop of="two-oclock" size={52} isCentred />
      <Prop of="microphone" size={52} isCentred />
    </FindBar>
    <Selfie />
  </LevelRoot>
);
