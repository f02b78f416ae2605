/**
 * Holds the level's title, task, hint, eight-step solution and closing line as plain strings.
 */
export const iconTitle = '点名还是点菜';
export const level = '改好写错的名字，再点名';
export const hint = '先把门关上，才敢叫第七个。';
export const answer = `1. 筷子拖到“花牛”下面，点花生
2. “胡木叔”往左滑，点胡椒
3. “田虫累”往右滑，点田螺
4. “年米羔”滑一下，点年糕
5. “石木留”往左滑，点石榴
6. 咪咪拖到“于王”上，点于干
7. 点关门
8. 最后才点池范`;
export const result = '名点完了，菜也上齐了。';
