/*
 * Turns SQUAD into eight nodes on two rows, with the things behind a father, his figure and the
 * things before him stacked in that order. The controller switches the back_ and odd_ nodes on for
 * his own command and picks one of the guises by name: 0 to 5 for the drill, odd for his mistake.
 */
import { Figure, Thing } from 'art/components';
import { type Markup, Sprite } from 'engine';
import { SpotCom } from 'kits/find/entities';
import { Guises } from 'kits/story/Guises';
import * as art from './drawings';
import { DRILL, SQUAD } from './squad';

/**
 * Boxes and things shrink along with him: a box 250 wide becomes 145 and fits the spacing of 170.
 */
const SIZE = 0.58;

/** What makes somebody the odd one out: large, and in front of him or behind. */
const BEHIND: Readonly<Record<string, Markup>> = {
  boss: <Thing name="chair" of="officeChair" look="boss" scale={2.5} y={-20} />,
  curls: <Sprite name="bed" picture={art.pillow} x={-130} y={26} scale={1.3} />,
};
/**
 * The keys are names from SQUAD. Whoever has no entry, like zombie, errs by his pose alone.
 */
const BEFORE: Readonly<Record<string, Markup>> = {
  father: <Thing name="stars" of="dizzy" scale={1.5} y={400} />,
  charmer: (
    <Sprite name="selfie" picture={art.stick} x={60} y={230} scale={1.3}>
      <Sprite picture={art.flash} x={64} y={150} scale={0.8} />
    </Sprite>
  ),
  guard: <Sprite name="flag" picture={art.flag} x={-70} y={300} scale={1.2} />,
  tall: <Thing name="horse" of="rockingHorse" scale={2} />,
  glasses: <Sprite name="paper" picture={art.roll} x={-120} y={330} scale={1.3} />,
  curls: <Sprite name="dream" picture={art.zzz} x={-70} y={150} />,
};

/** He stands on his line, and his mistake waits for its command. */
const Recruit = ({ no }: { no: number }) => {
  // The anchors keep the box's origin at his own. For curls, -240 to 125 gives a width of 365 and
  // an anchorX of 240 / 365, about 0.66.
  const father = SQUAD[no];
  if (!father) return null;
  const { name, who, look = {}, odd } = father;
  const [left, lower, right, upper] = odd.box;
  const [width, height] = [right - left, upper - lower];
  return (
    <node name={`recruit${no}`} x={-255 + (no % 4) * 170} y={no < 4 ? -240 : -12} scale={SIZE}>
      <node name={`back_${odd.id}`} active={false}>
        {BEHIND[name] ?? null}
      </node>
      <Figure name={name} who={who} look={look} hold={{ both: 'teddy-bear' }} listens={false}>
        <Guises of={{ ...Object.fromEntries(DRILL.map((guise, k) => [`${k}`, guise])), odd: odd.is }} />
      </Figure>
      <node name={`odd_${odd.id}`} {...{ width, height }} anchorX={-left / width} anchorY={-lower / height} active={false}>
        <SpotCom />
        {BEFORE[name] ?? null}
      </node>
    </node>
  );
};
/**
 * The upper row comes first, so that the lower one is drawn over it.
 */
export const Squad = (): Markup => [4, 5, 6, 7, 0, 1, 2, 3].map((no) => <Recruit no={no} />);
