/**
 * The words shown for this level, from its title to its closing line.
 */
export const iconTitle = '僵尸见家长';
export const level = '左右滑，把僵僵扮成活人';
export const hint = '新鲜的、干净的都对。最后把闹钟拖进爱心，再往左滑。';
export const answer = `1. 左滑：花衬衫
2. 左滑：向日葵
3. 右滑：假发
4. 右滑：腮红
5. 左滑：草帽
6. 左滑：白球鞋
7. 闹钟拖进爱心
8. 左滑，装上心跳`;
export const result = '午饭很香，全家躺着吃的。';
