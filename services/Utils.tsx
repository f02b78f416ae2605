import { build, game, Label, tween } from 'engine';

export const Utils = {
  /** A large caption that pops up high on the screen and fades. */
  showTextTips(text: string): void {
    const tip = build(
      <Label name="TextTips" text={text} size={60} y={600} scale={0} anchorY={0} color={0x000000} outline={0xffffff} outlineWidth={14} />,
    );
    game.find('Canvas')?.add(tip);
    tween(tip)
      .to(0.35, { scale: 1 })
      .by(1.4, { y: 40, opacity: -255 })
      .call(() => tip.destroy());
  },
};
