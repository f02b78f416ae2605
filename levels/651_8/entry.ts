/**
 * Nothing but texts: title, goal, hint, an answer in steps, closing line.
 */
export const iconTitle = '皇上的轿子超重';
export const level = '把轿子从2400斤减到97斤';
export const hint = '最后两件新衣，谁也看不见。松手站中间，别拿。';
export const answer = `1. 按住轿子左右拖，接绿光的，躲红光的
2. 第一块，站左边：-110
3. 第二块，站右边：-220
4. 第三块，站右边：x0.25
5. 第四块，站左边：÷2
6. 最后是两件新衣：松手，站中间`;
export const result = '从此，皇上的轿子自带双腿。';
