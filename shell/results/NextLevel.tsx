/*
 * Shows a preview of the level to come, with picture, title and a line that tells whether it can
 * be played yet, or a single notice if there is none.
 */
import { INK, TYPE } from 'art/components/ui/caption';
import { Well } from 'art/components/ui/surfaces';
import { Label, type Markup } from 'engine';
import { GameData, isBuilt, LevelConfig, nextBuilt } from 'services';
import { LevelPicture } from 'shell/LevelPicture';

/** What is on next. */
export const NextLevel = ({ y }: { y: number }): Markup => {
  const all = LevelConfig[GameData.leveltype] ?? [];
  // Without an entry at nextBuilt, the one at currectlevel is announced as still in rehearsal,
  // unless isBuilt says otherwise.
  const next = all[nextBuilt(GameData.currectlevel)] ?? all[GameData.currectlevel];
  return (
    <Well w={500} h={160} y={y}>
      {!next && <Label text="已是当前最后一关" size={TYPE.body} color={INK} />}
      {next && <LevelPicture of={next.iconUrl} x={-158} scale={0.5} />}
      {next && <Label text={isBuilt(next.localRes) ? '下一场' : '下一场，还在排练'} size={TYPE.tiny} color={INK} x={78} y={30} />}
      {next && <Label text={next.iconTitle} fit="shrink" width={300} height={50} size={TYPE.body} color={INK} x={78} y={-14} />}
    </Well>
  );
};
