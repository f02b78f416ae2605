/*
 * Builds the places of the three tasks as trees of named nodes. The task code finds its nodes by
 * path, such as 'task_1/meat' or 'task_3/curtain', and the draggables name their targets the same
 * way, so a renamed node has to be renamed there too. Much of what play brings out is here from
 * the start but inactive: the foods, the later mountains, the fed faces, the clues and the pass.
 * Of the three roots, the first alone starts active.
 */
import { Figure, Place, Prop, Room, Thing, Worn } from 'art/components';
import { ClipPlayer, clip, Label, type Markup, type Picture, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { Outline } from 'kits/drag/hits';
import { Pulled } from 'kits/drag/Pulled';
import { StandsOut } from 'kits/drag/StandsOut';
import { Guises } from 'kits/story/Guises';
import { BubbleAt } from 'kits/story/Speech';
import * as art from './drawings';

/**
 * Shared by all three tasks and spread first, so that attributes written after it win. The hut
 * replaces look as a whole, not key by key, which is why it has to repeat hat: null beside the
 * suit. The const assertion keeps values such as 'zombie' as literal types instead of plain
 * strings.
 */
const KEEPER = {
  name: 'role',
  who: 'zombie',
  look: { outfit: 'worker', hat: null },
  mood: 'happy',
  pose: 'receive',
  light: 'day',
} as const;
/**
 * Each food lists all three, not just the one that eats it, because a wrong meal has to be
 * possible: meat let go in the middle of the grey mountain is taken, spat out, and loses. Which
 * drops count is narrowed further by accepts in the first task.
 */
const MOUNTAINS = ['task_1/dolphin_normal', 'task_1/dolphin_pink', 'task_1/black_water'];

/** Without the sky beside their slopes. */
const SLOPES = [
  { x: -250, y: -25 },
  { x: -100, y: 430 },
  { x: 100, y: 430 },
  { x: 250, y: -25 },
];

/**
 * The name must be a key of DIET, since a drop is matched against it. The hungry picture breathes
 * and shows first; the fed one waits hidden until the meal is right. Inactive is the default
 * because just one mountain is there at the start, and the others slide in after the one before
 * has left. The position is tied to MOUTH in the feeding code, which lies at the same x and 130
 * above this origin (-190 to -60), so move both together.
 */
const Mountain = ({ name, hungry, fed, active = false }: { name: string; hungry: Picture; fed: Picture; active?: boolean }): Markup => (
  <node name={name} x={10} y={-190} scale={1.1} {...{ active }}>
    <Outline corners={SLOPES} />
    <Sprite name="hungry" picture={hungry}>
      <ClipPlayer usual="breathe" auto />
    </Sprite>
    <Sprite name="fed" picture={fed} active={false} />
  </node>
);

/**
 * Four flashes in a row, with the opacity back at 0 at 0.8, 1.8, 2.8 and finally 4. The first is
 * held from 0.2 to 0.6, the later ones a little longer, and the last takes twice as long to fade.
 * The node starts inactive, so the clip itself has to switch it on at 0 and off again at 4.
 */
const rings = clip({
  active: { 0: true, 4: false },
  opacity: { 0: 0, 0.2: 255, 0.6: 255, 0.8: 0, 1: 255, 1.6: 255, 1.8: 0, 2: 255, 2.6: 255, 2.8: 0, 3: 255, 3.6: 255, 4: 0 },
});

/** Somebody has to feed them, one after the other. */
export const Path = (): Markup => (
  <node name="task_1">
    <Place />
    <Sprite picture={art.dusk} y={-20} />
    <Mountain name="dolphin_normal" hungry={art.hungry} fed={art.fed} active />
    <Mountain name="dolphin_pink" hungry={art.hungryPink} fed={art.fedPink} />
    <Mountain name="black_water" hungry={art.black} fed={art.burps} />
    <node name="ef_echo" active={false}>
      <ClipPlayer clips={{ rings }} />
      <Sprite picture={art.burp} x={30} y={290} scale={0.9} />
      <Sprite picture={art.burp} x={20} y={430} scale={1.25} />
    </node>
    <Sprite name="clock" picture={art.clock} x={-250} y={366}>
      <Label name="time" text="13:59" size={62} color={0xffd35c} />
      <StandsOut />
    </Sprite>
    <Sprite name="item_news" picture={art.news} x={-288} y={216}>
      <StandsOut />
    </Sprite>
    <Sprite name="item_rule" picture={art.note} x={20} y={-420} scale={1.1}>
      <StandsOut />
    </Sprite>
    <Sprite name="bucket_normal" picture={art.icePail} x={-126} y={-440} active={false}>
      <Sprite name="load" picture={art.ice} active={false} />
      <Draggable onto={MOUNTAINS} shownAs="./load" after="back" comes={false} />
    </Sprite>
    <Sprite name="bucket_pink" picture={art.pinkPail} x={36} y={-440} active={false}>
      <Sprite name="load" picture={art.pinkIce} active={false} />
      <Draggable onto={MOUNTAINS} shownAs="./load" after="back" comes={false} />
    </Sprite>
    <Prop name="meat" of="meat-on-bone" size={170} isCentred x={226} y={-380} active={false} light="day">
      <Draggable onto={MOUNTAINS} after="back" comes={false} />
    </Prop>
    <Figure {...KEEPER} hold={{ both: 'safety-vest' }} x={236} y={-440} scale={1.1}>
      <BubbleAt place="task_1/words" />
    </Figure>
    <node name="words" x={236} y={100} />
  </node>
);

/**
 * The order is that of spot_0 to spot_4: suit, plant, calendar, chair, gloves. The index also
 * names the slot and places it, 88 apart from -172, so the five stand at -172, -84, 4, 92 and 180;
 * a sixth would land at 268 and push the row off balance. Each clue starts hidden inside its slot,
 * leaving the bar empty at first.
 */
const CLUES = [
  <Thing of="hanger" look="suit" scale={0.5} y={42} light="day" />,
  <Prop of="potted-plant" size={80} isCentred light="day" />,
  <Thing of="dayCalendar" look="circled" scale={0.64} y={-38} light="day" />,
  <Thing of="officeChair" scale={0.5} y={-40} light="day" />,
  <Sprite picture={art.gloves} scale={0.76} />,
];

/** He is much too polite. */
export const Veranda = (): Markup => (
  <node name="task_2" active={false}>
    <Room wall="panels" tone="walnut" floor="planks" light="evening" window={{ x: 20, y: 330 }} />
    <Thing name="spot_2" of="dayCalendar" look="circled" x={-252} y={230} scale={1.5} light="day">
      <StandsOut />
    </Thing>
    <Sprite name="spot_3" picture={art.seat} x={260} y={200}>
      <StandsOut />
    </Sprite>
    <Sprite picture={art.hook} x={280} y={-4} />
    <Sprite name="spot_4" picture={art.gloves} x={280} y={-24}>
      <StandsOut />
    </Sprite>
    <Figure {...KEEPER} x={70} y={-390} scale={1.5}>
      <Guises of={{ suit: { look: { outfit: 'suit' }, mood: 'shocked', pose: 'stand' } }} />
      <node name="overalls" y={200} width={170} height={400} />
      <node name="spot_0" y={200} width={170} height={400} active={false} />
    </Figure>
    <node name="bucket" x={-136} y={-350} width={130} height={190} anchorY={0}>
      <Sprite name="ash" picture={art.ashPail}>
        <StandsOut />
      </Sprite>
      <Sprite name="plant" picture={art.plantPail} active={false} />
    </node>
    <node name="spot_1" x={-136} y={-240} width={140} height={200} active={false} />
    <Sprite name="item_rule" picture={art.note} x={226} y={-420}>
      <StandsOut />
    </Sprite>
    <node name="bottom_bar" y={-556} active={false}>
      {CLUES.map((clue, i) => (
        <Sprite name={`${i}`} picture={art.slot} x={-172 + i * 88}>
          <node name="clue" active={false}>
            {clue}
          </node>
        </Sprite>
      ))}
    </node>
  </node>
);

/** Whoever says thank you has taken over. */
export const Hut = (): Markup => (
  <node name="task_3" active={false}>
    <Room wall="panels" tone="walnut" floor="planks" light="evening" window={{ x: -226, y: 330 }}>
      <Thing of="pendant" x={20} y={470} />
    </Room>
    {/* The hump of the shadow; its antlers grow on his head, higher than the rail. */}
    <Thing name="hump" of="officeChair" x={186} y={-244} scale={1.3} light="day" />
    {/* In his suit: one has to see that the vest before him is a present. */}
    <Figure {...KEEPER} look={{ outfit: 'suit', hat: null }} pose="carry" x={100} y={-240} scale={1.4}>
      <Prop name="antlers" of="potted-plant" size={130} isCentred y={206} active={false} light="day">
        <Worn on="fringe" />
      </Prop>
      <node name="ribbon" y={-38}>
        <Worn on="chest" />
        <Prop of="safety-vest" size={150} isCentred />
        <Sprite picture={art.bow} y={-6} scale={0.6} />
      </node>
      <node name="pass" active={false}>
        <Worn on="chest" />
        <Sprite picture={art.goldPass} y={-10} scale={0.6} />
      </node>
      <Guises of={{ free: { pose: 'cheer', mood: 'love' } }} />
      <BubbleAt place="task_3/words" />
    </Figure>
    <node name="words" x={-90} y={176} />
    <Sprite name="curtain" picture={art.curtain} x={100} y={90}>
      <Pulled />
      <StandsOut />
    </Sprite>
    <Sprite name="shadow" picture={art.monster} x={86} y={10} scale={1.08}>
      <ClipPlayer usual="sway" auto />
    </Sprite>
    <node name="away" x={300} y={90} />
    <Thing name="door" of="wallSafe" look="shut" x={-232} y={110} scale={1.3} light="day">
      <StandsOut />
    </Thing>
    <Sprite name="gold" picture={art.freePass} x={-232} y={122} active={false}>
      <Draggable onto={['task_3/role']} refusedBy={['task_3/shadow']} />
    </Sprite>
    <Prop name="teddy" of="teddy-bear" size={190} isCentred x={-120} y={-390} light="day">
      <Sprite name="seam" picture={art.seam} y={-38} />
      <Sprite name="item_rule" picture={art.note} active={false} y={-30} />
    </Prop>
    <Prop name="scissors" of="scissors" size={110} isCentred x={70} y={-420} light="day">
      <Draggable onto={['task_3/teddy']} refusedBy={['task_3/shadow']} />
    </Prop>
  </node>
);
