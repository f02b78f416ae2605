/**
 * The texts about the level; the answer follows the order of its steps.
 */
export const iconTitle = '皇上也怕迟到';
export const level = '滑一下换位，别拿错东西';
export const hint = '老东西归皇上，新东西归豆豆。位置对了就别动。';
export const answer = `1. 滑一下：皇上到右边，吃御膳
2. 滑一下：皇上到左边，穿龙袍
3. 别动：蛐蛐罐
4. 滑一下：到右边，拿玉玺
5. 滑一下：到左边，戴皇冠
6. 别动：奏折
7. 滑一下：到右边，坐轿子`;
export const result = '第二天，皇上打听怎么转学。';
