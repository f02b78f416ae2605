import { Figure } from 'art/components/Figure';
import { Prop } from 'art/components/Prop';
import { Thing } from 'art/components/Thing';
import { CaptionButton } from 'art/components/ui/CaptionButton';
import { GuideHand } from 'art/components/ui/GuideHand';
import { Popup, PopupBox } from 'art/components/ui/Popup';
import { SpeechBubble } from 'art/components/ui/SpeechBubble';
import { picture } from 'art/pictures';
import { path } from 'art/svg';
import { ShowTapOnRect } from 'behaviours/ShowTapOnRect';
import { build, distance, game, middle, Node, type Picture, type Point, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { StandsOut } from 'kits/drag/StandsOut';
import { Cover } from 'kits/find/Cover';
import { GameGlobal, LevelCtrl_CommonResult, ListenerManager, ListenerType, levelEntry } from 'services';
import { secondsOf } from 'sound';
import { type Level, openScene } from 'testing';
import { describe, expect, test } from 'vitest';
import { LevelRoot } from './LevelRoot';
import { script, voicesOf } from './lines';
import { BubbleAt, Dream, Speech } from './Speech';
import { StoryLevel } from './StoryLevel';

const lines = script('t_', {
  halt: { by: 'guard', text: '站住！' },
  why: { by: 'girl', text: '为什么呀？' },
  nod: { text: '……' },
});
const sounds = { ...voicesOf(lines), t_bgm: { tune: 'suspense' } } as const;

let story: (level: StoryLevel) => unknown = () => {};
class Told extends StoryLevel {
  override wrongTries = { cake: [{ sound: 'wrong' }, { sound: 'err' }], guard: [{ sound: 'tips' }, []], any: [{ says: '不对' }] };
  override play() {
    return story(this) as Promise<void>;
  }
}

const open = async (told: (level: StoryLevel) => unknown): Promise<{ level: Level; it: StoryLevel }> => {
  story = told;
  const scene = (
    <LevelRoot name="t" panel="110_1">
      <Told music="t_bgm" />
      <node name="room">
        <Figure name="guard" who="guard" x={-150} y={-300} />
        <Figure name="girl" who="girl" x={150} y={-300} />
        <Thing name="door" of="door" />
        <Prop name="cake" of="birthday-cake" y={-200} />
        <Prop name="egg" of="egg" x={-300} y={-100} />
      </node>
      <node name="sign" y={400}>
        <node name="rect" y={60} width={100} height={100} />
      </node>
      <node name="wish">
        <Dream of="room/guard" />
      </node>
      <node name="hint" active={false} />
      <node name="answers" active={false}>
        <CaptionButton name="0" y={100} />
        <CaptionButton name="1" />
      </node>
    </LevelRoot>
  );
  const level = await openScene(scene, { sounds, player: 'quick' });
  return { level, it: level.root.the(Told) };
};

test('a line stays as long as its text needs, and its speaker has a bubble', async () => {
  const { level, it } = await open(() => {});
  const done: string[] = [];
  void it.say('guard', lines.halt).then((heard) => done.push(heard));
  await level.run({ seconds: 0.5 });
  expect([level.texts.includes('站住！'), done]).toEqual([true, []]);
  await level.run({ seconds: 0.4 });
  expect([level.texts.includes('站住！'), done, level.sounds]).toEqual([false, ['heard'], ['t_bgm', 't_1']]);
});

test('words can hang away from who speaks', async () => {
  const { level, it } = await open(() => {});
  it.find('guard').attach(BubbleAt, { place: it.find('cake') });
  void it.say('guard', lines.halt);
  await level.run({ seconds: 0.1 });
  expect(level.at('dialogs/guard').position).toEqual({ x: 0, y: -200 });
});

test('of two places words take the one that is nearer to the middle of the screen', async () => {
  const { level, it } = await open(() => {});
  const beside = (x: number): Node => Object.assign(it.node.add(new Node('words')), { x });
  it.find('guard').attach(BubbleAt, { place: beside(230), or: beside(-230), firm: true });
  void it.say('guard', { text: '站住！', seconds: 3 });
  const seen: number[] = [];
  for (const x of [-100, 100]) {
    it.node.x = x;
    await level.run({ seconds: 0.1 });
    seen.push(level.at('dialogs/guard').x);
  }
  expect(seen).toEqual([230, -230]);
});

test('the tail of words that hang just above a head ends at its edge', async () => {
  const { level, it } = await open(() => {});
  const guard = it.find('guard');
  const above = guard.add(new Node('above'));
  above.y = 330;
  guard.attach(BubbleAt, { place: above });
  void it.say('guard', lines.halt);
  await level.run({ seconds: 0.5 });
  const { node, speaks, edge } = level.at('dialogs/guard').the(SpeechBubble);
  expect(distance(node.at('tail'), speaks)).toBeGreaterThan(edge);
});

test('a cloud with a wish makes way for the words of whoever has it, and for nobody else', async () => {
  const { level, it } = await open(() => {});
  const cloud = level.at('wish');
  const seen: number[] = [];
  for (const who of ['guard', 'girl']) {
    void it.say(who, lines.why);
    await level.step();
    seen.push(cloud.opacity);
  }
  expect(seen).toEqual([0, 255]);
});

test('the newest line wins, and whoever waits for an older one goes on when its time is over', async () => {
  const { level, it } = await open(() => {});
  const done: string[] = [];
  void it
    .talk([
      ['guard', lines.halt],
      ['guard', '谁？'],
    ])
    .then((heard) => done.push(heard));
  await level.run({ seconds: 0.3 });
  void it.say('girl', lines.why).then((heard) => done.push(heard));
  await level.run({ seconds: 0.35 });
  expect([level.texts.includes('站住！'), level.texts.includes('为什么呀？'), done]).toEqual([false, true, ['replaced']]);
  await level.run({ seconds: 1 });
  expect(done).toEqual(['replaced', 'heard']);
});

test.each([
  ['as long as its text', {}, 0.6, false],
  ['at another pace', { pace: 0.25 }, 0.75, false],
  ['with time to come and go', { fades: [0.1, 0.5] }, 1.2, false],
  ['as long as its voice', { lasts: 'clip' }, secondsOf({ voice: '站住！', by: 'guard' }), false],
  ['until something else is said', { stays: true }, 0.6, true],
] as const)('a line stays %s', async (_, manner, seconds, stays) => {
  const { level, it } = await open(() => {});
  let end = 0;
  void it.say('guard', lines.halt, manner).then(() => {
    end = game.time;
  });
  const start = game.time;
  await level.until(() => end);
  expect(end - start).toBeCloseTo(seconds, 1);
  expect(level.sees('dialogs/guard')).toBe(stays);
  await it.silence();
  void it.say('girl', lines.why);
  await level.run({ seconds: 0.1 });
  expect(level.sees('dialogs/guard')).toBe(false);
});

test('a bubble that hangs elsewhere still points at a speaker who walks', async () => {
  const { level, it } = await open(() => {});
  it.find('guard').attach(BubbleAt, { place: it.find('cake') });
  void it.say('guard', { text: '站住！', seconds: 3 });
  await level.run({ seconds: 0.5 });
  const bubble = it.node.the(Speech).layer.at('guard').the(SpeechBubble);
  const tail = bubble.node.at('tail');
  const [from, place] = [tail.angle, bubble.node.x];
  it.find('guard').x += 200;
  await level.run({ seconds: 0.5 });
  expect(Math.abs(tail.angle - from)).toBeGreaterThan(10);
  expect(bubble.node.x).toBe(place);
});

test('whoever speaks from beyond the edge of the screen looks in there', async () => {
  const { level, it } = await open(() => {});
  const frame = () => level.sees('dialogs/guard/looksIn') && level.place('dialogs/guard/looksIn').x;
  void it.say('guard', { text: '站住！', seconds: 3 });
  await level.run({ seconds: 0.5 });
  const before = frame();
  it.find('guard').x = -600;
  await level.run({ seconds: 0.5 });
  const beyond = frame();
  it.find('guard').x = -150;
  await level.run({ seconds: 0.5 });
  expect([before, beyond, frame()]).toEqual([false, expect.closeTo(93, 0), false]);
  // Who sits in a cake is known by his voice.
  it.find('cake').x = -600;
  void it.say('cake', { text: '嘘！', by: 'father', seconds: 3 });
  await level.run({ seconds: 0.5 });
  expect(level.sees('dialogs/cake/looksIn')).toBe(true);
});

test('it is silent as soon as whoever speaks is told to stop', async () => {
  const { level, it } = await open(() => {});
  void it.say('guard', { text: '站住！', seconds: 30 });
  await level.run({ seconds: 0.5 });
  let silent = 0;
  void it.silence().then(() => {
    silent = game.time;
  });
  await level.run({ seconds: 1 });
  expect(silent).toBe(0);
  const now = game.time;
  void it.hush();
  await level.run({ seconds: 1 });
  expect(silent - now).toBeLessThan(0.1);
});

test('who is hushed does not finish the sentence', async () => {
  const { level, it } = await open(() => {});
  void it.say('guard', lines.halt);
  await level.run({ seconds: 0.1 });
  const heard = ['girl', 'guard'].map((who) => {
    void it.hush(who);
    return level.records.heard.sounding('effects');
  });
  expect(heard).toEqual([['t_1'], []]);
});

test('a popup is read without bubbles, and whoever spoke goes on when it has been closed', async () => {
  const { level, it } = await open(() => {});
  const popup = it.node.add(build(<PopupBox isBreak />));
  void it.say('guard', { text: '站住！', seconds: 3 });
  void it.say('girl', '嗯', { alone: false, stays: true, fades: [0, 0.5] });
  await level.run({ seconds: 0.5 });
  const seen = () => ['guard', 'girl'].map((who) => level.sees(`dialogs/${who}`));
  void it.hush('girl');
  popup.the(Popup).open();
  await level.run({ seconds: 5 });
  expect(seen()).toEqual([false, false]);
  await level.tap('popup/panel/close');
  await level.run({ seconds: 0.5 });
  expect(seen()).toEqual([true, false]);
});

describe('a bubble that fades', () => {
  const fading = async (manner = {}) => {
    const { level, it } = await open(() => {});
    it.node.the(Speech).manner = { fades: [0.1, 0.5], alone: false, ...manner };
    const done: string[] = [];
    const say = (text: string) => void it.say('guard', text).then((heard) => done.push(`${text} ${heard}`));
    const shown = () => Math.round(level.at('dialogs/guard').opacity);
    return { level, it, done, say, shown };
  };

  test('keeps its light when something else is said in it, and comes back from where it had gone', async () => {
    const { level, done, say, shown } = await fading();
    say('一二三');
    await level.run({ seconds: 0.3 });
    say('四五六');
    await level.step();
    expect(shown()).toBe(255);
    await level.run({ seconds: 0.85 });
    const gone = shown();
    say('七');
    await level.step();
    expect([gone < 200, shown() >= gone]).toEqual([true, true]);
    await level.run({ seconds: 1 });
    expect(done).toEqual(['一二三 replaced', '四五六 replaced', '七 heard']);
    expect(level.sees('dialogs/guard')).toBe(false);
  });

  test('can be told to go alone, and whoever waited for it goes on', async () => {
    const { level, it, done } = await fading({ fades: [0, 0] });
    void it.say('guard', '一二三', { fades: [0.1, 0.5], stays: true }).then((heard) => done.push(`一二三 ${heard}`));
    void it.say('girl', '嗯', { stays: true });
    await level.run({ seconds: 0.2 });
    void it.hush('guard').then(() => done.push('gone'));
    await level.run({ seconds: 0.3 });
    expect([done, level.sees('dialogs/guard')]).toEqual([[], true]);
    await level.run({ seconds: 1 });
    expect([done, level.sees('dialogs/guard'), level.sees('dialogs/girl')]).toEqual([['一二三 replaced', 'gone'], false, true]);
  });

  test('stays as long as the longest line that was said in it', async () => {
    const { level, done, say } = await fading({ fades: [0, 0], outlasts: true });
    say('一二三四五六七八九十');
    await level.run({ seconds: 0.5 });
    say('嗯');
    await level.run({ seconds: 1.4 });
    expect([level.texts.includes('嗯'), done]).toEqual([true, []]);
    await level.run({ seconds: 0.2 });
    expect([level.texts.includes('嗯'), done.length]).toEqual([false, 2]);
  });
});

test('a reaction is played cue by cue, but for those that go on meanwhile', async () => {
  const { level, it } = await open(() => {});
  const [guard, cake] = [level.at('room/guard').the(Figure), level.at('room/cake')];
  const done: string[] = [];
  void it
    .perform([
      { who: 'guard', mood: 'angry', says: lines.halt },
      { who: 'cake', to: { x: 300 }, seconds: 2, meanwhile: true },
      { who: 'door', look: 'open', sound: 'openBox' },
      () => done.push('all'),
    ])
    .then(() => done.push('over'));
  await level.run({ seconds: 0.5 });
  expect([guard.mood, level.at('room/door').the(Thing).look, cake.x]).toEqual(['angry', '', 0]);
  await level.run({ seconds: 1 });
  expect([level.at('room/door').the(Thing).look, cake.x > 100 && cake.x < 300, done]).toEqual(['open', true, ['all', 'over']]);
  expect(level.sounds).toContain('openBox');
});

test('who is called in twice at once still ends up in the own place', async () => {
  const { level, it } = await open(() => {});
  const cake = level.at('room/cake');
  for (const _ of [1, 2]) {
    void it.perform({ who: 'cake', from: { x: -400 } });
    await level.run({ seconds: 0.2 });
    expect([cake.x < -100, cake.opacity < 200]).toEqual([true, true]);
  }
  await level.run({ seconds: 1 });
  expect([cake.position, cake.opacity]).toEqual([{ x: 0, y: -200 }, 255]);
});

test('choices show their words, and the first tap hides them', async () => {
  let chosen = -1;
  const { level } = await open(async (it) => {
    chosen = await it.choose('answers', ['开门', '不开']);
  });
  await level.run({ seconds: 0.5 });
  expect(level.texts).toEqual(expect.arrayContaining(['开门', '不开']));
  await level.tap('answers/1');
  expect([chosen, level.sees('answers')]).toEqual([1, false]);
});

test('whoever goes on tapping while a question comes does not answer it, also with a finger that is just on the glass', async () => {
  let chosen = -1;
  const { level, it } = await open(() => {});
  it.find('answers').active = true;
  const place = level.place('answers/1');
  it.find('answers').active = false;
  const finger = await level.touch(place);
  void it.choose('answers', ['好', '不好']).then((answer) => (chosen = answer));
  await level.run({ seconds: 0.1 });
  await finger.lift();
  for (let i = 0; i < 5; i++) {
    await level.run({ seconds: 0.3 });
    await level.tap(place);
  }
  expect(chosen).toBe(-1);
  await level.run({ seconds: 1 });
  await level.tap(place);
  expect(chosen).toBe(1);
});

test('a calm tap that was meant for the line before does not answer what has just come', async () => {
  let chosen = -1;
  const { level, it } = await open(() => {});
  it.find('answers').active = true;
  const place = level.place('answers/1');
  it.find('answers').active = false;
  await level.tap(place);
  await level.run({ seconds: 1.2 });
  void it.choose('answers', ['好', '不好']).then((answer) => (chosen = answer));
  await level.run({ seconds: 0.1 });
  await level.tap(place);
  expect(chosen).toBe(-1);
  await level.run({ seconds: 0.6 });
  await level.tap(place);
  expect(chosen).toBe(1);
});

test('whoever slides off a button has thought better of it, also off one that was still hidden at first', async () => {
  let taps = 0;
  const { level, it } = await open((it) => {
    it.onTap('answers/1', () => taps++);
    it.find('answers').active = true;
  });
  await level.run({ seconds: 0.2 });
  await level.drag('answers/1', 'sign');
  expect(taps).toBe(0);
  await level.tap(it.find('answers/1'));
  expect(taps).toBe(1);
});

test('whoever carries an answer to somebody gives it', async () => {
  let chosen = -1;
  const { level } = await open(async (it) => {
    chosen = await it.choose('answers', ['好', '不好']);
  });
  await level.run({ seconds: 0.5 });
  await level.drag('answers/1', 'sign');
  expect(chosen).toBe(-1);
  await level.drag('answers/1', 'guard');
  expect([chosen, level.sees('answers')]).toEqual([1, false]);
});

test('whoever puts an answer to the words that ask for it gives it', async () => {
  let chosen = -1;
  const { level, it } = await open(async (it) => {
    await it.say('guard', { text: '你说……', seconds: 0.2 }, { stays: true });
    chosen = await it.choose('answers', ['好', '不好']);
  });
  await level.run({ seconds: 1 });
  await level.drag('answers/1', it.find('dialogs/guard/text'));
  expect(chosen).toBe(1);
});

test('a question that was never answered hears nothing when the same buttons ask the next one', async () => {
  const heard: string[] = [];
  const { level } = await open((it) => {
    for (const question of ['first', 'second']) void it.choose('answers', ['好', '不好']).then((answer) => heard.push(`${question} ${answer}`));
  });
  await level.run({ seconds: 0.5 });
  await level.tap('answers/0');
  expect(heard).toEqual(['second 0']);
});

test('when it is decided while a question is still being said, its answers never come', async () => {
  const { level } = await open(async (it) => {
    it.once(() => it.decide('won'), 0.2);
    await it.wait(0.5);
    await it.choose('answers', ['好', '不好']);
  });
  await level.run({ seconds: 1 });
  expect(level.sees('answers')).toBe(false);
});

test('when the time is up before somebody answers, no buttons stay in the picture', async () => {
  const { level, it } = await open((it) => it.choose('answers', ['好', '不好']).then(() => {}));
  await level.run({ seconds: 0.2 });
  expect(level.sees('answers')).toBe(true);
  it.lose();
  await level.step();
  expect(level.sees('answers')).toBe(false);
});

test('a group is tapped where drops on it count', async () => {
  const { level } = await open((it) => {
    it.onTap('sign', () => it.say(null, '免费'));
  });
  await level.tap('sign/rect');
  await level.run({ seconds: 0.1 });
  expect(level.texts).toContain('免费');
});

test('what a place needs hops at a tap on it, also a pulled one, until it has been dropped there', async () => {
  const { level, it } = await open((told) => void told.dropped('cake', 'guard', { after: 'back' }));
  it.needs('guard', 'cake');
  const hops = async (touched: Promise<void>): Promise<boolean> => {
    const { y } = level.at('cake');
    await touched;
    await level.run({ seconds: 0.2 });
    const isUp = level.at('cake').y > y + 20;
    await level.run({ seconds: 1 });
    return isUp;
  };
  expect([await hops(level.tap('guard')), await hops(level.drag('guard', 'girl'))]).toEqual([true, true]);
  await level.drag('cake', 'guard');
  await level.run({ seconds: 1 });
  expect(await hops(level.tap(level.place('guard')))).toBe(false);
});

test('only what can be touched or take something beckons, each thing in its turn', async () => {
  const heard: string[] = [];
  const { level } = await open((it) => {
    for (const thing of ['cake', 'egg']) it.onTap(thing, () => {});
    void it.dropped('egg', 'guard');
    it.find('sign').attach(LevelTargetItem, { interactable: false });
    it.find('egg').the(Draggable).onto = [it.find('guard'), it.find('sign')];
    it.find('door').attach(Cover, { isOpen: true });
    it.beckon(Object.fromEntries(['cake', 'door', 'sign', 'egg', 'guard'].map((name) => [name, [() => heard.push(name)]])), 1);
    it.once(() => void it.input.close(), 3.5);
  });
  await level.run({ seconds: 6 });
  expect(heard).toEqual(['cake', 'egg', 'guard']);
});

test('nobody beckons while something is carried about', async () => {
  const heard: string[] = [];
  const { level } = await open((it) => {
    it.onTap('guard', () => {});
    void it.dropped('egg', 'guard');
    it.beckon({ guard: [() => heard.push('guard')] }, 1);
  });
  const finger = await level.touch('egg');
  await finger.moveTo('guard');
  await level.run({ seconds: 2 });
  expect(heard).toEqual([]);
  await finger.lift();
  await level.run({ seconds: 2 });
  expect(heard).not.toEqual([]);
});

test('a sign of life brings nothing back that has gone', async () => {
  const { level } = await open((it) => {
    it.onTap('cake', () => {});
    it.find('door').active = false;
    it.beckon({ cake: { who: 'door', clip: 'jelly' } }, 1);
  });
  await level.run({ seconds: 2 });
  expect(level.sees('door')).toBe(false);
});

test('wrong tries are answered in turn, or only as long as there is something to say', async () => {
  const { level, it } = await open(() => {});
  for (const what of ['cake', 'egg', 'cake', 'guard', 'guard', 'guard']) void it.refuse(what);
  void it.refuse('egg', 'cake');
  await level.run({ seconds: 0.1 });
  expect(level.texts).toContain('不对');
  expect(level.sounds.filter((name) => name !== 't_bgm')).toEqual(['wrong', 'err', 'tips', 'wrong']);
});

test('what somebody feels at a wrong try passes, also at the second one, but never what the story has told since', async () => {
  const { level, it } = await open(() => {});
  const guard = level.at('room/guard').the(Figure);
  it.wrongTries = { cake: [{ who: 'guard', mood: 'angry' }], egg: [{ who: 'guard', mood: 'shocked', wait: 0.5 }] };
  void it.refuse('cake');
  void it.refuse('egg');
  await level.run({ seconds: 0.5 });
  const meanwhile = guard.face;
  await level.run({ seconds: 2 });
  const later = guard.face;
  void it.refuse('cake');
  guard.mood = 'love';
  await level.run({ seconds: 2 });
  expect([meanwhile, later, guard.face]).toEqual(['shocked', 'calm', 'love']);
});

test('whoever is gone makes no gesture, but comes back with one if the answer says so', async () => {
  const { level, it } = await open(() => {});
  it.wrongTries = { cake: [{ who: 'guard', clip: 'jump' }], egg: [{ who: 'guard', shown: true, clip: 'jump' }] };
  it.find('guard').active = false;
  const seen: boolean[] = [];
  for (const thing of ['cake', 'egg']) {
    void it.refuse(thing);
    await level.run({ seconds: 0.5 });
    seen.push(level.sees('room/guard'));
  }
  expect(seen).toEqual([false, true]);
});

test('what somebody feels when it is decided stays, unless the ending says otherwise', async () => {
  const { level, it } = await open(() => {});
  const [guard, girl] = ['guard', 'girl'].map((who) => level.at(`room/${who}`).the(Figure)) as [Figure, Figure];
  it.wrongTries = {
    cake: [
      [
        { who: 'guard', mood: 'angry', meanwhile: true },
        { who: 'girl', mood: 'shocked' },
      ],
    ],
  };
  void it.refuse('cake');
  await level.run({ seconds: 0.2 });
  it.decide('lost');
  void it.perform({ who: 'girl', mood: 'calm' });
  await level.run({ seconds: 2 });
  expect([guard.face, girl.face]).toEqual(['angry', 'calm']);
});

test('a closed level takes no taps, and waits for things that were dropped too early', async () => {
  const done: string[] = [];
  const { level, it } = await open(async (told) => {
    void told.dropped('egg', 'guard');
    await told.tapped('door');
    done.push((await told.dropped('egg')).name);
  });
  await level.drag('room/egg', 'room/guard');
  const letGo = it.input.close();
  await level.run({ seconds: 0.1 });
  await expect(level.touch('room/door', { within: 1 })).rejects.toThrow('the finger meets "closed"');
  // Only what will be of use shakes.
  const door = level.at('room/door');
  const waits = door.attach(StandsOut);
  const { x } = door;
  await level.tap(middle(door.worldBox()));
  expect(door.x).not.toBe(x);
  await level.run({ seconds: 1 });
  waits.enabled = false;
  await level.tap(middle(door.worldBox()));
  expect(door.x).toBe(x);
  letGo();
  await level.tap('room/door');
  await level.run({ seconds: 0.1 });
  expect(done).toEqual(['guard']);
});

test('what is dragged while somebody still speaks hangs on the finger all the same, and goes there afterwards', async () => {
  const taken: string[] = [];
  const { level, it } = await open((told) => void told.dropped('egg', 'guard').then(({ name }) => taken.push(name)));
  const egg = it.find('egg');
  const hanging = (): number => level.at('draglayer').children.length;
  const letGo = it.input.close();
  await level.run({ seconds: 0.1 });
  const finger = await level.touch(middle(egg.worldBox()));
  await finger.moveTo(middle(it.find('guard').worldBox()));
  expect([hanging(), egg.opacity]).toEqual([1, 0]);
  await finger.lift();
  await level.run({ seconds: 1 });
  expect([hanging(), egg.opacity, taken]).toEqual([0, 255, []]);
  letGo();
  await level.run({ seconds: 1 });
  expect(taken).toEqual(['guard']);
});

test('whoever still holds it when he has finished goes on with it', async () => {
  const { level, it } = await open((told) => void told.dropped('egg', 'guard'));
  const egg = it.find('egg');
  const letGo = it.input.close();
  await level.run({ seconds: 0.1 });
  const finger = await level.touch(middle(egg.worldBox()));
  await finger.moveTo('room/door');
  letGo();
  await level.run({ seconds: 0.1 });
  await finger.moveTo('room/guard');
  expect([level.at('draglayer').children.length, egg.opacity]).toEqual([1, 0]);
  await finger.lift();
  await level.run({ seconds: 0.5 });
  expect(egg.isActiveInTree).toBe(false);
});

test('what the story waits for next may be tapped while somebody still speaks, but the second of two quick taps means nothing more', async () => {
  let taken = 0;
  const { level, it } = await open(async (told) => {
    told.onTap('door', () => {});
    for (;;) {
      await told.tapped('door');
      taken += 1;
      await told.input.during(told.wait(2));
    }
  });
  const taps = async (seconds: number): Promise<number> => {
    await level.tap(middle(it.find('door').worldBox()));
    await level.run({ seconds });
    return taken;
  };
  await level.run({ seconds: 0.5 });
  expect([await taps(0.2), await taps(4), await taps(1.4), await taps(0.2), await taps(4)]).toEqual([1, 1, 2, 2, 3]);
});

test('whoever is offered what he has no use for says so at once; beside everybody nobody does', async () => {
  const { level, it } = await open((told) => void told.dropped('egg', 'girl'));
  const { x } = it.find('guard');
  const isDeclined = async (to: Point): Promise<boolean> => {
    await level.run({ seconds: 2 });
    await level.drag('room/egg', to);
    await level.run({ seconds: 0.1 });
    return it.find('guard').x !== x;
  };
  expect([await isDeclined({ x: 540, y: 1500 }), await isDeclined(middle(it.find('guard').worldBox()))]).toEqual([false, true]);
});

test('what stands out for a tap has it, too, when somebody has finished; an answer waits until the question has been heard', async () => {
  const told: string[] = [];
  const { level, it } = await open((one) => {
    for (const what of ['egg', 'sign', 'cake']) one.find(what).attach(StandsOut);
    one.find('door').add(new Node('knob')).attach(StandsOut);
    for (const what of ['door', 'egg']) one.onTap(what, () => told.push(what));
    void one.tapped('sign', 'cake').then(({ name }) => told.push(name));
  });
  for (const what of ['door', 'egg', 'cake']) {
    const letGo = it.input.close();
    await level.run({ seconds: 0.1 });
    await level.tap(middle(it.find(what).worldBox()));
    letGo();
    await level.run({ seconds: 0.5 });
  }
  expect(told).toEqual(['door', 'egg']);
});

test('whoever pulls somebody to a thing that belongs to them has it brought; what they refuse, or what loses, stays where it is', async () => {
  const { level, it } = await open((told) => {
    void told.dropped('egg', 'girl', { refusedBy: [told.find('guard')] });
    void told.dropped('cake', 'girl', { glints: false });
  });
  const isLeft = async (who: string, thing: string): Promise<boolean> => {
    await level.run({ seconds: 1 });
    await level.drag(middle(it.find(who).worldBox()), `room/${thing}`);
    await level.run({ seconds: 1 });
    return level.sees(`room/${thing}`);
  };
  expect([await isLeft('guard', 'egg'), await isLeft('girl', 'cake'), await isLeft('girl', 'egg')]).toEqual([true, true, false]);
});

test('whoever leads somebody to what wants a tap has tapped it, also from below the hand that shows something', async () => {
  const { level, it } = await open(() => {});
  let isTapped = false;
  void it.tapped('door').then(() => (isTapped = true));
  for (const [who, wasTapped] of [
    ['cake', false],
    ['girl', true],
  ] as const) {
    it.guide(who);
    await level.run({ seconds: 0.5 });
    await level.drag(middle(it.find(who).worldBox()), 'room/door');
    await level.run({ seconds: 1 });
    expect([who, isTapped]).toEqual([who, wasTapped]);
  }
});

test('whoever pulls one of several choices over another has not chosen that one', async () => {
  const { level, it } = await open(() => {});
  const chosen: string[] = [];
  void it.tapped('guard', 'girl').then(({ name }) => chosen.push(name));
  await level.drag('room/guard', middle(it.find('girl').worldBox()));
  await level.run({ seconds: 1 });
  expect(chosen).not.toContain('girl');
});

test('whoever can be dragged, too, and is brought to a thing that is for him gets it', async () => {
  const { level } = await open((told) => {
    void told.dropped('egg', 'girl');
    void told.dropped('girl', 'door');
  });
  await level.run({ seconds: 1 });
  await level.drag('room/girl', 'room/egg');
  await level.run({ seconds: 2 });
  expect([level.sees('room/girl'), level.sees('room/egg')]).toEqual([true, false]);
});

test.each([
  ['at once', true],
  ['held', false],
] as const)('the hand drags as the finger has to: what is lifted when %s', async (lifts, hasLeft) => {
  const { level, it } = await open(() => {});
  void it.dropped('egg', 'guard', { lifts });
  it.guide('egg', { to: 'guard' });
  const { x, y } = level.at('guidehand').position;
  await level.run({ seconds: 0.8 });
  expect(level.at('guidehand').x !== x || level.at('guidehand').y !== y).toBe(hasLeft);
});

test('what has to be held somewhere is held there by the hand, too', async () => {
  const { level, it } = await open(() => {});
  it.guide('egg', { to: 'guard', holds: 3 });
  await level.run({ seconds: 2 });
  const { x, y } = level.at('guidehand').position;
  await level.run({ seconds: 1.5 });
  expect(level.at('guidehand')).toMatchObject({ x, y, opacity: 255 });
});

test('a hand shows the way until the first touch, and the panel hears of every touch from then on', async () => {
  const { level, it } = await open(() => {});
  let told = 0;
  level.root.on('SWITCHGUIDEHINT', () => void told++);
  it.guide('egg', { to: 'guard', hint: 'hint', after: 1 });
  expect(level.sees('guidehand')).toBe(false);
  await level.run({ seconds: 1.5 });
  expect([level.sees('guidehand'), level.at('hint').active]).toEqual([true, true]);
  await level.tap('timehintsystem/addtime');
  expect([level.sees('guidehand'), told]).toEqual([true, 0]);
  it.onTap('door', () => {});
  const goOn = it.input.close();
  await level.tap({ x: 540, y: 1500 });
  goOn();
  expect(level.sees('guidehand')).toBe(true);
  await level.tap('room/door');
  await level.tap('room/door');
  expect([level.sees('guidehand'), level.at('hint').active, told]).toEqual([false, false, 2]);
  it.guide('egg');
  it.decide('won');
  expect(level.sees('guidehand')).toBe(false);
});

test('whoever drags something before the hand has come is not shown how', async () => {
  const { level, it } = await open((told) => void told.dropped('egg', 'guard'));
  it.guide('egg', { to: 'guard', after: 2 });
  await level.drag('room/egg', { x: 540, y: 1500 });
  await level.run({ seconds: 3 });
  expect(level.sees('guidehand')).toBe(false);
});

test.each([0, 0.6])('the hand goes with the answers, also when a finger was there first and rests for %s s', async (seconds) => {
  const { level } = await open(async (told) => {
    const answered = told.choose('answers');
    told.guide('answers/0', { after: 0.4 });
    await answered;
  });
  const finger = await level.touch('answers/0');
  await level.run({ seconds });
  await finger.lift();
  await level.run({ seconds: 1 });
  expect([level.sees('answers'), level.sees('guidehand')]).toEqual([false, false]);
});

test('who only taps what the hand drags sees it once more; who drags it does not', async () => {
  const { level, it } = await open((told) => void told.dropped('egg', 'guard'));
  it.guide('egg', { to: 'guard' });
  await level.run({ seconds: 1 });
  await level.tap('room/egg');
  expect(level.sees('guidehand')).toBe(false);
  await level.run({ seconds: 1 });
  expect(level.sees('guidehand')).toBe(true);
  await level.drag('room/egg', { x: 540, y: 1500 });
  await level.run({ seconds: 2 });
  expect(level.sees('guidehand')).toBe(false);
});

test('whoever only taps what wants to be dragged sees how: where the level has an answer of its own at the third tap, and not any more once something has been carried', async () => {
  const { level } = await open((it) => {
    for (const thing of ['egg', 'cake']) void it.dropped(thing, 'guard');
    it.guide('door');
    it.onTap('egg', () => {});
  });
  const isShown = async (thing: string): Promise<boolean> => {
    await level.tap(`room/${thing}`);
    await level.run({ seconds: 1 });
    return level.sees('guidehand');
  };
  expect([await isShown('egg'), await isShown('egg'), await isShown('cake')]).toEqual([false, false, true]);
  await level.tap({ x: 540, y: 1500 });
  expect(await isShown('egg')).toBe(true);
  await level.drag('room/egg', { x: 540, y: 1500 });
  await level.run({ seconds: 1 });
  expect(await isShown('cake')).toBe(false);
});

test.each([
  ['guard', true],
  ['egg', true],
  ['door', false],
])('whoever taps a thing, and at once %s, sees how it gets there: %s', async (place, isShown) => {
  const { level } = await open((told) => {
    void told.dropped('cake', ['guard', 'egg']);
    void told.dropped('egg', 'guard');
    told.onTap('egg', () => {});
    told.guide('door');
  });
  await level.tap('room/cake');
  await level.tap(middle(level.at(`room/${place}`).worldBox()));
  await level.run({ seconds: 1 });
  expect(level.sees('guidehand')).toBe(isShown);
});

test.each([{ glints: false }, { comes: false }])(
  'what may lose the level is never dragged by the hand: something else shows how (%j)',
  async (loses) => {
    const { level } = await open((told) => {
      void told.dropped('cake', 'guard', loses);
      void told.dropped('egg', 'guard');
      told.guide('door');
    });
    await level.tap('room/cake');
    await level.run({ seconds: 1 });
    expect(level.at('guidehand').the(GuideHand).takes?.name).toBe('egg');
  },
);

test('the curtain is closed when the blackout settles; whoever leaves hears the music of the game again', async () => {
  let closed: number[] = [];
  const { level, it } = await open(async (told) => {
    await Promise.all([told.blackout(), told.blackout()]);
    closed = told.find('black1').children.map(({ scaleX }) => scaleX);
  });
  await level.run({ seconds: 1.1 });
  expect(closed).toEqual([1, 1]);
  await level.run({ seconds: 0.5 });
  expect(level.sees('black1')).toBe(false);
  it.win();
  it.lose();
  await level.until(() => level.result);
  expect(level.result).toBe('won');
  await level.close();
  expect(level.sounds.at(-1)).toBe('bg_2');
});

test('the hand comes when the curtain has opened', async () => {
  const { level } = await open(async (told) => {
    await told.blackout();
    told.guide('egg');
  });
  await level.run({ seconds: 1.2 });
  expect([level.sees('black1'), level.sees('guidehand')]).toEqual([true, false]);
  await level.until('guidehand', { within: 1 });
  expect(level.sees('black1')).toBe(false);
});

test('whoever begins again hears the tune of the level again', async () => {
  const { level } = await open(() => {});
  ListenerManager.getInstance().trigger(ListenerType.RESTART_GAME);
  await level.run({ seconds: 0.5 });
  expect(level.records.heard.sounding('music')).toEqual(['t_bgm']);
});

test("whoever tries something isn't idle, even if it is wrong", async () => {
  const { level } = await open((it) => void Promise.all([it.dropped('egg', 'guard'), it.tapped('cake')]));
  let told = 0;
  level.root.on('CLOSEGUIDE', () => void told++);
  await level.drag('room/egg', { x: 100, y: 1700 });
  expect(told).toBe(1);
  await level.tap('room/cake');
  expect(told).toBe(2);
});

test("what hangs on a finger takes nobody's name", async () => {
  const { level, it } = await open((told) => void told.dropped('egg', 'guard'));
  const finger = await level.touch('room/egg');
  expect(it.find('egg')).toBe(level.at('room/egg'));
  await finger.lift();
});

test('a clock that has run out leaves a moment for a last picture, without whoever has gone and without a hand; a level that ends by itself has its own', async () => {
  const lastPicture = async (end: (level: Level, it: StoryLevel) => void): Promise<boolean> => {
    const { level, it } = await open(() => {});
    it.timeUp = [
      { who: 'answers', clip: 'shake', meanwhile: true },
      { who: 'hint', shown: true },
      { who: 'hint', clip: 'shake', sound: 'tips' },
    ];
    it.guide('egg');
    expect(level.sees('guidehand')).toBe(true);
    end(level, it);
    await level.run({ seconds: 0.1 });
    expect(level.at('answers').active).toBe(false);
    expect(level.sees('guidehand')).toBe(false);
    expect(level.sounds.includes('tips')).toBe(level.at('hint').active);
    return level.at('hint').active;
  };
  expect(await lastPicture((level) => level.root.the(LevelCtrl_CommonResult).onGameFail())).toBe(true);
  expect(await lastPicture((_, it) => it.lose())).toBe(false);
});

test('a figure walks as its cue says', async () => {
  const { level, it } = await open(() => {});
  void it.perform({ who: 'girl', walks: 400, move: 'sneak' });
  await level.run({ seconds: 0.1 });
  expect(level.at('room/girl').the(Figure).move).toBe('sneak');
});

test('clips are numbered from 1, or as the level has them', () => {
  const words = [{ text: '一' }, { text: '二' }];
  expect([script('a_', words), script('b_', words, 0)].map((table) => table.map(({ clip }) => clip))).toEqual([
    ['a_1', 'a_2'],
    ['b_0', 'b_1'],
  ]);
});

test('a finale goes close to what is funny: words keep their size, everybody takes it in another way, and it lasts as long as it is told', async () => {
  const { level, it } = await open(() => {});
  await level.run({ seconds: 0.1 });
  const size = (path: string): number => level.at(path).worldMatrix().a;
  const [room, words] = [size('room'), size('dialogs')];
  const begun = game.time;
  await Promise.all([it.finale({ on: 'cake', without: ['guard'], lasts: 2 }), level.run({ seconds: 2.1 })]);
  expect(size('room')).toBeGreaterThan(1.5 * room);
  expect(size('dialogs')).toBeCloseTo(words);
  const moods = ['guard', 'girl'].map((who) => it.find(who).the(Figure).mood);
  expect([new Set(moods).size, moods.includes('calm')]).toEqual([2, false]);
  expect(game.time - begun).toBeLessThan(2.3);
});

test('no button lies on a last picture in which something still happens', async () => {
  const { level, it } = await open(() => {});
  let isFree = false;
  it.node.on(
    'finale',
    () => {
      isFree = true;
    },
    it,
  );
  const seen: boolean[] = [];
  void it.poster('cake', [() => seen.push(isFree), { wait: 9 }]);
  await level.run({ seconds: 4 });
  expect(seen).toEqual([true]);
});

test.each([
  ['no mark comes before the result line has been read', {}, 3],
  ['a time that the level fixes holds all the same', { lasts: 1.5 }, 1.7],
])('%s', async (_, plan, seconds) => {
  const { level, it } = await open(() => {});
  GameGlobal.currLevelData = { ...levelEntry('516_17'), result: '第十一个音响明天送到' };
  const begun = game.time;
  const ends = 'lasts' in plan ? it.finale({ on: 'cake', without: ['guard'], ...plan }) : Promise.resolve();
  void ends.then(() => it.win());
  await level.until(() => level.at('ui/dd').scale > 0);
  expect(game.time - begun).toBeCloseTo(seconds, 0);
  await level.until(() => level.result);
});

test('a hand shows from the first second what can be done, once something can be, until the next touch; impatient taps change nothing', async () => {
  const { level } = await open(async (it) => {
    await it.wait(1);
    void it.dropped('egg', 'cake');
    void it.input.during(it.wait(1));
  });
  await level.tap({ x: 540, y: 1500 });
  await level.run({ seconds: 1.5 });
  await level.tap({ x: 540, y: 1500 });
  await level.run({ seconds: 0.4 });
  expect(level.sees('guidehand')).toBe(false);
  await level.run({ seconds: 0.9 });
  expect(level.sees('guidehand')).toBe(true);
  await level.drag('room/egg', { x: 540, y: 1500 });
  await level.run({ seconds: 10 });
  expect(level.sees('guidehand')).toBe(false);
});

test('where several things wait for a tap, the hand visits them all', async () => {
  const { level } = await open((it) => {
    for (const thing of ['door', 'egg']) void it.tapped(thing);
  });
  const shown = new Set<unknown>();
  for (let second = 0; second < 7; second++) {
    await level.run({ seconds: 1 });
    shown.add(level.at('guidehand').the(GuideHand).from);
  }
  expect(shown.size).toBe(2);
});

test('nobody cheers at a drop that the level calls wrong', async () => {
  const takings = async (isWrong: boolean): Promise<string[]> => {
    const { level } = await open((told) => {
      told.onDrop('egg', () => isWrong && told.stir('wrong', 'cake'));
      void told.dropped('egg', 'cake');
    });
    const noticed: string[] = [];
    for (const one of level.root.all(Figure)) one.notice = (mood) => void noticed.push(mood);
    await level.drag('room/egg', 'room/cake');
    await level.run({ seconds: 1 });
    return noticed;
  };
  expect([await takings(false), await takings(true)]).toEqual([
    ['happy', 'laughing'],
    ['puzzled', 'laughing'],
  ]);
});

test('whoever a drop brings in keeps the face he comes with', async () => {
  const { level } = await open((told) => {
    told.find('girl').active = false;
    void told.dropped('egg', 'cake').then(() => told.perform({ who: 'girl', shown: true }));
  });
  const noticed: string[] = [];
  for (const one of level.root.all(Figure)) one.notice = () => void noticed.push(one.node.name);
  await level.drag('room/egg', 'room/cake');
  await level.run({ seconds: 1 });
  expect([level.sees('room/girl'), noticed]).toEqual([true, ['guard']]);
});

test('who has nothing to do takes in a move for a moment, and is as before', async () => {
  const { level, it } = await open(() => {});
  const girl = level.at('room/girl').the(Figure);
  const looks = (): unknown[] => [girl.isFree, girl.mood];
  await level.run({ seconds: 0.1 });
  it.stir('wrong', 'cake');
  await level.run({ seconds: 0.6 });
  const meanwhile = looks();
  await level.run({ seconds: 2 });
  expect([meanwhile, looks()]).toEqual([
    [false, 'calm'],
    [true, 'calm'],
  ]);
  // Unless there is something to weep about.
  girl.mood = 'crying';
  await level.run({ seconds: 2 });
  it.stir('right', 'cake');
  await level.run({ seconds: 0.6 });
  expect(looks()).toEqual([true, 'crying']);
});

test('whoever is told to stay angry at a move does not laugh at it', async () => {
  const { level, it } = await open(() => {});
  const noticed: string[] = [];
  for (const one of level.root.all(Figure)) Object.assign(one, { mood: 'angry', notice: () => void noticed.push(one.node.name) });
  await level.run({ seconds: 2 });
  void it.perform({ who: 'girl', mood: 'angry' });
  it.stir('right', 'cake');
  await level.run({ seconds: 1 });
  expect(noticed).toEqual(['guard']);
});

test('whoever is afraid finds nothing funny about a failure', async () => {
  const { level, it } = await open(() => {});
  const seen: string[] = [];
  for (const name of ['guard', 'girl'])
    Object.assign(level.at(`room/${name}`).the(Figure), { mood: 'scared', notice: (mood: string) => void seen.push(mood) });
  await level.run({ seconds: 2 });
  for (const _ of [1, 2]) {
    it.stir('wrong', 'cake');
    await level.run({ seconds: 1 });
  }
  expect(seen).toEqual(['puzzled', 'shocked', 'puzzled', 'shocked']);
});

test('twins take in a move in the same way, so that no face is a false clue', async () => {
  const { level, it } = await open(() => {});
  const twins = ['guard', 'girl'].map((name) => level.at(`room/${name}`).the(Figure));
  const seen: string[] = [];
  for (const one of twins) Object.assign(one, { twin: 'suspect', notice: (mood: string) => void seen.push(mood) });
  await level.run({ seconds: 2 });
  it.stir('right', 'cake');
  await level.run({ seconds: 1 });
  expect(seen).toEqual(['happy', 'happy']);
});

test.each<[string, (root: Node) => unknown]>([
  ['the whole level ripples', (root) => root.attach(ShowTapOnRect)],
  [
    'things are dragged out of the whole picture',
    (root) => Object.assign(root.add(new Node('source')), { width: 720, height: 1280 }).attach(Draggable, { after: 'back' }),
  ],
])('where %s, whoever is tapped still looks up', async (_, prepare) => {
  const { level } = await open(() => {});
  prepare(level.root);
  const guard = level.at('room/guard');
  const seen: string[] = [];
  guard.the(Figure).notice = (mood) => void seen.push(mood);
  await level.run({ seconds: 2 });
  await level.tap(middle(guard.worldBox()));
  expect(seen).toEqual(['puzzled']);
});

test('whoever has no answer of his own looks up at a tap or a pull, and things give a little, but not to whoever pulls the whole picture', async () => {
  const { level } = await open(() => {});
  const [guard, egg] = [level.at('room/guard'), level.at('room/egg')];
  const gives = async (node: Node): Promise<boolean> => {
    await level.run({ seconds: 0.1 });
    const { scaleX } = node;
    await level.run({ seconds: 1 });
    return scaleX !== node.scaleX;
  };
  await level.run({ seconds: 2 });
  expect(guard.the(Figure).isFree).toBe(true);
  await level.drag(middle(guard.worldBox()), { x: 540, y: 1500 });
  expect(await gives(guard)).toBe(true);
  await level.tap(middle(guard.worldBox()));
  expect(await gives(guard)).toBe(true);
  // His hair is he, too.
  const { y, height } = guard.worldBox();
  await level.tap({ x: middle(guard.worldBox()).x, y: y + height + 20 });
  expect(await gives(guard)).toBe(true);
  // Ripples are no answer.
  level.root.attach(ShowTapOnRect);
  await level.tap(middle(egg.worldBox()));
  expect(await gives(egg)).toBe(true);
  // Also where the whole picture can be pulled.
  const room = Object.assign(level.at('room'), { width: 720, height: 1280 });
  room.on('touchMove', () => {});
  expect(game.touches.under(middle(egg.worldBox()))).toBe(room);
  await level.tap(middle(egg.worldBox()));
  expect(await gives(egg)).toBe(true);
  await level.drag(middle(egg.worldBox()), { x: 540, y: 1500 });
  expect(await gives(egg)).toBe(false);
});

test('what a story has drawn by itself gives a little with all that hangs on it, but no wall does', async () => {
  const { level } = await open(() => {});
  const drawn = (width: number): Picture => picture(path(`M${-width / 2} -40h${width}v80h${-width}Z`, '#ffffff'));
  const [sign, wall] = build(
    <node>
      <node name="sign" y={-500}>
        <Sprite picture={drawn(200)} />
        <Sprite picture={drawn(60)} />
      </node>
      <Sprite name="wall" y={300} picture={drawn(500)} />
    </node>,
  ).children as [Node, Node];
  const moves = async (node: Node): Promise<boolean> => {
    await level.tap(middle(node.worldBox()));
    await level.run({ seconds: 0.1 });
    return node.scaleX !== 1;
  };
  for (const node of [sign, wall]) level.root.add(node);
  await level.run({ seconds: 2 });
  expect([await moves(sign), await moves(wall)]).toEqual([true, false]);
});

test('who taps a place for drops sees what can be dragged', async () => {
  const { level } = await open((it) => void it.dropped('egg', 'guard'));
  await level.run({ seconds: 2 });
  await level.tap(middle(level.at('room/cake').worldBox()));
  await level.run({ seconds: 0.2 });
  expect(level.sees('room/egg/glint')).toBe(false);
  await level.tap(middle(level.at('room/guard').worldBox()));
  await level.run({ seconds: 0.2 });
  expect(level.sees('room/egg/glint')).toBe(true);
});

test('what is still on a finger when the curtain has closed goes home, and changes nothing in the next scene', async () => {
  const { level, it } = await open((it) => void it.dropped('egg', 'cake'));
  let drops = 0;
  level.root.on('dropped', () => void drops++);
  const finger = await level.touch('room/egg');
  await finger.moveTo(middle(level.at('room/cake').worldBox()), { seconds: 0.5 });
  void it.blackout();
  await level.run({ seconds: 2 });
  await finger.lift();
  await level.run({ seconds: 0.5 });
  expect(drops).toBe(0);
  await level.drag('room/egg', 'room/cake');
  expect(drops).toBe(1);
});

test('when the time is up nobody goes on smiling, but for whoever must not know of it and those for whom the level has a face', async () => {
  const { level } = await open(() => {});
  level.at('room/guard').the(Figure).heeds = false;
  const moods = async (one: Level): Promise<string[]> => {
    const figures = ['guard', 'girl'].map((name) => one.at(`room/${name}`).the(Figure));
    for (const figure of figures) figure.mood = 'happy';
    one.root.the(LevelCtrl_CommonResult).onGameFail();
    await one.run({ seconds: 0.1 });
    return figures.map(({ mood }) => mood);
  };
  expect(await moods(level)).toEqual(['happy', 'sad']);
  const next = await open(() => {});
  next.it.timeUp = [{ who: 'guard', mood: 'laughing' }];
  expect(await moods(next.level)).toEqual(['laughing', 'shocked']);
});
