/**
 * Holds the texts of one level: title, hints, steps to solve and result.
 */
export const iconTitle = '厕所里有人吗';
export const level = '左看右看，打开厕所门';
export const hint = '电话响了去右边，回来再看左边。';
export const answer = `1. 点门边的告示，点门缝的瓶子
2. 去左边，点纸架、娃娃、头发
3. 去右边，点两下拿电话的绿手
4. 去左边，点纸芯，再点白手
5. 回到门前，点画像上的洞
6. 点黑洞，等眼睛走了，点硬币
7. 点门锁`;
export const result = '超时55分钟，老板罚自己550。';
