export const iconTitle = '头一回见家长';
export const level = '左右滑，帮阿强收拾得像样';
export const hint = '空着手可不行：最后两样，合成一样。';
export const result = '丈母娘最满意那袋大米。';
