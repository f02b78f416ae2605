import { CounterPill } from 'art/components/ui/pills';
import type { MoodName } from 'art/figure';
import { game } from 'engine';
import { feelOn } from 'kits/drag/nearby';
import type { Line } from 'kits/story/lines';
import type { guanqia_lv610 } from './controller';
import { COUNTER, lines } from './lines';

const POCKET = { x: 0, y: -560, scale: 0.4 };
/** On the snow before the tent, and large: in there nobody could make out what the words speak of. */
const SHOWN = { x: -64, y: -200, scale: 1.6 };
interface Clue {
  says: Line;
  /** What the boy makes of it. */
  mood: MoodName;
  /** He puts it in his pocket. */
  isTaken?: boolean;
}
const CLUES: Readonly<Record<string, Clue>> = {
  xueji: { says: lines.oil, mood: 'love' },
  jiaoyin: { says: lines.print, mood: 'shocked' },
  erduo: { says: lines.band, mood: 'laughing', isTaken: true },
  qiang: { says: lines.gun, mood: 'smug', isTaken: true },
};

const find = async (level: guanqia_lv610, name: string, { says, mood, isTaken }: Clue): Promise<void> => {
  const who = `bg2/${name}`;
  void level.say(null, says);
  level.tellPanel('CLOSEGUIDE');
  level.stir('right', who);
  await level.perform([
    { who: 'bg2/boy', mood, meanwhile: true },
    // All of it points at him.
    { who: 'bg2/duizhang/man', mood: 'shocked', meanwhile: true },
    { who: `${who}/ring`, shown: true, sound: 'lv306_findSpot', wait: 0.4 },
    { who: 'bg2/duizhang/man', mood: 'scared' },
  ]);
  if (!isTaken) return;
  await level.perform([
    { who, to: SHOWN, seconds: 0.3, ease: 'backOut', wait: 1.3 },
    { who, to: POCKET, seconds: 0.5 },
    { who, shown: false },
  ]);
};

/** The second hour: four things don't fit a captain who is here alone. True if they sneak away. */
export const search = async (level: guanqia_lv610): Promise<boolean> => {
  const counter = level.find('bg2/zhaochadian');
  void level.perform({ who: 'bg2/duizhang', to: { x: -227 }, seconds: 1 });
  await level.readRules(2);
  // Whoever taps just before he is done need not tap again.
  void level.input.during(level.say('bg2/duizhang/man', lines.hush)).then(() => {
    counter.active = true;
  });
  // The tent is one thing, and who taps its roof wants to look in.
  feelOn(level.find('zhangpengmen'), level.find('bg2/tent').children);
  void level.tapped('zhangpengmen').then(() => {
    // The ears hang right behind it, and nobody has seen them yet.
    game.touches.ignoreImpatience();
    void level.say(null, lines.tent);
    void level.perform([
      { who: 'bg2/boy', mood: 'shocked', meanwhile: true },
      { who: 'zhangpengmen', to: { opacity: 0 }, seconds: 1, sound: 'lv316_curtain' },
      { who: 'zhangpengmen', shown: false },
    ]);
    // They count as told already, but he would rather not speak of them.
    level.onTap('places', () =>
      level.perform([
        { who: 'bg2/duizhang/man', strikes: 'hide', meanwhile: true },
        { who: 'places', clip: 'jump' },
      ]),
    );
  });
  const stopDreams = level.onTap('beijixio', () =>
    level.perform([
      { who: 'beijixio/dream', clip: 'popIn', wait: 1 },
      { who: 'beijixio/dream', clip: 'popOut' },
    ]),
  );
  const clues = Object.entries(CLUES);
  let count = 0;
  await new Promise<void>((resolve) => {
    for (const [name, clue] of clues) {
      const stop = level.onTap(`bg2/${name}`, () => {
        stop();
        void find(level, name, clue);
        count += 1;
        counter.the(CounterPill).text = `${COUNTER}${count}/4`;
        if (count === clues.length) resolve();
      });
    }
  });
  stopDreams();
  await level.input.during(wake(level));
  return (await level.choose('button', ['倒下躺平', '悄悄溜走'])) === 1;
};

const wake = async (level: guanqia_lv610): Promise<void> => {
  await Promise.all([level.wait(2), level.silence()]);
  level.find('bg2/zhaochadian').active = false;
  await level.perform([
    { who: 'bg2/duizhang/man', mood: 'scared', pose: 'hide', meanwhile: true },
    { who: 'bg2/boy', mood: 'scared', meanwhile: true },
    { who: 'beijixio/shuijiao', shown: false },
    { who: 'beijixio', mood: 'furious', pose: 'hips', clip: 'beat', sound: 'lv610_growl' },
    { wait: 1 },
    { who: 'beijixio', says: lines.awake },
  ]);
};
