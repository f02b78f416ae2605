export const iconTitle = '九个成语离家出走';
export const level = '图片跑了，拖回各自的成语';
export const hint = '图里的动物，成语里也有。';
export const result = '回家了，马虎走错了门。';
