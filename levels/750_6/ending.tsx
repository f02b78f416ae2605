/*
 * Ends the level in one of two scenes, each a tree that starts inactive, with a reaction that
 * reaches its nodes by name. These names are the only tie between the two, so a node renamed in
 * Won or Lost must be renamed in won or lost as well. The winning side changes its picture under
 * cover of darkness; the losing side lets three hearts appear one after another.
 */
import { Figure, Prop, Room, Thing } from 'art/components';
import { Worn } from 'art/components/Worn';
import { ClipPlayer, Sprite } from 'engine';
import type { Reaction } from 'kits/story/cues';
import { PanelBar } from 'panel/TimeHintPanel';
import { candlelight, eyes, glimmer, night, playground, RIVAL, stage, starring } from './drawings';
import { lines } from './lines';
import { Pile } from './trolley';

/**
 * Who, x and y. The sign of x turns them to the middle: the guard at -290 faces right, the boy at
 * 150 faces left.
 */
const AUDIENCE = [
  ['guard', -290, -470],
  ['girl', -150, -600],
  ['boy', 150, -600],
] as const;
/**
 * The node names that Won gives: rival, fan-guard, fan-girl and fan-boy. Both the shock and the
 * lights in won run over this list, so whoever is added to AUDIENCE joins in both.
 */
const FANS = ['rival', ...AUDIENCE.map(([who]) => `fan-${who}`)];

/**
 * Inactive until won shows it by a path such as fan-girl/light, which works because it is a child
 * of each figure.
 */
const Light = () => (
  <Sprite name="light" picture={candlelight} active={false} y={20}>
    <Worn on="thingR" />
  </Sprite>
);

/** The light goes out, and a whole audience sees who is afraid of whom. */
export const won: Reaction = [
  { who: 'star', does: 'jump', wait: 0.4 },
  ...FANS.map((who) => ({ who, mood: 'shocked', pose: 'cheer', meanwhile: true }) as const),
  { wait: 1 },
  { who: 'night', clip: 'fadeIn', seconds: 0.1, sound: 'lv306_12_16' },
  { who: 'eyes', clip: 'popIn', meanwhile: true },
  { who: 'eyes', says: lines.dark },
  { who: 'star', mood: 'scared', pose: 'fidget', clip: 'tremble', meanwhile: true },
  ...['dusk', 'glimmer'].map((who) => ({ who, shown: true, meanwhile: true })),
  ...FANS.flatMap((who) => [{ who, mood: 'love', pose: 'wave', meanwhile: true } as const, { who: `${who}/light`, shown: true, meanwhile: true }]),
  { who: 'eyes', shown: false, meanwhile: true },
  { who: 'night', clip: 'fadeOut' },
];

/**
 * The numbers are the indexes of HEARTS plus one; a fourth place there needs a 4 here, or its
 * heart stays hidden.
 */
export const lost: Reaction = [
  { wait: 1 },
  { who: 'bunny', says: lines.ears },
  ...[1, 2, 3].map((i) => ({ who: `heart${i}`, clip: 'popIn', wait: 0.2 })),
  { wait: 1 },
];

/**
 * Later nodes lie over earlier ones, and the blackout depends on it. At opacity 240 of 255, about
 * 94 percent, night covers everybody, while eyes comes after it and stays visible. Behind that
 * cover dusk, at 195 or about 76 percent, and the lights are switched on, so they are already
 * there when night fades out.
 */
export const Won = () => (
  <node name="winScene" active={false}>
    <Sprite picture={stage} />
    <PanelBar />
    <node x={-214} y={-160} scale={0.9}>
      <Pile />
    </node>
    <Sprite name="dusk" picture={night} active={false} opacity={195} />
    {/* One light stays on for him. */}
    <Sprite name="sign" picture={starring} y={440} />
    <node x={40} y={-250}>
      <ClipPlayer usual="float" auto />
      <Sprite name="glimmer" picture={glimmer} active={false} y={170}>
        <ClipPlayer usual="pulse" auto />
      </Sprite>
      <Figure name="star" who="ghost" pose="haunt" mood="smug" shadow={false} scale={1.3} />
    </node>
    <Figure name="rival" who="heroine" look={RIVAL} facing="left" x={276} y={-440} scale={0.9}>
      <Light />
    </Figure>
    {AUDIENCE.map(([who, x, y]) => (
      <Figure name={`fan-${who}`} who={who} mood="laughing" pose="cheer" facing={x < 0 ? 'right' : 'left'} x={x} y={y} scale={0.86}>
        <Light />
      </Figure>
    ))}
    <Sprite name="night" picture={night} active={false} opacity={240} />
    <Sprite name="eyes" picture={eyes} active={false} x={40} y={-10} />
    <node name="poster" y={20} width={700} height={1200} />
  </node>
);

/**
 * Sorted from the highest y to the lowest, so that whoever stands nearer is drawn over those
 * behind.
 */
const KIDS = [
  ['girl', {}, -250, -330],
  ['boy', { hair: 'curly', hairColour: 'brown', outfit: 'striped' }, 150, -350],
  ['girl', { hair: 'braids', hairColour: 'ginger', outfit: 'lively' }, -130, -410],
  ['boy', {}, 256, -420],
  ['boy', { hair: 'crew', outfit: 'hoodie' }, -236, -500],
  ['girl', { hair: 'bob', hairColour: 'black', outfit: 'tshirt' }, 130, -510],
] as const;

/** Where neither his ears nor heads hide them. */
const HEARTS = [
  [-150, 200],
  [-236, 40],
  [-16, -450],
] as const;

/**
 * The rider is a child of the bunny, so their scales multiply: 1.6 by 0.38 is about 0.61.
 */
export const Lost = () => (
  <node name="failScene" active={false}>
    <Room wall="wallpaper" floor="tiles" light="day">
      <Sprite picture={playground} y={430} scale={1.5} />
      {[-270, 250].map((x, i) => (
        <Thing of="partyBalloon" look="bunch" tone={i ? 'teal' : 'yellow'} x={x} y={240} scale={1.1} />
      ))}
      <Figure name="autographs" who="heroine" look={RIVAL} pose="offer" hold={{ both: 'pen' }} facing="left" x={262} y={-170} scale={0.8} />
      <Figure
        name="bunny"
        who="ghost"
        look={{ outfit: 'romper', hat: 'rabbit', dyes: { main: 'pink', legs: 'pink' } }}
        mood="sad"
        y={-270}
        scale={1.6}
      >
        {/* Up there he has both ears to hold on to. */}
        <node x={4} y={74} scale={0.38}>
          <Worn on="fringe" />
          <Figure name="rider" who="boy" look={{ outfit: 'tshirt' }} mood="laughing" pose="cheer" shadow={false} />
        </node>
      </Figure>
      {KIDS.map(([who, look, x, y]) => (
        <Figure who={who} look={look} mood="love" pose="cuddle" facing={x > 0 ? 'left' : 'right'} x={x} y={y} scale={0.9} />
      ))}
      {HEARTS.map(([x, y], i) => (
        <Prop name={`heart${i + 1}`} of="red-heart" isCentred size={90} active={false} {...{ x, y }}>
          <ClipPlayer usual="pulse" auto />
        </Prop>
      ))}
    </Room>
    <PanelBar />
  </node>
);
