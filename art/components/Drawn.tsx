import { Label, type Markup, type NodeFields, Sprite } from 'engine';
import type { Svg } from '../svg';
import { piece } from '../ui/caption';

interface Plan extends NodeFields {
  /** A drawing of the interface: `button({ caption: '开始' })`. */
  art: Svg;
  /** Names the node of its words, for whoever changes them. */
  words?: string;
  children?: Markup;
}

/** A piece of the interface, its words written by the engine. */
export const Drawn = ({ art, words = 'words', children, ...node }: Plan): Markup => {
  const { picture, captions } = piece(art);
  return (
    <Sprite {...node} picture={picture}>
      {captions.map((caption) => (
        <Label name={words} {...caption} />
      ))}
      {children}
    </Sprite>
  );
};
