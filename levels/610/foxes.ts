import type { MoodName } from 'art/figure';
import { Sprite, tween } from 'engine';
import { feelOn } from 'kits/drag/nearby';
import type { guanqia_lv610 } from './controller';
import type * as art from './drawings';
import { lines } from './lines';
import { CUBS, settles } from './reserve';

/** What the captain makes of each cub that is at home: he had hoped for company. */
const CAPTAIN = 'bg1/duizhang/man';
const MOODS = ['puzzled', 'happy', 'scared'] as const;

/** A cub in muffs hops, and wants to go home. */
const warm = async (level: guanqia_lv610, cub: art.Cub, done: () => MoodName | undefined): Promise<void> => {
  const fox = `fox-${cub}`;
  const others = CUBS.filter((other) => other !== cub).map((other) => `den-${other}`);
  // Its muffs stand high above its head, and are what one would take it by.
  feelOn(level.find(fox), [level.find(`${fox}/shangko`)]);
  // Nobody goes home with frozen ears.
  level.needs(fox, `muff-${cub}`, { who: fox, clip: 'shake', sound: 'lv610_teeth' });
  await level.dropped(`muff-${cub}`);
  // Whoever lives in another den points the way.
  level.onMiss(fox, (den) => {
    const side = Math.sign(level.find(`den-${cub}`).x - (den?.x ?? 0));
    Object.assign(den?.child('paw') ?? {}, { x: 54 * side, scaleX: -side });
  });
  const home = level.dropped(fox, `den-${cub}`, { refusedBy: others.map((den) => level.find(den)) });
  await level.perform([
    { who: `${fox}/red`, shown: false },
    { who: `${fox}/shangko`, clip: 'popIn', sound: 'pipei', meanwhile: true },
    { who: fox, clip: 'jump' },
  ]);
  await home;
  await level.perform([
    { who: CAPTAIN, mood: done() ?? 'happy', does: 'jump', meanwhile: true },
    { who: `den-${cub}/open`, shown: false },
    { who: `den-${cub}/shut`, clip: 'jelly', sound: 'lv316_curtain' },
  ]);
};

/** He has something to show before he speaks of it. */
const come = (level: guanqia_lv610): Promise<unknown> =>
  Promise.all(
    CUBS.map(
      (cub) =>
        tween(level.find(`fox-${cub}`))
          .to(0.5, { scale: 1 })
          .to(0.5, settles(cub)).done,
    ),
  );

/** The first hour: three cubs with red ears. True if they are all at home. */
export const rescue = async (level: guanqia_lv610): Promise<boolean> => {
  void level.perform({ who: 'bg1/duizhang', to: { x: -230 } });
  // The snowman holds it up, and one taps him as well.
  feelOn(level.find('bg1/xiao_guizezhi'), [level.find('snowman')]);
  // Their heads are before the dens, which would answer in their place.
  const shivers = CUBS.map((cub) => level.onTap(`fox-${cub}`, () => level.perform({ who: `fox-${cub}`, clip: 'shake', sound: 'lv610_teeth' })));
  await level.readRules(1);
  for (const stop of shivers) stop();
  level.sound('lv610_teeth');
  await level.input.during(come(level).then(() => level.say(CAPTAIN, lines.ears)));
  // Whoever puts a finger on a shivering cub wants to help it.
  const stops = CUBS.map((cub) => level.onTap(`fox-${cub}`, () => level.help()));
  const walksAway = await level.choose('button', ['帮助', '走开']);
  for (const stop of stops) stop();
  if (walksAway) return false;
  void level.perform([{ who: CAPTAIN, mood: 'love' }]);
  level.find('bengdai').active = true;
  level.onMiss('bengdai', (fox, muff) => {
    const blind = fox?.child('blind');
    // Its own cub goes on shivering.
    if (!blind) return level.perform({ who: muff.name.replace('muff', 'fox'), clip: 'shake', sound: 'lv610_teeth' });
    const picture = muff.the(Sprite).picture;
    blind.the(Sprite).picture = picture;
    return level.perform([{ who: blind, clip: 'popIn' }, { wait: 0.4 }, { who: blind, clip: 'popOut' }]);
  });
  let home = 0;
  await Promise.all(CUBS.map((cub) => warm(level, cub, () => MOODS[home++])));
  return true;
};
