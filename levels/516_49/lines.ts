/*
 * Binds every line of the level to its speaker, under keys that the trials, reactions and
 * controller use.
 */
import { script, spokenBy } from 'kits/story/lines';

const grandpa = spokenBy('guard');
const grandma = spokenBy('neighbour');
const boy = spokenBy('boy');
const father = spokenBy('charmer');

/**
 * A line carries its speaker with it, so what either bear may say when pointed at exists twice,
 * and `accused` chooses by side. `temple` and `dream` set their own `seconds`.
 */
export const lines = script('lv516_49_', {
  opening: father('妈，豆豆放这儿，春天来接！'),
  hard: boy('太难了！\n这题谁会？'),
  mine: grandpa('归我！……我说梦话。'),
  snores: grandpa('呼……噜……'),
  salt: grandma('呼……\n盐放少了……\n呼……'),
  saltAgain: grandma('盐的事，我得管！'),
  story: boy('从前，有座山……'),
  temple: { ...grandma('山里有座庙！\n……呼。'), seconds: 3 },
  snoresOn: grandpa('呼……呼……呼噜……'),
  photo: grandma('拍左脸，左脸年轻！'),
  woken: grandpa('嗯？开春了？开饭！'),
  caught: grandpa('好好好，再堆一个！'),
  gossip: grandma('后来呢？……呼噜。'),
  rollCall: boy('点名啦！熊爷爷！'),
  snoresTwice: grandma('噜……噜……噜……'),
  present: grandpa('到！……没到，睡着呢。'),
  hands: boy('睡着的，请举手！'),
  dream: { ...grandma('梦里正吃席，没空。'), seconds: 3, form: 'thought' },
  late: grandpa('呼……再睡一百天。'),
  success: father('睡得真乖！\n再放一个冬天！'),
  failure: father('三天，吃光一冬的粮？'),
  glow: boy('咦，被窝里谁在发光？'),
  wokenHer: grandma('嗯？开春了？开饭！'),
  caughtHer: grandma('好好好，再堆一个！'),
});
