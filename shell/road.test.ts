import { KEY } from 'services/state/GameData';
import { scene } from 'testing/fixtures/900_1/scene';
import { sounds } from 'testing/fixtures/900_1/sounds';
import { openShell } from 'testing/Shell';
import { expect, test } from 'vitest';
import 'testing';

const bridge = { scene, sounds };

test('the road', async () => {
  const player = openShell({ plays: { '544_1': bridge, '516_75': bridge } });
  await player.tap('Canvas/PreStartUI/start');
  await player.run({ seconds: 1 });
  console.error(player.texts.join('|'));
  await player.tap('Canvas/level/view/content/1/544_1');
  await player.until('Canvas/game/levelContent/900_lv_1');
  console.error(player.texts.join('|'));
  await player.drag('Canvas/game/levelContent/900_lv_1/table/bread', 'Canvas/game/levelContent/900_lv_1/goose');
  await player.until(() => player.find('Canvas/game/resultLayer'), { within: 20 });
  await player.run({ seconds: 1 });
  console.error(player.texts.join('|'));
  await player.tap('Canvas/game/resultLayer/panel/body/normal');
  await player.until(() => player.find('Canvas/game/boxLayer'));
  await player.run({ seconds: 3 });
  console.error(player.texts.join('|'));
  await player.tap('Canvas/game/boxLayer/panel/continue');
  await player.run({ seconds: 1 });
  console.error(player.texts.join('|'), player.stored.Find);
});
