/**
 * Holds the level's texts as plain strings, the answer with one step per line.
 */
export const iconTitle = '这顿吃了一百年';
export const level = '左右拖，找出十位赖着的客人';
export const hint = '真的寄居蟹，不穿皮鞋。';
export const answer = `1. 点金汤盆、紫茶壶、蒸笼
2. 点镜子，撕纸条，拼两块碎片，再点镜子
3. 点地毯上的木板，再点饭盒
4. 点穿布鞋的蟹壳
5. 点老相机、倒着的冰淇淋桶
6. 火柴拖到蜡烛，点阿飘
7. 点最右边的绿垃圾桶`;
export const result = '限时两小时，他们吃了一百年。';
