export const iconTitle = '奶奶跳上热搜';
export const level = '音符到黄线，点同色按钮';
export const hint = '跟着鼓点点，别盯着奶奶看。';
export const result = '邻居来敲门：教教我！';
