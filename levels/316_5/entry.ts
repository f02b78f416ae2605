/**
 * Texts of the level for the player; steps 5 and 7 find clues 7 and 5.
 */
export const iconTitle = '谁给仙人掌穿毛衣';
export const level = '找齐十条线索，再打对电话';
export const hint = '锦旗擦一擦，箱子打开看看。';
export const answer = `1. 点枕边的娃娃
2. 点冰箱口袋里的车票
3. 点地上的照片
4. 点照片里的红心
5. 向左拉，把抹布拖到脏锦旗上
6. 点箱子，再点里面的纸
7. 点保温杯
8. 点舞鞋
9. 点马桶上的药油瓶
10. 点门上的钥匙
11. 点床头发亮的手机
12. 打给奶奶`;
export const result = '仙人掌扎坏了三件，还在织。';
