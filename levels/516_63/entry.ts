export const iconTitle = '老冰箱的遗嘱';
export const level = '选对衣服，体面送走老冰箱';
export const hint = '它走得很安详，别再给它插电。';
export const result = '新冰箱到了，全家又哭了。';
