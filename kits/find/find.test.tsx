/*
 * Plays small search levels with simulated fingers, and checks what the parts of the kit tell,
 * show and count. Most scenes are opened for one test and driven by taps, swipes and stretches of
 * time; what the systems emit is collected as strings and compared as a whole list, so that the
 * order counts as well. Time passes only as far as a test runs it, and so pauses between taps are
 * part of what is tested. The registry is shared by all scenes, which is why its test also checks
 * that it is empty after closing.
 */
import { Figure } from 'art/components';
import { picture } from 'art/pictures';
import { box } from 'art/svg';
import { Label, type Node, type Point, ScrollView, Sprite } from 'engine';
import { LevelRoot } from 'kits/story/LevelRoot';
import { StoryLevel } from 'kits/story/StoryLevel';
import { type Level, openScene } from 'testing';
import { describe, expect, test } from 'vitest';
import { Cover } from './Cover';
import { EcsMag_316 } from './EcsMag_316';
import { IconCom, IconScaleCom, MarkCom, SpotCom, StateCom } from './entities';
import { Find2Mark } from './Find2Mark';
import { FindLevel } from './FindLevel';
import { FloatCount } from './FloatCount';
import { ANI, Icon2Scale } from './Icon2Scale';
import { Panorama } from './Panorama';
import { SpotSys } from './SpotSys';
import { Views } from './Views';

class Idle extends StoryLevel {
  override play() {}
}

/**
 * A disabled spot stays in the registry but ignores taps; an inactive one is filed only once it is
 * shown.
 */
const spot = (name: string, x: number, fields: { active?: boolean; enabled?: boolean } = {}) => (
  <node name={name} x={x} width={80} height={80} active={fields.active ?? true}>
    <SpotCom enabled={fields.enabled ?? true} />
  </node>
);
const slot = (no: number, x = 0) => (
  <node name={`icon_${no}`} x={x} y={-400}>
    <IconScaleCom icon="./icon" title="./title" />
    <Sprite name="icon" />
    <Label name="title" text={`no ${no}`} />
  </node>
);

/**
 * The numbers overlap on purpose: two spots share 1, and `hat_2`, `door_2` and `icon_2` share 2
 * but differ in class. A change to this scene shifts the expected lists of several tests below.
 */
const open = async (): Promise<Level> =>
  openScene(
    <node name="level">
      <SpotSys />
      <Find2Mark />
      <Icon2Scale scene="show" />
      <FloatCount count="count" />
      {spot('sock_1', -300)}
      {spot('shoe_1', -200)}
      {spot('hat_2', -100, { enabled: false })}
      {spot('glove_3', 0, { active: false })}
      <node name="door_2">
        <StateCom />
      </node>
      {[4, 5].map((no) => (
        <node name={`mess_${no}`} x={no * 50} width={40} height={40}>
          <MarkCom markNode="./ring" />
          <Sprite name="ring" />
        </node>
      ))}
      {slot(1)}
      {slot(2, 100)}
      <node name="show" y={300} />
      <Label name="count" />
    </node>,
    { player: 'quick' },
  );
/**
 * Notes only the first argument of an event. A spot is written by its node's name and anything
 * else as it is, hence "FIND_SPOT 1" from `SpotSys`, but "FIND_SPOT mess_4" from `Find2Mark`.
 */
const heardBy = (system: SpotSys | Find2Mark | Icon2Scale, types: readonly string[]): string[] => {
  const heard: string[] = [];
  for (const type of types) system.on(type, (what: unknown) => void heard.push(`${type} ${what instanceof SpotCom ? what.node.name : what}`));
  return heard;
};

describe('the registry', () => {
  test('files entities under their own class, by the number in their name', async () => {
    const level = await open();
    const names = (kind: new () => SpotCom): string[] => EcsMag_316.getComs(kind).map(({ node }) => node.name);
    // The exact class counts, not the inheritance: `door_2` is missing among the `SpotCom`s, and
    // no `IconCom` is found although two `IconScaleCom`s are there.
    expect([names(SpotCom), names(StateCom), names(IconCom)]).toEqual([['sock_1', 'shoe_1', 'hat_2'], ['door_2'], []]);
    expect(EcsMag_316.getAttrById(1, SpotCom)).toHaveLength(2);
    // False, because the only `SpotCom` with number 2 is the disabled `hat_2`; the `StateCom` of
    // the same number is reached separately.
    expect([EcsMag_316.setAttrById(2, SpotCom, { isFind: true }), EcsMag_316.setAttrById(2, StateCom, { state: 3 })]).toEqual([false, true]);
    const state = level.at('door_2').the(StateCom);
    // Setting the number renames the node, and the lookup goes by the name as it is now, so
    // nothing is found under 2 any more.
    state.id = 7;
    expect([state.state, state.node.name, EcsMag_316.getAttrById(2, StateCom)]).toEqual([3, 'door_7', []]);
    level.at('sock_1').destroy();
    await level.step();
    level.at('glove_3').active = true;
    // `glove_3` joins at the end, since it is filed when it becomes active and not by its place in
    // the scene.
    expect(names(SpotCom)).toEqual(['shoe_1', 'hat_2', 'glove_3']);
    const added = EcsMag_316.addCom(level.at('show'), SpotCom);
    // "show" has no underscore, so there is no second piece to read and the number falls back to
    // 0.
    expect([names(SpotCom).at(-1), added.id]).toEqual(['show', 0]);
    EcsMag_316.removeCom(level.at('show'), SpotCom);
    await level.close();
    expect(names(SpotCom)).toEqual([]);
  });

  // Only the piece after the first underscore is read: "a_5_b" gives "5". What is absent or no
  // number becomes NaN, and `|| 0` turns that into 0.
  test.each([
    ['a_5_b', 5],
    ['1-4_0', 0],
    ['sock', 0],
    ['sock_left', 0],
  ])('%s is number %i', async (name, id) => {
    const level = await open();
    level.at('sock_1').name = name;
    expect(level.at(name).the(SpotCom).id).toBe(id);
  });
});

describe('spots', () => {
  test('are tapped until they are found, together with those of the same number', async () => {
    const level = await open();
    const system = level.root.the(SpotSys);
    const heard = heardBy(system, ['TAP_SPOT', 'FIND_SPOT']);
    await level.tap('shoe_1');
    // Without interaction a tap only shakes the spot, and `findSpot` gets an empty list. No flag
    // is set by it, so the same call further down still finds both spots of number 1.
    system.interactable = false;
    await level.tap('shoe_1');
    system.findSpot(1);
    system.interactable = true;
    await level.tap('hat_2');
    system.findSpot(1);
    // `sock_1` was never tapped, but was found along with `shoe_1`, and a found spot no longer
    // answers.
    await level.tap('sock_1');
    level.at('glove_3').active = true;
    system.registerTapSpot(level.root);
    await level.tap('glove_3');
    expect(heard).toEqual(['TAP_SPOT 1', 'FIND_SPOT 1', 'FIND_SPOT 1', 'TAP_SPOT 3']);
  });

  test('behind a cover wait until it has gone, and an edge that looks out takes it away', async () => {
    // The note reaches from -100 to 100 and the curtain from -60 to 140, so a strip 40 high looks
    // out. A tap on the spot is handed to the cover as long as there is one, and `TAP_SPOT` stays
    // out.
    const level = await openScene(
      <node name="level">
        <SpotSys />
        <node name="note_1" width={80} height={200}>
          <SpotCom />
        </node>
        <node name="curtain" y={40} width={200} height={200}>
          <Cover way="slides" />
        </node>
      </node>,
      { player: 'quick' },
    );
    const heard = heardBy(level.root.the(SpotSys), ['TAP_SPOT']);
    await level.tap('note_1');
    await level.run({ seconds: 0.6 });
    expect([level.sees('curtain'), heard]).toEqual([false, []]);
    await level.tap('note_1');
    expect(heard).toEqual(['TAP_SPOT 1']);
  });

  test('are not found by the second half of the tap that uncovers them', async () => {
    const level = await openScene(
      <node name="level">
        <SpotSys />
        <node name="drawer" width={300} height={300}>
          <Cover shows={['../coin_1']} />
        </node>
        <node name="coin_1" x={100} width={60} height={60} active={false}>
          <SpotCom />
        </node>
      </node>,
      { player: 'quick' },
    );
    const heard = heardBy(level.root.the(SpotSys), ['TAP_SPOT']);
    // It lies at the edge of the open drawer, and that will do.
    const place = level.place('drawer');
    for (let i = 0; i < 2; i++) await level.tap(place);
    expect([level.sees('coin_1'), heard]).toEqual([true, []]);
    // Until now the taps followed each other as the two halves of a double tap. The pause makes
    // the third one a tap of its own, which finds the coin.
    await level.run({ seconds: 0.3 });
    await level.tap(place);
    expect(heard).toEqual(['TAP_SPOT 1']);
  });

  test('are all that is drawn of them, unless something lies before it', async () => {
    // The strip is 200 wide while the node of the rope has only 40, so the rope is drawn from -100
    // to 100. The second strip, at -140, covers -240 to -40 and lies before it.
    const strip = picture(box(-100, -20, 200, 40, '#fff'));
    const level = await openScene(
      <node name="level">
        <SpotSys />
        <Panorama>
          <node name="rope_1" width={40} height={40}>
            <SpotCom />
            <Sprite picture={strip} />
          </node>
          <Sprite picture={strip} x={-140} />
        </Panorama>
      </node>,
    );
    const heard = heardBy(level.root.the(SpotSys), ['TAP_SPOT']);
    const { x, y } = level.place('rope_1');
    // Both taps land 20 beyond the drawn ends of the rope. On the left the other strip lies there
    // and keeps the tap; on the right nothing does, and being that near is enough.
    await level.tap({ x: x - 120, y });
    expect(heard).toEqual([]);
    await level.tap({ x: x + 120, y });
    expect(heard).toHaveLength(1);
    // A find makes the touches ignore a second tap at the same point for a while, so the drag that
    // begins there has to wait.
    await level.run({ seconds: 0.4 });
    // What the finger came down on is meant, and not what it is pulled to.
    await level.drag({ x: x + 120, y }, { x: x + 120, y: y - 300 });
    expect(heard).toHaveLength(2);
    // The same way backwards: the finger comes down beside the rope and ends on it, which is no
    // tap on it.
    await level.drag({ x: x + 120, y: y - 300 }, { x: x + 120, y });
    expect(heard).toHaveLength(2);
  });

  test('mean one find for two quick taps, whatever comes to light behind it', async () => {
    // Hides the helper of the same name above; without an `x`, both spots lie on the same place,
    // with the bear in front.
    const spot = (name: string) => (
      <node name={name} width={90} height={90}>
        <SpotCom />
      </node>
    );
    const level = await openScene(
      <node name="level">
        <SpotSys />
        {spot('fox_2')}
        {spot('bear_1')}
      </node>,
    );
    const bear = level.at('bear_1');
    const system = level.root.the(SpotSys);
    const heard = heardBy(system, ['TAP_SPOT']);
    // Takes the bear away while its tap is still being told, so that the second tap would meet the
    // fox if it were not ignored.
    system.on('TAP_SPOT', () => Object.assign(bear, { active: false }));
    const at = level.place('bear_1');
    await level.tap(at);
    await level.tap(at);
    expect(heard).toHaveLength(1);
    await level.run({ seconds: 0.4 });
    await level.tap(at);
    expect(heard).toHaveLength(2);
  });

  test('get their ring, and the last one is told', async () => {
    const level = await open();
    const system = level.root.the(Find2Mark);
    const heard = heardBy(system, Object.values(Find2Mark.EventType));
    expect(level.sees('mess_4/ring')).toBe(false);
    await level.tap('mess_4');
    system.findSpot(4);
    void system.markSpotsById(4);
    await level.run({ seconds: 0.6 });
    expect([level.at('mess_4/ring').active, level.at('mess_5/ring').active]).toEqual([true, false]);
    system.findSpot(5);
    // The ring spots are counted by themselves: all are found after 4 and 5, though `sock_1` and
    // others are still open. It also does not wait for marks, as no `MARK_SPOT 5` is told.
    expect(heard).toEqual(['TAP_SPOT 4', 'FIND_SPOT mess_4', 'MARK_SPOT 4', 'FIND_SPOTS_BY_ID 4', 'FIND_SPOT mess_5', 'FIND_ALL_SPOTS undefined']);
  });
});

describe('icons', () => {
  // Sends the pictures for all `ids` off at once and measures how long it takes until the last has
  // arrived. Before that, picture and title of the slot have to be hidden.
  const fly = async (icons: Partial<Icon2Scale>, ...ids: number[]): Promise<{ level: Level; seconds: number }> => {
    const level = await open();
    Object.assign(level.root.the(Icon2Scale), icons);
    await level.step();
    expect([level.sees('icon_1/title'), level.sees('icon_1/icon')]).toEqual([false, false]);
    const left = new Set(ids);
    for (const id of ids)
      void level.root
        .the(Icon2Scale)
        .showIcon(id, level.root.toWorld())
        .then(() => left.delete(id));
    let steps = 0;
    // Each arrival removes its number from `left`, and the steps are counted until none remains;
    // at 60 steps a second, 84 steps are 1.4 seconds.
    for (; left.size; steps++) await level.step();
    expect(level.sees('icon_1/title')).toBe(true);
    return { level, seconds: steps / 60 };
  };

  // The ways come from the scene: 300 from the middle of the level up to "show", and 700 from
  // there down to the slots at -400, at 500 a second. The first row is thus 0.6 + 0.5 + 1.4 + 0.5
  // = 3 seconds. In the last row `backTime` takes the place of the 1.4 seconds.
  test.each([
    ['are shown around first', {}, 300 / 500 + 0.5 + 700 / 500 + 0.5],
    ['or go straight home', { aniType: ANI.straight, aniOpration: { iconShowTime: 0 } }, 700 / 500],
    ['in their own time', { aniType: ANI.straight, aniOpration: { iconShowTime: 0, backTime: 0.5 } }, 0.5],
  ] as const)('%s', async (_, icons, seconds) => {
    // One decimal place allows a difference of less than 0.05 seconds, about three steps.
    expect((await fly(icons, 1)).seconds).toBeCloseTo(seconds, 1);
  });

  test('take the next free slot if they have none of their own, also when two fly at once', async () => {
    const { level } = await fly({ fills: 'next' }, 2, 1);
    // At first `icon_1` is at 0 and `icon_2` at 100. Picture 2 sets off first and gets the first
    // slot, and picture 1 must not take the same one while 2 is still on its way.
    expect([level.at('icon_2').x, level.at('icon_1').x]).toEqual([0, 100]);
  });

  test('that come one soon after the other have the mask as long as one of them is shown', async () => {
    const level = await open();
    const icons = level.root.the(Icon2Scale);
    Object.assign(icons, { aniType: ANI.mask, mask: level.at('door_2') });
    void icons.showIcon(1, level.root.toWorld());
    // The second picture starts at 0.9 seconds. The mask is looked at after 1.3 seconds, when the
    // second still needs it, and after 2.2, when neither does.
    await level.run({ seconds: 0.9 });
    void icons.showIcon(2, level.root.toWorld());
    await level.run({ seconds: 0.4 });
    expect(level.at('door_2').active).toBe(true);
    await level.run({ seconds: 0.9 });
    expect(level.at('door_2').active).toBe(false);
  });

  test('without a slot there is nothing to wait for', async () => {
    const level = await open();
    // No step is run here, so the promise has to resolve by itself; a level that awaits a picture
    // without a slot would otherwise stand still.
    await expect(level.root.the(Icon2Scale).showIcon(9, { x: 0, y: 0 })).resolves.toBeUndefined();
  });
});

test('a search is over when all is found, also what the player never saw, and all pictures have arrived, not only the last one', async () => {
  let isOver = false;
  class Search extends FindLevel {
    override async play() {
      await this.allFound();
      await this.settled();
      isOver = true;
    }
  }
  // From the middle of the level, slot 1 is 500 away and slot 2 only 400. At a speed of 100 the
  // picture that sets off first arrives last, so waiting for the latest one alone would end the
  // search too early.
  const level = await openScene(
    <LevelRoot name="level">
      <Search />
      <SpotSys />
      <Icon2Scale scene="." aniType={ANI.straight} aniOpration={{ moveBackSpeed: 100 }} />
      {spot('sock_1', 0)}
      {spot('shoe_2', 100)}
      {spot('glove_3', 200, { active: false })}
      {slot(1, 300)}
      {slot(2)}
    </LevelRoot>,
    { player: 'quick' },
  );
  // The glove is inactive and cannot be tapped, yet it counts for `allFound`. It has no slot, so
  // no picture has to arrive for it.
  level.root.the(Search).discover('glove_3');
  await level.tap('sock_1');
  await level.tap('shoe_2');
  await level.until(() => isOver);
  expect(level.sees('icon_1/title')).toBe(true);
});

test('the last one that is left gives a little now and then, the others before it do not', async () => {
  class Search extends FindLevel {
    override play() {}
  }
  const level = await openScene(
    <LevelRoot name="level">
      <Search />
      <SpotSys />
      {[1, 2, 3].map((no) => (
        <Sprite name={`bone_${no}`} picture={picture(box(-40, -40, 80, 80, 'red'))} x={no * 100}>
          <SpotCom />
        </Sprite>
      ))}
    </LevelRoot>,
    { player: 'quick' },
  );
  const last = level.at('bone_3');
  // Looks every 0.1 seconds for 6 seconds whether the scale has left 1. `||=` keeps a movement
  // that is over again by the next look.
  const gives = async (): Promise<boolean> => {
    let isMoved = false;
    for (let step = 0; step < 60; step += 1) {
      await level.run({ seconds: 0.1 });
      isMoved ||= last.scaleX !== 1;
    }
    return isMoved;
  };
  await level.tap('bone_1');
  expect(await gives()).toBe(false);
  await level.tap('bone_2');
  expect(await gives()).toBe(true);
});

test('a counter counts at once, and shows it when the amount has floated up', async () => {
  const level = await open();
  const counter = level.root.the(FloatCount);
  const floats: number[] = [];
  counter.on('FLOAT_SHOW', (_: Node, value: number) => void floats.push(value));
  counter.init(100);
  expect([level.at('count').the(Label).text, counter.isOverTotal]).toEqual(['(0/100)', false]);
  void counter.showFloat(60);
  void counter.showFloat(60);
  // The amounts count at once, 60 + 60 = 120 and thus over 100, while the label waits for the
  // floats. Afterwards it shows 100 and not 120, since the display stops at the total.
  expect([floats, counter.isOverTotal, level.at('count').the(Label).text]).toEqual([[60, 60], true, '(0/100)']);
  await level.run({ seconds: 1 });
  expect(level.at('count').the(Label).text).toBe('(100/100)');
  // An amount that is no number must not leave the caller waiting; again no step is run.
  await expect(counter.showFloat(Number.NaN)).resolves.toBeUndefined();
});

test('a wide picture begins where it is told', async () => {
  const level = await openScene(
    <node name="level" width={720} height={1280}>
      <Panorama w={2160} starts={720}>
        <node name="middle" x={720} />
      </Panorama>
    </node>,
  );
  await level.run({ seconds: 1 });
  // The picture is shifted by -720, so the node at 720 stands in the middle of the view, which is
  // 540 in world coordinates.
  expect(level.at('view/picture/middle').toWorld().x).toBeCloseTo(540);
});

test('a swipe that begins on somebody before a wide picture pulls it', async () => {
  const level = await openScene(
    <LevelRoot name="level">
      <Idle />
      <Panorama w={2160}>
        <node name="thing" />
      </Panorama>
      <Figure name="girl" who="girl" y={-200} />
    </LevelRoot>,
  );
  // With a tap listener the girl takes touches herself; only then does the test show that a pull
  // which begins on her still reaches the picture.
  level.root.the(Idle).onTap('girl', () => {});
  await level.step();
  const { x } = level.place('thing');
  await level.drag('girl', { x: 200, y: 900 }, { seconds: 0.4 });
  expect(level.place('thing').x).toBeLessThan(x - 200);
});

test('whoever stands before a picture lets touches through to what is found there, and else gives a little', async () => {
  const level = await openScene(
    <LevelRoot name="level">
      <Idle />
      <SpotSys />
      <Panorama>{spot('coin_1', -100)}</Panorama>
      <Figure name="girl" who="girl" x={-100} y={-200} />
    </LevelRoot>,
  );
  const [girl, coin] = [level.at('girl'), level.at('coin_1')];
  const givesAt = async (point: Point): Promise<boolean> => {
    await level.tap(point);
    await level.run({ seconds: 0.1 });
    const gives = girl.scaleX !== 1;
    // She has to be at rest again before the next tap, or its first look would see the movement of
    // this one.
    await level.run({ seconds: 2 });
    return gives;
  };
  const at = level.place(coin);
  // The first point is on the coin behind her, the second 150 below it, where only she is.
  expect([await givesAt(at), await givesAt({ x: at.x, y: at.y - 150 })]).toEqual([false, true]);
});

test('a find that somebody wears is one answer to a tap, and what he says to others comes only when it is found', async () => {
  class Worn extends FindLevel {
    override asides = { girl: [{ sound: 'aside' }] };
    override play() {}
  }
  const level = await openScene(
    <LevelRoot name="level">
      <Worn />
      <SpotSys />
      <Panorama>
        <node name="later" active={false}>
          <Figure name="girl" who="girl" y={-200}>
            <node name="tie_1" y={150} width={80} height={80}>
              <SpotCom />
              <Sprite name="trace" picture={picture(box(-40, -40, 80, 80, 'red'))} />
            </node>
          </Figure>
        </node>
      </Panorama>
    </LevelRoot>,
    { sounds: { aside: { effect: 'pop' } } },
  );
  // The girl and her tie appear only after the systems have started, so the tap has to be hooked
  // up during the play; the short run gives them the steps for it.
  level.at('later').active = true;
  await level.run({ seconds: 0.1 });
  const at = level.place('tie_1');
  const heard: boolean[] = [];
  for (const _ of ['finds it', 'taps there again']) {
    await level.tap(at);
    await level.run({ seconds: 1 });
    // `sounds` keeps what was played before, so the false of the first round means that the find
    // itself made nobody talk. Only the second tap, on a tie already found, reaches the girl.
    heard.push(level.sounds.includes('aside'));
  }
  expect([heard, level.at('tie_1').the(SpotCom).isFind]).toEqual([[false, true], true]);
});

test('whoever is to be found is found by his hair too, also where somebody behind him would have an answer of his own', async () => {
  class Crowded extends FindLevel {
    override asides = { crowd: [{ sound: 'aside' }] };
    override play() {}
  }
  const level = await openScene(
    <LevelRoot name="level">
      <Crowded />
      <SpotSys />
      <Panorama>
        <node name="crowd" x={200} width={300} height={900}>
          <Sprite picture={picture(box(-150, -450, 300, 900, 'red'))} />
        </node>
        {[-200, 200].map((x, i) => (
          <node name={`guest_${i + 1}`} x={x} y={-200} width={40} height={40}>
            <SpotCom />
            <Figure who="charmer" />
          </node>
        ))}
      </Panorama>
    </LevelRoot>,
    { sounds: { aside: { effect: 'pop' } } },
  );
  await level.run({ seconds: 0.1 });
  for (const name of ['guest_1', 'guest_2']) {
    const { x, y, width, height } = level.at(name).worldBox();
    // The node of a guest is only 40 wide and high, while the figure on it is larger. The point is
    // 30 above that box and at its side edge, where only the figure is. Behind `guest_2` the crowd
    // lies there too, behind `guest_1` it does not.
    await level.tap({ x: x + width / 2 + 20, y: y + height + 30 });
    await level.run({ seconds: 0.5 });
  }
  expect(level.root.all(SpotCom).map(({ isFind }) => isFind)).toEqual([true, true]);
  expect(level.sounds).not.toContain('aside');
});

test('a thumb that holds the phone, and the picture, keeps the other one from nothing', async () => {
  const level = await openScene(
    <node name="level" width={720} height={1280}>
      <Panorama w={2160}>
        <node name="thing" x={0} width={100} height={100} />
      </Panorama>
    </node>,
  );
  const taps: number[] = [];
  level.at('thing').on('touchEnd', ({ id }) => taps.push(id), level.at('view').the(ScrollView));
  // This finger is never lifted, and stays down through the tap and the drag that follow.
  await level.touch({ x: 20, y: 900 });
  await level.run({ seconds: 1 });
  await level.tap('thing');
  const before = level.place('thing').x;
  await level.drag({ x: 800, y: 400 }, { x: 500, y: 400 }, { seconds: 1 });
  expect([taps.length, level.place('thing').x < before - 200]).toEqual([1, true]);
});

test('a cover to be swiped goes aside when a finger is pulled its way; at a tap or another way a hand shows how', async () => {
  const level = await openScene(
    <LevelRoot name="level">
      <Idle />
      <node name="trolley" width={200} height={200}>
        <Cover swipe="right" moves={{ x: 100 }} />
      </node>
    </LevelRoot>,
  );
  const trolley = level.at('trolley');
  const hand = level.at('guidehand');
  // Neither a tap nor a swipe upwards opens the cover. The hand is measured twice, 0.8 seconds
  // apart, and must have moved more than 50 to the right, the way that is asked for.
  for (const wrong of [() => level.tap(trolley), () => level.swipe(trolley, 'up')]) {
    await wrong();
    await level.run({ seconds: 0.1 });
    const before = hand.x;
    await level.run({ seconds: 0.8 });
    expect([trolley.the(Cover).isOpen, trolley.x, hand.active, hand.x > before + 50]).toEqual([false, 0, true, true]);
  }
  await level.swipe(trolley, 'right');
  await level.run({ seconds: 1 });
  expect([trolley.the(Cover).isOpen, trolley.x, hand.active]).toEqual([true, 100, false]);
});

test('a cover that goes any way needs more than a tap', async () => {
  const level = await openScene(
    <LevelRoot name="level">
      <Idle />
      <node name="hat" width={200} height={200}>
        <Cover swipe="any" way="fades" />
      </node>
    </LevelRoot>,
  );
  const cover = level.at('hat').the(Cover);
  // The limit lies between these two: 19 is still a tap, 20 is a swipe, whatever its direction.
  await level.swipe('hat', 'left', { distance: 19 });
  expect(cover.isOpen).toBe(false);
  await level.swipe('hat', 'down', { distance: 20 });
  expect(cover.isOpen).toBe(true);
});

test('buttons go from screen to screen, as far as there is one', async () => {
  const level = await openScene(
    <node name="level" width={720} height={1280}>
      <Panorama w={2160} starts={720}>
        <Views left="left" right="right" />
      </Panorama>
      <node name="left" x={-300} width={80} height={80} />
      <node name="right" x={300} width={80} height={80} />
    </node>,
  );
  const seen = () => [level.at('view/picture').the(Views).place, level.at('left').active, level.at('right').active];
  // `Views` switches its buttons in `update`, so after each tap some steps must pass before
  // `active` is right.
  await level.run({ seconds: 0.5 });
  expect(seen()).toEqual([1, true, true]);
  await level.tap('left');
  await level.run({ seconds: 0.5 });
  expect(seen()).toEqual([0, false, true]);
  await level.tap('right');
  await level.run({ seconds: 0.5 });
  await level.tap('right');
  await level.run({ seconds: 0.5 });
  // Three screens make 2 the last place: `floor(0 + 1.1)` is 1, `floor(1 + 1.1)` is 2, and there
  // the right button goes, as 2 is not below 1.9.
  expect(seen()).toEqual([2, true, false]);
  // A picture that still glides stops there, too.
  await level.swipe({ x: 300, y: 400 }, 'right', { distance: 500 });
  // From every place above 1.1 and up to 2.1 the left button leads to 1, for example `ceil(1.4 -
  // 1.1)`. The scroll view is stopped first, or its glide would carry the picture on from there.
  await level.tap('left');
  await level.run({ seconds: 0.5 });
  expect(seen()).toEqual([1, true, true]);
});
