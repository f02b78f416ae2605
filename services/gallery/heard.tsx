import type { Exhibit } from 'art/components/gallery/exhibits';
import { wanted } from 'art/components/gallery/wanted';
import { edge, face } from 'art/components/ui/buttons';
import { print } from 'art/components/ui/caption';
import { Drawn } from 'art/components/ui/Drawn';
import { game, type Markup, type Node, playClip, textWidth } from 'engine';

const HIGH = 66;

/** Looks like a button with a name and some words below it. */
export const key = (w: number, name: string, words = ''): Markup => {
  const size = Math.min(24, (w - 16) / textWidth(name, 1));
  const caption = { fill: '#ffffff', rim: '#523794', rimWidth: 3 };
  const art = edge(w, HIGH, 'violet') + face(w, HIGH, 'violet') + print(0, words ? -10 : 0, name, { ...caption, size });
  return <Drawn art={art + (words && print(0, 16, words, { ...caption, size: 17 }))} />;
};

/** Each tap plays it from its beginning, and ends what was heard before. */
export const hear = (clip: string, node: Node): void => {
  game.audio.stopEffects();
  void game.audio.effect(clip);
  void playClip(node, 'beat');
};

export const heard = (clip: string, name: string, show: () => Markup): Exhibit[] => {
  const tap = (node: Node): string => {
    hear(clip, node);
    return `${name} ${(game.audio.seconds(clip) ?? 0).toFixed(1)} s`;
  };
  return wanted(name) ? [{ name, show, tap }] : [];
};
