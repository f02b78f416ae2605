/*
 * Lays out the booth and the water park behind it as one tree of nodes. The order in the tree is
 * the order of painting: the view comes first, then the frame and counter that hide its edges,
 * then the things on the counter, the seller, the buttons and popups, and last the ending. What
 * has to wait starts inactive or at scale 0. The controller is mounted at the top.
 */
import { Figure, Room, Thing } from 'art/components';
import { Choice } from 'art/components/ui/Choice';
import { ClipPlayer, clip, Label, type Markup, Mask, Sprite } from 'engine';
import { StandsOut } from 'kits/drag/StandsOut';
import { Guises } from 'kits/story/Guises';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt } from 'kits/story/Speech';
import { LevelCtrl_327_59 as LevelCtrl } from './controller';
import { disguises, guises } from './disguises';
import * as art from './drawings';
import { HighAndDry } from './ending';

/**
 * An oval flight: to the right and back in 1.6 seconds, off its line one way going and the other
 * way returning. The bee is drawn facing right, so scaleX turns to -1 for the way back. The keys
 * at 0.79 and 0.8 squeeze that turn into a hundredth of a second; without the first one the bee
 * would slowly shrink flat and widen again.
 */
const circles = clip(
  {
    x: { 0: -120, 0.8: [120, 'sineInOut'], 1.6: [-120, 'sineInOut'] },
    y: { 0.4: [30, 'sineInOut'], 1.2: [-20, 'sineInOut'], 1.6: 0 },
    scaleX: { 0: 1, 0.79: 1, 0.8: -1, 1.59: -1 },
  },
  { onTop: true, loops: true },
);

/**
 * One visitor with both of his shapes: the disguised figure, and the exposed creature without and
 * with a raincoat. Visitor 0 stands at the window from the start; the others wait at -520, beyond
 * the left edge of the view at -320. The snowman is the broadest and is shown at 0.86. Children
 * come after the shapes inside role, so they lie in front and move along with it.
 */
const Visitor = ({ who, children }: { who: number; children?: Markup }): Markup => (
  <node name={`${who}`} x={who ? -520 : -90} y={-330}>
    <node name="role">
      {/* Sugar is sold on a stick, and no coat hides that. */}
      {who === 2 && <Sprite picture={art.stick} x={20} y={200} />}
      <Figure name="disguised" who={disguises[who] ?? 'boss'} scale={1.24}>
        <Guises of={guises[who] ?? {}} />
      </Figure>
      <node name="exposed" y={110} active={false}>
        <Sprite name="caught" picture={art.bare[who] ?? null} scale={who === 3 ? 0.86 : 1} />
        <Sprite name="lock" picture={art.coated[who] ?? null} scale={who === 3 ? 0.86 : 1} active={false} />
      </node>
      {children}
      <node name="rect" y={320} width={280} height={420} />
    </node>
  </node>
);

/**
 * Names that are numbers carry meaning: the small figures on the bench, the remains and the
 * visitors are all named by the creature's index, the buttons by the place of their option. The
 * four on the bench sit at -66, -22, 22 and 66, while all remains share one spot. The buttons
 * stand 92 apart, from -252 to -436.
 */
export const scene = (
  <LevelRoot name="327_lv_59" panel="327_59" shelf={false}>
    <LevelCtrl />
    <Room wall="stripes" floor="tiles" light="day" />
    <node name="outside" y={170} width={640} height={500}>
      <Mask />
      <Sprite picture={art.park} />
      <Sprite picture={art.rule} x={-226} y={52} scale={0.86} />
      <node name="bench" x={196} y={-30}>
        <Sprite picture={art.bench} />
        {art.coated.map((picture, i) => (
          <Sprite name={`${i}`} picture={picture} x={-66 + i * 44} y={-6} scale={0.21} active={false} />
        ))}
      </node>
      <node name="left" y={-130} scale={1.5}>
        {art.left.map((picture, i) => (
          <Sprite name={`${i}`} picture={picture} active={false} />
        ))}
      </node>
      <node name="roles">
        <Visitor who={0} />
        <Visitor who={1} />
        <Visitor who={2}>
          <Sprite name="bee" picture={art.bees} y={500}>
            <ClipPlayer clips={{ circles }} auto />
          </Sprite>
          <Sprite name="bite" picture={art.ant} x={80} y={330} active={false} />
        </Visitor>
        <Visitor who={3}>
          <Sprite name="wrapped" picture={art.wrapped} y={44} active={false} />
        </Visitor>
      </node>
      <Figure name="security" who="guard" x={-520} y={-330} scale={1.2}>
        {/* Beside him, they would be those of whom he leads away. */}
        <BubbleAt place="warning" firm />
      </Figure>
      <Thing name="smoke" of="smoke" look="big" y={20} scale={2.6} active={false} />
    </node>
    <Sprite picture={art.frame} y={170} />
    <Sprite picture={art.counter} y={-90} />
    <Thing name="computer" of="computer" look="off" x={-235} y={-112} scale={1.1}>
      <node name="card" y={104} scale={0.24} />
      {/* A tap while the next one still walks in counts, too. */}
      <StandsOut />
    </Thing>
    <node name="drawer" x={235} y={-156} width={190} height={84}>
      <Sprite name="shut" picture={art.drawer.shut} />
      <Sprite name="open" picture={art.drawer.open} active={false} />
    </node>
    <Sprite name="ant" picture={art.ant} x={235} y={-146} active={false} />
    <Sprite name="curtain" picture={art.curtain} x={308} y={130} />
    {/* Her usual cardigan has the colour of the counter: her hands would hang in the air. */}
    <Figure name="seller" who="neighbour" look={{ dyes: { main: 'yellow' } }} view="back" x={50} y={-470} scale={1.1} shadow={false}>
      <Guises
        of={{ smirks: { view: 'front', mood: 'smug' }, doubts: { view: 'front', mood: 'puzzled' }, gasps: { view: 'front', mood: 'shocked' } }}
      />
    </Figure>
    <Sprite picture={art.chair} x={50} y={-330} />
    <node name="btns" active={false}>
      {[0, 1, 2].map((i) => (
        <Choice name={`${i}`} letter="" size={42} w={600} scale={0.86} y={-252 - i * 92} tone={(['yellow', 'blue', 'green'] as const)[i] ?? 'blue'}>
          <ClipPlayer usual="popIn" auto />
          <node name="end" x={262} />
        </Choice>
      ))}
    </node>
    <node name="popup" y={160} width={580} height={440} scale={0}>
      <node name="card" />
    </node>
    <node name="guide" x={-66} y={-566} active={false}>
      <Sprite picture={art.plate} />
      <Label name="label" text="" size={31} color={0xffffff} />
    </node>
    <node name="warning" x={-130} y={285} />
    <HighAndDry />
  </LevelRoot>
);
