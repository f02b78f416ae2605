import { LevelCell } from 'art/components/ui/LevelCell';
import type { Markup } from 'engine';
import { levels } from 'levels';

const SIZE_ON_LIST = 0.7;

/** The icon of a level on its cell, large and as the level list shows it. */
export const scene = async (id = ''): Promise<Markup> => {
  const { icon } = (await levels.icons?.[id]?.()) ?? {};
  if (!icon) throw new Error(`There is no levels/${id}/icon.ts`);
  const cell = { no: 1, title: levels.titles[id]?.iconTitle ?? id, picture: icon };
  return (
    <node name="icon">
      <LevelCell {...cell} scale={2} y={180} />
      <LevelCell {...cell} scale={SIZE_ON_LIST} y={-400} />
    </node>
  );
};
