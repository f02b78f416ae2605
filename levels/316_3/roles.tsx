/** Five of the family who step in, each in a film of their own. */
import { Figure, Prop, Thing, Worn } from 'art/components';
import { ClipPlayer, Label, type Markup, Mask, Particles, Sprite } from 'engine';
import { Outline } from 'kits/drag/hits';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import type { Reaction } from 'kits/story/cues';
import { KeptFree } from 'kits/story/Speech';
import * as art from './drawings';
import { motions } from './motions';
import { sets } from './sets';

/** Somebody on the sofa. */
const SEAT = { pose: 'sit', shadow: false, y: 72, scale: 1.7 } as const;
/** Granite, and it has stood there for long. */
const STONE = {
  skin: 'stone',
  hairColour: '#817b96',
  dyes: { main: 'grey', second: 'silver', trim: 'silver', legs: 'slate', shoes: 'slate' },
  sewn: [{ bone: 'face', art: art.moss, isHigh: true }],
} as const;
/**
 * Shared by every white horse, here and in the ending, so that both show the same coat.
 */
const FLOUR = { skin: 'ghost', hairColour: 'white', dyes: { main: 'white', second: 'white', trim: 'white', legs: 'white', shoes: 'white' } } as const;
/**
 * The cloud around the horse while it is being floured. Its node is switched on before the first
 * dab and off after the last, so the puffs are seen only during the dabbing.
 */
const PUFFS = {
  streams: true,
  amount: 18,
  life: [0.5, 0.9],
  speed: [60, 200],
  size: [40, 80],
  grows: 1.6,
  area: [120, 90],
  picture: art.cloud,
} as const;

/**
 * Gives the surrounding node one clip from motions. The name is the one that a reaction's clip
 * field asks for, so it has to agree with REACTIONS; the other prop picks the movement itself.
 */
const MovedBy = ({ name, as }: { name: string; as: keyof typeof motions }): Markup => <ClipPlayer clips={{ [name]: motions[as] }} />;

/**
 * She sits until the pole comes, then the second state replaces the first and she stands there in
 * costume with the spear. The helmet is already on her but inactive, so the second prop has only
 * to show it. Spear, hat and hero_1 are all addressed by name from REACTIONS.
 */
const Granny = (): Markup => (
  <>
    <node name="state_1">
      <Figure name="actor_1" who="granny" mood="happy" {...SEAT} />
    </node>
    <node name="state_2" active={false}>
      <Figure name="hero_1" who="granny" costume="hero" look={{ dyes: { main: 'red', second: 'wine' } }} mood="angry" pose="hips" y={0} scale={1.6}>
        <Sprite name="spear" picture={art.spear} x={-14} scale={0.82}>
          <Worn on="thingL" />
        </Sprite>
        <Sprite name="hat" picture={art.helmet} y={78} scale={0.82} active={false}>
          <Worn on="fringe" />
        </Sprite>
      </Figure>
    </node>
  </>
);
/**
 * The only one with three states: waiting, eating on the sofa, and standing in costume. The flesh
 * is a picture apart from the rind, so it can fade while the rind stays. Each scoop lasts 1 s and
 * ends transparent; three of them fill the 3 s of that fade. The last state stands, which is why
 * the sofa is hidden along with the second.
 */
const Boy = (): Markup => (
  <>
    <node name="state_1">
      <Figure name="actor_2" who="boy" mood="laughing" {...SEAT} scale={1.95} />
    </node>
    <node name="state_2" active={false}>
      <Figure name="hero_2" who="boy" mood="love" {...SEAT} scale={1.95} />
      <node x={0} y={190}>
        <Sprite picture={art.rind} />
        <Sprite name="flesh" picture={art.flesh} />
        <node name="lap" y={100}>
          <Sprite name="scoop" picture={art.spoon} active={false}>
            <MovedBy name="scoops" as="scoops" />
          </Sprite>
        </node>
      </node>
    </node>
    <node name="state_3" active={false}>
      <Figure
        name="last_2"
        who="boy"
        costume="scholar"
        look={{ build: 2.4, dyes: { main: 'wine', second: 'amber' } }}
        mood="smug"
        pose="hips"
        scale={2}
      >
        <Sprite picture={art.cap} y={74} scale={0.78}>
          <Worn on="fringe" />
        </Sprite>
      </Figure>
    </node>
  </>
);
/**
 * The same body serves as the plain horse, the floured one and the steed of the ending. Only look
 * and mood differ between them, while pose, place and scale are fixed here, so the white one
 * covers the plain one exactly when it fades in over it. The mop is worn on the hip as the tail,
 * and the rose stays on from the sofa.
 */
export const Horse = ({ name, isWhite = false, mood = 'happy' }: { name: string; isWhite?: boolean; mood?: 'happy' | 'weepy' }): Markup => (
  <Figure name={name} who="father" look={isWhite ? FLOUR : {}} mood={mood} pose="crawl" twin="horse" x={-40} scale={1.75}>
    <Thing of="mop" x={-130} y={60} angle={-112} scale={0.9}>
      <Worn on="hip" />
    </Thing>
    <Sprite picture={art.rose} x={14} y={18} scale={0.6}>
      <Worn on="face" />
    </Sprite>
  </Figure>
);
/**
 * Two horses stand in one place in the second state. The white one starts at opacity 0 inside the
 * dust node, and fading that node in turns the horse white gradually without touching the figure's
 * own look. It must come after the plain horse to lie over it. Once it is opaque, REACTIONS hides
 * the plain one.
 */
const Father = (): Markup => (
  <>
    <node name="state_1">
      <Figure name="actor_3" who="father" mood="smug" {...SEAT}>
        <Sprite picture={art.rose} x={14} y={18} scale={0.6}>
          <Worn on="face" />
        </Sprite>
      </Figure>
    </node>
    <node name="state_2" active={false}>
      <Horse name="hero_3" />
      <node name="dust" opacity={0}>
        <Horse name="last_3" isWhite />
      </node>
      <node name="dust_effect" y={240} active={false}>
        <Particles of={PUFFS} />
      </node>
      <node x={60} y={-60}>
        <Sprite name="sponge" picture={art.flourBag} active={false}>
          <MovedBy name="dabs" as="dabs" />
        </Sprite>
      </node>
    </node>
  </>
);
/**
 * The stone figure has the same pose, seat and settings as the one in the first state, which stays
 * visible beneath it: the mask uncovers stone over skin, and any difference in place would show as
 * a double outline. The brush is a sibling of the masked node because the paints clip searches
 * there. The box lies outside both states, so it can appear after both are hidden.
 */
const Grandpa = (): Markup => (
  <>
    <node name="state_1">
      <Figure name="actor_4" who="grandpa" mood="smug" {...SEAT} pose="sitHug" twin="rock" listens={false} heeds={false} />
    </node>
    <node name="state_2" active={false}>
      <node name="msk">
        <Mask by="forms" />
        <Figure name="hero_4" who="grandpa" look={STONE} mood="smug" {...SEAT} pose="sitHug" twin="rock" listens={false} heeds={false} />
      </node>
      <Sprite name="brush" picture={art.brush} active={false}>
        <MovedBy name="paints" as="paints" />
      </Sprite>
    </node>
    <Sprite name="box" picture={art.mountain} scale={1.3} active={false} />
  </>
);
/**
 * The mosquito and the hand belong to neither state, because both are still in use while the first
 * state gives way to the second; inside one of them they would vanish with it or come too late.
 * The bite is part of the second state from the start, on one cheek, and the blush waits at
 * opacity 0 on the other. The two gnats share a node, so the immortal one appears wherever the
 * mortal one has flown.
 */
const Monk = (): Markup => (
  <>
    <node name="state_1">
      <Figure name="actor_5" who="charmer" costume="monk" look={{ hat: 'crown' }} mood="winking" {...SEAT} scale={1.6} />
    </node>
    <node name="state_2" active={false}>
      <Figure name="hero_5" who="charmer" costume="monk" look={{ hat: 'crown' }} mood="shocked" {...SEAT} scale={1.6}>
        <Sprite picture={art.print} x={34} y={26} scale={0.62}>
          <Worn on="face" />
        </Sprite>
        <Sprite name="blush" picture={art.rouge} x={-34} y={26} scale={0.62} opacity={0}>
          <Worn on="face" />
        </Sprite>
      </Figure>
      <Sprite name="puff" picture={art.puff} active={false}>
        <MovedBy name="powders" as="powders" />
      </Sprite>
    </node>
    {/* First it sits on his cheek. */}
    <node name="mosquito" x={142} y={524} active={false}>
      <KeptFree />
      <Sprite name="mortal" picture={art.gnat}>
        <ClipPlayer usual="float" auto />
      </Sprite>
      <Sprite name="immortal" picture={art.immortal} active={false}>
        <ClipPlayer usual="float" auto />
      </Sprite>
    </node>
    <node y={480}>
      <Sprite name="hand" picture={art.hand} active={false}>
        <MovedBy name="slaps" as="slaps" />
      </Sprite>
    </node>
  </>
);

/**
 * What the signs say before the films are made. The order is that of ACTORS, REACTIONS, FILMS and
 * the sets: index 0 is film_1 and role_1 in each, so a new film needs an entry at the same place
 * in all of them.
 */
const SIGNS = ['木兰从军', '西瓜少爷', '白马王子', '愚公移山', '唐僧取经'];
/**
 * Kept as components, not finished markup, because Films puts each one between its sofa and its
 * outline.
 */
const ACTORS = [Granny, Boy, Father, Grandpa, Monk];
/** Who is to be seen at last, and what the poster says. */
export const FILMS = [
  { name: 'role_1', star: 'hero_1', title: '锅木兰', cast: '奶奶主演 炒锅领衔' },
  { name: 'role_2', star: 'last_2', title: '瓜少爷', cast: '豆豆主演 帽子能吃' },
  { name: 'role_3', star: 'last_3', title: '白马王子', cast: '爸爸饰演 白马' },
  { name: 'role_4', star: 'box', title: '愚公移山', cast: '爷爷饰演 那座山' },
  { name: 'role_5', star: 'hero_5', title: '唐僧取经', cast: '阿强主演 蚊子友情出演' },
] as const;

/** One after the other they take what they have asked for: what each of them does with the first prop, and with the second. */
const flash = (...switched: Reaction): Reaction => [
  { who: 'white', shown: true, to: { opacity: 0 }, seconds: 0.2 },
  { who: 'white', to: { opacity: 255 }, seconds: 0.3 },
  ...switched,
  { who: 'white', to: { opacity: 0 }, seconds: 0.75 },
  { who: 'white', shown: false },
];
/**
 * Every actor has a state_1, so the name of the role goes in front to tell them apart. With
 * role_1, state_1 and state_2 it hides role_1/state_1 and then shows role_1/state_2. Other pieces,
 * such as the spear, have names of their own and need no prefix.
 */
const change = (role: string, from: string, to: string): Reaction => [
  { who: `${role}/${from}`, shown: false },
  { who: `${role}/${to}`, shown: true },
];
/**
 * Indexed like ACTORS, with the first prop's steps before the second's. A step marked meanwhile
 * overlaps those that follow, so its seconds are matched to them: 3 s of fading flesh go with
 * three scoops of 1 s, 2 s of whitening with ten dabs of 0.2 s, and 2 s of blush with the powder
 * clip. Where a whole state is exchanged at the end, flash does it behind full white, so the
 * switch itself is not seen.
 */
const REACTIONS: readonly (readonly [first: Reaction, second: Reaction])[] = [
  [
    [...change('role_1', 'state_1', 'state_2'), { who: 'spear', clip: 'spin', sound: 'lv316_3_swish' }],
    [
      { who: 'hat', shown: true, from: { y: 100 }, seconds: 0.5 },
      { who: 'hero_1', mood: 'furious', clip: 'jelly', sound: 'lv316_3_clang' },
    ],
  ],
  [
    [...change('role_2', 'state_1', 'state_2'), { who: 'flesh', clip: 'jelly' }],
    [
      { who: 'flesh', to: { opacity: 0 }, seconds: 3, meanwhile: true },
      { who: 'scoop', clip: 'scoops', sound: 'lv316_dig' },
      { who: 'hero_2', mood: 'stuffed', meanwhile: true },
      { who: 'scoop', clip: 'scoops', sound: 'lv316_dig' },
      { who: 'scoop', clip: 'scoops', sound: 'lv316_dig' },
      ...flash(...change('role_2', 'state_2', 'state_3'), { who: 'role_2/sofa', shown: false }),
    ],
  ],
  [
    [...change('role_3', 'state_1', 'state_2'), { who: 'hero_3', clip: 'jelly' }],
    [
      { who: 'dust_effect', shown: true, sound: 'lv316_small_thing' },
      { who: 'dust', to: { opacity: 255 }, seconds: 2, meanwhile: true },
      { who: 'sponge', clip: 'dabs' },
      { who: 'dust_effect', shown: false },
      { who: 'hero_3', shown: false },
    ],
  ],
  [
    [
      // Under the paint he breathes in step only if both begin at once.
      { who: 'role_4/state_1', shown: false },
      { who: 'role_4/state_1', shown: true },
      { who: 'role_4/state_2', shown: true, sound: 'lv316_brush' },
      { who: 'brush', clip: 'paints' },
    ],
    flash(
      { who: 'role_4/state_1', shown: false },
      { who: 'role_4/state_2', shown: false },
      { who: 'role_4/sofa', shown: false },
      { who: 'box', shown: true },
    ),
  ],
  [
    [
      { who: 'mosquito', shown: true, sound: 'lv316_3_buzz' },
      { who: 'hand', clip: 'slaps', meanwhile: true },
      { wait: 0.5, sound: 'lv316_slap' },
      // It is quicker than any hand.
      { who: 'mosquito', to: { x: 216, y: 560 }, seconds: 0.2, meanwhile: true },
      ...change('role_5', 'state_1', 'state_2'),
      { wait: 0.3 },
    ],
    [
      { who: 'blush', to: { opacity: 255 }, seconds: 2, meanwhile: true },
      { who: 'puff', clip: 'powders' },
      { who: 'hero_5', mood: 'love', wait: 0.8 },
      { who: 'mortal', shown: false },
      { who: 'immortal', clip: 'popIn', meanwhile: true },
      { who: 'hero_5', mood: 'shocked' },
    ],
  ],
];

/** Where the boards of the studio begin, and where the sofa stands on them. */
const [BOARDS, STAGE] = [-180, -310];

/** Props may land anywhere on it; words only keep clear of the actor. */
const WHOLE_STAGE = [
  { x: -320, y: -20 },
  { x: 320, y: -20 },
  { x: 320, y: 700 },
  { x: -320, y: 700 },
];

/**
 * Builds one page per actor. The names of film and role form the paths that the scene gives to its
 * draggable props, so both must keep their numbering from 1. Sofa, actor and outline are placed
 * relative to the role, 310 below the middle of the page: the outline's -20 to 700 is therefore
 * -330 to 390 on the page. The sofa comes before the actor so that whoever sits is in front of it,
 * and its name lets a reaction take it away.
 */
export const Films = (): Markup =>
  ACTORS.map((Actor, i) => (
    <node name={`film_${i + 1}`} width={720} height={1280}>
      <Sprite picture={sets[i] ?? null} y={BOARDS} />
      <Sprite picture={art.sign} x={-130} y={430} scale={0.94}>
        <Label text={SIGNS[i] ?? ''} size={52} />
      </Sprite>
      <node name={`role_${i + 1}`} y={STAGE}>
        <LevelTargetItem turns={REACTIONS[i] ?? []} />
        <Thing name="sofa" of="sofa" tone="red" scale={1.7} />
        <Actor />
        <Outline corners={WHOLE_STAGE} />
        <node name="rect" y={300} width={420} height={560} />
      </node>
    </node>
  ));

/**
 * One prop in the tray at the bottom.
 */
interface Piece {
  /**
   * Becomes the node's name in the scene.
   */
  readonly name: string;
  /**
   * The caption under the slot.
   */
  readonly title: string;
  /**
   * Counts from 1 like the role nodes, so users of an array take one off.
   */
  readonly role: number;
  /**
   * Drawn small enough for the slot; the prop at work on the stage is a separate picture inside
   * the actor.
   */
  readonly picture: Markup;
}
/**
 * The first prop for each role, every role exactly once. The order is that of the slots from left
 * to right and differs from the order of the films, so position gives nothing away; the role
 * number alone decides who takes it.
 */
export const UPPER: readonly Piece[] = [
  { name: 'melon', title: '西瓜', role: 2, picture: <Thing of="watermelon" look="halved" y={-30} scale={0.62} /> },
  { name: 'pole', title: '晾衣杆', role: 1, picture: <Sprite picture={art.polePiece} y={-4} scale={0.48} /> },
  { name: 'paint', title: '灰漆', role: 4, picture: <Sprite picture={art.paint} y={-30} scale={0.66} /> },
  { name: 'gnat', title: '蚊子', role: 5, picture: <Prop of="mosquito" size={76} isCentred y={6} /> },
  { name: 'mop', title: '拖把', role: 3, picture: <Thing of="mop" y={-32} scale={0.42} /> },
];
/**
 * The second prop for each role, again every role once, in yet another order. Row gives this list
 * a lower count than UPPER, and that is what makes a piece from here wait until the first one has
 * been taken.
 */
export const LOWER: readonly Piece[] = [
  { name: 'flour', title: '面粉', role: 3, picture: <Sprite picture={art.flourBag} y={8} scale={0.56} /> },
  { name: 'carton', title: '纸箱', role: 4, picture: <Thing of="carton" look="empty" y={-28} scale={0.66} /> },
  { name: 'spoon', title: '勺子', role: 2, picture: <Sprite picture={art.spoon} x={-14} y={-22} scale={0.42} /> },
  { name: 'wok', title: '炒锅', role: 1, picture: <Thing of="wok" look="empty" x={-6} y={-28} scale={0.6} /> },
  { name: 'rouge', title: '胭脂', role: 5, picture: <Thing of="cosmetics" look="powder" y={-28} scale={0.66} /> },
];
