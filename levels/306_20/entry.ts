/**
 * Holds the texts the player reads: title, task, hint, solution and closing line.
 */
export const iconTitle = '大衣在打呼噜';
export const level = '点出藏在两人身上的十只动物';
export const hint = '盯住一处看，它会眨眼。';
/**
 * Numbered in playing order, not like the names in models.tsx: step 4, his hair, is quiff_5 there,
 * and step 5, her handbag, is bag_4.
 */
export const answer = `1. 点他的熊大衣
2. 点她的孔雀裙
3. 点他的领带
4. 点他的头发，再点换装
5. 点她的手提包
6. 点她的毛领，再点换装
7. 点他的蝴蝶结
8. 点他的拖鞋
9. 点她的红帽子
10. 点她睡衣条纹里的变色龙`;
export const result = '下季流行：自己的衣服。';
