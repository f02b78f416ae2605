/*
 * Lays out the level as one tree of named nodes: a planet with fur, stripes and a face, a shelf of
 * cards to drag onto it, a meter, and panels and effects that mostly start inactive. Pictures come
 * from `ui` and `cat`; behaviour comes from the components placed among the nodes. These find
 * their partners through names and paths given as strings, so renaming a node means changing each
 * string that points to it. The cards and the houses under `temp` are both mapped from `itemData`,
 * which keeps the two sets in step.
 */
import { Figure, Prop } from 'art/components';
import { CaptionButton } from 'art/components/ui/CaptionButton';
import { colour } from 'art/components/ui/caption';
import { PopupPanel } from 'art/components/ui/PopupPanel';
import { ROLE, TONES } from 'art/palette';
import { ClipPlayer, clip, Label, type Markup, ProgressBar, Shape, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { Outline } from 'kits/drag/hits';
import { LevelRoot } from 'kits/story/LevelRoot';
import { Noise } from 'kits/story/Noise';
import { itemData, plants } from './buildings';
import { cloud_sp, fur, globesp, stripes } from './cat';
import { lv526_LevelCtrl as LevelCtrl } from './controller';
import { After } from './ending';
import { Meter } from './Meter';
import { Offers } from './Offers';
import { House, Planet } from './Planet';
import { lv526_people as Walks, walkers } from './people';
import * as art from './ui';

/**
 * Thirty plants at radius 201 stand about 42 apart (2π · 201 / 30), just under a slot's width of
 * 43, so they close the ring without a gap. Another count needs another width.
 */
const SLOTS = 30;
/**
 * Sets one plant upright on the rim: the node is turned by the same angle that places it. For i =
 * 0 the angle is 12, giving x ≈ -42 and y ≈ 197; i = 14 gives 180, the bottom, and i = 29 gives
 * 360, the top. Stepping through `plants` by three keeps equal pictures apart, and even slots are
 * a quarter larger. An empty list yields no picture instead of an error.
 */
const Slot = ({ i }: { i: number }): Markup => {
  const angle = ((i + 1) * 360) / SLOTS;
  const turn = (angle * Math.PI) / 180;
  return (
    <node x={-201 * Math.sin(turn)} y={201 * Math.cos(turn)} angle={angle} width={43} height={104} anchorY={0.08}>
      <Sprite name="plant" picture={plants[(i * 3) % plants.length] ?? null} scale={i % 2 ? 1 : 1.25} />
    </node>
  );
};
/**
 * Ends at the height it starts from, so the loop closes without a jerk.
 */
const hops = clip({ y: { 0.16: [5, 'quadOut'], 0.32: [0, 'quadIn'] } }, { onTop: true, loops: true });
/**
 * Both tracks come back to rest at 0.26, angle 0 and scale 1, so the face is left straight however
 * often this is played.
 */
const flicks = clip({ angle: { 0.06: 2.5, 0.16: -2, 0.26: 0 }, scale: { 0.08: 1.03, 0.26: 1 } }, { onTop: true });

/** As far out as the tallest roofs, and not down to the buildings that are still to come, over which her dream turns. */
const ROOFS = Array.from({ length: 24 }, (_, i) => ({ x: 365 * Math.cos((i * Math.PI) / 12), y: 365 * Math.sin((i * Math.PI) / 12) }));

/**
 * The order of the children is the order of drawing: clouds first, then plants and walkers, then
 * fur, stripes and face over whatever reaches inwards. Walkers start inactive, and each is told
 * its index. `Walks` sits on the outer node and the hop on the sprite inside, so that the two
 * movements add up instead of overwriting each other.
 */
const Cat = (): Markup => (
  <node name="planet" y={30}>
    <Planet turning="./globe" stripes="./stripes" cloudlayer="./cloudlayer" rects="./globe/rects" />
    <Outline corners={ROOFS} />
    <Sprite name="cloudlayer" picture={cloud_sp[0] ?? null} />
    <node name="globe">
      <node name="rects">
        {Array.from({ length: SLOTS }, (_, i) => (
          <Slot i={i} />
        ))}
      </node>
      <node name="peoplelayer">
        {walkers.map((picture, i) => (
          <node active={false}>
            <Walks radian={i} />
            <Sprite picture={picture}>
              <ClipPlayer clips={{ hops }} auto />
            </Sprite>
          </node>
        ))}
      </node>
    </node>
    <Sprite name="fur" picture={fur} />
    <Sprite name="stripes" picture={stripes} />
    <Sprite name="face" picture={globesp[0] ?? null}>
      <ClipPlayer clips={{ flicks }} />
    </Sprite>
  </node>
);

/**
 * Cards in the row, then its height. The 5 has to agree with the `k < 5` in `Offer`, which splits
 * the cards between the rows.
 */
const ROWS = [
  [5, -388],
  [4, -512],
] as const;
/**
 * Builds the card of building k. Rows are centred on 0: k = 0 lands at (0 - 2) · 137 = -274, and k
 * = 5, first of four, at (0 - 1.5) · 137 = -205.5. The building shrinks or grows to fit 96 by 92,
 * so one of 192 by 92 gets scale min(0.5, 1) = 0.5, and its sign is lowered to 2 - 46 · 0.5 = -21
 * to centre it on height 2. `black` and `shipin` follow the sign because they have to cover it.
 */
const Offer = ({ k }: { k: number }): Markup => {
  const building = itemData[k];
  if (!building) return null;
  const [row, column] = k < 5 ? [0, k] : [1, k - 5];
  const [many, y] = ROWS[row] ?? [0, 0];
  const { frame } = building.art;
  const [w, h] = building.room ?? [frame.w, frame.h];
  const scale = Math.min(96 / w, 92 / h);
  return (
    <Sprite name={`btn_${building.name}`} picture={art.card} x={(column - (many - 1) / 2) * 137} y={y}>
      <Draggable onto={['planet']} shownAs={`temp/${building.name}`} isCentred above={24} after="back" grows={1.1} liftSound="" hitSound="" />
      <node name="sign" y={2 - (h / 2) * scale} scale={scale}>
        <House {...building} />
      </node>
      <Sprite name="black" picture={art.locked} />
      <Sprite name="shipin" picture={art.video} x={50} y={46} />
      <Prop name="heart" of="red-heart" size={34} isCentred x={46} y={42} active={false}>
        <ClipPlayer usual="pulse" auto />
      </Prop>
    </Sprite>
  );
};

/**
 * Later children lie over earlier ones, which is why the background comes first and the end panel
 * last. `track` and `bar` share one height so that the filled tail lies exactly in its groove.
 * `temp` stays inactive: its houses are there for the cards' `shownAs` paths.
 */
export const scene = (
  <LevelRoot name="526_lv_1">
    <LevelCtrl music="lv526_bgm" planet="planet" offers="itembtns" meter="degreeLvUI" />
    <Shape name="bg" width={728} height={1800} color={colour('#c4effa')} />
    <Sprite picture={art.stars} />
    <Cat />
    <Sprite picture={art.shelf} y={-440} />
    <Figure name="boss" who="boss" look={{ hat: 'helmet' }} mood="happy" pose="point" x={-286} y={-318} scale={0.52} light="day" />
    <node name="itembtns">
      <Offers planet="planet" />
      {itemData.map((_, k) => (
        <Offer k={k} />
      ))}
    </node>
    <node name="temp" active={false}>
      {itemData.map((building) => (
        <House {...building} />
      ))}
    </node>
    <Sprite name="track" picture={art.track} y={392} />
    <node name="bar" y={392}>
      <ProgressBar bar="./tail" />
      <Sprite name="tail" picture={art.tail} kind="filled" />
    </node>
    <Sprite name="degreeLvUI" picture={art.pill} x={-110} y={446}>
      <Meter bar="bar" num="./num" hintlabel="hintlabel" />
      <Label text="污染度" size={28} color={colour(ROLE.soft)} x={-74} />
      <Label name="num" text="0" size={34} color={colour(ROLE.ink)} x={48} />
    </Sprite>
    <Label
      name="gudiehint"
      text="拖一栋，放到她身上"
      y={324}
      size={42}
      color={0xffffff}
      outline={colour(TONES.violet.deep)}
      outlineWidth={10}
      active={false}
    />
    <node name="hintlabel" y={200} active={false}>
      <Label name="lbl" text="" size={50} color={0xffffff} outline={colour(TONES.red.dark)} outlineWidth={10} />
    </node>
    <node name="hintpanel" y={-430} active={false} width={720} height={300}>
      <PopupPanel name="panel" w={660} h={290}>
        <Label name="lbl" text="" size={38} color={colour(ROLE.ink)} y={58} />
        <CaptionButton name="ok" caption="再盖一栋" y={-58} w={300} h={92} />
      </PopupPanel>
    </node>
    <Sprite name="sp_anim" picture={art.sneeze} y={30} active={false} />
    <Noise name="purr" text="呼噜呼噜" tone="pink" size={72} y={-120} />
    <node name="fallen" x={0} y={900} active={false}>
      <Sprite name="chute" picture={art.parachute} y={190} />
      <Figure name="dweller" who="boss" look={{ hat: 'helmet' }} mood="scared" pose="hang" scale={0.5} shadow={false} light="day" />
    </node>
    <After />
    <node name="GameEndpanel" y={-420} active={false} width={720} height={360}>
      <PopupPanel name="panel" title=" " w={670} h={330}>
        <node name="portrait" x={-204} y={-6} scale={0.9}>
          <Sprite name="boom" picture={art.flea} />
          <Sprite name="calm" picture={art.idler} />
        </node>
        <CaptionButton name="restart_btn" caption="再来一次" tone="violet" x={90} y={44} w={330} h={92} />
        <CaptionButton name="next_btn" caption="不了不了" x={90} y={-62} w={330} h={92} />
      </PopupPanel>
    </node>
  </LevelRoot>
);
