/*
 * Builds two girls of the same kind, the evidence, and the parts for accusing and for the
 * verdicts. The controller gets its nodes by name, and its trials name the fish, the lamp, the
 * question and the heads, so these names have to stay the same on both sides.
 */
import { Figure, Prop, Room } from 'art/components';
import { Label, ProgressBar, Shape } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { Guises } from 'kits/story/Guises';
import { LevelRoot } from 'kits/story/LevelRoot';
import { Accusation, Alone, Verdicts } from 'kits/suspects/parts';
import { LevelCtrl_900_1 as LevelCtrl } from './controller';

/**
 * The keys are the looks that the controller asks for in its trials and after an accusation. Being
 * caught also shows the child called tail.
 */
const guises = {
  greedy: { mood: 'love', pose: 'cheer' },
  caught: { look: { extras: ['catEars', 'whiskers'] }, mood: 'shy', shows: ['tail'] },
  wronged: { mood: 'crying' },
} as const;

/**
 * Both girls come from here and differ only in name and place. The head is a node of its own with
 * a size but no picture, so that a trial can ask for a tap on left/head or right/head.
 */
const girl = (name: string, x: number) => (
  <Figure name={name} who="girl" twin="girl" x={x} y={-200} active={false}>
    <Guises of={guises} />
    <node name="head" width={100} height={100} y={220} />
    <Prop name="tail" of="paw-prints" size={60} x={70} />
  </Figure>
);

export const scene = (
  <LevelRoot name="900_lv_1">
    <LevelCtrl left="left" right="right" btns="btns" prison="prison" ProgressBar="counter" />
    <Room name="room" wall="stripes" floor="planks" />
    <Verdicts of={2} gap={140} y={300} right={<Prop of="cat-face" />} wrong={<Prop of="broken-heart" />} />
    <node name="counter" y={420}>
      <ProgressBar bar="./bar" />
      <Shape name="bar" width={200} height={50} color={0xff9f43} />
      <Label name="lbl" size={40} />
    </node>
    <Prop name="lamp" of="light-bulb" size={120} y={150} active={false} />
    {girl('left', -180)}
    {girl('right', 180)}
    <Prop name="fish" of="fish" size={110} y={-440}>
      <Draggable />
    </Prop>
    <Alone name="question">
      <Prop name="letter" of="love-letter" size={300} isCentred />
    </Alone>
    <Accusation caption="是猫！" y={-290} />
  </LevelRoot>
);
