/**
 * Holds the level's texts as plain strings, the answer as one numbered, multi-line string.
 */
export const iconTitle = '别跟爷爷说话';
export const level = '接住粮食，攒够750斤';
export const hint = '过门时别松手，站在中间什么也拿不到。';
export const answer = `1. 按住爷爷左右拖，接粮食，躲小贼
2. 第一块，站右边：+10
3. 第二块，站左边：+100
4. 第三块，站左边：x2
5. 最后一块，挑块头大的：站右边`;
export const result = '粮食一粒没少，都在哼哼肚子里。';
