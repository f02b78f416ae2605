export const iconTitle = '私房钱藏哪儿';
export const level = '妈妈回来前，把钱全藏好';
export const hint = '家具别只看，拖一拖、划一划。';
export const hint1 = '一个地方只藏一份，换个屋角再看看。';
export const result = '藏得太好，自己也忘了。';
