import { build, game, Label, tween } from 'engine';

export const Utils = {
  /** A large caption that pops up high on the screen and fades. */
  showTextTips(text: string): void {
    const tip = game.find('Canvas')?.add(build(<Label name="TextTips" text={text} size={60} y={600} scale={0} anchorY={0} color={0} />));
    if (tip)
      tween(tip)
        .to(0.35, { scale: 1 })
        .by(1.4, { y: 40, opacity: -255 })
        .call(() => tip.destroy());
  },
};

export const RandomUtils = {
  /** A whole number; both ends may come. */
  getRandomInt: (min: number, max: number): number => Math.floor(game.random() * (max - min + 1)) + min,
};
