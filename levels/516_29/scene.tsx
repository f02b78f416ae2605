/*
 * Builds the level's whole scene as one constant tree of markup, which the level controller inside
 * it can then work on. One list of tenants feeds both the entrance and the cards, so the two show
 * the same people under the same plates. The visitor at the door is a single figure whose guises
 * change its mood, pose and props by name. Whatever belongs to a later moment is already in the
 * tree but inactive, and stays unseen until it is switched on.
 */
import { Figure, Worn } from 'art/components';
import { ClipPlayer, clip, Sprite } from 'engine';
import { Choices } from 'kits/choice/Choices';
import { Cards, Entrance } from 'kits/dress/Entrance';
import { Guises } from 'kits/story/Guises';
import { LevelRoot } from 'kits/story/LevelRoot';
import { lv516_29_LevelCtrl as LevelCtrl } from './controller';
import { Clerk, Ghostly, looks, Tired } from './costumes';
import { Dormitory } from './dormitory';
import * as art from './drawings';
import { Endings, Notice } from './pictures';

/**
 * Entrance and Cards both read this list, so a change to a plate, title or picture shows in both
 * places. A picture may be any markup: 103 needs a fragment because a loose sprite stands beside
 * its figure, and 104 has no figure at all.
 */
const rooms = [
  {
    plate: '101',
    title: '阿飘　人类',
    picture: (
      <Figure who="ghost" mood="happy" scale={1.1} light="day">
        <Ghostly shown />
      </Figure>
    ),
  },
  {
    plate: '102',
    title: '僵僵　人类',
    picture: (
      <Figure who="zombie" look={looks.clerk} mood="happy" pose="proud" scale={0.9} light="day">
        <Clerk shown />
      </Figure>
    ),
  },
  {
    plate: '103',
    title: '阿强　人类',
    picture: (
      <>
        <Figure who="charmer" look={looks.tired} mood="sleepy" scale={0.9} light="day">
          <Tired />
        </Figure>
        <Sprite picture={art.human} x={110} y={60} />
      </>
    ),
  },
  { plate: '104', title: '毛毛　人类', picture: <Sprite picture={art.groomed} y={40} scale={1.4} /> },
];

/**
 * Ends at the angle where it began, 6, so the loop has no jump. Under the node gy the sprite has
 * its own angle of 22 as well, so that tail swings between 28 and 10.
 */
const wags = clip({ angle: { 0: 6, 0.4: [-12, 'sineInOut'], 0.8: [6, 'sineInOut'] } }, { loops: true });

/**
 * Order in the tree is order of drawing: the tail gy comes before role1 and so hangs behind the
 * visitor. The fox guise needs two things the others don't: hold null takes the clipboard away,
 * and shows brings out the ears, which are inactive otherwise.
 */
export const scene = (
  <LevelRoot name="516_lv_29" panel="516_29">
    <LevelCtrl />
    <Dormitory />
    <Entrance x={-70} tone="walnut" frame="wood" light="evening" rooms={rooms}>
      <node name="gy" x={-120} y={130} active={false}>
        <ClipPlayer clips={{ wags }} auto />
        <Sprite picture={art.foxTail} scale={1.16} angle={22} />
      </node>
      <Figure name="role1" who="neighbour" look={looks.inspector} hold="clipboard" x={-140} y={6} scale={1.3} light="day">
        <Guises
          of={{
            knocks: { move: 'strike', mood: 'angry' },
            waits: { mood: 'bored' },
            passes: { mood: 'smug' },
            rejects: { mood: 'furious', pose: 'point' },
            leaves: { facing: 'left', move: 'walk' },
            fox: { mood: 'shy', pose: 'hush', hold: null, shows: ['ears'] },
          }}
        />
        <Sprite name="ears" picture={art.foxEars} active={false}>
          <Worn on="face" />
        </Sprite>
      </Figure>
    </Entrance>
    <Sprite name="tip" picture={art.tip} x={-196} y={-142} active={false}>
      <ClipPlayer usual="sway" auto />
    </Sprite>
    <Sprite name="wagging" picture={art.foxTail} x={-160} y={-110} scale={1.16} active={false}>
      <ClipPlayer clips={{ wags }} auto />
    </Sprite>
    <Sprite name="cross" picture={art.rejected} x={165} y={-210} scale={1.3} active={false} />
    <Choices name="btns" y={-400} of={2} />
    <Cards rooms={rooms} />
    <Endings />
    <Notice />
  </LevelRoot>
);
