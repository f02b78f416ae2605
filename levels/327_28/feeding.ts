import { likeness } from 'art/components/likeness';
import { Popup } from 'art/components/ui/Popup';
import { middle } from 'engine';
import { Belated } from 'kits/drag/Belated';
import { Draggable } from 'kits/drag/Draggable';
import { isInside } from 'kits/drag/hits';
import type { Line } from 'kits/story/lines';
import { write } from 'kits/story/write';
import type { lv327_28_LevelCtrl as Level } from './controller';
import { lines } from './lines';

const DIET = { dolphin_normal: 'bucket_normal', dolphin_pink: 'bucket_pink', black_water: 'meat' } as const;
type Mountain = keyof typeof DIET;
/** The same in all three. */
const MOUTH = { x: 10, y: -60 };

/** The senior is on his way already, with the vest over his arm. */
const caught = (level: Level, line?: Line): Promise<never> => {
  // Nothing to cheer at.
  level.stir('wrong', 'task_1/role');
  return level.gameOver('task_1/role', line, [
    () => Object.assign(level.find('task_1/role'), { x: -560, active: true }),
    { who: 'task_1/role', walks: -40, move: 'dash' },
  ]);
};

/** What a mountain doesn't eat lies where it was again: a heap out of a bucket, or the meat itself. */
const spitOut = async (level: Level, mountain: Mountain, food: string): Promise<void> => {
  const bucket = level.find(`task_1/${food}`);
  const heap = bucket.child('load');
  const bite = heap ? likeness(bucket, level.find('task_1'), heap) : bucket;
  const home = bucket.position;
  bite.position = MOUTH;
  await level.perform([
    { who: `task_1/${mountain}`, clip: 'shake', sound: '327_28_rumble', meanwhile: true },
    { who: bite, to: { x: (MOUTH.x + home.x) / 2, y: MOUTH.y + 160, angle: 180 }, seconds: 0.3, ease: 'quadOut' },
    { who: bite, to: { ...home, angle: 360 }, seconds: 0.3, ease: 'quadIn' },
  ]);
  if (heap) bite.destroy();
};

/** Three mountains want their dinner, not a minute too early. */
export const task_1 = async (level: Level): Promise<void> => {
  let isTime = false;
  let isOver = false;
  let eater: Mountain = 'dolphin_normal';
  /** What glints never loses: only the right meal does, and none before two o'clock. */
  const serve = (): void => {
    for (const food of Object.values(DIET)) level.find(`task_1/${food}`).the(Draggable).glints = isTime && food === DIET[eater];
  };
  void level.talk(lines.task_1_start.map((line) => ['task_1/role', line]));
  await level.readNote('task_1/item_rule', 1);
  await level.input.during(
    level.perform([
      { who: 'task_1/role', mood: 'winking', walks: 520, meanwhile: true },
      { wait: 0.6 },
      ...Object.values(DIET).map((food) => ({ who: `task_1/${food}`, clip: 'popIn', sound: 'lv306_1_3', wait: 0.15 })),
    ]),
  );
  level.find('task_1/role').active = false;
  level.onTap('task_1/item_news', () => {
    level.sound('300_ef_paper');
    level.find('news').the(Popup).open();
  });

  void level.tapped('task_1/clock').then(async () => {
    level.find('clock_pop').the(Popup).open();
    const showFace = (): void => level.guide('clock_pop/panel');
    showFace();
    level.onTap('clock_pop/veil', showFace);
    await level.tapped('clock_pop/panel');
    for (const label of ['clock_pop/panel/time', 'task_1/clock/time']) write(level.find(label), '14:00');
    isTime = true;
    serve();
    await level.perform({ who: 'clock_pop/panel', clip: 'jelly', sound: '300_ef_findSpot', wait: 0.7 });
    await level.find('clock_pop').the(Popup).close();
    await level.perform({ who: 'task_1/dolphin_normal', clip: 'jelly', sound: '327_28_rumble' });
  });
  level.guide('task_1/clock');
  // Whoever thinks better of it lets go in the sky: only what lies on a mountain can be a wrong meal.
  for (const [mountain, food] of Object.entries(DIET))
    level.find(`task_1/${food}`).the(Draggable).accepts = (eats, _, carried) =>
      (isTime && eats.name === mountain) || isInside(eats, middle(carried.worldBox()));
  // Whoever only taps their food is shown no meal that loses.
  for (const food of Object.values(DIET))
    level.onTap(`task_1/${food}`, () => (isTime ? level.guide(`task_1/${DIET[eater]}`, { to: `task_1/${eater}` }) : level.guide('task_1/clock')));

  const feed = async (mountain: Mountain): Promise<void> => {
    eater = mountain;
    serve();
    const foods = Object.values(DIET).map((food) => level.dropped(`task_1/${food}`).then(() => food));
    const food = await Promise.race(foods);
    if (!isTime) await caught(level, lines.notModifiedTime);
    if (food !== DIET[mountain]) {
      level.decide('lost');
      level.stir('wrong', `task_1/${mountain}`);
      await spitOut(level, mountain, food);
      await caught(level);
    }
    isOver = mountain === 'black_water';
    // Nobody has to be asked what to do any more, and of the meat nothing is left.
    if (isOver) for (const gone of ['btns', 'task_1/meat']) level.find(gone).active = false;
    await level.input.during(
      level.perform([
        { who: 'me', mood: 'laughing', does: 'jump', meanwhile: true },
        { who: `task_1/${mountain}`, look: 'fed', how: 'jelly', sound: '327_28_gulp', wait: 1.1 },
      ]),
    );
  };
  const next = async (old: Mountain, mountain: Mountain): Promise<void> => {
    await level.input.during(
      level.perform([
        { who: `task_1/${old}`, to: { x: -760 }, ease: 'quadIn' },
        { who: `task_1/${mountain}`, from: { x: 700 }, shown: true, sound: '300_ef_rill' },
      ]),
    );
    // A second helping was for who has left.
    level.node.the(Belated).forget(level.find(`task_1/${DIET[old]}`));
  };
  await feed('dolphin_normal');
  await next('dolphin_normal', 'dolphin_pink');
  await feed('dolphin_pink');
  await next('dolphin_pink', 'black_water');
  void level.perform({ who: 'me', mood: 'puzzled', says: lines.feedMeatStart }).then(async () => {
    if (isOver) return;
    const choice = await level.choose('btns', ['我下去看看', '请前辈来喂']);
    // Later answers are to other questions.
    if (!isOver) await caught(level, choice ? lines.notFeed : lines.notHelp);
  });
  await feed('black_water');
  await level.input.during(
    level.perform([
      { who: 'ef_echo', clip: 'rings', sound: '327_28_burp' },
      { who: 'me', mood: 'laughing', says: lines.feedMeat },
    ]),
  );
};
