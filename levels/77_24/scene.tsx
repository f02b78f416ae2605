/*
 * Puts the level together: a concert hall 2160 wide to pan through, with the counter, the help
 * button and the hidden ending outside it, so that these don't belong to the hall's own contents.
 * Inside the hall the order runs from the back wall over real players and suppers to the stand,
 * the case and the house. Names tie the parts together: "zi" joins FindSystems to the panorama,
 * and "plan" joins it to the counter.
 */
import { Figure, Thing } from 'art/components';
import { CaptionButton } from 'art/components/ui/CaptionButton';
import { CounterPill } from 'art/components/ui/pills';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import { FindSystems } from 'kits/find/FindSystems';
import { Panorama } from 'kits/find/Panorama';
import { LevelRoot } from 'kits/story/LevelRoot';
import { LC_77_24 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Supper } from './ending';
import { Players, Suppers } from './orchestra';

/**
 * Ten bays from -2 to 7 times the bay's width, so two of them lie left of the hall's zero.
 */
const BAYS = Array.from({ length: 10 }, (_, i) => (i - 2) * art.BAY);

/**
 * Listed before the musicians. The sign and the podium share x 1080 with baton_1, so moving the
 * conductor means moving them too.
 */
const Things = (): Markup => [
  <Sprite name="ban" picture={art.ban} x={1080} y={424} />,
  <Thing name="chandelier" of="chandelier" x={690} y={520} />,
  <Sprite picture={art.podium} x={1080} y={-250} />,
];
/**
 * Things with two states hold both pictures at once, the second inactive: notes and menu, shut and
 * open case.
 */
const Front = (): Markup => [
  // It falls past whoever plays below.
  <Sprite name="crystal" picture={art.crystal} x={690} y={350} scale={1.8} active={false} />,
  <Sprite picture={art.stand} x={960} y={-290} />,
  <node name="score" x={960} y={-156} width={108} height={110}>
    <Sprite name="notes" picture={art.sheet} />
    <Sprite name="menu" picture={art.menu} active={false} />
  </node>,
  <node name="case" x={1660} y={-280} width={150} height={290} anchorY={0}>
    <Sprite name="shut" picture={art.shutCase} />
    <Sprite name="open" picture={art.openCase} active={false} />
  </node>,
];

/**
 * The hall is shifted by -360, so the x values of the musicians, 70 to 2080, are counted from its
 * own left side. The "0/10" must agree with the number of entries in SUPPERS.
 */
export const scene = (
  <LevelRoot name="77_lv_24">
    <LevelCtrl music="lv77_24_gala" />
    <FindSystems scene="zi" count="plan" />
    <Panorama name="zi" w={2160} starts={720} isFree>
      <node name="hall" x={-360} y={-30}>
        {BAYS.map((x) => (
          <Sprite picture={art.pipes} x={x} />
        ))}
        {BAYS.map((x) => (
          <Sprite picture={art.tiers} x={x} />
        ))}
        <Things />
        <Players />
        <Suppers />
        <Front />
        {BAYS.map((x, i) => (
          <Sprite picture={art.house[i % 3]} x={x} />
        ))}
        <node name="guest" x={1020} y={-800} width={120} height={380} anchorY={0}>
          <Sprite name="back" picture={art.guestBack} />
          <Sprite name="front" picture={art.guestFront} active={false} />
        </node>
      </node>
    </Panorama>
    <Figure name="nose" who="neighbour" look={{ outfit: 'dress', dyes: { main: 'wine' } }} view="side" facing="left" x={236} y={-770} scale={0.96}>
      <ClipPlayer usual="sway" auto />
    </Figure>
    <Sprite picture={art.seats} />
    <CounterPill name="plan" icon="fork-and-knife-with-plate" text="0/10" x={-240} y={-580} />
    <CaptionButton name="help" caption="请王姐闻闻" tone="green" badge="video" w={230} h={72} x={216} y={-580} />
    <Supper />
  </LevelRoot>
);
