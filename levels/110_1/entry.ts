export const iconTitle = '池塘里有个人';
export const level = '递对东西，帮阿强躲过王姐';
export const hint = '会响的、会发光的，千万别给。';
export const result = '王姐走了，鱼认识他了。';
