/**
 * Gives the player-facing texts of the homework hunt, with the solution in numbered steps.
 */
export const iconTitle = '谁的作业没写完';
export const level = '翻翻姥姥家，找出十份作业';
export const hint = '能掀的都掀开。有一份等不及，自己来。';
export const answer = `1. 点棉被，再点日记
2. 点灶门，再点红薯
3. 点蒸笼，再点包子
4. 点母鸡，再点鸡窝
5. 点窗上的白窗花
6. 点老照片，再点描红本
7. 点旺财，再点生字本
8. 梁上那一大捆，不点它也来
9. 点窗上的霜，再点雪人帽子
10. 点挂历，再点计划`;
export const result = '母女俩的都找齐了。昨天开学。';
