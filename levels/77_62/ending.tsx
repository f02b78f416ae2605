/*
 * Builds the closing picture as one node named end, which starts inactive and does not switch
 * itself on. Parents crouch on the throne, the heart with the reversed question hangs above them,
 * and the children stand in front with the dog. The poster node has a place and a size but no
 * content.
 */
import { Figure, Room, Thing } from 'art/components';
import type { Sewn } from 'art/figure/types';
import { type Markup, Sprite } from 'engine';
import * as art from './drawings';

/**
 * A look takes a list of sewn pieces, so even a single one is wrapped.
 */
const chest = (drawing: string): readonly Sewn[] => [{ bone: 'chest', art: drawing }];

/** The same stage, and now the two sit on the chair. */
export const Reversed = (): Markup => (
  <node name="end" active={false}>
    <Room wall="plain" tone="yellow" floor="planks" light="evening" y={100} carpet="red" />
    <Sprite picture={art.drapes} y={60} />
    <Thing of="throne" x={0} y={-316} scale={1.75} />
    <Figure who="father" costume="groom" mood="scared" pose="crouch" x={-94} y={-150} scale={1.2} shadow={false} />
    <Figure who="mother" costume="qipao" look={{ hair: 'bun' }} mood="shocked" pose="crouch" x={94} y={-150} scale={1.2} shadow={false} />
    <Sprite picture={art.reversed} y={440} scale={1.42} />
    <Figure who="boy" look={{ sewn: chest(art.sash) }} mood="cheeky" pose="cheer" x={-240} y={-360} scale={1.12} />
    <Figure
      who="girl"
      look={{ sewn: chest(art.sash) }}
      mood="laughing"
      pose="cheer"
      hold={{ L: 'lollipop', R: 'lollipop' }}
      x={236}
      y={-360}
      scale={1.12}
    />
    <Sprite picture={art.candidate} y={-350} scale={1.05} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
