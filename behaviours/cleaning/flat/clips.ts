/** How tools and spiders work. */
import { Thing } from 'art/components/Thing';
import { clip, type Node, playClip, tween } from 'engine';
import { AudioManager } from 'services';
import { Task_MoveTool_cleanKZ, Task_MoveTool_nAni_cleanKZ, Tool_MoveTool_cleanKZ } from '../moveTool';

const sound = (name: string) => (): void => void AudioManager.playEffect(name);
const done = (node: Node): void => node.the(Tool_MoveTool_cleanKZ).ani_comp();
/** The level answers it with a last word. */
const bidFarewell = (node: Node): void => node.bubble('farewell', undefined);
const all =
  (...calls: ((node: Node) => void)[]) =>
  (node: Node): void => {
    for (const call of calls) call(node);
  };

export const rub = clip({ angle: { 0.08: 9, 0.24: -9, 0.32: 0 } }, { loops: true, onTop: true });
export const rest = clip({ angle: { 0: 0 } }, { onTop: true });

const switched =
  (look: string) =>
  (tool: Node): void => {
    tool.at('core/body').the(Thing).look = look;
  };
/** The ball of dust vanishes in the nozzle, and the vacuum cleaner hiccups. */
const swallow = (tool: Node): void => {
  const task = tool.lineage.map((one) => one.get(Task_MoveTool_cleanKZ)).find((one) => one);
  const ball = task?.currTaskNode;
  if (!ball) return;
  bidFarewell(ball);
  void playClip(ball, 'popOut');
};
export const suck = clip({
  './core/body': {
    x: { 0: 105, 0.05: 101, 0.1: 109, 0.15: 101, 0.2: 109, 0.25: 101, 0.3: 109, 0.35: 101, 0.4: 105 },
    scaleY: { 0.55: 1, 0.65: 1.18, 0.8: [1, 'backOut'] },
  },
  call: { 0: all(switched('running'), sound('lv511_10_lsm')), 0.3: swallow, 0.6: sound('lv306_1_3'), 0.85: all(switched('still'), done) },
});
export const stand = clip({ call: { 0: switched('still') } });

/** The bottle is the tool, but only the spider is told. */
const spray =
  (look: string) =>
  (spider: Node): void => {
    const task = spider.lineage.map((one) => one.get(Task_MoveTool_nAni_cleanKZ)).find((one) => one);
    if (task) switched(look)(task.tool);
  };
/** Off to another flat, with all one has. */
const leave = (spider: Node): void => {
  spider.at('luggage').active = true;
  void playClip(spider.at('luggage'), 'popIn');
};
export const climb = clip({
  angle: { 0.1: 14, 0.25: -14, 0.4: 10, 0.5: 0 },
  call: {
    0: all(spray('spraying'), sound('lv316_jet'), bidFarewell),
    0.5: all(spray('still'), leave, sound('300_ef_release')),
    0.9: (spider) => void tween(spider).by(0.7, { y: 900 }, 'backIn'),
    1.7: done,
  },
});
