import { picture } from 'art';
import { Figure, Prop, Thing, Within } from 'art/components';
import { box } from 'art/svg';
import { game, middle, Sprite } from 'engine';
import { Panorama } from 'kits/find/Panorama';
import { InputGate } from 'kits/story/InputGate';
import { LevelRoot } from 'kits/story/LevelRoot';
import { StoryLevel } from 'kits/story/StoryLevel';
import { openScene } from 'testing';
import { expect, test } from 'vitest';
import { Draggable } from './Draggable';
import { LevelTargetItem } from './LevelTargetItem';
import { Target } from './Target';
import { TokenStack } from './TokenStack';

class Farm extends StoryLevel {
  override async play() {
    await this.allFilled();
    await this.settled();
    this.win();
  }
}

test('each place takes its drops, looks new, is heard and has its say; when all are full and the last line is over, the level goes on', async () => {
  const bed = { before: <node name="hay" />, after: <node name="piglet" />, spot: [0, 0, 100, 100] } as const;
  const level = await openScene(
    <LevelRoot name="farm">
      <Farm />
      <Target name="cart" x={-200} {...bed} sound="lv316_step" says={['cart', '呼噜']} />
      <Target name="pot" x={200} {...bed} does={[{ who: 'cart', to: { y: 50 } }]} says={['pot', '别点火']} />
      <node name="piglets" y={-400}>
        <TokenStack placesBreathe />
        {[0, 1].map((i) => (
          <node name={`piglet${i}`} width={60} height={60} />
        ))}
      </node>
    </LevelRoot>,
    { player: 'quick' },
  );
  await level.run({ seconds: 0.5 });
  expect(level.at('cart/before').scaleY).toBeGreaterThan(1.01);
  await level.tap('piglets');
  await level.run({ seconds: 0.2 });
  expect(level.at('cart').scaleX, 'a tap shows where it can go').not.toBe(1);
  await level.drag('piglets', 'cart');
  await level.until(() => level.texts.includes('呼噜'));
  expect([level.sees('cart/before'), level.at('cart/after').active, level.at('cart/rect').active, level.sounds.includes('lv316_step')]).toEqual([
    false,
    true,
    true,
    true,
  ]);
  await level.run({ seconds: 5 });
  expect(level.result).toBeNull();
  await level.drag('piglets', 'pot');
  await level.until(() => level.texts.includes('别点火'));
  expect([level.result, level.at('cart').y]).toEqual([null, 50]);
  await level.until(() => level.result);
  expect(level.result).toBe('won');
});

test('whoever has served all that is on the screen sees that the picture goes on', async () => {
  const place = { before: <node name="hay" />, after: <node name="piglet" />, spot: [0, 0, 100, 100] } as const;
  const level = await openScene(
    <LevelRoot name="farm">
      <Farm />
      <Panorama w={1440}>
        <Target name="cart" x={-200} {...place} />
        <Target name="pot" x={900} {...place} />
      </Panorama>
      <node name="piglets" y={-400}>
        <TokenStack placesBreathe />
        <node width={60} height={60} />
        <node width={60} height={60} />
      </node>
    </LevelRoot>,
  );
  const picture = level.at('view/picture');
  await level.run({ seconds: 9 });
  expect(picture.x).toBe(0);
  await level.drag('piglets', 'cart');
  await level.until(() => picture.x < -60, { within: 9 });
  await level.until(() => picture.x === 0);
  // At once, if something is still offered here.
  await level.drag('piglets', 'cart');
  await level.until(() => picture.x < -60, { within: 1 });
});

test('a place without a measured area is as large as what is seen of its drawing', async () => {
  const bath = (
    <Thing of="washTub">
      <Within>
        <Figure who="boss" y={-150} />
      </Within>
    </Thing>
  );
  const level = await openScene(
    <node name="bath">
      <InputGate />
      <Target name="tub" before={bath} after={bath} how={null} />
      <Prop name="soap" of="soap" size={40} y={-500}>
        <Draggable onto={['tub']} after="back" />
      </Prop>
      <node name="draglayer" />
    </node>,
    { player: 'quick' },
  );
  const taken: number[] = [];
  level.root.on('dropped', () => void taken.push(y));
  level.at('tub').the(LevelTargetItem).takes = 9;
  let y = 0;
  // His feet, the tub, his face, and the air above.
  for (y of [-100, 30, 110, 400]) {
    await level.drag('soap', level.at('tub').toWorld({ x: 0, y }));
    await level.run({ seconds: 1 });
  }
  expect(taken).toEqual([30, 110]);
});

test('a place that the story has drawn itself gives a little at a tap, and a wall does not', async () => {
  const drawn = (w: number) => <Sprite picture={picture(box(-w / 2, -60, w, 120, '#804020'))} />;
  const level = await openScene(
    <LevelRoot name="ship">
      <Farm />
      <Target name="cannon" y={200} before={drawn(200)} after={drawn(200)} />
      <Target name="wall" y={-200} before={drawn(500)} after={drawn(500)} />
    </LevelRoot>,
  );
  const gives = async (name: string): Promise<boolean> => {
    await level.tap(middle(level.at(name).worldBox()));
    await level.run({ seconds: 0.1 });
    return level.at(name).scaleX !== 1;
  };
  expect([await gives('cannon'), await gives('wall')]).toEqual([true, false]);
});

class Greets extends StoryLevel {
  override async play() {
    await this.input.during(this.wait(1.5));
  }
}
/** Things for a host who greets first, and the names of those that he has been given. */
const party = async () => {
  const given: string[] = [];
  const level = await openScene(
    <LevelRoot name="party">
      <Greets />
      <node name="host" width={200} height={200} />
      {['cake', 'hat', 'balloon'].map((name, i) => (
        <node name={name} x={-200 + 200 * i} y={-400} width={60} height={60} />
      ))}
    </LevelRoot>,
    { player: 'quick' },
  );
  const host = level.at('host');
  for (const name of ['cake', 'hat', 'balloon']) {
    level.at(name).attach(Draggable, { onto: [host] });
    level.at(name).on('dropped', () => void given.push(name));
  }
  await level.run({ seconds: 0.1 });
  return { level, host, given };
};
test('what is given while somebody speaks gets there one after the other, and at once when a finger comes', async () => {
  const { level, host, given } = await party();
  for (const name of ['cake', 'hat']) await level.drag(level.place(name), host);
  expect(given).toEqual([]);
  // The cake is on its way when the next thing is taken.
  await level.until(() => !level.sees('cake'));
  await level.drag('balloon', host);
  await level.run({ seconds: 1 });
  expect(given).toEqual(['cake', 'balloon', 'hat']);
});

test("a finger that is at the next thing already when the greeting ends doesn't overtake what was given before", async () => {
  const { level, host, given } = await party();
  await level.drag(level.place('cake'), host);
  game.touches.put('start', level.at('hat').toWorld());
  await level.run({ seconds: 2 });
  for (const kind of ['move', 'end'] as const) {
    game.touches.put(kind, host.toWorld());
    await level.run({ seconds: 0.1 });
  }
  await level.run({ seconds: 1.5 });
  expect(given).toEqual(['cake', 'hat']);
});

test('what was given too early is not lost when a quick finger gives something else first, and that is answered', async () => {
  const { level, host, given } = await party();
  const greeter = level.root.the(Greets);
  await level.drag(level.place('cake'), host);
  void greeter.dropped('hat').then(() => greeter.input.during(greeter.wait(1)));
  await level.until(() => greeter.input.isOpen);
  // Almost long enough for the cake to set out.
  await level.run({ seconds: 2 / 60 });
  game.touches.put('start', level.at('hat').toWorld());
  await level.run({ seconds: 0.1 });
  for (const kind of ['move', 'end'] as const) game.touches.put(kind, host.toWorld());
  await level.run({ seconds: 3 });
  expect(given).toEqual(['hat', 'cake']);
});

test('what is given too early to the first of a queue is not for whoever has hair that reaches over him', async () => {
  const square = picture(box(-100, -100, 200, 200, '#804020'));
  const level = await openScene(
    <LevelRoot name="queue">
      <Greets />
      <Sprite name="first" picture={square} />
      <node name="next" x={150}>
        <Sprite picture={square} />
        <node name="rect" width={60} height={200} />
      </node>
      <node name="cake" y={-400} width={60} height={60} />
    </LevelRoot>,
    { player: 'quick' },
  );
  const [first, next, cake] = [level.at('first'), level.at('next'), level.at('cake')];
  cake.attach(Draggable, { onto: [first, next], accepts: (place) => place === first });
  await level.run({ seconds: 0.1 });
  await level.drag(level.place(cake), first.toWorld({ x: 80, y: 0 }));
  await level.run({ seconds: 2.5 });
  expect(level.sees('cake')).toBe(false);
});
