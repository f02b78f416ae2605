/**
 * Holds the level's texts; the solution steps follow the order of `plates`.
 */
export const iconTitle = '漂来一瓶唠叨';
export const level = '接够360个瓶子，造船救爸妈';
export const hint = '最后两块都吃亏？松手，从中间漂过去。';
export const answer = `1. 按住小满左右拖，接瓶子
2. 第一块，站右边：+50
3. 第二块，站左边：+30
4. 第三块，站左边：x2
5. 第四块，站右边：x2
6. 第五块，松手，从中间过`;
export const result = '人救回来了，讲了一路卷子。';
