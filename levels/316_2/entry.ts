/**
 * Plain texts about the level; the ten steps of the answer follow the numbers of the finds.
 */
export const iconTitle = '爷爷说他没钱';
export const level = '帮小满找出爷爷藏的1288元';
export const hint = '爷爷说没有的地方，就有。';
export const answer = `1. 点镜子，再点二百五
2. 点漱口杯里的四块
3. 点药柜，再点一百二
4. 点厕纸，再点五十
5. 点毛巾架上的臭袜子
6. 点浴缸边的鸭子
7. 点洗衣机，再点二百六
8. 点浴帘，再点小伞
9. 把锤子拖到贴字条的墙，再点红包
10. 点脏衣篮`;
export const result = '冰棍六块，修墙五百。';
